import { darker, lighter, shade } from "../brush.js";
import { mark, pictured } from "../shapes/marks.js";
import { beam, buildingSite, house, wall } from "./buildings.js";
import { flowers, grass, ground, ridge, sky, sparks, treeline, vignette } from "./land.js";
import { needleTree } from "./trees.js";

/** @typedef {import("./woods.js").Scenes} Scenes */

/** The homestead by its house. @param {string} building */
const home = (building) =>
  sky(["#4f8fd8", "#a8d8f0", "#ffe8c0"], { sun: [120, 130, 40], clouds: 5, seed: "home" }) +
  ridge(360, "#8fb0b8", { peaks: true, rough: 150, snow: "#ffffff", haze: "#c8e0d0" }) +
  treeline(440, "#5f9068", { size: 90 }) +
  ground(450, "#94c452") +
  needleTree(40, 520, 330, { leaf: "#2f6a4a", light: "#a0d488" }) +
  needleTree(560, 510, 300, { leaf: "#2f6a4a", light: "#a0d488" }) +
  `<path d="M270 560 C300 600 200 640 180 710 H400 C400 640 350 600 340 560 Z" fill="#d8c090"/>` +
  building +
  flowers(580, 690, ["#ff8fa8", "#ffffff", "#ffd24a"], 46) +
  grass(570, 690, "#74ae3f", 60) +
  vignette(0.3);

const hut = { wall: beam("red_fir"), roof: "#8a6a3a", style: /** @type {const} */ ("logs"), rise: 90 };
const cabin = {
  wall: wall("maple"),
  roof: "#a8482f",
  style: /** @type {const} */ ("logs"),
  chimney: true,
  rise: 100,
};
const lodge = {
  wall: wall("elderwood"),
  roof: "#24505a",
  style: /** @type {const} */ ("timber"),
  chimney: true,
  floors: 2,
  rise: 110,
  flag: "#ffd24a",
  lit: true,
  windows: 4,
};

/** @type {Scenes} */
export const homes = {
  home_spot_empty: () => home(buildingSite(170, 580, 260, pictured("house"))),
  home_spot_hut: () => home(house(200, 580, 150, 90, hut)),
  home_spot_cabin: () => home(house(160, 585, 200, 120, cabin)),
  home_spot_lodge: () => home(house(110, 590, 270, 220, lodge)),
};

/** Houses as things one owns, 128 wide. @type {Scenes} */
export const houseItems = {
  small_house_icon: () =>
    `<g transform="scale(.43) translate(-140 -360)">${house(166, 620, 140, 96, hut)}</g>`,
  medium_house_icon: () =>
    `<g transform="scale(.4) translate(-130 -322)">${house(150, 620, 170, 120, cabin)}</g>`,
  large_house_icon: () =>
    `<g transform="scale(.285) translate(-94 -207)">${house(130, 620, 250, 210, lodge)}</g>`,
  grey_house_icon: () => mark("family-house", "#b8bcc8"),
};

/** What lies behind the shop, 400 high. @param {boolean} isEvening */
const market = (isEvening) =>
  sky(isEvening ? ["#4a5fb0", "#e89ab0", "#ffd8a0"] : ["#4f9fe0", "#b0e0f6", "#fff0d4"], {
    clouds: 5,
    seed: "shop",
  }) +
  ridge(240, "#9fc8a8", { rough: 50, seed: "shop", haze: "#d0e6bc" }) +
  treeline(300, "#78ae6a", { kind: "round", size: 64, seed: "shop" }) +
  ground(306, "#a8c868", { seed: "shop", dark: "#4f7a3a" }) +
  (isEvening ? '<rect width="600" height="400" fill="#1f1650" opacity=".42"/>' : "");

/** Wares side by side. @param {string[]} wares @param {number} y of their feet @param {number} size @param {number} apart */
const rowOf = (wares, y, size, apart) =>
  wares
    .map((ware, i) => {
      const x = 300 - 64 * size + (i - (wares.length - 1) / 2) * apart;
      return `<g transform="translate(${x} ${y - 116 * size}) scale(${size})">${pictured(ware)}</g>`;
    })
    .join("");

/** A shop that grows with its visitors; 600 wide and 400 high. @param {number} grade */
function shop(grade) {
  const cloth = ["#c8a878", "#4f9a6a", "#3f7ad0", "#c0304a", "#8a3ad0"][grade] ?? "";
  const wood = ["#a8744a", "#b07a4a", "#a0583a", "#7a4430", "#5a3a6a"][grade] ?? "";
  const goods = [
    "red-apple",
    "teapot",
    "honey-pot",
    "crystal-ball",
    "crown",
    "gem-stone",
    "amphora",
    "books",
    "candle",
    "wrapped-gift",
  ];
  const wares = goods.slice(0, 2 + grade * 2);
  const stripes = Array.from(
    { length: 10 },
    (_, i) =>
      `<path d="M${60 + i * 48} 96 h48 v54 a24 20 0 0 1 -48 0 Z" fill="${i % 2 ? "#fff6e4" : cloth}" stroke="#2a1812" stroke-width="3"/>`,
  );
  // What finds no room on the counter stands on a shelf between the lamps.
  const shelf =
    grade > 2
      ? `<path d="M184 220 h232 v7 h-232 Z" fill="${lighter(wood, 0.2)}" stroke="#1f120c" stroke-width="3"/>${rowOf(wares.slice(6), 221, 0.4, 56)}`
      : "";
  const counter = shelf + rowOf(wares.slice(0, 6), 293, grade > 1 ? 0.62 : 0.8, grade > 1 ? 70 : 110);
  return `${market(grade > 1)}<rect x="70" y="110" width="460" height="190" fill="${shade([darker(wood, 0.45), darker(wood, 0.65)], "down")}"/>${grade > 1 ? [150, 450].map((x) => `<circle cx="${x}" cy="186" r="90" fill="${shade(["#ffd88a/0.7", "#ffd88a/0"], "sun")}"/><path d="M${x - 9} 176 h18 l4 24 h-26 Z" fill="#fff0b0" stroke="#c9a23a" stroke-width="4"/>`).join("") : ""}<path d="M60 96 h22 v270 h-22 Z M518 96 h22 v270 h-22 Z" fill="${shade([lighter(wood, 0.3), wood], "across")}" stroke="#1f120c" stroke-width="3"/>${counter}<path d="M44 292 h512 v26 h-512 Z" fill="${shade([lighter(wood, 0.4), wood])}" stroke="#1f120c" stroke-width="3"/><path d="M56 318 h488 v70 h-488 Z" fill="${shade([wood, darker(wood, 0.4)], "down")}" stroke="#1f120c" stroke-width="3"/><path d="M150 320 v66 M250 320 v66 M350 320 v66 M450 320 v66" stroke="#1f120c" stroke-opacity=".5" stroke-width="4"/><path d="M48 70 h504 v28 h-504 Z" fill="${shade([lighter(wood, 0.3), wood])}" stroke="#1f120c" stroke-width="3"/>${stripes.join("")}<path d="M220 20 h160 v60 h-160 Z" fill="${shade(["#e8c088", "#a8744a"])}" stroke="#1f120c" stroke-width="4"/><g transform="translate(272 22) scale(.44)">${mark("potion-ball", grade > 2 ? "#ffd24a" : "#c0303a")}</g>${grade > 3 ? sparks("#ffe8a0", 22, { from: 30, to: 360, seed: "shop" }) : ""}`;
}

/** @type {Scenes} */
export const shops = Object.fromEntries([0, 1, 2, 3, 4].map((grade) => [`shop${grade}`, () => shop(grade)]));

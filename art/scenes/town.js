import { darker, lighter, shade } from "../brush.js";
import { tonesOf } from "../materials.js";
import { fishes } from "../pictures/fishes.js";
import { resources } from "../pictures/resources.js";
import { fish } from "../shapes/fish.js";
import { mark, pictured } from "../shapes/marks.js";
import { buildingSite, house } from "./buildings.js";
import { flowers, grass, ground, ridge, sky, sparks, standing, treeline, vignette } from "./land.js";
import { needleTree } from "./trees.js";
import { underwater, water } from "./water.js";

/** @typedef {import("./woods.js").Scenes} Scenes */

const wall = (/** @type {string} */ wood) => tonesOf(wood).light;
const beam = (/** @type {string} */ wood) => tonesOf(wood).body;

/** The same square of the town at another hour for each of its buildings. Only the upper 600 are shown. @param {string} seed @param {string[]} colours */
const square = (seed, colours = ["#4f9fe0", "#b0e0f6", "#fff0d4"]) =>
  `${sky(colours, { sun: [490, 100, 34], clouds: 4, seed }) + ridge(380, "#9fc8a8", { rough: 50, seed, haze: "#d0e6bc" }) + treeline(424, "#78ae6a", { kind: "round", size: 64, seed }) + ground(430, "#a8c868", { seed, dark: "#4f7a3a" })}<path d="M250 440 C300 470 200 520 180 610 H420 C420 540 330 480 330 440 Z" fill="#d8c090"/>`;

const emblems = {
  town_hall: () => mark("bugle-call", "gold"),
  school: () => mark("ringing-bell", "gold"),
  inn: () => mark("beer-stein", "gold"),
  library: () => mark("open-book", "gold"),
  bank: () => mark("two-coins", "gold"),
  dock: () => mark("anchor", "gold"),
  weir: () => mark("salmon", "gold"),
  roads: () => mark("horizon-road", "gold"),
};

/** @param {keyof typeof emblems} name */
const site = (name) =>
  square(name) +
  buildingSite(130, 540, 340, emblems[name]()) +
  standing(resources.oak_board?.() ?? "", 90, 580, 110) +
  vignette(0.25);

/** @param {keyof typeof emblems} name @param {string} body @param {string[]} [colours] */
const built = (name, body, colours) =>
  square(name, colours) +
  body +
  flowers(500, 590, ["#ffffff", "#ff8fa8", "#ffd24a"], 26, name) +
  grass(520, 595, "#7ab045", 26) +
  vignette(0.25);

const evening = ["#3a4f9a", "#d08aa0", "#ffd09a"];

/** A road that leads away, paved with what it is named after. @param {string} stone @param {string} edge */
const road = (stone, edge) =>
  square("roads") +
  `<path d="M270 440 L330 440 L560 610 L40 610 Z" fill="${shade([lighter(stone, 0.1), stone, darker(stone, 0.25)], "down")}"/>${[
    0, 1, 2, 3, 4, 5,
  ]
    .map((i) => {
      const y = 446 + i * i * 5 + i * 3;
      const half = 36 + ((y - 440) / 170) * 224;
      return `<path d="M${300 - half} ${y} H${300 + half}" stroke="${darker(stone, 0.5)}" stroke-width="${2 + i * 0.7}"/>${[-0.5, 0, 0.5].map((part) => `<path d="M${300 + half * (part + (i % 2) * 0.25)} ${y} v${5 + i * 5}" stroke="${darker(stone, 0.5)}" stroke-width="${2 + i * 0.7}"/>`).join("")}`;
    })
    .join(
      "",
    )}<path d="M270 440 L40 610 M330 440 L560 610" stroke="${edge}" stroke-width="13" stroke-linecap="round"/>` +
  [
    [96, 500],
    [500, 500],
  ]
    .map(
      ([x = 0, y = 0]) =>
        `<path d="M${x - 5} ${y + 30} v-120 h10 v120 Z" fill="#4a3a34"/><circle cx="${x}" cy="${y - 100}" r="44" fill="${shade(["#ffe8a0/0.75", "#ffe8a0/0"], "sun")}"/><path d="M${x - 15} ${y - 90} L${x - 11} ${y - 120} h22 L${x + 15} ${y - 90} Z" fill="#fff2b0" stroke="${edge}" stroke-width="5"/>`,
    )
    .join("") +
  vignette(0.25);

/** A jetty of the town, and how far it reaches. @param {string} wood @param {number} ships */
const dock = (wood, ships) => {
  const { light, body, dark } = tonesOf(wood);
  const boat = (
    /** @type {number} */ x,
    /** @type {number} */ y,
    /** @type {number} */ s,
    /** @type {string} */ sail,
  ) =>
    `<path d="M${x - 60 * s} ${y} H${x + 60 * s} L${x + 40 * s} ${y + 26 * s} H${x - 40 * s} Z" fill="#8a5634" stroke="#2a1812" stroke-width="3"/><path d="M${x} ${y} V${y - 120 * s}" stroke="#5a3a28" stroke-width="6"/><path d="M${x + 5} ${y - 116 * s} L${x + 54 * s} ${y - 16 * s} H${x + 5} Z M${x - 5} ${y - 100 * s} L${x - 40 * s} ${y - 16 * s} H${x - 5} Z" fill="${sail}" stroke="#2a1812" stroke-width="2"/>`;
  return (
    sky(["#4fa0e0", "#b0e4f4", "#fff0d0"], { sun: [120, 110, 36], clouds: 5, seed: "dock" }) +
    ridge(330, "#8fb8a8", { rough: 60, haze: "#c8e0d0" }) +
    water(345, ["#b8eef0", "#3fa8c8", "#1f6a98"], { seed: "dock" }) +
    boat(430, 420, 1.1, "#fff4e0") +
    (ships > 1 ? boat(130, 400, 0.9, "#e0603a") : "") +
    `<path d="M180 430 h16 v120 h-16 Z M400 470 h18 v110 h-18 Z M130 480 h18 v120 h-18 Z M480 540 h20 v70 h-20 Z" fill="${dark}"/><path d="M210 440 H390 L560 610 H40 Z" fill="${shade([light, body], "down")}" stroke="#2a1812" stroke-width="4"/>${[0, 1, 2, 3, 4, 5, 6].map((i) => `<path d="M${210 - i * 24} ${440 + i * 24} H${390 + i * 24}" stroke="${dark}" stroke-width="4"/>`).join("")}` +
    (ships > 0 ? standing(mark("barrel", "#a8683f"), 200, 560, 90) : "") +
    (ships > 1 ? standing(mark("wooden-crate", "#c98f5f"), 420, 570, 100) : "") +
    vignette(0.25)
  );
};

/** A fence across the river. @param {string} wood @param {number} strong */
const weir = (wood, strong) => {
  const { light, body, dark } = tonesOf(wood);
  return (
    sky(["#6fb0e0", "#c8ecf4", "#fff4d8"], { sun: [110, 100, 32], clouds: 4, seed: "weir" }) +
    treeline(330, "#6a9f6a", { size: 80 }) +
    ground(336, "#86b450") +
    needleTree(60, 380, 240, { leaf: "#3f7a50", light: "#a8d888" }) +
    needleTree(550, 384, 250, { leaf: "#3f7a50", light: "#a8d888" }) +
    water(370, ["#a8e4f0", "#4fa8cc", "#1f5f8c"], { seed: "weir2" }) +
    Array.from({ length: strong > 0 ? 13 : 4 }, (_, i) => {
      const x = (strong > 0 ? 14 : 60) + i * (strong > 0 ? 46 : 150);
      return `<path d="M${x} 500 V${396 - strong * 18} l14 -16 l14 16 V500 Z" fill="${shade([light, body, dark], "across")}" stroke="#2a1812" stroke-width="3"/>`;
    }).join("") +
    (strong > 0
      ? `<path d="M-10 430 H610 M-10 470 H610${strong > 1 ? " M-10 396 H610" : ""}" stroke="${dark}" stroke-width="14"/>`
      : "") +
    underwater(180, 540, 120) +
    underwater(360, 560, 90) +
    `<g transform="translate(230 470) rotate(-30 64 64)">${fish(fishes.coho)}</g>` +
    vignette(0.28)
  );
};

/** @type {Scenes} */
export const town = {
  town_hall0: () => site("town_hall"),
  town_hall1: () =>
    built(
      "town_hall",
      house(150, 520, 220, 130, {
        wall: wall("hemlock"),
        roof: "#7a5a44",
        style: "planks",
        emblem: emblems.town_hall(),
        flag: "#e0403a",
      }),
    ),
  town_hall2: () =>
    built(
      "town_hall",
      house(110, 530, 270, 190, {
        wall: wall("maple"),
        roof: "#3f6aa8",
        style: "timber",
        floors: 2,
        emblem: emblems.town_hall(),
        flag: "#e0403a",
        chimney: true,
      }),
    ),
  school0: () => site("school"),
  school1: () =>
    built(
      "school",
      house(140, 520, 230, 120, {
        wall: beam("oak"),
        roof: "#a8402e",
        style: "planks",
        emblem: emblems.school(),
        rise: 100,
      }),
    ),
  school2: () =>
    built(
      "school",
      house(100, 530, 280, 170, {
        wall: wall("maple"),
        roof: "#c0503a",
        style: "planks",
        floors: 2,
        emblem: emblems.school(),
        flag: "#ffd24a",
        windows: 4,
      }),
    ),
  inn0: () => site("inn"),
  inn1: () =>
    built(
      "inn",
      house(140, 520, 230, 130, {
        wall: wall("hemlock"),
        roof: "#8a4a30",
        style: "logs",
        chimney: true,
        lit: true,
        emblem: emblems.inn(),
      }),
      evening,
    ),
  inn2: () =>
    built(
      "inn",
      house(105, 530, 270, 200, {
        wall: wall("red_fir"),
        roof: "#5a3040",
        style: "timber",
        floors: 2,
        chimney: true,
        lit: true,
        emblem: emblems.inn(),
      }),
      evening,
    ),
  library0: () => site("library"),
  library1: () =>
    built(
      "library",
      house(140, 520, 230, 140, {
        wall: beam("oak"),
        roof: "#2f6a58",
        style: "planks",
        emblem: emblems.library(),
      }),
    ),
  library2: () =>
    built(
      "library",
      house(95, 530, 290, 190, {
        wall: "#f4e8d0",
        roof: "#2f7a68",
        style: "plain",
        columns: true,
        floors: 2,
        emblem: emblems.library(),
        rise: 100,
      }),
    ),
  bank0: () => site("bank"),
  bank1: () =>
    built(
      "bank",
      house(130, 520, 240, 140, {
        wall: wall("maple"),
        roof: "#8a6a2a",
        style: "stone",
        columns: true,
        emblem: emblems.bank(),
        rise: 90,
      }),
    ),
  bank2: () =>
    built(
      "bank",
      house(90, 535, 300, 190, {
        wall: "#8a8298",
        roof: "#3a3448",
        style: "stone",
        columns: true,
        floors: 2,
        emblem: emblems.bank(),
        rise: 100,
        flag: "#f5c542",
      }),
    ),
  dock0: () => dock("hemlock", 0),
  dock1: () => dock("red_fir", 1),
  dock2: () => dock("cedar", 2),
  weir0: () => weir("hemlock", 0),
  weir1: () => weir("red_fir", 1),
  weir2: () => weir("cedar", 2),
  roads0: () => road("#c8a878", "#a8845a"),
  iron_road: () => road("#a8aebb", "#5f6675"),
  azurite_road: () => road("#7ab0f4", "#1f4fb8"),
  klynite_road: () => road("#e89ae0", "#9a1f98"),
};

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
    `<g transform="scale(.3) translate(-104 -226)">${house(130, 620, 250, 210, lodge)}</g>`,
  grey_house_icon: () => mark("family-house", "#b8bcc8"),
};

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
  const count = 2 + grade * 2;
  const stripes = Array.from(
    { length: 10 },
    (_, i) =>
      `<path d="M${60 + i * 48} 96 h48 v54 a24 20 0 0 1 -48 0 Z" fill="${i % 2 ? "#fff6e4" : cloth}" stroke="#2a1812" stroke-width="3"/>`,
  );
  const wares = Array.from(
    { length: count },
    (_, i) =>
      `<g transform="translate(${300 - (count / 2 - i) * Math.min(86, 440 / count)} ${214 - (i % 2) * 6}) scale(.62)">${pictured(goods[i] ?? "gem-stone")}</g>`,
  );
  return `<rect width="600" height="400" fill="${shade([darker(cloth, 0.55), darker(cloth, 0.72)], "down")}"/><rect x="70" y="110" width="460" height="190" fill="${shade([darker(wood, 0.45), darker(wood, 0.65)], "down")}"/>${grade > 1 ? [150, 450].map((x) => `<circle cx="${x}" cy="186" r="90" fill="${shade(["#ffd88a/0.7", "#ffd88a/0"], "sun")}"/><path d="M${x - 9} 176 h18 l4 24 h-26 Z" fill="#fff0b0" stroke="#c9a23a" stroke-width="4"/>`).join("") : ""}<path d="M60 96 h22 v270 h-22 Z M518 96 h22 v270 h-22 Z" fill="${shade([lighter(wood, 0.3), wood], "across")}" stroke="#1f120c" stroke-width="3"/>${wares.join("")}<path d="M44 292 h512 v26 h-512 Z" fill="${shade([lighter(wood, 0.4), wood])}" stroke="#1f120c" stroke-width="3"/><path d="M56 318 h488 v70 h-488 Z" fill="${shade([wood, darker(wood, 0.4)], "down")}" stroke="#1f120c" stroke-width="3"/><path d="M150 320 v66 M250 320 v66 M350 320 v66 M450 320 v66" stroke="#1f120c" stroke-opacity=".5" stroke-width="4"/><path d="M48 70 h504 v28 h-504 Z" fill="${shade([lighter(wood, 0.3), wood])}" stroke="#1f120c" stroke-width="3"/>${stripes.join("")}<path d="M220 20 h160 v60 h-160 Z" fill="${shade(["#e8c088", "#a8744a"])}" stroke="#1f120c" stroke-width="4"/><g transform="translate(272 22) scale(.44)">${mark("potion-ball", grade > 2 ? "#ffd24a" : "#c0303a")}</g>${grade > 3 ? sparks("#ffe8a0", 22, { from: 30, to: 360, seed: "shop" }) : ""}`;
}

/** @type {Scenes} */
export const shops = Object.fromEntries([0, 1, 2, 3, 4].map((grade) => [`shop${grade}`, () => shop(grade)]));

import { shade } from "../brush.js";
import { grass, ground, mist, rays, ridge, sky, soft, sparks, treeline, vignette } from "./land.js";
import { boulder, cart, crystals, mineMouth, nugget, rockWall } from "./rocks.js";
import { needleTree } from "./trees.js";
import { waterfall } from "./water.js";

/** A rock full of metal. @param {string} rock @param {string} metal */
const richRock = (rock, metal, x = 300, y = 625, size = 1) => {
  const spots = /** @type {const} */ ([
    [-90, -150, 27],
    [-10, -200, 30],
    [70, -145, 25],
    [-45, -95, 30],
    [40, -80, 33],
    [110, -70, 22],
    [-125, -70, 22],
    [0, -140, 18],
    [-80, -40, 20],
    [75, -30, 22],
  ]);
  const rubble = /** @type {const} */ ([
    [-160, 12, 60],
    [-105, 24, 42],
    [150, 14, 66],
    [96, 28, 40],
    [10, 26, 34],
  ]);
  return (
    boulder(x, y, 330 * size, 270 * size, rock, metal) +
    rubble
      .map(([dx, dy, w]) => boulder(x + dx * size, y + dy, w * size, w * 0.7 * size, rock, `${dx}`))
      .join("") +
    spots.map(([dx, dy, r]) => nugget(x + dx * size, y + dy * size, r * size, metal)).join("")
  );
};

/** A cave: dark walls, a floor and the light that falls in. @param {string} wall @param {string} floor @param {string} light @param {string} seed */
const cave = (wall, floor, light, seed) =>
  rockWall(wall, { seed, bottom: 580 }) +
  `<ellipse cx="300" cy="330" rx="330" ry="300" fill="${shade([`${light}/0.65`, `${light}/0.2@55`, `${light}/0`], "sun")}"/>` +
  ground(530, floor) +
  [40, 130, 250, 420, 520, 580]
    .map(
      (x, i) =>
        `<path d="M${x - 26 - (i % 3) * 6} -10 L${x + 26 + (i % 2) * 10} -10 L${x + 3} ${80 + ((i * 53) % 90)} Z" fill="${shade([wall, "#120e1c"], "down")}"/>`,
    )
    .join("");

/** @type {import("./woods.js").Scenes} */
export const mines = {
  copper_spot: () =>
    sky(["#4fa3e0", "#b8e4f4", "#fff0d0"], { sun: [110, 130, 36], clouds: 4, seed: "copper" }) +
    ridge(330, "#c0a098", { peaks: true, rough: 110, haze: "#e8cdb0" }) +
    ridge(430, "#b8805f", { rough: 90, seed: "c2" }) +
    rockWall("#a86f52", { top: 300, left: 330, seed: "cliff", size: 64 }) +
    mineMouth(480, 520, 150, 150) +
    ground(510, "#b89060", { dark: "#5a3a2c" }) +
    needleTree(60, 540, 230, { leaf: "#4f7a45", light: "#b8d870" }) +
    grass(540, 680, "#8fa04a", 40) +
    richRock("#8a7a80", "copper", 230, 630, 0.95) +
    cart(500, 650, 130, "copper") +
    vignette(0.32),
  iron_spot: () =>
    sky(["#7a8fa8", "#b8c4cc", "#e0dcd0"], { clouds: 7, cloud: "#c8ccd4", seed: "iron" }) +
    ridge(360, "#8a8f9c", { peaks: true, rough: 190, snow: "#f0f4f8", haze: "#b8b8b8" }) +
    treeline(450, "#5f6f68", { size: 70 }) +
    rockWall("#7a5f58", { top: 330, right: 260, seed: "ironcliff", size: 66 }) +
    mineMouth(110, 525, 150, 165) +
    ground(515, "#7f7a6a", { dark: "#33302f" }) +
    grass(540, 680, "#7a8a55", 50) +
    richRock("#7a5a52", "iron", 350, 630) +
    vignette(0.4),
  silver_spot: () =>
    sky(["#0d1433", "#2a3a74", "#6f86b8"], {
      sun: [430, 130, 46],
      light: "#eef2ff",
      moon: true,
      stars: 80,
      seed: "silver",
    }) +
    ridge(380, "#3a4a80", { peaks: true, rough: 200, snow: "#d8e4ff", haze: "#6a80b0" }) +
    treeline(480, "#22305a", { size: 90 }) +
    mist(490, 100, "#b8ccf0", 0.45) +
    ground(515, "#5a6a94", { dark: "#161d3a" }) +
    needleTree(70, 560, 330, { leaf: "#22405a", light: "#a8c8e8", snow: 0.9, bark: "#2f3044" }) +
    needleTree(550, 560, 290, { leaf: "#22405a", light: "#a8c8e8", snow: 0.9, bark: "#2f3044" }) +
    richRock("#5f6a8c", "silver", 290, 630) +
    sparks("#e8f2ff", 26, { size: 2.6, seed: "silver" }) +
    vignette(0.45),
  azurite_spot: () =>
    cave("#3f4a6a", "#4a5a80", "#6fc8ff", "azurite") +
    crystals(80, 560, 170, "azurite", { glow: 0.6 }) +
    crystals(540, 540, 200, "azurite", { glow: 0.6, count: 6 }) +
    `<ellipse cx="300" cy="600" rx="220" ry="34" fill="${shade(["#a8f0ff", "#2f7ad0"], "down")}" opacity=".55"/>` +
    richRock("#56608a", "azurite", 300, 610, 0.95) +
    rays("#bfeaff", 0.35, 120) +
    sparks("#8fd8ff", 24, { seed: "azurite" }) +
    vignette(0.6),
  gold_spot: () =>
    sky(["#e06a4a", "#ffb05a", "#ffe8a0"], {
      sun: [300, 300, 62],
      light: "#fff0b0",
      clouds: 3,
      cloud: "#ffc890",
      seed: "gold",
    }) +
    ridge(400, "#c8704a", { rough: 120, haze: "#f0a860" }) +
    rockWall("#c06a3c", { top: 150, right: 180, bottom: 560, seed: "g1", size: 60 }) +
    rockWall("#a8562f", { top: 200, left: 450, bottom: 560, seed: "g2", size: 60 }) +
    ground(510, "#d8a050", { dark: "#6a3420" }) +
    `<path d="M250 505 C320 540 200 570 300 610 S420 660 330 720 L560 720 C600 650 420 620 400 590 S360 530 330 503 Z" fill="${shade(["#ffe8b0", "#5fb8d0", "#2a6f98"], "down")}"/><path d="M290 540 q30 8 60 -2 M300 580 q40 10 80 0 M360 640 q50 12 100 0" stroke="#fff" stroke-opacity=".7" stroke-width="4" fill="none"/>` +
    richRock("#a8785a", "gold", 180, 640, 0.92) +
    cart(505, 668, 120, "gold") +
    vignette(0.38, "#3a1010"),
  basalt_spot: () =>
    sky(["#1f1a2c", "#5a2f3f", "#d0583a"], { clouds: 5, cloud: "#4a3f50", seed: "basalt" }) +
    `<path d="M60 460 L220 170 L262 150 L330 152 L372 176 L560 460 Z" fill="${shade(["#5f4a58", "#2c2233"], "down")}"/><path d="M262 150 L330 152 L350 240 L322 300 L330 380 L296 460 L284 380 L300 300 L272 230 Z" fill="${shade(["#fff2a0", "#ff8a2a", "#d8381c"], "down")}"/>` +
    soft('<ellipse cx="296" cy="130" rx="120" ry="60" fill="#ff7a3a" opacity=".6"/>', 22) +
    Array.from({ length: 13 }, (_, i) => {
      const [x, h] = [i * 48 - 10, 90 + ((i * 67) % 110)];
      return `<path d="M${x} 540 L${x} ${520 - h} L${x + 16} ${510 - h} L${x + 46} ${518 - h} L${x + 46} 540 Z" fill="${shade(["#8a7f9c", "#4a4258", "#221d2c"], "across")}"/><path d="M${x} ${520 - h} L${x + 16} ${510 - h} L${x + 46} ${518 - h} L${x + 26} ${530 - h} Z" fill="#a89ab8"/>`;
    }).join("") +
    ground(530, "#4a4050", { dark: "#16121c" }) +
    '<path d="M0 640 q60 -16 110 0 t130 4 M380 668 q70 -18 230 -6" stroke="#ff8a3a" stroke-width="7" fill="none" stroke-linecap="round"/>' +
    richRock("#8f8494", "basalt", 290, 630) +
    sparks("#ff9a3a", 44, { seed: "basalt" }) +
    vignette(0.5),
  klynite_spot: () => klynite(1),
  klynite_spot0: () => klynite(0),
  klynite_spot1: () => klynite(1),
  klynite_spot2: () => klynite(2),
};

/** The deepest mine: its crystals beat like a heart. @param {number} frame */
function klynite(frame) {
  const glow = [0.45, 0.65, 0.85][frame] ?? 0.6;
  return (
    cave("#3a2450", "#4a2f60", "#e04ae0", "klynite") +
    // Wide enough for what hides behind it.
    `<g opacity=".8">${waterfall(190, -20, 440, 184, frame)}</g>` +
    crystals(70, 570, 230, "klynite", { glow, count: 6 }) +
    crystals(545, 560, 250, "klynite", { glow, count: 6, seed: "r" }) +
    crystals(200, 470, 110, "klynite", { glow: glow * 0.7 }) +
    crystals(430, 470, 120, "klynite", { glow: glow * 0.7 }) +
    richRock("#5a4070", "klynite", 300, 635, 0.95) +
    sparks("#ff9af8", 40, { seed: "klynite", drift: frame * 1.4 }) +
    vignette(0.6)
  );
}

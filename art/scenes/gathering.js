import { chances, lighter, shade } from "../brush.js";
import { resources } from "../pictures/resources.js";
import { bay } from "./fishing.js";
import {
  flowers,
  grass,
  ground,
  mist,
  rays,
  ridge,
  shadow,
  sky,
  sparks,
  standing,
  treeline,
  vignette,
} from "./land.js";
import { boulder } from "./rocks.js";
import { bush, crown, leafTree, trunk } from "./trees.js";
import { lilyPad, reeds } from "./water.js";

/** What grows here, near enough to pick. @param {[string, number, number, number][]} plants name, x, foot and size */
const picks = (plants) =>
  plants.map(([name, x, y, size]) => standing(resources[name]?.() ?? "", x, y, size)).join("");

/** A column of an old hall, broken at `h`. @param {number} x @param {number} y @param {number} w @param {number} h */
function column(x, y, w, h, stone = "#8f86a8", whole = false) {
  const flutes = [-0.28, -0.1, 0.08, 0.26]
    .map((part) => `M${x + part * w} ${y - 20} V${y - h + 24}`)
    .join("");
  const top = whole
    ? `<path d="M${x - w * 0.66} ${y - h - 6} h${w * 1.32} v20 h${-w * 1.32} Z" fill="${lighter(stone, 0.2)}"/>`
    : `<path d="M${x - w * 0.42} ${y - h} l${w * 0.22} -16 l${w * 0.2} 12 l${w * 0.24} -22 l${w * 0.18} 26 Z" fill="${lighter(stone, 0.15)}"/>`;
  return `${shadow(x, y, w * 0.9)}<path d="M${x - w * 0.42} ${y} V${y - h} H${x + w * 0.42} V${y} Z" fill="${shade([lighter(stone, 0.35), stone, "#2a2440"], "across")}"/><path d="${flutes}" stroke="#2a2440" stroke-opacity=".45" stroke-width="4"/>${top}<path d="M${x - w * 0.62} ${y - 18} h${w * 1.24} v22 h${-w * 1.24} Z" fill="${shade([lighter(stone, 0.25), stone])}"/>`;
}

/** Golden ears in the wind. @param {number} top @param {number} bottom @param {number} count */
function wheat(top, bottom, count, colour = "#e8b84a") {
  const rnd = chances("wheat");
  return Array.from({ length: count }, () => [rnd(-10, 610), rnd(top, bottom)])
    .sort((a, b) => (a[1] ?? 0) - (b[1] ?? 0))
    .map(([x = 0, y = 0]) => {
      const s = 20 + ((y - top) / (bottom - top)) * 46;
      return `<path d="M${x.toFixed(0)} ${y.toFixed(0)} q${(s * 0.04).toFixed(1)} ${(-s * 0.6).toFixed(1)} ${(s * 0.22).toFixed(1)} ${(-s).toFixed(1)}" stroke="#b08a35" stroke-width="${(s * 0.05).toFixed(1)}" fill="none"/><ellipse cx="${(x + s * 0.24).toFixed(0)}" cy="${(y - s * 1.1).toFixed(0)}" rx="${(s * 0.08).toFixed(1)}" ry="${(s * 0.24).toFixed(1)}" fill="${rnd() > 0.4 ? colour : lighter(colour, 0.4)}" transform="rotate(16 ${(x + s * 0.24).toFixed(0)} ${(y - s * 1.1).toFixed(0)})"/>`;
    })
    .join("");
}

/** A wisp light flickers over the mire. @param {number} lit */
const mistyMire = (lit) =>
  sky(["#0f1a2a", "#2a4a4f", "#5f8a78"], {
    sun: [130, 130, 38],
    light: "#d8f0d0",
    moon: true,
    stars: 30,
    clouds: 3,
    cloud: "#4a6a6a",
    seed: "mire",
  }) +
  treeline(400, "#24403f", { size: 110 }) +
  mist(400, 150, "#b8e0c8", 0.5) +
  [
    [60, 470, 330],
    [540, 480, 360],
    [430, 440, 220],
  ]
    .map(
      ([x = 0, y = 0, h = 0]) =>
        `${trunk(x, y, h * 0.08, h * 0.8, "#33403a", `${x}`)}<path d="M${x} ${y - h * 0.55} q${h * 0.16} -20 ${h * 0.2} -70 M${x} ${y - h * 0.7} q${-h * 0.2} -10 ${-h * 0.22} -60 M${x + 3} ${y - h * 0.78} q${h * 0.04} -30 ${h * 0.14} -44" stroke="#2a3530" stroke-width="${h * 0.03}" fill="none" stroke-linecap="round"/>`,
    )
    .join("") +
  ground(440, "#4a6a4a", { dark: "#12241f" }) +
  `<path d="M120 480 C240 456 420 470 500 500 S560 580 380 590 S60 560 120 480 Z" fill="${shade(["#8fc8b0", "#2f6a66", "#153a40"], "down")}"/><path d="M180 510 q50 -8 90 0 M320 540 q60 -10 110 0 M220 560 q30 -5 60 0" stroke="#d8f8e0" stroke-opacity=".5" stroke-width="3" fill="none"/>` +
  lilyPad(210, 530, 28, true) +
  lilyPad(440, 515, 26) +
  [
    [300, 330, 1],
    [170, 400, 0.7],
    [470, 370, 0.8],
  ]
    .map(
      ([x = 0, y = 0, s = 0]) =>
        `<circle cx="${x}" cy="${y}" r="${(lit ? 110 : 60) * s}" fill="${shade([`#b8fff0/${lit ? 0.9 : 0.45}`, "#6affd8/0"], "sun")}"/><path d="M${x} ${y - 26 * s} q${16 * s} ${20 * s} 0 ${40 * s} q${-16 * s} ${-20 * s} 0 ${-40 * s} Z" fill="${lit ? "#f4fff8" : "#9fe8d0"}"/>`,
    )
    .join("") +
  mist(560, 130, "#c8f0d8", 0.35) +
  grass(590, 690, "#4f7a4a", 60, { tall: 24 }) +
  reeds(560, 640, 150) +
  picks([
    ["muscaria", 84, 668, 120],
    ["ginger", 212, 680, 100],
    ["blue_elfin", 340, 672, 84],
  ]) +
  vignette(0.6);

/** @type {import("./woods.js").Scenes} */
export const gathering = {
  klikamuk_woods: () =>
    sky(["#a8d8a0", "#d8f0b0", "#f8ffd8"], { seed: "klik" }) +
    treeline(420, "#8fc088", { kind: "round", size: 130 }) +
    [30, 130, 210, 400, 480, 580]
      .map((x, i) =>
        trunk(x, 470 + (i % 3) * 14, 34 + (i % 2) * 16, 520, ["#8a7a5a", "#7a6a50"][i % 2] ?? "", `k${i}`),
      )
      .join("") +
    mist(440, 160, "#fdffe0", 0.65) +
    ground(480, "#7fb04a", { dark: "#2f4a28" }) +
    trunk(70, 560, 84, 620, "#6a5238", "kk") +
    trunk(560, 575, 96, 640, "#6a5238", "kr") +
    crown(110, 30, 240, 100, { leaf: "#4f9a3a", light: "#d8f880", seed: "k1" }) +
    crown(470, 20, 250, 110, { leaf: "#458f38", light: "#c8f078", seed: "k2" }) +
    bush(180, 560, 150, { leaf: "#3f8a3a", light: "#a8e070", berry: "#5a2f8a" }) +
    bush(430, 570, 170, { leaf: "#3f8a3a", light: "#a8e070", berry: "#5a2f8a" }) +
    grass(540, 690, "#5f9a3a", 90, { tall: 20 }) +
    picks([
      ["bloodroot", 84, 680, 110],
      ["blackberry", 212, 670, 120],
      ["camas_bulb", 340, 682, 104],
    ]) +
    rays("#ffffd0", 0.4, 120) +
    sparks("#fffbc0", 20, { seed: "klik", size: 2.4 }) +
    vignette(0.4, "#12240f"),
  nikas_clearing: () =>
    sky(["#7f9fe0", "#d8c8f0", "#ffe8e0"], {
      sun: [450, 180, 38],
      light: "#fff0d8",
      clouds: 4,
      cloud: "#f4dcf0",
      seed: "nika",
    }) +
    ridge(350, "#a8a8d0", { rough: 60, haze: "#dcd0e0" }) +
    treeline(420, "#6f9a80", { size: 90 }) +
    ground(430, "#8fbf5f") +
    leafTree(70, 480, 320, { leaf: "#4f9a55", light: "#c8f090" }) +
    leafTree(550, 476, 290, { leaf: "#c080d8", light: "#f8d8ff", seed: "li" }) +
    `<path d="M180 500 C290 470 470 480 500 520 S420 590 290 586 S80 540 180 500 Z" fill="${shade(["#e8f4ff", "#7fb8e0", "#3f7ab0"], "down")}"/><path d="M230 520 q40 -7 80 0 M330 552 q50 -8 90 0" stroke="#fff" stroke-opacity=".7" stroke-width="3" fill="none"/>` +
    lilyPad(270, 545, 26, true) +
    lilyPad(420, 515, 22) +
    reeds(160, 560, 150) +
    flowers(440, 680, ["#c58af0", "#ffffff", "#ff9ac8"], 90) +
    grass(590, 690, "#6fa845", 70, { tall: 20 }) +
    picks([
      ["cattail", 84, 684, 132],
      ["lilac", 212, 682, 124],
      ["hazelnut", 340, 678, 96],
    ]) +
    vignette(0.28),
  mukra_meadow: () =>
    sky(["#2f8fe0", "#8fd4f8", "#e8fbff"], { sun: [120, 110, 40], clouds: 6, seed: "mukra" }) +
    ridge(360, "#8fc4a8", { peaks: true, rough: 140, snow: "#ffffff", haze: "#c8e8c0" }) +
    ridge(420, "#8fcf6a", { rough: 50, seed: "m2" }) +
    ground(440, "#9fdc4f") +
    `<path d="M300 440 C330 500 180 540 240 610 S380 690 330 720 L470 720 C480 660 330 600 330 560 S390 490 330 440 Z" fill="#e8d08a" opacity=".85"/>` +
    flowers(450, 690, ["#ff5a4a", "#ffd24a", "#ffffff", "#5a8aff", "#ff8fd0"], 190) +
    bush(520, 560, 170, { leaf: "#3f9a4a", light: "#b0f080", berry: "#3f5fe0" }) +
    grass(540, 690, "#6fc03a", 70) +
    picks([
      ["grasshopper", 84, 640, 104],
      ["chanterelle", 212, 686, 108],
      ["blueberry", 340, 676, 116],
    ]) +
    vignette(0.22),
  dely_plains: () =>
    sky(["#e08a5a", "#ffc87a", "#fff0b8"], {
      sun: [420, 300, 56],
      light: "#fff4c8",
      clouds: 5,
      cloud: "#ffe0b0",
      seed: "dely",
    }) +
    ridge(420, "#c09a6a", { rough: 40, haze: "#f0cf88" }) +
    ground(440, "#e0b84a", { dark: "#8a5a28" }) +
    `<path d="M120 446 v-90 h44 v90 Z" fill="${shade(["#e8d0b0", "#a87f5a"], "across")}"/><path d="M112 360 L142 326 L172 360 Z" fill="#a04a35"/>${[20, 110, 200, 290].map((turn) => `<path d="M142 360 l8 -84 l18 4 l-16 82 Z" fill="#fff4dc" stroke="#8a6a4a" stroke-width="3" transform="rotate(${turn} 142 360)"/>`).join("")}<circle cx="142" cy="360" r="7" fill="#5a3a28"/>` +
    wheat(450, 640, 190) +
    leafTree(510, 520, 260, { leaf: "#7fa03a", light: "#f0f080", bark: "#8a6444" }) +
    [
      [452, 350],
      [500, 330],
      [556, 352],
      [530, 392],
      [478, 396],
    ]
      .map(
        ([x, y]) => `<circle cx="${x}" cy="${y}" r="11" fill="#ffd83a" stroke="#a8801f" stroke-width="2.5"/>`,
      )
      .join("") +
    picks([
      ["citron", 84, 680, 104],
      ["bolete", 212, 684, 112],
      ["blue_orchid", 340, 686, 124],
    ]) +
    vignette(0.35, "#3a1a10"),
  misty_mire: () => mistyMire(1),
  misty_mire0: () => mistyMire(0),
  misty_mire1: () => mistyMire(1),
  ruined_court: () =>
    sky(["#160f30", "#4a2f70", "#b05a8a"], {
      sun: [300, 210, 70],
      light: "#ffd8e8",
      moon: true,
      stars: 60,
      clouds: 3,
      cloud: "#6a4a88",
      seed: "court",
    }) +
    ridge(400, "#4a3468", { peaks: true, rough: 90, haze: "#7a4a80" }) +
    `<path d="M170 470 V250 H430 V470 Z" fill="#3a2c58"/><path d="M150 256 L300 178 L450 256 Z" fill="#4a3a6c"/><path d="M262 470 V330 A38 38 0 0 1 338 330 V470 Z" fill="#0f0a1c"/>` +
    column(200, 476, 40, 214, "#6a5a8a", true) +
    column(400, 476, 40, 214, "#6a5a8a", true) +
    ground(468, "#5a4a70", { dark: "#160f24" }) +
    `<path d="M250 476 L350 476 L470 710 L130 710 Z" fill="#7a6a92" opacity=".6"/><path d="M236 510 H364 M216 556 H386 M190 616 H412 M300 476 V700 M258 476 L176 700 M342 476 L426 700" stroke="#2a2040" stroke-width="3"/>` +
    column(70, 590, 66, 330) +
    column(535, 600, 70, 240) +
    boulder(440, 610, 90, 52, "#8a7fa8") +
    boulder(150, 620, 70, 40, "#8a7fa8") +
    `<path d="M40 590 q-10 -120 30 -180 q30 -60 0 -130 M60 470 q20 -20 34 -10 M50 520 q-26 -10 -30 10" stroke="#3a6a4a" stroke-width="6" fill="none"/>` +
    picks([
      ["black_rose", 84, 686, 120],
      ["mandrake", 212, 684, 116],
      ["truffle", 340, 684, 96],
    ]) +
    mist(520, 120, "#e0a8d8", 0.28) +
    sparks("#e08fff", 24, { seed: "court", size: 2.6 }) +
    vignette(0.55),
  orchard_spot: () =>
    sky(["#5fb0e8", "#b8e8f8", "#fff8e0"], { sun: [480, 110, 36], clouds: 5, seed: "orchard" }) +
    ridge(380, "#9fd080", { rough: 40, haze: "#d0eca8" }) +
    ground(410, "#98d04f") +
    [
      [90, 440, 150, "#e0343a"],
      [230, 436, 140, "#d0d04a"],
      [380, 438, 145, "#c01f4a"],
      [520, 442, 150, "#e0343a"],
    ]
      .map(([x, y, h, fruit], i) => fruitTree(Number(x), Number(y), Number(h), String(fruit), `a${i}`))
      .join("") +
    `<path d="M-10 450 H610 M-10 476 H610" stroke="#c98f5f" stroke-width="9"/>${[20, 110, 200, 290, 380, 470, 560].map((x) => `<path d="M${x} 434 h14 v64 h-14 Z" fill="#a8744a" stroke="#4a2a1c" stroke-width="2"/>`).join("")}` +
    fruitTree(130, 590, 300, "#e0343a", "b1") +
    fruitTree(480, 600, 320, "#ffcf3a", "b2") +
    flowers(520, 690, ["#ffffff", "#ffd24a"], 50) +
    grass(530, 690, "#78b83a", 60) +
    picks([
      ["apple", 84, 690, 92],
      ["cherry", 212, 688, 98],
      ["pear", 340, 690, 96],
    ]) +
    vignette(0.24),
  pechugh_bay: () => shore(1),
  ...Object.fromEntries([0, 1, 2].map((frame) => [`pechugh_bay_shore${frame}`, () => shore(frame)])),
};

/** The bay for those who gather there. @param {number} frame */
function shore(frame) {
  return (
    bay(frame) +
    picks([
      ["cockle", 84, 660, 96],
      ["razor_clam", 212, 680, 104],
      ["oyster", 340, 660, 100],
    ]) +
    vignette(0.28)
  );
}

/** @param {number} x @param {number} y @param {number} h @param {string} fruit @param {string} seed */
function fruitTree(x, y, h, fruit, seed) {
  const rnd = chances(seed);
  const fruits = Array.from(
    { length: 12 },
    () =>
      `<circle cx="${(x + rnd(-0.3, 0.3) * h).toFixed(0)}" cy="${(y - rnd(0.5, 0.92) * h).toFixed(0)}" r="${(h * 0.028).toFixed(1)}" fill="${fruit}" stroke="#3a1018" stroke-width="1.6"/>`,
  );
  return (
    leafTree(x, y, h, {
      leaf: "#4f9f3f",
      light: "#c8f080",
      seed,
      crowns: [
        [0, 0.7, 0.36, 0.27],
        [-0.18, 0.62, 0.22, 0.18],
        [0.2, 0.64, 0.21, 0.18],
      ],
    }) + fruits.join("")
  );
}

import { shade } from "../brush.js";
import { logs } from "../shapes/goods.js";
import {
  flowers,
  grass,
  ground,
  mist,
  rays,
  ridge,
  sky,
  soft,
  sparks,
  standing,
  treeline,
  vignette,
} from "./land.js";
import { leafTree, needleTree, stump } from "./trees.js";

/** @typedef {Record<string, () => string>} Scenes */

/** A stump beside cut logs: what one comes here for. @param {string} wood @param {string} bark @param {string} inner @param {number} x */
const choppingPlace = (wood, bark, inner, x = 490) =>
  stump(x, 628, 84, bark, inner) + standing(logs(wood), 110, 660, 132);

function hemlock() {
  const leaf = { leaf: "#2f6f5a", light: "#8fcf9a", bark: "#6f5340", droop: 0.34, layers: 9, width: 1.12 };
  return (
    sky(["#5f9fd0", "#a9d6e4", "#ffe9c4"], {
      sun: [150, 210, 34],
      light: "#fff0c0",
      clouds: 3,
      seed: "hemlock",
    }) +
    ridge(400, "#8fb3c0", { peaks: true, rough: 120, snow: "#f2f8ff", haze: "#cfe4dd" }) +
    mist(440, 120, "#fff4dc", 0.7) +
    treeline(470, "#6f9f95", { size: 60 }) +
    treeline(505, "#4f8578", { size: 84, seed: "near" }) +
    mist(500, 90, "#eaf6ea", 0.55) +
    ground(520, "#6fa04f") +
    needleTree(90, 560, 300, leaf) +
    needleTree(520, 552, 270, leaf) +
    needleTree(190, 575, 240, leaf) +
    needleTree(325, 612, 540, { ...leaf, layers: 11 }) +
    grass(540, 690, "#5f9445", 90) +
    flowers(580, 690, ["#ffffff", "#ffe27a"], 26) +
    choppingPlace("hemlock", "#6f5340", "#d9b083") +
    rays("#fff3c0", 0.3) +
    vignette(0.35)
  );
}

function redFir() {
  const leaf = {
    leaf: "#3f6a4a",
    light: "#ffc890",
    bark: "#b0543a",
    droop: 0.55,
    gap: 1,
    layers: 12,
    width: 0.8,
  };
  return (
    sky(["#3f5fa0", "#c98fa8", "#ffb884"], {
      sun: [440, 300, 44],
      light: "#ffd9a0",
      clouds: 4,
      cloud: "#ffb8a8",
      seed: "redfir",
    }) +
    ridge(390, "#8a6f9a", { peaks: true, rough: 170, snow: "#ffe4dc", haze: "#e0a49a" }) +
    ridge(440, "#6f5f80", { peaks: true, rough: 90, seed: "second", haze: "#b07f84" }) +
    treeline(500, "#5a5068", { size: 80 }) +
    ground(520, "#7a6a4a", { dark: "#2f2630" }) +
    needleTree(70, 560, 400, leaf) +
    needleTree(545, 570, 440, leaf) +
    needleTree(180, 560, 300, { ...leaf, seed: "c" }) +
    needleTree(430, 565, 330, { ...leaf, seed: "d" }) +
    needleTree(300, 615, 590, { ...leaf, layers: 15 }) +
    grass(545, 690, "#8a7a45", 80) +
    choppingPlace("red_fir", "#b0543a", "#e8a27c") +
    vignette(0.45)
  );
}

function oak() {
  const leaf = { leaf: "#5a9a35", light: "#d8f070", bark: "#7a5a3a", stout: 0.1 };
  return (
    sky(["#3f9be0", "#9fdcf5", "#eefbe8"], { sun: [470, 110, 36], clouds: 6, seed: "oak" }) +
    ridge(430, "#9cc99a", { rough: 40, haze: "#c9e6a8" }) +
    ridge(465, "#7fb86a", { rough: 34, seed: "b" }) +
    treeline(490, "#5f9f55", { kind: "round", size: 50 }) +
    ground(510, "#86c04a") +
    leafTree(75, 545, 230, { ...leaf, seed: "l" }) +
    leafTree(540, 540, 210, { ...leaf, seed: "r" }) +
    leafTree(305, 612, 540, { ...leaf, count: 130, seed: "main", width: 1.05 }) +
    grass(525, 690, "#6fae3a", 110) +
    flowers(560, 690, ["#ff7a9a", "#ffffff", "#ffd24a"], 50) +
    choppingPlace("oak", "#7a5a3a", "#e0b46a") +
    vignette(0.28)
  );
}

function maple() {
  const leaf = { leaf: "#e0562a", light: "#ffc84a", bark: "#6a4a40", stout: 0.075 };
  const fallen =
    sparks("#ffb03a", 46, { from: 420, to: 690, size: 4.5, glow: false, seed: "fallen" }) +
    sparks("#e84a2a", 40, { from: 200, to: 690, size: 4.5, glow: false, seed: "falling" });
  return (
    sky(["#5a6fc0", "#f0a8a0", "#ffe0a0"], {
      sun: [120, 330, 50],
      light: "#ffe4a8",
      clouds: 4,
      cloud: "#ffd0b8",
      seed: "maple",
    }) +
    ridge(420, "#c07a80", { rough: 50, haze: "#f0b488" }) +
    treeline(470, "#c8684a", { kind: "round", size: 64 }) +
    treeline(505, "#a84f35", { kind: "round", size: 80, seed: "n" }) +
    ground(520, "#c08a3a", { dark: "#5a2f28" }) +
    leafTree(80, 560, 290, { ...leaf, leaf: "#f08a2a", seed: "l" }) +
    leafTree(535, 555, 280, { ...leaf, leaf: "#c83a2f", light: "#ff9a5a", seed: "r" }) +
    leafTree(300, 614, 560, { ...leaf, count: 130, seed: "main" }) +
    grass(540, 690, "#b07f35", 60) +
    fallen +
    choppingPlace("maple", "#6a4a40", "#f5cf95") +
    vignette(0.35, "#3a1020")
  );
}

function cedar() {
  const leaf = { leaf: "#3f7a5f", light: "#a8e0a0", bark: "#a0584a", droop: 0.3, layers: 10, width: 1.2 };
  const rain = Array.from({ length: 46 }, (_, i) => `M${(i * 137) % 620} ${(i * 89) % 660} l-7 30`).join("");
  return (
    sky(["#5f7f8a", "#9fb8b8", "#d4ded0"], { clouds: 7, cloud: "#b8c8cc", seed: "cedar" }) +
    ridge(410, "#8fa8a8", { rough: 80, haze: "#c0d0c8" }) +
    treeline(460, "#7f9f98", { size: 90 }) +
    mist(470, 130, "#f0f6f0", 0.75) +
    treeline(515, "#56807a", { size: 120, seed: "n" }) +
    mist(520, 110, "#e4f0e8", 0.6) +
    ground(530, "#5f8f55", { dark: "#1f3a35" }) +
    needleTree(60, 580, 430, leaf) +
    needleTree(560, 580, 420, leaf) +
    needleTree(300, 622, 660, {
      ...leaf,
      bark: "#a8604e",
      gap: 1,
      bare: 0.34,
      stout: 0.1,
      layers: 8,
      width: 1.5,
      droop: 0.2,
    }) +
    grass(550, 690, "#5a9a50", 110, { tall: 22 }) +
    `<path d="${rain}" stroke="#e8f4f4" stroke-opacity=".4" stroke-width="2"/>` +
    choppingPlace("cedar", "#a0584a", "#e8a08a") +
    vignette(0.45, "#0f2422")
  );
}

/** The oldest tree shines by itself; its lights drift. @param {number} frame */
function elderwood(frame) {
  const glow = [0.55, 0.75, 0.95][frame] ?? 0.7;
  const runes = `<path d="M288 470 q12 -30 0 -58 M312 440 q-14 -26 2 -52 M296 380 l10 -20 l10 20 Z M286 530 q18 -14 34 0" stroke="#a8fff0" stroke-opacity="${glow}" stroke-width="6" fill="none" stroke-linecap="round"/>`;
  return (
    sky(["#0a1030", "#1f2f6a", "#3f6a8f"], {
      sun: [455, 110, 36],
      light: "#dfe8ff",
      moon: true,
      stars: 90,
      seed: "elder",
    }) +
    ridge(420, "#2a3f6f", { rough: 70, haze: "#3a6a80" }) +
    treeline(480, "#1f3a5a", { size: 100 }) +
    mist(480, 130, "#7fd8d0", 0.35) +
    ground(525, "#2a5f5f", { dark: "#0a1a2a" }) +
    needleTree(50, 580, 380, { leaf: "#1a3f4f", light: "#4f9aa0", bark: "#1f2f40" }) +
    needleTree(565, 580, 400, { leaf: "#1a3f4f", light: "#4f9aa0", bark: "#1f2f40" }) +
    `<circle cx="300" cy="270" r="300" fill="${shade([`#7ffff0/${glow * 0.5}`, "#7ffff0/0"], "sun")}"/>` +
    leafTree(300, 622, 590, {
      leaf: "#2f9a94",
      light: "#c8fff0",
      bark: "#4a6a78",
      stout: 0.12,
      count: 150,
      seed: "elder",
      width: 1.12,
    }) +
    soft(runes, 5) +
    runes +
    grass(550, 690, "#2f7a74", 90, { tall: 20 }) +
    sparks("#8ffff0", 34, { from: 120, to: 660, size: 3.4, seed: "elder", drift: frame * 1.3 }) +
    choppingPlace("elderwood", "#4a6a78", "#a8e8d8") +
    vignette(0.55)
  );
}

/** @type {Scenes} */
export const woods = {
  hemlock_spot: hemlock,
  red_fir_spot: redFir,
  oak_spot: oak,
  maple_spot: maple,
  cedar_spot: cedar,
  elderwood_spot: () => elderwood(1),
  elderwood_spot0: () => elderwood(0),
  elderwood_spot1: () => elderwood(1),
  elderwood_spot2: () => elderwood(2),
};

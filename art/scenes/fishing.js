import { shade } from "../brush.js";
import { fishes } from "../pictures/fishes.js";
import { flowers, grass, ground, mist, ridge, sky, soft, sparks, treeline, vignette } from "./land.js";
import { boulder, rockWall } from "./rocks.js";
import { bush, leafTree, needleTree } from "./trees.js";
import { jetty, lilyPad, reeds, underwater, water, waterfall } from "./water.js";

/** The fish that are caught here, on the jetty. @param {...keyof typeof fishes} names */
const caught = (...names) => jetty(names.map((name) => fishes[name]));

/** @type {Record<string, (frame: number) => string>} each place in three frames */
const places = {
  fishing_hole: (frame) =>
    sky(["#4fa8e8", "#b8e6f8", "#f4fbe4"], { sun: [120, 110, 34], clouds: 5, seed: "pond" }) +
    ridge(300, "#9fcf9a", { rough: 34, haze: "#cfeab0" }) +
    treeline(350, "#6fae5f", { kind: "round", size: 56 }) +
    ground(352, "#8fc850") +
    leafTree(60, 400, 250, { leaf: "#5a9a3f", light: "#d0f07a" }) +
    leafTree(545, 392, 220, { leaf: "#4f9040", light: "#c0e870", seed: "r" }) +
    water(405, ["#8fd8e8", "#3f9fc0", "#1f5f86"], { frame, seed: "pond", ripples: 30 }) +
    '<path d="M-10 405 Q150 388 300 402 T610 398 L610 414 Q450 404 300 416 T-10 418 Z" fill="#6f9a3f"/>' +
    [
      [110, 470, 34],
      [170, 500, 42],
      [470, 455, 34],
      [530, 500, 44],
      [60, 530, 40],
    ]
      .map(([x = 0, y = 0, r = 0], i) => lilyPad(x + (frame - 1) * 2, y, r, i % 2 === 0))
      .join("") +
    underwater(250 + frame * 5, 540, 70) +
    reeds(575, 470, 150) +
    reeds(20, 455, 130, true) +
    caught("bluegill", "sunfish") +
    vignette(0.28),
  klip_creek: (frame) =>
    sky(["#6fa8d0", "#c0e0e0", "#f8f0d0"], { sun: [470, 120, 30], clouds: 3, seed: "creek" }) +
    ridge(300, "#8fb0a8", { peaks: true, rough: 120, haze: "#c8dcc8" }) +
    treeline(380, "#4f8068", { size: 100 }) +
    ground(390, "#6f9a4a") +
    needleTree(60, 440, 380, { leaf: "#2f6a4a", light: "#9fd080" }) +
    needleTree(160, 425, 270, { leaf: "#3a7550", light: "#a8d888" }) +
    needleTree(550, 440, 400, { leaf: "#2f6a4a", light: "#9fd080" }) +
    `<path d="M270 398 C330 430 220 460 180 500 S-40 610 -20 710 L620 710 C640 600 480 560 440 510 S390 430 340 398 Z" fill="${shade(["#c8f0f4", "#5fb0d0", "#2a6f98"], "down")}"/>` +
    [
      [250, 440, 90],
      [200, 500, 150],
      [150, 560, 240],
      [260, 610, 220],
      [120, 660, 330],
    ]
      .map(
        ([x = 0, y = 0, w = 0], i) =>
          `<path d="M${x + (frame - 1) * 9 * (i % 2 ? 1 : -1)} ${y} q${w / 4} -9 ${w / 2} 0 t${w / 2} 0" stroke="#fff" stroke-opacity=".75" stroke-width="${3 + i}" fill="none" stroke-linecap="round"/>`,
      )
      .join("") +
    boulder(470, 520, 120, 90, "#8a8f94") +
    boulder(130, 500, 90, 62, "#7f868c") +
    boulder(395, 455, 56, 36, "#8f949a") +
    boulder(560, 640, 130, 110, "#7a8086") +
    grass(400, 440, "#5f9440", 40) +
    underwater(280 + frame * 6, 620, 80) +
    caught("bass", "catfish", "bull_trout") +
    vignette(0.35),
  lemolo_river: (frame) =>
    sky(["#3f6fb0", "#e8a890", "#ffe0a8"], {
      sun: [210, 290, 42],
      light: "#ffe8b0",
      clouds: 5,
      cloud: "#ffc8b0",
      seed: "lemolo",
    }) +
    ridge(310, "#7f7fa8", { peaks: true, rough: 170, snow: "#ffece0", haze: "#e0a898" }) +
    treeline(385, "#5f6a78", { size: 60 }) +
    treeline(402, "#4a5a58", { size: 76, seed: "n" }) +
    water(405, ["#ffd8a8", "#c88fa0", "#4f6f9a", "#27406a"], {
      frame,
      glitter: [210, "#fff0c0"],
      seed: "lemolo",
      ripples: 60,
    }) +
    `<path d="M600 420 C540 430 500 470 620 560 Z M0 430 C50 440 40 470 -10 500 Z" fill="${shade(["#a89a5a", "#4f4a38"])}"/>` +
    needleTree(560, 455, 330, { leaf: "#3f5a48", light: "#f0b878", bark: "#7a4a3a" }) +
    underwater(360 + frame * 6, 520, 110) +
    underwater(420 - frame * 4, 560, 80) +
    caught("coho", "walleye", "sturgeon") +
    vignette(0.4),
  pechugh_bay: (frame) => bay(frame) + caught("mackerel", "swordfish") + vignette(0.28),
  toketie_falls: (frame) =>
    sky(["#5fb0d8", "#c0ecf0", "#f0fff4"], { sun: [80, 90, 30], clouds: 2, seed: "falls" }) +
    rockWall("#6a7a78", { top: 110, bottom: 480, size: 66, seed: "falls" }) +
    [40, 130, 470, 560]
      .map((x, i) =>
        needleTree(x, 128 + (i % 2) * 16, 160, { leaf: "#2f7050", light: "#a8e08a", seed: `${i}` }),
      )
      .join("") +
    [
      [60, 200],
      [150, 260],
      [480, 210],
      [540, 300],
      [440, 350],
      [90, 380],
    ]
      .map(([x = 0, y = 0]) => bush(x, y, 90, { leaf: "#4f9a4a", light: "#b8f080" }))
      .join("") +
    waterfall(300, 112, 440, 190, frame) +
    water(440, ["#d8f8ff", "#5fc0d8", "#1f6f90"], { frame, seed: "falls", ripples: 70 }) +
    soft('<ellipse cx="300" cy="448" rx="230" ry="40" fill="#fff" opacity=".75"/>', 16) +
    ["#ff6a6a", "#ffc04a", "#fff06a", "#6ae08a", "#6aa8ff"]
      .map(
        (colour, i) =>
          `<path d="M${70 + i * 9} 470 A ${250 - i * 9} ${250 - i * 9} 0 0 1 ${560 - i * 9} 470" stroke="${colour}" stroke-width="9" fill="none" opacity=".3"/>`,
      )
      .join("") +
    boulder(70, 540, 150, 110, "#6f8080") +
    boulder(555, 560, 150, 130, "#6a7a7c") +
    underwater(350 + frame * 5, 560, 90) +
    caught("steelhead", "chinook") +
    vignette(0.35),
  sandelie_strait: (frame) =>
    sky(["#1f2a5a", "#5f4a8a", "#e87a6a", "#ffc07a"], {
      sun: [330, 330, 46],
      light: "#ffd0a0",
      clouds: 6,
      cloud: "#c87a90",
      stars: 30,
      seed: "strait",
    }) +
    `<path d="M-10 380 L40 290 L90 270 L150 310 L210 372 L250 384 Z" fill="${shade(["#5a4a78", "#2f2a50"], "down")}"/><path d="M420 384 L470 330 L540 250 L610 230 L610 384 Z" fill="${shade(["#54446f", "#2a2548"], "down")}"/>` +
    `<path d="M72 272 L78 190 L102 190 L108 272 Z" fill="${shade(["#ffffff", "#c8b8d0"], "across")}"/><path d="M76 214 L104 214 L106 234 L74 234 Z" fill="#d84a4a"/><path d="M76 176 h28 v15 h-28 Z" fill="#fff2a0"/><path d="M72 176 L90 158 L108 176 Z" fill="#8a2f3a"/><path d="M104 180 L420 130 L420 232 Z" fill="${shade(["#fff6c0/0.55", "#fff6c0/0"], "across")}"/>` +
    water(384, ["#ffb08a", "#8a5a98", "#2f3f80", "#141f4a"], {
      frame,
      glitter: [330, "#ffe0b0"],
      seed: "strait",
      ripples: 80,
    }) +
    underwater(220 + frame * 8, 480, 150) +
    underwater(400 - frame * 6, 560, 110) +
    caught("lingcod", "tuna") +
    vignette(0.45),
  weir_spot: (frame) =>
    sky(["#6fb0e0", "#c8ecf4", "#fff4d8"], { sun: [500, 120, 34], clouds: 4, seed: "weir" }) +
    ridge(300, "#9fc0a8", { rough: 50, haze: "#d0e4b8" }) +
    treeline(370, "#6a9f6a", { size: 60 }) +
    ground(376, "#86b450") +
    townRoofs() +
    water(410, ["#a8e4f0", "#4fa8cc", "#1f5f8c"], { frame, seed: "weir", ripples: 46 }) +
    Array.from({ length: 17 }, (_, i) => {
      const [x, y] = [i * 37 - 4, 456 + Math.sin(i * 0.5) * 10];
      return `<path d="M${x} ${y + 54} L${x + 3} ${y - 40} L${x + 11} ${y - 50} L${x + 19} ${y - 40} L${x + 22} ${y + 54} Z" fill="${shade(["#c98f5f", "#8a5634", "#4a2a1c"], "across")}" stroke="#2a1812" stroke-width="2.5"/>`;
    }).join("") +
    '<path d="M-10 446 Q300 470 610 438 M-10 484 Q300 508 610 476" stroke="#6a4028" stroke-width="11" fill="none"/>' +
    Array.from(
      { length: 16 },
      (_, i) =>
        `<ellipse cx="${i * 40 + (frame - 1) * 5}" cy="${516 + (i % 3) * 4}" rx="${22 + ((i + frame) % 3) * 5}" ry="7" fill="#fff" opacity=".75"/>`,
    ).join("") +
    underwater(330 + frame * 5, 600, 90) +
    underwater(250 - frame * 4, 560, 70) +
    caught("oolichan", "coho", "chinook") +
    flowers(384, 402, ["#ffffff", "#ff9ac0"], 20) +
    vignette(0.3),
};

function townRoofs() {
  return [
    [60, "#c0543a"],
    [150, "#4f7ab0"],
    [420, "#b0863a"],
    [520, "#7a5aa0"],
  ]
    .map(
      ([x, colour]) =>
        `<path d="M${Number(x) - 34} 388 v-40 h68 v40 Z" fill="#f0dcb8"/><path d="M${Number(x) - 44} 350 L${x} 312 L${Number(x) + 44} 350 Z" fill="${colour}"/><path d="M${Number(x) - 8} 388 v-22 h16 v22 Z" fill="#6a4430"/>`,
    )
    .join("");
}

/** The bay at morning, where one fishes and gathers. @param {number} frame */
export const bay = (frame) =>
  sky(["#4f9fe0", "#a8e0f4", "#ffeec8"], { sun: [430, 190, 40], light: "#fff3c0", clouds: 5, seed: "bay" }) +
  `<path d="M-10 372 L30 250 L90 236 L150 300 L200 366 L230 376 Z" fill="${shade(["#7f9a78", "#5a6f68"], "down")}"/>` +
  [40, 80, 118]
    .map((x, i) => needleTree(x, 258 + i * 16, 86, { leaf: "#2f6a50", light: "#9fd08a", seed: `${i}` }))
    .join("") +
  mist(372, 50, "#ffffff", 0.6) +
  water(374, ["#d0f4f0", "#4fc0d0", "#1f7ab0"], {
    frame,
    glitter: [430, "#fffbe0"],
    seed: "bay",
    ripples: 60,
  }) +
  `<path d="M-10 ${560 + (frame - 1) * 6} C140 ${520 + (frame - 1) * 8} 260 ${600 - (frame - 1) * 4} 420 ${560 + (frame - 1) * 6} S580 ${540 + (frame - 1) * 5} 610 ${556} L610 710 L-10 710 Z" fill="#ffffff" opacity=".85"/>` +
  `<path d="M-10 574 C140 536 260 614 420 574 S580 556 610 570 L610 710 L-10 710 Z" fill="${shade(["#f8e0a8", "#e0b878", "#b88a55"], "down")}"/>` +
  sparks("#fff0d0", 30, { from: 600, to: 690, size: 2.4, glow: false, seed: "sand" });

/** @type {import("./woods.js").Scenes} */
export const fishing = Object.fromEntries(
  Object.entries(places).flatMap(([name, draw]) =>
    [0, 1, 2].map((frame) => [`${name}${frame}`, () => draw(frame)]),
  ),
);

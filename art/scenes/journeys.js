import { lighter, shade } from "../brush.js";
import { beast } from "../figures/beasts.js";
import { part, skin } from "../figures/parts.js";
import { person } from "../figures/people.js";
import { consumables } from "../pictures/consumables.js";
import { gear } from "../pictures/gear.js";
import { resources } from "../pictures/resources.js";
import { mark, pictured } from "../shapes/marks.js";
import { small } from "../shapes/papers.js";
import { at, climber, headgear } from "./climb.js";
import { fire } from "./flames.js";
import { flowers, grass, mist, ridge, sky, soft, sparks, treeline, vignette } from "./land.js";
import { needleTree } from "./trees.js";
import { water } from "./water.js";

/** The pictures that open each season's event, and their people. @type {import("./woods.js").Scenes} */
export const seasons = {
  jumping_man_icon: () =>
    at(climber({ right: { body: gear.iron_pickaxe?.() ?? "", size: 150 } }, { mouth: "grin" }), 4, 8, 292, {
      turn: 8,
    }),
  rafting_man: () =>
    `<g transform="translate(30 -10) scale(.8)">${person({ clothes: "tunic", colour: "#2f9ee8", trim: "#fff2d0", right: { body: gear.paddle?.() ?? "", size: 190, grip: [36, 100] }, head: { skin: "#d9a074", hair: "side", hairColour: "#2a1a18", mouth: "grin", hat: headgear("river_hat") } }, 1)}</g><g transform="translate(0 120) scale(2.35 1.5)">${consumables.cedar_dugout?.()}</g>`,
  flower_picking_man: () =>
    person(
      {
        clothes: "tunic",
        colour: "#4fb04a",
        trim: "#ffe27a",
        right: { body: gear.cattail_basket?.() ?? "", size: 110, grip: [64, 24] },
        left: { body: resources.poppy?.() ?? "", size: 110, grip: [64, 100] },
        head: {
          skin: "#f6cfa8",
          hair: "short",
          hairColour: "#a8602a",
          mouth: "smile",
          mark: "blush",
          hat: headgear("verdant_hat"),
        },
      },
      1,
    ),
};

/** @type {import("./woods.js").Scenes} */
export const marksOfJourneys = {
  mountain: () =>
    part(
      `<path d="M6 118 L46 40 L60 62 L84 14 L124 118 Z" fill="${skin("#8fa8d0", "slant")}"/><path d="M84 14 L66 50 L78 44 L86 56 L94 42 L102 50 Z M46 40 L34 64 L44 60 L52 68 L60 62 Z" fill="#fff"/>`,
      2,
    ),
  triangle: () => part('<path d="M64 10 L122 114 H6 Z" fill="#72c8ff"/>', 2),
  reveal_triangle: () =>
    part('<path d="M64 10 L122 114 H6 Z" fill="#2f6a98"/>', 2) + small(mark("eye", "#c8f0ff"), 64, 80, 66),
  storm: () => small(pictured("cloud-with-rain"), 64, 64, 124) + small(pictured("high-voltage"), 74, 92, 60),
  fire: () => fire(64, 120, 108, 0, false),
};

const fox = () =>
  beast(
    {
      fur: "#f07a2a",
      belly: "#fff4e4",
      ears: "pointed",
      tail: "bushy",
      tip: "#ffffff",
      muzzle: "long",
      face: "cheeks",
      eyes: { mood: "wide", size: 14 },
    },
    1,
  );

/** The loading screen's picture: the wilds at the end of a day. 600 wide and high. */
export const wilds = () =>
  sky(["#1f2a6a", "#8a4f98", "#ff9a7a", "#ffd89a"], {
    sun: [300, 300, 74],
    light: "#ffe8b0",
    stars: 40,
    clouds: 3,
    cloud: "#f0a0a0",
    horizon: 440,
    seed: "wilds",
  }) +
  ridge(380, "#8a6aa8", { peaks: true, rough: 190, snow: "#ffe0e0", haze: "#f0a890" }) +
  treeline(440, "#4f4a78", { size: 90 }) +
  water(440, ["#ffc8a0", "#a86a9a", "#3a3a78"], { glitter: [300, "#fff0c8"], seed: "wilds" }) +
  needleTree(60, 560, 500, { leaf: "#234a52", light: "#f0a878", bark: "#3a2a3a" }) +
  needleTree(545, 560, 520, { leaf: "#234a52", light: "#f0a878", bark: "#3a2a3a" }) +
  `<path d="M-10 540 C140 500 240 530 330 560 S520 540 610 520 V710 H-10 Z" fill="${shade(["#5a7a58", "#1c2a34"], "down")}"/>` +
  grass(545, 620, "#4f7a4f", 50, { tall: 22 }) +
  flowers(550, 600, ["#ffb0c8", "#ffe0a0"], 20) +
  at(fox(), 170, 300, 260) +
  soft(`<circle cx="300" cy="300" r="30" fill="${lighter("#ffe8b0", 0.3)}" opacity=".2"/>`, 8) +
  sparks("#ffe8b0", 20, { seed: "wilds" }) +
  mist(450, 60, "#ffe0c8", 0.35) +
  vignette(0.4);

/** The game's sign, simple enough for a small corner. 300 wide and high. @param {number} size of the fox */
export const emblem = (size = 1.22) =>
  `<rect width="300" height="300" fill="${shade(["#3a2f80", "#c05a90", "#ffb070"], "down")}"/><circle cx="150" cy="126" r="92" fill="${shade(["#fff6d0", "#ffd890"], "down")}"/><path d="M-10 210 L50 120 L96 176 L150 96 L204 176 L250 120 L310 210 V310 H-10 Z" fill="${shade(["#5a3f88", "#2a2454"], "down")}"/><path d="M-10 300 V220 L16 170 L42 220 L58 196 L80 240 H220 L242 196 L258 220 L284 170 L310 220 V300 Z" fill="#1c2a44"/><g transform="translate(150 ${97 + 58 * size}) scale(${size}) translate(-150 -104)">${fox()}</g>`;

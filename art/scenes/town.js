/*
 * Draws the buildings, docks, weirs and roads of the town as strings of SVG markup, one function
 * for each name and stage. Buildings share one square as their backdrop: stage 0 sets a building
 * site on it, and later stages a finished house. Roads lie on that square too, while docks and
 * weirs paint their own water and sky. Later parts cover earlier ones, so the vignette closes each
 * picture.
 */
import { darker, lighter, shade } from "../brush.js";
import { tonesOf } from "../materials.js";
import { fishes } from "../pictures/fishes.js";
import { resources } from "../pictures/resources.js";
import { fish } from "../shapes/fish.js";
import { mark } from "../shapes/marks.js";
import { stamp } from "../shapes/stamps.js";
import { beam, buildingSite, house, wall } from "./buildings.js";
import { flowers, grass, ground, ridge, sky, standing, treeline, vignette } from "./land.js";
import { needleTree } from "./trees.js";
import { underwater, water } from "./water.js";

/** @typedef {import("./woods.js").Scenes} Scenes */

/** The same square of the town at another hour for each of its buildings. Only the upper 600 are shown. @param {string} seed @param {string[]} colours */
const square = (seed, colours = ["#4f9fe0", "#b0e0f6", "#fff0d4"]) =>
  `${sky(colours, { sun: [490, 100, 34], clouds: 4, seed }) + ridge(380, "#9fc8a8", { rough: 50, seed, haze: "#d0e6bc" }) + treeline(424, "#78ae6a", { kind: "round", size: 64, seed }) + ground(430, "#a8c868", { seed, dark: "#4f7a3a" })}<path d="M250 440 C300 470 200 520 180 610 H420 C420 540 330 480 330 440 Z" fill="#d8c090"/>`;

/**
 * A key here does two jobs in site: it picks the emblem and seeds the square behind it. Renaming
 * one therefore also changes the seed of the scenery. The marks are wrapped in functions, so they
 * are drawn only on use.
 */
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

/**
 * Takes the place of the daytime sky colours when handed to built. Pictures that leave it out pass
 * undefined on to square, which then falls back to its own default.
 */
const evening = ["#3a4f9a", "#d08aa0", "#ffd09a"];

/** A road that leads away, paved with what it is named after. @param {string} stone @param {string} edge @param {string} metal whose stamp lies in it */
const road = (stone, edge, metal = "") =>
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
    )}<path d="M270 440 L40 610 M330 440 L560 610" stroke="${edge}" stroke-width="13" stroke-linecap="round"/><g transform="translate(300 534) scale(1 .62)">${stamp(metal, 0, 0, 190)}</g>` +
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
  // x and y are the middle of the hull's upper edge, and s scales the boat about that point. At
  // 430, 420 with s = 1.1 the hull reaches from 364 to 496 and the mast up to 288. Line widths and
  // the gap of 5 beside the mast do not scale.
  const boat = (
    /** @type {number} */ x,
    /** @type {number} */ y,
    /** @type {number} */ s,
    /** @type {string} */ sail,
  ) =>
    `<path d="M${x - 60 * s} ${y} H${x + 60 * s} L${x + 40 * s} ${y + 26 * s} H${x - 40 * s} Z" fill="#8a5634" stroke="#2a1812" stroke-width="3"/><path d="M${x} ${y} V${y - 120 * s}" stroke="#5a3a28" stroke-width="6"/><path d="M${x + 5} ${y - 116 * s} L${x + 54 * s} ${y - 16 * s} H${x + 5} Z M${x - 5} ${y - 100 * s} L${x - 40 * s} ${y - 16 * s} H${x - 5} Z" fill="${sail}" stroke="#2a1812" stroke-width="2"/>`;
  // One boat is there at any stage; one ship adds the barrel, two add the second boat and the
  // crate. The boats come before the deck, so the jetty covers them where they meet. Each seam is
  // 24 lower and 24 wider on both sides, which matches the slant of the deck: the last lies at
  // 584, from 66 to 534.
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

/** The gate through which boats pass. @param {string} wood */
const gate = (wood) => {
  const { light, body, dark } = tonesOf(wood);
  // Built evenly about 300, with posts from 214 to 246 and from 354 to 386 and the door exactly
  // between them. It is drawn after the fence and so hides the stakes behind it.
  return `<path d="M214 500 V250 H246 V500 Z M354 500 V250 H386 V500 Z" fill="${shade([light, body, dark], "across")}" stroke="#2a1812" stroke-width="4"/><path d="M170 262 L300 176 L430 262 L416 284 L300 212 L184 284 Z" fill="${shade([light, body])}" stroke="#2a1812" stroke-width="4"/><path d="M246 330 H354 V470 H246 Z" fill="${dark}" stroke="#2a1812" stroke-width="4"/><path d="M273 330 V470 M300 330 V470 M327 330 V470 M246 376 H354 M246 424 H354" stroke="${light}" stroke-width="7"/>`;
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
      // A weir of strength 0 has four lone stakes at 60, 210, 360 and 510. From strength 1 on,
      // thirteen stakes run from 14 to 566, each 28 wide with gaps of 18.
      const x = (strong > 0 ? 14 : 60) + i * (strong > 0 ? 46 : 150);
      // Each step of strength raises the stakes by 18: their shoulders lie at 396, 378 and 360,
      // with a point 16 higher. At strength 2 that leaves room for the third rail at 396.
      return `<path d="M${x} 500 V${396 - strong * 18} l14 -16 l14 16 V500 Z" fill="${shade([light, body, dark], "across")}" stroke="#2a1812" stroke-width="3"/>`;
    }).join("") +
    (strong > 0
      ? `<path d="M-10 430 H610 M-10 470 H610${strong > 1 ? " M-10 396 H610" : ""}" stroke="${dark}" stroke-width="14"/>`
      : "") +
    (strong > 1 ? gate(wood) : "") +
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
  // The inns pair lit windows with the evening sky, so both settings belong together.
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
  // The wall may be a plain colour, as here, or the result of wall or beam for a kind of wood.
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
  // The digit in the name equals the number of ships, and for weirs the strength. Both go through
  // the same woods: hemlock, red fir, cedar.
  dock0: () => dock("hemlock", 0),
  dock1: () => dock("red_fir", 1),
  dock2: () => dock("cedar", 2),
  weir0: () => weir("hemlock", 0),
  weir1: () => weir("red_fir", 1),
  weir2: () => weir("cedar", 2),
  // The rows of paving spread out as they come nearer, at 446, 454, 472, 500, 538 and 586, and
  // widen with the road: the last reaches about 228 to each side of 300. Odd rows shift their
  // joints by a quarter of that half width, so joints do not line up.
  roads0: () => road("#c8a878", "#a8845a"),
  iron_road: () => road("#a8aebb", "#5f6675", "iron"),
  azurite_road: () => road("#7ab0f4", "#1f4fb8", "azurite"),
  klynite_road: () => road("#e89ae0", "#9a1f98", "klynite"),
};

/*
 * Builds the pictures of the work places as strings of SVG markup, where whatever is joined on
 * later is painted over what came before. The exported record maps a picture's name to a function,
 * so no picture is made until its function is called. The forge and the camp are split in two: a
 * frame number moves their smoke or steam, while a separate moment number picks the state of the
 * fire. Their plain names join both halves into one still picture. The loop at the end adds the
 * fires under names of their own while the module loads.
 */
import { darker, lighter, shade } from "../brush.js";
import { mark, pictured } from "../shapes/marks.js";
import { house } from "./buildings.js";
import { fire } from "./flames.js";
import { flowers, grass, ground, mist, ridge, shadow, sky, sparks, treeline, vignette } from "./land.js";
import { boulder } from "./rocks.js";
import { thing } from "./things.js";
import { leafTree, needleTree, stump } from "./trees.js";

/** A room of wooden walls with a floor. @param {string} wall @param {string} floor */
function room(wall, floor, wallEnd = 470) {
  // The seams between the boards stand 60 apart, at -6, 54, 114 and so on up to 594. The first
  // lies left of the wall, so ten are seen on it. Each starts at the top and runs down exactly to
  // wallEnd.
  const boards = Array.from(
    { length: 11 },
    (_, i) =>
      `<path d="M${i * 60 - 6} 0 v${wallEnd}" stroke="${darker(wall, 0.45)}" stroke-opacity=".6" stroke-width="4"/>`,
  );
  // The floor seams fan out from the middle to give depth: they start 50 apart at the wall and end
  // 130 apart at 710. The seventh (i = 6) falls straight down at 300, while the last runs from 600
  // out to 1080. With the usual wallEnd of 470 they all point back to one spot at 300, 320.
  const planks = Array.from(
    { length: 13 },
    (_, i) =>
      `<path d="M${300 + (i - 6) * 50} ${wallEnd} L${300 + (i - 6) * 130} 710" stroke="${darker(floor, 0.45)}" stroke-opacity=".6" stroke-width="3.5"/>`,
  );
  // The order matters: the seams go over their own wall or floor, and the dark skirting comes last
  // to hide the joint, from 14 above wallEnd to 4 below it. The floor fills what is left down to
  // 710, so wallEnd must stay under 710 or the height of its rectangle turns negative.
  return `<rect width="600" height="${wallEnd}" fill="${shade([lighter(wall, 0.12), wall, darker(wall, 0.35)], "down")}"/>${boards.join("")}<rect y="${wallEnd}" width="600" height="${710 - wallEnd}" fill="${shade([darker(floor, 0.2), lighter(floor, 0.1)], "down")}"/>${planks.join("")}<path d="M0 ${wallEnd - 14} h600 v18 h-600 Z" fill="${darker(wall, 0.5)}"/>`;
}

/** A window and the light that falls through it. @param {number} x @param {number} y @param {number} w @param {number} h @param {string[]} view */
const windowLight = (x, y, w, h, view) =>
  `<path d="M${x} ${y} h${w} v${h} h${-w} Z" fill="${shade(view, "down")}" stroke="#4a2c1e" stroke-width="14"/><path d="M${x + w / 2} ${y} v${h} M${x} ${y + h / 2} h${w}" stroke="#4a2c1e" stroke-width="8"/><path d="M${x} ${y + h} h${w} l170 330 h${-w - 60} Z" fill="${shade(["#fff2c0/0.42", "#fff2c0/0"], "down")}"/>`;

/** @param {number} x @param {number} y @param {number} w @param {number} h @param {string} wood */
const bench = (x, y, w, h, wood = "#a8744a") =>
  `${shadow(x + w / 2, y + 4, w * 0.55)}<path d="M${x + 14} ${y - h + 20} h26 v${h - 16} h-26 Z M${x + w - 40} ${y - h + 20} h26 v${h - 16} h-26 Z" fill="${shade([wood, darker(wood, 0.5)], "across")}" stroke="#2a1812" stroke-width="3"/><path d="M${x + 20} ${y - h * 0.4} h${w - 40} v12 h${-w + 40} Z" fill="${darker(wood, 0.35)}"/><path d="M${x} ${y - h} h${w} v24 h${-w} Z" fill="${shade([lighter(wood, 0.3), wood])}" stroke="#2a1812" stroke-width="3"/>`;

/** @param {number} x @param {number} y @param {number} w */
const shelf = (x, y, w) =>
  `<path d="M${x} ${y} h${w} v14 h${-w} Z" fill="${shade(["#b9805a", "#6a4028"], "down")}" stroke="#2a1812" stroke-width="3"/><path d="M${x + 20} ${y + 14} v22 l14 -22 Z M${x + w - 34} ${y + 14} v22 l14 -22 Z" fill="#4f2f20"/>`;

/** The wall of the forge; each second row begins half a brick later and ends with the wall. */
const bricks = () =>
  Array.from({ length: 24 }, (_, i) => {
    // Six bricks make a row, 46 apart, which leaves a gap of 8 beside a full brick of 38. Odd rows
    // move 22 to the right: brick 5 starts at 330, and brick 11, the last of the second row, at
    // 352.
    const x = 100 + (i % 6) * 46 + (Math.floor(i / 6) % 2) * 22;
    // Cuts a brick off at 364, a little inside the wall's right edge at 370. The brick at 330
    // becomes 34 wide and the one at 352 only 12. The largest x is 352, so the width stays
    // positive; more bricks in a row or a wider step would break that.
    const width = Math.min(38, 364 - x);
    // The four rows start at 350, 402, 454 and 506, so the lowest ends at 546, just above the foot
    // of the wall at 556. The opacity runs through 0.05, 0.1 and 0.15; as six is a multiple of
    // three, a column keeps the same tone in all rows.
    return `<path d="M${x} ${350 + Math.floor(i / 6) * 52} h${width} v40 h${-width} Z" fill="#fff" opacity="${0.05 + (i % 3) * 0.05}"/>`;
  }).join("");

/** The forge in the wood; its fire is a picture of its own. @param {number} frame */
const forge = (frame) =>
  sky(["#1f2a4a", "#5a5a8a", "#d08a6a"], {
    sun: [470, 330, 40],
    light: "#ffc89a",
    stars: 20,
    clouds: 3,
    cloud: "#a87a88",
    seed: "forge",
  }) +
  treeline(430, "#2f3f4a", { size: 110 }) +
  ground(470, "#5f6a4a", { dark: "#1f2420" }) +
  needleTree(40, 520, 430, { leaf: "#24483f", light: "#a89a6a" }) +
  needleTree(570, 520, 450, { leaf: "#24483f", light: "#a89a6a" }) +
  `${shadow(250, 560, 190)}<path d="M90 556 V330 L130 290 H330 L370 330 V556 Z" fill="${shade(["#9a8f98", "#655c68", "#3a3440"])}"/>${bricks()}<path d="M170 290 L190 130 H270 L290 290 Z" fill="${shade(["#8a808c", "#4a424e"], "across")}"/><path d="M180 118 h100 v22 h-100 Z" fill="#a89fa8"/>` +
  [0, 1, 2]
    .map(
      (i) =>
        `<circle cx="${232 + i * 16 * (frame - 1) + i * 8}" cy="${96 - i * 38}" r="${20 + i * 9}" fill="#c8bcc8" opacity="${0.34 - i * 0.08}"/>`,
    )
    .join("") +
  `<path d="M150 556 V440 A80 74 0 0 1 310 440 V556 Z" fill="#17101a"/><path d="M150 556 V440 A80 74 0 0 1 310 440 V556" fill="none" stroke="#b8aeb8" stroke-width="14"/><path d="M156 556 q30 -26 50 -8 q30 -24 52 -4 q26 -16 46 12 Z" fill="#3a2a2a"/>` +
  stump(470, 640, 90, "#6f4c38", "#c99468") +
  `<g transform="translate(392 478) scale(1.24)">${mark("anvil", "steel")}</g>` +
  thing("iron_bar", 120, 660, 96) +
  thing("copper_sword", 280, 672, 118) +
  `<path d="M438 512 h66 l-7 -15 h-52 Z" fill="${shade(["#fff0a0", "#ff9a2e", "#d8481c"])}" stroke="#15121c" stroke-width="4" stroke-linejoin="round"/>` +
  vignette(0.45);

/** @param {number} moment */
const forgeFire = (moment) =>
  fire(230, 552, 118, moment) +
  sparks("#ffb84a", 14, { from: 330, to: 540, left: 160, right: 310, size: 3, seed: `forge${moment}` });

/** The camp where fish is roasted. @param {number} frame */
const camp = (frame) =>
  sky(["#0f1a40", "#3a4a88", "#b07a90"], {
    sun: [120, 120, 36],
    light: "#f4ecd8",
    moon: true,
    stars: 70,
    seed: "camp",
  }) +
  ridge(400, "#2f3f6a", { peaks: true, rough: 130, haze: "#6a6088" }) +
  treeline(450, "#22304a", { size: 90 }) +
  ground(470, "#6a7a4a", { dark: "#1c2420" }) +
  `${shadow(120, 556, 130)}<path d="M10 556 L112 330 L240 540 Z" fill="${shade(["#f0d8a8", "#b88a5a"])}" stroke="#4a2f20" stroke-width="5"/><path d="M112 330 L240 540 L300 520 L170 318 Z" fill="${shade(["#b07a4a", "#6a4028"])}" stroke="#4a2f20" stroke-width="5"/><path d="M112 380 L78 556 L150 550 Z" fill="#2a1a18"/>` +
  needleTree(550, 530, 440, { leaf: "#24483f", light: "#8fa07a" }) +
  [
    [230, 640],
    [286, 660],
    [350, 664],
    [410, 648],
    [440, 624],
  ]
    .map(([x = 0, y = 0]) => boulder(x, y, 56, 36, "#8a8490"))
    .join("") +
  '<path d="M262 640 L396 604 M266 604 L398 642" stroke="#4a2a1c" stroke-width="24" stroke-linecap="round"/><path d="M262 638 L396 602 M266 602 L398 640" stroke="#8a5634" stroke-width="15" stroke-linecap="round"/>' +
  '<path d="M226 636 L250 390 M440 630 L414 390" stroke="#4a2a1c" stroke-width="13" stroke-linecap="round"/><path d="M228 408 H438" stroke="#6a4028" stroke-width="12" stroke-linecap="round"/>' +
  `<path d="M332 408 v40" stroke="#3a3844" stroke-width="6"/><path d="M270 446 H394 C398 506 376 536 332 536 C288 536 266 506 270 446 Z" fill="${shade(["#8a8f9c", "#4a4c5a", "#23222e"])}" stroke="#15121c" stroke-width="5"/><path d="M262 438 h140 v16 h-140 Z" fill="#6f7480" stroke="#15121c" stroke-width="4"/>` +
  [0, 1, 2]
    .map(
      (i) =>
        `<path d="M${300 + i * 32} ${424 - (frame - 1) * 4} q-14 -24 0 -44 t0 -44" stroke="#fff" stroke-opacity=".4" stroke-width="7" fill="none" stroke-linecap="round"/>`,
    )
    .join("") +
  thing("cooked_coho", 100, 672, 118) +
  thing("baguette", 520, 680, 100) +
  vignette(0.45);

/** @param {number} moment */
const campFire = (moment) =>
  fire(332, 634, 92, moment) +
  sparks("#ffb84a", 12, { from: 380, to: 600, left: 260, right: 410, size: 2.8, seed: `camp${moment}` });

/** A standing stone with a sign that shines. @param {number} x @param {number} y @param {number} h @param {string} sign */
const menhir = (x, y, h, sign) =>
  `${shadow(x, y, h * 0.34)}<path d="M${x - h * 0.2} ${y} L${x - h * 0.17} ${y - h * 0.86} L${x - h * 0.02} ${y - h} L${x + h * 0.16} ${y - h * 0.88} L${x + h * 0.2} ${y} Z" fill="${shade(["#a89ac8", "#5f5288", "#2f2750"])}" stroke="#1a1430" stroke-width="4"/><circle cx="${x}" cy="${y - h * 0.52}" r="${h * 0.3}" fill="${shade(["#ff8ff0/0.6", "#ff8ff0/0"], "sun")}"/><g transform="translate(${x - h * 0.12} ${y - h * 0.66}) scale(${(h * 0.24) / 128})">${mark(sign, "#ffd0fa")}</g>`;

/** @type {import("./woods.js").Scenes} */
export const stations = {
  // Things are placed by the surface that carries them: the shelves lie at 130 and 250 and their
  // things at 132 and 252. The top of the bench is its foot less its height, 640 - 200 = 440, so
  // the tools on it stand at 446 and 448. Move a shelf or the bench and these numbers must move
  // too. The log and the basket at 690 come after the bench because they stand in front of it.
  crafting_spot: () =>
    room("#7fa098", "#b08a60") +
    windowLight(60, 70, 190, 170, ["#7fc8f0", "#e8f8e0"]) +
    shelf(320, 130, 240) +
    thing("turquoise_ring", 370, 132, 66) +
    thing("small_cattail_basket", 452, 132, 76) +
    thing("cedar_rope", 524, 132, 66) +
    shelf(320, 250, 240) +
    thing("light_leather", 372, 252, 74) +
    thing("feather", 452, 252, 70) +
    thing("gold_ring", 524, 252, 62) +
    bench(50, 640, 500, 200) +
    thing("copper_axe", 130, 446, 140) +
    thing("red_fir_log", 486, 448, 100) +
    `<path d="M230 442 v-40 h120 v40 Z" fill="${shade(["#c99468", "#8d5a38", "#5a3420"])}" stroke="#2a1812" stroke-width="4"/>` +
    thing("copper_axe_head", 290, 408, 92) +
    thing("oak_log", 130, 690, 110) +
    thing("cattail_basket", 470, 690, 118) +
    vignette(0.35),
  // The still picture uses frame 1, where the smoke has no sideways push, and the first moment of
  // the fire. The fire is joined on after the whole forge, so it is painted over the dark mouth
  // and over the vignette as well.
  smithing_spot: () => forge(1) + forgeFire(0),
  // Frames 0 to 2 hold the forge without its flames, and only the smoke differs between them. The
  // lowest puff stays at 232, while higher ones swing further: the top one is at 216 in frame 0,
  // 248 in frame 1 and 280 in frame 2.
  smithing_spot0: () => forge(0),
  smithing_spot1: () => forge(1),
  smithing_spot2: () => forge(2),
  // Pairs the middle frame of the camp with the first moment of its fire, in the same way as the
  // forge. The flames come last, so they lie over the crossed logs and the stones that camp has
  // already painted.
  cooking_spot: () => camp(1) + campFire(0),
  // Between these frames only the three threads of steam above the pot change. They start at 428,
  // 424 and 420 in turn, so each frame lifts them by 4.
  cooking_spot0: () => camp(0),
  cooking_spot1: () => camp(1),
  cooking_spot2: () => camp(2),
  // The room is laid out evenly about the middle at 300: shelves run from 16 to 186 and from 414
  // to 584, with the window between them from 205 to 395. The white sparks come right after the
  // window, so they lie on its dark view and the shelves cover them. The green glow is drawn
  // before the cauldron to shine from behind it. The bench top runs from 460 to 484, and the
  // cauldron ends at 480, within that board.
  alchemy_spot: () =>
    room("#5a4472", "#6a5a78") +
    windowLight(205, 60, 190, 190, ["#1a1f4a", "#6a4a9a"]) +
    sparks("#ffffff", 10, { from: 70, to: 200, size: 1.5, seed: "night" }) +
    shelf(16, 150, 170) +
    thing("attack_potion", 60, 152, 78) +
    thing("gathering_potion", 136, 152, 78) +
    shelf(414, 150, 170) +
    thing("major_strength_potion", 460, 152, 80) +
    thing("enchanting_potion", 538, 152, 80) +
    shelf(16, 290, 170) +
    thing("book_of_darkness", 60, 292, 74) +
    thing("venom", 138, 292, 74) +
    shelf(414, 290, 170) +
    thing("mandrake", 460, 292, 76) +
    thing("normal_eye", 540, 292, 62) +
    bench(40, 650, 520, 190, "#7a5a8a") +
    `<ellipse cx="300" cy="360" rx="150" ry="120" fill="${shade(["#7dffb0/0.55", "#7dffb0/0"], "sun")}"/><path d="M196 372 H404 C412 440 370 480 300 480 C230 480 188 440 196 372 Z" fill="${shade(["#8a8f9c", "#4a4c5a", "#23222e"])}" stroke="#15121c" stroke-width="5"/><ellipse cx="300" cy="372" rx="108" ry="24" fill="#5a5c6a" stroke="#15121c" stroke-width="5"/><ellipse cx="300" cy="373" rx="90" ry="17" fill="${shade(["#d0ffd8", "#3fd07a"])}"/><g fill="#b8ffd0"><circle cx="270" cy="352" r="12"/><circle cx="320" cy="340" r="16"/><circle cx="350" cy="360" r="9"/><circle cx="300" cy="306" r="9"/><circle cx="334" cy="290" r="6"/></g>` +
    thing("ultra_defence_potion", 110, 462, 110) +
    thing("bottled_fire", 490, 462, 108) +
    sparks("#a8ffd0", 16, { from: 200, to: 420, seed: "brew", size: 2.6 }) +
    vignette(0.5),
  // The frame of the house is five posts 80 apart, three long beams across them, and rafters that
  // meet at 330, 150. The rungs of the ladder follow its lean: the rails move 40 to the left over
  // a climb of 310, about 6.5 for every 50, so a rung moved up needs a smaller x too. The plank at
  // the lower right ends at 570, which is the bench top, 680 - 110.
  carpentry_spot: () =>
    sky(["#4fa3e0", "#b0e0f4", "#fff6dc"], { sun: [110, 110, 34], clouds: 5, seed: "build" }) +
    ridge(390, "#9fc8a0", { rough: 50, haze: "#d0e8b8" }) +
    treeline(430, "#6fa068", { size: 70 }) +
    ground(440, "#94c05a") +
    `${shadow(330, 540, 230)}<g stroke="#4a2a1c" stroke-width="3" fill="${shade(["#f0c890", "#c08a52"], "across")}">${[170, 250, 330, 410, 490].map((x) => `<path d="M${x - 9} 540 V300 h18 V540 Z"/>`).join("")}<path d="M150 528 h360 v16 h-360 Z M150 290 h360 v18 h-360 Z M150 410 h360 v12 h-360 Z"/><path d="M150 300 L330 150 L346 166 L172 312 Z M510 300 L330 150 L314 166 L488 312 Z M322 160 h16 v140 h-16 Z M244 226 h16 v74 h-16 Z M400 226 h16 v74 h-16 Z"/></g>` +
    `<path d="M540 560 L500 250 M576 560 L536 250 M534 520 h38 M528 470 h38 M521 420 h38 M515 370 h38 M508 320 h38" stroke="#8a5634" stroke-width="8"/>` +
    thing("hemlock_board", 110, 620, 150) +
    thing("oak_board", 250, 660, 130) +
    bench(330, 680, 230, 110) +
    `<path d="M318 570 v-22 h236 v22 Z" fill="${shade(["#f0c890", "#c08a52"])}" stroke="#2a1812" stroke-width="4"/><path d="M336 562 h80 M470 556 h66" stroke="#9a6a3a" stroke-width="3"/>` +
    grass(560, 690, "#78a845", 40) +
    vignette(0.28),
  // The stones stand in pairs mirrored about 300, at 180 and 420 and at 70 and 530. The smaller
  // pair further back is drawn first, so that the tall pair in front can overlap it. The lines of
  // the star on the ground end on the outer ring, whose radii are 196 and 50; change the ring and
  // their end points must be worked out again. The altar follows the ring and hides part of it,
  // and its glow is laid over everything so far.
  enchanting_spot: () =>
    sky(["#12083a", "#4a1f7a", "#c04aa0"], {
      sun: [300, 130, 54],
      light: "#ffe0f8",
      moon: true,
      stars: 100,
      seed: "enchant",
    }) +
    ridge(390, "#3a2468", { peaks: true, rough: 110, haze: "#7a3a88" }) +
    treeline(440, "#2a1a50", { size: 100 }) +
    mist(450, 110, "#ff9af0", 0.3) +
    ground(470, "#4f3f78", { dark: "#140c2a" }) +
    menhir(180, 500, 170, "triquetra") +
    menhir(420, 500, 170, "triple-yin") +
    menhir(70, 560, 230, "eye-of-horus") +
    menhir(530, 560, 230, "fire-ray") +
    `<ellipse cx="300" cy="600" rx="210" ry="56" fill="#6a4fa0" opacity=".6"/><g fill="none" stroke="#ffb0f4" stroke-width="4"><ellipse cx="300" cy="600" rx="196" ry="50"/><ellipse cx="300" cy="600" rx="150" ry="37"/><path d="M104 600 H496 M300 550 V650 M162 565 L438 635 M438 565 L162 635"/></g>` +
    `<path d="M240 606 L256 500 H344 L360 606 Z" fill="${shade(["#b8a8e0", "#5f4f90"])}" stroke="#1a1430" stroke-width="4"/><path d="M236 486 h128 v20 h-128 Z" fill="#d0c4f0" stroke="#1a1430" stroke-width="4"/><circle cx="300" cy="420" r="120" fill="${shade(["#ffd0ff/0.85", "#ff7ae8/0"], "sun")}"/>` +
    sparks("#ffb0f8", 46, { seed: "enchant", size: 3 }) +
    vignette(0.5),
  // The houses stand with their feet between 416 and 446, above the first line of the paving at
  // 470, so the lines drawn after them do not cross their walls. The lines grow from 0.2 to 0.38
  // in opacity as they come nearer. The pennants follow the rope by a sine of their own: they hang
  // at 266 on the left end, sink to 288 at the fourth, and rise to 244 at the tenth. A new curve
  // for the rope therefore needs a new sine.
  community_spot: () =>
    sky(["#4f9fe0", "#a8dcf4", "#ffecd0"], { sun: [480, 110, 36], clouds: 5, seed: "town" }) +
    ridge(330, "#9fc0b8", { rough: 60, haze: "#d0e4c8" }) +
    treeline(370, "#7fb070", { kind: "round", size: 60 }) +
    ground(400, "#c8b890", { dark: "#7a6a58" }) +
    house(20, 440, 110, 80, { wall: "#f0d8b0", roof: "#c8503a", style: "timber", chimney: true }) +
    house(200, 416, 86, 66, { wall: "#d8e0d0", roof: "#4f7ab8", style: "plain" }) +
    house(330, 420, 96, 76, { wall: "#f0c8a0", roof: "#8a5ab0", style: "timber" }) +
    house(452, 446, 118, 96, { wall: "#e8dcc0", roof: "#3f9a78", style: "stone", chimney: true, depth: 44 }) +
    leafTree(168, 470, 150, { leaf: "#4f9f40", light: "#c8f080" }) +
    Array.from(
      { length: 7 },
      (_, i) =>
        `<path d="M-10 ${470 + i * 34} H610" stroke="#8a7a68" stroke-opacity="${0.2 + i * 0.03}" stroke-width="3"/>`,
    ).join("") +
    `${shadow(300, 610, 160)}<ellipse cx="300" cy="586" rx="150" ry="46" fill="${shade(["#e8e4e0", "#a09aa4", "#6a6474"])}" stroke="#3a3444" stroke-width="4"/><ellipse cx="300" cy="576" rx="128" ry="34" fill="${shade(["#b8f0ff", "#3f9fd0"])}"/><path d="M280 576 L288 470 H312 L320 576 Z" fill="${shade(["#f0ece8", "#9a949e"], "across")}"/><ellipse cx="300" cy="470" rx="54" ry="15" fill="#d8d4d8" stroke="#3a3444" stroke-width="4"/><path d="M300 462 V430" stroke="#c8f4ff" stroke-width="9"/><path d="M300 430 C260 430 244 500 246 566 M300 430 C340 430 356 500 354 566 M300 432 C280 440 272 500 274 566 M300 432 C320 440 328 500 326 566" stroke="#d8f8ff" stroke-width="6" fill="none" opacity=".85"/>` +
    `<path d="M-10 250 Q150 320 300 262 T610 250" stroke="#5a4a3a" stroke-width="3" fill="none"/>${Array.from(
      { length: 13 },
      (_, i) => {
        const x = i * 48;
        const y = 262 + Math.sin((i / 12) * Math.PI * 2) * 22 + 4;
        return `<path d="M${x} ${y} h26 l-13 26 Z" fill="${["#ff5a6a", "#ffc83a", "#4fa8ff", "#5fd07a"][i % 4]}"/>`;
      },
    ).join("")}` +
    `<g transform="translate(60 560)">${pictured("potted-plant", 90)}</g>` +
    bench(400, 690, 180, 100) +
    `<path d="M392 590 v-18 h196 v18 Z" fill="${shade(["#f0c890", "#c08a52"])}" stroke="#2a1812" stroke-width="4"/>` +
    flowers(640, 690, ["#ff7a9a", "#ffffff"], 20) +
    vignette(0.26),
};
// Runs once as the module loads, so the record is complete before anyone who imports it can read
// it. Each turn of the loop has its own moment, which the two functions keep for when they are
// called later.
for (const moment of [0, 1, 2, 3]) {
  // The moment also goes into the seed of the sparks, as in forge0 or camp3, so each step of the
  // fire has its own seed for them. The still pictures use moment 0, the same call as the entries
  // ending in fire0.
  stations[`smithing_spot_fire${moment}`] = () => forgeFire(moment);
  stations[`cooking_spot_fire${moment}`] = () => campFire(moment);
}

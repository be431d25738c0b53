import { chances, darker, lighter, shade } from "../brush.js";
import { drawThing } from "../pictures/things.js";
import { mark, pictured } from "../shapes/marks.js";
import { house } from "./buildings.js";
import { fire } from "./flames.js";
import {
  flowers,
  grass,
  ground,
  high,
  mist,
  rays,
  ridge,
  shadow,
  sky,
  sparks,
  treeline,
  vignette,
  wide,
} from "./land.js";
import { boulder, crystals, rockWall } from "./rocks.js";
import { thing } from "./things.js";
import { bush, crown, leafTree, needleTree, trunk } from "./trees.js";
import { underwater, water } from "./water.js";

/** Beams or pillars from floor to ceiling. @param {number[]} places @param {string} colour @param {number} w @param {number} foot */
const pillars = (places, colour, w, foot) =>
  places
    .map(
      (x) =>
        `${shadow(x, foot, w)}<path d="M${x - w / 2} ${foot} V-10 H${x + w / 2} V${foot} Z" fill="${shade([lighter(colour, 0.3), colour, darker(colour, 0.55)], "across")}"/><path d="M${x - w * 0.72} ${foot - 24} h${w * 1.44} v28 h${-w * 1.44} Z" fill="${shade([lighter(colour, 0.2), darker(colour, 0.3)])}"/>`,
    )
    .join("");

/** A floor of slabs that runs to the back. @param {number} y @param {string} colour */
const slabs = (y, colour) =>
  `<rect y="${y}" width="${wide}" height="${high - y}" fill="${shade([darker(colour, 0.2), lighter(colour, 0.08), darker(colour, 0.4)], "down")}"/>${[-5, -4, -3, -2, -1, 0, 1, 2, 3, 4, 5].map((i) => `<path d="M${300 + i * 46} ${y} L${300 + i * 150} 710" stroke="${darker(colour, 0.55)}" stroke-width="3"/>`).join("")}${[0.06, 0.18, 0.36, 0.62].map((part) => `<path d="M0 ${y + (high - y) * part} H600" stroke="${darker(colour, 0.55)}" stroke-width="3"/>`).join("")}`;

/** A wall hanging. @param {number} x @param {number} y @param {number} w @param {number} h @param {string} colour @param {string} sign */
const banner = (x, y, w, h, colour, sign, thread = "gold") =>
  `<path d="M${x - w / 2 - 10} ${y} h${w + 20}" stroke="#c9a23a" stroke-width="9" stroke-linecap="round"/><path d="M${x - w / 2} ${y} h${w} v${h} l${-w / 2} ${-w * 0.4} l${-w / 2} ${w * 0.4} Z" fill="${shade([lighter(colour, 0.15), colour, darker(colour, 0.45)], "down")}"/><g transform="translate(${x - w * 0.36} ${y + h * 0.2}) scale(${(w * 0.72) / 128})">${mark(sign, thread)}</g>`;

/** @param {number} x @param {number} y @param {number} size @param {string} cloth */
const tent = (x, y, size, cloth) =>
  `${shadow(x, y, size * 0.7)}<path d="M${x - size * 0.6} ${y} L${x - size * 0.05} ${y - size * 0.86} L${x + size * 0.4} ${y} Z" fill="${shade([lighter(cloth, 0.3), cloth])}"/><path d="M${x - size * 0.05} ${y - size * 0.86} L${x + size * 0.26} ${y - size * 0.8} L${x + size * 0.72} ${y - size * 0.06} L${x + size * 0.4} ${y} Z" fill="${darker(cloth, 0.35)}"/><path d="M${x - size * 0.05} ${y - size * 0.6} L${x - size * 0.2} ${y} H${x + size * 0.08} Z" fill="#1a1420"/>`;

/** A fire of the camp. @param {number} x @param {number} y @param {number} size */
const campfire = (x, y, size) =>
  `<path d="M${x - size * 0.5} ${y + 6} L${x + size * 0.5} ${y - 10} M${x - size * 0.5} ${y - 10} L${x + size * 0.5} ${y + 6}" stroke="#6a4028" stroke-width="${size * 0.16}" stroke-linecap="round"/>${fire(x, y - 4, size, 1)}`;

/** @param {number} x @param {number} y @param {number} h @param {string} colour */
const cactus = (x, y, h, colour = "#4f9a5a") =>
  `${shadow(x, y, h * 0.2)}<g stroke="${colour}" stroke-width="${h * 0.17}" fill="none" stroke-linecap="round" stroke-linejoin="round"><path d="M${x} ${y - 4} V${y - h * 0.9}"/><path d="M${x} ${y - h * 0.4} H${x - h * 0.24} V${y - h * 0.62} M${x} ${y - h * 0.5} H${x + h * 0.24} V${y - h * 0.76}" stroke-width="${h * 0.12}"/></g><path d="M${x - h * 0.03} ${y - h * 0.1} V${y - h * 0.88}" stroke="#fff" stroke-opacity=".25" stroke-width="${h * 0.03}"/>`;

/** Arches of an old hall with light behind. @param {string} stone @param {string[]} light */
const arches = (stone, light) =>
  `<rect width="600" height="480" fill="${shade([darker(stone, 0.5), stone], "down")}"/>${[100, 300, 500]
    .map((x, i) => {
      const w = i === 1 ? 84 : 64;
      const t = i === 1 ? 120 : 170;
      return `<path d="M${x - w} 470 V${t + w} A${w} ${w} 0 0 1 ${x + w} ${t + w} V470 Z" fill="${shade(light, "down")}" stroke="${lighter(stone, 0.25)}" stroke-width="13"/>`;
    })
    .join("")}`;

/** A ship that sank long ago, half in the sand. */
const wreck = () =>
  `<g transform="translate(176 604) rotate(-13)"><path d="M-52 -30 L-40 -190 M36 -24 L40 -128 M-84 -150 L6 -144 M4 -96 L76 -92" stroke="#123648" stroke-width="10" stroke-linecap="round"/><path d="M-82 -146 L2 -140 L-14 -92 L-34 -108 L-50 -84 L-74 -96 Z" fill="#5f9aa0" opacity=".5"/><path d="M-146 -62 L-112 -44 L92 -40 L134 -78 C132 -26 112 18 84 40 H-92 C-122 14 -140 -22 -146 -62 Z" fill="${shade(["#4f8088", "#143a4a"], "down")}"/><path d="M-136 -20 C-60 -2 60 -2 122 -24 M-116 8 C-50 22 50 22 104 4" stroke="#0f3040" stroke-width="5" fill="none"/><path d="M-34 -20 L22 -22 L34 4 L8 22 L-22 14 Z" fill="#061a28"/><path d="M-12 -22 V18 M12 -22 V20" stroke="#3a6a74" stroke-width="6"/></g>`;

/** @type {import("./woods.js").Scenes} */
export const battlefields = {
  the_hayloft: () => {
    const rnd = chances("hay");
    const straw = Array.from(
      { length: 160 },
      () =>
        `<path d="M${rnd(0, 600).toFixed(0)} ${rnd(500, 700).toFixed(0)} l${rnd(-26, 26).toFixed(0)} ${rnd(-9, 9).toFixed(0)}" stroke="${["#f5d878", "#d8a83a", "#fff0b0"][Math.floor(rnd(0, 3))]}" stroke-width="3.5" stroke-linecap="round"/>`,
    );
    const bale = (/** @type {number} */ x, /** @type {number} */ y, /** @type {number} */ s) =>
      `${shadow(x, y, s * 0.7)}<path d="M${x - s * 0.6} ${y} v${-s * 0.62} l${s * 0.2} ${-s * 0.14} h${s} v${s * 0.62} l${-s * 0.2} ${s * 0.14} Z" fill="${shade(["#ffe89a", "#e0b04a", "#a8742a"])}" stroke="#6a4418" stroke-width="3"/><path d="M${x - s * 0.3} ${y} v${-s * 0.64} M${x + s * 0.16} ${y} v${-s * 0.64}" stroke="#8a5a24" stroke-width="5"/>`;
    return `<rect width="600" height="700" fill="${shade(["#5f3a24", "#8a5a38", "#6a4228"], "down")}"/>${Array.from({ length: 12 }, (_, i) => `<path d="M${i * 54} 0 V520" stroke="#3f2416" stroke-opacity=".7" stroke-width="4"/>`).join("")}<path d="M210 90 h180 v150 h-180 Z" fill="${shade(["#9fdcf8", "#fff6d0"], "down")}" stroke="#4a2a1a" stroke-width="16"/><path d="M300 90 v150" stroke="#4a2a1a" stroke-width="10"/><path d="M210 240 L390 240 L560 640 L40 640 Z" fill="${shade(["#fff2b8/0.5", "#fff2b8/0"], "down")}"/><path d="M-10 60 L300 -60 L610 60 L610 96 L300 -20 L-10 96 Z" fill="#4a2a1a"/>${pillars([46, 554], "#7a4a2c", 40, 520)}<rect y="500" width="600" height="210" fill="${shade(["#c99a4a", "#8a6028"], "down")}"/>${bale(110, 520, 130)}${bale(486, 520, 140)}${bale(520, 440, 110)}${straw.join("")}${sparks("#fff6c0", 26, { size: 2, seed: "dust" })}${vignette(0.45)}`;
  },
  the_forest: () =>
    sky(["#8fcf9a", "#d0f0b0", "#f8ffd8"], { seed: "forest" }) +
    treeline(440, "#7fb880", { kind: "round", size: 120 }) +
    [60, 150, 460, 540].map((x, i) => trunk(x, 490, 40 + (i % 2) * 14, 540, "#7a6248", `f${i}`)).join("") +
    mist(450, 130, "#fbffdc", 0.6) +
    ground(480, "#7fb84a", { dark: "#2f4f2a" }) +
    crown(80, 20, 240, 110, { leaf: "#4a9a3a", light: "#c8f070", seed: "fa" }) +
    crown(520, 30, 240, 110, { leaf: "#4a9a3a", light: "#c8f070", seed: "fb" }) +
    bush(70, 560, 150, { leaf: "#3f8a35", light: "#a8e068" }) +
    bush(540, 570, 160, { leaf: "#3f8a35", light: "#a8e068" }) +
    grass(520, 690, "#68a83a", 90) +
    rays("#ffffd0", 0.4, 150) +
    vignette(0.38, "#12240f"),
  the_family_farm: () =>
    sky(["#4fa8f0", "#b8e6fa", "#fff6dc"], { sun: [110, 110, 38], clouds: 6, seed: "farm" }) +
    ridge(370, "#9fd078", { rough: 44, haze: "#d0eca0" }) +
    ground(410, "#a0d450") +
    house(60, 440, 190, 130, { wall: "#c8402e", roof: "#7a4a3a", style: "planks", windows: 1, rise: 90 }) +
    `<path d="M410 440 V250 A42 42 0 0 1 494 250 V440 Z" fill="${shade(["#e8eef4", "#a8b4c0", "#6a7684"], "across")}"/>` +
    leafTree(540, 470, 170, { leaf: "#4f9a3f", light: "#c8f078" }) +
    `<path d="M-10 500 H610 M-10 530 H610" stroke="#fff4e0" stroke-width="12"/>${[10, 110, 210, 310, 410, 510, 600].map((x) => `<path d="M${x - 9} 556 V486 l9 -12 l9 12 V556 Z" fill="#fffaf0" stroke="#b8a890" stroke-width="2"/>`).join("")}` +
    flowers(560, 690, ["#ffffff", "#ffd24a", "#ff8fa8"], 60) +
    grass(560, 690, "#78b83a", 60) +
    vignette(0.25),
  the_tiny_bandits: () =>
    sky(["#3f4a7a", "#a8708a", "#ffb88a"], {
      sun: [470, 300, 40],
      light: "#ffd0a0",
      clouds: 4,
      cloud: "#d898a8",
      seed: "tiny",
    }) +
    ridge(420, "#6a5a80", { rough: 50 }) +
    ground(440, "#7a8a4a", { dark: "#2a2f28" }) +
    Array.from(
      { length: 16 },
      (_, i) =>
        `<path d="M${i * 42 - 20} 470 Q${i * 42 - 30 + (i % 3) * 20} ${250 - (i % 4) * 40} ${i * 42 + (i % 2 ? 50 : -40)} ${130 + (i % 5) * 40} Q${i * 42 + 6} ${300} ${i * 42} 470 Z" fill="${shade(["#a8c85a", "#4f7a35"], "down")}"/>`,
    ).join("") +
    `<g transform="translate(30 330) scale(1.5)">${pictured("mushroom")}</g><g transform="translate(440 350) scale(1.3)">${pictured("mushroom")}</g>` +
    tent(480, 560, 120, "#a0485a") +
    tent(100, 580, 110, "#4a6a9a") +
    campfire(300, 560, 60) +
    grass(590, 690, "#6f9a3f", 40, { tall: 34 }) +
    vignette(0.45),
  the_beach: () =>
    sky(["#2fa0f0", "#a0e0fa", "#fff4d0"], { sun: [460, 120, 42], clouds: 5, seed: "beach" }) +
    water(340, ["#b8f4f0", "#3fc0d8", "#1f88c0"], { glitter: [460, "#ffffff"], seed: "beach" }) +
    `<path d="M-10 500 C150 470 320 540 610 488 L610 500 C320 556 150 486 -10 516 Z" fill="#fff" opacity=".9"/><path d="M-10 514 C150 484 320 554 610 498 L610 710 L-10 710 Z" fill="${shade(["#ffeab8", "#ecc888", "#c89a60"], "down")}"/>` +
    `<path d="M70 560 C60 440 76 330 130 240" stroke="#a8744a" stroke-width="26" fill="none"/><g fill="${shade(["#a8e05a", "#2f8a3f"])}">${[-150, -110, -60, -20, 20, 60].map((turn) => `<path d="M130 240 q60 -50 130 -10 q-60 -10 -130 10 Z" transform="rotate(${turn} 130 240)"/>`).join("")}</g>` +
    thing("cockle", 480, 640, 70) +
    thing("rare_shell", 90, 680, 66) +
    `<g transform="translate(400 560) scale(.6)">${mark("sea-star", "#ff8a5a")}</g>` +
    vignette(0.25),
  the_high_desert: () =>
    `${sky(["#3f90d8", "#b8e0ec", "#ffe8b0"], { sun: [140, 110, 46], clouds: 2, seed: "desert" })}<path d="M40 420 V250 L70 236 H190 L214 256 V420 Z M400 420 V300 L420 286 H560 L590 300 V420 Z" fill="${shade(["#e89a5a", "#b8583a"], "down")}"/><path d="M40 290 H214 M40 340 H214 M400 330 H590 M400 370 H590" stroke="#8a3a28" stroke-opacity=".4" stroke-width="8"/>${ground(410, "#f0b868", { dark: "#a86038" })}${ground(480, "#f5c880", { dark: "#b87040", seed: "d2" })}${cactus(90, 560, 200)}${cactus(530, 530, 150)}${boulder(460, 600, 110, 60, "#c88a5a")}${boulder(160, 640, 80, 44, "#c88a5a")}<g transform="translate(390 600) scale(.66)">${pictured("skull")}</g>${vignette(0.32, "#4a1a10")}`,
  the_four_hatsmen: () =>
    `<rect width="600" height="480" fill="${shade(["#3a1f28", "#6a3038", "#4a2028"], "down")}"/>${Array.from({ length: 10 }, (_, i) => `<path d="M${30 + i * 60} 0 V470" stroke="#8a4a48" stroke-opacity=".4" stroke-width="14"/>`).join("")}${banner(300, 60, 130, 190, "#1f5a4a", "top-hat")}${[
      ["towering_top_hat", 80],
      ["fedora_of_friendship", 190],
      ["chapeau_of_chivalry", 410],
      ["business_hat", 520],
    ]
      .map(
        ([name, x]) =>
          `<path d="M${Number(x) - 50} 300 h100" stroke="#c98f5f" stroke-width="12"/>${thing(String(name), Number(x), 300, 92)}`,
      )
      .join(
        "",
      )}${slabs(470, "#8a5a3a")}<ellipse cx="300" cy="600" rx="230" ry="58" fill="#a0303a"/><ellipse cx="300" cy="600" rx="206" ry="48" fill="none" stroke="#f5c542" stroke-width="6"/><path d="M300 -10 V40" stroke="#c9a23a" stroke-width="6"/><circle cx="300" cy="150" r="200" fill="${shade(["#ffd88a/0.4", "#ffd88a/0"], "sun")}"/>${vignette(0.5)}`,
  the_deep_forest: () =>
    `${sky(["#1f3a3a", "#3f6a50", "#8fb070"], { seed: "deep" }) + treeline(420, "#3a5f4a", { size: 150 }) + mist(440, 150, "#c8e0b8", 0.4) + treeline(480, "#26453a", { size: 180, seed: "d" }) + ground(490, "#4a7040", { dark: "#12201a" }) + [40, 150, 470, 570].map((x, i) => needleTree(x, 560, 560, { leaf: "#22483a", light: "#7fae6a", seed: `${i}` })).join("") + grass(540, 690, "#4f7a3a", 90, { tall: 24 })}<g transform="translate(60 590) scale(.7)">${drawThing("bolete")}</g>${rays("#e8ffc0", 0.28, 200)}${vignette(0.55)}`,
  the_hidden_grove: () =>
    `${sky(["#4a2f8a", "#c070c0", "#ffd0d8"], { sun: [300, 190, 50], light: "#fff0f0", seed: "grove" }) + treeline(430, "#7a5aa0", { kind: "round", size: 110 }) + mist(440, 130, "#ffd8f4", 0.55) + ground(470, "#6fb07a", { dark: "#2a3a5a" }) + leafTree(70, 560, 430, { leaf: "#e070b0", light: "#ffe0f0", bark: "#6a4a70", seed: "g1" }) + leafTree(540, 560, 440, { leaf: "#9a70e0", light: "#f0e0ff", bark: "#6a4a70", seed: "g2" })}<g transform="translate(30 560) scale(.9)">${drawThing("muscaria")}</g><g transform="translate(470 570) scale(.85)">${drawThing("muscaria")}</g>${flowers(520, 690, ["#ff9ad8", "#ffffff", "#c8a0ff"], 80)}${sparks("#ffe0ff", 40, { seed: "grove" })}${vignette(0.35, "#2a1040")}`,
  orc_hideout: () =>
    `${sky(["#3a2a3a", "#8a4a3a", "#e08a4a"], { clouds: 5, cloud: "#6a4a50", seed: "orc" }) + ridge(390, "#5a3a40", { peaks: true, rough: 130 }) + Array.from({ length: 17 }, (_, i) => `<path d="M${i * 38 - 10} 480 V${250 + (i % 3) * 16} l15 -34 l15 34 V480 Z" fill="${shade(["#a8744a", "#5a3826"], "across")}" stroke="#1f1410" stroke-width="3"/>`).join("")}<path d="M-10 330 H610 M-10 420 H610" stroke="#4a2f20" stroke-width="15"/>${banner(130, 240, 86, 130, "#7a1f1f", "orc-head", "#8fbf4a")}${banner(470, 240, 86, 130, "#7a1f1f", "orc-head", "#8fbf4a")}${ground(470, "#8a6a48", { dark: "#2f2018" })}${campfire(110, 590, 80)}<g transform="translate(450 500) scale(.9)">${mark("skull-crossed-bones", "bone")}</g>${boulder(520, 650, 120, 60, "#7a6a60")}${vignette(0.5)}`,
  bandit_camp: () =>
    sky(["#101a3a", "#3a4a78", "#8a6a88"], {
      sun: [450, 120, 34],
      light: "#e8ecff",
      moon: true,
      stars: 70,
      seed: "bandit",
    }) +
    treeline(430, "#1f2a48", { size: 120 }) +
    ground(460, "#4f5a4a", { dark: "#141a20" }) +
    tent(110, 540, 190, "#8a4a3a") +
    tent(470, 530, 180, "#4a5a7a") +
    campfire(300, 590, 90) +
    thing("pirate_chest", 520, 640, 100) +
    thing("bag_25", 90, 660, 80) +
    needleTree(20, 560, 420, { leaf: "#1f3a40", light: "#6a8a88" }) +
    vignette(0.5),
  pirate_cove: () =>
    `${sky(["#2a5a8a", "#6ab0c0", "#ffe0b0"], { sun: [440, 220, 40], clouds: 4, seed: "pirate" }) + rockWall("#5a6a70", { right: 170, top: -20, bottom: 470, seed: "p1", size: 66 }) + rockWall("#5a6a70", { left: 470, top: 40, bottom: 470, seed: "p2", size: 66 }) + water(380, ["#a8e8e0", "#2f90a8", "#12506f"], { seed: "cove" })}<path d="M190 400 C220 440 400 440 440 396 L424 376 H206 Z" fill="${shade(["#a8683f", "#4f2c1c"], "down")}" stroke="#1f120c" stroke-width="4"/><path d="M300 380 V150 M240 380 V220 M366 380 V210" stroke="#5a3a24" stroke-width="9"/><path d="M250 160 Q320 190 352 160 V260 Q300 290 248 260 Z M212 230 Q240 244 270 230 V310 Q240 324 210 310 Z M342 220 Q370 234 396 220 V310 Q370 324 340 310 Z" fill="${shade(["#fff6e4", "#c8b090"])}"/><path d="M300 150 h60 v36 h-60 Z" fill="#1c1822"/><g transform="translate(314 152) scale(.24)">${mark("skull-crossed-bones", "#ffffff")}</g><path d="M-10 520 C180 490 400 550 610 500 L610 710 L-10 710 Z" fill="${shade(["#ecd098", "#b08a58"], "down")}"/>${thing("pirate_chest", 90, 640, 120)}${thing("ancient_coin", 190, 668, 46)}<g transform="translate(440 540)">${mark("barrel", "#a8683f")}</g>${vignette(0.4)}`,
  aurum_arrangement: () =>
    `${arches("#a87a28", ["#fff6c0", "#ffc84a"]) + slabs(466, "#d8a83a") + pillars([30, 200, 400, 570], "#f0c048", 46, 500)}<path d="M240 470 H360 L450 710 H150 Z" fill="#a02a3a"/><path d="M240 470 L150 710 M360 470 L450 710" stroke="#fff0a0" stroke-width="7"/>${thing("gold_bar", 90, 640, 110)}${thing("gold_ore", 510, 650, 100)}${sparks("#fff2a0", 34, { seed: "aurum" })}${vignette(0.38, "#4a2408")}`,
  tamah_tribesmen: () =>
    `${
      sky(["#e0703a", "#ffb45a", "#ffe8a8"], { sun: [300, 260, 60], light: "#fff4c8", seed: "tamah" }) +
      ridge(420, "#a8603a", { rough: 60 }) +
      ground(440, "#c89a50", { dark: "#5a3420" }) +
      [
        [110, 540, 1],
        [490, 540, 1],
      ]
        .map(
          ([x = 0, y = 0]) =>
            `${shadow(x, y, 110)}<path d="M${x - 100} ${y} L${x} ${y - 250} L${x + 100} ${y} Z" fill="${shade(["#f4e0b8", "#c8a068", "#8a5f38"], "across")}" stroke="#4a2c1a" stroke-width="4"/><path d="M${x - 64} ${y - 90} l20 -22 l20 22 l20 -22 l20 22 l20 -22 l20 22" stroke="#c0392e" stroke-width="9" fill="none"/><path d="M${x - 18} ${y} L${x} ${y - 90} L${x + 18} ${y} Z" fill="#2a1810"/><path d="M${x - 20} ${y - 290} L${x + 6} ${y - 236} M${x + 20} ${y - 290} L${x - 6} ${y - 236}" stroke="#6a4028" stroke-width="7"/>`,
        )
        .join("")
    }<path d="M284 500 V270 H316 V500 Z" fill="#8a5634"/><g transform="translate(228 190) scale(1.12)">${mark("totem-mask", "#e0703a")}</g><g transform="translate(240 330) scale(.94)">${mark("totem-head", "#3fa890")}</g>${campfire(300, 610, 70)}${grass(560, 690, "#b0883a", 40)}${vignette(0.4, "#3a1408")}`,
  expeditions_end: () =>
    `${sky(["#5f8fb8", "#b8d8e0", "#f0f4e8"], { clouds: 6, cloud: "#e0ecf0", seed: "end" }) + ridge(370, "#8fa8b8", { peaks: true, rough: 190, snow: "#ffffff", haze: "#c8dce0" }) + treeline(440, "#5a7a78", { size: 90 }) + ground(460, "#a8b89a", { dark: "#4a5a50" }) + tent(120, 550, 190, "#d8a04a")}<path d="M470 550 V250 M470 262 q46 -22 90 0 v74 q-44 20 -90 0" stroke="#5a4a3a" stroke-width="9" fill="#c0392e"/>${campfire(310, 600, 70)}${thing("red_fir_dugout", 490, 650, 150)}${needleTree(20, 540, 330, { leaf: "#3a6a5a", light: "#a8d0a0" })}${vignette(0.32)}`,
  the_forgotten_church: () =>
    `${arches("#4a4560", ["#7ad0e8", "#7a4ab0"])}<g stroke="#2a2438" stroke-width="6">${[100, 300, 500].map((x) => `<path d="M${x} 130 V470 M${x - 80} 300 H${x + 80}"/>`).join("")}</g>${slabs(466, "#5a5570")}${pillars([20, 196, 404, 580], "#6a6480", 46, 500)}${[
      [60, 620],
      [150, 580],
      [450, 580],
      [540, 620],
    ]
      .map(
        ([x = 0, y = 0]) =>
          `${shadow(x, y, 60)}<path d="M${x - 50} ${y} v-46 h100 v46 Z M${x - 50} ${y - 46} v-36 h12 v36 Z" fill="${shade(["#8a5f44", "#4a3024"])}" stroke="#1a1210" stroke-width="3"/>`,
      )
      .join("")}${[
      [230, 520],
      [370, 520],
    ]
      .map(
        ([x = 0, y = 0]) =>
          `<path d="M${x - 4} ${y} v-60 h8 v60 Z" fill="#c9a23a"/>${fire(x, y - 58, 26, 1)}`,
      )
      .join("")}${mist(560, 140, "#a8c8e0", 0.25)}${vignette(0.58)}`,
  the_shimmering_cave: () =>
    `${rockWall("#3a4a6a", { seed: "shim", bottom: 600 })}<ellipse cx="300" cy="320" rx="320" ry="280" fill="${shade(["#b8fff0/0.6", "#7a9aff/0.15@60", "#7a9aff/0"], "sun")}"/>${ground(520, "#4a5a88", { dark: "#141a30" })}${crystals(70, 560, 230, "turquoise", { glow: 0.5 })}${crystals(530, 560, 240, "#ff8ad0", { glow: 0.5, seed: "s" })}${crystals(180, 500, 130, "#ffd24a", { glow: 0.4 })}${crystals(420, 500, 130, "#8aff9a", { glow: 0.4 })}${sparks("#e0fff8", 50, { seed: "shim" })}${vignette(0.55)}`,
  the_high_council: () =>
    `${arches("#5a3a5a", ["#ffe0b0", "#d07a70"]) + slabs(466, "#8a6a88") + pillars([30, 200, 400, 570], "#8a6a90", 44, 500) + banner(115, 90, 96, 200, "#1f3f8a", "crown") + banner(485, 90, 96, 200, "#1f3f8a", "crown")}<path d="M60 560 C200 500 400 500 540 560 L540 600 C400 540 200 540 60 600 Z" fill="${shade(["#c98f5f", "#5a3422"])}" stroke="#2a1812" stroke-width="4"/>${[120, 240, 360, 480].map((x) => thing("royal_chair", x, 548, 96)).join("")}${vignette(0.48)}`,
  the_antechamber: () =>
    arches("#8a4a2a", ["#ffd08a", "#ff7a4a"]) +
    slabs(466, "#a8683a") +
    pillars([30, 196, 404, 570], "#c8843f", 50, 506) +
    [
      [110, 560],
      [490, 560],
    ]
      .map(
        ([x = 0, y = 0]) =>
          `${shadow(x, y, 56)}<path d="M${x - 50} ${y - 90} H${x + 50} L${x + 26} ${y - 56} H${x - 26} Z M${x - 9} ${y - 56} h18 v50 h-18 Z M${x - 34} ${y - 8} h68 v12 h-68 Z" fill="${shade(["#f5c95a", "#8a5a1c"])}" stroke="#2a1808" stroke-width="3"/>${fire(x, y - 86, 96, 2)}`,
      )
      .join("") +
    sparks("#ffb84a", 40, { seed: "ante" }) +
    vignette(0.5),
  the_throne_room: () =>
    `${arches("#3a1f4a", ["#c05a9a", "#5a1f6a"]) + slabs(466, "#4f2f60") + pillars([24, 180, 420, 576], "#6a4280", 52, 510) + banner(102, 70, 100, 240, "#8a1428", "queen-crown") + banner(498, 70, 100, 240, "#8a1428", "queen-crown")}<path d="M220 470 H380 L500 710 H100 Z" fill="#a01f34"/><path d="M220 470 L100 710 M380 470 L500 710" stroke="#f5c542" stroke-width="8"/><path d="M160 500 H440 L456 530 H144 Z M130 530 H470 L490 564 H110 Z" fill="${shade(["#b88ad0", "#5a3a78"], "down")}" opacity=".85"/>${[70, 530].map((x) => fire(x, 560, 90, 1)).join("")}${sparks("#ff9ae0", 26, { seed: "throne" })}${vignette(0.58)}`,
  the_reflected_realm: () =>
    `${sky(["#1a1040", "#6a4ad0", "#d8b8ff", "#ffe8ff"], { stars: 90, horizon: 350, seed: "mirror" })}<rect y="350" width="600" height="360" fill="${shade(["#ffe8ff", "#d8b8ff", "#6a4ad0", "#1a1040"], "down")}"/>${[
      [90, 1.1],
      [300, 1.5],
      [510, 1.1],
    ]
      .map(
        ([x = 0, s = 0]) =>
          `<path d="M${x - 46 * s} 350 V${350 - 170 * s} A${46 * s} ${46 * s} 0 0 1 ${x + 46 * s} ${350 - 170 * s} V350 Z" fill="${shade(["#ffffff/0.9", "#a8d8ff/0.6"])}" stroke="#e8d090" stroke-width="10"/><path d="M${x - 46 * s} 350 V${350 + 170 * s} A${46 * s} ${46 * s} 0 0 0 ${x + 46 * s} ${350 + 170 * s} V350 Z" fill="${shade(["#a8d8ff/0.4", "#ffffff/0.12"])}" stroke="#e8d090" stroke-opacity=".35" stroke-width="10"/>`,
      )
      .join(
        "",
      )}<path d="M0 350 H600" stroke="#fff" stroke-width="4"/>${sparks("#ffffff", 40, { seed: "mirror" })}${vignette(0.4, "#1a0a3a")}`,
  conjured_combat: () =>
    `${sky(["#0f0a2a", "#3a1f5a", "#8a3a7a"], { stars: 60, seed: "conj" }) + rockWall("#3a2f58", { top: 200, bottom: 500, seed: "conj", size: 72 }) + ground(470, "#4a3f68", { dark: "#120e22" })}<circle cx="300" cy="560" r="290" fill="${shade(["#ff7ae0/0.5", "#ff7ae0/0"], "sun")}"/><g fill="none" stroke="#ffb0f0"><ellipse cx="300" cy="590" rx="250" ry="72" stroke-width="7"/><ellipse cx="300" cy="590" rx="206" ry="56" stroke-width="4"/></g>${Array.from(
      { length: 10 },
      (_, i) => {
        const a = (i / 10) * Math.PI * 2;
        return `<circle cx="${(300 + Math.cos(a) * 228).toFixed(0)}" cy="${(590 + Math.sin(a) * 64).toFixed(0)}" r="9" fill="#ffe0fa"/>`;
      },
    ).join(
      "",
    )}${crystals(50, 520, 150, "#e04ae0", { glow: 0.5 })}${crystals(550, 520, 150, "#e04ae0", { glow: 0.5, seed: "c" })}${sparks("#ffb0f4", 44, { seed: "conj" })}${vignette(0.55)}`,
  deep_water: () =>
    `<rect width="600" height="710" fill="${shade(["#2fb0c8", "#0f5a88", "#061a3a"], "down")}"/>${rays("#c8ffff", 0.4, 100)}${[
      [90, 180, 110],
      [440, 240, 140],
      [330, 120, 70],
    ]
      .map(([x = 0, y = 0, s = 0]) => underwater(x, y, s, "#04142a"))
      .join(
        "",
      )}<path d="M-10 560 C120 500 200 590 320 560 S520 500 610 570 V710 H-10 Z" fill="${shade(["#2a6a78", "#06202f"], "down")}"/>${[
      [60, 600, 190],
      [130, 620, 130],
      [500, 610, 200],
      [560, 600, 150],
    ]
      .map(
        ([x = 0, y = 0, h = 0], i) =>
          `<path d="M${x} ${y} q${i % 2 ? 26 : -26} ${-h * 0.3} 0 ${-h * 0.55} t${i % 2 ? -8 : 8} ${-h * 0.45}" stroke="${["#2fa87a", "#5fd09a"][i % 2]}" stroke-width="17" fill="none" stroke-linecap="round"/>`,
      )
      .join(
        "",
      )}${wreck()}${sparks("#d8ffff", 40, { seed: "bubbles", size: 3.4, glow: false })}${vignette(0.55, "#020a18")}`,
  expeditions_echo: () =>
    sky(["#06182a", "#0f4a5a", "#3fa898"], {
      sun: [300, 220, 64],
      light: "#b8fff0",
      moon: true,
      stars: 60,
      seed: "echo",
    }) +
    ridge(420, "#0f3a48", { peaks: true, rough: 130, haze: "#1f6a70" }) +
    mist(430, 120, "#8ffff0", 0.35) +
    ground(470, "#2a5a58", { dark: "#06161c" }) +
    [
      [70, 540],
      [160, 510],
      [440, 510],
      [530, 545],
      [500, 630],
      [100, 640],
    ]
      .map(
        ([x = 0, y = 0], i) =>
          `${shadow(x, y, 44)}<path d="M${x - 32} ${y} V${y - 70} A32 32 0 0 1 ${x + 32} ${y - 70} V${y} Z" fill="${shade(["#8ab0b0", "#3a5a60"])}" stroke="#0a2028" stroke-width="4" transform="rotate(${(i % 3) * 5 - 5} ${x} ${y})"/><path d="M${x} ${y - 84} v42 M${x - 14} ${y - 70} h28" stroke="#1f3a40" stroke-width="6"/>`,
      )
      .join("") +
    sparks("#7dffe8", 44, { seed: "echo" }) +
    mist(600, 130, "#5fe0d0", 0.28) +
    vignette(0.55),
};

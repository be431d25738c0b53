import { lighter, shade } from "../brush.js";
import { consumables } from "../pictures/consumables.js";
import { gear } from "../pictures/gear.js";
import { resources } from "../pictures/resources.js";
import { fire } from "../scenes/flames.js";
import { mark, pictured } from "../shapes/marks.js";
import { beast } from "./beasts.js";
import { bandana, brown, dark, light, pale, villagers, warm, wearing } from "./cast.js";
import {
  arborion,
  bee,
  bird,
  crab,
  dummy,
  golem,
  octopus,
  scorpion,
  snake,
  spider,
  spirit,
  watcher,
  worble,
} from "./creatures.js";
import { hood, onHead, skullHead } from "./heads.js";
import { breath, eyes, foot, part, skin, soft } from "./parts.js";
import { person } from "./people.js";

/** @typedef {(frame: number) => string} Figure */

const things = { ...gear, ...resources, ...consumables };

/** @param {string} name @param {number} size @param {Partial<import("./people.js").Held>} look */
const hold = (name, size = 140, look = {}) => ({ body: things[name]?.() ?? "", size, ...look });

/** @param {string} name @param {number} size @returns {import("./people.js").Held} */
const cover = (name, size = 108) => ({ body: things[name]?.() ?? "", size, grip: [64, 66] });

/** @param {string} sign @param {string} colour @param {number} size @param {Partial<import("./people.js").Held>} look */
const wield = (sign, colour, size = 140, look = {}) => ({
  body: mark(sign, colour, { handle: "wood", split: 50 }),
  size,
  grip: /** @type {[number, number]} */ ([34, 98]),
  ...look,
});

/** @param {import("./people.js").PersonLook} look @returns {Figure} */
const man = (look) => (frame) => person(look, frame);

/** @param {import("./beasts.js").BeastLook} look @returns {Figure} */
const animal = (look) => (frame) => beast(look, frame);

/** @type {Record<string, Figure>} */
const animals = {
  spider,
  rat: animal({ fur: "#8a7f8f", tail: "thin", mouth: "buck", size: 0.8, face: "cheeks" }),
  rabbit: animal({ fur: "#d8c4b0", belly: "#ffffff", ears: "long", tail: "puff", mouth: "buck", size: 0.88 }),
  bat: (frame) => bat(frame),
  squirrel: animal({
    fur: "#c8703a",
    belly: "#ffe8cc",
    ears: "tuft",
    tail: "bushy",
    tip: "#f0a868",
    mouth: "buck",
    size: 0.82,
    face: "cheeks",
  }),
  raccoon: animal({
    fur: "#8a8f9c",
    belly: "#d8dce4",
    tail: "striped",
    face: "cheeks",
    size: 0.9,
    mask: '<path d="M76 110 C96 80 140 84 150 96 C160 84 204 80 224 110 C206 128 170 122 150 112 C130 122 94 128 76 110 Z" fill="#3a3844"/>',
  }),
  fox: animal({
    fur: "#f07a2a",
    belly: "#fff4e4",
    ears: "pointed",
    tail: "bushy",
    tip: "#ffffff",
    muzzle: "long",
    face: "cheeks",
    size: 0.92,
  }),
  porcupine: animal({ fur: "#8a6a50", belly: "#e8cfa8", coat: "spikes", size: 0.88 }),
  deer: animal({
    fur: "#c08a52",
    belly: "#f4e4c8",
    ears: "side",
    horns: "antlers",
    muzzle: "long",
    face: "long",
    tail: "puff",
    hooves: true,
    size: 0.93,
    mask: '<g fill="#fff" opacity=".7"><circle cx="120" cy="62" r="4"/><circle cx="180" cy="62" r="4"/><circle cx="150" cy="56" r="4"/></g>',
  }),
  chicken: (frame) => bird({ body: "#f4ece0", crest: "comb", size: 0.88 }, frame),
  sheep: animal({
    fur: "#f2ede4",
    coat: "wool",
    ears: "side",
    muzzleColour: "#c8b8a8",
    hooves: true,
    size: 0.94,
    top: part(
      `<g fill="${skin("#f8f4ec")}"><circle cx="118" cy="58" r="20"/><circle cx="150" cy="48" r="23"/><circle cx="182" cy="58" r="20"/></g>`,
    ),
  }),
  goat: animal({
    fur: "#b89070",
    ears: "side",
    horns: "goat",
    muzzle: "long",
    face: "long",
    hooves: true,
    size: 0.92,
    top: part(`<path d="M136 168 Q150 176 164 168 L150 204 Z" fill="${skin("#e8d8c0", "slant")}"/>`),
  }),
  cow: animal({
    fur: "#f4f0ea",
    ears: "side",
    horns: "bull",
    muzzle: "snout",
    muzzleColour: "#f0b8b0",
    nose: "#e89a98",
    hooves: true,
    tail: "cow",
    face: "broad",
    size: 0.95,
    mask: '<path d="M168 52 C208 56 226 84 222 108 C192 116 170 98 166 78 Z" fill="#4a3a38"/><path d="M80 92 C92 84 104 92 100 106 C92 112 80 108 80 92 Z" fill="#4a3a38"/>',
  }),
  bull: animal({
    fur: "#6a3f30",
    belly: "#8a5a44",
    ears: "side",
    horns: "bull",
    muzzle: "snout",
    muzzleColour: "#b88a78",
    nose: "#8a5a50",
    hooves: true,
    tail: "cow",
    face: "broad",
    wide: 1.3,
    eyes: { iris: "#e0342a" },
    top: '<path d="M136 138 a14 14 0 0 0 28 0" fill="none" stroke="#f5c542" stroke-width="6"/>',
  }),
  crab,
  octopus: (frame) => octopus("#b05ae0", "#f0c0ff", frame, { reach: 0.8 }),
  worble,
  seagull: (frame) => bird({ body: "#f4f8ff", wing: "#a8b4c4", feather: "#2f3440", size: 0.92 }, frame),
  scorpion,
  snake,
  bee,
  cougar: animal({
    fur: "#d0975a",
    belly: "#fbeacb",
    ears: "round",
    tail: "curl",
    muzzle: "wide",
    mouth: "fangs",
    face: "cheeks",
    eyes: { iris: "#8ac03a" },
  }),
  falcon: (frame) =>
    bird({ body: "#7a5a42", belly: "#f0dfc0", bill: "hook", spread: true, size: 0.8 }, frame),
  duck: (frame) =>
    bird(
      {
        body: "#8a5f40",
        head: "#1f8a4f",
        belly: "#d8d0c4",
        bill: "flat",
        crest: "band",
        crestColour: "#ffffff",
        size: 0.86,
      },
      frame,
    ),
  wolf: animal({
    fur: "#7a8496",
    belly: "#dfe6ee",
    ears: "pointed",
    tail: "bushy",
    muzzle: "long",
    mouth: "fangs",
    face: "cheeks",
    eyes: { iris: "#f0c02a" },
  }),
  moose: animal({
    fur: "#7a5238",
    ears: "side",
    horns: "moose",
    muzzle: "wide",
    face: "long",
    hooves: true,
    wide: 1.15,
    size: 0.95,
  }),
  brown_bear: animal({
    fur: "#8a5630",
    belly: "#d8a878",
    muzzle: "wide",
    mouth: "roar",
    face: "broad",
    wide: 1.3,
  }),
  sasquatch: animal({
    fur: "#7a4f30",
    belly: "#a87a50",
    ears: "none",
    coat: "shag",
    muzzle: "flat",
    muzzleColour: "#c89a78",
    mouth: "fangs",
    wide: 1.25,
    mask: '<path d="M104 84 Q150 66 196 84 Q206 128 150 156 Q94 128 104 84 Z" fill="#c89a78"/>',
    nose: "#5a3422",
  }),
  smilodon: animal({
    fur: "#c8843a",
    belly: "#fbe4b8",
    ears: "round",
    tail: "curl",
    muzzle: "wide",
    mouth: "sabers",
    face: "cheeks",
    wide: 1.25,
    eyes: { iris: "#f0e02a" },
    mask: '<path d="M108 62 l10 22 M128 52 l6 22 M172 52 l-6 22 M192 62 l-10 22" stroke="#5a3018" stroke-width="8" stroke-linecap="round"/>',
  }),
  mammoth: animal({
    fur: "#7a4f3a",
    coat: "shag",
    ears: "side",
    horns: "tusks",
    muzzle: "flat",
    mouth: "none",
    wide: 1.3,
    trunk: true,
    face: "broad",
  }),
  yeti: animal({
    fur: "#dff0ff",
    belly: "#b8d8f0",
    ears: "none",
    coat: "shag",
    muzzle: "flat",
    muzzleColour: "#8fb8e0",
    mouth: "fangs",
    wide: 1.3,
    horns: "goat",
    nose: "#4a6a9a",
    eyes: { iris: "#2f9aff" },
    mask: '<path d="M104 84 Q150 66 196 84 Q206 128 150 156 Q94 128 104 84 Z" fill="#8fb8e0"/>',
  }),
};

/** @param {number} frame */
function bat(frame) {
  const up = breath(frame);
  const wing = (/** @type {number} */ side) =>
    `<path d="M${150 + side * 40} 150 C${150 + side * 70} ${110 - up * 12} ${150 + side * 110} ${94 - up * 16} ${150 + side * 142} ${104 - up * 18} C${150 + side * 136} 130 ${150 + side * 138} 150 ${150 + side * 144} ${176 - up * 8} Q${150 + side * 120} 160 ${150 + side * 108} 190 Q${150 + side * 88} 172 ${150 + side * 72} 204 Q${150 + side * 58} 188 ${150 + side * 40} 200 Z" fill="${skin("#6a4a80", "slant")}"/>`;
  return `${foot(56)}<g transform="translate(0 ${-up * 6 + 6})">${part(wing(-1) + wing(1))}${part(`<path d="M104 110 L98 52 L138 88 Z M196 110 L202 52 L162 88 Z" fill="${skin("#6a4a80", "slant")}"/><path d="M110 92 L108 68 L126 84 Z M190 92 L192 68 L174 84 Z" fill="#e89ab0"/>`)}${part(`<path d="M150 82 C196 82 214 124 206 164 C198 206 176 226 150 226 C124 226 102 206 94 164 C86 124 104 82 150 82 Z" fill="${soft("#82609a")}"/><path d="M126 172 Q150 186 174 172 L168 178 L164 190 L158 181 Q150 183 142 181 L136 190 L132 178 Z" fill="#fff" stroke="#2a1430" stroke-width="3"/>`)}${eyes(150, 140, { mood: "angry", gap: 27, size: 14, iris: "#e0344a" })}</g>`;
}

const orc = "#7aa84a";
/** @param {Partial<import("./people.js").PersonLook>} look @param {Partial<import("./heads.js").HeadLook>} head */
const orcish = (look, head = {}) =>
  man({
    clothes: "bare",
    trim: "#6a4028",
    wide: 1.08,
    ...look,
    head: {
      skin: orc,
      hair: "none",
      ears: "orc",
      mouth: "tusks",
      wide: 1.08,
      eyes: { mood: "angry", iris: "#d03a2a" },
      ...head,
    },
  });

/** @param {string} colour @param {Partial<import("./people.js").PersonLook>} look @param {Partial<import("./heads.js").HeadLook>} head */
const hatsman = (colour, look, head) =>
  man({
    clothes: "coat",
    colour,
    trim: "#f0e0b8",
    ...look,
    head: { skin: light, hair: "short", eyes: { mood: "sly" }, ...head },
  });

const mouse = "#b8a8a0";
const demonHorns = part(
  `<path d="M112 66 C92 50 92 22 102 8 C108 30 122 38 134 52 Z M188 66 C208 50 208 22 198 8 C192 30 178 38 166 52 Z" fill="${skin("obsidian", "slant")}"/>`,
);
const demonWings = (/** @type {number} */ up) =>
  part(
    `<path d="M118 176 C80 130 40 128 18 ${146 - up * 8} C38 158 34 176 30 196 Q56 186 66 208 Q86 194 104 214 Z M182 176 C220 130 260 128 282 ${146 - up * 8} C262 158 266 176 270 196 Q244 186 234 208 Q214 194 196 214 Z" fill="${skin("#8a1f2a", "slant")}"/>`,
  );
/** @param {string} red @param {number} size @returns {Figure} */
const demon = (red, size) => (frame) =>
  `<g transform="translate(150 286) scale(${size}) translate(-150 -286)">${demonWings(breath(frame))}</g>${person({ size, clothes: "bare", trim: "#3a1a20", trousers: "#5a1420", boots: "#2a1018", head: { skin: red, hair: "none", ears: "elf", mouth: "tusks", hat: demonHorns, eyes: { mood: "angry", iris: "#ffd02a" } }, right: wield("trident", "steel", 120) }, frame)}`;

const aurum = "#f5c95a";
/** @param {number} rank */
const aurumHead = (rank) => ({
  skin: "#ffe0a0",
  hair: /** @type {const} */ ("none"),
  mouth: /** @type {const} */ ("stern"),
  eyes: { mood: /** @type {const} */ ("glow"), iris: "#ffb81f" },
  hat:
    rank < 3
      ? onHead(gear.gold_helm?.() ?? "", 112, 128 + rank * 8)
      : onHead(gear.royal_crown?.() ?? "", 70, 128),
});

/** @param {string} feather @param {number[]} turns */
const headdress = (feather, turns = [-56, -28, 0, 28, 56]) =>
  part(
    `${turns.map((turn) => `<path d="M138 64 C130 36 138 10 150 -6 C162 10 170 36 162 64 Z" fill="${skin(feather, "down")}" transform="rotate(${turn} 150 96)"/>`).join("")}<path d="M92 84 Q150 58 208 84 L206 98 Q150 74 94 98 Z" fill="#c0392e"/><g fill="#f5c542"><circle cx="120" cy="80" r="5"/><circle cx="150" cy="75" r="6"/><circle cx="180" cy="80" r="5"/></g>`,
    2.2,
  );

const ghostFace = "#c8c0d8";
/** A knight of another age. @param {string} metal @param {string} plume @param {string} glow */
const emptyHelm = (metal, plume, glow) =>
  part(
    `<path d="M150 26 C200 26 214 66 210 104 L206 146 Q178 168 150 170 Q122 168 94 146 L90 104 C86 66 100 26 150 26 Z" fill="${skin(metal, "slant")}"/><path d="M104 92 H196 V112 L158 116 L156 156 H144 L142 116 L104 112 Z" fill="#120c1a"/><path d="M150 26 V90" stroke="#fff" stroke-opacity=".35" stroke-width="7"/>`,
  ) +
  part(
    `<path d="M142 28 C136 -2 176 -12 208 14 C224 36 222 62 212 80 C202 50 182 34 154 36 Z" fill="${skin(plume, "slant")}"/>`,
  ) +
  eyes(150, 102, { mood: "glow", iris: glow, size: 8, gap: 26 });

/** One of the four kin: a child of its land. @param {string} flesh @param {string} hair @param {string} glow @param {string} thing @param {string} cloth */
const kin = (flesh, hair, glow, thing, cloth) =>
  man({
    clothes: "robe",
    colour: cloth,
    trim: glow,
    mark: mark("cut-diamond", glow),
    right: hold(thing, 120, { grip: [64, 90] }),
    head: {
      skin: flesh,
      hair: "spiky",
      hairColour: hair,
      ears: "elf",
      mouth: "stern",
      mark: "paint",
      markColour: glow,
      eyes: { mood: "glow", iris: glow },
    },
  });

/** @param {string} bone @param {string} glow @param {Partial<import("./people.js").PersonLook>} look @param {string} hat */
const undead = (bone, glow, look, hat = "") =>
  man({ clothes: "tunic", gloves: bone, ...look, head: { skin: bone, instead: skullHead(bone, glow), hat } });

const coral = part(
  `<path d="M108 64 C96 44 84 40 78 18 M96 42 L106 20 M150 44 V8 M150 26 L134 8 M150 22 L168 4 M192 64 C204 44 216 40 222 18 M204 42 L194 20" stroke="#ff7a8a" stroke-width="13" fill="none" stroke-linecap="round"/>`,
);

/** @type {Record<string, Figure>} */
const folk = {
  mouse_cadet: man({
    size: 0.84,
    colour: "#7a9ac0",
    right: hold("copper_sword", 120),
    head: {
      skin: mouse,
      hair: "none",
      ears: "mouse",
      eyes: { mood: "angry" },
      hat: wearing("bandits_cap", 76, 116),
    },
  }),
  mouseketeer: man({
    size: 0.9,
    colour: "#3f6ac0",
    cape: "#c0303a",
    mark: mark("fleur-de-lys", "gold"),
    right: hold("iron_sword", 136),
    head: {
      skin: mouse,
      hair: "none",
      ears: "mouse",
      beard: "moustache",
      hairColour: "#5a4a48",
      eyes: { mood: "sly" },
      hat: wearing("chapeau_of_chivalry", 76, 130),
    },
  }),
  tiny_demon: demon("#e8705a", 0.74),
  small_demon: demon("#c02f3a", 0.92),
  charles: hatsman(
    "#7a6a50",
    { right: hold("paddle", 120) },
    { beard: "moustache", hairColour: "#4a3020", hat: wearing("fedora_of_friendship", 84, 150) },
  ),
  derrick: hatsman(
    "#3a4458",
    { right: hold("iron_dagger", 120), trim: "#c0303a" },
    { skin: brown, mark: "glasses", hairColour: "#1f1a20", hat: wearing("business_hat", 84, 150) },
  ),
  marcellus: hatsman(
    "#8a2a4a",
    { right: hold("gold_sword", 140), cape: "#5a1a34" },
    {
      skin: warm,
      hair: "long",
      beard: "goatee",
      hairColour: "#2a1a18",
      hat: wearing("chapeau_of_chivalry", 84, 156),
    },
  ),
  jeffrey: hatsman(
    "#2f2a3a",
    { right: hold("steady_staff", 130, { grip: [40, 100] }), trim: "#8a4ad0" },
    {
      skin: pale,
      mark: "monocle",
      beard: "walrus",
      hairColour: "#c8c0b8",
      hat: wearing("towering_top_hat", 80, 138),
    },
  ),
  orc_worker: orcish({ right: hold("iron_pickaxe", 136) }, { hat: bandana("#a8743a") }),
  orc_scout: orcish(
    { clothes: "vest", colour: "#5a6a3a", trim: "#3a4a2a", wide: 0.98, right: hold("iron_dagger", 124) },
    { hat: hood("#4a5a30"), ears: "none" },
  ),
  orc_footman: orcish(
    {
      clothes: "tunic",
      colour: "#7a5a44",
      right: hold("iron_spear", 170, { grip: [46, 84] }),
      left: cover("copper_shield", 100),
    },
    {
      hat: part(
        `<path d="M92 84 C90 40 120 28 150 28 C180 28 210 40 208 84 Q150 66 92 84 Z" fill="${skin("iron", "slant")}"/>`,
      ),
    },
  ),
  orc_tracker: orcish(
    {
      clothes: "vest",
      colour: "#8a6a3a",
      trim: "#5a4a2a",
      right: wield("high-shot", "wood", 130, { grip: [64, 64] }),
    },
    { mark: "paint", markColour: "#2a3a1a", hair: "tail", hairColour: "#2a2018" },
  ),
  orc_fighter: orcish(
    { right: hold("orc_axe", 150), wide: 1.14 },
    { hair: "mohawk", hairColour: "#2a1a18", mark: "scar" },
  ),
  orc_shaman: orcish(
    {
      clothes: "robe",
      colour: "#5a3a6a",
      trim: "#8fe04a",
      right: { body: mark("skull-staff", "bone", { handle: "wood", split: 46 }), size: 150, grip: [34, 98] },
    },
    {
      mark: "paint",
      markColour: "#f0f0e0",
      hat: headdress("#8fc04a"),
      eyes: { mood: "glow", iris: "#8fff4a" },
    },
  ),
  orc_warrior: orcish(
    {
      clothes: "plate",
      colour: "iron",
      trim: "#a03a2a",
      wide: 1.16,
      right: hold("basalt_sword", 156),
      left: cover("iron_shield", 110),
    },
    { hair: "mohawk", hairColour: "#a02a1f" },
  ),
  orc_leader: orcish(
    {
      clothes: "plate",
      colour: "#6a4a3a",
      trim: "#f5c542",
      cape: "#7a1a20",
      wide: 1.2,
      right: hold("orc_axe", 170),
      left: hold("orc_axe", 150),
    },
    {
      hat: part(
        `<path d="M92 84 L84 30 L116 58 L150 16 L184 58 L216 30 L208 84 Q150 64 92 84 Z" fill="${skin("bone", "slant")}"/>`,
      ),
      mark: "scar",
    },
  ),
  pickpocket: man({
    colour: "#7a6a50",
    size: 0.94,
    right: hold("bag_15", 84, { grip: [64, 30] }),
    head: {
      skin: light,
      hair: "fringe",
      hairColour: "#8a5a2a",
      mouth: "smirk",
      mark: "freckles",
      eyes: { mood: "sly" },
    },
  }),
  footpad: man({
    colour: "#4a5a4a",
    right: { body: mark("wood-club", "wood"), size: 110, grip: [30, 100] },
    head: {
      skin: warm,
      hair: "none",
      hairColour: "#2a2018",
      beard: "full",
      eyes: { mood: "angry" },
      hat: bandana("#a0303a"),
    },
  }),
  cutpurse: man({
    clothes: "vest",
    colour: "#6a3a3a",
    trim: "#e8dcc8",
    right: hold("iron_dagger", 120),
    left: hold("bag_15", 70, { grip: [64, 30] }),
    head: {
      skin: brown,
      hair: "braids",
      hairColour: "#1f1820",
      mouth: "smirk",
      mark: "patch",
      eyes: { mood: "sly" },
    },
  }),
  shadow_thief: man({
    colour: "#2f2a4a",
    trim: "#6a4ad0",
    cape: "#1c1830",
    trousers: "#2a2438",
    right: hold("shadow_dagger", 130),
    left: hold("shadow_dagger", 130),
    head: {
      skin: "#4a3f5a",
      hair: "none",
      hat: hood("#2f2850"),
      mouth: "none",
      eyes: { mood: "glow", iris: "#b06aff" },
    },
  }),
  chef_doughty: man({
    colour: "#f4ece0",
    trim: "#3f6ac0",
    wide: 1.18,
    right: hold("cleaver", 130),
    head: {
      skin: light,
      hair: "none",
      beard: "moustache",
      hairColour: "#5a3018",
      wide: 1.1,
      mouth: "grin",
      eyes: { mood: "angry" },
      hat: onHead(mark("chef-toque", "#ffffff"), 78, 138),
    },
  }),
  gunner_liz: man({
    clothes: "vest",
    colour: "#2f4a6a",
    trim: "#f0e8d8",
    right: hold("flintlock", 120, { grip: [30, 84], turn: -20 }),
    left: hold("flintlock", 120, { grip: [30, 84], turn: 20 }),
    head: {
      skin: warm,
      hair: "long",
      hairColour: "#c0442a",
      mouth: "smirk",
      mark: "freckles",
      eyes: { mood: "sly", iris: "#3f8a5a" },
      hat: bandana("#c0303a"),
    },
  }),
  mate_diego: man({
    clothes: "coat",
    colour: "#3f5a3a",
    trim: "#e0b83a",
    right: hold("iron_sword", 150),
    head: {
      skin: brown,
      hair: "tail",
      hairColour: "#1f1618",
      beard: "goatee",
      mark: "scar",
      mouth: "grin",
      eyes: { mood: "angry" },
      hat: bandana("#2f6a8a"),
    },
  }),
  captain_drake: man({
    clothes: "coat",
    colour: "#a02f3a",
    trim: "#f5c542",
    cape: "#3a1a2a",
    right: hold("gold_sword", 156),
    left: { body: mark("pirate-hook", "steel"), size: 70, grip: [64, 100] },
    head: {
      skin: warm,
      hair: "long",
      hairColour: "#1f1618",
      beard: "full",
      mark: "patch",
      mouth: "grin",
      eyes: { mood: "angry" },
      hat: wearing("laffites_hat", 78, 172),
    },
  }),
  aurum_peon: man({
    clothes: "tunic",
    colour: aurum,
    trim: "#fff6c8",
    right: hold("gold_dagger", 116),
    head: { ...aurumHead(0), hat: "", hair: "short", hairColour: "#d8901f" },
  }),
  aurum_soldier: man({
    clothes: "plate",
    colour: "gold",
    trim: "#c0303a",
    right: hold("gold_sword", 144),
    left: cover("gold_shield", 104),
    head: { ...aurumHead(1), instead: emptyHelm("gold", "#ffffff", "#fff2a0") },
  }),
  aurum_major: man({
    clothes: "plate",
    colour: "gold",
    trim: "#3f6ac0",
    cape: "#3f6ac0",
    wide: 1.08,
    right: hold("ceremonial_sword", 156),
    head: { ...aurumHead(2), instead: emptyHelm("gold", "#3f80e0", "#a8f0ff") },
  }),
  aurum_lord: man({
    clothes: "robe",
    colour: "#c8861f",
    trim: "#fff6c8",
    cape: "#8a1f3a",
    wide: 1.14,
    right: hold("royal_goblet", 90, { grip: [64, 90] }),
    left: hold("gold_sword", 150),
    head: { ...aurumHead(3), beard: "full", hairColour: "#fff0b8" },
  }),
  tamah_tyro: man({
    clothes: "bare",
    trim: "#c8843a",
    size: 0.94,
    right: hold("copper_spear", 160, { grip: [46, 84] }),
    head: {
      skin: brown,
      hair: "short",
      hairColour: "#1f1618",
      mark: "paint",
      markColour: "#f0503a",
      eyes: { mood: "angry" },
      hat: headdress("#e0c878", [0]),
    },
  }),
  tamah_adept: man({
    clothes: "vest",
    colour: "#b0643a",
    trim: "#e8c88a",
    right: hold("azurite_spear", 170, { grip: [46, 84] }),
    head: {
      skin: brown,
      hair: "braids",
      hairColour: "#1f1618",
      mark: "paint",
      markColour: "#3fa8e0",
      eyes: { mood: "angry" },
    },
  }),
  tamah_healer: man({
    clothes: "dress",
    colour: "#3f8a6a",
    trim: "#f0e0a0",
    right: { body: mark("three-leaves", "moss"), size: 90, grip: [64, 110] },
    head: {
      skin: dark,
      hair: "long",
      hairColour: "#2a1c1a",
      mark: "paint",
      markColour: "#8ff0a0",
      mouth: "stern",
      hat: headdress("#5fc08a"),
    },
  }),
  tamah_shaman: man({
    clothes: "robe",
    colour: "#8a3a2a",
    trim: "#f5c542",
    cape: "#5a2a20",
    right: { body: mark("totem-mask", "#e0a83a"), size: 96, grip: [64, 110] },
    head: {
      skin: brown,
      hair: "long",
      hairColour: "#d8d0c8",
      mark: "old",
      eyes: { mood: "glow", iris: "#ffb02a" },
      hat: headdress("#e0503a"),
    },
  }),
  scout_charlie: man({
    colour: "#6a8a4a",
    trim: "#f0e8c8",
    size: 0.92,
    right: { body: mark("spyglass", "gold"), size: 96, grip: [40, 90] },
    head: {
      skin: light,
      hair: "spiky",
      hairColour: "#e0b04a",
      mark: "freckles",
      mouth: "grin",
      hat: part(
        `<path d="M66 88 Q150 56 234 88 Q150 108 66 88 Z M104 82 C104 40 196 40 196 82 Z" fill="${skin("#b08a4a", "slant")}"/>`,
      ),
    },
  }),
  trapper_teddy: man({
    colour: "#8a5a3a",
    trim: "#e8d0a8",
    wide: 1.14,
    right: { body: mark("wolf-trap", "iron"), size: 100, grip: [64, 40] },
    head: {
      skin: warm,
      hair: "short",
      hairColour: "#7a3a1c",
      beard: "full",
      eyes: { mood: "angry" },
      hat: part(
        `<path d="M86 92 C80 36 116 20 150 20 C184 20 220 36 214 92 L206 130 L192 88 Q150 70 108 88 L94 130 Z" fill="${skin("#9a7a5a", "slant")}"/><path d="M96 84 Q150 62 204 84" stroke="#e8d8c0" stroke-width="13" fill="none"/>`,
      ),
    },
  }),
  major_penny: man({
    clothes: "coat",
    colour: "#3a6a8a",
    trim: "#f5c542",
    right: hold("powder_rifle", 160, { grip: [44, 90] }),
    head: {
      skin: pale,
      hair: "bun",
      hairColour: "#c86a2a",
      mouth: "stern",
      eyes: { mood: "sly", iris: "#3f7a4a" },
      hat: part(
        `<path d="M86 84 Q150 56 214 84 L208 96 Q150 74 92 96 Z" fill="#1f2a3a"/><path d="M98 80 C96 44 204 44 202 80 Q150 62 98 80 Z" fill="${skin("#3a6a8a", "slant")}"/><circle cx="150" cy="62" r="8" fill="#f5c542"/>`,
      ),
    },
  }),
  captain_izzy: man({
    clothes: "coat",
    colour: "#1f2f5a",
    trim: "#ffffff",
    cape: "#8a1f2a",
    right: hold("saltblade", 156),
    head: {
      skin: dark,
      hair: "curly",
      hairColour: "#1c1418",
      mouth: "smirk",
      mark: "scar",
      eyes: { mood: "angry", iris: "#c08a2a" },
      hat: part(
        `<path d="M70 78 Q96 26 150 34 Q204 26 230 78 Q150 40 70 78 Z" fill="${skin("#1f2f5a", "slant")}"/><path d="M74 76 Q150 42 226 76" stroke="#f5c542" stroke-width="7" fill="none"/>`,
      ),
    },
  }),
  governor_emily: man({
    ...villagers.emily?.look,
    head: villagers.emily?.look.head ?? { skin: pale },
    cape: "#2a1a3a",
    right: hold("ceremonial_sword", 150),
    left: { body: consumables.hidden_agenda?.() ?? "", size: 80, grip: [64, 90] },
  }),
  admiral_mary: man({
    clothes: "coat",
    colour: "#f0ece4",
    trim: "#2a4a9a",
    cape: "#1f2f6a",
    right: hold("dead_sea_sword", 156),
    head: {
      skin: warm,
      hair: "tail",
      hairColour: "#e8d8b0",
      mouth: "stern",
      eyes: { mood: "angry", iris: "#2f6ad0" },
      hat: part(
        `<path d="M66 80 Q150 8 234 80 Q150 50 66 80 Z" fill="${skin("#1f2f6a", "slant")}"/><path d="M70 78 Q150 44 230 78" stroke="#f5c542" stroke-width="8" fill="none"/><circle cx="150" cy="44" r="10" fill="#ffffff"/>`,
      ),
    },
  }),
  captain_redfist: man({
    clothes: "plate",
    colour: "#8a2a2a",
    trim: "#f0a83a",
    gloves: "#e0342a",
    wide: 1.18,
    right: { body: gear.giga_glove?.() ?? "", size: 104, grip: [64, 80] },
    left: { body: gear.giga_glove?.() ?? "", size: 104, grip: [64, 80] },
    head: {
      skin: brown,
      hair: "none",
      beard: "sides",
      hairColour: "#c0301f",
      mark: "scar",
      mouth: "stern",
      wide: 1.06,
      eyes: { mood: "angry" },
    },
  }),
  high_councilor: man({
    clothes: "robe",
    colour: "#2a1f4a",
    trim: "#d8b84a",
    cape: "#5a1a4a",
    right: { body: mark("orb-wand", "royal", { handle: "gold", split: 60 }), size: 150, grip: [34, 98] },
    head: {
      skin: pale,
      hair: "long",
      hairColour: "#f0f0f4",
      beard: "long",
      mark: "old",
      eyes: { mood: "glow", iris: "#d84aff" },
      hat: onHead(gear.royal_tiara?.() ?? "", 74, 120),
    },
  }),
  wood_sprite: man({
    size: 0.82,
    clothes: "dress",
    colour: "moss",
    trim: "#f0a0d0",
    head: {
      skin: "#b8e07a",
      hair: "spiky",
      hairColour: "#2f8a3a",
      ears: "elf",
      mouth: "smirk",
      eyes: { mood: "sly", iris: "#e04a8a" },
      hat: `<g transform="translate(176 26) scale(.42)">${pictured("blossom")}</g>`,
    },
    right: { body: resources.twig?.() ?? "", size: 90, grip: [40, 100] },
  }),
  forest_spirit: (frame) =>
    spirit(
      "#4ad08a",
      frame,
      part(
        '<path d="M112 58 C96 34 82 32 74 6 M94 34 L76 32 M188 58 C204 34 218 32 226 6 M206 34 L224 32" stroke="#8a6a44" stroke-width="10" fill="none" stroke-linecap="round"/>',
        2,
      ),
      "#f4ffb0",
    ),
  mush_monk: man({
    clothes: "robe",
    colour: "#a8703a",
    trim: "#f4e0b0",
    right: hold("steady_staff", 130, { grip: [40, 100] }),
    head: {
      skin: "#f0dcc0",
      hair: "none",
      ears: "none",
      mouth: "stern",
      eyes: { mood: "angry" },
      hat: part(
        `<path d="M44 96 C40 34 96 2 150 2 C204 2 260 34 256 96 Q150 62 44 96 Z" fill="${skin("#d0392e", "slant")}"/><g fill="#fff4e0"><ellipse cx="100" cy="52" rx="17" ry="13"/><ellipse cx="156" cy="30" rx="18" ry="13"/><ellipse cx="208" cy="58" rx="15" ry="12"/><ellipse cx="152" cy="64" rx="10" ry="7"/></g>`,
      ),
    },
  }),
  gourd_guard: man({
    clothes: "plate",
    colour: "#5a8a3a",
    trim: "#f0a83a",
    right: { body: mark("halberd", "steel", { handle: "wood", split: 44 }), size: 160, grip: [40, 96] },
    head: {
      skin: "#ff8f1f",
      instead: part(
        `<path d="M138 52 C136 30 146 18 160 14 L168 24 C160 32 160 42 162 52 Z" fill="${skin("moss", "slant")}"/><path d="M150 46 C176 34 234 52 232 112 C230 156 190 172 150 168 C110 172 70 156 68 112 C66 52 124 34 150 46 Z" fill="${skin("#ff8f1f")}"/><path d="M118 50 C98 84 98 136 118 166 M182 50 C202 84 202 136 182 166 M150 46 V168" stroke="#b0500f" stroke-width="5" fill="none" opacity=".6"/><path d="M104 88 L138 104 L108 114 Z M196 88 L162 104 L192 114 Z M108 130 L124 138 L136 128 L150 140 L164 128 L176 138 L192 130 Q176 158 150 158 Q124 158 108 130 Z" fill="#ffe24a" stroke="#5a2408" stroke-width="4"/>`,
      ),
    },
  }),
  faceless_one: man({
    clothes: "robe",
    colour: "#4a4460",
    trim: "#8a80a8",
    gloves: ghostFace,
    head: {
      skin: ghostFace,
      hair: "none",
      ears: "none",
      instead:
        hood("#4a4460") +
        part(
          `<ellipse cx="150" cy="112" rx="46" ry="48" fill="${soft("#e8e0f0")}"/><path d="M132 96 V128 M168 96 V128" stroke="#b8a8c8" stroke-width="5" stroke-linecap="round"/>`,
          2,
        ),
    },
  }),
  old_knight: man({
    clothes: "plate",
    colour: "#8a8478",
    trim: "#6a3a2a",
    right: hold("iron_sword", 150),
    left: cover("iron_shield", 108),
    head: { skin: ghostFace, instead: emptyHelm("#8f8a80", "#7a3a34", "#a8e8ff") },
  }),
  ancient_knight: man({
    clothes: "plate",
    colour: "#4f6a60",
    trim: "#c9a23a",
    cape: "#2a3a38",
    wide: 1.12,
    right: hold("basalt_sword", 164),
    left: cover("basalt_shield", 112),
    head: { skin: ghostFace, instead: emptyHelm("#5a7a6c", "#c9a23a", "#7dffb0") },
  }),
  soul_keeper: man({
    clothes: "robe",
    colour: "#1f1830",
    trim: "#5ff0e0",
    cape: "#120e20",
    wide: 1.08,
    gloves: "bone",
    right: hold("deaths_deputy", 170, { grip: [30, 100] }),
    left: { body: resources.skelessence?.() ?? "", size: 74, grip: [64, 100] },
    head: { skin: "bone", instead: skullHead("#d8d0c0", "#5ff0e0") + hood("#1f1830") },
  }),
  mountain_kin: kin("#a8b0cc", "#f0f4ff", "#a8c8ff", "mountain_core", "#5a6890"),
  desert_kin: kin("#e8b878", "#c8602a", "#5ff0d8", "desert_core", "#a8703a"),
  ocean_kin: kin("#8ac8f0", "#1f4fc0", "#7de0ff", "ocean_core", "#2a4fa8"),
  forest_kin: kin("#a8d088", "#2a7a3a", "#b8ff7a", "forest_core", "#3a6a3a"),
  bone_guard: undead("#e8dfc8", "#ff9a4a", {
    colour: "#6a5a4a",
    right: hold("copper_sword", 136),
    left: cover("copper_shield", 96),
  }),
  withered_walker: undead(
    "#b8c08a",
    "#c8ff5a",
    { colour: "#5a6a3a", trousers: "#4a4a34", clothes: "vest", trim: "#7a7a5a" },
    part(
      '<path d="M100 74 L90 50 M122 56 L118 34 M178 56 L186 32 M200 74 L212 54" stroke="#5a6a3a" stroke-width="7" stroke-linecap="round"/>',
      2,
    ),
  ),
  skull_soldier: undead(
    "#f0ead8",
    "#ff4a4a",
    {
      clothes: "plate",
      colour: "iron",
      trim: "#8a2a2a",
      right: hold("iron_sword", 150),
      left: cover("iron_shield", 104),
    },
    part(
      `<path d="M88 92 C86 40 116 26 150 26 C184 26 214 40 212 92 Q150 70 88 92 Z" fill="${skin("iron", "slant")}"/><path d="M142 30 h16 v46 h-16 Z" fill="#a03a3a"/>`,
    ),
  ),
  pale_priestess: undead(
    "#f4f0ff",
    "#d07aff",
    {
      clothes: "dress",
      colour: "#d8d0ec",
      trim: "#9a6ad0",
      right: { body: mark("orb-wand", "#d0a8ff", { handle: "bone", split: 60 }), size: 150, grip: [34, 98] },
    },
    part(
      `<path d="M78 170 C60 80 96 22 150 22 C204 22 240 80 222 170 L204 168 C214 100 196 62 150 60 C104 62 86 100 96 168 Z" fill="${skin("#e8e0f8", "slant")}"/>`,
    ),
  ),
  coral_sentinel: undead(
    "#ffd8c8",
    "#5fe8ff",
    { clothes: "plate", colour: "#e86a78", trim: "#ffd0a8", right: hold("floodbringer", 150) },
    coral,
  ),
  coral_guardian: undead(
    "#ffc8b0",
    "#ffe85a",
    {
      clothes: "plate",
      colour: "#c8405a",
      trim: "#5fd0c8",
      wide: 1.14,
      right: hold("dead_sea_sword", 156),
      left: cover("azurite_shield", 116),
    },
    coral,
  ),
  brine_reaver: undead(
    "#b8e8e0",
    "#5affc8",
    {
      clothes: "coat",
      colour: "#1f5a68",
      trim: "#a8f0e0",
      cape: "#0f3a48",
      wide: 1.08,
      right: hold("deaths_deputy", 170, { grip: [30, 100] }),
    },
    part(
      `<path d="M62 84 Q150 14 238 84 Q150 54 62 84 Z" fill="${skin("#1f4a58", "slant")}"/><path d="M66 82 Q150 48 234 82" stroke="#5fd0c0" stroke-width="7" fill="none"/>`,
    ),
  ),
  abyssal_echo: undead(
    "#7a6ad0",
    "#ff7af0",
    {
      clothes: "robe",
      colour: "#1a1448",
      trim: "#8a6aff",
      cape: "#0c0a28",
      wide: 1.16,
      gloves: "#7a6ad0",
      right: hold("shadow_dagger", 150),
      left: hold("shadow_dagger", 150),
    },
    part(
      `<path d="M92 80 L70 6 L122 52 L150 -4 L178 52 L230 6 L208 80 Q150 56 92 80 Z" fill="${skin("#5a3ad0", "slant")}"/>`,
    ),
  ),
};

/** @type {Record<string, Figure>} */
const conjured = {
  seer: (frame) => watcher("#5aa0ff", 0, frame),
  watcher: (frame) => watcher("#3fd09a", 1, frame),
  assessor: (frame) => watcher("#ffa02e", 2, frame),
  evaluator: (frame) => watcher("#f0409a", 3, frame),
  copper_golem: (frame) => golem("copper", frame, { size: 0.9 }),
  azurite_golem: (frame) => golem("azurite", frame, { eye: "#c8f4ff", size: 0.95 }),
  basalt_golem: (frame) => golem("basalt", frame, { eye: "#ff9a3a" }),
  oak_golem: (frame) => golem("oak", frame, { wood: true, eye: "#ffe24a", size: 0.92 }),
  maple_golem: (frame) => golem("maple", frame, { wood: true, eye: "#ff7a3a", size: 0.96 }),
  elder_golem: (frame) => golem("elderwood", frame, { wood: true, gems: true, eye: "#b8fff0" }),
  arborion,
  timber_dummy_easy: (frame) => dummy(0, frame),
  timber_dummy_normal: (frame) => dummy(1, frame),
  timber_dummy_hard: (frame) => dummy(2, frame),
};

/** The birds of the antechamber, the kraken and the last of all need more room. @type {Record<string, [number, Figure]>} */
const giants = {
  thunderbird: [
    360,
    (frame) =>
      bird(
        {
          body: "#3f5ab0",
          belly: "#ffe24a",
          wing: "#4f7ae0",
          feather: "#ffe24a",
          crest: "spikes",
          crestColour: "#ffe24a",
          bill: "hook",
          spread: true,
          eyes: { mood: "glow", iris: "#fff6a0" },
        },
        frame,
      ),
  ],
  teratorn: [
    360,
    (frame) =>
      bird(
        {
          body: "#5a5468",
          belly: "#c8c0d0",
          wing: "#6a6478",
          feather: "#2a2634",
          head: "#d86a5a",
          bill: "hook",
          crest: "band",
          crestColour: "#f4f0f4",
          spread: true,
        },
        frame,
      ),
  ],
  phoenix: [
    360,
    (frame) =>
      bird(
        {
          body: "#f0602a",
          belly: "#ffd24a",
          wing: "#ff9a2e",
          feather: "#e0281c",
          head: "#ff8a2a",
          crest: "flame",
          bill: "hook",
          spread: true,
          eyes: { mood: "glow", iris: "#fff2a0" },
        },
        frame,
      ),
  ],
  krakalaken: [
    350,
    (frame) =>
      octopus("#1f7a8a", "#7df0e0", frame, {
        size: 1.04,
        reach: 0.86,
        crown: part(
          `<path d="M84 90 L58 12 L112 50 L150 -14 L188 50 L242 12 L216 90 Z" fill="${skin("#ff7a8a", "slant")}"/>`,
        ),
      }),
  ],
  kopiaklahs: [400, (frame) => kopiaklahs(frame)],
};

/** The lord of the throne room: horns, crown, cloak and a seat of gold. @param {number} frame */
function kopiaklahs(frame) {
  const up = breath(frame);
  const throne = part(
    `<path d="M34 286 V40 L70 4 L96 44 H204 L230 4 L266 40 V286 Z" fill="${skin("gold", "slant")}"/><path d="M62 286 V70 H238 V286 Z" fill="${skin("blood", "slant")}"/><g fill="#fff6c0"><circle cx="50" cy="70" r="7"/><circle cx="250" cy="70" r="7"/><circle cx="50" cy="120" r="7"/><circle cx="250" cy="120" r="7"/></g>`,
  );
  const lord = beast(
    {
      fur: "#4a2f6a",
      belly: "#8a5fb8",
      ears: "none",
      horns: "bull",
      muzzle: "wide",
      muzzleColour: "#7a52a8",
      mouth: "roar",
      face: "broad",
      wide: 1.45,
      coat: "shag",
      size: 0.98,
      eyes: { mood: "glow", iris: "#ffb02a" },
      top: part(
        `<path d="M100 62 L94 22 L120 40 L134 8 L150 34 L166 8 L180 40 L206 22 L200 62 Q150 44 100 62 Z" fill="${skin("gold", "slant")}"/><circle cx="150" cy="46" r="7" fill="#ff4a6a"/>`,
      ),
    },
    frame,
  );
  const flame = (/** @type {number} */ x) =>
    `${part(`<path d="M${x - 20} 196 h40 l-9 24 h-22 Z M${x - 7} 220 h14 v60 h-14 Z M${x - 20} 278 h40 v9 h-40 Z" fill="${skin("gold", "slant")}"/>`)}${fire(x, 200, 62, frame)}`;
  return `<circle cx="150" cy="150" r="200" fill="${shade([`${lighter("#ff9a2e", 0.2)}/${0.42 + up * 0.08}`, "#ff6a2e/0"], "sun")}"/>${throne}${flame(-16)}${flame(316)}${lord}`;
}

/** Every enemy by its picture key: how wide its ground is, and what draws a frame of it. @type {ReadonlyMap<string, [number, Figure]>} */
export const enemies = new Map([
  ...Object.entries({ ...animals, ...folk, ...conjured }).map(
    ([key, draw]) => /** @type {[string, [number, Figure]]} */ ([key, [300, draw]]),
  ),
  ...Object.entries(giants),
]);

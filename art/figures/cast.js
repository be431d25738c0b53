// biome-ignore-all format: one line of a table each.
import { gear } from "../pictures/gear.js";
import { mark } from "../shapes/marks.js";
import { bandana, hood, onHead } from "./heads.js";
import { part, skin } from "./parts.js";

/** @typedef {{ look: import("./people.js").PersonLook, ground: string, isTall?: boolean }} Somebody */

const light = "#f8d3ae";
/**
 * The skin tones are plain colour strings, read once while the tables below are built, so they
 * must be declared above them. This one is the middle of the five in brightness and is worn by
 * virginia, arthur, inrigas, bothad and the second and third mentee. A change here recolours all
 * of them together, along with whatever imports the tone.
 */
const warm = "#e0a878";
/**
 * Second darkest of the five tones, worn by elijah, mapu_kitan and the first and sixth mentee. Two
 * of those four have almost black hair and the others dark brown, so a darker value here would
 * leave less contrast between face and hair.
 */
const brown = "#b0744a";
/**
 * Darkest of the tones, worn by cora, waroon and the fifth and ninth mentee. The shadow_broker is
 * darker still, but that entry writes its own hex value, as do qwintif, deviaran and braiq_crax,
 * so editing the shared tones leaves those four as they are.
 */
const dark = "#7a4a34";
/**
 * Lightest of the five although it is declared last: the four lines above run from light to dark,
 * and this one stands outside that order. It is worn by margaret, emily and the fourth and seventh
 * mentee.
 */
const pale = "#ffe4d0";

/** @param {string} name @param {number} y @param {number} size */
const wearing = (name, y = 74, size = 150) => onHead(gear[name]?.() ?? "", y, size);

/** The sword on an old swordsman's back looks over his shoulder. */
const hilt = part(
  `<g transform="translate(-8 2) rotate(24 222 150)"><path d="M214 96 H230 V172 H214 Z" fill="${skin("leather", "across")}"/><path d="M190 140 Q222 152 254 140 V156 Q222 168 190 156 Z" fill="${skin("gold", "slant")}"/><circle cx="222" cy="90" r="12" fill="${skin("gold")}"/></g>`,
);

/** The people of the town: the same faces in talks, lists and teams. @type {Record<string, Somebody>} */
export const villagers = {
  marie: { ground: "#4f8f8a", isTall: true, look: { head: { skin: light, hair: "bun", hairColour: "#7a3a22", mark: "blush", eyes: { iris: "#3f8a5a" } }, colour: "#c0504a", trim: "#ffe8c8" } },
  margaret: { ground: "#7a6aa8", look: { head: { skin: pale, hair: "braids", hairColour: "#d08436", mark: "freckles", mouth: "grin", eyes: { iris: "#4a90c8", size: 13.5, gap: 26 } }, colour: "#7a5ab8", trim: "#ffe08a" } },
  cora: { ground: "#c07a3a", look: { head: { skin: dark, hair: "curly", hairColour: "#8f868c", mark: "old", mouth: "grin", eyes: { iris: "#6a3a1c" } }, colour: "#f0a83a", trim: "#fff0c8" } },
  oliver: { ground: "#4a7ab0", look: { head: { skin: light, hair: "side", hairColour: "#a5907c", beard: "full", mark: "old", mouth: "smile", wide: 1.04, eyes: { iris: "#4a90c8" } }, colour: "#3f6a4a", trim: "#e8d8a8" } },
  elijah: { ground: "#5a8a4a", look: { head: { skin: brown, hair: "short", hairColour: "#1f1820", beard: "full", eyes: { iris: "#4a2a18" } }, colour: "#8a5a34", trim: "#f0d8a8" } },
  virginia: { ground: "#b05a8a", look: { head: { skin: warm, hair: "long", hairColour: "#2f1f24", mark: "blush", mouth: "smile", eyes: { iris: "#7a4ad0" } }, colour: "#3f80d8", trim: "#ffffff" } },
  emily: { ground: "#a03a4a", look: { head: { skin: pale, hair: "bob", hairColour: "#b8402a", mouth: "stern", eyes: { iris: "#3a8a7a", mood: "sly" } }, clothes: "coat", colour: "#5a2f6a", trim: "#f5c542" } },
  joseph: { ground: "#6a7a8a", look: { head: { skin: light, hair: "tonsure", hairColour: "#b8b0a8", beard: "walrus", mark: "old", eyes: { iris: "#5a6a7a" } }, colour: "#4a5a7a", trim: "#d8d0c0" } },
  arthur: { ground: "#8a6a3a", look: { head: { skin: warm, hair: "short", hairColour: "#dcd8d4", beard: "walrus", mark: "scar", mouth: "none", eyes: { iris: "#4a8a3a", mood: "angry", brow: "#77706c" }, behind: hilt }, clothes: "coat", colour: "#8a3434", trim: "#ffe0a0" } },
};

/**
 * The stone on deviaran's brow, a diamond 20 wide and 26 high centred on x = 150, the middle line
 * of the figures. It does not go through onHead as the worn hats do, so its coordinates must
 * already fit the head: moving or resizing it means editing the path itself. It has to be declared
 * before partners, because that table reads it as soon as the module loads, and a const read
 * before its declaration throws.
 */
const gem = part(`<path d="M150 60 L160 72 L150 86 L140 72 Z" fill="${skin("fire_opal", "slant")}"/>`, 1.6);

/** Who trades with the town, each before the colour of their people. @type {Record<string, Somebody>} */
export const partners = {
  inrigas: { ground: "#8a8a1f", isTall: true, look: { head: { skin: warm, hair: "long", hairColour: "#f0ead8", beard: "long", eyes: { iris: "#d8b81f" }, hat: onHead(mark("pointy-hat", "#b8a82a"), 66, 140) }, clothes: "robe", colour: "#8a7a1f", trim: "#fff6a8" } },
  qwintif: { ground: "#0f8a80", look: { head: { skin: "#8fd8c8", hair: "braids", hairColour: "#0f5a5a", ears: "elf", mark: "paint", markColour: "#00ffe2", eyes: { iris: "#00b8a8" } }, colour: "#1f7a78", trim: "#b8fff4" } },
  shadow_broker: { ground: "#2a1060", look: { head: { skin: "#3a3048", hair: "none", hat: hood("#32235a"), mouth: "none", eyes: { mood: "glow", iris: "#8a5aff" } }, colour: "#2a1c4a", trim: "#7a4aff" } },
  deviaran: { ground: "#6a3fb0", look: { head: { skin: "#c8a8e8", hair: "tail", hairColour: "#3a1f6a", ears: "elf", hat: gem, eyes: { iris: "#9c4ae6", mood: "sly" }, mouth: "smirk" }, clothes: "coat", colour: "#5a2f8a", trim: "#e8c8ff" } },
  mapu_kitan: { ground: "#0f7a44", isTall: true, look: { head: { skin: brown, hair: "long", hairColour: "#1f1a18", mark: "paint", markColour: "#5fe08a", hat: part(`<path d="M92 82 Q150 58 208 82 L206 94 Q150 72 94 94 Z" fill="#c0392e"/><path d="M176 78 C176 40 192 14 212 2 C216 36 204 62 190 82 Z" fill="${skin("moss", "slant")}"/>`, 2) }, colour: "#2f7a4a", trim: "#f0d8a0" } },
  lerico: { ground: "#5a7f78", look: { head: { skin: light, hair: "short", hairColour: "#8a5a2a", beard: "full", mouth: "smile", eyes: { iris: "#3f8aa8" }, hat: part(`<path d="M90 88 C84 44 116 24 150 24 C184 24 216 44 210 88 Q150 70 90 88 Z" fill="${skin("#3f6f8a", "slant")}"/><path d="M86 80 Q150 60 214 80 L212 98 Q150 78 88 98 Z" fill="#e8e0d0"/>`) }, colour: "#4f6a78", trim: "#e8f0f0" } },
  bothad: { ground: "#a84f0a", isTall: true, look: { head: { skin: warm, hair: "short", hairColour: "#d8601c", beard: "long", wide: 1.06, eyes: { iris: "#6a4a1c" }, hat: wearing("miners_cap", 78, 142) }, colour: "#7a4a22", trim: "#ffcf8a" } },
  braiq_crax: { ground: "#9a1420", isTall: true, look: { head: { skin: "#c8704a", hair: "mohawk", hairColour: "#1f1418", ears: "orc", mouth: "tusks", mark: "scar", eyes: { iris: "#ffb02a", mood: "angry" } }, clothes: "bare", colour: "#7a1a20", trim: "#3a2a28" } },
  waroon: { ground: "#9a1470", look: { head: { skin: dark, hair: "bob", hairColour: "#f0d8f0", mouth: "smirk", eyes: { iris: "#e04ab0" }, hat: part(`<path d="M88 84 C92 44 118 26 150 26 C182 26 208 44 212 84 L186 74 L168 88 L150 72 L132 88 L114 74 Z" fill="${skin("steel", "slant")}"/><circle cx="150" cy="54" r="9" fill="#ff5ac8" stroke="#15121c" stroke-width="3"/>`) }, clothes: "plate", colour: "#8a3a7a", trim: "#ffc8f0" } },
};

/** The ten who are taught, in the order of their pictures. @type {Somebody[]} */
export const mentees = [
  { ground: "#66551c", look: { head: { skin: brown, hair: "braids", hairColour: "#2a1a18", mouth: "grin", mark: "paint", markColour: "#ffd24a" }, colour: "#b0843a", trim: "#fff0c0" } },
  { ground: "#2f7a4a", look: { head: { skin: warm, hair: "tail", hairColour: "#4a2a1c", mark: "freckles", eyes: { iris: "#3f8a3a" } }, colour: "#3f8a4a", trim: "#e0f0c0" } },
  { ground: "#1f5ab0", isTall: true, look: { head: { skin: warm, hair: "bob", hairColour: "#1f1a24", mouth: "smile", hat: wearing("fishing_hat", 80, 146), eyes: { iris: "#2f6ab0" } }, colour: "#3f7ad0", trim: "#ffffff" } },
  { ground: "#7a3418", look: { head: { skin: pale, hair: "curly", hairColour: "#c84a24", mark: "freckles", mouth: "grin", eyes: { iris: "#3f7a5a" } }, colour: "#8a4a2a", trim: "#ffcfa0" } },
  { ground: "#6a3f80", isTall: true, look: { head: { skin: dark, hair: "bun", hairColour: "#2a1c2a", mark: "glasses", markColour: "#d8a8ff", eyes: { iris: "#5a2a18" } }, colour: "#7a4a98", trim: "#f0d8ff" } },
  { ground: "#0f7a7a", look: { head: { skin: brown, hair: "fringe", hairColour: "#3a2418", beard: "goatee", mouth: "smirk" }, colour: "#1f8a8a", trim: "#d0ffff" } },
  { ground: "#7a2f68", look: { head: { skin: pale, hair: "spiky", hairColour: "#e8c878", ears: "elf", eyes: { iris: "#c04a9a" } }, clothes: "robe", colour: "#8a3a7a", trim: "#ffc8f0" } },
  { ground: "#55557a", isTall: true, look: { head: { skin: light, hair: "short", hairColour: "#3a2a24", beard: "moustache", hat: wearing("miners_cap", 78, 140), eyes: { iris: "#5a4a3a" } }, colour: "#5a5a80", trim: "#d8d8f0" } },
  { ground: "#b05a0a", isTall: true, look: { head: { skin: dark, hair: "none", beard: "full", hairColour: "#1f1618", mouth: "grin", hat: onHead(mark("chef-toque", "#ffffff"), 76, 132) }, colour: "#f4ece0", trim: "#e0702a" } },
  { ground: "#5f7a0a", isTall: true, look: { head: { skin: light, hair: "side", hairColour: "#e0b85a", mark: "blush", hat: wearing("gatherers_hat", 80, 146), eyes: { iris: "#5a8a2a" } }, colour: "#7a9a2a", trim: "#f4ffc0" } },
];

/**
 * The tables are exported where they are declared; this line adds the tones and the hat helper so
 * that other figures can be dressed from the same stock. The name bandana is imported from
 * heads.js and passed on, with no use in the tables here. A caller of wearing should know that a
 * name gear does not hold raises no error: the optional call gives undefined, an empty string goes
 * to onHead instead, and a misspelt hat is therefore not reported here. Without further arguments
 * it uses a y of 74 and a size of 150. The names hilt and gem stay private.
 */
export { bandana, brown, dark, light, pale, warm, wearing };

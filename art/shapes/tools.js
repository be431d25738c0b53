import { piece, place, shade } from "../brush.js";
import { tonesOf } from "../materials.js";
import { stamp } from "./stamps.js";

/** @param {string} material @param {"slant" | "down" | "across" | "round" | "blade"} way */
export function fillOf(material, way = "slant") {
  const { light, body, dark } = tonesOf(material);
  return shade([light, `${body}@42`, dark], way);
}

/** A lighter or darker face on a shape. @param {string} d @param {number} strength above 0 is light */
export function face(d, strength) {
  return `<path d="${d}" fill="${strength > 0 ? "#fff" : "#0d0a18"}" opacity="${Math.abs(strength)}"/>`;
}

const shaft = "M42 122 L32 115 L92 10 Q99 3 106 8 L107 16 Z";
const shortShaft = "M42 122 L32 115 L79 16 Q86 10 92 15 L93 22 Z";

/** @param {string} wood */
const handle = (wood, way = shaft) => piece(`<path d="${way}" fill="${fillOf(wood, "across")}"/>`);

/** @param {string} material */
function axeHead(material) {
  const blade = "M102 20 C86 30 66 24 50 6 C24 22 13 50 20 80 C40 64 60 60 82 66 Z";
  const edge = "M50 6 C24 22 13 50 20 80 C24 77 28 74.500 32 72.500 C27 49 36 27 57 13 Z";
  return piece(
    `<path d="${blade}" fill="${fillOf(material)}"/>${face(edge, 0.5)}${stamp(material, 64, 44, 27, "rotate(-30)")}`,
  );
}

/** @param {string} material */
function pickaxeHead(material) {
  const pick =
    "M-64 22 C-48 -6 -24 -18 -15 -19 L15 -19 C24 -18 48 -6 64 22 C46 8 30 5 15 7 V16 H-15 V7 C-30 5 -46 8 -64 22 Z";
  const ridge =
    "M-64 22 C-48 -6 -24 -18 -15 -19 L15 -19 C24 -18 48 -6 64 22 C46 -2 26 -9 0 -9 C-26 -9 -46 -2 -64 22 Z";
  return piece(
    `<g transform="translate(75 40) rotate(29.700)"><path d="${pick}" fill="${fillOf(material)}"/>${face(ridge, 0.35)}${stamp(material, 0, 0, 23)}</g>`,
  );
}

/** @param {string} material */
function hammerHead(material) {
  const head = "M-38 -19 H-27 L-22 -14 H20 L25 -17 H36 V17 H25 L20 14 H-22 L-27 19 H-38 Z";
  return piece(
    `<g transform="translate(79 36) rotate(29.700)"><path d="${head}" fill="${fillOf(material)}"/>${face("M-38 -19 H-27 L-22 -14 H20 L25 -17 H36 V-6 H-38 Z", 0.35)}</g>`,
  );
}

/** @param {string} material */
function spearHead(material) {
  const blade = "M122 6 C118 34 108 50 84 62 L66 44 C78 20 94 10 122 6 Z";
  return piece(
    `<path d="${blade}" fill="${fillOf(material)}"/>${face("M122 6 L75 53 L66 44 C78 20 94 10 122 6 Z", 0.4)}${stamp(material, 91, 37, 25, "rotate(45)")}`,
  );
}

/** @param {string} material */
function adzeHead(material) {
  const blade = "M110 8 L119 26 C88 28 68 42 52 80 L18 62 C34 22 66 4 110 8 Z";
  return piece(
    `<path d="${blade}" fill="${fillOf(material)}"/>${face("M18 62 L52 80 L56 71 L23 53 Z", 0.6)}${stamp(material, 60, 42, 25, "rotate(-35)")}${face("M119 26 C88 28 68 42 56 71 L46 66 C58 36 82 20 115 18 Z", -0.25)}`,
  );
}

const bands = (/** @type {string} */ colour) =>
  piece(
    `<path d="M58 74 L73 83 L66 95 L51 86 Z M47 93 L62 102 L58 109 L43 100 Z" fill="${fillOf(colour)}"/>`,
    { line: 1.5 },
  );

/** @type {Record<string, { head: (material: string) => string, tool: (material: string, wood: string) => string }>} */
export const tools = {
  axe: { head: axeHead, tool: (metal, wood) => handle(wood) + axeHead(metal) },
  pickaxe: { head: pickaxeHead, tool: (metal, wood) => handle(wood, shortShaft) + pickaxeHead(metal) },
  hammer: { head: hammerHead, tool: (metal, wood) => handle(wood) + hammerHead(metal) },
  adze: { head: adzeHead, tool: (metal, wood) => handle(wood) + adzeHead(metal) },
  spear: {
    head: spearHead,
    tool: (metal, wood) =>
      piece(`<path d="M8 112 L80 40 L88 48 L16 120 Q9 122 7 117 Z" fill="${fillOf(wood, "down")}"/>`) +
      spearHead(metal) +
      piece(`<path d="M64 46 L82 64 L74 72 L56 54 Z" fill="${fillOf("leather")}"/>`, { line: 2 }),
  },
};

/** A tool with its handle. @param {string} kind @param {string} metal */
export function tool(kind, metal, wood = "wood", wrap = "") {
  const made = tools[kind]?.tool(metal, wood) ?? "";
  return wrap && kind !== "spear" ? made + bands(wrap) : made;
}

/** A tool's head alone, with the hole for its handle. @param {string} kind @param {string} metal */
export function toolHead(kind, metal) {
  const hole = { axe: [84, 44], adze: [93, 21] }[kind] ?? [64, 64];
  const socket = `<ellipse cx="${hole[0]}" cy="${hole[1]}" rx="8" ry="6" fill="#15121c" transform="rotate(40 ${hole[0]} ${hole[1]})"/>`;
  const middle = {
    axe: [3, 20, 1.2],
    pickaxe: [-5, 24, 1.05],
    adze: [-4, 20, 1.08],
    spear: [-32, 33, 1.55],
  }[kind] ?? [0, 0, 1];
  return place((tools[kind]?.head(metal) ?? "") + (kind === "spear" || kind === "pickaxe" ? "" : socket), {
    x: middle[0],
    y: middle[1],
    scale: middle[2],
  });
}

/** Each metal's smiths have a guard of their own. @type {Record<string, string>} */
const guards = {
  iron: "M32 89 H96 V106 H32 Z",
  silver: "M30 74 C32 92 48 94 64 94 C80 94 96 92 98 74 C108 98 88 110 64 110 C40 110 20 98 30 74 Z",
  azurite: "M64 86 L98 108 L90 118 L64 104 L38 118 L30 108 Z",
  gold: "M64 86 C84 86 94 92 94 99 C94 106 84 112 64 112 C44 112 34 106 34 99 C34 92 44 86 64 86 Z",
  basalt: "M24 84 L48 91 L64 87 L80 91 L104 84 L92 108 L76 104 L64 112 L52 104 L36 108 Z",
  klynite: "M20 97 L34 84 L46 93 H82 L94 84 L108 97 L94 111 L82 103 H46 L34 111 Z",
};

/**
 * A blade that points to the upper right.
 * @param {string} metal
 * @param {{ width?: number, length?: number, guard?: string, grip?: string, gem?: string, tip?: number, wave?: boolean }} look
 */
export function sword(metal, look = {}) {
  const {
    width = 11,
    length = 98,
    guard = "gold",
    grip = "leather",
    gem = "",
    tip = 14,
    wave = false,
  } = look;
  const top = 96 - length;
  const [left, right] = [64 - width, 64 + width];
  const side = wave
    ? `C${left - 8} ${96 - length * 0.3} ${left + 8} ${96 - length * 0.5} ${left} ${top + tip}`
    : `L${left} ${top + tip}`;
  const far = wave
    ? `C${right + 8} ${96 - length * 0.5} ${right - 8} ${96 - length * 0.3} ${right} 96`
    : `L${right} 96`;
  const blade = `M${left} 96 ${side} L64 ${top} L${right} ${top + tip} ${far} Z`;
  const { light, body, dark } = tonesOf(metal);
  const parts = [
    piece(
      `<path d="${blade}" fill="${shade([light, body, body, dark], "across")}"/>${face(`M64 ${top} L${right} ${top + tip} ${far} L64 96 Z`, -0.22)}${face(`M62 ${top + tip} L66 ${top + tip} L66 88 L62 88 Z`, 0.25)}`,
    ),
    piece(`<path d="M58 100 L70 100 L69 126 L59 126 Z" fill="${fillOf(grip, "across")}"/>`),
    piece(
      `<path d="${guards[metal] ?? `M${left - 13} 92 Q64 100 ${right + 13} 92 L${right + 12} 102 Q64 110 ${left - 12} 102 Z`}" fill="${fillOf(guard)}"/><circle cx="64" cy="130" r="8" fill="${fillOf(guard, "round")}"/>`,
    ),
    piece(stamp(metal, 64, 78, width * 1.7), { line: 0.1, light: 0 }),
    gem ? piece(`<circle cx="64" cy="101" r="5" fill="${fillOf(gem, "round")}"/>`, { line: 1.5 }) : "",
  ];
  // Short blades are drawn larger, so that each fills its tile.
  const scale = 1.04 + Math.max(0, 98 - length) * 0.007;
  const middle = (138 + top) / 2;
  return place(parts.join(""), { turn: 42, scale, y: 64 - middle, about: [64, middle] });
}

/** An axe with two blades. @param {string} metal */
export const doubleAxe = (metal) =>
  piece(`<path d="M36 126 L24 118 L86 8 Q92 2 98 6 Q102 10 98 18 Z" fill="${fillOf("wood", "across")}"/>`) +
  piece(
    `<g transform="translate(74 42) rotate(30)"><path d="M-8 -14 C-22 -16 -32 -26 -38 -40 C-58 -20 -58 24 -38 44 C-32 30 -22 18 -8 16 L8 16 C22 18 32 30 38 44 C58 24 58 -20 38 -40 C32 -26 22 -16 8 -14 Z" fill="${fillOf(metal)}"/>${face("M-38 -40 C-58 -20 -58 24 -38 44 C-46 18 -46 -16 -38 -40 Z M38 -40 C58 -20 58 24 38 44 C46 18 46 -16 38 -40 Z", 0.75)}</g>`,
  );

/** A fork of three points for the sea. @param {string} metal @param {string} shaft */
export const trident = (metal, shaft) =>
  place(
    piece(`<path d="M58 40 H70 L69 142 H59 Z" fill="${fillOf(shaft, "across")}"/>`) +
      piece(
        `<path d="M64 -22 L76 2 L70 0 V36 C82 34 90 26 90 12 V6 L82 10 L94 -16 L108 10 L101 6 V14 C101 40 84 50 70 52 L72 62 H56 L58 52 C44 50 27 40 27 14 V6 L20 10 L34 -16 L46 10 L38 6 V12 C38 26 46 34 58 36 V0 L52 2 Z" fill="${fillOf(metal)}"/>`,
      ),
    { turn: 42, scale: 0.83, x: -1, y: 4 },
  );

/** A staff that holds an orb. @param {string} wood @param {string} orb */
export const staff = (wood, orb) =>
  place(
    piece(`<path d="M57 40 H71 L69 142 H59 Z" fill="${fillOf(wood, "across")}"/>`) +
      piece(`<circle cx="64" cy="14" r="23" fill="${fillOf(orb, "round")}"/>`) +
      piece(
        `<path d="M36 0 C28 28 44 48 57 54 L55 66 H73 L71 54 C84 48 100 28 92 0 C90 20 80 36 64 38 C48 36 38 20 36 0 Z" fill="${fillOf(wood)}"/>`,
      ),
    { turn: 42, scale: 0.92, y: 3, x: -1 },
  );

/** @param {string} metal @param {string} wood */
export const scythe = (metal, wood) =>
  piece(
    `<path d="M22 126 L12 120 C36 92 44 70 84 14 L94 20 C56 76 48 96 22 126 Z M54 84 L78 98 L73 106 L49 92 Z" fill="${fillOf(wood, "across")}"/>`,
  ) +
  piece(
    `<path d="M98 30 C76 14 34 14 2 52 C8 20 40 -2 76 2 C90 4 102 10 106 18 Z" fill="${fillOf(metal)}"/>${face("M2 52 C34 14 76 14 98 30 L95 22 C74 8 34 8 2 52 Z", 0.55)}`,
  );

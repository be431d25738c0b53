import { piece, place, shade } from "../brush.js";
import { tonesOf } from "../materials.js";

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

/** @param {string} wood */
const handle = (wood) => piece(`<path d="${shaft}" fill="${fillOf(wood, "across")}"/>`);

/** @param {string} material */
function axeHead(material) {
  const blade = "M102 20 C86 30 66 24 50 6 C24 22 13 50 20 80 C40 64 60 60 82 66 Z";
  const edge = "M50 6 C24 22 13 50 20 80 C24 77 28 74.500 32 72.500 C27 49 36 27 57 13 Z";
  return piece(`<path d="${blade}" fill="${fillOf(material)}"/>${face(edge, 0.5)}`);
}

/** @param {string} material */
function pickaxeHead(material) {
  const pick = "M10 36 C36 2 84 -1 106 20 C128 42 127 92 92 118 C104 88 100 62 84 44 C66 28 38 26 10 36 Z";
  const ridge = "M10 36 C36 2 84 -1 106 20 L96 31 C76 16 42 16 10 36 Z";
  return piece(`<path d="${pick}" fill="${fillOf(material)}"/>${face(ridge, 0.35)}`);
}

/** @param {string} material */
function spearHead(material) {
  const blade = "M122 6 C118 34 108 50 84 62 L66 44 C78 20 94 10 122 6 Z";
  return piece(
    `<path d="${blade}" fill="${fillOf(material)}"/>${face("M122 6 L75 53 L66 44 C78 20 94 10 122 6 Z", 0.4)}`,
  );
}

/** @param {string} material */
function adzeHead(material) {
  const blade = "M110 8 L119 26 C88 28 68 42 52 80 L18 62 C34 22 66 4 110 8 Z";
  return piece(
    `<path d="${blade}" fill="${fillOf(material)}"/>${face("M18 62 L52 80 L56 71 L23 53 Z", 0.6)}${face("M119 26 C88 28 68 42 56 71 L46 66 C58 36 82 20 115 18 Z", -0.25)}`,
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
  pickaxe: { head: pickaxeHead, tool: (metal, wood) => handle(wood) + pickaxeHead(metal) },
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
  const hole = { axe: [84, 44], pickaxe: [93, 34], adze: [93, 21], spear: [80, 51] }[kind] ?? [64, 64];
  const socket = `<ellipse cx="${hole[0]}" cy="${hole[1]}" rx="8" ry="6" fill="#15121c" transform="rotate(40 ${hole[0]} ${hole[1]})"/>`;
  const middle = { axe: [3, 20, 1.2], pickaxe: [-4, 4, 1], adze: [-4, 20, 1.08], spear: [-32, 33, 1.55] }[
    kind
  ] ?? [0, 0, 1];
  return place((tools[kind]?.head(metal) ?? "") + (kind === "spear" ? "" : socket), {
    x: middle[0],
    y: middle[1],
    scale: middle[2],
  });
}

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
      `<path d="M${left - 13} 92 Q64 100 ${right + 13} 92 L${right + 12} 102 Q64 110 ${left - 12} 102 Z" fill="${fillOf(guard)}"/><circle cx="64" cy="130" r="8" fill="${fillOf(guard, "round")}"/>`,
    ),
    gem ? piece(`<circle cx="64" cy="101" r="5" fill="${fillOf(gem, "round")}"/>`, { line: 1.5 }) : "",
  ];
  // Short blades are drawn larger, so that each fills its tile.
  const scale = 1.04 + Math.max(0, 98 - length) * 0.007;
  const middle = (138 + top) / 2;
  return place(parts.join(""), { turn: 42, scale, y: 64 - middle, about: [64, middle] });
}

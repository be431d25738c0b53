/** What every drawing is made with: colours, gradients, and the one light and outline of the game. */

/** Gradients and filters by their names, which follow from what they are. @type {Map<string, string>} */
const definitions = new Map();

/** A short name for a text, the same each time. @param {string} text */
export function nameOf(text) {
  let [a, b] = [2166136261, 5381];
  for (let i = 0; i < text.length; i += 1) {
    a = Math.imul(a ^ text.charCodeAt(i), 16777619);
    b = (Math.imul(b, 33) + text.charCodeAt(i)) | 0;
  }
  return `n${(a >>> 0).toString(36)}${(b >>> 0).toString(36)}`;
}

/**
 * Makes a whole SVG picture with the definitions that its drawing uses.
 * @param {number} width
 * @param {number} height
 * @param {() => string} draw
 */
export function picture(width, height, draw) {
  const body = draw();
  const used = new Set([...body.matchAll(/url\(#(n[0-9a-z]+)\)/g)].map((match) => match[1] ?? ""));
  const all = [...used].sort().map((id) => definitions.get(id) ?? "");
  return `<svg xmlns="http://www.w3.org/2000/svg" xmlns:xlink="http://www.w3.org/1999/xlink" viewBox="0 0 ${width} ${height}"><defs>${all.join("")}</defs>${body}</svg>`;
}

/**
 * Keeps a definition and returns the address that a fill or filter uses.
 * @param {string} key what tells this definition from all others
 * @param {(id: string) => string} write
 */
export function define(key, write) {
  const id = nameOf(key);
  if (!definitions.has(id)) definitions.set(id, write(id));
  return `url(#${id})`;
}

/**
 * A run of colours from the upper left to the lower right, or at another angle.
 * @param {string[]} colours evenly spread; "#fff/0.5@30" sets opacity and place
 * @param {"slant" | "blade" | "down" | "across" | "round" | "sun"} way "blade" runs from the upper right
 */
export function shade(colours, way = "slant") {
  return define(`${way}${colours}`, (id) => {
    const stops = colours
      .map((text, index) => {
        const [rest = "", place = (100 * index) / Math.max(1, colours.length - 1)] = text.split("@");
        const [colour, opacity = 1] = rest.split("/");
        return `<stop offset="${place}%" stop-color="${colour}" stop-opacity="${opacity}"/>`;
      })
      .join("");
    if (way === "round") {
      return `<radialGradient id="${id}" cx=".36" cy=".3" r=".78">${stops}</radialGradient>`;
    }
    if (way === "sun") return `<radialGradient id="${id}">${stops}</radialGradient>`;
    const ends = {
      slant: 'x1=".1" y1="0" x2=".9" y2="1"',
      blade: 'x1="1" y1="0" x2="0" y2="1"',
      down: 'x2="0" y2="1"',
      across: 'x2="1" y2="0"',
    };
    return `<linearGradient id="${id}" ${ends[way]}>${stops}</linearGradient>`;
  });
}

/**
 * One solid piece: its dark outline, the thin light on its upper left edge and the shade opposite.
 * @param {string} body
 * @param {{ line?: number, light?: number, shade?: number, ink?: string, scale?: number }} look
 */
export function piece(body, { line = 3, light = 0.55, shade: dim = 0.35, ink = "#15121c", scale = 1 } = {}) {
  const filter = define(`piece${line}${light}${dim}${ink}${scale}`, (id) => {
    const edge = 1.8 * scale;
    return `<filter id="${id}" x="-20%" y="-20%" width="140%" height="140%" color-interpolation-filters="sRGB">
<feGaussianBlur in="SourceAlpha" stdDeviation="${line * scale * 0.75}"/><feComponentTransfer result="fat"><feFuncA type="linear" slope="14" intercept="-1.1"/></feComponentTransfer>
<feFlood flood-color="${ink}"/><feComposite in2="fat" operator="in" result="outline"/>
<feOffset in="SourceAlpha" dx="${edge}" dy="${edge}" result="moved"/>
<feFlood flood-color="#fff" flood-opacity="${light}"/><feComposite in2="SourceAlpha" operator="in"/><feComposite in2="moved" operator="out" result="rim"/>
<feOffset in="SourceAlpha" dx="${-edge * 1.5}" dy="${-edge * 1.5}" result="back"/>
<feFlood flood-color="${ink}" flood-opacity="${dim}"/><feComposite in2="SourceAlpha" operator="in"/><feComposite in2="back" operator="out" result="under"/>
<feMerge><feMergeNode in="outline"/><feMergeNode in="SourceGraphic"/><feMergeNode in="under"/><feMergeNode in="rim"/></feMerge></filter>`;
  });
  return `<g filter="${filter}">${body}</g>`;
}

/**
 * @param {string} body
 * @param {{ x?: number, y?: number, scale?: number | [number, number], turn?: number, about?: [number, number] }} where
 */
export function place(body, { x = 0, y = 0, scale = 1, turn = 0, about = [64, 64] }) {
  const [sx, sy] = Array.isArray(scale) ? scale : [scale, scale];
  const [cx, cy] = about;
  return `<g transform="translate(${x + cx} ${y + cy}) rotate(${turn}) scale(${sx} ${sy}) translate(${-cx} ${-cy})">${body}</g>`;
}

/**
 * A colour between two others; 0 is the first.
 * @param {string} from
 * @param {string} to
 * @param {number} part
 */
export function mix(from, to, part) {
  const [a, b] = [from, to].map((colour) => {
    const hex = colour.length === 4 ? colour.replace(/[0-9a-f]/gi, "$&$&") : colour;
    return [1, 3, 5].map((start) => Number.parseInt(hex.slice(start, start + 2), 16));
  });
  const channels = (a ?? []).map((value, index) => Math.round(value + ((b?.[index] ?? 0) - value) * part));
  return `#${channels.map((value) => Math.max(0, Math.min(255, value)).toString(16).padStart(2, "0")).join("")}`;
}

/** @param {string} colour @param {number} part */
export const lighter = (colour, part) => mix(colour, "#ffffff", part);

/** @param {string} colour @param {number} part */
export const darker = (colour, part) => mix(colour, "#0d0a18", part);

/**
 * Numbers between 0 and 1 that look like chance and are the same each time.
 * @param {string | number} seed
 */
export function chances(seed) {
  let state = 2166136261;
  for (const letter of String(seed)) state = Math.imul(state ^ letter.charCodeAt(0), 16777619);
  return (from = 0, to = 1) => {
    state = (state + 0x6d2b79f5) | 0;
    let value = Math.imul(state ^ (state >>> 15), 1 | state);
    value = (value + Math.imul(value ^ (value >>> 7), 61 | value)) ^ value;
    return from + (((value ^ (value >>> 14)) >>> 0) / 4294967296) * (to - from);
  };
}

/** Keeps drawings short. @param {number} value */
export const tenths = (value) => Math.round(value * 10) / 10;

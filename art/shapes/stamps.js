import { darker, mix, piece } from "../brush.js";
import { tonesOf } from "../materials.js";
import { glyph } from "./icons.js";

/**
 * What a material is marked with besides its colour, so that whoever sees no colours, or only a small picture,
 * tells it too. Copper, the first of the metals, goes without.
 * @type {Record<string, string>}
 */
const stamps = {
  iron: "M-16 -6 H16 V7 H-16 Z",
  silver: "M7 -16 A16.500 16.500 0 1 0 14 9 A13 13 0 1 1 7 -16 Z",
  azurite: "M-16 -13 L0 1 L16 -13 V1 L0 15 L-16 1 Z",
  gold: "M0 -17 L5 -9 L12 -12 L11 -4 L17 0 L11 4 L12 12 L5 9 L0 17 L-5 9 L-12 12 L-11 4 L-17 0 L-11 -4 L-12 -12 L-5 -9 Z",
  basalt: "M0 -15 L17 13 H-17 Z",
  klynite: "M0 -19 L12 0 L0 19 L-12 0 Z",
  jade: "M0 -16 A16 16 0 1 1 -.1 -16 Z M0 -6 A6 6 0 1 0 .1 -6 Z",
};

/** How light a colour is, from 0 to 255. @param {string} colour */
const lightness = (colour) => {
  const [r = 0, g = 0, b = 0] = [1, 3, 5].map((start) => Number.parseInt(colour.slice(start, start + 2), 16));
  return 0.3 * r + 0.59 * g + 0.11 * b;
};

/**
 * A metal's stamp, sunk into its surface.
 * @param {string} metal
 * @param {number} x
 * @param {number} y
 * @param {number} size
 * @param {string} [lie] how the surface lies
 */
export function stamp(metal, x, y, size, lie = "") {
  const d = stamps[metal];
  if (!d) return "";
  const { light, body, dark } = tonesOf(metal);
  const colour = lightness(body) > 130 ? darker(dark, 0.45) : mix(light, "#ffffff", 0.35);
  return `<path d="${d}" fill="${colour}" transform="translate(${x} ${y}) ${lie} scale(${size / 34})"/>`;
}

/** The stamp as a window's bars. @param {string} metal @param {number} x @param {number} y @param {number} size */
export const stampShape = (metal, x, y, size) =>
  stamps[metal]
    ? `<path d="${stamps[metal]}" fill="${tonesOf(metal).body}" stroke="#15121c" stroke-width="2.500" transform="translate(${x} ${y}) scale(${size / 34})"/>`
    : "";

/** Needles on both sides of a twig. */
const twig = () =>
  `<path d="M20 112 L104 18" stroke="#7a5232" stroke-width="9" stroke-linecap="round"/><path d="${[0, 1, 2, 3, 4].map((i) => `M${34 + i * 16} ${96 - i * 18} l-26 -14 M${34 + i * 16} ${96 - i * 18} l18 24`).join(" ")}" stroke="#7fd05a" stroke-width="11" stroke-linecap="round"/>`;

const cone = () =>
  `<path d="M64 4 C98 22 104 66 92 96 C84 116 74 124 64 124 C54 124 44 116 36 96 C24 66 30 22 64 4 Z" fill="#e8b07a"/><path d="M36 36 L92 72 M30 62 L88 100 M92 36 L36 72 M98 62 L40 100 M50 16 L98 46 M78 16 L30 46" stroke="#5a2a1a" stroke-width="8"/>`;

const berries = () =>
  `<path d="M64 8 L38 60 M64 8 L94 56" stroke="#5a8a4a" stroke-width="9" stroke-linecap="round"/><circle cx="36" cy="82" r="29" fill="#8fb4f0"/><circle cx="95" cy="78" r="27" fill="#8fb4f0"/><path d="M24 74 a14 14 0 0 1 14 -10 M84 70 a13 13 0 0 1 12 -9" stroke="#fff" stroke-width="7" fill="none" stroke-linecap="round"/>`;

const curl = () =>
  `<path d="M66 62 a12 12 0 1 1 -12 14 a30 30 0 1 1 44 16 a48 48 0 0 1 -74 -36 a56 56 0 0 1 60 -46" stroke="#b8fff0" stroke-width="16" fill="none" stroke-linecap="round"/>`;

/** What grows on each tree. @type {Record<string, () => string>} */
const growths = {
  hemlock: twig,
  red_fir: cone,
  oak: () => glyph("oak-leaf", "#a8d040", { size: 128 }),
  maple: () => glyph("maple-leaf", "#ff7a3a", { size: 128 }),
  cedar: berries,
  elderwood: curl,
};

/**
 * A twig, leaf or fruit of the tree that a wood comes from.
 * @param {string} wood
 * @param {number} x
 * @param {number} y
 * @param {number} size
 */
export const growth = (wood, x, y, size) =>
  growths[wood]
    ? piece(
        `<g transform="translate(${x - size / 2} ${y - size / 2}) scale(${size / 128})">${growths[wood]()}</g>`,
        { line: 2.5, light: 0.3 },
      )
    : "";

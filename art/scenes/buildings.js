import { darker, lighter, shade } from "../brush.js";
import { tonesOf } from "../materials.js";
import { shadow } from "./land.js";

export const wall = (/** @type {string} */ wood) => tonesOf(wood).light;
export const beam = (/** @type {string} */ wood) => tonesOf(wood).body;

/**
 * @typedef {object} HouseLook
 * @property {string} wall
 * @property {string} roof
 * @property {"planks" | "logs" | "stone" | "timber" | "plain"} [style]
 * @property {number} [depth] how far it reaches back
 * @property {number} [rise] the height of its roof
 * @property {number} [floors]
 * @property {number} [windows] on each floor of the front
 * @property {boolean} [chimney]
 * @property {boolean} [lit] whether light falls out of the windows
 * @property {string} [emblem] a drawing, 128 wide, above the door
 * @property {string} [flag]
 * @property {boolean} [columns]
 */

/** @param {number} x @param {number} y @param {number} w @param {number} h @param {string} glass @param {string} frame */
const window_ = (x, y, w, h, glass, frame) =>
  `<path d="M${x} ${y} h${w} v${h} h${-w} Z" fill="${glass}" stroke="${frame}" stroke-width="${w * 0.13}"/><path d="M${x + w / 2} ${y} v${h} M${x} ${y + h / 2} h${w}" stroke="${frame}" stroke-width="${w * 0.09}"/>`;

/** The lines that tell wood from stone. @param {HouseLook["style"]} style @param {number} x @param {number} y @param {number} w @param {number} h @param {string} wall */
function texture(style, x, y, w, h, wall) {
  const line = darker(wall, 0.4);
  if (style === "planks" || style === "logs") {
    const step = style === "logs" ? 15 : 20;
    const rows = Array.from({ length: Math.floor(h / step) }, (_, i) => `M${x} ${y - (i + 1) * step} h${w}`);
    return `<path d="${rows.join("")}" stroke="${line}" stroke-opacity=".55" stroke-width="${style === "logs" ? 4 : 2.5}"/>`;
  }
  if (style === "stone") {
    const blocks = [];
    for (let row = 0; row * 18 < h - 8; row += 1) {
      for (let at = row % 2 ? 16 : 0; at < w - 8; at += 32)
        blocks.push(`M${x + at} ${y - row * 18} v-18 h${Math.min(32, w - at)}`);
    }
    return `<path d="${blocks.join("")}" stroke="${line}" stroke-opacity=".4" stroke-width="2.5" fill="none"/>`;
  }
  if (style === "timber") {
    return `<path d="M${x + 4} ${y} V${y - h} M${x + w - 4} ${y} V${y - h} M${x} ${y - h * 0.5} h${w} M${x + 6} ${y - h * 0.5} L${x + w * 0.28} ${y - h} M${x + w - 6} ${y - h * 0.5} L${x + w * 0.72} ${y - h}" stroke="#6a432b" stroke-width="8"/>`;
  }
  return "";
}

/**
 * A house from the front with its right side, lit from the upper left.
 * @param {number} x the left lower corner
 * @param {number} y
 * @param {number} w
 * @param {number} h
 * @param {HouseLook} look
 */
export function house(x, y, w, h, look) {
  const {
    wall,
    roof,
    style = "planks",
    depth = w * 0.55,
    rise = w * 0.5,
    floors = 1,
    windows = 2,
    chimney = false,
    lit = false,
    emblem = "",
    flag = "",
    columns = false,
  } = look;
  const [dx, dy, eave] = [depth, -depth * 0.26, w * 0.08];
  const glass = lit ? shade(["#fff6b8", "#ffb84a"]) : shade(["#d8f4ff", "#6fa8c8"]);
  const frame = darker(wall, 0.5);
  const top = y - h;
  const peak = [x + w / 2, top - rise];
  const at = (/** @type {number} */ px, /** @type {number} */ py) => `${px.toFixed(1)} ${py.toFixed(1)}`;
  const [px = 0, py = 0] = peak;
  const side = `<path d="M${at(x + w, y)} L${at(x + w + dx, y + dy)} L${at(x + w + dx, top + dy)} L${at(x + w, top)} Z" fill="${shade([darker(wall, 0.25), darker(wall, 0.5)])}"/>`;
  const slope = `<path d="M${at(px, py)} L${at(px + dx, py + dy)} L${at(x + w + eave + dx, top + eave * 0.9 + dy)} L${at(x + w + eave, top + eave * 0.9)} Z" fill="${shade([lighter(roof, 0.12), darker(roof, 0.3)])}" stroke="${darker(roof, 0.6)}" stroke-width="2.5" stroke-linejoin="round"/>`;
  const shingles = [0.25, 0.5, 0.75]
    .map((part) => `M${at(px + (x + w + eave - px) * part, py + (top + eave - py) * part)} l${at(dx, dy)}`)
    .join("");
  const gable = `<path d="M${at(x, top)} L${at(px, py)} L${at(x + w, top)} Z" fill="${shade([lighter(wall, 0.2), darker(wall, 0.12)])}"/>`;
  const edges = `<path d="M${at(x - eave, top + eave * 0.9)} L${at(px, py)} L${at(x + w + eave, top + eave * 0.9)}" stroke="${darker(roof, 0.55)}" stroke-width="${w * 0.085}" fill="none" stroke-linejoin="round" stroke-linecap="round"/><path d="M${at(x - eave, top + eave * 0.9)} L${at(px, py)} L${at(x + w + eave, top + eave * 0.9)}" stroke="${lighter(roof, 0.2)}" stroke-width="${w * 0.05}" fill="none" stroke-linejoin="round" stroke-linecap="round"/>`;
  const floorHigh = h / floors;
  const panes = [];
  for (let floor = 0; floor < floors; floor += 1) {
    for (let i = 0; i < windows; i += 1) {
      const wx = x + (w / windows) * (i + 0.5) - w * 0.075;
      if (floor === 0 && windows % 2 && i === (windows - 1) / 2) continue;
      panes.push(
        window_(wx, y - floor * floorHigh - floorHigh * 0.74, w * 0.15, floorHigh * 0.38, glass, frame),
      );
    }
  }
  const doorW = w * 0.19;
  const door = `<path d="M${x + w / 2 - doorW / 2} ${y} v${-floorHigh * 0.56} q${doorW / 2} ${-doorW * 0.5} ${doorW} 0 v${floorHigh * 0.56} Z" fill="${shade(["#a8683f", "#5f3722"])}" stroke="${frame}" stroke-width="3"/><circle cx="${x + w / 2 + doorW * 0.28}" cy="${y - floorHigh * 0.28}" r="${Math.max(2, w * 0.012)}" fill="#ffd24a"/>`;
  const smoke = chimney
    ? `<path d="M${px + dx * 0.5 + w * 0.16} ${py + dy * 0.5 + rise * 0.5} v${-rise * 0.72} h${w * 0.12} v${rise * 0.84} Z" fill="${shade(["#b08a80", "#6a4a48"], "across")}" stroke="#2a1c1c" stroke-width="2"/>`
    : "";
  const pillars = columns
    ? `${[0.04, 0.26, 0.66, 0.88].map((part) => `<path d="M${x + w * part} ${y} v${-h} h${w * 0.08} v${h} Z" fill="${shade(["#ffffff", "#d8d0c0", "#8f8678"], "across")}"/>`).join("")}<path d="M${x - 6} ${top - 6} h${w + 12} v14 h${-w - 12} Z" fill="#efe8d8"/><path d="M${x - 8} ${y - 6} h${w + 16} v10 h${-w - 16} Z" fill="#c8c0b0"/>`
    : "";
  const pole = flag
    ? `<path d="M${px} ${py} v${-w * 0.3}" stroke="#5a4a3a" stroke-width="4"/><path d="M${px} ${py - w * 0.3} q${w * 0.1} ${-w * 0.05} ${w * 0.2} 0 t${w * 0.12} 2 v${w * 0.12} q${-w * 0.08} ${w * 0.03} ${-w * 0.16} 0 t${-w * 0.16} 0 Z" fill="${flag}"/>`
    : "";
  const sign = emblem
    ? `<g transform="translate(${x + w / 2 - w * 0.14} ${top - rise * 0.12 - w * 0.15}) scale(${(w * 0.28) / 128})">${emblem}</g>`
    : "";
  return (
    shadow(x + w * 0.7, y + 2, w * 0.95) +
    side +
    smoke +
    slope +
    `<path d="${shingles}" stroke="${darker(roof, 0.5)}" stroke-opacity=".6" stroke-width="2.5"/>` +
    `<path d="M${x} ${y} V${top} H${x + w} V${y} Z" fill="${shade([lighter(wall, 0.22), wall, darker(wall, 0.15)])}"/>` +
    gable +
    texture(style, x, y, w, h, wall) +
    pillars +
    panes.join("") +
    (windows % 2 || windows === 2 || windows === 4 ? door : "") +
    edges +
    sign +
    pole
  );
}

/** A site where nothing stands yet: pegs, a rope and a sign. @param {number} x @param {number} y @param {number} w @param {string} emblem */
export function buildingSite(x, y, w, emblem = "") {
  const peg = (/** @type {number} */ px, /** @type {number} */ py) =>
    `<path d="M${px - 5} ${py} v-34 l5 -8 l5 8 v34 Z" fill="${shade(["#c98f5f", "#7a4a2c"], "across")}" stroke="#2a1812" stroke-width="2"/>`;
  return (
    `<path d="M${x} ${y} L${x + w * 0.2} ${y - w * 0.2} H${x + w * 0.95} L${x + w} ${y} Z" fill="#b08a5a" opacity=".8"/><path d="M${x + 10} ${y - 26} L${x + w * 0.2} ${y - w * 0.2 - 26} H${x + w * 0.95} L${x + w - 6} ${y - 26} Z" fill="none" stroke="#f0e0b8" stroke-width="3.5"/>` +
    peg(x + w * 0.2, y - w * 0.2) +
    peg(x + w * 0.95, y - w * 0.2) +
    peg(x + 8, y) +
    peg(x + w - 6, y) +
    `<path d="M${x + w * 0.47} ${y - w * 0.06} v${-w * 0.4} h12 v${w * 0.4} Z" fill="#7a4a2c"/><path d="M${x + w * 0.24} ${y - w * 0.72} h${w * 0.52} v${w * 0.42} h${-w * 0.52} Z" fill="${shade(["#e8c088", "#b07f4a"])}" stroke="#4a2a1c" stroke-width="4"/>` +
    `<g transform="translate(${x + w * 0.33} ${y - w * 0.68}) scale(${(w * 0.34) / 128})">${emblem}</g>`
  );
}

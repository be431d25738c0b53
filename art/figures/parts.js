import { darker, lighter, piece, shade } from "../brush.js";
import { tonesOf } from "../materials.js";

/** Figures stand on a ground 300 wide and high, with their feet at 288. Frames 0 to 2 are one breath. */
export const breath = (/** @type {number} */ frame) => frame - 1;

/** A solid part of a figure. @param {string} body @param {number} line */
export const part = (body, line = 3) => piece(body, { line, scale: 1.5, light: 0.4, shade: 0.3 });

/** Light, body and shade of any colour or material, from the upper left. @param {string} colour @param {"slant" | "down" | "across" | "round"} way */
export function skin(colour, way = "round") {
  const { light, body, dark } = tonesOf(colour);
  return way === "round"
    ? shade([light, `${body}@42`, dark], "round")
    : shade([light, `${body}@45`, dark], way);
}

/** The same colour with less contrast, for large soft faces. @param {string} colour */
export const soft = (colour) => shade([lighter(colour, 0.28), `${colour}@50`, darker(colour, 0.28)], "round");

/**
 * @typedef {object} EyeLook
 * @property {string} [iris]
 * @property {number} [size]
 * @property {"calm" | "angry" | "sly" | "sad" | "closed" | "glow" | "wide"} [mood]
 * @property {number} [gap] how far apart
 * @property {string} [brow]
 * @property {boolean} [slit]
 * @property {string} [white]
 */

/** A pair of eyes with their middle at x and y. @param {number} x @param {number} y @param {EyeLook} look */
export function eyes(x, y, look = {}) {
  const {
    iris = "#5a3a24",
    size = 11,
    mood = "calm",
    gap = 25,
    brow = "#2a1a18",
    slit = false,
    white = "#ffffff",
  } = look;
  return [-1, 1]
    .map((side) => {
      const ex = x + side * gap;
      if (mood === "closed")
        return `<path d="M${ex - size} ${y} q${size} ${size * 0.9} ${size * 2} 0" stroke="#15121c" stroke-width="${size * 0.36}" fill="none" stroke-linecap="round"/>`;
      if (mood === "glow") {
        return `<circle cx="${ex}" cy="${y}" r="${size * 2.2}" fill="${shade([`${iris}/0.8`, `${iris}/0`], "sun")}"/><ellipse cx="${ex}" cy="${y}" rx="${size * 0.9}" ry="${size * 0.72}" fill="${lighter(iris, 0.55)}"/>`;
      }
      const tall = mood === "wide" ? 1.28 : mood === "sly" ? 0.86 : 1.14;
      const pupil = slit
        ? `<ellipse cx="${ex + size * 0.06}" cy="${y + size * 0.12}" rx="${size * 0.2}" ry="${size * 0.68}" fill="#15121c"/>`
        : `<circle cx="${ex}" cy="${y + size * 0.12}" r="${size * 0.42}" fill="#15121c"/>`;
      const tilt = { angry: 0.62, sly: 0.34, sad: -0.5, calm: 0, wide: -0.1 }[mood] ?? 0;
      const line =
        mood === "calm" || mood === "wide"
          ? `<path d="M${ex - size * 0.9} ${y - size * 1.75} q${size * 0.9} ${-size * 0.42} ${size * 1.8} 0" stroke="${brow}" stroke-width="${size * 0.36}" fill="none" stroke-linecap="round"/>`
          : `<path d="M${ex - side * size * 1.15} ${y - size * (1.02 - tilt * 0.75)} L${ex + side * size * 1.15} ${y - size * (1.02 + tilt * 0.9)}" stroke="${brow}" stroke-width="${size * 0.52}" stroke-linecap="round"/>`;
      return `<ellipse cx="${ex}" cy="${y}" rx="${size}" ry="${size * tall}" fill="${white}" stroke="#15121c" stroke-width="${size * 0.17}"/><circle cx="${ex}" cy="${y + size * 0.12}" r="${size * 0.74}" fill="${shade([lighter(iris, 0.35), iris, darker(iris, 0.5)], "down")}"/>${pupil}<circle cx="${ex - size * 0.32}" cy="${y - size * 0.34}" r="${size * 0.27}" fill="#fff"/>${line}`;
    })
    .join("");
}

/** A thing of the game held in a hand: `grip` is the point of the drawing (128 wide) that lies in it. @param {string} body @param {number} x @param {number} y @param {number} size @param {{ turn?: number, flip?: boolean, grip?: [number, number] }} look */
export function held(body, x, y, size, { turn = 0, flip = false, grip = [38, 108] } = {}) {
  const scale = size / 128;
  return `<g transform="translate(${x} ${y}) rotate(${turn}) scale(${flip ? -scale : scale} ${scale}) translate(${-grip[0]} ${-grip[1]})">${body}</g>`;
}

/** The shadow under a figure. @param {number} w */
export const foot = (w = 92, x = 150) =>
  `<ellipse cx="${x}" cy="287" rx="${w}" ry="11" fill="#000" opacity=".38"/>`;

/** Lets a drawing breathe from its feet. @param {string} body @param {number} frame @param {number} size @param {number} float how far it hovers */
export const alive = (body, frame, size = 1, float = 0) => {
  const up = breath(frame);
  return `<g transform="translate(150 ${286 - float - up * (float ? 4 : 0)}) scale(${size * (1 - up * 0.008)} ${size * (1 + up * 0.016)}) translate(-150 -286)">${body}</g>`;
};

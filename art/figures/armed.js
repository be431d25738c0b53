import { drawThing } from "../pictures/things.js";
import { mark } from "../shapes/marks.js";
import { eyes, part, skin } from "./parts.js";
import { person } from "./people.js";

/** @typedef {(frame: number) => string} Figure */

/** @param {string} name @param {number} size @param {Partial<import("./people.js").Held>} look */
export const hold = (name, size = 140, look = {}) => ({ body: drawThing(name), size, ...look });

/** @param {string} name @param {number} size @returns {import("./people.js").Held} */
export const cover = (name, size = 108) => ({ body: drawThing(name), size, grip: [64, 66] });

/** @param {string} sign @param {string} colour @param {number} size @param {Partial<import("./people.js").Held>} look */
export const wield = (sign, colour, size = 140, look = {}) => ({
  body: mark(sign, colour, { handle: "wood", split: 50 }),
  size,
  grip: /** @type {[number, number]} */ ([34, 98]),
  turn: 12,
  ...look,
});

/** @param {import("./people.js").PersonLook} look @returns {Figure} */
export const man = (look) => (frame) => person(look, frame);

/** @param {string} feather @param {number[]} turns */
export const headdress = (feather, turns = [-56, -28, 0, 28, 56]) =>
  part(
    `${turns.map((turn) => `<path d="M138 64 C130 36 138 10 150 -6 C162 10 170 36 162 64 Z" fill="${skin(feather, "down")}" transform="rotate(${turn} 150 96)"/>`).join("")}<path d="M92 84 Q150 58 208 84 L206 98 Q150 74 94 98 Z" fill="#c0392e"/><g fill="#f5c542"><circle cx="120" cy="80" r="5"/><circle cx="150" cy="75" r="6"/><circle cx="180" cy="80" r="5"/></g>`,
    2.2,
  );

/** A knight of another age. @param {string} metal @param {string} plume @param {string} glow */
export const emptyHelm = (metal, plume, glow) =>
  part(
    `<path d="M150 26 C200 26 214 66 210 104 L206 146 Q178 168 150 170 Q122 168 94 146 L90 104 C86 66 100 26 150 26 Z" fill="${skin(metal, "slant")}"/><path d="M104 92 H196 V112 L158 116 L156 156 H144 L142 116 L104 112 Z" fill="#120c1a"/><path d="M150 26 V90" stroke="#fff" stroke-opacity=".35" stroke-width="7"/>`,
  ) +
  part(
    `<path d="M142 28 C136 -2 176 -12 208 14 C224 36 222 62 212 80 C202 50 182 34 154 36 Z" fill="${skin(plume, "slant")}"/>`,
  ) +
  eyes(150, 102, { mood: "glow", iris: glow, size: 8, gap: 26 });

import { chances, lighter, shade, tenths } from "../brush.js";
import { fish } from "../shapes/fish.js";
import { cattails } from "../shapes/plants.js";
import { high, wide } from "./land.js";

/**
 * A body of water to the lower edge; its ripples move a little with each frame.
 * @param {number} y
 * @param {string[]} colours
 * @param {{ frame?: number, glitter?: [number, string], ripples?: number, seed?: string, foam?: string }} look
 */
export function water(
  y,
  colours,
  { frame = 1, glitter, ripples = 46, seed = "water", foam = "#ffffff" } = {},
) {
  const rnd = chances(seed + y);
  const parts = [`<rect y="${y}" width="${wide}" height="${high - y}" fill="${shade(colours, "down")}"/>`];
  for (let i = 0; i < ripples; i += 1) {
    const part = rnd() ** 1.4;
    const at = y + 6 + part * (high - y - 10);
    const length = (14 + part * 70) * rnd(0.6, 1.3);
    const x = rnd(-40, wide) + (frame - 1) * (4 + part * 12) * (i % 2 ? 1 : -1);
    const thick = 1.4 + part * 4.2;
    parts.push(
      `<path d="M${tenths(x)} ${tenths(at)} q${tenths(length / 2)} ${tenths(-thick * 1.2)} ${tenths(length)} 0 q${tenths(-length / 2)} ${tenths(thick * 0.9)} ${tenths(-length)} 0 Z" fill="${foam}" opacity="${tenths(0.16 + rnd(0, 0.34))}"/>`,
    );
  }
  if (glitter) {
    const [x, colour] = glitter;
    for (let i = 0; i < 26; i += 1) {
      const at = y + 5 + (i / 26) ** 1.25 * (high - y);
      const half = (10 + i * 3.6) * rnd(0.35, 1) * (0.8 + ((i + frame) % 3) * 0.2);
      parts.push(
        `<ellipse cx="${tenths(x + rnd(-8, 8) + (frame - 1) * 3)}" cy="${tenths(at)}" rx="${tenths(half)}" ry="${tenths(1.2 + i * 0.16)}" fill="${colour}" opacity="${tenths(0.75 - i * 0.018)}"/>`,
      );
    }
  }
  return parts.join("");
}

/** A fish under the surface. @param {number} x @param {number} y @param {number} size @param {string} colour */
export const underwater = (x, y, size, colour = "#0a1a30") =>
  `<path d="M${x} ${y} q${size * 0.4} ${-size * 0.2} ${size * 0.8} 0 l${size * 0.24} ${-size * 0.12} l0 ${size * 0.26} l${-size * 0.24} ${-size * 0.12} q${-size * 0.4} ${size * 0.2} ${-size * 0.8} 0 Z" fill="${colour}" opacity=".32"/>`;

/**
 * A wooden jetty in front with the day's catch on it.
 * @param {import("../shapes/fish.js").FishLook[]} catchOfDay
 */
export function jetty(catchOfDay, wood = "#a8744a") {
  const planks = Array.from(
    { length: 7 },
    (_, i) =>
      `<path d="M${-12 + i * 43} 700 L${34 + i * 34} 604 L${66 + i * 34} 604 L${29 + i * 43} 700 Z" fill="${shade([lighter(wood, 0.2 + (i % 2) * 0.1), wood], "down")}" stroke="#2a1812" stroke-width="2.5"/>`,
  );
  const fishes = catchOfDay.map(
    (look, i) =>
      `<g transform="translate(${34 + i * 74} ${596 + (i % 2) * 14}) scale(.72) rotate(-14 64 64)">${fish(look)}</g>`,
  );
  return `<path d="M20 600 h22 v-30 h-22 Z M262 604 h22 v-34 h-22 Z" fill="#7a4f32" stroke="#2a1812" stroke-width="3"/>${planks.join("")}${fishes.join("")}`;
}

/** Reeds at the edge. @param {number} x @param {number} y @param {number} size */
export const reeds = (x, y, size, flip = false) =>
  `<g transform="translate(${x} ${y}) scale(${((flip ? -1 : 1) * size) / 128} ${size / 128}) translate(-64 -124)">${cattails()}</g>`;

/** @param {number} x @param {number} y @param {number} r */
export const lilyPad = (x, y, r, flower = false) =>
  `<path d="M${x} ${y} L${x + r} ${y - r * 0.16} A${r} ${r * 0.36} 0 1 0 ${x + r * 0.9} ${y + r * 0.16} Z" fill="${shade(["#a8e06a", "#3f8a3f"])}" stroke="#1f4a2a" stroke-width="2"/>${flower ? `<g transform="translate(${x - r * 0.2} ${y - r * 0.14})" fill="#ffc8e8" stroke="#c05a90" stroke-width="1.2">${[-60, -30, 0, 30, 60].map((turn) => `<ellipse cy="${-r * 0.26}" rx="${r * 0.11}" ry="${r * 0.3}" transform="rotate(${turn})"/>`).join("")}</g>` : ""}`;

/** Falling water. @param {number} x @param {number} top @param {number} bottom @param {number} w @param {number} frame */
export function waterfall(x, top, bottom, w, frame) {
  const rnd = chances(`fall${x}`);
  const lines = Array.from({ length: 20 }, () => {
    const [lx, ly, length] = [
      x + rnd(-0.46, 0.46) * w,
      top + ((rnd(0, bottom - top) + frame * 26) % (bottom - top - 40)),
      rnd(40, 110),
    ];
    return `<path d="M${tenths(lx)} ${tenths(ly)} v${tenths(Math.min(length, bottom - ly))}" stroke="#fff" stroke-opacity="${tenths(rnd(0.4, 0.95))}" stroke-width="${tenths(rnd(3, 9))}" stroke-linecap="round"/>`;
  });
  const spray = Array.from(
    { length: 12 },
    (_, i) =>
      `<circle cx="${tenths(x - w * 0.66 + (i / 11) * w * 1.32)}" cy="${tenths(bottom + rnd(-8, 8) - (frame - 1) * 3)}" r="${tenths(rnd(16, 34))}" fill="#fff" opacity="${tenths(rnd(0.35, 0.7))}"/>`,
  );
  return `<path d="M${x - w * 0.42} ${top} L${x + w * 0.42} ${top} L${x + w * 0.54} ${bottom} L${x - w * 0.54} ${bottom} Z" fill="${shade(["#e8fbff", "#8fd4f0", "#c8f0ff"], "down")}"/>${lines.join("")}${spray.join("")}`;
}

import { shade } from "../brush.js";

const shapes = [
  "M0 0 C-46 -10 -52 -52 -30 -84 C-30 -62 -18 -58 -12 -70 C-16 -100 0 -118 6 -140 C10 -116 34 -104 32 -72 C38 -76 42 -84 42 -92 C60 -54 46 -8 0 0 Z",
  "M0 0 C-44 -8 -56 -46 -38 -78 C-32 -58 -22 -62 -18 -74 C-24 -108 -6 -116 -8 -146 C10 -126 26 -108 26 -78 C34 -80 36 -92 34 -102 C58 -66 50 -10 0 0 Z",
  "M0 0 C-48 -12 -50 -56 -26 -80 C-28 -64 -16 -54 -8 -66 C-8 -96 8 -110 18 -136 C18 -112 38 -98 34 -68 C42 -68 48 -78 50 -86 C62 -50 42 -6 0 0 Z",
  "M0 0 C-42 -8 -54 -50 -34 -88 C-30 -66 -22 -56 -14 -68 C-14 -94 -2 -108 0 -132 C14 -118 30 -100 30 -74 C38 -74 40 -88 38 -98 C60 -60 48 -8 0 0 Z",
];

/** A fire in one of its moments. @param {number} x @param {number} y @param {number} size @param {number} moment */
export function fire(x, y, size, moment, glow = true) {
  const d = shapes[moment % shapes.length] ?? "";
  const layer = (/** @type {number} */ scale, /** @type {string[]} */ colours) =>
    `<g transform="translate(${x} ${y}) scale(${(size / 140) * scale})"><path d="${d}" fill="${shade(colours, "down")}"/></g>`;
  return (
    (glow
      ? `<circle cx="${x}" cy="${y - size * 0.4}" r="${size * (1.3 + (moment % 2) * 0.12)}" fill="${shade(["#ffb84a/0.6", "#ff8a2a/0"], "sun")}"/>`
      : "") +
    layer(1, ["#ffb02e", "#ff6a1f", "#d8381c"]) +
    layer(0.68, ["#ffe27a", "#ffb02e"]) +
    layer(0.38, ["#ffffff", "#fff2a8"])
  );
}

import { chances, darker, lighter, mix, shade, tenths } from "../brush.js";
import { tonesOf } from "../materials.js";
import { shadow } from "./land.js";

/**
 * A boulder with a lit, a plain and a dark face.
 * @param {number} x
 * @param {number} y its foot
 * @param {number} w
 * @param {number} h
 * @param {string} colour
 */
export function boulder(x, y, w, h, colour, seed = "") {
  const rnd = chances(`${seed}${x}${y}`);
  const j = (/** @type {number} */ size) => rnd(-size, size);
  const top = [
    [-0.32 + j(0.08), 0.78 + j(0.1)],
    [0.02 + j(0.1), 1],
    [0.34 + j(0.06), 0.72 + j(0.1)],
  ];
  const mid = [
    [-0.5, 0.3 + j(0.1)],
    [-0.1 + j(0.08), 0.5 + j(0.1)],
    [0.22 + j(0.08), 0.42 + j(0.1)],
    [0.5, 0.28 + j(0.08)],
  ];
  const at = (/** @type {number[] | undefined} */ [px = 0, py = 0] = []) =>
    `${tenths(x + px * w)} ${tenths(y - py * h)}`;
  const face = (/** @type {(number[] | undefined)[]} */ points, /** @type {string} */ tone) =>
    `<path d="M${points.map(at).join(" L")} Z" fill="${tone}" stroke="${tone}" stroke-width="1.2" stroke-linejoin="round"/>`;
  const [lit, plain, dim] = [lighter(colour, 0.34), colour, darker(colour, 0.42)];
  return (
    shadow(x, y, w * 0.56) +
    face([mid[0], top[0], top[1], top[2], mid[3], [0.46, 0], [-0.46, 0]], plain) +
    face([mid[0], top[0], mid[1]], lighter(colour, 0.5)) +
    face([top[0], top[1], mid[2], mid[1]], lit) +
    face([top[1], top[2], mid[2]], mix(plain, lit, 0.4)) +
    face([top[2], mid[3], mid[2]], dim) +
    face([mid[2], mid[3], [0.46, 0], [0.16, 0]], darker(colour, 0.55)) +
    face([mid[0], mid[1], [-0.14, 0], [-0.46, 0]], mix(plain, dim, 0.3)) +
    face([mid[1], mid[2], [0.16, 0], [-0.14, 0]], mix(plain, dim, 0.6))
  );
}

/** Crystals that grow from a point. @param {number} x @param {number} y @param {number} size @param {string} material */
export function crystals(x, y, size, material, { seed = "", count = 5, glow = 0 } = {}) {
  const { light, body, dark } = tonesOf(material);
  const rnd = chances(`${seed}${x}${y}`);
  const all = Array.from({ length: count }, (_, i) => {
    const turn = ((i + 0.5) / count - 0.5) * 110 + rnd(-8, 8);
    const h = size * (1 - Math.abs(turn) / 130) * rnd(0.75, 1.1);
    const w = size * rnd(0.13, 0.19);
    return { turn, h, w };
  }).sort((a, b) => Math.abs(b.turn) - Math.abs(a.turn));
  const halo = glow
    ? `<circle cx="${x}" cy="${tenths(y - size * 0.4)}" r="${tenths(size * 1.5)}" fill="${shade([`${body}/${glow}`, `${body}/0`], "sun")}"/>`
    : "";
  return (
    halo +
    all
      .map(
        ({ turn, h, w }) =>
          `<g transform="translate(${x} ${y}) rotate(${tenths(turn)})"><path d="M${tenths(-w)} 4 L${tenths(-w)} ${tenths(-h * 0.78)} L0 ${tenths(-h)} L${tenths(w)} ${tenths(-h * 0.78)} L${tenths(w)} 4 Z" fill="${body}" stroke="${darker(dark, 0.5)}" stroke-width="2.2" stroke-linejoin="round"/><path d="M${tenths(-w)} 4 L${tenths(-w)} ${tenths(-h * 0.78)} L0 ${tenths(-h)} L${tenths(-w * 0.2)} ${tenths(-h * 0.7)} L${tenths(-w * 0.2)} 4 Z" fill="${light}"/><path d="M${tenths(w)} 4 L${tenths(w)} ${tenths(-h * 0.78)} L${tenths(w * 0.45)} ${tenths(-h * 0.7)} L${tenths(w * 0.45)} 4 Z" fill="${dark}"/></g>`,
      )
      .join("")
  );
}

/** A lump of metal set in rock. @param {number} x @param {number} y @param {number} size @param {string} material */
export function nugget(x, y, size, material, seed = "") {
  const { light, body, dark } = tonesOf(material);
  const rnd = chances(`${seed}${x}${y}`);
  const points = Array.from({ length: 7 }, (_, i) => {
    const angle = (i / 7) * Math.PI * 2 - 2.2;
    const reach = size * rnd(0.78, 1.12);
    return [tenths(x + Math.cos(angle) * reach * 1.15), tenths(y + Math.sin(angle) * reach * 0.85)];
  });
  const join = (/** @type {(number[] | undefined)[]} */ list) =>
    list.map((point) => point?.join(" ")).join(" L");
  const middle = [tenths(x + size * 0.1), tenths(y + size * 0.05)];
  return `<path d="M${join(points)} Z" fill="${body}" stroke="${darker(dark, 0.6)}" stroke-width="${tenths(Math.max(2, size * 0.11))}" stroke-linejoin="round"/><path d="M${join([points[6], points[0], points[1], middle])} Z" fill="${light}"/><path d="M${join([points[3], points[4], points[5], middle])} Z" fill="${dark}" opacity=".8"/><circle cx="${tenths(x - size * 0.35)}" cy="${tenths(y - size * 0.35)}" r="${tenths(size * 0.14)}" fill="#fff" opacity=".9"/>`;
}

/**
 * A wall of rock with faces in the light and in the dark.
 * @param {string} colour
 * @param {{ left?: number, top?: number, right?: number, bottom?: number, seed?: string, size?: number }} look
 */
export function rockWall(
  colour,
  { left = -20, top = 0, right = 620, bottom = 560, seed = "wall", size = 82 } = {},
) {
  const rnd = chances(seed);
  const [columns, rows] = [Math.ceil((right - left) / size), Math.ceil((bottom - top) / size)];
  const grid = Array.from({ length: rows + 1 }, (_, row) =>
    Array.from({ length: columns + 1 }, (_, column) => [
      left + column * size + rnd(-0.34, 0.34) * size,
      top + row * size + rnd(-0.34, 0.34) * size,
    ]),
  );
  const faces = [];
  for (let row = 0; row < rows; row += 1) {
    for (let column = 0; column < columns; column += 1) {
      const [a, b, c, d] = [
        grid[row]?.[column],
        grid[row]?.[column + 1],
        grid[row + 1]?.[column + 1],
        grid[row + 1]?.[column],
      ];
      for (const [points, bias] of /** @type {[(number[] | undefined)[], number][]} */ ([
        [[a, b, d], 0.12],
        [[b, c, d], -0.16],
      ])) {
        const depth = row / rows;
        const tone = rnd(-0.14, 0.16) + bias - depth * 0.12;
        const colourNow = tone > 0 ? lighter(colour, tone) : darker(colour, -tone * 1.4);
        faces.push(
          `<path d="M${points.map((point) => point?.map(tenths).join(" ")).join(" L")} Z" fill="${colourNow}" stroke="${colourNow}" stroke-width="1.5"/>`,
        );
      }
    }
  }
  return faces.join("");
}

/** The mouth of a mine with its timber. @param {number} x @param {number} y @param {number} w @param {number} h @param {string} wood */
export function mineMouth(x, y, w, h, wood = "#8d5a38", dark = "#0d0a18") {
  const beam = (/** @type {string} */ d) =>
    `<path d="${d}" fill="${shade([lighter(wood, 0.3), wood, darker(wood, 0.5)], "across")}" stroke="${darker(wood, 0.75)}" stroke-width="3"/>`;
  const [left, right, top] = [x - w / 2, x + w / 2, y - h];
  return (
    `<path d="M${left} ${y} L${left + 8} ${top} L${right - 8} ${top} L${right} ${y} Z" fill="${shade([dark, mix(dark, "#4a3a3a", 0.35)], "down")}"/>` +
    `<path d="M${x - w * 0.22} ${y + 60} L${x - w * 0.08} ${y - h * 0.35} M${x + w * 0.3} ${y + 60} L${x + w * 0.08} ${y - h * 0.35}" stroke="#8a8f9c" stroke-width="6"/>` +
    [0, 1, 2, 3, 4]
      .map(
        (i) =>
          `<path d="M${x - w * (0.3 - i * 0.04)} ${y + 46 - i * 26} h${w * (0.68 - i * 0.09)}" stroke="${wood}" stroke-width="${10 - i * 1.4}"/>`,
      )
      .join("") +
    beam(`M${left - 16} ${y + 6} L${left - 4} ${top} L${left + 20} ${top} L${left + 14} ${y + 6} Z`) +
    beam(`M${right - 14} ${y + 6} L${right - 20} ${top} L${right + 4} ${top} L${right + 16} ${y + 6} Z`) +
    beam(
      `M${left - 26} ${top - 16} L${right + 26} ${top - 20} L${right + 28} ${top + 14} L${left - 24} ${top + 16} Z`,
    )
  );
}

/** A cart full of ore. @param {number} x @param {number} y @param {number} w @param {string} material */
export function cart(x, y, w, material) {
  const h = w * 0.5;
  const load = [
    [-0.3, 0],
    [-0.1, 0.1],
    [0.12, 0.06],
    [0.3, 0],
    [0, -0.04],
    [-0.2, -0.05],
    [0.2, -0.04],
  ]
    .map(([dx = 0, up = 0], i) => nugget(x + dx * w, y - h * 1.05 - up * w, w * 0.12, material, `${i}`))
    .join("");
  const wheel = (/** @type {number} */ wx) =>
    `<circle cx="${wx}" cy="${y - 6}" r="${w * 0.12}" fill="#3b3846" stroke="#15121c" stroke-width="4"/><circle cx="${wx}" cy="${y - 6}" r="${w * 0.045}" fill="#a8adba"/>`;
  return `${shadow(x, y + 4, w * 0.6)}${load}<path d="M${x - w * 0.5} ${y - h} L${x + w * 0.5} ${y - h} L${x + w * 0.4} ${y - 12} L${x - w * 0.4} ${y - 12} Z" fill="${shade(["#a8744a", "#6f4428", "#3f2418"])}" stroke="#15121c" stroke-width="4" stroke-linejoin="round"/><path d="M${x - w * 0.47} ${y - h * 0.7} L${x + w * 0.47} ${y - h * 0.7}" stroke="#15121c" stroke-opacity=".5" stroke-width="3"/><path d="M${x - w * 0.54} ${y - h - 7} h${w * 1.08} v12 h${-w * 1.08} Z" fill="#7d8290" stroke="#15121c" stroke-width="3"/>${wheel(x - w * 0.26)}${wheel(x + w * 0.26)}`;
}

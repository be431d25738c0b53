import { chances, darker, lighter, mix, shade, tenths } from "../brush.js";
import { shadow } from "./land.js";

/**
 * @typedef {object} TreeLook
 * @property {string} leaf
 * @property {string} [light] where the sun falls on it
 * @property {string} [bark]
 * @property {string} [seed]
 * @property {number} [width] 1 is the kind's own shape
 */

/** A trunk that widens into its roots. @param {number} x @param {number} y @param {number} w @param {number} h @param {string} bark @param {string} seed */
export function trunk(x, y, w, h, bark, seed = "") {
  const rnd = chances(`${seed}${x}`);
  const lean = rnd(-0.15, 0.15) * w;
  const d = `M${tenths(x - w * 1.05)} ${tenths(y + 3)} C${tenths(x - w * 0.55)} ${tenths(y - w * 0.3)} ${tenths(x - w * 0.5)} ${tenths(y - h * 0.5)} ${tenths(x - w * 0.34 + lean)} ${tenths(y - h)} L${tenths(x + w * 0.34 + lean)} ${tenths(y - h)} C${tenths(x + w * 0.5)} ${tenths(y - h * 0.5)} ${tenths(x + w * 0.55)} ${tenths(y - w * 0.3)} ${tenths(x + w * 1.1)} ${tenths(y + 4)} C${tenths(x + w * 0.4)} ${tenths(y - w * 0.12)} ${tenths(x - w * 0.3)} ${tenths(y + w * 0.2)} ${tenths(x - w * 1.05)} ${tenths(y + 3)} Z`;
  const lines = Array.from({ length: Math.max(3, Math.floor(w / 6)) }, () => {
    const [lx, ly, length] = [x + rnd(-0.3, 0.3) * w, y - rnd(0.1, 0.75) * h, h * rnd(0.08, 0.22)];
    return `M${tenths(lx)} ${tenths(ly)} q${tenths(rnd(-4, 4))} ${tenths(-length / 2)} ${tenths(rnd(-3, 3))} ${tenths(-length)}`;
  });
  return `<path d="${d}" fill="${shade([lighter(bark, 0.3), `${bark}@35`, darker(bark, 0.55)], "across")}"/><path d="${lines.join("")}" stroke="${darker(bark, 0.55)}" stroke-width="${tenths(Math.max(1.5, w * 0.07))}" fill="none" stroke-linecap="round" opacity=".7"/>`;
}

/**
 * A needle tree of many layers. `droop` lets its branches hang, `gap` shows the trunk between them.
 * @param {number} x
 * @param {number} y
 * @param {number} h
 * @param {TreeLook & { layers?: number, droop?: number, gap?: number, snow?: number, bare?: number, stout?: number }} look `bare` is the part of the trunk without branches
 */
export function needleTree(x, y, h, look) {
  const {
    leaf,
    light = lighter(leaf, 0.35),
    bark = "#6a4a36",
    width = 1,
    layers = 8,
    droop = 0.35,
    gap = 0,
    snow = 0,
    seed = "",
    bare = 0.11,
    stout = 0.042,
  } = look;
  const rnd = chances(`${seed}${x}${y}`);
  const parts = [shadow(x, y, h * 0.2 * width), trunk(x, y, h * stout, h * (gap ? 0.92 : 0.3), bark, seed)];
  const foot = y - h * bare;
  const step = (h * (1 - bare)) / layers;
  for (let i = 0; i < layers; i += 1) {
    const low = foot - i * step;
    const part = 1 - i / layers;
    const half = h * 0.225 * width * (0.16 + part ** 0.85) * rnd(0.9, 1.1);
    const top = low - step * (gap ? 1.25 : 2.1);
    const tips = 5 + Math.round(part * 4);
    let edge = `M${tenths(x)} ${tenths(top)} C${tenths(x - half * 0.25)} ${tenths(low - step * 0.9)} ${tenths(x - half * 0.6)} ${tenths(low - step * droop)} ${tenths(x - half)} ${tenths(low)}`;
    for (let tip = 1; tip <= tips; tip += 1) {
      const at = -half + (2 * half * tip) / tips;
      const notch = at - half / tips;
      const sag = (/** @type {number} */ place) => (1 - (place / half) ** 2) * step * 0.3;
      edge += ` L${tenths(x + notch)} ${tenths(low + sag(notch) - step * rnd(0.14, 0.26))} L${tenths(x + at)} ${tenths(low + sag(at))}`;
    }
    edge += ` C${tenths(x + half * 0.6)} ${tenths(low - step * droop)} ${tenths(x + half * 0.25)} ${tenths(low - step * 0.9)} ${tenths(x)} ${tenths(top)} Z`;
    const depth = i / layers;
    const [bright, body] = [mix(light, leaf, 0.5 - depth * 0.4), mix(darker(leaf, 0.25), leaf, depth)];
    parts.push(
      `<path d="${edge}" fill="${shade([bright, `${body}@45`, darker(body, 0.5)], "across")}" stroke="${darker(leaf, 0.65)}" stroke-opacity=".5" stroke-linejoin="round" stroke-width="${tenths(h * 0.004)}"/>`,
    );
    if (snow > 0) {
      parts.push(
        `<path d="M${tenths(x)} ${tenths(top)} C${tenths(x - half * 0.2)} ${tenths(low - step * 0.9)} ${tenths(x - half * 0.5)} ${tenths(low - step * 0.4)} ${tenths(x - half * 0.92)} ${tenths(low - step * 0.06)} L${tenths(x - half * 0.4)} ${tenths(low - step * 0.5 * snow)} L${tenths(x - half * 0.1)} ${tenths(low - step * 0.2)} L${tenths(x + half * 0.2)} ${tenths(low - step * 0.7)} Z" fill="#f4faff" opacity="${0.9 * snow}"/>`,
      );
    }
  }
  return parts.join("");
}

/**
 * Leaves as many small balls, lit from the upper left.
 * @param {number} cx
 * @param {number} cy
 * @param {number} rx
 * @param {number} ry
 * @param {{ leaf: string, light: string, dark?: string, seed: string, count?: number, ball?: number }} look
 */
export function crown(
  cx,
  cy,
  rx,
  ry,
  { leaf, light, dark = darker(leaf, 0.5), seed, count = 90, ball = 0.24 },
) {
  const rnd = chances(seed);
  const balls = Array.from({ length: count }, (_, i) => {
    const angle = rnd(0, Math.PI * 2);
    const reach = Math.sqrt(rnd()) * 0.92;
    const [dx, dy] = [Math.cos(angle) * reach, Math.sin(angle) * reach];
    const layer = i / count;
    // The later a ball is drawn the nearer it is, and the more light it catches on its side.
    const lit = (-dx * 0.5 - dy * 0.8) * 0.8 + layer * 0.5 + 0.08 + rnd(-0.09, 0.09);
    const spread = 1 - layer * 0.24;
    return {
      x: cx + dx * rx * spread - layer * rx * 0.05,
      y: cy + dy * ry * spread - layer * ry * 0.07,
      r: Math.min(rx, ry) * ball * rnd(0.75, 1.25) * (1 - layer * 0.35),
      lit,
    };
  });
  const tone = (/** @type {number} */ lit) =>
    lit < 0.35
      ? mix(dark, leaf, Math.max(0, lit) / 0.35)
      : mix(leaf, light, Math.min(1, (lit - 0.35) / 0.55));
  return balls
    .map(
      ({ x, y, r, lit }) =>
        `<circle cx="${tenths(x)}" cy="${tenths(y)}" r="${tenths(r)}" fill="${tone(Math.round(lit * 8) / 8)}"/>`,
    )
    .join("");
}

/**
 * A leaf tree: a short thick trunk, branches, and a crown of several balls.
 * @param {number} x
 * @param {number} y
 * @param {number} h
 * @param {TreeLook & { stout?: number, crowns?: [number, number, number, number][], count?: number }} look
 */
export function leafTree(x, y, h, look) {
  const {
    leaf,
    light = lighter(leaf, 0.4),
    bark = "#6f4c34",
    width = 1,
    stout = 0.07,
    count = 70,
    seed = "",
  } = look;
  const crowns = look.crowns ?? [
    [0, 0.66, 0.3, 0.24],
    [-0.2, 0.58, 0.2, 0.16],
    [0.21, 0.6, 0.19, 0.16],
    [0, 0.84, 0.19, 0.14],
  ];
  const branch = (/** @type {number} */ side) =>
    `<path d="M${tenths(x)} ${tenths(y - h * 0.28)} C${tenths(x + side * h * 0.05)} ${tenths(y - h * 0.42)} ${tenths(x + side * h * 0.14)} ${tenths(y - h * 0.44)} ${tenths(x + side * h * 0.2)} ${tenths(y - h * 0.58)}" stroke="${darker(bark, 0.3)}" stroke-width="${tenths(h * stout * 0.62)}" fill="none" stroke-linecap="round"/>`;
  const leaves = crowns
    .map(([dx, up, rx, ry], i) =>
      crown(x + dx * h * width, y - up * h, rx * h * width, ry * h, {
        leaf,
        light,
        seed: `${seed}${x}${i}`,
        count: Math.round(count * (i === 0 ? 1.3 : 0.7)),
      }),
    )
    .join("");
  return (
    shadow(x, y, h * 0.3 * width) +
    branch(-1) +
    branch(1) +
    trunk(x, y, h * stout, h * 0.55, bark, seed) +
    leaves
  );
}

/** A low bush, with berries when a colour is given. @param {number} x @param {number} y @param {number} w @param {{ leaf: string, light?: string, berry?: string, seed?: string }} look */
export function bush(x, y, w, { leaf, light = lighter(leaf, 0.4), berry = "", seed = "" }) {
  const rnd = chances(`${seed}${x}${y}`);
  const fruit = berry
    ? Array.from({ length: Math.round(w / 5) }, () => {
        const [bx, by, r] = [x + rnd(-0.42, 0.42) * w, y - rnd(0.08, 0.5) * w, w * rnd(0.028, 0.042)];
        return `<circle cx="${tenths(bx)}" cy="${tenths(by)}" r="${tenths(r)}" fill="${shade([lighter(berry, 0.5), berry, darker(berry, 0.4)], "round")}" stroke="${darker(berry, 0.7)}" stroke-width="1.2"/>`;
      }).join("")
    : "";
  return (
    shadow(x, y, w * 0.52) +
    crown(x, y - w * 0.24, w * 0.5, w * 0.28, { leaf, light, seed: `${seed}b${x}`, count: 46, ball: 0.36 }) +
    fruit
  );
}

/** A felled stump with its rings. @param {number} x @param {number} y @param {number} w @param {string} bark @param {string} wood */
export function stump(x, y, w, bark, wood) {
  const rings = [0.72, 0.46, 0.2].map(
    (part) =>
      `<ellipse cx="${x}" cy="${y - w * 0.62}" rx="${tenths(w * 0.44 * part)}" ry="${tenths(w * 0.15 * part)}" fill="none" stroke="${darker(wood, 0.35)}" stroke-width="2.4"/>`,
  );
  return `${shadow(x, y, w * 0.75)}<path d="M${x - w * 0.46} ${y - w * 0.62} C${x - w * 0.44} ${y - w * 0.2} ${x - w * 0.6} ${y - 4} ${x - w * 0.76} ${y + 4} C${x - w * 0.2} ${y + w * 0.12} ${x + w * 0.3} ${y + w * 0.12} ${x + w * 0.74} ${y + 4} C${x + w * 0.56} ${y - 4} ${x + w * 0.44} ${y - w * 0.2} ${x + w * 0.46} ${y - w * 0.62} Z" fill="${shade([lighter(bark, 0.25), bark, darker(bark, 0.5)], "across")}"/><ellipse cx="${x}" cy="${y - w * 0.62}" rx="${w * 0.46}" ry="${w * 0.16}" fill="${shade([lighter(wood, 0.3), wood])}" stroke="${darker(bark, 0.4)}" stroke-width="3"/>${rings.join("")}`;
}

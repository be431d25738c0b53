import { chances, darker, define, lighter, mix, shade, tenths } from "../brush.js";

/** Every place is drawn on this ground. */
export const wide = 600;
export const high = 700;

/** Makes what is drawn soft. @param {string} body @param {number} amount */
export function soft(body, amount) {
  const filter = define(
    `soft${amount}`,
    (id) =>
      `<filter id="${id}" x="-50%" y="-50%" width="200%" height="200%"><feGaussianBlur stdDeviation="${amount}"/></filter>`,
  );
  return `<g filter="${filter}">${body}</g>`;
}

/**
 * The sky, with the sun or the moon and their light.
 * @param {string[]} colours from the top down
 * @param {{ sun?: [number, number, number], light?: string, moon?: boolean, stars?: number, clouds?: number, cloud?: string, seed?: string, horizon?: number }} look
 */
export function sky(colours, look = {}) {
  const {
    sun,
    light = "#fff3c4",
    moon = false,
    stars = 0,
    clouds = 0,
    cloud = "#ffffff",
    seed = "sky",
    horizon = 460,
  } = look;
  const rnd = chances(seed);
  const parts = [
    `<rect width="${wide}" height="${high}" fill="${shade(
      colours.map((colour, i) => `${colour}@${((horizon / high) * 100 * i) / (colours.length - 1)}`),
      "down",
    )}"/>`,
  ];
  for (let i = 0; i < stars; i += 1) {
    parts.push(
      `<circle cx="${tenths(rnd(0, wide))}" cy="${tenths(rnd(0, horizon * 0.8))}" r="${tenths(rnd(0.8, 2.6))}" fill="#fff" opacity="${tenths(rnd(0.3, 1))}"/>`,
    );
  }
  if (sun) {
    const [x, y, r] = sun;
    parts.push(
      `<circle cx="${x}" cy="${y}" r="${r * 5.5}" fill="${shade([`${light}/0.75`, `${light}/0.22@38`, `${light}/0`], "sun")}"/>`,
    );
    parts.push(
      `<circle cx="${x}" cy="${y}" r="${r}" fill="${shade([lighter(light, 0.7), light], "round")}"/>`,
    );
    if (moon) {
      parts.push(
        `<g fill="#8f9bc0" opacity=".35"><circle cx="${x - r * 0.3}" cy="${y - r * 0.2}" r="${r * 0.2}"/><circle cx="${x + r * 0.35}" cy="${y + r * 0.1}" r="${r * 0.14}"/><circle cx="${x - r * 0.05}" cy="${y + r * 0.45}" r="${r * 0.17}"/></g>`,
      );
    }
  }
  for (let i = 0; i < clouds; i += 1)
    parts.push(cloudAt(rnd(-40, wide), rnd(40, horizon * 0.55), rnd(0.6, 1.5), cloud, rnd));
  return parts.join("");
}

/** @param {number} x @param {number} y @param {number} size @param {string} colour @param {(from?: number, to?: number) => number} rnd */
function cloudAt(x, y, size, colour, rnd) {
  const puffs = Array.from({ length: 7 }, (_, i) => {
    const rise = Math.sin((i / 6) * Math.PI);
    return `<circle cx="${tenths(x + i * 22 * size)}" cy="${tenths(y - rise * 16 * size - rnd(0, 8))}" r="${tenths((14 + rise * 16) * size)}"/>`;
  });
  const fill = shade([`${lighter(colour, 0.4)}/0.95`, `${colour}/0.55`], "down");
  return `<g fill="${fill}">${puffs.join("")}<rect x="${tenths(x - 14 * size)}" y="${tenths(y - 8 * size)}" width="${tenths(160 * size)}" height="${tenths(22 * size)}" rx="${tenths(11 * size)}"/></g>`;
}

/**
 * The line of hills or mountains between sky and ground.
 * @param {number} y its middle height
 * @param {string} colour
 * @param {{ rough?: number, seed?: string, peaks?: boolean, snow?: string, haze?: string, steps?: number }} look
 */
export function ridge(y, colour, look = {}) {
  const { rough = 50, seed = `${y}`, peaks = false, snow = "", haze = "", steps = peaks ? 7 : 5 } = look;
  const rnd = chances(seed);
  /** @type {[number, number][]} */
  const points = [];
  for (let i = 0; i <= steps; i += 1) {
    const up = peaks ? (i % 2 ? rnd(0.7, 1.3) : rnd(-0.1, 0.35)) : rnd(-0.5, 0.8);
    points.push([(wide / steps) * i + (i > 0 && i < steps ? rnd(-25, 25) : 0), y - up * rough]);
  }
  let path = `M0 ${high} L0 ${tenths(points[0]?.[1] ?? y)}`;
  const caps = [];
  for (let i = 1; i < points.length; i += 1) {
    const [px, py] = points[i - 1] ?? [0, y];
    const [x, py2] = points[i] ?? [wide, y];
    if (peaks) {
      for (let part = 1; part <= 5; part += 1) {
        const jag = part < 5 ? rnd(-0.09, 0.09) * rough : 0;
        path += ` L${tenths(px + ((x - px) * part) / 5)} ${tenths(py + ((py2 - py) * part) / 5 + jag)}`;
      }
      if (snow && i % 2) {
        const s = rough * 0.42;
        caps.push(
          `M${tenths(x)} ${tenths(py2)} l${tenths(-s * 0.55)} ${tenths(s)} l${tenths(s * 0.25)} ${tenths(-s * 0.18)} l${tenths(s * 0.2)} ${tenths(s * 0.4)} l${tenths(s * 0.22)} ${tenths(-s * 0.42)} l${tenths(s * 0.28)} ${tenths(s * 0.24)} Z`,
        );
      }
    } else {
      path += ` C${tenths(px + (x - px) * 0.45)} ${tenths(py)} ${tenths(px + (x - px) * 0.55)} ${tenths(py2)} ${tenths(x)} ${tenths(py2)}`;
    }
  }
  const fill = haze
    ? shade([`${colour}@${((y - rough) / high) * 0}`, `${colour}@30`, `${haze}@100`], "down")
    : shade([lighter(colour, 0.08), darker(colour, 0.12)], "down");
  return `<path d="${path} L${wide} ${high} Z" fill="${fill}"/>${caps.length ? `<path d="${caps.join("")}" fill="${snow}" opacity=".9"/>` : ""}`;
}

/** A band of mist. @param {number} y @param {number} height @param {string} colour @param {number} strength */
export function mist(y, height, colour = "#ffffff", strength = 0.5) {
  return `<rect y="${y - height / 2}" width="${wide}" height="${height}" fill="${shade([`${colour}/0`, `${colour}/${strength}`, `${colour}/0`], "down")}"/>`;
}

/** Shafts of light from the upper left. @param {string} colour @param {number} strength */
export function rays(colour = "#fff3c0", strength = 0.28, x = 60) {
  const beam = (/** @type {number} */ at, /** @type {number} */ width, /** @type {number} */ part) =>
    `<path d="M${at} -20 L${at + width} -20 L${at + width * 2.6 + 250} 640 L${at + 200} 640 Z" fill="${shade([`${colour}/${strength * part}`, `${colour}/0`], "down")}"/>`;
  return soft(beam(x, 46, 1) + beam(x + 100, 26, 0.8) + beam(x + 180, 60, 0.7) + beam(x - 110, 34, 0.7), 6);
}

/** The far edge of a wood, one dark line of tree tops. @param {number} y @param {string} colour @param {{ kind?: "firs" | "round", size?: number, seed?: string }} look */
export function treeline(y, colour, { kind = "firs", size = 60, seed = `${y}` } = {}) {
  const rnd = chances(seed);
  const shapes = [];
  for (let x = -20; x < wide + 20; x += size * rnd(0.26, 0.5)) {
    const h = size * rnd(0.7, 1.35);
    if (kind === "firs") {
      const w = h * 0.26;
      shapes.push(
        `M${tenths(x)} ${tenths(y - h)} l${tenths(w * 0.6)} ${tenths(h * 0.36)} l${tenths(-w * 0.2)} 0 l${tenths(w * 0.5)} ${tenths(h * 0.32)} l${tenths(-w * 0.25)} 0 l${tenths(w * 0.5)} ${tenths(h * 0.4)} l${tenths(-w * 2.3)} 0 l${tenths(w * 0.5)} ${tenths(-h * 0.4)} l${tenths(-w * 0.25)} 0 l${tenths(w * 0.5)} ${tenths(-h * 0.32)} l${tenths(-w * 0.2)} 0 Z`,
      );
    } else {
      const r = h * 0.42;
      shapes.push(
        `M${tenths(x - r)} ${tenths(y - r)} a${tenths(r)} ${tenths(r)} 0 0 1 ${tenths(r * 2)} 0 L${tenths(x + r)} ${tenths(y + 10)} L${tenths(x - r)} ${tenths(y + 10)} Z`,
      );
    }
  }
  return `<path d="${shapes.join("")}" fill="${colour}"/><rect y="${y - 4}" width="${wide}" height="${high - y + 4}" fill="${colour}"/>`;
}

/**
 * The ground in front, with its edge in the light.
 * @param {number} y
 * @param {string} colour
 * @param {{ seed?: string, rough?: number, dark?: string }} look
 */
export function ground(y, colour, { seed = `${y}`, rough = 14, dark = darker(colour, 0.55) } = {}) {
  const rnd = chances(seed);
  const [a, b, c] = [rnd(-rough, rough), rnd(-rough, rough), rnd(-rough, rough)];
  const edge = `M-10 ${tenths(y + a)} C150 ${tenths(y + b - rough)} 260 ${tenths(y + c + rough)} 380 ${tenths(y + b)} S540 ${tenths(y + a - rough)} 610 ${tenths(y + c)}`;
  return `<path d="${edge} L610 ${high + 10} L-10 ${high + 10} Z" fill="${shade([lighter(colour, 0.12), colour, dark], "down")}"/><path d="${edge}" stroke="${lighter(colour, 0.4)}" stroke-opacity=".5" stroke-width="4" fill="none"/>`;
}

/** Tufts of grass over an area. @param {number} top @param {number} bottom @param {string} colour @param {number} count */
export function grass(top, bottom, colour, count = 60, { tall = 16, seed = "grass" } = {}) {
  const rnd = chances(seed + top);
  const rows = Array.from({ length: count }, () => [rnd(-10, wide + 10), rnd(top, bottom)]).sort(
    (a, b) => (a[1] ?? 0) - (b[1] ?? 0),
  );
  return rows
    .map(([x = 0, y = 0]) => {
      const s = (0.55 + ((y - top) / Math.max(1, bottom - top)) * 1.1) * tall;
      const tone = mix(lighter(colour, 0.25), darker(colour, 0.3), rnd());
      return `<path d="M${tenths(x)} ${tenths(y)} q${tenths(-s * 0.2)} ${tenths(-s * 0.8)} ${tenths(-s * 0.6)} ${tenths(-s)} q${tenths(s * 0.55)} ${tenths(s * 0.2)} ${tenths(s * 0.6)} ${tenths(s * 0.6)} q0 ${tenths(-s * 0.9)} ${tenths(s * 0.25)} ${tenths(-s * 1.3)} q${tenths(s * 0.15)} ${tenths(s * 0.7)} ${tenths(s * 0.05)} ${tenths(s * 0.8)} q${tenths(s * 0.25)} ${tenths(-s * 0.5)} ${tenths(s * 0.6)} ${tenths(-s * 0.7)} q${tenths(-s * 0.35)} ${tenths(s * 0.7)} ${tenths(-s * 0.45)} ${tenths(s * 1.2)} Z" fill="${tone}"/>`;
    })
    .join("");
}

/** Small flowers over an area. @param {number} top @param {number} bottom @param {string[]} colours @param {number} count */
export function flowers(top, bottom, colours, count = 50, seed = "flowers") {
  const rnd = chances(seed + top);
  return Array.from({ length: count }, () => [rnd(0, wide), rnd(top, bottom)])
    .sort((a, b) => (a[1] ?? 0) - (b[1] ?? 0))
    .map(([x = 0, y = 0]) => {
      const s = 1.6 + ((y - top) / Math.max(1, bottom - top)) * 4.4;
      const colour = colours[Math.floor(rnd(0, colours.length))] ?? "#fff";
      const petals = [0, 72, 144, 216, 288]
        .map(
          (turn) =>
            `<ellipse cx="0" cy="${-s}" rx="${tenths(s * 0.7)}" ry="${tenths(s)}" transform="rotate(${turn})"/>`,
        )
        .join("");
      return `<path d="M${tenths(x)} ${tenths(y)} v${tenths(s * 3.5)}" stroke="#3f7a35" stroke-width="${tenths(s * 0.4)}"/><g transform="translate(${tenths(x)} ${tenths(y)})" fill="${colour}">${petals}<circle r="${tenths(s * 0.55)}" fill="#ffe27a"/></g>`;
    })
    .join("");
}

/** The shadow under a thing that stands on the ground. @param {number} x @param {number} y @param {number} w */
export const shadow = (x, y, w, strength = 0.4) =>
  `<ellipse cx="${x}" cy="${y}" rx="${w}" ry="${w * 0.2}" fill="${shade([`#0a0814/${strength}`, `#0a0814/${strength * 0.8}@60`, "#0a0814/0"], "sun")}"/>`;

/** An item's drawing (128 wide) standing in a place. @param {string} body @param {number} x @param {number} y its foot @param {number} size */
export const standing = (body, x, y, size, { turn = 0, flip = false } = {}) =>
  `${shadow(x, y - 3, size * 0.46)}<g transform="translate(${x} ${y}) scale(${((flip ? -1 : 1) * size) / 128} ${size / 128}) rotate(${turn}) translate(-64 -122)">${body}</g>`;

/** Dark corners that lead the eye to the middle. @param {number} strength */
export const vignette = (strength = 0.45, colour = "#0a0814") =>
  `<rect width="${wide}" height="${high}" fill="${define(`vignette${strength}${colour}`, (id) => `<radialGradient id="${id}" cx=".5" cy=".5" r=".78"><stop offset="55%" stop-color="${colour}" stop-opacity="0"/><stop offset="100%" stop-color="${colour}" stop-opacity="${strength}"/></radialGradient>`)}"/>`;

/** Floating points of light: fireflies, embers, snow. @param {string} colour @param {number} count @param {{ from?: number, to?: number, left?: number, right?: number, size?: number, seed?: string, glow?: boolean, drift?: number }} look */
export function sparks(
  colour,
  count,
  { from = 80, to = 640, left = 0, right = wide, size = 3, seed = "sparks", glow = true, drift = 0 } = {},
) {
  const rnd = chances(seed);
  return Array.from({ length: count }, () => {
    const [x, y, s] = [rnd(left, right), rnd(from, to) - drift * rnd(4, 14), size * rnd(0.5, 1.3)];
    const halo = glow
      ? `<circle cx="${tenths(x)}" cy="${tenths(y)}" r="${tenths(s * 4)}" fill="${shade([`${colour}/0.6`, `${colour}/0`], "sun")}"/>`
      : "";
    return `${halo}<circle cx="${tenths(x)}" cy="${tenths(y)}" r="${tenths(s)}" fill="${glow ? lighter(colour, 0.6) : colour}" opacity="${tenths(rnd(0.6, 1))}"/>`;
  }).join("");
}

import { chances, mix, shade, tenths } from "../brush.js";

/**
 * What bare pages lie on: tiles 512 wide and high that go on in all directions, and so dark that whatever can be
 * read on the page's colour can be read on them.
 */
const side = 512;

/** No spot of them is lighter. */
export const lightestGround = "#333333";

/** A drawing that leaves the tile on one side comes in again on the other. @param {string} body */
const goingOn = (body) =>
  [-side, 0, side]
    .flatMap((x) => [-side, 0, side].map((y) => `<g transform="translate(${x} ${y})">${body}</g>`))
    .join("");

/** Pieces of an old hide, sewn together as a bag is. */
function leather() {
  const rnd = chances("leather");
  const stains = Array.from({ length: 26 }, () => {
    const [x, y, r] = [rnd(0, side), rnd(0, side), rnd(40, 100)].map(tenths);
    return `<circle cx="${x}" cy="${y}" r="${r}" fill="${shade([rnd() < 0.5 ? "#30271f/0.55" : "#14100d/0.5", "#201a16/0"], "sun")}"/>`;
  });
  const pores = Array.from({ length: 900 }, () => {
    const [x, y, dx, dy] = [rnd(0, side), rnd(0, side), rnd(3, 9), rnd(-4, 4)].map(tenths);
    return `M${x} ${y} q${tenths((dx ?? 0) / 2)} ${tenths((dy ?? 0) + 2)} ${dx} ${dy}`;
  });
  const seam = `M0 0 H${side} M0 0 V${side}`;
  const end = side - 12;
  const thread = `M12 12 H${end} V${end} H12 Z`;
  const sewn = `<path d="${seam}" stroke="#0f0c0a" stroke-width="6"/><path d="${thread}" stroke="#2b231c" stroke-width="3.500" stroke-dasharray="12 9.690" stroke-linecap="round" fill="none"/>`;
  return `<rect width="${side}" height="${side}" fill="#201a16"/>${goingOn(`${stains.join("")}<path d="${pores.join(" ")}" stroke="#15110e" stroke-opacity=".7" stroke-width="2" fill="none"/>`)}${goingOn(sewn)}`;
}

/** Quilted cloth, as worn under armour. */
function cloth() {
  const half = side / 4;
  const pads = [0, 1, 2, 3].flatMap((row) =>
    [0, 1].map((column) => {
      const x = column * half * 2 + (row % 2 ? 0 : half);
      const y = row * half;
      return `<path d="M${x} ${y - half} L${x + half} ${y} L${x} ${y + half} L${x - half} ${y} Z" fill="${shade(["#24272f", "#1d2026", "#16181c"], "round")}"/>`;
    }),
  );
  const seams = [0, 1, 2, 3]
    .map(
      (i) =>
        `M${-side} ${i * half * 2 - side} l${side * 3} ${side * 3} M${-side} ${i * half * 2 + side} l${side * 3} ${-side * 3}`,
    )
    .join(" ");
  const threads = Array.from(
    { length: 64 },
    (_, i) => `M0 ${i * 8 + 4} H${side} M${i * 8 + 4} 0 V${side}`,
  ).join(" ");
  return `${goingOn(pads.join(""))}<path d="${threads}" stroke="#0e1014" stroke-opacity=".3" stroke-width="2"/><path d="${seams}" stroke="#0e1014" stroke-width="7" fill="none"/><path d="${seams}" stroke="#1e222a" stroke-width="3" stroke-dasharray="13 9.627" fill="none"/>`;
}

/** Planks with their grain and nails. */
function wood() {
  const rnd = chances("planks");
  const high = side / 4;
  const planks = [0, 1, 2, 3].map((row) => {
    const y = row * high;
    const tone = mix("#211a15", "#2a211a", rnd());
    const lines = Array.from({ length: 7 }, (_, i) => {
      const at = y + 12 + i * 17 + rnd(-4, 4);
      const bend = rnd(-9, 9);
      return `M0 ${tenths(at)} C${side / 3} ${tenths(at + bend)} ${(side * 2) / 3} ${tenths(at - bend)} ${side} ${tenths(at)}`;
    });
    const [knotX, joint] = [rnd(90, 420), rnd(40, 470)];
    const knot = [15, 9, 4]
      .map(
        (r) =>
          `<ellipse cx="${tenths(knotX)}" cy="${y + high / 2}" rx="${r * 1.7}" ry="${r}" fill="${tone}" stroke="#17120e" stroke-width="2.500"/>`,
      )
      .join("");
    const nails = [-14, 14]
      .flatMap((dx) =>
        [26, high - 26].map(
          (dy) => `<circle cx="${tenths(joint + dx)}" cy="${y + dy}" r="4" fill="#100d0b"/>`,
        ),
      )
      .join("");
    return `<rect y="${y}" width="${side}" height="${high}" fill="${shade([mix(tone, "#3a2e25", 0.3), tone, mix(tone, "#0f0c0a", 0.3)], "down")}"/><path d="${lines.join(" ")}" stroke="#17120e" stroke-width="2.500" fill="none"/>${knot}<path d="M${tenths(joint)} ${y} v${high}" stroke="#0e0b09" stroke-width="4"/>${nails}<path d="M0 ${y + 1.5} H${side}" stroke="#0e0b09" stroke-width="5"/>`;
  });
  return planks.join("");
}

/** Flagstones, trodden by all who ever fought there. */
function stone() {
  const rnd = chances("flagstones");
  /** @type {[top: number, high: number, cuts: [number, number, number]][]} */
  const rows = [
    [0, 118, [20, 196, 352]],
    [118, 142, [96, 262, 452]],
    [260, 120, [30, 170, 372]],
    [380, 132, [110, 300, 430]],
  ];
  const stones = rows.flatMap(([top, high, cuts]) =>
    cuts.map((left, i) => {
      const right = cuts[i + 1] ?? cuts[0] + side;
      const [x1, x2] = [left + 5, right - 5];
      const [y1, y2] = [top + 5, top + high - 5];
      const jut = () => tenths(rnd(-4, 4));
      const d = `M${x1 + 12} ${y1 + jut()} L${x2 - 14} ${y1 + jut()} Q${x2} ${y1} ${x2 + jut()} ${y1 + 14} L${x2 + jut()} ${y2 - 12} Q${x2} ${y2} ${x2 - 15} ${y2 + jut()} L${x1 + 14} ${y2 + jut()} Q${x1} ${y2} ${x1 + jut()} ${y2 - 13} L${x1 + jut()} ${y1 + 13} Q${x1} ${y1} ${x1 + 12} ${y1 + jut()} Z`;
      const tone = mix("#1c1e21", "#222427", rnd());
      const chips = Array.from({ length: 7 }, () => {
        const [x, y] = [rnd(x1 + 16, x2 - 16), rnd(y1 + 14, y2 - 14)].map(tenths);
        return `M${x} ${y} l${tenths(rnd(4, 12))} ${tenths(rnd(-5, 5))}`;
      });
      return `<path d="${d}" fill="${shade([mix(tone, "#303437", 0.2), tone, mix(tone, "#0e1012", 0.3)])}" stroke="#16181b" stroke-width="3" stroke-linejoin="round"/><path d="${chips.join(" ")}" stroke="#15171a" stroke-width="2.500" stroke-linecap="round"/>`;
    }),
  );
  const moss = Array.from({ length: 9 }, () => {
    const [x, y, r] = [rnd(0, side), rnd(0, side), rnd(30, 70)].map(tenths);
    return `<circle cx="${x}" cy="${y}" r="${r}" fill="${shade(["#20291b/0.5", "#20291b/0"], "sun")}"/>`;
  });
  return `<rect width="${side}" height="${side}" fill="#141618"/>${goingOn(stones.join("") + moss.join(""))}`;
}

/** @type {import("./gear.js").Pictures} */
export const grounds = {
  ground_leather: leather,
  ground_cloth: cloth,
  ground_wood: wood,
  ground_stone: stone,
};

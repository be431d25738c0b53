import { chances, piece, place, shade } from "../brush.js";
import { tonesOf } from "../materials.js";
import { fillOf } from "./tools.js";

const stem = (/** @type {string} */ green) =>
  piece(
    `<path d="M60 60 C66 84 60 104 66 124" stroke="${tonesOf(green).body}" stroke-width="8" fill="none" stroke-linecap="round"/><path d="M62 104 C38 104 22 92 18 74 C40 72 58 84 62 104 Z M64 96 C70 76 88 68 110 72 C106 92 88 104 64 96 Z" fill="${fillOf(green)}"/>`,
  );

/**
 * One flower with its leaves.
 * @param {string} colour
 * @param {{ petals?: number, heart?: string, wide?: number, long?: number, green?: string, pointed?: boolean }} look
 */
export function bloom(colour, look = {}) {
  const { petals = 6, heart = "gold", wide = 15, long = 36, green = "moss", pointed = false } = look;
  const one = pointed
    ? `<path d="M64 48 C${64 - wide * 1.5} 34 ${64 - wide} 16 64 ${48 - long * 1.15} C${64 + wide} 16 ${64 + wide * 1.5} 34 64 48 Z" fill="${fillOf(colour, "down")}"/>`
    : `<ellipse cx="64" cy="${48 - long / 2}" rx="${wide}" ry="${long / 2}" fill="${fillOf(colour, "down")}"/>`;
  const ring = Array.from(
    { length: petals },
    (_, i) =>
      `<g transform="rotate(${(360 / petals) * i} 64 48)" stroke="#15121c" stroke-opacity=".45" stroke-width="2">${one}</g>`,
  );
  return (
    stem(green) +
    piece(
      ring.join("") +
        `<circle cx="64" cy="48" r="${long * 0.3}" fill="${fillOf(heart, "round")}" stroke="#15121c" stroke-opacity=".4" stroke-width="2"/>`,
    )
  );
}

/** A spike of many small flowers. @param {string} colour @param {string} tip */
export function spike(colour, tip = colour, { wide = 26, green = "moss" } = {}) {
  const rnd = chances(colour + tip);
  const dots = [];
  for (let row = 0; row < 8; row += 1) {
    const reach = wide * (0.35 + row * 0.09);
    const across = 2 + Math.floor(row / 3);
    for (let i = 0; i <= across; i += 1) {
      const x = 64 + (i / across - 0.5) * 2 * reach + rnd(-2, 2);
      dots.push(
        `<ellipse cx="${x}" cy="${12 + row * 10}" rx="9" ry="7.500" fill="${fillOf(row < 3 ? tip : colour, "round")}" stroke="#15121c" stroke-opacity=".4" stroke-width="1.600"/>`,
      );
    }
  }
  return stem(green) + piece(dots.join(""));
}

/** A cluster of round flowers or berries on leaves. @param {string} colour @param {number} count */
export function cluster(colour, count = 7, { size = 17, leaves = "moss", crown = false } = {}) {
  const spots = [
    [64, 34],
    [40, 46],
    [88, 46],
    [52, 66],
    [78, 68],
    [34, 78],
    [96, 80],
    [62, 92],
    [84, 98],
    [42, 102],
  ];
  const balls = spots
    .slice(0, count)
    .map(
      ([x = 0, y = 0]) =>
        `<g stroke="#15121c" stroke-opacity=".7" stroke-width="2.500"><circle cx="${x}" cy="${y}" r="${size}" fill="${fillOf(colour, "round")}"/></g><circle cx="${x - size * 0.35}" cy="${y - size * 0.4}" r="${size * 0.22}" fill="#fff" opacity=".8"/>${crown ? `<path d="M${x + 2} ${y + 3} l3 -4 l3 4 l4 1 l-4 3 l-3 4 l-3 -4 l-4 -2 Z" fill="${tonesOf(colour).dark}"/>` : ""}`,
    )
    .join("");
  return (
    piece(
      `<path d="M64 40 C40 40 16 26 12 4 C40 2 62 16 64 40 Z M66 40 C70 14 92 2 118 8 C114 30 92 42 66 40 Z" fill="${fillOf(leaves)}"/><path d="M20 10 L60 36 M112 14 L70 36" stroke="${tonesOf(leaves).dark}" stroke-width="2.500"/>`,
    ) + piece(balls)
  );
}

/** One fruit made of many small drops. @param {string} colour */
export function bramble(colour) {
  const drops = [];
  for (const [row, many] of [4, 5, 5, 4, 3, 1].entries()) {
    for (let i = 0; i < many; i += 1) {
      const x = 64 + (i - (many - 1) / 2) * 19;
      drops.push(
        `<circle cx="${x}" cy="${42 + row * 14.5}" r="11.500" fill="${fillOf(colour, "round")}" stroke="#15121c" stroke-opacity=".55" stroke-width="2"/><circle cx="${x - 4}" cy="${38 + row * 14.5}" r="2.600" fill="#fff" opacity=".75"/>`,
      );
    }
  }
  return (
    piece(drops.join("")) +
    piece(
      `<path d="M64 38 C48 42 32 36 26 22 C42 22 52 24 58 28 C56 18 60 8 66 2 C74 10 74 20 70 28 C78 22 90 20 102 24 C96 36 80 42 64 38 Z" fill="${fillOf("moss")}"/>`,
    )
  );
}

/** A mushroom. @param {string} cap @param {{ stalk?: string, spots?: string, shape?: "dome" | "funnel" | "flat" }} look */
export function mushroom(cap, { stalk = "bone", spots = "", shape = "dome" } = {}) {
  const caps = {
    dome: "M6 66 C6 26 32 8 64 8 C96 8 122 26 122 66 C108 78 20 78 6 66 Z",
    flat: "M4 56 C16 24 40 16 64 16 C88 16 112 24 124 56 C112 74 16 74 4 56 Z",
    funnel:
      "M8 24 C20 40 38 34 52 42 C62 26 88 40 122 18 C118 46 94 56 82 82 L78 116 Q64 126 50 116 L48 82 C38 58 12 54 8 24 Z",
  };
  if (shape === "funnel") {
    return piece(
      `<path d="${caps.funnel}" fill="${fillOf(cap)}"/><path d="M52 44 C54 66 56 88 56 116 M66 40 C64 66 66 90 66 118 M84 42 C76 62 76 84 74 114 M30 40 C42 52 48 66 50 82 M104 34 C92 48 84 62 80 80" stroke="${tonesOf(cap).dark}" stroke-width="3" fill="none" opacity=".7"/>`,
    );
  }
  const dots = spots
    ? [
        [36, 40, 9],
        [64, 24, 10],
        [92, 40, 9],
        [52, 56, 6],
        [80, 58, 6],
        [20, 58, 5],
        [108, 58, 5],
      ]
        .map(([x, y, r]) => `<ellipse cx="${x}" cy="${y}" rx="${r}" ry="${(r ?? 0) * 0.8}" fill="${spots}"/>`)
        .join("")
    : "";
  return (
    piece(
      `<path d="M48 62 C50 84 44 96 40 112 Q64 126 88 112 C84 96 78 84 80 62 Z" fill="${fillOf(stalk, "across")}"/>`,
    ) + piece(`<path d="${caps[shape]}" fill="${fillOf(cap)}"/>${dots}`)
  );
}

/** A root with leaves. @param {string} root @param {{ face?: boolean, forked?: boolean, flower?: string }} look */
export function rootPlant(root, { face = false, forked = false, flower = "" } = {}) {
  const body = forked
    ? "M38 46 C30 70 44 80 40 96 C36 110 28 116 24 122 C42 122 54 108 60 94 C68 108 80 122 100 122 C92 112 84 104 84 92 C84 76 98 66 90 46 C78 36 50 36 38 46 Z"
    : "M34 52 C26 76 48 96 64 124 C80 96 102 76 94 52 C82 40 46 40 34 52 Z";
  const look = face
    ? '<circle cx="52" cy="62" r="4.500" fill="#15121c"/><circle cx="76" cy="62" r="4.500" fill="#15121c"/><ellipse cx="64" cy="77" rx="7" ry="9" fill="#4a1420"/>'
    : "";
  return (
    piece(
      `<path d="M64 48 C46 40 24 34 16 12 C36 10 52 18 62 34 C56 18 60 6 66 2 C74 10 76 22 68 34 C78 16 96 10 114 14 C104 36 84 42 64 48 Z" fill="${fillOf("moss")}"/>`,
    ) +
    piece(
      `<path d="${body}" fill="${fillOf(root)}"/><path d="M42 66 h12 M80 72 h10 M50 88 h10 M70 96 h8" stroke="${tonesOf(root).dark}" stroke-width="3" stroke-linecap="round"/>${look}`,
    ) +
    (flower
      ? place(
          piece(
            `${[0, 60, 120, 180, 240, 300]
              .map(
                (turn) =>
                  `<ellipse cx="64" cy="12" rx="7" ry="12" fill="${fillOf(flower, "down")}" transform="rotate(${turn} 64 24)"/>`,
              )
              .join("")}<circle cx="64" cy="24" r="6" fill="#ffd24a"/>`,
            { line: 2 },
          ),
          { y: -4, x: 2 },
        )
      : "")
  );
}

/** Tall marsh plants. */
export function cattails() {
  const one = (/** @type {number} */ x, /** @type {number} */ y) =>
    `<path d="M${x} ${y + 40} L${x + 2} 124" stroke="${tonesOf("moss").body}" stroke-width="5"/><path d="M${x} ${y - 12} L${x} ${y}" stroke="${tonesOf("wood").light}" stroke-width="4"/><rect x="${x - 8}" y="${y}" width="16" height="42" rx="8" fill="${fillOf("wood")}"/>`;
  return (
    piece(
      `<path d="M30 124 C34 84 18 60 6 44 C32 52 44 80 42 124 Z M88 124 C90 88 106 58 122 46 C116 74 104 92 100 124 Z M60 124 C60 80 74 48 84 30 C84 66 72 90 72 124 Z" fill="${shade([tonesOf("moss").light, tonesOf("moss").dark], "down")}"/>`,
    ) + piece(one(40, 30) + one(66, 16) + one(92, 38))
  );
}

/** A rose seen from above its stem. @param {string} colour */
export function rose(colour) {
  const { light, body, dark } = tonesOf(colour);
  const outer = [20, 92, 164, 236, 308].map(
    (turn) =>
      `<ellipse cx="64" cy="27" rx="23" ry="20" fill="${shade([light, body, dark])}" transform="rotate(${turn} 64 50)"/>`,
  );
  const inner = [0, 120, 240].map(
    (turn) =>
      `<ellipse cx="64" cy="38" rx="18" ry="15" fill="${shade([light, body, dark], "down")}" transform="rotate(${turn} 64 50)"/>`,
  );
  const lines = (/** @type {string[]} */ petals) =>
    `<g stroke="#15121c" stroke-opacity=".6" stroke-width="2.5">${petals.join("")}</g>`;
  return (
    stem("moss") +
    piece(
      `${lines(outer)}${lines(inner)}<path d="M64 40 C74 40 76 54 66 57 C56 59 52 48 60 46 C66 45 67 51 63 52" stroke="${light}" stroke-width="4" fill="none" stroke-linecap="round"/>`,
    )
  );
}

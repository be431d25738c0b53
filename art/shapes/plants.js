import { chances, piece, place, shade } from "../brush.js";
import { tonesOf } from "../materials.js";
import { fillOf } from "./tools.js";

const stem = (/** @type {string} */ green) =>
  piece(
    `<path d="M60 60 C66 84 60 104 65 120" stroke="${tonesOf(green).body}" stroke-width="8" fill="none" stroke-linecap="round"/><path d="M62 104 C38 104 22 92 18 74 C40 72 58 84 62 104 Z M64 96 C70 76 88 68 110 72 C106 92 88 104 64 96 Z" fill="${fillOf(green)}"/>`,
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

/** How many small flowers stand beside one another in each row of a spike. */
const rows = [1, 2, 2, 3, 3, 4, 4, 4];

/** A spike of many small flowers. @param {string} colour @param {string} tip */
export function spike(colour, tip) {
  const rnd = chances(colour + tip);
  const dots = rows.flatMap((many, row) =>
    Array.from({ length: many }, (_, i) => {
      const x = 64 + (many > 1 ? (i / (many - 1) - 0.5) * 52 * Math.min(1, 0.16 * row) : 0);
      return `<ellipse cx="${x + rnd(-2, 2)}" cy="${10 + row * 10.5}" rx="${7 + row * 0.45}" ry="${6.5 + row * 0.3}" fill="${fillOf(row < 3 ? tip : colour, "round")}" stroke="#15121c" stroke-opacity=".4" stroke-width="1.600"/>`;
    }),
  );
  return stem("moss") + piece(dots.join(""));
}

/** A cluster of berries on leaves. @param {string} colour @param {number} count */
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
      "M4 40 C2 22 26 24 38 14 C52 4 66 14 78 8 C94 4 98 18 110 20 C126 24 128 40 118 48 C108 56 98 50 88 60 C76 68 62 58 50 64 C36 68 32 54 20 54 C12 54 6 48 4 40 Z",
  };
  if (shape === "funnel") {
    const { dark } = tonesOf(cap);
    return (
      piece(
        `<path d="M10 46 C30 64 46 84 48 116 Q64 128 80 116 C82 84 98 64 118 46 Z" fill="${fillOf(cap)}"/><path d="M26 58 C44 74 54 94 56 118 M46 62 C56 78 62 98 63 120 M82 62 C74 78 70 98 71 120 M102 58 C86 74 78 94 76 116" stroke="${dark}" stroke-width="3.500" fill="none" opacity=".75"/>`,
      ) +
      piece(
        `<path d="${caps.funnel}" fill="${fillOf(cap)}"/><path d="M28 38 C36 24 52 26 64 24 C80 22 94 26 100 36 C92 48 78 44 64 48 C50 50 36 48 28 38 Z" fill="${dark}" opacity=".7"/>`,
      )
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
          { y: 2, x: 2 },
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

/** Many small blossoms on leaves. @param {string} colour @param {{ petals?: number, size?: number, spots?: string[] }} look */
export function blossoms(colour, look = {}) {
  const { petals = 5, size = 1, spots = ["64 26", "34 44", "94 44", "46 76", "82 76", "64 52"] } = look;
  const petal = `<ellipse cx="0" cy="-12" rx="10" ry="12" fill="${fillOf(colour, "down")}" stroke="#15121c" stroke-opacity=".5" stroke-width="1.800"/>`;
  const one = Array.from(
    { length: petals },
    (_, i) => `<g transform="rotate(${(360 / petals) * i})">${petal}</g>`,
  );
  return (
    piece(
      `<path d="M64 84 C40 84 12 74 4 48 C36 44 62 62 64 84 Z M64 84 C88 84 116 74 124 48 C92 44 66 62 64 84 Z M64 78 C44 98 48 116 62 126 C80 116 84 98 64 78 Z" fill="${fillOf("moss")}"/>`,
    ) +
    piece(
      spots
        .map(
          (at) =>
            `<g transform="translate(${at}) scale(${size})">${one.join("")}<circle r="5" fill="#ffe08a"/></g>`,
        )
        .join(""),
    )
  );
}

/** Ragged leaves that are as bright as petals. @param {string} colour @param {string} tip */
export function paintbrush(colour, tip) {
  const leaf = `<path d="M0 0 C-16 -16 -13 -38 0 -54 C13 -38 16 -16 0 0 Z" fill="${shade([tip, `${tip}@18`, `${colour}@42`, tonesOf(colour).dark], "down")}" stroke="#15121c" stroke-opacity=".5" stroke-width="2"/>`;
  /** @type {[number, number[]][]} how high each row of leaves stands, and how they lean */
  const rows = [
    [56, [-24, 24, 0]],
    [72, [-46, 46, -16, 16]],
    [90, [-68, 68, -36, 36, 0]],
  ];
  return (
    stem("moss") +
    piece(
      rows
        .flatMap(([y, turns]) =>
          turns.map((turn) => `<g transform="translate(64 ${y}) rotate(${turn})">${leaf}</g>`),
        )
        .join(""),
    )
  );
}

/** Broad fronds that stand in the water. @param {string} front @param {string} back */
export function fronds(front, back) {
  const frond = (/** @type {string} */ d, /** @type {string} */ colour) =>
    `<path d="${d}" fill="${fillOf(colour, "across")}"/>`;
  return (
    piece(
      frond(
        "M24 122 C10 100 30 88 20 66 C12 48 24 34 28 18 C44 34 38 52 42 66 C48 86 32 100 46 122 Z",
        back,
      ) +
        frond(
          "M84 122 C98 104 84 92 92 74 C100 56 92 46 106 28 C122 46 112 62 112 78 C112 98 100 106 108 122 Z",
          back,
        ),
    ) +
    piece(
      `${frond("M50 124 C34 98 62 84 48 58 C38 38 54 20 62 4 C82 22 70 42 78 60 C88 84 66 100 82 124 Z", front)}<path d="M66 120 C52 96 76 84 64 58 C56 40 62 28 63 16" stroke="${tonesOf(front).dark}" stroke-width="4" fill="none"/>`,
    )
  );
}

/** A cushion of moss with its spores on stalks. @param {string} colour */
export function cushion(colour) {
  const { light, dark } = tonesOf(colour);
  const stalk = (/** @type {[number, number, number]} */ [x, y, lean]) =>
    `<path d="M${x} ${y} q${lean} -18 ${lean * 1.4} -36" stroke="${dark}" stroke-width="5" fill="none"/><ellipse cx="${x + lean * 1.4}" cy="${y - 40}" rx="6.500" ry="9" fill="#ffd84a"/>`;
  const tuft = (/** @type {string} */ at) =>
    `<path transform="translate(${at})" d="M-4 0 H-20 M-4 0 L-18 -8 M-3 0 L-14 -14 M-2 0 L-8 -19 M0 0 V-20 M2 0 L8 -19 M3 0 L14 -14 M4 0 L18 -8 M4 0 H20"/>`;
  return (
    piece([stalk([34, 68, -5]), stalk([62, 52, 2]), stalk([94, 68, 6])].join("")) +
    piece(
      `<path d="M4 106 C0 82 16 64 36 66 C42 46 84 44 92 64 C112 62 128 82 124 106 C110 120 18 120 4 106 Z" fill="${fillOf(colour)}"/><g stroke="${light}" stroke-width="3.500" stroke-linecap="round" opacity=".85">${["32 96", "66 84", "98 96"].map(tuft).join("")}</g>`,
    )
  );
}

/** A nut in its green husk. */
export const hazelnut = () =>
  piece(
    `<path d="M64 44 C30 44 8 24 12 6 C28 14 36 12 46 4 C52 14 58 16 64 12 C72 16 78 12 84 4 C94 14 104 14 116 8 C118 26 98 44 64 44 Z" fill="${fillOf("moss")}"/>`,
  ) +
  piece(
    `<path d="M64 28 C98 28 112 50 110 72 C106 98 84 114 64 124 C44 114 22 98 18 72 C16 50 30 28 64 28 Z" fill="${fillOf("#b8743a")}"/><path d="M18 66 C22 40 40 28 64 28 C88 28 106 40 110 66 C98 52 84 58 76 50 C68 60 58 58 52 50 C42 58 30 54 18 66 Z" fill="#ecc890"/><path d="M44 66 C42 84 50 100 58 110 M84 66 C86 84 80 100 72 110" stroke="#7a4420" stroke-width="4" fill="none" opacity=".7"/>`,
  );

/** A truffle, cut open. */
export function truffle() {
  const warts = [
    [38, 40],
    [62, 26],
    [24, 66],
    [88, 34],
    [34, 92],
    [50, 62],
  ].map(([x, y]) => `<circle cx="${x}" cy="${y}" r="10"/>`);
  return (
    piece(
      `<path d="M26 34 C36 10 70 4 88 18 C112 20 124 44 118 64 C124 92 100 118 74 116 C50 126 14 112 12 84 C2 66 10 42 26 34 Z" fill="${fillOf("#5f4638")}"/><g fill="${shade(["#8a6a54", "#3f2c24"], "round")}" stroke="#2a1c18" stroke-width="2">${warts.join("")}</g>`,
    ) +
    piece(
      '<path d="M66 60 C82 46 112 52 114 74 C116 96 96 112 78 108 C60 104 54 74 66 60 Z" fill="#e8c8a0"/><path d="M70 66 C80 74 78 84 70 92 M84 58 C84 74 96 76 92 104 M104 62 C96 70 108 80 108 88" stroke="#8a5a3a" stroke-width="5" fill="none" stroke-linecap="round"/>',
      { line: 2 },
    )
  );
}

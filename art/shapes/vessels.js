import { mix, piece, place, shade } from "../brush.js";
import { tonesOf } from "../materials.js";
import { glint } from "./goods.js";
import { small } from "./papers.js";
import { growth } from "./stamps.js";
import { face, fillOf } from "./tools.js";

/** @type {Record<string, { glass: string, low: number, neck: [number, number, number] }>} */
const flasks = {
  vial: { glass: "M48 30 L80 30 L80 100 Q80 120 64 120 Q48 120 48 100 Z", low: 62, neck: [48, 22, 32] },
  round: {
    glass:
      "M52 24 L76 24 L76 44 C100 50 112 68 110 86 C108 108 88 120 64 120 C40 120 20 108 18 86 C16 68 28 50 52 44 Z",
    low: 70,
    neck: [48, 18, 32],
  },
  cone: {
    glass: "M52 22 L76 22 L76 50 L112 102 Q116 120 100 120 L28 120 Q12 120 16 102 L52 50 Z",
    low: 74,
    neck: [47, 16, 34],
  },
  heart: {
    glass:
      "M54 24 L74 24 L74 40 C96 30 118 44 114 72 C110 98 84 112 64 122 C44 112 18 98 14 72 C10 44 32 30 54 40 Z",
    low: 58,
    neck: [49, 18, 30],
  },
  square: {
    glass: "M50 24 L78 24 L78 42 L104 50 L104 112 Q104 120 96 120 L32 120 Q24 120 24 112 L24 50 L50 42 Z",
    low: 66,
    neck: [46, 18, 36],
  },
  tall: {
    glass:
      "M54 22 L74 22 L76 54 C92 66 98 84 94 104 C92 118 80 122 64 122 C48 122 36 118 34 104 C30 84 36 66 52 54 Z",
    low: 76,
    neck: [49, 16, 30],
  },
  flat: {
    glass:
      "M54 24 L74 24 L74 58 C104 58 122 76 122 94 C122 112 104 120 64 120 C24 120 6 112 6 94 C6 76 24 58 54 58 Z",
    low: 84,
    neck: [49, 18, 30],
  },
  pot: {
    glass:
      "M46 30 L82 30 L82 42 C106 48 114 66 112 84 L106 120 L86 120 L84 112 L44 112 L42 120 L22 120 L16 84 C14 66 22 48 46 42 Z",
    low: 66,
    neck: [38, 22, 52],
  },
  gourd: {
    glass:
      "M56 20 L72 20 L72 28 C90 34 92 56 78 64 C104 70 112 88 106 104 C102 116 90 121 64 121 C38 121 26 116 22 104 C16 88 24 70 50 64 C36 56 38 34 56 28 Z",
    low: 46,
    neck: [50, 14, 28],
  },
  trunk: {
    glass: "M52 24 L76 24 L76 38 L90 46 L90 120 L38 120 L38 46 L52 38 Z",
    low: 60,
    neck: [47, 18, 34],
  },
  hexagon: {
    glass: "M54 24 L74 24 L74 42 L112 62 L112 102 L64 124 L16 102 L16 62 L54 42 Z",
    low: 68,
    neck: [49, 18, 30],
  },
  crystal: {
    glass: "M54 24 L74 24 L74 40 L116 66 L64 124 L12 66 L54 40 Z",
    low: 60,
    neck: [49, 18, 30],
  },
  crucible: {
    glass: "M52 24 L76 24 L76 40 L120 40 L100 84 L88 92 L98 120 L30 120 L40 92 L28 84 L8 40 L52 40 Z",
    low: 56,
    neck: [47, 16, 34],
  },
  crate: {
    glass: "M54 24 L74 24 L74 48 L118 48 L118 120 L10 120 L10 48 L54 48 Z",
    low: 70,
    neck: [49, 18, 30],
  },
  hoop: {
    glass:
      "M54 22 L74 22 L74 32 C100 36 114 54 114 76 C114 102 92 122 64 122 C36 122 14 102 14 76 C14 54 28 36 54 32 Z M64 58 A18 18 0 1 0 64.100 58 Z",
    low: 60,
    neck: [49, 16, 30],
  },
};

const slim = ["vial", "trunk"];

/**
 * A potion.
 * @param {keyof typeof flasks | string} kind
 * @param {string} liquid
 * @param {{ mark?: string, stopper?: string, band?: string, stars?: boolean }} look
 */
export function flask(kind, liquid, { mark = "", stopper = "wood", band = "", stars = false } = {}) {
  const { glass, low, neck } = flasks[kind] ?? /** @type {typeof flasks[string]} */ (flasks.round);
  const { light, body, dark } = tonesOf(liquid);
  const [x, y, w] = neck;
  const collar = band
    ? `<path d="M${x} ${y + 14} h${w} v9 h${-w} Z" fill="${fillOf(band)}" stroke="#15121c" stroke-width="2.500"/>`
    : "";
  return (
    piece(
      `<path d="M${x + 6} ${y - 12} L${x + w - 6} ${y - 12} L${x + w - 4} ${y + 6} L${x + 4} ${y + 6} Z" fill="${fillOf(stopper)}"/>`,
      { line: 2.5 },
    ) +
    piece(
      `<clipPath id="in${kind}"><path clip-rule="evenodd" d="${glass}"/></clipPath><path fill-rule="evenodd" d="${glass}" fill="${shade(["#e8f6ff/0.75", "#9db8c8/0.55", "#6a8498/0.7"])}"/><g clip-path="url(#in${kind})"><path d="M0 ${low} Q32 ${low - 9} 64 ${low} T128 ${low} L128 128 L0 128 Z" fill="${shade([light, `${body}@35`, dark])}"/><path d="M0 ${low} Q32 ${low - 9} 64 ${low} T128 ${low} L128 ${low + 5} Q96 ${low + 14} 64 ${low + 5} T0 ${low + 5} Z" fill="${mix(light, "#ffffff", 0.35)}"/><g fill="#fff" opacity=".55"><circle cx="50" cy="${low + 26}" r="4"/><circle cx="76" cy="${low + 16}" r="3"/><circle cx="70" cy="${low + 36}" r="5"/><circle cx="58" cy="${low + 14}" r="2.500"/></g></g><path d="M${x} ${y} h${w} v10 h${-w} Z" fill="${shade(["#ffffff", "#b9cfdc"])}"/>${collar}${mark}`,
    ) +
    `<path clip-path="url(#in${kind})" d="M${slim.includes(kind) ? 54 : 34} ${low + 6} Q${slim.includes(kind) ? 52 : 28} ${low + 20} ${slim.includes(kind) ? 55 : 36} ${low + 32}" stroke="#fff" stroke-width="5" stroke-linecap="round" fill="none" opacity=".75"/>` +
    (stars ? glint(100, 24, 12, light) + glint(18, 40, 7, light) : "")
  );
}

/** A cup of something hot. @param {string} drink @param {string} cup */
export function cup(drink, cup = "#f2ead8", mark = "") {
  return (
    piece(
      `<path fill-rule="evenodd" d="M92 62 C122 54 124 100 90 98 L92 88 C108 90 108 66 92 72 Z" fill="${fillOf(cup)}"/>`,
    ) +
    piece(
      `<path d="M18 50 L98 50 C100 90 88 112 58 112 C28 112 16 90 18 50 Z" fill="${fillOf(cup)}"/><ellipse cx="58" cy="50" rx="40" ry="11" fill="${tonesOf(cup).light}"/><ellipse cx="58" cy="51" rx="33" ry="8" fill="${tonesOf(drink).body}"/><path d="M22 78 C40 88 76 88 94 78 L92 88 C74 97 42 97 24 88 Z" fill="${tonesOf(drink).body}"/>`,
    ) +
    mark +
    `<path d="M42 36 C34 26 50 20 42 8 M60 34 C52 24 68 18 60 4 M78 36 C70 26 86 20 78 10" stroke="#fff" stroke-opacity=".55" stroke-width="5" stroke-linecap="round" fill="none"/>`
  );
}

/** A bag whose size tells how much it holds. @param {string} cloth @param {number} size */
export function bag(cloth, size, { straps = false, patch = "" } = {}) {
  const { light, dark } = tonesOf(cloth);
  const buckles = straps
    ? `<path d="M36 62 L46 62 L46 118 L36 118 Z M82 62 L92 62 L92 118 L82 118 Z" fill="${dark}"/><path d="M33 84 h16 v12 h-16 Z M79 84 h16 v12 h-16 Z" fill="${fillOf("gold")}" stroke="#15121c" stroke-width="2"/>`
    : "";
  return place(
    piece(
      `<path d="M46 30 C30 46 8 62 10 92 C12 116 34 122 64 122 C94 122 116 116 118 92 C120 62 98 46 82 30 Z" fill="${fillOf(cloth)}"/>${face("M84 60 C104 70 112 84 106 110 C98 120 82 122 64 122 C92 112 96 84 84 60 Z", -0.25)}${buckles}${patch}`,
    ) +
      piece(`<path d="M42 8 C52 16 58 4 64 12 C70 4 78 16 88 8 L80 30 L48 30 Z" fill="${fillOf(cloth)}"/>`) +
      piece(`<path d="M44 26 L84 26 L86 36 L42 36 Z" fill="${fillOf("gold")}"/>`, { line: 2 }) +
      `<path d="M34 62 C24 74 24 88 28 98" stroke="${light}" stroke-opacity=".6" stroke-width="6" stroke-linecap="round" fill="none"/>`,
    { scale: size, y: (1 - size) * 40 },
  );
}

/**
 * A wooden box; the mark on its front says what it holds.
 * @param {string} wood
 * @param {{ mark?: string, metal?: string, tall?: boolean }} look
 */
export function box(wood, { mark = "", metal = "iron", tall = false } = {}) {
  const { dark } = tonesOf(wood);
  const top = tall ? 24 : 42;
  return (
    piece(
      `<path d="M10 ${top} L100 ${top} L100 118 L10 118 Z" fill="${fillOf(wood)}"/><path d="M100 ${top} L120 ${top - 14} L120 100 L100 118 Z" fill="${dark}"/><path d="M10 ${top} L30 ${top - 16} L120 ${top - 16} L100 ${top} Z" fill="${tonesOf(wood).light}"/><path d="M10 ${top + 26} L100 ${top + 26} M10 ${top + 51} L100 ${top + 51}" stroke="#0d0a18" stroke-opacity=".35" stroke-width="3"/>`,
    ) +
    piece(
      `<path d="M7 ${top - 2} h16 v12 h-16 Z M87 ${top - 2} h16 v12 h-16 Z M7 108 h16 v12 h-16 Z M87 108 h16 v12 h-16 Z" fill="${fillOf(metal)}"/>`,
      { line: 1.8 },
    ) +
    `<g transform="translate(${55 - 34} ${(top + 118) / 2 - 34}) scale(.53)">${mark}</g>`
  );
}

/** A wardrobe. @param {string} wood @param {string} mark */
export function wardrobe(wood, mark = "") {
  return `${piece(
    `<path d="M18 12 Q64 -4 110 12 L110 112 L18 112 Z" fill="${fillOf(wood)}"/><path d="M28 20 L61 20 L61 104 L28 104 Z M67 20 L100 20 L100 104 L67 104 Z" fill="${tonesOf(wood).dark}" opacity=".5"/><path d="M18 112 L30 112 L28 124 L20 124 Z M98 112 L110 112 L108 124 L100 124 Z" fill="${tonesOf(wood).dark}"/><circle cx="57" cy="64" r="4" fill="${tonesOf("gold").body}"/><circle cx="71" cy="64" r="4" fill="${tonesOf("gold").body}"/>`,
  )}<g transform="translate(38 34) scale(.41)">${mark}</g>`;
}

/**
 * A treasure chest.
 * @param {string} wood
 * @param {string} metal
 * @param {{ mark?: string, gem?: string }} look
 */
export function chest(wood, metal = "gold", { mark = "", gem = "" } = {}) {
  const lock = gem
    ? `<circle cx="64" cy="70" r="11" fill="${fillOf(gem, "round")}" stroke="#15121c" stroke-width="3"/>`
    : `<path d="M52 58 h24 v22 q-12 10 -24 0 Z" fill="${fillOf(metal)}" stroke="#15121c" stroke-width="3"/><path d="M61 64 h6 l2 12 h-10 Z" fill="#15121c"/>`;
  return (
    piece(
      `<path d="M8 62 C8 26 24 14 40 14 L88 14 C104 14 120 26 120 62 Z" fill="${fillOf(wood)}"/><path d="M10 46 L118 46 M18 30 L110 30" stroke="#0d0a18" stroke-opacity=".35" stroke-width="3"/>`,
    ) +
    piece(
      `<path d="M8 62 L120 62 L116 116 L12 116 Z" fill="${fillOf(wood)}"/><path d="M10 82 L118 82 M12 100 L116 100" stroke="#0d0a18" stroke-opacity=".35" stroke-width="3"/>`,
    ) +
    piece(
      `<path d="M24 62 C24 30 32 16 42 14 L32 13 C18 18 8 34 8 62 L12 116 L26 116 Z M104 62 C104 30 96 16 86 14 L96 13 C110 18 120 34 120 62 L116 116 L102 116 Z M8 58 L120 58 L120 68 L8 68 Z" fill="${fillOf(metal)}"/>`,
      { line: 2 },
    ) +
    piece(lock, { line: 1 }) +
    mark
  );
}

/** A woven basket. @param {string} straw */
export function basket(straw, size = 1, fruit = "") {
  const { dark, light } = tonesOf(straw);
  const rows = [72, 86, 100].map((y, row) =>
    Array.from(
      { length: 7 },
      (_, i) => `<path d="M${16 + i * 14 + (row % 2) * 7} ${y} h9 v9 h-9 Z" fill="${light}" opacity=".55"/>`,
    ).join(""),
  );
  return place(
    piece(
      `<path d="M20 62 C20 -6 108 -6 108 62" stroke="${tonesOf(straw).body}" stroke-width="10" fill="none"/>`,
    ) +
      fruit +
      piece(
        `<clipPath id="weave"><path d="M12 62 L116 62 L104 118 L24 118 Z"/></clipPath><path d="M12 62 L116 62 L104 118 L24 118 Z" fill="${fillOf(straw)}"/><g clip-path="url(#weave)">${rows.join("")}</g><path d="M14 81 L114 81 M18 95 L110 95 M20 109 L108 109" stroke="${dark}" stroke-width="3" opacity=".7"/>`,
      ) +
      piece(`<path d="M7 56 L121 56 L118 69 L10 69 Z" fill="${fillOf(straw)}"/>`, { line: 2 }) +
      growth(straw, 64, 90, 56),
    { scale: size, y: (1 - size) * 40 },
  );
}

/** A dugout canoe. @param {string} wood */
export function dugout(wood) {
  const { light, body, dark } = tonesOf(wood);
  return (
    place(
      piece(
        `<path d="M2 46 C30 62 98 62 126 46 C120 88 96 98 64 98 C32 98 8 88 2 46 Z" fill="${shade([light, body, dark], "down")}"/><path d="M8 52 C32 66 96 66 120 52 C112 68 92 74 64 74 C36 74 16 68 8 52 Z" fill="${dark}"/><path d="M38 62 L42 73 L52 74 L49 64 Z M78 64 L76 74 L86 73 L90 62 Z" fill="${light}"/><path d="M14 78 C36 90 92 90 114 78" stroke="${dark}" stroke-width="3" fill="none"/>`,
      ),
      { turn: -14, scale: 0.97 },
    ) +
    piece(
      '<path d="M6 108 C20 98 32 116 46 106 S76 98 90 108 S114 100 124 106 L124 116 C110 110 100 124 86 116 S58 108 44 116 S18 110 6 118 Z" fill="#5cc0ff"/>',
      { line: 2 },
    )
  );
}

/** A candle. @param {string} wax */
export function candle(wax, lit = false, holder = "gold") {
  const fire = lit
    ? `<circle cx="64" cy="26" r="44" fill="${shade(["#ffd25a/0.65", "#ffb03a/0"], "sun")}"/>${piece(`<path d="M64 2 C80 20 78 34 72 40 C68 44 60 44 56 40 C50 34 52 20 64 2 Z" fill="${shade(["#fffbd0", "#ffb02a", "#f06a1c"], "down")}"/>`, { line: 2 })}`
    : '<path d="M64 44 C62 34 68 30 64 22" stroke="#15121c" stroke-width="5" fill="none" stroke-linecap="round"/>';
  return (
    piece(
      `<path fill-rule="evenodd" d="M20 96 L108 96 Q112 118 64 120 Q16 118 20 96 Z" fill="${fillOf(holder)}"/>`,
    ) +
    piece(
      `<path d="M46 44 C52 50 76 50 82 44 L84 100 Q64 108 44 100 Z" fill="${fillOf(wax)}"/><path d="M46 46 L48 72 Q52 78 55 70 L57 50 Z" fill="${tonesOf(wax).light}"/>`,
    ) +
    fire
  );
}

/** A clay jug that shows what is in it. @param {string} liquid */
export function jug(liquid) {
  const { light, body, dark } = tonesOf(liquid);
  return (
    piece(
      `<path fill-rule="evenodd" d="M88 34 C124 34 122 86 96 88 L94 76 C108 72 108 48 88 48 Z" fill="${fillOf("#b8623a")}"/>`,
    ) +
    piece(
      `<path d="M44 10 h40 v14 l-6 10 C100 48 108 72 102 94 C98 112 88 122 64 122 C40 122 30 112 26 94 C20 72 28 48 50 34 l-6 -10 Z" fill="${fillOf("#c9703f")}"/><path d="M44 10 h40 v10 h-40 Z" fill="${fillOf("#8a4526")}"/>`,
    ) +
    piece(
      `<path d="M64 46 C78 66 86 74 86 86 C86 100 76 108 64 108 C52 108 42 100 42 86 C42 74 50 66 64 46 Z" fill="${shade([light, body, dark], "round")}"/>`,
      { line: 2 },
    )
  );
}

/** A bag with a flap that is worn over the shoulder. @param {string} leather */
export const satchel = (leather) =>
  piece(
    `<path d="M18 66 C4 11 34 11 64 11 C94 11 124 11 110 66" stroke="${fillOf("#a8683a")}" stroke-width="11" fill="none"/>`,
  ) +
  piece(
    `<path d="M12 52 L116 52 L112 110 Q110 120 98 120 L30 120 Q18 120 16 110 Z" fill="${fillOf(leather)}"/>`,
  ) +
  piece(
    `<path d="M8 44 L120 44 L116 82 Q114 92 104 92 L24 92 Q14 92 12 82 Z" fill="${fillOf("#a8683a")}"/>`,
  ) +
  piece(
    `<path d="M30 44 h14 v58 h-14 Z M84 44 h14 v58 h-14 Z" fill="${fillOf("wood")}"/><path d="M27 78 h20 v16 h-20 Z M81 78 h20 v16 h-20 Z" fill="${fillOf("gold")}"/>`,
    { line: 2 },
  );

/** A wooden pail. @param {string} liquid */
export const pail = (liquid) =>
  piece(`<path d="M16 46 C18 -5 110 -5 112 46" stroke="${fillOf("iron")}" stroke-width="8" fill="none"/>`) +
  piece(
    `<path d="M10 42 H118 L104 116 Q64 126 24 116 Z" fill="${fillOf("wood")}"/><path d="M38 46 L44 120 M64 48 V122 M90 46 L84 120" stroke="#0d0a18" stroke-opacity=".4" stroke-width="4"/><path d="M15 66 Q64 78 113 66 L111 78 Q64 90 17 78 Z M20 96 Q64 108 108 96 L106 107 Q64 119 22 107 Z" fill="${fillOf("iron")}"/>`,
  ) +
  piece(
    `<ellipse cx="64" cy="42" rx="55" ry="15" fill="${tonesOf("wood").light}"/><ellipse cx="64" cy="43" rx="46" ry="10" fill="${tonesOf(liquid).body}"/><path d="M88 46 h14 v26 a7 7 0 0 1 -14 0 Z" fill="${fillOf(liquid)}"/>`,
    { line: 2 },
  );

/** A glass with holes in its lid. @param {string} spice @param {string} mark */
export const shaker = (spice, mark) =>
  piece(
    `<path d="M34 40 H94 L106 112 Q106 122 96 122 H32 Q22 122 22 112 Z" fill="${fillOf(spice)}"/>${small(mark, 64, 82, 58)}`,
  ) +
  piece(
    `<path d="M30 44 C26 4 102 4 98 44 Z" fill="${fillOf("steel")}"/><g fill="#15121c"><circle cx="50" cy="28" r="5"/><circle cx="64" cy="22" r="5"/><circle cx="78" cy="28" r="5"/></g>`,
  );

import { chances, mix, piece, place, shade } from "../brush.js";
import { tonesOf } from "../materials.js";
import { growth, stamp } from "./stamps.js";
import { face, fillOf } from "./tools.js";

/** A four-pointed glint. @param {number} x @param {number} y @param {number} size */
export function glint(x, y, size, colour = "#fff") {
  const s = size;
  const w = s * 0.22;
  return `<path d="M${x} ${y - s} L${x + w} ${y - w} L${x + s} ${y} L${x + w} ${y + w} L${x} ${y + s} L${x - w} ${y + w} L${x - s} ${y} L${x - w} ${y - w} Z" fill="${colour}"/>`;
}

/** A bar of metal. @param {string} metal */
export function ingot(metal) {
  const { light, body, dark } = tonesOf(metal);
  const one = piece(
    `<path d="M24 56 L88 34 L114 50 L52 74 Z" fill="${shade([light, mix(light, body, 0.6)])}"/><path d="M52 74 L114 50 L124 76 L58 104 Z" fill="${shade([body, mix(body, dark, 0.6)])}"/><path d="M24 56 L52 74 L58 104 L12 82 Z" fill="${shade([mix(body, dark, 0.5), dark])}"/><path d="M38 56 L87 40 L100 48 L53 65 Z" fill="#fff" opacity=".25"/>${stamp(metal, 89, 76, 30, "matrix(.93 -.36 .12 .9 0 0)")}`,
  );
  return place(one, { y: -5, scale: 1.02 }) + glint(34, 34, 9, light);
}

/** A nugget with its lit and its dark side. @param {string} metal @param {number} x @param {number} y @param {number} size */
function nugget(metal, x, y, size, d = "M0 -14 L14 -6 L12 10 L-2 15 L-14 6 L-10 -8 Z", turn = 0) {
  const { light, body, dark } = tonesOf(metal);
  return place(
    `<path d="${d}" fill="${shade([light, `${body}@50`, dark])}" stroke="#15121c" stroke-width="${3 / size}" stroke-linejoin="round"/><path d="M-6 -4 L3 -7" stroke="#fff" stroke-opacity=".7" stroke-width="3" stroke-linecap="round"/>`,
    { x, y, scale: size, turn, about: [0, 0] },
  );
}

const spike = "M0 -24 L8 -10 L8 16 L-8 16 L-8 -10 Z";
const cube = "M-13 -13 H13 V13 H-13 Z";
const column = "M0 -15 L14 -7 L14 8 L0 15 L-14 8 L-14 -7 Z";

/** A vein that runs through the rock. @param {string} metal @param {string} d @param {number} width */
const vein = (metal, d, width) =>
  `<path d="${d}" stroke="#15121c" stroke-width="${width + 6}" fill="none" stroke-linejoin="round" stroke-linecap="round"/><path d="${d}" stroke="${shade([tonesOf(metal).light, tonesOf(metal).body])}" stroke-width="${width}" fill="none" stroke-linejoin="round" stroke-linecap="round"/>`;

/** How each metal lies in its rock. @type {Record<string, () => string>} */
const lodes = {
  copper: () =>
    nugget("copper", 48, 52, 1.35) +
    nugget("copper", 88, 44, 1) +
    nugget("copper", 78, 88, 1.45) +
    nugget("copper", 36, 92, 0.85),
  iron: () =>
    vein("iron", "M24 56 L102 42", 10) +
    vein("iron", "M22 80 L108 66", 10) +
    vein("iron", "M44 103 L100 93", 10),
  silver: () => vein("silver", "M30 34 L52 58 L44 84 L58 108 M52 58 L82 52 L102 30 M82 52 L92 80 L112 88", 7),
  azurite: () =>
    nugget("azurite", 42, 70, 1.3, spike, -38) +
    nugget("azurite", 88, 70, 1.3, spike, 38) +
    nugget("azurite", 65, 62, 1.75, spike),
  gold: () => vein("gold", "M24 48 L54 40 L60 70 L92 66 L104 98", 17),
  basalt: () =>
    [
      [50, 42],
      [82, 42],
      [34, 70],
      [66, 70],
      [98, 70],
      [50, 98],
      [82, 98],
    ]
      .map(([x = 0, y = 0]) => nugget("basalt", x, y, 1.12, column))
      .join(""),
  klynite: () => nugget("klynite", 48, 56, 1.75, cube, 45) + nugget("klynite", 88, 86, 1.3, cube, 45),
};

/** A lump of rock with its metal showing. @param {string} metal */
export function ore(metal) {
  return (
    piece(
      `<path d="M34 22 L74 8 L108 32 L122 76 L98 112 L44 118 L8 92 L12 50 Z" fill="${shade(["#a39bab", "#6d6678", "#3b3645"])}"/>${face("M34 22 L74 8 L66 40 L30 54 L12 50 Z", 0.2)}${face("M108 32 L122 76 L98 112 L86 70 Z", -0.3)}${face("M44 118 L8 92 L40 84 Z", -0.2)}${lodes[metal]?.() ?? ""}`,
    ) + glint(42, 34, 8)
  );
}

const cuts = {
  oval: (/** @type {string[]} */ [light, body, dark]) =>
    `<ellipse cx="64" cy="66" rx="48" ry="40" fill="${shade([light ?? "", body ?? "", dark ?? ""], "round")}"/><ellipse cx="48" cy="48" rx="16" ry="9" fill="#fff" opacity=".7" transform="rotate(-25 48 48)"/><path d="M30 78 C44 70 60 86 76 76 S100 66 108 74" stroke="${dark}" stroke-width="3" fill="none" opacity=".6"/>`,
  long: (/** @type {string[]} */ [light, body, dark]) =>
    `<path d="M64 4 C92 26 104 46 104 64 C104 82 92 102 64 124 C36 102 24 82 24 64 C24 46 36 26 64 4 Z" fill="${shade([light ?? "", body ?? "", dark ?? ""], "round")}"/><path d="M64 30 C76 48 84 60 78 76 C74 88 54 88 50 76 C46 62 58 54 64 30 Z" fill="#ffe27a" opacity=".85"/>`,
  brilliant: (/** @type {string[]} */ [light, body, dark]) =>
    `<path d="M36 20 L92 20 L118 50 L64 116 L10 50 Z" fill="${body}"/><path d="M36 20 L92 20 L80 50 L48 50 Z" fill="${light}"/><path d="M36 20 L10 50 L48 50 Z" fill="${light}" opacity=".6"/><path d="M80 50 L118 50 L64 116 Z" fill="${dark}"/><path d="M48 50 L80 50 L64 116 Z" fill="${body}"/><path d="M92 20 L118 50 L80 50 Z" fill="${dark}" opacity=".5"/>`,
  step: (/** @type {string[]} */ [light, body, dark]) =>
    `<path d="M40 10 L88 10 L108 32 L108 96 L88 118 L40 118 L20 96 L20 32 Z" fill="${body}"/><path d="M40 10 L88 10 L78 34 L50 34 L38 46 L20 32 Z" fill="${light}"/><path d="M108 32 L108 96 L88 118 L40 118 L50 96 L78 96 L90 82 L90 46 Z" fill="${dark}" opacity=".75"/><path d="M50 34 L78 34 L90 46 L90 82 L78 96 L50 96 L38 82 L38 46 Z" fill="${shade([light ?? "", body ?? ""])}"/>`,
  shard: (/** @type {string[]} */ [light, body, dark]) =>
    `<path d="M50 6 L84 20 L112 70 L88 116 L40 120 L14 80 L24 36 Z" fill="${body}"/><path d="M50 6 L24 36 L14 80 L46 58 Z" fill="${light}"/><path d="M84 20 L112 70 L88 116 L74 62 Z" fill="${dark}"/><path d="M50 6 L84 20 L74 62 L46 58 Z" fill="${light}" opacity=".5"/>`,
  drop: (/** @type {string[]} */ [light, body, dark]) =>
    `<path d="M64 6 C92 40 108 58 106 84 C102 108 84 120 64 120 C44 120 24 108 22 84 C20 58 38 40 64 6 Z" fill="${shade([light ?? "", body ?? "", dark ?? ""], "round")}"/><path d="M44 58 C34 74 34 86 40 96" stroke="#fff" stroke-width="7" stroke-linecap="round" fill="none" opacity=".7"/>`,
};

/** @param {string} stone @param {keyof typeof cuts} cut */
export function gem(stone, cut) {
  const { light, body, dark } = tonesOf(stone);
  return piece(cuts[cut]([light, body, dark])) + glint(36, 30, 10);
}

/** @param {string} wood @param {number} x @param {number} y */
function log(wood, x, y) {
  const { light, body, dark } = tonesOf(wood);
  const rings = [15, 10, 5].map(
    (r) =>
      `<circle cx="34" cy="86" r="${r}" fill="none" stroke="${dark}" stroke-opacity=".55" stroke-width="2.400"/>`,
  );
  return place(
    piece(
      `<path d="M18 70 L74 28 C90 22 106 42 96 56 L50 102 Z" fill="${shade([body, dark], "blade")}"/><path d="M40 62 L78 33 M60 78 L94 46 M52 68 L72 51" stroke="#0d0a18" stroke-opacity=".4" stroke-width="3"/><circle cx="34" cy="86" r="21" fill="${shade([light, mix(light, body, 0.7)])}"/>${rings.join("")}`,
    ),
    { x, y, scale: 0.74 },
  );
}

/** Three logs. @param {string} wood */
export const logs = (wood) =>
  log(wood, 24, -24) + log(wood, -20, 4) + log(wood, 20, 22) + growth(wood, 102, 100, 50);

/** Planed boards. @param {string} wood */
export function boards(wood) {
  const { light, body, dark } = tonesOf(wood);
  const one = (/** @type {number} */ y, /** @type {number} */ x) =>
    place(
      piece(
        `<path d="M8 78 L86 34 L120 46 L42 92 Z" fill="${shade([light, body])}"/><path d="M42 92 L120 46 L120 58 L42 106 Z" fill="${body}"/><path d="M8 78 L42 92 L42 106 L8 92 Z" fill="${dark}"/><path d="M22 78 L88 41 M32 84 L104 43" stroke="${dark}" stroke-opacity=".55" stroke-width="2.400"/><ellipse cx="66" cy="60" rx="7" ry="3.500" fill="${dark}" opacity=".5" transform="rotate(-30 66 60)"/>`,
        { line: 2.5 },
      ),
      { x, y },
    );
  return one(18, -2) + one(-1, 3) + one(-22, -3) + growth(wood, 102, 102, 48);
}

/** @param {string} wood */
export function chair(wood, seat = "") {
  const fill = fillOf(wood);
  return (
    piece(
      `<path d="M28 10 L40 8 L44 72 L34 74 Z M84 6 L96 8 L94 72 L84 72 Z M36 14 L88 11 L88 27 L37 30 Z M38 38 L88 35 L88 47 L39 50 Z M34 74 L44 74 L42 122 L32 122 Z M88 74 L98 74 L104 122 L94 122 Z M52 92 L60 92 L60 126 L50 126 Z M82 92 L90 92 L92 126 L82 126 Z" fill="${fill}"/>`,
    ) +
    piece(
      `<path d="M32 68 L92 66 L104 84 L28 88 Z" fill="${seat ? fillOf(seat) : fill}"/><path d="M28 88 L104 84 L104 93 L28 97 Z" fill="${tonesOf(wood).dark}"/>`,
    ) +
    growth(wood, 64, 34, 50)
  );
}

/** @param {string} wood */
export function table(wood, cloth = "") {
  const spread = cloth
    ? `<path d="M40 38 L96 38 L108 62 L96 84 L80 66 L56 66 L32 84 L24 62 Z" fill="${fillOf(cloth)}" stroke="#15121c" stroke-width="2"/>`
    : `<path d="M30 46 L98 46 M22 56 L106 56" stroke="${tonesOf(wood).dark}" stroke-opacity=".5" stroke-width="2.500"/>`;
  return (
    piece(
      `<path d="M18 66 L30 66 L30 118 L20 118 Z M98 66 L110 66 L108 118 L98 118 Z M40 66 L50 66 L50 100 L42 100 Z M78 66 L88 66 L86 100 L78 100 Z" fill="${fillOf(wood)}"/>`,
    ) +
    piece(
      `<path d="M30 36 L98 36 L122 64 L6 64 Z" fill="${fillOf(wood)}"/><path d="M6 64 L122 64 L122 75 L6 75 Z" fill="${tonesOf(wood).dark}"/>${spread}`,
    ) +
    growth(wood, 64, 46, 50)
  );
}

/** A bed frame, with bedding when a colour is given. @param {string} wood @param {string} cover */
export function bed(wood, cover = "", mark = growth(wood, 70, 66, 50)) {
  const bedding = cover
    ? piece(
        `<path d="M30 46 L70 32 L112 66 L112 80 L72 100 L28 62 Z" fill="${fillOf(cover)}"/><path d="M30 44 L68 31 L80 41 L42 57 Z" fill="${fillOf("#f4f0ff")}" stroke="#15121c" stroke-width="2"/><path d="M46 70 L88 52 M60 82 L102 64" stroke="#fff" stroke-opacity=".5" stroke-width="3"/>`,
        { line: 2 },
      )
    : `<path d="M36 62 L72 47 M46 71 L84 55 M56 80 L96 63 M66 89 L106 72" stroke="${tonesOf(wood).light}" stroke-width="6"/>`;
  return (
    piece(
      `<path d="M20 24 L30 20 L30 92 L20 92 Z M20 32 L64 14 Q70 13 72 18 L72 46 L22 68 Z" fill="${fillOf(wood)}"/><path d="M22 60 L76 104 L118 84 L118 68 L70 32 L22 52 Z" fill="${tonesOf(wood).dark}"/>`,
    ) +
    bedding +
    mark +
    piece(
      `<path d="M70 84 L116 62 Q122 62 122 68 L122 104 L114 104 L114 92 L80 108 L80 122 L70 122 Z" fill="${fillOf(wood)}"/>`,
    ) +
    piece(`<path d="M18 56 L74 100 L74 112 L18 68 Z" fill="${fillOf(wood)}"/>`, { line: 2 })
  );
}

/** Folded bedding. @param {string} colour @param {string} pillow */
export function bedding(colour, pillow, tufts = 0, mark = "") {
  const quilt = (/** @type {number} */ y) =>
    `<path d="M12 ${y + 12} Q12 ${y} 26 ${y} L104 ${y} Q118 ${y} 118 ${y + 12} Q118 ${y + 24} 104 ${y + 24} L26 ${y + 24} Q12 ${y + 24} 12 ${y + 12} Z" fill="${fillOf(colour)}"/><path d="M22 ${y + 13} L108 ${y + 13}" stroke="#0d0a18" stroke-opacity=".3" stroke-width="3"/>`;
  const rnd = chances(colour);
  const marks = Array.from({ length: tufts }, () => glint(rnd(24, 104), rnd(64, 116), 4, "#ffffffaa")).join(
    "",
  );
  return (
    piece(quilt(92)) +
    piece(quilt(70)) +
    piece(
      `<path d="M22 62 C14 40 24 24 34 28 C54 34 76 34 94 28 C106 24 114 42 106 62 C100 70 88 66 64 66 C40 66 28 70 22 62 Z" fill="${fillOf(pillow)}"/>`,
    ) +
    marks +
    mark
  );
}

/** A hide. @param {string} colour */
export function hide(colour, stitches = false, mark = "") {
  const d =
    "M44 10 C54 20 74 20 84 10 L98 20 C96 34 104 42 120 42 L118 62 C104 64 102 76 112 92 L98 108 C88 100 80 104 72 122 L56 122 C48 104 40 100 30 108 L16 92 C26 76 24 64 10 62 L8 42 C24 42 32 34 30 20 Z";
  const seam = stitches
    ? `<path d="M64 24 L64 112 M34 58 L94 58" stroke="#ffe6b8" stroke-width="4" stroke-dasharray="7 6"/>`
    : "";
  return piece(
    `<path d="${d}" fill="${fillOf(colour)}"/>${face("M64 18 C74 18 80 14 84 10 L98 20 C96 34 104 42 120 42 L118 62 C104 64 102 76 112 92 L98 108 C88 100 80 104 72 122 L64 122 Z", -0.14)}${seam}${mark}`,
  );
}

/** A shaggy pelt. @param {string} colour */
export function fur(colour) {
  const { light, dark } = tonesOf(colour);
  const tufts = (/** @type {string} */ d, /** @type {string} */ tone) =>
    `<path d="${d}" stroke="${tone}" stroke-width="4.500" fill="none" stroke-linecap="round" stroke-linejoin="round"/>`;
  return piece(
    `<path d="M42 24 L52 12 L64 22 L76 12 L86 24 L98 6 L110 14 L124 28 L110 36 L114 48 L102 52 L108 64 L100 70 L110 80 L126 96 L112 104 L108 120 L94 108 L86 116 L78 106 L64 124 L50 106 L42 116 L34 108 L20 120 L16 104 L2 96 L18 80 L28 70 L20 64 L26 52 L14 48 L18 36 L4 28 L18 14 L30 6 Z" fill="${fillOf(colour)}"/>${tufts("M38 40 l6 10 l6 -10 M78 40 l6 10 l6 -10 M56 58 l8 12 l8 -12 M36 72 l6 10 l6 -10 M80 72 l6 10 l6 -10 M56 88 l8 12 l8 -12", dark)}${tufts("M58 34 l6 10 l6 -10 M18 92 l6 10 l6 -10 M98 92 l6 10 l6 -10", light)}`,
  );
}

/** An eyeball. @param {string} iris */
export function eye(iris, { slit = false, white = "#fbf6ee", size = 1 } = {}) {
  const pupil = slit
    ? `<path d="M70 42 C80 56 80 76 70 92 C60 76 60 56 70 42 Z" fill="#120f18"/>`
    : '<circle cx="70" cy="67" r="12" fill="#120f18"/>';
  return place(
    piece(
      `<circle cx="64" cy="64" r="54" fill="${shade([white, mix(white, "#6b4a6a", 0.35), mix(white, "#3a2038", 0.65)], "round")}"/><path d="M18 84 C30 88 36 96 44 98 M14 58 C24 60 30 56 38 60 M92 104 C88 96 92 92 88 88" stroke="#c8324a" stroke-width="2.500" fill="none" opacity=".7"/><circle cx="70" cy="67" r="27" fill="${shade([tonesOf(iris).light, tonesOf(iris).body, tonesOf(iris).dark], "round")}" stroke="#15121c" stroke-width="3"/>${pupil}<circle cx="58" cy="52" r="8" fill="#fff"/>`,
    ),
    { scale: size },
  );
}

/**
 * A glowing core of power.
 * @param {string} colour
 * @param {{ size?: number, mark?: string, facets?: number }} look
 */
export function core(colour, { size = 1, mark = "", facets = 6 } = {}) {
  const { light, body, dark } = tonesOf(colour);
  const points = Array.from({ length: facets }, (_, index) => {
    const angle = (index / facets) * Math.PI * 2 - Math.PI / 2;
    return [64 + Math.cos(angle) * 46, 64 + Math.sin(angle) * 50];
  });
  const outline = points.map(([x, y]) => `${x?.toFixed(1)} ${y?.toFixed(1)}`).join(" L");
  const faces = points
    .map(([x, y], index) => {
      const [nx, ny] = points[(index + 1) % facets] ?? [0, 0];
      const tone = [body, dark, dark, body, light, light][Math.floor((index / facets) * 6)] ?? body;
      return `<path d="M64 64 L${x} ${y} L${nx} ${ny} Z" fill="${tone}" opacity=".8"/>`;
    })
    .join("");
  return (
    `<circle cx="64" cy="64" r="63" fill="${shade([`${light}/0.55`, `${body}/0`], "sun")}"/>` +
    place(
      piece(
        `<path d="M${outline} Z" fill="${body}"/>${faces}<circle cx="64" cy="64" r="22" fill="${shade(["#fff", `${light}/0.9`, `${light}/0`], "sun")}"/>${mark}`,
      ),
      { scale: size },
    )
  );
}

/** A coil of rope. @param {string} colour */
export function rope(colour) {
  const { light, body, dark } = tonesOf(colour);
  // Filled, not drawn as a line: an outline gets no more room than what is filled leaves it.
  const turn = (/** @type {number} */ y) =>
    `<path fill-rule="evenodd" d="M9.500 ${y} a54.500 27.500 0 1 0 109 0 a54.500 27.500 0 1 0 -109 0 Z M26.500 ${y} a37.500 10.500 0 1 0 75 0 a37.500 10.500 0 1 0 -75 0 Z" fill="${shade([light, body, dark])}"/><ellipse cx="64" cy="${y}" rx="46" ry="19" fill="none" stroke="${dark}" stroke-width="15" stroke-dasharray="2.500 9" opacity=".6"/>`;
  const end = `<path d="M92 88 C112 92 116 104 108 114" stroke="${body}" stroke-width="14" fill="none" stroke-linecap="round"/>`;
  return piece(end + turn(86)) + piece(turn(64)) + piece(turn(42));
}

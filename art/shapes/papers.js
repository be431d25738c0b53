import { piece, place, shade } from "../brush.js";
import { tonesOf } from "../materials.js";
import { face, fillOf } from "./tools.js";

/** A drawing that is 128 wide, small, with its middle at x and y. @param {string} body @param {number} x @param {number} y @param {number} width */
export const small = (body, x, y, width) =>
  `<g transform="translate(${x - width / 2} ${y - width / 2}) scale(${width / 128})">${body}</g>`;

/** A closed book. @param {string} cover @param {string} mark */
export function book(cover, mark = "", metal = "gold") {
  const { dark } = tonesOf(cover);
  return (
    piece(
      `<path d="M24 12 L96 12 L112 22 L112 116 L34 116 L18 104 L18 18 Z" fill="${dark}"/><path d="M32 104 L106 104 L106 112 L38 112 Z" fill="#f3e8c8"/><path d="M34 108 L106 108" stroke="#b8a678" stroke-width="1.500"/>`,
    ) +
    piece(
      `<path d="M18 10 Q18 6 24 6 L100 6 Q106 6 106 12 L106 100 Q106 104 100 104 L24 104 Q18 104 18 98 Z" fill="${fillOf(cover)}"/>${face("M18 10 Q18 6 24 6 L34 6 L34 104 L24 104 Q18 104 18 98 Z", -0.25)}<path d="M106 6 L88 6 L106 24 Z M106 104 L88 104 L106 86 Z" fill="${fillOf(metal)}"/>`,
    ) +
    small(mark, 66, 55, 58)
  );
}

/** A sheet of paper with its edges curled. @param {string} mark @param {string} paper */
export function scroll(mark = "", paper = "paper", { seal = "", ribbon = "" } = {}) {
  const { light, body, dark } = tonesOf(paper);
  const wax = seal
    ? piece(
        `<path d="M92 84 l7 4 l8 -2 l3 8 l7 4 l-3 8 l3 8 l-8 3 l-3 7 l-8 -2 l-7 4 l-5 -7 l-8 -1 l0 -8 l-6 -6 l5 -7 l0 -8 l8 0 Z" fill="${fillOf(seal, "round")}"/><circle cx="93" cy="101" r="8" fill="${tonesOf(seal).dark}" opacity=".5"/>`,
        { line: 2 },
      )
    : "";
  const tie = ribbon
    ? piece(`<path d="M14 96 L106 96 L106 104 L14 104 Z" fill="${fillOf(ribbon)}"/>`, { line: 1.5 })
    : "";
  return (
    piece(`<path d="M26 14 L104 14 L104 104 L26 104 Z" fill="${shade([light, body])}"/>`) +
    small(mark, 65, 56, 62) +
    piece(
      `<path d="M18 6 L112 6 Q118 13 112 20 L18 20 Q10 13 18 6 Z M18 100 L104 100 Q112 108 104 116 L18 116 Q8 108 18 100 Z" fill="${shade([light, body, dark], "down")}"/>`,
    ) +
    tie +
    wax
  );
}

/** A letter, document or map with writing. @param {string} paper @param {number} lines */
export function sheet(paper = "paper", lines = 6, { mark = "", torn = "" } = {}) {
  const shapes = {
    "": "M22 8 L90 8 L108 26 L108 120 L22 120 Z",
    top: "M22 8 L90 8 L108 26 L108 66 L94 60 L82 70 L66 62 L52 72 L38 62 L22 70 Z",
    bottom: "M22 62 L38 54 L52 64 L66 54 L82 62 L94 52 L108 58 L108 120 L22 120 Z",
  };
  const { dark } = tonesOf(paper);
  const [from, to] = torn === "top" ? [26, 56] : torn === "bottom" ? [78, 112] : [30, 112];
  const rows = [];
  for (let row = 0, y = from; row < lines && y < to; row += 1, y += 13) {
    rows.push(`M34 ${y} h${row % 3 === 2 ? 34 : 58 - (row % 2) * 8}`);
  }
  const fold = torn === "bottom" ? "" : `<path d="M90 8 L108 26 L90 26 Z" fill="${dark}"/>`;
  return place(
    piece(
      `<path d="${shapes[/** @type {keyof typeof shapes} */ (torn)] ?? shapes[""]}" fill="${fillOf(paper)}"/>${fold}<path d="${rows.join(" ") || "M0 0"}" stroke="${dark}" stroke-width="5" stroke-linecap="round"/>`,
    ) + mark,
    { turn: -6 },
  );
}

/** An envelope with a wax seal. @param {string} paper @param {string} seal */
export function envelope(paper, seal) {
  return (
    piece(
      `<path d="M8 28 L120 28 L120 106 L8 106 Z" fill="${fillOf(paper)}"/><path d="M8 106 L52 66 M120 106 L76 66" stroke="${tonesOf(paper).dark}" stroke-width="4"/><path d="M8 28 L64 78 L120 28 Z" fill="${tonesOf(paper).light}" stroke="${tonesOf(paper).dark}" stroke-width="4" stroke-linejoin="round"/>`,
    ) +
    piece(
      `<circle cx="64" cy="76" r="17" fill="${fillOf(seal, "round")}"/><circle cx="64" cy="76" r="9" fill="${tonesOf(seal).dark}" opacity=".6"/>`,
      { line: 2 },
    )
  );
}

/** A tablet of stone that carries a spell. @param {string} colour @param {string} mark @param {string} badge */
export function rune(colour, mark, badge, level = 0) {
  const { light, body } = tonesOf(colour);
  const pips = Array.from(
    { length: level },
    (_, i) =>
      `<circle cx="${22 + i * 21}" cy="103" r="9" fill="${light}" stroke="#15121c" stroke-width="3"/>`,
  );
  return (
    piece(
      `<path d="M30 8 L92 6 L116 30 L120 92 L96 120 L32 122 L8 96 L10 32 Z" fill="${shade(["#b9a3d8", "#6b4a93", "#331d52"])}"/><path d="M36 18 L88 17 L106 35 L109 88 L91 109 L37 111 L19 91 L20 37 Z" fill="${shade(["#452a6b", "#24123f"])}"/><circle cx="64" cy="62" r="46" fill="${shade([`${body}/0.75`, `${body}/0`], "sun")}"/>`,
    ) +
    small(mark, 60, 58, 72) +
    small(badge, 98, 98, 50) +
    pips.join("")
  );
}

/** A token: a coin of wood or metal with the face of what it calls. @param {string} rim @param {string} middle @param {string} mark */
export function token(rim, middle, mark) {
  return (
    piece(
      `<circle cx="64" cy="64" r="58" fill="${fillOf(rim)}"/><circle cx="64" cy="64" r="45" fill="${fillOf(middle, "round")}" stroke="#15121c" stroke-opacity=".6" stroke-width="3"/><g fill="${tonesOf(rim).light}">${[0, 45, 90, 135, 180, 225, 270, 315].map((turn) => `<circle cx="64" cy="12.500" r="3.400" transform="rotate(${turn} 64 64)"/>`).join("")}</g>`,
    ) + mark
  );
}

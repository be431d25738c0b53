import { mix, piece, place, shade } from "../brush.js";
import { glint } from "./goods.js";
import { pictured } from "./marks.js";
import { small } from "./papers.js";

/**
 * @typedef {object} FishLook
 * @property {string} back
 * @property {string} side
 * @property {string} belly
 * @property {string} [fin]
 * @property {number} [height] of the body, 1 is an ordinary fish
 * @property {"none" | "stripes" | "spots" | "band" | "scutes" | "waves" | "line" | "pale" | "patches" | "mantle"} [mark]
 * @property {"fork" | "round" | "moon"} [tail]
 * @property {string} [beside] what a cooked one is served with
 * @property {"" | "whiskers" | "sword" | "hook" | "teeth"} [face]
 * @property {"spiny" | "soft" | "sail" | "small"} [dorsal]
 */

/** A fish from the side, looking left and up. @param {FishLook} look */
export function fish(look, cooked = false) {
  const { height = 1, mark = "none", face = "", dorsal = "soft", tail = "fork", beside = "" } = look;
  const roast = (/** @type {string} */ colour, /** @type {string} */ tone) =>
    cooked ? mix(colour, tone, 0.72) : colour;
  const back = roast(look.back, "#8a4a1c");
  const side = roast(look.side, "#d98a3a");
  const belly = roast(look.belly, "#f6c77a");
  const fin = roast(look.fin ?? look.back, "#a85a20");
  const h = 25 * height;
  const top = 64 - h;
  const low = 64 + h;
  const body = `M6 66 C16 ${top + 4} 42 ${top} 62 ${top} C84 ${top + 2} 96 54 106 58 L106 70 C96 76 84 ${low - 4} 62 ${low} C40 ${low} 16 ${low - 4} 6 66 Z`;
  const half = `M6 64 C16 ${top + 4} 42 ${top} 62 ${top} C84 ${top + 2} 96 54 106 58 L106 63 C80 60 40 58 6 64 Z`;
  const tails = {
    fork: `M98 64 L124 ${38 - h * 0.15} Q116 64 125 ${92 + h * 0.15} Z`,
    round: "M96 64 L112 44 C128 46 130 82 112 86 Z",
    moon: "M96 64 C106 54 116 36 126 22 C116 50 116 78 126 106 C116 92 106 76 96 64 Z",
  };
  const marks = {
    none: "",
    stripes: [38, 54, 70, 86]
      .map(
        (x) =>
          `<path d="M${x} ${top - 4} Q${x + 7} 58 ${x - 2} ${64 + h * 0.5}" stroke="${back}" stroke-width="7" fill="none" opacity=".75"/>`,
      )
      .join(""),
    spots: [36, 48, 60, 72, 84, 54, 66, 78, 42]
      .map(
        (x, i) =>
          `<circle cx="${x}" cy="${(i < 5 ? 64 - h * 0.5 : 62 - h * 0.05) + (i % 2) * 5}" r="${3.4 - (i % 3) * 0.6}" fill="${mix(back, "#140a10", 0.5)}" opacity=".8"/>`,
      )
      .join(""),
    band: `<path d="M24 62 C50 54 80 58 106 62 L106 68 C80 66 50 64 24 69 Z" fill="${mix(side, "#ff4f6e", cooked ? 0.1 : 0.75)}" opacity=".8"/>`,
    line: `<path d="M20 60 C50 53 80 57 106 60 L106 71 C80 71 50 69 20 72 Z" fill="${mix(back, "#140a10", 0.55)}"/>`,
    pale: `<path d="${half}" fill="${mix(back, "#140a10", 0.45)}"/>${[40, 56, 72, 88]
      .map(
        (x, i) =>
          `<circle cx="${x}" cy="${60 - h * 0.42 + (i % 2) * 6}" r="4.600" fill="${mix(belly, "#ffffff", 0.6)}"/>`,
      )
      .join("")}`,
    patches: [44, 66, 88]
      .map(
        (x, i) =>
          `<ellipse cx="${x}" cy="${64 - h * 0.3 + (i % 2) * 10}" rx="10" ry="8" fill="${mix(back, "#140a10", 0.55)}"/>`,
      )
      .join(""),
    mantle: `<path d="${half}" fill="${mix(back, "#140a10", 0.35)}"/>`,
    scutes: [30, 42, 54, 66, 78, 90]
      .map(
        (x) =>
          `<path d="M${x} 58 l6 -7 l6 7 l-6 7 Z" fill="${mix(belly, "#ffffff", 0.3)}" stroke="${back}" stroke-width="1.500"/>`,
      )
      .join(""),
    waves: [40, 52, 64, 76, 88]
      .map(
        (x) =>
          `<path d="M${x} ${top - 2} q6 6 0 12 t2 12" stroke="${mix(back, "#081018", 0.5)}" stroke-width="4" fill="none"/>`,
      )
      .join(""),
  };
  const fins = {
    spiny: `M34 ${top + 8} L40 ${top - 15} L50 ${top - 4} L56 ${top - 17} L66 ${top - 3} L72 ${top - 13} L86 ${top + 9} Z`,
    soft: `M44 ${top + 5} C50 ${top - 14} 70 ${top - 14} 82 ${top + 8} Z`,
    sail: `M42 ${top + 5} C42 ${top - 26} 58 ${top - 26} 64 ${top - 6} C72 ${top - 4} 80 ${top} 88 ${top + 9} Z`,
    small: `M58 ${top + 4} L70 ${top - 8} L76 ${top + 6} Z`,
  };
  const faces = {
    "": "",
    whiskers: `<path d="M8 70 C4 84 10 92 18 94 M12 72 C12 84 20 88 28 86 M8 62 C2 54 4 46 0 42" stroke="${back}" stroke-width="3.500" fill="none" stroke-linecap="round"/>`,
    sword: `<path d="M14 62 L-34 48 L12 72 Z" fill="${back}"/>`,
    hook: `<path d="M6 66 C2 76 10 82 20 76 L20 68 Z" fill="${side}"/>`,
    teeth: `<path d="M6 68 L22 74 L10 78 Z" fill="#fff"/>`,
  };
  const char = cooked
    ? [42, 58, 74]
        .map(
          (x) =>
            `<path d="M${x + 7} ${top + 9} L${x - 5} ${low - 9}" stroke="#4a2010" stroke-width="5" stroke-linecap="round" opacity=".75"/>`,
        )
        .join("")
    : "";
  const drawn =
    piece(
      `<path d="${tails[tail]} M${fins[dorsal].slice(1)} M52 ${low - 4} L66 ${low + 13} L76 ${low - 6} Z" fill="${shade([mix(fin, "#ffffff", 0.25), fin, mix(fin, "#0d0a18", 0.35)])}"/>${faces[face]}`,
    ) +
    piece(
      `<path d="${body}" fill="${shade([`${back}@8`, `${side}@45`, `${belly}@85`], "down")}"/>${marks[mark]}${char}<path d="M33 ${64 - h * 0.55} Q41 64 33 ${64 + h * 0.6}" stroke="#15121c" stroke-opacity=".5" stroke-width="3" fill="none"/><path d="M46 68 C58 66 64 76 58 82 C50 82 46 76 46 68 Z" fill="${fin}" stroke="#15121c" stroke-opacity=".4" stroke-width="2"/><circle cx="22" cy="${64 - h * 0.16}" r="6" fill="#fff"/><circle cx="21" cy="${64 - h * 0.16}" r="3.600" fill="#15121c"/>`,
    );
  return (
    place(drawn, {
      turn: face === "sword" ? 24 : 16,
      scale: face === "sword" ? 0.8 : 0.94,
      x: face === "sword" ? 5 : -3,
    }) + (cooked ? garnish(beside) : "")
  );
}

/**
 * A slice of lemon, or what else it is served with, and a leaf, so that a cooked dish is known at a glance.
 * @param {string} beside
 */
export function garnish(beside = "") {
  const leaf = piece(
    `<path d="M96 92 C110 88 120 96 122 110 C108 116 96 110 92 100 Z" fill="${shade(["#9be05a", "#3f9a35"])}"/>`,
    { line: 2.5 },
  );
  if (beside) return leaf + small(pictured(beside), 27, 98, 60);
  return (
    leaf +
    piece(
      `<circle cx="24" cy="104" r="17" fill="#ffe04a"/><circle cx="24" cy="104" r="12" fill="#fff6b0"/><path d="M24 92 L24 116 M12 104 L36 104 M15.500 95.500 L32.500 112.500 M32.500 95.500 L15.500 112.500" stroke="#ffd21f" stroke-width="2.500"/>`,
      { line: 2.5 },
    )
  );
}

/** Eels and lampreys. @param {string} back @param {string} belly */
export function eel(back, belly, cooked = false) {
  const tone = (/** @type {string} */ colour) => (cooked ? mix(colour, "#b5682a", 0.75) : colour);
  const d = "M14 36 C30 8 70 16 66 46 C62 74 26 70 30 94 C34 118 84 116 116 84";
  return (
    place(
      piece(
        `<path d="${d}" stroke="${tone(back)}" stroke-width="21" stroke-linecap="round" fill="none"/><path d="M116 84 L125 72" stroke="${tone(back)}" stroke-width="9" stroke-linecap="round"/><path d="${d}" stroke="${tone(belly)}" stroke-width="6" stroke-linecap="round" fill="none" transform="translate(3 5)"/><circle cx="16" cy="37" r="7" fill="#3a1020"/><circle cx="16" cy="37" r="4" fill="#ff9aa8"/><circle cx="30" cy="22" r="4" fill="#fff"/><circle cx="30" cy="22" r="2.200" fill="#15121c"/>${cooked ? "" : '<path d="M44 20 l4 6 M54 24 l3 6 M60 32 l2 6" stroke="#15121c" stroke-width="2.500" opacity=".6"/>'}`,
      ),
      { scale: 0.95, x: -2 },
    ) + (cooked ? garnish() : "")
  );
}

/** Rays and other flat fish, seen from above. @param {string} back @param {string} mark */
export function ray(back, mark, cooked = false) {
  const colour = cooked ? mix(back, "#b5682a", 0.72) : back;
  return (
    place(
      piece(
        `<path d="M64 104 C66 112 62 118 66 126" stroke="${mix(colour, "#0d0a18", 0.3)}" stroke-width="6" fill="none" stroke-linecap="round"/><path d="M64 12 C74 12 80 20 84 28 C102 34 120 48 126 66 C104 66 84 78 76 104 L52 104 C44 78 24 66 2 66 C8 48 26 34 44 28 C48 20 54 12 64 12 Z" fill="${shade([mix(colour, "#ffffff", 0.35), colour, mix(colour, "#0d0a18", 0.45)])}"/><g fill="${mark}" opacity=".7"><circle cx="46" cy="54" r="5"/><circle cx="82" cy="54" r="5"/><circle cx="30" cy="58" r="3.500"/><circle cx="98" cy="58" r="3.500"/><circle cx="64" cy="72" r="5"/></g><circle cx="54" cy="26" r="4" fill="#fff"/><circle cx="74" cy="26" r="4" fill="#fff"/><circle cx="54" cy="26" r="2" fill="#15121c"/><circle cx="74" cy="26" r="2" fill="#15121c"/>`,
      ),
      { turn: -30, scale: 0.95 },
    ) + (cooked ? garnish() : glint(28, 22, 6))
  );
}

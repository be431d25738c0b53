import { mix, piece, place, shade } from "../brush.js";
import { tonesOf, woodKinds } from "../materials.js";
import { growth, stamp, stampShape } from "./stamps.js";
import { face, fillOf } from "./tools.js";

/** A knight's helmet; `crest` adds a plume of another colour. @param {string} metal */
export function helm(metal, crest = "") {
  const dome =
    "M22 66 C20 26 42 10 64 10 C86 10 108 26 106 66 L104 98 C96 110 82 116 64 121 C46 116 32 110 24 98 Z";
  const plume = crest
    ? piece(
        `<path d="M58 18 C54 2 84 -4 104 14 C116 26 118 44 112 56 C104 36 88 24 62 24 Z" fill="${fillOf(crest)}"/>`,
      )
    : "";
  return (
    plume +
    piece(
      `<path d="${dome}" fill="${fillOf(metal)}"/>${face("M64 10 C86 10 108 26 106 66 L104 98 C96 110 82 116 64 121 Z", -0.16)}<path d="M59 10 L69 10 L69 58 L59 58 Z" fill="${fillOf(metal, "across")}"/><path d="M34 62 L58 66 L70 66 L94 62 L92 77 L72 80 L69 110 L59 110 L56 80 L36 77 Z" fill="#120f18"/><path d="M34 62 L58 66 L70 66 L94 62" stroke="#fff" stroke-opacity=".5" stroke-width="2" fill="none"/><g fill="#120f18"><circle cx="82" cy="92" r="2.6"/><circle cx="82" cy="101" r="2.600"/><circle cx="46" cy="92" r="2.6"/><circle cx="46" cy="101" r="2.6"/></g>${stamp(metal, 64, 38, 36)}`,
    )
  );
}

/** A breastplate with shoulder guards. @param {string} metal */
export function breastplate(metal, trim = "", mark = stamp(metal, 64, 54, 42)) {
  const chest =
    "M36 18 C46 32 82 32 92 18 L104 26 C98 50 100 66 104 84 L96 116 C76 123 52 123 32 116 L24 84 C28 66 30 50 24 26 Z";
  const lining = trim ? `<path d="M64 30 L64 121" stroke="${tonesOf(trim).body}" stroke-width="5"/>` : "";
  return (
    piece(
      `<path d="${chest}" fill="${fillOf(metal)}"/>${face("M64 29 C76 28 86 26 92 18 L104 26 C98 50 100 66 104 84 L96 116 C86 120 74 121 64 121 Z", -0.15)}${face("M34 42 C42 36 56 36 62 44 L61 62 C50 66 40 64 33 58 Z", 0.22)}<path d="M30 70 C44 78 84 78 98 70 M28 90 C46 98 82 98 100 90" stroke="#120f18" stroke-opacity=".55" stroke-width="3" fill="none"/>${lining}${mark}`,
    ) +
    piece(
      `<path d="M36 18 C24 14 10 22 7 44 C14 52 24 52 31 46 Z" fill="${fillOf(metal)}"/><path d="M92 18 C104 14 118 22 121 44 C114 52 104 52 97 46 Z" fill="${fillOf(metal)}"/>`,
    )
  );
}

/** Leg armour. @param {string} metal */
export function leggings(metal, belt = "leather") {
  return (
    piece(
      `<path d="M30 16 L98 16 L104 64 L100 120 L72 120 L67 58 L61 58 L56 120 L28 120 L24 64 Z" fill="${fillOf(metal)}"/>${face("M98 16 L104 64 L100 120 L88 120 L90 64 L84 16 Z", -0.25)}${face("M42 20 L36 64 L38 118 L30 118 L26 64 L32 20 Z", 0.25)}<path d="M27 92 L57 92 M71 92 L101 92" stroke="#120f18" stroke-opacity=".5" stroke-width="3"/>`,
    ) +
    piece(
      `<ellipse cx="42" cy="74" rx="15" ry="12" fill="${fillOf(metal, "round")}"/><ellipse cx="86" cy="74" rx="15" ry="12" fill="${fillOf(metal, "round")}"/>${stamp(metal, 42, 46, 26)}${stamp(metal, 86, 46, 26)}`,
      { line: 2 },
    ) +
    piece(
      `<path d="M28 10 L100 10 L101 26 L27 26 Z" fill="${fillOf(belt)}"/><path d="M56 8 L72 8 L72 28 L56 28 Z" fill="${fillOf("gold")}"/>`,
      { line: 2 },
    )
  );
}

/**
 * Trousers of cloth; what is on each leg is drawn in the middle of the left one, at 42 and 62.
 * @param {string} cloth
 * @param {string} belt
 * @param {string} mark
 */
export function trousers(cloth, belt, mark) {
  return (
    piece(
      `<path d="M28 16 L100 16 L112 118 L74 121 L66 56 L62 56 L54 121 L16 118 Z" fill="${fillOf(cloth)}"/>${face("M100 16 L112 118 L96 119.500 L86 16 Z", -0.22)}${mark}<g transform="translate(128 0) scale(-1 1)">${mark}</g>`,
    ) + piece(`<path d="M27 9 L101 9 L102 24 L26 24 Z" fill="${fillOf(belt)}"/>`, { line: 2 })
  );
}

const boot = "M26 12 L60 10 L60 66 C70 76 92 78 97 94 L97 110 L20 110 L24 70 Z";

/** A pair of boots; `cuff` is the material of the upper edge. @param {string} material */
export function boots(material, cuff = material, sole = "#3a2a26", mark = stamp(material, 43, 48, 30)) {
  const marked = mark && `<g transform="rotate(-3 43 48)">${mark}</g>`;
  const one = piece(
    `<path d="${boot}" fill="${fillOf(material)}"/>${face("M50 10 L60 10 L60 66 C70 76 92 78 97 94 L97 100 C80 92 58 90 50 72 Z", -0.22)}<path d="M20 100 L97 100 L97 112 L20 112 Z" fill="${sole}"/><path d="M23 8 L63 6 L63 24 L24 26 Z" fill="${fillOf(cuff)}"/>${marked || `<path d="M27 46 L60 44 M25 62 L60 60" stroke="#120f18" stroke-opacity=".45" stroke-width="3"/>`}`,
  );
  return place(one, { x: 22, y: -4, scale: 0.9 }) + place(one, { x: -12, y: 12, scale: 0.94 });
}

/** A gauntlet. @param {string} material */
export function gloves(material, cuff = material, mark = stamp(material, 64, 68, 36)) {
  const hand =
    "M36 100 C28 84 10 66 15 55 C20 46 32 56 39 66 L36 26 C36 15 50 14 51 25 L54 48 L55 15 C56 4 71 5 71 16 L71 48 L76 20 C78 10 91 12 90 23 L87 52 L95 38 C101 30 112 35 108 46 L94 100 Z";
  return (
    piece(
      `<path d="${hand}" fill="${fillOf(material)}"/>${face("M87 52 L95 38 C101 30 112 35 108 46 L94 100 L78 100 C86 84 86 66 87 52 Z", -0.22)}<path d="M38 48 L52 46 M55 40 L71 40 M73 44 L87 46" stroke="#120f18" stroke-opacity=".5" stroke-width="2.500"/>${mark}`,
    ) +
    piece(
      `<path d="M32 88 C50 96 78 96 96 88 L102 118 C80 126 48 126 26 118 Z" fill="${fillOf(cuff)}"/>${face("M30 98 C50 106 78 106 98 98 L99 104 C78 112 50 112 29 104 Z", 0.3)}`,
    )
  );
}

/** @param {string} metal @param {string} mark the drawing in the shield's middle */
export function shield(metal, rim = metal, mark = "") {
  const outer = "M64 5 C82 16 100 20 118 19 C121 70 104 104 64 124 C24 104 7 70 10 19 C28 20 46 16 64 5 Z";
  const inner = "M64 19 C79 27 93 30 106 31 C106 70 93 96 64 111 C35 96 22 70 22 31 C35 30 49 27 64 19 Z";
  const boss =
    mark ||
    stamp(metal, 64, 62, 50) ||
    `<circle cx="64" cy="62" r="13" fill="${fillOf(rim, "round")}" stroke="#15121c" stroke-width="3"/>`;
  return piece(
    `<path d="${outer}" fill="${fillOf(rim)}"/><path d="${inner}" fill="${fillOf(metal)}" stroke="#15121c" stroke-opacity=".6" stroke-width="3"/>${face("M64 19 C79 27 93 30 106 31 C106 70 93 96 64 111 Z", -0.2)}${boss}`,
  );
}

/** A ring; without a gem it is a plain band. @param {string} band */
export function ring(band, gem = "", cut = "diamond") {
  const hoop = `<path fill-rule="evenodd" d="M64 30 A46 44 0 1 0 64.100 30 Z M64 47 A32 29 0 1 1 63.900 47 Z" fill="${fillOf(band)}"/><path d="M26 88 A40 38 0 0 0 102 88 A46 44 0 0 1 26 88 Z" fill="#0d0a18" opacity=".3"/>`;
  if (!gem) return place(piece(hoop + grain(band)) + growth(band, 64, 32, 50), { y: -3, scale: 1 });
  const { light, body, dark } = tonesOf(gem);
  const cuts = {
    diamond: `<path d="M42 14 L86 14 L98 28 L64 58 L30 28 Z" fill="${body}"/><path d="M42 14 L86 14 L76 28 L52 28 Z" fill="${light}"/><path d="M98 28 L64 58 L76 28 Z" fill="${dark}"/><path d="M42 14 L30 28 L52 28 Z" fill="${light}" opacity=".6"/>`,
    round: `<ellipse cx="64" cy="32" rx="27" ry="24" fill="${shade([light, body, dark], "round")}"/><ellipse cx="55" cy="23" rx="9" ry="6" fill="#fff" opacity=".75"/>`,
    drop: `<path d="M64 2 C80 20 90 30 88 42 C86 54 76 58 64 58 C52 58 42 54 40 42 C38 30 48 20 64 2 Z" fill="${shade([light, body, dark], "round")}"/>`,
    long: `<path d="M64 3 L86 30 L64 60 L42 30 Z" fill="${body}"/><path d="M64 3 L42 30 L64 30 Z" fill="${light}"/><path d="M86 30 L64 60 L64 30 Z" fill="${dark}"/>`,
    star: `<path d="M64 3 L73 22 L95 24 L79 38 L84 60 L64 49 L44 60 L49 38 L33 24 L55 22 Z" fill="${shade([light, body, dark])}"/>`,
    shell: `<path d="M64 58 L34 34 C28 18 42 4 64 4 C86 4 100 18 94 34 Z" fill="${shade([light, body, dark])}"/><path d="M64 54 L46 12 M64 54 V8 M64 54 L82 12" stroke="#15121c" stroke-width="3.500"/>`,
    square: `<path d="M42 8 L86 8 L94 18 L94 42 L86 52 L42 52 L34 42 L34 18 Z" fill="${body}"/><path d="M42 8 L86 8 L78 20 L50 20 Z" fill="${light}"/><path d="M94 18 L94 42 L86 52 L78 40 L78 20 Z" fill="${dark}"/>`,
  };
  return (
    piece(place(hoop, { y: 8, scale: 0.95 })) +
    piece(cuts[/** @type {keyof typeof cuts} */ (cut)] ?? cuts.diamond)
  );
}

/** The lines of wood on a wooden band. @param {string} band */
function grain(band) {
  if (!woodKinds.includes(band)) return "";
  return `<path d="M24 66 C32 44 50 36 70 37 M30 96 C44 112 80 114 96 98 M102 62 C106 74 106 84 100 94" stroke="${tonesOf(band).dark}" stroke-width="2.500" fill="none" opacity=".7"/>`;
}

/** A lantern, dark or burning. @param {string} metal */
export function lantern(metal, lit = false) {
  const glass = lit
    ? shade(["#fffbe0", "#ffd24a", "#f08a1c"], "sun")
    : shade(["#8fa3b5", "#4a5a6b", "#273340"]);
  const flame = lit
    ? `<path d="M64 52 C76 66 78 76 72 85 C69 90 59 90 56 85 C50 76 56 68 64 52 Z" fill="#fff6c9"/>`
    : face("M48 54 L56 54 L52 92 L46 92 Z", 0.35);
  const glow = lit
    ? `<circle cx="64" cy="72" r="62" fill="${shade(["#ffcf5a/0.6", "#ffb03a/0"], "sun")}"/>`
    : "";
  return (
    glow +
    piece(
      `<path fill-rule="evenodd" d="M64 2 A17 17 0 1 0 64.1 2 Z M64 8 A11 11 0 1 1 63.9 8 Z" fill="${fillOf(metal)}"/>`,
    ) +
    piece(
      `<path d="M40 44 L88 44 L94 98 L34 98 Z" fill="${glass}"/>${flame}${stampShape(metal, 64, 71, 40)}`,
    ) +
    piece(
      `<path d="M48 24 L80 24 L96 48 L32 48 Z M32 94 L96 94 L102 120 L26 120 Z" fill="${fillOf(metal)}"/><path d="M40 46 L46 46 L40 96 L33 96 Z M88 46 L82 46 L88 96 L95 96 Z" fill="${fillOf(metal)}"/>`,
    )
  );
}

/**
 * A hat: the crown, the brim and the band around it.
 * @param {string} colour
 * @param {{ kind?: "fedora" | "top" | "wide" | "cap" | "beanie", band?: string, feather?: string }} look
 */
export function hat(colour, { kind = "fedora", band = "#2a2030", feather = "" } = {}) {
  const shapes = {
    fedora: [
      "M34 78 C30 40 42 20 56 24 Q64 30 72 24 C88 20 98 40 94 78 Z",
      "M4 80 C24 64 104 64 124 80 C112 104 16 104 4 80 Z",
    ],
    top: ["M34 82 L30 10 C44 4 84 4 98 10 L94 82 Z", "M10 84 C26 72 102 72 118 84 C108 106 20 106 10 84 Z"],
    wide: [
      "M40 72 C38 36 50 24 64 24 C78 24 90 36 88 72 Z",
      "M2 74 C30 56 98 56 126 74 C118 108 10 108 2 74 Z",
    ],
    cap: [
      "M20 82 C18 36 44 20 66 22 C92 24 106 44 106 82 Z",
      "M60 80 C90 70 122 78 126 98 C104 92 84 94 60 98 Z",
    ],
    beanie: [
      "M22 84 C18 38 42 18 64 18 C86 18 110 38 106 84 Z",
      "M16 78 L112 78 Q118 92 112 106 L16 106 Q10 92 16 78 Z",
    ],
  };
  const [crown, brim] = shapes[kind];
  const strip =
    kind === "beanie" || kind === "cap"
      ? ""
      : `<path d="M35 62 L93 62 L94 80 L34 80 Z" fill="${fillOf(band)}"/>`;
  const plume = feather
    ? piece(
        `<path d="M84 74 C84 44 98 20 122 6 C126 36 112 62 92 76 Z" fill="${fillOf(feather)}"/><path d="M88 74 C94 50 106 30 120 10" stroke="#15121c" stroke-opacity=".5" stroke-width="2" fill="none"/>`,
      )
    : "";
  return (
    piece(`<path d="${brim}" fill="${fillOf(colour)}"/>`) +
    piece(`<path d="${crown}" fill="${fillOf(colour)}"/>${strip}`) +
    plume
  );
}

/** A shirt, coat or robe. @param {string} colour @param {{ trim?: string, sleeves?: "long" | "short", mark?: string }} look */
export function shirt(colour, { trim = "#ffffff", sleeves = "long", mark = "" } = {}) {
  const arms =
    sleeves === "long"
      ? "M38 14 L14 32 L4 98 L26 102 L34 60 L34 118 L94 118 L94 60 L102 102 L124 98 L114 32 L90 14 C82 26 46 26 38 14 Z"
      : "M38 14 L8 36 L20 66 L34 58 L32 118 L96 118 L94 58 L108 66 L120 36 L90 14 C82 26 46 26 38 14 Z";
  return piece(
    `<path d="${arms}" fill="${fillOf(colour)}"/>${face("M94 118 L94 58 L84 40 L80 118 Z", -0.2)}<path d="M38 14 C46 26 82 26 90 14" stroke="${trim}" stroke-width="7" fill="none"/><path d="M33 110 L95 110" stroke="${trim}" stroke-width="7"/>${mark}`,
  );
}

/** A pair of sandals. @param {string} sole @param {string} strap @param {"straight" | "crossed"} way the straps lie */
export function sandals(sole, strap, way = "straight") {
  const straps = {
    straight:
      "M34 48 C44 30 70 30 78 48 L74 58 C64 44 48 44 38 58 Z M38 90 C50 80 66 80 80 88 L80 98 C66 90 52 90 38 100 Z",
    crossed: "M34 30 L46 26 L58 50 L68 26 L79 32 L66 64 L82 92 L72 102 L58 78 L46 102 L35 94 L49 64 Z",
  };
  const one = piece(
    `<path d="M44 8 C64 4 78 18 76 44 C74 66 82 84 76 106 C70 124 44 124 40 106 C34 84 42 70 36 46 C32 26 34 12 44 8 Z" fill="${fillOf(sole)}"/><path d="${straps[way]}" fill="${fillOf(strap)}" stroke="#15121c" stroke-width="2"/>`,
  );
  return (
    place(one, { x: -25, turn: -10, scale: 0.93 }) +
    place(one, { x: 25, y: 3, turn: 12, scale: [-0.93, 0.93] })
  );
}

/** A captain's hat with its brim turned up. @param {string} felt @param {string} mark */
export const captainsHat = (felt, mark) =>
  piece(
    `<path d="M4 88 C4 66 16 58 28 48 C34 22 46 10 64 10 C82 10 94 22 100 48 C112 58 124 66 124 88 C108 80 92 104 64 104 C36 104 20 80 4 88 Z" fill="${fillOf(felt)}"/><path d="M9 82 C10 68 22 62 32 51 C38 27 48 16 64 16 C80 16 90 27 96 51 C106 62 118 68 119 82" stroke="${tonesOf("gold").body}" stroke-width="7" fill="none"/>${mark}`,
  );

/** A strip of cloth with holes for the eyes, below the edge of a cap. @param {string} cloth */
export const eyeMask = (cloth) =>
  piece(
    `<path d="M12 74 C28 66 48 68 60 76 C72 68 94 66 108 74 C110 96 96 106 82 104 C72 102 66 94 60 94 C54 94 48 102 38 104 C24 106 10 96 12 74 Z" fill="${fillOf(cloth)}"/><ellipse cx="38" cy="86" rx="11" ry="7" fill="#fff8e0"/><ellipse cx="82" cy="86" rx="11" ry="7" fill="#fff8e0"/>`,
  );

/** A mask with a long beak and a round glass, under a hat. @param {string} leather */
export function beakedMask(leather) {
  const { dark } = tonesOf(leather);
  return (
    piece(
      `<path d="M20 40 C4 60 6 100 26 112 C50 116 60 98 70 92 C92 94 112 106 126 122 C122 88 106 54 84 36 C64 22 36 22 20 40 Z" fill="${fillOf(leather)}"/><path d="M72 92 C84 76 102 84 126 122 M70 56 C92 62 108 84 120 108" stroke="${dark}" stroke-width="4" fill="none"/>`,
    ) +
    piece(
      `<circle cx="50" cy="62" r="19" fill="${fillOf("gold", "round")}"/><circle cx="50" cy="62" r="12" fill="${fillOf("turquoise", "round")}"/>`,
      { line: 2 },
    ) +
    piece(
      `<path d="M6 36 C30 18 70 14 100 30 L96 40 C70 28 34 32 12 48 Z" fill="${fillOf("#5a4030")}"/><path d="M24 30 L32 4 L76 2 L84 24 C64 18 42 20 24 30 Z" fill="${fillOf("#6a4c3a")}"/>`,
    )
  );
}

/** Glasses of one colour. @param {string} colour */
export function spectacles(colour) {
  const { light, body, dark } = tonesOf(colour);
  return piece(
    `<path d="M8 46 L20 40 M120 46 L108 40 M56 58 C60 50 68 50 72 58" stroke="${body}" stroke-width="8" fill="none" stroke-linecap="round"/><path d="M8 46 C22 40 46 42 56 50 C60 74 50 94 32 94 C12 94 4 72 8 46 Z M120 46 C106 40 82 42 72 50 C68 74 78 94 96 94 C116 94 124 72 120 46 Z" fill="${shade([light, body])}" stroke="${mix(body, dark, 0.35)}" stroke-width="7"/><path d="M20 56 L34 54 M84 56 L98 54" stroke="#fff" stroke-width="6" stroke-linecap="round" opacity=".9"/>`,
  );
}

/** @param {string} leather @param {string} cuff */
export const boxingGlove = (leather, cuff) =>
  piece(
    `<path d="M36 84 C12 62 20 16 50 8 C84 0 116 12 118 44 C118 62 110 74 102 86 Z" fill="${fillOf(leather)}"/>${face("M52 16 C66 10 82 12 92 18 C78 20 62 24 48 34 C44 30 46 20 52 16 Z", 0.4)}`,
  ) +
  piece(
    `<path d="M38 88 C16 84 2 62 12 46 C24 36 40 44 52 54 C66 60 76 62 74 74 C70 86 54 90 38 88 Z" fill="${fillOf(leather)}"/>`,
  ) +
  piece(
    `<path d="M34 82 C56 90 84 90 104 82 L108 116 C84 126 54 126 32 116 Z" fill="${fillOf(cuff)}"/><path d="M58 94 l22 18 M80 94 l-22 18" stroke="#15121c" stroke-opacity=".6" stroke-width="4"/>`,
  );

import { chances, darker, lighter, shade } from "../brush.js";
import { eyes, part, skin, soft } from "./parts.js";

/**
 * @typedef {object} HeadLook
 * @property {string} skin
 * @property {keyof typeof hairs | "none"} [hair]
 * @property {string} [hairColour]
 * @property {keyof typeof beards | ""} [beard]
 * @property {import("./parts.js").EyeLook} [eyes]
 * @property {"smile" | "grin" | "stern" | "smirk" | "open" | "tusks" | "sewn" | "none"} [mouth]
 * @property {"human" | "elf" | "orc" | "mouse" | "none"} [ears]
 * @property {"" | "glasses" | "patch" | "scar" | "freckles" | "paint" | "monocle" | "old" | "blush"} [mark]
 * @property {string} [markColour]
 * @property {string} [hat] drawn over the hair
 * @property {string} [behind] drawn behind the head
 * @property {number} [wide] 1 is an ordinary face
 * @property {string} [nose]
 * @property {string} [instead] a head of another kind, drawn in place of all this
 */

/** The hair behind the head and in front of it. @type {Record<string, [string, string]>} */
const hairs = {
  short: [
    "",
    "M93 106 C86 56 116 38 150 38 C184 38 214 56 207 106 C202 86 192 76 178 74 C160 82 130 80 114 72 C104 82 97 92 93 106 Z",
  ],
  side: [
    "",
    "M92 112 C82 58 114 34 156 36 C194 38 216 66 208 112 C204 96 200 84 192 78 C164 86 130 80 117 62 C110 80 98 94 92 112 Z",
  ],
  long: [
    "M92 96 C70 130 76 186 92 208 L208 208 C224 186 230 130 208 96 Z",
    "M92 118 C80 60 114 34 150 34 C186 34 220 60 208 118 C204 96 194 82 178 70 C168 84 122 92 108 84 C100 94 96 104 92 118 Z",
  ],
  bob: [
    "M90 90 C72 120 78 156 96 164 L204 164 C222 156 228 120 210 90 Z",
    "M90 124 C80 58 112 34 150 34 C188 34 220 58 210 124 C206 100 198 86 190 80 C164 88 136 88 110 80 C100 90 94 104 90 124 Z",
  ],
  bun: [
    "M150 6 a27 25 0 1 0 .1 0 Z",
    "M93 110 C84 56 116 36 150 36 C184 36 216 56 207 110 C202 88 190 74 172 68 C158 62 142 62 128 68 C110 74 98 88 93 110 Z",
  ],
  tail: [
    "M190 52 C232 44 256 92 240 160 C234 172 222 170 222 158 C226 112 216 88 188 84 Z",
    "M93 106 C86 56 116 36 150 36 C184 36 214 56 207 106 C200 84 184 70 160 66 C132 64 106 78 93 106 Z",
  ],
  braids: [
    "M92 100 C78 130 74 170 84 214 C90 224 100 222 102 212 C98 176 102 140 106 110 Z M208 100 C222 130 226 170 216 214 C210 224 200 222 198 212 C202 176 198 140 194 110 Z",
    "M92 112 C82 56 114 36 150 36 C186 36 218 56 208 112 C202 88 186 70 152 52 C116 70 98 88 92 112 Z",
  ],
  spiky: [
    "",
    "M92 104 L80 72 L102 70 L98 38 L124 52 L134 18 L152 44 L172 16 L180 50 L206 38 L200 70 L222 74 L208 104 C202 88 194 80 182 76 C160 84 138 82 116 76 C104 82 96 92 92 104 Z",
  ],
  mohawk: ["", "M132 74 C120 30 134 -2 156 2 C180 8 178 44 168 74 C156 66 144 66 132 74 Z"],
  curly: ["", ""],
  fringe: [
    "M92 96 C78 120 82 150 92 160 L208 160 C218 150 222 120 208 96 Z",
    "M92 116 C82 56 114 34 150 34 C186 34 218 56 208 116 C206 104 202 98 196 92 L190 84 L176 90 L162 82 L148 90 L134 82 L120 90 L108 84 C100 94 96 102 92 116 Z",
  ],
  tonsure: [
    "",
    "M92 112 C86 92 92 78 98 74 C102 84 102 92 100 104 Z M208 112 C214 92 208 78 202 74 C198 84 198 92 200 104 Z",
  ],
};

const beards = {
  full: "M96 112 C92 160 122 184 150 184 C178 184 208 160 204 112 C198 132 184 138 172 132 Q150 122 128 132 C116 138 102 132 96 112 Z",
  long: "M96 112 C88 164 112 208 150 226 C188 208 212 164 204 112 C198 132 184 138 172 132 Q150 122 128 132 C116 138 102 132 96 112 Z",
  goatee: "M130 138 Q150 130 170 138 C172 160 160 178 150 180 C140 178 128 160 130 138 Z",
  moustache:
    "M150 132 C140 124 122 126 110 140 C124 146 140 146 150 138 C160 146 176 146 190 140 C178 126 160 124 150 132 Z",
  walrus:
    "M150 130 C134 120 112 130 106 154 C122 158 140 154 150 144 C160 154 178 158 194 154 C188 130 166 120 150 130 Z",
  sides:
    "M94 96 C90 130 98 148 116 156 C110 138 106 118 104 96 Z M206 96 C210 130 202 148 184 156 C190 138 194 118 196 96 Z",
};

const mouths = {
  none: "",
  smile:
    '<path d="M134 140 q16 13 32 0" stroke="#5a1f20" stroke-width="5" fill="none" stroke-linecap="round"/>',
  grin: '<path d="M130 136 Q150 142 170 136 Q168 157 150 158 Q132 157 130 136 Z" fill="#5a1420" stroke="#3a1018" stroke-width="3"/><path d="M133 138.500 Q150 144 167 138.500 L165 145 Q150 149 135 145 Z" fill="#fff"/>',
  stern:
    '<path d="M134 145 q16 -7 32 0" stroke="#5a1f20" stroke-width="5" fill="none" stroke-linecap="round"/>',
  smirk:
    '<path d="M136 143 q18 6 32 -7" stroke="#5a1f20" stroke-width="5" fill="none" stroke-linecap="round"/>',
  open: '<path d="M134 137 Q150 130 166 137 Q170 158 150 159 Q130 158 134 137 Z" fill="#5a1420" stroke="#3a1018" stroke-width="3"/><ellipse cx="150" cy="153" rx="9" ry="5" fill="#e0607a"/>',
  tusks:
    '<path d="M126 144 Q150 136 174 144" stroke="#2a1418" stroke-width="5" fill="none" stroke-linecap="round"/><path d="M128 146 l4 -22 l9 19 Z M172 146 l-4 -22 l-9 19 Z" fill="#fffbe4" stroke="#15121c" stroke-width="2.500"/>',
  sewn: '<path d="M128 142 H172 M134 136 v12 M143 136 v12 M152 136 v12 M161 136 v12 M168 136 v12" stroke="#2a1a1c" stroke-width="3.500" stroke-linecap="round"/>',
};

/** @type {Record<string, (skinColour: string) => string>} */
const earShapes = {
  none: () => "",
  human: (colour) =>
    `<g fill="${soft(colour)}"><ellipse cx="93" cy="112" rx="13" ry="16"/><ellipse cx="207" cy="112" rx="13" ry="16"/></g><path d="M90 106 q6 6 1 14 M210 106 q-6 6 -1 14" stroke="${darker(colour, 0.35)}" stroke-width="3" fill="none"/>`,
  elf: (colour) =>
    `<path d="M102 92 L44 66 Q58 118 100 128 Z M198 92 L256 66 Q242 118 200 128 Z" fill="${soft(colour)}"/><path d="M94 100 L62 82 Q72 108 96 118 Z M206 100 L238 82 Q228 108 204 118 Z" fill="${darker(colour, 0.25)}"/>`,
  orc: (colour) =>
    `<path d="M100 90 L52 84 Q62 122 100 126 Z M200 90 L248 84 Q238 122 200 126 Z" fill="${soft(colour)}"/><circle cx="66" cy="102" r="6" fill="none" stroke="#f5c542" stroke-width="3.500"/>`,
  mouse: (colour) =>
    `<g fill="${soft(colour)}"><circle cx="92" cy="62" r="33"/><circle cx="208" cy="62" r="33"/></g><g fill="#f0b0b0"><circle cx="93" cy="65" r="20"/><circle cx="207" cy="65" r="20"/></g>`,
};

/** @param {NonNullable<HeadLook["mark"]>} mark @param {string} colour */
function markOf(mark, colour) {
  const marks = {
    "": "",
    glasses: `<g fill="#d8f0ff" fill-opacity=".35" stroke="${colour}" stroke-width="5"><circle cx="124" cy="104" r="20"/><circle cx="176" cy="104" r="20"/></g><path d="M144 101 q6 -5 12 0 M104 100 L92 96 M196 100 L208 96" stroke="${colour}" stroke-width="5" fill="none"/>`,
    monocle: `<circle cx="175" cy="104" r="19" fill="#d8f0ff" fill-opacity=".35" stroke="#f5c542" stroke-width="5"/><path d="M184 121 q8 26 2 52" stroke="#f5c542" stroke-width="2.500" fill="none"/>`,
    patch:
      '<path d="M94 74 L206 96" stroke="#1c1822" stroke-width="6"/><path d="M158 92 Q178 84 196 96 Q196 124 176 124 Q158 120 158 92 Z" fill="#1c1822"/>',
    scar: '<path d="M184 78 L166 132 M184 92 l-12 -4 M178 106 l-12 -4 M174 120 l-12 -4" stroke="#b8504a" stroke-width="4" stroke-linecap="round"/>',
    freckles:
      '<g fill="#b0643a" opacity=".65"><circle cx="112" cy="124" r="2.600"/><circle cx="120" cy="129" r="2.600"/><circle cx="127" cy="123" r="2.600"/><circle cx="188" cy="124" r="2.600"/><circle cx="180" cy="129" r="2.600"/><circle cx="173" cy="123" r="2.600"/></g>',
    paint: `<path d="M98 120 L128 126 M98 130 L126 135 M202 120 L172 126 M202 130 L174 135" stroke="${colour}" stroke-width="7" stroke-linecap="round"/><circle cx="150" cy="74" r="7" fill="${colour}"/>`,
    old: '<path d="M106 124 q8 6 6 14 M194 124 q-8 6 -6 14 M130 74 q20 -6 40 0 M134 66 q16 -5 32 0" stroke="#7a4a3a" stroke-opacity=".5" stroke-width="3" fill="none" stroke-linecap="round"/>',
    blush:
      '<g fill="#ff6a6a" opacity=".35"><ellipse cx="112" cy="126" rx="11" ry="7"/><ellipse cx="188" cy="126" rx="11" ry="7"/></g>',
  };
  return marks[mark];
}

/** Loose curls over the top of a head. @param {string} colour */
function curls(colour) {
  const rnd = chances(colour);
  const ball = (/** @type {number} */ angle, /** @type {number} */ reach, /** @type {number} */ r) =>
    `<circle cx="${(150 + Math.cos(angle) * reach).toFixed(0)}" cy="${(102 + Math.sin(angle) * reach * 0.96).toFixed(0)}" r="${(r + rnd(-1.5, 1.5)).toFixed(1)}" fill="${soft(colour)}"/>`;
  const outer = Array.from({ length: 13 }, (_, i) => ball(Math.PI * (0.98 + (i / 12) * 1.04), 60, 17));
  const inner = Array.from({ length: 8 }, (_, i) => ball(Math.PI * (1.16 + (i / 7) * 0.68), 42, 14));
  return outer.join("") + inner.join("");
}

/** The hair that falls behind the shoulders. @param {HeadLook} look */
export function hairBehind({ hair = "short", hairColour = "#4a2f20", instead = "" }) {
  const [back = ""] = hair === "none" || instead ? [] : (hairs[hair] ?? []);
  return back
    ? part(`<path d="${back}" fill="${shade([hairColour, darker(hairColour, 0.45)], "down")}"/>`)
    : "";
}

/** A head from the front, with its middle at 150 and 106. @param {HeadLook} look */
export function head(look) {
  if (look.instead)
    return look.behind ? look.behind + look.instead + (look.hat ?? "") : look.instead + (look.hat ?? "");
  const {
    skin: colour,
    hair = "short",
    hairColour = "#4a2f20",
    beard = "",
    mouth = "smile",
    ears = "human",
    mark = "",
    markColour = "#3a3040",
    hat = "",
    behind = "",
    wide = 1,
  } = look;
  const [, front = ""] = hair === "none" ? [] : (hairs[hair] ?? []);
  const hairFill = skin(hairColour, "slant");
  const strands = `<path d="M118 52 q14 8 12 20 M150 44 q4 14 -4 28 M182 54 q-2 12 -14 18" stroke="${darker(hairColour, 0.45)}" stroke-opacity=".5" stroke-width="3" fill="none"/>`;
  const face = `M150 ${52} C${150 + 40 * wide} 52 ${150 + 58 * wide} 78 ${150 + 57 * wide} 108 C${150 + 56 * wide} 142 ${150 + 32 * wide} 164 150 164 C${150 - 32 * wide} 164 ${150 - 56 * wide} 142 ${150 - 57 * wide} 108 C${150 - 58 * wide} 78 ${150 - 40 * wide} 52 150 52 Z`;
  const nose = `<path d="M145 122 q5 6 11 0" stroke="${darker(look.nose ?? colour, 0.42)}" stroke-width="4.500" fill="none" stroke-linecap="round"/>`;
  const bristle = beard
    ? `<path d="${beards[beard]}" fill="${hairFill}" stroke="${darker(hairColour, 0.6)}" stroke-opacity=".6" stroke-width="2.500"/>`
    : "";
  const underMouth = beard === "full" || beard === "long" || beard === "goatee";
  return (
    behind +
    part(earShapes[ears]?.(colour) ?? "") +
    part(
      `<path d="${face}" fill="${soft(colour)}"/>${markOf(mark === "blush" || mark === "old" || mark === "freckles" || mark === "paint" ? mark : "", markColour)}${nose}${underMouth ? bristle : ""}${mouths[mouth]}${underMouth ? "" : bristle}`,
    ) +
    eyes(150, 104, { gap: 25, size: 12, brow: darker(hairColour, 0.3), ...look.eyes }) +
    markOf(
      mark === "glasses" || mark === "patch" || mark === "scar" || mark === "monocle" ? mark : "",
      markColour,
    ) +
    (hair === "curly" ? part(curls(hairColour)) : "") +
    (front ? part(`<path d="${front}" fill="${hairFill}"/>${hair === "mohawk" ? "" : strands}`) : "") +
    hat
  );
}

/** A hat or helmet from the tables of gear (128 wide), put on a head. @param {string} body @param {number} y of its brim @param {number} size */
export const onHead = (body, y = 74, size = 150) =>
  `<g transform="translate(${150 - size / 2} ${y - size * 0.72}) scale(${size / 128})">${body}</g>`;

/** @param {string} colour */
export const hood = (colour) =>
  part(
    `<path fill-rule="evenodd" d="M150 22 C210 24 236 74 228 128 C224 160 206 184 150 188 C94 184 76 160 72 128 C64 74 90 24 150 22 Z M150 64 C116 62 98 84 98 112 C98 140 116 162 150 164 C184 162 202 140 202 112 C202 84 184 62 150 64 Z" fill="${skin(colour, "slant")}"/>`,
  );

/** @param {string} colour @param {string} knot */
export const bandana = (colour, knot = lighter(colour, 0.3)) =>
  part(
    `<path d="M90 92 C86 50 118 34 150 34 C182 34 214 50 210 92 C180 78 120 78 90 92 Z" fill="${skin(colour, "slant")}"/><g fill="${knot}"><circle cx="120" cy="62" r="5"/><circle cx="150" cy="54" r="5"/><circle cx="180" cy="62" r="5"/></g><path d="M206 84 L240 78 L232 92 L244 104 L208 96 Z" fill="${colour}"/>`,
  );

/** A skull with lights in its eyes. @param {string} bone @param {string} light */
export const skullHead = (bone, light) =>
  part(
    `<path d="M150 44 C194 44 212 76 208 108 C206 126 194 132 188 136 L184 160 Q150 172 116 160 L112 136 C106 132 94 126 92 108 C88 76 106 44 150 44 Z" fill="${soft(bone)}"/><path d="M104 98 C104 84 136 82 140 100 C140 122 108 124 104 98 Z M196 98 C196 84 164 82 160 100 C160 122 192 124 196 98 Z M150 118 l9 17 h-18 Z" fill="#17101c"/><path d="M124 146 V162 M137 148 V166 M150 149 V167 M163 148 V166 M176 146 V162 M114 146 H186" stroke="#17101c" stroke-width="4"/>`,
  ) + eyes(150, 102, { mood: "glow", iris: light, size: 9, gap: 28 });

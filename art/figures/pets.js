import { shade } from "../brush.js";
import { beast } from "./beasts.js";
import { bird } from "./creatures.js";
import { breath, eyes, foot, part, skin, soft } from "./parts.js";

const friendly = /** @type {const} */ ({ mood: "wide", size: 14 });

/** @param {number} frame */
function turtle(frame) {
  const up = breath(frame);
  return (
    foot(110) +
    part(
      `<g fill="${skin("#7ac05a")}"><ellipse cx="70" cy="262" rx="30" ry="22"/><ellipse cx="230" cy="262" rx="30" ry="22"/></g>`,
    ) +
    part(
      `<path d="M42 250 C42 ${150 - up * 4} 100 ${116 - up * 5} 150 ${116 - up * 5} C200 ${116 - up * 5} 258 ${150 - up * 4} 258 250 Q150 282 42 250 Z" fill="${skin("#8a6a3a")}"/><path d="M150 134 L186 160 L176 204 L124 204 L114 160 Z M90 176 L114 160 L124 204 L96 236 L62 226 Z M210 176 L186 160 L176 204 L204 236 L238 226 Z M124 204 L176 204 L190 250 L110 250 Z" fill="#b8924f" stroke="#5a3f20" stroke-width="5" stroke-linejoin="round"/>`,
    ) +
    `<g transform="translate(0 ${66 - up * 4})">${part(`<path d="M150 84 C192 84 206 112 202 142 C198 174 178 190 150 190 C122 190 102 174 98 142 C94 112 108 84 150 84 Z" fill="${soft("#8fd06a")}"/><path d="M128 162 Q150 180 172 162" stroke="#2a5a28" stroke-width="5.5" fill="none" stroke-linecap="round"/><g fill="#ff9a9a" opacity=".5"><ellipse cx="112" cy="154" rx="10" ry="7"/><ellipse cx="188" cy="154" rx="10" ry="7"/></g>`)}${eyes(150, 128, { ...friendly, gap: 25, iris: "#4a6a2a" })}</g>`
  );
}

/** @param {number} frame */
function snail(frame) {
  const up = breath(frame);
  return (
    foot(112) +
    part(
      `<path d="M40 286 C20 286 30 262 60 258 L240 250 C280 252 284 286 250 286 Z" fill="${skin("#e8b078", "slant")}"/>`,
    ) +
    part(
      `<circle cx="186" cy="188" r="${80 + up * 1.5}" fill="${skin("#c05a8a")}"/><path d="M186 188 m-58 0 a58 58 0 1 1 58 58 a44 44 0 1 1 -42 -46 a31 31 0 1 1 32 30 a18 18 0 1 1 -12 -20" stroke="#ffd0e4" stroke-width="10" fill="none" stroke-linecap="round"/>`,
    ) +
    part(
      `<path d="M70 ${166 - up * 3} L58 ${108 - up * 5} M104 ${166 - up * 3} L116 ${104 - up * 5}" stroke="#e8b078" stroke-width="12" stroke-linecap="round"/>`,
    ) +
    part(
      `<path d="M86 ${150 - up * 3} C126 ${150 - up * 3} 134 190 126 232 L116 280 L52 280 L46 232 C38 190 46 ${150 - up * 3} 86 ${150 - up * 3} Z" fill="${soft("#f0c08a")}"/><path d="M68 226 Q86 242 104 226" stroke="#7a3a2a" stroke-width="5.5" fill="none" stroke-linecap="round"/><g fill="#ff8a8a" opacity=".5"><ellipse cx="58" cy="214" rx="9" ry="6"/><ellipse cx="114" cy="214" rx="9" ry="6"/></g>`,
    ) +
    eyes(87, 104 - up * 5, { ...friendly, gap: 29, size: 15, iris: "#7a4a2a", brow: "none" })
  );
}

/** @param {number} frame */
function newt(frame) {
  const up = breath(frame);
  return (
    foot(106) +
    part(
      `<path d="M196 250 C262 266 288 216 ${262 + up * 5} 172" stroke="#ff8a3a" stroke-width="27" fill="none" stroke-linecap="round"/>`,
    ) +
    part(
      `<path d="M98 226 L62 274 M202 226 L238 274 M112 250 L92 284 M188 250 L208 284" stroke="#f0742a" stroke-width="19" stroke-linecap="round"/>`,
    ) +
    part(
      `<path d="M150 140 C200 146 214 200 202 246 C192 274 108 274 98 246 C86 200 100 146 150 140 Z" fill="${skin("#ff8f3f", "slant")}"/><ellipse cx="150" cy="226" rx="34" ry="38" fill="#ffe0a0"/>`,
    ) +
    `<g transform="translate(0 ${-up * 4})">${part(`<path d="M150 62 C214 62 236 94 226 128 C216 162 184 174 150 174 C116 174 84 162 74 128 C64 94 86 62 150 62 Z" fill="${soft("#ff9a4a")}"/><path d="M112 140 Q150 168 188 140" stroke="#8a3414" stroke-width="5.5" fill="none" stroke-linecap="round"/><g fill="#c84a1a" opacity=".7"><circle cx="130" cy="80" r="6"/><circle cx="152" cy="74" r="5"/><circle cx="174" cy="82" r="6"/></g>`)}${eyes(150, 112, { ...friendly, gap: 38, size: 16, iris: "#2a8a6a" })}</g>`
  );
}

/** @param {number} frame */
function butterfly(frame) {
  const spread = [0.8, 0.9, 1][frame] ?? 1;
  const wing = `<path d="M150 150 C176 70 250 30 284 64 C300 100 270 150 226 166 C262 180 270 226 238 246 C202 262 162 214 150 178 Z" fill="${shade(["#ffd24a", "#ff8a1f", "#d8501a"], "slant")}"/><path d="M150 150 C176 70 250 30 284 64 C300 100 270 150 226 166 C262 180 270 226 238 246 C202 262 162 214 150 178 M158 152 L262 82 M160 158 L226 166 M156 170 L232 226" stroke="#2a1a20" stroke-width="9" fill="none" stroke-linejoin="round"/><g fill="#fff"><circle cx="272" cy="70" r="5"/><circle cx="278" cy="90" r="4"/><circle cx="256" cy="58" r="4"/><circle cx="246" cy="238" r="4.5"/><circle cx="254" cy="224" r="4"/></g>`;
  return (
    foot(60) +
    `<g transform="translate(0 ${-breath(frame) * 5})">${part(`<g transform="translate(150 0) scale(${spread} 1) translate(-150 0)">${wing}</g><g transform="translate(150 0) scale(${-spread} 1) translate(-150 0)">${wing}</g>`)}${part('<path d="M136 116 C130 84 116 72 104 66 M164 116 C170 84 184 72 196 66" stroke="#2a1a20" stroke-width="6" fill="none" stroke-linecap="round"/><ellipse cx="150" cy="200" rx="15" ry="52" fill="#4a3040"/>', 2)}${part(`<circle cx="150" cy="136" r="38" fill="${soft("#6a4a5a")}"/><path d="M136 152 Q150 164 164 152" stroke="#1f1018" stroke-width="5" fill="none" stroke-linecap="round"/>`)}${eyes(150, 132, { ...friendly, gap: 16, size: 11, iris: "#c0601f", brow: "#6a4a5a" })}</g>`
  );
}

/** @param {import("./beasts.js").BeastLook} look */
const pet = (look) => (/** @type {number} */ frame) =>
  beast({ ...look, eyes: { ...friendly, ...look.eyes } }, frame);
/** @param {import("./creatures.js").BirdLook} look */
const feathered = (look) => (/** @type {number} */ frame) =>
  bird({ ...look, eyes: { ...friendly, ...look.eyes } }, frame);

/** The pets by the stem of their pictures. @type {Record<string, (frame: number) => string>} */
export const pets = {
  thomas: pet({
    fur: "#d8a060",
    belly: "#fff4e0",
    ears: "side",
    inner: "#a8703a",
    tail: "curl",
    muzzle: "wide",
    mouth: "smile",
    face: "round",
    top: part(
      '<path d="M108 158 Q150 180 192 158 L190 170 Q150 192 110 170 Z" fill="#e0403a"/><circle cx="150" cy="184" r="9" fill="#f5c542"/>',
      2,
    ),
  }),
  jane: pet({
    fur: "#5a5468",
    belly: "#f4f0f8",
    ears: "pointed",
    tail: "curl",
    face: "cheeks",
    nose: "#f08aa0",
    eyes: { iris: "#8ad03a", slit: true },
    size: 0.96,
  }),
  jasper: turtle,
  willow: pet({
    fur: "#9a5a30",
    belly: "#d8a878",
    ears: "small",
    mouth: "buck",
    muzzle: "wide",
    face: "broad",
    tail: "paddle",
    wide: 1.2,
    size: 0.94,
    hand: part(
      `<g transform="rotate(-8 150 222)"><path d="M84 208 H206 V236 H84 Z" fill="${skin("hemlock", "down")}"/><ellipse cx="206" cy="222" rx="9" ry="14" fill="${skin("maple")}"/><path d="M84 208 L70 222 L84 236 Z" fill="${skin("maple", "slant")}"/></g>`,
    ),
  }),
  luna: feathered({
    body: "#a8794a",
    belly: "#fff0d0",
    head: "#b88a58",
    wing: "#8a5f38",
    bill: "hook",
    legs: "#d8c8a0",
    eyes: { iris: "#ffd21f", size: 20 },
    size: 0.95,
  }),
  otto: pet({
    fur: "#5f4a44",
    belly: "#ead9c2",
    ears: "small",
    muzzle: "wide",
    tail: "rudder",
    face: "round",
    wide: 0.84,
    size: 0.98,
    mask: `<path d="M85 112 C104 100 130 108 150 118 C170 108 196 100 215 112 C212 146 184 166 150 166 C116 166 88 146 85 112 Z" fill="${soft("#ead9c2")}"/>`,
    top: '<path d="M112 134 L78 128 M112 142 L80 146 M188 134 L222 128 M188 142 L220 146" stroke="#fff" stroke-width="3" stroke-linecap="round"/>',
    hand: part(
      `<path d="M150 246 L112 216 C110 186 190 186 188 216 Z" fill="${skin("#ff9a8a", "slant")}"/><path d="M150 244 L128 202 M150 244 V194 M150 244 L172 202" stroke="#a8403a" stroke-width="4"/>`,
      2,
    ),
  }),
  bella: pet({
    fur: "#b8946a",
    belly: "#f4e4c8",
    ears: "round",
    inner: "#e8b89a",
    size: 0.8,
    wide: 1.2,
    face: "broad",
    hand: part(
      `<path d="M150 232 C120 214 112 190 118 176 C136 184 146 196 150 212 C154 196 164 184 182 176 C188 190 180 214 150 232 Z" fill="${skin("moss", "slant")}"/>`,
      2,
    ),
  }),
  jay: feathered({
    body: "#2f62c8",
    belly: "#7aa8f0",
    head: "#2a2f44",
    wing: "#3f7ae0",
    feather: "#1a2a5a",
    crest: "spikes",
    crestColour: "#2a2f44",
    beak: "#3a3844",
    legs: "#3a3844",
    size: 0.9,
    eyes: { iris: "#5a3a24" },
  }),
  rufus: pet({
    fur: "#c89a68",
    belly: "#f4ead8",
    ears: "side",
    horns: "ram",
    muzzle: "long",
    face: "long",
    hooves: true,
    size: 0.96,
  }),
  mary: snail,
  newton: newt,
  woody: feathered({
    body: "#2f2c38",
    belly: "#f0ece4",
    head: "#e0342a",
    wing: "#3a3644",
    feather: "#f0ece4",
    crest: "flame",
    beak: "#d8d0c0",
    bill: "hook",
    legs: "#8a8a94",
    size: 0.9,
  }),
  emma: butterfly,
  helio: feathered({
    body: "#1fa878",
    belly: "#f0fff4",
    head: "#e0408a",
    wing: "#3fd0b0",
    feather: "#1f7a8a",
    spread: true,
    beak: "#2f2c38",
    bill: "short",
    legs: "#3a3844",
    size: 0.78,
  }),
};

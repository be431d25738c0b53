// biome-ignore-all format: a figure is one line of a table.
import { beast } from "./beasts.js";
import { bee, bird, crab, octopus, scorpion, snake, spider, worble } from "./creatures.js";
import { breath, eyes, foot, part, skin, soft } from "./parts.js";

/** @typedef {import("./armed.js").Figure} Figure */

/** @param {import("./beasts.js").BeastLook} look @returns {Figure} */
const animal = (look) => (frame) => beast(look, frame);

/** The same figure, smaller, for those that spread out. @param {number} size @param {Figure} draw @returns {Figure} */
export const smaller = (size, draw) => (frame) =>
  `<g transform="translate(150 286) scale(${size}) translate(-150 -286)">${draw(frame)}</g>`;

/** @type {Record<string, Figure>} */
export const animals = {
  spider,
  rat: animal({ fur: "#8a7f8f", tail: "thin", mouth: "buck", size: 0.8, face: "cheeks" }),
  rabbit: animal({ fur: "#d8c4b0", belly: "#ffffff", ears: "long", tail: "puff", mouth: "buck", size: 0.88 }),
  bat: smaller(0.88, (frame) => bat(frame)),
  squirrel: animal({ fur: "#b8643a", belly: "#ffe8cc", ears: "tuft", tail: "plume", tip: "#f0a868", mouth: "buck", size: 0.82 }),
  raccoon: animal({ fur: "#8a8f9c", belly: "#d8dce4", tail: "striped", face: "cheeks", size: 0.9, mask: '<path d="M76 110 C96 80 140 84 150 96 C160 84 204 80 224 110 C206 128 170 122 150 112 C130 122 94 128 76 110 Z" fill="#3a3844"/>' }),
  fox: animal({ fur: "#f07a2a", belly: "#fff4e4", ears: "pointed", tail: "bushy", tip: "#ffffff", muzzle: "long", face: "cheeks", size: 0.92 }),
  porcupine: animal({ fur: "#8a6a50", belly: "#e8cfa8", coat: "spikes", size: 0.88 }),
  deer: animal({ fur: "#c08a52", belly: "#f4e4c8", ears: "side", horns: "antlers", muzzle: "long", face: "long", tail: "puff", hooves: true, size: 0.93, mask: '<g fill="#fff" opacity=".7"><circle cx="120" cy="62" r="4"/><circle cx="180" cy="62" r="4"/><circle cx="150" cy="56" r="4"/></g>' }),
  // Birds need their own arrow because bird takes the look first and the frame second, while a
  // Figure is called with the frame alone; the animal helper does the same binding, but for beast.
  // The size goes into the look here instead of through smaller.
  chicken: (frame) => bird({ body: "#f4ece0", crest: "comb", size: 0.88 }, frame),
  sheep: animal({ fur: "#f2ede4", coat: "wool", ears: "side", muzzleColour: "#c8b8a8", hooves: true, size: 0.94, top: part(`<g fill="${skin("#f8f4ec")}"><circle cx="118" cy="58" r="20"/><circle cx="150" cy="48" r="23"/><circle cx="182" cy="58" r="20"/></g>`) }),
  goat: animal({ fur: "#b89070", ears: "side", horns: "goat", muzzle: "long", face: "long", hooves: true, size: 0.92, top: part(`<path d="M136 168 Q150 176 164 168 L150 204 Z" fill="${skin("#e8d8c0", "slant")}"/>`) }),
  cow: animal({ fur: "#f4f0ea", ears: "side", horns: "bull", muzzle: "snout", muzzleColour: "#f0b8b0", nose: "#e89a98", hooves: true, tail: "cow", face: "broad", size: 0.95, mask: '<path d="M168 52 C208 56 226 84 222 108 C192 116 170 98 166 78 Z" fill="#4a3a38"/><path d="M80 92 C92 84 104 92 100 106 C92 112 80 108 80 92 Z" fill="#4a3a38"/>' }),
  bull: animal({ fur: "#6a3f30", belly: "#8a5a44", ears: "side", horns: "bull", muzzle: "snout", muzzleColour: "#b88a78", nose: "#8a5a50", hooves: true, tail: "cow", face: "broad", wide: 1.3, eyes: { iris: "#e0342a" }, top: '<path d="M136 138 a14 14 0 0 0 28 0" fill="none" stroke="#f5c542" stroke-width="6"/>' }),
  crab: smaller(0.84, crab),
  octopus: smaller(0.9, (frame) => octopus("#b05ae0", "#f0c0ff", frame, { reach: 0.92 })),
  worble,
  // Wing and feather colours are given here but not for the chicken, so bird has to manage with
  // looks that leave such keys out. The same holds for belly, head, bill and crest, which differ
  // from one bird entry to the next.
  seagull: (frame) => bird({ body: "#f4f8ff", wing: "#a8b4c4", feather: "#2f3440", size: 0.92 }, frame),
  scorpion: smaller(0.92, scorpion),
  snake,
  bee: smaller(0.9, bee),
  cougar: animal({ fur: "#d0975a", belly: "#fbeacb", ears: "round", tail: "curl", muzzle: "wide", mouth: "fangs", face: "cheeks", eyes: { iris: "#8ac03a" } }),
  // At 0.7 this is the smallest of the four birds, and the one that sets spread. The size is
  // bird's own setting, so it need not match the factors given to smaller, which scale a finished
  // drawing about the point 150 286.
  falcon: (frame) => bird({ body: "#7a5a42", belly: "#f0dfc0", bill: "hook", spread: true, size: 0.7 }, frame),
  // The one bird with a head colour of its own; the other three pass none. The crest colour goes
  // together with the crest, so change or remove the two as a pair.
  duck: (frame) => bird({ body: "#8a5f40", head: "#1f8a4f", belly: "#d8d0c4", bill: "flat", crest: "band", crestColour: "#ffffff", size: 0.86 }, frame),
  wolf: animal({ fur: "#7a8496", belly: "#dfe6ee", ears: "pointed", tail: "bushy", muzzle: "long", mouth: "fangs", face: "cheeks", eyes: { iris: "#f0c02a" } }),
  moose: animal({ fur: "#7a5238", ears: "side", horns: "moose", muzzle: "wide", face: "long", hooves: true, wide: 1.15, size: 0.95 }),
  brown_bear: animal({ fur: "#8a5630", belly: "#d8a878", muzzle: "wide", mouth: "roar", face: "broad", wide: 1.3 }),
  sasquatch: animal({ fur: "#7a4f30", belly: "#a87a50", ears: "none", coat: "shag", muzzle: "flat", muzzleColour: "#c89a78", mouth: "fangs", wide: 1.25, mask: '<path d="M104 84 Q150 66 196 84 Q206 128 150 156 Q94 128 104 84 Z" fill="#c89a78"/>', nose: "#5a3422" }),
  smilodon: animal({ fur: "#c8843a", belly: "#fbe4b8", ears: "round", tail: "curl", muzzle: "wide", mouth: "sabers", face: "cheeks", wide: 1.25, eyes: { iris: "#f0e02a" }, mask: '<path d="M108 62 l10 22 M128 52 l6 22 M172 52 l-6 22 M192 62 l-10 22" stroke="#5a3018" stroke-width="8" stroke-linecap="round"/>' }),
  mammoth: animal({ fur: "#7a4f3a", coat: "shag", ears: "side", horns: "tusks", muzzle: "flat", mouth: "none", wide: 1.3, trunk: true, face: "broad" }),
  yeti: smaller(0.93, animal({ fur: "#dff0ff", belly: "#b8d8f0", ears: "none", coat: "shag", muzzle: "flat", muzzleColour: "#8fb8e0", mouth: "fangs", wide: 1.3, horns: "goat", nose: "#4a6a9a", eyes: { iris: "#2f9aff" }, mask: '<path d="M104 84 Q150 66 196 84 Q206 128 150 156 Q94 128 104 84 Z" fill="#8fb8e0"/>' })),
};

/** @param {number} frame */
function bat(frame) {
  // One value for the frame drives both the wings and the lift of the body, which keeps the two in
  // step.
  const up = breath(frame);
  // Side is -1 or 1 and mirrors the wing about x = 150: the root lies at 110 or 190 and the tip at
  // 8 or 292. The root stays still while the share of up grows outwards, 12, then 16, then 18, so
  // the wing bends instead of sliding. The tip is at y = 104 when up is 0 and at 86 when it is 1.
  const wing = (/** @type {number} */ side) =>
    `<path d="M${150 + side * 40} 150 C${150 + side * 70} ${110 - up * 12} ${150 + side * 110} ${94 - up * 16} ${150 + side * 142} ${104 - up * 18} C${150 + side * 136} 130 ${150 + side * 138} 150 ${150 + side * 144} ${176 - up * 8} Q${150 + side * 120} 160 ${150 + side * 108} 190 Q${150 + side * 88} 172 ${150 + side * 72} 204 Q${150 + side * 58} 188 ${150 + side * 40} 200 Z" fill="${skin("#6a4a80", "slant")}"/>`;
  // The foot is drawn outside the moving group, so it stays put while the bat shifts from 6 units
  // down at up = 0 to none at up = 1. Inside, the order is the painting order: wings, ears, body
  // with its mouth, then eyes. The body has to follow the wings because it covers their roots.
  return `${foot(56)}<g transform="translate(0 ${-up * 6 + 6})">${part(wing(-1) + wing(1))}${part(`<path d="M104 110 L98 52 L138 88 Z M196 110 L202 52 L162 88 Z" fill="${skin("#6a4a80", "slant")}"/><path d="M110 92 L108 68 L126 84 Z M190 92 L192 68 L174 84 Z" fill="#e89ab0"/>`)}${part(`<path d="M150 82 C196 82 214 124 206 164 C198 206 176 226 150 226 C124 226 102 206 94 164 C86 124 104 82 150 82 Z" fill="${soft("#82609a")}"/><path d="M126 172 Q150 186 174 172 L168 178 L164 190 L158 181 Q150 183 142 181 L136 190 L132 178 Z" fill="#fff" stroke="#2a1430" stroke-width="3"/>`)}${eyes(150, 140, { mood: "angry", gap: 27, size: 14, iris: "#e0344a" })}</g>`;
}

/*
 * Draws an animal seen from the front as SVG text, put together from a look and a frame number.
 * The beast function fills in defaults, works out the body's half width and the breath of the
 * frame, picks shapes from the tables by name and joins them from back to front. The pieces fit
 * without any measuring because they share one set of coordinates, with the middle at x = 150 and
 * the ground at y = 286. The random bits of the coat come from a seed, so the same look and frame
 * give the same drawing.
 */
import { chances, darker, lighter, shade } from "../brush.js";
import { breath, eyes, foot, part, skin, soft } from "./parts.js";

/**
 * @typedef {object} BeastLook
 * @property {string} fur
 * @property {string} [belly]
 * @property {"round" | "small" | "pointed" | "long" | "side" | "tuft" | "none"} [ears]
 * @property {string} [inner]
 * @property {"" | "bushy" | "plume" | "thin" | "puff" | "striped" | "curl" | "cow" | "paddle" | "rudder"} [tail]
 * @property {string} [tip] of the tail
 * @property {"" | "goat" | "bull" | "ram" | "antlers" | "moose" | "tusks"} [horns]
 * @property {"short" | "long" | "wide" | "flat" | "snout"} [muzzle]
 * @property {string} [muzzleColour]
 * @property {string} [nose]
 * @property {"smile" | "fangs" | "buck" | "sabers" | "roar" | "none"} [mouth]
 * @property {import("./parts.js").EyeLook} [eyes]
 * @property {string} [mask] markings on the face
 * @property {number} [size]
 * @property {number} [wide] of the body
 * @property {"" | "spikes" | "wool" | "shag"} [coat]
 * @property {string} [extra] what is drawn over it, like clothes
 * @property {string} [hand] what is held, drawn before the arms
 * @property {boolean} [hooves]
 * @property {"round" | "cheeks" | "long" | "broad"} [face]
 * @property {string} [top] drawn over the head
 * @property {boolean} [trunk]
 */

/** @type {Record<string, (look: BeastLook, sway: number) => string>} */
const tails = {
  // Sway is the breath value that beast passes in, turned into a few degrees about the point where
  // the tail meets the body. Tail and tip carry the same turn, otherwise the tip would slide off.
  // A missing tip colour is made from the fur: the wolf's #7a8496 goes halfway to white and gives
  // #bdc2cb.
  bushy: ({ fur, tip = lighter(fur, 0.5) }, sway) =>
    part(
      `<path d="M196 262 C240 270 276 236 268 184 C262 150 236 138 224 154 C236 186 214 214 186 232 Z" fill="${skin(fur, "slant")}" transform="rotate(${sway * 4} 196 262)"/><path d="M268 184 C262 150 236 138 224 154 C230 170 228 182 224 192 C242 184 258 184 268 190 Z" fill="${tip}" transform="rotate(${sway * 4} 196 262)"/>`,
    ),
  plume: ({ fur, tip = lighter(fur, 0.4) }, sway) =>
    part(
      `<g transform="rotate(${sway * 3} 196 262)"><path d="M180 272 C252 290 302 240 292 180 C284 142 252 128 256 102 C260 82 286 82 298 104 C316 44 250 8 208 46 C170 84 206 150 204 190 C202 214 192 228 176 238 Z" fill="${skin(fur, "slant")}"/><path d="M206 256 C252 250 264 214 254 180 C246 150 222 130 228 92 C232 70 250 58 270 62" stroke="${tip}" stroke-width="17" fill="none" stroke-linecap="round"/></g>`,
    ),
  striped: ({ fur, tip = "#3a3440" }, sway) =>
    part(
      `<g transform="rotate(${sway * 4} 196 262)"><path d="M196 262 C240 266 272 232 264 188 C258 160 236 160 230 176 C236 200 214 222 186 232 Z" fill="${skin(fur, "slant")}"/><path d="M264 190 L232 196 L230 176 C236 160 258 160 264 190 Z M262 222 L234 208 L224 216 L250 242 Z" fill="${tip}"/></g>`,
    ),
  // The tip colour paints the whole tail here and the fur is not used, so the grey rat, which sets
  // no tip, gets a pink tail. Paddle and puff treat tip in the same way.
  thin: ({ tip = "#e8a0a0" }, sway) =>
    part(
      `<path d="M192 266 C236 280 262 256 252 226 C246 206 262 196 274 202" stroke="${tip}" stroke-width="9" fill="none" stroke-linecap="round" transform="rotate(${sway * 3} 192 266)"/>`,
      2.4,
    ),
  puff: ({ tip = "#ffffff" }) => part(`<circle cx="206" cy="252" r="20" fill="${skin(tip)}"/>`),
  curl: ({ fur }, sway) =>
    part(
      `<path d="M194 258 C244 268 262 220 240 190" stroke="${fur}" stroke-width="17" fill="none" stroke-linecap="round" transform="rotate(${sway * 4} 194 258)"/>`,
      2.6,
    ),
  cow: ({ fur, tip = darker(fur, 0.4) }, sway) =>
    part(
      `<g transform="rotate(${sway * 5} 196 250)"><path d="M196 236 C236 236 248 214 254 192" stroke="${fur}" stroke-width="8" fill="none" stroke-linecap="round"/><path d="M246 196 C244 176 254 164 264 160 C272 176 268 192 260 202 Z" fill="${tip}"/></g>`,
      2.4,
    ),
  paddle: ({ tip = "#5a4038" }, sway) =>
    part(
      `<g transform="rotate(${sway * 4} 196 266)"><path d="M186 270 C206 262 200 236 214 204 C226 172 262 164 280 188 C296 214 282 262 246 278 C226 286 200 286 186 280 Z" fill="${skin(tip, "slant")}"/><path d="M222 200 L272 262 M212 222 L250 274 M244 184 L288 234 M276 186 L216 240 M288 208 L226 266 M246 180 L212 212" stroke="${darker(tip, 0.55)}" stroke-width="4" stroke-linecap="round"/></g>`,
    ),
  rudder: ({ fur }, sway) =>
    part(
      `<path d="M178 250 C214 246 240 262 292 240 C286 270 246 290 182 286 Z" fill="${skin(fur, "slant")}" transform="rotate(${sway * 4} 182 268)"/>`,
    ),
};

/** @type {Record<string, (look: BeastLook) => string>} */
const earShapes = {
  // Left and right ears mirror each other about x = 150, so matching x values add up to 300, as 89
  // and 211 do. The face is painted afterwards and hides the inner edges, which lets the shapes
  // reach under it.
  small: ({ fur, inner = "#e8a8a0" }) =>
    `<g fill="${skin(fur)}"><circle cx="89" cy="84" r="14"/><circle cx="211" cy="84" r="14"/></g><g fill="${inner}"><circle cx="89" cy="85" r="7"/><circle cx="211" cy="85" r="7"/></g>`,
  round: ({ fur, inner = "#e8a8a0" }) =>
    `<g fill="${skin(fur)}"><circle cx="98" cy="70" r="25"/><circle cx="202" cy="70" r="25"/></g><g fill="${inner}"><circle cx="100" cy="73" r="14"/><circle cx="200" cy="73" r="14"/></g>`,
  pointed: ({ fur, inner = "#e8a8a0" }) =>
    `<path d="M88 96 L82 24 L136 66 Z M212 96 L218 24 L164 66 Z" fill="${skin(fur, "slant")}"/><path d="M96 82 L93 46 L120 68 Z M204 82 L207 46 L180 68 Z" fill="${inner}"/>`,
  long: ({ fur, inner = "#f0b0b8" }) =>
    `<path d="M120 72 C96 50 92 8 108 2 C126 -2 138 40 138 66 Z M180 72 C204 50 208 8 192 2 C174 -2 162 40 162 66 Z" fill="${skin(fur, "slant")}"/><path d="M120 60 C106 42 104 18 110 14 C120 14 128 40 128 60 Z M180 60 C194 42 196 18 190 14 C180 14 172 40 172 60 Z" fill="${inner}"/>`,
  side: ({ fur, inner = "#e8a8a0" }) =>
    `<path d="M94 84 C66 62 44 70 38 84 C48 104 74 110 96 104 Z M206 84 C234 62 256 70 262 84 C252 104 226 110 204 104 Z" fill="${skin(fur, "slant")}"/><path d="M88 88 C70 76 56 80 50 86 C60 98 76 100 90 98 Z M212 88 C230 76 244 80 250 86 C240 98 224 100 210 98 Z" fill="${inner}"/>`,
  tuft: ({ fur, inner = "#e8c0a0" }) =>
    `<path d="M92 88 L84 34 L78 20 L94 30 L130 64 Z M208 88 L216 34 L222 20 L206 30 L170 64 Z" fill="${skin(fur, "slant")}"/><path d="M98 78 L94 48 L116 66 Z M202 78 L206 48 L184 66 Z" fill="${inner}"/>`,
  // Needed as an entry of its own because a look without ears set gets round ones.
  none: () => "",
};

/** @type {Record<string, string>} */
const hornShapes = {
  goat: `<path d="M122 62 C108 40 106 14 124 -4 C122 20 134 40 144 58 Z M178 62 C192 40 194 14 176 -4 C178 20 166 40 156 58 Z" fill="${"HORN"}"/><path d="M112 34 l14 -4 M110 20 l13 -3 M188 34 l-14 -4 M190 20 l-13 -3" stroke="#6a5a4a" stroke-width="3"/>`,
  bull: `<path d="M112 70 C74 76 46 54 48 18 C64 42 92 46 124 54 Z M188 70 C226 76 254 54 252 18 C236 42 208 46 176 54 Z" fill="${"HORN"}"/>`,
  ram: `<path d="M133 42 C123 40 91 23 75 26 C58 29 39 46 32 60 C25 73 27 96 33 108 C39 119 57 129 68 131 C79 133 94 126 101 119 C108 112 110 98 109 90 C107 83 99 75 93 73 C88 71 79 75 76 76 L78 81 C79 81 85 79 87 81 C90 82 94 86 94 90 C95 94 93 100 90 104 C87 107 80 109 75 108 C69 107 62 103 60 98 C57 92 57 83 60 77 C63 71 71 65 78 64 C85 62 98 69 102 71 Z M167 42 C177 40 209 23 225 26 C242 29 261 46 268 60 C275 73 273 96 267 108 C261 119 243 129 232 131 C221 133 206 126 199 119 C192 112 190 98 191 90 C193 83 201 75 207 73 C212 71 221 75 224 76 L222 81 C221 81 215 79 213 81 C210 82 206 86 206 90 C205 94 207 100 210 104 C213 107 220 109 225 108 C231 107 238 103 240 98 C243 92 243 83 240 77 C237 71 229 65 222 64 C215 62 202 69 198 71 Z" fill="${"HORN"}"/><path d="M80 62 Q76 44 81 26 M62 72 Q47 64 39 50 M57 91 Q43 96 29 93 M66 106 Q61 117 51 124 M82 109 Q86 118 85 128 M94 100 Q101 102 106 109 M95 87 Q100 84 106 85 M220 62 Q224 44 219 26 M238 72 Q253 64 261 50 M243 91 Q257 96 271 93 M234 106 Q239 117 249 124 M218 109 Q214 118 215 128 M206 100 Q199 102 194 109 M205 87 Q200 84 194 85" stroke="#7a6448" stroke-width="3.5" fill="none"/>`,
  antlers: `<path d="M124 60 C112 36 90 34 76 6 M104 36 C92 34 82 36 70 32 M92 26 C94 14 98 6 102 -2 M176 60 C188 36 210 34 224 6 M196 36 C208 34 218 36 230 32 M208 26 C206 14 202 6 198 -2" stroke="#a8824f" stroke-width="10" fill="none" stroke-linecap="round"/>`,
  moose: `<path d="M118 62 C84 60 40 52 22 6 C36 20 44 22 50 4 C56 20 64 22 74 2 C76 22 86 26 100 8 C100 30 116 42 130 54 Z M182 62 C216 60 260 52 278 6 C264 20 256 22 250 4 C244 20 236 22 226 2 C224 22 214 26 200 8 C200 30 184 42 170 54 Z" fill="${"HORN"}"/>`,
  tusks: `<path d="M110 152 C96 190 106 218 134 214 C118 202 122 180 130 158 Z M190 152 C204 190 194 218 166 214 C182 202 178 180 170 158 Z" fill="${"HORN"}"/>`,
};

/** @type {Record<string, [number, number, number]>} the middle's height and the half axes */
const muzzles = {
  short: [132, 25, 19],
  long: [136, 24, 27],
  wide: [136, 40, 27],
  flat: [126, 30, 17],
  snout: [138, 30, 24],
};

/** @param {NonNullable<BeastLook["mouth"]>} kind @param {number} y */
function mouthOf(kind, y) {
  // Y is the top of the mouth, and the shapes are placed from it so that they follow the muzzle.
  // The smile stands apart because buck draws it too and hangs the teeth 14 below y.
  const smile = `<path d="M150 ${y} v9 M150 ${y + 9} q-9 10 -19 3 M150 ${y + 9} q9 10 19 3" stroke="#15121c" stroke-width="4" fill="none" stroke-linecap="round"/>`;
  const kinds = {
    none: "",
    smile,
    buck: `${smile}<path d="M142 ${y + 14} h16 v14 q-8 4 -16 0 Z M150 ${y + 14} v15" fill="#fff" stroke="#15121c" stroke-width="2.5"/>`,
    fangs: `<path d="M126 ${y + 8} Q150 ${y + 18} 174 ${y + 8}" stroke="#15121c" stroke-width="4.5" fill="none" stroke-linecap="round"/><path d="M132 ${y + 11} l5 12 l5 -10 Z M168 ${y + 11} l-5 12 l-5 -10 Z" fill="#fff" stroke="#15121c" stroke-width="2"/>`,
    sabers: `<path d="M122 ${y + 8} Q150 ${y + 18} 178 ${y + 8}" stroke="#15121c" stroke-width="4.5" fill="none" stroke-linecap="round"/><path d="M126 ${y + 10} q2 26 10 42 q6 -16 5 -38 Z M174 ${y + 10} q-2 26 -10 42 q-6 -16 -5 -38 Z" fill="#fffbe8" stroke="#15121c" stroke-width="2.5"/>`,
    roar: `<path d="M124 ${y + 4} Q150 ${y - 2} 176 ${y + 4} Q174 ${y + 34} 150 ${y + 35} Q126 ${y + 34} 124 ${y + 4} Z" fill="#5a1420" stroke="#15121c" stroke-width="3.5"/><path d="M130 ${y + 4} l6 13 l6 -14 Z M170 ${y + 4} l-6 13 l-6 -14 Z M138 ${y + 33} l5 -9 l5 10 Z M162 ${y + 33} l-5 -9 l-5 10 Z" fill="#fff"/><ellipse cx="150" cy="${y + 28}" rx="12" ry="6" fill="#e0607a"/>`,
  };
  return kinds[kind];
}

/** Hair, wool or spines around the body. @param {BeastLook} look @param {number} half */
function coatOf({ coat = "", fur }, half) {
  // Seeding with the fur colour gives the same curls and locks in each frame; fresh random numbers
  // would make the coat flicker. A new fur colour therefore also changes the coat's outline a
  // little.
  const rnd = chances(fur);
  if (coat === "spikes") {
    const spikes = Array.from({ length: 23 }, (_, i) => {
      // With y pointing down, angles from 0.93π to 2.07π run from just below the left horizontal,
      // over the top, to just below the right one. Spike 11 is the middle one and points straight
      // up at 1.5π.
      const angle = Math.PI * (0.93 + (i / 22) * 1.14);
      const [cx, cy] = [150, 190];
      // Even spikes reach 128 and odd ones 140, and heights are stretched by 1.1, so the middle
      // spike ends at 150 36. Each base is 0.18 radians wide while the step is about 0.163, so
      // neighbours overlap and leave no gaps.
      const reach = 128 + (i % 2) * 12;
      const point = (/** @type {number} */ turn, /** @type {number} */ r) =>
        `${(cx + Math.cos(turn) * r).toFixed(0)} ${(cy + Math.sin(turn) * r * 1.1).toFixed(0)}`;
      return `<path d="M${point(angle - 0.09, 60)} L${point(angle, reach)} L${point(angle + 0.09, 60)} Z" fill="${shade(["#f8ecd0", "#7a6050", "#2f2430"], "down")}"/>`;
    });
    return part(spikes.join(""), 2);
  }
  if (coat === "wool") {
    const curls = Array.from({ length: 30 }, (_, i) => {
      // Dividing by 30 and not 29 keeps the last curl from landing on the first. The centres lie
      // 12 degrees apart in angle on an ellipse; for a half width of 62 its axes are 64 and 52.
      const angle = (i / 30) * Math.PI * 2;
      return `<circle cx="${(150 + Math.cos(angle) * (half + 2)).toFixed(0)}" cy="${(216 + Math.sin(angle) * 52).toFixed(0)}" r="${(20 + rnd(0, 5)).toFixed(0)}"/>`;
    });
    // The ellipse fills the middle that the ring leaves open, and stands in for the body that
    // beast leaves out for wool.
    return part(
      `<g fill="${skin(fur)}">${curls.join("")}<ellipse cx="150" cy="216" rx="${half}" ry="56"/></g>`,
    );
  }
  if (coat === "shag") {
    const locks = Array.from({ length: 19 }, (_, i) => {
      // Locks run from left to right, 14 units past the body on both sides: a half width of 77.5
      // gives x from 58.5 to 241.5. The path below relies on that direction. Their ends alternate
      // around 262 and 284, up to 4 either way, which makes the ragged hem.
      const x = 150 - half - 14 + (i / 18) * (half * 2 + 28);
      return `L${(x - 4).toFixed(0)} ${(262 + (i % 2) * 22 + rnd(-4, 4)).toFixed(0)}`;
    });
    return part(
      `<path d="M${150 - half * 0.8} 140 C${150 - half - 30} 180 ${150 - half - 24} 230 ${150 - half - 18} 262 ${locks.join(" ")} C${150 + half + 24} 230 ${150 + half + 30} 180 ${150 + half * 0.8} 140 Z" fill="${skin(fur, "slant")}"/>`,
    );
  }
  return "";
}

/**
 * Eyes, ears, horns and masks sit at fixed places whatever the face, so a new outline has to stay
 * centred on x = 150 and leave room for eyes at y = 98.
 */
const faces = {
  round:
    "M150 46 C196 46 218 76 216 108 C214 142 186 162 150 162 C114 162 86 142 84 108 C82 76 104 46 150 46 Z",
  cheeks:
    "M150 46 C190 46 208 66 212 92 L234 120 L212 124 L214 142 L190 146 C180 158 166 164 150 164 C134 164 120 158 110 146 L86 142 L88 124 L66 120 L88 92 C92 66 110 46 150 46 Z",
  long: "M150 44 C184 44 204 66 202 94 C200 130 184 172 150 172 C116 172 100 130 98 94 C96 66 116 44 150 44 Z",
  broad:
    "M150 50 C204 48 230 84 226 114 C222 148 190 166 150 166 C110 166 78 148 74 114 C70 84 96 48 150 50 Z",
};

/** An animal that sits and looks at you. @param {BeastLook} look @param {number} frame */
export function beast(look, frame) {
  const {
    fur,
    belly = lighter(fur, 0.5),
    ears = "round",
    tail = "",
    horns = "",
    face = "round",
    top = "",
    trunk = false,
    muzzle = "short",
    nose = "#2a2028",
    mouth = "smile",
    mask = "",
    size = 1,
    wide = 1,
    extra = "",
    hand = "",
    hooves = false,
  } = look;
  const up = breath(frame);
  // Half the body's width, 62 for a normal animal and 80.6 for wide 1.3. Body, coat, feet and
  // ground take it, while limbs and head keep their size.
  const half = 62 * wide;
  const [my, mw, mh] = muzzles[muzzle] ?? [132, 25, 19];
  const feet = hooves ? "#4a3a38" : lighter(fur, 0.18);
  const body = `M${150 - half * 0.62} 150 C${150 - half * 1.12} 190 ${150 - half * 1.25} 262 ${150 - half * 0.86} 284 L${150 + half * 0.86} 284 C${150 + half * 1.25} 262 ${150 + half * 1.12} 190 ${150 + half * 0.62} 150 Z`;
  const limbs = hooves
    ? `<path d="M118 210 L112 286 L138 286 L140 210 Z M182 210 L188 286 L162 286 L160 210 Z" fill="${skin(fur, "across")}"/><path d="M111 270 h28 v17 h-29 Z M189 270 h-28 v17 h29 Z" fill="${feet}"/>`
    : `<path d="M116 204 C108 238 108 262 112 276 C114 290 140 290 142 276 C144 250 142 226 140 206 Z M184 204 C192 238 192 262 188 276 C186 290 160 290 158 276 C156 250 158 226 160 206 Z" fill="${skin(fur, "slant")}"/><path d="M121 282 v-9 M131 282 v-9 M169 282 v-9 M179 282 v-9" stroke="#15121c" stroke-width="3" stroke-linecap="round"/>`;
  // Horn shapes are plain strings, unlike the ears, so the word HORN in them is swapped for the
  // bone fill only here. Antlers are drawn with a stroke and have no such word, so they pass
  // through unchanged.
  const horn = horns ? part((hornShapes[horns] ?? "").replaceAll("HORN", skin("bone", "slant"))) : "";
  // Tusks and ram horns lie over the face; the others go behind it, which hides their roots.
  const inFront = horns === "tusks" || horns === "ram";
  const muzzleFill = look.muzzleColour ?? belly;
  const noseShape =
    muzzle === "snout"
      ? `<ellipse cx="150" cy="${my - 2}" rx="20" ry="15" fill="${nose}" stroke="#15121c" stroke-width="3"/><ellipse cx="143" cy="${my - 2}" rx="3.5" ry="5" fill="#15121c"/><ellipse cx="157" cy="${my - 2}" rx="3.5" ry="5" fill="#15121c"/>`
      : `<path d="M${150 - mw * 0.42} ${my - mh * 0.62} Q150 ${my - mh * 1.05} ${150 + mw * 0.42} ${my - mh * 0.62} Q${150 + mw * 0.3} ${my - mh * 0.05} 150 ${my + mh * 0.04} Q${150 - mw * 0.3} ${my - mh * 0.05} ${150 - mw * 0.42} ${my - mh * 0.62} Z" fill="${nose}"/><ellipse cx="${150 - mw * 0.12}" cy="${my - mh * 0.6}" rx="4" ry="2.2" fill="#fff" opacity=".7"/>`;
  // Later pieces cover earlier ones: the muzzle goes over the mask, and a mammoth's tusks over its
  // trunk. The look's eyes are spread after the mood, so a look can replace the angry one.
  const head =
    (horns && !inFront ? horn : "") +
    part(earShapes[ears]?.(look) ?? "") +
    part(
      `<path d="${faces[face]}" fill="${soft(fur)}"/>${mask}<ellipse cx="150" cy="${my}" rx="${mw}" ry="${mh}" fill="${soft(muzzleFill)}"/>${noseShape}${mouthOf(mouth, my + mh * 0.08)}`,
    ) +
    eyes(150, 98, { mood: "angry", ...look.eyes }) +
    (trunk
      ? part(
          `<path d="M134 118 C130 160 134 190 128 214 C126 230 148 236 152 222 C158 200 164 160 166 118 C158 108 142 108 134 118 Z" fill="${skin(fur, "slant")}"/><path d="M136 146 h27 M135 164 h26 M133 182 h24 M131 200 h22" stroke="${darker(fur, 0.5)}" stroke-width="3.5"/>`,
        )
      : "") +
    (inFront ? horn : "") +
    top;
  // Joined from back to front, with the limbs after the hand so that they cover what is held. Head
  // and extra share a group that rises 3.5 units per unit of breath, so clothes move along. If
  // extra holds the head marker, the text before it goes behind the head and the text after it in
  // front; without one, all of it goes in front. Only one marker is expected, as only the first
  // two pieces are used.
  const drawn =
    (tails[tail]?.(look, up) ?? "") +
    coatOf(look, half) +
    (look.coat === "wool"
      ? ""
      : part(
          `<path d="${body}" fill="${skin(fur, "slant")}"/><path d="M150 168 C${150 + half * 0.66} 176 ${150 + half * 0.62} 282 150 283 C${150 - half * 0.62} 282 ${150 - half * 0.66} 176 150 168 Z" fill="${soft(belly)}"/>`,
        )) +
    part(
      `<ellipse cx="${150 - half * 0.86}" cy="274" rx="24" ry="14" fill="${skin(feet)}"/><ellipse cx="${150 + half * 0.86}" cy="274" rx="24" ry="14" fill="${skin(feet)}"/>`,
    ) +
    hand +
    part(limbs) +
    `<g transform="translate(0 ${-up * 3.5})">${extra.includes("<!--head-->") ? extra.split("<!--head-->")[0] : ""}${head}${extra.includes("<!--head-->") ? extra.split("<!--head-->")[1] : extra}</g>`;
  // Scaling about 150 286 keeps the animal on the ground while it breathes: at up = 1 it is 0.6%
  // narrower and 1.2% taller. The foot stays outside this group so that it does not breathe, and
  // so has to be multiplied by size itself; the rat gets 62 × 1.5 × 0.8 = 74.4.
  return `${foot(half * 1.5 * size)}<g transform="translate(150 286) scale(${size * (1 - up * 0.006)} ${size * (1 + up * 0.012)}) translate(-150 -286)">${drawn}</g>`;
}

import { darker, lighter, shade } from "../brush.js";
import { hairBehind, head } from "./heads.js";
import { breath, foot, held, part, skin } from "./parts.js";

/**
 * @typedef {object} Held what a hand holds: a drawing 128 wide and the point in it that lies in the hand
 * @property {string} body
 * @property {number} [size]
 * @property {number} [turn]
 * @property {boolean} [flip]
 * @property {[number, number]} [grip]
 * @property {boolean} [worn] over the hand
 */

/**
 * @typedef {object} PersonLook
 * @property {import("./heads.js").HeadLook} head
 * @property {"tunic" | "coat" | "robe" | "plate" | "dress" | "bare" | "vest"} [clothes]
 * @property {string} [colour]
 * @property {string} [trim]
 * @property {string} [trousers]
 * @property {string} [boots]
 * @property {string} [gloves] none shows the hands
 * @property {string} [cape]
 * @property {string} [mark] on the chest, 128 wide
 * @property {Held} [right] in the hand on the left of the picture
 * @property {Held} [left]
 * @property {number} [size]
 * @property {number} [wide]
 */

/** @type {Record<string, (colour: string, trim: string) => string>} */
const torsos = {
  tunic: (colour, trim) =>
    `<path d="M118 160 L182 160 L196 252 Q150 264 104 252 Z" fill="${skin(colour, "slant")}"/><path d="M106 218 L194 218 L196 232 L104 232 Z" fill="#5a3a26"/><path d="M140 214 h20 v22 h-20 Z" fill="#f5c542" stroke="#15121c" stroke-width="2.5"/><path d="M136 160 L150 188 L164 160" fill="none" stroke="${trim}" stroke-width="7"/>`,
  coat: (colour, trim) =>
    `<path d="M116 160 L184 160 L204 264 L158 262 L150 200 L142 262 L96 264 Z" fill="${skin(colour, "slant")}"/><path d="M136 160 L150 206 L164 160 Z" fill="#f6f0e4"/><path d="M134 160 L150 208 L144 262 M166 160 L150 208 L156 262" fill="none" stroke="${trim}" stroke-width="6"/><g fill="#f5c542" stroke="#15121c" stroke-width="1.5"><circle cx="130" cy="204" r="5"/><circle cx="170" cy="204" r="5"/><circle cx="128" cy="228" r="5"/><circle cx="172" cy="228" r="5"/></g>`,
  robe: (colour, trim) =>
    `<path d="M118 160 L182 160 C196 200 210 246 212 284 L88 284 C90 246 104 200 118 160 Z" fill="${skin(colour, "slant")}"/><path d="M150 164 V284" stroke="${trim}" stroke-width="13"/><path d="M106 216 Q150 228 194 216" stroke="${trim}" stroke-width="8" fill="none"/><path d="M89 276 H211" stroke="${trim}" stroke-width="9"/>`,
  dress: (colour, trim) =>
    `<path d="M120 160 L180 160 L178 208 C200 236 214 262 216 282 L84 282 C86 262 100 236 122 208 Z" fill="${skin(colour, "slant")}"/><path d="M121 206 Q150 216 179 206" stroke="${trim}" stroke-width="9" fill="none"/><path d="M84 276 q11 -10 22 0 t22 0 t22 0 t22 0 t22 0 t22 0" stroke="${trim}" stroke-width="7" fill="none"/>`,
  plate: (colour, trim) =>
    `<path d="M112 160 L188 160 L194 214 L186 250 L114 250 L106 214 Z" fill="${skin(colour, "slant")}"/><path d="M150 164 V248 M112 196 Q150 210 188 196 M110 222 Q150 234 190 222" stroke="#15121c" stroke-opacity=".5" stroke-width="4" fill="none"/><path d="M118 170 Q132 164 144 174 L143 192 Q128 196 116 190 Z" fill="#fff" opacity=".3"/><path d="M110 240 h80 v13 h-80 Z" fill="${trim}"/>`,
  bare: (colour, trim) =>
    `<path d="M112 160 L188 160 L192 214 L184 252 L116 252 L108 214 Z" fill="${skin(colour, "slant")}"/><path d="M122 188 Q136 198 148 188 M152 188 Q164 198 178 188 M150 196 V236 M134 214 h32 M136 228 h28" stroke="${darker(colour, 0.45)}" stroke-width="3.5" fill="none" opacity=".6"/><path d="M112 158 L190 236 L180 248 L104 172 Z" fill="${trim}" stroke="#15121c" stroke-width="2"/>`,
  vest: (colour, trim) =>
    `<path d="M118 160 L182 160 L194 250 Q150 260 106 250 Z" fill="${skin(trim, "slant")}"/><path d="M118 160 L140 160 L146 252 Q124 256 106 250 Z M182 160 L160 160 L154 252 Q176 256 194 250 Z" fill="${skin(colour, "slant")}"/><path d="M106 222 Q150 236 194 222 L194 234 Q150 248 106 234 Z" fill="#c0303a"/>`,
};

/** Somebody who stands and looks at you. @param {PersonLook} look @param {number} frame */
export function person(look, frame) {
  const {
    clothes = "tunic",
    colour = "#5a7ab0",
    trim = "#f0e0b8",
    trousers = "#4a4458",
    boots = "#4a2f22",
    gloves = "",
    cape = "",
    mark = "",
    wide = 1,
  } = look;
  // Room above for hats.
  const size = 0.92 * (look.size ?? 1);
  const up = breath(frame);
  const flesh = look.head.skin;
  const sleeve = clothes === "bare" || clothes === "vest" ? flesh : colour;
  const hand = gloves || flesh;
  const arm = (/** @type {number} */ side) => {
    const x = 150 + side * 36;
    const end = 150 + side * 66;
    return `<path d="M${x} 162 C${x + side * 26} 166 ${end + side * 8} 196 ${end + side * 3} 224 L${end - side * 21} 222 C${end - side * 18} 204 ${x + side * 4} 196 ${x - side * 4} 186 Z" fill="${skin(sleeve, "slant")}"/><circle cx="${end - side * 9}" cy="229" r="14" fill="${skin(hand)}"/>`;
  };
  const things = (
    /** @type {Held | undefined} */ thing,
    /** @type {number} */ x,
    /** @type {number} */ side,
    worn = false,
  ) =>
    thing && Boolean(thing.worn) === worn
      ? held(thing.body, x, 229 - up * 1.5, 0.9 * (thing.size ?? 150), {
          flip: side < 0,
          ...thing,
          // Blades are drawn aslant; a hand holds them steeper, so that they stay beside the figure.
          turn: (thing.turn ?? (thing.grip ? 0 : -side * 14)) + side * up * 2.4,
        })
      : "";
  const skirt = clothes === "robe" || clothes === "dress";
  const legs = skirt
    ? `<ellipse cx="124" cy="281" rx="20" ry="9" fill="${boots}"/><ellipse cx="176" cy="281" rx="20" ry="9" fill="${boots}"/>`
    : `<path d="M114 240 L148 240 L146 282 L114 282 Z M152 240 L186 240 L186 282 L154 282 Z" fill="${skin(trousers, "across")}"/><path d="M112 262 H147 V286 H102 Q100 272 112 270 Z M188 262 H153 V286 H198 Q200 272 188 270 Z" fill="${skin(boots, "slant")}"/>`;
  const cloak = cape
    ? part(
        `<path d="M112 158 L188 158 C214 200 ${224 + up * 3} 250 ${226 + up * 4} 280 L${74 - up * 4} 280 C${76 - up * 3} 250 86 200 112 158 Z" fill="${shade([cape, darker(cape, 0.5)], "down")}"/>`,
      )
    : "";
  const badge = mark ? `<g transform="translate(128 172) scale(${44 / 128})">${mark}</g>` : "";
  const drawn =
    cloak +
    `<g transform="translate(0 ${-up * 3.4})">${hairBehind(look.head)}</g>` +
    part(legs) +
    `<g transform="translate(0 ${-up * 1.6})">${part((torsos[clothes] ?? torsos.tunic)?.(clothes === "bare" ? flesh : colour, trim) ?? "")}${badge}${things(look.right, 93, -1)}${things(look.left, 207, 1)}${part(arm(-1) + arm(1))}${things(look.right, 93, -1, true)}${things(look.left, 207, 1, true)}</g>` +
    `<g transform="translate(0 ${-up * 3.4})">${head(look.head)}</g>`;
  return `${foot(84 * size * wide)}<g transform="translate(150 286) scale(${size * wide} ${size * (1 + up * 0.004)}) translate(-150 -286)">${drawn}</g>`;
}

/**
 * A face with its shoulders before a ground of its own colour, for lines and lists. The ground is 160 wide.
 * @param {PersonLook} look
 * @param {string} ground
 * @param {boolean} isTall a high hat or knot of hair needs room
 */
export function portrait(look, ground, isTall = false) {
  const { clothes = "tunic", colour = "#5a7ab0", trim = "#f0e0b8" } = look;
  const flesh = clothes === "bare" ? look.head.skin : colour;
  const shoulders = part(
    `<path d="M150 150 C96 154 64 172 56 230 L244 230 C236 172 204 154 150 150 Z" fill="${skin(flesh, "slant")}"/><path d="M128 156 Q150 186 172 156" stroke="${trim}" stroke-width="9" fill="none"/>`,
  );
  return `<rect width="160" height="160" fill="${shade([lighter(ground, 0.3), ground, darker(ground, 0.55)])}"/><circle cx="52" cy="40" r="90" fill="${shade(["#fff/0.3", "#fff/0"], "sun")}"/><g transform="translate(80 ${isTall ? 97 : 84}) scale(${isTall ? 0.72 : 0.82}) translate(-150 -112)">${hairBehind(look.head)}${shoulders}${head(look.head)}</g>`;
}

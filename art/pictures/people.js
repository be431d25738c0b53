import { piece } from "../brush.js";
import { mentees, partners, villagers } from "../figures/cast.js";
import { enemies } from "../figures/enemies.js";
import { portrait } from "../figures/people.js";
import { tonesOf } from "../materials.js";
import { mark } from "../shapes/marks.js";
import { scroll, token } from "../shapes/papers.js";
import { growth, stamp } from "../shapes/stamps.js";

/** @typedef {import("./gear.js").Pictures} Pictures */

/** @param {import("../figures/cast.js").Somebody | undefined} somebody */
const faceOf = (somebody) => (somebody ? portrait(somebody.look, somebody.ground, somebody.isTall) : "");

/** What the files of some partners are called. @type {Record<string, string>} */
const partnerFiles = { qwintif: "qwintif_nation_face", shadow_broker: "dark_broker_face" };

/** Faces are 160 wide. @type {Pictures} */
export const faces = {};
for (const [name, somebody] of Object.entries(villagers)) {
  faces[`face_${name}`] = () => faceOf(somebody);
  faces[`face_${name}_small`] = () => faceOf(somebody);
}
for (const [name, somebody] of Object.entries(partners)) {
  faces[partnerFiles[name] ?? name] = () => faceOf(somebody);
  faces[`face_${name}_small`] = () => faceOf(somebody);
}
for (const [index, somebody] of mentees.entries()) faces[`mentee_${index}`] = () => faceOf(somebody);

/** What is known of a people, with the face that taught it. @type {Pictures} */
export const knowledge = Object.fromEntries(
  Object.entries(partners).map(([name, somebody]) => [
    `${name}_knowledge`,
    () =>
      scroll(
        `<clipPath id="medal"><circle cx="80" cy="80" r="78"/></clipPath><g transform="translate(64 66) scale(1.04) translate(-80 -80)"><g clip-path="url(#medal)">${faceOf(somebody)}</g><circle cx="80" cy="80" r="78" fill="none" stroke="#15121c" stroke-width="7"/></g>`,
        "paper",
        { ribbon: somebody.ground },
      ),
  ]),
);

/** The enemy that a token calls, small in its middle. @param {string} key */
const caller = (key) =>
  `<clipPath id="coin"><circle cx="64" cy="64" r="43"/></clipPath><g clip-path="url(#coin)"><g transform="translate(64 70) scale(.36) translate(-150 -150)">${enemies.get(key)?.[1](1)}</g></g>`;

/** @type {[string, string, string][]} the token's file, its rim and whom it calls */
const tokens = [
  ["enchant_copper_golem", "copper", "copper_golem"],
  ["enchant_oak_golem", "oak", "oak_golem"],
  ["enchant_azurite_golem", "azurite", "azurite_golem"],
  ["enchant_maple_golem", "maple", "maple_golem"],
  ["enchant_basalt_golem", "basalt", "basalt_golem"],
  ["enchant_elderwood_golem", "elderwood", "elder_golem"],
  ["enchant_arborion", "moss", "arborion"],
  ["enchant_timber_dummy_easy", "hemlock", "timber_dummy_easy"],
  ["enchant_timber_dummy_normal", "red_fir", "timber_dummy_normal"],
  ["enchant_timber_dummy_hard", "steel", "timber_dummy_hard"],
  ["enchant_primeval", "bone", "smilodon"],
  ["yeti_token", "ice", "yeti"],
];

/** What the called one is made of. @param {string} metal */
const badge = (metal) => {
  const shape = stamp(metal, 64, 106, 36);
  return shape && piece(shape, { line: 2 });
};

/** @type {Pictures} */
export const combatTokens = Object.fromEntries(
  tokens.map(([file, rim, key]) => [
    file,
    () => token(rim, tonesOf(rim).dark, caller(key)) + growth(rim, 64, 104, 46) + badge(rim),
  ]),
);

/** @type {Pictures} */
export const bearGame = { bear_game: () => mark("bear-head", "#ff8888") };

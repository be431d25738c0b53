import { define } from "../brush.js";
import { boots, breastplate, gloves, helm, leggings, ring, shield } from "../shapes/wear.js";
import { consumables } from "./consumables.js";
import { gear } from "./gear.js";
import { resources } from "./resources.js";

/** What an empty place waits for: the thing itself, as a pale shadow. @param {string} body */
const pale = (body) =>
  `<g filter="${define("pale", (id) => `<filter id="${id}" color-interpolation-filters="sRGB"><feColorMatrix type="matrix" values=".22 .4 .12 0 .12 .22 .4 .12 0 .12 .22 .4 .12 0 .14 0 0 0 .5 0"/></filter>`)}">${body}</g>`;

const all = { ...gear, ...resources, ...consumables };

/** @type {Record<string, () => string>} */
const waiting = {
  adze: () => all.iron_adze?.() ?? "",
  apple: () => all.apple?.() ?? "",
  axe: () => all.iron_axe?.() ?? "",
  bag: () => all.bag_25?.() ?? "",
  basket: () => all.cattail_basket?.() ?? "",
  bed: () => all.maple_bed?.() ?? "",
  body: () => breastplate("silver"),
  boots: () => boots("silver"),
  box: () => all.box?.() ?? "",
  capacity: () => all.satchel?.() ?? "",
  chair: () => all.hemlock_chair?.() ?? "",
  dugout: () => all.red_fir_dugout?.() ?? "",
  gloves: () => gloves("silver"),
  gun: () => all.powder_rifle?.() ?? "",
  helm: () => helm("silver"),
  legs: () => leggings("silver"),
  pickaxe: () => all.iron_pickaxe?.() ?? "",
  ring: () => ring("silver", "silver"),
  shield: () => shield("silver"),
  spear: () => all.iron_spear?.() ?? "",
  spice: () => all.pumpkin_spice?.() ?? "",
  sword: () => all.iron_sword?.() ?? "",
  syrup: () => all.maple_syrup?.() ?? "",
  table: () => all.maple_table?.() ?? "",
  tome: () => all.book_of_ice?.() ?? "",
};

/** @param {() => string} house */
export const placeholders = (house) =>
  Object.fromEntries(
    Object.entries({ ...waiting, house }).map(([name, draw]) => [`alpha_${name}`, () => pale(draw())]),
  );

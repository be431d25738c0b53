import { define } from "../brush.js";
import { boots, breastplate, gloves, helm, leggings, ring, shield } from "../shapes/wear.js";
import { drawThing } from "./things.js";

/** What an empty place waits for: the thing itself, as a pale shadow. @param {string} body */
const pale = (body) =>
  `<g filter="${define("pale", (id) => `<filter id="${id}" color-interpolation-filters="sRGB"><feColorMatrix type="matrix" values=".22 .4 .12 0 .12 .22 .4 .12 0 .12 .22 .4 .12 0 .14 0 0 0 .5 0"/></filter>`)}">${body}</g>`;

/** @type {Record<string, () => string>} */
const waiting = {
  adze: () => drawThing("iron_adze"),
  apple: () => drawThing("apple"),
  axe: () => drawThing("iron_axe"),
  bag: () => drawThing("bag_25"),
  basket: () => drawThing("cattail_basket"),
  bed: () => drawThing("maple_bed"),
  body: () => breastplate("silver"),
  boots: () => boots("silver"),
  box: () => drawThing("box"),
  capacity: () => drawThing("satchel"),
  chair: () => drawThing("hemlock_chair"),
  dugout: () => drawThing("red_fir_dugout"),
  gloves: () => gloves("silver"),
  gun: () => drawThing("powder_rifle"),
  helm: () => helm("silver"),
  legs: () => leggings("silver"),
  pickaxe: () => drawThing("iron_pickaxe"),
  ring: () => ring("silver", "silver"),
  shield: () => shield("silver"),
  spear: () => drawThing("iron_spear"),
  spice: () => drawThing("pumpkin_spice"),
  sword: () => drawThing("iron_sword"),
  syrup: () => drawThing("maple_syrup"),
  table: () => drawThing("maple_table"),
  tome: () => drawThing("book_of_ice"),
};

/** @param {() => string} house */
export const placeholders = (house) =>
  Object.fromEntries(
    Object.entries({ ...waiting, house }).map(([name, draw]) => [`alpha_${name}`, () => pale(draw())]),
  );

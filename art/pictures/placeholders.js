import { define } from "../brush.js";
import { bed, chair, table } from "../shapes/goods.js";
import { sword } from "../shapes/tools.js";
import { flask } from "../shapes/vessels.js";
import { boots, breastplate, gloves, helm, leggings, ring, shield } from "../shapes/wear.js";
import { drawThing } from "./things.js";

/** What an empty place waits for: the thing itself, as a pale shadow. @param {string} body */
const pale = (body) =>
  `<g filter="${define("pale", (id) => `<filter id="${id}" color-interpolation-filters="sRGB"><feColorMatrix type="matrix" values=".22 .4 .12 0 .12 .22 .4 .12 0 .12 .22 .4 .12 0 .14 0 0 0 .5 0"/></filter>`)}">${body}</g>`;

/** @type {Record<string, () => string>} */
const waiting = {
  adze: () => drawThing("copper_adze"),
  apple: () => drawThing("apple"),
  axe: () => drawThing("copper_axe"),
  bag: () => drawThing("bag_25"),
  basket: () => drawThing("cattail_basket"),
  bed: () => bed("wood", "#8a90a0"),
  body: () => breastplate("steel"),
  boots: () => boots("steel"),
  box: () => drawThing("box"),
  capacity: () => drawThing("satchel"),
  chair: () => chair("wood"),
  dugout: () => drawThing("red_fir_dugout"),
  gloves: () => gloves("steel"),
  gun: () => drawThing("powder_rifle"),
  helm: () => helm("steel"),
  legs: () => leggings("steel"),
  pickaxe: () => drawThing("copper_pickaxe"),
  ring: () => ring("silver", "silver"),
  shield: () => shield("steel"),
  spear: () => drawThing("copper_spear"),
  spice: () => drawThing("pumpkin_spice"),
  sword: () => sword("steel"),
  syrup: () => flask("square", "#d9802a", { stopper: "gold" }),
  table: () => table("wood"),
  tome: () => drawThing("book_of_ice"),
};

/** @param {() => string} house */
export const placeholders = (house) =>
  Object.fromEntries(
    Object.entries({ ...waiting, house }).map(([name, draw]) => [`alpha_${name}`, () => pale(draw())]),
  );

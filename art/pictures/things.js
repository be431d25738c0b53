import { consumables } from "./consumables.js";
import { gear } from "./gear.js";
import { resources } from "./resources.js";

const things = { ...gear, ...resources, ...consumables };

/** Anything that players can hold, by the name of its picture. @param {string} name */
export const drawThing = (name) => things[name]?.() ?? "";

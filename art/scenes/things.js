import { drawThing } from "../pictures/things.js";
import { standing } from "./land.js";

/** A thing of the game on a bench or the ground. @param {string} name @param {number} x @param {number} y @param {number} size @param {{ turn?: number, flip?: boolean }} look */
export const thing = (name, x, y, size, look = {}) => standing(drawThing(name), x, y, size, look);

import { picture } from "../brush.js";
import { fishing } from "../scenes/fishing.js";
import { gathering } from "../scenes/gathering.js";
import { mines } from "../scenes/mines.js";
import { stations } from "../scenes/stations.js";
import { woods } from "../scenes/woods.js";
import { consumables, enchantments } from "./consumables.js";
import { gear } from "./gear.js";
import { resources } from "./resources.js";
import { coins, signs } from "./signs.js";

/**
 * How one picture is made: what draws it on which ground, and how many pixels wide it ships (no more
 * than three times what a phone shows).
 * @typedef {{ draw: () => string, view: [number, number], width: number, quality: number }} Recipe
 */

/**
 * @param {import("./gear.js").Pictures} pictures
 * @param {Partial<Recipe>} look
 * @returns {[string, Recipe][]}
 */
function family(pictures, look = {}) {
  return Object.entries(pictures).map(([name, draw]) => [
    name,
    { draw, view: [128, 128], width: 144, quality: 80, ...look },
  ]);
}

/** A place fills a third of a phone's screen. @type {Partial<Recipe>} */
const place = { view: [600, 700], width: 510, quality: 76 };

const shortNames = { attack: "atk", strength: "str", defence: "def", health: "hp" };

/** The small sign of an effect. @param {string} name */
function signOf(name) {
  const stem = shortNames[/** @type {keyof typeof shortNames} */ (name)] ?? name;
  const draw = signs[`${stem}_icon`] ?? signs[stem];
  if (!draw) throw new Error(`No sign is called "${name}".`);
  return draw();
}

/** Every picture of the game by the stem of its file name. @type {ReadonlyMap<string, Recipe>} */
export const recipes = new Map([
  ...family({ ...gear, ...resources, ...consumables, ...enchantments(signOf), ...coins, ...signs }),
  ...family({ ...woods, ...mines, ...gathering, ...fishing, ...stations }, place),
]);

/** @param {string} name */
export function svgOf(name) {
  const recipe = recipes.get(name);
  if (!recipe) throw new Error(`No recipe draws "${name}".`);
  return picture(...recipe.view, recipe.draw);
}

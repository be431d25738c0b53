import { picture } from "../brush.js";
import { enemies } from "../figures/enemies.js";
import { pets } from "../figures/pets.js";
import { angling, workTools } from "../scenes/atWork.js";
import { battlefields } from "../scenes/battlefields.js";
import { boards } from "../scenes/boards.js";
import { climb } from "../scenes/climb.js";
import { fishing } from "../scenes/fishing.js";
import { gathering } from "../scenes/gathering.js";
import { homes, houseItems, shops } from "../scenes/homes.js";
import { emblem, marksOfJourneys, seasons, wilds } from "../scenes/journeys.js";
import { mines } from "../scenes/mines.js";
import { moments, wings } from "../scenes/moving.js";
import { stations } from "../scenes/stations.js";
import { town } from "../scenes/town.js";
import { woods } from "../scenes/woods.js";
import { consumables, enchantments } from "./consumables.js";
import { flags } from "./flags.js";
import { gear } from "./gear.js";
import { grounds } from "./grounds.js";
import { bearGame, combatTokens, faces, knowledge } from "./people.js";
import { placeholders } from "./placeholders.js";
import { resources } from "./resources.js";
import { coins, shortNames, signs } from "./signs.js";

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
/** The upper part of a place. @type {Partial<Recipe>} */
const square = { view: [600, 600], width: 300, quality: 76 };
/** @type {Partial<Recipe>} */
const figure = { view: [300, 300], width: 300, quality: 78 };

/** The small sign of an effect. @param {string} name */
function signOf(name) {
  const stem = shortNames[/** @type {keyof typeof shortNames} */ (name)] ?? name;
  const draw = signs[`${stem}_icon`] ?? signs[stem];
  if (!draw) throw new Error(`No sign is called "${name}".`);
  return draw();
}

/** Three frames of one breath. @param {string} key @param {(frame: number) => string} draw @param {Partial<Recipe>} look */
const breathing = (key, draw, look) =>
  [0, 1, 2].flatMap((frame) => family({ [`${key}${frame}`]: () => draw(frame) }, look));

/** @returns {[string, Recipe][]} */
const enemyFrames = () =>
  [...enemies].flatMap(([key, [wide, draw]]) =>
    breathing(key, (frame) => `<g transform="translate(${(wide - 300) / 2} 0)">${draw(frame)}</g>`, {
      ...figure,
      view: [wide, 300],
      width: wide,
    }),
  );

/** Every picture of the game by the stem of its file name. @type {ReadonlyMap<string, Recipe>} */
export const recipes = new Map([
  ...family({
    ...gear,
    ...resources,
    ...consumables,
    ...enchantments(signOf),
    ...knowledge,
    ...combatTokens,
    ...bearGame,
    ...workTools,
  }),
  ...family(
    {
      ...coins,
      ...signs,
      ...marksOfJourneys,
      ...houseItems,
      ...placeholders(houseItems.medium_house_icon ?? (() => "")),
    },
    { width: 128 },
  ),
  ...family({ ...woods, ...mines, ...gathering, ...fishing, ...stations, ...homes, ...battlefields }, place),
  ...family({ ...town, ...climb }, square),
  ...family(boards, { view: [600, 600], width: 760, quality: 76 }),
  ...family({ app_icon: wilds }, { ...square, width: 512 }),
  ...family({ app_icon_1: () => emblem() }, { ...figure, width: 256 }),
  ...family(shops, { view: [600, 400], width: 600, quality: 76 }),
  ...family({ ...moments, ...seasons }, { ...figure, width: 220 }),
  ...family(wings, { width: 64 }),
  ...family(grounds, { view: [512, 512], width: 512, quality: 75 }),
  ...family(angling, { view: [360, 400], width: 360 }),
  ...family(flags, { width: 96 }),
  ...family(faces, { view: [160, 160], width: 200 }),
  ...enemyFrames(),
  ...Object.entries(pets).flatMap(([key, draw]) => breathing(key, draw, { ...figure, width: 200 })),
]);

/** @param {string} name */
export function svgOf(name) {
  const recipe = recipes.get(name);
  if (!recipe) throw new Error(`No recipe draws "${name}".`);
  return picture(...recipe.view, recipe.draw);
}

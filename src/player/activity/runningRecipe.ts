import { itemForId } from "../../catalogue/itemLookup";
import {
  findRecipeByOutput,
  recipeMakesCore,
  recipeMatchesOutput,
  recipeProduct,
} from "../../catalogue/recipeLookup";
import type { ItemId } from "../../content/items/types";
import {
  alchemySkill,
  carpentrySkill,
  communitySkill,
  cookingSkill,
  craftingSkill,
  enchantingSkill,
  smithingSkill,
} from "../../content/progression/ids";
import type { SkillId } from "../../content/progression/types";
import { coreUpgradeRecipes } from "../../content/recipes/enchanting";
import type { RecipeDefinition } from "../../content/recipes/types";
import type { Station } from "../../content/skills/types";
import { conditionsChanged } from "../../state/changes";
import { whileConditionsHoldFor } from "../../state/conditions";
import { sessionOfGame } from "../../state/sessionValues";
import {
  getActiveOfferingAmount,
  getActiveRecipeSpotProduct,
  getActiveRecipeSpotReagent,
  getSelectedAlchemyRecipe,
  getSelectedCarpentryRecipe,
  getSelectedCommunityRecipe,
  getSelectedCookingRecipe,
  getSelectedCraftingRecipe,
  getSelectedEnchantingRecipe,
  getSelectedOfferingResourceId,
  getSelectedSmithingRecipe,
  setActiveOfferingAmount,
  setActiveRecipeSpotProduct,
  setActiveRecipeSpotReagent,
  setNumToOffer,
  setSelectedAlchemyRecipe,
  setSelectedCarpentryRecipe,
  setSelectedCommunityRecipe,
  setSelectedCookingRecipe,
  setSelectedCraftingRecipe,
  setSelectedEnchantingRecipe,
  setSelectedOfferingResourceId,
  setSelectedSmithingRecipe,
} from "../../state/values";
import { activeSpot } from "./activeSpot";
import { offeringRecipe } from "./offerings";
import { pickCategory } from "./pickedCategories";
import { defaultRecipe, stationRecipes } from "./stations";

/** The product of the chosen recipe, for each station's skill. */
const chosenProducts: {
  readonly [skill: SkillId]: readonly [get: () => ItemId | undefined, set: (product?: ItemId) => void];
} = {
  [craftingSkill]: [getSelectedCraftingRecipe, setSelectedCraftingRecipe],
  [smithingSkill]: [getSelectedSmithingRecipe, setSelectedSmithingRecipe],
  [cookingSkill]: [getSelectedCookingRecipe, setSelectedCookingRecipe],
  [alchemySkill]: [getSelectedAlchemyRecipe, setSelectedAlchemyRecipe],
  [carpentrySkill]: [getSelectedCarpentryRecipe, setSelectedCarpentryRecipe],
  [enchantingSkill]: [getSelectedEnchantingRecipe, setSelectedEnchantingRecipe],
  [communitySkill]: [getSelectedCommunityRecipe, setSelectedCommunityRecipe],
};

/*
 * The save names a recipe by its items. Where that leaves a choice (oil from two seeds), the very recipe is
 * known until the next start.
 */
const [getRecipesAsChosen, setRecipesAsChosen] = sessionOfGame<ReadonlyMap<number, RecipeDefinition>>(
  new Map(),
);
const [getRecipeAsStarted, setRecipeAsStarted] = sessionOfGame<RecipeDefinition | undefined>(undefined);

/** An offering yields what the offered is worth now, not what it was worth when it was chosen. */
function withYieldOfNow(recipe: RecipeDefinition) {
  const [offered] = recipe.inputs;
  return offered && recipeMakesCore(recipe) ? offeringRecipe(...offered) : recipe;
}

/** The recipe that the station's screen shows and that the next start there runs. */
export function chosenRecipe(station: Station): RecipeDefinition {
  const product = chosenProducts[station.skill]?.[0]();
  if (product === undefined) return defaultRecipe(station);
  const asChosen = getRecipesAsChosen().get(station.id);
  // Of an offering the save knows everything.
  if (asChosen && recipeProduct(asChosen) === product && !recipeMakesCore(asChosen)) return asChosen;
  return storedRecipe(station, product) ?? defaultRecipe(station);
}

function storedRecipe(station: Station, product: ItemId): RecipeDefinition | undefined {
  const isChosen = (recipe: RecipeDefinition) =>
    recipeProduct(recipe) === product && !coreUpgradeRecipes.includes(recipe);
  const recipe = stationRecipes(station).find(isChosen);
  if (recipe) return recipe;
  if (station.skill === communitySkill) return findRecipeByOutput(product) ?? recipeWithoutInputs(product);
  const offered = getSelectedOfferingResourceId();
  return station.skill === enchantingSkill && offered !== undefined && itemForId(offered)
    ? offeringRecipe(offered)
    : undefined;
}

export function setChosenRecipe(station: Station, recipe: RecipeDefinition) {
  conditionsChanged();
  setRecipesAsChosen(new Map(getRecipesAsChosen()).set(station.id, recipe));
  const [offered] = recipe.inputs;
  if (offered && recipeMakesCore(recipe)) {
    setSelectedOfferingResourceId(offered[0]);
    setNumToOffer(offered[1]);
  }
  chosenProducts[station.skill]?.[1](recipeProduct(recipe));
  // The page goes on with the recipes of the same kind.
  pickCategory(station.id, undefined);
}

/** The recipe that runs at the station, or nothing while the player works elsewhere. */
export const runningRecipe = whileConditionsHoldFor((station: Station): RecipeDefinition | undefined => {
  if (activeSpot()?.id !== station.id) return undefined;
  const product = getActiveRecipeSpotProduct();
  const input = getActiveRecipeSpotReagent();
  if (product === undefined) return chosenRecipe(station);
  const asStarted = getRecipeAsStarted();
  const isRunning = (recipe: RecipeDefinition) => recipeMatchesOutput(recipe, product, input);
  if (asStarted && isRunning(asStarted)) return withYieldOfNow(asStarted);
  return stationRecipes(station).find(isRunning) ?? offeringOf(station, input) ?? chosenRecipe(station);
});

/** An offering is known by what is offered: its product is only a core. */
function offeringOf(station: Station, input: ItemId | undefined) {
  const offered = input ?? getSelectedOfferingResourceId();
  return station.skill === enchantingSkill && offered !== undefined && itemForId(offered)
    ? offeringRecipe(offered, getActiveOfferingAmount())
    : undefined;
}

/** Says what the station makes from the next action on; nothing ends with the last recipe. */
export function setRunningRecipe(recipe: RecipeDefinition | undefined) {
  conditionsChanged();
  setRecipeAsStarted(recipe);
  setActiveRecipeSpotReagent(recipe?.inputs[0]?.[0]);
  setActiveRecipeSpotProduct(recipe && recipeProduct(recipe));
  setActiveOfferingAmount(recipe && recipeMakesCore(recipe) ? recipe.inputs[0]?.[1] : undefined);
}

/** After a start the station shows the recipe that it runs, so that its button ends it. */
export function resumeRecipe(station: Station) {
  const recipe = runningRecipe(station);
  if (!recipe) return;
  setRunningRecipe(recipe);
  setChosenRecipe(station, recipe);
}

const withoutInputs = new Map<number, RecipeDefinition>();

/** What the town lets a mentee make of nothing: logs, fish, the day's work at the weir. */
export function recipeWithoutInputs(item: ItemId): RecipeDefinition {
  const known = withoutInputs.get(item) ?? { inputs: [], outputs: [[item, 1]] };
  withoutInputs.set(item, known);
  return known;
}

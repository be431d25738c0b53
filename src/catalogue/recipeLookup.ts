import { enchantingCoreItems } from "../content/items/itemSets";
import type { ItemId } from "../content/items/types";
import { coreUpgradeRecipes } from "../content/recipes/enchanting";
import type { RecipeDefinition } from "../content/recipes/types";
import { allRecipes } from "./recipeSets";

/** The item that a recipe is for: its first output. */
export function recipeProduct(recipe: RecipeDefinition) {
  return recipe.outputs[0]?.[0];
}

/** A test for recipes that make the item. */
export function hasFirstOutput(item: ItemId) {
  return (recipe: RecipeDefinition) => recipeProduct(recipe) === item;
}

/** Whether the recipe makes the item, and does so from `input` if that is given. */
export function recipeMatchesOutput(recipe: RecipeDefinition, item: ItemId, input?: ItemId) {
  return recipeProduct(recipe) === item && (input === undefined || recipe.inputs[0]?.[0] === input);
}

export function findRecipeByOutput(item: ItemId, input?: ItemId): RecipeDefinition | undefined {
  return allRecipes().find((recipe) => recipeMatchesOutput(recipe, item, input));
}

export function recipeHasInput(recipe: RecipeDefinition, item: ItemId) {
  return recipe.inputs.some(([input]) => input === item);
}

/** Whether the recipe is an offering. Making stronger cores from weaker ones is none. */
export function recipeMakesCore(recipe: RecipeDefinition) {
  const product = recipeProduct(recipe);
  return (
    product !== undefined && enchantingCoreItems.includes(product) && !coreUpgradeRecipes.includes(recipe)
  );
}

/** Whether both say the same work; offerings are made up anew each time. */
export function isSameRecipe(one: RecipeDefinition | undefined, other: RecipeDefinition | undefined) {
  if (one === other || !one || !other) return one === other;
  return recipeMakesCore(one) && recipeMakesCore(other) && one.inputs[0]?.[0] === other.inputs[0]?.[0];
}

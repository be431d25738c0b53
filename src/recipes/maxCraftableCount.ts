/*
 * Divides what the bags hold of each input by what the recipe takes and keeps the smallest whole
 * quotient.
 */
import { countItemInInventory } from "../inventory/bags";
import { getRecipeInputs } from "./recipeAmounts";
import type { RecipeDefinition } from "./types";

/** How often the bags cover the recipe. */
export function maxCraftableCount(recipe: RecipeDefinition) {
  // Holding 7 and 9 where 2 and 4 are needed gives min(3, 2) = 2; without inputs the result is
  // Infinity.
  return Math.min(
    ...getRecipeInputs(recipe).map(([item, count]) => Math.floor(countItemInInventory(item) / count)),
  );
}

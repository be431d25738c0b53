import type { RecipeDefinition } from "../../content/recipes/types";
import { countItemInInventory } from "../bags/bags";
import { getRecipeInputs } from "../knowledge/recipeAmounts";

/** How often the bags allow the recipe. */
export function maxCraftableCount(recipe: RecipeDefinition) {
  return Math.min(
    ...getRecipeInputs(recipe).map(([item, count]) => Math.floor(countItemInInventory(item) / count)),
  );
}

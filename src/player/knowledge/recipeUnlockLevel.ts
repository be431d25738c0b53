import { pineKnotOilRecipe } from "../../content/recipes/alchemy";
import type { RecipeDefinition } from "../../content/recipes/types";
import { resourceUnlockLevel } from "./requiredLevels";

/** Oil belongs to a far higher level; this recipe brings it to players who have only just met it. */
const pineKnotOilLevel = 15;

export function recipeUnlockLevel(recipe: RecipeDefinition) {
  if (recipe === pineKnotOilRecipe) return pineKnotOilLevel;
  return Math.max(0, ...recipe.outputs.map(([item]) => resourceUnlockLevel(item)));
}

import { boardItems } from "../../content/items/itemSets";
import type { ItemAmount } from "../../content/items/types";
import { legacyElectricity, petWoody } from "../../content/progression/ids";
import { oilRecipe, pineKnotOilRecipe } from "../../content/recipes/alchemy";
import { furnitureRecipes } from "../../content/recipes/carpentry";
import type { RecipeDefinition } from "../../content/recipes/types";
import { getUpgradeCurrentValue } from "../levels/perks";
import { isPetUnlocked } from "../levels/pets";

/** What one action consumes now. Woody saves a board of each kind on furniture, down to the last one. */
export function getRecipeInputs(recipe: RecipeDefinition): readonly ItemAmount[] {
  if (!isPetUnlocked(petWoody) || !furnitureRecipes.includes(recipe)) return recipe.inputs;
  return recipe.inputs.map(([item, count]) => [
    item,
    boardItems.includes(item) && count > 1 ? count - 1 : count,
  ]);
}

/** What one action yields now. */
export function getRecipeOutputs(recipe: RecipeDefinition): readonly ItemAmount[] {
  const makesOil = recipe === pineKnotOilRecipe || recipe === oilRecipe;
  if (!makesOil || getUpgradeCurrentValue(legacyElectricity) <= 0) return recipe.outputs;
  return recipe.outputs.map(([item, count]) => [item, count * 5]);
}

import { boardItems } from "../../items/data/itemSets";
import type { ItemAmount } from "../../items/types";
import { legacyElectricity, petWoody } from "../../progression/data/ids";
import { oilRecipe, pineKnotOilRecipe } from "../../recipes/data/alchemy";
import { furnitureRecipes } from "../../recipes/data/carpentry";
import type { RecipeDefinition } from "../../recipes/types";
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

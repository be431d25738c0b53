import type { ItemId } from "../../items/types";
import { legacyGoldRush, legacyTelegraph, teachingTopSecretTools } from "../../progression/data/ids";
import { goldBarAndArmorItems } from "../../progression/data/legacies";
import {
  jadeAdzeRecipe,
  jadeAxeRecipe,
  jadePickaxeRecipe,
  jadeSpearRecipe,
} from "../../recipes/data/crafting";
import { enchantWeaponForestForceRecipe } from "../../recipes/data/enchanting";
import type { RecipeDefinition } from "../../recipes/types";
import { recipeProduct } from "../../records/recipeLookup";
import { getRecipeLearned } from "../../state/values";
import { isPerkComplete } from "../levels/perks";

const jadeToolRecipes: readonly RecipeDefinition[] = [
  jadeAxeRecipe,
  jadeSpearRecipe,
  jadeAdzeRecipe,
  jadePickaxeRecipe,
];

/** The perk that opens a recipe without teaching it. */
function openingPerk(recipe: RecipeDefinition, product: ItemId) {
  if (goldBarAndArmorItems.includes(product)) return legacyGoldRush;
  if (jadeToolRecipes.includes(recipe)) return teachingTopSecretTools;
  if (recipe === enchantWeaponForestForceRecipe) return legacyTelegraph;
  return undefined;
}

/** Whether the player knows the recipe, whatever level it needs. */
export function isRecipeAvailable(recipe: RecipeDefinition) {
  const product = recipeProduct(recipe);
  if (recipe.availableByDefault !== false || product === undefined) return true;
  const perk = openingPerk(recipe, product);
  return (perk !== undefined && isPerkComplete(perk)) || getRecipeLearned(product);
}

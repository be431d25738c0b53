/*
 * Decides whether a recipe is open to the player: by default, through a completed perk, or because
 * its product was learned.
 */
import { recipeProduct } from "../../catalogue/recipeLookup";
import type { ItemId } from "../../content/items/types";
import { legacyGoldRush, legacyTelegraph, teachingTopSecretTools } from "../../content/progression/ids";
import { goldBarAndArmorItems } from "../../content/progression/legacies";
import {
  jadeAdzeRecipe,
  jadeAxeRecipe,
  jadePickaxeRecipe,
  jadeSpearRecipe,
} from "../../content/recipes/crafting";
import { enchantWeaponForestForceRecipe } from "../../content/recipes/enchanting";
import type { RecipeDefinition } from "../../content/recipes/types";
import { getRecipeLearned } from "../../state/values";
import { isPerkComplete } from "../levels/perks";

/**
 * Compared by object identity, so these must be the same recipe objects that callers pass in, not
 * copies.
 */
const jadeToolRecipes: readonly RecipeDefinition[] = [
  jadeAxeRecipe,
  jadeSpearRecipe,
  jadeAdzeRecipe,
  jadePickaxeRecipe,
];

/** The perk that opens a recipe without teaching it. */
function openingPerk(recipe: RecipeDefinition, product: ItemId) {
  // Gold goes by the product, the other cases by the recipe itself. The first match wins, so a
  // recipe has one opening perk at most.
  if (goldBarAndArmorItems.includes(product)) return legacyGoldRush;
  if (jadeToolRecipes.includes(recipe)) return teachingTopSecretTools;
  if (recipe === enchantWeaponForestForceRecipe) return legacyTelegraph;
  return undefined;
}

/** Whether the player knows the recipe, whatever level it needs. */
export function isRecipeAvailable(recipe: RecipeDefinition) {
  const product = recipeProduct(recipe);
  // Only an explicit `false` closes a recipe; a missing flag leaves it open. Without a product
  // there is nothing to look up as learned, so it counts as known.
  if (recipe.availableByDefault !== false || product === undefined) return true;
  const perk = openingPerk(recipe, product);
  return (perk !== undefined && isPerkComplete(perk)) || getRecipeLearned(product);
}

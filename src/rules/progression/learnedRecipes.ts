/*
 * Marks a recipe as learned under the id of the item it makes and, if asked, tells the player. The
 * flag is read before it is written, so the message and the returned value both speak of the time
 * before the call.
 */
import { itemForId } from "../../catalogue/itemLookup";
import { getItemDisplayName } from "../../catalogue/itemNames";
import { recipeProduct } from "../../catalogue/recipeLookup";
import type { RecipeDefinition } from "../../content/recipes/types";
import { showMessage } from "../../state/notices";
import { getRecipeLearned, setRecipeLearned } from "../../state/values";
import { translateText } from "../../text/translate";

/** Teaches the player a recipe for the rest of the run; false when it was known. */
export function learnRecipe(recipe: RecipeDefinition, announces: boolean): boolean {
  const product = itemForId(recipeProduct(recipe));
  // A product without an item teaches nothing and shows no message, even with `announces` set.
  if (!product) return false;
  const isNew = !getRecipeLearned(product.id);
  setRecipeLearned(product.id, true);
  if (announces) {
    showMessage(
      isNew ? translateText("{} Learned", getItemDisplayName(product)) : translateText("already known"),
      isNew ? { success: "opening" } : {},
    );
  }
  return isNew;
}

import { itemForId } from "../../catalogue/itemLookup";
import { findRecipeByOutput } from "../../catalogue/recipeLookup";
import type { ItemId } from "../../content/items/types";
import { isRecipeAvailable } from "../../player/knowledge/recipeAvailability";

/** The recipe that a page teaches. */
export function recipeOfPage(page: ItemId) {
  const item = itemForId(page);
  return item?.kind === "recipePage" ? findRecipeByOutput(item.product) : undefined;
}

/** Whether the player knows already what the page teaches. */
export function isPageKnown(page: ItemId) {
  const recipe = recipeOfPage(page);
  return recipe !== undefined && isRecipeAvailable(recipe);
}

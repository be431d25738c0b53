import type { ItemId } from "../items/types";
import { isRecipeAvailable } from "../player/knowledge/recipeAvailability";
import { itemForId } from "../records/itemLookup";
import { findRecipeByOutput } from "../records/recipeLookup";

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

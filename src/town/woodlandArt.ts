import { device } from "../device/device";
import { pickRandomSetMember } from "../device/pickRandomSetMember";
import { aCowsPoem, anOldJobPosting, shoppingList } from "../items/data/ids";
import { goldInstructionItems } from "../items/data/itemSets";
import { itemForId } from "../items/itemLookup";
import type { ItemAmount } from "../items/types";
import { isRecipeAvailable } from "../recipes/recipeAvailability";
import { findRecipeByOutput } from "../recipes/recipeLookup";

const documents: readonly number[] = [shoppingList, aCowsPoem, anOldJobPosting];

const documentChance = 0.4;

function teachesNothingNew(page: number) {
  const item = itemForId(page);
  const recipe = item?.kind === "recipePage" ? findRecipeByOutput(item.product) : undefined;
  return recipe !== undefined && isRecipeAvailable(recipe);
}

/** What a Clarifying Potion brings to light on a piece of woodland art: instructions, or a mere document. */
export function rollWoodlandArtReward(): ItemAmount {
  let page = pickRandomSetMember(goldInstructionItems);
  // A known page gets one more draw, which stands whatever it brings.
  if (teachesNothingNew(page)) page = pickRandomSetMember(goldInstructionItems);
  return [device.chance() <= documentChance ? pickRandomSetMember(documents) : page, 1];
}

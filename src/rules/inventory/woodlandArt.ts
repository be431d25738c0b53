import { aCowsPoem, anOldJobPosting, shoppingList } from "../../content/items/ids";
import { goldInstructionItems } from "../../content/items/itemSets";
import type { ItemAmount, ItemId } from "../../content/items/types";
import { pickRandomSetMember } from "../../device/chance";
import { device } from "../../device/device";
import { isPageKnown } from "../recipes/recipePages";

const documents: readonly ItemId[] = [shoppingList, aCowsPoem, anOldJobPosting];

const documentChance = 0.4;

/** What a Clarifying Potion brings to light on a piece of woodland art: instructions, or a mere document. */
export function rollWoodlandArtReward(): ItemAmount {
  let page = pickRandomSetMember(goldInstructionItems, device.chance);
  // A known page gets one more draw, which stands whatever it brings.
  if (isPageKnown(page)) page = pickRandomSetMember(goldInstructionItems, device.chance);
  return [device.chance() <= documentChance ? pickRandomSetMember(documents, device.chance) : page, 1];
}

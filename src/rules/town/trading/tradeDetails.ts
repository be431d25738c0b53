/*
 * Answers yes or no for an item id by testing its catalogue entry against broad kinds and a short
 * list of exceptions.
 */
import { equipmentTypeOf, isEdible, isEffectConsumable } from "../../../catalogue/itemKinds";
import { itemForId } from "../../../catalogue/itemLookup";
import { itemMatches } from "../../../catalogue/itemMatches";
import { bookOfMastery, roseTintedGlasses, royalChest, tidekeeper } from "../../../content/items/ids";
import type { ItemId } from "../../../content/items/types";

const explainedKinds: readonly unknown[] = ["bag", "box", "knowledge"];
const explainedItems = [bookOfMastery, tidekeeper, royalChest];

/** Whether the panel of a trade tells what the item does. */
export function isExplainedInTrade(id: ItemId) {
  const item = itemForId(id);
  // This comes first so that it wins over the checks below, even if one of them would accept the
  // item.
  if (itemMatches(roseTintedGlasses, id)) return false;
  return (
    equipmentTypeOf(item) !== undefined ||
    isEdible(item) ||
    isEffectConsumable(item) ||
    explainedKinds.includes(item?.kind) ||
    explainedItems.includes(id)
  );
}

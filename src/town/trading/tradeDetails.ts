import { bookOfMastery, roseTintedGlasses, royalChest, tidekeeper } from "../../items/data/ids";
import type { ItemId } from "../../items/types";
import { equipmentTypeOf, isEdible, isEffectConsumable } from "../../records/itemKinds";
import { itemForId } from "../../records/itemLookup";
import { itemMatches } from "../../records/itemMatches";

const explainedKinds: readonly unknown[] = ["bag", "box", "knowledge"];
const explainedItems = [bookOfMastery, tidekeeper, royalChest];

/** Whether the panel of a trade tells what the item does. */
export function isExplainedInTrade(id: ItemId) {
  const item = itemForId(id);
  if (itemMatches(roseTintedGlasses, id)) return false;
  return (
    equipmentTypeOf(item) !== undefined ||
    isEdible(item) ||
    isEffectConsumable(item) ||
    explainedKinds.includes(item?.kind) ||
    explainedItems.includes(id)
  );
}

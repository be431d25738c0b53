/*
 * Turns an unfinished item into its result and pays for it from the bags. The check and the
 * payment use the same cost list, so what is counted is also what is taken. Nothing is rolled
 * back, which is why every check comes before the first removal.
 */
import { nameOfItem } from "../../catalogue/itemNames";
import type { ItemAmount, ItemId, UnfinishedItem } from "../../content/items/types";
import {
  addOneItemToInventory,
  countItemInInventory,
  hasInventoryRoomFor,
  inventoryFullText,
  removeStackFromBags,
} from "../../player/bags/bags";
import { showItems } from "../../player/knowledge/itemAmounts";
import { effectiveSkillLevel } from "../../player/levels/effectiveSkillLevel";
import { showMessage } from "../../state/notices";
import { translateText } from "../../text/translate";
import { stepBackItemSheet } from "./inventoryPage";

function repairCost({ id, finishCost }: UnfinishedItem): readonly ItemAmount[] {
  // The unfinished item is itself part of the price, and comes first in the notices.
  return [[id, 1], ...finishCost];
}

export function unfinishedRequirementsMet(item: UnfinishedItem) {
  return (
    (item.requiredSkillLevels ?? []).every(([skill, level]) => effectiveSkillLevel(skill) >= level) &&
    repairCost(item).every(([id, count]) => countItemInInventory(id) >= count)
  );
}

/** Shows one after the other what went, and last what came of it. */
function tellRepair(cost: readonly ItemAmount[], result: ItemId) {
  for (const [index, [id, count]] of cost.entries()) {
    showItems(-count, id, { afterMillis: 1000 * index });
  }
  // With three entries in the cost, the losses appear after 0, 1000 and 2000 ms and the result
  // after 3000.
  showItems(1, result, { text: `+ ${nameOfItem(result)}`, afterMillis: 1000 * cost.length });
}

/** Makes an unfinished item whole, with all that it takes. */
export function repairUnfinishedItem(item: UnfinishedItem) {
  if (!unfinishedRequirementsMet(item)) showMessage(translateText("requirements not met"));
  else if (!hasInventoryRoomFor(item.result)) showMessage(inventoryFullText());
  else {
    const cost = repairCost(item);
    for (const stack of cost) removeStackFromBags(stack);
    addOneItemToInventory(item.result);
    tellRepair(cost, item.result);
  }
  // The sheet steps back after a refusal too.
  stepBackItemSheet();
}

/*
 * Offers the buttons that put a bag to use from its sheet, handing the whole item definition on to
 * equipBag. The list is empty for an item that isn't a bag, when none is left in the bags, or
 * while a delete is being confirmed.
 */
import { itemForId } from "../../../catalogue/itemLookup";
import { isBagKind } from "../../../player/bags/bagContents";
import { translateText } from "../../../text/translate";
import { equipBagFromSheet, equipBagInHouse, houseBagSlotFor, isLessonBag } from "../equipBag";
import { canActOnSheetItem } from "../inventoryPage";
import type { ActionButton, ActionProvider } from "./actionButton";

export const bagActions: ActionProvider = (itemId) => {
  const item = itemForId(itemId);
  if (!isBagKind(item) || !canActOnSheetItem(itemId)) return [];
  const equip: ActionButton = {
    id: "equipBag",
    label: translateText("Equip bag"),
    sign: "inventory",
    colour: isLessonBag(itemId) ? "#2e7d32" : undefined,
    guideStep: "equip_bag",
    run: () => equipBagFromSheet(item),
  };
  // The second button depends on houseBagSlotFor finding a place at home; otherwise plain
  // equipping is the one choice.
  if (!houseBagSlotFor()) return [equip];
  const equipInHouse: ActionButton = {
    id: "equipBagInHouse",
    label: translateText("Equip bag in house"),
    sign: "putInHouse",
    run: () => equipBagInHouse(item),
  };
  return [equip, equipInHouse];
};

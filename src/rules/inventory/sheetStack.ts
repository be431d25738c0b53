import { baseItemOf } from "../../catalogue/enchantedGear";
import { itemForId } from "../../catalogue/itemLookup";
import { ancientCoin } from "../../content/items/ids";
import type { ItemId } from "../../content/items/types";
import { hasRoomForStacks } from "../../player/bags/bagRoom";
import {
  addOneItemToInventory,
  countItemInInventory,
  inventoryFullText,
  removeOneFromBags,
  removeStackFromBags,
} from "../../player/bags/bags";
import { showItems } from "../../player/knowledge/itemAmounts";
import { showMessage } from "../../state/notices";
import { getPlaceholderResourceIds, setPlaceholderResourceIds } from "../../state/values";
import { translateText } from "../../text/translate";
import {
  actOnSheetItem,
  closeItemSheet,
  getMultiselectedItems,
  getSelectedStack,
  setAskingRemoveEnchant,
  setAskingValuableDelete,
  setDeleteConfirming,
  setMultiselectedItems,
} from "./inventoryPage";

export function isBookmarked(itemId: ItemId) {
  return getPlaceholderResourceIds().includes(itemId);
}

/** Bookmarks items, so that their stacks stay when they are used up; or takes all of it back. */
export function toggleBookmark(itemIds: readonly ItemId[]) {
  const removes = itemIds.some(isBookmarked);
  const others = getPlaceholderResourceIds().filter((id) => !itemIds.includes(id));
  setPlaceholderResourceIds(removes ? others : [...others, ...itemIds]);
  const [removed, added] =
    itemIds.length === 1 ? ["bookmark removed", "bookmark added"] : ["bookmarks removed", "bookmarks added"];
  showMessage(translateText(removes ? removed : added));
  if (!removes) return;
  for (const id of itemIds) {
    // An empty stack was there for its bookmark alone.
    if (countItemInInventory(id) === 0) removeSheetStack(id, 0);
  }
}

/** Takes some of an item out of the bags and closes its sheet. */
export function removeSheetStack(itemId: ItemId, count: number) {
  removeStackFromBags([itemId, count]);
  closeItemSheet();
}

/** Asks before the chosen stack, or all chosen ones, are thrown away. */
export function deleteSelectedItems() {
  const inSheet = getSelectedStack()?.itemId;
  if (inSheet === ancientCoin || getMultiselectedItems()?.includes(ancientCoin)) {
    setAskingValuableDelete(true);
  }
  if (inSheet !== undefined && isBookmarked(inSheet)) {
    setAskingValuableDelete(false);
    showMessage(translateText("cannot remove bookmarked item"));
    return;
  }
  setDeleteConfirming(true);
}

/** The player wants to go on and can still say no to the delete itself. */
export function closeValuableWarning() {
  setAskingValuableDelete(false);
}

export function cancelValuableDelete() {
  setDeleteConfirming(false);
  setAskingValuableDelete(false);
}

/** Throws away what the sheet shows. */
export function deleteStack() {
  const itemId = getSelectedStack()?.itemId;
  if (itemId !== undefined) removeSheetStack(itemId, countItemInInventory(itemId));
}

/** Throws away all chosen stacks; bookmarked ones stay, empty. */
export function deleteSelectedStacks() {
  for (const itemId of getMultiselectedItems() ?? []) removeSheetStack(itemId, countItemInInventory(itemId));
  setDeleteConfirming(false);
  setMultiselectedItems(undefined);
}

/** Gives the plain piece back for the enchanted one of the sheet. The enchantment is gone. */
export function confirmRemoveEnchant() {
  setAskingRemoveEnchant(false);
  const enchanted = itemForId(getSelectedStack()?.itemId);
  if (!enchanted) return;
  const base = baseItemOf(enchanted);
  if (!hasRoomForStacks([[base.id, 1]])) showMessage(inventoryFullText());
  else {
    actOnSheetItem(() => {
      if (!removeOneFromBags(enchanted.id)) return;
      addOneItemToInventory(base.id);
      showItems(1, base.id);
    });
  }
}

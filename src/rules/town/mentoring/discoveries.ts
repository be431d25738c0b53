/*
 * Links mentees to the items they give and puts such an item in the player's bags on request, with
 * a message when that can't be done.
 */
import { anvilsCompanion, cleaver, menteeLeon, menteeSarah } from "../../../content/items/ids";
import type { ItemId } from "../../../content/items/types";
import { waitsForEcho } from "../../../player/activity/echoPreparation";
import { addOneItemToInventory, inventoryFullText } from "../../../player/bags/bags";
import { playerOwnsItem } from "../../../player/bags/ownership";
import { showItems } from "../../../player/knowledge/itemAmounts";
import { showMessage } from "../../../state/notices";
import { translateText } from "../../../text/translate";

/** What some mentees with all stars give the player, again whenever it is lost. */
export const itemsOfDiscoveries: { readonly [mentee: ItemId]: ItemId } = {
  [menteeSarah]: anvilsCompanion,
  [menteeLeon]: cleaver,
};

/**
 * Neither the table above nor the mentee's stars are checked here, so that is up to the caller.
 */
export function acquireDiscoveryItem(item: ItemId) {
  if (waitsForEcho()) return;
  // Ownership comes before room: with full bags, an item already owned is still reported as
  // acquired.
  if (playerOwnsItem(item)) showMessage(translateText("already acquired"));
  else if (addOneItemToInventory(item)) showItems(1, item);
  else showMessage(inventoryFullText());
}

/*
 * Links two mentees to the item each can give, and hands such an item to the player with a notice
 * of the outcome.
 */
import { anvilsCompanion, cleaver, menteeLeon, menteeSarah } from "../../items/data/ids";
import { addOneItemToInventory, inventoryFullText } from "../../player/bags/bags";
import { playerOwnsItem } from "../../player/bags/ownership";
import { pictureOfItem } from "../../player/knowledge/itemPictures";
import { showAmount, showMessage } from "../../state/notices";
import { translateText } from "../../text/translate";

/** What some mentees at their best give the player, whenever it is needed again. */
export const itemsOfDiscoveries: { readonly [mentee: number]: number } = {
  [menteeSarah]: anvilsCompanion,
  [menteeLeon]: cleaver,
};

export function acquireDiscoveryItem(item: number) {
  // Owning is checked first, so no second copy is handed out. The next condition does the adding
  // itself, and its failure is told as full bags.
  if (playerOwnsItem(item)) showMessage(translateText("already acquired"));
  else if (addOneItemToInventory(item)) showAmount(1, pictureOfItem(item));
  else showMessage(inventoryFullText());
}

import { itemForId } from "../../catalogue/itemLookup";
import { vanguardsValorItem } from "../../content/items/ids";
import { addOneItemToInventory, bagsHoldItem } from "../../player/bags/bags";
import { showItems } from "../../player/knowledge/itemAmounts";
import { showMessage } from "../../state/notices";
import { translateText } from "../../text/translate";
import { finishHelp } from "./firstHelps";

/** Those who played the first builds get an item; without room for it, the settings menu goes on offering it. */
export function thankEarlyPlayer() {
  const item = itemForId(vanguardsValorItem);
  if (item && !bagsHoldItem(item.id)) {
    if (addOneItemToInventory(item.id)) showItems(1, item.id);
    else showMessage(translateText("check settings menu"));
  }
  finishHelp("BetaThanksOverlay");
}

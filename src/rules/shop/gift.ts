import { vanguardsValorItem } from "../../content/items/ids";
import { waitsForEcho } from "../../player/activity/echoPreparation";
import { addOneItemToInventory, bagsHoldItem, inventoryFullText } from "../../player/bags/bags";
import { showItems } from "../../player/knowledge/itemAmounts";
import { showMessage } from "../../state/notices";
import { tones } from "../../text/colours";
import { translateText } from "../../text/translate";
import { getDeviceKey } from "../saves/cloudSave";
import { saveChecksum } from "../saves/saveDocument";

/** Part of every code that passes on a gift. Phones with another one would refuse each other's gifts. */
const giftSeparator = "~*~";

/** What a friend's phone scans to make a gift for this one. */
export function receiverCode() {
  return saveChecksum(getDeviceKey());
}

/** What the phone that shows the receiver's code takes for a gift. */
export function giftCode(receiver: string) {
  return saveChecksum(receiver + giftSeparator + vanguardsValorItem);
}

/** Takes what a friend's phone shows, if it was made for this one. */
export function receiveGift(code: string) {
  showMessage(translateText("Barcode found! {}", code));
  if (bagsHoldItem(vanguardsValorItem)) showMessage(translateText("you already have this item"));
  else if (code === giftCode(receiverCode())) takeVanguardsValor();
  else showMessage(translateText("something went wrong"));
}

/** Puts one into the bags, if there is room. */
export function takeVanguardsValor() {
  if (waitsForEcho()) return;
  if (!addOneItemToInventory(vanguardsValorItem)) showMessage(inventoryFullText());
  else showItems(1, vanguardsValorItem, { colour: tones.good });
}

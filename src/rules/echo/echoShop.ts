import { type EchoShopOffer, mostPerkPoints } from "../../content/echo/echoShop";
import { addOneItemToInventory, inventoryFullText } from "../../player/bags/bags";
import { showItems } from "../../player/knowledge/itemAmounts";
import { showAmount, showMessage } from "../../state/notices";
import {
  getNumExpeditionsEchoEthereals,
  getNumPerkPoints,
  setNumExpeditionsEchoEthereals,
  setNumPerkPoints,
} from "../../state/values";
import { translateText } from "../../text/translate";

export function canPayEchoOffer({ price }: EchoShopOffer) {
  return getNumExpeditionsEchoEthereals() >= price;
}

/** Buys one of the offer, or says why that can't be; then nothing is paid. */
export function buyFromEchoShop(offer: EchoShopOffer) {
  const isPoint = offer.item === undefined;
  if (isPoint && getNumPerkPoints() >= mostPerkPoints) return refuse("max 10 perk points");
  if (!canPayEchoOffer(offer)) return refuse("not enough ethereals");
  if (offer.item === undefined) setNumPerkPoints(getNumPerkPoints() + 1);
  else if (!addOneItemToInventory(offer.item)) return showMessage(inventoryFullText());
  setNumExpeditionsEchoEthereals(getNumExpeditionsEchoEthereals() - offer.price);
  if (isPoint) showAmount(1, "perk_point.png", { name: translateText("Perk Point") });
  else showItems(1, offer.item);
}

function refuse(reason: string) {
  showMessage(translateText(reason));
}

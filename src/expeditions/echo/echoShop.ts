import { addOneItemToInventory, inventoryFullText } from "../../player/bags/bags";
import { pictureOfItem } from "../../player/knowledge/itemPictures";
import { showAmount, showMessage } from "../../state/notices";
import {
  getNumExpeditionsEchoEthereals,
  getNumPerkPoints,
  setNumExpeditionsEchoEthereals,
  setNumPerkPoints,
} from "../../state/values";
import { translateText } from "../../text/translate";
import { type EchoShopOffer, mostPerkPoints } from "./data/echoShop";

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
  showAmount(1, offer.item === undefined ? "perk_point.png" : pictureOfItem(offer.item));
}

function refuse(reason: string) {
  showMessage(translateText(reason));
}

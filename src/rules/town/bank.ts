import { itemForId } from "../../catalogue/itemLookup";
import { nameOfItem } from "../../catalogue/itemNames";
import { barItems } from "../../content/items/itemSets";
import type { ItemId } from "../../content/items/types";
import { infrastructureBank } from "../../content/town/ids";
import { noteGains } from "../../player/activity/awayTally";
import { isExpeditionsEchoOpen, waitsForEcho } from "../../player/activity/echoPreparation";
import { addItemStackToInventory, countItemInInventory } from "../../player/bags/bags";
import { showItems } from "../../player/knowledge/itemAmounts";
import { dropEvents, gameMillis, isAway, scheduleEvent } from "../../state/eventQueue";
import { simulationAwareNow } from "../../state/gameClock";
import { showMessage } from "../../state/notices";
import { closeCard, openCard } from "../../state/pages/pages";
import {
  getBankPayoutAmount,
  getBankPayoutResourceId,
  getLastBankPayoutDay,
  setBankPayoutAmount,
  setBankPayoutResourceId,
  setLastBankPayoutDay,
} from "../../state/values";
import { translateText } from "../../text/translate";
import { activeInfrastructureTier } from "./infrastructure";

/** The event of midnight, when the bank pays. */
export const bankPayoutEvent = "bankPayout";
/** The bank pays nothing for what the player has above this. */
const mostWithInterest = 10_000;

/** The share of the player's bars that the bank adds to them each day. */
export function bankInterestRate() {
  return activeInfrastructureTier(infrastructureBank)?.primaryValue ?? 0;
}

/** What the bank would pay now for the player's stock of an item. */
export function bankInterestFor(resource: ItemId) {
  const held = Math.min(Math.max(countItemInInventory(resource), 0), mostWithInterest);
  return Math.round(held * bankInterestRate());
}

export function bankMaxInterestBars() {
  return Math.round(mostWithInterest * bankInterestRate());
}

/** The bar in which the bank pays, if the player has chosen one. */
export function chosenBankBar() {
  return barItems.find((bar) => bar === getBankPayoutResourceId());
}

export function openBank() {
  if (!waitsForEcho()) openCard("BankScreen");
}

/** Leaves the bank. With a bar, it pays in that from now on; without one, all stays as it was. */
export function confirmBankChoice(bar: ItemId | undefined) {
  if (bar !== undefined) {
    showMessage(translateText("{} selected", nameOfItem(bar)));
    setBankPayoutResourceId(bar);
    setBankPayoutAmount(bankInterestFor(bar));
  }
  closeCard("BankScreen");
}

/**
 * Pays what was worked out at the last payout, once a day. Bars that find no room are lost. A run of the echo
 * has bags of its own, so the day's payment waits for its end.
 */
export function payBankInterest() {
  if (isExpeditionsEchoOpen()) return;
  const day = simulationAwareNow().getDate();
  const resource = itemForId(getBankPayoutResourceId());
  if (!resource || day === getLastBankPayoutDay()) return;
  const amount = getBankPayoutAmount();
  if (amount > 0 && addItemStackToInventory([resource.id, amount])) {
    noteGains([[resource.id, amount]]);
    if (!isAway()) showItems(amount, resource.id);
  }
  setLastBankPayoutDay(day);
  setBankPayoutAmount(bankInterestFor(resource.id));
}

export function scheduleBankPayout() {
  dropEvents(bankPayoutEvent);
  const now = new Date(gameMillis());
  const midnight = new Date(now.getFullYear(), now.getMonth(), now.getDate() + 1);
  scheduleEvent({ kind: bankPayoutEvent, dueMillis: midnight.getTime(), isByClock: true });
}

export function onBankPayout() {
  payBankInterest();
  scheduleBankPayout();
}

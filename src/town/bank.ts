import { addItemStackToInventory, countItemInInventory } from "../player/bags/bags";
import { getItemImageFile } from "../player/knowledge/itemPictures";
import { itemForId } from "../records/itemLookup";
import { gameMillis, isAway, scheduleEvent } from "../state/eventQueue";
import { showMessage } from "../state/notices";
import { simulationAwareNow } from "../state/store";
import {
  getBankPayoutAmount,
  getBankPayoutResourceId,
  getLastBankPayoutDay,
  setBankPayoutAmount,
  setLastBankPayoutDay,
} from "../state/values";
import { infrastructureBank } from "./data/ids";
import { activeInfrastructureTier } from "./infrastructure";

/** The event of midnight, when the bank pays. */
export const bankPayoutEvent = "bankPayout";
/** The bank pays nothing for what the player has above this. */
const mostWithInterest = 10_000;

/** What the bank would pay now for the player's stock of an item. */
export function bankInterestFor(resource: number) {
  const held = Math.min(Math.max(countItemInInventory(resource), 0), mostWithInterest);
  return Math.round(held * (activeInfrastructureTier(infrastructureBank)?.primaryValue ?? 0));
}

/** Pays what was worked out at the last payout, once a day. Bars that find no room are lost. */
export function payBankInterest() {
  const day = simulationAwareNow().getDate();
  const resource = itemForId(getBankPayoutResourceId());
  if (!resource || day === getLastBankPayoutDay()) return;
  const amount = getBankPayoutAmount();
  if (addItemStackToInventory([resource.id, amount]) && !isAway()) {
    showMessage(`+${amount}`, { image: getItemImageFile(resource) });
  }
  setLastBankPayoutDay(day);
  setBankPayoutAmount(bankInterestFor(resource.id));
}

export function scheduleBankPayout() {
  const now = new Date(gameMillis());
  const midnight = new Date(now.getFullYear(), now.getMonth(), now.getDate() + 1);
  scheduleEvent({ kind: bankPayoutEvent, dueMillis: midnight.getTime(), isByClock: true });
}

export function onBankPayout() {
  payBankInterest();
  scheduleBankPayout();
}

import { bagSlots, echoStorageSlots } from "../../inventory/data/bagSlots";
import { houseSlot } from "../../inventory/data/ids";
import type { BagSlot } from "../../inventory/types";
import { getExpeditionsEchoStartMillis } from "../../state/values";
import { slotHoldsItem } from "../gear/equipmentSlots";

/** The places in use: an expedition's echo has one of its own. */
export function activeBagSlots() {
  return getExpeditionsEchoStartMillis() === undefined ? bagSlots : echoStorageSlots;
}

/** Some places are in the player's home; a bag that is there already stays in use without it. */
export function isBagSlotOpen({ unlockingHouses }: BagSlot) {
  return unlockingHouses?.some((house) => slotHoldsItem(houseSlot, house)) ?? true;
}

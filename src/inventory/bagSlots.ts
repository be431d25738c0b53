import { getExpeditionsEchoStartMillis } from "../state/values";
import { bagSlots, echoStorageSlots } from "./data/bagSlots";
import { houseSlot } from "./data/ids";
import { slotHoldsItem } from "./equipmentSlots";
import type { BagSlot } from "./types";

/** The places in use: an expedition's echo has one of its own. */
export function activeBagSlots() {
  return getExpeditionsEchoStartMillis() === undefined ? bagSlots : echoStorageSlots;
}

/** Some places are in the player's home; a bag that is there already stays in use without it. */
export function isBagSlotOpen({ unlockingHouses }: BagSlot) {
  return unlockingHouses?.some((house) => slotHoldsItem(houseSlot, house)) ?? true;
}

import { bagSlots, echoStorageSlots } from "../../content/inventory/bagSlots";
import { houseSlot } from "../../content/inventory/ids";
import type { BagSlot } from "../../content/inventory/types";
import { isExpeditionsEchoOpen } from "../activity/echoPreparation";
import { slotHoldsItem } from "../gear/equipmentSlots";

/** The places in use: an expedition's echo has one of its own. */
export function activeBagSlots() {
  return isExpeditionsEchoOpen() ? echoStorageSlots : bagSlots;
}

/** Some places are in the player's home; a bag that is there already stays in use without it. */
export function isBagSlotOpen({ unlockingHouses }: BagSlot) {
  return unlockingHouses?.some((house) => slotHoldsItem(houseSlot, house)) ?? true;
}

/** The places for bags that are open whatever the home; in a fight the others are out of reach. */
export function bagSlotsWithoutHouseNeed() {
  return activeBagSlots().filter(({ unlockingHouses }) => !unlockingHouses);
}

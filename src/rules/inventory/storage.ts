import { itemForId } from "../../catalogue/itemLookup";
import { bagSlots } from "../../content/inventory/bagSlots";
import type { ItemId } from "../../content/items/types";
import { waitsForEcho } from "../../player/activity/echoPreparation";
import {
  type Bag,
  bagHolding,
  bagInSlot,
  exchangeBags,
  isBagKind,
  setBagInSlot,
} from "../../player/bags/bagContents";
import { bagSlotsWithoutHouseNeed, isBagSlotOpen } from "../../player/bags/bagSlots";
import { removeOneFromBags } from "../../player/bags/bags";
import { showMessage } from "../../state/notices";
import { closeCard, openCard } from "../../state/pages/pages";
import { sessionUntilEcho } from "../../state/sessionValues";
import { translateText } from "../../text/translate";
import { isLastBag, lastBagText, refuseBagRemoval, takeBagOut } from "./bagTabs";
import { moveStackToBag } from "./moveStackToBag";

/** The item that the player looks for: its bag is open, and it glows. */
export const [getSearchedItem, setSearchedItem] = sessionUntilEcho<ItemId | undefined>(undefined);
/** The place whose bag the player looks into. */
export const [getStorageSlot, setStorageSlot] = sessionUntilEcho<number | undefined>(undefined);
/** The place whose bag is to change places with another one. */
export const [getMarkedStorageSlot, setMarkedStorageSlot] = sessionUntilEcho<number | undefined>(undefined);

/** Shows all bags and boxes, and in which of them a searched item lies. */
export function openStorage() {
  if (waitsForEcho()) return;
  const searched = getSearchedItem();
  setStorageSlot(searched === undefined ? undefined : bagHolding(searched)?.slotId);
  setMarkedStorageSlot(undefined);
  openCard("StorageScreen");
}

export function closeStorage() {
  setSearchedItem(undefined);
  closeCard("StorageScreen");
}

/** The places in the player's home. A bag that was left in a bigger one can still be reached. */
export function houseStorageSlots() {
  return bagSlots.filter((slot) => slot.unlockingHouses && (isBagSlotOpen(slot) || bagInSlot(slot.id)));
}

export function allStorageSlots() {
  return [...houseStorageSlots(), ...bagSlotsWithoutHouseNeed()];
}

/** Places outside the home are either for bags or for boxes. */
function canPlaceBagInSlot(kind: Bag["kind"], slotId: number) {
  const slot = bagSlots.find(({ id }) => id === slotId);
  if (!slot || slot.unlockingHouses || (kind.kind === "box") === (slot.isBoxSlot ?? false)) return true;
  showMessage(translateText(slot.isBoxSlot ? "can't add bag to box spot" : "can't add box to bag spot"));
  return false;
}

function isAtHome(slotId: number) {
  return bagSlots.some(({ id, unlockingHouses }) => id === slotId && unlockingHouses);
}

/** Exchanges what two places have, contents and all. */
function swapBagSlots(marked: number, target: number) {
  const [bag, other] = [bagInSlot(marked), bagInSlot(target)];
  if (!bag || !canPlaceBagInSlot(bag.kind, target)) return false;
  if (other && !canPlaceBagInSlot(other.kind, marked)) return false;
  if (marked === target) return true;
  if (!other && isLastBag(bag) && isAtHome(target)) {
    showMessage(lastBagText());
    return false;
  }
  exchangeBags(marked, target);
  return true;
}

function swapWithMarked(slotId: number) {
  if (swapBagSlots(getMarkedStorageSlot() ?? slotId, slotId)) setMarkedStorageSlot(undefined);
}

/** Looks into a bag, or puts the marked one there. */
export function tapStorageSlot(slotId: number) {
  setSearchedItem(undefined);
  if (getMarkedStorageSlot() === undefined) setStorageSlot(slotId);
  else swapWithMarked(slotId);
}

/** Marks a bag that is to be put elsewhere. */
export function longPressStorageSlot(slotId: number) {
  setSearchedItem(undefined);
  setStorageSlot(undefined);
  if (getMarkedStorageSlot() === undefined) setMarkedStorageSlot(slotId);
  else swapWithMarked(slotId);
}

/** Moves a stack into the bag of a place. A bag itself is put into a place that is free. */
export function dropStackInSlot(itemId: ItemId, slotId: number) {
  const target = bagInSlot(slotId);
  if (target) return moveStackToBag(itemId, bagHolding(itemId), target);
  const kind = itemForId(itemId);
  if (!isBagKind(kind) || !canPlaceBagInSlot(kind, slotId) || !removeOneFromBags(itemId)) return false;
  setBagInSlot(slotId, kind);
  showMessage(translateText("bag equipped"));
  return true;
}

/** Whether the marked place has nothing that would be lost with its bag. */
export function canUnequipMarkedBag() {
  const marked = getMarkedStorageSlot();
  return marked !== undefined && (bagInSlot(marked)?.stacks.size ?? 0) === 0;
}

/** Takes the empty bag out of its place and puts it among the player's things. */
export function unequipMarkedBag() {
  const bag = bagInSlot(getMarkedStorageSlot());
  if (bag && refuseBagRemoval(bag, false)) return;
  setMarkedStorageSlot(undefined);
  if (bag) takeBagOut(bag);
}

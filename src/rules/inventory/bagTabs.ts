import { boxOfInsight } from "../../content/items/ids";
import { type Bag, bagInSlot, bagsInUse, setBagInSlot } from "../../player/bags/bagContents";
import { activeBagSlots } from "../../player/bags/bagSlots";
import { addOneItemToInventory, bagAcceptsItem, inventoryFullText, isBagFull } from "../../player/bags/bags";
import { showItems } from "../../player/knowledge/itemAmounts";
import { showMessage } from "../../state/notices";
import { translateText } from "../../text/translate";
import {
  bagsOnPage,
  getBagToRemove,
  selectViewedBag,
  setBagToRemove,
  stepBackItemSheet,
  viewedBag,
} from "./inventoryPage";

export function tapBagTab(slotId: number) {
  selectViewedBag(slotId);
  stepBackItemSheet();
  const bag = viewedBag();
  if (bag && bag.stacks.size === 0 && bag.kind.id !== boxOfInsight) {
    showMessage(translateText(bag.kind.kind === "box" ? "box is empty" : "bag is empty"));
  }
}

/** Whether the bag itself finds a place among the others once it is taken out. */
export function fitsAmongOthers(bag: Bag) {
  const others = bagsInUse().filter((other) => other !== bag);
  return others.some(
    (other) => other.stacks.has(bag.kind.id) || (!isBagFull(other) && bagAcceptsItem(other, bag.kind.id)),
  );
}

/** Whether the player carries no other bag; boxes take only some things. */
export function isLastBag(bag: Bag) {
  const carried = bagsOnPage().filter(({ kind }) => kind.kind === "bag");
  return carried.length === 1 && carried[0] === bag;
}

export function lastBagText() {
  return translateText("one bag has to stay");
}

/** Says why a bag can't be taken out, if so. `isLossAccepted`: it may be gone, should it find no place. */
export function refuseBagRemoval(bag: Bag, isLossAccepted: boolean) {
  if (bag.stacks.size > 0) {
    const isBox = bag.kind.kind === "box";
    showMessage(translateText(isBox ? "only empty boxes can be removed" : "only empty bags can be removed"));
  } else if (isLastBag(bag)) showMessage(lastBagText());
  else if (!isLossAccepted && !fitsAmongOthers(bag)) showMessage(inventoryFullText());
  else return false;
  return true;
}

/** Asks whether an empty bag shall leave its place. Nobody is left without any. */
export function requestBagRemoval(slotId: number) {
  const bag = bagInSlot(slotId);
  // The one bag of an expedition's echo belongs to it.
  if (!bag || slotId < 0 || refuseBagRemoval(bag, true)) return;
  setBagToRemove(slotId);
  stepBackItemSheet();
}

export function cancelBagRemoval() {
  setBagToRemove(undefined);
}

/** `isLossAnnounced`: the player was told that the bag itself finds no place and will be gone. */
export function confirmBagRemoval(isLossAnnounced: boolean) {
  const bag = bagInSlot(getBagToRemove());
  setBagToRemove(undefined);
  // Work goes on behind the question and may have filled the bag, or all others.
  if (!bag || bag.slotId < 0 || refuseBagRemoval(bag, isLossAnnounced)) return;
  const wasViewed = viewedBag() === bag;
  takeBagOut(bag);
  const first = bagsOnPage()[0];
  if (wasViewed && first) selectViewedBag(first.slotId);
}

/** Puts an empty bag among the player's things. */
export function takeBagOut({ slotId, kind }: Bag) {
  setBagInSlot(slotId, undefined);
  if (addOneItemToInventory(kind.id)) showItems(1, kind.id);
}

/** Whether dragging to another bag could be news to the player. */
export function countBagsInFirstSlots() {
  return activeBagSlots()
    .slice(0, 4)
    .filter(({ id }) => bagInSlot(id)).length;
}

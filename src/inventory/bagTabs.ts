import { boxOfInsight } from "../items/data/ids";
import { type Bag, bagInSlot, bagsInUse, setBagInSlot } from "../player/bags/bagContents";
import { addOneItemToInventory, bagAcceptsItem, inventoryFullText, isBagFull } from "../player/bags/bags";
import { getItemImageFile } from "../player/knowledge/itemPictures";
import { showMessage } from "../state/notices";
import { translateText } from "../text/translate";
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

function refuseFullBag({ kind }: Bag) {
  const isBox = kind.kind === "box";
  showMessage(translateText(isBox ? "only empty boxes can be removed" : "only empty bags can be removed"));
}

/** Whether the bag itself finds a place among the others once it is taken out. */
export function fitsAmongOthers(bag: Bag) {
  const others = bagsInUse().filter((other) => other !== bag);
  return others.some(
    (other) => other.stacks.has(bag.kind.id) || (!isBagFull(other) && bagAcceptsItem(other, bag.kind.id)),
  );
}

function isLastBag(bag: Bag) {
  return bag.kind.kind === "bag" && bagsOnPage().filter(({ kind }) => kind.kind === "bag").length === 1;
}

/** Asks whether an empty bag shall leave its place. Nobody is left without any. */
export function requestBagRemoval(slotId: number) {
  const bag = bagInSlot(slotId);
  // The one bag of an expedition's echo belongs to it.
  if (!bag || slotId < 0) return;
  if (bag.stacks.size > 0) refuseFullBag(bag);
  else if (isLastBag(bag)) showMessage(inventoryFullText());
  else {
    setBagToRemove(slotId);
    stepBackItemSheet();
  }
}

export function cancelBagRemoval() {
  setBagToRemove(undefined);
}

/** `isLossAnnounced`: the player was told that the bag itself finds no place and will be gone. */
export function confirmBagRemoval(isLossAnnounced: boolean) {
  const bag = bagInSlot(getBagToRemove());
  setBagToRemove(undefined);
  if (!bag || bag.slotId < 0) return;
  // Work goes on behind the question and may have filled the bag, or all others.
  if (bag.stacks.size > 0) {
    refuseFullBag(bag);
    return;
  }
  if (isLastBag(bag) || (!isLossAnnounced && !fitsAmongOthers(bag))) {
    showMessage(inventoryFullText());
    return;
  }
  const wasViewed = viewedBag() === bag;
  setBagInSlot(bag.slotId, undefined);
  const first = bagsOnPage()[0];
  if (wasViewed && first) selectViewedBag(first.slotId);
  if (addOneItemToInventory(bag.kind.id)) showMessage("+1", { image: getItemImageFile(bag.kind) });
}

/** Whether dragging to another bag could be news to the player. */
export function countBagsInFirstSlots() {
  return [0, 1, 2, 3].filter((slotId) => bagInSlot(slotId)).length;
}

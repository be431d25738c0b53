import { largeBag } from "../../content/items/ids";
import type { BoxFilter, ItemId } from "../../content/items/types";
import { type Bag, bagInSlot, setBagInSlot } from "../../player/bags/bagContents";
import { activeBagSlots, bagSlotsWithoutHouseNeed, isBagSlotOpen } from "../../player/bags/bagSlots";
import {
  addOneItemToInventory,
  hasInventoryRoomFor,
  inventoryFullText,
  removeOneFromBags,
} from "../../player/bags/bags";
import { currentTutorialStep, setTutorialStep } from "../../player/knowledge/tutorialStep";
import { showMessage } from "../../state/notices";
import { translateText } from "../../text/translate";
import { stepBackItemSheet } from "./inventoryPage";

type BagKind = Bag["kind"];

const mostOfEach = 4;
const wardrobeFilters: readonly BoxFilter[] = ["rings", "helms"];

/** The first lesson ends with its bag being tried out; that bag is gone with it. */
export function isLessonBag(itemId: ItemId) {
  return currentTutorialStep() === "equip_bag" && itemId === largeBag;
}

/** A box for all gear takes whatever a box for rings or helms has. */
function isWardrobeUpgrade(from: BagKind, to: BagKind) {
  return (
    from.kind === "box" &&
    to.kind === "box" &&
    wardrobeFilters.includes(from.acceptsItem) &&
    to.acceptsItem === "equipment" &&
    to.slots >= from.slots
  );
}

function isBigger(from: BagKind, to: BagKind) {
  const filterOf = (kind: BagKind) => (kind.kind === "box" ? kind.acceptsItem : undefined);
  return from.kind === to.kind && filterOf(from) === filterOf(to) && to.slots > from.slots;
}

function placeBag(slotId: number, kind: BagKind) {
  if (removeOneFromBags(kind.id)) setBagInSlot(slotId, kind);
}

/** Puts the bag in place of a smaller one, which goes back to the others; what is inside stays inside. */
function replaceSmallerBag(kind: BagKind) {
  const smallerOnes = bagSlotsWithoutHouseNeed()
    .map(({ id }) => bagInSlot(id))
    .filter((bag) => bag !== undefined)
    .filter((bag) => isBigger(bag.kind, kind) || isWardrobeUpgrade(bag.kind, kind));
  const smaller = smallerOnes.find((bag) => hasInventoryRoomFor(bag.kind.id));
  if (smaller && removeOneFromBags(kind.id)) {
    addOneItemToInventory(smaller.kind.id);
    // One of the two may lie in this very bag.
    setBagInSlot(smaller.slotId, kind, [...smaller.stacks]);
  } else if (smallerOnes.length > 0) showMessage(inventoryFullText());
  return smallerOnes.length > 0;
}

/** Puts a bag or box to use: in a free place, else in place of a smaller one. */
export function equipBagFromSheet(kind: BagKind) {
  if (isLessonBag(kind.id)) {
    if (!removeOneFromBags(kind.id)) return;
    setTutorialStep("epilogue");
    stepBackItemSheet();
    return;
  }
  const isBox = kind.kind === "box";
  const slots = bagSlotsWithoutHouseNeed();
  const inUse = slots.filter(({ id }) => bagInSlot(id)?.kind.kind === kind.kind);
  const free = slots.find(({ id, isBoxSlot = false }) => isBoxSlot === isBox && !bagInSlot(id));
  if (free && inUse.length < mostOfEach) placeBag(free.id, kind);
  else if (inUse.length < mostOfEach || !replaceSmallerBag(kind)) {
    showMessage(translateText(isBox ? "max boxes reached" : "max bags reached"));
  }
}

/** A free place for a bag or box in the player's home. */
export function houseBagSlotFor() {
  return activeBagSlots().find((slot) => slot.unlockingHouses && isBagSlotOpen(slot) && !bagInSlot(slot.id));
}

export function equipBagInHouse(kind: BagKind) {
  const slot = houseBagSlotFor();
  const isTaken = slot !== undefined && removeOneFromBags(kind.id);
  if (isTaken) setBagInSlot(slot.id, kind);
  showMessage(translateText(isTaken ? "bag equipped in house" : "bag not found"));
}

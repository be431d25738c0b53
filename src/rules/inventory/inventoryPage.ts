import type { ItemAmount, ItemId } from "../../content/items/types";
import { type Bag, bagHolding, bagInSlot, bagsInUse } from "../../player/bags/bagContents";
import { activeBagSlots, bagSlotsWithoutHouseNeed } from "../../player/bags/bagSlots";
import { bagsHoldItem } from "../../player/bags/bags";
import { currentTutorialStep, setTutorialStep } from "../../player/knowledge/tutorialStep";
import { totalLevel } from "../../player/levels/levels";
import { sessionOfGame, sessionUntilEcho } from "../../state/sessionValues";
import {
  getInventorySelectedBagIndex,
  getNumTimesRestartedGame,
  setInventorySelectedBagIndex,
} from "../../state/values";

/** What opening one or more of a container gave. */
export interface LootSummary {
  readonly container: ItemId;
  readonly finds: readonly ItemAmount[];
}

/** A stack that the player has chosen. It can be used up or moved before the next tap, so no rule keeps it. */
export interface ChosenStack {
  readonly slotId: number;
  readonly itemId: ItemId;
}

/** The stack whose sheet is open. */
export const [getSelectedStack, setSelectedStack] = sessionUntilEcho<ChosenStack | undefined>(undefined);
/** Whether the sheet, or the panel of several stacks, asks to confirm a delete. */
export const [isDeleteConfirming, setDeleteConfirming] = sessionUntilEcho(false);
/** The chosen items in the order of choosing; nothing while the player doesn't choose several. */
export const [getMultiselectedItems, setMultiselectedItems] = sessionUntilEcho<readonly ItemId[] | undefined>(
  undefined,
);
/** What the last opening of containers gave. */
export const [getLootSummary, setLootSummary] = sessionUntilEcho<LootSummary | undefined>(undefined);
/** The place of the bag whose removal waits for an answer. */
export const [getBagToRemove, setBagToRemove] = sessionUntilEcho<number | undefined>(undefined);
export const [isAskingValuableDelete, setAskingValuableDelete] = sessionUntilEcho(false);
export const [isAskingRemoveEnchant, setAskingRemoveEnchant] = sessionUntilEcho(false);
export const [getInventorySearchText, setInventorySearchText] = sessionOfGame("");
const [getBoxesChosen, setBoxesChosen] = sessionOfGame<boolean | undefined>(undefined);

/** The bags and boxes that the page shows. Those in the player's home have a page of their own. */
export function bagsOnPage(): readonly Bag[] {
  return bagSlotsWithoutHouseNeed()
    .map(({ id }) => bagInSlot(id))
    .filter((bag) => bag !== undefined);
}

/** The bag or box on show; the first one when the chosen one is gone. */
export function viewedBag(): Bag | undefined {
  const bags = bagsOnPage();
  return bags.find(({ slotId }) => slotId === getInventorySelectedBagIndex()) ?? bags[0];
}

/** Makes a bag the one on show, also for the next start. */
export function selectViewedBag(slotId: number) {
  if (slotId >= 0) setInventorySelectedBagIndex(slotId);
}

function isInBoxSlot(slotId: number) {
  return activeBagSlots().some(({ id, isBoxSlot }) => id === slotId && isBoxSlot);
}

export function hasBoxes() {
  return bagsInUse().some(({ slotId }) => isInBoxSlot(slotId));
}

/** Whether the tabs are those of the boxes. */
export function isShowingBoxes() {
  return hasBoxes() && (getBoxesChosen() ?? isInBoxSlot(viewedBag()?.slotId ?? 0));
}

export function toggleShowingBoxes() {
  setBoxesChosen(!isShowingBoxes());
}

/** The page begins with nothing open. */
export function openInventory() {
  closeItemSheet();
  setMultiselectedItems(undefined);
  setLootSummary(undefined);
  setBagToRemove(undefined);
  setAskingValuableDelete(false);
  setAskingRemoveEnchant(false);
  setInventorySearchText("");
  setBoxesChosen(undefined);
}

/** Opens the sheet of an item in the bags; the first lesson goes on with its bag. */
export function openItemSheet(itemId: ItemId) {
  const bag = bagHolding(itemId);
  if (!bag) return;
  if (currentTutorialStep() === "select_bag_in_inventory") setTutorialStep("equip_bag");
  setSelectedStack({ slotId: bag.slotId, itemId });
}

export function closeItemSheet() {
  setDeleteConfirming(false);
  setSelectedStack(undefined);
}

/** Does something with the item of the sheet, which closes when that was the last one. */
export function actOnSheetItem(act: () => void) {
  const stack = getSelectedStack();
  const isLeft = () => stack !== undefined && bagsHoldItem(stack.itemId, false);
  const wasThere = isLeft();
  act();
  if (wasThere && !isLeft() && getSelectedStack() === stack) closeItemSheet();
}

/** Closes the innermost of what lies open: most actions do this when they are done. */
export function stepBackItemSheet() {
  if (isDeleteConfirming()) setDeleteConfirming(false);
  else if (getLootSummary()) setLootSummary(undefined);
  else setSelectedStack(undefined);
}

/** Whether the sheet offers what needs the item itself: at least one in the bags, and no delete asked. */
export function canActOnSheetItem(itemId: ItemId) {
  return !isDeleteConfirming() && bagsHoldItem(itemId, false);
}

/** Whether buttons that beginners don't need are left out. */
export function isBeginnerView() {
  return getNumTimesRestartedGame() <= 0 && totalLevel() < 30;
}

import type { ItemId } from "../../content/items/types";
import { currentTutorialStep } from "../../player/knowledge/tutorialStep";
import { showMessage } from "../../state/notices";
import { translateText } from "../../text/translate";
import {
  getMultiselectedItems,
  openItemSheet,
  setDeleteConfirming,
  setMultiselectedItems,
} from "./inventoryPage";

/** Adds an item to the chosen ones or takes it out. */
function toggleMultiselected(itemId: ItemId) {
  const chosen = getMultiselectedItems() ?? [];
  setMultiselectedItems(
    chosen.includes(itemId) ? chosen.filter((other) => other !== itemId) : [...chosen, itemId],
  );
}

export function tapStack(itemId: ItemId) {
  if (getMultiselectedItems()) toggleMultiselected(itemId);
  else openItemSheet(itemId);
}

/** Begins to choose several stacks. */
export function longPressStack(itemId: ItemId) {
  if (getMultiselectedItems() || currentTutorialStep() === "select_bag_in_inventory") tapStack(itemId);
  else {
    showMessage(translateText("Multiselect: ON"));
    setMultiselectedItems([itemId]);
  }
}

/** A long press chooses the stack; when it goes on to drag it, the player didn't mean to choose several. */
export function carryStack(itemId: ItemId) {
  const [chosen, ...others] = getMultiselectedItems() ?? [];
  if (chosen === itemId && others.length === 0) cancelMultiselect();
}

export function cancelMultiselect() {
  setDeleteConfirming(false);
  setMultiselectedItems(undefined);
  showMessage(translateText("Multiselect: OFF"));
}

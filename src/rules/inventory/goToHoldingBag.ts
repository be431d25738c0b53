import type { ItemId } from "../../content/items/types";
import { bagHolding } from "../../player/bags/bagContents";
import { selectPage } from "../../state/pages/selectPage";
import { isShowingBoxes, selectViewedBag, stepBackItemSheet, toggleShowingBoxes } from "./inventoryPage";
import { openStorage, setSearchedItem } from "./storage";

const firstBoxSlot = 4;
const lastSlotOnPage = 7;

/** Shows the bag or box that really has what a Search Box or the like only shows. */
export function goToHoldingBag(itemId: ItemId) {
  const bag = bagHolding(itemId);
  if (!bag) return;
  if (bag.slotId > lastSlotOnPage) {
    selectPage("home");
    setSearchedItem(itemId);
    openStorage();
  } else {
    selectViewedBag(bag.slotId);
    if (isShowingBoxes() !== bag.slotId >= firstBoxSlot) toggleShowingBoxes();
  }
  stepBackItemSheet();
}

import { selectPage } from "../shell/selectPage";
import { sessionOfGame } from "../state/valueTable";
import { bagHolding } from "./bagContents";
import { isShowingBoxes, selectViewedBag, stepBackItemSheet, toggleShowingBoxes } from "./inventoryPage";

/** The item that the bags at home point out to the player who looks for it. */
export const [getSearchedItem, setSearchedItem] = sessionOfGame<number | undefined>(undefined);

const firstBoxSlot = 4;
const lastSlotOnPage = 7;

/** Shows the bag or box that really has what a Search Box or the like only shows. */
export function goToHoldingBag(itemId: number) {
  const bag = bagHolding(itemId);
  if (!bag) return;
  if (bag.slotId > lastSlotOnPage) {
    selectPage("home");
    setSearchedItem(itemId);
  } else {
    selectViewedBag(bag.slotId);
    if (isShowingBoxes() !== bag.slotId >= firstBoxSlot) toggleShowingBoxes();
  }
  stepBackItemSheet();
}

import type { ItemAmount } from "../../content/items/types";
import { showMessage } from "../../state/notices";
import { translateText } from "../../text/translate";
import { bagHolding, bagsInUse } from "./bagContents";
import { inventoryFullText, isBagFull } from "./bags";

/** How many more stacks the bags take. Boxes are choosy, so their room doesn't count. */
export function freeInventorySlots() {
  return bagsInUse()
    .filter(({ kind }) => kind.kind === "bag")
    .reduce((sum, { kind, stacks }) => sum + kind.slots - stacks.size, 0);
}

/** Whether all of these fit into the bags together. */
export function hasRoomForStacks(stacks: readonly ItemAmount[]) {
  return stacks.filter(([itemId]) => !bagHolding(itemId)).length <= freeInventorySlots();
}

/** What the player reads when stacks that belong together don't all fit. */
export function tellNoRoomForStacks() {
  const isEachFull = bagsInUse().every(isBagFull);
  showMessage(isEachFull ? inventoryFullText() : translateText("not enough space in inventory"));
}

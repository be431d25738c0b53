import type { ItemAmount } from "../../items/types";
import { bagHolding, bagsInUse } from "./bagContents";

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

import { bagsHoldItem } from "./bags";
import { isItemEquipped } from "./equipmentSlots";

/** Whether the player wears the item or has it in the bags, enchanted or not. */
export function playerOwnsItem(itemId: number) {
  return isItemEquipped(itemId) || bagsHoldItem(itemId);
}

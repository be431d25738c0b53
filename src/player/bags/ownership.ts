import type { ItemId } from "../../content/items/types";
import { isItemEquipped } from "../gear/equipmentSlots";
import { bagsHoldItem } from "./bags";

/** Whether the player wears the item or has it in the bags, enchanted or not. */
export function playerOwnsItem(itemId: ItemId) {
  return isItemEquipped(itemId) || bagsHoldItem(itemId);
}

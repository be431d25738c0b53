import { itemMatches } from "../items/itemMatches";
import { getEquippedItemId } from "../state/values";
import { allEquipmentSlots } from "./data/equipmentSlots";
import type { EquipmentSlot } from "./types";

export function slotForId(id: number): EquipmentSlot | undefined {
  return allEquipmentSlots.find((slot) => slot.id === id);
}

/** The faint picture of what could be worn here, shown while the slot is empty. */
export function slotPlaceholderImage(slot: EquipmentSlot) {
  return slot.equipmentType === "weapon" ? "alpha_sword.png" : `alpha_${slot.equipmentType}.png`;
}

/** Whether the item is worn here, enchanted or not. */
export function slotHoldsItem(slot: number, item: number) {
  const worn = getEquippedItemId(slot);
  return worn !== undefined && itemMatches(item, worn);
}

/** Without `matchVariants` an enchanted piece counts only as itself. */
export function isItemEquipped(item: number, matchVariants = true) {
  return allEquipmentSlots.some(({ id }) =>
    matchVariants ? slotHoldsItem(id, item) : getEquippedItemId(id) === item,
  );
}

import { equipmentTypeOf } from "../../catalogue/itemKinds";
import { itemForId } from "../../catalogue/itemLookup";
import { itemMatches } from "../../catalogue/itemMatches";
import { allEquipmentSlots } from "../../content/inventory/equipmentSlots";
import type { EquipmentSlot } from "../../content/inventory/types";
import type { ItemDefinition, ItemId } from "../../content/items/types";
import { whileConditionsHold } from "../../state/conditions";
import { getEquippedItemId } from "../../state/values";

export function slotForId(id: number): EquipmentSlot | undefined {
  return allEquipmentSlots.find((slot) => slot.id === id);
}

/** The faint picture of what could be worn here, shown while the slot is empty. */
export function slotPlaceholderImage(slot: EquipmentSlot) {
  return slot.equipmentType === "weapon" ? "alpha_sword.png" : `alpha_${slot.equipmentType}.png`;
}

/** Whether the item is worn here, enchanted or not. */
export function slotHoldsItem(slot: number, item: ItemId) {
  const worn = getEquippedItemId(slot);
  return worn !== undefined && itemMatches(item, worn);
}

interface WornPiece {
  readonly slot: EquipmentSlot;
  readonly item: ItemDefinition;
}

/** All that is worn or set up, in the order of the slots. */
export const wornPieces = whileConditionsHold(() =>
  allEquipmentSlots.flatMap((slot): WornPiece[] => {
    const item = itemForId(getEquippedItemId(slot.id));
    return item && equipmentTypeOf(item) === slot.equipmentType ? [{ slot, item }] : [];
  }),
);

/** Without `matchVariants` an enchanted piece counts only as itself. */
export function isItemEquipped(itemId: ItemId, matchVariants = true) {
  return wornPieces().some(({ item }) => (matchVariants ? itemMatches(itemId, item.id) : item.id === itemId));
}

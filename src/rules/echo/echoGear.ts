import { equipmentTypeOf } from "../../catalogue/itemKinds";
import { itemForId } from "../../catalogue/itemLookup";
import { combatEquipmentSlots } from "../../content/inventory/equipmentSlots";
import type { ItemId } from "../../content/items/types";
import { keepUnknownItem } from "../../player/bags/bagContents";
import { setEquippedItemId } from "../../state/values";

/** What is taken off for an echo run, or at its end, goes into no bag. */
export function takeCombatGearOff() {
  for (const { id } of combatEquipmentSlots) setEquippedItemId(id, undefined);
}

/** Puts a piece on without taking it out of a bag. */
export function putOnAsGift(itemId: ItemId) {
  if (!itemForId(itemId)) keepUnknownItem(itemId);
  const type = equipmentTypeOf(itemForId(itemId));
  const slot = combatEquipmentSlots.find(({ equipmentType }) => equipmentType === type);
  if (slot) setEquippedItemId(slot.id, itemId);
}

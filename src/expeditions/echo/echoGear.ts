import { combatEquipmentSlots } from "../../inventory/data/equipmentSlots";
import type { ItemId } from "../../items/types";
import { keepUnknownItem } from "../../player/bags/bagContents";
import { equipmentTypeOf } from "../../records/itemKinds";
import { itemForId } from "../../records/itemLookup";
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

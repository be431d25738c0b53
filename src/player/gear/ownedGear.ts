import { equipmentTypeOf, isSkillGear } from "../../catalogue/itemKinds";
import { itemForId } from "../../catalogue/itemLookup";
import { allEquipmentSlots } from "../../content/inventory/equipmentSlots";
import type { EquipmentType, ItemDefinition } from "../../content/items/types";
import { getEquippedItemId } from "../../state/values";
import { allInventoryStacks } from "../bags/bags";
import { resourceUnlockLevel } from "../knowledge/requiredLevels";
import { slotForId, wornPieces } from "./equipmentSlots";
import { getEffectiveGearBonus } from "./gearBonuses";

/** By what the pieces are good for, else by their levels. */
function compareGear(one: ItemDefinition, other: ItemDefinition) {
  if (isSkillGear(one) && isSkillGear(other)) {
    const bonuses = [getEffectiveGearBonus(one), getEffectiveGearBonus(other)] as const;
    if (bonuses[0] > 0 && bonuses[1] > 0) return bonuses[0] - bonuses[1];
    if (one.secondBonus > 0 && other.secondBonus > 0) return one.secondBonus - other.secondBonus;
  }
  return resourceUnlockLevel(one.id) - resourceUnlockLevel(other.id);
}

/**
 * All items of the type that the player has, the weakest first. Pieces worn in one of several slots of
 * the type don't count: they can't be changed to another slot.
 */
export function ownedGearOfType(type: EquipmentType): readonly ItemDefinition[] {
  const held = allInventoryStacks()
    .filter(([, count]) => count > 0)
    .map(([id]) => itemForId(id))
    .filter((item): item is ItemDefinition => equipmentTypeOf(item) === type);
  const hasOneSlot = allEquipmentSlots.filter(({ equipmentType }) => equipmentType === type).length === 1;
  const worn = hasOneSlot ? wornPieces().filter(({ slot }) => slot.equipmentType === type) : [];
  return [...new Set([...held, ...worn.map(({ item }) => item)])].sort(compareGear);
}

function isWornInOtherSlot({ id }: ItemDefinition, slotId: number) {
  return wornPieces().some(({ slot, item }) => item.id === id && slot.id !== slotId);
}

/** What the player can put into the slot, or take out of it again. */
export function gearForSlot(slotId: number): readonly ItemDefinition[] {
  const type = slotForId(slotId)?.equipmentType;
  if (!type) return [];
  const owned = ownedGearOfType(type);
  if (type === "tome") return owned.filter((tome) => !isWornInOtherSlot(tome, slotId));
  if (type !== "house") return owned;
  // Nobody moves to a smaller house.
  const home = itemForId(getEquippedItemId(slotId));
  const storageNow = home?.kind === "house" ? home.storageSpots : 0;
  return owned.filter((item) => item.kind === "house" && item.storageSpots > storageNow);
}

import type { EquipmentType, ItemId } from "../items/types";
import type { SkillId } from "../progression/types";

/** One of the fixed places for worn gear, tools and furniture; each takes one kind of item. */
export interface EquipmentSlot {
  readonly id: number;
  readonly equipmentType: EquipmentType;
  /** The skill that a tool, chair or table in this slot serves. */
  readonly skill?: SkillId;
}

/** A place for a bag, or for a box. */
export interface BagSlot {
  readonly id: number;
  readonly isBoxSlot?: boolean;
  /** The place is open while one of these is the player's home; without any, always. */
  readonly unlockingHouses?: readonly ItemId[];
}

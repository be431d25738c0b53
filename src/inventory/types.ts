import type { EquipmentType } from "../items/types";

/** One of the fixed places for worn gear, tools and furniture; each takes one kind of item. */
export interface EquipmentSlot {
  readonly id: number;
  readonly equipmentType: EquipmentType;
  /** The skill that a tool, chair or table in this slot serves. */
  readonly skill?: number;
}

/** What a slot holds, and where a piece of gear goes. */
export type EquipmentType =
  | "helm"
  | "weapon"
  | "body"
  | "shield"
  | "gloves"
  | "legs"
  | "ring"
  | "boots"
  | "tome"
  | "axe"
  | "pickaxe"
  | "spear"
  | "basket"
  | "spice"
  | "adze"
  | "chair"
  | "table"
  | "bed"
  | "house"
  | "dugout"
  | "gun"
  | "syrup";

/** One of the fixed places for worn gear, tools and furniture; each takes one kind of item. */
export interface EquipmentSlot {
  readonly id: number;
  readonly equipmentType: EquipmentType;
  /** The skill that a tool, chair or table in this slot serves. */
  readonly skill?: number;
}

import type { EquipmentType, ItemAmount, ItemId } from "../items/types";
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

/** What a number between 0 and 1 means: the first entry that it is below. */
export type Bands = readonly (readonly [below: number, itemId: ItemId, count: number])[];

/** What a container holds by luck alone. */
export interface ContainerFinds {
  /** The rarest finds, for which each container has one number. */
  readonly luck?: Bands;
  /** One find of each. */
  readonly draws?: readonly Bands[];
  /** One stack of each, all with the same chance. */
  readonly choices?: readonly (readonly ItemAmount[])[];
  /** Each of these comes or doesn't. */
  readonly oneInHundred?: readonly ItemId[];
}

import type { EquipmentType, ItemAmount, ItemId } from "../items/types";
import type { SkillDefinition, SkillId } from "../progression/types";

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

/** What opening one or more of a container gave. */
export interface LootSummary {
  readonly container: ItemId;
  readonly finds: readonly ItemAmount[];
}

/** A stack that the player has chosen. It can be used up or moved before the next tap, so no rule keeps it. */
export interface ChosenStack {
  readonly slotId: number;
  readonly itemId: ItemId;
}

/** The small signs that stand for what can be done with an item. */
export type ActionSign =
  | SkillDefinition["sign"]
  | "addToBook"
  | "anywhere"
  | "box"
  | "clean"
  | "combat"
  | "drink"
  | "eat"
  | "goThere"
  | "guide"
  | "inBook"
  | "information"
  | "inventory"
  | "learn"
  | "map"
  | "minus"
  | "noRepeat"
  | "open"
  | "plus"
  | "putInHouse"
  | "read"
  | "repeat"
  | "search"
  | "share"
  | "skull"
  | "takeOff"
  | "unlocked"
  | "use"
  | "wear";

/** A button of the item sheet. */
export interface ActionButton {
  /** Unique within one sheet. */
  readonly id: string;
  /** In the player's language already; also what a screen reader says. */
  readonly label: string;
  readonly sign?: ActionSign;
  /** A picture in place of the sign. */
  readonly image?: string;
  /** A number in the corner, such as how many are opened at once. */
  readonly badge?: string;
  readonly colour?: string;
  /** Of a dot in the corner that tells how things stand. */
  readonly dotColour?: string;
  /** Shown grey. It can still be tapped, and `run` says what is missing. */
  readonly disabled?: boolean;
  /** Of a setting: whether it is on. */
  readonly selected?: boolean;
  /** The step of the first lesson that asks for this button. */
  readonly guideStep?: "equip_bag";
  /** Shown with its words, for those that need more than a sign. */
  readonly showsLabel?: boolean;
  /** Looks at the bags again: the stack may be gone since the sheet was drawn. */
  readonly run: () => void;
  readonly onLongPress?: () => void;
}

/** Tells what can be done with a stack, in the order of the buttons. */
export type ActionProvider = (itemId: ItemId, slotId: number) => readonly ActionButton[];

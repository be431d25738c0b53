import type { ItemId } from "../../../content/items/types";
import type { SkillDefinition } from "../../../content/progression/types";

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

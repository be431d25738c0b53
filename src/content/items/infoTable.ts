import type { SkillId } from "../progression/types";
import type { ItemId, ItemKind } from "./types";

/** Which items a row is about; all that is given must hold. */
export interface ItemTest {
  /** These very items, not the enchanted ones made from them. */
  readonly is?: readonly ItemId[];
  /** These items, enchanted or not; an enchantment stands for all that carry it too. */
  readonly matches?: readonly ItemId[];
  /** Leaves out what matches these. */
  readonly except?: readonly ItemId[];
  readonly kind?: ItemKind;
  /** The buildings of this town project. */
  readonly project?: number;
}

/** What fills a "{}" of a text: a number, or a word or the name of something that is asked when the text is shown. */
export type InfoValue =
  | number
  | InfoWord
  | readonly ["item", id: ItemId]
  | readonly ["effectMinutes", id: ItemId]
  | readonly ["skill" | "skillWithinText", id: SkillId];

/** What each word stands for, the rules say in `infoValues.ts`. */
export type InfoWord =
  | "bedHours"
  | "bestLog"
  | "boxDescription"
  | "changedAmount"
  | "changedSkill"
  | "cooldown"
  | "dugoutHours"
  | "dugoutPartners"
  | "effectPercent"
  | "enchantmentPercent"
  | "enchantmentWhole"
  | "eventCooldown"
  | "eventSize"
  | "gearPercent"
  | "itsName"
  | "itsSkill"
  | "itsSkills"
  | "knowledgeXp"
  | "logBonuses"
  | "masteryPercent"
  | "moonPercent"
  | "moonPhase"
  | "nightPercent"
  | "oilInBags"
  | "pearlPercent"
  | "primaryPercent"
  | "primaryWhole"
  | "rareDropPercent"
  | "syrupSeconds"
  | "taughtAmount"
  | "taughtLevel";

/** What must hold besides; the rules say it in `infoValues.ts` too. */
export type InfoCondition = "afterglowLearned" | "bookHoldsWrits" | "bookIsEmpty" | "replacesStat";

/** A paragraph of the descriptions of items. */
export interface DescriptionRow extends ItemTest {
  readonly text: string;
  readonly values?: readonly InfoValue[];
  readonly when?: InfoCondition;
}

/** A small picture with a short value, or alone. */
export interface ChipRecord {
  readonly image: string;
  /** Its "{}" is the amount of the row. */
  readonly value?: string;
  /** Told on a tap. */
  readonly label?: string;
  /** Says how good the value is for the player; it is good without. */
  readonly tone?: "neutral" | "bad";
  /** Tells one thing together with the chip before it. */
  readonly isJoined?: boolean;
}

/** A chip as it is shown, its texts in the player's language. */
export interface InfoChip extends Omit<ChipRecord, "value"> {
  readonly value: string;
  /** In lists of gear, chips with the same column stand below one another. */
  readonly column?: number;
  /** Stands in place of a value. */
  readonly sign?: "tick" | "cross";
}

export interface ChipRow extends ItemTest {
  readonly amount?: InfoValue;
  readonly chips: readonly ChipRecord[];
  /** The same in words, for those who can't see the chips. */
  readonly spoken?: string;
}

import type { EnemyId } from "../../combat/types";
import type { ItemAmount, ItemId } from "../../items/types";
import type { SkillId } from "../../progression/types";

/** A thing that must hold, as a word and its numbers. What each word asks, `questConditions.ts` says. */
export type QuestCondition =
  /** The skill level that gathering or making the item takes, or a few less. */
  | readonly ["itemLevel", itemId: ItemId, levelsLess?: number]
  | readonly ["skillLevel", skill: SkillId, level: number]
  /** The Fishing level that a spot asks for, or a few more. */
  | readonly ["fishingSpotLevel", spotId: number, levelsMore?: number]
  | readonly ["totalLevel", level: number]
  /** The combat level that a combat location asks for, or a few less. */
  | readonly ["combatLevel", locationId: number, levelsLess?: number]
  | readonly ["explorersMarks", count: number]
  /** `pictureHeight` is the enemy's height on a locked quest, in percent of the screen's. */
  | readonly ["defeats", enemyId: EnemyId, count: number, pictureHeight?: number]
  | readonly ["everyEnemyDefeated", locationId: number]
  | readonly ["buildingCompleted", itemId: ItemId]
  | readonly ["skillUnlocked", skill: SkillId]
  | readonly ["questCompleted", questId: number]
  | readonly ["menteeFullyTrained", menteeId: ItemId]
  | readonly ["bluegillCooked", count: number]
  | readonly ["weaponMade", itemId: ItemId]
  | readonly ["weaponEquipped"]
  | readonly ["foodEquipped"]
  | readonly ["bearGamesWon", count: number];

export interface QuestDefinition {
  readonly id: number;
  readonly title: string;
  /** The villager who asks. */
  readonly faceImage: string;
  readonly skill?: SkillId;
  readonly explorersMarks: number;
  /** What unlocks the quest, tested in this order; always open without. */
  readonly prerequisites?: readonly QuestCondition[];
  /** The prerequisites in words; the usual words of the first one when nothing is said. */
  readonly requirementText?: string;
  /** The quest is not even listed before this holds. */
  readonly visibleOnce?: QuestCondition;
  /** A deed in place of goods: when given, it alone decides whether the quest can be handed in. */
  readonly goal?: readonly QuestCondition[];
  readonly requiredItems?: readonly ItemAmount[];
  /** The player shows the required items and keeps them. */
  readonly keepsItems?: true;
  readonly rewardItems?: readonly ItemAmount[];
  readonly unlockNoticeImage?: string;
  readonly unlockNoticeTitle?: string;
}

/** A step that a journal entry lists, with the sign of its skill or of a page. */
export interface QuestTask {
  readonly sign: SkillId | "equipment" | "combat";
  readonly text: string;
}

/** An item that the player can read. */
export interface Letter {
  readonly item: ItemId;
  /** One text to translate; "<i>" is italic. */
  readonly paragraphs?: readonly string[];
  /** Centred, and the same in every language. */
  readonly verse?: string;
}

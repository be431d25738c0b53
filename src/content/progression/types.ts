import type { ItemBase } from "../items/types";
import type { ItemId, SkillId } from "../types";

export type { SkillId };

/** Skills with a page of their own; the page bears the skill's name. */
export type SkillPage =
  | "woodcutting"
  | "mining"
  | "fishing"
  | "gathering"
  | "crafting"
  | "smithing"
  | "cooking"
  | "alchemy"
  | "carpentry"
  | "enchanting"
  | "community";

export interface SkillDefinition {
  readonly id: SkillId;
  readonly name: string;
  /** The small sign that stands for the skill in menus. */
  readonly sign: SkillPage | "attack" | "strength" | "defence" | "health";
  readonly colour: string;
  readonly iconFile: string;
  /** The quest that opens the skill; without one it is open from the start. */
  readonly unlockQuest?: number;
}

export interface NonCombatSkillDefinition extends SkillDefinition {
  readonly page: SkillPage;
  /** How much darker than `colour` the panels of its page are. */
  readonly shadeOffset: number;
}

/** A small bonus with levels: a teaching, a legacy or a perk of the echo. Its level is a value of the store. */
export interface Perk {
  readonly id: number;
  readonly title: string;
  readonly iconKey: string;
  /** "XXX" stands for the value at the current level, "{}" for the next of the named items. */
  readonly description: string;
  /** What it says at level 1, 2 and so on, where only another sentence will do. */
  readonly descriptionByLevel?: readonly string[];
  /** What it says as long as nobody is to know of Carpentry. */
  readonly secretiveDescription?: string;
  readonly namedItems?: readonly ItemId[];
  /** A second line below the description. */
  readonly extraNote?: string;
  readonly colour: string;
  /** The value at level 1, 2 and so on; a perk that says nothing has one level, worth 1. */
  readonly valueByLevel?: readonly number[];
  /** The value at level 0, where it isn't 0. */
  readonly defaultValue?: number;
  /** Whether the value is a fraction that is shown in percent. */
  readonly valueIsPercent?: boolean;
  /** Perks that have to be complete before this one can be bought. */
  readonly prerequisites?: readonly number[];
  /** An item about which the perk's card can tell more. */
  readonly linkedItem?: ItemId;
}

/** A companion found by chance. Its `skill` says at whose spots; those without one need the teaching Best Friends. */
export interface Pet extends ItemBase {
  readonly species: string;
  readonly bonusText: string;
  /** How easily it is found, where that differs from the usual. */
  readonly petValue?: number;
}

/** Where enemies live and armour protects. */
export interface Region {
  readonly id: number;
  readonly name: string;
  readonly badgeImage: string;
  readonly iconImage: string;
  readonly colour: string;
  readonly skill: SkillId;
}

/** What defeating the Arborion in time is worth. */
export interface ArborionRewardTier {
  /** The longest time that earns it. */
  readonly limitSeconds: number;
  readonly items: readonly [ItemId, ...(readonly ItemId[])];
  readonly colour: string;
}

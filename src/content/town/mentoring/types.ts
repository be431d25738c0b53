import type { ItemId, MenteeItem } from "../../items/types";
import type { SkillId } from "../../progression/types";

/** A villager whom the player trains in one skill. */
export interface MenteeDefinition extends MenteeItem {
  readonly skill: SkillId;
  /** The items in which the player can mentor them. */
  readonly mentoringItems: readonly ItemId[];
  /** More of them, each from the moment when the player knows its recipe. */
  readonly mentoringItemsOnceLearned?: readonly ItemId[];
}

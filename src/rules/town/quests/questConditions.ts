/*
 * Measures how far the player is with a quest condition, a tuple of a word and its details. The
 * word picks a rule from a table, the details become the rule's arguments, and each rule answers
 * with a reached and a needed number. Yes-or-no conditions use 1 or 0 out of 1, so that one
 * comparison decides them all. Nothing is stored here: the numbers are read from the player's
 * state at each call.
 */
import { combatLocationById, enemiesOfLocation } from "../../../catalogue/enemies";
import { itemForId } from "../../../catalogue/itemLookup";
import { weaponSlot } from "../../../content/inventory/ids";
import { cookedBluegill } from "../../../content/items/ids";
import { fishingSkill } from "../../../content/progression/ids";
import type { SkillId } from "../../../content/progression/types";
import { fishingSpots } from "../../../content/skills/spots";
import type { QuestCondition } from "../../../content/town/quests/types";
import { countItemInInventory } from "../../../player/bags/bags";
import { isQuestCompleted, totalExplorersMarksEarned } from "../../../player/knowledge/questProgress";
import { resourceUnlockLevel, spotRequiredLevel } from "../../../player/knowledge/requiredLevels";
import { getCombatLevel } from "../../../player/levels/combatLevel";
import { learnedSkillLevel, totalLevel } from "../../../player/levels/levels";
import { menteeStarLevel, mostMenteeStars } from "../../../player/levels/menteeStars";
import { isSkillUnlocked } from "../../../player/levels/skills";
import {
  getEquippedFood,
  getEquippedItemId,
  getNumBearGamesWon,
  getNumBluegillCooked,
  getStoredEnemyKills,
} from "../../../state/values";
import { meetsRequiredLevel } from "../infrastructure";

/** How far the player is: the condition is met when `reached` is no less than `needed`. */
export interface ConditionProgress {
  readonly reached: number;
  readonly needed: number;
  /** The skill whose level counts. */
  readonly skill?: SkillId;
}

type Word = QuestCondition[0];
/**
 * Strips the word from a condition and leaves the types of its details, which become the
 * parameters of the rule.
 */
type Details<Condition> = Condition extends readonly [Word, ...infer Rest] ? Rest : never;
/**
 * Demands a rule for each word, so adding a word to the conditions doesn't compile until it has
 * one here.
 */
type Rules = {
  readonly [Key in Word]: (
    ...details: Details<Extract<QuestCondition, readonly [Key, ...unknown[]]>>
  ) => ConditionProgress;
};

const rules: Rules = {
  // The detail lowers the bar: an item unlocked at level 20 with less = 5 needs level 15.
  itemLevel: (item, less = 0) => skillLevel(itemForId(item)?.skill, resourceUnlockLevel(item) - less),
  skillLevel,
  fishingSpotLevel: (id, more = 0) => {
    const spot = fishingSpots.find((candidate) => candidate.id === id);
    // An unknown spot counts as level 1, and the extra levels are added on top.
    return skillLevel(fishingSkill, (spot ? spotRequiredLevel(spot) : 1) + more);
  },
  totalLevel: (needed) => ({ reached: totalLevel(), needed }),
  combatLevel: (location, less = 0) => ({
    reached: getCombatLevel(),
    needed: (combatLocationById(location)?.requiredCombatLevel ?? 1) - less,
  }),
  // Counts marks earned and not those left, so buying teachings doesn't undo the condition.
  explorersMarks: (needed) => ({ reached: totalExplorersMarksEarned(), needed }),
  defeats: (enemy, needed) => ({ reached: getStoredEnemyKills(enemy) ?? 0, needed }),
  everyEnemyDefeated: (id) => {
    const location = combatLocationById(id);
    const enemies = location ? enemiesOfLocation(location) : [];
    // One kill of each kind is enough; ten of the same still count as one. A location without
    // enemies gives 0 of 0, which is met.
    const defeated = enemies.filter((enemy) => (getStoredEnemyKills(enemy.id) ?? 0) > 0);
    return { reached: defeated.length, needed: enemies.length };
  },
  buildingCompleted: (id) => {
    const building = itemForId(id);
    return yesOrNo(building?.kind === "townBuilding" && meetsRequiredLevel(building));
  },
  skillUnlocked: (skill) => yesOrNo(isSkillUnlocked(skill)),
  questCompleted: (quest) => yesOrNo(isQuestCompleted(quest)),
  menteeFullyTrained: (mentee) => ({ reached: menteeStarLevel(mentee), needed: mostMenteeStars }),
  // Cooked fish are there to be eaten, so those that are gone count too.
  bluegillCooked: (needed) => ({
    reached: Math.max(getNumBluegillCooked(), countItemInInventory(cookedBluegill)),
    needed,
  }),
  // The weapon slot is looked at as well, so a weapon put on right after it was made still counts.
  weaponMade: (item) => ({
    reached: countItemInInventory(item) + (getEquippedItemId(weaponSlot) === item ? 1 : 0),
    needed: 1,
  }),
  weaponEquipped: () => yesOrNo(getEquippedItemId(weaponSlot) !== undefined),
  foodEquipped: () => yesOrNo(getEquippedFood() !== undefined),
  bearGamesWon: (needed) => ({ reached: getNumBearGamesWon(), needed }),
};

/** Only what the player has learned counts, not what a potion adds for a while. */
function skillLevel(skill: SkillId | undefined, needed: number): ConditionProgress {
  // An item without a skill leaves reached at 0, so a needed level above 0 is never met.
  return { reached: skill === undefined ? 0 : learnedSkillLevel(skill), needed, skill };
}

function yesOrNo(isSo: boolean): ConditionProgress {
  return { reached: isSo ? 1 : 0, needed: 1 };
}

export function conditionProgress([word, ...details]: QuestCondition) {
  // The compiler can't link the word to its own details once they are split, hence the cast; the
  // tuple type of the condition guarantees the match. A detail left out arrives as undefined and
  // takes the rule's default.
  return (rules[word] as (...details: readonly (number | undefined)[]) => ConditionProgress)(...details);
}

export function isConditionMet(condition: QuestCondition) {
  const { reached, needed } = conditionProgress(condition);
  return reached >= needed;
}

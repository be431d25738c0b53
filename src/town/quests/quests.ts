import type { ItemAmount } from "../../items/types";
import { countItemInInventory } from "../../player/bags/bags";
import { isQuestCompleted, isQuestViewed, markQuestCompleted } from "../../player/knowledge/questProgress";
import { allQuests } from "./data/quests";
import { isConditionMet } from "./questConditions";
import type { QuestDefinition } from "./types";

let questsById: ReadonlyMap<number, QuestDefinition> | undefined;

export function questForId(id: number): QuestDefinition | undefined {
  questsById ??= new Map(allQuests.map((quest) => [quest.id, quest]));
  return questsById.get(id);
}

/** Whether the prerequisites are met. What only this quest makes enemies drop can be found from then on. */
export function isQuestUnlocked(id: number) {
  return questForId(id)?.prerequisites?.every(isConditionMet) ?? true;
}

/** Whether the journal may list the quest, if only as a locked one. */
export function isQuestVisible(id: number) {
  const condition = questForId(id)?.visibleOnce;
  return condition === undefined || isConditionMet(condition);
}

export function isQuestAvailable(id: number) {
  return isQuestUnlocked(id) && isQuestVisible(id);
}

/** Whether the deed is done or the items are there. A quest that asks for neither is never met. */
export function isQuestGoalMet(id: number) {
  const quest = questForId(id);
  if (quest?.goal) return quest.goal.every(isConditionMet);
  return quest?.requiredItems?.every(([item, count]) => countItemInInventory(item) >= count) ?? false;
}

export type QuestStage = "hidden" | "locked" | "new" | "open" | "ready" | "completed";

export function questStage(id: number): QuestStage {
  if (isQuestCompleted(id)) return "completed";
  if (!isQuestVisible(id)) return "hidden";
  if (!isQuestUnlocked(id)) return "locked";
  if (isQuestGoalMet(id)) return "ready";
  return isQuestViewed(id) ? "open" : "new";
}

/** What handing in a quest moves: out of the bags, and into them. */
export interface QuestHandIn {
  readonly taken: readonly ItemAmount[];
  readonly given: readonly ItemAmount[];
}

/**
 * Completes a quest that is ready; its marks and what it unlocks follow from that. The caller has made sure
 * that the rewards find room, and moves the items.
 */
export function handInQuest(id: number): QuestHandIn | undefined {
  const quest = questForId(id);
  if (!quest || questStage(id) !== "ready") return undefined;
  markQuestCompleted(id);
  return {
    taken: quest.keepsItems ? [] : (quest.requiredItems ?? []),
    given: quest.rewardItems ?? [],
  };
}

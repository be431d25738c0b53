import { allQuests } from "../../../content/town/quests/quests";
import type { QuestDefinition } from "../../../content/town/quests/types";
import { isExpeditionsEchoOpen } from "../../../player/activity/echoPreparation";
import { countItemInInventory } from "../../../player/bags/bags";
import { isQuestCompleted, isQuestViewed } from "../../../player/knowledge/questProgress";
import { isConditionMet } from "./questConditions";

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

/** During an echo's run the bags are the run's, and what a quest pays would be gone with them. */
export function isQuestHeldBack(id: number) {
  return isExpeditionsEchoOpen() && (questForId(id)?.rewardItems?.length ?? 0) > 0;
}

/** Whether the player only has to hand it in. */
export function isQuestReady(id: number) {
  return !isQuestCompleted(id) && isQuestGoalMet(id) && !isQuestHeldBack(id) && isQuestAvailable(id);
}

export type QuestStage = "hidden" | "locked" | "new" | "open" | "ready" | "completed";

export function questStage(id: number): QuestStage {
  if (isQuestCompleted(id)) return "completed";
  if (!isQuestVisible(id)) return "hidden";
  if (!isQuestUnlocked(id)) return "locked";
  if (isQuestGoalMet(id) && !isQuestHeldBack(id)) return "ready";
  return isQuestViewed(id) ? "open" : "new";
}

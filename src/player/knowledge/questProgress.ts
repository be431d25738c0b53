import { allQuests } from "../../content/town/quests/quests";
import {
  getCompletedQuestIds,
  getViewedQuestIds,
  setCompletedQuestIds,
  setViewedQuestIds,
} from "../../state/values";
import { spentExplorersMarks } from "../levels/perks";

export function isQuestCompleted(id: number) {
  return getCompletedQuestIds().includes(id);
}

/** Whether the player has opened the quest's journal entry; until then it glows as new. */
export function isQuestViewed(id: number) {
  return getViewedQuestIds().includes(id);
}

export function markQuestViewed(id: number) {
  if (!isQuestViewed(id)) setViewedQuestIds([...getViewedQuestIds(), id]);
}

export function markQuestCompleted(id: number) {
  if (!isQuestCompleted(id)) setCompletedQuestIds([...getCompletedQuestIds(), id]);
}

/** Explorer's marks are stored nowhere: the completed quests are what grants them. */
export function totalExplorersMarksEarned() {
  return allQuests.reduce((sum, quest) => sum + (isQuestCompleted(quest.id) ? quest.explorersMarks : 0), 0);
}

export function unspentExplorersMarks() {
  return totalExplorersMarksEarned() - spentExplorersMarks();
}

import { allQuests } from "../../../content/town/quests/quests";
import { isQuestCompleted, isQuestViewed, markQuestViewed } from "../../../player/knowledge/questProgress";
import { openCard } from "../../../state/pages/pages";
import { type QuestStage, questStage } from "./quests";

export interface JournalQuest {
  readonly id: number;
  readonly stage: QuestStage;
  /** The player hasn't opened its entry. */
  readonly isNews: boolean;
}

/** How many quests the journal shows that the player can't do yet. */
const mostUpcoming = 5;

/** One of each skill first; all quests without a skill count as one more. */
function pickUpcoming(locked: readonly (typeof allQuests)[number][]) {
  const skills = new Set<number | undefined>();
  const firstOfSkill = locked.filter(({ skill }) => !skills.has(skill) && skills.add(skill));
  const others = locked.filter((quest) => !firstOfSkill.includes(quest));
  return [...firstOfSkill.slice(0, mostUpcoming), ...others].slice(0, mostUpcoming);
}

/** What the journal lists: quests that are done, those to do, and a few that are still locked. */
export function selectJournalQuests(): readonly JournalQuest[] {
  const stages = new Map(allQuests.map((quest) => [quest, questStage(quest.id)]));
  const inStage = (isWanted: (stage: QuestStage) => boolean) =>
    [...stages].filter(([, stage]) => isWanted(stage)).map(([quest]) => quest);
  const quests = [
    ...inStage((stage) => stage === "completed"),
    ...inStage((stage) => ["new", "open", "ready"].includes(stage)),
    ...pickUpcoming(inStage((stage) => stage === "locked")),
  ];
  return quests.map((quest) => ({
    id: quest.id,
    stage: stages.get(quest) as QuestStage,
    isNews: !isQuestViewed(quest.id),
  }));
}

/**
 * The quests of now in the order in which the player has seen them before, so that none moves under the finger:
 * one that is new stands below the last that isn't locked.
 */
export function inShownOrder(shown: readonly JournalQuest[], now: readonly JournalQuest[]) {
  const wasShown = new Set(shown.map(({ id }) => id));
  const current = new Map(now.map((quest) => [quest.id, quest]));
  const known = shown.flatMap(({ id }) => current.get(id) ?? []);
  const added = now.filter(({ id }) => !wasShown.has(id));
  const isLocked = ({ stage }: JournalQuest) => stage === "locked";
  const end = known.findLastIndex((quest) => !isLocked(quest)) + 1;
  return [
    ...known.slice(0, end),
    ...added.filter((quest) => !isLocked(quest)),
    ...known.slice(end),
    ...added.filter(isLocked),
  ];
}

/** Where the journal opens: at the last quest that is done, with those to do below. */
export function lastCompletedQuest() {
  return allQuests.findLast(({ id }) => isQuestCompleted(id))?.id;
}

/** Whether the player has come to the end of the villagers' stories. */
export function isLastQuestCompleted() {
  return isQuestCompleted(allQuests.at(-1)?.id ?? -1);
}

/** Opens the journal entry of a quest. */
export function selectQuest(id: number) {
  markQuestViewed(id);
  openCard("JournalEntryView", id);
}

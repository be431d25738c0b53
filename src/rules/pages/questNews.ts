import { houseSlot, weaponSlot } from "../../content/inventory/ids";
import { questBattleBasics, questWelcomeHome } from "../../content/town/quests/ids";
import { allQuests } from "../../content/town/quests/quests";
import { isQuestCompleted, isQuestViewed } from "../../player/knowledge/questProgress";
import { storeRevision } from "../../state/changes";
import { getEquippedFood, getEquippedItemId, getHasSeenHomestead } from "../../state/values";
import { isQuestAvailable, isQuestGoalMet, isQuestReady } from "../town/quests/quests";

let answer: { readonly revision: number; readonly isReady: boolean } | undefined;

/** Whether the journal has a quest whose reward only waits to be taken. */
export function anyQuestReadyToHandIn() {
  const revision = storeRevision();
  // Several buttons ask at each change, and going through all quests takes a while.
  if (answer?.revision !== revision) {
    answer = { revision, isReady: allQuests.some(({ id }) => isQuestReady(id)) };
  }
  return answer.isReady;
}

/** Whether the journal has a quest that the player hasn't read. */
export function hasUnviewedAvailableQuest() {
  return allQuests.some(({ id }) => !isQuestViewed(id) && isQuestAvailable(id));
}

/** Whether there is a homestead that the player hasn't seen. */
export function homesteadNewsPending() {
  return (
    !getHasSeenHomestead() && isQuestCompleted(questWelcomeHome) && getEquippedItemId(houseSlot) === undefined
  );
}

/** Whether the player is armed and fed for the first fight, which is still to come. */
export function shouldHighlightCombatForBattleBasics() {
  return (
    isQuestViewed(questBattleBasics) &&
    !isQuestCompleted(questBattleBasics) &&
    getEquippedItemId(weaponSlot) !== undefined &&
    getEquippedFood() !== undefined &&
    !isQuestGoalMet(questBattleBasics)
  );
}

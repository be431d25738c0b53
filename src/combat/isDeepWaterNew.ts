import { isQuestCompleted } from "../player/knowledge/questProgress";
import { getHasSeenDeepWater, getStoredEnemyKills } from "../state/values";
import { questTheSeasSecret } from "../town/quests/data/questIds";
import { krakalakenEnemy } from "./data/ids";

/** Whether Deep Water is open and the player hasn't been there. */
export function isDeepWaterNew() {
  return (
    !getHasSeenDeepWater() &&
    isQuestCompleted(questTheSeasSecret) &&
    (getStoredEnemyKills(krakalakenEnemy) ?? 0) < 1
  );
}

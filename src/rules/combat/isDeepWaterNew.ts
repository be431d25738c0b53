import { krakalakenEnemy } from "../../content/combat/ids";
import { questTheSeasSecret } from "../../content/town/quests/ids";
import { isQuestCompleted } from "../../player/knowledge/questProgress";
import { getHasSeenDeepWater, getStoredEnemyKills } from "../../state/values";

/** Whether Deep Water is open and the player hasn't been there. */
export function isDeepWaterNew() {
  return (
    !getHasSeenDeepWater() &&
    isQuestCompleted(questTheSeasSecret) &&
    (getStoredEnemyKills(krakalakenEnemy) ?? 0) < 1
  );
}

import { getHasSeenDeepWater, getStoredEnemyKills } from "../state/values";
import { questTheSeasSecret } from "../town/data/questIds";
import { isQuestCompleted } from "../town/questProgress";
import { krakalakenEnemy } from "./data/ids";

/** Whether the place of fights beyond the coast is open and the player hasn't been there. */
export function isDeepWaterNew() {
  return (
    !getHasSeenDeepWater() &&
    isQuestCompleted(questTheSeasSecret) &&
    (getStoredEnemyKills(krakalakenEnemy) ?? 0) < 1
  );
}

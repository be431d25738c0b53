import { healthSkill } from "../progression/data/ids";
import { effectiveSkillLevel } from "../progression/effectiveSkillLevel";
import { getCurrentPlayerHealth, setCurrentPlayerHealth } from "../state/values";

/** Never above the maximum, which also takes away what gear gave before it was taken off. */
export function healPlayer(amount: number) {
  setCurrentPlayerHealth(
    Math.min(getCurrentPlayerHealth() + amount, Math.max(1, effectiveSkillLevel(healthSkill))),
  );
}

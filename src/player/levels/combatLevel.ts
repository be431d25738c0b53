import type { CombatStats } from "../../items/types";
import { attackSkill, defenceSkill, healthSkill, strengthSkill } from "../../progression/data/ids";
import { getSkillXp } from "../../state/values";
import { levelForXp } from "./levels";

export function combatStatsLevel({
  attack,
  strength,
  defence,
  health,
}: Pick<CombatStats, "attack" | "strength" | "defence" | "health">) {
  return Math.floor((attack + strength + defence + health) / 4);
}

/** The player's own; what lifts a level for a while doesn't count. */
export function getCombatLevel() {
  const level = (skill: number) => levelForXp(getSkillXp(skill));
  return combatStatsLevel({
    attack: level(attackSkill),
    strength: level(strengthSkill),
    defence: level(defenceSkill),
    health: level(healthSkill),
  });
}

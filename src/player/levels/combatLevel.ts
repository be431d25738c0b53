import type { CombatStats } from "../../content/items/types";
import { attackSkill, defenceSkill, healthSkill, strengthSkill } from "../../content/progression/ids";
import { learnedSkillLevel } from "./levels";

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
  return combatStatsLevel({
    attack: learnedSkillLevel(attackSkill),
    strength: learnedSkillLevel(strengthSkill),
    defence: learnedSkillLevel(defenceSkill),
    health: learnedSkillLevel(healthSkill),
  });
}

const combatSkills = [attackSkill, strengthSkill, defenceSkill, healthSkill];

/** How much of the next combat level the four skills have gained, from 0 to 1: full, the next of theirs brings it. */
export function partOfCombatLevel() {
  const levels = combatSkills.reduce((sum, skill) => sum + learnedSkillLevel(skill), 0);
  return (levels % combatSkills.length) / (combatSkills.length - 1);
}

import { attackSkill, defenceSkill, healthSkill, strengthSkill } from "../progression/ids";
import type { SkillId } from "../progression/types";

interface CombatExplanation {
  readonly skill: SkillId;
  readonly text: string;
}

/** What each of the four does in a fight. */
export const combatExplanations: readonly CombatExplanation[] = [
  {
    skill: attackSkill,
    text: "Improves your chance of hitting a target.\n\nX = Attack Level - Enemy Defence Level\nHit Chance = 50 + 0.75 * X",
  },
  {
    skill: strengthSkill,
    text: "Determines how hard you can hit.\n\nMax Hit = 1 + Strength / 3",
  },
  {
    skill: defenceSkill,
    text: "Increases chance to avoid enemy attacks.\n\nX = Defence Level - Enemy Attack Level\nAvoid Chance = 50 + 0.75 * X",
  },
  {
    skill: healthSkill,
    text: "Increases your maximum health. Equipped food is eaten automatically at 80% health.",
  },
];

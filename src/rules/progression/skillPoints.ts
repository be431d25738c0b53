import { nonCombatSkills } from "../../content/progression/skills";
import type { SkillId } from "../../content/progression/types";
import { showMessage } from "../../state/notices";
import { getNumTimesRestartedGame, getSkillLegacyPoints, setSkillLegacyPoints } from "../../state/values";
import { translateText } from "../../text/translate";

const pointsForEachRun = 5;
const mostPointsInASkill = 9;

/** The runs behind the player; while they are starting over, the present one counts already. */
export function completedRunCount(isStartingOver: boolean) {
  return getNumTimesRestartedGame() + (isStartingOver ? 1 : 0);
}

export function availableSkillPoints(isStartingOver: boolean) {
  return completedRunCount(isStartingOver) * pointsForEachRun;
}

export function spentSkillPoints() {
  return nonCombatSkills.reduce((sum, { id }) => sum + getSkillLegacyPoints(id), 0);
}

/** Makes a skill faster for good, while the player starts over. */
export function spendSkillPoint(skill: SkillId) {
  const points = getSkillLegacyPoints(skill);
  if (points >= mostPointsInASkill) showMessage(translateText("maximum reached"));
  else if (spentSkillPoints() < availableSkillPoints(true)) setSkillLegacyPoints(skill, points + 1);
  else showMessage(translateText("insufficient funds"));
}

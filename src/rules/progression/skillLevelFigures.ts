import { attackSkill, defenceSkill, healthSkill, strengthSkill } from "../../content/progression/ids";
import type { SkillId } from "../../content/progression/types";
import { totalAttackBonus, totalDefenceBonus, totalStrengthBonus } from "../../player/gear/gearSums";
import { equipmentHealthBonus } from "../../player/gear/playerHealth";
import { effectiveSkillLevel } from "../../player/levels/effectiveSkillLevel";
import {
  highestLevel,
  learnedSkillLevel,
  levelForXp,
  xpForCurrentLevel,
  xpForNextLevel,
} from "../../player/levels/levels";
import { getShowTotalXpForSkills, getSkillXp, setShowTotalXpForSkills } from "../../state/values";
import { formatNumberForLocale } from "../../text/formatNumbers";

/** How far the skill is on its way to the next level, from 0 to 1. */
export function levelProgress(skill: SkillId) {
  const reached = xpForCurrentLevel(skill);
  const next = xpForNextLevel(skill);
  return next > reached ? Math.min(1, Math.max(0, (getSkillXp(skill) - reached) / (next - reached))) : 1;
}

/** The skill's XP and what the next level takes: all of it, or as counted from this level. */
export function xpFiguresText(skill: SkillId) {
  const xp = getSkillXp(skill);
  if (levelForXp(xp) >= highestLevel) return formatNumberForLocale(xp);
  const reached = getShowTotalXpForSkills() ? 0 : xpForCurrentLevel(skill);
  return `${formatNumberForLocale(xp - reached)} / ${formatNumberForLocale(xpForNextLevel(skill) - reached)}`;
}

export function toggleShowTotalXp() {
  setShowTotalXpForSkills(!getShowTotalXpForSkills());
}

/** Whether something raises or lowers the level at this moment: above 0 or below. */
export function levelChange(skill: SkillId) {
  return Math.sign(effectiveSkillLevel(skill) - learnedSkillLevel(skill));
}

const gearLevels: { readonly [skill: SkillId]: () => number } = {
  [attackSkill]: totalAttackBonus,
  [strengthSkill]: totalStrengthBonus,
  [defenceSkill]: totalDefenceBonus,
  [healthSkill]: equipmentHealthBonus,
};

/** What worn gear adds to a combat skill. */
export function bonusLevels(skill: SkillId) {
  return gearLevels[skill]?.() ?? 0;
}

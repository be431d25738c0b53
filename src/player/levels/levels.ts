import { healthSkill } from "../../content/progression/ids";
import { levelXpTable } from "../../content/progression/levelXp";
import { allSkills } from "../../content/progression/skills";
import type { SkillId } from "../../content/progression/types";
import { getSkillXp, setSkillXp } from "../../state/values";

export const highestLevel = 99;

/** The total XP at which a level is reached; 0 for a level that doesn't exist. */
function xpOfLevel(level: number) {
  return levelXpTable[level - 1] ?? 0;
}

/** The level, 1 to 99, that a total XP gives. XP goes on growing past the last level. */
export function levelForXp(xp: number) {
  let low = 1;
  let high = highestLevel;
  while (low < high) {
    const middle = Math.ceil((low + high) / 2);
    if (xp >= xpOfLevel(middle)) low = middle;
    else high = middle - 1;
  }
  return low;
}

/** The skill's own level; what lifts it for a while doesn't count. */
export function learnedSkillLevel(skill: SkillId) {
  return levelForXp(getSkillXp(skill));
}

/** The total XP at which the skill reaches its next level; 0 at the last level. */
export function xpForNextLevel(skill: SkillId) {
  return xpOfLevel(learnedSkillLevel(skill) + 1);
}

/** The total XP at which the skill reached its level; 0 at the last level, so that bars know it. */
export function xpForCurrentLevel(skill: SkillId) {
  const level = learnedSkillLevel(skill);
  return level < highestLevel ? xpOfLevel(level) : 0;
}

/** The total XP of a level with a fraction, such as 10.5. */
export function xpForFractionalLevel(level: number) {
  const whole = Math.trunc(level);
  const reached = xpOfLevel(whole);
  return Math.trunc(reached + (xpOfLevel(whole + 1) - reached) * (level - whole));
}

/** The sum of all skills' levels, without what running effects add. */
export function totalLevel() {
  return allSkills.reduce((sum, { id }) => sum + learnedSkillLevel(id), 0);
}

export function skillsAtMaxLevel() {
  return allSkills.every(({ id }) => learnedSkillLevel(id) >= highestLevel);
}

/** Everybody starts with Health at level 10. It never falls below, so less means a new game. */
export function loadSkillXp() {
  const startXp = xpOfLevel(10);
  if (getSkillXp(healthSkill) < startXp) setSkillXp(healthSkill, startXp);
}

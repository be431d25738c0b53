/*
 * Writes the result of a run as one line of text, stored under the run's number. The time of
 * completion doubles as the mark that the run has been recorded.
 */
import { allLegacies } from "../../content/progression/legacies";
import { nonCombatSkills } from "../../content/progression/skills";
import { skillsAtMaxLevel } from "../../player/levels/levels";
import { isPerkComplete } from "../../player/levels/perks";
import {
  getGameCompletedMillis,
  getGameStartMillis,
  getNumTimesRestartedGame,
  getSkillLegacyPoints,
  getTimeTravelSeconds,
  setGameCompletedMillis,
  setRunSummary,
} from "../../state/values";

/** Notes once in each run when all skills have reached the last level. */
export function recordRunWhenComplete(millis: number) {
  if (getGameCompletedMillis() === undefined && skillsAtMaxLevel()) recordCompletedRun(millis);
}

/**
 * Records without checking for an earlier record; the guard is in `recordRunWhenComplete`.
 */
export function recordCompletedRun(millis: number) {
  setGameCompletedMillis(millis);
  const legacies = allLegacies.map(({ id }) => id).filter(isPerkComplete);
  const points = nonCombatSkills
    .map(({ id }) => [id, getSkillLegacyPoints(id)] as const)
    .filter(([, count]) => count >= 1)
    .map((entry) => entry.join("|"));
  const run = getNumTimesRestartedGame();
  // Values are told apart by position, so the order matters. Commas part the fields, colons the
  // entries and a bar the skill from its points: skills 3 and 5 with 2 and 1 points give
  // "3|2:5|1".
  const summary = [
    run,
    getGameStartMillis(),
    millis,
    legacies.join(":"),
    points.join(":"),
    getTimeTravelSeconds(),
  ];
  setRunSummary(run, summary.join(","));
}

/*
 * Pins the conversions between XP and levels at their edges, and the state in which a new game
 * starts. The expected numbers come from the XP table, so a change to that table has to be matched
 * here.
 */
import { beforeEach, expect, test } from "vitest";
import { carpentrySkill, healthSkill, miningSkill } from "../../content/progression/ids";
import { questWorkingWood } from "../../content/town/quests/ids";
import { memoryDevice } from "../../device/memoryDevice";
import { openGame } from "../../rules/engine";
import { resetGameState } from "../../state/gameLoop";
import { setCompletedQuestIds, setSkillXp } from "../../state/values";
import { levelForXp, totalLevel, xpForCurrentLevel, xpForFractionalLevel, xpForNextLevel } from "./levels";
import { isSkillUnlocked } from "./skills";

beforeEach(() => openGame(memoryDevice()));

test.each([
  [-5, 1],
  [62, 1],
  [63, 2],
  [875, 10],
  [9057174, 97],
  [9057175, 98],
  [9999998, 98],
  [9999999, 99],
  [50000000, 99],
])("%i XP are level %i", (xp, level) => {
  // The rows sit on both sides of a threshold: 62 XP stay at level 1 and 63 reach level 2.
  // Negative XP give 1 because the search starts there.
  expect(levelForXp(xp)).toBe(level);
});

test.each([
  [0, 0, 63],
  [100, 63, 133],
  [9999999, 0, 0],
])("at %i XP the level runs from %i to %i", (xp, from, to) => {
  setSkillXp(miningSkill, xp);
  expect([xpForCurrentLevel(miningSkill), xpForNextLevel(miningSkill)]).toEqual([from, to]);
});

test("a level with a fraction lies between two levels", () => {
  // Level 10.5 is 875 plus half the gap to level 11, truncated to 952. For 99 the fraction is 0,
  // so the missing level 100 has no effect.
  expect([10, 10.5, 99].map(xpForFractionalLevel)).toEqual([875, 952, 9999999]);
});

test("every new game starts with Health at level 10, and Carpentry closed", () => {
  expect(totalLevel()).toBe(24);
  setSkillXp(healthSkill, 5000);
  setSkillXp(miningSkill, 5000);
  setCompletedQuestIds([questWorkingWood]);
  expect(isSkillUnlocked(carpentrySkill)).toBe(true);
  resetGameState();
  expect(totalLevel()).toBe(24);
  expect(isSkillUnlocked(carpentrySkill)).toBe(false);
});

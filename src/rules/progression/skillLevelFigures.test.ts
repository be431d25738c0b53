/*
 * Sets XP directly and checks the progress share and the figures shown for a skill, both midway
 * and at the last level.
 */
import { beforeEach, expect, test } from "vitest";
import { fishingSkill, miningSkill } from "../../content/progression/ids";
import { memoryDevice } from "../../device/memoryDevice";
import { setSkillXp } from "../../state/values";
import { openGame } from "../engine";
import { levelProgress, toggleShowTotalXp, xpFiguresText } from "./skillLevelFigures";

beforeEach(() => openGame(memoryDevice()));

test("XP is counted from the first level or from this one, for all skills alike", () => {
  setSkillXp(miningSkill, 100);
  setSkillXp(fishingSkill, 12_345_678);
  // The level begins at 63 XP and the next at 133, so 100 XP is 37 of 70 on the way.
  expect(levelProgress(miningSkill)).toBeCloseTo(37 / 70);
  expect(xpFiguresText(miningSkill)).toBe("100 / 133");
  toggleShowTotalXp();
  expect(xpFiguresText(miningSkill)).toBe("37 / 70");
  // At the last level there is no next one to count towards.
  expect(xpFiguresText(fishingSkill)).toBe("12,345,678");
  // With no higher XP to reach, the share counts as full.
  expect(levelProgress(fishingSkill)).toBe(1);
});

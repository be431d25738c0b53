/*
 * Raises skills in a fresh game held in memory and checks which notices follow, in what order and
 * after how many seconds. Each test goes through one helper that compares the levels before and
 * after, as the game does after an action.
 */
import { beforeEach, expect, test } from "vitest";
import { soundLevelUp } from "../../content/audio/soundEffects";
import { communitySkill, craftingSkill, miningSkill, smithingSkill } from "../../content/progression/ids";
import type { SkillId } from "../../content/progression/types";
import { questWorkingWood } from "../../content/town/quests/ids";
import { memoryDevice } from "../../device/memoryDevice";
import { xpForFractionalLevel } from "../../player/levels/levels";
import { takeNotices } from "../../state/notices";
import { setCompletedQuestIds, setSkillXp } from "../../state/values";
import { openGame } from "../engine";
import { announceLevelUps, skillLevels } from "./levelUps";

beforeEach(() => openGame(memoryDevice()));

function noticesAfterReaching(...levels: readonly (readonly [skill: SkillId, level: number])[]) {
  const before = skillLevels();
  for (const [skill, level] of levels) setSkillXp(skill, xpForFractionalLevel(level));
  // Empties the queue first, so that what is returned comes from `announceLevelUps` alone.
  takeNotices();
  announceLevelUps(before);
  return takeNotices().map((notice) => [
    (notice.afterMillis ?? 0) / 1000,
    notice.kind === "message" ? notice.text : "name" in notice && notice.name,
  ]);
}

test("a new level is announced with its sound, then what it opens, a second apart", () => {
  // The level takes second 1 and leaves `shown` at 1, so the items come at 1 + 1 and 1 + 2. The
  // sound shares the time of its level.
  expect(noticesAfterReaching([craftingSkill, 30])).toEqual([
    [1, "Level 30"],
    [1, soundLevelUp],
    [2, "Large Bag Unlocked"],
    [3, "Turquoise Ring Unlocked"],
  ]);
  // Nothing is raised this time, so no skill counts as risen although Crafting is still at 30.
  expect(noticesAfterReaching()).toEqual([]);
});

test("when two skills rise, both levels come before what they open", () => {
  const texts = noticesAfterReaching([craftingSkill, 30], [smithingSkill, 15]).filter(
    ([, text]) => text !== soundLevelUp,
  );
  // An item waits for its own skill's level time plus all that was shown before. Crafting's items
  // come at 1 + 2 and 1 + 3, Smithing's at 2 + 4 and 2 + 5, which leaves second 5 empty.
  expect(texts).toEqual([
    [1, "Level 30"],
    [2, "Level 15"],
    [3, "Large Bag Unlocked"],
    [4, "Turquoise Ring Unlocked"],
    [6, "Iron Bar Unlocked"],
    [7, "Iron Dagger Unlocked"],
  ]);
});

test.each([
  ["a gem", miningSkill, 30, ["Silver Ore Unlocked"]],
  ["a town building", communitySkill, 10, []],
  ["an adze head while Carpentry is closed", smithingSkill, 6, ["Copper Spear Head Unlocked"]],
])("%s ends the list of what a level opens", (_, skill, level, texts) => {
  // The first two notices are the level and its sound; only the items after them matter here.
  expect(
    noticesAfterReaching([skill, level])
      .slice(2)
      .map(([, text]) => text),
  ).toEqual(texts);
});

test("Carpentry's tools are announced once it is open, and the last level gets a card", () => {
  setCompletedQuestIds([questWorkingWood]);
  // Copper Spear Head takes second 2, so the adze head that was held back before now follows at 3.
  expect(noticesAfterReaching([smithingSkill, 6])).toContainEqual([3, "Copper Adze Head Unlocked"]);
  expect(noticesAfterReaching([smithingSkill, 99])).toContainEqual([1, "LevelUpDialog"]);
});

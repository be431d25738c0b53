/*
 * Plays the change from one run to the next against a game opened on an in-memory device, so that
 * bags, perks, stored values and messages are checked together. The first three tests start from a
 * run with its skills raised to 99, open the start over card, learn legacies, choose stacks, and
 * then confirm or give up. Since the chosen stacks, the current panel and the legacies learned
 * before live in session state, openStartOver() has to come before the choices that a test makes.
 * The last test needs no finished run: it feeds summary texts to the history parser and stores
 * some for pastRuns().
 */
import { expect, test, vi } from "vitest";
import { musicTrackHistoryAgain } from "../../../content/audio/ids";
import {
  birdMeat,
  crabLeg,
  goldBar,
  hugeBag,
  pearl,
  redFirChair,
  redFirLogs,
  seaweed,
  steak,
  tidekeeper,
} from "../../../content/items/ids";
import { legacyInheritance, legacySawmill, woodcuttingSkill } from "../../../content/progression/ids";
import { allLegacies } from "../../../content/progression/legacies";
import { allSkills } from "../../../content/progression/skills";
import { enchantEnclaveStation } from "../../../content/skills/ids";
import { questWelcomeHome } from "../../../content/town/quests/ids";
import { dayMillis } from "../../../device/clock";
import { memoryDevice } from "../../../device/memoryDevice";
import { chosenRecipe } from "../../../player/activity/runningRecipe";
import { stationForId } from "../../../player/activity/stations";
import { bagsInUse } from "../../../player/bags/bagContents";
import { addItemStackToInventory, countItemInInventory } from "../../../player/bags/bags";
import { wornPieces } from "../../../player/gear/equipmentSlots";
import { isQuestViewed } from "../../../player/knowledge/questProgress";
import { perkLevel, spentLegacyPoints } from "../../../player/levels/perks";
import { startPlaying, stopPlaying } from "../../../state/gameLoop";
import { takeNotices } from "../../../state/notices";
import { getOpenCards } from "../../../state/pages/pages";
import * as values from "../../../state/values";
import { putBag, reachLevel, takeMessages } from "../../../testing/testGame";
import { unlockAudioTrack } from "../../audio/music";
import { openGame } from "../../engine";
import { hasSawmill, sawmillLogCount } from "../../skills/collectors";
import { chooseOffering } from "../../skills/page/chooseOffering";
import { selectedOffering } from "../../skills/page/shownRecipes";
import { buyTeachingLevel, canPerkBeLearned } from "../perkPoints";
import { completedRunCount, spendSkillPoint } from "../skillPoints";
import { confirmRestart } from "./confirmRestart";
import { parseRunRecord, pastRuns, timeTravelBarCount } from "./runHistory";
import {
  cancelStep,
  confirmStep,
  getChosenStacks,
  inheritedStacks,
  openStartOver,
  resetAllLegacies,
  toggleInheritedStack,
} from "./startOverFlow";
import { getStartOverStep } from "./startOverSteps";

/**
 * Hands back the device, so that a test can read its storage, make its writes fail or move its
 * clock.
 */
async function completeRun() {
  const phone = memoryDevice();
  await openGame(phone);
  reachLevel(99, ...allSkills.map(({ id }) => id));
  return phone;
}

test("the next run begins once, with what all legacies give and three stacks of the last one", async () => {
  const phone = await completeRun();
  // Eleven restarts and the run now ending match the twelve legacy points spent below; after the
  // restart the counter has to read 12.
  values.setNumTimesRestartedGame(11);
  unlockAudioTrack(musicTrackHistoryAgain);
  values.setFirstTidekeeperPearlId(pearl);
  putBag(0, hugeBag, [
    [tidekeeper, 1],
    [redFirChair, 6],
    [goldBar, 5],
  ]);
  startPlaying();
  chooseOffering(goldBar);
  openStartOver();
  for (const { id } of allLegacies) buyTeachingLevel(id);
  expect(spentLegacyPoints()).toBe(12);
  // The legacies had to be bought first: without Inheritance, inheritedStacks() is empty, and each
  // toggle would replace the choice before it instead of adding to it.
  for (const item of [redFirChair, tidekeeper, goldBar]) toggleInheritedStack(item);
  // Work goes on behind the panels.
  addItemStackToInventory([goldBar, 10]);
  // Drops the notices gathered so far, so that the messages checked below come from the restart.
  takeNotices();
  const chosen = getChosenStacks();
  // Two confirmations at once stand for a double tap. One has to win and the other has to answer
  // false, or the run would be counted twice and the counter below would read 13.
  expect(await Promise.all([confirmRestart(chosen), confirmRestart(chosen)])).toEqual([true, false]);
  expect(takeMessages()).toEqual(["thanks for playing :)"]);
  expect(getOpenCards()).toEqual([]);

  expect(values.getNumTimesRestartedGame()).toBe(12);
  expect(wornPieces()).toHaveLength(38);
  const bags = bagsInUse();
  expect([bags.length, bags.reduce((sum, { kind }) => sum + kind.slots, 0)]).toEqual([14, 355]);
  expect(bags[0]?.stacks.size).toBe(10);
  // A choice holds the item and not its amount, so the gold bars arrive as 15: the 5 from the bag
  // and the 10 that were added after choosing.
  expect([redFirChair, goldBar, tidekeeper].map(countItemInInventory)).toEqual([6, 15, 1]);
  expect(values.getFirstTidekeeperPearlId()).toBe(pearl);
  expect(isQuestViewed(questWelcomeHome)).toBe(true);
  // The page shows what the enclave then offers.
  expect(selectedOffering()).toBe(chosenRecipe(stationForId(enchantEnclaveStation)).inputs[0]?.[0]);

  // A second restart takes no stacks along. The 38 worn pieces come again, while the chair and the
  // tidekeeper inherited last time are gone.
  reachLevel(99, ...allSkills.map(({ id }) => id));
  expect(await confirmRestart([])).toBe(true);
  expect(wornPieces()).toHaveLength(38);
  expect([tidekeeper, redFirChair].map(countItemInInventory)).toEqual([0, 0]);
  stopPlaying();
  // The second restart has to reach the device's storage as well: 12 and one more make 13.
  expect(phone.storage.values.get("numTimesRestartedGame")).toBe(13);
});

test("when the disk refuses, the old run goes on and the last panel can be confirmed again", async () => {
  const phone = await completeRun();
  addItemStackToInventory([redFirLogs, 1]);
  openStartOver();
  buyTeachingLevel(legacyInheritance);
  toggleInheritedStack(redFirLogs);
  // Kept so that the disk can be repaired further down; until then each write is rejected.
  const write = phone.storage.write;
  vi.spyOn(console, "error").mockImplementationOnce(() => {});
  phone.storage.write = () => Promise.reject(new Error("The disk is full."));
  takeNotices();
  expect(await confirmRestart(getChosenStacks())).toBe(false);
  expect(takeMessages()).toContain("there was an error");
  expect(values.getNumTimesRestartedGame()).toBe(0);
  // The test itself didn't step past the overview, so this panel comes from the failed restart,
  // which has to put the player back where it can be confirmed again.
  expect(getStartOverStep()).toBe("last chance");
  phone.storage.write = write;
  // This proves two things at once: the choice survived, and so did the newly bought Inheritance,
  // without which the list would be empty.
  expect(inheritedStacks()).toEqual([[redFirLogs, 1]]);
  expect(await confirmRestart(getChosenStacks())).toBe(true);
});

test("each panel leads to the next and back; giving up takes back only what was just learned", async () => {
  const phone = await completeRun();
  values.setNumTimesRestartedGame(1);
  // Learned before the card opens, so it belongs to the legacies noted by openStartOver() and must
  // outlast giving up.
  values.setStoredPerkLevel(legacySawmill, 1);
  openStartOver();
  const path = () => {
    confirmStep();
    return getStartOverStep();
  };
  // The array's elements are evaluated from left to right, so each call to path() goes one panel
  // further.
  expect([path(), path()]).toEqual(["specialize", "legacies"]);
  spendSkillPoint(woodcuttingSkill);
  // Learning Inheritance here puts "stacks" between "legacies" and "choices"; without it the next
  // step would lead straight to "choices".
  buyTeachingLevel(legacyInheritance);
  expect([path(), path(), path()]).toEqual(["stacks", "choices", "last chance"]);
  const stacks = [seaweed, crabLeg, birdMeat, steak];
  for (const item of stacks) addItemStackToInventory([item, 1]);
  takeNotices();
  // Three stacks fit, so the fourth, the steak, is refused with a message. Once the crab leg is
  // taken off, the steak can be added, and it goes to the end of the list.
  for (const item of stacks) toggleInheritedStack(item);
  expect(takeMessages()).toEqual(["too many items"]);
  toggleInheritedStack(crabLeg);
  toggleInheritedStack(steak);
  expect(inheritedStacks().map(([item]) => item)).toEqual([seaweed, birdMeat, steak]);
  // Five steps lead back from "last chance" through choices, stacks, legacies and specialize to
  // the overview. One more has no panel before it and gives up the restart.
  for (let step = 0; step < 5; step += 1) cancelStep();
  expect(getStartOverStep()).toBe("overview");
  cancelStep();
  expect(getOpenCards()).toEqual([]);
  expect([legacySawmill, legacyInheritance].map(perkLevel)).toEqual([1, 0]);
  expect(values.getSkillLegacyPoints(woodcuttingSkill)).toBe(1);

  // Between two runs a legacy can be learned only with a point that was left.
  expect(canPerkBeLearned(legacyInheritance)).toBe(false);
  // Resetting frees the point that the sawmill held, so the one completed run now pays for
  // Inheritance.
  resetAllLegacies();
  expect([completedRunCount(false), canPerkBeLearned(legacyInheritance)]).toEqual([1, true]);
  // A month goes by without a sawmill. Learned afterwards, it has to begin with 0 logs and not be
  // credited for that time.
  phone.time.sleep(30 * dayMillis);
  buyTeachingLevel(legacySawmill);
  expect([hasSawmill(), sawmillLogCount()]).toEqual([true, 0]);
});

test("the history tells of every run that was kept whole", async () => {
  await openGame(memoryDevice());
  // The six fields are the run, its start, its end, the legacies parted by colons, the skills as
  // identifier|points, and the seconds of time travel.
  const summary = "2,1000,9000,2000:2007,4|3:7|1,3899";
  expect(parseRunRecord(summary)).toEqual({
    runIndex: 2,
    startMillis: 1000,
    completedMillis: 9000,
    legacyIds: [2000, 2007],
    skillPoints: [
      [4, 3],
      [7, 1],
    ],
    timeTravelSeconds: 3899,
  });
  // In turn: no fields, too few, a skill that is no number, an unknown skill, a skill without
  // points, a run that is no number, a negative run, and one field too many.
  const malformed = [
    "",
    "1,2,3",
    "1,2,3,,x,5",
    "1,2,3,,99|1,5",
    "1,2,3,,4,5",
    "a,2,3,,,5",
    "-1,2,3,,,5",
    "1,2,3,,,5,6",
  ];
  expect(malformed.map(parseRunRecord)).toEqual(malformed.map(() => undefined));
  // A save may claim a billion restarts. The history goes through the stored keys instead of
  // counting up to that number, so this must not slow it down.
  values.setNumTimesRestartedGame(1_000_000_000);
  values.setRunSummary(2, summary);
  // Empty lists of legacies and skills are valid, unlike the text stored for run 5, which is left
  // out of the history.
  values.setRunSummary(3, "3,1,2,,,0");
  values.setRunSummary(5, "nonsense");
  expect(pastRuns().map(({ runIndex }) => runIndex)).toEqual([3, 2]);
  // The pairs sit at the edges of the steps: 3899 seconds are one short of the first step and give
  // 1 bar, 3900 give 2; 2,591,999 are one short of thirty days and give 7, 2,592,000 give 8.
  expect([0, 3899, 3900, 14_400, 2_591_999, 2_592_000].map(timeTravelBarCount)).toEqual([1, 1, 2, 3, 7, 8]);
});

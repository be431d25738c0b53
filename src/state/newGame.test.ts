import { readFileSync } from "node:fs";
import { expect, test } from "vitest";
import { goldBar, hasteTea, pearl, redFirLogs, tidekeeper, writOfAttack } from "../content/items/ids";
import {
  healthSkill,
  legacySteamboats,
  miningSkill,
  teachingShellHound,
  woodcuttingSkill,
} from "../content/progression/ids";
import { allSkills } from "../content/progression/skills";
import { memoryDevice } from "../device/memoryDevice";
import { addItemStackToInventory, allInventoryStacks } from "../player/bags/bags";
import { skillsAtMaxLevel } from "../player/levels/levels";
import { perkLevelCount, setPerkLevel } from "../player/levels/perks";
import { openGame } from "../rules/engine";
import { importEncodedSave } from "../rules/saves/saveDocument";
import { loadAllState, resetGameState, startPlaying, stopPlaying } from "./gameLoop";
import { checkNetworkTime } from "./networkTime";
import * as values from "./values";

/** A game as the first version saved it, with a value of every form. Whoever changes a form reads this one too. */
const oldSave = readFileSync(new URL("./fixtures/game.data", import.meta.url), "utf8");

async function openOldSave() {
  const phone = memoryDevice({ at: Date.UTC(2026, 2, 1, 12) });
  await openGame(phone);
  expect(await importEncodedSave(oldSave)).toBe(true);
  return phone;
}

test("a game saved by the first version loads as it was", async () => {
  await openOldSave();
  expect({
    slot: values.getCurrentSaveName(),
    run: values.getRunSummary(0),
    health: values.getSkillXp(healthSkill),
    woodcutting: values.getSkillXp(woodcuttingSkill),
    bags: [values.getStoredBagContents(0), values.getStoredBagContents(3)],
    outfit: values.getStoredOutfitItems(12),
    retakesTea: values.getRetakesPotion("Haste Tea"),
    enemy: [values.getCombatSpotEnemyId(101), values.getCombatSpotEnemyHealth(101)],
    pets: values.getUnlockedPetIds(),
    trades: values.getStoredPartnerTrades(),
    triangle: values.getStoredTriangle("31"),
    tutorial: values.getStoredTutorialStep(),
    music: values.getMusicVolumeOn(),
  }).toEqual({
    slot: "my_farm",
    run: "0,1700000000000,1710000000000,2001:2004,3|2,0",
    health: 5000,
    woodcutting: Number.MAX_SAFE_INTEGER,
    bags: [["246``12", "167``1"], []],
    outfit: ["1", "2"],
    retakesTea: true,
    enemy: [4, 33],
    pets: [-2, -14],
    trades: ["42`2`245`100"],
    triangle: "1,0,0,1,4,-1,0,1,-1,0,3",
    tutorial: "TutorialStep.completed",
    music: true,
  });
});

test("a game loaded during an echo run has its own bags, and the run is over", async () => {
  const phone = memoryDevice();
  await openGame(phone);
  values.setExpeditionsEchoStartMillis(phone.time.now());
  loadAllState();
  addItemStackToInventory([goldBar, 7]);
  expect(await importEncodedSave(oldSave)).toBe(true);
  expect(values.getExpeditionsEchoStartMillis()).toBeUndefined();
  expect(allInventoryStacks()).toEqual([
    [redFirLogs, 12],
    [hasteTea, 1],
  ]);
  expect(values.getStoredBagContents(-1)).toBeUndefined();
});

test("a new run keeps legacies, history, slot and what carried items hold; a new game keeps none of it", async () => {
  const phone = await openOldSave();
  values.setFirstTidekeeperPearlId(pearl);
  values.setBookOfMasteryWritIds([writOfAttack]);
  const kept = () => ({
    skills: [values.getSkillXp(woodcuttingSkill), values.getSkillXp(healthSkill)],
    perks: [values.getStoredPerkLevel(legacySteamboats), values.getStoredPerkLevel(teachingShellHound)],
    legacyPoints: values.getSkillLegacyPoints(miningSkill),
    runs: [values.getNumTimesRestartedGame(), values.getRunSummary(1)],
    slot: values.getCurrentSaveName(),
    carried: [values.getFirstTidekeeperPearlId(), values.getBookOfMasteryWritIds().length],
    bags: [values.getStoredBagContents(0), values.getStoredBagContents(3)],
    recentItems: values.getRecentItemIds().slice(-2),
    start: values.getGameStartMillis() - phone.time.now(),
    pets: values.getUnlockedPetIds().length,
  });
  const startItems = [["246``1", "167``1"], undefined];
  resetGameState({ keepProgressAcrossRuns: true, carriedStacks: [[tidekeeper, 1]] });
  expect(kept()).toEqual({
    skills: [0, 875],
    perks: [2, 0],
    legacyPoints: 3,
    runs: [2, "1,1710000000000,1720000000000,,,301"],
    slot: "my_farm",
    carried: [pearl, 0],
    bags: startItems,
    recentItems: [redFirLogs, hasteTea],
    start: 0,
    pets: 2,
  });
  resetGameState();
  expect(kept()).toEqual({
    skills: [0, 875],
    perks: [0, 0],
    legacyPoints: 0,
    runs: [0, undefined],
    slot: undefined,
    carried: [undefined, 0],
    bags: startItems,
    recentItems: [redFirLogs, hasteTea],
    start: 0,
    pets: 2,
  });
});

test("a run whose skills are all complete is recorded once", async () => {
  const phone = await openOldSave();
  for (const { id } of allSkills) values.setSkillXp(id, 10_000_000);
  values.setTimeTravelSeconds(301);
  setPerkLevel(legacySteamboats, perkLevelCount(legacySteamboats));
  expect(skillsAtMaxLevel()).toBe(true);
  startPlaying();
  const completed = phone.time.now();
  phone.time.advance(60_000);
  stopPlaying();
  expect(values.getGameCompletedMillis()).toBe(completed);
  expect(values.getRunSummary(2)).toBe(`2,1772359200000,${completed},2001,2|3,301`);
});

test.each([
  [0, -301_000, { offset: -301, travelled: 301, missed: 0 }],
  [0, -300_999, { offset: -300, travelled: 0, missed: 0 }],
  [-301, 0, { offset: 0, travelled: 0, missed: 0 }],
  [5, undefined, { offset: 5, travelled: 0, missed: 1 }],
])("network time: from %s s to %s ms", async (known, measured, expected) => {
  const phone = memoryDevice();
  await openGame(phone);
  values.setTimeOffsetSeconds(known);
  phone.networkTime.offset = measured;
  await checkNetworkTime();
  expect({
    offset: values.getTimeOffsetSeconds(),
    travelled: values.getTimeTravelSeconds(),
    missed: values.getTimeNotFoundCount(),
  }).toEqual(expected);
});

/*
 * These tests play the town's rules on a device held in memory, whose clock moves only when a test
 * moves it. Before each test a fresh game opens at noon and its loop starts; afterwards the loop
 * stops. A test sets experience, votes or bags directly, lets time pass by advancing the clock or
 * staying away, and then reads shares, tiers, interest or messages. Two kinds of day occur: the
 * town's work counts days from the start of the game, while the bank pays when the date changes.
 */
import { afterEach, beforeEach, expect, test } from "vitest";
import {
  azuriteRoad,
  basaltBank,
  cedarBoards,
  hemlockTownHall,
  ironBar,
  ironRoad,
  mapleBank,
  menteeTala,
  menteeWilliam,
} from "../../content/items/ids";
import { communitySkill, legacyBuildingCodes } from "../../content/progression/ids";
import {
  infrastructureBank,
  infrastructureRoads,
  infrastructureSchool,
  infrastructureTownHall,
} from "../../content/town/ids";
import { dayMillis, hourMillis } from "../../device/clock";
import { type MemoryDevice, memoryDevice } from "../../device/memoryDevice";
import { addItemStackToInventory, countItemInInventory } from "../../player/bags/bags";
import { xpForFractionalLevel } from "../../player/levels/levels";
import { setPerkLevel } from "../../player/levels/perks";
import { startPlaying, stopPlaying } from "../../state/gameLoop";
import { takeNotices } from "../../state/notices";
import {
  getBankPayoutAmount,
  setBankPayoutAmount,
  setBankPayoutResourceId,
  setExpeditionsEchoStartMillis,
  setInfrastructureProgress,
  setMenteeXp,
  setSkillXp,
  setStoredTownHallVotes,
} from "../../state/values";
import { stayAway, takeMessages } from "../../testing/testGame";
import { getOfflineSummary } from "../away/offlineProgress";
import { openGame } from "../engine";
import { bankInterestFor } from "./bank";
import { communityOutputForDay, infrastructureContribution } from "./communityShare";
import { activeInfrastructureTier } from "./infrastructure";
import { menteeXpMultiplier } from "./mentoring/menteeXp";
import { remainingWorkOrderMillis, saveMenteeWorkOrder } from "./mentoring/workOrders";

let phone: MemoryDevice;

async function openTownAt(at: number) {
  phone = memoryDevice({ at });
  await openGame(phone);
  startPlaying();
}

// Noon leaves twelve hours to midnight, on which the payout test relies when it waits 11.9 hours
// and then half an hour more.
beforeEach(() => openTownAt(new Date(2026, 0, 5, 12).getTime()));

afterEach(stopPlaying);

/**
 * Progress is stored as experience, so a level has to be turned into points first.
 */
function raiseProject(project: number, level: number) {
  setInfrastructureProgress(project, xpForFractionalLevel(level));
}

test("the town's work grows daily up to a limit", () => {
  // Work starts at 2200 and grows by a tenth a day: day 1 gives 2200 * 1.1 = 2420. Day 57 would
  // pass 500,000 and is held there.
  expect([0, 1, 56, 57, 5000].map((each) => communityOutputForDay(each, 1))).toEqual([
    2200, 2420, 457_523, 500_000, 500_000,
  ]);
});

test("each day's points go to the project with the vote, else to all that are unfinished", () => {
  const shares = (upTo: number) =>
    [infrastructureTownHall, infrastructureRoads, infrastructureBank].map((project) =>
      infrastructureContribution(project, upTo),
    );
  expect(shares(0)).toEqual([0, 0, 0]);
  // Day 1 hands out the work of day 0 in equal parts: 2200 / 8 unfinished projects = 275.
  expect(shares(1)).toEqual([275, 275, 275]);
  // A stored vote packs project and day into one number, project * 100,000 + day, so this one is
  // for the bank on day 1. The two other entries must not disturb the shares.
  setStoredTownHallVotes([`${infrastructureBank * 100_000 + 1}`, "none", "9900000"]);
  // A vote shows on the next day, even for days that were known.
  expect(shares(1)).toEqual([275, 275, 275]);
  // The bank takes the whole 2420 of day 1 and the others get nothing. The result is the share of
  // a single day, not a running total.
  expect(shares(2)).toEqual([0, 0, 2420]);
});

test("a finished town hall makes the town work harder, and takes no share itself", () => {
  // One point past level 20 finishes the town hall, which leaves seven projects to share. Its
  // bonus lifts day 0 from 2200 to 2420, and 2420 / 7 = 345.7 is cut down to 345.
  setInfrastructureProgress(infrastructureTownHall, xpForFractionalLevel(20) + 1);
  expect(infrastructureContribution(infrastructureRoads, 1)).toBe(Math.trunc(2420 / 7));
  expect(infrastructureContribution(infrastructureTownHall, 1)).toBe(0);
});

test("a tier takes its project's level and the player's, unless a legacy opens the first one", () => {
  const tiers = () =>
    [infrastructureTownHall, infrastructureRoads].map((project) => activeInfrastructureTier(project)?.id);
  expect(tiers()).toEqual([undefined, undefined]);
  raiseProject(infrastructureTownHall, 19);
  raiseProject(infrastructureRoads, 45);
  // Roads at level 45 stay closed because the player's community level is still too low. The
  // legacy then opens just the first road, and community level 10 opens the better one.
  expect(tiers()).toEqual([hemlockTownHall, undefined]);
  setPerkLevel(legacyBuildingCodes, 1);
  expect(tiers()).toEqual([hemlockTownHall, ironRoad]);
  setSkillXp(communitySkill, xpForFractionalLevel(10));
  expect(tiers()).toEqual([hemlockTownHall, azuriteRoad]);
});

test("what the town completes overnight works from the minute at which its day begins", async () => {
  // The game opened before each test began at noon sharp, so its loop is stopped and another game
  // opened at seven minutes past.
  stopPlaying();
  await openTownAt(new Date(2026, 0, 5, 12, 7).getTime());
  setSkillXp(communitySkill, xpForFractionalLevel(70));
  // The bank is one point short of level 50, so the share of the next day completes it. That share
  // arrives exactly 24 hours after the start, at 12:07, and not at midnight.
  setInfrastructureProgress(infrastructureBank, xpForFractionalLevel(50) - 1);
  addItemStackToInventory([ironBar, 1000]);
  phone.time.advance(dayMillis - 1);
  expect(bankInterestFor(ironBar)).toBe(0);
  phone.time.advance(1);
  // The finished bank gives 2 percent: 1000 bars bring 20.
  expect(bankInterestFor(ironBar)).toBe(20);
});

test.each([
  [40, 1],
  [80, 0],
  [70, 0.25],
  [100, 0],
])("a mentee with two stars makes of an item of level %i", (level, factor) => {
  setMenteeXp(menteeWilliam, xpForFractionalLevel(20));
  expect(menteeXpMultiplier(menteeWilliam, level)).toBe(factor);
  // The school adds a flat 0.1 to the factor, even where it was 0: an item of level 80 goes from 0
  // to 0.1. The sums are fractions, hence the comparison to 12 digits.
  raiseProject(infrastructureSchool, 40);
  setSkillXp(communitySkill, xpForFractionalLevel(20));
  expect(menteeXpMultiplier(menteeWilliam, level)).toBeCloseTo(factor + 0.1, 12);
});

/**
 * A tier needs both levels, so the player's community level is raised along with the project.
 */
function openBank(level: number) {
  raiseProject(infrastructureBank, level);
  setSkillXp(communitySkill, xpForFractionalLevel(70));
}

test("interest is rounded and ends at 10,000 bars", () => {
  addItemStackToInventory([ironBar, 37]);
  expect(bankInterestFor(ironBar)).toBe(0);
  // 37 bars at 2 percent make 0.74, which is rounded up to 1.
  openBank(50);
  expect([activeInfrastructureTier(infrastructureBank)?.id, bankInterestFor(ironBar)]).toEqual([
    mapleBank,
    1,
  ]);
  openBank(70);
  // Of the 30,037 bars now held just 10,000 count, and 4 percent of them is 400.
  addItemStackToInventory([ironBar, 30_000]);
  expect([activeInfrastructureTier(infrastructureBank)?.id, bankInterestFor(ironBar)]).toEqual([
    basaltBank,
    400,
  ]);
});

test.each([
  ["while the player watches", (millis: number) => phone.time.advance(millis)],
  ["while the player is away", (millis: number) => stayAway(phone, millis)],
])("the bank pays once a day, %s", (_, pass) => {
  openBank(50);
  addItemStackToInventory([ironBar, 1000]);
  setBankPayoutResourceId(ironBar);
  setBankPayoutAmount(bankInterestFor(ironBar));
  // Today's payout is still to come when the resource is chosen.
  takeMessages();
  // A quarter of a second is enough for the running loop to notice that a payout is due.
  phone.time.advance(250);
  expect([countItemInInventory(ironBar), takeMessages()]).toEqual([1020, ["+20"]]);
  // This ends at about 23:54 on the same date, so nothing more is paid. The half hour that follows
  // crosses midnight.
  stayAway(phone, 11.9 * hourMillis);
  expect(countItemInInventory(ironBar)).toBe(1020);
  pass(hourMillis / 2);
  // The amount for the next payout is worked out from the new total: 2 percent of 1040 is 20.8,
  // rounded to 21.
  expect([countItemInInventory(ironBar), getBankPayoutAmount()]).toEqual([1040, 21]);
  stayAway(phone, dayMillis);
  expect([countItemInInventory(ironBar), getBankPayoutAmount()]).toEqual([1061, 21]);
  // Whoever was away reads of it.
  expect(getOfflineSummary().itemsGained.get(ironBar)).toBeGreaterThanOrEqual(21);
  // Nobody hears of a day without interest.
  setBankPayoutAmount(0);
  takeMessages();
  phone.time.advance(dayMillis);
  expect(takeMessages()).toEqual([]);
});

test("a mentee delivers what was ordered, as soon as there is room and no echo run", () => {
  saveMenteeWorkOrder(menteeTala, cedarBoards, 60, 3);
  takeNotices();
  phone.time.advance(hourMillis - 1);
  // One millisecond before the hour is up nothing has been delivered. Afterwards the remaining
  // time is undefined, which means that no order is left.
  expect([remainingWorkOrderMillis(menteeTala), countItemInInventory(cedarBoards)]).toEqual([1, 0]);
  phone.time.advance(1);
  expect([remainingWorkOrderMillis(menteeTala), countItemInInventory(cedarBoards)]).toEqual([undefined, 60]);
  expect(takeNotices()).toMatchObject([{ text: "+60", image: "cedar_board.png" }]);

  saveMenteeWorkOrder(menteeTala, cedarBoards, 20, 1);
  // During an echo run the finished order waits: its remaining time is 0 instead of undefined, and
  // the boards come once the run is over.
  setExpeditionsEchoStartMillis(phone.time.now());
  stayAway(phone, hourMillis);
  expect(remainingWorkOrderMillis(menteeTala)).toBe(0);
  setExpeditionsEchoStartMillis(undefined);
  phone.time.advance(250);
  expect(countItemInInventory(cedarBoards)).toBe(80);
});

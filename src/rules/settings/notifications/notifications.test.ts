/*
 * Plays the game on a device in memory whose clock the tests move by hand, and compares what was
 * planned with what then happens. Each test switches on the kinds it needs, prepares the player,
 * and reads the plan by notification id. The time tests then advance the clock and watch the ore
 * or the XP, so a change in the game's speed that the estimates don't follow makes them fail.
 */
import { beforeEach, expect, test } from "vitest";
import { bedSlot, dugoutSlot } from "../../../content/inventory/ids";
import {
  copperOre,
  hasteTea,
  hemlockLogs,
  mapleBed,
  masteryPotion,
  redFirDugout,
} from "../../../content/items/ids";
import { woodcuttingSkill } from "../../../content/progression/ids";
import { levelXpTable } from "../../../content/progression/levelXp";
import { forestForgeStation, hemlockSpot } from "../../../content/skills/ids";
import { questWorkingWood } from "../../../content/town/quests/ids";
import { hourMillis } from "../../../device/clock";
import { type MemoryDevice, memoryDevice } from "../../../device/memoryDevice";
import { setActiveSpot, spotForId } from "../../../player/activity/activeSpot";
import { addItemStackToInventory, countItemInInventory } from "../../../player/bags/bags";
import { applyPotionDose } from "../../../player/effects/effects";
import { levelForXp } from "../../../player/levels/levels";
import { startPlaying } from "../../../state/gameLoop";
import {
  getShowNotificationForLevelUp,
  getSkillXp,
  setCompletedQuestIds,
  setEquippedItemId,
  setLastDugoutUseMillis,
  setPartnerStartMillis,
  setShowNotificationForDreamChest,
  setShowNotificationForLevelUp,
  setShowNotificationForNewTradingPartner,
  setShowNotificationForResourceDepleted,
  setSkillXp,
} from "../../../state/values";
import { openGame } from "../../engine";
import { lightSelectedFireLog } from "../../skills/fires";
import { requestNotificationPermission } from "./notificationSchedule";
import { getShowPermissionPrompt, onNotificationToggle } from "./notificationSettings";
import { rescheduleNotifications } from "./notifications";

let phone: MemoryDevice;

// The permission is kept in a module variable that outlives a single test. Forcing the question
// replaces an answer left by an earlier test, such as the refusal further down.
beforeEach(async () => {
  phone = memoryDevice();
  await openGame(phone);
  await requestNotificationPermission({ force: true });
  startPlaying();
});

/**
 * Makes a new plan and gives the delay of each notification by its id; a kind that wasn't planned
 * is absent from the map.
 */
async function plannedDelays() {
  rescheduleNotifications();
  // The player's permission is asked for in between.
  await new Promise(setImmediate);
  return new Map([...phone.notifications.scheduled].map(([id, { delayMillis }]) => [id, delayMillis]));
}

function smith(ores: number, logs: number) {
  addItemStackToInventory([copperOre, ores]);
  addItemStackToInventory([hemlockLogs, logs + 1]);
  const forge = spotForId(forestForgeStation);
  // Narrows the spot to a station, which the fire below needs.
  if (!forge || !("hasFire" in forge)) throw new Error("There is no forge.");
  lightSelectedFireLog(forge);
  setActiveSpot(forge);
}

/**
 * In milliseconds. It is the tolerance of the cases below and, four times over, the stillness
 * after which work counts as ended.
 */
const barOf = 3000;

// Each case makes another limit the first to be reached: 100 ores against plenty of logs, then the
// same ores against only 12 logs, then so many ores that the tea ends before them.
test.for<[name: string, prepare: () => void, tolerance: number]>([
  ["the ore", () => smith(100, 1000), barOf],
  ["the firewood", () => smith(100, 12), barOf],
  [
    "the ore, after a Haste Tea has worn off",
    () => {
      applyPotionDose(hasteTea, phone.time.now());
      smith(1000, 1000);
    },
    barOf,
  ],
])("work ends when it was said to: %s runs out", async ([, prepare, tolerance]) => {
  setShowNotificationForResourceDepleted(true);
  prepare();
  const planned = (await plannedDelays()).get(0) ?? 0;
  let held = countItemInInventory(copperOre);
  let lastWork = phone.time.now();
  const start = lastWork;
  // Steps of 250 ms until no ore has been used for 12,000 ms. `lastWork` keeps the moment of the
  // last use, so this waiting at the end doesn't count.
  while (phone.time.now() - lastWork < 4 * barOf) {
    phone.time.advance(250);
    if (countItemInInventory(copperOre) < held) lastWork = phone.time.now();
    held = countItemInInventory(copperOre);
  }
  // The extra 250 is one step of the clock, by which the last use can be noticed late: 3,250 ms in
  // all.
  expect(Math.abs(lastWork - start - planned)).toBeLessThanOrEqual(tolerance + 250);
});

test("a level comes when it was said to, although the Mastery Potion wears off before", async () => {
  setShowNotificationForLevelUp(true);
  // Index 54 holds the XP at which level 55 begins.
  setSkillXp(woodcuttingSkill, levelXpTable[54] ?? 0);
  applyPotionDose(masteryPotion, phone.time.now());
  setActiveSpot(spotForId(hemlockSpot));
  const planned = (await plannedDelays()).get(2) ?? 0;
  // A short wait would not reach past the potion, and the test would prove nothing about its end.
  expect(planned).toBeGreaterThan(hourMillis);
  const chop = 4000;
  // Looks one chop before the planned moment, where the level must still be 55, and one chop after
  // it, where it must be 56. The plan may thus be wrong by 4 seconds at most either way.
  phone.time.advance(planned - chop);
  expect(levelForXp(getSkillXp(woodcuttingSkill))).toBe(55);
  phone.time.advance(2 * chop);
  expect(levelForXp(getSkillXp(woodcuttingSkill))).toBe(56);
});

test("the dugout or the next partner, whichever comes first; one that is ready keeps both back", async () => {
  setShowNotificationForNewTradingPartner(true);
  setSkillXp(woodcuttingSkill, levelXpTable[98] ?? 0);
  setPartnerStartMillis(phone.time.now() - 2 * hourMillis);
  // The partner came 2 hours ago and has 6 left.
  expect((await plannedDelays()).get(4)).toBe(6 * hourMillis);
  setEquippedItemId(dugoutSlot, redFirDugout);
  // Used an hour ago, the dugout has 5 hours of rest left, fewer than the partner's 6, so it takes
  // over the same id.
  setLastDugoutUseMillis(phone.time.now() - hourMillis);
  await plannedDelays();
  expect(phone.notifications.scheduled.get(4)).toMatchObject({
    title: "Dugout is Ready!",
    body: "Red Fir Dugout is ready for use!",
    delayMillis: 5 * hourMillis,
  });
  // The rest is long over now. The empty map shows that the partner's notification is held back as
  // well.
  setLastDugoutUseMillis(0);
  expect(await plannedDelays()).toEqual(new Map());
});

test("the plan is kept fresh by itself, and nothing is planned that the player doesn't want", async () => {
  setEquippedItemId(bedSlot, mapleBed);
  setShowNotificationForDreamChest(true);
  // The bed and the switch alone plan nothing while the quest isn't completed.
  expect((await plannedDelays()).size).toBe(0);
  setCompletedQuestIds([questWorkingWood]);
  // No call to reschedule here: the running game has to renew the plan by itself.
  phone.time.advance(250);
  await new Promise(setImmediate);
  expect(phone.notifications.scheduled.get(5)).toMatchObject({ delayMillis: 21_660_000, colour: "#ff96f2" });

  phone.notifications.isAllowed = false;
  // Without `force` the permission given at the start would still be remembered.
  await requestNotificationPermission({ force: true });
  expect((await plannedDelays()).size).toBe(0);
});

test("whoever has refused for good reads with the first tap how to change that", async () => {
  phone.notifications.isAllowed = false;
  // Lets the very first tap count as answered already; otherwise a first refusal would bring no
  // prompt. The switch stays off, because the setter is reached only with permission.
  phone.notifications.isRefused = () => true;
  await onNotificationToggle(true, setShowNotificationForLevelUp);
  expect([getShowPermissionPrompt(), getShowNotificationForLevelUp()]).toEqual([true, false]);
});

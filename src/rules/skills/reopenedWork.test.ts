import { afterEach, expect, test } from "vitest";
import { elderwoodLogs, harvestFestival, hasteTea, hemlockLogs } from "../../content/items/ids";
import { communitySkill, teachingFriendOfTheFire } from "../../content/progression/ids";
import { harvestFestivalRecipe } from "../../content/recipes/community";
import { forestForgeStation, hemlockSpot } from "../../content/skills/ids";
import { dayMillis, hourMillis, minuteMillis } from "../../device/clock";
import { type MemoryDevice, memoryDevice } from "../../device/memoryDevice";
import { actionEvent, setActiveSpot, spotForId } from "../../player/activity/activeSpot";
import { stationForId } from "../../player/activity/stations";
import { addItemStackToInventory, countItemInInventory } from "../../player/bags/bags";
import { applyPotionDose } from "../../player/effects/effects";
import { perkLevelCount, setPerkLevel } from "../../player/levels/perks";
import { nextEventOf } from "../../state/eventQueue";
import { startPlaying, stopPlaying } from "../../state/gameLoop";
import { everythingWritten } from "../../state/store";
import { getEventLastCompletedMillis, setSelectedSmithingLogId } from "../../state/values";
import { reachLevel, startsAhead, stayAway } from "../../testing/testGame";
import { openGame } from "../engine";
import { estimateActivityFinishMillis } from "../settings/notifications/notificationEstimates";
import { playCommunityRecipe } from "./communityRecipes";
import { fireMillisLeft, lightSelectedFireLog, logBurnSeconds } from "./fires";

const today = Date.UTC(2026, 0, 5, 12);

afterEach(stopPlaying);

async function play(phone: MemoryDevice) {
  await openGame(phone);
  startPlaying();
  return phone;
}

/** The player closes the game and opens it anew some time later, by the phone's clock; perhaps values are missing. */
async function reopen(phone: MemoryDevice, afterMillis = 0, missing: readonly string[] = []) {
  stopPlaying();
  await everythingWritten();
  for (const key of missing) phone.storage.values.delete(key);
  return play(memoryDevice({ at: phone.time.now() + afterMillis, values: phone.storage.values }));
}

test.each<[how: string, begun: number, pass: (phone: MemoryDevice) => Promise<MemoryDevice>]>([
  ["played", today, async (phone) => phone],
  ["opened anew under the tea", today, (phone) => reopen(phone)],
  ["kept by an earlier version", today, (phone) => reopen(phone, 0, ["ActiveSpotActionMillis"])],
  ["opened anew after the tea", today, async (phone) => reopen(await reopen(phone, 20 * minuteMillis))],
  ["begun with a clock that was ahead", today + 400 * dayMillis, (phone) => reopen(phone, -400 * dayMillis)],
])("a festival takes as long as when it began, and ends when it says so: %s", async (_, begun, pass) => {
  const first = await play(memoryDevice({ at: begun }));
  reachLevel(99, communitySkill);
  for (const input of harvestFestivalRecipe.inputs) addItemStackToInventory(input);
  // Ten minutes of it halve all of the two hours.
  applyPotionDose(hasteTea, first.time.now());
  playCommunityRecipe(harvestFestivalRecipe);
  first.time.advance(minuteMillis);

  const phone = await pass(first);
  const end = begun === today ? today + hourMillis : phone.time.now() + hourMillis;
  expect(phone.time.now() + estimateActivityFinishMillis()).toBe(end);
  phone.time.advance(end - 1 - phone.time.now());
  expect(getEventLastCompletedMillis(harvestFestival)).toBeUndefined();
  phone.time.advance(1);
  expect(getEventLastCompletedMillis(harvestFestival)).toBe(end);
});

test("the rest of an action and all that follow come alike live, in the background and after a restart", async () => {
  const chop = async (pass: (phone: MemoryDevice) => Promise<MemoryDevice>) => {
    const first = await play(memoryDevice({ at: today }));
    setActiveSpot(spotForId(hemlockSpot));
    first.time.advance(1000);
    // The log under the axe takes its four seconds, the next ones take two until the tea is over.
    applyPotionDose(hasteTea, first.time.now());
    const phone = await pass(first);
    const { dueMillis = 0, duration } = nextEventOf(actionEvent) ?? {};
    return [countItemInInventory(hemlockLogs), dueMillis - phone.time.now(), duration];
  };
  const live = await chop(async (phone) => {
    phone.time.advance(hourMillis);
    return phone;
  });
  expect(live).toEqual([300 + 749, 1000, 4000]);
  const away = await chop(async (phone) => {
    stayAway(phone, hourMillis);
    return phone;
  });
  expect(away).toEqual(live);
  expect(await chop((phone) => reopen(phone, hourMillis))).toEqual(live);
  expect(await chop(async (phone) => reopen(await reopen(phone, 1500), hourMillis - 1500))).toEqual(live);
});

test.each<[how: string, pass: (phone: MemoryDevice) => Promise<MemoryDevice>]>([
  [
    "live",
    async (phone) => {
      phone.time.advance(20_000);
      return phone;
    },
  ],
  [
    "in the background",
    async (phone) => {
      stayAway(phone, 20_000);
      return phone;
    },
  ],
  ["after two restarts", async (phone) => reopen(await reopen(phone, 10_000), 10_000)],
])("a log burns for as long as it was lit for, whatever changes meanwhile: %s", async (_, pass) => {
  const forge = stationForId(forestForgeStation);
  const highest = perkLevelCount(teachingFriendOfTheFire);
  for (const [before, after] of [
    [0, highest],
    [highest, 0],
  ] as const) {
    const first = await play(memoryDevice({ at: today }));
    setSelectedSmithingLogId(elderwoodLogs);
    addItemStackToInventory([elderwoodLogs, 1]);
    setPerkLevel(teachingFriendOfTheFire, before);
    lightSelectedFireLog(forge);
    const litFor = logBurnSeconds(elderwoodLogs) * 1000;
    setPerkLevel(teachingFriendOfTheFire, after);
    expect(logBurnSeconds(elderwoodLogs) * 1000).not.toBe(litFor);
    const phone = await pass(first);
    // Else it would pass for lit with a clock that was ahead.
    expect([fireMillisLeft(forge), startsAhead(phone.time.now())]).toEqual([litFor - 20_000, []]);
  }
});

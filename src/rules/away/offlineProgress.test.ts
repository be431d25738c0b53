import { expect, onTestFinished, test, vi } from "vitest";
import { hemlockLogs } from "../../content/items/ids";
import { woodcuttingSkill } from "../../content/progression/ids";
import { hemlockSpot } from "../../content/skills/ids";
import { hourMillis, minuteMillis } from "../../device/clock";
import { type ManualTime, memoryDevice } from "../../device/memoryDevice";
import { setActiveSpot, spotForId } from "../../player/activity/activeSpot";
import { countItemInInventory } from "../../player/bags/bags";
import { setTutorialStep } from "../../player/knowledge/tutorialStep";
import { installEventHandlers, scheduleEvent } from "../../state/eventQueue";
import { startPlaying, stopPlaying, workInSlicesOf } from "../../state/gameLoop";
import { everythingWritten } from "../../state/store";
import { setSkillXp } from "../../state/values";
import { stayAway, takeMessages } from "../../testing/testGame";
import { startExpeditionsEcho } from "../echo/echoRun";
import { openGame } from "../engine";
import {
  closeOfflineReport,
  getOfflineSummary,
  getTimeAwayProgress,
  offlineSummaryHasContent,
} from "./offlineProgress";

/** Cuts Hemlock for an hour and 2.1 seconds, spent as `pass` says. */
async function logsAfter(pass: (phone: ReturnType<typeof memoryDevice>) => Promise<void> | void) {
  const phone = memoryDevice();
  await openGame(phone);
  startPlaying();
  setActiveSpot(spotForId(hemlockSpot));
  phone.time.advance(2100);
  await pass(phone);
  return countItemInInventory(hemlockLogs);
}

test("an hour brings the same logs live, in the background and after a restart", async () => {
  const live = await logsAfter((phone) => phone.time.advance(hourMillis));
  expect(live).toBe(900);
  expect(
    await logsAfter((phone) => {
      stopPlaying();
      phone.time.sleep(hourMillis);
      startPlaying();
    }),
  ).toBe(live);
  expect(
    await logsAfter(async (phone) => {
      stopPlaying();
      await everythingWritten();
      const later = memoryDevice({ at: phone.time.now() + hourMillis, values: phone.storage.values });
      await openGame(later);
      startPlaying();
    }),
  ).toBe(live);
});

test.each([
  ["loads the page anew", 4000, () => {}, false],
  ["waits for a slow start", 0, (time: ManualTime) => time.advance(12_000), false],
  ["comes back to a phone that slept during the start", 0, (time: ManualTime) => time.sleep(12_000), true],
  ["left the page before it was there", 0, (time: ManualTime) => time.advance(60_000), true],
])("whoever %s reads of time away only if they were away", async (_who, gap, start, isTold) => {
  await logsAfter(async (phone) => {
    await everythingWritten();
    // What a page writes when it is left often doesn't arrive.
    const onDisk = new Map(phone.storage.values);
    phone.time.advance(2900);
    const next = memoryDevice({ at: phone.time.now() + gap, values: onDisk });
    await openGame(next);
    start(next.time);
    startPlaying();
    expect([countItemInInventory(hemlockLogs) > 0, offlineSummaryHasContent()]).toEqual([true, isTold]);
  });
});

test("at most a day counts, and a clock set back stops nothing", async () => {
  const sleep = (millis: number) => (phone: ReturnType<typeof memoryDevice>) => {
    stopPlaying();
    phone.time.sleep(millis);
    startPlaying();
  };
  expect(await logsAfter(sleep(50 * hourMillis))).toBe(24 * 900);
  expect(
    await logsAfter((phone) => {
      sleep(-hourMillis)(phone);
      phone.time.advance(4000);
    }),
  ).toBe(1);
});

/** A phone so slow that the page answers after every single action. */
async function slowPhone() {
  const phone = memoryDevice();
  await openGame(phone);
  workInSlicesOf(0);
  startPlaying();
  setActiveSpot(spotForId(hemlockSpot));
  phone.time.advance(1000);
  stopPlaying();
  await everythingWritten();
  phone.time.sleep(hourMillis);
  startPlaying();
  expect(getTimeAwayProgress()).toBe(0);
  return phone;
}

test("whoever leaves while the time away is worked out loses nothing, whoever ends the game neither", async () => {
  onTestFinished(() => workInSlicesOf(Number.POSITIVE_INFINITY));
  const phone = await slowPhone();
  expect(countItemInInventory(hemlockLogs)).toBe(1);
  const onDisk = new Map(phone.storage.values);

  stopPlaying();
  phone.time.sleep(hourMillis);
  startPlaying();
  phone.time.advance(0);
  expect(getTimeAwayProgress()).toBeUndefined();
  const [logs, report] = [countItemInInventory(hemlockLogs), getOfflineSummary()];
  expect(logs).toBe(1800);
  expect([report.elapsedMs, report.itemsGained.get(hemlockLogs)]).toEqual([2 * hourMillis, 1800]);

  const restarted = memoryDevice({ at: phone.time.now(), values: onDisk });
  workInSlicesOf(Number.POSITIVE_INFINITY);
  await openGame(restarted);
  startPlaying();
  expect(countItemInInventory(hemlockLogs)).toBe(logs);
});

test("nobody is paid for a time away from the first lesson", async () => {
  const logs = await logsAfter((phone) => {
    setTutorialStep("craft_bag");
    stopPlaying();
    phone.time.sleep(hourMillis);
    startPlaying();
    // What was under way goes on where it was.
    phone.time.advance(1900);
  });
  expect(logs).toBe(1);
});

test.each([
  [
    "an error",
    () => {
      throw new Error("Nobody thought of this.");
    },
  ],
  ["an event that plans itself for its own moment", scheduleEvent],
])("%s costs a part of the night, not the game", async (_what, onSurprise) => {
  const phone = memoryDevice();
  await openGame(phone);
  startPlaying();
  stopPlaying();
  installEventHandlers(new Map([["surprise", onSurprise]]), () => {});
  scheduleEvent({ kind: "surprise", dueMillis: phone.time.now() + 1000 });
  const log = vi.spyOn(console, "error").mockImplementation(() => {});
  onTestFinished(() => log.mockRestore());
  phone.time.sleep(hourMillis);
  startPlaying();
  expect(log).toHaveBeenCalledOnce();
  setSkillXp(woodcuttingSkill, 5);
  await everythingWritten();
  expect(phone.storage.values.get("Skill0")).toBe(5);
});

test("whoever leaves again before the report is read hears only after it why the work has ended", async () => {
  const phone = memoryDevice();
  await openGame(phone);
  startPlaying();
  startExpeditionsEcho();
  setActiveSpot(spotForId(hemlockSpot));
  takeMessages();
  stayAway(phone, 4 * minuteMillis - 3000);
  // No log is done before the preparation ends.
  stayAway(phone, 6000);
  expect(takeMessages()).toEqual([]);
  closeOfflineReport();
  expect(takeMessages()).toEqual(["no prep time remaining"]);
});

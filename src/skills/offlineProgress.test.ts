import { expect, test } from "vitest";
import { memoryDevice } from "../device/memoryDevice";
import { countItemInInventory } from "../inventory/bags";
import { hemlockLogs } from "../items/data/ids";
import { openGame } from "../rooms";
import { startPlaying, stopPlaying } from "../state/gameFrame";
import { everythingWritten } from "../state/store";
import { setActiveSpot, spotForId } from "./activeSpot";
import { hemlockSpot } from "./data/ids";

const hour = 60 * 60 * 1000;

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
  const live = await logsAfter((phone) => phone.time.advance(hour));
  expect(live).toBe(900);
  expect(
    await logsAfter((phone) => {
      stopPlaying();
      phone.time.sleep(hour);
      startPlaying();
    }),
  ).toBe(live);
  expect(
    await logsAfter(async (phone) => {
      stopPlaying();
      await everythingWritten();
      const later = memoryDevice({ at: phone.time.now() + hour, values: phone.storage.values });
      await openGame(later);
      startPlaying();
    }),
  ).toBe(live);
});

test("at most a day counts, and a clock set back stops nothing", async () => {
  const sleep = (millis: number) => (phone: ReturnType<typeof memoryDevice>) => {
    stopPlaying();
    phone.time.sleep(millis);
    startPlaying();
  };
  expect(await logsAfter(sleep(50 * hour))).toBe(24 * 900);
  expect(
    await logsAfter((phone) => {
      sleep(-hour)(phone);
      phone.time.advance(4000);
    }),
  ).toBe(1);
});

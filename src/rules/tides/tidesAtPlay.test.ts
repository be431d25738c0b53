/*
 * Plays the game on an in-memory phone beside a made-up sea, to check that tide predictions last
 * through days of play and that the speed of their arrival leaves the gains of an absence
 * unchanged. The tests let pending answers land before they move the clock. The play loop and its
 * slice length outlive a test, so both are reset after each one.
 */
import { afterEach, expect, test } from "vitest";
import { gatheringSkill } from "../../content/progression/ids";
import { pechughBayGatheringSpot } from "../../content/skills/ids";
import { dayMillis, hourMillis, minuteMillis } from "../../device/clock";
import { type MemoryDevice, memoryDevice } from "../../device/memoryDevice";
import { setActiveSpot, spotForId } from "../../player/activity/activeSpot";
import { allInventoryStacks } from "../../player/bags/bags";
import { startPlaying, stopPlaying, workInSlicesOf } from "../../state/gameLoop";
import { everythingWritten } from "../../state/store";
import { reachLevel } from "../../testing/testGame";
import { openGame } from "../engine";
import { currentTideState } from "./tides";

const monday = Date.UTC(2026, 0, 5, 12);
const halfTide = 6.2 * hourMillis;

afterEach(() => {
  stopPlaying();
  workInSlicesOf(Number.POSITIVE_INFINITY);
});

/** The waters of the days that the game asks for, as the sea has them. */
function tidesOf(beginDate: string, endDate: string) {
  // Dates come as eight digits: 20260105 becomes 2026-01-05T00:00Z, which is midnight in UTC.
  const [begin = 0, end = 0] = [beginDate, endDate].map((date) =>
    Date.parse(date.replace(/(....)(..)(..)/, "$1-$2-$3T00:00Z")),
  );
  const predictions: unknown[] = [];
  // Counting from the epoch instead of from `begin` gives a water the same time and kind in every
  // request that covers it. The extra day takes in the whole of the end date.
  for (let index = Math.ceil(begin / halfTide); index * halfTide < end + dayMillis; index += 1) {
    const t = new Date(Math.round((index * halfTide) / minuteMillis) * minuteMillis).toISOString();
    predictions.push({ t, v: "1.5", type: index % 2 === 0 ? "L" : "H" });
  }
  return JSON.stringify({ predictions });
}

/** A phone whose tide service answers once `answers` lets it. */
function phoneAtSea(at: number, values?: MemoryDevice["storage"]["values"], answers = Promise.resolve()) {
  const phone = memoryDevice({ at, values });
  const { tideService } = phone;
  const ask = tideService.askForPredictions.bind(tideService);
  tideService.askForPredictions = async (begin, end) => {
    // The device's own method still runs, but its result is dropped in favour of the made-up
    // waters.
    await ask(begin, end);
    await answers;
    return tidesOf(begin, end);
  };
  return phone;
}

async function play(phone: MemoryDevice) {
  await openGame(phone);
  startPlaying();
}

/**
 * An immediate runs after the promise callbacks already queued, so answers that are ready get
 * through first.
 */
const settle = () => new Promise(setImmediate);

test("the tide goes on in a window that stays open for days", async () => {
  const phone = phoneAtSea(monday);
  await play(phone);
  for (let hour = 0; hour < 5 * 24; hour += 1) {
    await settle();
    phone.time.advance(hourMillis);
    // Exactly 0.5 is what the tide falls back to without predictions.
    expect(currentTideState().fallen, `after ${hour} hours`).not.toBe(0.5);
  }
  expect(phone.tideService.asked.length).toBeLessThan(8);
});

test("an absence at the beach brings the same however fast the tide service answers", async () => {
  const evening = phoneAtSea(monday);
  await play(evening);
  await settle();
  reachLevel(99, gatheringSkill);
  setActiveSpot(spotForId(pechughBayGatheringSpot));
  evening.time.advance(minuteMillis);
  stopPlaying();
  await everythingWritten();

  const returnWith = async (answers: Promise<void>, sliceMillis: number) => {
    // Each return gets its own copy of the evening's values, so what one run stores can't reach
    // the next.
    const phone = phoneAtSea(monday + 3 * dayMillis, new Map(evening.storage.values), answers);
    workInSlicesOf(sliceMillis);
    await openGame(phone);
    await settle();
    startPlaying();
    // Whatever is left of it is worked out while the page answers in between.
    for (let turn = 0; turn < 5; turn += 1) {
      await settle();
      phone.time.advance(0);
    }
    return allInventoryStacks();
  };
  const never = new Promise<void>(() => {});
  const atOnce = await returnWith(Promise.resolve(), Number.POSITIVE_INFINITY);
  // Equal but empty bags would prove nothing, so the absence must have brought plenty.
  expect(atOnce.reduce((sum, [, count]) => sum + count, 0)).toBeGreaterThan(4000);
  expect(await returnWith(never, Number.POSITIVE_INFINITY)).toEqual(atOnce);
  expect(await returnWith(Promise.resolve(), 0)).toEqual(atOnce);
});

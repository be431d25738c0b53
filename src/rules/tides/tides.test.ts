import { afterEach, beforeEach, expect, test, vi } from "vitest";
import { hourMillis } from "../../device/clock";
import { installDevice } from "../../device/device";
import { type MemoryDevice, memoryDevice } from "../../device/memoryDevice";
import { setSimulatedClock } from "../../state/gameClock";
import { forgetSessionOfGame } from "../../state/sessionValues";
import { openStore } from "../../state/store";
import { getStoredTides, setStoredTides } from "../../state/values";
import { downloadTidePredictions, encodeTidePrediction, loadStoredTidePredictions } from "./tidePredictions";
import { currentTideState } from "./tides";

const midnight = Date.UTC(2026, 0, 5);
let device: MemoryDevice;

beforeEach(async () => {
  device = memoryDevice({ at: midnight });
  installDevice(device);
  await openStore();
  forgetSessionOfGame();
});

afterEach(() => setSimulatedClock(undefined));

function storeWaters(firstHour = 0) {
  setStoredTides(
    (["low", "high", "low", "high", "low"] as const).map((kind, index) =>
      encodeTidePrediction({ kind, millis: midnight + (firstHour + 6 * index) * hourMillis, height: 3 }),
    ),
  );
}

test.each([
  ["at high water", 6, [360, 360, 0]],
  ["at low water", 12, [720, 0, 1]],
  ["on the way out", 10.5, [90, 630, 0.5 + 0.5 * Math.SQRT1_2]],
  ["where the high water's time ends", 9, [180, 540, 0.5]],
  ["before the first known time", 2, [600, 120, 0.5]],
  ["just before low water", 11 + 1 / 3600, [59, 660, 0.5 + 0.5 * Math.sin((Math.PI * (2 + 1 / 3600)) / 6)]],
  ["after the last low water", 24, [100, 150, 0.5]],
])("the tide %s", (_, hours, [next, last, fallen]) => {
  storeWaters();
  setSimulatedClock(midnight + hours * hourMillis);
  expect(currentTideState()).toEqual({
    minutesToNextTide: next,
    minutesSinceLastTide: last,
    fallen: expect.closeTo(fallen as number, 10),
  });
});

test("without a low water before now, the last one was half a day before the next", () => {
  setStoredTides([`0|${midnight + 14 * hourMillis}|1`]);
  setSimulatedClock(midnight + 13 * hourMillis);
  expect(currentTideState()).toEqual({ minutesToNextTide: 60, minutesSinceLastTide: 660, fallen: 0.5 });
});

test("nothing known, or damaged entries, leave the tide halfway", () => {
  expect(currentTideState().fallen).toBe(0.5);
  setStoredTides(["", "2|5|1", "0|x|1", "1|9e99|1", "0|5"]);
  expect(currentTideState()).toEqual({ minutesToNextTide: 100, minutesSinceLastTide: 150, fallen: 0.5 });
});

/** The game looks whether it needs new tides, and takes the answer with its next tick. */
async function tick() {
  device.time.advance(hourMillis);
  downloadTidePredictions(device.time.now());
  await new Promise(setImmediate);
  downloadTidePredictions(device.time.now());
}

test("an answer replaces what is known, without what is old or can't be read", async () => {
  vi.spyOn(console, "warn").mockImplementation(() => {});
  const predictions = [
    { t: "2026-01-02 20:00", v: "1", type: "L" },
    { t: "2026-01-05 01:30", v: "", type: "L" },
    { t: "soon", v: "2", type: "H" },
    { t: "2026-01-06 03:12", v: " 3 ", type: "H" },
    { t: "2026-01-05 09:00Z", v: "-0.52", type: "L" },
    { t: "2026-01-05 12:00", v: "1", type: "X" },
  ];
  device.tideService.answer = JSON.stringify({ predictions });
  await tick();
  expect(device.tideService.asked).toEqual([["20260104", "20260108"]]);
  const high = new Date(2026, 0, 6, 3, 12).getTime();
  expect(getStoredTides()).toEqual([`1|${high}|3.0`, `0|${midnight + 9 * hourMillis}|-0.52`]);

  const known = loadStoredTidePredictions();
  for (const answer of [
    undefined,
    new Error("offline"),
    "<html>",
    "{}",
    '{"predictions":[{"t":1}]}',
    '{"predictions":[]}',
  ]) {
    device.tideService.answer = answer;
    await tick();
    expect(loadStoredTidePredictions()).toEqual(known);
  }
});

test.each([
  ["not while a low water is known for more than two days ahead", [-5, 1, 50], 0, 60],
  ["once there is none", [-5, 1, 48], 1, 60],
  ["when none is known from before now, for the clock was ahead", [5, 50], 1, 300],
  ["when all lie as far ahead as the clock was; the tide stands halfway until then", [400, 450], 1, 100],
])("asks for new tides %s", async (_, hours, times, minutesToNextTide) => {
  // It takes an hour until the game looks.
  setStoredTides(hours.map((hour) => `0|${midnight + (hour + 1) * hourMillis}|1.0`));
  await tick();
  expect([device.tideService.asked.length, currentTideState().minutesToNextTide]).toEqual([
    times,
    minutesToNextTide,
  ]);
});

test("of a very long answer only the days that were asked for are kept, and never more than a save can hold", async () => {
  for (const [everyHours, kept] of [
    [6, 21],
    [0.1, 100],
  ] as const) {
    const times = Array.from({ length: 9000 }, (_, index) => midnight + index * everyHours * hourMillis);
    const predictions = times.map((millis) => ({ t: new Date(millis).toISOString(), v: "1", type: "L" }));
    device.tideService.answer = JSON.stringify({ predictions });
    setStoredTides(undefined);
    await tick();
    expect(getStoredTides()?.length).toBe(kept);
  }
});

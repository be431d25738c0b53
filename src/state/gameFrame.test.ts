import { expect, test } from "vitest";
import { installDevice } from "../device/device";
import { memoryDevice } from "../device/memoryDevice";
import { restartEventsAt } from "./eventQueue";
import { installRooms, startPlaying, stopPlaying } from "./gameFrame";

test("a step of the tick that fails keeps the player from nothing else, and each of its faults is told once", () => {
  const phone = memoryDevice();
  installDevice(phone);
  let fault = "";
  const ticks = { failing: 0, next: 0 };
  const fails = () => {
    ticks.failing += 1;
    throw new Error(fault);
  };
  installRooms({
    load: [],
    reset: [],
    begin: [],
    tick: [fails, () => (ticks.next += 1)],
    events: new Map(),
    afterEvent: () => {},
    beginTimeAway: () => ({ workFor: () => true }),
  });
  restartEventsAt(phone.time.now());
  const told: unknown[] = [];
  for (fault of ["Nobody thought of this.", "Nor of that."]) {
    startPlaying();
    for (let tick = 0; tick < 4; tick += 1) {
      try {
        phone.time.advance(250);
      } catch (error) {
        told.push((error as Error).message);
      }
    }
    stopPlaying();
  }
  expect(told).toEqual(["Nobody thought of this.", "Nor of that."]);
  expect(ticks.next).toBe(ticks.failing);
});

import { expect, test } from "vitest";
import { installDevice } from "../device/device";
import { memoryDevice } from "../device/memoryDevice";
import { restartEventsAt, scheduleEvent } from "./eventQueue";
import { installRooms, startPlaying, stopPlaying } from "./gameLoop";

test("an event or a step of the tick that fails keeps the player from nothing else, and each fault is told once", () => {
  const phone = memoryDevice();
  installDevice(phone);
  let fault = "";
  const ticks = { failing: 0, next: 0 };
  const events: string[] = [];
  const fail = (message: string) => {
    throw new Error(message);
  };
  const failingTick = () => {
    ticks.failing += 1;
    fail(fault);
  };
  installRooms({
    load: [],
    reset: [],
    begin: [],
    tick: [failingTick, () => (ticks.next += 1)],
    events: new Map([
      ["failing", () => fail("An event fails.")],
      ["next", () => events.push("next")],
    ]),
    afterEvent: () => {},
    beginTimeAway: () => ({ workFor: () => true }),
  });
  restartEventsAt(phone.time.now());
  for (const kind of ["failing", "failing", "next"]) scheduleEvent({ kind, dueMillis: phone.time.now() });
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
  expect(told).toEqual(["An event fails.", "Nobody thought of this.", "Nor of that."]);
  expect(events).toEqual(["next"]);
  expect(ticks.next).toBe(ticks.failing);
});

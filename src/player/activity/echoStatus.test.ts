import { expect, test } from "vitest";
import { minuteMillis } from "../../device/clock";
import { memoryDevice } from "../../device/memoryDevice";
import { startExpeditionsEcho } from "../../rules/echo/echoRun";
import { openGame } from "../../rules/engine";
import { setExpeditionsEchoEnemyIndex } from "../../state/values";
import { echoBandColour, echoCountdownText, echoWave, isEchoWaveShown } from "./echoStatus";

test.each([
  [1_000_000, "#4caf50", "16:40"],
  [240_001, "#4caf50", "04:00"],
  [240_000, "#00bcd4", "04:00"],
  [180_001, "#00bcd4", "03:00"],
  [180_000, "#ffeb3b", "03:00"],
  [120_000, "#ff9800", "02:00"],
  [60_001, "#ff9800", "01:00"],
  [60_000, "#f44336", "01:00"],
  [999, "#f44336", "00:00"],
  [0, "#7c4dff", "00:00"],
])("with %i ms left the bar is %s and reads %s", (remaining, colour, text) => {
  expect([echoBandColour(remaining), echoCountdownText(remaining)]).toEqual([colour, text]);
});

test("each enemy comes four times, and together they are a wave", () => {
  expect([0, 4, 7, 28].map(echoWave)).toEqual([
    [1, 1],
    [2, 1],
    [2, 4],
    [8, 1],
  ]);
});

test("the wave shows after the first defeat, or once there are only fights left", async () => {
  const phone = memoryDevice();
  await openGame(phone);
  startExpeditionsEcho();
  expect(isEchoWaveShown()).toBe(false);
  setExpeditionsEchoEnemyIndex(1);
  expect(isEchoWaveShown()).toBe(true);
  setExpeditionsEchoEnemyIndex(0);
  phone.time.advance(4 * minuteMillis - 1);
  expect(isEchoWaveShown()).toBe(false);
  phone.time.advance(1);
  expect(isEchoWaveShown()).toBe(true);
});

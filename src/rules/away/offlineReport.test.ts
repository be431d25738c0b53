import { beforeEach, expect, test } from "vitest";
import { batWing, hemlockLogs, redFirLogs } from "../../content/items/ids";
import { fishingSkill, miningSkill, woodcuttingSkill } from "../../content/progression/ids";
import { memoryDevice } from "../../device/memoryDevice";
import { oneOfEach } from "../../testing/testGame";
import { openGame } from "../engine";
import { setOfflineSummary } from "./offlineProgress";
import {
  hasRoomForTips,
  reportedItems,
  reportedLevels,
  reportedXp,
  timeOfflineText,
  toggleTimeOfflineInSeconds,
} from "./offlineReport";

beforeEach(() => openGame(memoryDevice()));

function report(elapsedMs: number, extraItems = 0) {
  setOfflineSummary({
    elapsedMs,
    itemsGained: new Map([[hemlockLogs, 500], [redFirLogs, 10], ...oneOfEach(batWing, extraItems)]),
    levelsGained: new Map([
      [woodcuttingSkill, 12],
      [fishingSkill, 40],
    ]),
    xpGained: new Map([
      [fishingSkill, 7],
      [miningSkill, 0],
      [woodcuttingSkill, 5],
    ]),
    foodEaten: new Map(),
    logsBurned: 0,
    setbacks: new Map(),
  });
}

test("the best comes first, and what didn't change isn't told", () => {
  report(1000);
  expect(reportedLevels()).toEqual([
    [fishingSkill, 40],
    [woodcuttingSkill, 12],
  ]);
  expect(reportedXp()).toEqual([
    [woodcuttingSkill, 5],
    [fishingSkill, 7],
  ]);
  expect(reportedItems()).toEqual([
    [redFirLogs, 10],
    [hemlockLogs, 500],
  ]);
  expect(hasRoomForTips()).toBe(true);
  report(1000, 2);
  expect(hasRoomForTips()).toBe(false);
});

test("the time reads in seconds below a minute, and when the player prefers it", () => {
  const texts = [59_999, 60_000, 3 * 60 * 60 * 1000].map((millis) => {
    report(millis);
    return timeOfflineText();
  });
  expect(texts).toEqual(["59 seconds", "1m 00s", "3h 00m"]);
  toggleTimeOfflineInSeconds();
  expect(timeOfflineText()).toBe("10800 seconds");
});

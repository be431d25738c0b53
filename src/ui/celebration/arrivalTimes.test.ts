/*
 * Two usual gains get 0 and 225 ms, two best ones 625 and 800, which checks both the order and the
 * limit of a second.
 */
import { expect, test } from "vitest";
import { arrivalTimes } from "./arrivalTimes";

test("all gains arrive within a second, the best ones last", () => {
  const [xp, logs, level, find] = [["xp"], ["logs"], ["level"], ["find"]];
  const times = arrivalTimes([xp, logs], [level, find]);
  const order = [...times].sort(([, one], [, other]) => one - other).map(([gain]) => gain);
  expect(order).toEqual([xp, logs, level, find]);
  expect(Math.max(...times.values())).toBeLessThan(1000);
});

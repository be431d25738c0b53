/*
 * Checks the timing rules of the work motions over short and very long actions.
 */
import { expect, test } from "vitest";
import { sceneTools } from "../../content/skills/scenesAtWork";
import { motionOf, shakeFrames, strokesOf } from "./workMotions";

test("the last stroke ends with the action, and none is hurried or drags on", () => {
  for (const tool of Object.values(sceneTools)) {
    const motion = motionOf(tool);
    for (const duration of [500, 1700, 6000, 60_000]) {
      const stroke = strokesOf({ duration, originMillis: 7 }, motion).duration;
      expect((duration / stroke) % 1).toBeCloseTo(0);
      expect(stroke).toBeLessThanOrEqual(motion.strokeMillis * 1.5);
      // An action shorter than a stroke still gets one, so 500 ms with a 1350 ms stroke yields
      // 500, hence the minimum with the duration.
      expect(stroke).toBeGreaterThanOrEqual(Math.min(duration, motion.strokeMillis / 1.5));
    }
  }
});

test("a shake takes as long after a short action as after a long one", () => {
  // The last frame only holds the pose at offset 1, so the shake's end is the one before it: 0.7 *
  // 500 = 350.
  const end = (duration: number) => Number(shakeFrames(duration, "jolt", 1).at(-2)?.offset) * duration;
  expect(end(500)).toBe(350);
  expect(end(60_000)).toBeCloseTo(350);
});

import { expect, test } from "vitest";
import { moonPhaseBonus, moonPhaseOn } from "./moonPhase";

test.each([
  [0, "newMoon", 0],
  [1, "waxingCrescent", 0.01],
  [15, "fullMoon", 0.1],
  [28, "waningCrescent", 0.01],
  [29, "newMoon", 0],
  [30, "newMoon", 0],
  [31, "waxingCrescent", 0.01],
  [-15, "fullMoon", 0.1],
] as const)("%i days after a new moon", (days, phase, bonus) => {
  const noon = new Date(2000, 0, 6 + days, days < 0 ? 0 : 12).getTime();
  expect(moonPhaseOn(noon)).toBe(phase);
  expect(moonPhaseBonus(phase)).toBe(bonus);
});

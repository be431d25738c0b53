import { expect, test } from "vitest";
import { seasonFall, seasonSpring, seasonSummer, seasonWinter } from "./data/ids";
import { seasonOfDate } from "./seasons";

test.each([
  ["2026-03-19", seasonWinter],
  ["2026-03-20", seasonSpring],
  ["2026-06-20", seasonSpring],
  ["2026-06-21", seasonSummer],
  ["2026-09-22", seasonSummer],
  ["2026-09-23", seasonFall],
  ["2026-12-20", seasonFall],
  ["2026-12-21", seasonWinter],
  ["2028-02-29", seasonWinter],
])("%s lies in season %i", (day, season) => {
  expect(seasonOfDate(Date.parse(`${day}T00:00:00`))).toBe(season);
  expect(seasonOfDate(Date.parse(`${day}T23:59:59`))).toBe(season);
});

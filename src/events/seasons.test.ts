import { expect, test } from "vitest";
import { memoryDevice } from "../device/memoryDevice";
import { communitySkill } from "../progression/data/ids";
import { openGame } from "../rooms";
import { reachLevel } from "../testGame";
import { seasonFall, seasonSpring, seasonSummer, seasonWinter } from "./data/ids";
import { isSeasonEventOpen, seasonOfDate } from "./seasons";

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

test("Community opens the events of one past season, then of two, never the next one", async () => {
  await openGame(memoryDevice());
  const openInWinter = [79, 80, 98, 99].map((level) => {
    reachLevel(level, communitySkill);
    return [seasonSpring, seasonSummer, seasonFall, seasonWinter].filter((season) =>
      isSeasonEventOpen(season, seasonWinter),
    );
  });
  const withFall = [seasonFall, seasonWinter];
  expect(openInWinter).toEqual([[seasonWinter], withFall, withFall, [seasonSummer, ...withFall]]);
});

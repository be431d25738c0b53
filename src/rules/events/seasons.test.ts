/*
 * Checks the seasons at their borders: which day belongs to which season, which events a Community
 * level opens, when the countdown ends and how the calendar orders and places the seasons. Dates
 * are local times, and most checks pass the moment or the current season themselves instead of
 * reading the phone's clock.
 */
import { expect, test } from "vitest";
import { seasonFall, seasonSpring, seasonSummer, seasonWinter } from "../../content/events/ids";
import { allSeasonalEvents } from "../../content/events/seasonalEvents";
import { allSeasons } from "../../content/events/seasons";
import { communitySkill } from "../../content/progression/ids";
import { hourMillis } from "../../device/clock";
import { memoryDevice } from "../../device/memoryDevice";
import { reachLevel } from "../../testing/testGame";
import { openGame } from "../engine";
import { nextSeasonStart, seasonCountdown, seasonStartPosition, seasonsByAccess } from "./calendar";
import { isSeasonEventOpen, seasonAfter, seasonOfDate } from "./seasons";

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
  // Without a zone the text is read as local time, so the first and the last second of the same
  // local day are tried.
  expect(seasonOfDate(Date.parse(`${day}T00:00:00`))).toBe(season);
  expect(seasonOfDate(Date.parse(`${day}T23:59:59`))).toBe(season);
});

test("each event has its season", () => {
  const withoutSeason = allSeasonalEvents.filter(({ id }) => !allSeasons.some(({ event }) => event === id));
  expect(withoutSeason.map(({ title }) => title)).toEqual([]);
});

test("Community opens the events of one past season, then of two, never the next one", async () => {
  await openGame(memoryDevice());
  // Each pair of levels lies on both sides of a border: 79 and 80 for one past season, 98 and 99
  // for two.
  const openInWinter = [79, 80, 98, 99].map((level) => {
    reachLevel(level, communitySkill);
    return allSeasons.map(({ id }) => id).filter((season) => isSeasonEventOpen(season, seasonWinter));
  });
  const withFall = [seasonFall, seasonWinter];
  expect(openInWinter).toEqual([[seasonWinter], withFall, withFall, [seasonSummer, ...withFall]]);
});

test("the countdown ends exactly when the season changes", () => {
  const end = new Date(2029, 0, 1).getTime();
  // Goes hour by hour through two years, of which 2028 has a leap day.
  for (let now = new Date(2027, 0, 1).getTime(); now < end; now += hourMillis) {
    const change = nextSeasonStart(now);
    const [before, after] = [seasonOfDate(change - 1), seasonOfDate(change)];
    // The change must lie ahead, the present season must last until the millisecond before it, and
    // the following season must begin with it.
    if (change <= now || before !== seasonOfDate(now) || after !== seasonAfter(before)) {
      expect.unreachable(new Date(now).toString());
    }
  }
  // From 1 May to 21 June are 31 + 20 = 51 days.
  expect(seasonCountdown(Date.parse("2026-05-01T00:00:00"))).toBe("51:00:00:00");
});

test("the calendar shows first what is open", async () => {
  const [spring, summer, fall, winter] = [seasonSpring, seasonSummer, seasonFall, seasonWinter] as const;
  expect([40, 85, 99].map((level) => seasonsByAccess(level, spring))).toEqual([
    [spring, summer, fall, winter],
    [spring, winter, summer, fall],
    [spring, winter, fall, summer],
  ]);
  // Days are counted from 20 March, the first day of spring. The late hour shows that only the day
  // matters: 59 days after it gives 1 / 120, 59 days before it 119 / 120, and 60 days either way
  // give nothing.
  const springBegins = [60, 59, -59, -60].map((days) =>
    seasonStartPosition(spring, new Date(2026, 2, 20 + days, 23, 30).getTime()),
  );
  expect(springBegins).toEqual([undefined, 1 / 120, 119 / 120, undefined]);
});

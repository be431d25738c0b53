import { seasonWinter } from "../../content/events/ids";
import { allSeasons } from "../../content/events/seasons";
import type { SeasonDefinition, SeasonId } from "../../content/events/types";
import { communitySkill } from "../../content/progression/ids";
import { device } from "../../device/device";
import { effectiveSkillLevel } from "../../player/levels/effectiveSkillLevel";

export function seasonForId(id: SeasonId) {
  return allSeasons.find((season) => season.id === id) as SeasonDefinition;
}

/** The season of the local day; a season's first and last day belong to it. */
export function seasonOfDate(millis = device.clock.now()): SeasonId {
  const date = new Date(millis);
  const day = (date.getMonth() + 1) * 100 + date.getDate();
  const season = allSeasons.find(
    ({ firstDay, lastDay }) => day >= firstDay[0] * 100 + firstDay[1] && day <= lastDay[0] * 100 + lastDay[1],
  );
  // Winter runs over the new year, where its last day comes before its first.
  return season?.id ?? seasonWinter;
}

/** The season that comes so many after the given one; before it, with a negative number. */
export function seasonAfter(season: SeasonId, steps = 1) {
  const count = allSeasons.length;
  const index = allSeasons.findIndex(({ id }) => id === season);
  return (allSeasons[(((index + steps) % count) + count) % count] as SeasonDefinition).id;
}

/** The Community levels that open the event of the season before, and of the two before. */
export const previousSeasonLevel = 80;
export const twoPreviousSeasonsLevel = 99;

/** How many past seasons' events stay open at a Community level. */
export function pastSeasonsOpen(communityLevel: number) {
  if (communityLevel < previousSeasonLevel) return 0;
  return communityLevel < twoPreviousSeasonsLevel ? 1 : 2;
}

/** Whether the season's event can be played now. */
export function isSeasonEventOpen(season: SeasonId, currentSeason = seasonOfDate()) {
  const past = pastSeasonsOpen(effectiveSkillLevel(communitySkill));
  return [0, -1, -2].slice(0, past + 1).some((steps) => seasonAfter(currentSeason, steps) === season);
}

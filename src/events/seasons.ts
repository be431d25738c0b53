import { device } from "../device/device";
import { seasonWinter } from "./data/ids";
import { allSeasons } from "./data/seasons";
import type { SeasonDefinition } from "./types";

export function seasonForId(id: number): SeasonDefinition | undefined {
  return allSeasons.find((season) => season.id === id);
}

/** The season of the local day; a season's first and last day belong to it. */
export function seasonOfDate(millis = device.clock.now()) {
  const date = new Date(millis);
  const day = (date.getMonth() + 1) * 100 + date.getDate();
  const season = allSeasons.find(
    ({ firstDay, lastDay }) => day >= firstDay[0] * 100 + firstDay[1] && day <= lastDay[0] * 100 + lastDay[1],
  );
  // Winter runs over the new year, where its last day comes before its first.
  return season?.id ?? seasonWinter;
}

// biome-ignore-all format: a record is one line of a table.
import { communitySkill } from "../progression/ids";
import {
  afterglowForestFling, afterglowHarvestFestival, afterglowSeasideSoiree, afterglowSupper, afterglowTastingMenu, afterglowTeaTime,
  forestFling, harvestFestival, seasideSoiree, supper, tastingMenu, teaTime,
} from "./ids";
import type { ItemTable } from "./itemTable";
import type { CommunityEventDefinition } from "./types";

/**
 * The second type argument names the fields that move from the rows into shared, so worth and
 * skill are set once and apply to all the events. Durations use two units: secondsPerAction is in
 * seconds, cooldownMillis in milliseconds. Tea Time thus runs 300 s, or 5 minutes, with a cooldown
 * of 10,800,000 ms, or 3 hours; Harvest Festival runs 2 hours with a cooldown of 21 days.
 * Experience per second climbs with level, from 1500 / 300 = 5 to 300,000 / 7200, about 41.7.
 * Icons may repeat between events, but each event has its own afterglow item.
 */
export const communityEventTable: ItemTable<CommunityEventDefinition, "worth" | "skill"> = {
  shared: { kind: "communityEvent", worth: 1, skill: communitySkill },
  rows: [
    { id: teaTime, name: "Tea Time", size: "big", level: 22, xpPerAction: 1500, secondsPerAction: 300,
      iconImage: "event_icon_0.png", cooldownMillis: 10_800_000, afterglowItem: afterglowTeaTime },
    { id: supper, name: "Supper", size: "huge", level: 35, xpPerAction: 16_000, secondsPerAction: 1200,
      iconImage: "event_icon_1.png", cooldownMillis: 72_000_000, afterglowItem: afterglowSupper },
    { id: tastingMenu, name: "Tasting Menu", size: "massive", level: 48, xpPerAction: 48_000, secondsPerAction: 2400,
      iconImage: "event_icon_1.png", cooldownMillis: 216_000_000, afterglowItem: afterglowTastingMenu },
    { id: forestFling, name: "Forest Fling", size: "enormous", level: 60, xpPerAction: 96_000, secondsPerAction: 3600,
      iconImage: "event_icon_2.png", cooldownMillis: 604_800_000, afterglowItem: afterglowForestFling },
    { id: seasideSoiree, name: "Seaside Soiree", size: "colossal", level: 72, xpPerAction: 160_000, secondsPerAction: 4800,
      iconImage: "event_icon_2.png", cooldownMillis: 1_209_600_000, afterglowItem: afterglowSeasideSoiree },
    { id: harvestFestival, name: "Harvest Festival", size: "astronomical", level: 80, xpPerAction: 300_000, secondsPerAction: 7200,
      iconImage: "event_icon_3.png", cooldownMillis: 1_814_400_000, afterglowItem: afterglowHarvestFestival },
  ],
};

import { currentTideState } from "../events/tides/tides";
import { grunion } from "../items/data/ids";
import { resourceUnlockLevel } from "../player/knowledge/requiredLevels";
import { effectiveSkillLevel } from "../player/levels/effectiveSkillLevel";
import { getCollectGrunionsWhenAvailable } from "../state/values";
import { pechughBayGatheringSpot } from "./data/ids";
import type { MultiResourceSpot, SingleResourceSpot } from "./types";

const highestGrunionTide = 0.25;
const grunions: readonly number[] = [grunion];

/** Whether the player wants grunions, and the water is high enough for them. */
export function isGrunionCollectionDue() {
  return getCollectGrunionsWhenAvailable() && currentTideState().height <= highestGrunionTide;
}

/** What can be had at the place at this moment, whatever level it takes. */
export function currentSpotResources(spot: MultiResourceSpot | SingleResourceSpot): readonly number[] {
  if ("resource" in spot) return [spot.resource];
  return spot.id === pechughBayGatheringSpot && isGrunionCollectionDue() ? grunions : spot.resources;
}

/** What the player is able to gather there. */
export function unlockedSpotResources(spot: MultiResourceSpot | SingleResourceSpot) {
  const level = effectiveSkillLevel(spot.skill);
  return currentSpotResources(spot).filter((item) => resourceUnlockLevel(item) <= level);
}

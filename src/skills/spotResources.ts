import { currentTideState } from "../events/tides/tides";
import { grunion } from "../items/data/ids";
import type { ItemId } from "../items/types";
import { resourceUnlockLevel } from "../player/knowledge/requiredLevels";
import { effectiveSkillLevel } from "../player/levels/effectiveSkillLevel";
import { gatheringSkill } from "../progression/data/ids";
import type { SkillId } from "../progression/types";
import { whileConditionsHold, whileConditionsHoldFor } from "../state/conditions";
import { getCollectGrunionsWhenAvailable } from "../state/values";
import { pechughBayGatheringSpot } from "./data/ids";
import type { MultiResourceSpot, SingleResourceSpot, Spot } from "./types";

const highestGrunionTide = 0.25;
const grunions: readonly ItemId[] = [grunion];

/** Whether the player wants grunions, and the water is high enough for them. */
export function isGrunionCollectionDue() {
  return getCollectGrunionsWhenAvailable() && currentTideState().height <= highestGrunionTide;
}

/** Whether the tide decides there what an action takes and brings, anew at each action. */
export function followsTide({ id }: Spot) {
  return id === pechughBayGatheringSpot;
}

function yieldsGrunions(spot: MultiResourceSpot | SingleResourceSpot) {
  return followsTide(spot) && isGrunionCollectionDue();
}

/** What can be had at the place at this moment, whatever level it takes. */
export function currentSpotResources(spot: MultiResourceSpot | SingleResourceSpot): readonly ItemId[] {
  if ("resource" in spot) return [spot.resource];
  return yieldsGrunions(spot) ? grunions : spot.resources;
}

function withinLevel(skill: SkillId, resources: readonly ItemId[]) {
  const level = effectiveSkillLevel(skill);
  return resources.filter((item) => resourceUnlockLevel(item) <= level);
}

const unlockedGrunions = whileConditionsHold(() => withinLevel(gatheringSkill, grunions));
const unlockedOthers = whileConditionsHoldFor((spot: MultiResourceSpot | SingleResourceSpot) =>
  withinLevel(spot.skill, "resource" in spot ? [spot.resource] : spot.resources),
);

/** What the player is able to gather there. */
export function unlockedSpotResources(spot: MultiResourceSpot | SingleResourceSpot) {
  return yieldsGrunions(spot) ? unlockedGrunions() : unlockedOthers(spot);
}

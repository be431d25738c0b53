import { grunion } from "../../content/items/ids";
import type { ItemId } from "../../content/items/types";
import { pechughBayGatheringSpot } from "../../content/skills/ids";
import type { MultiResourceSpot, SingleResourceSpot, Spot } from "../../content/skills/types";
import { resourceUnlockLevel } from "../../player/knowledge/requiredLevels";
import { effectiveSkillLevel } from "../../player/levels/effectiveSkillLevel";
import { whileConditionsHoldFor } from "../../state/conditions";
import { isGrunionCollectionDue } from "./grunions";

const grunions: readonly ItemId[] = [grunion];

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

const unlockedResources = whileConditionsHoldFor((spot: MultiResourceSpot | SingleResourceSpot) => {
  const level = effectiveSkillLevel(spot.skill);
  const resources = "resource" in spot ? [spot.resource] : spot.resources;
  return resources.filter((item) => resourceUnlockLevel(item) <= level);
});

/** What the player is able to gather there. */
export function unlockedSpotResources(spot: MultiResourceSpot | SingleResourceSpot) {
  return yieldsGrunions(spot) ? grunions : unlockedResources(spot);
}

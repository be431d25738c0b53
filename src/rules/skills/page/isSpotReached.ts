import type { GatheringPlace } from "../../../player/activity/activeSpot";
import { spotRequiredLevel } from "../../../player/knowledge/requiredLevels";
import { effectiveSkillLevel } from "../../../player/levels/effectiveSkillLevel";

/** Whether the player's level is high enough for the place. */
export function isSpotReached(spot: GatheringPlace) {
  return effectiveSkillLevel(spot.skill) >= spotRequiredLevel(spot);
}

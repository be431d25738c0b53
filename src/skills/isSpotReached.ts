import { effectiveSkillLevel } from "../progression/effectiveSkillLevel";
import type { GatheringPlace } from "./activeSpot";
import { spotRequiredLevel } from "./requiredLevels";

/** Whether the player's level is high enough for the place. */
export function isSpotReached(spot: GatheringPlace) {
  return effectiveSkillLevel(spot.skill) >= spotRequiredLevel(spot);
}

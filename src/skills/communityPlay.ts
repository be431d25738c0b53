import { communitySkill } from "../progression/data/ids";
import { getActiveSpotId, getLastPlayButtonPressedSkillId } from "../state/values";
import { townCenterStation, townOrchardSpot, townWeirSpot } from "./data/ids";
import { fishingSpots, gatheringSpots, miningSpots, woodcuttingSpots } from "./data/spots";
import { allStations } from "./data/stations";

/** The places where all work is work for the town. */
export const communityPlaces: readonly number[] = [townCenterStation, townWeirSpot, townOrchardSpot];

/** Whether the running activity was started for the town at a place that isn't the town's own. */
export function isCommunityPlaySelected() {
  const place = getActiveSpotId();
  const places = [allStations, woodcuttingSpots, miningSpots, fishingSpots, gatheringSpots].flat();
  return (
    places.some(({ id }) => id === place && !communityPlaces.includes(id)) &&
    getLastPlayButtonPressedSkillId() === communitySkill
  );
}

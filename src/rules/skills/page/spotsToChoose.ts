import { fishingSkill } from "../../../content/progression/ids";
import { pechughBayGatheringSpot, townOrchardSpot, townWeirSpot } from "../../../content/skills/ids";
import type { GatheringPlace } from "../../../player/activity/activeSpot";
import { spotRequiredLevel } from "../../../player/knowledge/requiredLevels";
import { isOakLibraryBuilt } from "../../town/townBuildings";
import { canAct } from "../activity";

/** The town's own places are worked from the Community page, and the way to the bay is told in the library. */
export function isOnSkillPage({ id }: GatheringPlace) {
  if (id === pechughBayGatheringSpot) return isOakLibraryBuilt();
  return id !== townWeirSpot && id !== townOrchardSpot;
}

/** Every place that is open to the player, and the one that opens next. */
export function spotsToChoose(spots: readonly GatheringPlace[]): readonly GatheringPlace[] {
  const known = spots.filter(isOnSkillPage);
  const locked = known.filter((spot) => !canAct(spot));
  const next = [...locked].sort((one, other) => spotRequiredLevel(one) - spotRequiredLevel(other))[0];
  return [...known.filter((spot) => !locked.includes(spot)), ...(next ? [next] : [])];
}

/** The picture of a place at rest; water has several frames. */
export function spotPicture({ skill, imageKey }: GatheringPlace) {
  return skill === fishingSkill ? `${imageKey}0` : imageKey;
}

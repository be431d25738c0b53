import type { SceneTool, Station } from "../../../content/skills/types";
import type { GatheringPlace } from "../../../player/activity/activeSpot";
import { pictureOfItem } from "../../../player/knowledge/itemPictures";
import { getEquippedItemId } from "../../../state/values";
import { activeWorkplace, activityPhase } from "../activity";

/** The bar of the running action, if it runs at this place. */
export function phaseOfWorkAt(place: GatheringPlace | Station) {
  return activeWorkplace()?.id === place.id ? activityPhase() : undefined;
}

/** The player's own tool, or a plain one. */
export function pictureOfSceneTool({ slot, picture }: SceneTool) {
  return (slot !== undefined && pictureOfItem(getEquippedItemId(slot))) || picture;
}

import type { RecipeDefinition } from "../../content/recipes/types";
import type { Station } from "../../content/skills/types";
import { type GatheringPlace, isGatheringPlace } from "../../player/activity/activeSpot";
import { runningRecipe } from "../../player/activity/runningRecipe";
import { hasInventoryRoomFor, hasInventoryRoomForAll } from "../../player/bags/bags";
import { getRecipeOutputs } from "../../player/knowledge/recipeAmounts";
import { whileConditionsHoldFor } from "../../state/conditions";
import { soughtAmong } from "./actionGains";
import { followsTide, unlockedSpotResources } from "./spotResources";

/** Whether the bags take all that the recipe names, together. */
export function hasRoomForRecipe(recipe: RecipeDefinition) {
  return hasInventoryRoomForAll(getRecipeOutputs(recipe).map(([item]) => item));
}

function roomNow(spot: GatheringPlace | Station) {
  if (!isGatheringPlace(spot)) {
    const recipe = runningRecipe(spot);
    return recipe === undefined || hasRoomForRecipe(recipe);
  }
  const resources = unlockedSpotResources(spot);
  return resources.length === 0 || soughtAmong(resources).some(hasInventoryRoomFor);
}

const keptRoom = whileConditionsHoldFor(roomNow);

/**
 * Whether what the work is there for has room. At a place of gathering one of its things is enough; what comes
 * along with them, such as seaweed, gems and rare finds, counts for nothing. Without room the work uses nothing up.
 */
export function hasRoomForWork(spot: GatheringPlace | Station) {
  return followsTide(spot) ? roomNow(spot) : keptRoom(spot);
}

import { itemForId } from "../../catalogue/itemLookup";
import type { ItemDefinition } from "../../content/items/types";
import type { RecipeDefinition } from "../../content/recipes/types";
import { countItemInInventory } from "../../player/bags/bags";
import { getRecipeInputs, getRecipeOutputs } from "../../player/knowledge/recipeAmounts";
import { simulationAwareNowMillis } from "../../state/gameClock";
import { getEventLastCompletedMillis, getHowManyLeftToMakeX } from "../../state/values";
import { meetsRequiredLevel } from "../town/infrastructure";

/** How long the town rests before it can hold the event again. */
export function eventMillisLeft(event: ItemDefinition) {
  if (event.kind !== "communityEvent") return 0;
  const left =
    (getEventLastCompletedMillis(event.id) ?? 0) + event.cooldownMillis - simulationAwareNowMillis();
  return Math.max(0, left);
}

export function isEventReady(event: ItemDefinition) {
  if (event.kind !== "communityEvent") return true;
  return (getEventLastCompletedMillis(event.id) ?? 0) + event.cooldownMillis < simulationAwareNowMillis();
}

export function allInputsHeld(recipe: RecipeDefinition) {
  return getRecipeInputs(recipe).every(([item, count]) => countItemInInventory(item) >= count);
}

/** Whether the town can still use a building, or hold an event again; other things can always be made. */
export function isWanted(product: ItemDefinition | undefined) {
  if (product?.kind === "townBuilding") return !meetsRequiredLevel(product);
  return product === undefined || isEventReady(product);
}

/** Whether one more can be made now: the inputs are there, and the order isn't done yet. */
export function canCraftRecipeNow(recipe: RecipeDefinition) {
  return (
    getHowManyLeftToMakeX() !== 0 &&
    allInputsHeld(recipe) &&
    isWanted(itemForId(getRecipeOutputs(recipe)[0]?.[0]))
  );
}

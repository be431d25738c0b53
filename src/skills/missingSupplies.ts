import type { ItemId } from "../items/types";
import { type GatheringPlace, isGatheringPlace } from "../player/activity/activeSpot";
import { tellSetback } from "../player/activity/awayTally";
import { runningRecipe } from "../player/activity/runningRecipe";
import { countItemInInventory } from "../player/bags/bags";
import { getItemImageFile } from "../player/knowledge/itemPictures";
import { getRecipeInputs } from "../player/knowledge/recipeAmounts";
import { isTutorialUnderWay } from "../player/knowledge/tutorialStep";
import { effectiveSkillLevel } from "../player/levels/effectiveSkillLevel";
import { itemForId } from "../records/itemLookup";
import { getItemDisplayName } from "../records/itemNames";
import { getHowManyLeftToMakeX } from "../state/values";
import { translateText } from "../text/translate";
import { quotaRefusal } from "./dailyQuotas";
import type { Station } from "./types";

/** What the last action has brought is read first. */
const afterMillis = 1000;

/** Tells that something has run out, so that the work can't go on. */
export function tellOfLast(itemId: ItemId) {
  const item = itemForId(itemId);
  if (!item || isTutorialUnderWay()) return;
  const text = translateText("out of {}", getItemDisplayName(item));
  tellSetback({ text, image: getItemImageFile(item) }, afterMillis);
}

/** Tells why work ends by itself, unless it is simply done. */
export function tellWhyWorkEnds(spot: GatheringPlace | Station, level: number) {
  if (effectiveSkillLevel(spot.skill) < level) {
    // A potion that made up for it has worn off. In the first lesson Cora makes up for it, once.
    if (!isTutorialUnderWay()) tellSetback({ text: translateText("Requires level {}", level) }, afterMillis);
    return;
  }
  const refusal = quotaRefusal(spot.id);
  if (refusal !== undefined) tellSetback({ text: refusal }, afterMillis);
  const recipe = isGatheringPlace(spot) ? undefined : runningRecipe(spot);
  if (!recipe || getHowManyLeftToMakeX() === 0) return;
  const missing = getRecipeInputs(recipe).find(([item, count]) => countItemInInventory(item) < count);
  if (missing) tellOfLast(missing[0]);
}

import type { ItemId } from "../items/types";
import { type GatheringPlace, isGatheringPlace } from "../player/activity/activeSpot";
import { tellSetback } from "../player/activity/awayTally";
import { runningRecipe } from "../player/activity/runningRecipe";
import { countItemInInventory, inventoryFullText } from "../player/bags/bags";
import { getItemImageFile } from "../player/knowledge/itemPictures";
import { getRecipeInputs } from "../player/knowledge/recipeAmounts";
import { isTutorialUnderWay } from "../player/knowledge/tutorialStep";
import { effectiveSkillLevel } from "../player/levels/effectiveSkillLevel";
import { skillDisplayName } from "../player/levels/skills";
import type { SkillId } from "../progression/types";
import { itemForId } from "../records/itemLookup";
import { getItemDisplayName } from "../records/itemNames";
import { getHowManyLeftToMakeX, getLastPlayButtonPressedSkillId } from "../state/values";
import { translateText } from "../text/translate";
import { quotaRefusal } from "./dailyQuotas";
import type { Station } from "./types";

/** What the last action has brought is read first. */
const afterMillis = 1000;

/** What the player reads about a level that the work takes; the page of another skill says which one's. */
export function missingLevelText(skill: SkillId, level: number, pageSkill: SkillId = skill) {
  return pageSkill === skill
    ? translateText("Requires level {}", level)
    : translateText("requires level {} {}", level, skillDisplayName(skill));
}

/** Tells that what the work is there for has no room. */
export function tellNoRoom({ afterGains }: { readonly afterGains: boolean }) {
  tellSetback({ text: inventoryFullText() }, afterGains ? afterMillis : 0);
}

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
    if (isTutorialUnderWay()) return;
    tellSetback(
      { text: missingLevelText(spot.skill, level, getLastPlayButtonPressedSkillId()) },
      afterMillis,
    );
    return;
  }
  const refusal = quotaRefusal(spot.id);
  if (refusal !== undefined) tellSetback({ text: refusal }, afterMillis);
  const recipe = isGatheringPlace(spot) ? undefined : runningRecipe(spot);
  if (!recipe || getHowManyLeftToMakeX() === 0) return;
  const missing = getRecipeInputs(recipe).find(([item, count]) => countItemInInventory(item) < count);
  if (missing) tellOfLast(missing[0]);
}

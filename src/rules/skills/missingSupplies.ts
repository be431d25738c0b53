import { itemForId } from "../../catalogue/itemLookup";
import { getItemDisplayName } from "../../catalogue/itemNames";
import { recipeProduct } from "../../catalogue/recipeLookup";
import { oil } from "../../content/items/ids";
import type { ItemDefinition, ItemId } from "../../content/items/types";
import type { SkillId } from "../../content/progression/types";
import type { RecipeDefinition } from "../../content/recipes/types";
import type { Station } from "../../content/skills/types";
import { type GatheringPlace, isGatheringPlace } from "../../player/activity/activeSpot";
import { type Setback, tellSetback } from "../../player/activity/awayTally";
import { runningRecipe } from "../../player/activity/runningRecipe";
import { countItemInInventory, inventoryFullText } from "../../player/bags/bags";
import { getItemImageFile, pictureOfItem } from "../../player/knowledge/itemPictures";
import { getRecipeInputs } from "../../player/knowledge/recipeAmounts";
import { isTutorialUnderWay } from "../../player/knowledge/tutorialStep";
import { effectiveSkillLevel } from "../../player/levels/effectiveSkillLevel";
import { skillDisplayName } from "../../player/levels/skills";
import { noticeInterval } from "../../state/notices";
import { getHowManyLeftToMakeX, getLastPlayButtonPressedSkillId } from "../../state/values";
import { translateText } from "../../text/translate";
import { isWanted } from "./canCraftRecipe";
import { quotaRefusal } from "./dailyQuotas";
import { hasRoomForWork } from "./roomForWork";

/** What the last action has brought is read first. */
const afterMillis = noticeInterval;

/** What the player reads about a level that the work takes; the page of another skill says which one's. */
export function missingLevelText(skill: SkillId, level: number, pageSkill: SkillId = skill) {
  return pageSkill === skill
    ? translateText("Requires level {}", level)
    : translateText("requires level {} {}", level, skillDisplayName(skill));
}

/** Tells that what the work is there for has no room. A potion that is taken again may make some. */
export function tellNoRoom(spot: GatheringPlace | Station, { afterGains }: { readonly afterGains: boolean }) {
  const setback = { text: inventoryFullText(), isOver: () => hasRoomForWork(spot) };
  tellSetback(setback, afterGains ? afterMillis : 0);
}

/** Tells that something has run out, so that the work can't go on, or goes on more slowly. */
export function tellOfLast(itemId: ItemId, delay = afterMillis, isOver?: Setback["isOver"]) {
  const item = itemForId(itemId);
  if (!item || isTutorialUnderWay()) return;
  const text = translateText("out of {}", getItemDisplayName(item));
  tellSetback({ text, image: getItemImageFile(item), isOver }, delay);
}

/**
 * Without oil a lantern saves no more time, until a mentee brings some. What may end the work with the same action is
 * read first.
 */
export function tellOfLastOil() {
  tellOfLast(oil, 2 * noticeInterval, () => countItemInInventory(oil) > 0);
}

/** Tells what keeps the player from making the recipe once more. */
function tellOfMissing(recipe: RecipeDefinition) {
  const missing = getRecipeInputs(recipe).filter(([item, count]) => countItemInInventory(item) < count);
  const [scarce] = missing;
  const last = missing.find(([item]) => countItemInInventory(item) === 0);
  if (last) tellOfLast(last[0]);
  else if (scarce && !isTutorialUnderWay()) {
    tellSetback(
      { text: translateText("not enough resources"), image: pictureOfItem(scarce[0]) },
      afterMillis,
    );
  }
}

/** The town has what it wanted: an event, which was seen to come, or a building, which is celebrated at once. */
function tellOfBuilding(product: ItemDefinition | undefined) {
  if (product?.kind !== "townBuilding") return;
  const text = translateText("{}: completed", getItemDisplayName(product));
  tellSetback({ text, image: getItemImageFile(product), success: "opening" });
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
  if (!recipe) return;
  const product = itemForId(recipeProduct(recipe));
  if (!isWanted(product)) tellOfBuilding(product);
  else if (getHowManyLeftToMakeX() !== 0) tellOfMissing(recipe);
}

import { itemForId } from "../../catalogue/itemLookup";
import { nameOfItem } from "../../catalogue/itemNames";
import { isSameRecipe, recipeProduct } from "../../catalogue/recipeLookup";
import type { ItemId } from "../../content/items/types";
import { alchemySkill, carpentrySkill, communitySkill } from "../../content/progression/ids";
import type { SkillId } from "../../content/progression/types";
import type { RecipeDefinition } from "../../content/recipes/types";
import type { SkillSpot, Station } from "../../content/skills/types";
import { activeSpot, type GatheringPlace, setActiveSpot } from "../../player/activity/activeSpot";
import { isEchoPreparationOver } from "../../player/activity/echoPreparation";
import { chosenRecipe, runningRecipe, setRunningRecipe } from "../../player/activity/runningRecipe";
import { inventoryFullText } from "../../player/bags/bags";
import { recipeUnlockLevel } from "../../player/knowledge/recipeUnlockLevel";
import { resourceUnlockLevel, spotWorkLevel } from "../../player/knowledge/requiredLevels";
import { effectiveSkillLevel } from "../../player/levels/effectiveSkillLevel";
import { skillDisplayName } from "../../player/levels/skills";
import { announce, showMessage } from "../../state/notices";
import { setHowManyLeftToMakeX, setLastPlayButtonPressedSkillId } from "../../state/values";
import { formatDurationCompact } from "../../text/formatDurations";
import { translateText } from "../../text/translate";
import { meetsRequiredLevel } from "../town/infrastructure";
import { allInputsHeld, eventMillisLeft, isEventReady } from "./canCraftRecipe";
import { burningLog, lightSelectedFireLog } from "./fires";
import { missingLevelText } from "./missingSupplies";
import { hasRoomForRecipe, hasRoomForWork } from "./roomForWork";

/** What a screen reader says when work of a skill begins. */
export function nowDoingText(skill: SkillId) {
  if (skill === carpentrySkill) return translateText("Now building");
  if (skill === communitySkill) return translateText("Now working");
  if (skill === alchemySkill) return translateText("Now brewing");
  return translateText("Now {}", skillDisplayName(skill));
}

interface PlayOptions {
  /** The skill on whose page the button stands; on the Community page it differs from the place's own. */
  readonly pageSkill?: SkillId;
  /** Whether what the page shows is what runs. */
  readonly isRunning?: boolean;
}

interface StationPlayOptions extends PlayOptions {
  readonly ignoresLevel?: boolean;
  /** After so many the station stops by itself. */
  readonly howMany?: number;
}

function start(spot: SkillSpot & (GatheringPlace | Station), what: string, pageSkill = spot.skill) {
  announce(`${nowDoingText(spot.skill)}. ${what}`);
  setActiveSpot(spot);
  setLastPlayButtonPressedSkillId(pageSkill);
}

function stop() {
  announce(translateText("Action stopped"));
  setActiveSpot(undefined);
  setRunningRecipe(undefined);
}

/** An echo run leaves no time for work once its preparation is over. */
function hasTimeForWork() {
  if (isEchoPreparationOver()) showMessage(translateText("no prep time remaining"));
  return !isEchoPreparationOver();
}

/** The play button of a place of gathering. */
export function toggleSkillAction(spot: GatheringPlace, options: PlayOptions = {}) {
  const { pageSkill, isRunning = activeSpot()?.id === spot.id } = options;
  if (!hasTimeForWork()) return;
  const level = spotWorkLevel(spot);
  if (isRunning) stop();
  else if (effectiveSkillLevel(spot.skill) < level)
    showMessage(missingLevelText(spot.skill, level, pageSkill));
  else if (!hasRoomForWork(spot)) showMessage(inventoryFullText());
  else start(spot, translateText(spot.name), pageSkill);
}

/** Why the town doesn't want the product at this moment. */
function townRefusal(product: ItemId | undefined) {
  const item = itemForId(product);
  if (item?.kind === "townBuilding" && meetsRequiredLevel(item)) {
    const level = resourceUnlockLevel(item.id);
    return effectiveSkillLevel(communitySkill) < level
      ? translateText("unlocked at level {}", level)
      : translateText("already completed");
  }
  return item && !isEventReady(item)
    ? translateText("ready in: {}", formatDurationCompact(eventMillisLeft(item)))
    : undefined;
}

/** What the player lacks for the recipe. */
function missingForRecipe(station: Station, recipe: RecipeDefinition, ignoresLevel: boolean) {
  const level = recipeUnlockLevel(recipe);
  if (!ignoresLevel && effectiveSkillLevel(station.skill) < level) {
    return translateText("unlocked at level {}", level);
  }
  return allInputsHeld(recipe) ? undefined : translateText("not enough resources");
}

/** Whether a fire burns where one is needed; it is lit on the way if there are logs for it. */
function hasFireForWork(station: Station) {
  return !station.hasFire || burningLog(station) !== undefined || lightSelectedFireLog(station);
}

/**
 * The play button of a station. Whatever was running ends first, even when the recipe can't be started. Only full bags
 * leave all as it was, for the work that runs may still have room.
 */
export function toggleStationAction(station: Station, options: StationPlayOptions = {}) {
  const { pageSkill, isRunning = activeSpot()?.id === station.id, ignoresLevel = false, howMany } = options;
  if (!hasTimeForWork()) return;
  const recipe = chosenRecipe(station);
  const goesOnWithOther = isRunning && !isSameRecipe(runningRecipe(station), recipe);
  if (isRunning && !goesOnWithOther) return stop();
  const product = recipeProduct(recipe);
  const missing = townRefusal(product) ?? missingForRecipe(station, recipe, ignoresLevel);
  if (missing === undefined && !hasRoomForRecipe(recipe)) return showMessage(inventoryFullText());
  if (isRunning) stop();
  else setActiveSpot(undefined);
  if (missing !== undefined || !hasFireForWork(station)) {
    return showMessage(missing ?? translateText("active fire required"));
  }
  start(station, nameOfItem(product), pageSkill);
  setRunningRecipe(recipe);
  // The start lifts every limit.
  if (howMany !== undefined) setHowManyLeftToMakeX(howMany);
}

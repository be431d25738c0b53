import { largeBagRecipe } from "../../content/recipes/crafting";
import type { RecipeDefinition } from "../../content/recipes/types";
import type { Station } from "../../content/skills/types";
import {
  actionEvent,
  activeSpot,
  type GatheringPlace,
  isCombatLocation,
  isGatheringPlace,
  loadActiveSpot,
  setActiveSpot,
} from "../../player/activity/activeSpot";
import { noteGains } from "../../player/activity/awayTally";
import { isEchoPreparationOver } from "../../player/activity/echoPreparation";
import { tellLostGains } from "../../player/activity/lostGains";
import { resumeRecipe, runningRecipe } from "../../player/activity/runningRecipe";
import { countItemInInventory } from "../../player/bags/bags";
import { getRecipeInputs, getRecipeOutputs } from "../../player/knowledge/recipeAmounts";
import { recipeUnlockLevel } from "../../player/knowledge/recipeUnlockLevel";
import { spotWorkLevel } from "../../player/knowledge/requiredLevels";
import { currentTutorialStep, setTutorialStep } from "../../player/knowledge/tutorialStep";
import { effectiveSkillLevel } from "../../player/levels/effectiveSkillLevel";
import { whileConditionsHoldFor } from "../../state/conditions";
import { barPhase, isAway, nextEventOf, periodStart, scheduleEvent } from "../../state/eventQueue";
import { simulationAwareNowMillis } from "../../state/gameClock";
import { noticeInterval } from "../../state/notices";
import {
  getActiveSpotActionMillis,
  getActiveSpotStartMillis,
  setActiveSpotActionMillis,
  setActiveSpotStartMillis,
} from "../../state/values";
import { announceLevelUps, skillLevels } from "../progression/levelUps";
import { actionDuration } from "./actionDuration";
import { canCraftRecipeNow } from "./canCraftRecipe";
import { showTownWork } from "./communityRecipes";
import { isQuotaMet } from "./dailyQuotas";
import { finishAction } from "./finishAction";
import { burningLog } from "./fires";
import { showGains } from "./gainNotices";
import { tellNoRoom, tellWhyWorkEnds } from "./missingSupplies";
import { hasRoomForWork } from "./roomForWork";
import { followsTide } from "./spotResources";

type Workplace = GatheringPlace | Station;

/** Where the player works, if that is the running activity. */
export function activeWorkplace(): Workplace | undefined {
  const spot = activeSpot();
  return isCombatLocation(spot) ? undefined : spot;
}

const keptDuration = whileConditionsHoldFor((spot: Workplace) => actionDuration(spot));

/** How long the next action takes. */
export function activeActionDuration() {
  const spot = activeWorkplace();
  if (!spot) return 0;
  return followsTide(spot) ? actionDuration(spot) : keptDuration(spot);
}

/** Cora helps with the first bag, whatever level it takes. */
function isTutorialCraft(spot: Workplace) {
  if (isGatheringPlace(spot) || runningRecipe(spot) !== largeBagRecipe) return false;
  const step = currentTutorialStep();
  return step === "craft_bag" || step === "select_inventory";
}

/** The level that work there takes; at a station, that of the recipe that runs. */
function workLevel(spot: Workplace) {
  if (isGatheringPlace(spot)) return spotWorkLevel(spot);
  const recipe = runningRecipe(spot);
  return recipe ? recipeUnlockLevel(recipe) : 1;
}

const hasWorkLevel = whileConditionsHoldFor(
  (spot: Workplace) => effectiveSkillLevel(spot.skill) >= workLevel(spot),
);

/** Whether the player can work there at this moment. */
export function canAct(spot: Workplace) {
  return hasWorkLevel(spot) && !isQuotaMet(spot.id);
}

/** How many of a recipe's first input and first output the bags have. */
function stocksOf(recipe: RecipeDefinition | undefined) {
  return [getRecipeInputs, getRecipeOutputs].map((amounts) => {
    const [first] = recipe ? amounts(recipe) : [];
    return first ? countItemInInventory(first[0]) : 0;
  });
}

/** Tells of each kind that found no room; not when the work ends for that very reason. Returns how long it takes. */
function tellOfLosses(spot: Workplace, afterMillis = 0) {
  return hasRoomForWork(spot) ? tellLostGains(afterMillis) : 0;
}

/** Performs an action that the player sees: with texts, sounds and new levels. */
function performVisibly(spot: Workplace, awardsXp: boolean) {
  const recipe = isGatheringPlace(spot) ? undefined : runningRecipe(spot);
  const levelsBefore = skillLevels();
  const [inputBefore = 0, outputBefore = 0] = stocksOf(recipe);
  const gains = finishAction(spot, { awardsXp });
  if (gains.length === 0) {
    tellOfLosses(spot);
    return gains;
  }
  const [inputAfter = 0, outputAfter = 0] = stocksOf(recipe);
  const outputs = recipe ? getRecipeOutputs(recipe) : [];
  const lastGainMillis = showGains(spot, gains, {
    isLucky:
      recipe !== undefined &&
      (inputAfter === inputBefore || outputAfter > outputBefore + (outputs[0]?.[1] ?? 0)),
    hasExtras: recipe !== undefined && gains.length > outputs.length,
  });
  const lossMillis = tellOfLosses(spot, lastGainMillis + noticeInterval);
  announceLevelUps(levelsBefore, { afterMillis: lastGainMillis + lossMillis });
  return gains;
}

function performWhileAway(spot: Workplace, awardsXp: boolean) {
  const gains = finishAction(spot, { awardsXp });
  noteGains(gains);
  return gains;
}

/** Whether the activity goes on after the action that it performs. One of which nothing found room is an empty try. */
function performActiveAction(spot: Workplace) {
  const isTaught = isTutorialCraft(spot);
  if (!isTaught && !canAct(spot)) return false;
  const perform = isAway() ? performWhileAway : performVisibly;
  const gains = perform(spot, !isTaught);
  if (hasRoomForWork(spot)) return true;
  tellNoRoom(spot, { afterGains: gains.length > 0 });
  // Full bags don't end the activity of somebody who can't empty them.
  return isAway();
}

function gatherOnce(place: GatheringPlace) {
  return performActiveAction(place) && !isQuotaMet(place.id);
}

function makeOnce(station: Station) {
  const recipe = runningRecipe(station);
  if (!recipe || !canCraftRecipeNow(recipe)) return false;
  const goesOn = performActiveAction(station);
  if (recipe === largeBagRecipe && currentTutorialStep() === "craft_bag") setTutorialStep("select_inventory");
  return goesOn && canCraftRecipeNow(recipe) && (!station.hasFire || burningLog(station) !== undefined);
}

function scheduleAction(startMillis: number, duration = activeActionDuration()) {
  scheduleEvent({ kind: actionEvent, duration, dueMillis: startMillis + duration });
  // After a time away the tick does it, before anything is written.
  if (!isAway()) keepRunningAction();
}

/** The save says when the running action began and how long it takes; it moves when the game goes on at another time. */
export function keepRunningAction() {
  const { dueMillis = 0, duration = 0 } = nextEventOf(actionEvent) ?? {};
  if (duration === 0) return;
  setActiveSpotStartMillis(dueMillis - duration);
  setActiveSpotActionMillis(duration);
}

/** The end of an action; the next one begins with it, or the activity is over. */
export function onAction() {
  const spot = activeWorkplace();
  // What ends together with an echo's preparation comes too late; after a start it may be asked first.
  if (!spot || isEchoPreparationOver()) return;
  const goesOn = isGatheringPlace(spot) ? gatherOnce(spot) : makeOnce(spot);
  // The action may have ended the activity by itself.
  if (activeSpot() !== spot) return;
  if (goesOn) return scheduleAction(simulationAwareNowMillis());
  tellWhyWorkEnds(spot, workLevel(spot));
  setActiveSpot(undefined);
}

export function beginWork() {
  if (activeWorkplace()) scheduleAction(simulationAwareNowMillis());
}

/** After a start the running action goes on where it was when the game was last seen, and is as long as it was. */
export function resumeWork() {
  loadActiveSpot();
  const spot = activeWorkplace();
  if (!spot) return;
  if (!isGatheringPlace(spot)) resumeRecipe(spot);
  showTownWork();
  const begun = getActiveSpotActionMillis();
  const duration = begun > 0 ? begun : activeActionDuration();
  scheduleAction(periodStart(getActiveSpotStartMillis(), duration), duration);
}

/** The bar that fills until the end of the running action. */
export function activityPhase() {
  return barPhase(actionEvent);
}

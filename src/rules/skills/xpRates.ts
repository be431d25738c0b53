import { recipeMakesCore } from "../../catalogue/recipeLookup";
import { shellfishItems } from "../../content/items/itemSets";
import type { ItemId } from "../../content/items/types";
import { fishingSkill, miningSkill } from "../../content/progression/ids";
import type { RecipeDefinition } from "../../content/recipes/types";
import type { Station } from "../../content/skills/types";
import { hourMillis } from "../../device/clock";
import { type GatheringPlace, isGatheringPlace } from "../../player/activity/activeSpot";
import { chosenRecipe } from "../../player/activity/runningRecipe";
import { getRecipeOutputs } from "../../player/knowledge/recipeAmounts";
import { getShowXpDurationAsAnHour } from "../../state/values";
import { formatDecimals, formatOneDecimal } from "../../text/formatNumbers";
import { translateText } from "../../text/translate";
import { actionDuration, stationBaseDuration } from "./actionDuration";
import { fishingJunkChance, gemChance, gemsToFind, shellfishChance, soughtAmong } from "./actionGains";
import { xpOfItem } from "./lessons";
import { unlockedSpotResources } from "./spotResources";

interface RateOptions {
  /** Counts what the town's mentee makes of the work. */
  readonly isMentoring?: boolean;
  /** What a station makes, where that isn't the recipe of its own page. */
  readonly recipe?: RecipeDefinition;
}

function mean(values: readonly number[]) {
  return values.length === 0 ? 0 : values.reduce((sum, value) => sum + value, 0) / values.length;
}

/** What a gem teaches on average. */
function xpOfGem(options: RateOptions) {
  const found = gemsToFind();
  const weights = found.reduce((sum, [, weight]) => sum + weight, 0);
  return found.reduce((sum, [gem, weight]) => sum + weight * xpOfItem(gem, options), 0) / weights;
}

/** Shellfish teaches no fishing, but for the town everything counts. */
function xpOfShellfish(spot: GatheringPlace, options: RateOptions) {
  if (!options.isMentoring) return 0;
  return shellfishChance(spot) * mean(shellfishItems.map((item) => xpOfItem(item, options)));
}

/** What a try at the resource teaches on average: it may end with a gem, or with seaweed, which teaches nothing. */
function xpOfTry(spot: GatheringPlace, item: ItemId, options: RateOptions) {
  const xp = xpOfItem(item, options);
  if (spot.skill === fishingSkill) return xp * (1 - fishingJunkChance(item)) + xpOfShellfish(spot, options);
  if (spot.skill !== miningSkill) return xp;
  const share = Math.min(1, gemChance());
  return (1 - share) * xp + share * xpOfGem(options);
}

/** The XP of one action that makes the recipe. An offering teaches by each kind of core that comes of it. */
export function recipeXp(recipe: RecipeDefinition, options: RateOptions = {}) {
  return getRecipeOutputs(recipe)
    .map(([item, count]) => (recipeMakesCore(recipe) ? 1 : count) * xpOfItem(item, options))
    .reduce((sum, xp) => sum + xp, 0);
}

/** The XP of one action of the place, on average, or of the recipe that the station's page shows. */
export function xpPerAction(spot: GatheringPlace | Station, options: RateOptions = {}) {
  if (!isGatheringPlace(spot)) return recipeXp(options.recipe ?? chosenRecipe(spot), options);
  const resources = "resource" in spot ? [spot.resource] : soughtAmong(unlockedSpotResources(spot));
  return mean(resources.map((item) => xpOfTry(spot, item, options)));
}

/** How long one action takes of what the page shows, be it running or not. */
export function shownActionDuration(spot: GatheringPlace | Station, recipe?: RecipeDefinition) {
  return isGatheringPlace(spot)
    ? actionDuration(spot)
    : actionDuration(spot, stationBaseDuration(spot, recipe ?? chosenRecipe(spot)));
}

export function actionDurationText(spot: GatheringPlace | Station, recipe?: RecipeDefinition) {
  const seconds = shownActionDuration(spot, recipe) / 1000;
  const minutes = Math.round(seconds / 60);
  return seconds > 600
    ? `${minutes} ${translateText("minutes", minutes)}`
    : `${formatOneDecimal(seconds)} ${translateText("seconds", seconds)}`;
}

/** What an action or an hour at the place brings, as the player prefers to read it. */
export function formatXpRate(spot: GatheringPlace | Station, options: RateOptions = {}) {
  const xp = xpPerAction(spot, options);
  return getShowXpDurationAsAnHour()
    ? translateText(
        "{} xp / 1 hour",
        Math.round((xp * hourMillis) / shownActionDuration(spot, options.recipe)),
      )
    : translateText("{} xp / {}", formatDecimals(Math.round(xp)), actionDurationText(spot, options.recipe));
}

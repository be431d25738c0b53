import { hourMillis } from "../device/clock";
import { type GatheringPlace, isGatheringPlace } from "../player/activity/activeSpot";
import { chosenRecipe } from "../player/activity/runningRecipe";
import { gearXpBonus } from "../player/gear/gearSums";
import { resourceXpValue } from "../player/knowledge/itemValues";
import { getRecipeOutputs } from "../player/knowledge/recipeAmounts";
import { resourceUnlockLevel } from "../player/knowledge/requiredLevels";
import { applyGainMultipliers } from "../player/levels/xp";
import { communitySkill, fishingSkill } from "../progression/data/ids";
import type { RecipeDefinition } from "../recipes/types";
import { recipeMakesCore } from "../records/recipeLookup";
import { getShowXpDurationAsAnHour } from "../state/values";
import { formatDecimals, formatOneDecimal } from "../text/formatNumbers";
import { translateText } from "../text/translate";
import { menteeForItem } from "../town/mentoring/mentees";
import { menteeXpMultiplier } from "../town/mentoring/menteeXp";
import { actionDuration, stationBaseDuration } from "./actionDuration";
import { fishingJunkChance } from "./actionGains";
import { actionXpAmount } from "./actionXpAmount";
import { unlockedSpotResources } from "./spotResources";
import type { Station } from "./types";

interface RateOptions {
  /** Counts what the town's mentee makes of the work. */
  readonly isMentoring?: boolean;
  /** What a station makes, where that isn't the recipe of its own page. */
  readonly recipe?: RecipeDefinition;
}

function mean(values: readonly number[]) {
  return values.length === 0 ? 0 : values.reduce((sum, value) => sum + value, 0) / values.length;
}

/** What a try at the resource teaches on average; one that ends with seaweed teaches nothing. */
function xpOfTry({ skill }: GatheringPlace, item: number, isMentoring: boolean) {
  const xp = resourceXpValue(item) ?? 0;
  const mentee = isMentoring ? menteeForItem(item) : undefined;
  const taught = mentee ? Math.ceil(xp * menteeXpMultiplier(mentee.id, resourceUnlockLevel(item))) : xp;
  const whole = applyGainMultipliers(taught * (1 + gearXpBonus(isMentoring ? communitySkill : skill)));
  return skill === fishingSkill ? whole * (1 - fishingJunkChance(item)) : whole;
}

/** The XP of one action that makes the recipe. An offering teaches by each kind of core that comes of it. */
export function recipeXp(station: Station, recipe: RecipeDefinition, options: RateOptions = {}) {
  return getRecipeOutputs(recipe)
    .map(([item, count]) => actionXpAmount(station, item, recipeMakesCore(recipe) ? 1 : count, options))
    .reduce((sum, xp) => sum + applyGainMultipliers(xp), 0);
}

/** The XP of one action of the place, on average, or of the recipe that the station's page shows. */
export function xpPerAction(spot: GatheringPlace | Station, options: RateOptions = {}) {
  if (!isGatheringPlace(spot)) return recipeXp(spot, options.recipe ?? chosenRecipe(spot), options);
  const resources = "resource" in spot ? [spot.resource] : unlockedSpotResources(spot);
  return mean(resources.map((item) => xpOfTry(spot, item, options.isMentoring ?? false)));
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

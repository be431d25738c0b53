import { hourMillis } from "../device/clock";
import { type GatheringPlace, isGatheringPlace } from "../player/activity/activeSpot";
import { chosenRecipe } from "../player/activity/runningRecipe";
import { gearXpBonus } from "../player/gear/gearSums";
import { resourceXpValue } from "../player/knowledge/itemValues";
import { getRecipeOutputs } from "../player/knowledge/recipeAmounts";
import { resourceUnlockLevel } from "../player/knowledge/requiredLevels";
import { applyGainMultipliers } from "../player/levels/xp";
import { getShowXpDurationAsAnHour } from "../state/values";
import { formatOneDecimal } from "../text/formatNumbers";
import { translateText } from "../text/translate";
import { menteeForItem } from "../town/mentoring/mentees";
import { menteeXpMultiplier } from "../town/mentoring/menteeXp";
import { actionDuration, stationBaseDuration } from "./actionDuration";
import { actionXpAmount } from "./actionXpAmount";
import { currentSpotResources, unlockedSpotResources } from "./spotResources";
import type { Station } from "./types";

interface RateOptions {
  /** Counts what the town's mentee makes of the work. */
  readonly isMentoring?: boolean;
}

function mean(values: readonly number[]) {
  return values.length === 0 ? 0 : values.reduce((sum, value) => sum + value, 0) / values.length;
}

function gatheringXp(spot: GatheringPlace, isMentoring: boolean) {
  const resources = "resource" in spot ? [spot.resource] : unlockedSpotResources(spot);
  const xp = Math.trunc(mean(resources.map((item) => resourceXpValue(item) ?? 0)));
  const mentee = isMentoring ? menteeForItem(currentSpotResources(spot)[0] ?? -1) : undefined;
  if (!mentee) return xp;
  const level = Math.trunc(mean(resources.map(resourceUnlockLevel)));
  const mentored = xp * menteeXpMultiplier(mentee.id, level);
  return "resource" in spot ? Math.ceil(mentored) : mentored;
}

/** The XP of one action of the place, or of the recipe that the station's page shows. */
export function xpPerAction(spot: GatheringPlace | Station, { isMentoring = false }: RateOptions = {}) {
  if (isGatheringPlace(spot)) {
    return applyGainMultipliers(gatheringXp(spot, isMentoring) * (1 + gearXpBonus(spot.skill)));
  }
  const [product, count] = getRecipeOutputs(chosenRecipe(spot))[0] ?? [-1, 0];
  return applyGainMultipliers(actionXpAmount(spot, product, count, { isMentoring }));
}

/** How long one action takes of what the page shows, be it running or not. */
export function shownActionDuration(spot: GatheringPlace | Station) {
  return isGatheringPlace(spot)
    ? actionDuration(spot)
    : actionDuration(spot, stationBaseDuration(spot, chosenRecipe(spot)));
}

export function actionDurationText(spot: GatheringPlace | Station) {
  const seconds = shownActionDuration(spot) / 1000;
  return seconds > 600
    ? `${(seconds / 60).toFixed(0)} ${translateText("minutes")}`
    : `${formatOneDecimal(seconds)} ${translateText("seconds")}`;
}

/** What an action or an hour at the place brings, as the player prefers to read it. */
export function formatXpRate(spot: GatheringPlace | Station, options: RateOptions = {}) {
  const xp = xpPerAction(spot, options);
  if (!getShowXpDurationAsAnHour()) return `${xp} xp / ${actionDurationText(spot)}`;
  return `${Math.round((xp * hourMillis) / shownActionDuration(spot))} xp / 1 ${translateText("hour")}`;
}

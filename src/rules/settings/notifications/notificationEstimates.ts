import { isEffectConsumable } from "../../../catalogue/itemKinds";
import { itemForId } from "../../../catalogue/itemLookup";
import { masteryPotions, skillPotionItems } from "../../../content/items/gearSets";
import { hasteTea, powpowTea } from "../../../content/items/ids";
import type { ItemId } from "../../../content/items/types";
import type { SkillId } from "../../../content/progression/types";
import type { RecipeDefinition } from "../../../content/recipes/types";
import type { Station } from "../../../content/skills/types";
import {
  actionEvent,
  activeSpot,
  type GatheringPlace,
  isCombatLocation,
  isGatheringPlace,
  isStation,
} from "../../../player/activity/activeSpot";
import { maxCraftableCount } from "../../../player/activity/craftableCount";
import { chosenRecipe, runningRecipe } from "../../../player/activity/runningRecipe";
import { countItemInInventory } from "../../../player/bags/bags";
import { effectiveEffectDuration } from "../../../player/effects/effects";
import { activePotions, isEffectRunning } from "../../../player/effects/runningEffects";
import { getRecipeOutputs } from "../../../player/knowledge/recipeAmounts";
import { recipeUnlockLevel } from "../../../player/knowledge/recipeUnlockLevel";
import { spotWorkLevel } from "../../../player/knowledge/requiredLevels";
import { learnedSkillLevel } from "../../../player/levels/levels";
import { nextEventOf } from "../../../state/eventQueue";
import { simulationAwareNowMillis } from "../../../state/gameClock";
import { getHowManyLeftToMakeX, getRetakesPotion } from "../../../state/values";
import { effectRemainingMillis } from "../../descriptions/effectRemainingMillis";
import { actionDuration } from "../../skills/actionDuration";
import { remainingDailyQuota } from "../../skills/dailyQuotas";
import { firewoodMillis } from "../../skills/fires";
import { hasRoomForWork } from "../../skills/roomForWork";
import { recipeXp, xpPerAction } from "../../skills/xpRates";

const quickeningTeas = [powpowTea, hasteTea];

/** What the station makes, or would make. */
export function recipeAtWork(station: Station) {
  return runningRecipe(station) ?? chosenRecipe(station);
}

/** How long the potion works on, with those that will be taken after it. */
function potionRemainingMillis(potion: ItemId) {
  const name = itemForId(potion)?.name ?? "";
  const others = getRetakesPotion(name) ? countItemInInventory(potion) : 0;
  return Math.max(0, effectRemainingMillis(potion)) + others * effectiveEffectDuration(potion);
}

function effectValue(potion: ItemId) {
  const item = itemForId(potion);
  return isEffectConsumable(item) ? item.effect.value : 0;
}

/** How long the work takes if it would take `estimate` with all potions that run now, and some run out before. */
export function adjustForExpiringPotions(estimate: number, potions = activePotions()) {
  if (estimate <= 0) return 0;
  let millis = estimate;
  for (const potion of activePotions().filter((one) => potions.includes(one))) {
    const share = potionRemainingMillis(potion) / estimate;
    if (share >= 1) continue;
    const slowedBy = (factor: number) => Math.ceil(millis * share + millis * (1 - share) * factor);
    if (masteryPotions.includes(potion)) millis = slowedBy(2);
    if (effectValue(potion) > 0) millis = slowedBy(1 / (1 - effectValue(potion)));
  }
  return millis;
}

/** The estimate, or the time left of a potion without which the player couldn't work there at all. */
export function boostPotionLimitMillis(spot: GatheringPlace | Station, estimate: number) {
  const level = isGatheringPlace(spot) ? spotWorkLevel(spot) : recipeUnlockLevel(recipeAtWork(spot));
  if (learnedSkillLevel(spot.skill) >= level) return estimate;
  const potion = skillPotionItems.find((item) => isEffectRunning(item) && boosts(item, spot.skill));
  return potion === undefined ? estimate : potionRemainingMillis(potion);
}

function boosts(potion: ItemId, skill: SkillId) {
  const item = itemForId(potion);
  return isEffectConsumable(item) && item.effect.skillLevelBoosts.some(([boosted]) => boosted === skill);
}

function isTownEvent(recipe: RecipeDefinition) {
  return itemForId(getRecipeOutputs(recipe)[0]?.[0])?.kind === "communityEvent";
}

/** What is left of a town event that is under way: it takes as long as when it began, whatever potions run out. */
function runningEventMillisLeft(station: Station) {
  const action = activeSpot()?.id === station.id ? nextEventOf(actionEvent) : undefined;
  return action && isTownEvent(recipeAtWork(station))
    ? action.dueMillis - simulationAwareNowMillis()
    : undefined;
}

/** How long the order, the inputs and the firewood last. */
export function productionTimeLeftMillis(station: Station) {
  const eventMillis = runningEventMillisLeft(station);
  if (eventMillis !== undefined) return eventMillis;
  const recipe = recipeAtWork(station);
  const duration = actionDuration(station);
  const ordered = getHowManyLeftToMakeX() > 0 ? getHowManyLeftToMakeX() : Number.POSITIVE_INFINITY;
  const count = Math.min(
    maxCraftableCount(recipe),
    isTownEvent(recipe) ? 1 : Number.POSITIVE_INFINITY,
    ordered,
  );
  return Math.min(count * duration, station.hasFire ? firewoodMillis(station) : Number.POSITIVE_INFINITY);
}

/** How long the work can go on; without end where nothing is used up. */
export function workTimeLeftMillis(spot: GatheringPlace | Station) {
  if (isStation(spot)) return productionTimeLeftMillis(spot);
  return (remainingDailyQuota(spot.id) ?? Number.POSITIVE_INFINITY) * actionDuration(spot);
}

/** When the running work ends by itself; 0 when it doesn't, as while its product has no room. */
export function estimateActivityFinishMillis() {
  const spot = activeSpot();
  if (!spot || isCombatLocation(spot) || !hasRoomForWork(spot)) return 0;
  if (isGatheringPlace(spot))
    return remainingDailyQuota(spot.id) === undefined ? 0 : workTimeLeftMillis(spot);
  const millis =
    runningEventMillisLeft(spot) ?? adjustForExpiringPotions(productionTimeLeftMillis(spot), quickeningTeas);
  return Math.min(boostPotionLimitMillis(spot, millis), millis);
}

/** Never 0, so that it can be divided by. */
function expectedXpPerAction(spot: GatheringPlace | Station, isMentoring: boolean) {
  const options = { isMentoring };
  const xp = isStation(spot) ? recipeXp(recipeAtWork(spot), options) : xpPerAction(spot, options);
  return xp + 0.0001;
}

/** When the work at the spot has brought so much XP; nothing when it ends before, or a potion that it needs does. */
export function millisUntilXp(spot: GatheringPlace | Station, missingXp: number, isMentoring = false) {
  const actions = Math.ceil(missingXp / expectedXpPerAction(spot, isMentoring));
  const atFullSpeed = actions * actionDuration(spot);
  if (atFullSpeed <= 0 || workTimeLeftMillis(spot) < atFullSpeed || !hasRoomForWork(spot)) return undefined;
  const millis = adjustForExpiringPotions(atFullSpeed);
  return boostPotionLimitMillis(spot, millis) < millis ? undefined : millis;
}

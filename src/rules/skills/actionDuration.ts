/*
 * Works out how long one action at a gathering place or station takes. A base time comes first,
 * from the resources or the recipe's product less the skill's time reduction. It is then
 * multiplied by the general effect factor, the place's own factor and the player's teas, potions,
 * perks and legacy points, and held between fixed limits. Factors of 1 mean no change, and smaller
 * ones make the action quicker. The player's part is worked out under the state conditions, while
 * the tide is asked for anew with each call.
 */
import { isEffectConsumable } from "../../catalogue/itemKinds";
import { itemForId } from "../../catalogue/itemLookup";
import { helmSlot } from "../../content/inventory/ids";
import { skillPotionItems } from "../../content/items/gearSets";
import {
  alchemistsMask,
  bottledFire,
  fishingTrophy,
  groundingSalve,
  hasteTea,
  menteeDahlia,
  powpowTea,
} from "../../content/items/ids";
import type { ItemId } from "../../content/items/types";
import {
  echoPerkHarvestHaste,
  fishingSkill,
  legacySteamboats,
  teachingAceAngler,
  woodcuttingSkill,
} from "../../content/progression/ids";
import type { SkillId } from "../../content/progression/types";
import type { RecipeDefinition } from "../../content/recipes/types";
import {
  craftCornerStation,
  forestForgeStation,
  townOrchardSpot,
  townWeirSpot,
} from "../../content/skills/ids";
import type { Station } from "../../content/skills/types";
import { type GatheringPlace, isGatheringPlace } from "../../player/activity/activeSpot";
import { isExpeditionsEchoOpen } from "../../player/activity/echoPreparation";
import { chosenRecipe, runningRecipe } from "../../player/activity/runningRecipe";
import { playerOwnsItem } from "../../player/bags/ownership";
import { actionDurationFactor } from "../../player/effects/effects";
import { activePotions, isEffectRunning } from "../../player/effects/runningEffects";
import { slotHoldsItem } from "../../player/gear/equipmentSlots";
import { effectiveSecondsPerAction, woodcuttingResourceSeconds } from "../../player/knowledge/itemValues";
import { getRecipeOutputs } from "../../player/knowledge/recipeAmounts";
import { hasAllStars } from "../../player/levels/menteeStars";
import { getUpgradeCurrentValue, perkLevel } from "../../player/levels/perks";
import { whileConditionsHoldFor } from "../../state/conditions";
import { getSkillLegacyPoints } from "../../state/values";
import { currentTideState } from "../tides/tides";
import { actionTimeReduction } from "./actionTimeReduction";
import { isGrunionCollectionDue } from "./grunions";
import { followsTide, unlockedSpotResources } from "./spotResources";

/**
 * Both limits are in milliseconds: half a second and 365 days.
 */
const shortestAction = 500;
const longestAction = 365 * 24 * 60 * 60 * 1000;
/** How long a try takes where the player can't gather anything yet. */
const vainAction = 3000;
/**
 * Stands in for items and recipes for which no time is known.
 */
const usualSeconds = 60;

function secondsOf(skill: SkillId, item: ItemId) {
  const seconds =
    skill === woodcuttingSkill ? woodcuttingResourceSeconds(item) : effectiveSecondsPerAction(item);
  return seconds ?? usualSeconds;
}

/**
 * The reduction is a fraction: 8 seconds with 0.25 give 6,000 milliseconds.
 */
function reducedMillis(seconds: number, reduction: number) {
  return Math.floor(seconds * 1000 * (1 - reduction));
}

/**
 * Kept per place while the conditions hold, so nothing that changes with single actions may feed
 * it.
 */
const gatheringTimeReduction = whileConditionsHoldFor((spot: GatheringPlace) =>
  actionTimeReduction(spot.skill, spot),
);

/** What one try takes on average over all that the player can gather there. */
function averageTry(spot: GatheringPlace) {
  const items = "resource" in spot ? [spot.resource] : unlockedSpotResources(spot);
  // Guards the division below against an empty list; the time given here is not reduced.
  if (items.length === 0) return vainAction;
  // Each resource weighs the same: 10 and 20 seconds average 15.
  const seconds = items.reduce((sum, item) => sum + secondsOf(spot.skill, item), 0) / items.length;
  return reducedMillis(seconds, gatheringTimeReduction(spot));
}

function gatheringDuration(spot: GatheringPlace) {
  const millis = averageTry(spot);
  // Owning the trophy is enough, it need not be worn. The result is rounded down a second time.
  return spot.skill === fishingSkill && playerOwnsItem(fishingTrophy) ? Math.floor(millis * 0.9) : millis;
}

/** The consumable that makes a station's work easier while its effect runs. */
const stationHelpers: { readonly [station: number]: ItemId } = {
  [forestForgeStation]: bottledFire,
  [craftCornerStation]: groundingSalve,
};

export function stationBaseDuration(station: Station, recipe: RecipeDefinition) {
  // Only the first output sets the time, even if the recipe makes several things.
  const product = getRecipeOutputs(recipe)[0]?.[0];
  const seconds = (product === undefined ? undefined : effectiveSecondsPerAction(product)) ?? usualSeconds;
  let factor = 1 - actionTimeReduction(station.skill, station, recipe);
  const helper = stationHelpers[station.id];
  if (helper !== undefined && isEffectRunning(helper)) {
    // The helper saves a quarter, or half with the mask on. A 20-second product with a reduction
    // of 0.1 then takes 20,000 * 0.9 * 0.5 = 9,000 milliseconds.
    factor *= 1 - 0.25 * (slotHoldsItem(helmSlot, alchemistsMask) ? 2 : 1);
  }
  return Math.floor(seconds * 1000 * factor);
}

function baseActionDuration(spot: GatheringPlace | Station) {
  if (isGatheringPlace(spot)) return gatheringDuration(spot);
  // An idle station is timed by the recipe chosen for it.
  return stationBaseDuration(spot, runningRecipe(spot) ?? chosenRecipe(spot));
}

/** Work at the Town Weir is faster, and so is gathering in Pechugh Bay at low water. */
function placeFactor(spot: GatheringPlace | Station) {
  // Returning here keeps the tide from ever adding to the weir's own factor.
  if (spot.id === townWeirSpot) return 0.4;
  if (!followsTide(spot) || isGrunionCollectionDue()) return 1;
  // A fall of 0.3 gives 0.7. The bounds keep the tide from slowing the work and from saving more
  // than nine tenths.
  return Math.min(1, Math.max(0.1, 1 - currentTideState().fallen));
}

function effectOf(item: ItemId) {
  const consumable = itemForId(item);
  return isEffectConsumable(consumable) ? consumable.effect : undefined;
}

/**
 * The effect's value is the share saved, so 0.1 gives 0.9; a tea that isn't running gives 1.
 */
function teaFactor(tea: ItemId) {
  return isEffectRunning(tea) ? 1 - (effectOf(tea)?.value ?? 0) : 1;
}

/** With all stars, Dahlia makes each running potion of the skill save 3 % more. */
function dahliaFactors(skill: SkillId) {
  if (!hasAllStars(menteeDahlia)) return [];
  // Each matching potion adds its own factor, so two of them give 0.97 * 0.97 = 0.9409.
  return skillPotionItems
    .filter((potion) => isEffectRunning(potion))
    .filter((potion) => effectOf(potion)?.skillLevelBoosts.some(([boosted]) => boosted === skill))
    .map(() => 0.97);
}

/**
 * Every multiplier becomes a separate factor: two savings of 0.1 leave 0.81 of the time, not 0.8.
 */
function potionFactors(skill: SkillId) {
  return activePotions()
    .flatMap((potion) => effectOf(potion)?.skillMultipliers ?? [])
    .filter(([multiplied]) => multiplied === skill)
    .map(([, value]) => 1 - value);
}

function fishingFactors(skill: SkillId) {
  if (skill !== fishingSkill) return [];
  return [
    perkLevel(teachingAceAngler) > 0 ? 1 - getUpgradeCurrentValue(teachingAceAngler) : 1,
    perkLevel(legacySteamboats) > 0 ? 0.7 : 1,
  ];
}

/**
 * Needs an open echo run and at least one level of the perk, and leaves out the two town places.
 */
function echoFactor(spot: GatheringPlace | Station) {
  const isTownPlace = spot.id === townWeirSpot || spot.id === townOrchardSpot;
  if (isTownPlace || !isExpeditionsEchoOpen() || perkLevel(echoPerkHarvestHaste) === 0) return 1;
  return 1 - getUpgradeCurrentValue(echoPerkHarvestHaste);
}

/** What makes the player quicker there, but for the place itself. */
const playerFactors = whileConditionsHoldFor((spot: GatheringPlace | Station) => ({
  teas: teaFactor(powpowTea) * teaFactor(hasteTea),
  others: [
    ...dahliaFactors(spot.skill),
    ...potionFactors(spot.skill),
    ...fishingFactors(spot.skill),
    1 - 0.1 * getSkillLegacyPoints(spot.skill),
    echoFactor(spot),
  ],
}));

/**
 * How long one action takes, in whole milliseconds. Screens give the time of the recipe that they show as
 * `baseMillis`. The factors are taken one by one in this order: some times lie a hair off a whole number.
 */
export function actionDuration(spot: GatheringPlace | Station, baseMillis = baseActionDuration(spot)) {
  const { teas, others } = playerFactors(spot);
  const factor = others.reduce((product, next) => product * next, teas * placeFactor(spot));
  // A base of 6,000 with teas at 0.9, a place at 0.4 and all else at 1 gives 2,160.
  const millis = Math.trunc(baseMillis * actionDurationFactor() * factor);
  // Limits come last, so however many factors pile up, no action drops below half a second.
  return Math.min(longestAction, Math.max(shortestAction, millis));
}

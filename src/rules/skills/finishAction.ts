import { isLanternItem } from "../../catalogue/itemMatches";
import { recipeProduct } from "../../catalogue/recipeLookup";
import { shieldSlot, spiceSlot } from "../../content/inventory/ids";
import { cookedBluegill, oil, royalLantern } from "../../content/items/ids";
import type { ItemAmount } from "../../content/items/types";
import {
  teachingCutOnce,
  teachingMeasureTwice,
  teachingOverflowingVials,
} from "../../content/progression/ids";
import type { RecipeDefinition } from "../../content/recipes/types";
import {
  alchemyAnnexStation,
  buildingBlockStation,
  cooksCampStation,
  craftCornerStation,
  forestForgeStation,
  sandelieStraitSpot,
} from "../../content/skills/ids";
import type { Station } from "../../content/skills/types";
import { questCook10Bluegill, questTheLostExpedition } from "../../content/town/quests/ids";
import { type GatheringPlace, isGatheringPlace } from "../../player/activity/activeSpot";
import { runningRecipe } from "../../player/activity/runningRecipe";
import { countItemInInventory, removeOneFromBags, removeStackFromBags } from "../../player/bags/bags";
import { rollProcChance } from "../../player/fight/rolls";
import { slotHoldsItem } from "../../player/gear/equipmentSlots";
import { isQuestCompleted, isQuestViewed } from "../../player/knowledge/questProgress";
import { getRecipeInputs } from "../../player/knowledge/recipeAmounts";
import { getUpgradeCurrentValue } from "../../player/levels/perks";
import { whileConditionsHold } from "../../state/conditions";
import { happens, happensOnceIn } from "../../state/engineChance";
import {
  getEquippedItemId,
  getHasFoundExpeditionsEnd,
  getHowManyLeftToMakeX,
  getNumBluegillCooked,
  getOverflowingVialsPotionCount,
  setEquippedItemId,
  setHasFoundExpeditionsEnd,
  setHowManyLeftToMakeX,
  setNumBluegillCooked,
  setOverflowingVialsPotionCount,
} from "../../state/values";
import { runningOffering, withExtras } from "./actionExtras";
import { actionGains } from "./actionGains";
import { countDailyUse } from "./dailyQuotas";
import { tellOfLastOil } from "./missingSupplies";
import { rollForPet } from "./petSearch";
import { hasRoomForWork } from "./roomForWork";
import { currentSpotResources } from "./spotResources";
import { storeGains } from "./storeGains";

const carriesLantern = whileConditionsHold(() => isLanternItem(getEquippedItemId(shieldSlot)));

function burnLanternOil(recipe: RecipeDefinition | undefined) {
  if (!carriesLantern() || (slotHoldsItem(shieldSlot, royalLantern) && happens(0.2))) return;
  const isLast = removeOneFromBags(oil) && countItemInInventory(oil) === 0;
  // Whoever brews oil with none left burns each drop at once: that lantern has been out before.
  if (isLast && (!recipe || recipeProduct(recipe) !== oil)) tellOfLastOil();
}

/** Once the player has read of the lost expedition, fishing in Sandelie Strait can find Expedition's End. */
function lookForExpeditionsEnd(spot: GatheringPlace | Station) {
  const canFind =
    spot.id === sandelieStraitSpot && isQuestViewed(questTheLostExpedition) && !getHasFoundExpeditionsEnd();
  if (canFind && happensOnceIn(100)) setHasFoundExpeditionsEnd(true);
}

function countBluegill(stored: readonly ItemAmount[]) {
  if (!stored.some(([item]) => item === cookedBluegill) || isQuestCompleted(questCook10Bluegill)) return;
  setNumBluegillCooked(getNumBluegillCooked() + 1);
}

/** Puts what the action has yielded into the bags, and returns what had room. */
function storeOutputs(spot: GatheringPlace | Station, outputs: readonly ItemAmount[], awardsXp: boolean) {
  // A by-product that finds room must not pay for ingredients whose product is lost.
  if (!isGatheringPlace(spot) && !hasRoomForWork(spot)) return [];
  const stored = storeGains(spot, outputs, { awardsXp, isOffering: runningOffering(spot) !== undefined });
  countBluegill(stored);
  return stored;
}

/** With Overflowing Vials, each so many-th potion keeps its inputs, from the first one on. */
function isOverflowingVialsTurn() {
  const interval = getUpgradeCurrentValue(teachingOverflowingVials);
  const made = getOverflowingVialsPotionCount();
  setOverflowingVialsPotionCount(made + 1);
  return interval >= 1 && made % interval === 0;
}

function keepsInputs(station: GatheringPlace | Station) {
  if (station.id === alchemyAnnexStation) return isOverflowingVialsTurn();
  if (station.id === buildingBlockStation) return rollProcChance(teachingCutOnce);
  const canMeasure = station.id === craftCornerStation || station.id === forestForgeStation;
  return canMeasure && rollProcChance(teachingMeasureTwice);
}

/** Each meal takes one of the spice that is worn; without any left the place for spices is empty. */
function consumeEquippedSpice() {
  const spice = getEquippedItemId(spiceSlot);
  if (spice !== undefined && !removeOneFromBags(spice)) setEquippedItemId(spiceSlot, undefined);
}

function consumeRecipeInputs(recipe: RecipeDefinition) {
  for (const input of getRecipeInputs(recipe)) removeStackFromBags(input);
}

function countOrderDown() {
  const left = getHowManyLeftToMakeX();
  if (left > 0) setHowManyLeftToMakeX(left - 1);
}

/** Whether the place's own fish or fruit, which comes first, is lost for want of room. */
function hasLostCatch(
  spot: GatheringPlace | Station,
  [caught]: readonly ItemAmount[],
  [firstStored]: readonly ItemAmount[],
) {
  if (!caught || caught[0] === firstStored?.[0] || !isGatheringPlace(spot)) return false;
  return currentSpotResources(spot).includes(caught[0]);
}

/** What the action has cost. */
function useSupplies(spot: GatheringPlace | Station, recipe: RecipeDefinition | undefined) {
  countDailyUse(spot.id);
  burnLanternOil(recipe);
  if (!recipe) return;
  countOrderDown();
  if (spot.id === cooksCampStation) consumeEquippedSpice();
  if (!keepsInputs(spot)) consumeRecipeInputs(recipe);
}

/**
 * Brings one action to its end: rolls what it yields, puts that into the bags with its XP, and takes what it
 * costs. While what the work is there for has no room it costs nothing: a station then makes nothing, and at a
 * place of gathering only what comes along is kept. Returns the gains for which the bags had room.
 */
export function finishAction(
  spot: GatheringPlace | Station,
  { awardsXp = true } = {},
): readonly ItemAmount[] {
  const recipe = isGatheringPlace(spot) ? undefined : runningRecipe(spot);
  // Asked first: what comes along may take the last place.
  const hadRoom = hasRoomForWork(spot);
  const rolled = actionGains(spot);
  const pet = rollForPet(spot, rolled);
  const outputs = withExtras(spot, rolled);
  lookForExpeditionsEnd(spot);
  const stored = storeOutputs(spot, outputs, awardsXp);
  if (hadRoom && stored.length > 0 && !hasLostCatch(spot, outputs, stored)) useSupplies(spot, recipe);
  return pet === undefined ? stored : [...stored, [pet, 1]];
}

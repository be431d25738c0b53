import { itemForId } from "../../../catalogue/itemLookup";
import { nameOfItem } from "../../../catalogue/itemNames";
import { recipeProduct } from "../../../catalogue/recipeLookup";
import { cod, geoduck, oolichan, workOrder } from "../../../content/items/ids";
import {
  forageItems,
  logItemsSet,
  oreItems,
  rawFishItems,
  shellfishItems,
} from "../../../content/items/itemSets";
import type { ItemAmount, ItemId } from "../../../content/items/types";
import {
  fishingSkill,
  gatheringSkill,
  miningSkill,
  woodcuttingSkill,
} from "../../../content/progression/ids";
import type { SkillId } from "../../../content/progression/types";
import type { RecipeDefinition } from "../../../content/recipes/types";
import { townOrchardSpot } from "../../../content/skills/ids";
import { gatheringSpots } from "../../../content/skills/spots";
import { infrastructureWeir } from "../../../content/town/ids";
import { allMentees } from "../../../content/town/mentoring/mentees";
import { dayMillis, hourMillis, minuteMillis } from "../../../device/clock";
import { maxCraftableCount } from "../../../player/activity/craftableCount";
import { waitsForEcho } from "../../../player/activity/echoPreparation";
import { recipeWithoutInputs } from "../../../player/activity/runningRecipe";
import { countItemInInventory, inventoryFullText, removeStackFromBags } from "../../../player/bags/bags";
import { showItems } from "../../../player/knowledge/itemAmounts";
import { getRecipeInputs, getRecipeOutputs } from "../../../player/knowledge/recipeAmounts";
import { menteeStarLevel, mostMenteeStars } from "../../../player/levels/menteeStars";
import { isSkillUnlocked } from "../../../player/levels/skills";
import { showMessage } from "../../../state/notices";
import { openCard } from "../../../state/pages/pages";
import { tones } from "../../../text/colours";
import { formatCompactNumber } from "../../../text/formatNumbers";
import { translateText } from "../../../text/translate";
import { activeInfrastructureTier } from "../infrastructure";
import { isOakLibraryBuilt } from "../townBuildings";
import { mostWorkOrders, remainingWorkOrderMillis, saveMenteeWorkOrder, workOrderMillis } from "./workOrders";

/** Mentees with all stars are so much faster than the player. */
const fullSpeed = 1.5;
/** What a missing star costs of that. */
const shareOfStar = 0.15;

/** How often a mentee with so many stars makes the recipe within so many orders, as far as the bags pay for it. */
export function workOrderRuns(orders: number, recipe: RecipeDefinition, stars: number) {
  const seconds = itemForId(recipeProduct(recipe))?.secondsPerAction ?? 1;
  const most = (fullSpeed * orders * workOrderMillis) / 1000 / seconds;
  const runs = most - shareOfStar * most * (mostMenteeStars - stars);
  // What is a whole number but for the last digit of the arithmetic stays one.
  return Math.max(0, Math.min(Math.floor(runs + 1e-6), maxCraftableCount(recipe)));
}

/** What a mentee would deliver of the recipe's product. */
export function workOrderYield(orders: number, recipe: RecipeDefinition, menteeId: ItemId) {
  const runs = workOrderRuns(orders, recipe, menteeStarLevel(menteeId));
  return runs * (getRecipeOutputs(recipe)[0]?.[1] ?? 1);
}

export function workOrdersHeld() {
  return countItemInInventory(workOrder);
}

/** How many orders more work can take; beyond that, they are spent or bring nothing more. */
export function canRaiseWorkOrders(orders: number, recipe: RecipeDefinition, menteeId: ItemId) {
  const gainsBy = (count: number) => workOrderYield(count, recipe, menteeId);
  return orders < Math.min(workOrdersHeld(), mostWorkOrders) && gainsBy(orders) !== gainsBy(orders + 1);
}

type AmountStep = "fewest" | "less" | "more" | "most";

/** The number of orders after a tap on one of the four buttons. */
export function steppedWorkOrders(
  step: AmountStep,
  orders: number,
  recipe: RecipeDefinition,
  menteeId: ItemId,
) {
  if (step === "fewest") return 1;
  if (step === "less") return Math.max(1, Math.min(orders - 1, workOrdersHeld()));
  let count = orders;
  do {
    if (!canRaiseWorkOrders(count, recipe, menteeId)) return count;
    count += 1;
  } while (step === "most");
  return count;
}

export function openWorkOrders() {
  if (!waitsForEcho()) openCard("DelegateWorkScreen");
}

/** Tells why a mentee can't take an order; false when they can. */
export function refuseBusyMentee(menteeId: ItemId) {
  const left = remainingWorkOrderMillis(menteeId);
  if (left === undefined) return false;
  showMessage(left > 0 ? translateText("{} is already working", nameOfItem(menteeId)) : inventoryFullText());
  return true;
}

/** Hands over the orders and all that the work takes. Returns whether the mentee has begun. */
export function startWorkOrder(orders: number, recipe: RecipeDefinition, menteeId: ItemId) {
  if (waitsForEcho() || refuseBusyMentee(menteeId)) return false;
  const runs = workOrderRuns(orders, recipe, menteeStarLevel(menteeId));
  const [product, each] = getRecipeOutputs(recipe)[0] ?? [];
  if (runs < 1 || product === undefined || each === undefined || orders > workOrdersHeld()) {
    showMessage(translateText("not enough resources"));
    return false;
  }
  const used = getRecipeInputs(recipe).map(([item, count]): ItemAmount => [item, count * runs]);
  const spent: readonly ItemAmount[] = [[workOrder, orders], ...used];
  for (const stack of spent) removeStackFromBags(stack);
  saveMenteeWorkOrder(menteeId, product, runs * each, orders);
  for (const [place, [item, count]] of spent.entries()) {
    showItems(-count, item, { colour: tones.bad, afterMillis: place * 1000 });
  }
  return true;
}

/** The mentees whose skills the player knows, each with one of their own. */
export function menteesForWork() {
  return allMentees.filter(({ skill }) => isSkillUnlocked(skill));
}

const resourcesOfSkills: { readonly [skill: SkillId]: readonly ItemId[] } = {
  [woodcuttingSkill]: logItemsSet,
  [miningSkill]: oreItems,
  [fishingSkill]: rawFishItems,
  [gatheringSkill]: forageItems,
};

function isGatheredToOrder(item: ItemId) {
  if (item === cod || item === geoduck) return false;
  if (shellfishItems.includes(item)) return isOakLibraryBuilt();
  return item !== oolichan || activeInfrastructureTier(infrastructureWeir) !== undefined;
}

/** What mentees of a skill of gathering can be sent for; the orchard is the player's own. */
export function resourcesToOrder(skill: SkillId): readonly RecipeDefinition[] {
  const orchard = gatheringSpots.find(({ id }) => id === townOrchardSpot)?.resources ?? [];
  return (resourcesOfSkills[skill] ?? [])
    .filter((item) => isGatheredToOrder(item) && !orchard.includes(item))
    .map(recipeWithoutInputs);
}

/** How long so many orders take: "40m", "1.3h". */
export function workOrderDurationText(orders: number) {
  const millis = orders * workOrderMillis;
  if (millis < hourMillis) return translateText("{}m", millis / minuteMillis);
  if (millis < dayMillis) return translateText("{}h", formatCompactNumber(millis / hourMillis));
  return translateText("{}d", formatCompactNumber(millis / dayMillis));
}

/** The same in words, for screen readers. */
export function workOrderDurationWords(orders: number) {
  const millis = orders * workOrderMillis;
  const [unit, word] =
    millis < hourMillis
      ? [minuteMillis, "minutes"]
      : millis < dayMillis
        ? [hourMillis, "hours"]
        : [dayMillis, "days"];
  return `${formatCompactNumber(millis / unit)} ${translateText(word, millis / unit)}`;
}

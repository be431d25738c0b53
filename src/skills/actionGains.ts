import { pickWeightedRandom } from "../combat/pickWeightedRandom";
import type { WeightedDrop } from "../combat/types";
import { randomBelow } from "../device/chance";
import { pickRandomSetMember } from "../device/pickRandomSetMember";
import { removeOneFromBags } from "../inventory/bags";
import { pickaxeSlot, spiceSlot } from "../inventory/data/ids";
import { slotHoldsItem } from "../inventory/equipmentSlots";
import { playerOwnsItem } from "../inventory/ownership";
import { luckyHatFactor, rareFindMultiplier } from "../inventory/rareFindMultiplier";
import {
  amber,
  ancientCoin,
  cedarLogs,
  fireOpal,
  geoduck,
  hemlockLogs,
  hiddenCache,
  ironBar,
  ironBody,
  ironBoots,
  ironGloves,
  ironHelm,
  ironSword,
  jade,
  jeweledPickaxe,
  kuroshiosBoots,
  luckyClover,
  massiveLog,
  menteeDario,
  normalShell,
  obsidian,
  pineKnot,
  potionOfChoice,
  rareShell,
  redFirLogs,
  seaweed,
  sunkenChest,
  sunstone,
  turquoise,
  workOrder,
} from "../items/data/ids";
import { shellfishItems } from "../items/data/itemSets";
import { isEffectRunning } from "../items/runningEffects";
import type { ItemAmount } from "../items/types";
import {
  communitySkill,
  fishingSkill,
  miningSkill,
  petBella,
  petOtto,
  teachingShellHound,
  teachingShinyObjects,
  woodcuttingSkill,
} from "../progression/data/ids";
import { effectiveSkillLevel } from "../progression/effectiveSkillLevel";
import { getUpgradeCurrentValue } from "../progression/perks";
import { isPetUnlocked } from "../progression/pets";
import { isSkillUnlocked } from "../progression/skills";
import { getRecipeOutputs } from "../recipes/recipeAmounts";
import { recipeUnlockLevel } from "../recipes/recipeUnlockLevel";
import { whileConditionsHold, whileConditionsHoldFor } from "../state/conditions";
import { engineChance } from "../state/engineChance";
import { getEquippedItemId, getPotionOfChoiceResourceId, setEquippedItemId } from "../state/values";
import { infrastructureDock } from "../town/data/ids";
import { activeInfrastructureTier } from "../town/infrastructure";
import { menteeStarLevel, mostMenteeStars } from "../town/menteeStars";
import { type GatheringPlace, isGatheringPlace } from "./activeSpot";
import {
  cooksCampStation,
  pechughBayFishingSpot,
  pechughBayGatheringSpot,
  sandelieStraitSpot,
} from "./data/ids";
import { resourceUnlockLevel, spotRequiredLevel } from "./requiredLevels";
import { runningRecipe } from "./runningRecipe";
import { unlockedSpotResources } from "./spotResources";
import type { Station } from "./types";

const rareFinds = whileConditionsHold(rareFindMultiplier);
const luckyHat = whileConditionsHold(luckyHatFactor);
/** What a place's rare finds are multiplied by; better places give more of them. */
const findFactor = whileConditionsHoldFor((spot: GatheringPlace) => spotRequiredLevel(spot) * rareFinds());
const candidates = whileConditionsHoldFor(unlockedSpotResources);

function happens(probability: number) {
  return engineChance() < probability;
}

/** The item alone when the roll succeeds, else nothing. */
function find(item: number, probability: number): number[] {
  return happens(probability) ? [item] : [];
}

function findCoin(spot: GatheringPlace) {
  return find(ancientCoin, 0.000005 * findFactor(spot) * luckyHat());
}

/** One of what the player is able to gather, or what the Potion of Choice is set to. */
function pickResource(resources: readonly number[]) {
  const picked = pickRandomSetMember(resources, engineChance);
  const wanted = getPotionOfChoiceResourceId();
  return isEffectRunning(potionOfChoice) && resources.includes(wanted) ? wanted : picked;
}

/** The chance that a try at the fish ends with seaweed. */
export function fishingJunkChance(fish: number) {
  const above = effectiveSkillLevel(fishingSkill) - resourceUnlockLevel(fish);
  return above < 1 ? 0.25 : Math.max(0.05, 0.25 - 0.01 * above);
}

const wreckage: readonly number[] = [ironBar, ironHelm, ironBody, ironBoots, ironGloves, ironSword];

/** What the sea has left in Pechugh Bay. */
function findWreckage() {
  if (!happens(0.005)) return [];
  const bootsAreNear = !playerOwnsItem(kuroshiosBoots);
  if (bootsAreNear && randomBelow(Math.trunc(50 / rareFinds()), engineChance) === 0) return [kuroshiosBoots];
  return [pickRandomSetMember(wreckage, engineChance)];
}

function findShell(spot: GatheringPlace) {
  const roll = engineChance();
  if (roll >= 0.08 + getUpgradeCurrentValue(teachingShellHound)) return roll < 0.125 ? [seaweed] : [];
  const ottoDives = spot.id === pechughBayFishingSpot || spot.id === sandelieStraitSpot;
  const isShellfish = ottoDives && isPetUnlocked(petOtto) && happens(0.75);
  const shell = isShellfish ? pickRandomSetMember(shellfishItems, engineChance) : normalShell;
  return [happens(0.08 * rareFinds()) ? rareShell : shell];
}

function fishingGains(spot: GatheringPlace, fish: readonly number[]) {
  const missRoll = engineChance();
  const caught = pickResource(fish);
  return [
    missRoll < fishingJunkChance(caught) ? seaweed : caught,
    ...(spot.id === pechughBayFishingSpot ? findWreckage() : []),
    ...find(sunkenChest, 0.00004 * findFactor(spot)),
    ...findCoin(spot),
    ...findShell(spot),
  ];
}

function foragingGains(spot: GatheringPlace, resources: readonly number[]) {
  return [
    pickResource(resources),
    ...find(hiddenCache, 0.00001 * findFactor(spot)),
    ...findCoin(spot),
    ...find(luckyClover, 0.000075 * findFactor(spot) * (isPetUnlocked(petBella) ? 1.1 : 1)),
    ...(spot.id === pechughBayGatheringSpot ? find(geoduck, 0.004 * rareFinds()) : []),
  ];
}

const gems: readonly WeightedDrop<number>[] = [
  [turquoise, 12],
  [sunstone, 8],
  [obsidian, 5],
  [fireOpal, 2],
  [jade, 1],
];
/** Dario at his best knows amber when he sees it. */
const gemsWithAmber: readonly WeightedDrop<number>[] = [
  [turquoise, 7],
  [sunstone, 6],
  [amber, 7],
  [obsidian, 5],
  [fireOpal, 2],
  [jade, 1],
];

function miningGains(spot: GatheringPlace, ores: readonly number[]) {
  const gemChance = getUpgradeCurrentValue(teachingShinyObjects) + rareFinds() / 400;
  const isGem = happens(slotHoldsItem(pickaxeSlot, jeweledPickaxe) ? 2 * gemChance : gemChance);
  const knowsAmber = menteeStarLevel(menteeDario) >= mostMenteeStars;
  const found = isGem ? [pickWeightedRandom(knowsAmber ? gemsWithAmber : gems, engineChance)] : ores;
  return [...found, ...findCoin(spot)];
}

const resinousLogs: readonly number[] = [hemlockLogs, redFirLogs, cedarLogs];

function woodcuttingGains(spot: GatheringPlace, logs: readonly number[]) {
  const dockFactor = 1 + (activeInfrastructureTier(infrastructureDock)?.secondaryValue ?? 0);
  return [
    ...logs,
    ...find(massiveLog, 0.000025 * findFactor(spot) * dockFactor),
    ...(logs.some((log) => resinousLogs.includes(log)) ? find(pineKnot, 0.0004 * findFactor(spot)) : []),
    ...find(hiddenCache, 0.00001 * findFactor(spot)),
    ...findCoin(spot),
  ];
}

function gatheringGains(spot: GatheringPlace) {
  if (spot.skill === woodcuttingSkill && "resource" in spot) return woodcuttingGains(spot, [spot.resource]);
  if (spot.skill === miningSkill && "resource" in spot) return miningGains(spot, [spot.resource]);
  const resources = candidates(spot);
  if (resources.length === 0) return [];
  return spot.skill === fishingSkill ? fishingGains(spot, resources) : foragingGains(spot, resources);
}

/** Each meal takes one of the spice that is worn; without any left the place for spices is empty. */
function consumeEquippedSpice() {
  const spice = getEquippedItemId(spiceSlot);
  if (spice !== undefined && !removeOneFromBags(spice)) setEquippedItemId(spiceSlot, undefined);
}

function stationGains(station: Station): readonly ItemAmount[] {
  if (station.id === cooksCampStation) consumeEquippedSpice();
  const recipe = runningRecipe(station);
  if (!recipe) return [];
  const outputs = getRecipeOutputs(recipe);
  const findsOrder = isSkillUnlocked(communitySkill) && happens(0.000016 * recipeUnlockLevel(recipe));
  return findsOrder ? [...outputs, [workOrder, 1]] : outputs;
}

/** What one action yields before all that pets, teachings and worn gear add. */
export function actionGains(spot: GatheringPlace | Station): readonly ItemAmount[] {
  if (!isGatheringPlace(spot)) return stationGains(spot);
  return gatheringGains(spot).map((item) => [item, 1]);
}

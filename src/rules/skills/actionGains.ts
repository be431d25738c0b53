/*
 * Rolls what a single action brings in before extras are applied. Stations yield the running
 * recipe's outputs and now and then a work order. Gathering places first settle the main gain,
 * which may be an ore, a gem, a fish or seaweed, and then roll rare finds and, for fishers, a
 * shell on top. Chances that depend only on the player's state are kept while the conditions hold;
 * the rolls themselves are made anew for each action. Some chances are exported, so they have to
 * agree with the rolls made here.
 */
import type { WeightedDrop } from "../../content/combat/types";
import { pickaxeSlot } from "../../content/inventory/ids";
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
} from "../../content/items/ids";
import { shellfishItems } from "../../content/items/itemSets";
import type { ItemAmount, ItemId } from "../../content/items/types";
import {
  communitySkill,
  fishingSkill,
  gatheringSkill,
  miningSkill,
  petBella,
  petOtto,
  teachingShellHound,
  teachingShinyObjects,
  woodcuttingSkill,
} from "../../content/progression/ids";
import { pechughBayFishingSpot, pechughBayGatheringSpot, sandelieStraitSpot } from "../../content/skills/ids";
import type { Station } from "../../content/skills/types";
import { infrastructureDock } from "../../content/town/ids";
import { pickRandomSetMember, pickWeightedRandom } from "../../device/chance";
import { type GatheringPlace, isGatheringPlace } from "../../player/activity/activeSpot";
import { runningRecipe } from "../../player/activity/runningRecipe";
import { playerOwnsItem } from "../../player/bags/ownership";
import { isEffectRunning } from "../../player/effects/runningEffects";
import { slotHoldsItem } from "../../player/gear/equipmentSlots";
import { luckyHatFactor, rareFindMultiplier } from "../../player/gear/rareFindMultiplier";
import { getRecipeOutputs } from "../../player/knowledge/recipeAmounts";
import { recipeUnlockLevel } from "../../player/knowledge/recipeUnlockLevel";
import { resourceUnlockLevel, spotRequiredLevel } from "../../player/knowledge/requiredLevels";
import { effectiveSkillLevel } from "../../player/levels/effectiveSkillLevel";
import { hasAllStars } from "../../player/levels/menteeStars";
import { getUpgradeCurrentValue } from "../../player/levels/perks";
import { isPetUnlocked } from "../../player/levels/pets";
import { isSkillUnlocked } from "../../player/levels/skills";
import { whileConditionsHold, whileConditionsHoldFor } from "../../state/conditions";
import { engineChance, happens, happensOnceIn } from "../../state/engineChance";
import { getPotionOfChoiceResourceId } from "../../state/values";
import { activeInfrastructureTier } from "../town/infrastructure";
import { unlockedSpotResources } from "./spotResources";

/** What can come along with an action, and how likely it is. */
type Find = readonly [item: ItemId, probability: number];

const oneOf = (item: ItemId): ItemAmount => [item, 1];

const resinousLogs: readonly ItemId[] = [hemlockLogs, redFirLogs, cedarLogs];

/**
 * These are chances per level of the place, before the rare find multiplier. An entry may be 0,
 * because rareFindsOf drops those.
 */
function findsOfSkill(spot: GatheringPlace): readonly Find[] {
  switch (spot.skill) {
    case woodcuttingSkill: {
      // Without an active dock tier the factor is 1; a secondary value of 0.5 would make it 1.5.
      const dockFactor = 1 + (activeInfrastructureTier(infrastructureDock)?.secondaryValue ?? 0);
      const isResinous = "resource" in spot && resinousLogs.includes(spot.resource);
      return [
        [massiveLog, 0.000025 * dockFactor],
        [pineKnot, isResinous ? 0.0004 : 0],
        [hiddenCache, 0.00001],
      ];
    }
    case fishingSkill:
      return [[sunkenChest, 0.00004]];
    case gatheringSkill:
      return [
        [hiddenCache, 0.00001],
        [luckyClover, 0.000075 * (isPetUnlocked(petBella) ? 1.1 : 1)],
      ];
    default:
      return [];
  }
}

/** The rare finds of a place; the higher its level, the more of them. */
const rareFindsOf = whileConditionsHoldFor((spot: GatheringPlace): readonly Find[] => {
  // At level 40 with a multiplier of 1.5 the factor is 60, so a chance of 0.00001 becomes 0.0006.
  const factor = spotRequiredLevel(spot) * rareFindMultiplier();
  // The coin is added for every skill, so miners can find it although findsOfSkill gives them
  // nothing.
  const finds: readonly Find[] = [...findsOfSkill(spot), [ancientCoin, 0.000005 * luckyHatFactor()]];
  // Geoducks are kept apart because their chance grows with the multiplier but not with the level
  // of the place.
  const geoducks: readonly Find[] =
    spot.id === pechughBayGatheringSpot ? [[geoduck, 0.004 * rareFindMultiplier()]] : [];
  return [...finds.map(([item, chance]): Find => [item, chance * factor]), ...geoducks].filter(
    ([, chance]) => chance > 0,
  );
});

/** What the Potion of Choice is set to, while it works. */
const wantedResource = whileConditionsHold(() =>
  isEffectRunning(potionOfChoice) ? getPotionOfChoiceResourceId() : undefined,
);

/** Those of the resources that can come: all, unless a Potion of Choice has chosen one of them. */
export function soughtAmong(resources: readonly ItemId[]): readonly ItemId[] {
  const wanted = wantedResource();
  // A wanted resource that doesn't occur here changes nothing, and the full list stays.
  return wanted !== undefined && resources.includes(wanted) ? [wanted] : resources;
}

/**
 * Expects at least one resource; mainGains returns early when there are none.
 */
function pickResource(resources: readonly ItemId[]) {
  return pickRandomSetMember(soughtAmong(resources), engineChance);
}

/** The chance that a try at the fish ends with seaweed. */
export const fishingJunkChance = whileConditionsHoldFor((fish: ItemId) => {
  const above = effectiveSkillLevel(fishingSkill) - resourceUnlockLevel(fish);
  // Up to the fish's own level the chance is 0.25. Ten levels above it is 0.15, and from twenty
  // levels on it stays at 0.05.
  return above < 1 ? 0.25 : Math.max(0.05, 0.25 - 0.01 * above);
});

const wreckage: readonly ItemId[] = [ironBar, ironHelm, ironBody, ironBoots, ironGloves, ironSword];

/** What the sea has left in Pechugh Bay. */
function findWreckage() {
  const bootsAreNear = !playerOwnsItem(kuroshiosBoots);
  // A multiplier of 1.5 makes this one in 33. Once the boots are owned, the roll is skipped and
  // only iron things come.
  if (bootsAreNear && happensOnceIn(Math.trunc(50 / rareFindMultiplier()))) return kuroshiosBoots;
  return pickRandomSetMember(wreckage, engineChance);
}

const shellChance = whileConditionsHold(() => 0.08 + getUpgradeCurrentValue(teachingShellHound));

/** In the sea, the pet Otto finds something to eat in most shells. */
const shellfishShare = whileConditionsHoldFor((spot: GatheringPlace) => {
  const isSea = spot.id === pechughBayFishingSpot || spot.id === sandelieStraitSpot;
  return isSea && isPetUnlocked(petOtto) ? 0.75 : 0;
});

/**
 * The cap matters to shellfishChance, which takes this share from 1 and would otherwise go
 * negative.
 */
const rareShellShare = () => Math.min(1, 0.08 * rareFindMultiplier());

/** The chance that a fisher's try brings shellfish besides. */
export function shellfishChance(spot: GatheringPlace) {
  // Mirrors the rolls in findShell and must change with them. With 0.08 for a shell, 0.75 for
  // shellfish and 0.08 for a rare shell it is 0.08 * 0.75 * 0.92 = 0.0552.
  return shellChance() * shellfishShare(spot) * (1 - rareShellShare());
}

function findShell(spot: GatheringPlace) {
  const roll = engineChance();
  // One roll decides both: with a shell chance of 0.08, rolls below it bring a shell and those
  // from 0.08 up to 0.125 bring seaweed. A shell chance of 0.125 or more leaves no room for
  // seaweed.
  if (roll >= shellChance()) return roll < 0.125 ? seaweed : undefined;
  const share = shellfishShare(spot);
  const isShellfish = share > 0 && happens(share);
  const shell = isShellfish ? pickRandomSetMember(shellfishItems, engineChance) : normalShell;
  // Rolled last, so a rare shell also takes the place of shellfish.
  return happens(rareShellShare()) ? rareShell : shell;
}

function fishingGains(spot: GatheringPlace, resources: readonly ItemId[]) {
  const missRoll = engineChance();
  const caught = pickResource(resources);
  // The fish is picked first because the chance of a miss depends on its level. Seaweed replaces
  // the fish, while wreckage comes in addition.
  const gains = [oneOf(missRoll < fishingJunkChance(caught) ? seaweed : caught)];
  if (spot.id === pechughBayFishingSpot && happens(0.005)) gains.push(oneOf(findWreckage()));
  return gains;
}

/**
 * The weights add up to 28, so turquoise comes in 12 of 28 finds and jade in one.
 */
export const gems: readonly WeightedDrop<ItemId>[] = [
  [turquoise, 12],
  [sunstone, 8],
  [obsidian, 5],
  [fireOpal, 2],
  [jade, 1],
];
/**
 * The sum is 28 here too: amber's 7 come from turquoise, which gives up 5, and sunstone, which
 * gives up 2. The other gems keep their odds.
 */
export const gemsWithAmber: readonly WeightedDrop<ItemId>[] = [
  [turquoise, 7],
  [sunstone, 6],
  [amber, 7],
  [obsidian, 5],
  [fireOpal, 2],
  [jade, 1],
];

/** The chance that a miner finds a gem in place of the ore. */
export const gemChance = whileConditionsHold(() => {
  // A multiplier of 1 adds 0.0025. With 0.01 from the teaching that makes 0.0125, and the jeweled
  // pickaxe doubles the whole to 0.025.
  const chance = getUpgradeCurrentValue(teachingShinyObjects) + rareFindMultiplier() / 400;
  return slotHoldsItem(pickaxeSlot, jeweledPickaxe) ? 2 * chance : chance;
});

/** With all stars, Dario finds amber among the gems. */
export function knowsAmber() {
  return hasAllStars(menteeDario);
}

export function gemsToFind() {
  return knowsAmber() ? gemsWithAmber : gems;
}

function mineOre(ore: ItemId) {
  return happens(gemChance()) ? pickWeightedRandom(gemsToFind(), engineChance) : ore;
}

function mainGains(spot: GatheringPlace): ItemAmount[] {
  // A place with a fixed resource yields it without asking what is unlocked, and only miners can
  // get something else instead.
  if ("resource" in spot) return [oneOf(spot.skill === miningSkill ? mineOre(spot.resource) : spot.resource)];
  const resources = unlockedSpotResources(spot);
  if (resources.length === 0) return [];
  return spot.skill === fishingSkill ? fishingGains(spot, resources) : [oneOf(pickResource(resources))];
}

function gatheringGains(spot: GatheringPlace) {
  const gains = mainGains(spot);
  // Where nothing can be gathered yet, there are no rare finds or shells either.
  if (gains.length === 0) return [];
  // Each find has its own roll, so one action can bring several.
  for (const [item, probability] of rareFindsOf(spot)) if (happens(probability)) gains.push(oneOf(item));
  const shell = spot.skill === fishingSkill ? findShell(spot) : undefined;
  if (shell !== undefined) gains.push(oneOf(shell));
  return gains;
}

function stationGains(station: Station): readonly ItemAmount[] {
  const recipe = runningRecipe(station);
  if (!recipe) return [];
  const outputs = getRecipeOutputs(recipe);
  // The chance grows with the recipe's unlock level: level 50 gives 0.0008.
  const findsOrder = isSkillUnlocked(communitySkill) && happens(0.000016 * recipeUnlockLevel(recipe));
  // Builds a new list for the order and leaves the recipe's outputs as they are.
  return findsOrder ? [...outputs, [workOrder, 1]] : outputs;
}

/** What one action yields before all that pets, teachings and worn gear add. */
export function actionGains(spot: GatheringPlace | Station): readonly ItemAmount[] {
  if (!isGatheringPlace(spot)) return stationGains(spot);
  return gatheringGains(spot);
}

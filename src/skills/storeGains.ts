import { rollProcChance } from "../combat/rolls";
import { randomBelow } from "../device/chance";
import { addItemStackToInventory } from "../inventory/bags";
import { isItemEquipped } from "../inventory/equipmentSlots";
import { deadSeaSword, dipNet, shellseekersRing } from "../items/data/ids";
import { rawFishItems } from "../items/data/itemSets";
import { applyPotionDose } from "../items/effects";
import { itemForId } from "../items/itemLookup";
import type { ItemAmount } from "../items/types";
import {
  fishingSkill,
  legacyBuildingCodes,
  legacyHydraulicMining,
  miningSkill,
  smithingSkill,
  teachingAfterglow,
  teachingLuckyStrikes,
  woodcuttingSkill,
} from "../progression/data/ids";
import { isPerkComplete, perkLevel } from "../progression/perks";
import { cookingRecipes } from "../recipes/data/cooking";
import { hasFirstOutput } from "../recipes/recipeLookup";
import { engineChance } from "../state/engineChance";
import { simulationAwareNowMillis } from "../state/store";
import { getEquippedFood, setEventLastCompletedMillis } from "../state/values";
import { type GatheringPlace, isCommunityPlaySelected } from "./activeSpot";
import { pechughBayGatheringSpot, toketieFallsSpot, townWeirSpot } from "./data/ids";
import { grantItemXp } from "./grantItemXp";
import type { Station } from "./types";

type Place = GatheringPlace | Station;

/** Whether the player is about to run out of what this fish becomes. */
function becomesWornFood(fish: number) {
  const food = getEquippedFood();
  if (food === undefined || !rawFishItems.includes(fish)) return false;
  return cookingRecipes.find(hasFirstOutput(food))?.inputs[0]?.[0] === fish;
}

/** Each rule that holds adds the same stack once more. */
const copyRules: readonly ((spot: Place, item: number) => boolean)[] = [
  ({ skill }) =>
    (skill === woodcuttingSkill || skill === miningSkill) &&
    rollProcChance(teachingLuckyStrikes, engineChance),
  ({ skill }) => skill === miningSkill && perkLevel(legacyHydraulicMining) > 0,
  () => perkLevel(legacyBuildingCodes) > 0 && isCommunityPlaySelected(),
  ({ id }) => id === pechughBayGatheringSpot && isItemEquipped(shellseekersRing) && engineChance() < 0.05,
  ({ skill }, item) => skill === fishingSkill && isItemEquipped(deadSeaSword) && becomesWornFood(item),
  ({ id }) =>
    (id === toketieFallsSpot || id === townWeirSpot) &&
    isItemEquipped(dipNet) &&
    randomBelow(10, engineChance) === 0,
];

/** The town's event has taken place; with the teaching, its glow stays with the player for a while. */
function celebrate(itemId: number) {
  const item = itemForId(itemId);
  if (item?.kind !== "communityEvent") return;
  const nowMillis = simulationAwareNowMillis();
  setEventLastCompletedMillis(itemId, nowMillis);
  if (isPerkComplete(teachingAfterglow)) applyPotionDose(item.afterglowItem, nowMillis);
}

export interface StoringOptions {
  readonly awardsXp: boolean;
  /** An offering pays the XP of one core of each kind, however many there are. */
  readonly isOffering: boolean;
}

/** Puts an action's outputs into the bags, each with its XP, and returns what had room. */
export function storeGains(spot: Place, outputs: readonly ItemAmount[], options: StoringOptions) {
  const stored: ItemAmount[] = [];
  let { awardsXp } = options;
  for (const stack of outputs) {
    const [item, count] = stack;
    // Whoever fishes up a piece of iron learns nothing by it, nor by what comes with it.
    if (spot.skill === fishingSkill && itemForId(item)?.skill === smithingSkill) awardsXp = false;
    celebrate(item);
    if (!addItemStackToInventory(stack)) continue;
    stored.push(stack);
    if (awardsXp) for (let unit = 0; unit < (options.isOffering ? 1 : count); unit += 1) grantItemXp(item);
    const copies = copyRules.filter((rule) => rule(spot, item)).length;
    for (let copy = 0; copy < copies; copy += 1) if (addItemStackToInventory(stack)) stored.push(stack);
  }
  return stored;
}

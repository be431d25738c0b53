import { itemForId } from "../../catalogue/itemLookup";
import { hasFirstOutput } from "../../catalogue/recipeLookup";
import { deadSeaSword, dipNet, shellseekersRing } from "../../content/items/ids";
import { rawFishItems } from "../../content/items/itemSets";
import type { ItemAmount, ItemId } from "../../content/items/types";
import {
  communitySkill,
  fishingSkill,
  legacyBuildingCodes,
  legacyHydraulicMining,
  miningSkill,
  smithingSkill,
  teachingAfterglow,
  teachingLuckyStrikes,
  woodcuttingSkill,
} from "../../content/progression/ids";
import { cookingRecipes } from "../../content/recipes/cooking";
import { pechughBayGatheringSpot, toketieFallsSpot, townWeirSpot } from "../../content/skills/ids";
import type { Station } from "../../content/skills/types";
import { type GatheringPlace, isCommunityPlaySelected } from "../../player/activity/activeSpot";
import { storeGain } from "../../player/activity/lostGains";
import { addItemStackToInventory } from "../../player/bags/bags";
import { applyPotionDose } from "../../player/effects/effects";
import { rollProcChance } from "../../player/fight/rolls";
import { isItemEquipped } from "../../player/gear/equipmentSlots";
import { getUpgradeCurrentValue, isPerkComplete, perkLevel } from "../../player/levels/perks";
import { whileConditionsHoldFor } from "../../state/conditions";
import { happens, happensOnceIn } from "../../state/engineChance";
import { simulationAwareNowMillis } from "../../state/gameClock";
import { getEquippedFood, setEventLastCompletedMillis } from "../../state/values";
import { grantItemXp } from "./grantItemXp";

type Place = GatheringPlace | Station;

/** Whether the food that the player eats in fights is cooked of this fish. */
function becomesWornFood(fish: ItemId) {
  const food = getEquippedFood();
  if (food === undefined || !rawFishItems.includes(fish)) return false;
  return cookingRecipes.find(hasFirstOutput(food))?.inputs[0]?.[0] === fish;
}

/** A rule by which an action yields its item once more. */
interface CopyRule {
  /** Asked within `whileConditionsHoldFor`: what changes with single actions belongs in `happens`. */
  readonly canHappen: (spot: Place) => boolean;
  readonly happens: (item: ItemId) => boolean;
}

const copyRules: readonly CopyRule[] = [
  {
    canHappen: ({ skill }) =>
      (skill === woodcuttingSkill || skill === miningSkill) &&
      getUpgradeCurrentValue(teachingLuckyStrikes) > 0,
    happens: () => rollProcChance(teachingLuckyStrikes),
  },
  {
    canHappen: ({ skill }) => skill === miningSkill && perkLevel(legacyHydraulicMining) > 0,
    happens: () => true,
  },
  {
    canHappen: () => perkLevel(legacyBuildingCodes) > 0 && isCommunityPlaySelected(),
    happens: () => true,
  },
  {
    canHappen: ({ id }) => id === pechughBayGatheringSpot && isItemEquipped(shellseekersRing),
    happens: () => happens(0.05),
  },
  {
    canHappen: ({ skill }) => skill === fishingSkill && isItemEquipped(deadSeaSword),
    happens: becomesWornFood,
  },
  {
    canHappen: ({ id }) => (id === toketieFallsSpot || id === townWeirSpot) && isItemEquipped(dipNet),
    happens: () => happensOnceIn(10),
  },
];

const possibleCopies = whileConditionsHoldFor((spot: Place) =>
  copyRules.filter(({ canHappen }) => canHappen(spot)),
);

/** Notes when the town has held its event; with the teaching Afterglow, the event's effect begins. */
function celebrate(itemId: ItemId) {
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
    if (spot.skill === communitySkill) celebrate(item);
    if (!storeGain(stack)) continue;
    stored.push(stack);
    if (awardsXp) grantItemXp(item, options.isOffering ? 1 : count);
    for (const { happens } of possibleCopies(spot)) {
      if (happens(item) && addItemStackToInventory(stack)) stored.push(stack);
    }
  }
  return stored;
}

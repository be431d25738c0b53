import {
  amberRingRecipeItem,
  ancientCombatPotionRecipeItem,
  axemansRing,
  cookedCamasBulbRecipeItem,
  desertSandals,
  etherealElixirRecipeItem,
  lunarElixirRecipeItem,
  minersCap,
  potionOfProvenanceRecipeItem,
  primevalTokenRecipeItem,
  reflectingPotionRecipeItem,
  soulboundSalveRecipeItem,
  toweringTopHat,
} from "../../items/ids";
import type { ItemId } from "../../items/types";

/** What a completed quest gives once more to a player who no longer has it. */
export const reclaimableQuestRewards: readonly ItemId[] = [
  cookedCamasBulbRecipeItem,
  toweringTopHat,
  axemansRing,
  reflectingPotionRecipeItem,
  minersCap,
  potionOfProvenanceRecipeItem,
  desertSandals,
  etherealElixirRecipeItem,
  soulboundSalveRecipeItem,
  lunarElixirRecipeItem,
  amberRingRecipeItem,
  primevalTokenRecipeItem,
  ancientCombatPotionRecipeItem,
];

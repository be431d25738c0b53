/*
 * Gives the royal chest's six possible rewards as bare item identifiers, with no counts or
 * chances.
 */
import { ceremonialSword, fishingTrophy, gigaGlove, prospectorsPerceptionRecipeItem, royalLantern, royalTiara } from "./ids";
import type { ItemId } from "./types";

export const royalChestRewards: readonly ItemId[] = [
  ceremonialSword,
  prospectorsPerceptionRecipeItem,
  royalTiara,
  gigaGlove,
  royalLantern,
  fishingTrophy,
];

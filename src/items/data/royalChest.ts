/*
 * Lists the ids of six different rewards, with no counts or chances attached.
 */
import type { ItemId } from "../types";
import { ceremonialSword, fishingTrophy, gigaGlove, prospectorsPerceptionRecipeItem, royalLantern, royalTiara } from "./ids";

export const royalChestRewards: readonly ItemId[] = [
  ceremonialSword,
  prospectorsPerceptionRecipeItem,
  royalTiara,
  gigaGlove,
  royalLantern,
  fishingTrophy,
];

import { ceremonialSword, fishingTrophy, gigaGlove, prospectorsPerceptionRecipeItem, royalLantern, royalTiara } from "./ids";

export const royalChestRewards: readonly number[] = [
  ceremonialSword,
  prospectorsPerceptionRecipeItem,
  royalTiara,
  gigaGlove,
  royalLantern,
  fishingTrophy,
];

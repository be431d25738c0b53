import { royalChestRewards } from "../../content/items/royalChest";
import type { ItemId } from "../../content/items/types";
import { playerOwnsItem } from "../../player/bags/ownership";
import { isPageKnown } from "../recipes/recipePages";

/** The rewards of a Royal Chest that the player doesn't have yet. */
export function royalChestCandidates(): readonly ItemId[] {
  return royalChestRewards.filter((reward) => !playerOwnsItem(reward) && !isPageKnown(reward));
}

/** What the next chest may hold. Whoever has everything may get any of it again. */
export function royalChestPool(): readonly ItemId[] {
  const candidates = royalChestCandidates();
  return candidates.length > 0 ? candidates : royalChestRewards;
}

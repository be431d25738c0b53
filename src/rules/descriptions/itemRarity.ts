import { cedarRope } from "../../content/items/ids";
import type { ItemId } from "../../content/items/types";
import { resourceUnlockLevel } from "../../player/knowledge/requiredLevels";
import { translateText } from "../../text/translate";

/** How far into the game an item stands, in a word. */
export function rarityName(itemId: ItemId) {
  const level = itemId === cedarRope ? 50 : resourceUnlockLevel(itemId);
  if (level >= 85) return translateText("legendary");
  if (level >= 70) return translateText("epic");
  if (level >= 50) return translateText("rare");
  return translateText(level >= 30 ? "uncommon" : "common");
}

export function rarityText(itemId: ItemId) {
  return translateText("Rarity: {}", rarityName(itemId));
}

import { itemForId } from "../../catalogue/itemLookup";
import { goldBar } from "../../content/items/ids";
import type { ItemId } from "../../content/items/types";
import { legacyGoldRush } from "../../content/progression/ids";
import { isPerkComplete } from "../levels/perks";

/** What an item is worth to traders and as an offering. */
export function resourceWorth(item: ItemId) {
  const worth = itemForId(item)?.worth ?? 0;
  return item === goldBar && isPerkComplete(legacyGoldRush) ? 10 * worth : worth;
}

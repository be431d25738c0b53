import { goldBar } from "../../items/data/ids";
import type { ItemId } from "../../items/types";
import { legacyGoldRush } from "../../progression/data/ids";
import { itemForId } from "../../records/itemLookup";
import { isPerkComplete } from "../levels/perks";

/** What an item is worth to traders and as an offering. */
export function resourceWorth(item: ItemId) {
  const worth = itemForId(item)?.worth ?? 0;
  return item === goldBar && isPerkComplete(legacyGoldRush) ? 10 * worth : worth;
}

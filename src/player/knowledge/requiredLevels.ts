import { goldOre } from "../../items/data/ids";
import type { ItemId } from "../../items/types";
import { legacyGoldRush } from "../../progression/data/ids";
import { goldBarAndArmorItems } from "../../progression/data/legacies";
import { itemForId } from "../../records/itemLookup";
import { baseItemId } from "../../records/itemMatches";
import { goldSpot } from "../../skills/data/ids";
import type { MultiResourceSpot, SingleResourceSpot } from "../../skills/types";
import { getUpgradeCurrentValue, isPerkComplete } from "../levels/perks";

/** The skill level that gathering or making the item takes. */
export function resourceUnlockLevel(itemId: ItemId) {
  const base = baseItemId(itemId);
  const isGold = base === goldOre || goldBarAndArmorItems.includes(base);
  if (isGold && isPerkComplete(legacyGoldRush)) return 1;
  return itemForId(itemId)?.level ?? 1;
}

/** The skill level that a place of gathering asks for. */
export function spotRequiredLevel(spot: SingleResourceSpot | MultiResourceSpot) {
  if (spot.id === goldSpot && getUpgradeCurrentValue(legacyGoldRush) > 0) return 1;
  return "resource" in spot ? resourceUnlockLevel(spot.resource) : (spot.unlockLevel ?? 1);
}

/** The skill level that work there takes: at the Town Weir, which asks for none itself, that of the easiest fish. */
export function spotWorkLevel(spot: SingleResourceSpot | MultiResourceSpot) {
  const required = spotRequiredLevel(spot);
  return "resource" in spot
    ? required
    : Math.max(required, Math.min(...spot.resources.map(resourceUnlockLevel)));
}

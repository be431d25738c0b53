import { itemForId } from "../../catalogue/itemLookup";
import { baseItemId } from "../../catalogue/itemMatches";
import { goldOre } from "../../content/items/ids";
import type { ItemId } from "../../content/items/types";
import { legacyGoldRush } from "../../content/progression/ids";
import { goldBarAndArmorItems } from "../../content/progression/legacies";
import { goldSpot } from "../../content/skills/ids";
import type { MultiResourceSpot, SingleResourceSpot } from "../../content/skills/types";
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

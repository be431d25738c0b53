import { isEdible } from "../../catalogue/itemKinds";
import { itemForId } from "../../catalogue/itemLookup";
import { calmwaterElixir } from "../../content/items/ids";
import type { ItemId } from "../../content/items/types";
import { legacyCanning, legacyGoldRush, petHelio, petWillow } from "../../content/progression/ids";
import { goldBarAndArmorItems } from "../../content/progression/legacies";
import { isEffectRunning } from "../effects/runningEffects";
import { getUpgradeCurrentValue, isPerkComplete } from "../levels/perks";
import { isPetUnlocked } from "../levels/pets";

/** The XP of an item that is gathered or made. */
export function resourceXpValue(itemId: ItemId): number | undefined {
  const xp = itemForId(itemId)?.xpPerAction;
  return xp !== undefined && isEffectRunning(calmwaterElixir) ? Math.ceil(xp * 1.5) : xp;
}

/** How long gathering or making the item takes, before what speeds the player up. */
export function effectiveSecondsPerAction(itemId: ItemId): number | undefined {
  const item = itemForId(itemId);
  let seconds = item?.secondsPerAction;
  if (seconds === undefined) return undefined;
  const isQuickGold = goldBarAndArmorItems.includes(itemId) && isPerkComplete(legacyGoldRush);
  if (isQuickGold && seconds > 1) seconds -= 1;
  return item?.kind !== "communityEvent" && isEffectRunning(calmwaterElixir) ? seconds * 2 : seconds;
}

export function woodcuttingResourceSeconds(itemId: ItemId): number | undefined {
  const seconds = effectiveSecondsPerAction(itemId);
  return seconds !== undefined && isPetUnlocked(petWillow) ? seconds - 0.1 : seconds;
}

export function communityEventXp(itemId: ItemId): number | undefined {
  const xp = itemForId(itemId)?.xpPerAction;
  return xp !== undefined && isPetUnlocked(petHelio) ? Math.ceil(xp * 1.2) : xp;
}

/** The XP of an item or an event, as the player is told and given it. */
export function currentItemXp(itemId: ItemId): number | undefined {
  return itemForId(itemId)?.kind === "communityEvent" ? communityEventXp(itemId) : resourceXpValue(itemId);
}

/** The health that eating one gives; 0 for what can't be eaten. */
export function foodHealAmount(itemId: ItemId) {
  const item = itemForId(itemId);
  if (!isEdible(item)) return 0;
  return getUpgradeCurrentValue(legacyCanning) > 0 ? 2 * item.healAmount : item.healAmount;
}

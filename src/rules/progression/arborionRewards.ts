import type { ArborionRewardTier } from "../../content/progression/types";
import { isExpeditionsEchoOpen } from "../../player/activity/echoPreparation";
import { hasRoomForStacks } from "../../player/bags/bagRoom";
import { addOneItemToInventory, inventoryFullText } from "../../player/bags/bags";
import { playerOwnsItem } from "../../player/bags/ownership";
import { showItems } from "../../player/knowledge/itemAmounts";
import { showMessage } from "../../state/notices";
import { openItemCard } from "../../state/pages/openItemCard";
import {
  getBestArborionTime,
  getHasReceivedFirstArborionReward,
  setHasReceivedFirstArborionReward,
} from "../../state/values";

export function isArborionTierReached({ limitSeconds }: ArborionRewardTier) {
  return getBestArborionTime() <= limitSeconds * 1000;
}

/** Logs and cores get used up, so of those it is noted; a single piece is given again when it is lost. */
export function isArborionRewardReceived({ items }: ArborionRewardTier) {
  return items.length > 1 ? getHasReceivedFirstArborionReward() : playerOwnsItem(items[0]);
}

export function isArborionRewardClaimable(tier: ArborionRewardTier) {
  return isArborionTierReached(tier) && !isArborionRewardReceived(tier) && !isExpeditionsEchoOpen();
}

/** Gives the reward of a tier; where there is none to give, it tells about the reward. */
export function claimArborionReward(tier: ArborionRewardTier) {
  const { items } = tier;
  if (!isArborionRewardClaimable(tier)) {
    openItemCard(items[0]);
    return;
  }
  // What belongs together comes together; a single piece may also lie in a box.
  const fits = items.length === 1 || hasRoomForStacks(items.map((item) => [item, 1]));
  const given = fits ? items.filter(addOneItemToInventory) : [];
  if (given.length === 0) {
    showMessage(inventoryFullText());
    return;
  }
  for (const [index, id] of given.entries()) {
    showItems(1, id, { afterMillis: index * 1000 });
  }
  if (items.length > 1) setHasReceivedFirstArborionReward(true);
}

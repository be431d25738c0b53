import type { ItemId } from "../../content/items/types";
import { getRecentItemIds, setRecentItemIds } from "../../state/values";
import { bagHolding } from "./bagContents";

const mostRecentItems = 30;

/** Oldest first. It changes with every gain, so it lives as an object; `getRecentItemIds` reads it. */
let recentItems: ItemId[] = [];

export function loadRecentItems() {
  recentItems = [...getRecentItemIds()];
}

function isUsedUp(itemId: ItemId) {
  return (bagHolding(itemId)?.stacks.get(itemId) ?? 0) === 0;
}

/** The latest gain; what has been used up makes room for it first, then the oldest. */
export function noteRecentItem(itemId: ItemId) {
  const place = recentItems.lastIndexOf(itemId);
  if (place >= 0 && place === recentItems.length - 1) return;
  if (place >= 0) recentItems.splice(place, 1);
  else if (recentItems.length >= mostRecentItems) {
    recentItems.splice(Math.max(0, recentItems.findIndex(isUsedUp)), 1);
  }
  recentItems.push(itemId);
  const items = recentItems;
  setRecentItemIds(() => [...items]);
}

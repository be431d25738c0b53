import { getRecentItemIds, setRecentItemIds } from "../state/values";

const mostRecentItems = 30;

/** Oldest first. It changes with every gain, so it lives as an object; `getRecentItemIds` reads it. */
let recentItems = new Set<number>();
let newestItem: number | undefined;

export function loadRecentItems() {
  recentItems = new Set(getRecentItemIds());
  newestItem = undefined;
}

export function noteRecentItem(itemId: number) {
  if (itemId === newestItem) return;
  newestItem = itemId;
  recentItems.delete(itemId);
  recentItems.add(itemId);
  for (const oldest of recentItems) {
    if (recentItems.size <= mostRecentItems) break;
    recentItems.delete(oldest);
  }
  const items = recentItems;
  setRecentItemIds(() => [...items]);
}

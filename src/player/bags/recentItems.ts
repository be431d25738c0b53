import { getRecentItemIds, setRecentItemIds } from "../../state/values";

const mostRecentItems = 30;

/** Oldest first. It changes with every gain, so it lives as an object; `getRecentItemIds` reads it. */
let recentItems: number[] = [];

export function loadRecentItems() {
  recentItems = [...getRecentItemIds()];
}

export function noteRecentItem(itemId: number) {
  const place = recentItems.lastIndexOf(itemId);
  if (place >= 0 && place === recentItems.length - 1) return;
  if (place >= 0) recentItems.splice(place, 1);
  else if (recentItems.length >= mostRecentItems) recentItems.shift();
  recentItems.push(itemId);
  const items = recentItems;
  setRecentItemIds(() => [...items]);
}

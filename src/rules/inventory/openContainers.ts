import { soundOpenChest } from "../../content/audio/soundEffects";
import type { ItemAmount, ItemId } from "../../content/items/types";
import { hasRoomForStacks, tellNoRoomForStacks } from "../../player/bags/bagRoom";
import { addItemStackToInventory, countItemInInventory, removeOneFromBags } from "../../player/bags/bags";
import { resourceUnlockLevel } from "../../player/knowledge/requiredLevels";
import { playSoundEffect } from "../../state/notices";
import { sessionOfGame } from "../../state/sessionValues";
import { rollContainerContents } from "./containerContents";
import { setLootSummary } from "./inventoryPage";

const mostAtOnce = 2000;

/** What was in things that the bags had no room for; the next try finds the same. */
const [getWaitingContents, setWaitingContents] = sessionOfGame<ReadonlyMap<number, readonly ItemAmount[]>>(
  new Map(),
);

/** What waits in an item, or what it turns out to hold. */
export function contentsWaitingIn(itemId: ItemId, roll: () => readonly ItemAmount[]) {
  return getWaitingContents().get(itemId) ?? roll();
}

export function leaveContents(itemId: ItemId, contents: readonly ItemAmount[]) {
  setWaitingContents(new Map([...getWaitingContents(), [itemId, contents]]));
}

/** Uses up one of the item and hands over its contents, for which there must be room. */
export function takeContents(itemId: ItemId, contents: readonly ItemAmount[]) {
  if (!removeOneFromBags(itemId)) return false;
  const waiting = getWaitingContents();
  if (waiting.has(itemId)) setWaitingContents(new Map([...waiting].filter(([id]) => id !== itemId)));
  for (const stack of contents) addItemStackToInventory(stack);
  return true;
}

function showLoot(container: ItemId, tally: ReadonlyMap<ItemId, number>) {
  const finds = [...tally].sort(([one], [other]) => resourceUnlockLevel(other) - resourceUnlockLevel(one));
  setLootSummary({ container, finds });
}

/** Opens so many containers, or as many as there are and as the bags have room for. */
export function openContainers(container: ItemId, count: number) {
  const tally = new Map<ItemId, number>();
  for (let left = Math.min(count, mostAtOnce); left > 0 && countItemInInventory(container) > 0; left -= 1) {
    const contents = contentsWaitingIn(container, () => rollContainerContents(container));
    if (!hasRoomForStacks(contents)) {
      leaveContents(container, contents);
      tellNoRoomForStacks();
      break;
    }
    takeContents(container, contents);
    for (const [item, found] of contents) tally.set(item, (tally.get(item) ?? 0) + found);
    if (left === 1) playSoundEffect(soundOpenChest, 1);
  }
  if (tally.size > 0) showLoot(container, tally);
}

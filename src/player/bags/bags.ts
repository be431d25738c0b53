import { itemForId } from "../../catalogue/itemLookup";
import { baseItemId, enchantmentIdOf, isEnchantedItemId, itemMatches } from "../../catalogue/itemMatches";
import { hasteTea, redFirLogs } from "../../content/items/ids";
import type { ItemAmount, ItemId } from "../../content/items/types";
import { whileConditionsHold } from "../../state/conditions";
import { getPlaceholderResourceIds } from "../../state/values";
import { translateText } from "../../text/translate";
import { type Bag, bagHolding, bagsInUse, itemsWithStack, loadBagContents, setStack } from "./bagContents";
import { boxAcceptsItem } from "./boxFilters";
import { loadRecentItems, noteRecentItem } from "./recentItems";

export function loadBags() {
  loadBagContents();
  loadRecentItems();
}

/** What the player reads when a gain doesn't fit. */
export function inventoryFullText() {
  return translateText("inventory is full");
}

export function isBagFull({ kind, stacks }: Bag) {
  return stacks.size >= kind.slots;
}

/** Whether the item may lie in the bag; room is another matter. */
export function bagAcceptsItem({ kind }: Bag, itemId: ItemId) {
  const item = itemForId(itemId);
  return item !== undefined && (kind.kind !== "box" || boxAcceptsItem(kind, item));
}

/**
 * Where a new kind of item goes: to a box that is made for it, else to the first place with room. Each mention
 * in `taken` is a place of that bag that something else will take.
 */
function bagWithRoomFor(itemId: ItemId, taken: readonly Bag[] = []) {
  const hasRoom = (bag: Bag) =>
    bag.stacks.size + taken.filter((other) => other === bag).length < bag.kind.slots;
  const candidates = bagsInUse().filter((bag) => hasRoom(bag) && bagAcceptsItem(bag, itemId));
  return candidates.find(({ kind }) => kind.kind === "box") ?? candidates[0];
}

/** Buildings and events are granted like items, but nobody carries them. */
function isKeptInBags(itemId: ItemId) {
  const kind = itemForId(itemId)?.kind;
  return kind !== "townBuilding" && kind !== "communityEvent";
}

/**
 * Every gain of the game comes in here; false when there is no room for it. Only whole things count: a save that had a
 * fraction of one would lose the whole stack.
 */
export function addItemStackToInventory([itemId, amount]: ItemAmount): boolean {
  const count = Math.floor(amount);
  if (!isKeptInBags(itemId)) return true;
  const bag = bagHolding(itemId) ?? bagWithRoomFor(itemId);
  if (!bag) return false;
  return count <= 0 || addStackToBag(bag, [itemId, count]);
}

export function addOneItemToInventory(itemId: ItemId) {
  return addItemStackToInventory([itemId, 1]);
}

/** What every game and run begins with. */
export function packStartItems() {
  addOneItemToInventory(redFirLogs);
  addOneItemToInventory(hasteTea);
}

export function hasInventoryRoomFor(itemId: ItemId) {
  return addItemStackToInventory([itemId, 0]);
}

/** Whether all of these find room when they come together, boxes included. */
export function hasInventoryRoomForAll(items: readonly ItemId[]) {
  const taken: Bag[] = [];
  return items.every((itemId) => {
    if (!isKeptInBags(itemId) || bagHolding(itemId)) return true;
    const bag = bagWithRoomFor(itemId, taken);
    if (bag) taken.push(bag);
    return bag !== undefined;
  });
}

/** A full bag still takes more of what it has. */
export function addStackToBag(bag: Bag, [itemId, count]: ItemAmount): boolean {
  const held = bag.stacks.get(itemId);
  if (held === undefined && isBagFull(bag)) return false;
  setStack(bag, itemId, (held ?? 0) + count);
  noteRecentItem(itemId);
  return true;
}

/** Takes what there is, up to the amount; false when there is none. Callers count first. */
export function removeStackFromBags(stack: ItemAmount): boolean {
  const bag = bagHolding(stack[0]);
  return bag !== undefined && removeFromBag(bag, stack);
}

export function removeOneFromBags(itemId: ItemId) {
  return removeStackFromBags([itemId, 1]);
}

/** What costs a part of one costs it whole. With `force` a bookmarked item leaves no empty stack behind. */
export function removeFromBag(bag: Bag, [itemId, amount]: ItemAmount, { force = false } = {}): boolean {
  const count = Math.ceil(amount);
  const held = bag.stacks.get(itemId);
  if (held === undefined) return false;
  if (count < held) setStack(bag, itemId, held - count);
  else if (force || !getPlaceholderResourceIds().includes(itemId)) setStack(bag, itemId, undefined);
  else if (held > 0) setStack(bag, itemId, 0);
  return held > 0;
}

/** The stacks of the bags in use, bag by bag. */
export function allInventoryStacks(): readonly ItemAmount[] {
  return bagsInUse().flatMap(({ stacks }) => [...stacks]);
}

/** How many of exactly this item the bags have. */
export function countItemInInventory(itemId: ItemId) {
  return bagHolding(itemId)?.stacks.get(itemId) ?? 0;
}

/** Usually few, which spares `bagsHoldItem` a look at every stack. */
const enchantedItemsInBags = whileConditionsHold(() => [...itemsWithStack()].filter(isEnchantedItemId));

/** Whether the bags have at least one, with `matchVariants` also as part of an enchanted piece. */
export function bagsHoldItem(itemId: ItemId, matchVariants = true): boolean {
  if (countItemInInventory(itemId) > 0) return true;
  if (!matchVariants) return false;
  const parts = isEnchantedItemId(itemId) ? [baseItemId(itemId), enchantmentIdOf(itemId) ?? itemId] : [];
  const variants = enchantedItemsInBags().filter((held) => itemMatches(itemId, held));
  return [...parts, ...variants].some((held) => countItemInInventory(held) > 0);
}

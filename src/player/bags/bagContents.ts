import { itemForId } from "../../catalogue/itemLookup";
import { bagSlots, echoStorageSlots } from "../../content/inventory/bagSlots";
import { hugeBag } from "../../content/items/ids";
import type {
  BagItem,
  InventoryBoxItem,
  ItemAmount,
  ItemDefinition,
  ItemId,
} from "../../content/items/types";
import { conditionsChanged } from "../../state/changes";
import { parseWholeNumber } from "../../state/valueFields";
import {
  getPlaceholderResourceIds,
  getStoredBagContents,
  getStoredBagItemId,
  setStoredBagContents,
  setStoredBagItemId,
} from "../../state/values";
import { activeBagSlots } from "./bagSlots";

/** A bag or box in its place, with what it holds. Bags change only through this file. */
export interface Bag {
  readonly slotId: number;
  readonly kind: BagItem | InventoryBoxItem;
  /** How many of each item, in the order in which the items came. A bookmarked item stays at 0. */
  readonly stacks: ReadonlyMap<ItemId, number>;
}

interface ChangingBag extends Bag {
  readonly stacks: Map<ItemId, number>;
  /** The stored stacks of items that only a newer version of the game knows: written back as they came. */
  readonly unknown: readonly string[];
  /** For `putValueWhenNeeded`, which does nothing more when it gets the same function again: each bag keeps its own. */
  readonly asStrings: () => readonly string[];
}

interface NewBag {
  readonly slotId: number;
  readonly kind: Bag["kind"];
  readonly stacks?: Iterable<ItemAmount>;
  readonly unknown?: readonly string[];
}

/** Bags that belong together. No item lies in two of them. */
interface Inventory {
  readonly bags: Map<number, ChangingBag>;
  readonly holders: Map<ItemId, ChangingBag>;
}

const stackSeparator = "``";
/** More than any bag holds; a longer line of a save could not be read. */
const mostUnknown = 1000;

function emptyInventory(): Inventory {
  return { bags: new Map(), holders: new Map() };
}

/** The bags live as objects: decoding their texts for every action would be slow. */
let ordinaryBags = emptyInventory();
/** An expedition's echo has one bag of its own and leaves the others as they are. */
let echoStorage = emptyInventory();

function inventoryInUse() {
  return activeBagSlots() === bagSlots ? ordinaryBags : echoStorage;
}

function inventoryOfSlot(slotId: number) {
  return slotId < 0 ? echoStorage : ordinaryBags;
}

/** The bags in use, in the order of their places. */
export function bagsInUse(): readonly Bag[] {
  return activeBagSlots()
    .map(({ id }) => bagInSlot(id))
    .filter((bag) => bag !== undefined);
}

/** The bag of a place; nothing where no place is chosen. */
export function bagInSlot(slotId: number | undefined): Bag | undefined {
  return slotId === undefined ? undefined : inventoryOfSlot(slotId).bags.get(slotId);
}

/** The bag that has a stack of exactly this item, be it one of none. */
export function bagHolding(itemId: ItemId): Bag | undefined {
  return inventoryInUse().holders.get(itemId);
}

/** Whether the player's own bags have the item, also while an echo run keeps them out of reach. */
export function ownBagsHoldItem(itemId: ItemId) {
  return (ordinaryBags.holders.get(itemId)?.stacks.get(itemId) ?? 0) > 0;
}

/** Every item with a stack in the bags in use. */
export function itemsWithStack(): Iterable<ItemId> {
  return inventoryInUse().holders.keys();
}

function newBag({ slotId, kind, stacks: contents = [], unknown: all = [] }: NewBag): ChangingBag {
  const stacks = new Map(contents);
  const unknown = all.slice(0, mostUnknown);
  return { slotId, kind, stacks, unknown, asStrings: () => [...[...stacks].map(stackText), ...unknown] };
}

function stackText(stack: ItemAmount) {
  return stack.join(stackSeparator);
}

function saveBagContents({ slotId, asStrings }: ChangingBag) {
  setStoredBagContents(slotId, asStrings);
}

/** Sets how many of an item a bag has; nothing takes the stack out. */
export function setStack({ slotId }: Bag, itemId: ItemId, count: number | undefined) {
  const { bags, holders } = inventoryOfSlot(slotId);
  const bag = bags.get(slotId);
  if (!bag) return;
  const hadSome = (bag.stacks.get(itemId) ?? 0) > 0;
  const stacksBefore = bag.stacks.size;
  if (count === undefined) {
    bag.stacks.delete(itemId);
    holders.delete(itemId);
  } else {
    bag.stacks.set(itemId, count);
    holders.set(itemId, bag);
  }
  // A bookmarked stack of none takes room too.
  if (hadSome !== (count ?? 0) > 0 || bag.stacks.size !== stacksBefore) conditionsChanged();
  saveBagContents(bag);
}

/** Puts a bag into a place, a new one or one for the contents that the place has, or takes out what is there. */
export function setBagInSlot(slotId: number, kind: Bag["kind"] | undefined, stacks?: Iterable<ItemAmount>) {
  const { bags } = inventoryOfSlot(slotId);
  const previous = bags.get(slotId);
  if (kind) {
    const unknown = previous ? stacks && previous.unknown : behindUnknownBag(slotId);
    placeBag(slotId, { slotId, kind, stacks, unknown });
    return;
  }
  placeBag(slotId, undefined);
  // An empty bag goes among the player's things, and with it what only looks like nothing.
  const [heir] = bags.values();
  if (!heir || !previous?.unknown.length) return;
  placeBag(heir.slotId, { ...heir, unknown: [...heir.unknown, ...previous.unknown] });
}

/** Takes in an item that only a newer version knows. It needs no room, and is there when that version is. */
export function keepUnknownItem(itemId: ItemId) {
  const [bag] = ordinaryBags.bags.values();
  if (bag) placeBag(bag.slotId, { ...bag, unknown: [...bag.unknown, stackText([itemId, 1])] });
}

/** Exchanges what two places have, contents and all. */
export function exchangeBags(slotId: number, otherId: number) {
  const [bag, other] = [slotId, otherId].map((id) => inventoryOfSlot(id).bags.get(id));
  placeBag(slotId, other && { ...other, slotId });
  placeBag(otherId, bag && { ...bag, slotId: otherId });
}

function placeBag(slotId: number, next: NewBag | undefined) {
  const { bags, holders } = inventoryOfSlot(slotId);
  const previous = bags.get(slotId);
  for (const itemId of previous?.stacks.keys() ?? []) {
    // While two bags change places, another one may have the item already.
    if (holders.get(itemId) === previous) holders.delete(itemId);
  }
  bags.delete(slotId);
  if (next) {
    const bag = newBag(next);
    bags.set(slotId, bag);
    for (const itemId of bag.stacks.keys()) holders.set(itemId, bag);
  }
  conditionsChanged();
  persistBagSlot(slotId);
}

/** Stores what a place has: its bag and the contents, or nothing. */
export function persistBagSlot(slotId: number) {
  const bag = inventoryOfSlot(slotId).bags.get(slotId);
  setStoredBagItemId(slotId, bag?.kind.id);
  if (bag) saveBagContents(bag);
  else setStoredBagContents(slotId, undefined);
}

export function isBagKind(item: ItemDefinition | undefined): item is Bag["kind"] {
  return item?.kind === "bag" || item?.kind === "box";
}

export function loadBagContents() {
  ordinaryBags = emptyInventory();
  echoStorage = emptyInventory();
  for (const { id } of bagSlots) {
    const kind = itemForId(getStoredBagItemId(id));
    if (isBagKind(kind)) loadBag(id, kind);
  }
  const firstBag = itemForId(hugeBag);
  if (!isBagKind(firstBag)) return;
  if (ordinaryBags.bags.size === 0) {
    const hidden = behindUnknownBag(0);
    if (hidden.length > 0) setStoredBagContents(0, hidden);
    setStoredBagItemId(0, hugeBag);
    loadBag(0, firstBag);
  }
  for (const { id } of echoStorageSlots) loadBag(id, firstBag);
  conditionsChanged();
}

/** The place of a bag that only a newer version knows looks free. Another one there takes in what it has, and itself. */
function behindUnknownBag(slotId: number): readonly string[] {
  const bag = getStoredBagItemId(slotId);
  if (bag === undefined || itemForId(bag)) return [];
  return [stackText([bag, 1]), ...(getStoredBagContents(slotId) ?? [])];
}

function loadBag(slotId: number, kind: Bag["kind"]) {
  const { bags, holders } = inventoryOfSlot(slotId);
  const stored = storedStacks(slotId);
  const unknown = stored.filter(([itemId]) => !itemForId(itemId)).map(stackText);
  const bag = newBag({ slotId, kind, unknown });
  bags.set(slotId, bag);
  for (const [itemId, count] of stored) {
    if (!itemForId(itemId)) continue;
    const holder = holders.get(itemId) ?? bag;
    holder.stacks.set(itemId, (holder.stacks.get(itemId) ?? 0) + count);
    holders.set(itemId, holder);
    if (holder === bag) continue;
    // Early saves can have an item in two bags. Both change on disk together, or it would double.
    saveBagContents(holder);
    saveBagContents(bag);
  }
}

function storedStacks(slotId: number) {
  const bookmarked = getPlaceholderResourceIds();
  return (getStoredBagContents(slotId) ?? [])
    .map((entry) => entry.split(stackSeparator).map(parseWholeNumber))
    .map(([itemId = -1, count = -1]): ItemAmount => [itemId as ItemId, count])
    .filter(([itemId, count]) => itemId >= 0 && (count > 0 || (count === 0 && bookmarked.includes(itemId))));
}

import { hugeBag } from "../items/data/ids";
import { itemForId } from "../items/itemLookup";
import type { BagItem, ItemAmount } from "../items/types";
import { markChanged } from "../state/store";
import {
  getStoredBagContents,
  getStoredBagItemId,
  setStoredBagContents,
  setStoredBagItemId,
} from "../state/values";
import { parseWholeNumber } from "../state/valueTable";

export interface Bag {
  readonly slotId: number;
  readonly kind: BagItem;
  /** One stack an item, in the order in which the items came. */
  contents: ItemAmount[];
}

const bagSlotCount = 18;
const stackSeparator = "``";

/** The bags live as objects: decoding their texts for every action would be slow. */
let bags: Bag[] = [];

export function loadBags() {
  bags = [];
  for (let slotId = 0; slotId < bagSlotCount; slotId += 1) {
    const kind = itemForId(getStoredBagItemId(slotId));
    if (kind && "slots" in kind) bags.push(storedBag(slotId, kind as BagItem));
  }
  if (bags.length > 0) return;
  setStoredBagItemId(0, hugeBag);
  bags.push(storedBag(0, itemForId(hugeBag) as BagItem));
}

function storedBag(slotId: number, kind: BagItem): Bag {
  const contents: ItemAmount[] = [];
  for (const entry of getStoredBagContents(slotId) ?? []) {
    const [itemId, count] = entry.split(stackSeparator).map(parseWholeNumber);
    if (itemForId(itemId) && count !== undefined && count >= 0) {
      contents.push([itemId as number, count]);
    }
  }
  return { slotId, kind, contents };
}

function saveBagContents(bag: Bag) {
  setStoredBagContents(
    bag.slotId,
    bag.contents.map((stack) => stack.join(stackSeparator)),
  );
  markChanged();
}

/** Every gain of the game comes in here; false when there is no room for it. */
export function addItemStackToInventory([itemId, count]: ItemAmount): boolean {
  const holds = (bag: Bag) => bag.contents.findIndex(([id]) => id === itemId);
  const bag =
    bags.find((candidate) => holds(candidate) >= 0) ??
    bags.find((candidate) => candidate.contents.length < candidate.kind.slots);
  if (!bag) return false;
  const index = holds(bag);
  if (index < 0) bag.contents.push([itemId, count]);
  else bag.contents[index] = [itemId, (bag.contents[index]?.[1] ?? 0) + count];
  saveBagContents(bag);
  return true;
}

export function allInventoryStacks(): readonly ItemAmount[] {
  return bags.flatMap((bag) => bag.contents);
}

export function countItemInInventory(itemId: number) {
  return allInventoryStacks().find(([id]) => id === itemId)?.[1] ?? 0;
}

/*
 * Rearranges the stacks within a bag, either by moving one stack or by sorting them all. Both ways
 * build a new list and hand it to `setBagInSlot`; amounts stay as they are. The sort order last
 * used is kept as one index for whichever bag is on show, so each press goes on from there.
 */
import { baseItemId } from "../../catalogue/itemMatches";
import { nameOfItem } from "../../catalogue/itemNames";
import { allItems } from "../../catalogue/items";
import type { ItemAmount, ItemId } from "../../content/items/types";
import { bagInSlot, setBagInSlot } from "../../player/bags/bagContents";
import { resourceUnlockLevel } from "../../player/knowledge/requiredLevels";
import { showMessage } from "../../state/notices";
import { getInventorySortIndex, setInventorySortIndex } from "../../state/values";
import { nameOrder } from "../../text/names";
import { translateText } from "../../text/translate";
import { stepBackItemSheet, viewedBag } from "./inventoryPage";

/** Puts a stack of a bag where another one is now. */
export function reorderStacks(slotId: number, itemId: ItemId, placeOf: ItemId) {
  const bag = bagInSlot(slotId);
  const stacks = [...(bag?.stacks ?? [])];
  const from = stacks.findIndex(([id]) => id === itemId);
  const to = stacks.findIndex(([id]) => id === placeOf);
  // An item that isn't found has place -1, which `splice` would count from the end and so move the
  // wrong stack.
  if (!bag || from < 0 || to < 0 || from === to) return;
  // The inner `splice` takes the stack out before the outer one puts it in. With A, B, C, D,
  // moving A to C gives B, C, A, D; moving D to B gives A, D, B, C.
  stacks.splice(to, 0, ...stacks.splice(from, 1));
  setBagInSlot(slotId, bag.kind, stacks);
}

interface SortOrder {
  readonly message: string;
  readonly sorted: (stacks: readonly ItemAmount[]) => readonly ItemAmount[];
}

/** Sorts by what `keyOf` says of each item, the smallest first. */
export function sortedBy<Key extends number | string>(
  stacks: readonly ItemAmount[],
  keyOf: (stack: ItemAmount) => Key,
): readonly ItemAmount[] {
  // Each key is worked out once, not at every comparison. Stacks with equal keys keep their order.
  return stacks
    .map((stack) => ({ stack, key: keyOf(stack) }))
    .sort((one, other) => (one.key < other.key ? -1 : one.key > other.key ? 1 : 0))
    .map(({ stack }) => stack);
}

/** Enchanted gear follows after everything else. */
function byCatalogue(stacks: readonly ItemAmount[]) {
  const places = new Map(allItems().map(({ id }, place) => [id, place]));
  // With 500 items in the catalogue, enchanted gear whose base item has place 20 gets 520, so it
  // keeps the order of the base items.
  const placeOf = (id: ItemId) => places.get(id) ?? places.size + (places.get(baseItemId(id)) ?? 0);
  return sortedBy(stacks, ([id]) => placeOf(id));
}

function byName(stacks: readonly ItemAmount[]) {
  const compare = nameOrder();
  return stacks
    .map((stack) => ({ stack, name: nameOfItem(stack[0]) }))
    .sort((one, other) => compare(one.name, other.name))
    .map(({ stack }) => stack);
}

const sortOrders: readonly SortOrder[] = [
  { message: "sort A ➜ Z", sorted: byName },
  {
    message: "sort by item level",
    // The minus puts high levels first: 40 and 5 become -40 and -5.
    sorted: (stacks) => sortedBy(stacks, ([id]) => -resourceUnlockLevel(id)),
  },
  { message: "sort by item type", sorted: byCatalogue },
];

/** Sorts the bag on show by the next order. */
export function cycleBagSort() {
  // After the last order comes the first again: (2 + 1) % 3 is 0.
  const index = (getInventorySortIndex() + 1) % sortOrders.length;
  const order = sortOrders[index];
  const bag = viewedBag();
  setInventorySortIndex(index);
  if (bag && order) {
    setBagInSlot(bag.slotId, bag.kind, order.sorted([...bag.stacks]));
    showMessage(translateText(order.message));
  }
  stepBackItemSheet();
}

import { beforeEach, expect, test } from "vitest";
import { enchantedItemId } from "../../catalogue/itemMatches";
import { allItems } from "../../catalogue/items";
import {
  boxOfInsight,
  cookedBluegill,
  copperDagger,
  enchantLegsDefenceII,
  goldBar,
  hemlockLogs,
  klyniteLegs,
  largeBag,
  mediumBag,
  oakFoodBox,
  oakLibrary,
  redFirLogs,
  smallBag,
  steak,
} from "../../content/items/ids";
import type { ItemAmount, ItemId } from "../../content/items/types";
import { seededChance } from "../../device/chance";
import { type MemoryDevice, memoryDevice } from "../../device/memoryDevice";
import { openGame } from "../../rules/engine";
import { moveStackToBag } from "../../rules/inventory/moveStackToBag";
import { resetGameState } from "../../state/gameLoop";
import { takeNotices } from "../../state/notices";
import { everythingWritten } from "../../state/store";
import {
  getRecentItemIds,
  getStoredBagContents,
  setExpeditionsEchoStartMillis,
  setPlaceholderResourceIds,
} from "../../state/values";
import { putBag } from "../../testing/testGame";
import { bagInSlot, bagsInUse, exchangeBags, setBagInSlot } from "./bagContents";
import { freeInventorySlots, hasRoomForStacks } from "./bagRoom";
import {
  addItemStackToInventory,
  addOneItemToInventory,
  addStackToBag,
  allInventoryStacks,
  bagsHoldItem,
  countItemInInventory,
  hasInventoryRoomFor,
  hasInventoryRoomForAll,
  removeOneFromBags,
  removeStackFromBags,
} from "./bags";

let device: MemoryDevice;

beforeEach(async () => {
  device = memoryDevice();
  await openGame(device);
});

async function restart() {
  await everythingWritten();
  device = memoryDevice({ values: device.storage.values });
  await openGame(device);
}

function bagOf(itemId: ItemId) {
  return bagsInUse().find(({ stacks }) => stacks.has(itemId))?.slotId;
}

/** Items that no box is made for. */
function fillers(count: number): ItemAmount[] {
  return allItems()
    .filter(({ kind }) => kind === "log" || kind === "recipePage" || kind === "enchantment")
    .slice(1, count + 1)
    .map(({ id }) => [id, 1]);
}

test("a new item goes to a box made for it, else to the first bag with room; a known one to its stack", () => {
  putBag(0, smallBag, fillers(14));
  putBag(1, smallBag);
  putBag(4, boxOfInsight);
  putBag(5, oakFoodBox);
  for (const item of [steak, goldBar, copperDagger, oakLibrary]) addOneItemToInventory(item);
  expect([steak, goldBar, copperDagger, oakLibrary].map(bagOf)).toEqual([5, 0, 1, undefined]);
  expect(freeInventorySlots()).toBe(14);

  putBag(1, smallBag, fillers(29).slice(14));
  expect([goldBar, cookedBluegill, copperDagger].map(hasInventoryRoomFor)).toEqual([true, true, false]);
  const together = [
    [goldBar, cookedBluegill, oakLibrary],
    [cookedBluegill, copperDagger],
  ];
  expect(together.map(hasInventoryRoomForAll)).toEqual([true, false]);
  expect(hasRoomForStacks([[goldBar, 5]])).toBe(true);
  expect(hasRoomForStacks([[copperDagger, 1]])).toBe(false);
  expect([addItemStackToInventory([goldBar, 5]), addOneItemToInventory(copperDagger)]).toEqual([true, false]);
  expect(countItemInInventory(goldBar)).toBe(6);
});

test("what is used up leaves its place for good, unless it is bookmarked", async () => {
  setPlaceholderResourceIds([goldBar]);
  for (const item of [goldBar, steak]) addItemStackToInventory([item, 5]);
  expect(removeStackFromBags([steak, 2])).toBe(true);
  expect(countItemInInventory(steak)).toBe(3);
  expect([steak, goldBar].map((item) => removeStackFromBags([item, 9]))).toEqual([true, true]);
  expect([steak, goldBar].map(removeOneFromBags)).toEqual([false, false]);
  expect([bagOf(steak), bagOf(goldBar), bagsHoldItem(goldBar)]).toEqual([undefined, 0, false]);
  setPlaceholderResourceIds([]);
  removeOneFromBags(goldBar);
  await restart();
  expect(bagOf(goldBar)).toBeUndefined();
});

test("a rule that brings a tenth more, or takes a tenth less, costs nobody the stack and leaves none of none", async () => {
  for (const count of [10, 1.1]) addItemStackToInventory([goldBar, count]);
  removeStackFromBags([goldBar, 0.9]);
  for (const count of [0.5, 2]) addItemStackToInventory([steak, count]);
  removeStackFromBags([steak, 1.8]);
  addItemStackToInventory([copperDagger, 0.5]);
  expect([steak, copperDagger].map(bagOf)).toEqual([undefined, undefined]);
  await restart();
  expect(countItemInInventory(goldBar)).toBe(10);
});

test("enchanted pieces count as the piece and as the enchantment", () => {
  addOneItemToInventory(enchantedItemId(enchantLegsDefenceII, klyniteLegs));
  expect([klyniteLegs, enchantLegsDefenceII, copperDagger].map((item) => bagsHoldItem(item))).toEqual([
    true,
    true,
    false,
  ]);
  expect(bagsHoldItem(klyniteLegs, false)).toBe(false);
});

test("an expedition's echo has a bag of its own", async () => {
  addOneItemToInventory(goldBar);
  setExpeditionsEchoStartMillis(1);
  addOneItemToInventory(steak);
  const recent = getRecentItemIds();
  await restart();
  expect([allInventoryStacks(), getRecentItemIds()]).toEqual([[[steak, 1]], recent]);
  setExpeditionsEchoStartMillis(undefined);
  expect([goldBar, steak].map(countItemInInventory)).toEqual([1, 0]);
});

test("an early save's item in two bags becomes one stack, whichever bag changes next", async () => {
  const values = new Map<string, string[] | number>([
    ["Bag0", mediumBag],
    ["Bag1", largeBag],
    ["BagContents0", [`${goldBar}\`\`0`, `${steak}\`\`0`, "99999``3", "7", `${redFirLogs}\`\`-2`]],
    ["BagContents1", [`${hemlockLogs}\`\`4`, `${goldBar}\`\`12`]],
    ["PlaceholderResourceIds", [`${goldBar}`]],
  ]);
  device = memoryDevice({ values });
  await openGame(device);
  const merged = [
    [goldBar, 12],
    [hemlockLogs, 4],
  ];
  expect(allInventoryStacks()).toEqual(merged);
  await restart();
  expect(allInventoryStacks()).toEqual(merged);
});

test("a refused move changes nothing and says why", () => {
  putBag(0, smallBag, [
    [steak, 3],
    [goldBar, 1],
  ]);
  putBag(1, smallBag, fillers(15));
  putBag(4, oakFoodBox);
  const move = (item: ItemId, slot: number) => {
    const target = bagInSlot(slot);
    return target && moveStackToBag(item, bagInSlot(0), target);
  };
  expect([move(goldBar, 4), move(steak, 1), move(copperDagger, 4), move(steak, 0)]).toEqual(
    Array(4).fill(false),
  );
  expect(takeNotices().map((notice) => "text" in notice && notice.text)).toEqual([
    "invalid item for box",
    "bag is full",
    "not enough resources",
  ]);
  expect(move(steak, 4)).toBe(true);
  expect([bagOf(steak), bagOf(goldBar), countItemInInventory(steak)]).toEqual([4, 0, 3]);
});

test("two bags change places with all that they have", () => {
  putBag(0, smallBag, [[steak, 3]]);
  putBag(1, mediumBag, [[goldBar, 7]]);
  exchangeBags(0, 1);
  expect([steak, goldBar].map((item) => [bagOf(item), countItemInInventory(item)])).toEqual([
    [1, 3],
    [0, 7],
  ]);
  expect(removeStackFromBags([goldBar, 7])).toBe(true);
  expect(allInventoryStacks()).toEqual([[steak, 3]]);
});

test("what only a newer version knows goes where its bag goes, and ends with its game", async () => {
  const [newItem, newBag] = ["98765``12", 98764];
  const values = new Map<string, string[] | number>([
    ["Bag0", mediumBag],
    ["Bag1", smallBag],
    ["Bag2", newBag],
    ["BagContents0", [`${goldBar}\`\`1`]],
    ["BagContents1", [newItem, "98763``0", "-5``1"]],
    ["BagContents2", [`${steak}\`\`4`]],
  ]);
  device = memoryDevice({ values });
  await openGame(device);
  const held = () => [0, 1, 2, 3].map((slot) => getStoredBagContents(slot));
  const bag = bagInSlot(1);
  if (!bag) throw new Error("The bag is missing.");
  addStackToBag(bag, [hemlockLogs, 2]);
  setBagInSlot(1, bag.kind, [...bag.stacks]);
  expect(held()[1]).toEqual([`${hemlockLogs}\`\`2`, newItem]);
  removeStackFromBags([hemlockLogs, 2]);
  exchangeBags(1, 3);
  expect(held()).toEqual([[`${goldBar}\`\`1`], undefined, [`${steak}\`\`4`], [newItem]]);
  await restart();
  setBagInSlot(3, undefined);
  putBag(2, smallBag);
  await restart();
  expect(held()).toEqual([
    [`${goldBar}\`\`1`, newItem],
    undefined,
    [`${newBag}\`\`1`, `${steak}\`\`4`],
    undefined,
  ]);
  expect(countItemInInventory(steak)).toBe(4);
  resetGameState({ keepProgressAcrossRuns: true });
  expect(held().flat().join()).not.toMatch(/9876/);
});

test("whatever happens to the bags in one turn reaches the disk in one piece", async () => {
  putBag(1, smallBag);
  putBag(5, oakFoodBox);
  const chance = seededChance(7);
  const pick = (count: number) => Math.floor(chance() * count);
  const items = allItems().filter(({ kind }) => kind !== "townBuilding" && kind !== "communityEvent");
  const expected = new Map<ItemId, number>(allInventoryStacks());
  await everythingWritten();
  const writes = device.storage.writes;
  for (let step = 0; step < 3000; step += 1) {
    const { id } = items[pick(80) * 7] ?? { id: goldBar };
    const count = 1 + pick(4);
    const held = expected.get(id) ?? 0;
    if (pick(5) === 0) {
      const target = bagInSlot(pick(2));
      const source = bagsInUse().find(({ stacks }) => stacks.has(id));
      if (source && target) moveStackToBag(id, source, target);
    } else if (pick(2) === 0) {
      if (addItemStackToInventory([id, count])) expected.set(id, held + count);
    } else if (removeStackFromBags([id, count])) {
      if (held > count) expected.set(id, held - count);
      else expected.delete(id);
    }
  }
  const byItem = (stacks: Iterable<ItemAmount>) => [...stacks].sort(([one], [other]) => one - other);
  expect(byItem(allInventoryStacks())).toEqual(byItem(expected));
  const stacks = allInventoryStacks();
  await everythingWritten();
  expect(device.storage.writes).toBe(writes + 1);
  await restart();
  expect(allInventoryStacks()).toEqual(stacks);
});

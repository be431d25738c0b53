import { beforeEach, expect, test } from "vitest";
import { itemForId } from "../../catalogue/itemLookup";
import { houseSlot } from "../../content/inventory/ids";
import {
  cookedCoho,
  elderwoodLodge,
  hemlockLogs,
  ironHelm,
  largeBag,
  mapleCabin,
  oakFoodBox,
  smallBag,
} from "../../content/items/ids";
import type { ItemAmount } from "../../content/items/types";
import { memoryDevice } from "../../device/memoryDevice";
import { bagInSlot, isBagKind } from "../../player/bags/bagContents";
import { takeNotices } from "../../state/notices";
import { getStoredBagContents, getStoredBagItemId, setEquippedItemId } from "../../state/values";
import { oneOfEach, putBag, takeMessages } from "../../testing/testGame";
import { openGame } from "../engine";
import {
  dropStackInSlot,
  getMarkedStorageSlot,
  getStorageSlot,
  houseStorageSlots,
  longPressStorageSlot,
  openStorage,
  setSearchedItem,
  tapStorageSlot,
  unequipMarkedBag,
} from "./storage";

const logs: ItemAmount = [hemlockLogs, 5];

beforeEach(async () => {
  await openGame(memoryDevice());
  takeNotices();
});

/** The kind of each place's bag, and what it holds. */
const held = (...slots: readonly number[]) =>
  slots.map((slotId) => {
    const bag = bagInSlot(slotId);
    return bag && [bag.kind.id, ...bag.stacks];
  });

test("bags change places with all they hold; a place for boxes takes no bag", () => {
  putBag(0, largeBag, [logs, [smallBag, 1]]);
  putBag(4, oakFoodBox, [[cookedCoho, 2]]);
  putBag(9, smallBag, [[ironHelm, 1]]);
  longPressStorageSlot(0);
  tapStorageSlot(4);
  expect([takeMessages(), getMarkedStorageSlot()]).toEqual([["can't add bag to box spot"], 0]);
  tapStorageSlot(9);
  expect(held(0, 4, 9)).toEqual([
    [smallBag, [ironHelm, 1]],
    [oakFoodBox, [cookedCoho, 2]],
    [largeBag, logs, [smallBag, 1]],
  ]);
  expect([getStoredBagItemId(9), getStoredBagContents(0)]).toEqual([largeBag, [`${ironHelm}\`\`1`]]);
  expect([getMarkedStorageSlot(), getStorageSlot()]).toEqual([undefined, undefined]);

  // Into a free place, and in a place for its own bag.
  longPressStorageSlot(9);
  tapStorageSlot(2);
  longPressStorageSlot(2);
  longPressStorageSlot(2);
  expect(held(2, 9)).toEqual([[largeBag, logs, [smallBag, 1]], undefined]);
  expect([getStoredBagItemId(9), getStoredBagContents(9)]).toEqual([undefined, undefined]);
});

test("a stack moves to another bag; one of several bags goes to a free place", () => {
  putBag(0, largeBag, [logs, [smallBag, 3], [ironHelm, 1]]);
  putBag(4, oakFoodBox);
  expect([dropStackInSlot(hemlockLogs, 4), dropStackInSlot(smallBag, 5)]).toEqual([false, false]);
  expect(takeMessages()).toEqual(["invalid item for box", "can't add bag to box spot"]);
  expect([dropStackInSlot(hemlockLogs, 2), dropStackInSlot(smallBag, 2)]).toEqual([false, true]);
  expect(dropStackInSlot(hemlockLogs, 2)).toBe(true);
  expect(held(0, 2)).toEqual([
    [largeBag, [smallBag, 2], [ironHelm, 1]],
    [smallBag, logs],
  ]);
  expect(takeMessages()).toEqual(["bag equipped"]);
});

test("an empty bag is taken out only when the others have room for it", () => {
  const size = itemForId(smallBag);
  const stacks = isBagKind(size) ? size.slots : 0;
  const filling = oneOfEach(hemlockLogs, stacks);
  putBag(0, smallBag, filling);
  putBag(1, smallBag);
  longPressStorageSlot(1);
  unequipMarkedBag();
  expect([takeMessages(), getMarkedStorageSlot(), held(1)]).toEqual([["inventory is full"], 1, [[smallBag]]]);
  putBag(0, smallBag, filling.slice(1));
  unequipMarkedBag();
  expect([held(0, 1), getMarkedStorageSlot()]).toEqual([
    [[smallBag, ...filling.slice(1), [smallBag, 1]], undefined],
    undefined,
  ]);
});

test("the last bag that the player carries can't be left at home, nor taken out", () => {
  putBag(0, largeBag);
  putBag(4, oakFoodBox);
  putBag(9, smallBag);
  longPressStorageSlot(0);
  tapStorageSlot(10);
  unequipMarkedBag();
  expect(takeMessages()).toEqual(["one bag has to stay", "one bag has to stay"]);
  tapStorageSlot(9);
  expect(held(0, 9, 10)).toEqual([[smallBag], [largeBag], undefined]);
});

test("the plan shows the home as it is, bags left behind, and where a searched item lies", () => {
  const ids = () => houseStorageSlots().map(({ id }) => id);
  expect(ids()).toEqual([]);
  setEquippedItemId(houseSlot, mapleCabin);
  expect(ids()).toEqual([8, 9, 10]);
  setEquippedItemId(houseSlot, elderwoodLodge);
  expect(ids()).toHaveLength(10);
  putBag(11, largeBag, [logs]);
  setEquippedItemId(houseSlot, undefined);
  expect(ids()).toEqual([11]);
  openStorage();
  expect(bagInSlot(getStorageSlot())).toBeUndefined();
  setSearchedItem(hemlockLogs);
  openStorage();
  expect(getStorageSlot()).toBe(11);
});

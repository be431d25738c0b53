import { beforeEach, expect, test } from "vitest";
import { memoryDevice } from "../device/memoryDevice";
import {
  ancientCoin,
  bigBoxOfMemories,
  boxOfInsight,
  cookedCoho,
  copperSword,
  goldBar,
  hemlockLogs,
  largeBag,
  mediumBag,
  smallBag,
} from "../items/data/ids";
import type { ItemAmount } from "../items/types";
import { bagInSlot } from "../player/bags/bagContents";
import { addOneItemToInventory, countItemInInventory, removeStackFromBags } from "../player/bags/bags";
import { allItems } from "../records/catalogue";
import { openGame } from "../rooms";
import { takeNotices } from "../state/notices";
import { putBag, takeMessages } from "../testGame";
import { confirmBagRemoval, fitsAmongOthers, requestBagRemoval } from "./bagTabs";
import {
  getBagToRemove,
  getSelectedStack,
  isAskingValuableDelete,
  isDeleteConfirming,
  openInventory,
  openItemSheet,
} from "./inventoryPage";
import {
  cancelValuableDelete,
  deleteSelectedItems,
  deleteSelectedStacks,
  toggleBookmark,
} from "./sheetStack";
import { longPressStack, tapStack } from "./stackTaps";
import { chooseInsightFilter, virtualBoxContents } from "./virtualBoxes";

beforeEach(async () => {
  await openGame(memoryDevice());
  openInventory();
  takeNotices();
});

/** So many different things that are no bags. */
function things(count: number): readonly ItemAmount[] {
  const plain = allItems().filter(({ kind }) => kind === "plain" || kind === "combatGear");
  return plain.slice(0, count).map(({ id }): ItemAmount => [id, 1]);
}

test("an empty bag that is taken out comes into another one, and the last stays", () => {
  putBag(0, largeBag);
  putBag(1, smallBag);
  requestBagRemoval(1);
  expect(getBagToRemove()).toBe(1);
  confirmBagRemoval(false);
  expect([bagInSlot(1), countItemInInventory(smallBag)]).toEqual([undefined, 1]);
  removeStackFromBags([smallBag, 1]);
  requestBagRemoval(0);
  expect([getBagToRemove(), bagInSlot(0)?.kind.id]).toEqual([undefined, largeBag]);
});

test("while the question is open, a bag may fill up, or the room for it may go", () => {
  const full = putBag(0, mediumBag, things(20));
  const asked = putBag(1, smallBag);
  requestBagRemoval(1);
  addOneItemToInventory(goldBar);
  takeNotices();
  confirmBagRemoval(true);
  expect([takeMessages(), countItemInInventory(goldBar)]).toEqual([["only empty bags can be removed"], 1]);

  removeStackFromBags([goldBar, 1]);
  expect(fitsAmongOthers(asked)).toBe(false);
  requestBagRemoval(1);
  confirmBagRemoval(false);
  expect([takeMessages(), bagInSlot(1)?.kind.id, full.stacks.size]).toEqual([
    ["inventory is full"],
    smallBag,
    20,
  ]);
});

test("several stacks go together, bookmarked ones stay empty until the bookmark goes", () => {
  const bag = putBag(0, largeBag, [
    [hemlockLogs, 5],
    [copperSword, 1],
    [ancientCoin, 2],
    [goldBar, 3],
  ]);
  toggleBookmark([copperSword]);
  longPressStack(hemlockLogs);
  tapStack(copperSword);
  tapStack(ancientCoin);
  deleteSelectedItems();
  expect([isAskingValuableDelete(), isDeleteConfirming()]).toEqual([true, true]);
  cancelValuableDelete();
  expect([isAskingValuableDelete(), isDeleteConfirming()]).toEqual([false, false]);
  deleteSelectedStacks();
  expect([...bag.stacks]).toEqual([
    [copperSword, 0],
    [goldBar, 3],
  ]);
  openItemSheet(copperSword);
  deleteSelectedItems();
  expect(isDeleteConfirming()).toBe(false);
  toggleBookmark([copperSword]);
  expect([[...bag.stacks], getSelectedStack()]).toEqual([[[goldBar, 3]], undefined]);
});

test("boxes that hold nothing show what the bags have", () => {
  putBag(0, largeBag);
  const insight = putBag(4, boxOfInsight);
  const memories = putBag(5, bigBoxOfMemories);
  for (const item of [hemlockLogs, cookedCoho, copperSword, goldBar]) addOneItemToInventory(item);
  removeStackFromBags([cookedCoho, 1]);
  expect(virtualBoxContents(memories).map(([id]) => id)).toEqual([goldBar, copperSword, hemlockLogs]);
  chooseInsightFilter(insight, 1);
  expect(virtualBoxContents(insight)).toEqual([[copperSword, 1]]);
  chooseInsightFilter(insight, 3);
  expect(virtualBoxContents(insight)[0]).toEqual([goldBar, 1]);
});

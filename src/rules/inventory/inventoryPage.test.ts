/*
 * Plays through the inventory rules in a game kept in memory: removing bags, deleting stacks,
 * boxes that mirror the bags, sorting, and the hints about food. Each test lays out bags with
 * putBag, acts through the rules' own functions and reads back stacks, counts or messages. Reading
 * messages also empties them, so each check sees only what came since the last one.
 */
import { beforeEach, expect, test } from "vitest";
import { enchantedItemId } from "../../catalogue/itemMatches";
import { allItems } from "../../catalogue/items";
import { weaponSlot } from "../../content/inventory/ids";
import {
  ancientCoin,
  bigBoxOfMemories,
  boxOfInsight,
  cookedBluegill,
  cookedCoho,
  copperSword,
  enchantWeaponForestForce,
  goldBar,
  hemlockLogs,
  hugeBag,
  largeBag,
  mediumBag,
  smallBag,
} from "../../content/items/ids";
import type { ItemAmount, ItemId } from "../../content/items/types";
import { questBattleBasics } from "../../content/town/quests/ids";
import { memoryDevice } from "../../device/memoryDevice";
import { bagInSlot } from "../../player/bags/bagContents";
import { addOneItemToInventory, countItemInInventory, removeStackFromBags } from "../../player/bags/bags";
import { takeNotices } from "../../state/notices";
import {
  setCurrentPlayerHealth,
  setEquippedFood,
  setEquippedItemId,
  setViewedQuestIds,
} from "../../state/values";
import { putBag, takeMessages } from "../../testing/testGame";
import { closeDefeat, setDefeatShown } from "../combat/defeat";
import { openGame } from "../engine";
import { cycleBagSort } from "./bagOrder";
import { confirmBagRemoval, fitsAmongOthers, requestBagRemoval } from "./bagTabs";
import { shouldShowEquipHint } from "./equipHint";
import { isFoodMissed, openFoodChoice } from "./foodChoice";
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
  // Drops what opening the game may have announced, since some tests compare the whole list of
  // messages.
  takeNotices();
});

/** So many different things that are no bags. */
function things(count: number): readonly ItemAmount[] {
  // Leaving out other kinds keeps bags and boxes from the list. The ids differ, so each thing
  // needs a stack of its own.
  const plain = allItems().filter(({ kind }) => kind === "plain" || kind === "combatGear");
  return plain.slice(0, count).map(({ id }): ItemAmount => [id, 1]);
}

test("an empty bag that is taken out comes into another one, and the last stays", () => {
  putBag(0, largeBag);
  putBag(1, smallBag);
  // Requesting only remembers the slot; the bag stays in use until confirmBagRemoval.
  requestBagRemoval(1);
  expect(getBagToRemove()).toBe(1);
  confirmBagRemoval(false);
  expect([bagInSlot(1), countItemInInventory(smallBag)]).toEqual([undefined, 1]);
  // Empties the large bag again, so that the refusal below is about the last bag and not about its
  // contents.
  removeStackFromBags([smallBag, 1]);
  requestBagRemoval(0);
  expect([getBagToRemove(), bagInSlot(0)?.kind.id]).toEqual([undefined, largeBag]);
  expect(takeMessages()).toContain("one bag has to stay");
});

test("while the question is open, a bag may fill up, or the room for it may go", () => {
  // Twenty things fill this bag, so the gold bar added later can only land in the small one, which
  // is then no longer empty when the answer comes.
  const full = putBag(0, mediumBag, things(20));
  const asked = putBag(1, smallBag);
  requestBagRemoval(1);
  addOneItemToInventory(goldBar);
  // Clears any notice about the gold bar, leaving the refusal as the only message to compare.
  takeNotices();
  confirmBagRemoval(true);
  expect([takeMessages(), countItemInInventory(goldBar)]).toEqual([["only empty bags can be removed"], 1]);

  removeStackFromBags([goldBar, 1]);
  // The small bag is empty again, but would itself need a place in the full one.
  expect(fitsAmongOthers(asked)).toBe(false);
  requestBagRemoval(1);
  confirmBagRemoval(false);
  // The refusal leaves the small bag in its slot and all twenty stacks where they were.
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
  // The long press starts a selection, and the taps then add to it instead of opening an item.
  longPressStack(hemlockLogs);
  tapStack(copperSword);
  tapStack(ancientCoin);
  deleteSelectedItems();
  expect([isAskingValuableDelete(), isDeleteConfirming()]).toEqual([true, true]);
  // Cancelling closes both questions but keeps the selection, which the deletion below still uses.
  cancelValuableDelete();
  expect([isAskingValuableDelete(), isDeleteConfirming()]).toEqual([false, false]);
  deleteSelectedStacks();
  // The logs and coins are gone, the bookmarked sword keeps its place at 0, and the gold bar was
  // never selected.
  expect([...bag.stacks]).toEqual([
    [copperSword, 0],
    [goldBar, 3],
  ]);
  openItemSheet(copperSword);
  deleteSelectedItems();
  // An empty stack has nothing to delete, so no question is asked.
  expect(isDeleteConfirming()).toBe(false);
  toggleBookmark([copperSword]);
  // Without its bookmark the empty stack goes at once, and the selection that pointed to it goes
  // too.
  expect([[...bag.stacks], getSelectedStack()]).toEqual([[[goldBar, 3]], undefined]);
});

test("boxes that hold nothing show what the bags have", () => {
  putBag(0, largeBag);
  const insight = putBag(4, boxOfInsight);
  const memories = putBag(5, bigBoxOfMemories);
  // The order matters: the box lists the latest item first, so gold, added last, leads.
  for (const item of [hemlockLogs, cookedCoho, copperSword, goldBar]) addOneItemToInventory(item);
  // The fish is used up and must not appear in either box.
  removeStackFromBags([cookedCoho, 1]);
  expect(virtualBoxContents(memories).map(([id]) => id)).toEqual([goldBar, copperSword, hemlockLogs]);
  chooseInsightFilter(insight, 1);
  expect(virtualBoxContents(insight)).toEqual([[copperSword, 1]]);
  chooseInsightFilter(insight, 3);
  // Only the first entry is checked here, unlike the sword above, which has to be alone under its
  // filter.
  expect(virtualBoxContents(insight)[0]).toEqual([goldBar, 1]);
});

test("what has been used up takes no place among the latest thirty", () => {
  // Two bags give room for the more than thirty stacks that this test needs.
  putBag(0, hugeBag);
  putBag(1, hugeBag);
  const memories = putBag(5, bigBoxOfMemories);
  // One of the 32 things is held back for the end, which leaves 31 others with indexes 0 to 30.
  const [first, ...others] = things(32).map(([id]) => id) as [ItemId, ...ItemId[]];
  for (const item of others.slice(0, 30)) addOneItemToInventory(item);
  // The fallbacks only satisfy the type checker, since indexes 20 and 30 exist.
  removeStackFromBags([others[20] ?? first, 1]);
  addOneItemToInventory(others[30] ?? first);
  // Of 31 things added, 30 are left. If the used-up one kept its place, it would push out the
  // oldest and only 29 would show.
  expect(virtualBoxContents(memories)).toHaveLength(30);
  addOneItemToInventory(first);
  // Now 31 are in the bags, so the oldest, at index 0, drops out.
  expect(virtualBoxContents(memories).map(([id]) => id)).not.toContain(others[0]);
});

test("sorted by its type, enchanted gear follows the rest", () => {
  const [logs, sword, enchanted] = [
    hemlockLogs,
    copperSword,
    enchantedItemId(enchantWeaponForestForce, copperSword),
  ];
  // The enchanted sword starts in front, so only sorting can bring it to the end.
  const bag = putBag(
    0,
    largeBag,
    [enchanted, sword, logs].map((id): ItemAmount => [id, 1]),
  );
  // The first call sorts by item level and the second by item type, the order tested here.
  cycleBagSort();
  cycleBagSort();
  expect(takeMessages()).toEqual(["sort by item level", "sort by item type"]);
  expect([...(bagInSlot(bag.slotId)?.stacks.keys() ?? [])].at(-1)).toBe(enchanted);
});

test("before the first fight the player is shown food in the bags, also once the chosen food is used up", () => {
  putBag(0, largeBag, [[cookedCoho, 1]]);
  setViewedQuestIds([questBattleBasics]);
  // With a weapon worn, the hint depends on food alone.
  setEquippedItemId(weaponSlot, copperSword);
  expect(shouldShowEquipHint()).toBe(true);
  setEquippedFood(cookedCoho);
  expect(shouldShowEquipHint()).toBe(false);
  // The used-up fish is still the chosen food but no longer at hand, so the other fish in the bags
  // brings the hint back.
  removeStackFromBags([cookedCoho, 1]);
  addOneItemToInventory(cookedBluegill);
  expect(shouldShowEquipHint()).toBe(true);
});

test("whoever gets up from a defeat misses food until some is at hand", () => {
  putBag(0, largeBag, [[cookedCoho, 1]]);
  // At 0 health with the defeat showing, food isn't missed yet, because isFoodMissed asks for
  // exactly 1, which closeDefeat brings about.
  setCurrentPlayerHealth(0);
  setDefeatShown(true);
  expect(isFoodMissed()).toBe(false);
  closeDefeat();
  expect(isFoodMissed()).toBe(true);
  // With one kind of food in the bags it is taken directly, without the chooser.
  openFoodChoice();
  expect(isFoodMissed()).toBe(false);
});

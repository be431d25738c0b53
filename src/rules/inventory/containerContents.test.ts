/*
 * Checks what containers hold and how they are opened. The first test rolls each container many
 * times and compares the finds with the chances from `possibleDrops`; the second compares the same
 * rolls with and without a ring. The last two go through `openContainers`, where room in the bags
 * and the size of a stack matter.
 */
import { beforeEach, expect, test } from "vitest";
import { itemForId } from "../../catalogue/itemLookup";
import { allItems } from "../../catalogue/items";
import { ringSlot } from "../../content/inventory/ids";
import {
  cockle,
  dreamChestI,
  dreamCrystal,
  miniMasteryPotion,
  ringOfRiches,
  shellfish,
  smallBag,
  sunkenChest,
} from "../../content/items/ids";
import { gemItems } from "../../content/items/itemSets";
import type { ItemAmount, ItemId } from "../../content/items/types";
import { memoryDevice } from "../../device/memoryDevice";
import { isBagKind, setBagInSlot } from "../../player/bags/bagContents";
import { addItemStackToInventory, countItemInInventory } from "../../player/bags/bags";
import { setEquippedItemId } from "../../state/values";
import { openGame } from "../engine";
import { rollContainerContents } from "./containerContents";
import { possibleDrops } from "./dropTable";
import { getLootSummary } from "./inventoryPage";
import { contentsWaitingIn, openContainers } from "./openContainers";

// A new device also starts its chance from the beginning, so results are the same in each run.
beforeEach(() => openGame(memoryDevice()));

/** By chance alone, how often something is found lies further off once in a billion tests (Bernstein's bound). */
const margin = (expected: number) => 7 + Math.sqrt(48 + 42 * expected);

test("containers hold what their cards promise, as often as they promise it", () => {
  const rolls = 20_000;
  // The amount is part of the key: one piece and two pieces of an item are separate promises.
  const keyOf = (id: ItemId, count: number) => `${itemForId(id)?.name} x ${count}`;
  const wrong: string[] = [];
  for (const item of allItems()) {
    const promised = new Map<string, number>();
    for (const [id, count, chance] of possibleDrops(item.id)) {
      // The same stack can be listed more than once; 5 % and 3 % then count as 8 %.
      promised.set(keyOf(id, count), (promised.get(keyOf(id, count)) ?? 0) + chance);
    }
    if (promised.size === 0) continue;
    const found = new Map<string, number>();
    for (let roll = 0; roll < rolls; roll += 1) {
      for (const [id, count] of rollContainerContents(item.id)) {
        found.set(keyOf(id, count), (found.get(keyOf(id, count)) ?? 0) + 1);
      }
    }
    for (const [stack, chance] of promised) {
      // Chances are in percent: 10 % of 20,000 rolls are 2000 expected finds. The margin is then
      // about 297, so anything from 1704 to 2296 passes.
      const expected = (rolls * chance) / 100;
      const times = found.get(stack) ?? 0;
      if (Math.abs(times - expected) > margin(expected)) {
        wrong.push(`${item.name}: ${stack}: ${(100 * times) / rolls} %, promised ${chance} %`);
      }
    }
  }
  expect(wrong).toEqual([]);
});

test("the Ring of Riches adds one to each find of gems, and to nothing else", async () => {
  const contents = rollContainerContents(sunkenChest);
  // Opening the game anew restarts the chance. Both rolls therefore draw the same numbers, and any
  // difference comes from the ring.
  await openGame(memoryDevice());
  setEquippedItemId(ringSlot, ringOfRiches);
  expect(rollContainerContents(sunkenChest)).toEqual(
    contents.map(([id, count]) => [id, gemItems.includes(id) ? count + 1 : count]),
  );
});

test("what didn't fit waits in its own container, and no other one pays it out", () => {
  const bag = itemForId(smallBag);
  if (!isBagKind(bag)) throw new Error("No bag.");
  const fillers = allItems().filter(({ kind }) => kind === "log" || kind === "recipePage");
  const full = fillers.slice(0, 13).map(({ id }): ItemAmount => [id, 1]);
  // One of two sunken chests frees no place when opened, and the single dream chest frees one but
  // holds two kinds of things. So neither can be emptied here.
  setBagInSlot(0, bag, [[sunkenChest, 2], [dreamChestI, 1], ...full]);
  // The sunken chest is tried again after the other one, to show that its contents outlast that.
  // No attempt uses up a chest.
  for (const chest of [sunkenChest, dreamChestI, sunkenChest]) openContainers(chest, 1);
  const waiting = contentsWaitingIn(sunkenChest, () => []);
  expect([waiting.length > 1, getLootSummary(), countItemInInventory(sunkenChest)]).toEqual([
    true,
    undefined,
    2,
  ]);

  // An empty second bag makes room, and now each chest has to pay out its own contents.
  setBagInSlot(1, bag);
  openContainers(dreamChestI, 1);
  expect(
    getLootSummary()
      ?.finds.map(([id]) => id)
      .sort(),
  ).toEqual([dreamCrystal, miniMasteryPotion].sort());
  openContainers(sunkenChest, 1);
  expect(new Map(getLootSummary()?.finds)).toEqual(new Map(waiting));
});

test("a whole stack of shells opens at once, up to 2000 of them", () => {
  addItemStackToInventory([cockle, 5000]);
  // Asks for all 5000, but 3000 stay closed. Each opened shell holds one shellfish.
  openContainers(cockle, countItemInInventory(cockle));
  expect([countItemInInventory(cockle), countItemInInventory(shellfish)]).toEqual([3000, 2000]);
});

import { beforeEach, expect, test } from "vitest";
import { hayloftLocation, ratEnemy } from "../../content/combat/ids";
import {
  cookedBluegill,
  hasteTea,
  masteryPotion,
  miniMasteryPotion,
  tomeOfDarkness,
} from "../../content/items/ids";
import { memoryDevice } from "../../device/memoryDevice";
import { setActiveSpot, spotForId } from "../../player/activity/activeSpot";
import { addItemStackToInventory, countItemInInventory } from "../../player/bags/bags";
import { setCurrentEnemy } from "../../player/fight/currentEnemy";
import { takeNotices } from "../../state/notices";
import {
  getCurrentPlayerHealth,
  getTomeOfDarknessCharges,
  setCurrentPlayerHealth,
  setTomeOfDarknessCharges,
} from "../../state/values";
import { takeMessages } from "../../testing/testGame";
import { openGame } from "../engine";
import { eatFoodQuickAction, useConsumableQuickAction } from "./quickActions";

beforeEach(async () => {
  await openGame(memoryDevice());
  takeNotices();
});

test("food heals whoever needs it, and is kept by whoever doesn't", () => {
  addItemStackToInventory([cookedBluegill, 1]);
  expect(eatFoodQuickAction(cookedBluegill)).toBe(0);
  setCurrentPlayerHealth(1);
  const healed = eatFoodQuickAction(cookedBluegill);
  expect(healed).toBeGreaterThan(0);
  expect([getCurrentPlayerHealth(), countItemInInventory(cookedBluegill)]).toEqual([1 + healed, 0]);
  expect(eatFoodQuickAction(cookedBluegill)).toBe(0);
  expect(takeMessages()).toEqual(["health is full", "-1", "out of food"]);
});

test("a potion is taken once at a time; two kinds of mastery count as one", () => {
  addItemStackToInventory([hasteTea, 2]);
  addItemStackToInventory([masteryPotion, 1]);
  addItemStackToInventory([miniMasteryPotion, 1]);
  expect([hasteTea, hasteTea, masteryPotion, miniMasteryPotion].map(useConsumableQuickAction)).toEqual([
    true,
    false,
    true,
    false,
  ]);
  const told = takeNotices().flatMap((notice) => {
    if (notice.kind !== "message") return [];
    return [notice.text, ...(notice.chips ?? []).map(({ value }) => value)].join(", ");
  });
  expect(told).toEqual(["-1, 10m", "potion already active", "-1, 100%, 60m", "potion already active"]);
  expect([hasteTea, miniMasteryPotion].map(countItemInInventory)).toEqual([1, 1]);
});

test("the Tome of Darkness needs an enemy and charges, which it spends", () => {
  addItemStackToInventory([tomeOfDarkness, 2]);
  expect(useConsumableQuickAction(tomeOfDarkness)).toBe(false);
  setActiveSpot(spotForId(hayloftLocation));
  setCurrentEnemy(hayloftLocation, undefined);
  expect(useConsumableQuickAction(tomeOfDarkness)).toBe(false);
  setCurrentEnemy(hayloftLocation, ratEnemy);
  expect(useConsumableQuickAction(tomeOfDarkness)).toBe(false);
  setTomeOfDarknessCharges(1);
  expect(useConsumableQuickAction(tomeOfDarkness)).toBe(true);
  expect([getTomeOfDarknessCharges(), countItemInInventory(tomeOfDarkness)]).toEqual([0, 1]);
  expect(takeMessages()).toEqual(["requires active combat", "requires active combat", "tome is empty", "-1"]);
});

/*
 * Checks the time, XP and healing worked out for items, before and after perks, a potion and pets
 * come into play.
 */
import { beforeEach, expect, test } from "vitest";
import { itemForId } from "../../catalogue/itemLookup";
import {
  blueberry,
  calmwaterElixir,
  cookedBluegill,
  goldBar,
  hemlockLogs,
  smallClaw,
  teaTime,
} from "../../content/items/ids";
import { legacyCanning, legacyGoldRush, petHelio, petWillow } from "../../content/progression/ids";
import { memoryDevice } from "../../device/memoryDevice";
import { openGame } from "../../rules/engine";
import { xpOfItem } from "../../rules/skills/lessons";
import { applyPotionDose } from "../effects/effects";
import { setPerkLevel } from "../levels/perks";
import { unlockPet } from "../levels/pets";
import {
  communityEventXp,
  effectiveSecondsPerAction,
  foodHealAmount,
  resourceXpValue,
  woodcuttingResourceSeconds,
} from "./itemValues";

/**
 * The device's clock and the potion's dose share this moment, so the effect is running when the
 * values are read.
 */
const nowMillis = Date.UTC(2026, 0, 5, 12);

beforeEach(() => openGame(memoryDevice({ at: nowMillis })));

test("gold, potions and pets change what making something takes and brings", () => {
  const seconds = () => [goldBar, hemlockLogs, teaTime, smallClaw].map(effectiveSecondsPerAction);
  const gold = itemForId(goldBar)?.secondsPerAction ?? 0;
  expect(seconds()).toEqual([gold, 4, 300, undefined]);
  setPerkLevel(legacyGoldRush, 1);
  applyPotionDose(calmwaterElixir, nowMillis);
  unlockPet(petWillow);
  unlockPet(petHelio);
  // Gold Rush takes its second off before the elixir doubles the time: 10 would become 9, then 18.
  // The event keeps its 300, and the claw has no time to change.
  expect(seconds()).toEqual([2 * (gold - 1), 8, 300, undefined]);
  // Willow's 0.1 comes off after the doubling, 8 - 0.1, and only in this function.
  expect(woodcuttingResourceSeconds(hemlockLogs)).toBeCloseTo(7.9);
  // 3 × 1.5 rounds up; an event has its own bonus.
  expect([cookedBluegill, smallClaw].map(resourceXpValue)).toEqual([5, undefined]);
  expect(communityEventXp(teaTime)).toBe(1800);
  expect(xpOfItem(teaTime)).toBe(1800);
});

test("fruit and fish heal, twice as much with Canning", () => {
  const health = () => [cookedBluegill, blueberry, goldBar].map(foodHealAmount);
  // What can't be eaten gives 0 before Canning is looked at, so it stays 0 below.
  expect(health()).toEqual([1, 5, 0]);
  setPerkLevel(legacyCanning, 1);
  expect(health()).toEqual([2, 10, 0]);
});

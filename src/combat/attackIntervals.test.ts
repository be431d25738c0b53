/*
 * Checks the milliseconds between two blows of the player in a game that is opened in memory at a
 * fixed moment. The steps build on one another: what is worn, drunk or carried stays until the
 * test takes it away, so their order matters.
 */
import { beforeEach, expect, test } from "vitest";
import { memoryDevice } from "../device/memoryDevice";
import { ringSlot, shieldSlot, weaponSlot } from "../inventory/data/ids";
import {
  ancientCombatPotion,
  eternalCandle,
  lunarRing,
  oil,
  paddle,
  tomeOfLightning,
} from "../items/data/ids";
import { addOneItemToInventory, removeOneFromBags } from "../player/bags/bags";
import { applyPotionDose, endPotionEffect } from "../player/effects/effects";
import { getUpgradeCurrentValue, setPerkLevel } from "../player/levels/perks";
import { echoPerkSwiftStrikes } from "../progression/data/ids";
import { openGame } from "../rooms";
import { setEquippedItemId, setExpeditionsEchoStartMillis } from "../state/values";
import { playerAttackIntervalMillis } from "./attackIntervals";

/**
 * Months count from 0, so this one is January; the hour is local time.
 */
const fullMoon = new Date(2026, 0, 3, 12).getTime();

beforeEach(() => openGame(memoryDevice({ at: fullMoon })));

test("weapon, gear, effects, moon and echo decide how fast the player strikes", () => {
  expect(playerAttackIntervalMillis()).toBe(3000);
  setEquippedItemId(weaponSlot, paddle);
  for (const item of [tomeOfLightning, ancientCombatPotion]) applyPotionDose(item, fullMoon);
  expect(playerAttackIntervalMillis()).toBe(1000);
  for (const item of [tomeOfLightning, ancientCombatPotion]) endPotionEffect(item);

  setEquippedItemId(shieldSlot, eternalCandle);
  expect(playerAttackIntervalMillis()).toBe(2500);
  addOneItemToInventory(oil);
  // Oil in the bags leaves three quarters of the interval: 2500 * 0.75 = 1875.
  expect(playerAttackIntervalMillis()).toBe(1875);
  removeOneFromBags(oil);
  setEquippedItemId(ringSlot, lunarRing);
  // The oil is gone, so the ring works on 2500 again and takes a tenth off.
  expect(playerAttackIntervalMillis()).toBe(2250);
  setEquippedItemId(ringSlot, undefined);

  setPerkLevel(echoPerkSwiftStrikes, 1);
  // The perk alone changes nothing; it counts once the echo has a start time.
  expect(playerAttackIntervalMillis()).toBe(2500);
  setExpeditionsEchoStartMillis(fullMoon);
  expect(playerAttackIntervalMillis()).toBe(
    Math.trunc(2500 * (1 - getUpgradeCurrentValue(echoPerkSwiftStrikes))),
  );
});

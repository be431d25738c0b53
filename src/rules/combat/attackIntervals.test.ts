import { beforeEach, expect, test } from "vitest";
import { ringSlot, shieldSlot, weaponSlot } from "../../content/inventory/ids";
import {
  ancientCombatPotion,
  eternalCandle,
  lunarRing,
  oil,
  paddle,
  tomeOfLightning,
} from "../../content/items/ids";
import { echoPerkSwiftStrikes } from "../../content/progression/ids";
import { memoryDevice } from "../../device/memoryDevice";
import { addOneItemToInventory, removeOneFromBags } from "../../player/bags/bags";
import { applyPotionDose, endPotionEffect } from "../../player/effects/effects";
import { getUpgradeCurrentValue, setPerkLevel } from "../../player/levels/perks";
import { setEquippedItemId, setExpeditionsEchoStartMillis } from "../../state/values";
import { openGame } from "../engine";
import { playerAttackIntervalMillis } from "./attackIntervals";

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
  expect(playerAttackIntervalMillis()).toBe(1875);
  removeOneFromBags(oil);
  setEquippedItemId(ringSlot, lunarRing);
  expect(playerAttackIntervalMillis()).toBe(2250);
  setEquippedItemId(ringSlot, undefined);

  setPerkLevel(echoPerkSwiftStrikes, 1);
  expect(playerAttackIntervalMillis()).toBe(2500);
  setExpeditionsEchoStartMillis(fullMoon);
  expect(playerAttackIntervalMillis()).toBe(
    Math.trunc(2500 * (1 - getUpgradeCurrentValue(echoPerkSwiftStrikes))),
  );
});

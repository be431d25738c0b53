/*
 * Plays through the life of timed effects: start, lengthening by syrup, gear and teachings,
 * retaking, stacking, end and reload. Each test runs against a fresh in-memory device whose clock
 * moves only as told, so ends can be checked to the millisecond. Doses go straight to
 * `applyPotionDose`, time is advanced, and the results are read from the running effects, the
 * bags, the slots and the stored values.
 */
import { afterEach, beforeEach, expect, test } from "vitest";
import { reflectedRealmLocation } from "../../content/combat/ids";
import { firstTomeSlot, syrupSlot } from "../../content/inventory/ids";
import { riverOutfitItems } from "../../content/items/gearSets";
import {
  blackPearl,
  frontierFastlane,
  hasteTea,
  mapleSyrup,
  pearl,
  potionOfChoice,
  spiceCadet,
  tomeOfFire,
  visionPotion,
  woodcuttingPotion,
  writOfHealth,
} from "../../content/items/ids";
import type { ItemId } from "../../content/items/types";
import {
  alchemySkill,
  attackSkill,
  teachingTheChosenOne,
  teachingWellRead,
  woodcuttingSkill,
} from "../../content/progression/ids";
import { hemlockSpot } from "../../content/skills/ids";
import { minuteMillis } from "../../device/clock";
import { type MemoryDevice, memoryDevice } from "../../device/memoryDevice";
import { openGame } from "../../rules/engine";
import { whileAway } from "../../state/eventQueue";
import { startPlaying, stopPlaying } from "../../state/gameLoop";
import { takeNotices } from "../../state/notices";
import { everythingWritten } from "../../state/store";
import {
  getBlackberrySyrupPotionIds,
  getCurrentPlayerHealth,
  getEquippedItemId,
  getMapleSyrupPotionIds,
  setCurrentPlayerHealth,
  setFirstTidekeeperPearlId,
  setRetakesPotion,
  setSecondTidekeeperPearlId,
  setStoredActivePotions,
} from "../../state/values";
import { stayAway } from "../../testing/testGame";
import { activeSpot, setActiveSpot, spotForId } from "../activity/activeSpot";
import { addItemStackToInventory, countItemInInventory, removeOneFromBags } from "../bags/bags";
import { toggleEquipItem } from "../gear/equipment";
import { maxPlayerHealth } from "../gear/playerHealth";
import { effectiveSkillLevel } from "../levels/effectiveSkillLevel";
import { getUpgradeCurrentValue, perkLevelCount, setPerkLevel } from "../levels/perks";
import { actionDurationFactor, applyPotionDose, effectiveEffectDuration, endPotionEffect } from "./effects";
import { activePotions, effectStartMillis, isEffectRunning } from "./runningEffects";

let phone: MemoryDevice;

// `openGame` has to finish before `startPlaying`, and both work on the device just made. Tests
// that replace `phone` must go through the same steps again.
beforeEach(async () => {
  phone = memoryDevice();
  await openGame(phone);
  startPlaying();
});

afterEach(stopPlaying);

/**
 * Starts the effect without taking the item from the bags, so the counts below change only through
 * syrup, retaking or an explicit removal. It reads `phone` at each call and so follows a replaced
 * device.
 */
function drink(itemId: ItemId) {
  applyPotionDose(itemId, phone.time.now());
}

test("an effect lasts to its last millisecond, and others go on", () => {
  const level = effectiveSkillLevel(woodcuttingSkill);
  drink(hasteTea);
  drink(woodcuttingPotion);
  phone.time.advance(5 * minuteMillis);
  // The potion's 5 minutes are exactly over, but its end is due one millisecond later. It comes
  // before the tea, though drunk after it, because the list follows the order of the set of all
  // consumables.
  expect(activePotions()).toEqual([woodcuttingPotion, hasteTea]);
  expect(effectiveSkillLevel(woodcuttingSkill)).toBe(level + 4);
  phone.time.advance(1);
  expect(activePotions()).toEqual([hasteTea]);
  expect(effectiveSkillLevel(woodcuttingSkill)).toBe(level);
});

test("a worn syrup lengthens one dose each; the worn one is the last", () => {
  addItemStackToInventory([mapleSyrup, 2]);
  toggleEquipItem(mapleSyrup);
  // Empties the list of notices, so that the next call is compared with those of the dose alone.
  takeNotices();
  drink(woodcuttingPotion);
  expect(takeNotices()).toMatchObject([{ text: "-1", image: "maple_syrup.png", afterMillis: 1000 }]);
  // Of the two syrups one is worn and one was left in the bags. The dose used the one in the bags
  // first, and lasts 5 + 3 = 8 minutes.
  expect([countItemInInventory(mapleSyrup), getEquippedItemId(syrupSlot)]).toEqual([0, mapleSyrup]);
  expect(effectiveEffectDuration(woodcuttingPotion)).toBe(8 * minuteMillis);
  drink(woodcuttingPotion);
  expect(getEquippedItemId(syrupSlot)).toBeUndefined();
  // One entry, not two: a new dose first takes out the syrup mark of the dose it replaces. The
  // third dose finds no syrup, so the mark goes and the duration is back at 5 minutes.
  expect(getMapleSyrupPotionIds()).toEqual([woodcuttingPotion]);
  drink(woodcuttingPotion);
  expect(effectiveEffectDuration(woodcuttingPotion)).toBe(5 * minuteMillis);
  expect([getMapleSyrupPotionIds(), getBlackberrySyrupPotionIds()]).toEqual([[], []]);
});

test("tomes and things of a fixed duration take no syrup", () => {
  addItemStackToInventory([mapleSyrup, 3]);
  toggleEquipItem(mapleSyrup);
  drink(tomeOfFire);
  drink(frontierFastlane);
  // Three were added and one is worn, which leaves two in the bags; neither dose took any.
  expect(countItemInInventory(mapleSyrup)).toBe(2);
});

test("a tome leaves its slot with the last piece, or once that has been read to its end", () => {
  addItemStackToInventory([tomeOfFire, 2]);
  toggleEquipItem(tomeOfFire);
  // A tome in a slot still counts as lying in the bags, so one of the two is left and the slot
  // stays filled.
  removeOneFromBags(tomeOfFire);
  phone.time.advance(250);
  expect(getEquippedItemId(firstTomeSlot)).toBe(tomeOfFire);
  drink(tomeOfFire);
  removeOneFromBags(tomeOfFire);
  phone.time.advance(250);
  // None is left in the bags, but a tome whose effect runs doesn't count as gone. The slot is
  // emptied only when the effect ends, which the following minute covers.
  expect(getEquippedItemId(firstTomeSlot)).toBe(tomeOfFire);
  phone.time.advance(minuteMillis);
  expect(getEquippedItemId(firstTomeSlot)).toBeUndefined();

  addItemStackToInventory([tomeOfFire, 1]);
  toggleEquipItem(tomeOfFire);
  // Sold, or thrown away.
  removeOneFromBags(tomeOfFire);
  phone.time.advance(250);
  expect(getEquippedItemId(firstTomeSlot)).toBeUndefined();
});

test("teachings and river clothes lengthen what runs, and taking the clothes off ends a tome at once", () => {
  drink(tomeOfFire);
  for (const piece of riverOutfitItems.slice(0, 3)) {
    addItemStackToInventory([piece, 1]);
    toggleEquipItem(piece);
  }
  setPerkLevel(teachingWellRead, perkLevelCount(teachingWellRead));
  setPerkLevel(teachingTheChosenOne, perkLevelCount(teachingTheChosenOne));
  // Three pieces add a second each to the tome's 30, which makes 33; the teaching's share is then
  // rounded up to whole seconds. Its value is looked up rather than written out, as is that of the
  // other teaching.
  const tomeSeconds = 33 + Math.ceil(33 * getUpgradeCurrentValue(teachingWellRead));
  expect(effectiveEffectDuration(tomeOfFire)).toBe(tomeSeconds * 1000);
  expect(effectiveEffectDuration(potionOfChoice)).toBe(
    Math.round(5 * (1 + getUpgradeCurrentValue(teachingTheChosenOne))) * minuteMillis,
  );
  phone.time.advance(tomeSeconds * 1000);
  expect(isEffectRunning(tomeOfFire)).toBe(true);
  toggleEquipItem(riverOutfitItems[0] as ItemId);
  phone.time.advance(1);
  expect(isEffectRunning(tomeOfFire)).toBe(false);
});

test("a potion is taken again while there is one and it is of use, live and away alike", async () => {
  const outcomes = [];
  // Both functions read `phone` when they are called, not when they are made, since each round
  // puts a new device there.
  for (const pass of [
    (millis: number) => phone.time.advance(millis),
    (millis: number) => stayAway(phone, millis),
  ]) {
    stopPlaying();
    phone = memoryDevice();
    await openGame(phone);
    startPlaying();
    setActiveSpot(spotForId(hemlockSpot));
    addItemStackToInventory([woodcuttingPotion, 2]);
    setRetakesPotion("Woodcutting Potion", true);
    drink(woodcuttingPotion);
    // With 5 minutes a dose, the two potions are taken at 5 minutes + 1 ms and 10 minutes + 2 ms.
    // At 12 minutes the bags are empty and the third dose runs.
    pass(12 * minuteMillis);
    outcomes.push([countItemInInventory(woodcuttingPotion), effectStartMillis(woodcuttingPotion)]);
    pass(10 * minuteMillis);
    outcomes.push([countItemInInventory(woodcuttingPotion), activePotions()]);
    addItemStackToInventory([woodcuttingPotion, 1]);
    drink(woodcuttingPotion);
    // Without an active spot the potion is of no use, so when this dose ends the one in the bags
    // stays there.
    setActiveSpot(undefined);
    pass(6 * minuteMillis);
    outcomes.push([countItemInInventory(woodcuttingPotion), activePotions()]);
  }
  // A new device starts at the same time as those of the rounds, so its clock gives the moment of
  // the first dose. Each retake comes one millisecond after the full 5 minutes, hence the `+ 1`
  // inside the doubling.
  const live = [
    [0, memoryDevice().time.now() + 2 * (5 * minuteMillis + 1)],
    [0, []],
    [1, []],
  ];
  expect(outcomes).toEqual([...live, ...live]);
});

test("each spice adds to the effect for a minute of its own", () => {
  const level = effectiveSkillLevel(attackSkill);
  drink(spiceCadet);
  phone.time.advance(minuteMillis / 2);
  drink(spiceCadet);
  drink(spiceCadet);
  // Three run at once at 5 levels each. The first began half a minute earlier, so it ends alone
  // and leaves 10.
  expect(effectiveSkillLevel(attackSkill)).toBe(level + 15);
  phone.time.advance(minuteMillis / 2 + 1);
  expect(effectiveSkillLevel(attackSkill)).toBe(level + 10);
  phone.time.advance(minuteMillis / 2);
  expect(activePotions()).toEqual([]);
});

test("the pearls speed up only what the player is there to see", () => {
  setFirstTidekeeperPearlId(pearl);
  setSecondTidekeeperPearlId(blackPearl);
  // The pearls alone change nothing; their bonus counts only while the Frontier Fastlane runs.
  // Together they give 0.3, so durations shrink to 0.7, compared loosely because these are binary
  // fractions.
  expect(actionDurationFactor()).toBe(1);
  drink(frontierFastlane);
  expect(actionDurationFactor()).toBeCloseTo(0.7, 12);
  expect(whileAway(actionDurationFactor)).toBe(1);
});

test("without the Vision Potion nobody stays in The Reflected Realm", () => {
  drink(visionPotion);
  setActiveSpot(spotForId(reflectedRealmLocation));
  // Ending another effect, even one that isn't running, must leave the player where they are.
  endPotionEffect(hasteTea);
  expect(activeSpot()?.id).toBe(reflectedRealmLocation);
  endPotionEffect(visionPotion);
  expect(activeSpot()).toBeUndefined();
});

test("health above the maximum goes with the effect that gave it", () => {
  drink(writOfHealth);
  setCurrentPlayerHealth(maxPlayerHealth());
  phone.time.advance(effectiveEffectDuration(writOfHealth) + 1);
  // The maximum is asked for again after the end, so it is the lower one, and the health set to
  // the raised maximum must have come down to it.
  expect([isEffectRunning(writOfHealth), getCurrentPlayerHealth()]).toEqual([false, maxPlayerHealth()]);
});

test("effects go on after a restart, and damaged ones are left out", async () => {
  const entry = (...parts: readonly unknown[]) => parts.join("``");
  const now = phone.time.now();
  // Only the second entry is sound. The others have a start below 1, an identifier that is no
  // consumable, parts that aren't numbers, or no start at all.
  setStoredActivePotions([
    entry(hasteTea, -1),
    entry(woodcuttingPotion, now - 4 * minuteMillis),
    entry(alchemySkill, now),
    entry("x", "y"),
    "",
  ]);
  stopPlaying();
  // The new device is given the stored values, so everything must be written before they are
  // handed over.
  await everythingWritten();
  phone = memoryDevice({ at: now + minuteMillis / 2, values: phone.storage.values });
  await openGame(phone);
  startPlaying();
  expect(activePotions()).toEqual([woodcuttingPotion]);
  // The potion had run 4 minutes when stored and 4.5 at the restart. The last half minute and one
  // millisecond end it, which shows that the end was planned from the stored start.
  phone.time.advance(minuteMillis / 2 + 1);
  expect(activePotions()).toEqual([]);
});

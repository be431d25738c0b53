import { beforeEach, expect, test } from "vitest";
import {
  attackPotion,
  fishingPotion,
  frontierFastlane,
  majorAttackPotion,
  masteryPotion,
  tomeOfFire,
  writOfAttack,
} from "../../content/items/ids";
import { memoryDevice } from "../../device/memoryDevice";
import { addItemStackToInventory } from "../../player/bags/bags";
import { applyPotionDose } from "../../player/effects/effects";
import { simulationAwareNowMillis } from "../../state/gameClock";
import { readValue } from "../../state/store";
import { openGame } from "../engine";
import { cyclePotionSortOrder, setPotionFilter, shownPotions } from "./potionScreen";
import { retakesPotion, toggleRetakePotion } from "./retakePotion";

beforeEach(() => openGame(memoryDevice()));

test("the potion screen lists what is held or works, in the player's order", () => {
  for (const item of [masteryPotion, fishingPotion, attackPotion, tomeOfFire, writOfAttack]) {
    addItemStackToInventory([item, 2]);
  }
  for (const item of [majorAttackPotion, frontierFastlane]) applyPotionDose(item, simulationAwareNowMillis());
  expect(shownPotions()).toEqual([masteryPotion, fishingPotion, attackPotion, majorAttackPotion]);
  setPotionFilter(2);
  expect(shownPotions()).toEqual([masteryPotion, fishingPotion]);
  setPotionFilter(1);
  for (const _ of ["by level", "by status"]) cyclePotionSortOrder();
  expect(shownPotions()[0]).toBe(majorAttackPotion);
});

test("the mark to take a potion again stays under its English name, off as well", () => {
  toggleRetakePotion(attackPotion);
  expect([retakesPotion(attackPotion), readValue("Attack Potion")]).toEqual([true, true]);
  toggleRetakePotion(attackPotion);
  expect([retakesPotion(attackPotion), readValue("Attack Potion")]).toEqual([false, false]);
});

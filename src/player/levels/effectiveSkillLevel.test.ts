/*
 * Checks how learned XP, running consumables and worn gear combine into a skill's level, and that
 * a recipe can be learned a single time. State is global, so a fresh game is opened beforehand,
 * and later expectations build on earlier changes within a test.
 */
import { beforeEach, expect, test } from "vitest";
import { findRecipeByOutput } from "../../catalogue/recipeLookup";
import { helmSlot } from "../../content/inventory/ids";
import {
  afterglowTeaTime,
  alchemistsMask,
  attackPotion,
  copperAxe,
  minorAttackPotion,
  spiceCadet,
  woodcuttingPotion,
} from "../../content/items/ids";
import { attackSkill, woodcuttingSkill } from "../../content/progression/ids";
import { memoryDevice } from "../../device/memoryDevice";
import { openGame } from "../../rules/engine";
import { learnRecipe } from "../../rules/progression/learnedRecipes";
import { takeNotices } from "../../state/notices";
import { setEquippedItemId, setRecipeLearned, setSkillXp } from "../../state/values";
import { applyPotionDose } from "../effects/effects";
import { effectiveSkillLevel } from "./effectiveSkillLevel";
import { totalLevel, xpForFractionalLevel } from "./levels";

beforeEach(() => openGame(memoryDevice()));

test("running consumables raise a level, and the Alchemist's Mask doubles what potions do", () => {
  setSkillXp(attackSkill, xpForFractionalLevel(40));
  for (const item of [minorAttackPotion, attackPotion, spiceCadet, woodcuttingPotion, afterglowTeaTime]) {
    applyPotionDose(item, Date.UTC(2026, 0, 5, 12));
  }
  const levels = () => [attackSkill, woodcuttingSkill].map(effectiveSkillLevel);
  expect(levels()).toEqual([40 + 1 + 3 + 5, 1 + 4 + 1]);
  setEquippedItemId(helmSlot, alchemistsMask);
  // The mask turns attack's 1 and 3 into 2 and 6 and woodcutting's 4 into 8; the 5 and the last 1
  // stay, as special consumables keep factor 1.
  expect(levels()).toEqual([40 + 2 + 6 + 5, 1 + 8 + 1]);
  // Boosts don't count here: raising attack from 1 to 40 adds 39 to the starting 24.
  expect(totalLevel()).toBe(24 + 39);
});

test("a recipe is learned once", () => {
  const recipe = findRecipeByOutput(copperAxe);
  if (!recipe) throw new Error("There is no such recipe.");
  setRecipeLearned(copperAxe, false);
  expect([learnRecipe(recipe, true), learnRecipe(recipe, true), learnRecipe(recipe, false)]).toEqual([
    true,
    false,
    false,
  ]);
  // toMatchObject compares array lengths too, so the third call, made with false, must have left
  // no notice.
  expect(takeNotices()).toMatchObject([{ text: "Copper Axe Learned" }, { text: "already known" }]);
});

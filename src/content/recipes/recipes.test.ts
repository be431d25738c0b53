/*
 * Checks the recipe tables against the rules that read them: that no recipe is left out of the
 * lists, that products carry skill, time and XP, and that lookup, amounts and availability give
 * the expected results. Exports of the sibling tables are gathered by a glob, while the lists come
 * from the catalogue, so a recipe declared but never listed shows up. The later tests change pets,
 * perks and learned recipes in the shared game state, which is opened anew before each test.
 */
import { beforeEach, expect, test } from "vitest";
import { itemForId } from "../../catalogue/itemLookup";
import { findRecipeByOutput, recipeProduct } from "../../catalogue/recipeLookup";
import {
  alchemyRecipes,
  allRecipes,
  carpentryRecipes,
  craftingRecipes,
  enchantingRecipes,
  smithingRecipes,
} from "../../catalogue/recipeSets";
import { memoryDevice } from "../../device/memoryDevice";
import { getRecipeInputs, getRecipeOutputs } from "../../player/knowledge/recipeAmounts";
import { isRecipeAvailable } from "../../player/knowledge/recipeAvailability";
import { recipeUnlockLevel } from "../../player/knowledge/recipeUnlockLevel";
import { setPerkLevel } from "../../player/levels/perks";
import { unlockPet } from "../../player/levels/pets";
import { openGame } from "../../rules/engine";
import { setRecipeLearned } from "../../state/values";
import { hemlockBoards, oil, oolichan, redFirBoards } from "../items/ids";
import {
  alchemySkill,
  carpentrySkill,
  cookingSkill,
  craftingSkill,
  enchantingSkill,
  legacyElectricity,
  legacyGoldRush,
  legacyTelegraph,
  petWoody,
  smithingSkill,
  teachingTopSecretTools,
} from "../progression/ids";
import { oilRecipe, pineKnotOilRecipe } from "./alchemy";
import { hemlockChairRecipe, redFirBedFrameRecipe, redFirBedRecipe } from "./carpentry";
import { harvestFestivalRecipe } from "./community";
import { cookingRecipes } from "./cooking";
import { amberRingRecipe, hemlockRingRecipe, jadeAxeRecipe } from "./crafting";
import { enchantWeaponForestForceRecipe, enchantWeaponProspectorsPerceptionRecipe } from "./enchanting";
import { goldDaggerRecipe, goldSmithingRecipes } from "./smithing";

// Without this, a perk or pet set in one test would still count in the next and shift its amounts
// and closed counts.
beforeEach(() => openGame(memoryDevice()));

/**
 * Vite expands the glob and, being eager, loads the modules at once. A new table file joins by
 * itself; test files are left out so that this one does not load itself.
 */
const tables = import.meta.glob<Record<string, unknown>>(["./*.ts", "!./*.test.ts"], { eager: true });

// Lists such as goldSmithingRecipes end in "Recipes" and so are not taken for recipes. The floor
// of 300 keeps the next check from passing on an empty glob.
test("each recipe stands once in the list of its skill", () => {
  const recipes = Object.values(tables).flatMap((table) => Object.entries(table).filter(([name]) => name.endsWith("Recipe")));
  const listed: readonly unknown[] = allRecipes();
  expect(recipes.length).toBeGreaterThan(300);
  expect(recipes.flatMap(([name, recipe]) => (listed.includes(recipe) ? [] : name))).toEqual([]);
  expect(new Set(listed).size).toBe(listed.length);
  expect(allRecipes()[0]).toBe(hemlockRingRecipe);
  expect(allRecipes().at(-1)).toBe(harvestFestivalRecipe);
  const amounts = allRecipes().flatMap(({ inputs, outputs }) => [...inputs, ...outputs]);
  expect(amounts.filter(([, count]) => count < 1)).toEqual([]);
  // The key of a learned recipe is made from its product, so two that are learned may not share one.
  const products = allRecipes().map(recipeProduct);
  // The filter keeps second and later makers of a product, so a single oil means exactly two
  // recipes make it and nothing else is shared.
  expect(products.filter((product, index) => products.indexOf(product) !== index)).toEqual([oil]);
});

test("what is made says by which skill, how long it takes and how much XP it gives", () => {
  const sets = [
    [craftingSkill, craftingRecipes()],
    [smithingSkill, smithingRecipes()],
    [cookingSkill, cookingRecipes],
    [alchemySkill, alchemyRecipes()],
    [carpentrySkill, carpentryRecipes()],
    [enchantingSkill, enchantingRecipes()],
  ] as const;
  // A product with no item also stays in, since undefined is not the skill. Zero seconds or zero
  // XP counts as missing.
  const incomplete = sets.flatMap(([skill, recipes]) =>
    recipes
      .map((recipe) => itemForId(recipeProduct(recipe)))
      .filter((item) => item?.skill !== skill || !item.secondsPerAction || !item.xpPerAction),
  );
  expect(incomplete.map((item) => item?.name)).toEqual([]);
});

test("recipes are found by what they make, and from what", () => {
  // With no input named, oil resolves to the pine knot recipe; naming oolichan picks the other.
  expect(findRecipeByOutput(oil)).toBe(pineKnotOilRecipe);
  expect(findRecipeByOutput(oil, oolichan)).toBe(oilRecipe);
  expect(findRecipeByOutput(oolichan)).toBeUndefined();
  expect([pineKnotOilRecipe, oilRecipe].map(recipeUnlockLevel)).toEqual([15, 64]);
  expect(enchantWeaponProspectorsPerceptionRecipe.outputs[0]?.[1]).toBe(3);
});

test("Woody saves boards on furniture and Electricity makes more oil, but recipes stay as they are", () => {
  unlockPet(petWoody);
  expect(getRecipeInputs(hemlockChairRecipe)).toEqual([[hemlockBoards, 7]]);
  expect(getRecipeInputs(redFirBedFrameRecipe)[0]).toEqual([redFirBoards, 19]);
  expect(getRecipeInputs(redFirBedRecipe)).toEqual(redFirBedRecipe.inputs);
  expect(getRecipeOutputs(pineKnotOilRecipe)).toEqual([[oil, 5]]);
  setPerkLevel(legacyElectricity, 1);
  expect(getRecipeOutputs(pineKnotOilRecipe)).toEqual([[oil, 25]]);
  expect(getRecipeOutputs(oilRecipe)).toEqual([[oil, 5]]);
  // The amounts are worked out on reading: the chair still lists 8 boards though Woody made it 7,
  // and the oil still lists 5 though the perk made it 25.
  expect([hemlockChairRecipe.inputs, pineKnotOilRecipe.outputs]).toEqual([[[hemlockBoards, 8]], [[oil, 5]]]);
});

test("some recipes have to be learned or opened by a perk", () => {
  // A function, because the count is taken again after the perks are set.
  const closed = () => allRecipes().filter((recipe) => !isRecipeAvailable(recipe)).length;
  const closedAtFirst = closed();
  setRecipeLearned(recipeProduct(amberRingRecipe) ?? 0, true);
  expect(isRecipeAvailable(amberRingRecipe)).toBe(true);
  const perks = [legacyGoldRush, teachingTopSecretTools, legacyTelegraph];
  const opened = [goldDaggerRecipe, jadeAxeRecipe, enchantWeaponForestForceRecipe];
  expect(opened.map(isRecipeAvailable)).toEqual([false, false, false]);
  for (const perk of perks) setPerkLevel(perk, 1);
  expect([...opened, ...goldSmithingRecipes].every(isRecipeAvailable)).toBe(true);
  // The 1 comes from the learned ring and the 8 from the gold rows marked closed; goldBar was open
  // already. In all, 14 fewer are closed.
  expect(closed()).toBe(closedAtFirst - 1 - 8 - 4 - 1);
});

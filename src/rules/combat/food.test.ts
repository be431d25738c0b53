import { beforeEach, expect, onTestFinished, test } from "vitest";
import { itemForId } from "../../catalogue/itemLookup";
import {
  cookedBluegill,
  cookedCoho,
  cookedTuna,
  elderwoodFoodBox,
  menteeTala,
  oakFoodBox,
} from "../../content/items/ids";
import { healthSkill } from "../../content/progression/ids";
import { memoryDevice } from "../../device/memoryDevice";
import { setBagInSlot } from "../../player/bags/bagContents";
import { addItemStackToInventory, countItemInInventory } from "../../player/bags/bags";
import { foodHealAmount } from "../../player/knowledge/itemValues";
import { xpForFractionalLevel } from "../../player/levels/levels";
import {
  getCurrentPlayerHealth,
  getEquippedFood,
  setCurrentPlayerHealth,
  setEquippedFood,
  setMenteeXp,
  setSkillXp,
  setUseNextFoodFromFoodBox,
} from "../../state/values";
import { openGame } from "../engine";
import { autoEatFood, nextFoodFromFoodBox } from "./food";
import { healPlayer } from "./health";

beforeEach(async () => {
  await openGame(memoryDevice());
  setSkillXp(healthSkill, xpForFractionalLevel(50));
});

function eatAt(health: number) {
  setCurrentPlayerHealth(health);
  return Object.fromEntries(autoEatFood());
}

test("the player eats until four fifths of the health are there, or the food is gone", () => {
  expect(eatAt(1)).toEqual({});
  addItemStackToInventory([cookedBluegill, 4]);
  setEquippedFood(cookedBluegill);
  const bite = foodHealAmount(cookedBluegill);
  expect(eatAt(40)).toEqual({});
  expect(eatAt(39)).toEqual({ [cookedBluegill]: 1 });
  expect(getCurrentPlayerHealth()).toBe(Math.min(50, 39 + bite));
  expect(eatAt(1)).toEqual({ [cookedBluegill]: 3 });
  expect(getCurrentPlayerHealth()).toBe(1 + 3 * bite);
  expect(getEquippedFood()).toBe(cookedBluegill);
});

test("food that heals nothing isn't eaten up at once", () => {
  const food = itemForId(cookedBluegill) as { healAmount: number };
  const { healAmount } = food;
  onTestFinished(() => {
    food.healAmount = healAmount;
  });
  food.healAmount = 0;
  addItemStackToInventory([cookedBluegill, 4]);
  setEquippedFood(cookedBluegill);
  expect(eatAt(1)).toEqual({});
});

test("a player whom Tala has taught goes on with the next food of a food box", () => {
  for (const [slot, box, food] of [
    [8, oakFoodBox, cookedTuna],
    [4, elderwoodFoodBox, cookedCoho],
  ] as const) {
    const kind = itemForId(box);
    if (kind?.kind === "box") setBagInSlot(slot, kind, [[food, 5]]);
  }
  setEquippedFood(cookedBluegill);
  expect(nextFoodFromFoodBox()).toBe(cookedCoho);
  setUseNextFoodFromFoodBox(true);
  expect(eatAt(30)).toEqual({});
  setMenteeXp(menteeTala, xpForFractionalLevel(50));
  expect(Object.keys(eatAt(30))).toEqual([`${cookedCoho}`]);
  expect(getEquippedFood()).toBe(cookedCoho);
  expect(countItemInInventory(cookedTuna)).toBe(5);
});

test("healing never leads above the maximum, and takes away what is above it", () => {
  setCurrentPlayerHealth(45);
  healPlayer(30);
  expect(getCurrentPlayerHealth()).toBe(50);
  setCurrentPlayerHealth(70);
  healPlayer(1);
  expect(getCurrentPlayerHealth()).toBe(50);
});

/*
 * Checks the chance of finding a pet through its factors: the action's scale, XP past the last
 * level, and gear. Rolls are passed in, so nothing here is random.
 */
import { beforeEach, expect, test } from "vitest";
import { bodySlot, bootsSlot } from "../../content/inventory/ids";
import { verdantBoots, verdantShirt } from "../../content/items/ids";
import { miningSkill, petJane, petLuna } from "../../content/progression/ids";
import { memoryDevice } from "../../device/memoryDevice";
import { openGame } from "../../rules/engine";
import { setEquippedItemId, setSkillXp } from "../../state/values";
import { isPetFound, unlockPet } from "./pets";

beforeEach(() => openGame(memoryDevice()));

test("XP beyond the last level and a Verdant outfit make a pet likelier, until it is found", () => {
  const scale = 2;
  const usualChance = 3.5e-7 * scale;
  // Brackets the chance: a roll just below it must find the pet and one just above must not.
  const isFoundAt = (chance: number) =>
    isPetFound(petLuna, chance * 0.999, scale) && !isPetFound(petLuna, chance * 1.001, scale);

  setSkillXp(miningSkill, 5_000_000);
  expect(isFoundAt(usualChance)).toBe(true);
  // Twice the 9,999,999 XP of level 99, so the factor is 2.
  setSkillXp(miningSkill, 19_999_998);
  expect(isFoundAt(usualChance * 2)).toBe(true);
  // About 500 times that XP, but the factor is capped at 100.
  setSkillXp(miningSkill, 5_000_000_000);
  expect(isFoundAt(usualChance * 100)).toBe(true);
  setEquippedItemId(bodySlot, verdantShirt);
  setEquippedItemId(bootsSlot, verdantBoots);
  expect(isFoundAt(usualChance * 140)).toBe(true);

  unlockPet(petLuna);
  expect(isPetFound(petLuna, 0, scale)).toBe(false);
  // With scale 0 the chance is 0, and the strict comparison keeps a roll of 0 from winning.
  expect(isPetFound(petJane, 0, 0)).toBe(false);
});

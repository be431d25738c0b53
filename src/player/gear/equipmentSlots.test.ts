/*
 * Checks how worn gear is matched against an item asked for and in what order the slots are
 * listed, with each test starting on a fresh in-memory game.
 */
import { beforeEach, expect, test } from "vitest";
import { enchantedItemId } from "../../catalogue/itemMatches";
import { allEquipmentSlots } from "../../content/inventory/equipmentSlots";
import { legsSlot } from "../../content/inventory/ids";
import { enchantLegsDefenceII, klyniteLegs, trailLegs } from "../../content/items/ids";
import { memoryDevice } from "../../device/memoryDevice";
import { openGame } from "../../rules/engine";
import { setEquippedItemId } from "../../state/values";
import { isItemEquipped, slotHoldsItem, slotPlaceholderImage } from "./equipmentSlots";

const enchantedLegs = enchantedItemId(enchantLegsDefenceII, trailLegs);

beforeEach(() => openGame(memoryDevice()));

test("an enchanted piece counts as the piece and as its enchantment, unless asked for exactly", () => {
  expect(slotHoldsItem(legsSlot, trailLegs)).toBe(false);
  setEquippedItemId(legsSlot, enchantedLegs);
  expect(
    [trailLegs, enchantLegsDefenceII, enchantedLegs, klyniteLegs].map((id) => isItemEquipped(id)),
  ).toEqual([true, true, true, false]);
  // With `false` the identifiers must be equal, so the enchanted legs no longer pass for the plain
  // ones.
  expect(isItemEquipped(trailLegs, false)).toBe(false);
  // Now the plain legs are worn and the enchanted ones asked for: the match works in both
  // directions.
  setEquippedItemId(legsSlot, trailLegs);
  expect(slotHoldsItem(legsSlot, enchantedLegs)).toBe(true);
});

test("the syrup's place is searched before those of the partners' boats", () => {
  const ids = allEquipmentSlots.map(({ id }) => id);
  // Position and id part ways here: index 28 holds slot 55, so a slot has to be found by its id.
  expect(ids.slice(27, 30)).toEqual([27, 55, 28]);
  expect(allEquipmentSlots.slice(0, 3).map(slotPlaceholderImage)).toEqual([
    "alpha_helm.png",
    "alpha_sword.png",
    "alpha_body.png",
  ]);
});

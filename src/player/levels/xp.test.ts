/*
 * Follows an amount of XP through potion factors, gear bonus and rounding into a skill's total,
 * and checks when that makes derived values outdated. Games are opened at a chosen hour because
 * the Lunar Elixir depends on the time of day.
 */
import { expect, test } from "vitest";
import { alchemyChairSlot } from "../../content/inventory/ids";
import { hemlockChair, lunarElixir, masteryPotion, miniMasteryPotion } from "../../content/items/ids";
import type { ItemId } from "../../content/items/types";
import { alchemySkill, legacyArithmometer } from "../../content/progression/ids";
import { memoryDevice } from "../../device/memoryDevice";
import { openGame } from "../../rules/engine";
import { conditionsRevision } from "../../state/conditions";
import { getSkillXp, setEquippedItemId } from "../../state/values";
import { applyPotionDose } from "../effects/effects";
import { xpForFractionalLevel } from "./levels";
import { setPerkLevel } from "./perks";
import { applyGainMultipliers, grantSkillXp } from "./xp";

async function openAt(hour: number, minute: number, ...potions: readonly ItemId[]) {
  // Built from local time, since the night check reads the local hour; a UTC date would shift the
  // cases with the machine's time zone.
  const at = new Date(2026, 0, 5, hour, minute).getTime();
  await openGame(memoryDevice({ at }));
  for (const potion of potions) applyPotionDose(potion, at);
}

test.each([
  ["no potion", 21, 0, [], 10.2, 11],
  ["a mastery potion", 12, 0, [masteryPotion], 10, 20],
  ["both mastery potions", 12, 0, [masteryPotion, miniMasteryPotion], 10, 20],
  ["the Lunar Elixir by day", 6, 0, [lunarElixir], 100, 102],
  ["the Lunar Elixir in the last minute of the night", 5, 59, [lunarElixir], 100, 111],
  ["the Lunar Elixir in the evening", 19, 59, [lunarElixir], 100, 102],
  ["the Lunar Elixir from 20:00 on", 20, 0, [lunarElixir], 50, 56],
  ["both kinds at night", 23, 0, [lunarElixir, masteryPotion], 20, 44],
])("%s", async (_, hour, minute, potions, amount, result) => {
  await openAt(hour, minute, ...potions);
  // Results are rounded up, so 10.2 becomes 11. In floating point 100 * 1.1 lies slightly above
  // 110, which is why 111 is expected, and likewise 56 for 50. Two mastery potions still give a
  // factor of 2, not 4.
  expect(applyGainMultipliers(amount)).toBe(result);
});

test("XP grows with potions and worn gear, a raw amount doesn't", async () => {
  await openAt(12, 0, masteryPotion);
  setEquippedItemId(alchemyChairSlot, hemlockChair);
  setPerkLevel(legacyArithmometer, 1);
  grantSkillXp(alchemySkill, 10);
  // With the perk the mastery factor is 4, making 40; the chair's bonus, rounded up, brings 41.
  expect(getSkillXp(alchemySkill)).toBe(41);
  grantSkillXp(alchemySkill, 10, { rawAmount: true });
  grantSkillXp(alchemySkill, undefined);
  // The raw 10 skips both steps, and undefined adds nothing: 41 + 10 = 51.
  expect(getSkillXp(alchemySkill)).toBe(51);
});

test("speeds and bonuses are worked out anew with a new level, and only then", async () => {
  await openAt(12, 0);
  const revision = conditionsRevision();
  // Level 2 takes 63 XP, so 62 leave the level and the revision alone; the next point changes
  // both.
  grantSkillXp(alchemySkill, xpForFractionalLevel(2) - 1);
  expect(conditionsRevision()).toBe(revision);
  grantSkillXp(alchemySkill, 1);
  expect(conditionsRevision()).toBeGreaterThan(revision);
});

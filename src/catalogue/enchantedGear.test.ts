/*
 * Checks enchanted gear from its identifier to the stats and bonuses it gives when worn. Each test
 * starts with a newly opened game in memory, so pets, perks and xp set in one don't reach the
 * next. Built pieces, however, are kept by the catalogue module and outlive a single test, which
 * is why no expectation may depend on a piece being new.
 */
import { beforeEach, expect, test } from "vitest";
import {
  copperDagger,
  copperLantern,
  echosEmbrace,
  enchantBodyHealthI,
  enchantGlovesAttackI,
  enchantGlovesAttackII,
  enchantGlovesCookedFood,
  enchantShieldForest,
  enchantWeaponBarBreaker,
  enchantWeaponDesert,
  fishingHat,
  gloamDuster,
  goldGloves,
  ironShield,
  ironSword,
  royalGloves,
  royalLantern,
  tomeOfFire,
} from "../content/items/ids";
import type { EnchantmentDefinition, ItemDefinition, ItemId } from "../content/items/types";
import {
  petJane,
  petJasper,
  petRufus,
  smithingSkill,
  teachingDeftDaggering,
  teachingHeadStart,
} from "../content/progression/ids";
import { memoryDevice } from "../device/memoryDevice";
import { adjustedGearStats, getEffectiveGearBonus } from "../player/gear/gearBonuses";
import { xpForFractionalLevel } from "../player/levels/levels";
import { getUpgradeCurrentValue, setPerkLevel } from "../player/levels/perks";
import { unlockPet } from "../player/levels/pets";
import { openGame } from "../rules/engine";
import { setSkillXp } from "../state/values";
import { applyEnchantment, baseItemOf, getEnchantmentOfItem } from "./enchantedGear";
import { isCombatGear, isSkillGear } from "./itemKinds";
import { itemForId } from "./itemLookup";
import { enchantedItemId, itemMatches } from "./itemMatches";
import { getItemDisplayName } from "./itemNames";

beforeEach(() => openGame(memoryDevice()));

/**
 * Goes straight to `applyEnchantment`, so a test can compare this way with the lookup of a
 * composite identifier.
 */
function enchanted(enchantment: ItemId, item: ItemId) {
  return applyEnchantment(itemForId(enchantment) as EnchantmentDefinition, itemForId(item) as ItemDefinition);
}

/**
 * Zeros are dropped, so an expectation also states that every stat it leaves out is 0.
 */
function wornStats(item: ItemDefinition | undefined) {
  if (!isCombatGear(item)) return undefined;
  return Object.fromEntries(Object.entries(adjustedGearStats(item)).filter(([, value]) => value !== 0));
}

test("an enchanted piece is built once, is named after both, and can be enchanted anew", () => {
  // 56700139 splits into enchantment 567 and piece 139: the quotient and the remainder of a
  // division by 100000.
  const sword = itemForId(56_700_139 as ItemId) as ItemDefinition;
  expect(getItemDisplayName(sword)).toBe("Iron Sword (BB)");
  // `toBe` asks for the same object, so this fails if the piece is built a second time.
  expect(enchanted(enchantWeaponBarBreaker, ironSword)).toBe(sword);
  expect(baseItemOf(sword)).toBe(itemForId(ironSword));
  expect(getEnchantmentOfItem(sword)?.id).toBe(enchantWeaponBarBreaker);

  // The old enchantment is stripped before the new identifier is made, so the two don't pile up.
  const desertSword = enchanted(enchantWeaponDesert, sword.id);
  expect(desertSword.id).toBe(enchantWeaponDesert * 100_000 + ironSword);
  // An enchantment that doesn't suit the piece yields the plain piece, by identifier as well as
  // directly.
  expect(itemForId(enchantedItemId(enchantGlovesAttackI, ironSword))).toBe(itemForId(ironSword));
  expect(enchanted(enchantWeaponDesert, tomeOfFire)).toBe(itemForId(tomeOfFire));

  // The same sword with another enchantment doesn't match: neither identifier is the other's plain
  // piece or enchantment.
  const matches = [ironSword, enchantWeaponBarBreaker, sword.id, desertSword.id, copperDagger, petJasper];
  expect(matches.map((id) => itemMatches(sword.id, id) && itemMatches(id, sword.id))).toEqual([
    true,
    true,
    true,
    false,
    false,
    false,
  ]);
});

test("an enchantment adds its stats or sets them, whatever the piece was", () => {
  expect(wornStats(enchanted(enchantGlovesAttackI, goldGloves))).toEqual({ attack: 2, defence: 2 });
  expect(wornStats(enchanted(enchantGlovesAttackII, goldGloves))).toEqual({ attack: 3, defence: 2 });
  expect(wornStats(enchanted(enchantBodyHealthI, gloamDuster))).toEqual({ health: 3 });
  // An enchantment without stats leaves the kind alone; one with stats gives the gloves stats
  // while they keep their bonus.
  expect(enchanted(enchantGlovesCookedFood, royalGloves).kind).toBe("skillGear");
  expect(enchanted(enchantGlovesAttackI, royalGloves)).toMatchObject({ bonus: 0.01, stats: { attack: 1 } });
  expect(wornStats(itemForId(echosEmbrace))).toBeUndefined();
});

test("pets and teachings count once, whether found before the enchanting or after it", () => {
  // Built before the pets and the teaching count, yet expected to show them, since they are added
  // at reading. Were they stored in the piece, they would be missing here or count twice below.
  const before = enchanted(enchantWeaponDesert, copperDagger);
  for (const pet of [petJane, petJasper, petRufus]) unlockPet(pet);
  setPerkLevel(teachingDeftDaggering, 2);
  expect(wornStats(before)).toEqual({ attack: 7, strength: 1, desert: 1 });
  expect(wornStats(enchanted(enchantWeaponBarBreaker, copperDagger))).toEqual({ attack: 7, strength: 1 });
  expect(wornStats(enchanted(enchantShieldForest, ironShield))).toEqual({
    attack: 1,
    strength: 1,
    defence: 7,
    forest: 1,
  });
  expect(wornStats(enchanted(enchantShieldForest, copperLantern))).toEqual({
    attack: 1,
    strength: 1,
    forest: 1,
  });
});

test("the Royal Lantern, enchanted or not, is as good as the best that the player could forge", () => {
  // Were either lantern no skill gear, the filter would drop it and the pairs below would fail.
  const lanterns = [itemForId(royalLantern), enchanted(enchantShieldForest, royalLantern)].filter(
    isSkillGear,
  );
  const bonusesAt = (level: number) => {
    setSkillXp(smithingSkill, xpForFractionalLevel(level));
    return lanterns.map(getEffectiveGearBonus);
  };
  // Levels on both sides of a step: the bonus rises on reaching 12 and again on reaching 87.
  expect([11, 12, 86, 87].map(bonusesAt)).toEqual([0.1, 0.2, 0.35, 0.4].map((bonus) => [bonus, bonus]));

  setPerkLevel(teachingHeadStart, 1);
  const hat = itemForId(fishingHat);
  expect(isSkillGear(hat) && getEffectiveGearBonus(hat)).toBe(
    0.05 + getUpgradeCurrentValue(teachingHeadStart),
  );
});

/*
 * Checks the rolls and damage rules of a fight by passing fixed numbers where the game would draw
 * random ones. The functions take these numbers in the order of their draws, so a changed order of
 * draws in rolls.ts changes what a case means. Only the spread of damage is tested with a seeded
 * generator.
 */
import { expect, test } from "vitest";
import { enemyById } from "../../catalogue/enemies";
import { spiderEnemy } from "../../content/combat/ids";
import { pickWeightedRandom, seededChance } from "../../device/chance";
import { applyDamageModifiers, combatXp, poisonDamage, reflectedDamage } from "../../rules/combat/damage";
import { giantSlayerBonus, maxHit, rollDamage, rollHitType } from "./rolls";

/** Gives these numbers one after the other. */
function chances(...numbers: number[]) {
  // A draw too many gives NaN, which makes comparisons false, instead of a believable roll.
  return () => numbers.shift() ?? Number.NaN;
}

test("a drop comes as often as its weight says", () => {
  const spider = enemyById(spiderEnemy)?.drops ?? [];
  const draw = (number: number) => pickWeightedRandom(spider, () => number)?.[1];
  // The shares meet at 1/7, 4/7 and 6/7. A number exactly on 1/7 still belongs to the first share,
  // while 0.15 is just past it.
  expect([0, 1 / 7, 0.15, 4 / 7 + 0.01, 6 / 7 + 0.01, 0.999].map(draw)).toEqual([
    undefined,
    undefined,
    1,
    2,
    3,
    3,
  ]);
});

test.each([
  { attack: 10, defence: 10, roll: 0.5, result: "miss" },
  { attack: 10, defence: 10, roll: 0.51, result: "hit" },
  { attack: 80, defence: 10, roll: 0, result: "hit" },
  { attack: 0, defence: 100, roll: 0.999, result: "miss" },
])(
  "attack $attack against defence $defence: a roll of $roll is a $result",
  ({ attack, defence, roll, result }) => {
    // Equal fighters have a threshold of 50, and a roll of 50 still misses. Attack 80 against 10
    // gives -2.5, so even 0 lands; 0 against 100 gives 125, so 99 misses. The second number, 0.1,
    // is not below the base critical chance and keeps landed blows plain.
    expect(rollHitType(attack, defence, 0, chances(roll, 0.1))).toBe(result);
  },
);

test("a critical blow is likelier with gear and the sum of several rolls", () => {
  expect(rollHitType(10, 10, 0, chances(0.9, 0.09))).toBe("crit");
  // 0.12 is critical only because the bonus raises the limit from 0.1 to 0.15.
  expect(rollHitType(10, 10, 0.05, chances(0.9, 0.12))).toBe("crit");
  // maxHit(30) is 11, so the three rolls give 1, 6 and 11.
  expect(rollDamage(maxHit(30), { rolls: 3 }, chances(0, 0.5, 0.999))).toBe(1 + 6 + 11);
  expect(rollDamage(maxHit(0), { minimum: 30 }, chances(0.999))).toBe(30);
  // All 500 rolls share one generator; a new one with the same seed for each roll would repeat its
  // first number. maxHit(8) is 3, hence the values 1 to 3.
  const rolls = Array.from(
    { length: 500 },
    (
      (chance) => () =>
        rollDamage(maxHit(8), {}, chance)
    )(seededChance(1)),
  );
  expect(new Set(rolls)).toEqual(new Set([1, 2, 3]));
});

test("Giant Slayer adds more against stronger enemies", () => {
  // The teaching's value counts towards the last step: 1 + 118 stays below 120, 1 + 119 reaches
  // it.
  expect([39, 40, 80, 118, 119].map((level) => giantSlayerBonus(1, level))).toEqual([0, 1, 2, 2, 3]);
  expect(giantSlayerBonus(0, 200)).toBe(0);
});

test("each modifier of a blow is rounded down in its turn", () => {
  const all = { isSlayerTarget: true, isRegionWeaponTarget: true, ancientCombatPotionRuns: true };
  expect(applyDamageModifiers(7, all).damage).toBe(13);
  const salve = { soulboundSalveRuns: true, candleBurnsForest: true, logBonus: 0.2 };
  expect(applyDamageModifiers(9, salve)).toEqual({ damage: 21, healing: 0 });
  expect(applyDamageModifiers(10, salve)).toEqual({ damage: 24, healing: 1 });
});

test("masks and potions return damage, and poison adds up", () => {
  expect(reflectedDamage(10, { mirroredMaskWorn: true, reflectingPotionRuns: true })).toBe(4);
  expect(reflectedDamage(10, { reflectingPotionRuns: true, alchemistsMaskWorn: true })).toBe(2);
  const poisons = { weaponPoisonRuns: true, basicWeaponPoisonRuns: true };
  expect(poisonDamage({ ...poisons, alchemistsMaskWorn: true, toxicPersonality: 3 })).toBe(9);
  expect(poisonDamage({ toxicPersonality: 3 })).toBe(0);
});

test("damage earns XP, up to a tenth more against stronger enemies", () => {
  expect(combatXp(12)).toEqual({ health: 12, style: 36 });
  expect(combatXp(12, 50)).toEqual({ health: 14, style: 40 });
  expect(combatXp(12, -5)).toEqual(combatXp(12));
});

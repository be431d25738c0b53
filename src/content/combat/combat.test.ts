/*
 * Checks the tables of enemies and places against each other, then the stats that
 * `enemyStatsAgainst` makes of them. The later tests go through `statsOf`, which finds an enemy by
 * name and sets it against a player without protection unless told otherwise. The expected numbers
 * rest on the enemy records, so changing the balance there means changing them here.
 */
import { expect, test } from "vitest";
import {
  combatLocationById,
  enemiesOfLocation,
  enemyById,
  enemyImageKey,
  isDeepWaterOpen,
  lowestEnemyWeight,
} from "../../catalogue/enemies";
import { type EnemyOpponent, enemyStatsAgainst } from "../../catalogue/enemyStats";
import { combatStatsLevel } from "../../player/levels/combatLevel";
import { allEnemies } from "./enemies";
import { deepForestLocation, timberDummyHardEnemy, wiltedWalkerEnemy, yetiEnemy } from "./ids";
import { combatLocations } from "./locations";
import type { EnemyId } from "./types";

test("every enemy lives in one place and has its own picture", () => {
  const homes = combatLocations.flatMap(enemiesOfLocation).map(enemyImageKey);
  // Both sides are sorted, so order doesn't count. An enemy without a place, or with two, makes
  // the lists differ.
  expect(homes.toSorted()).toEqual(allEnemies.map(enemyImageKey).sort());
  // A set drops duplicates, so two enemies with one picture would make it too small.
  expect(new Set(homes).size).toBe(allEnemies.length);
});

test("identifiers and names lead to the right records", () => {
  expect(enemyById(timberDummyHardEnemy)?.baseStats.health).toBe(150);
  expect(allEnemies.map(({ id }) => enemyById(id))).toEqual(allEnemies);
  for (const unknown of [-1, 1.5]) expect(enemyById(unknown as EnemyId)).toBeUndefined();
  // The picture key differs from the name of the constant and can't be derived from it.
  expect(enemyById(wiltedWalkerEnemy)).toMatchObject({ id: wiltedWalkerEnemy, imageKey: "withered_walker" });
  expect(combatLocationById(deepForestLocation)).toSatisfy((forest) => lowestEnemyWeight(forest) === 1);
  // The limit lies between these two: Deep Water is open at 0.509 and closed at 0.51.
  expect([0.509, 0.51].map(isDeepWaterOpen)).toEqual([true, false]);
});

const unprotected = { desert: 0, ocean: 0, mountain: 0, forest: 0 };
const protectedEverywhere = { desert: 1, ocean: 1, mountain: 1, forest: 1 };

function statsOf(name: string, opponent: Partial<EnemyOpponent> = {}) {
  const enemy = allEnemies.find((one) => one.name === name);
  // A renamed enemy fails here with its name instead of further on with an error about undefined.
  if (!enemy) throw new Error(name);
  // The opponent is spread last, so a protection that a test passes replaces the default.
  return enemyStatsAgainst({ protection: unprotected, ...opponent }, enemy);
}

test("an enemy fights harder in a region that the player isn't dressed for", () => {
  expect(statsOf("Scorpion").attack).toBe(60);
  expect(statsOf("Worble").strength).toBe(81);
  expect(statsOf("Old Knight").defence).toBe(202);
  expect(statsOf("Wolf").health).toBe(75);
  // Without protection the Wolf has half as much again: 50 * 1.5 = 75.
  expect(statsOf("Wolf", { protection: protectedEverywhere }).health).toBe(50);
  // Full protection in all four regions doesn't bring the Yeti down to its base: it keeps 90 * 1.5
  // = 135.
  expect(statsOf("Yeti", { protection: protectedEverywhere }).defence).toBe(135);
  expect(enemyById(yetiEnemy)?.baseStats.defence).toBe(90);
});

test("pets, enchantments, tomes and hats weaken or strengthen an enemy", () => {
  expect(statsOf("Bat", { hasThomas: true }).strength).toBe(1);
  expect(statsOf("Raccoon", { hasThomas: true }).strength).toBe(2);
  expect(statsOf("Spider", { wieldsForestForce: true }).health).toBe(7);
  // Without the tome and the Ice Breaker this was 202, so about a quarter is left.
  expect(statsOf("Old Knight", { tomeOfIceRuns: true, wearsIceBreaker: true }).defence).toBe(50);
  // Neither piece does anything to the Spider; what they do depends on the enemy.
  expect(statsOf("Spider", { wearsIceBreaker: true, wearsThirstThief: true })).toEqual(statsOf("Spider"));
  // Down from 81 against the same player without the Thirst Thief.
  expect(statsOf("Worble", { wearsThirstThief: true }).strength).toBe(60);
  expect(["Spider", "Kopiaklahs"].map((name) => combatStatsLevel(statsOf(name)))).toEqual([2, 200]);
});

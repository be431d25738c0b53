/*
 * Finds the token that summons an enemy and tells whether the player carries the one for the
 * selected enemy. The item records list enemies by token, so the first lookup turns them round
 * into a map that later calls reuse.
 */
import { combatTokenItems } from "../items/data/itemSets";
import type { ItemId } from "../items/types";
import { countItemInInventory } from "../player/bags/bags";
import { enemyById } from "../records/enemies";
import { itemForId } from "../records/itemLookup";
import { getSelectedConjuredCombatEnemyId } from "../state/values";
import { timberDummyEasyEnemy, timberDummyHardEnemy, timberDummyNormalEnemy } from "./data/ids";
import type { EnemyId } from "./types";

/** Called for practice: they teach more than they leave. */
export const timberDummies: readonly EnemyId[] = [
  timberDummyEasyEnemy,
  timberDummyNormalEnemy,
  timberDummyHardEnemy,
];

/**
 * Not built again once it is filled, so later changes to the token records would go unseen.
 */
let tokensByEnemy: ReadonlyMap<EnemyId, ItemId> | undefined;

function findTokens(): ReadonlyMap<EnemyId, ItemId> {
  const tokens = combatTokenItems.flatMap((token) => {
    const item = itemForId(token);
    // A token with two enemies gives two pairs; an item of another kind gives none.
    return item?.kind === "combatToken" ? item.conjuredEnemies.map((enemy) => [enemy, token] as const) : [];
  });
  // Should two tokens name the same enemy, the later one in `combatTokenItems` wins.
  return new Map(tokens);
}

/** The token that summons an enemy; most enemies come by themselves. */
export function conjureTokenForEnemy(enemy: EnemyId): ItemId | undefined {
  tokensByEnemy ??= findTokens();
  return tokensByEnemy.get(enemy);
}

/** The enemy that the player wants to summon. */
export function selectedConjuredEnemy() {
  // Going through the record turns an id that has none into undefined.
  return enemyById(getSelectedConjuredCombatEnemyId())?.id;
}

export function hasConjureTokenForSelectedEnemy() {
  const enemy = selectedConjuredEnemy();
  const token = enemy === undefined ? undefined : conjureTokenForEnemy(enemy);
  return token !== undefined && countItemInInventory(token) >= 1;
}

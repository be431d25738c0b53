/*
 * Finds which token summons which enemy and whether the player can summon the selected one. The
 * item definitions name enemies by token; the lookup turns this round, so that an enemy leads to
 * its token.
 */
import { enemyById } from "../../catalogue/enemies";
import { itemForId } from "../../catalogue/itemLookup";
import { timberDummyEasyEnemy, timberDummyHardEnemy, timberDummyNormalEnemy } from "../../content/combat/ids";
import type { EnemyId } from "../../content/combat/types";
import { combatTokenItems } from "../../content/items/itemSets";
import type { ItemId } from "../../content/items/types";
import { countItemInInventory } from "../../player/bags/bags";
import { getSelectedConjuredCombatEnemyId } from "../../state/values";

/** Called for practice: they teach more than they leave. */
export const timberDummies: readonly EnemyId[] = [
  timberDummyEasyEnemy,
  timberDummyNormalEnemy,
  timberDummyHardEnemy,
];

/**
 * Built at the first question and then kept, since it depends only on item definitions and not on
 * the state of the game.
 */
let tokensByEnemy: ReadonlyMap<EnemyId, ItemId> | undefined;

function findTokens(): ReadonlyMap<EnemyId, ItemId> {
  const tokens = combatTokenItems.flatMap((token) => {
    const item = itemForId(token);
    return item?.kind === "combatToken" ? item.conjuredEnemies.map((enemy) => [enemy, token] as const) : [];
  });
  // If two tokens named the same enemy, the later one in the list would win.
  return new Map(tokens);
}

/** The token that summons an enemy; most enemies come by themselves. */
export function conjureTokenForEnemy(enemy: EnemyId): ItemId | undefined {
  tokensByEnemy ??= findTokens();
  return tokensByEnemy.get(enemy);
}

/** The enemy that the player wants to summon. */
export function selectedConjuredEnemy() {
  return enemyById(getSelectedConjuredCombatEnemyId())?.id;
}

/**
 * False as well when no known enemy is selected or when the selected one needs no token.
 */
export function hasConjureTokenForSelectedEnemy() {
  const enemy = selectedConjuredEnemy();
  const token = enemy === undefined ? undefined : conjureTokenForEnemy(enemy);
  return token !== undefined && countItemInInventory(token) >= 1;
}

import { combatTokenItems } from "../items/data/itemSets";
import type { ItemId } from "../items/types";
import { countItemInInventory } from "../player/bags/bags";
import { enemyById } from "../records/enemies";
import { itemForId } from "../records/itemLookup";
import { getSelectedConjuredCombatEnemyId } from "../state/values";
import type { EnemyId } from "./types";

let tokensByEnemy: ReadonlyMap<EnemyId, ItemId> | undefined;

function findTokens(): ReadonlyMap<EnemyId, ItemId> {
  const tokens = combatTokenItems.flatMap((token) => {
    const item = itemForId(token);
    return item?.kind === "combatToken" ? item.conjuredEnemies.map((enemy) => [enemy, token] as const) : [];
  });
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

export function hasConjureTokenForSelectedEnemy() {
  const enemy = selectedConjuredEnemy();
  const token = enemy === undefined ? undefined : conjureTokenForEnemy(enemy);
  return token !== undefined && countItemInInventory(token) >= 1;
}

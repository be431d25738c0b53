/*
 * Tells which enemies leave an item behind, anywhere or at one place. Both questions use the same
 * test, which is built for the item and then run on one enemy after another.
 */
import { echoAdjustedDrops } from "../expeditions/echo/echoAdjustedDrops";
import type { ItemId } from "../items/types";
import { enemiesOfLocation } from "../records/enemies";
import { allEnemies } from "./data/enemies";
import type { CombatLocation, EnemyDefinition } from "./types";

/**
 * An entry can lack its drop, which then matches no item.
 */
const dropsItem = (item: ItemId) => (enemy: EnemyDefinition) =>
  echoAdjustedDrops(enemy.id).some(([drop]) => drop?.[0] === item);

export function isDroppedByAnyEnemy(item: ItemId) {
  return allEnemies.some(dropsItem(item));
}

/** The enemies of a place that may leave the item behind. */
export function enemiesDropping(location: CombatLocation, item: ItemId) {
  return enemiesOfLocation(location).filter(dropsItem(item));
}

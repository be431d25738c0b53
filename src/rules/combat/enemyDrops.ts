/*
 * Answers which enemies may leave an item behind, for the whole game or for one place, from the
 * drops as an echo adjusts them.
 */
import { enemiesOfLocation } from "../../catalogue/enemies";
import { allEnemies } from "../../content/combat/enemies";
import type { CombatLocation, EnemyDefinition } from "../../content/combat/types";
import type { ItemId } from "../../content/items/types";
import { echoAdjustedDrops } from "../echo/echoAdjustedDrops";

/**
 * Takes the item first, so that the result fits straight into some and filter. Entries without a
 * drop never match.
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

import { echoAdjustedDrops } from "../expeditions/echo/echoAdjustedDrops";
import { enemiesOfLocation } from "../records/enemies";
import { allEnemies } from "./data/enemies";
import type { CombatLocation, EnemyDefinition } from "./types";

const dropsItem = (item: number) => (enemy: EnemyDefinition) =>
  echoAdjustedDrops(enemy.id).some(([drop]) => drop?.[0] === item);

export function isDroppedByAnyEnemy(item: number) {
  return allEnemies.some(dropsItem(item));
}

/** The enemies of a place that may leave the item behind. */
export function enemiesDropping(location: CombatLocation, item: number) {
  return enemiesOfLocation(location).filter(dropsItem(item));
}

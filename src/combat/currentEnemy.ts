import {
  getCombatSpotEnemyHealth,
  getCombatSpotEnemyId,
  setCombatSpotEnemyHealth,
  setCombatSpotEnemyId,
} from "../state/values";
import { effectiveEnemyStats } from "./effectiveEnemyStats";
import { enemyById } from "./enemies";

/** Who stands at a place; nobody between a defeat and the next enemy. */
export function currentEnemy(locationId: number): number | undefined {
  return enemyById(getCombatSpotEnemyId(locationId))?.id;
}

/** Puts an enemy in full health at a place, or leaves the place empty. */
export function setCurrentEnemy(locationId: number, enemy: number | undefined) {
  setCombatSpotEnemyId(locationId, enemy);
  resetEnemyHealth(locationId);
}

/** What the enemy there has left. One that nobody has hit yet is in full health. */
export function enemyHealth(locationId: number): number {
  const enemy = currentEnemy(locationId);
  if (enemy === undefined) return 0;
  return getCombatSpotEnemyHealth(locationId) ?? effectiveEnemyStats(enemy).health;
}

export function resetEnemyHealth(locationId: number) {
  setCombatSpotEnemyHealth(locationId, undefined);
}

/** Lowers the health of the enemy there; true when it has none left. */
export function takeDamage(locationId: number, damage: number): boolean {
  const left = Math.max(0, enemyHealth(locationId) - damage);
  setCombatSpotEnemyHealth(locationId, left);
  return left === 0;
}

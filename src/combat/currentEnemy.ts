import { getCombatSpotEnemyHealth, getCombatSpotEnemyId } from "../state/values";
import { effectiveEnemyStats } from "./effectiveEnemyStats";
import { enemyById } from "./enemies";

/** Who stands at a place; nobody between a defeat and the next enemy. */
export function currentEnemy(locationId: number): number | undefined {
  return enemyById(getCombatSpotEnemyId(locationId))?.id;
}

/** What the enemy there has left. One that nobody has hit yet is in full health. */
export function enemyHealth(locationId: number): number {
  const enemy = currentEnemy(locationId);
  if (enemy === undefined) return 0;
  return getCombatSpotEnemyHealth(locationId) ?? effectiveEnemyStats(enemy).health;
}

import { enemyById } from "../../catalogue/enemies";
import type { EnemyId } from "../../content/combat/types";
import {
  getCombatSpotEnemyFullHealth,
  getCombatSpotEnemyHealth,
  getCombatSpotEnemyId,
  setCombatSpotEnemyFullHealth,
  setCombatSpotEnemyHealth,
  setCombatSpotEnemyId,
} from "../../state/values";
import { effectiveEnemyStats } from "./effectiveEnemyStats";

/** Who stands at a place; nobody between a defeat and the next enemy. */
export function currentEnemy(locationId: number): EnemyId | undefined {
  return enemyById(getCombatSpotEnemyId(locationId))?.id;
}

/** Puts an enemy in full health at a place, or leaves the place empty. */
export function setCurrentEnemy(locationId: number, enemy: EnemyId | undefined) {
  setCombatSpotEnemyId(locationId, enemy);
  resetEnemyHealth(locationId);
}

/** The health with which the enemy there has come, whatever the player has put on since. */
export function fullEnemyHealth(locationId: number): number {
  const enemy = currentEnemy(locationId);
  if (enemy === undefined) return 0;
  return getCombatSpotEnemyFullHealth(locationId) ?? effectiveEnemyStats(enemy).health;
}

/**
 * What the enemy there has left. One that nobody has hit yet is in full health, and none has more than
 * that: old saves can hold the health of the enemy before.
 */
export function enemyHealth(locationId: number): number {
  const full = fullEnemyHealth(locationId);
  const left = getCombatSpotEnemyHealth(locationId) ?? full;
  return left < 1 || left > full ? full : left;
}

/** Heals the enemy there; how much health it has depends on the player, as it finds them now. */
export function resetEnemyHealth(locationId: number) {
  const enemy = currentEnemy(locationId);
  setCombatSpotEnemyHealth(locationId, undefined);
  setCombatSpotEnemyFullHealth(
    locationId,
    enemy === undefined ? undefined : effectiveEnemyStats(enemy).health,
  );
}

/** Old saves don't say with which health the enemy there has come. */
export function loadEnemyHealth(locationId: number) {
  if (getCombatSpotEnemyFullHealth(locationId) !== undefined) return;
  setCombatSpotEnemyFullHealth(locationId, fullEnemyHealth(locationId));
}

/** What a blow did to the enemy. */
export interface DealtDamage {
  /** Never more than the health that was left. */
  readonly dealt: number;
  readonly died: boolean;
}

/** Lowers the health of the enemy there. */
export function takeDamage(locationId: number, damage: number): DealtDamage {
  const before = enemyHealth(locationId);
  const died = damage >= before;
  // The dead make room for the next enemy, in full health.
  setCombatSpotEnemyHealth(locationId, died ? undefined : before - damage);
  return { dealt: died ? before : damage, died };
}

/*
 * Works out the numbers an enemy has against this player, by joining the enemy's catalogue entry
 * with a description of the player: protection by region, a pet, a running tome and certain worn
 * items. That description doesn't depend on the enemy, so one opponentOfEnemies serves them all,
 * and enemyStatsAgainst does the arithmetic.
 */
import { fullStats } from "../../catalogue/combatStats";
import { enemyById } from "../../catalogue/enemies";
import { type EnemyOpponent, enemyStatsAgainst, type GearRegionTotals } from "../../catalogue/enemyStats";
import type { EnemyId } from "../../content/combat/types";
import { enchantWeaponForestForce, iceBreaker, thirstThief, tomeOfIce } from "../../content/items/ids";
import type { CombatStats } from "../../content/items/types";
import { petThomas } from "../../content/progression/ids";
import { whileConditionsHold, whileConditionsHoldFor } from "../../state/conditions";
import { isEffectRunning } from "../effects/runningEffects";
import { isItemEquipped } from "../gear/equipmentSlots";
import { wornCombatStats } from "../gear/wornStats";
import { isPetUnlocked } from "../levels/pets";

/** What the worn gear protects from in each region. */
export function gearRegionTotals(): GearRegionTotals {
  return wornCombatStats();
}

const opponentOfEnemies = whileConditionsHold(
  (): EnemyOpponent => ({
    protection: gearRegionTotals(),
    hasThomas: isPetUnlocked(petThomas),
    wieldsForestForce: isItemEquipped(enchantWeaponForestForce),
    tomeOfIceRuns: isEffectRunning(tomeOfIce),
    wearsIceBreaker: isItemEquipped(iceBreaker),
    wearsThirstThief: isItemEquipped(thirstThief),
  }),
);

/** The numbers that an enemy fights with now, against the player as dressed and prepared. */
export const effectiveEnemyStats = whileConditionsHoldFor((enemyId: EnemyId): CombatStats => {
  const enemy = enemyById(enemyId);
  // An id that the catalogue doesn't know gets fullStats({}) instead of undefined, so callers can
  // read a field such as health without a check.
  return enemy ? enemyStatsAgainst(opponentOfEnemies(), enemy) : fullStats({});
});

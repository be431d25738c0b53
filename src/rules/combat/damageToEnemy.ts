/*
 * Takes health from the enemy in the active fight and, when it dies, settles the kill and plans
 * the arrival of the next one. The player's blows and reflected damage can both end a fight here,
 * so callers must expect the place to be empty afterwards.
 */
import type { CombatLocation, EnemyId } from "../../content/combat/types";
import { activeCombatSpot, enemyBlowEvent, playerBlowEvent } from "../../player/activity/activeSpot";
import { currentEnemy, type DealtDamage, setCurrentEnemy, takeDamage } from "../../player/fight/currentEnemy";
import { dropEvents, scheduleEvent } from "../../state/eventQueue";
import { simulationAwareNowMillis } from "../../state/gameClock";
import { collectCombatDrops } from "./collectDrops";
import { type DamageType, showDamageToEnemy } from "./fightDisplay";
import { applyKillEffects, countEnemyKill } from "./killEffects";
import { nextEnemyDelayMillis } from "./nextEnemyDelay";

/** Brings the next enemy to the place that it is about. */
export const nextEnemyEvent = "nextEnemy";

/**
 * Shared answer for a blow that meets nobody, so that callers needn't handle undefined.
 */
const nobodyHit: DealtDamage = { dealt: 0, died: false };

/** Deals damage to whoever stands where the player fights. What lands while nobody is there is lost. */
export function damageCurrentEnemy(damage: number, type: DamageType = "normal"): DealtDamage {
  const location = activeCombatSpot();
  const enemy = location && currentEnemy(location.id);
  if (!location || enemy === undefined) return nobodyHit;
  const result = takeDamage(location.id, damage);
  showDamageToEnemy(result.dealt, type);
  if (result.died) onCurrentEnemyDefeated(location, enemy);
  return result;
}

function onCurrentEnemyDefeated(location: CombatLocation, enemy: EnemyId) {
  // Drops come first, because the time that their messages take delays those of the kill effects.
  const afterMillis = collectCombatDrops(location, enemy);
  countEnemyKill(enemy);
  applyKillEffects(enemy, { afterMillis });
  setCurrentEnemy(location.id, undefined);
  // Blows already planned belonged to the dead enemy; left in the queue, they could strike in the
  // next one's fight.
  dropEvents(playerBlowEvent);
  dropEvents(enemyBlowEvent);
  const duration = nextEnemyDelayMillis();
  const dueMillis = simulationAwareNowMillis() + duration;
  scheduleEvent({ kind: nextEnemyEvent, subject: location.id, duration, dueMillis });
}

import { activeCombatSpot, enemyBlowEvent, playerBlowEvent } from "../player/activity/activeSpot";
import { currentEnemy, enemyHealth, setCurrentEnemy, takeDamage } from "../player/fight/currentEnemy";
import { dropEvents, scheduleEvent } from "../state/eventQueue";
import { simulationAwareNowMillis } from "../state/store";
import { collectCombatDrops } from "./collectDrops";
import { showDamageToEnemy } from "./fightDisplay";
import { applyKillEffects, countEnemyKill } from "./killEffects";
import { nextEnemyDelayMillis } from "./nextEnemyDelay";
import type { CombatLocation, DamageType } from "./types";

/** Brings the next enemy to the place that it is about. */
export const nextEnemyEvent = "nextEnemy";

/** What a blow did to the enemy. */
export interface DealtDamage {
  /** Never more than the health that was left. */
  readonly dealt: number;
  readonly died: boolean;
}

const nobodyHit: DealtDamage = { dealt: 0, died: false };

/** Deals damage to whoever stands where the player fights. What lands while nobody is there is lost. */
export function damageCurrentEnemy(damage: number, type: DamageType = "normal"): DealtDamage {
  const location = activeCombatSpot();
  const enemy = location && currentEnemy(location.id);
  if (!location || enemy === undefined) return nobodyHit;
  const before = enemyHealth(location.id);
  const died = takeDamage(location.id, damage);
  const dealt = died ? before : damage;
  showDamageToEnemy(dealt, type);
  if (died) onCurrentEnemyDefeated(location, enemy);
  return { dealt, died };
}

function onCurrentEnemyDefeated(location: CombatLocation, enemy: number) {
  collectCombatDrops(location, enemy);
  countEnemyKill(enemy);
  applyKillEffects(enemy);
  setCurrentEnemy(location.id, undefined);
  dropEvents(playerBlowEvent);
  dropEvents(enemyBlowEvent);
  const duration = nextEnemyDelayMillis();
  const dueMillis = simulationAwareNowMillis() + duration;
  scheduleEvent({ kind: nextEnemyEvent, subject: location.id, duration, dueMillis });
}

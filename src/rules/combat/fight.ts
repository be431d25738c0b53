import { combatLocationById } from "../../catalogue/enemies";
import { tomeOfFire } from "../../content/items/ids";
import { activeCombatSpot, enemyBlowEvent, playerBlowEvent } from "../../player/activity/activeSpot";
import { effectiveEffectDuration, speedChangeEvent } from "../../player/effects/effects";
import { fireTickEvent, startFireTicks } from "../../player/effects/fireTicks";
import { effectStartMillis } from "../../player/effects/runningEffects";
import { currentEnemy } from "../../player/fight/currentEnemy";
import { rollEnemyForLocation } from "../../player/fight/enemyChoice";
import {
  type DueEvent,
  dropEvents,
  type EventHandler,
  nextEventOf,
  periodStart,
} from "../../state/eventQueue";
import { getActiveSpotStartMillis } from "../../state/values";
import { timeArborion } from "./arborionTimes";
import { enemyAttackIntervalMillis, playerAttackIntervalMillis } from "./attackIntervals";
import { damageCurrentEnemy, nextEnemyEvent } from "./damageToEnemy";
import { onEnemyBlow, scheduleEnemyBlow } from "./enemyBlow";
import { lateHitEvents, onLateHit, onPlayerBlow, schedulePlayerBlow } from "./playerBlow";
import { syncPlayerAttackBar } from "./syncPlayerAttackBar";

/** Both fighters begin to swing anew. */
export function startFight() {
  const location = activeCombatSpot();
  if (!location || currentEnemy(location.id) === undefined) return;
  dropEvents(playerBlowEvent);
  dropEvents(enemyBlowEvent);
  schedulePlayerBlow();
  scheduleEnemyBlow();
}

function onNextEnemy({ subject }: DueEvent) {
  const location = combatLocationById(subject);
  if (!location) return;
  // The player may have summoned another enemy meanwhile, and perhaps fights it already.
  if (currentEnemy(location.id) === undefined) rollEnemyForLocation(location);
  if (activeCombatSpot() !== location || nextEventOf(playerBlowEvent)) return;
  timeArborion(location.id);
  startFight();
}

/** After a start the blows go on where they were when the game was last seen. */
export function resumeFight() {
  if (!activeCombatSpot()) return;
  const start = getActiveSpotStartMillis();
  schedulePlayerBlow(periodStart(start, playerAttackIntervalMillis()));
  scheduleEnemyBlow(periodStart(start, enemyAttackIntervalMillis()));
}

/** What is left of a burn when the game is opened. */
export function startTomeOfFireBurn() {
  const start = effectStartMillis(tomeOfFire);
  if (start !== undefined) startFireTicks(start, effectiveEffectDuration(tomeOfFire));
}

/** All that can happen in a fight at a moment of its own. */
export const fightEvents: readonly (readonly [kind: string, handler: EventHandler])[] = [
  [playerBlowEvent, onPlayerBlow],
  [enemyBlowEvent, onEnemyBlow],
  [speedChangeEvent, syncPlayerAttackBar],
  [nextEnemyEvent, onNextEnemy],
  [fireTickEvent, ({ amount = 0 }) => damageCurrentEnemy(amount, "fire")],
  ...Object.values(lateHitEvents).map((kind) => [kind, onLateHit] as const),
];

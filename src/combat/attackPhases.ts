import { enemyBlowEvent, playerBlowEvent } from "../player/activity/activeSpot";
import { barPhase, nextEventOf } from "../state/eventQueue";
import { enemyAttackIntervalMillis, playerAttackIntervalMillis } from "./attackIntervals";

/** What the player's bar needs to fill in phase with the clock by itself; nothing while nobody is there to hit. */
export function playerAttackPhase() {
  // The blow knows how long it takes: gear may have changed since it began.
  const interval = nextEventOf(playerBlowEvent)?.amount ?? playerAttackIntervalMillis();
  return barPhase(playerBlowEvent, interval);
}

export function enemyAttackPhase() {
  return barPhase(enemyBlowEvent, enemyAttackIntervalMillis());
}

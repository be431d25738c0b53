import { enemyBlowEvent, playerBlowEvent } from "../player/activity/activeSpot";
import { barPhase } from "../state/eventQueue";

/** What the player's bar needs to fill in phase with the clock by itself; nothing while nobody is there to hit. */
export function playerAttackPhase() {
  return barPhase(playerBlowEvent);
}

export function enemyAttackPhase() {
  return barPhase(enemyBlowEvent);
}

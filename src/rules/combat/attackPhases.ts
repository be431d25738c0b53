import { enemyBlowEvent, playerBlowEvent } from "../../player/activity/activeSpot";
import { barPhase } from "../../state/eventQueue";

/** The bar that fills until the player's next blow; nothing while nobody is there to hit. */
export function playerAttackPhase() {
  return barPhase(playerBlowEvent);
}

export function enemyAttackPhase() {
  return barPhase(enemyBlowEvent);
}

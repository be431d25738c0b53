import { playerBlowEvent } from "../player/activity/activeSpot";
import { dropEvents, nextEventOf, scheduleEvent } from "../state/eventQueue";
import { simulationAwareNowMillis } from "../state/store";
import { playerAttackIntervalMillis } from "./attackIntervals";

/** Makes the blow under way as quick as the player is now; the part of it that is done stays done. */
export function syncPlayerAttackBar() {
  const blow = nextEventOf(playerBlowEvent);
  const interval = playerAttackIntervalMillis();
  if (!blow?.amount || blow.amount === interval) return;
  const nowMillis = simulationAwareNowMillis();
  const leftMillis = Math.round(((blow.dueMillis - nowMillis) * interval) / blow.amount);
  dropEvents(playerBlowEvent);
  scheduleEvent({ ...blow, amount: interval, dueMillis: nowMillis + leftMillis });
}

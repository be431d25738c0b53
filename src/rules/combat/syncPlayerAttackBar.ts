import { playerBlowEvent } from "../../player/activity/activeSpot";
import { dropEvents, nextEventOf, scheduleEvent } from "../../state/eventQueue";
import { simulationAwareNowMillis } from "../../state/gameClock";
import { playerAttackIntervalMillis } from "./attackIntervals";

/** Makes the blow under way as quick as the player is now; the part of it that is done stays done. */
export function syncPlayerAttackBar() {
  const blow = nextEventOf(playerBlowEvent);
  const duration = playerAttackIntervalMillis();
  if (!blow?.duration || blow.duration === duration) return;
  const nowMillis = simulationAwareNowMillis();
  const leftMillis = Math.round(((blow.dueMillis - nowMillis) * duration) / blow.duration);
  dropEvents(playerBlowEvent);
  scheduleEvent({ ...blow, duration, dueMillis: nowMillis + leftMillis });
}

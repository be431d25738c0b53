import { dropEvents, gameMillis, scheduleEvent } from "../../state/eventQueue";

/** The Tome of Fire burns the enemy once more. */
export const fireTickEvent = "fireTick";

const ticks = 10;
const damage = 3;

/** Plans what is still to come of a burn that began at the given time. There is only ever one. */
export function startFireTicks(startMillis: number, durationMillis: number) {
  dropEvents(fireTickEvent);
  const period = Math.trunc(durationMillis / ticks);
  const nowMillis = gameMillis();
  for (let tick = 1; tick <= ticks; tick += 1) {
    const dueMillis = startMillis + tick * period;
    if (dueMillis > nowMillis) scheduleEvent({ kind: fireTickEvent, amount: damage, dueMillis });
  }
}

import { allInventoryStacks } from "../inventory/bags";
import { continueAt, reachedTime, runEventsUntil, whileAway } from "../state/eventQueue";
import { withWritingSuspended } from "../state/store";
import { setLastInteractionMillis } from "../state/values";
import { session } from "../state/valueTable";

const longestAbsence = 24 * 60 * 60 * 1000;

export interface OfflineSummary {
  /** The time away that counted, in milliseconds. */
  readonly elapsedMs: number;
  /** How many of each item the player has more than before. */
  readonly itemsGained: ReadonlyMap<number, number>;
}

const emptySummary: OfflineSummary = { elapsedMs: 0, itemsGained: new Map() };

/** What the player gained while away and has not read yet. */
export const [getOfflineSummary, setOfflineSummary] = session(emptySummary);

export function closeOfflineReport() {
  setOfflineSummary(emptySummary);
}

/** Turns the time since the game was last seen, at most a day, into progress. */
export function computeOfflineProgress(nowMillis: number) {
  const lastSeen = reachedTime();
  const elapsedMs = Math.min(nowMillis - lastSeen, longestAbsence);
  withWritingSuspended(() => {
    const before = new Map(allInventoryStacks());
    whileAway(() => runEventsUntil(lastSeen + elapsedMs));
    continueAt(nowMillis);
    // In the same transaction as the gains, or the same hours could be paid twice.
    setLastInteractionMillis(nowMillis);
    const gains = allInventoryStacks()
      .map(([itemId, count]) => [itemId, count - (before.get(itemId) ?? 0)] as const)
      .filter(([, count]) => count > 0);
    if (gains.length > 0) setOfflineSummary({ elapsedMs, itemsGained: new Map(gains) });
  });
}

import type { ItemAmount } from "../../items/types";
import { isAway } from "../../state/eventQueue";

/** What single actions and fights brought while the player was away, for the report. */
export interface AwayTally {
  readonly itemsGained: Map<number, number>;
  readonly foodEaten: Map<number, number>;
  logsBurned: number;
}

function emptyTally(): AwayTally {
  return { itemsGained: new Map(), foodEaten: new Map(), logsBurned: 0 };
}

let tally = emptyTally();

/** Begins a new tally and hands the former one over. */
export function takeAwayTally() {
  const taken = tally;
  tally = emptyTally();
  return taken;
}

export function addCounts(counts: Map<number, number>, more: Iterable<ItemAmount>) {
  for (const [item, count] of more) {
    // Pets have negative identifiers; they present themselves on their own page.
    if (item >= 0) counts.set(item, (counts.get(item) ?? 0) + count);
  }
}

/** To be told of every gain of an action or a kill; in live play the player sees it happen. */
export function noteGains(gains: readonly ItemAmount[]) {
  if (isAway()) addCounts(tally.itemsGained, gains);
}

export function noteFoodEaten(eaten: Iterable<ItemAmount>) {
  if (isAway()) addCounts(tally.foodEaten, eaten);
}

export function noteLogBurned() {
  if (isAway()) tally.logsBurned += 1;
}

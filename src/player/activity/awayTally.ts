import type { ItemAmount, ItemId } from "../../items/types";
import { isAway } from "../../state/eventQueue";
import { type MessageNotice, showMessage } from "../../state/notices";

/** What ends the work, or lets it bring nothing; a success when the work has reached its end. */
export type Setback = Pick<MessageNotice, "text" | "image" | "success">;

/** What single actions and fights brought while the player was away, for the report. */
export interface AwayTally {
  readonly itemsGained: Map<ItemId, number>;
  readonly foodEaten: Map<ItemId, number>;
  logsBurned: number;
  /** The last one: the player hears of it when the report closes. */
  setback?: Setback;
  /** What the work went on without, and more slowly; the player hears of it besides. */
  slowdown?: Setback;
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

export function addCounts<Id extends number>(
  counts: Map<Id, number>,
  more: Iterable<readonly [id: Id, count: number]>,
) {
  for (const [id, count] of more) {
    // Pets have negative identifiers; they present themselves on their own page.
    if (id >= 0) counts.set(id, (counts.get(id) ?? 0) + count);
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

function tell(kind: "setback" | "slowdown", told: Setback, afterMillis: number) {
  const { text, ...options } = told;
  if (isAway()) tally[kind] = told;
  else showMessage(text, { ...options, afterMillis });
}

/** In live play a message after `afterMillis`; while away, the last one waits for the report. */
export function tellSetback(setback: Setback, afterMillis = 0) {
  tell("setback", setback, afterMillis);
}

/** For what doesn't end the work: what ends it later doesn't hide it. */
export function tellSlowdown(slowdown: Setback, afterMillis = 0) {
  tell("slowdown", slowdown, afterMillis);
}

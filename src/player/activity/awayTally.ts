import type { ItemAmount, ItemId } from "../../content/items/types";
import { isAway } from "../../state/eventQueue";
import { type MessageNotice, showMessage } from "../../state/notices";

/** What ends the work, slows it or lets it bring nothing; a success when the work has reached its end. */
export interface Setback extends Pick<MessageNotice, "text" | "image" | "success"> {
  /** Whether it has passed by itself since: then nobody hears of it on their return. What ended the work stays. */
  readonly isOver?: () => boolean;
}

/** What single actions and fights brought while the player was away, for the report. */
export interface AwayTally {
  readonly itemsGained: Map<ItemId, number>;
  readonly foodEaten: Map<ItemId, number>;
  logsBurned: number;
  /** By their texts: the player hears of each once, when the report closes. */
  readonly setbacks: Map<string, Setback>;
}

function emptyTally(): AwayTally {
  return { itemsGained: new Map(), foodEaten: new Map(), logsBurned: 0, setbacks: new Map() };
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

/** In live play a message after `afterMillis`; while away, it waits for the report. */
export function tellSetback(setback: Setback, afterMillis = 0) {
  const { text, image, success } = setback;
  if (isAway()) tally.setbacks.set(text, setback);
  else showMessage(text, { image, success, afterMillis });
}

import { device } from "../device/device";
import { conditionsChanged } from "./changes";
import { setSimulatedClock, simulatedClock } from "./gameClock";

/**
 * All that falls due at a moment of its own: the running action, blows, fires, effects that end.
 * Live play runs each event when its moment comes, time away runs them one after the other;
 * both go through `runEventsUntil`, so the same hours give the same result.
 */
export interface DueEvent {
  readonly kind: string;
  readonly dueMillis: number;
  /** What the event is about: an item, an amount of damage. */
  readonly subject?: number;
  readonly amount?: number;
  /** How long it takes to come about, for the bar that fills meanwhile. */
  readonly duration?: number;
  /** Belongs to the clock: it doesn't move with what is under way when the game goes on at another time. */
  readonly isByClock?: boolean;
}

export type EventHandler = (event: DueEvent) => void;

/** Browsers run a timer at once when it would last longer than 24 days. */
const longestDelay = 24 * 60 * 60 * 1000;

let handlers: ReadonlyMap<string, EventHandler> = new Map();
let afterEach: (millis: number) => void = () => {};
let queue: DueEvent[] = [];
let stopLiveTimer: (() => void) | undefined;
/** What is to happen at the next event's moment; nothing while nobody plays. */
let playDue: (() => void) | undefined;
/** Up to when everything has happened. */
let reachedMillis = 0;
/** The event that is being worked out. */
let running: DueEvent | undefined;
let away = false;

export function installEventHandlers(next: ReadonlyMap<string, EventHandler>, after: typeof afterEach) {
  handlers = next;
  afterEach = after;
}

/** Whether events of the time away are being worked out: nobody sees or hears a single one of them. */
export function isAway() {
  return away;
}

/** Runs events of the time away. */
export function whileAway<Result>(work: () => Result): Result {
  const outside = away;
  away = true;
  // What asks `isAway()`, such as action times, has another answer now.
  conditionsChanged();
  try {
    return work();
  } finally {
    away = outside;
    conditionsChanged();
  }
}

/**
 * Nothing can fall due before the time at which the game stands, nor at a time that is none: a stored
 * start from long ago, perhaps of a file that somebody tampered with, would keep the game busy for ever.
 */
export function scheduleEvent(planned: DueEvent) {
  if (!handlers.has(planned.kind)) {
    throw new Error(`Nothing answers the event "${planned.kind}": name its handler in src/rules/engine.ts.`);
  }
  const dueMillis = Math.max(planned.dueMillis, gameMillis());
  if (Number.isNaN(dueMillis)) return;
  if (
    planned.kind === running?.kind &&
    planned.subject === running.subject &&
    dueMillis <= running.dueMillis
  ) {
    throw new Error(
      `The event "${planned.kind}" plans itself for its own moment: the game would stand still there.`,
    );
  }
  const event = dueMillis === planned.dueMillis ? planned : { ...planned, dueMillis };
  // Events due at the same moment keep the order in which they were scheduled.
  let index = queue.length;
  for (; index > 0; index -= 1) {
    const earlier = queue[index - 1] as DueEvent;
    if (earlier.dueMillis <= event.dueMillis) break;
    queue[index] = earlier;
  }
  queue[index] = event;
  if (index === 0) armLiveTimer();
}

/** Drops the events of a kind, perhaps only those about one subject. */
export function dropEvents(kind: string, subject?: number) {
  const next = queue[0];
  for (let index = queue.length - 1; index >= 0; index -= 1) {
    const event = queue[index];
    if (event?.kind === kind && (subject === undefined || event.subject === subject)) queue.splice(index, 1);
  }
  if (queue[0] !== next) armLiveTimer();
}

/** Empties the queue for a game that was last seen at the given time. */
export function restartEventsAt(millis: number) {
  queue = [];
  reachedMillis = millis;
  armLiveTimer();
}

export function nextEventOf(kind: string, subject?: number) {
  return queue.find((event) => event.kind === kind && (subject === undefined || event.subject === subject));
}

/** A bar that is full when the next event of the kind falls due, for a view that moves with the clock by itself. */
export function barPhase(kind: string, subject?: number) {
  const { duration, dueMillis } = nextEventOf(kind, subject) ?? {};
  if (!duration || dueMillis === undefined) return undefined;
  // `originMillis` is the same for each of a row of equal periods, so that nothing is drawn anew.
  return { duration, originMillis: dueMillis % duration };
}

/**
 * When the present one of a row of equal periods began, at the time at which the game stands. The first one may
 * still be to come: a page that was ended on the spot had written its start, but not yet the time.
 */
export function periodStart(firstStartMillis: number, duration: number) {
  return reachedMillis - ((reachedMillis - firstStartMillis) % duration);
}

/** Up to when everything has happened; the rest of the time until now is still to come. */
export function reachedTime() {
  return reachedMillis;
}

/** Where the game stands: at the event that is being worked out, else at the time up to which all has happened. */
export function gameMillis() {
  return simulatedClock() ?? reachedMillis;
}

/** Goes on at another time with all that is under way, as if no time had passed between. */
export function continueAt(millis: number) {
  const shift = millis - reachedMillis;
  queue = queue
    .map((event) => ({
      ...event,
      dueMillis: event.isByClock ? Math.max(event.dueMillis, millis) : event.dueMillis + shift,
    }))
    .sort((one, other) => one.dueMillis - other.dueMillis);
  reachedMillis = millis;
  armLiveTimer();
}

/**
 * Runs what falls due up to `endMillis`, each event at its own time. With `forMillis` it stops after about
 * that much of the device's time; false when something is still to be done.
 */
export function runEventsUntil(endMillis: number, forMillis = Number.POSITIVE_INFINITY): boolean {
  const whenLive = playDue;
  const pauseMillis = device.clock.now() + forMillis;
  playDue = undefined;
  try {
    for (;;) {
      const event = queue[0];
      if (!event || event.dueMillis > endMillis) break;
      queue.shift();
      reachedMillis = Math.max(reachedMillis, event.dueMillis);
      setSimulatedClock(event.dueMillis);
      running = event;
      handlers.get(event.kind)?.(event);
      afterEach(event.dueMillis);
      if (device.clock.now() >= pauseMillis) return false;
    }
    reachedMillis = Math.max(reachedMillis, endMillis);
    return true;
  } finally {
    running = undefined;
    setSimulatedClock(undefined);
    playDue = whenLive;
    armLiveTimer();
  }
}

/** Calls `play` at each event's moment until `stopLiveEvents`; that is to run what has fallen due. */
export function startLiveEvents(play: () => void) {
  if (playDue === play) return;
  playDue = play;
  armLiveTimer();
}

export function stopLiveEvents() {
  playDue = undefined;
  armLiveTimer();
}

function armLiveTimer() {
  stopLiveTimer?.();
  stopLiveTimer = undefined;
  const next = queue[0];
  if (!playDue || !next) return;
  const delay = Math.min(Math.max(0, next.dueMillis - device.clock.now()), longestDelay);
  stopLiveTimer = device.timers.after(delay, playDue);
}

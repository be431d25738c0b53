import { device } from "../device/device";
import {
  continueAt,
  type EventHandler,
  installEventHandlers,
  reachedTime,
  restartEventsAt,
  runEventsUntil,
  startLiveEvents,
  stopLiveEvents,
} from "./eventQueue";
import { putValue, removeValue, storedKeys, writeBeforeLeaving } from "./store";
import { getLastInteractionMillis } from "./values";
import { allValueEntries, entryOfKey } from "./valueTable";

export interface NewGameOptions {
  /** True for a new run: legacies, the run history and the save slot stay. */
  readonly keepProgressAcrossRuns?: boolean;
  /** Item identifiers and counts that the player carries into the new run. */
  readonly carriedStacks?: readonly (readonly [itemId: number, count: number])[];
}

/** What the rooms do when a game is loaded, started anew and played, each in its order. */
export interface RoomSteps {
  readonly load: readonly (() => void)[];
  readonly reset: readonly ((options: NewGameOptions) => void)[];
  readonly tick: readonly ((nowMillis: number) => void)[];
  readonly events: ReadonlyMap<string, EventHandler>;
  /** Makes up for the time that passed while nothing ran. */
  readonly catchUp: (nowMillis: number) => void;
}

const tickMillis = 250;
/** A longer gap between two ticks is time away: the phone slept, or the page did. */
const longestTickGap = 5000;

let rooms: RoomSteps;
let stopTick: (() => void) | undefined;

export function installRooms(steps: RoomSteps) {
  rooms = steps;
  installEventHandlers(steps.events);
}

/** Puts the stored state into the live objects; also after another game was loaded. */
export function loadAllState() {
  restartEventsAt(getLastInteractionMillis() ?? device.clock.now());
  for (const load of rooms.load) load();
}

/** Starts a new game, or a new run that keeps what the player has earned for it. */
export function resetGameState(options: NewGameOptions = {}) {
  for (const key of storedKeys()) {
    const entry = entryOfKey(key);
    if (entry?.newGame === "removed" && appliesTo(entry, options)) removeValue(key);
  }
  for (const entry of allValueEntries()) {
    if (typeof entry.newGame !== "object" || !appliesTo(entry, options)) continue;
    if (!entry.family) putValue(entry.key, entry.newGame.set);
    else {
      for (const key of storedKeys()) {
        if (entryOfKey(key) === entry) putValue(key, entry.newGame.set);
      }
    }
  }
  for (const reset of rooms.reset) reset(options);
  loadAllState();
  skipTimeAway();
}

/** Goes on now with what was under way; the time since then brings nothing. */
export function skipTimeAway() {
  continueAt(device.clock.now());
}

function appliesTo(entry: { keptAcrossRuns: boolean }, options: NewGameOptions) {
  return !(entry.keptAcrossRuns && options.keepProgressAcrossRuns);
}

/** Brings everything that is due up to now. */
function bringUpToDate() {
  const nowMillis = device.clock.now();
  const gap = nowMillis - reachedTime();
  if (gap > longestTickGap) rooms.catchUp(nowMillis);
  // The phone's clock was set back: go on from there instead of waiting for hours.
  else if (gap < 0) continueAt(nowMillis);
  runEventsUntil(nowMillis);
  return nowMillis;
}

export function tickGame() {
  const nowMillis = bringUpToDate();
  for (const tick of rooms.tick) tick(nowMillis);
}

/** Lets time run: events at their moments and the tick four times a second. */
export function startPlaying() {
  if (stopTick) return;
  tickGame();
  stopTick = device.timers.every(tickMillis, tickGame);
  startLiveEvents();
}

/** The player leaves: nothing runs until `startPlaying`, and all is written. */
export function stopPlaying() {
  if (!stopTick) return;
  tickGame();
  stopTick();
  stopTick = undefined;
  stopLiveEvents();
  writeBeforeLeaving();
}

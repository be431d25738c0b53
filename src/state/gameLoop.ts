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
import { forgetSessionOfGame } from "./sessionValues";
import { tickRestMillis, writeBeforeLeaving } from "./store";
import {
  getGameStartMillis,
  getLastInteractionMillis,
  setGameStartMillis,
  setLastInteractionMillis,
} from "./values";
import { type NewGameOptions, removeOldGame } from "./valueTable";

/** The work of making up for a time in which nothing ran. */
export interface TimeAway {
  /** Goes on for about so many milliseconds; true once all is done. */
  readonly workFor: (millis: number) => boolean;
}

/** What the rooms do when a game is loaded, started anew and played, each in its order. */
export interface RoomSteps {
  readonly load: readonly (() => void)[];
  readonly reset: readonly ((options: NewGameOptions) => void)[];
  /** What a new game or run has from its start on. */
  readonly begin: readonly (() => void)[];
  readonly tick: readonly ((nowMillis: number) => void)[];
  readonly events: ReadonlyMap<string, EventHandler>;
  /** What any event can bring about, at the event's own time. */
  readonly afterEvent: (millis: number) => void;
  /** Begins to make up for the time until now; nothing is written before all of it is done. */
  readonly beginTimeAway: (nowMillis: number) => TimeAway;
}

const tickMillis = 250;
/** A longer gap between two ticks is time away: the phone slept, or the page did. */
const longestTickGap = 5000;
/** What a page writes when it is left often doesn't arrive: a start may find a time from before the last ticks. */
const longestStartGap = longestTickGap + tickRestMillis;
/** Whoever waits for a slow start isn't away; a page that was opened longer ago was left meanwhile. */
const longestStart = 20_000;

let rooms: RoomSteps;
let stopTick: (() => void) | undefined;
let timeAway: TimeAway | undefined;
let stopNextSlice: (() => void) | undefined;
/** How long the time away is worked on at a stretch. */
let sliceMillis = Number.POSITIVE_INFINITY;
let playerIsHere = false;
/** Whether no tick has come since the game was loaded. */
let isJustLoaded = false;
let pauses = 0;

/** What each step of the tick, and what falls due by itself, last failed with. */
const toldFaults = new Map<unknown, string>();

/** Changes when the game is opened anew; work that was begun before must not touch it then. */
let opening = Symbol("opening");

export function presentOpening() {
  return opening;
}

export function installRooms(steps: RoomSteps) {
  rooms = steps;
  opening = Symbol("opening");
  pauses = 0;
  timeAway = undefined;
  toldFaults.clear();
  haltPlay();
  installEventHandlers(steps.events, steps.afterEvent);
}

/** Puts the stored state into the live objects; also after another game was loaded. */
export function loadAllState() {
  const nowMillis = device.clock.now();
  forgetSessionOfGame();
  isJustLoaded = true;
  // The clock may have been set back since, and a save can claim any number.
  restartEventsAt(Math.min(Math.max(0, getLastInteractionMillis() ?? nowMillis), nowMillis));
  if (getGameStartMillis() === 0) setGameStartMillis(nowMillis);
  for (const load of rooms.load) load();
}

/** Starts a new game, or a new run that keeps what the player has earned for it. */
export function resetGameState(options: NewGameOptions = {}) {
  removeOldGame(options);
  leaveOldGame(options);
  loadAllState();
  for (const begin of rooms.begin) begin();
  skipTimeAway();
}

/** Runs the rooms' `reset` steps: no game, new or stored, opens on the page where the old one was left. */
export function leaveOldGame(options: NewGameOptions = {}) {
  for (const reset of rooms.reset) reset(options);
}

/** Goes on now with what was under way; the time since then brings nothing, also when the next start comes at once. */
export function skipTimeAway() {
  const nowMillis = device.clock.now();
  continueAt(nowMillis);
  setLastInteractionMillis(nowMillis);
}

/** Lets the page answer in between while a long time away is worked out. */
export function workInSlicesOf(millis: number) {
  sliceMillis = millis;
}

function startMillis() {
  const openFor = device.clock.openFor();
  return openFor > longestStart ? 0 : openFor;
}

/** Brings everything that is due up to now; false while a time away still takes work. */
function bringUpToDate(longestWork = sliceMillis) {
  for (;;) {
    const nowMillis = device.clock.now();
    const longestGap = isJustLoaded ? longestStartGap + startMillis() : longestTickGap;
    isJustLoaded = false;
    if (nowMillis - reachedTime() > longestGap) timeAway ??= rooms.beginTimeAway(nowMillis);
    if (!timeAway) break;
    if (!timeAway.workFor(longestWork)) return false;
    // Time has passed meanwhile, perhaps enough for another time away.
    timeAway = undefined;
  }
  // The phone's clock was set back: go on from there instead of waiting for hours.
  if (device.clock.now() < reachedTime()) skipTimeAway();
  return runLiveEvents();
}

/** An event that fails is gone: the others follow. */
function runLiveEvents(): boolean {
  try {
    return runEventsUntil(device.clock.now());
  } catch (error) {
    tellFault(runLiveEvents, error);
    return runLiveEvents();
  }
}

/** Runs what has fallen due; what is left of a time away follows as soon as the page has answered. */
function playDueEvents() {
  stopNextSlice?.();
  stopNextSlice = undefined;
  const isUpToDate = bringUpToDate();
  if (isUpToDate) startLiveEvents(playDueEvents);
  else {
    stopLiveEvents();
    stopNextSlice = device.timers.after(0, tickGame);
  }
  return isUpToDate;
}

function tickGame() {
  if (!playDueEvents()) return;
  const nowMillis = device.clock.now();
  for (const tick of rooms.tick) {
    try {
      tick(nowMillis);
    } catch (error) {
      tellFault(tick, error);
    }
  }
}

/** By itself and once: a fault must keep nobody from the rest of the game, nor from opening it. */
function tellFault(source: unknown, error: unknown) {
  if (toldFaults.get(source) === String(error)) return;
  toldFaults.set(source, String(error));
  device.timers.after(0, () => {
    throw error;
  });
}

/** Lets time run: events at their moments and the tick four times a second. */
export function startPlaying() {
  playerIsHere = true;
  if (stopTick || pauses > 0) return;
  tickGame();
  stopTick = device.timers.every(tickMillis, tickGame);
}

/** The player leaves: nothing runs until `startPlaying`, and all is written. */
export function stopPlaying() {
  playerIsHere = false;
  pausePlay();
}

function pausePlay() {
  if (!stopTick) return;
  tickGame();
  haltPlay();
  writeBeforeLeaving();
}

function haltPlay() {
  stopTick?.();
  stopTick = undefined;
  stopNextSlice?.();
  stopNextSlice = undefined;
  stopLiveEvents();
}

export async function withPlayPaused<Result>(work: () => Promise<Result>) {
  const openedAs = opening;
  pauses += 1;
  // Nobody may keep or replace a game whose time away is half worked out.
  if (timeAway) bringUpToDate(Number.POSITIVE_INFINITY);
  pausePlay();
  try {
    return await work();
  } finally {
    if (openedAs === opening) {
      pauses -= 1;
      if (playerIsHere) startPlaying();
    }
  }
}

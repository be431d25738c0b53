import { device } from "../device/device";
import { type KeyValueStorage, StorageTakenOver, type StoredValue } from "../device/storage";
import { conditionsChanged, letWatchersRest, markChanged } from "./changes";
import { setSimulatedClock } from "./gameClock";

export type { StoredValue };

/**
 * The one copy of the game's state, in memory and written through to the device.
 * All that one turn of the event loop changes reaches the disk as one transaction.
 */
let values = new Map<string, StoredValue>();
/** Stands among the values for one that is still in `unsettled`. */
const unsettledValue: StoredValue = [];
/** How to work out values that change many times before anybody needs them. */
let unsettled = new Map<string, () => StoredValue>();
/** The keys whose latest value is not on disk yet. */
let unwritten = new Set<string>();
let writeScheduled = false;
/** A change came while a transaction was under way. */
let writeWaits = false;
let writing: Promise<void> | undefined;
let storage: KeyValueStorage | undefined;
let heldBack = 0;
let onWriteFailed: (error: unknown) => void = () => {};

export async function openStore(writeFailed: (error: unknown) => void = () => {}) {
  const opening = device.storage;
  const stored = await opening.open();
  // What a new player has answered meanwhile.
  const early = storage ? [] : [...values];
  storage = opening;
  values = new Map([...stored, ...early]);
  unsettled = new Map();
  unwritten = new Set(early.map(([key]) => key));
  heldBack = 0;
  setSimulatedClock(undefined);
  writing = undefined;
  writeScheduled = false;
  writeWaits = false;
  lastWriteMillis = 0;
  letWatchersRest(false);
  onWriteFailed = writeFailed;
  conditionsChanged();
  markChanged();
  if (unwritten.size > 0) scheduleWrite();
}

function settle(key: string) {
  const workOut = unsettled.get(key);
  if (!workOut) return;
  unsettled.delete(key);
  values.set(key, workOut());
}

function settleAll() {
  for (const key of [...unsettled.keys()]) settle(key);
}

export function readValue(key: string) {
  const value = values.get(key);
  if (value !== unsettledValue) return value;
  settle(key);
  return values.get(key);
}

export function storedKeys() {
  settleAll();
  return new Set(values.keys());
}

/** `isCondition` is false for what changes with every action: no speed, level or bonus follows from it. */
export function putValue(key: string, value: StoredValue, isCondition = true, isOfEachTick = false) {
  const before = values.get(key);
  if (before === value) return;
  if (before === unsettledValue) unsettled.delete(key);
  values.set(key, value);
  noteChange(key, isCondition, isOfEachTick);
}

/** Puts a value that is worked out only once it is read or written. */
export function putValueWhenNeeded(key: string, workOut: () => StoredValue, isCondition = true) {
  // The same function again only says that there is more to work out.
  if (unsettled.get(key) === workOut && !isCondition) return markChanged();
  unsettled.set(key, workOut);
  values.set(key, unsettledValue);
  noteChange(key, isCondition);
}

export function removeValue(key: string, isCondition = true) {
  unsettled.delete(key);
  if (values.delete(key)) noteChange(key, isCondition);
}

/** Puts a whole other game in place; the disk holds either the old one or the new one. */
export function replaceAllValues(next: ReadonlyMap<string, StoredValue>) {
  for (const key of [...values.keys(), ...next.keys()]) {
    if (values.get(key) !== next.get(key)) unwritten.add(key);
  }
  unsettled = new Map();
  values = new Map(next);
  conditionsChanged();
  markChanged();
  scheduleWrite();
}

export function copyOfAllValues(): Map<string, StoredValue> {
  settleAll();
  return new Map(values);
}

/**
 * What changes with each tick is written along with all else. Alone it waits for so long, which is clearly shorter than
 * what makes a copy look newer than the game (`saveCopies.ts`).
 */
export const tickRestMillis = 3000;
let lastWriteMillis = 0;

function noteChange(key: string, isCondition: boolean, isOfEachTick = false) {
  unwritten.add(key);
  if (isCondition) conditionsChanged();
  markChanged();
  if (!isOfEachTick || Math.abs(device.clock.now() - lastWriteMillis) >= tickRestMillis) scheduleWrite();
}

function scheduleWrite() {
  if (writeScheduled || heldBack > 0) return;
  writeScheduled = true;
  device.timers.after(0, () => {
    writeScheduled = false;
    writeWaits = writing !== undefined;
    if (!writeWaits) void writeNow().catch(() => {});
  });
}

/**
 * Writes what the disk lacks. Each transaction waits for the one before it, so that a
 * failed one can never leave a later change on disk without the earlier ones.
 */
function writeNow(): Promise<void> {
  if (unwritten.size === 0 || heldBack > 0 || !storage) return writing ?? Promise.resolve();
  settleAll();
  const changes = new Map([...unwritten].map((key) => [key, values.get(key)]));
  const game = new Map(values);
  lastWriteMillis = device.clock.now();
  unwritten = new Set();
  const target = storage;
  const attempt = (writing ?? Promise.resolve())
    .then(() => target.write(changes, game))
    .catch((error: unknown) => {
      if (target === storage) {
        for (const key of changes.keys()) unwritten.add(key);
        // The next tick tries again.
        lastWriteMillis = 0;
        onWriteFailed(error);
      }
      throw error;
    })
    .finally(() => {
      if (writing !== attempt) return;
      writing = undefined;
      if (writeWaits) scheduleWrite();
    });
  writing = attempt;
  return attempt;
}

/** Resolves once everything put so far is on disk, and rejects when that fails. */
export async function everythingWritten() {
  if (heldBack > 0) throw new Error("The time away is still being worked out.");
  await writeNow();
}

/** Starts writing at once: the page may not live until the next turn. */
export function writeBeforeLeaving() {
  void writeNow().catch(() => {});
}

/** Leaves the disk as it is: a game that could not be opened must not be written half loaded. */
export function forgetUnwrittenChanges() {
  unwritten = new Set();
}

export function isTakenOver(error: unknown) {
  return error instanceof StorageTakenOver;
}

/** Whether the game is in the middle of something that nobody may keep half done. */
export function isWritingSuspended() {
  return heldBack > 0;
}

/** Keeps changes in memory until `resumeWriting` has been called as often. */
export function suspendWriting() {
  heldBack += 1;
}

export function resumeWriting() {
  // `openStore` may have begun anew meanwhile.
  heldBack = Math.max(0, heldBack - 1);
  if (heldBack > 0) return;
  setSimulatedClock(undefined);
  if (unwritten.size > 0) scheduleWrite();
}

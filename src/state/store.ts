import { device } from "../device/device";
import { type KeyValueStorage, StorageTakenOver, type StoredValue } from "../device/storage";

export type { StoredValue };

/**
 * The one copy of the game's state, in memory and written through to the device.
 * All that one turn of the event loop changes reaches the disk as one transaction.
 */
let values = new Map<string, StoredValue>();
/** The keys whose latest value is not on disk yet. */
let unwritten = new Set<string>();
let writeScheduled = false;
/** A change came while a transaction was under way. */
let writeWaits = false;
let writing: Promise<void> | undefined;
let storage: KeyValueStorage;
let heldBack = 0;
let simulatedMillis: number | undefined;

let revision = 0;
let watchersWillHear = false;
const watchers = new Set<() => void>();
let onWriteFailed: (error: unknown) => void = () => {};

export async function openStore(writeFailed: (error: unknown) => void = () => {}) {
  const opening = device.storage;
  const stored = await opening.open();
  storage = opening;
  values = stored;
  unwritten = new Set();
  heldBack = 0;
  simulatedMillis = undefined;
  writing = undefined;
  writeScheduled = false;
  writeWaits = false;
  onWriteFailed = writeFailed;
  markChanged();
}

export function readValue(key: string) {
  return values.get(key);
}

export function storedKeys() {
  return new Set(values.keys());
}

export function putValue(key: string, value: StoredValue) {
  if (values.get(key) === value) return;
  values.set(key, value);
  noteChange(key);
}

export function removeValue(key: string) {
  if (values.delete(key)) noteChange(key);
}

/** Puts a whole other game in place; the disk holds either the old one or the new one. */
export function replaceAllValues(next: ReadonlyMap<string, StoredValue>) {
  for (const key of [...values.keys(), ...next.keys()]) {
    if (values.get(key) !== next.get(key)) unwritten.add(key);
  }
  values = new Map(next);
  markChanged();
  scheduleWrite();
}

export function copyOfAllValues(): Map<string, StoredValue> {
  return new Map(values);
}

function noteChange(key: string) {
  unwritten.add(key);
  markChanged();
  scheduleWrite();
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
  if (unwritten.size === 0 || heldBack > 0) return writing ?? Promise.resolve();
  const changes = new Map([...unwritten].map((key) => [key, values.get(key)]));
  unwritten = new Set();
  const target = storage;
  const attempt = (writing ?? Promise.resolve())
    .then(() => target.write(changes))
    .catch((error: unknown) => {
      if (target === storage) {
        for (const key of changes.keys()) unwritten.add(key);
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

export function isTakenOver(error: unknown) {
  return error instanceof StorageTakenOver;
}

/** Keeps changes in memory until `resumeWriting` has been called as often. */
export function suspendWriting() {
  heldBack += 1;
}

export function resumeWriting() {
  // The store may have been opened anew meanwhile.
  heldBack = Math.max(0, heldBack - 1);
  if (heldBack > 0) return;
  simulatedMillis = undefined;
  if (unwritten.size > 0) scheduleWrite();
}

export function withWritingSuspended<Result>(work: () => Result): Result {
  suspendWriting();
  try {
    return work();
  } finally {
    resumeWriting();
  }
}

/** Rises with every change; views compare it to know when to look again. */
export function storeRevision() {
  return revision;
}

export function watchStore(changed: () => void) {
  watchers.add(changed);
  return () => {
    watchers.delete(changed);
  };
}

export function markChanged() {
  revision += 1;
  if (watchersWillHear || watchers.size === 0) return;
  watchersWillHear = true;
  queueMicrotask(() => {
    watchersWillHear = false;
    for (const changed of watchers) changed();
  });
}

/** The game's clock: the device's, or the moment that the engine is working on. */
export function simulationAwareNowMillis() {
  return simulatedMillis ?? device.clock.now();
}

export function simulationAwareNow() {
  return new Date(simulationAwareNowMillis());
}

export function setSimulatedClock(millis: number | undefined) {
  simulatedMillis = millis;
}

import { type DBSchema, type IDBPObjectStore, openDB } from "idb";
import { StorageTakenOver, type StoredValue } from "../storage";

interface GameDatabase extends DBSchema {
  values: { key: string; value: StoredValue };
  files: { key: string; value: { text: string; modifiedMillis: number } };
  /** Holds the window that may write, under "writer", and the name of this installation. */
  owner: { key: string; value: string };
}

type WrittenStore = "values" | "files";
type Requests<Store extends WrittenStore> = (
  store: IDBPObjectStore<GameDatabase, (Store | "owner")[], Store, "readwrite">,
) => readonly Promise<unknown>[];

let opened: ReturnType<typeof open> | undefined;

async function open() {
  return openDB<GameDatabase>("osrel-wilds", 1, {
    upgrade(database) {
      database.createObjectStore("values");
      database.createObjectStore("files");
      database.createObjectStore("owner");
    },
  });
}

export function gameDatabase() {
  opened ??= open();
  return opened;
}

const refusals = ["SecurityError", "InvalidStateError", "QuotaExceededError"];

/** Whether this page may keep nothing, as some players want it. A game that can't be read is another matter. */
export async function isStorageRefused() {
  try {
    await gameDatabase();
    return false;
  } catch (error) {
    try {
      // Not every browser says that this is why, but then it refuses its other storage too.
      return !window.indexedDB || !window.localStorage || refusals.includes((error as Error).name);
    } catch {
      return true;
    }
  }
}

export const windowName = `${Date.now()}-${Math.random()}`;

let formerWriter: string | undefined = windowName;

/** For a window that could not name itself the writer when it opened the game: its next write does, if it can. */
export function succeedWriter(writer: string | undefined) {
  formerWriter = writer;
}

/**
 * Makes all requests or none. The browser runs writing transactions one after another, so a
 * window that has lost the game finds another name under "writer" and can never write over its heir.
 */
export async function writeAsOwner<Store extends WrittenStore>(name: Store, requests: Requests<Store>) {
  const database = await gameDatabase();
  const transaction = database.transaction([name, "owner"], "readwrite", { durability: "strict" });
  const owner = transaction.objectStore("owner");
  const checked = owner.get("writer").then((writer) => {
    if (writer === windowName) return undefined;
    if (writer === formerWriter) return owner.put(windowName, "writer");
    transaction.abort();
    throw new StorageTakenOver("Another window plays the game now.");
  });
  const outcomes = await Promise.allSettled([
    checked,
    ...requests(transaction.objectStore(name)),
    transaction.done,
  ]);
  const failed = outcomes.find((outcome) => outcome.status === "rejected");
  if (failed) throw failed.reason;
}

import { type DBSchema, type IDBPDatabase, type IDBPObjectStore, openDB } from "idb";
import { StorageSilent, StorageTakenOver, type StoredValue } from "../storage";
import { browserCopies } from "./browserCopies";
import { makeRoomForSaves, noteLackOfRoom } from "./fetchAssetsAhead";
import { endWithPage, isPageLeft } from "./leftPage";
import { isLoadingAnew, loadAnew } from "./loadAnew";

const databaseName = "osrel-wilds";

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

let connection: Promise<IDBPDatabase<GameDatabase>> | undefined;

/**
 * The open database. Browsers close it when the disk is full, when its files are damaged and when the player
 * clears the site's data; whoever asks next gets a new connection, perhaps to an empty database.
 */
export function gameDatabase() {
  if (silence) return Promise.reject(silence);
  if (isStarting && lossesBefore > 1) return Promise.reject(new Error("The database was lost again."));
  if (connection) return connection;
  const open = () =>
    withinPatience(
      openDB<GameDatabase>(databaseName, 1, {
        upgrade(database, _version, _wanted, transaction) {
          database.createObjectStore("values");
          database.createObjectStore("files");
          database.createObjectStore("owner");
          endWithPage(transaction);
        },
        terminated() {
          forget(opening);
          // If no other can be had, the player shall play as little as possible in vain.
          void gameDatabase().catch(() => {});
        },
      }),
    );
  const opening = withRoomMade(open).catch(beginAnewIfLost);
  opening.catch(() => isStarting || forget(opening));
  connection = opening;
  return opening;
}

/** A full disk fails in many ways. What has failed twice is tried once more with the room that pictures took. */
async function withRoomMade<Result>(work: () => Promise<Result>) {
  /** What ends with the page says nothing about the disk. */
  let hasEndedWithPage = false;
  const judge = (error: unknown) => {
    if (error instanceof StorageTakenOver || error === silence || isDatabaseLost(error)) throw error;
    hasEndedWithPage ||= isPageLeft();
  };
  try {
    return await work();
  } catch (error) {
    judge(error);
  }
  try {
    return await work();
  } catch (error) {
    judge(error);
    if (hasEndedWithPage || !(await makeRoomForSaves())) throw error;
  }
  const result = await work();
  // A damaged database would have failed again.
  noteLackOfRoom();
  return result;
}

/**
 * An iPhone that needs room ends the program that keeps the browser's databases while the page sleeps. WebKit gives that
 * page no other database, however often it asks.
 */
function isDatabaseLost(error: unknown) {
  return error instanceof DOMException && /server lost/i.test(error.message);
}

/** Whether this page has ever written. If not, it may itself have been loaded anew, in vain. */
let hasWritten = false;

/** Here a page that is loaded anew finds how many before it have lost their database, each soon after its start. */
const lossesKey = "osrel-wilds-lost-databases";
/** A page that was played for longer hasn't lost its database by what its start does. */
const soonMillis = 60_000;

let lossesBefore = takeLosses();
// Whoever leaves the game again and again may lose it each time, on a phone that is short of room.
document.addEventListener("visibilitychange", () => {
  if (document.hidden) lossesBefore = 0;
});

function takeLosses() {
  try {
    const losses = Number(sessionStorage.getItem(lossesKey));
    sessionStorage.removeItem(lossesKey);
    return losses;
  } catch {
    // This page may keep nothing.
    return 0;
  }
}

/** False when the next page can't be told: it might lose its database too, and so on without end. */
function tellNextPage() {
  try {
    sessionStorage.setItem(lossesKey, String(performance.now() < soonMillis ? lossesBefore + 1 : 1));
    return true;
  } catch {
    return false;
  }
}

/**
 * A page that is loaded anew reaches the game as it was before the sleep, and works out the whole time since. Whoever
 * still asks this one for something waits: nothing has failed that the player should hear of. When that page soon loses
 * its database too, the one after it asks for none, so that the player decides whether to try again.
 */
function beginAnewIfLost(error: unknown): Promise<never> {
  if (!isDatabaseLost(error) || !hasWritten) throw error;
  if (!isLoadingAnew()) {
    if (!tellNextPage()) throw error;
    loadAnew();
  }
  return new Promise(() => {});
}

function forget(closed: typeof connection) {
  if (connection === closed) connection = undefined;
}

/** How long a start waits for an answer. */
const patienceSeconds = 10;

/** Set once a start has waited in vain: the database stays out of reach until the page is loaded anew. */
let silence: StorageSilent | undefined;
/**
 * A start asks for the database several times: what can't be opened the first time has failed for all of it. Later on,
 * a busy disk may take its time, and a full one may have room again.
 */
let isStarting = true;

/** The game is read, or can't be. */
export function endPatience() {
  isStarting = false;
  const last = connection;
  last?.catch(() => forget(last));
}

/** What a start asks of the database, which may wait for another page that will never go on. */
export async function withinPatience<Answer>(asked: Promise<Answer>) {
  if (!isStarting) return asked;
  let stop = () => {};
  const noAnswer = new Promise<never>((_, giveUp) => {
    let seconds = 0;
    // Counted one by one: a phone that slept meanwhile has waited for one second at most.
    const timer = setInterval(() => {
      seconds += 1;
      if (seconds < patienceSeconds) return;
      silence = new StorageSilent("The database doesn't answer.");
      giveUp(silence);
    }, 1000);
    stop = () => clearInterval(timer);
  });
  try {
    return await Promise.race([asked, noAnswer]);
  } finally {
    stop();
  }
}

/** So long a new player waits at most until it is known that they are new. */
const shortPatienceMillis = 800;

/** Whether a game has been played here, told without opening it. A browser that doesn't answer may well have one. */
export async function isGameKept() {
  try {
    if ((await browserCopies.list()).length > 0) return true;
    const late = new Promise<undefined>((isLate) => {
      setTimeout(isLate, shortPatienceMillis);
    });
    const databases = await Promise.race([indexedDB.databases(), late]);
    return !databases || databases.some(({ name }) => name === databaseName);
  } catch {
    // Some keep nothing, and old ones don't tell.
    return false;
  }
}

/** The errors of a browser that refuses storage. A full disk isn't refusal: a game that was kept is still there. */
const refusals = ["SecurityError", "InvalidStateError"];

/** Whether this page may keep nothing, as some players want it. A game that can't be read is another matter. */
export async function isStorageRefused() {
  try {
    await gameDatabase();
    return false;
  } catch (error) {
    try {
      // Some browsers refuse with another error, but then they refuse `localStorage` too.
      if (!window.indexedDB || !window.localStorage) return true;
      return refusals.includes((error as Error).name) || (await isNewOnFullDisk());
    } catch {
      return true;
    }
  }
}

export const windowName = `${Date.now()}-${Math.random()}`;

/** A page that has kept something before gets its locks on a full disk too; one that is new there gets none. */
async function isNewOnFullDisk() {
  const isRefused = (lock: Lock | null) => lock === null;
  return (await navigator.locks?.request(windowName, { ifAvailable: true }, isRefused)) ?? false;
}

/** The writers whose place this window may take. A database that has lost everything names none. */
let formerWriters: readonly (string | undefined)[] = [undefined];

/** For a window that could not name itself the writer when it opened the game: its next write does, if it can. */
export function succeedWriter(writer?: string) {
  formerWriters = [writer, undefined];
}

/**
 * Makes all requests or none. The browser runs writing transactions one after another, so a
 * window that has lost the game finds another name under "writer" and can never write over its heir.
 */
export function writeAsOwner<Store extends WrittenStore>(name: Store, requests: Requests<Store>) {
  return withRoomMade(() => tryToWriteAsOwner(name, requests)).catch(beginAnewIfLost);
}

async function tryToWriteAsOwner<Store extends WrittenStore>(name: Store, requests: Requests<Store>) {
  const current = gameDatabase();
  const database = await current;
  try {
    await makeRequests(database, name, requests);
  } catch (error) {
    if (!(error instanceof StorageTakenOver)) {
      // Not every browser calls `terminated` when a connection dies: one that has failed isn't used again.
      database.close();
      forget(current);
    }
    throw error;
  }
}

/** Whether this window was the writer when it last looked. */
let isWriter = false;

async function makeRequests<Store extends WrittenStore>(
  database: IDBPDatabase<GameDatabase>,
  name: Store,
  requests: Requests<Store>,
) {
  const transaction = database.transaction([name, "owner"], "readwrite", { durability: "strict" });
  const owner = transaction.objectStore("owner");
  const checked = owner.get("writer").then((writer) => {
    isWriter = writer === windowName;
    if (!isWriter && !formerWriters.includes(writer)) {
      formerWriters = [];
      transaction.abort();
      throw new StorageTakenOver("Another window plays the game now.");
    }
    const named = isWriter ? undefined : owner.put(windowName, "writer");
    // Nothing is left to ask: however long the disk takes, it no longer needs the page.
    if (!isPageLeft()) transaction.commit();
    return named;
  });
  const made = requests(transaction.objectStore(name));
  endWithPage(transaction, { isWanted: isWriter });
  const outcomes = await Promise.allSettled([checked, ...made, transaction.done]);
  const failed = outcomes.find((outcome) => outcome.status === "rejected");
  if (failed) throw failed.reason;
  hasWritten = true;
}

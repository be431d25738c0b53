import { loadGameModules } from "../modules.js";

/** @typedef {import("playwright-core").Page} Page */
/** Every exported name of data and rules, as in the console. @typedef {any} Game */
/** @typedef {Record<string, unknown>} StoredValues */

/** @type {Promise<Game> | undefined} */
let loaded;

/** There is one store, so one game is prepared after the other. @type {Promise<unknown>} */
let lastPrepared = Promise.resolve();

/**
 * The stored values of a game to which the rules themselves have brought it.
 * @param {(game: Game) => unknown} prepare
 * @param {number} atMillis when the player was last seen
 * @returns {Promise<StoredValues>}
 */
export function prepareGame(prepare, atMillis) {
  const prepared = lastPrepared.then(() => prepareNext(prepare, atMillis));
  lastPrepared = prepared.catch(() => {});
  return prepared;
}

/** @type {typeof prepareGame} */
async function prepareNext(prepare, atMillis) {
  loaded ??= loadGameModules();
  const game = await loaded;
  const phone = game.memoryDevice({ at: atMillis });
  await game.openGame(phone);
  game.startPlaying();
  await prepare(game);
  game.stopPlaying();
  await game.everythingWritten();
  return Object.fromEntries(phone.storage.values);
}

/**
 * Opens the game in a browser that has kept these values, and nothing else, from an earlier day.
 * @param {Page} page
 * @param {string} address
 * @param {StoredValues} values
 */
export async function openPreparedGame(page, address, values) {
  // A file of the same origin, so that the game doesn't run yet.
  await page.goto(new URL("/icon.svg", address).href);
  await page.evaluate(keepValues, values);
  await page.goto(address);
}

/** Runs in the browser. @param {StoredValues} values */
function keepValues(values) {
  // Copies of the games that were played in this window before.
  localStorage.clear();
  return new Promise((done, failed) => {
    const request = indexedDB.open("osrel-wilds", 1);
    request.onupgradeneeded = () => {
      for (const store of ["values", "files", "owner"]) request.result.createObjectStore(store);
    };
    request.onerror = () => failed(request.error);
    request.onsuccess = () => {
      const stores = ["values", "files", "owner"];
      const transaction = request.result.transaction(stores, "readwrite");
      for (const store of stores) transaction.objectStore(store).clear();
      for (const [key, value] of Object.entries(values)) {
        transaction.objectStore("values").put(value, key);
      }
      transaction.oncomplete = () => {
        request.result.close();
        done(undefined);
      };
    };
  });
}

const restMillis = 5000;
/** Where pictures had to make room for the game, the next ones are not fetched ahead for so long. */
const withoutRoomMillis = 7 * 24 * 60 * 60 * 1000;
const noRoomKey = "osrel-wilds-no-room";

const cacheName = "assets";
let fetcher: Worker | undefined;

function lackedRoomLately() {
  try {
    return Math.abs(Date.now() - Number(localStorage.getItem(noRoomKey))) < withoutRoomMillis;
  } catch {
    // This page may keep nothing.
    return true;
  }
}

/**
 * What the page has fetched before its service worker was there still lies in the browser's own cache. From there it is
 * kept for playing offline, and needn't come a second time.
 */
async function keepWhatCame(folder: string) {
  if (navigator.serviceWorker.controller) return;
  const cache = await caches.open(cacheName);
  for (const { name } of performance.getEntriesByType("resource")) {
    // What this fails at is fetched with all others.
    if (name.startsWith(folder) && /\.(webp|mp3)$/.test(name)) await cache.add(name).catch(() => {});
  }
}

/**
 * Quietly fetches all pictures, sounds and tunes that this phone lacks, so that none is missing
 * without a connection, and replaces those that a new version of the game has changed.
 * @param lockedTunes are left out: tunes are more than half of all, and few players ever hear the last of them
 */
export async function fetchAssetsAhead(lockedTunes: readonly string[]) {
  const connection = (navigator as { connection?: { saveData?: boolean } }).connection;
  if (!navigator.serviceWorker || connection?.saveData) return;
  await navigator.serviceWorker.ready;
  // The player's first screens come first.
  await new Promise((rested) => setTimeout(rested, restMillis));
  if (lackedRoomLately()) return;
  const folder = new URL("assets/", document.baseURI).href;
  await keepWhatCame(folder);
  stopFetchingAssets();
  // More than a thousand files arrive: beside the page, where no tap has to wait for them.
  fetcher = new Worker(new URL("./assetFetcher.ts", import.meta.url), { type: "module", name: folder });
  fetcher.onmessage = () => makeRoomForSaves().then(noteLackOfRoom);
  fetcher.postMessage(lockedTunes);
}

/** The next start goes on from here. */
export function stopFetchingAssets() {
  fetcher?.terminate();
}

export function noteLackOfRoom() {
  try {
    localStorage.setItem(noRoomKey, String(Date.now()));
  } catch {
    // Then the next start finds out again.
  }
}

/** A browser that is short of room clears all that a site keeps, its games too; pictures must not bring that about again. */
export async function noteClearedSite() {
  if (fetcher && !(await caches.has(cacheName).catch(() => true))) noteLackOfRoom();
}

/** Thousands of pictures go within a second. A cache that doesn't answer must not hold up all saving. */
const patienceMillis = 10_000;

/** Gives up all pictures that are kept for later: a saved game comes first. True when there were any. */
export function makeRoomForSaves() {
  stopFetchingAssets();
  const noAnswer = new Promise<boolean>((giveUp) => setTimeout(giveUp, patienceMillis, false));
  return Promise.race([removePictures(), noAnswer]);
}

async function removePictures() {
  try {
    if (!(await caches.has(cacheName))) return false;
    const cache = await caches.open(cacheName);
    // As long as anybody has it open, a cache keeps its room when it is deleted.
    await Promise.all((await cache.keys()).map((picture) => cache.delete(picture)));
    await caches.delete(cacheName);
    return true;
  } catch {
    // Nothing can be kept here, or nothing was.
    return false;
  }
}

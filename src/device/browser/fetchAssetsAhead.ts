/** The service worker answers from this cache and fills it too, by the same name. */
const cacheName = "assets";
const versionsKey = "versions";
const restMillis = 5000;
/** Few enough to leave the game's own requests a way. */
const atOnce = 4;
const savedEvery = 40;

type Versions = Record<string, string>;

/**
 * Quietly fetches all pictures, sounds and tunes that this phone lacks, so that none is missing
 * without a connection, and replaces those that a new version of the game has changed.
 */
export async function fetchAssetsAhead() {
  const connection = (navigator as { connection?: { saveData?: boolean } }).connection;
  if (!navigator.serviceWorker || connection?.saveData) return;
  await navigator.serviceWorker.ready;
  // The player's first screens come first.
  await new Promise((rested) => setTimeout(rested, restMillis));
  try {
    await fetchMissing(await caches.open(cacheName));
  } catch {
    // No connection or no room: the next start goes on from here.
  }
}

async function fetchMissing(cache: Cache) {
  const folder = `${import.meta.env.BASE_URL}assets/`;
  const wanted: Versions = await (await fetch(`${folder}versions.json`, { cache: "no-cache" })).json();
  const held: Versions = await ((await cache.match(versionsKey))?.json() ?? {});
  const save = () => cache.put(versionsKey, Response.json(held));
  for (const file of Object.keys(held).filter((file) => !(file in wanted))) {
    await cache.delete(folder + file);
    delete held[file];
  }
  const missing = Object.keys(wanted).filter((file) => held[file] !== wanted[file]);
  for (let next = 0; next < missing.length; next += atOnce) {
    await Promise.all(
      missing.slice(next, next + atOnce).map(async (file) => {
        await cache.delete(folder + file);
        const response = await fetch(folder + file, { cache: "no-cache" });
        if (!response.ok) return;
        await cache.put(folder + file, response);
        held[file] = wanted[file] as string;
      }),
    );
    if (next % savedEvery === 0) await save();
  }
  await save();
}

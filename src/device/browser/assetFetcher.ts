/* Runs in a worker of its own, whose name is the address of the folder with all files. */

/** The service worker answers from this cache and fills it too, by the same name. */
const cacheName = "assets";
const folder = self.name;
const versionsKey = `${folder}versions`;
/** Few enough to leave the game's own requests a way, and with pauses that leave the phone its time for taps. */
const atOnce = 4;
const pauseMillis = 50;
const savedEvery = 40;

type Versions = Record<string, string>;

async function fetchMissing(cache: Cache) {
  const wanted: Versions = await (await fetch(`${folder}versions.json`, { cache: "no-cache" })).json();
  const held: Versions = await ((await cache.match(versionsKey))?.json() ?? {});
  const save = () => cache.put(versionsKey, new Response(JSON.stringify(held)));
  for (const file of Object.keys(held).filter((file) => !(file in wanted))) {
    await cache.delete(folder + file);
    delete held[file];
  }
  const missing = Object.keys(wanted).filter((file) => held[file] !== wanted[file]);
  for (let next = 0; next < missing.length; next += atOnce) {
    await Promise.all(
      missing.slice(next, next + atOnce).map(async (file) => {
        // With a query the address doesn't fit the service worker's `urlPattern`: it would keep the file a second time,
        // and so would the browser's own cache without "no-store".
        const response = await fetch(`${folder}${file}?${wanted[file]}`, { cache: "no-store" });
        if (!response.ok) return;
        await cache.put(folder + file, response);
        held[file] = wanted[file] as string;
      }),
    );
    if (next % savedEvery === 0) await save();
    await new Promise((rested) => setTimeout(rested, pauseMillis));
  }
  await save();
}

caches
  .open(cacheName)
  .then(fetchMissing)
  .catch((error: Error) => {
    // Without a connection the next start goes on from here.
    if (error.name === "QuotaExceededError") self.postMessage("no room");
  })
  .finally(() => self.close());

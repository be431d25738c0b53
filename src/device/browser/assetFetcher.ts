/* Runs in a worker of its own, whose name is the address of the folder with all files; a message starts it. */

/** The service worker answers from this cache and fills it too, by the same name. */
const cacheName = "assets";
const folder = self.name;
const versionsKey = `${folder}versions`;
/** Few enough to leave the game's own requests a way, and with pauses that leave the phone its time for taps. */
const atOnce = 4;
const pauseMillis = 50;
const savedEvery = 40;

type Versions = Record<string, string>;

/** `art/changed.js` makes a file's version in the same way. */
async function isVersion(file: Response, version: string) {
  const content = await new Blob([await file.blob(), "\0"]).arrayBuffer();
  const hash = new DataView(await crypto.subtle.digest("SHA-256", content));
  return hash.getUint32(0) === Number.parseInt(version, 16);
}

/** Whether the page has needed this very file before. */
async function isKept(cache: Cache, file: string, version: string) {
  const kept = await cache.match(folder + file);
  return kept !== undefined && isVersion(kept, version);
}

async function fetchMissing(cache: Cache, lockedTunes: readonly string[]) {
  const wanted: Versions = await (await fetch(`${folder}versions.json`, { cache: "no-cache" })).json();
  const held: Versions = await ((await cache.match(versionsKey))?.json() ?? {});
  const save = () => cache.put(versionsKey, new Response(JSON.stringify(held)));
  for (const file of Object.keys(held).filter((file) => !(file in wanted))) {
    await cache.delete(folder + file);
    delete held[file];
  }
  const isLocked = (file: string) => lockedTunes.some((tune) => file.startsWith(tune.replace(".mp3", "_")));
  const missing = Object.entries(wanted).filter(
    ([file, version]) => held[file] !== version && (file in held || !isLocked(file)),
  );
  for (let next = 0; next < missing.length; next += atOnce) {
    await Promise.all(
      missing.slice(next, next + atOnce).map(async ([file, version]) => {
        if (!(await isKept(cache, file, version))) {
          // With a query the address doesn't fit the service worker's `urlPattern`: it would keep the file a second time,
          // and so would the browser's own cache without "no-store".
          const response = await fetch(`${folder}${file}?${version}`, { cache: "no-store" });
          // Some hosts and networks answer with a page in place of a file that isn't there.
          if (!response.ok || response.headers.get("content-type")?.includes("html")) return;
          // While a new version is copied to the host, the old file is still there.
          const before = held[file];
          if (before && (await isVersion(response.clone(), before))) return;
          await cache.put(folder + file, response);
        }
        held[file] = version;
      }),
    );
    if (next % savedEvery === 0) await save();
    await new Promise((rested) => setTimeout(rested, pauseMillis));
  }
  await save();
}

self.onmessage = ({ data }: MessageEvent<readonly string[]>) =>
  caches
    .open(cacheName)
    .then((cache) => fetchMissing(cache, data))
    .catch((error: Error) => {
      // Without a connection the next start goes on from here.
      if (error.name === "QuotaExceededError") self.postMessage("no room");
    })
    .finally(() => self.close());

const restMillis = 5000;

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
  // More than a thousand files arrive: beside the page, where no tap has to wait for them.
  const folder = new URL("assets/", document.baseURI).href;
  new Worker(new URL("./assetFetcher.ts", import.meta.url), { type: "module", name: folder });
}

/**
 * Part of the game's worker: the next version's worker takes over once this one has nothing to do, but on a bad
 * connection a picture may stay away for minutes. When the player updates, this one waits for no answer any more.
 */
const noMore = new AbortController();
const ask = self.fetch;
/** @type {typeof fetch} */
self.fetch = (request, options) => ask(request, { signal: noMore.signal, ...options });

let isPassingBy = false;

addEventListener("message", (event) => {
  if (event.data?.type === "MAKE_WAY") noMore.abort();
  if (event.data?.type === "SKIP_WAITING" && !isPassingBy) event.waitUntil(passBy());
});

const patienceMillis = 2000;

/**
 * Workers before this one don't know that they can make way. One that stays loses the game: the page that comes next asks
 * the server. Without an answer from there, the player would have no game at all.
 */
async function passBy() {
  isPassingBy = true;
  try {
    await new Promise((rested) => setTimeout(rested, patienceMillis));
    if (registration.waiting && (await fetch(`./?${Date.now()}`)).ok) await registration.unregister();
  } catch {
    // There is no connection.
  }
  isPassingBy = false;
}

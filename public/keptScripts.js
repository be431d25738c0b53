/**
 * Part of the game's worker: it answers with the scripts that it keeps as if they had just come from the network.
 * Handed over as they lie in the store, the browser adds compiled code to them: at the first start after each update
 * that takes a slow phone a third of a second, and scripts that are compiled while they are read never use it.
 */
addEventListener("fetch", (event) => {
  if (!isScript(event.request)) return;
  event.stopImmediatePropagation();
  event.respondWith(answer(event.request));
});

/** @param {Request} request */
const isScript = ({ method, url }) => method === "GET" && /\/assets\/[^/]+\.js$/.test(url);

/** @param {Request} request */
async function answer(request) {
  // Its name tells one script from another, whatever headers the host has answered with.
  const kept = await caches.match(request.url, { ignoreVary: true }).catch(() => undefined);
  return kept ? new Response(kept.body, kept) : fetch(request);
}

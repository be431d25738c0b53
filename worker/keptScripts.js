/**
 * Part of the game's worker: it answers with the scripts that it keeps, each in a new `Response`. With the kept one,
 * the browser compiles the script once more for its store: that takes a slow phone a third of a second at the first
 * start after each update, and no later start uses it, since scripts are compiled while they are read.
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

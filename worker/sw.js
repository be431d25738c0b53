/**
 * The game's worker keeps all that a start needs on the phone. Its parts become one file: were one of them missing for a
 * moment on the host, browsers would take a worker that does nothing for the whole.
 */
import "./makeWay.js";
import "./notificationTaps.js";
import "./keptScripts.js";
import { addPlugins, precacheAndRoute } from "workbox-precaching";
import { registerRoute } from "workbox-routing";
import { CacheFirst } from "workbox-strategies";

/** What the build found in `dist/`; `vite.config.ts` says by what each file is known. */
const files = self.__WB_MANIFEST;

/** @param {Response} answer */
const isPage = (answer) => Boolean(answer.headers.get("content-type")?.includes("html"));

/** @param {string} address @param {Response} answer */
async function isFile(address, answer) {
  if (!answer.ok) return false;
  const { names } = files.find(({ url }) => new URL(url, location.href).href === address) ?? {};
  if (!names) return !isPage(answer);
  const text = await answer.clone().text();
  return names.every((name) => text.includes(name));
}

// While a new version is copied to the host, some files are missing or still the old ones, and some hosts answer with
// a page in place of what is missing. Such a version is not taken, and the next look tries again.
addPlugins([
  {
    // The browser may have kept a wrong answer, for a year where the host allows it.
    requestWillFetch: async ({ request }) =>
      request.cache === "default" ? new Request(request, { cache: "no-cache" }) : request,
    cacheWillUpdate: async ({ request, response }) =>
      (await isFile(request.url, response)) ? response : null,
  },
]);

// Other pages of the same host are none of the game's. Its own is meant whatever a link adds to its address, but for the
// number by which `index.html` asks the server past the worker.
precacheAndRoute(files, { ignoreURLParametersMatching: [/^\D/] });

// Too much for the first start: kept when first used, and fetched ahead by the game itself.
const pictures = new URL("assets/", location.href).href;
registerRoute(
  ({ url }) => url.href.startsWith(pictures) && /\.(webp|mp3)$/.test(url.href),
  new CacheFirst({
    cacheName: "assets",
    // The browser would keep each of them a second time.
    fetchOptions: { cache: "no-store" },
    plugins: [
      {
        cacheWillUpdate: async ({ response }) =>
          response.status === 200 && !isPage(response) ? response : null,
      },
    ],
  }),
);

addEventListener("message", ({ data }) => {
  if (data?.type === "SKIP_WAITING") skipWaiting();
});

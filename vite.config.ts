import { createHash } from "node:crypto";
import { readdirSync, readFileSync } from "node:fs";
import { join } from "node:path";
import react from "@vitejs/plugin-react";
import { defineConfig } from "vite";
import { VitePWA } from "vite-plugin-pwa";
import { fingerprint } from "./art/changed.js";
import { art } from "./art/plugin.js";
import { screensComeLater } from "./tools/firstScript.js";

const translations = "public/translations";

/** By these a phone knows whether it has a language's latest texts. */
const textVersions = Object.fromEntries(
  readdirSync(translations).map((file) => [
    file.replace(".json", ""),
    fingerprint(readFileSync(`${translations}/${file}`)).slice(0, 8),
  ]),
);
const spokenLanguages = new Set(Object.keys(textVersions).map((name) => name.split("-")[0]));

export default defineConfig({
  base: "./",
  define: {
    "import.meta.env.TEXT_VERSIONS": JSON.stringify(textVersions),
    "import.meta.env.SPOKEN_LANGUAGES": JSON.stringify([...spokenLanguages].join(" ")),
  },
  build: {
    chunkSizeWarningLimit: 2000,
    // Styles take their precedence from their order, which must not hang on what is opened first.
    cssCodeSplit: false,
    // Most licences ask that their words come along.
    license: { fileName: "licenses.md" },
  },
  plugins: [
    art(),
    react(),
    screensComeLater(),
    {
      name: "styles-come-after-first-picture",
      // It has its own in the page, and needn't wait for all others.
      transformIndexHtml: (html) => html.replace(/\s*(<link rel="stylesheet".*?>)(.*)(?=<\/body>)/s, "$2$1"),
    },
    VitePWA({
      registerType: "prompt",
      // Only the phone's home screen needs them.
      includeManifestIcons: false,
      integration: {
        // Some hosts and networks answer with a page in place of a file that isn't there yet. Phones would keep it, and
        // the game would never start again. Pages have no such sum, since hosts may add lines of their own to them.
        beforeBuildServiceWorker({ workbox }) {
          const sumOf = (file: string) =>
            createHash("sha256")
              .update(readFileSync(join(workbox.globDirectory ?? "", file)))
              .digest("base64");
          workbox.manifestTransforms = [
            (files) => ({
              manifest: files.map((file) =>
                file.url.endsWith(".html") ? file : { ...file, integrity: `sha256-${sumOf(file.url)}` },
              ),
            }),
          ];
        },
      },
      workbox: {
        globPatterns: ["**/*.{js,css,html,svg,woff2}"],
        // Their names change with their content. Of any other file, phones would keep the first version for ever.
        dontCacheBustURLsMatching: /^assets\/.*\.(js|css|woff2)$/,
        importScripts: ["notificationTaps.js", "keptScripts.js"],
        // Other pages of the same host are none of the game's. Its own is meant whatever a link adds to its address, but
        // for the number by which `index.html` asks the server past the worker.
        navigateFallback: null,
        ignoreURLParametersMatching: [/^\D/],
        // Too much for the first start: kept when first used, and fetched ahead by the game itself.
        runtimeCaching: [
          {
            urlPattern: /\/assets\/.*\.(webp|mp3)$/,
            handler: "CacheFirst",
            // The browser would keep each of them a second time.
            options: { cacheName: "assets", fetchOptions: { cache: "no-store" } },
          },
        ],
      },
      manifest: {
        name: "Osrel Wilds",
        short_name: "Osrel Wilds",
        description: "An idle role-playing and crafting game for phones.",
        display: "standalone",
        orientation: "portrait",
        background_color: "#181818",
        theme_color: "#181818",
        icons: [
          { src: "assets/icon_192.png", sizes: "192x192", type: "image/png", purpose: "any" },
          { src: "assets/icon_512.png", sizes: "512x512", type: "image/png", purpose: "any" },
          { src: "assets/icon_maskable.png", sizes: "512x512", type: "image/png", purpose: "maskable" },
        ],
      },
    }),
  ],
});

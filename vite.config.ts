import { createHash } from "node:crypto";
import { readdirSync, readFileSync } from "node:fs";
import { join } from "node:path";
import react from "@vitejs/plugin-react";
import { defineConfig } from "vite";
import { VitePWA } from "vite-plugin-pwa";
import { fingerprint } from "./art/changed.js";
import { art } from "./art/plugin.js";
import { screensComeLater } from "./tools/firstScript.js";
import { licences } from "./tools/licences.js";

const translations = "public/translations";

/** By these a phone knows whether it has a language's latest texts. */
const textVersions = Object.fromEntries(
  readdirSync(translations).map((file) => [
    file.replace(".json", ""),
    fingerprint(readFileSync(`${translations}/${file}`)).slice(0, 8),
  ]),
);

/**
 * By these the worker knows a file from whatever else a host answers. Hosts may add lines of their own to pages, so these
 * are known by the files that they name.
 */
function marksOf(file: string, content: Buffer) {
  if (!file.endsWith(".html")) {
    return { integrity: `sha256-${createHash("sha256").update(content).digest("base64")}` };
  }
  const named = content.toString().matchAll(/(?:src|href|content)="(?:\.\/)?([\w/.-]+\.\w+)"/g);
  return { names: Array.from(named, ([, name]) => name) };
}

export default defineConfig({
  base: "./",
  define: {
    "import.meta.env.TEXT_VERSIONS": JSON.stringify(textVersions),
    "import.meta.env.TEXT_FILES": JSON.stringify(
      Object.entries(textVersions)
        .map(([name, version]) => `${name}.json?${version}`)
        .join(" "),
    ),
  },
  build: {
    chunkSizeWarningLimit: 2000,
    // Styles take their precedence from their order, which must not hang on what is opened first.
    cssCodeSplit: false,
  },
  plugins: [
    art(),
    react(),
    screensComeLater(),
    licences("licenses.md"),
    VitePWA({
      registerType: "prompt",
      // Only the phone's home screen needs them.
      includeManifestIcons: false,
      strategies: "injectManifest",
      srcDir: "worker",
      injectManifest: {
        rollupFormat: "iife",
        globPatterns: ["**/*.{js,css,html,svg,woff2}"],
        // Their names change with their content. Of any other file, phones would keep the first version for ever.
        dontCacheBustURLsMatching: /^assets\/.*\.(js|css|woff2)$/,
      },
      integration: {
        configureCustomSWViteBuild(build) {
          build.logLevel = "warn";
        },
        beforeBuildServiceWorker({ injectManifest }) {
          const read = (file: string) => readFileSync(join(injectManifest.globDirectory ?? "", file));
          injectManifest.manifestTransforms = [
            (files) => ({
              manifest: files.map((file) => ({ ...file, ...marksOf(file.url, read(file.url)) })),
            }),
          ];
        },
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

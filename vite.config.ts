import react from "@vitejs/plugin-react";
import { defineConfig } from "vite";
import { VitePWA } from "vite-plugin-pwa";
import { art } from "./art/plugin.js";

export default defineConfig({
  base: "./",
  // The game is one piece that is kept on the phone; `npm run build` tells its size.
  build: { chunkSizeWarningLimit: 2000 },
  plugins: [
    art(),
    react(),
    VitePWA({
      registerType: "prompt",
      workbox: {
        globPatterns: ["**/*.{js,css,html,svg,woff2}"],
        importScripts: ["notificationTaps.js"],
        // Too much for the first start: kept when first used, and fetched ahead by the game itself.
        runtimeCaching: [
          {
            urlPattern: /\/assets\/.*\.(webp|mp3)$/,
            handler: "CacheFirst",
            options: { cacheName: "assets" },
          },
          {
            urlPattern: /\/translations\/.*\.json$/,
            handler: "StaleWhileRevalidate",
            options: { cacheName: "translations" },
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
        icons: [{ src: "icon.svg", sizes: "any", type: "image/svg+xml", purpose: "any" }],
      },
    }),
  ],
});

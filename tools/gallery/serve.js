import { build, preview } from "vite";

const outDir = ".cache/gallery";

/** Builds the gallery of the shared views and serves it. */
export async function serveGallery() {
  await build({
    base: "/",
    logLevel: "error",
    build: { outDir, rolldownOptions: { input: "tools/gallery/index.html" } },
  });
  const server = await preview({
    build: { outDir },
    preview: { port: 0, host: "127.0.0.1" },
    logLevel: "error",
  });
  return {
    address: `${server.resolvedUrls?.local[0] ?? ""}tools/gallery/`,
    close: () => server.close(),
  };
}

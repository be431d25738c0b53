import { build, preview } from "vite";

/** Builds a page of its own, `tools/<name>/index.html`, and serves it. @param {string} name */
async function serveTool(name) {
  const outDir = `.cache/${name}`;
  await build({
    base: "/",
    logLevel: "error",
    build: { outDir, rolldownOptions: { input: `tools/${name}/index.html` } },
  });
  const server = await preview({
    build: { outDir },
    preview: { port: 0, host: "127.0.0.1" },
    logLevel: "error",
  });
  return {
    address: `${server.resolvedUrls?.local[0] ?? ""}tools/${name}/`,
    close: () => server.close(),
  };
}

/** The gallery of the shared views. */
export const serveGallery = () => serveTool("gallery");

/** The game as it is, with the names of all its rules in `game`. */
export const serveGameWithRules = () => serveTool("gameWithRules");

import { build } from "vite";
import { serveBuilt } from "./serveBuilt.js";

/** Builds a page of its own, `tools/<name>/index.html`, and serves it. @param {string} name */
async function serveTool(name) {
  const outDir = `.cache/${name}`;
  await build({
    base: "/",
    logLevel: "error",
    build: { outDir, rolldownOptions: { input: `tools/${name}/index.html` } },
  });
  const { address, close } = await serveBuilt(outDir);
  return { address: `${address}tools/${name}/`, close };
}

/** The gallery of the shared views. */
export const serveGallery = () => serveTool("gallery");

/** The game as it is, with the names of all its rules in `game`. */
export const serveGameWithRules = () => serveTool("gameWithRules");

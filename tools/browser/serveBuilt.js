import { readFileSync } from "node:fs";
import { preview } from "vite";

/** Pages here have clocks of their own, and the `Date` header would tell them this machine's time. */
const tellNoTime = {
  name: "tell-no-time",
  /** @param {import("vite").PreviewServer} server */
  configurePreviewServer({ middlewares }) {
    middlewares.use((_request, response, next) => {
      response.sendDate = false;
      next();
    });
  },
};

/** What the README says that a host may send. @returns {Record<string, string>} */
export function strictHeaders() {
  const [, lines = ""] = /```http\n(.*?)\n```/s.exec(readFileSync("README.md", "utf8")) ?? [];
  return Object.fromEntries(lines.split("\n").map((line) => line.split(/: (.*)/, 2)));
}

/**
 * Serves what was built to browsers of this machine, for tests, photographs and measurements.
 * @param {string} [outDir]
 */
export async function serveBuilt(outDir) {
  const server = await preview({
    build: { outDir },
    preview: { port: 0, host: "127.0.0.1", headers: strictHeaders() },
    logLevel: "error",
    plugins: [tellNoTime],
  });
  return { address: server.resolvedUrls?.local[0] ?? "", close: () => server.close() };
}

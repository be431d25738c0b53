/** Draws every picture whose recipe has changed, on all cores. */
import { existsSync, readdirSync, readFileSync } from "node:fs";
import { availableParallelism } from "node:os";
import { join } from "node:path";
import { fileURLToPath } from "node:url";
import { isMainThread, parentPort, Worker, workerData } from "node:worker_threads";
import { assetFolder, fingerprint, fingerprintOfFiles, makeChanged, replaceFile } from "../changed.js";
import { imageOf } from "./webp.js";

const stamp = ".cache/art/edition.json";

async function makePictures() {
  const sources = ["art", "art/shapes", "art/scenes", "art/figures", "art/pictures"]
    .flatMap((folder) => readdirSync(folder).map((file) => join(folder, file)))
    .filter((file) => file.endsWith(".js"))
    .sort();
  // Nothing that draws has changed: then no picture has.
  const edition = fingerprintOfFiles(...sources, "package-lock.json");
  const last = existsSync(stamp) ? JSON.parse(readFileSync(stamp, "utf8")) : {};
  const isThere = (/** @type {string} */ file) => existsSync(join(assetFolder, file));
  if (last.edition === edition && last.files.every(isThere)) return;

  const [{ recipes, svgOf }, { appIcons }] = await Promise.all([
    import("./recipes.js"),
    import("./appIcons.js"),
  ]);
  /** @type {Map<string, import("./webp.js").Job>} */
  const jobs = new Map();
  /** @type {Record<string, string>} */
  const wanted = {};
  const pictures = [...recipes].map(([name, { width, quality }]) => ({
    file: `${name}.webp`,
    svg: svgOf(name),
    width,
    quality,
  }));
  for (const job of [...pictures, ...appIcons]) {
    jobs.set(job.file, job);
    wanted[job.file] = fingerprint(`${job.width} ${job.quality}`, job.svg);
  }
  await makeChanged("pictures", wanted, (files, keep) => {
    const changed = files.flatMap((file) => jobs.get(file) ?? []);
    return drawAll(changed, keep);
  });
  replaceFile(stamp, JSON.stringify({ edition, files: Object.keys(wanted) }));
}

/**
 * Each worker gets the next picture as soon as it has drawn one.
 * @param {import("./webp.js").Job[]} jobs
 * @param {import("../changed.js").Keep} keep
 */
async function drawAll(jobs, keep) {
  // The largest first, so that no worker ends with a long one.
  const waiting = [...jobs].sort((a, b) => a.width * a.svg.length - b.width * b.svg.length);
  const count = Math.min(availableParallelism(), 16, waiting.length);
  await Promise.all(
    Array.from({ length: count }, () => {
      const worker = new Worker(new URL(import.meta.url), { workerData: "draw" });
      return new Promise((done, failed) => {
        const next = () => {
          const job = waiting.pop();
          if (job) worker.postMessage(job);
          else done(worker.terminate());
        };
        worker.on("error", failed).on("message", ({ file, image }) => {
          keep(file, image);
          next();
        });
        next();
      });
    }),
  );
}

if (!isMainThread && workerData === "draw") {
  parentPort?.on("message", async (job) => {
    parentPort?.postMessage({ file: job.file, image: await imageOf(job) });
  });
} else if (process.argv[1] === fileURLToPath(import.meta.url)) {
  await makePictures();
}

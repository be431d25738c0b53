/** Draws every picture whose recipe has changed, on all cores. */
import { existsSync, readdirSync, readFileSync } from "node:fs";
import { availableParallelism } from "node:os";
import { join } from "node:path";
import { fileURLToPath } from "node:url";
import { isMainThread, parentPort, Worker, workerData } from "node:worker_threads";
import { assetFolder, fingerprint, fingerprintOfFiles, makeChanged } from "../changed.js";
import { replaceFile, webpOf } from "./webp.js";

const sources = ["art", "art/shapes", "art/scenes", "art/figures", "art/pictures"]
  .filter(existsSync)
  .flatMap((folder) => readdirSync(folder).map((file) => join(folder, file)))
  .filter((file) => file.endsWith(".js"))
  .sort();

/** Asks the workers for something about their shares of all pictures. @param {object} question */
async function askAll(question) {
  const count = Math.min(availableParallelism(), 16);
  const answers = await Promise.all(
    Array.from(
      { length: count },
      (_, share) =>
        new Promise((done, failed) => {
          const worker = new Worker(new URL(import.meta.url), { workerData: { ...question, share, count } });
          worker.once("message", done);
          worker.once("error", failed);
        }),
    ),
  );
  return Object.assign({}, ...answers);
}

async function makePictures() {
  // Nothing that draws has changed: then no picture has.
  const edition = fingerprintOfFiles(...sources, "package-lock.json");
  const stamp = ".cache/art/edition.json";
  const last = existsSync(stamp) ? JSON.parse(readFileSync(stamp, "utf8")) : {};
  const whole =
    last.edition === edition &&
    last.files.every((/** @type {string} */ file) => existsSync(join(assetFolder, file)));
  if (whole) return;
  /** @type {Record<string, string>} */
  const wanted = await askAll({ task: "stamps" });
  await makeChanged("pictures", wanted, (files) => askAll({ task: "draw", files }));
  replaceFile(stamp, JSON.stringify({ edition, files: Object.keys(wanted) }));
}

/** @param {{ task: string, files?: string[], share: number, count: number }} job */
async function work({ task, files, share, count }) {
  const { recipes, svgOf } = await import("./recipes.js");
  const names = files?.map((file) => file.replace(".webp", "")) ?? [...recipes.keys()];
  /** @type {Record<string, string>} */
  const stamps = {};
  for (const name of names.filter((_, index) => index % count === share)) {
    const recipe = recipes.get(name);
    if (!recipe) continue;
    const svg = svgOf(name);
    if (task === "draw") replaceFile(join(assetFolder, `${name}.webp`), await webpOf(svg, recipe));
    else stamps[`${name}.webp`] = fingerprint(`${recipe.width} ${recipe.quality}`, svg);
  }
  return stamps;
}

if (!isMainThread && workerData?.task) parentPort?.postMessage(await work(workerData));
else if (process.argv[1] === fileURLToPath(import.meta.url)) await makePictures();

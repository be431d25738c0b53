import { createHash } from "node:crypto";
import { existsSync, mkdirSync, readFileSync, renameSync, rmSync, writeFileSync } from "node:fs";
import { dirname, join } from "node:path";

/** Where the game finds what is made. */
export const assetFolder = "public/assets";
const stampFolder = ".cache/art";

/** @param {(string | Uint8Array)[]} parts */
export function fingerprint(...parts) {
  const hash = createHash("sha256");
  for (const part of parts) hash.update(part).update("\0");
  return hash.digest("hex").slice(0, 16);
}

/** @param {string[]} paths */
export function fingerprintOfFiles(...paths) {
  return fingerprint(...paths.map((path) => readFileSync(path)));
}

/** Whoever reads meanwhile sees the old file or the new one, never half. @param {string} file @param {string | Uint8Array} content */
export function replaceFile(file, content) {
  const draft = `${file}.part`;
  writeFileSync(draft, content);
  renameSync(draft, file);
}

/** @typedef {(file: string, content: string | Uint8Array) => void} Keep */

/**
 * Makes the files of one group that are missing or whose fingerprint has changed, and removes
 * those that nobody wants any more. Each is noted as soon as it is whole: what was ended early goes on with the rest.
 * @param {string} group
 * @param {Record<string, string>} wanted the fingerprint of each file, by its path below the assets
 * @param {(files: string[], keep: Keep) => Promise<unknown> | unknown} make
 */
export async function makeChanged(group, wanted, make) {
  const stampFile = join(stampFolder, `${group}.json`);
  /** @type {Record<string, string>} */
  const made = existsSync(stampFile) ? JSON.parse(readFileSync(stampFile, "utf8")) : {};
  const changed = Object.keys(wanted).filter(
    (file) => made[file] !== wanted[file] || !existsSync(join(assetFolder, file)),
  );
  const unwanted = Object.keys(made).filter((file) => !(file in wanted));
  if (changed.length === 0 && unwanted.length === 0) return;
  const started = Date.now();
  mkdirSync(stampFolder, { recursive: true });
  for (const file of unwanted) {
    rmSync(join(assetFolder, file), { force: true });
    delete made[file];
  }
  for (const file of changed) mkdirSync(dirname(join(assetFolder, file)), { recursive: true });
  await make(changed, (file, content) => {
    replaceFile(join(assetFolder, file), content);
    made[file] = /** @type {string} */ (wanted[file]);
    replaceFile(stampFile, JSON.stringify(made));
  });
  replaceFile(stampFile, JSON.stringify(made));
  console.log(`${group}: ${changed.length} made in ${((Date.now() - started) / 1000).toFixed(1)} s`);
}

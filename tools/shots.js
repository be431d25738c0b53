/**
 * Photographs every scene on a common phone and on a small one: `npm run shots`, or only those whose names
 * begin with a word: `npm run shots -- woodcutting`. The same code gives the same pictures, so
 * `npm run shots -- --compare FOLDER` tells what has changed since those in the folder were taken.
 * `--language de-DE` shows the scenes in any language that has texts, `--language made-up` in one that has them all.
 */
import { mkdirSync, rmSync } from "node:fs";
import { setTimeout as pause } from "node:timers/promises";
import { parseArgs } from "node:util";
import { build } from "vite";
import { launchBrowser, phones } from "./browser/phone.js";
import { allFetched, longestMillis, openScene, openSceneWindow } from "./browser/sceneWindow.js";
import { serveBuilt } from "./browser/serveBuilt.js";
import { serveGallery, serveGameWithRules } from "./browser/serveTools.js";
import { compareShots } from "./compareShots.js";
import { ensureLetters } from "./prepare.js";
import { scenes } from "./scenes/scenes.js";
import { listTexts } from "./texts/listTexts.js";
import { madeUpTranslations } from "./texts/madeUpLanguage.js";

/** @typedef {import("playwright-core").Page} Page */

const pictured = { "": phones.common, "-small": phones.small };
const sideBySide = 4;
/** Short messages go, and what runs gets under way. */
const settlingMillis = 5000;

const { values: options, positionals: words } = parseArgs({
  allowPositionals: true,
  options: { compare: { type: "string" }, language: { type: "string" } },
});
const { language } = options;
const folder = language ? `shots/${language}` : "shots";
if (options.compare) process.exit((await compareShots(folder, options.compare)) ? 0 : 1);

const wanted = Object.entries(scenes).filter(
  ([name]) => words.length === 0 || words.some((word) => name.startsWith(word)),
);

const game = language ? (await serveGameWithRules()).address : await serveGame();
const gallery = wanted.some(([, scene]) => scene.gallery) ? await serveGallery() : undefined;
if (language && language !== "made-up") ensureLetters(language);
const browser = await launchBrowser();

async function serveGame() {
  await build({ logLevel: "error" });
  return (await serveBuilt()).address;
}

/** The made-up language takes the place of German. */
const madeUp = language === "made-up" ? madeUpTranslations(listTexts()) : undefined;
const locale = madeUp ? "de-DE" : language;

/** The taps that lead to a scene are known by their English names, so it changes its language last. @param {Page} page */
async function speak(page) {
  await page.evaluate(async (wanted) => {
    const { selectLanguage, supportedLanguages } = /** @type {any} */ (globalThis).game;
    const isWanted = (/** @type {{ locale: string }} */ one) => one.locale.replace("_", "-") === wanted;
    await selectLanguage(supportedLanguages.find(isWanted));
    document.documentElement.lang = wanted ?? "";
  }, locale);
}

/**
 * @param {Page} page
 * @param {string} name
 * @param {string} path
 */
async function photograph(page, name, path) {
  const scene = /** @type {import("./scenes/scenes.js").Scene} */ (scenes[name]);
  await openScene(page, scene, game, gallery?.address);
  if (language) await speak(page);
  await allFetched(page);
  if (!scene.fromTheStart) await page.clock.runFor(settlingMillis);
  await allFetched(page);
  await page.evaluate(stopMotion, settlingMillis);
  await page.screenshot({ path, fullPage: true });
}

/** Runs in the page: whatever moves stands where it is after so long. @param {number} millis */
function stopMotion(millis) {
  for (const animation of document.getAnimations()) {
    animation.pause();
    animation.currentTime = Math.min(millis, Number(animation.effect?.getComputedTiming().endTime));
  }
}

async function openWindow() {
  const page = await openSceneWindow(browser);
  if (madeUp) await page.route(`**/translations/${locale}.json*`, (route) => route.fulfill({ json: madeUp }));
  return page;
}

if (words.length === 0) rmSync(folder, { recursive: true, force: true });
mkdirSync(folder, { recursive: true });
const waiting = wanted.flatMap(([name]) =>
  Object.entries(pictured).map(([phone, viewport]) => ({ name, phone, viewport })),
);
let failed = false;

/** One scene after the other in the same window, which reads the game's code and pictures only once. */
async function work() {
  /** @type {Page | undefined} */
  let page;
  for (let next = waiting.shift(); next; next = waiting.shift()) {
    const { name, phone, viewport } = next;
    const path = `${folder}/${name}${phone}.png`;
    try {
      page ??= await openWindow();
      page.removeAllListeners("pageerror");
      page.on("pageerror", (error) => console.error(`${path}: ${error}`));
      await page.setViewportSize(viewport);
      await Promise.race([photograph(page, name, path), hanging()]);
      console.log(path);
    } catch (error) {
      failed = true;
      console.error(`${path} failed:`, error);
      rmSync(path, { force: true });
      // This also ends whatever the scene still waits for.
      page?.context().close().catch(console.error);
      page = undefined;
    }
  }
}

async function hanging() {
  await pause(longestMillis, undefined, { ref: false });
  throw new Error("It hangs.");
}

await Promise.all(Array.from({ length: sideBySide }, work));
// All pictures side by side: items, enemies, places, faces.
if (words.length === 0 || words.includes("sheets")) await import("./contactSheets.js");
// Ends the browser and the servers too.
process.exit(failed ? 1 : 0);

/**
 * Photographs every scene on a common phone and on a small one: `npm run shots`, or only those whose names
 * begin with a word: `npm run shots -- woodcutting`.
 */
import { mkdirSync, rmSync } from "node:fs";
import { build, preview } from "vite";
import { serveGallery } from "./gallery/serve.js";
import { launchBrowser, phoneWindow } from "./phone.js";
import { openPreparedGame, prepareGame } from "./preparedGame.js";
import { scenes } from "./scenes.js";

const folder = "shots";
const phones = { "": { width: 390, height: 844 }, "-small": { width: 360, height: 740 } };
const sideBySide = 4;
/** Short messages go, and what runs gets under way. */
const settlingMillis = 5000;
const at = Date.parse("2026-03-02T10:00:00");

const words = process.argv.slice(2);
const wanted = Object.entries(scenes).filter(
  ([name]) => words.length === 0 || words.some((word) => name.startsWith(word)),
);

await build({ logLevel: "error" });
const server = await preview({ preview: { port: 0, host: "127.0.0.1" }, logLevel: "error" });
const game = server.resolvedUrls?.local[0] ?? "";
const gallery = wanted.some(([, scene]) => scene.gallery) ? await serveGallery() : undefined;
const browser = await launchBrowser();

/**
 * @param {string} name
 * @param {import("./scenes.js").Scene} scene
 * @param {keyof typeof phones} phone
 */
async function photograph(name, scene, phone) {
  const context = await browser.newContext({ ...phoneWindow, viewport: phones[phone] });
  const page = await context.newPage();
  page.on("pageerror", (error) => console.error(`${name}: ${error}`));
  if (scene.gallery) {
    await page.goto(`${gallery?.address}#${scene.gallery}`);
  } else {
    await context.clock.install({ time: at });
    await openPreparedGame(page, game, saves.get(name) ?? {});
  }
  await page.locator("#root :is(button, h2)").first().waitFor();
  await scene.open?.(page);
  if (!scene.gallery && !scene.fromTheStart) await page.clock.runFor(settlingMillis);
  await page.waitForFunction(() => [...document.images].every(({ complete }) => complete));
  await page.evaluate(() => document.fonts.ready);
  const path = `${folder}/${name}${phone}.png`;
  await page.screenshot({ path, fullPage: true });
  console.log(path);
  await context.close();
}

// One after the other: they share the game's one store.
const saves = new Map();
for (const [name, { gallery: room, fromTheStart, prepare }] of wanted) {
  if (room || fromTheStart) continue;
  const save = await prepareGame(async (names) => {
    names.leaveStoryBehind();
    await prepare?.(names);
  }, at);
  saves.set(name, save);
}

if (words.length === 0) rmSync(folder, { recursive: true, force: true });
mkdirSync(folder, { recursive: true });
const waiting = wanted.flatMap(([name, scene]) =>
  Object.keys(phones).map(
    (phone) => () => photograph(name, scene, /** @type {keyof typeof phones} */ (phone)),
  ),
);
let failed = false;
async function work() {
  for (let next = waiting.shift(); next; next = waiting.shift()) {
    await next().catch((error) => {
      failed = true;
      console.error(error);
    });
  }
}
await Promise.all(Array.from({ length: sideBySide }, work));
await browser.close();
// All pictures side by side: items, enemies, places, faces.
if (words.length === 0 || words.includes("sheets")) await import("../art/sheets.js");
process.exit(failed ? 1 : 0);

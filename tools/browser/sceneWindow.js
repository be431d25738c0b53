import { setTimeout as pause } from "node:timers/promises";
import { phoneWindow } from "./phone.js";
import { openPreparedGame, prepareGame } from "./preparedGame.js";

/** @typedef {import("playwright-core").Page} Page */
/** @typedef {import("../scenes/scenes.js").Scene} Scene */

/** Only a scene that hangs takes so long, on a busy machine too. */
export const longestMillis = 120_000;
const at = Date.parse("2026-03-02T10:00:00");

/** What each window is fetching. @type {WeakMap<Page, Set<unknown>>} */
const underWay = new WeakMap();

/**
 * A window in which time passes only when a scene says so, however long the page takes.
 * @param {import("playwright-core").Browser} browser
 */
export async function openSceneWindow(browser) {
  // A service worker would fetch all pictures and sounds of the game ahead.
  const context = await browser.newContext({ ...phoneWindow, serviceWorkers: "block" });
  await context.clock.install({ time: at });
  await context.clock.pauseAt(at);
  await context.addInitScript(seedChance);
  const page = await context.newPage();
  const requests = new Set();
  underWay.set(page, requests);
  page.on("request", (request) => {
    if (request.isNavigationRequest()) requests.clear();
    requests.add(request);
  });
  page.on("requestfinished", (request) => requests.delete(request));
  page.on("requestfailed", (request) => requests.delete(request));
  return page;
}

/**
 * Opens the game, or the gallery, and taps along to the scene.
 * @param {Page} page
 * @param {Scene} scene
 * @param {string} game
 * @param {string} [gallery]
 */
export async function openScene(page, scene, game, gallery) {
  const { gallery: room, open, fromTheStart } = scene;
  await page.clock.setSystemTime(scene.at ?? at);
  if (room) {
    // Another "#" alone doesn't load the gallery anew.
    await page.goto("about:blank");
    await page.goto(`${gallery}#${room}`);
  } else await openPreparedGame(page, game, fromTheStart ? {} : await saveOf(scene));
  await page.locator("#root :is(button, h2)").first().waitFor();
  await allFetched(page);
  await open?.(page);
}

/** Waits until the page has everything that it asks for one after the other. @param {Page} page */
export async function allFetched(page) {
  let quietLooks = 0;
  while (quietLooks < 3) {
    // `evaluate` waits for the page's work, and `offsetHeight` makes it ask for the pictures of its styles too.
    await page.evaluate(() => document.fonts.ready.then(() => document.body.offsetHeight));
    quietLooks = underWay.get(page)?.size ? 0 : quietLooks + 1;
    await pause(10);
  }
}

/** @type {WeakMap<Scene, Promise<import("./preparedGame.js").StoredValues>>} */
const saves = new WeakMap();

/** @param {Scene} scene */
function saveOf(scene) {
  const save =
    saves.get(scene) ??
    prepareGame(async (names) => {
      names.leaveStoryBehind();
      await scene.prepare?.(names);
    }, scene.at ?? at);
  saves.set(scene, save);
  return save;
}

/** Runs in the page: chance falls the same way each time. */
function seedChance() {
  let state = 1;
  Math.random = () => {
    state = (state * 48_271) % 2_147_483_647;
    return state / 2_147_483_647;
  };
  crypto.getRandomValues = (numbers) => /** @type {any} */ (numbers)?.fill(7);
}

import { build } from "vite";
import { launchBrowser, phoneWindow } from "../browser/phone.js";
import { openPreparedGame, prepareGame } from "../browser/preparedGame.js";
import { serveBuilt } from "../browser/serveBuilt.js";
import { measureStartOver } from "./startOver.js";
import { measureTaps } from "./taps.js";
import { measureTrading } from "./trading.js";

/** @typedef {(game: import("../browser/preparedGame.js").Game) => void} Start What the player leaves running. */

const day = 24 * 60 * 60 * 1000;
/** How much slower than this machine the phone is. */
const slowdown = 6;

/**
 * What players notice of the built game's speed on a slow phone, also after a day away with each of the absences.
 * @param {Record<string, { start: Start }>} absences
 */
export async function measureOnPhone(absences) {
  await build({ logLevel: "error" });
  const { address, close } = await serveBuilt();
  const browser = await launchBrowser();
  const taps = await measureTaps(browser, address, slowdown);
  const trading = await measureTrading(browser, address, slowdown);
  const startOver = await measureStartOver(browser, address, slowdown);
  const returns = new Map();
  for (const [name, { start }] of Object.entries(absences)) {
    returns.set(name, await returnAfterDay(browser, address, start));
  }
  await browser.close();
  await close();
  return { taps, trading, startOver, returns };
}

/**
 * @param {import("playwright-core").Browser} browser
 * @param {string} address
 * @param {Start} start
 * @returns {Promise<{ taken: number, longestWait: number, answers: number }>} How long the page says that it
 *   works on the time away, how long a tap waits meanwhile, in milliseconds, and how many it could answer.
 */
export async function returnAfterDay(browser, address, start) {
  const values = await prepareGame((game) => {
    game.leaveStoryBehind();
    start(game);
  }, Date.now() - day);
  // Whoever comes back has fetched the pictures and sounds long ago.
  const context = await browser.newContext({ ...phoneWindow, serviceWorkers: "block" });
  const page = await context.newPage();
  const phone = await context.newCDPSession(page);
  await phone.send("Emulation.setCPUThrottlingRate", { rate: slowdown });
  await page.addInitScript(watchTimeAway);
  await openPreparedGame(page, address, values);
  // As a text it would be refused by the policy under which the page plays.
  const isOver = () => /** @type {any} */ (globalThis).timeAway.taken !== undefined;
  await page.waitForFunction(isOver, undefined, { timeout: 120_000 });
  const result = /** @type {any} */ (await page.evaluate("timeAway"));
  await context.close();
  return result;
}

/** Runs in the page. */
function watchTimeAway() {
  const page = /** @type {any} */ (globalThis);
  page.timeAway = {};
  let began = 0;
  let last = 0;
  let longestWait = 0;
  let answers = 0;
  const look = () => {
    const now = performance.now();
    const isWorking = document.querySelector("[role=status]")?.textContent === "calculating offline gains";
    if (began && !isWorking) {
      // Drawing the first page of the game comes after it.
      page.timeAway = { taken: last - began, longestWait, answers };
      return;
    }
    if (began) longestWait = Math.max(longestWait, now - last);
    if (isWorking) {
      began ||= now;
      answers += 1;
    }
    last = now;
    setTimeout(look);
  };
  look();
}

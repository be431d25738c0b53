import { build, preview } from "vite";
import { launchBrowser, phoneWindow } from "./phone.js";
import { openPreparedGame, prepareGame } from "./preparedGame.js";

const day = 24 * 60 * 60 * 1000;
/** How much slower than this machine the phone is. */
const slowdown = 6;

/**
 * Works out a day away in the built game on a slow phone, for each of the absences.
 * @param {Record<string, { start: (game: import("./preparedGame.js").Game) => void }>} absences
 * @returns {Promise<Map<string, { taken: number, longestWait: number }>>} In milliseconds; the wait is how
 *   long a tap would have gone without an answer.
 */
export async function measureOnPhone(absences) {
  await build({ logLevel: "error" });
  const server = await preview({ preview: { port: 0, host: "127.0.0.1" }, logLevel: "error" });
  const browser = await launchBrowser();
  const results = new Map();
  for (const [name, { start }] of Object.entries(absences)) {
    const values = await prepareGame((game) => {
      game.setHasSeenSplashScreen(true);
      game.setTutorialStep("completed");
      start(game);
    }, Date.now() - day);
    const context = await browser.newContext(phoneWindow);
    const page = await context.newPage();
    const phone = await context.newCDPSession(page);
    await phone.send("Emulation.setCPUThrottlingRate", { rate: slowdown });
    await page.addInitScript(watchTimeAway);
    await openPreparedGame(page, server.resolvedUrls?.local[0] ?? "", values);
    await page.waitForFunction("timeAway?.taken !== undefined", undefined, { timeout: 120_000 });
    results.set(name, await page.evaluate("timeAway"));
    await context.close();
  }
  await browser.close();
  await server.close();
  return results;
}

/** Runs in the page: notes how long it says that it works on the time away, and how often it answers. */
function watchTimeAway() {
  const page = /** @type {any} */ (globalThis);
  page.timeAway = {};
  let began = 0;
  let last = 0;
  let longestWait = 0;
  const look = () => {
    const now = performance.now();
    const isWorking = document.querySelector("[role=status]")?.textContent === "calculating offline gains";
    if (isWorking && !began) began = now;
    else if (began) longestWait = Math.max(longestWait, now - last);
    last = now;
    if (began && !isWorking) page.timeAway = { taken: now - began, longestWait };
    else setTimeout(look);
  };
  look();
}

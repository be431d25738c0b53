import { openPreparedGame, prepareGame } from "../browser/preparedGame.js";
import { completeFourthRun } from "../scenes/progress.js";
import { fetchEverything, fightOn, openPhone, shift, slowDown, tapAlong } from "./taps.js";
import { fillBags } from "./trading.js";

const restMillis = 8000;

/**
 * How soon a slow phone shows all stacks of full bags, three of which come along into the next run, and how long it
 * is busy at a stretch while the player chooses, in milliseconds. A fight goes on.
 * @param {import("playwright-core").Browser} browser
 * @param {string} address
 * @param {number} slowdown
 */
export async function measureStartOver(browser, address, slowdown) {
  const page = await openPhone(browser, 1);
  const game = await prepareGame((prepared) => {
    prepared.leaveStoryBehind();
    completeFourthRun(prepared);
    fillBags(prepared);
    fightOn(prepared);
  }, Date.now() + shift);
  await openPreparedGame(page, address, game);
  await page.getByRole("button", { name: "Skills Menu" }).waitFor();
  await fetchEverything(page);
  await slowDown(page, slowdown);
  await page.waitForTimeout(3000);
  await tapAlong(page, ["Show More Options", "Settings Menu", "Play Again?", "Confirm", "Confirm"]);
  const { Confirm: wait = 0 } = await tapAlong(page, ["Confirm"]);
  await page.getByRole("heading", { name: "Choose 3 Stacks" }).waitFor();
  // All stacks are drawn by then.
  await page.waitForTimeout(3000);
  await page.evaluate("longestTask = 0");
  await page.waitForTimeout(restMillis);
  return { wait, longestTask: Number(await page.evaluate("longestTask")) };
}

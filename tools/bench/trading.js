import { openPreparedGame, prepareGame } from "../browser/preparedGame.js";
import { meetPartner } from "../scenes/trading.js";
import {
  fetchEverything,
  fightOn,
  openPhone,
  putAway,
  restAfterStartMillis,
  shift,
  slowDown,
  tapAlong,
} from "./taps.js";

const kindsOfGoods = 340;
const kindsInBag = 28;
const holdMillis = 10_000;

/**
 * How soon a slow phone answers taps on the trading page, in milliseconds, while a fight goes on and the bags are
 * as full as they get, and how long it is busy at a stretch while an amount button is held.
 * @param {import("playwright-core").Browser} browser
 * @param {string} address
 * @param {number} slowdown
 */
export async function measureTrading(browser, address, slowdown) {
  const page = await openPhone(browser, 1);
  await openPreparedGame(page, address, await fullBags());
  await page.getByRole("button", { name: "Skills Menu" }).waitFor();
  await fetchEverything(page);
  await slowDown(page, slowdown);
  await page.waitForTimeout(restAfterStartMillis);
  const waits = await tapAlong(page, [
    "Skills Menu",
    "Trading",
    "Switch between buying and selling",
    /^Change sort method/,
    /in inventory \(button\)$/,
  ]);
  const more = page.getByRole("button", { name: "increment trade amounts" });
  const { x = 0, y = 0, width = 0, height = 0 } = (await more.boundingBox()) ?? {};
  await page.mouse.move(x + width / 2, y + height / 2);
  await page.mouse.down();
  await page.waitForTimeout(500);
  await page.evaluate("longestTask = 0");
  await page.waitForTimeout(holdMillis);
  const longestTask = Number(await page.evaluate("longestTask"));
  await page.mouse.up();
  await putAway(page);
  return { waits, longestTask };
}

function fullBags() {
  return prepareGame((game) => {
    game.leaveStoryBehind();
    meetPartner(game, "Qwintif");
    fillBags(game);
    fightOn(game);
  }, Date.now() + shift);
}

/** As many kinds of goods as a player ever has. @param {import("../browser/preparedGame.js").Game} game */
export function fillBags(game) {
  const kept = game
    .allItems()
    .filter((/** @type {any} */ { kind, worth }) => worth > 0 && !/^(town|community)/.test(kind))
    .slice(0, kindsOfGoods)
    .map((/** @type {any} */ { id }) => [id, 90_000]);
  for (const [place, { id }] of game.bagSlots.slice(0, Math.ceil(kindsOfGoods / kindsInBag)).entries()) {
    game.putBag(id, game.hugeBag, kept.slice(place * kindsInBag, (place + 1) * kindsInBag));
  }
}

import { setTimeout as pause } from "node:timers/promises";
import { tapTwice } from "./fingers.js";

/** @typedef {import("playwright-core").BrowserContext} BrowserContext */
/** @typedef {import("playwright-core").Locator} Locator */
/** @typedef {import("playwright-core").Page} Page */

/** @typedef {{ timeout?: number, force?: boolean, position?: { x: number, y: number } }} Aim */

/** The game refuses a second tap at the same spot that comes sooner: nobody has seen by then what the first did. */
const glanceMillis = 420;
const sameSpot = 35;
/** From one tap of a double tap to the next. */
const doubleTapMillis = 120;

/** Where each page was tapped of late, and when. @type {WeakMap<Page, { x: number, y: number, at: number }[]>} */
const lastTaps = new WeakMap();
/** What locators can do, once they have learned to tap like a player. */
const taught = new WeakSet();

/**
 * Lets `click`, `tap` and `dblclick` look before they tap the same spot again, as a player does. Between its own two
 * taps, `dblclick` doesn't look: however busy the machine is, they carry the times of a double tap.
 * @param {BrowserContext} context
 */
export async function tapLikePlayer(context) {
  // `watchSecondTaps` reads `timeStamp`, which a test's own clock would stop.
  await context.addInitScript(keepTimeOfEvents);
  const welcome = (/** @type {Page} */ page) => {
    teach(page);
    closeNeedlessReports(page);
  };
  for (const page of context.pages()) welcome(page);
  context.on("page", welcome);
}

/**
 * Where a page sleeps for some seconds, or opens so slowly, the game rightly takes that for a time away and reports it.
 * On a busy machine this can happen at any moment; whoever then wants to tap something else closes the report first.
 * @param {Page} page
 */
function closeNeedlessReports(page) {
  const report = page.getByRole("button", { name: /^Time Offline ([5-9]|\d\d) seconds$/ });
  const close = () =>
    page.getByRole("dialog", { name: "Time Offline" }).getByRole("button", { name: "OK" }).click();
  page.addLocatorHandler(report, close).catch(() => {
    // The page has closed meanwhile.
  });
}

/** Runs in the page, before a clock of its own gets there. */
function keepTimeOfEvents() {
  const timeStamp = Object.getOwnPropertyDescriptor(Event.prototype, "timeStamp");
  if (timeStamp) Object.defineProperty(UIEvent.prototype, "timeStamp", timeStamp);
}

/** @param {Page} page */
function teach(page) {
  const locators = Object.getPrototypeOf(page.locator("html"));
  if (taught.has(locators)) return;
  taught.add(locators);
  for (const name of ["click", "tap", "dblclick"]) {
    const touch = locators[name];
    /** @this {Locator} @param {Aim} [options] */
    locators[name] = async function (options) {
      const spot = await lookFirst(this, options);
      if (name === "dblclick") await doubleTap(this);
      else await touch.call(this, options);
      if (!spot) return;
      const before = lastTaps.get(this.page()) ?? [];
      lastTaps.set(this.page(), [...before.slice(-3), { ...spot, at: performance.now() }]);
    };
  }
}

/** @param {Locator} button */
async function doubleTap(button) {
  await button.hover();
  const box = await button.boundingBox();
  if (!box) throw new Error(`Nobody can see ${button}.`);
  const phone = await button.page().context().newCDPSession(button.page());
  await tapTwice(phone, { x: box.x + box.width / 2, y: box.y + box.height / 2 }, doubleTapMillis);
  await pause(doubleTapMillis);
  await phone.detach();
}

/** A tap waits for a button that is just being drawn anew; scrolling to it would fail. */
async function bringIntoSight(/** @type {Locator} */ button, /** @type {number | undefined} */ timeout) {
  try {
    await button.scrollIntoViewIfNeeded({ timeout });
  } catch (error) {
    if (!String(error).includes("not attached")) throw error;
    await bringIntoSight(button, timeout);
  }
}

/** @param {Locator} button @param {Aim} [aim] */
async function lookFirst(button, { timeout, force, position } = {}) {
  const page = button.page();
  const lastAt = lastTaps.get(page)?.at(-1)?.at ?? Number.NEGATIVE_INFINITY;
  // Waits until a card that is still sliding in has come to rest under the finger.
  if (lastAt + glanceMillis > performance.now()) await button.hover({ timeout, force, position });
  else await bringIntoSight(button, timeout);
  const box = await button.boundingBox({ timeout });
  if (!box) return undefined;
  const x = box.x + (position?.x ?? box.width / 2);
  const y = box.y + (position?.y ?? box.height / 2);
  const isHere = (/** @type {{ x: number, y: number }} */ tap) =>
    Math.abs(tap.x - x) < sameSpot && Math.abs(tap.y - y) < sameSpot;
  const last = lastTaps.get(page)?.findLast(isHere);
  if (last) await pause(Math.max(0, last.at + glanceMillis - performance.now()));
  return { x, y };
}

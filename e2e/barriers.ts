import { AxeBuilder } from "@axe-core/playwright";
import type { Page } from "playwright-core";
import { lightestGround } from "../art/pictures/grounds.js";

/** What keeps players from seeing, hearing or hitting something on the page; nothing, if all is well. */
export async function barriers(page: Page) {
  const found = await barriersNow(page);
  if (found.length === 0) return found;
  // A row that was added meanwhile had half its colour: what counts stays.
  const left = await barriersNow(page);
  return found.filter((barrier) => left.includes(barrier));
}

async function barriersNow(page: Page) {
  await page.evaluate(drawTwice);
  await page.waitForFunction(hasSettled);
  await page.evaluate(lieOn, lightestGround);
  // The game has no frames, for which axe would open a second page (`setLegacyMode`). It takes longer to load than to
  // check, so each page loads it once.
  const axeSource = (await page.evaluate(() => "axe" in window)) ? "{}" : undefined;
  const checker = new AxeBuilder({ page, axeSource }).options({ resultTypes: ["violations"] });
  const { violations } = await checker.setLegacyMode().analyze();
  const found = violations.flatMap(({ id, nodes }) => nodes.map(({ html }) => `${id}: ${html}`));
  await page.evaluate(lieOn, "");
  for (const look of [unheardWords, smallTargets, crowdedTargets]) found.push(...(await page.evaluate(look)));
  return found;
}

/** What has opened makes all that lies under it rest a frame later. */
function drawTwice() {
  return new Promise<void>((drawn) => {
    requestAnimationFrame(() => requestAnimationFrame(() => drawn()));
  });
}

/** The checker knows no contrast with pictures, so a colour takes the place of those that pages lie on. */
function lieOn(colour: string) {
  for (const page of document.querySelectorAll<HTMLElement>("[data-ground]")) page.style.background = colour;
}

/**
 * Whether the page has arrived and all animations but clocks (over 10 s) have ended: a colour half on its way has another
 * contrast. Nobody looks meanwhile, so it brings them to their end.
 */
export function hasSettled() {
  const moving = document.getAnimations().filter(({ effect }) => {
    const timing = effect?.getComputedTiming();
    return timing?.iterations === 1 && timing.progress !== 1 && Number(timing.duration) <= 10_000;
  });
  for (const animation of moving) animation.finish();
  return moving.length === 0 && document.querySelector("main:empty") === null;
}

/** Words for those who listen that the label of a button or picture around them covers: they belong into the label. */
function unheardWords() {
  const covers = ":is(button, a, h1, h2, h3, [role=img], [role=switch], [role=progressbar])[aria-label]";
  const isDescription = (words: Element) =>
    document.querySelector(`[aria-describedby="${words.closest("[id]")?.id}"]`) !== null;
  return [...document.querySelectorAll(`${covers} .only-spoken`)]
    .filter((words) => !isDescription(words))
    .map((words) => `never heard: "${words.textContent}" in "${words.closest("[aria-label]")?.ariaLabel}"`);
}

/** Whatever can be tapped and offers a finger less than 44 pixels. */
function smallTargets() {
  return [...document.querySelectorAll("button, input, select, textarea, a")]
    .map((target) => target.closest("label") ?? target)
    .filter((target) => !target.closest("[inert]") && target.checkVisibility({ opacityProperty: true }))
    .filter((target) => {
      const { width, height } = target.getBoundingClientRect();
      return Math.min(width, height) < 43.9;
    })
    .map((target) => `small target: ${target.outerHTML.slice(0, 200)}`);
}

/** Whatever can be tapped and is too narrow for its content, runs off the page, or lies partly under another. */
function crowdedTargets() {
  const kinds = "button, input, select, textarea, a";
  const isScrolledAway = (target: Element, middle: number) => {
    for (let list = target.parentElement; list; list = list.parentElement) {
      const { overflowX, overflowY } = getComputedStyle(list);
      const { top, bottom } = list.getBoundingClientRect();
      if (/auto|scroll/.test(overflowX) && list.scrollWidth > list.clientWidth) return true;
      if (/auto|scroll/.test(overflowY) && (middle < top || middle > bottom)) return true;
    }
    return false;
  };
  const isCrowded = (target: Element) => {
    const { left, right, top, bottom } = target.getBoundingClientRect();
    const middle = (top + bottom) / 2;
    if (isScrolledAway(target, middle)) return false;
    if (left < -1 || right > window.innerWidth + 1) return true;
    // Decorations may stand out a little, or be cut on purpose.
    const isOverfull = target.scrollWidth > target.clientWidth + 4 && target.matches("button, a");
    if (isOverfull && getComputedStyle(target).overflowX === "visible") return true;
    return [left + 3, right - 3].some((x) => {
      const met = document.elementFromPoint(x, middle)?.closest(kinds);
      return met && !target.contains(met) && !met.contains(target);
    });
  };
  return [...document.querySelectorAll(kinds)]
    .map((target) => target.closest("label") ?? target)
    .filter((target) => !target.closest("[inert]") && target.checkVisibility({ opacityProperty: true }))
    .filter(isCrowded)
    .map((target) => `crowded target: ${target.outerHTML.slice(0, 200)}`);
}

import { AxeBuilder } from "@axe-core/playwright";
import type { Page } from "playwright-core";

/** What keeps players from seeing, hearing or hitting something on the page; nothing, if all is well. */
export async function barriers(page: Page) {
  await page.waitForFunction(hasSettled);
  // The game has no frames, which a second page would be opened for.
  const { violations } = await new AxeBuilder({ page }).setLegacyMode().analyze();
  const found = violations.flatMap(({ id, nodes }) => nodes.map(({ html }) => `${id}: ${html}`));
  return [...found, ...(await page.evaluate(smallTargets))];
}

/** Whether all that appears has appeared: a colour half on its way has another contrast. */
function hasSettled() {
  return document.getAnimations().every(({ effect }) => {
    const timing = effect?.getComputedTiming();
    return timing?.iterations !== 1 || timing.progress === 1;
  });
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

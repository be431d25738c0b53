import type { Page } from "playwright-core";
import { phones } from "../tools/browser/phone.js";
import type { Game } from "../tools/browser/preparedGame.js";
import { barriers } from "./barriers";
import { closeAll } from "./player";
import { playPrepared } from "./preparedPlay";

/** Who looks at a page. Whoever can't press long has more buttons, and a small phone the least room for them. */
const player = { isAssistive: true, viewport: phones.small };
const other = { isAssistive: false, viewport: phones.large };

interface ForBoth {
  readonly prepare: (game: Game) => void;
  readonly at?: number;
}

/**
 * Opens a game for `barriersForBoth`, on the phone where taps need the most care. What lies over a page bars the way to
 * the settings: so the window keeps at hand what their switch does. Once they were open, all other cards come at once.
 */
export async function playForBoth({ prepare, at }: ForBoth) {
  const page = await playPrepared({
    at,
    viewport: player.viewport,
    prepare: (game) => {
      prepare(game);
      game.setAssistiveMode(player.isAssistive);
    },
  });
  for (const name of ["Show More Options", "Settings Menu", "More Settings"]) {
    await page.getByRole("button", { name, exact: true }).press("Enter");
  }
  for (const checked of [true, false]) {
    await page.getByRole("switch", { name: /^Assistive Mode/, checked }).evaluate(keepAtHand, !checked);
    await page.evaluate(setAssistiveMode, !checked);
  }
  await closeAll(page);
  return page;
}

type Switches = Record<string, () => void>;

/** Runs in the page, where the switch only knows how to turn to the other side. */
function keepAtHand(element: HTMLElement | SVGElement, isAssistive: boolean) {
  const [, props] = Object.entries(element).find(([key]) => key.startsWith("__reactProps")) ?? [];
  Object.assign(window, { [`setAssistive${isAssistive}`]: props.onClick });
}

/** Runs in the page. */
function setAssistiveMode(isAssistive: boolean) {
  (window as unknown as Switches)[`setAssistive${isAssistive}`]?.();
}

async function handTo(page: Page, { isAssistive, viewport }: typeof player) {
  if (page.viewportSize()?.width === viewport.width) return;
  await page.evaluate(setAssistiveMode, isAssistive);
  await page.setViewportSize(viewport);
  await page.waitForFunction((width) => window.innerWidth === width, viewport.width);
}

/** What keeps either of them from seeing, hearing or hitting something on the page. */
export async function barriersForBoth(page: Page) {
  const found: string[] = [];
  for (const onlooker of [player, other]) {
    await handTo(page, onlooker);
    found.push(...(await barriers(page)).map((barrier) => `${JSON.stringify(onlooker)}: ${barrier}`));
  }
  await handTo(page, player);
  return found;
}

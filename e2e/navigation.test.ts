import type { Page } from "playwright-core";
import { expect, test } from "vitest";
import { openAllPlaces, waysToPages } from "../tools/pageScenes.js";
import { openPreparedGame, prepareGame } from "../tools/preparedGame.js";
import { barriers } from "./barriers";
import { address, browser, smallPhone } from "./browser";
import { goToSkill, openSettings, tap } from "./player";

/** A player who may go everywhere. */
async function openEverything() {
  const values = await prepareGame((game) => {
    game.leaveStoryBehind();
    openAllPlaces(game);
  }, Date.now());
  const context = await browser.newContext(smallPhone);
  const page = await context.newPage();
  await openPreparedGame(page, address, values);
  return page;
}

const shownPage = (page: Page) => page.getByRole("main").getAttribute("aria-label");

test("every page can be reached and left by taps, and nothing there keeps anybody out", async () => {
  const page = await openEverything();
  const found: string[] = [];
  for (const way of Object.values(waysToPages)) {
    for (const name of way) await page.getByRole("button", { name, exact: true }).tap();
    expect(await shownPage(page)).toBe(way.at(-1));
    found.push(...(await barriers(page)));
  }
  expect(found).toEqual([]);
  await page.context().close();
}, 180_000);

test("the keyboard alone leads to every page, and Escape back out of each menu", async () => {
  const page = await openEverything();
  const press = async (name: string) => {
    const isThere = () => page.evaluate(() => document.activeElement?.getAttribute("aria-label"));
    for (let steps = 0; (await isThere()) !== name; steps += 1) {
      expect(steps, `steps to ${name}`).toBeLessThan(60);
      await page.keyboard.press("Tab");
    }
    await page.keyboard.press("Enter");
  };
  for (const way of Object.values(waysToPages)) {
    for (const name of way) await press(name);
    expect(await shownPage(page)).toBe(way.at(-1));
  }
  for (const name of ["Skills Menu", "Show More Options"]) {
    await press(name);
    await page.keyboard.press("Escape");
    await page.getByRole("button", { name: /^(Journal|Shop)$/ }).waitFor({ state: "detached" });
  }
  await page.context().close();
}, 120_000);

test("a tap that nothing takes closes what is open", async () => {
  const page = await openEverything();
  const beside = () => page.mouse.click(20, 60);
  await tap(page, "Skills Menu");
  expect(await barriers(page)).toEqual([]);
  await beside();
  await page.getByRole("dialog").waitFor({ state: "detached" });
  await tap(page, "Show More Options");
  expect(await barriers(page)).toEqual([]);
  await beside();
  await page.getByRole("button", { name: "Shop" }).waitFor({ state: "detached" });
  // On a tablet there is room beside the game.
  await page.setViewportSize({ width: 820, height: 1180 });
  await tap(page, "Show Help");
  await beside();
  await page.getByRole("dialog").waitFor({ state: "detached" });
  await page.context().close();
});

test("what is typed and a bar that runs outlast the redraws of play", async () => {
  const page = await openEverything();
  const redraws = () => new Promise((resolve) => setTimeout(resolve, 700));
  await goToSkill(page, "Woodcutting");
  await tap(page, "Start woodcutting");
  const bars = await page.waitForFunction(() => {
    const endless = document
      .getAnimations()
      .filter(({ effect }) => effect?.getTiming().iterations === Infinity);
    return endless.length > 0 && endless;
  });
  await redraws();
  const runOn = await bars.evaluate((all) => (all || []).map(({ playState }) => playState));
  expect(new Set(runOn)).toEqual(new Set(["running"]));

  await openSettings(page, "Manage Game Saves", "Save game");
  const name = page.getByRole("textbox", { name: "Name" });
  await name.fill("a farm by the r");
  await redraws();
  await page.keyboard.type("iver");
  expect(await name.inputValue()).toBe("a farm by the river");
  await page.context().close();
});

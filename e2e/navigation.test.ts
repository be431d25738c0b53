import type { BrowserContextOptions, Page, Route } from "playwright-core";
import { expect, test } from "vitest";
import { tapTwice } from "../tools/browser/fingers.js";
import { openPreparedGame, prepareGame } from "../tools/browser/preparedGame.js";
import { openAllPlaces, waysToPages } from "../tools/scenes/pages.js";
import { barriers } from "./barriers";
import { address, phoneInWinter, smallPhone, winterDay } from "./browser";
import { goToSkill, openSettings, readyForKeys, tap } from "./player";

/** A player who may go everywhere. */
async function openEverything(prepareWindow = () => {}, phone: BrowserContextOptions = smallPhone) {
  const values = await prepareGame((game) => {
    game.leaveStoryBehind();
    openAllPlaces(game);
    game.addItemStackToInventory([game.hemlockLogs, 5]);
  }, winterDay);
  const context = await phoneInWinter(phone);
  await context.addInitScript(prepareWindow);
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
    await expect.poll(() => shownPage(page)).toBe(way.at(-1));
    found.push(...(await barriers(page)));
  }
  expect(found).toEqual([]);
  await page.context().close();
});

test("what was never opened is there at the first tap, without a connection too", async () => {
  // All pictures are fetched too, more than a browser usually remembers.
  const rememberAll = () => performance.setResourceTimingBufferSize(5000);
  const page = await openEverything(rememberAll, { ...smallPhone, serviceWorkers: "block" });
  const fetched = () => performance.getEntriesByType("resource").map(({ name }) => name);
  await expect.poll(async () => (await page.evaluate(fetched)).join()).toContain("/screens-");
  await page.context().setOffline(true);
  await goToSkill(page, "Smithing");
  await page.getByRole("main").getByRole("button", { name: "Show Help" }).waitFor();
  await openSettings(page, "More Settings");
  await page.getByRole("dialog", { name: "More Settings" }).waitFor();
  await page.context().close();
});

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
    await readyForKeys(page, `${way.at(-1)}`);
  }
  for (const name of ["Skills Menu", "Show More Options"]) {
    await press(name);
    await page.keyboard.press("Escape");
    await page.getByRole("button", { name: /^(Journal|Shop)$/ }).waitFor({ state: "detached" });
  }
  await page.context().close();
});

test("a tap that nothing takes closes what is open", async () => {
  const page = await openEverything();
  const beside = async () => {
    // By then, the spot of the last tap answers again.
    await page.waitForTimeout(450);
    await page.mouse.click(20, 60);
  };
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

test("the browser's zoom enlarges the letters, and the page scrolls to what opens and is told", async () => {
  const page = await openEverything(undefined, { viewport: { width: 1280, height: 720 } });
  const sizeOf = (name: string) =>
    page
      .getByRole("heading", { name })
      .evaluate((title) => Number.parseFloat(getComputedStyle(title).fontSize));
  await goToSkill(page, "Woodcutting");
  const usual = await sizeOf("Woodcutting");
  const isInSight = (selector: string) =>
    page.waitForFunction((selected) => {
      const area = document.querySelector(selected)?.getBoundingClientRect();
      return area && area.height > 0 && area.top >= 0 && area.bottom <= window.innerHeight;
    }, selector);
  // As a browser tells it at 200 %.
  await page.setViewportSize({ width: 640, height: 360 });
  await expect.poll(() => sizeOf("Woodcutting")).toBeGreaterThan((1.5 * usual) / 2);
  await tap(page, "Show Help");
  await isInSight("[role=dialog] h2");
  await page.keyboard.press("Escape");
  await tap(page, "Start woodcutting");
  await expect.poll(() => page.evaluate(() => window.scrollY)).toBeGreaterThan(200);
  await isInSight("p[aria-hidden]");
  await page.context().close();
});

test("a low window that nobody has zoomed shows the whole page", async () => {
  const page = await openEverything(undefined, {
    viewport: { width: 960, height: 430 },
    screen: { width: 1920, height: 1080 },
  });
  await goToSkill(page, "Woodcutting");
  for (const name of ["Start woodcutting", "Inventory"]) {
    const { y = 0, height = 0 } = (await page.getByRole("button", { name, exact: true }).boundingBox()) ?? {};
    expect(y).toBeGreaterThan(0);
    expect(y + height).toBeLessThanOrEqual(430);
  }
  const fits = (part: Element) => part.scrollHeight <= part.clientHeight;
  expect(await page.locator("html").evaluate(fits)).toBe(true);
  expect(await page.getByRole("main").evaluate(fits)).toBe(true);
  await page.context().close();
});

/** How phones tell that their player goes back; Chromium's own button uses the history. */
const waysBack = {
  watcher: {
    prepareWindow: () => {
      const Watcher = CloseWatcher;
      globalThis.CloseWatcher = class extends Watcher {
        constructor() {
          super();
          Object.assign(globalThis, { askToClose: () => this.requestClose() });
        }
      };
    },
    goBack: (page: Page) => page.evaluate("askToClose()"),
  },
  history: {
    prepareWindow: () => void Reflect.deleteProperty(globalThis, "CloseWatcher"),
    goBack: (page: Page) => page.goBack(),
  },
};

test.each(Object.entries(waysBack))("going back closes what lies on top, by %s", async (_, way) => {
  const page = await openEverything(way.prepareWindow);
  const open = page.getByRole("dialog");
  for (const { count, path } of [
    { count: 1, path: ["Hemlock Logs x 5"] },
    { count: 1, path: ["Skills Menu"] },
    {
      count: 3,
      path: ["Show More Options", "Settings Menu", "More Settings", "Backup Saves - Just in case"],
    },
  ]) {
    for (const name of path) await tap(page, name);
    // What a tap has opened may still have to arrive.
    await expect.poll(() => open.count()).toBe(count);
    for (let left = count - 1; left >= 0; left -= 1) {
      await way.goBack(page);
      await expect.poll(() => open.count()).toBe(left);
    }
  }
  await tap(page, "Show More Options");
  await way.goBack(page);
  await page.getByRole("button", { name: "Shop" }).waitFor({ state: "detached" });
  const several = page.getByRole("button", { name: "Cancel multiselect" });
  for (const leave of [way.goBack, () => page.keyboard.press("Escape")]) {
    await page.getByRole("button", { name: "Hemlock Logs" }).click({ delay: 700 });
    await several.waitFor();
    await leave(page);
    await several.waitFor({ state: "detached" });
  }
  // Nothing is open any more.
  await page.goBack();
  await page.waitForURL((url) => url.href !== address);
  await page.context().close();
});

test("the menu of places gives the focus back each time it closes", async () => {
  const page = await openEverything();
  const spoken = () =>
    page.evaluate(() => [document.activeElement?.tagName, document.activeElement?.ariaLabel]);
  // The first time may be before it stays drawn.
  for (const _ of [1, 2]) {
    await page.getByRole("button", { name: "Skills Menu" }).focus();
    await page.keyboard.press("Enter");
    await expect.poll(spoken).toEqual(["DIV", "Skills Menu"]);
    await page.keyboard.press("Escape");
    await expect.poll(spoken).toEqual(["BUTTON", "Skills Menu"]);
    await page.waitForTimeout(1000);
  }
  await page.context().close();
});

test("a card that comes late gives the focus back to what opened it", async () => {
  const page = await openEverything(undefined, { ...smallPhone, serviceWorkers: "block" });
  const late: Route[] = [];
  await page.route(/\/screens-/, (route) => void late.push(route));
  await page.reload();
  const opener = page.getByRole("button", { name: "Show Help" });
  await opener.focus();
  await page.keyboard.press("Enter");
  await page
    .getByRole("dialog", { name: /^Still on its way/ })
    .and(page.locator(":focus"))
    .waitFor();
  await Promise.all(late.map((route) => route.continue()));
  await page.getByRole("dialog", { name: "Inventory" }).and(page.locator(":focus")).waitFor();
  await page.keyboard.press("Escape");
  await opener.and(page.locator(":focus")).waitFor();
  await page.context().close();
});

test("the second tap of a double tap does nothing to what has opened, a tap elsewhere does", async () => {
  const page = await openEverything();
  const phone = await page.context().newCDPSession(page);
  await tap(page, "Skills Menu");
  const skill = await page.getByRole("button", { name: "Crafting", exact: true }).boundingBox();
  const { x = 0, y = 0, width = 0, height = 0 } = skill ?? {};
  const hasOpened = () => page.getByRole("button", { name: "Choose crafting recipe" }).waitFor();
  await tapTwice(phone, { x: x + width / 2, y: y + height / 2 }, 150, hasOpened);
  await page.waitForTimeout(300);
  expect(await page.getByRole("dialog").count()).toBe(0);
  await page.getByRole("button", { name: "Show Help" }).tap();
  await page.getByRole("dialog").waitFor();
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
      // What moves over the picture is set going anew when a busy machine lets the page rest.
      .filter((one) => one instanceof CSSAnimation && one.effect?.getTiming().iterations === Infinity);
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

import type { BrowserContextOptions, Page } from "playwright-core";
import { expect, test } from "vitest";
import { phoneWindow } from "../tools/browser/phone.js";
import { barriers } from "./barriers";
import { address, browser, smallPhone } from "./browser";
import { enterGame, reload, speak, stackOf } from "./player";

const spanish = speak("es-ES");

async function openFirstTime(options: BrowserContextOptions) {
  const context = await browser.newContext({ ...phoneWindow, serviceWorkers: "block", ...options });
  const page = await context.newPage();
  await page.goto(address);
  return page;
}

const button = (page: Page, name: string | RegExp) => page.getByRole("button", { name, exact: true });
const line = (page: Page, text: string) => page.getByText(text, { exact: true });

/** Listens, tapping now and then, until somebody says the line. */
async function listenUntil(page: Page, text: string, hint: string, goOn: () => Promise<unknown>) {
  const isSaid = async () => {
    if (await line(page, text).isVisible()) return true;
    if (await button(page, hint).isVisible()) await goOn();
    return false;
  };
  await expect.poll(isSaid, { interval: 450 }).toBe(true);
}

/** Runs in the page: remembers every text that has been on the screen, however shortly. */
function watchTexts() {
  const seen = new Set<string>();
  Object.assign(globalThis, { seen });
  const look = () => {
    const texts = document.createTreeWalker(document, NodeFilter.SHOW_TEXT);
    while (texts.nextNode()) {
      const { nodeValue, parentElement } = texts.currentNode;
      if (nodeValue && parentElement?.checkVisibility()) seen.add(nodeValue);
    }
  };
  new MutationObserver(look).observe(document, { subtree: true, childList: true, characterData: true });
}

const textsSeen = (page: Page) =>
  page.evaluate(() => [...(globalThis as unknown as { seen: Set<string> }).seen]);

test.each([
  ["es-MX", "es-ES", reload],
  ["zh-HK", "zh-TW", undefined],
  ["th-TH", "th-TH", undefined],
] as const)(
  "a phone set to %s comes by taps from the first start to the first lesson in %s, whenever it reloads",
  async (locale, language, pause) => {
    const context = await browser.newContext({ ...smallPhone, locale, serviceWorkers: "block" });
    await context.addInitScript(watchTexts);
    // With each start the game would begin anew to fetch all pictures ahead.
    await context.route(/\.(webp|mp3)$/, (route) => route.abort());
    const page = await context.newPage();
    await page.goto(address);
    const say = speak(language);
    const hint = say("tap to continue");

    await page.getByRole("dialog", { name: say("Change language?") }).waitFor();
    for (const text of ["  OK  ", "Agree", "Start Game"]) {
      await pause?.(page);
      await button(page, say(text).trim()).tap();
    }
    await pause?.(page);
    for (const text of [
      "Hey Cora, come get a look at this kid.",
      "Here hun. I've got all the materials for a new bag right here.",
      "Anywho. Tap down there to open the skills menu.",
    ]) {
      await listenUntil(page, say(text), hint, () => button(page, hint).tap());
      await pause?.(page);
      await line(page, say(text)).waitFor();
    }
    await button(page, say("Skills Menu")).tap();
    await line(page, say("And let's head over to the Craft Corner.")).waitFor();
    if (pause) {
      await pause(page);
      await button(page, say("Skills Menu")).tap();
    }
    await button(page, say("Crafting")).tap();
    const lesson = "Looks like you're set to make Tools. You'll need to switch over to Containers.";
    await line(page, say(lesson)).waitFor();
    expect((await textsSeen(page)).filter((text) => say(text) !== text)).toEqual([]);
    await context.close();
  },
);

test("whatever a bad connection keeps back at the first start comes later, and the lesson goes on where it was", async () => {
  const context = await browser.newContext({ ...smallPhone, locale: "de-DE", serviceWorkers: "block" });
  let missing = /\/index-[^/]*\.js$/;
  await context.route(
    ({ pathname }) => missing.test(pathname),
    (route) => route.abort(),
  );
  const page = await context.newPage();
  const say = speak("de-DE");
  await page.goto(address);
  await line(page, "waiting for a connection").waitFor();
  missing = /\/(pagesOfWork|screens)-|\/translations\/|\/app_icon\./;
  await button(page, "Agree").waitFor();
  const initials = line(page, "AI").filter({ visible: true });
  await initials.waitFor();
  missing = /\/(pagesOfWork|screens)-/;
  await initials.waitFor({ state: "detached" });
  for (const text of ["Agree", "Start Game"]) await button(page, say(text)).tap();
  const hint = say("tap to continue");
  const bar = "Anywho. Tap down there to open the skills menu.";
  await listenUntil(page, say(bar), hint, () => button(page, hint).tap());
  for (const text of ["Skills Menu", "Crafting"]) await button(page, say(text)).tap();
  await line(page, say("Still on its way. It appears as soon as there is a connection.")).waitFor();
  expect(await barriers(page)).toEqual([]);
  missing = /^$/;
  await line(page, say("Craft Corner")).waitFor();
  const lesson = "Looks like you're set to make Tools. You'll need to switch over to Containers.";
  await line(page, say(lesson)).waitFor();
  await context.close();
});

test("a new player sees the picture before any script arrives, agrees before the game does, and is asked once", async () => {
  const context = await browser.newContext({ ...phoneWindow, locale: "en-US", serviceWorkers: "block" });
  const page = await context.newPage();
  const holdBack = async (name: string) => {
    let letCome = () => {};
    const isFree = new Promise<void>((resolve) => {
      letCome = resolve;
    });
    await page.route(`**/${name}-*.js`, async (route) => {
      await isFree;
      await route.continue();
    });
    return letCome;
  };
  const letFirstScriptCome = await holdBack("index");
  const letGameCome = await holdBack("game");
  await page.goto(address, { waitUntil: "commit" });
  const findPlace = () => page.locator('[src$="/app_icon.webp"]').boundingBox();
  const place = await findPlace();
  letFirstScriptCome();
  await button(page, "Agree").waitFor();
  expect(await findPlace()).toEqual(place);
  await button(page, "Agree").tap();
  await line(page, "loading").waitFor();
  letGameCome();
  await button(page, "Start Game").waitFor();
  await page.reload();
  await button(page, "Start Game").tap();
  await context.close();
});

test("a browser that has forgotten what the game spoke, but not the game, takes nobody for a new player", async () => {
  const context = await browser.newContext({ ...phoneWindow, serviceWorkers: "block" });
  await context.addInitScript(watchTexts);
  const page = await context.newPage();
  await page.route("**/game-*.js", async (route) => {
    await page.waitForTimeout(1000);
    await route.continue();
  });
  await enterGame(page);
  expect(await textsSeen(page)).not.toContain("Agree");
  await context.close();
});

test("a language that was read once is there without a connection, and no other", async () => {
  const page = await openFirstTime({ locale: "es-ES", serviceWorkers: "allow" });
  await page.getByRole("dialog", { name: spanish("Change language?") }).waitFor();
  await button(page, "Deutsch").tap();
  const question = page.getByRole("dialog", { name: speak("de-DE")("Change language?") });
  await question.waitFor();
  await page.evaluate(async () => void (await navigator.serviceWorker.ready));
  await page.context().setOffline(true);
  await page.reload();
  await question.waitFor();
  await button(page, "Español").tap();
  await page
    .getByText(speak("de-DE")("{} can't be loaded right now.").replace("{}", "Español"))
    .first()
    .waitFor();
  await question.waitFor();
  await page.context().close();
});

test("the keyboard and spoken names lead to the first lesson as well", async () => {
  const page = await openFirstTime({ locale: "en-GB" });
  const press = async (name: string) => {
    await button(page, name).waitFor();
    for (let tabs = 0; tabs < 20; tabs += 1) {
      if (await button(page, name).evaluate((element) => element === document.activeElement)) break;
      await page.keyboard.press("Tab");
    }
    await page.keyboard.press("Enter");
  };
  const isSaid = (text: string) =>
    page.locator("[aria-live]", { hasText: text }).first().waitFor({ state: "attached" });

  const hint = "tap to continue";
  await press("Agree");
  await press("Start Game");
  await isSaid("Arthur: What in the world?! That's the second earthquake this month!");
  await listenUntil(page, "Anywho. Tap down there to open the skills menu.", hint, () => press(hint));
  await isSaid("Cora: Anywho. Tap down there to open the skills menu.");
  await press("Skills Menu");
  await page.keyboard.press("Escape");
  await press("Skills Menu");
  await press("Crafting");
  await isSaid("Cora: Looks like you're set to make Tools. You'll need to switch over to Containers.");
  await page.context().close();
});

test("the lesson ends with a bag, even for those who close its menus", async () => {
  const page = await openFirstTime({ locale: "en-US" });
  const hint = "tap to continue";
  const tap = (name: string | RegExp) => button(page, name).tap();
  await tap("Agree");
  await tap("Start Game");
  await tap("Skip tutorial");
  await page.touchscreen.tap(195, 100);
  await listenUntil(page, "Anywho. Tap down there to open the skills menu.", hint, () => tap(hint));
  for (const name of ["Skills Menu", "Crafting"]) await tap(name);
  await page.getByRole("button", { name: "Current selection: Tools" }).tap();
  await tap("Choose crafting recipe");
  await page.keyboard.press("Escape");
  await tap("Choose crafting recipe");
  await tap("Large Bag");
  await tap("Start crafting");
  await line(page, "Now that we've got you a bag. Go to your inventory to equip it.").waitFor();
  for (const name of ["Inventory", stackOf("Large Bag"), "Equip bag"]) await tap(name);
  await listenUntil(page, "Good luck kid. You're gonna need it.", hint, () => tap(hint));
  await tap(hint);
  await button(page, stackOf("Red Fir Logs")).waitFor();
  await page.context().close();
});

test("nothing on the way to the first lesson is hard to see, to hear or to hit", async () => {
  const page = await openFirstTime({
    locale: "es-ES",
    viewport: smallPhone.viewport,
    reducedMotion: "reduce",
  });
  const found = [];
  for (const text of ["  OK  ", "Agree", "Start Game"]) {
    const next = button(page, spanish(text).trim());
    await next.waitFor();
    found.push(await barriers(page));
    await next.tap();
  }
  const hint = spanish("tap to continue");
  await button(page, hint).waitFor();
  found.push(await barriers(page));
  const instruction = spanish("Anywho. Tap down there to open the skills menu.");
  await listenUntil(page, instruction, hint, () => button(page, hint).tap());
  found.push(await barriers(page));
  await button(page, spanish("Skills Menu")).tap();
  await button(page, spanish("Crafting")).waitFor();
  found.push(await barriers(page));
  expect(found.flat()).toEqual([]);
  await page.context().close();
});

import { createHash } from "node:crypto";
import { mkdtempSync, readdirSync, readFileSync, rmSync, writeFileSync } from "node:fs";
import { tmpdir } from "node:os";
import { join } from "node:path";
import type { BrowserContext, Page } from "playwright-core";
import { expect, test } from "vitest";
import { launchPhone, phoneWindow } from "../tools/browser/phone.js";
import { barriers } from "./barriers";
import { address, browser } from "./browser";
import {
  closeAll,
  endProcessesOf,
  enterGame,
  expectWholeGame,
  goToSkill,
  keptValues,
  lastTapKept,
  logsHeld,
  openSettings,
  reload,
  stopClock,
  tap,
  waitForLogs,
} from "./player";

/** A player's window whose game begins with a few logs and stands still. */
async function playALittle(context: BrowserContext, logs = 1) {
  await context.clock.install();
  const page = context.pages()[0] ?? (await context.newPage());
  await enterGame(page);
  await chop(page, logs);
  return page;
}

/** Works until the player holds so many logs. */
async function chop(page: Page, logs: number) {
  const missing = logs - (await logsHeld(page));
  await goToSkill(page, "Woodcutting");
  await stopClock(page);
  await tap(page, "Start woodcutting");
  await page.clock.runFor(missing * 4000 + 200);
  await tap(page, "Stop woodcutting");
  await page.clock.resume();
  await waitForLogs(page, logs);
}

/** Waits for the short message and lets it go again. */
async function waitForMessage(page: Page, text: string) {
  const message = page.locator("p", { hasText: text });
  await message.waitFor();
  await page.clock.runFor(2000);
  await message.waitFor({ state: "detached" });
}

async function saveAs(page: Page, name: string) {
  await openSettings(page, "Manage Game Saves");
  await tap(page, "Save game");
  await page.getByRole("textbox", { name: "Name" }).fill(name);
  await page.keyboard.press("Enter");
  await page.getByRole("region", { name: `${name} (current game)` }).waitFor();
}

/** What the browser keeps of the game, without what belongs to the device and the clock. */
async function keptGame(page: Page) {
  const game = await keptValues(page);
  for (const key of Object.keys(game)) {
    if (/Backup|Interaction|timeNotFound|UnderWay|lastOpen|Partner/.test(key)) delete game[key];
  }
  return game;
}

test("a slot gives back exactly the game that was saved, and the one played since waits in its own", async () => {
  const context = await browser.newContext(phoneWindow);
  const page = await playALittle(context);
  await saveAs(page, "farm");
  const saved = await keptGame(page);
  await tap(page, "New Game");
  await page.getByRole("textbox", { name: "Name" }).fill("my meadow");
  await tap(page, "Confirm");
  await page.getByRole("dialog").first().waitFor({ state: "detached" });
  await expect.poll(() => logsHeld(page)).toBe(0);
  await chop(page, 2);
  const meadow = await keptGame(page);

  await openSettings(page, "Manage Game Saves");
  await tap(page, "Load game: farm");
  await expect.poll(() => keptGame(page)).toEqual(saved);
  await page.reload();
  await waitForLogs(page, 1);
  await openSettings(page, "Manage Game Saves");
  await tap(page, "Load game: my_meadow");
  await expect.poll(() => keptGame(page)).toEqual(meadow);
  await context.close();
});

test("an exported game goes on in an empty browser", async () => {
  const context = await browser.newContext(phoneWindow);
  const page = await playALittle(context, 2);
  const [download] = await Promise.all([
    page.waitForEvent("download"),
    openSettings(page, "More Settings", /^Export Data/),
  ]);
  expect(download.suggestedFilename()).toBe("osrel_wilds.data");
  const logs = await logsHeld(page);
  const file = await download.path();

  const emptyContext = await browser.newContext(phoneWindow);
  await emptyContext.clock.install();
  const other = await emptyContext.newPage();
  await enterGame(other);
  await importFile(other, readFileSync(file));
  await waitForLogs(other, logs);
  await chop(other, logs + 1);
  await context.close();
  await emptyContext.close();
});

async function importFile(page: Page, buffer: Buffer) {
  await closeAll(page);
  const [chooser] = await Promise.all([
    page.waitForEvent("filechooser"),
    openSettings(page, "More Settings", /^Import Data/),
  ]);
  await chooser.setFiles({ name: "<img src=x onerror=alert(1)>.data", mimeType: "text/plain", buffer });
}

function saveWith(lines: readonly string[]) {
  const body = lines.map((line) => `${line}\n`).join("");
  const checksum = createHash("sha256").update(body).digest("hex");
  return Buffer.from(Buffer.from(`checksum::${checksum}\n${body}`).toString("base64"));
}

test("no file, however made, harms the game, its saves or the page", async () => {
  const context = await browser.newContext(phoneWindow);
  const page = await playALittle(context);
  const surprises: string[] = [];
  page.on("dialog", (dialog) => {
    surprises.push(dialog.message());
    void dialog.dismiss();
  });
  page.on("pageerror", (error) => surprises.push(error.message));
  await saveAs(page, "farm");
  await closeAll(page);
  const game = await keptGame(page);
  const whole = saveWith(["Skill0::5"]);
  for (const damaged of ["", "no save", `${whole}\n`, String(whole).replace("U2tpbGww", "U2tpbGwx")]) {
    await importFile(page, Buffer.from(damaged));
    await waitForMessage(page, "import failed");
    expect(await keptGame(page)).toEqual(game);
  }

  const hostile = [
    "Tutorial Step::TutorialStep.completed",
    "currentSaveName::../../farm",
    "__proto__::5",
    "constructor::[a, b]",
    "<script>alert(1)</script>::<img src=x onerror=alert(1)>",
    "gameStartMillis::9007199254740991",
    "LastInteractionMillis::-9007199254740991",
    "ActiveSpotStartMillis::9007199254740991",
    "ActiveSpotId::0",
    "Skill0::999999999999999999999999",
    "Bag0::177",
    "BagContents0::[245``9007199254740991, x``y, 245, ``, 245``-5]",
  ];
  await importFile(page, saveWith(hostile));
  // Its first log may come at once, and "+1" take the place of "progress imported".
  await tap(page, "Stop woodcutting");
  await openSettings(page, "Manage Game Saves");
  await page.getByText("(this save is unnamed)").waitFor();
  await tap(page, "Load game: farm");
  await expect.poll(() => keptGame(page)).toEqual(game);
  expect(surprises).toEqual([]);
  await context.close();
});

test("a disk without room refuses a save and a new game, and nothing is lost", async () => {
  const context = await browser.newContext(phoneWindow);
  const page = await playALittle(context);
  await saveAs(page, "farm");
  const game = await keptGame(page);
  await page.evaluate(() => {
    const { put } = IDBObjectStore.prototype;
    IDBObjectStore.prototype.put = function (...entry) {
      const request = put.apply(this, entry);
      if (this.name === "files") this.transaction.abort();
      return request;
    };
  });
  await tap(page, "Save game");
  await waitForMessage(page, "there was an error");
  await tap(page, "New Game");
  await page.getByRole("textbox", { name: "Name" }).fill("meadow");
  await tap(page, "Confirm");
  await waitForMessage(page, "there was an error");
  expect(await keptGame(page)).toEqual(game);
  await page.reload();
  await waitForLogs(page, 1);
  expect(await keptGame(page)).toEqual(game);
  await context.close();
});

test("a window that loses the game while it loads a slot leaves a whole game to the other", async () => {
  const context = await browser.newContext(phoneWindow);
  const first = await playALittle(context);
  await saveAs(first, "farm");
  await closeAll(first);
  const farm = await keptGame(first);
  await chop(first, 2);
  const later = await keptGame(first);
  const second = await context.newPage();
  await second.goto(address);
  // A window that lies behind another one is drawn once a second.
  await first.bringToFront();
  await openSettings(first, "Manage Game Saves");
  await first.getByRole("region", { name: "farm (current game)" }).waitFor();
  await second.bringToFront();
  const save = first.getByRole("button", { name: "Save game" });
  await Promise.all([save.evaluate((button: HTMLElement) => button.click()), tap(second, "Play here")]);
  await first.getByRole("button", { name: "Play here" }).waitFor();
  await waitForLogs(second, 1);
  expect([farm, later]).toContainEqual(await keptGame(second));
  await context.close();
});

/** A phone's games service, lent to the page as the phone's own app would do it. */
function lendGamesService() {
  const games = new Map();
  let deviceName = "Old <b>phone</b>";
  const save = async (name: string, text: string) => {
    games.set(name, { name, text, modificationDate: Date.now(), deviceName });
  };
  const phoneSavedGames = {
    isSignedIn: async () => true,
    list: async () => [...games.values()],
    load: async (name: string) => games.get(name)?.text,
    save,
  };
  const saveFromNewPhone = (name: string) => {
    deviceName = "New phone";
    return save(name, games.get(name).text);
  };
  Object.assign(window, { phoneSavedGames, saveFromNewPhone });
}

test("the player chooses between this device's game and the cloud's", async () => {
  const context = await browser.newContext(phoneWindow);
  await context.addInitScript(lendGamesService);
  const page = await playALittle(context);
  await saveAs(page, "farm");
  await closeAll(page);
  const logs = await logsHeld(page);
  await chop(page, logs + 2);
  await page.evaluate("saveFromNewPhone('farm')");
  await openSettings(page, "Manage Game Saves");
  await tap(page, "Save game");
  const question = page.getByRole("dialog", { name: "Cloud save issue: farm" });
  await question.getByText("(This device: Old <b>phone</b>)").waitFor();
  await tap(page, "download");
  await question.waitFor({ state: "detached" });
  await expect.poll(() => logsHeld(page)).toBe(logs);
  await context.close();
});

test("ending the browser's processes while a slot loads leaves one of the two games", async () => {
  const folder = mkdtempSync(join(tmpdir(), "osrel-"));
  try {
    let phone = await launchPhone(folder);
    let page = await playALittle(phone);
    await saveAs(page, "farm");
    await tap(page, "New Game");
    await page.getByRole("textbox", { name: "Name" }).fill("meadow");
    await tap(page, "Confirm");
    await expect.poll(() => logsHeld(page)).toBe(0);
    await chop(page, 3);
    for (const millisUntilEnd of [0, 8]) {
      await openSettings(page, "Manage Game Saves");
      const load = page.getByRole("button", { name: /^Load game/ });
      await load.evaluate((button: HTMLElement) => button.click());
      await new Promise((resolve) => setTimeout(resolve, millisUntilEnd));
      endProcessesOf(folder);
      await phone.close().catch(() => {});

      phone = await launchPhone(folder);
      page = phone.pages()[0] as Page;
      await page.goto(address);
      await waitForLogs(page, 1);
      const { currentSaveName } = await keptGame(page);
      expect(currentSaveName).toBe((await logsHeld(page)) >= 3 ? "meadow" : "farm");
      await expectWholeGame(page);
    }
    await phone.close();
  } finally {
    rmSync(folder, { recursive: true, force: true });
  }
});

test("what the browser forgets while the game runs is there again", async () => {
  const context = await browser.newContext(phoneWindow);
  const page = await playALittle(context);
  await saveAs(page, "farm");
  await tap(page, "New Game");
  await page.getByRole("textbox", { name: "Name" }).fill("meadow");
  await tap(page, "Confirm");
  await page.getByRole("dialog").first().waitFor({ state: "detached" });
  await chop(page, 2);
  const game = await keptGame(page);
  const session = await context.newCDPSession(page);
  const { origin } = new URL(address);
  await session.send("Storage.clearDataForOrigin", { origin, storageTypes: "indexeddb" });
  await page.clock.runFor(4000);
  await page.waitForTimeout(500);
  expect(await keptGame(page)).toEqual(game);
  await page.reload();
  await openSettings(page, "Manage Game Saves");
  await tap(page, "Load game: farm");
  await expect.poll(() => logsHeld(page)).toBe(1);
  await context.close();
});

test("when there is no room left to save, the pictures kept for later make way", async () => {
  const context = await browser.newContext(phoneWindow);
  const page = await playALittle(context);
  await page.evaluate(async () => {
    await (await caches.open("assets")).put("/picture", new Response("picture"));
    let isFull = true;
    const { put } = IDBObjectStore.prototype;
    IDBObjectStore.prototype.put = function (...parts) {
      if (isFull) throw new DOMException("", "QuotaExceededError");
      return put.apply(this, parts);
    };
    const { delete: remove } = Cache.prototype;
    Cache.prototype.delete = function (...parts) {
      isFull = false;
      return remove.apply(this, parts);
    };
  });
  await chop(page, 3);
  await reload(page);
  await waitForLogs(page, 3);
  expect(await page.evaluate(async () => (await caches.match("/picture")) === undefined)).toBe(true);
  await context.close();
});

test("another app laid over a page's very first write costs no picture", async () => {
  const context = await browser.newContext({ ...phoneWindow, serviceWorkers: "block" });
  const page = await context.newPage();
  await enterGame(page);
  await page.evaluate(async () => {
    await (await caches.open("assets")).put("/picture", new Response("picture"));
  });
  await page.addInitScript(() => {
    const { put } = IDBObjectStore.prototype;
    IDBObjectStore.prototype.put = function (...entry) {
      if (this.name === "values") {
        IDBObjectStore.prototype.put = put;
        queueMicrotask(() => dispatchEvent(new PageTransitionEvent("pagehide", { persisted: true })));
      }
      return put.apply(this, entry);
    };
  });
  await reload(page);
  await goToSkill(page, "Woodcutting");
  await tap(page, "Start woodcutting");
  await waitForLogs(page, 1);
  expect(await page.evaluate(async () => (await caches.match("/picture")) !== undefined)).toBe(true);
  await context.close();
});

test("a cache that never answers holds no save up for ever", async () => {
  const context = await browser.newContext(phoneWindow);
  const page = await playALittle(context);
  await page.evaluate(() => {
    const { put } = IDBObjectStore.prototype;
    IDBObjectStore.prototype.put = function (...parts) {
      if (!sessionStorage.getItem("room")) throw new DOMException("", "QuotaExceededError");
      return put.apply(this, parts);
    };
    CacheStorage.prototype.has = () => new Promise(() => {});
  });
  await tap(page, "Start woodcutting");
  await page.clock.runFor(5000);
  await page.evaluate(() => sessionStorage.setItem("room", "yes"));
  await page.clock.runFor(10_000);
  await waitForLogs(page, 3);
  await context.close();
});

/** Runs in the page: an iPhone that needs room ends the database of a page that sleeps, and gives it no other. */
function loseDatabase() {
  const refuse = () => {
    const reason = "Connection to Indexed Database server lost. Refresh the page to try again";
    throw new DOMException(reason, "UnknownError");
  };
  IDBFactory.prototype.open = refuse;
  IDBDatabase.prototype.transaction = refuse;
}

test("a page that has lost its database is loaded anew without a word, but not for ever", async () => {
  const context = await browser.newContext({ ...phoneWindow, serviceWorkers: "block" });
  const page = await context.newPage();
  await enterGame(page);
  await goToSkill(page, "Mining");
  await page.evaluate(async () => {
    await (await caches.open("assets")).put("/picture", new Response("picture"));
  });
  let complaints = 0;
  page
    .getByText("Your progress can't be saved right now.")
    .waitFor({ timeout: 0 })
    .then(() => (complaints += 1))
    .catch(() => {});
  // Then the new page lacks a script, and is loaded anew itself.
  await context.route(/\/game-/, (route) => route.abort());
  await Promise.all([page.waitForEvent("load"), page.evaluate(loseDatabase)]);
  await page.getByText("waiting for a connection").waitFor();
  await context.unroute(/\/game-/);
  await page.evaluate(() => dispatchEvent(new Event("online")));
  await page.getByRole("button", { name: "Start mining" }).waitFor();
  await lastTapKept(page);

  let loads = 0;
  page.on("load", () => (loads += 1));
  await page.addInitScript(loseDatabase);
  await page.evaluate(loseDatabase);
  await page.getByText("Your game could not be read. It is untouched.").waitFor();
  await page.waitForTimeout(1000);
  expect([loads, complaints]).toEqual([1, 0]);
  expect(await page.evaluate(async () => (await caches.match("/picture")) !== undefined)).toBe(true);
  await context.close();
});

/** Runs in the page, which then loses its database as soon as it has written. */
function loseAfterFirstWrite(lose: () => void) {
  const { put } = IDBObjectStore.prototype;
  IDBObjectStore.prototype.put = function (...entry) {
    if (this.name === "values" && !sessionStorage.getItem("mended"))
      this.transaction.addEventListener("complete", lose);
    return put.apply(this, entry);
  };
}

test("whoever loses the database after each start is asked before the game tries again", async () => {
  const context = await browser.newContext(phoneWindow);
  const page = await context.newPage();
  await enterGame(page);
  await page.addInitScript(`(${loseAfterFirstWrite})(${loseDatabase})`);
  let loads = 0;
  // A page may be left before all of it has loaded.
  page.on("framenavigated", () => (loads += 1));
  const again = page.getByRole("button", { name: "Try again" });
  await page.reload();
  await again.waitFor();
  await again.click();
  await expect.poll(() => loads).toBeGreaterThan(4);
  await again.waitFor();
  // Each time two pages have tried, and the third one asks.
  expect(loads).toBe(6);
  await page.evaluate(() => sessionStorage.setItem("mended", "yes"));
  await again.click();
  await page.getByRole("button", { name: "Skills Menu" }).waitFor();
  await context.close();
});

test('"Back" to a page that the browser has kept tells of the time away, and a page that was never left plays on', async () => {
  const context = await browser.newContext(phoneWindow);
  const page = await playALittle(context);
  await tap(page, "Start woodcutting");
  const leave = () =>
    page.evaluate(() => dispatchEvent(new PageTransitionEvent("pagehide", { persisted: true })));
  await leave();
  await page.clock.runFor(6000);
  await waitForLogs(page, 2);

  await leave();
  await page.clock.setSystemTime((await page.evaluate(() => Date.now())) + 60 * 60 * 1000);
  const comeBack = page.evaluate(() => {
    document.dispatchEvent(new Event("visibilitychange"));
    dispatchEvent(new PageTransitionEvent("pageshow", { persisted: true }));
  });
  await Promise.all([page.waitForEvent("load"), comeBack]);
  await page.getByRole("dialog", { name: "Time Offline" }).waitFor();
  await context.close();
});

/** Ruins the files in which the browser keeps its databases. */
function damageDatabases(folder: string) {
  const files = readdirSync(folder, { recursive: true, encoding: "utf8" }).filter((file) =>
    /IndexedDB.*leveldb./.test(file),
  );
  expect(files.length).toBeGreaterThan(0);
  for (const file of files) writeFileSync(join(folder, file), "damaged");
}

test("after damage to the database the start tells which games it has found, and none is lost", async () => {
  const folder = mkdtempSync(join(tmpdir(), "osrel-"));
  try {
    let phone = await launchPhone(folder);
    let page = await playALittle(phone);
    await saveAs(page, "farm");
    await tap(page, "New Game");
    await page.getByRole("textbox", { name: "Name" }).fill("meadow");
    await tap(page, "Confirm");
    await page.getByRole("dialog").first().waitFor({ state: "detached" });
    await chop(page, 3);
    await page.goto(`${address}icon.svg`);
    await phone.close();
    damageDatabases(folder);

    phone = await launchPhone(folder);
    page = phone.pages()[0] as Page;
    await page.goto(address);
    await page.getByRole("button", { name: /^farm/ }).waitFor();
    expect(await barriers(page)).toEqual([]);
    await tap(page, /^meadow/);
    await waitForLogs(page, 3);
    await openSettings(page, "Manage Game Saves");
    await tap(page, "Load game: farm");
    await expect.poll(() => logsHeld(page)).toBe(1);
    await phone.close();
  } finally {
    rmSync(folder, { recursive: true, force: true });
  }
});

test("a dialog keeps the focus, closes with Escape and gives the focus back", async () => {
  const context = await browser.newContext(phoneWindow);
  const page = await context.newPage();
  await enterGame(page);
  await openSettings(page);
  const opener = page.getByRole("button", { name: "Manage Game Saves" });
  await opener.focus();
  await page.keyboard.press("Enter");
  await page.getByRole("dialog", { name: "Saved Games" }).waitFor();
  const under = await page.getByRole("button", { name: "Save game", exact: true }).elementHandle();
  await tap(page, "Save game");
  const focused = () =>
    page.evaluate(
      () => document.activeElement?.closest("[role=dialog]")?.getAttribute("aria-label") ?? "page",
    );
  // What lies under the dialog is out of reach one frame after it has opened.
  await expect.poll(() => under?.evaluate((button) => button.closest("[inert]") !== null)).toBe(true);
  await expect.poll(focused).toBe("Enter name of save");
  const places = new Set<string>();
  for (let step = 0; step < 8; step += 1) {
    places.add(await focused());
    await page.keyboard.press("Tab");
  }
  expect(places).toContain("Enter name of save");
  expect(places).not.toContain("Saved Games");
  await page.keyboard.press("Escape");
  await expect.poll(focused).toBe("Saved Games");
  await page.keyboard.press("Escape");
  await expect.poll(() => opener.evaluate((button) => button === document.activeElement)).toBe(true);
  await context.close();
});

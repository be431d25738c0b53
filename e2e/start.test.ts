import type { Page } from "playwright-core";
import { expect, test } from "vitest";
import { phoneWindow } from "../tools/browser/phone.js";
import { openPreparedGame } from "../tools/browser/preparedGame.js";
import { barriers } from "./barriers";
import { address, browser } from "./browser";
import { enterGame, goToSkill, keptValues, openSettings, tap, waitForLogs } from "./player";

test("a game that can't be read is left as it is, and goes on once it can", async () => {
  const context = await browser.newContext(phoneWindow);
  const page = await context.newPage();
  await enterGame(page);
  const before = await keptValues(page);
  const fault = await context.newPage();
  await page.close();
  await fault.addInitScript(() => {
    const { getAll } = IDBObjectStore.prototype;
    IDBObjectStore.prototype.getAll = function (...query) {
      if (sessionStorage.getItem("mended")) return getAll.apply(this, query);
      throw new Error("The disk is <b>tired</b>.");
    };
  });
  await fault.goto(address);
  await fault.getByText("The disk is <b>tired</b>.", { exact: true }).waitFor();
  for (const name of ["Backup Saves", "report a bug"]) {
    await fault.getByRole("button", { name, exact: true }).waitFor();
  }
  expect(await barriers(fault)).toEqual([]);
  await fault.evaluate(() => sessionStorage.setItem("mended", "yes"));
  expect(await keptValues(fault)).toMatchObject({ gameStartMillis: before.gameStartMillis });
  await tap(fault, "Try again");
  await fault.getByRole("button", { name: "Skills Menu" }).waitFor();
  await context.close();
});

/** The game waits for many seconds, but nobody has to wait with it. */
async function passTimeUntil(page: Page, isReached: () => Promise<boolean>) {
  const look = async () => {
    await page.clock.runFor(500);
    return isReached();
  };
  await expect.poll(look).toBe(true);
}

test("on a full disk the game stays untouched while its copy is played, and then both can be had", async () => {
  const context = await browser.newContext(phoneWindow);
  await context.clock.install();
  const before = await context.newPage();
  await enterGame(before);
  const hasCopy = () => before.evaluate(() => Object.keys(localStorage).some((key) => key.includes("/")));
  await passTimeUntil(before, hasCopy);
  await before.goto(`${address}icon.svg`);
  await before.close();
  const page = await context.newPage();
  await page.addInitScript(() => {
    const { open } = IDBFactory.prototype;
    IDBFactory.prototype.open = function (...database) {
      if (sessionStorage.getItem("room")) return open.apply(this, database);
      sessionStorage.setItem("tries", `${Number(sessionStorage.getItem("tries")) + 1}`);
      throw new DOMException("The disk is full.", "QuotaExceededError");
    };
  });
  await page.goto(address);
  await page.getByText("Your game could not be read. It is untouched.").waitFor();
  // A real disk takes seconds for each; the last one is for the room that pictures took.
  expect(await page.evaluate(() => Number(sessionStorage.getItem("tries")))).toBeLessThanOrEqual(3);
  await tap(page, "Go on with a copy");
  await tap(page, /^Your game/);
  await goToSkill(page, "Woodcutting");
  await tap(page, "Start woodcutting");
  await passTimeUntil(page, () => page.getByText("+1", { exact: true }).first().isVisible());
  // Clearly longer than a copy can be ahead of the game by itself.
  await page.clock.runFor(5000);
  await page.evaluate(() => sessionStorage.setItem("room", "yes"));
  await page.reload();
  await page
    .getByRole("button", { name: /^Your game/ })
    .first()
    .click();
  await waitForLogs(page, 1);
  await openSettings(page, "Manage Game Saves");
  await page.getByRole("button", { name: "Load game: _______" }).waitFor();
  await context.close();
});

test("after a start that never reached the game, the next one offers to report it", async () => {
  const context = await browser.newContext(phoneWindow);
  const page = await context.newPage();
  await openPreparedGame(page, address, {
    startUnderWay: true,
    // However long this start takes, the last one was a moment ago.
    lastOpenThroughMainMillis: Date.now() + 60_000,
  });
  await page.getByRole("button", { name: "report a bug" }).waitFor();
  await page.getByRole("button", { name: "Agree" }).waitFor();
  await page.getByRole("button", { name: "report a bug" }).waitFor({ state: "detached" });
  await context.close();
});

test.each(["lets pages keep nothing", "comes for the first time, on a full disk,"])(
  "whoever %s reads what becomes of the game, and can play",
  async (reason) => {
    const context = await browser.newContext(phoneWindow);
    const page = await context.newPage();
    await page.addInitScript((isFull) => {
      const refuse = () => {
        throw new DOMException("", isFull ? "UnknownError" : "SecurityError");
      };
      const giveNone = async (_name: string, _options: LockOptions, use: LockGrantedCallback<unknown>) =>
        use(null);
      IDBFactory.prototype.open = refuse;
      Object.assign(LockManager.prototype, { request: isFull ? giveNone : refuse });
      Object.assign(window, { AudioContext: refuse });
      // As in a frame that another site has shut off.
      Object.defineProperty(window, "caches", { get: refuse });
    }, reason.includes("full disk"));
    const sound = page.waitForRequest(/\/audio\//);
    await page.goto(address);
    await page.getByText("This browser keeps nothing of the game").waitFor();
    expect(await barriers(page)).toEqual([]);
    await tap(page, "OK");
    await tap(page, "Agree");
    await tap(page, "Start Game");
    await tap(page, "Skip tutorial");
    await tap(page, "Confirm");
    await page.getByRole("button", { name: "Red Fir Logs" }).waitFor();
    await sound;
    await context.close();
  },
);

test.each([
  {
    phone: "without a copy of any game lets the player begin",
    copies: [],
    says: "This browser keeps nothing of the game",
    offer: "Agree",
  },
  {
    phone: "with a copy offers it",
    copies: ["osrel-wilds/unnamed game.data"],
    says: "Your game could not be read. It is untouched.",
    offer: "Go on with a copy",
  },
])("a database that never answers: a phone $phone", async ({ copies, says, offer }) => {
  const context = await browser.newContext(phoneWindow);
  const leftPage = await context.newPage();
  await leftPage.goto(`${address}icon.svg`);
  await leftPage.evaluate((names) => {
    for (const name of names) localStorage.setItem(name, "1 ");
    const opening = indexedDB.open("osrel-wilds", 1);
    // Its transaction never ends, as when a browser freezes a page in the middle of it.
    opening.onupgradeneeded = () => {
      const store = opening.result.createObjectStore("values");
      const askAgain = () => {
        store.get("").onsuccess = askAgain;
      };
      askAgain();
    };
  }, copies);
  const page = await context.newPage();
  await page.clock.install();
  await page.goto(address);
  await passTimeUntil(page, () => page.getByText(says).isVisible());
  await page.getByRole("button", { name: offer }).waitFor();
  await context.close();
});

test("a phone without room lets the player go on, and keeps the game once there is some", async () => {
  const context = await browser.newContext(phoneWindow);
  const page = await context.newPage();
  await enterGame(page);
  await page.addInitScript(() => {
    const { put } = IDBObjectStore.prototype;
    // What is committed can't be aborted from here.
    IDBTransaction.prototype.commit = () => {};
    IDBObjectStore.prototype.put = function (...entry) {
      const request = put.apply(this, entry);
      const refuse = () => sessionStorage.getItem("room") ?? this.transaction.abort();
      request.addEventListener("success", refuse);
      return request;
    };
  });
  await page.reload({ waitUntil: "commit" });
  // Told for a moment, and again after half a minute.
  const trouble = page.getByText("Your progress can't be saved right now.").first();
  await trouble.waitFor();
  await goToSkill(page, "Woodcutting");
  await tap(page, "Start woodcutting");
  await page.evaluate(() => sessionStorage.setItem("room", "yes"));
  await waitForLogs(page, 1);
  await context.close();
});

import { expect, test } from "vitest";
import { phoneWindow } from "../tools/phone.js";
import { openPreparedGame } from "../tools/preparedGame.js";
import { barriers } from "./barriers";
import { address, browser } from "./browser";
import { enterGame, goToSkill, keptValues, tap, waitForLogs } from "./player";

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

test("after a start that never reached the game, the next one offers to report it", async () => {
  const context = await browser.newContext(phoneWindow);
  const page = await context.newPage();
  await openPreparedGame(page, address, {
    startUnderWay: true,
    lastOpenThroughMainMillis: Date.now() + 5000,
  });
  await page.getByRole("button", { name: "report a bug" }).waitFor();
  await page.getByRole("button", { name: "Skills Menu", includeHidden: true }).waitFor();
  await page.getByRole("button", { name: "report a bug" }).waitFor({ state: "detached" });
  await context.close();
});

test("whoever lets pages keep nothing reads what becomes of the game, and can play", async () => {
  const context = await browser.newContext(phoneWindow);
  const page = await context.newPage();
  await page.addInitScript(() => {
    const refuse = () => {
      throw new DOMException("Access is denied.", "SecurityError");
    };
    IDBFactory.prototype.open = refuse;
    LockManager.prototype.request = refuse;
    Object.assign(window, { AudioContext: refuse });
  });
  await page.goto(address);
  await page.getByText("This browser keeps nothing of the game").waitFor();
  expect(await barriers(page)).toEqual([]);
  await tap(page, "OK");
  await tap(page, "Agree");
  await tap(page, "Start Game");
  await tap(page, "Skip tutorial");
  await tap(page, "Confirm");
  await page.getByRole("button", { name: "Red Fir Logs" }).waitFor();
  await context.close();
});

test("a phone without room lets the player go on, and keeps the game once there is some", async () => {
  const context = await browser.newContext(phoneWindow);
  const page = await context.newPage();
  await enterGame(page);
  await page.addInitScript(() => {
    const { put } = IDBObjectStore.prototype;
    IDBObjectStore.prototype.put = function (...entry) {
      const request = put.apply(this, entry);
      const refuse = () => sessionStorage.getItem("room") ?? this.transaction.abort();
      request.addEventListener("success", refuse);
      return request;
    };
  });
  await page.reload();
  await page.getByText("Your progress can't be saved right now.").first().waitFor();
  await goToSkill(page, "Woodcutting");
  await tap(page, "Start woodcutting");
  await page.evaluate(() => sessionStorage.setItem("room", "yes"));
  await waitForLogs(page, 1);
  await context.close();
});

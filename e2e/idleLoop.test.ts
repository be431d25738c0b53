import { mkdtempSync, rmSync } from "node:fs";
import { tmpdir } from "node:os";
import { join } from "node:path";
import type { Page } from "playwright-core";
import { expect, test } from "vitest";
import { launchPhone, phoneWindow } from "../tools/browser/phone.js";
import { address, browser } from "./browser";
import {
  endProcessesOf,
  enterGame,
  expectWholeGame,
  goToSkill,
  logsHeld,
  speak,
  tap,
  waitForLogs,
} from "./player";

const hour = 60 * 60 * 1000;

test("logs arrive, are kept, and an hour away is paid once even when the page dies on return", async () => {
  const context = await browser.newContext(phoneWindow);
  const start = new Date("2026-03-01T10:00:00");
  await context.clock.install({ time: start });
  const page = await context.newPage();
  await enterGame(page);
  await goToSkill(page, "Woodcutting");
  await tap(page, "Start woodcutting");
  await context.clock.runFor(9000);
  await waitForLogs(page, 2);
  await context.clock.runFor(300);

  // From here on, no time passes but what the test says, however long a busy machine needs.
  const left = await page.evaluate(() => Date.now());
  await context.clock.setFixedTime(left);
  await page.goto("about:blank");
  const back = left + 4500;
  await context.clock.setFixedTime(back);
  await page.goto(address);
  // Whoever is back so soon reads no report. `count` only looks: taps and `waitFor` would close one.
  await expect.poll(() => page.getByRole("button", { name: "Stop woodcutting" }).count()).toBe(1);
  await context.clock.runFor(1000);
  expect(await page.getByRole("dialog").count()).toBe(0);
  await waitForLogs(page, 3);
  const before = await logsHeld(page);
  await page.close();

  // The phone comes back an hour later, and its page is gone as soon as it shows the gains.
  await context.clock.setFixedTime(back + hour);
  const returned = await context.newPage();
  await returned.goto(address);
  await returned.getByRole("dialog", { name: "Time Offline" }).waitFor();
  await context.clock.runFor(20);
  await waitForLogs(returned, before + 899);
  const afterAnHour = await logsHeld(returned);
  expect(afterAnHour).toBeLessThanOrEqual(before + 901);
  await returned.close();

  const again = await context.newPage();
  await again.goto(address);
  await again.getByRole("button", { name: "Stop woodcutting" }).waitFor();
  expect(await logsHeld(again)).toBe(afterAnHour);
  await context.close();
});

test("a second window offers to take over, in the language that the game spoke last, and the first one then stops", async () => {
  const context = await browser.newContext(phoneWindow);
  const first = await context.newPage();
  await enterGame(first);
  await goToSkill(first, "Woodcutting");
  await tap(first, "Start woodcutting");
  await first.evaluate(() => localStorage.setItem("osrel-wilds-language", "de-DE"));
  const second = await context.newPage();
  await second.goto(address);
  await second.getByRole("button", { name: speak("de-DE")("Play here") }).click();
  await second.getByRole("button", { name: "Stop woodcutting" }).waitFor();
  await first.getByRole("button", { name: "Play here" }).waitFor();
  await context.close();
});

test("ending the browser's processes during play leaves a whole game", async () => {
  const folder = mkdtempSync(join(tmpdir(), "osrel-"));
  try {
    let phone = await launchPhone(folder);
    let page = phone.pages()[0] as Page;
    await enterGame(page);
    await goToSkill(page, "Woodcutting");
    await tap(page, "Start woodcutting");
    await waitForLogs(page, 1);
    endProcessesOf(folder);
    await phone.close().catch(() => {});

    phone = await launchPhone(folder);
    page = phone.pages()[0] as Page;
    await page.goto(address);
    await page.getByRole("button", { name: "Stop woodcutting" }).waitFor();
    expect(await logsHeld(page)).toBeGreaterThanOrEqual(1);
    await expectWholeGame(page);
    await phone.close();
  } finally {
    rmSync(folder, { recursive: true, force: true });
  }
});

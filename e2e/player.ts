import { execFileSync } from "node:child_process";
import { readFileSync } from "node:fs";
import type { Page } from "playwright-core";
import { expect } from "vitest";
import { openPreparedGame } from "../tools/browser/preparedGame.js";
import { address } from "./browser";

/** What the game says in a language such as "es-ES" for each English text. */
export function speak(language: string) {
  const texts: Record<string, string> = JSON.parse(
    readFileSync(`public/translations/${language}.json`, "utf8"),
  );
  return (text: string) => texts[text] ?? text;
}

/** What the game keeps of somebody who has left the story and the first lesson behind. */
export const pastTheStory = {
  HasSeenSplashScreen: true,
  HasAgreedToTerms: true,
  showedLanguageSelectionOnStartup: true,
  "Tutorial Step": "TutorialStep.completed",
};

export function tap(page: Page, name: string | RegExp) {
  return page.getByRole("button", { name, exact: true }).click();
}

/** What a stack in the bags is called, however many there are. */
export const stackOf = (name: string) => new RegExp(`^${name} x \\d`);

/** Opens the game as a player who may go everywhere. */
export async function enterGame(page: Page) {
  await openPreparedGame(page, address, pastTheStory);
  await page.getByRole("button", { name: "Skills Menu" }).waitFor();
}

export async function goToSkill(page: Page, skill: string) {
  await tap(page, "Skills Menu");
  await tap(page, skill);
}

export async function openSettings(page: Page, ...path: readonly (string | RegExp)[]) {
  await tap(page, "Show More Options");
  for (const name of ["Settings Menu", ...path]) await tap(page, name);
}

/** Each page takes the focus a moment after it has come; a key pressed before would be lost. */
export function readyForKeys(page: Page, name: string) {
  return page
    .locator("main:focus")
    .and(page.getByRole("main", { name, exact: true }))
    .waitFor();
}

/** Goes back to the page from whatever lies over it. */
export async function closeAll(page: Page) {
  const open = page.getByRole("dialog");
  for (let left = await open.count(); left > 0; left = await open.count()) {
    await page.keyboard.press("Escape");
    await expect.poll(() => open.count()).toBeLessThan(left);
  }
}

/** Every value that the browser has kept, as of one moment. */
export function keptValues(page: Page): Promise<Record<string, unknown>> {
  return page.evaluate(async () => {
    const settled = <Result>(request: IDBRequest<Result>) =>
      new Promise<Result>((resolve, reject) => {
        request.onsuccess = () => resolve(request.result);
        request.onerror = () => reject(request.error);
      });
    const database = await settled(indexedDB.open("osrel-wilds"));
    const store = database.transaction("values").objectStore("values");
    const [keys, values] = await Promise.all([settled(store.getAllKeys()), settled(store.getAll())]);
    database.close();
    return Object.fromEntries(keys.map((key, index) => [String(key), values[index]]));
  });
}

/** Waits until the last tap is on disk; nobody taps and leaves more quickly. */
export async function lastTapKept(page: Page) {
  await page.waitForTimeout(300);
  // The first questions are there before the game has opened its database.
  await expect.poll(() => page.evaluate(async () => (await indexedDB.databases()).length)).toBeGreaterThan(0);
  // A transaction that reads waits for those that write.
  await keptValues(page);
}

/** Pages whose time a test moves. */
export const ownClocks = new WeakSet<Page>();

/** Leaves the game and comes back. However long a busy machine needs, a player with a clock of their own wasn't away. */
export async function reload(page: Page) {
  await lastTapKept(page);
  if (!ownClocks.has(page)) return void (await page.reload());
  const at = await page.evaluate(() => Date.now());
  await page.clock.setFixedTime(at);
  await page.reload();
  await page.locator("main").waitFor({ state: "attached" });
  await page.clock.setSystemTime(at);
}

/** From here on, time passes only when the test says so. Call it before anything is under way: a minute passes at once. */
export async function stopClock(page: Page) {
  await page.clock.pauseAt((await page.evaluate(() => Date.now())) + 60_000);
}

const hemlockLogs = 245;

export async function logsHeld(page: Page) {
  return logsIn(await keptValues(page));
}

function logsIn({ BagContents0 }: Record<string, unknown>) {
  const stacks = (BagContents0 ?? []) as readonly string[];
  const counts = stacks.map((stack) => stack.split("``").map(Number));
  return counts.find(([item]) => item === hemlockLogs)?.[1] ?? 0;
}

/** Waits until the game holds at least so many logs. */
export async function waitForLogs(page: Page, count: number) {
  await expect.poll(() => logsHeld(page)).toBeGreaterThanOrEqual(count);
}

/** Product and experience are written together or not at all. */
export async function expectWholeGame(page: Page) {
  const kept = await keptValues(page);
  expect(kept.Skill0).toBe(logsIn(kept) * 3);
}

/** Ends the browser that uses the folder, by the ids of its own processes. */
export function endProcessesOf(folder: string) {
  const ids = execFileSync("ps", ["-eo", "pid=,args="], { encoding: "utf8" })
    .split("\n")
    .filter((line) => line.includes(folder))
    .map((line) => Number(line.trim().split(" ")[0]));
  for (const id of ids) {
    try {
      process.kill(id, "SIGKILL");
    } catch {
      // It ended together with its parent.
    }
  }
}

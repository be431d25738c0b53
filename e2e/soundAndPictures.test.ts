import { expect, test } from "vitest";
import { patience, phoneWindow } from "../tools/browser/phone.js";
import { openPreparedGame } from "../tools/browser/preparedGame.js";
import { address, browser } from "./browser";
import {
  closeAll,
  enterGame,
  goToSkill,
  logsHeld,
  openSettings,
  pastTheStory,
  reload,
  tap,
  waitForLogs,
} from "./player";

test("music starts with the first tap, and nothing is missing without a connection", async () => {
  const context = await browser.newContext(phoneWindow);
  const page = await context.newPage();
  const asked: string[] = [];
  page.on("request", (request) => asked.push(request.url()));
  await page.addInitScript(() => {
    const { start } = AudioBufferSourceNode.prototype;
    const parts: number[] = [];
    AudioBufferSourceNode.prototype.start = function (at = 0, ...rest) {
      if ((this.buffer?.duration ?? 0) > 2.5) parts.push(at);
      document.title = parts.map((each) => (each - (parts[0] ?? 0)).toFixed(2)).join(" ");
      start.call(this, at, ...rest);
    };
  });
  // A part that can't be had is silent, and the tune goes on.
  await page.route(/main_music_1\.mp3$/, (route) => route.fulfill({ status: 404 }));
  await enterGame(page);
  await goToSkill(page, "Woodcutting");
  await tap(page, "Start woodcutting");
  await expect.poll(() => page.title()).toMatch(/^0.00 2.50 5.00/);

  const missing = (lockedTunes: RegExp) =>
    page.evaluate(async (locked) => {
      const files = Object.keys(await (await fetch("assets/versions.json")).json());
      const wanted = files.filter((file) => !locked.test(file));
      const held = await (await caches.open("assets")).keys();
      const paths = new Set(held.map((request) => new URL(request.url).pathname));
      return wanted.length === 0 ? ["all"] : wanted.filter((file) => !paths.has(`/assets/${file}`));
    }, lockedTunes);
  const wait = { timeout: 4 * patience, interval: 1000 };
  const lockedAtFirst = /(bear_song|expeditions_elegy|dawn_of_victory|history_again)_/;
  await expect.poll(() => missing(lockedAtFirst), wait).toEqual([]);
  expect(asked.some((file) => lockedAtFirst.test(file))).toBe(false);
  // What is fetched ahead bears its version. What is heard or seen just then may come twice.
  const twice = asked.filter((file) => asked.some((other) => other.startsWith(`${file}?`)));
  expect(twice.length).toBeLessThan(asked.length / 10);

  await openPreparedGame(page, address, { ...pastTheStory, NumBearGamesWon: 1 });
  await expect.poll(() => missing(/(expeditions_elegy|dawn_of_victory|history_again)_/), wait).toEqual([]);
  await goToSkill(page, "Woodcutting");
  await tap(page, "Start woodcutting");
  await context.setOffline(true);
  await reload(page);
  await page.getByRole("button", { name: "Stop woodcutting" }).waitFor();
  const sound = await page.evaluate(async () => (await fetch("assets/audio/wood_chop.mp3")).ok);
  expect(sound).toBe(true);
  await context.close();
});

test("a picture that can't be had for want of a connection comes with the next screen", async () => {
  const context = await browser.newContext({ ...phoneWindow, serviceWorkers: "block" });
  const page = await context.newPage();
  await enterGame(page);
  await context.setOffline(true);
  await goToSkill(page, "Fishing");
  // What stands in for the picture: its initials.
  const initials = page.getByRole("main").getByText("FH", { exact: true });
  await initials.first().waitFor();
  await context.setOffline(false);
  await tap(page, "Inventory");
  await goToSkill(page, "Fishing");
  await expect.poll(() => initials.count()).toBe(0);
  await context.close();
});

/** Runs in the page: an iPhone's sound, which a call interrupts and gives back suspended. The title tells what it does. */
function soundLikeIPhone() {
  Object.defineProperty(Navigator.prototype, "standalone", { value: true });
  const { start } = AudioBufferSourceNode.prototype;
  AudioBufferSourceNode.prototype.start = function (...when) {
    // A part of the tune that was still on its way when the call came has a time, and waits until the context runs again.
    const isWaiting = when.length > 0 && this.context.state !== "running";
    if (!isWaiting) document.title += ` ${this.context.state}`;
    start.apply(this, when);
  };
  let isCalling = false;
  globalThis.AudioContext = class extends AudioContext {
    constructor(options?: AudioContextOptions) {
      super(options);
      document.title = "new";
      addEventListener("call", async ({ detail }: CustomEventInit<boolean>) => {
        isCalling = detail ?? false;
        if (isCalling) await super.suspend();
        document.title = "";
        this.dispatchEvent(new Event("statechange"));
      });
    }

    override get state() {
      return isCalling ? "interrupted" : super.state;
    }

    override resume() {
      document.title += " resume";
      return super.resume();
    }
  };
}

test("an iPhone's sound begins with a tap, is silent in a call and comes back by itself, and rests once all is off", async () => {
  const context = await browser.newContext(phoneWindow);
  await context.addInitScript(soundLikeIPhone);
  const page = await context.newPage();
  const call = (isCalling: boolean) =>
    page.evaluate((detail) => dispatchEvent(new CustomEvent("call", { detail })), isCalling);
  await enterGame(page);
  // By then, other phones have prepared theirs.
  await page.waitForTimeout(1500);
  expect(await page.title()).toBe("Osrel Wilds");
  await goToSkill(page, "Woodcutting");
  await tap(page, "Start woodcutting");
  await expect.poll(() => page.title()).toMatch(/^new.* running/);

  await call(true);
  await expect.poll(() => page.title()).toBe("");
  await waitForLogs(page, 1 + (await logsHeld(page)));
  await tap(page, "Skills Menu");
  expect(await page.title()).toBe("");
  await call(false);
  await expect.poll(() => page.title()).toMatch(/^(resume )+running/);

  await closeAll(page);
  await openSettings(page, "Turn sound effects off", "Turn music off");
  await page.waitForTimeout(1000);
  await page.evaluate(() => {
    document.title = "";
  });
  await closeAll(page);
  await waitForLogs(page, 1 + (await logsHeld(page)));
  expect(await page.title()).toBe("");
  await openSettings(page, "Turn sound effects on");
  await expect.poll(() => page.title()).toMatch(/^(resume )+running/);
  await context.close();
});

import { expect, test } from "vitest";
import { phoneWindow } from "../tools/phone.js";
import { browser } from "./browser";
import { enterGame, goToSkill, tap } from "./player";

test("music starts with the first tap, and nothing is missing without a connection", async () => {
  const context = await browser.newContext(phoneWindow);
  const page = await context.newPage();
  await page.addInitScript(() => {
    const { start } = AudioBufferSourceNode.prototype;
    const parts: number[] = [];
    AudioBufferSourceNode.prototype.start = function (at = 0, ...rest) {
      if ((this.buffer?.duration ?? 0) > 5) parts.push(at);
      document.title = parts.map((each) => (each - (parts[0] ?? 0)).toFixed(2)).join(" ");
      start.call(this, at, ...rest);
    };
  });
  await enterGame(page);
  await goToSkill(page, "Woodcutting");
  await tap(page, "Start woodcutting");
  await expect.poll(() => page.title(), { timeout: 15_000 }).toMatch(/^0.00 5.00 10.00/);

  const missing = () =>
    page.evaluate(async () => {
      const wanted = Object.keys(await (await fetch("assets/versions.json")).json());
      const held = await (await caches.open("assets")).keys();
      const paths = new Set(held.map((request) => new URL(request.url).pathname));
      return wanted.length === 0 ? ["all"] : wanted.filter((file) => !paths.has(`/assets/${file}`));
    });
  await expect.poll(missing, { timeout: 90_000, interval: 1000 }).toEqual([]);
  await context.setOffline(true);
  await page.reload();
  await page.getByRole("button", { name: "Stop woodcutting" }).waitFor();
  const sound = await page.evaluate(async () => (await fetch("assets/audio/wood_chop.mp3")).ok);
  expect(sound).toBe(true);
  await context.close();
}, 150_000);

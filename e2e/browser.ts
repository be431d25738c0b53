import type { BrowserContextOptions } from "playwright-core";
import { afterAll, inject, vi } from "vitest";
import { launchBrowser, patience, phones, phoneWindow } from "../tools/browser/phone.js";

/** Where the built game is served. */
export const address = inject("address");

/** Each file of tests has a browser of its own. */
export const browser = await launchBrowser();
afterAll(() => browser.close());
/** Each step has its own limit: only a test that hangs is ended by this one. */
const longestTest = Math.min(5 * patience, 600_000);
vi.setConfig({
  testTimeout: longestTest,
  hookTimeout: longestTest,
  expect: { poll: { timeout: patience } },
});

export const smallPhone = { ...phoneWindow, viewport: phones.small };

/** When the tests play, unless they say another time: what a season changes must not fail on some later day. */
export const winterDay = Date.parse("2026-03-02T10:00:00");

/** A phone on which it is that day, while its timers and the times of taps are the browser's own. */
export async function phoneInWinter(options: BrowserContextOptions = phoneWindow) {
  const context = await browser.newContext(options);
  await context.addInitScript(moveDate, winterDay - Date.now());
  return context;
}

/** Runs in the page. */
function moveDate(aheadMillis: number) {
  const Usual = Date;
  const now = () => Usual.now() + aheadMillis;
  globalThis.Date = class extends Usual {
    static override now = now;

    constructor(...given: unknown[]) {
      super(...((given.length > 0 ? given : [now()]) as [number]));
    }
  } as DateConstructor;
}

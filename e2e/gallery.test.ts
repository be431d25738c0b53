import type { Browser } from "playwright-core";
import { afterAll, beforeAll, expect, test } from "vitest";
import { serveGallery } from "../tools/gallery/serve.js";
import { launchBrowser, phoneWindow } from "../tools/phone.js";
import { barriers } from "./barriers";

const smallPhone = { ...phoneWindow, viewport: { width: 360, height: 740 } };

let browser: Browser;
let gallery: Awaited<ReturnType<typeof serveGallery>>;

beforeAll(async () => {
  [browser, gallery] = await Promise.all([launchBrowser(), serveGallery()]);
});

afterAll(async () => {
  await browser.close();
  await gallery.close();
});

async function openRoom(room: string) {
  const page = await (await browser.newContext(smallPhone)).newPage();
  await page.goto(`${gallery.address}#${room}`);
  await page.locator("#root :is(button, h2)").first().waitFor();
  return page;
}

test.concurrent.each(["screen", "pages", "buttons", "bars", "items", "panels"])(
  "the shared views in the room of %s can be seen, heard and hit by everybody",
  async (room) => {
    const page = await openRoom(room);
    expect(await barriers(page)).toEqual([]);
    await page.context().close();
  },
);

test.concurrent.each(["Quantity", "Question", "Woodcutting", "Fishing", "Switcher", "Axes"])(
  "the dialog %s opens, is used and closes by keyboard, and can be seen, heard and hit by everybody",
  async (dialog) => {
    const page = await openRoom("dialogs");
    const opener = page.getByRole("button", { name: dialog, exact: true });
    await opener.focus();
    await page.keyboard.press("Enter");
    const open = page.getByRole("dialog");
    await open.waitFor();
    expect(await barriers(page)).toEqual([]);
    await page.keyboard.press("Tab");
    await open.locator(":focus").waitFor();
    await page.keyboard.press("Escape");
    await open.waitFor({ state: "detached" });
    await page.locator("button:focus", { hasText: dialog }).waitFor();
    await page.context().close();
  },
);

import { afterAll, expect, test } from "vitest";
import { serveGallery } from "../tools/browser/serveTools.js";
import { barriers } from "./barriers";
import { browser, smallPhone } from "./browser";

const gallery = await serveGallery();
afterAll(() => gallery.close());

async function openRoom(room: string) {
  const page = await (await browser.newContext({ ...smallPhone, reducedMotion: "reduce" })).newPage();
  await page.goto(`${gallery.address}#${room}`);
  await page.locator("#root :is(button, h2)").first().waitFor();
  return page;
}

test.each(["screen", "pages", "buttons", "bars", "items", "panels", "events"])(
  "the shared views in the room of %s can be seen, heard and hit by everybody",
  async (room) => {
    const page = await openRoom(room);
    expect(await barriers(page)).toEqual([]);
    await page.context().close();
  },
);

test("so can the teams of the events that the game's winter doesn't show", async () => {
  const page = await openRoom("events");
  for (const tab of await page.getByRole("button", { name: /^Team Tab/ }).all()) await tab.click();
  expect(await barriers(page)).toEqual([]);
  await page.context().close();
});

const dialogs = ["Quantity", "Question", "Woodcutting", "Fishing", "Switcher", "Axes"];
const cards = ["Resource", "Ring", "Chest", "Letter"];

test.each([...dialogs, ...cards])(
  "%s opens, is used and closes by keyboard, and can be seen, heard and hit by everybody",
  async (dialog) => {
    const page = await openRoom(cards.includes(dialog) ? "cards" : "dialogs");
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

test("a card closes on a tap anywhere, and shows again what lay under it", async () => {
  const page = await openRoom("cards");
  await page.getByRole("button", { name: "Chest", exact: true }).click();
  const chest = page.getByRole("dialog", { name: "Royal Chest" });
  await chest.getByRole("button", { name: "Royal Tiara 16% chance" }).click();
  const tiara = page.getByRole("dialog", { name: "Royal Tiara" });
  await tiara.getByRole("heading", { name: "Royal Tiara" }).click();
  await tiara.waitFor({ state: "detached" });
  await chest.getByRole("heading", { name: "Royal Chest" }).click();
  await chest.waitFor({ state: "detached" });
  await page.context().close();
});

test("a number is typed and confirmed although the keyboard moves the dialog", async () => {
  const page = await openRoom("dialogs");
  await page.getByRole("button", { name: "Quantity" }).tap();
  await page.getByRole("textbox", { name: "custom" }).tap();
  await page.keyboard.type("12");
  await page.getByRole("button", { name: "confirm entered value" }).tap();
  await page.getByRole("dialog").waitFor({ state: "detached" });
  await page.context().close();
});

import { expect, test } from "vitest";
import { barriers } from "./barriers";
import { address, browser, smallPhone } from "./browser";

const helps = [
  "Combat Levels",
  "Teachings",
  "Passive Progress",
  "Inventory",
  "Stats Screen",
  "Box Help",
  "Combat Tokens",
];

test("whoever skips the story finds every help in the settings, and the way back", async () => {
  const context = await browser.newContext({
    ...smallPhone,
    reducedMotion: "reduce",
  });
  const page = await context.newPage();
  const tap = (name: string) => page.getByRole("button", { name, exact: true }).tap();
  await page.goto(address);
  for (const name of ["Agree", "Start Game", "Skip tutorial", "Confirm"]) await tap(name);

  for (const name of ["Show More Options", "Settings Menu", "Help Popups"]) await tap(name);
  const list = page.getByRole("dialog", { name: "Help Screens" });
  await list.waitFor();
  const found = [await barriers(page)];
  for (const name of helps) {
    await list.getByRole("button", { name, exact: true }).tap();
    found.push(await barriers(page));
    await tap("OK");
  }
  expect(found.flat()).toEqual([]);
  await tap("show previous tip");
  await list.getByRole("heading", { name: "Tip #11" }).waitFor();
  await page.keyboard.press("Escape");
  await page.getByRole("dialog", { name: "Settings Menu" }).waitFor();
  await context.close();
});

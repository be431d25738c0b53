import { expect, test } from "vitest";
import { phones } from "../tools/browser/phone.js";
import { barriers } from "./barriers";
import { address, phoneInWinter, smallPhone } from "./browser";
import { tap as press } from "./player";
import { playPrepared } from "./preparedPlay";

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
  const context = await phoneInWinter({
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

test("what a card lets glow under it takes the first tap; beside the card, a tap only closes it", async () => {
  const page = await playPrepared({
    viewport: phones.small,
    prepare: (game) => {
      game.setCompletedQuestIds([game.questCook10Bluegill, game.questCreateACopperDagger]);
      for (const item of [game.copperDagger, game.cookedBluegill]) game.addOneItemToInventory(item);
      game.setHasSeenCombatHelp(false);
    },
  });
  const card = page.getByRole("dialog");
  const touch = async (name: string, besidePixels = 0) => {
    const place = await page.getByRole("button", { name, exact: true }).boundingBox();
    const { x = 0, y = 0, width = 0, height = 0 } = place ?? {};
    await page.touchscreen.tap(x + (besidePixels ? width + besidePixels : width / 2), y + height / 2);
  };
  await press(page, "Skills Menu");
  await press(page, "Journal");
  await press(page, "Battle Basics - available");
  await card.getByText("Equip a weapon").click();
  expect(await card.count()).toBe(1);
  await touch("Cancel", 10);
  await card.waitFor({ state: "detached" });
  await page.getByRole("main", { name: "Journal" }).waitFor();

  await press(page, "Battle Basics - available");
  await touch("Equipment");
  await card.waitFor({ state: "detached" });
  await page.getByRole("main", { name: "Equipment" }).waitFor();

  await press(page, "Combat");
  await card.getByText("to access the help screen").waitFor();
  await touch("Show Help");
  await card.getByRole("heading", { name: "Combat" }).waitFor();
  await page.context().close();
});

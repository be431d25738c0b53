import type { Page } from "playwright-core";
import { expect, test } from "vitest";
import { coho, cookedCoho, copperDagger, ironHelm, klyniteBar, redFirLogs } from "../src/content/items/ids";
import { phones } from "../tools/browser/phone.js";
import { knowEcho, toEcho } from "../tools/scenes/echo.js";
import { barriers } from "./barriers";
import { goToSkill, keptValues, reload, tap } from "./player";
import { playPrepared } from "./preparedPlay";

const button = (page: Page, name: string | RegExp) => page.getByRole("button", { name, exact: true });

/** Lets the game's time pass until something can be read in what it keeps. */
async function playUntil(
  page: Page,
  stepMillis: number,
  isReached: (kept: Record<string, unknown>) => boolean,
) {
  for (let step = 0; step < 150; step += 1) {
    if (isReached(await keptValues(page))) return;
    await page.clock.runFor(stepMillis);
  }
  throw new Error("It didn't happen in so much time.");
}

const itemsIn = (bag: unknown) => ((bag ?? []) as string[]).map((stack) => Number.parseInt(stack, 10));

/** What a run has to give back. */
async function belongings(page: Page) {
  const { BagContents0, EquipmentSpot0, EquipmentSpot1, EquippedFood, CurrentPlayerHealth } =
    await keptValues(page);
  return { BagContents0, EquipmentSpot0, EquipmentSpot1, EquippedFood, CurrentPlayerHealth };
}

test("a whole run by taps alone, with a reload after each step", async () => {
  const page = await playPrepared({
    viewport: phones.small,
    prepare: (game) => {
      knowEcho(game);
      game.setHasSeenExpeditionsEchoHelp(false);
      game.setBestExpeditionsEchoEnemyIndex(0);
      game.reachLevel(90, game.attackSkill, game.strengthSkill, game.defenceSkill, game.healthSkill);
      game.reachLevel(60, game.cookingSkill);
      game.setNumExpeditionsEchoEthereals(200);
      for (const item of [copperDagger, ironHelm]) {
        game.addItemStackToInventory([item, 1]);
        game.toggleEquipItem(item);
      }
      game.addItemStackToInventory([cookedCoho, 7]);
      game.setEquippedFood(cookedCoho);
      game.setCurrentPlayerHealth(game.maxPlayerHealth());
    },
  });
  const before = await belongings(page);
  for (const name of toEcho) await tap(page, name);
  await page.getByText(/Starting with nothing/).click();
  await reload(page);

  for (const name of toEcho) await tap(page, name);
  await expect.poll(() => page.getByRole("dialog").count()).toBe(1);
  await tap(page, /^Buy Perk Point/);
  await tap(page, /^Perks Tab/);
  await button(page, /^Basic Bundle/).click();
  await tap(page, /^Learn Teaching/);
  await expect.poll(async () => (await keptValues(page)).NumExpeditionsEchoEthereals).toBe(0);
  await reload(page);

  await tap(page, "Combat");
  await tap(page, "Choose combat spot");
  await tap(page, "Show gated combat spots");
  await tap(page, "Expeditions Echo");
  await tap(page, "Start expedition's echo");
  await page.getByRole("heading", { name: "Expedition's Echo" }).waitFor();
  expect(await page.getByRole("dialog").count()).toBe(0);
  await reload(page);
  await tap(page, "Inventory");
  for (const name of [/^Coho/, /^Ginger/, /^Red Fir Logs/, /^Klynite Bar/])
    await button(page, name).waitFor();
  expect(itemsIn((await keptValues(page))["BagContents-1"])).toEqual(
    expect.arrayContaining([coho, redFirLogs, klyniteBar]),
  );

  await goToSkill(page, "Cooking");
  await tap(page, "Choose cooking recipe");
  await tap(page, /^Cooked Coho/);
  await tap(page, /^Selected fire log/);
  await button(page, /^Selected fire log: Red Fir Logs/).waitFor();
  await tap(page, "Start cooking");
  await playUntil(page, 5000, (kept) => itemsIn(kept["BagContents-1"]).includes(cookedCoho));
  await reload(page);
  await button(page, /^\d\d:\d\d remaining/).waitFor();
  await page.clock.fastForward(240_000);
  // The phone has slept, so the game tells what it has brought.
  await tap(page, /OK/);
  await button(page, /^\d\d:\d\d remaining/).waitFor({ state: "detached" });
  await button(page, "Wave 1, Enemy 1. Tap to end expedition.").waitFor();

  await tap(page, "Combat");
  await tap(page, "Start combat");
  await playUntil(page, 1000, ({ ExpeditionsEchoEnemyIndex }) => ExpeditionsEchoEnemyIndex === 5);
  await tap(page, "Stop combat");
  await reload(page);
  await button(page, "Wave 2, Enemy 2. Tap to end expedition.").waitFor();
  expect(await barriers(page)).toEqual([]);
  await tap(page, "Wave 2, Enemy 2. Tap to end expedition.");
  await tap(page, "Confirm");
  const summary = page.getByRole("dialog", { name: "Expedition's Echo" });
  await summary.waitFor();
  await reload(page);
  await expect.poll(() => summary.locator("b").allInnerTexts()).toEqual(["5", "6", "6"]);
  expect(await barriers(page)).toEqual([]);
  await button(page, /OK/).dblclick();
  await page.getByRole("dialog", { name: /Explorer's Anthem|track/i }).waitFor();
  await expect.poll(() => belongings(page)).toEqual(before);
  await reload(page);
  expect(await belongings(page)).toEqual(before);
  await page.context().close();
});

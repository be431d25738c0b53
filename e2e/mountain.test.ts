import type { Page } from "playwright-core";
import { expect, test } from "vitest";
import { frozenChest, rareShell } from "../src/content/items/ids";
import type { ItemId } from "../src/content/items/types";
import { climbTo, dressWarmly, knowTheTown, meetBlizzard } from "../tools/scenes/events.js";
import { barriersForBoth, playForBoth } from "./bothPhones";
import { closeAll, keptValues, readyForKeys, reload, tap } from "./player";
import { playPrepared } from "./preparedPlay";

const button = (page: Page, name: string | RegExp) => page.getByRole("button", { name, exact: true });

async function goToCalendar(page: Page) {
  await tap(page, "Skills Menu");
  await tap(page, /^Seasonal Events Menu/);
}

async function goToMountain(page: Page) {
  await goToCalendar(page);
  await tap(page, /^Winter/);
}

/** How many of an item the bags hold. */
async function held(page: Page, item: ItemId) {
  const stacks = ((await keptValues(page)).BagContents0 ?? []) as readonly string[];
  return stacks.map((stack) => stack.split("``").map(Number)).find(([id]) => id === item)?.[1] ?? 0;
}

/** From the row of the triangles that lie ahead, the highest one. */
async function moveOn(page: Page, row: number) {
  await button(page, new RegExp(`^${row}-\\d`))
    .last()
    .click();
}

test("keys go on from what has come in place of the button, and it tells the event", async () => {
  const page = await playPrepared({
    prepare: (game) => {
      climbTo(game, game.goodWeatherEvent);
      game.addItemStackToInventory([game.hemlockLogs, 240]);
    },
  });
  const press = async (name: string | RegExp) => {
    await button(page, name).last().focus();
    await page.keyboard.press("Enter");
  };
  const focused = () => page.evaluate(() => document.activeElement?.ariaLabel);
  await goToMountain(page);
  await readyForKeys(page, "Mountain Expedition");
  await press(/^Choose: /);
  await expect.poll(focused).toBe("Good Weather");
  await press("Show the result");
  await press(/OK/);
  await expect.poll(focused).toMatch(/^Current Triangle: 3-2. Event: Good Weather. Result: (passed|failed)$/);

  await tap(page, "Inventory");
  await readyForKeys(page, "Inventory");
  await press("Hemlock Logs x 240");
  await expect.poll(focused).toBe("Hemlock Logs");
  await press("Delete item");
  await expect.poll(focused).toBe("Delete: Hemlock Logs");
  await page.context().close();
});

test("a climb by taps alone, from the calendar to a Snow Coin and what it buys", async () => {
  const page = await playPrepared({
    prepare: (game) => {
      knowTheTown(game);
      dressWarmly(game);
      game.setNumSnowCoins(2);
      game.setHasSeenMountainExpeditionHelp(false);
      game.setHasSeenAHelpScreen(false);
    },
  });
  // From the next opening of the page on every coin shows heads.
  await page.addInitScript(() => {
    Math.random = () => 0.1;
  });
  await goToMountain(page);
  await tap(page, /^Team Tab/);
  await tap(page, /^Margaret/);
  await tap(page, /^Oliver/);
  await button(page, "Start event for 40 Rare Shell").dblclick();
  const help = page.getByRole("dialog", { name: "Lead an expedition!" });
  await help.getByRole("heading").click();
  await help.waitFor({ state: "detached" });
  await expect.poll(() => held(page, rareShell)).toBe(108);

  await tap(page, "Gain 10 Health");
  await button(page, /^1-2/).first().click();
  await button(page, /^Choose: /)
    .first()
    .click();
  await button(page, "Show the result").waitFor();
  await expect.poll(async () => (await keptValues(page)).CurrentTriangle).toBeDefined();
  const { MountainExpeditionHealth, MountainExpeditionEnergy } = await keptValues(page);
  await reload(page);
  await goToMountain(page);
  await tap(page, /OK/);
  const after = await keptValues(page);
  expect([after.MountainExpeditionHealth, after.MountainExpeditionEnergy]).toEqual([
    MountainExpeditionHealth,
    MountainExpeditionEnergy,
  ]);

  for (const row of [2, 3, 4, 5, 6, 7]) {
    await moveOn(page, row);
    await button(page, /^Choose: /)
      .last()
      .click();
    await tap(page, "Show the result");
    await tap(page, /OK/);
  }
  await expect.poll(async () => (await keptValues(page)).numSnowCoins).toBe(3);
  await button(page, "Reveal 3 Spaces").waitFor();

  await tap(page, "Cancel Expedition?");
  await tap(page, "Confirm");
  const chests = await held(page, frozenChest);
  await tap(page, /^Buy Frozen Chest for 3/);
  await expect.poll(() => held(page, frozenChest)).toBe(chests + 1);
  expect((await keptValues(page)).numSnowCoins).toBe(0);
  await tap(page, /^Start event/);
  await button(page, "Gain 10 Health").waitFor();
  expect(await page.getByRole("dialog").count()).toBe(0);
  await page.context().close();
});

test("a climb that the cold ends says so, to eyes and ears, before the way to the next one", async () => {
  const page = await playPrepared({
    prepare: (game) => {
      climbTo(game, game.goodWeatherEvent);
      game.saveTriangle("3-2", { ...game.triangleOf("3-2"), isResolved: true });
      game.setMountainHealth(1);
    },
  });
  await goToMountain(page);
  // The phone's clock was ahead, and is set right; the game notices it with its next tick.
  await page.clock.setSystemTime((await page.evaluate(() => Date.now())) - 60_000);
  await page.clock.runFor(1000);
  await moveOn(page, 4);
  const told = page.getByText("You were defeated!", { exact: true });
  await expect.poll(() => told.count()).toBe(2);
  expect(await page.locator("[aria-live]").innerText()).toBe("minus 5 Health\nYou were defeated!");
  await button(page, /^Start event/).waitFor();
  await page.context().close();
});

test("everybody can see, hear and hit what calendar, menu and mountain show", async () => {
  const first = await playForBoth({ prepare: (game) => knowTheTown(game) });
  await goToCalendar(first);
  expect(await barriersForBoth(first)).toEqual([]);
  await tap(first, /^Winter/);
  expect(await barriersForBoth(first)).toEqual([]);
  await tap(first, /^Team Tab/);
  expect(await barriersForBoth(first)).toEqual([]);
  await tap(first, /^Start event/);
  await button(first, "Gain 10 Health").waitFor();
  expect(await barriersForBoth(first)).toEqual([]);
  await first.context().close();

  const second = await playForBoth({ prepare: (game) => climbTo(game, game.yetiEvent) });
  await goToMountain(second);
  expect(await barriersForBoth(second)).toEqual([]);
  await tap(second, "Event Guide");
  expect(await barriersForBoth(second)).toEqual([]);
  await closeAll(second);
  await second.context().close();

  const third = await playForBoth({ prepare: meetBlizzard });
  await goToMountain(third);
  await tap(third, /^Choose: Hunker Down/);
  await button(third, "Show the result").waitFor();
  expect(await barriersForBoth(third)).toEqual([]);
  if (await button(third, "Show the result").isVisible()) await tap(third, "Show the result");
  await button(third, /OK/).waitFor();
  expect(await barriersForBoth(third)).toEqual([]);
  await third.context().close();
});

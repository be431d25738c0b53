import type { Page } from "playwright-core";
import { expect, test } from "vitest";
import { ancientCoin, hemlockLogs, oil, rareShell } from "../src/content/items/ids";
import type { ItemId } from "../src/content/items/types";
import type { Game } from "../tools/browser/preparedGame.js";
import { knowAllPartners, lendDugouts, meetPartner, ownNothing } from "../tools/scenes/trading.js";
import { barriersForBoth, playForBoth } from "./bothPhones";
import { closeAll, keptValues, reload, tap } from "./player";
import { playPrepared } from "./preparedPlay";

const button = (page: Page, name: string | RegExp) => page.getByRole("button", { name, exact: true });
const modeSwitch = "Switch between buying and selling";

async function goToTrading(page: Page) {
  await tap(page, "Skills Menu");
  await tap(page, "Trading");
  await page.locator("main").getByText("Current trading partner").waitFor();
}

/** How many of an item the bags hold. */
async function held(page: Page, item: ItemId) {
  const stacks = ((await keptValues(page)).BagContents0 ?? []) as readonly string[];
  return stacks.map((stack) => stack.split("``").map(Number)).find(([id]) => id === item)?.[1] ?? 0;
}

test("goods, dugouts and partners by taps alone, from the first help to the address book", async () => {
  const page = await playPrepared({
    prepare: (game) => {
      meetPartner(game, "Qwintif");
      game.setHasSeenTradeScreenHelp(false);
    },
  });
  await goToTrading(page);
  const help = page.getByRole("dialog", { name: "Trading" });
  await help.getByText("Buy and sell resources").waitFor();
  await closeAll(page);

  const shells = await held(page, rareShell);
  await tap(page, /^Oil: trader has 200 /);
  // A finger that rests there adds more and more.
  await button(page, "increment trade amounts").click({ delay: 1200 });
  await button(page, "Confirm trade").dblclick();
  await expect.poll(() => held(page, oil)).toBeGreaterThan(3);
  const bought = await held(page, oil);
  await button(page, new RegExp(`^Oil: trader has ${200 - bought} `)).waitFor();
  const afterPurchase = await held(page, rareShell);
  expect(afterPurchase).toBeLessThan(shells);

  await tap(page, modeSwitch);
  await tap(page, "Set default buy amount. Current setting. sell one");
  const logs = await held(page, hemlockLogs);
  await tap(page, /^Hemlock Logs: /);
  await tap(page, "Confirm trade");
  await expect.poll(() => held(page, hemlockLogs)).toBe(0);
  expect(await held(page, rareShell)).toBeGreaterThan(afterPurchase);
  await tap(page, modeSwitch);
  await tap(page, "Set default buy amount. Current setting. buy all");
  await tap(page, /^Hemlock Logs: trader has/);
  await tap(page, "Confirm trade");
  await expect.poll(() => held(page, hemlockLogs)).toBeGreaterThan(0);
  expect(await held(page, hemlockLogs)).toBeLessThan(logs);

  await tap(page, "Dugout screen");
  await tap(page, /^Dugout Spot 1/);
  await tap(page, "Equip Cedar Dugout");
  await page.getByText("100% chance to appear").first().waitFor();
  await closeAll(page);
  // The first tap puts a dugout into its place, the next one sends it out.
  await tap(page, "Use a dugout");
  await tap(page, "Equip Red Fir Dugout");
  await page.getByRole("dialog").waitFor({ state: "detached" });
  await removeCedarDugouts(page);
  await tap(page, "Use a dugout");
  const choices = page.getByRole("dialog", { name: "Choose a new partner:" });
  const names = () => choices.getByRole("listitem").getByRole("button").allTextContents();
  await choices.waitFor();
  const offered = await names();
  await closeAll(page);
  await reload(page);
  await goToTrading(page);
  expect(await names()).toEqual(offered);
  const partner = choices.getByRole("listitem").getByRole("button").first();
  const name = (await partner.getAttribute("aria-label"))?.split(". ")[0] ?? "";
  await partner.click();
  await page.locator("main").getByText(`Current trading partner. ${name}.`).waitFor();
  await tap(page, "Open address book");
  await page.getByRole("dialog").getByText(`${name}. Equipped dugouts.`).waitFor();
  await closeAll(page);

  const kept = async () => {
    const { CurrentTradePartnerId, PartnerTrades, BagContents0, EquipmentSpot49, EquipmentSpot26 } =
      await keptValues(page);
    return { CurrentTradePartnerId, PartnerTrades, BagContents0, EquipmentSpot49, EquipmentSpot26 };
  };
  const before = await kept();
  await reload(page);
  await goToTrading(page);
  await page.locator("main").getByText(`Current trading partner. ${name}.`).waitFor();
  expect(await kept()).toEqual(before);
  await page.context().close();
});

/** A better dugout in the bags would be put into its place first. */
async function removeCedarDugouts(page: Page) {
  await tap(page, modeSwitch);
  await tap(page, "Set default buy amount. Current setting. sell one");
  await tap(page, /^Cedar Dugout: /);
  await tap(page, "Confirm trade");
  await tap(page, modeSwitch);
}

test("everybody can see, hear and hit what trading shows", async () => {
  const play = async (prepare: (game: Game) => void) => {
    const page = await playForBoth({ prepare });
    await goToTrading(page);
    return page;
  };
  const first = await play(knowAllPartners);
  expect(await barriersForBoth(first)).toEqual([]);
  await tap(first, "Open address book");
  expect(await barriersForBoth(first)).toEqual([]);
  await closeAll(first);
  await tap(first, "Dugout screen");
  expect(await barriersForBoth(first)).toEqual([]);
  await closeAll(first);
  await tap(first, modeSwitch);
  expect(await barriersForBoth(first)).toEqual([]);
  // Nothing else has more to say about itself.
  await tap(first, /^Cedar Dugout: /);
  expect(await barriersForBoth(first)).toEqual([]);
  await closeAll(first);
  await tap(first, "Use a dugout");
  await tap(first, "Show items");
  expect(await barriersForBoth(first)).toEqual([]);
  await first.context().close();

  const second = await play((game) => lendDugouts(game, "Shadow Broker", 99));
  expect(await barriersForBoth(second)).toEqual([]);
  await tap(second, /^Royal Chest: /);
  expect(await barriersForBoth(second)).toEqual([]);
  expect(await held(second, ancientCoin)).toBe(12);
  await second.context().close();

  const third = await play(ownNothing);
  expect(await barriersForBoth(third)).toEqual([]);
  await tap(third, modeSwitch);
  expect(await barriersForBoth(third)).toEqual([]);
  await third.context().close();
});

import type { Page } from "playwright-core";
import { expect, test } from "vitest";
import { allRiverItems } from "../src/content/events/creek/raceItems";
import { paddle, riverHat } from "../src/content/items/ids";
import { phones } from "../tools/browser/phone.js";
import type { Game } from "../tools/browser/preparedGame.js";
import { meetOnRiver, raceDay, raceTo, raceToLastRow, toRace } from "../tools/scenes/creek.js";
import { knowTheTown } from "../tools/scenes/events.js";
import { barriers } from "./barriers";
import { keptValues, reload, tap } from "./player";
import { playPrepared } from "./preparedPlay";

const button = (page: Page, name: string | RegExp) => page.getByRole("button", { name, exact: true });

async function goToRace(page: Page) {
  for (const name of toRace) await tap(page, name);
}

/** Runs in the page: what fades in begins again, and doesn't go on by itself. */
function stopBeforeArrival(element: HTMLElement | SVGElement) {
  element.style.animationName = "none";
  element.getAnimations();
  element.style.animationName = "";
  for (const animation of element.getAnimations()) animation.pause();
}

async function expectKept(page: Page, key: string, value: unknown) {
  await expect.poll(async () => (await keptValues(page))[key]).toEqual(value);
}

test("from the calendar to the first move by taps alone", async () => {
  const page = await playPrepared({
    at: raceDay,
    viewport: phones.small,
    prepare: (game) => {
      knowTheTown(game, 80);
      game.setHasSeenCreekToCoastHelp(false);
    },
  });
  await goToRace(page);
  await tap(page, /^Team Tab/);
  await tap(page, /^Catarina/);
  await button(page, /^Start event/).dblclick();
  const help = page.getByRole("dialog", { name: "Race from Creek to Coast!" });
  await help.getByRole("heading").click();
  await help.waitFor({ state: "detached" });
  await page.getByRole("switch", { name: "Explain effects in words" }).click();
  expect(await barriers(page)).toEqual([]);
  await button(page, /^1-5,/).click();
  await page.locator("p[aria-hidden]", { hasText: "choose an item" }).waitFor();
  // Whoever taps twice has taken one item, and has not moved.
  const names = allRiverItems.map(({ name }) => name).join("|");
  await button(page, new RegExp(`^(${names}): `))
    .first()
    .dblclick();
  await button(page, /^1-5,/).nth(1).waitFor();
  await expectKept(page, "creekToCoastRow", 0);
  await button(page, /^1-5,/).last().dblclick();
  await button(page, /^2-5,/).last().waitFor();
  await expectKept(page, "creekToCoastRow", 1);
  expect((await keptValues(page)).RiverRaceTraderItemIds).toHaveLength(1);
  await page.context().close();
});

/** A tall tree with wildlife behind it, and the makings of a balloon. */
function meetTreeAndWildlife(game: Game) {
  meetOnRiver(game, game.tallTreeEvent);
  game.setRiverRaceTraderItemIds([game.raceBasket, game.raceQuilt, game.raceTorch]);
  const wild = { event: game.wildlifeEvent, terrain: game.terrainDirt };
  game.saveRiverSpaces(
    game.riverSpaces().map((space: { row: number }) => (space.row === 13 ? { ...space, ...wild } : space)),
  );
}

test("a toss is found again after a reload; then come a blessing and an upgrade", async () => {
  const page = await playPrepared({ at: raceDay, viewport: phones.large, prepare: meetTreeAndWildlife });
  await goToRace(page);
  await tap(page, /^Choose: Repair/);
  await button(page, "Show the result").waitFor();
  await expect.poll(async () => (await keptValues(page)).RiverRacePlayedChoice).toBeDefined();
  const { RiverRacePlayedChoice: played, creekToCoastDuration: hours } = await keptValues(page);
  await reload(page);
  await goToRace(page);
  await button(page, /OK/).waitFor();
  expect(await keptValues(page)).toMatchObject({
    RiverRacePlayedChoice: played,
    creekToCoastDuration: hours,
  });
  expect(await barriers(page)).toEqual([]);
  await tap(page, /OK/);
  await button(page, /^14-5,/)
    .last()
    .click();
  await button(page, "-1 to Tree terrain").waitFor();
  expect(await barriers(page)).toEqual([]);
  await tap(page, "-1 to Tree terrain");
  await expectKept(page, "numBearBlessings", 1);
  await tap(page, "Upgrades");
  await tap(page, "Make: Balloon");
  await expectKept(page, "RiverRaceTraderItemIds", ["0", "1", "2", "9"]);
  await page.keyboard.press("Escape");
  await page.getByRole("img", { name: "Hot Air Balloon" }).waitFor();
  await page.context().close();
});

test("what other work brings stays beside the board's title", async () => {
  const page = await playPrepared({
    at: raceDay,
    prepare: (game) => {
      raceTo(game, 3);
      game.toggleSkillAction(game.woodcuttingPage.spots[0]);
    },
  });
  await goToRace(page);
  const title = await page.getByRole("heading", { name: "Creek to Coast" }).boundingBox();
  const gain = page.locator("p[aria-hidden][style*=translate]", { hasText: "+1" }).locator("span").first();
  const { x = Number.NaN, width = 0 } = (await gain.boundingBox()) ?? {};
  expect(x + width).toBeLessThan(title?.x ?? 0);
  await page.context().close();
});

test("a fast finish wins Paddle and colour, pays once, and a further race begins anew", async () => {
  const page = await playPrepared({
    at: raceDay,
    viewport: phones.small,
    prepare: (game) => {
      raceToLastRow(game, 30);
      game.addItemStackToInventory([riverHat, 1]);
    },
  });
  await goToRace(page);
  await button(page, /^30-6,/)
    .last()
    .click();
  // The last move is seen first. A tap in that time only brings the results.
  await page.getByRole("group", { name: "Rewards" }).evaluate(stopBeforeArrival);
  await button(page, /OK/).click();
  await button(page, "Claim Reward").first().waitFor();
  expect(await barriers(page)).toEqual([]);
  await button(page, "Claim Reward").first().click();
  await expect
    .poll(async () => JSON.stringify((await keptValues(page)).BagContents0))
    .toContain(`"${paddle}\`\`1"`);
  await button(page, "Claim Reward").click();
  await expectKept(page, "hasUnlockedRiverOutfitOrange", true);
  await button(page, /OK/).dblclick();
  await button(page, /^Start event/).waitFor();
  await expectKept(page, "numSummerCoins", 15);

  await tap(page, /^Start event/);
  await page.getByRole("img", { name: "Time: 0 hours" }).waitFor();
  await page.getByRole("img", { name: "Current row: 1", exact: true }).waitFor();

  await tap(page, "Inventory");
  await tap(page, /^River Hat/);
  await tap(page, /^Wear orange/);
  await page.locator("img[src*=river_hat_orange]").first().waitFor();
  await page.context().close();
});

import type { Page } from "playwright-core";
import { expect, test } from "vitest";
import { bearBoardSpaces } from "../src/content/events/bear/board";
import { luckyHat } from "../src/content/items/ids";
import { movePiece, newBearGame } from "../src/rules/events/bear/bearGame";
import { knowEmily } from "../tools/scenes/bear.js";
import { april, gatherWith, threeHelpers } from "../tools/scenes/bloom.js";
import { knowTheTown } from "../tools/scenes/events.js";
import { barriers } from "./barriers";
import { barriersForBoth, playForBoth } from "./bothPhones";
import { positionKey, solveBearGame } from "./perfectHunters";
import { keptValues, reload, tap } from "./player";
import { playPrepared } from "./preparedPlay";

const button = (page: Page, name: string | RegExp) => page.getByRole("button", { name, exact: true });

async function goToFestival(page: Page) {
  for (const name of ["Skills Menu", /^Seasonal Events Menu/, /^Spring/]) await tap(page, name);
}

async function goToBear(page: Page) {
  for (const name of ["Show More Options", "Bear Game"]) await tap(page, name);
}

/** The last pick is seen first. A tap in that time only brings the results. */
function resultsSeen(page: Page) {
  return page
    .getByRole("group", { name: "Rewards" })
    .evaluate((results) => Promise.all(results.getAnimations().map(({ finished }) => finished)));
}

test("a festival by taps alone, and another one that wins the hat", async () => {
  const page = await playPrepared({
    at: april,
    prepare: (game) => {
      knowTheTown(game, 80);
      game.setHasSeenBloomFestivalHelp(false);
    },
  });
  await goToFestival(page);
  await tap(page, /^Team Tab/);
  await tap(page, /^Catarina/);
  await tap(page, /^Start event/);
  await page.getByRole("dialog", { name: "Gather Flowers!" }).getByRole("heading").click();
  await tap(page, "Start from any space");
  await tap(page, /^Instantly clear a flower/);
  // Some spaces are empty, and chance says which.
  await button(page, /^(?!3-3)[\s\S]*(Blooming|Days to Bloom)/)
    .first()
    .click();
  await expect.poll(async () => (await keptValues(page)).numBloomFestivalInstantDeathsRemaining).toBe(6);
  await reload(page);
  await goToFestival(page);
  await tap(page, /^3-3/);
  await expect.poll(async () => (await keptValues(page)).currentBloomBoxId).toBe(10);
  for (let turns = 9; turns > 0; turns -= 1) {
    await button(page, new RegExp(`^Number of turns left: ${turns}`)).waitFor();
    await button(page, /Valid move/)
      .first()
      .click();
    // Nobody walks to and fro more quickly.
    await page.waitForTimeout(400);
  }
  await resultsSeen(page);
  const { numBloomFestivalStars: stars } = await keptValues(page);
  await button(page, /OK/).dblclick();
  await button(page, /^Start event/).waitFor();
  const coins = 3 + Math.floor(Number(stars) / 10);
  await expect.poll(async () => (await keptValues(page)).numSpringCoins).toBe(coins);
  await page.context().close();

  const second = await playPrepared({
    at: april,
    prepare: (game) => {
      gatherWith(game, threeHelpers, game.chooseThreeStarsPerk);
      game.setNumBloomFestivalStars(100);
      game.setNumTurnsRemainingBloomFestival(0);
    },
  });
  await goToFestival(second);
  await resultsSeen(second);
  expect(await barriers(second)).toEqual([]);
  await tap(second, "Claim Reward");
  await expect
    .poll(async () => JSON.stringify((await keptValues(second)).BagContents0))
    .toContain(`"${luckyHat}\`\`1"`);
  await second.context().close();
});

/** Where bear and hunters stand, as a screen reader tells it. */
async function positionOn(page: Page) {
  const texts = await page
    .getByRole("region", { name: "Bear Game" })
    .locator("[aria-label^=Space]")
    .evaluateAll((spaces) => spaces.map((space) => space.getAttribute("aria-label") ?? ""));
  const placesOf = (piece: string) =>
    texts.flatMap((text, space) => (text.includes(`Occupant: ${piece}`) ? [space] : []));
  return { ...newBearGame("random"), bear: placesOf("Bear")[0] ?? -1, hunters: placesOf("Hunter") };
}

const spacesOn = (page: Page) =>
  page.getByRole("region", { name: "Bear Game" }).locator("[aria-label^=Space]");

async function tapMove(page: Page, from: number, to: number) {
  await spacesOn(page).nth(from).click();
  await spacesOn(page).nth(to).click();
}

/** Without a finger: from button to button, until the space is reached. */
async function pressSpace(page: Page, space: number) {
  const name = `Space ${bearBoardSpaces[space]?.centreLabel}`;
  for (let tabs = 0; tabs < 60; tabs += 1) {
    const label = await page.evaluate(() => document.activeElement?.getAttribute("aria-label") ?? "");
    if (label.startsWith(`${name}\n`) || label.startsWith(`${name} `)) return page.keyboard.press("Enter");
    await page.keyboard.press("Tab");
  }
  throw new Error(`The keyboard doesn't reach ${name}.`);
}

/** Leads the hunters without a fault until the bear can't move any more. */
async function catchBear(page: Page, move: (page: Page, from: number, to: number) => Promise<void>) {
  const { best } = solveBearGame();
  for (;;) {
    const game = await positionOn(page);
    const next = best.get(positionKey(game));
    const [from = -1] = game.hunters.filter((hunter) => !next?.hunters.includes(hunter));
    const [to = -1] = next?.hunters.filter((hunter) => !game.hunters.includes(hunter)) ?? [];
    await move(page, from, to);
    if (movePiece(game, from, to).bear === (await positionOn(page)).bear) break;
  }
  await page.clock.runFor(2000);
  await page.getByRole("dialog", { name: "Hunter Victory" }).waitFor();
}

test("Emily's bear is caught by taps; two players need the way back to one", async () => {
  const page = await playPrepared({ prepare: (game) => knowEmily(game, 0) });
  await goToBear(page);
  await catchBear(page, tapMove);
  await page.getByRole("dialog", { name: "Hunter Victory" }).getByRole("heading").click();
  await page.getByRole("dialog", { name: /track/i }).waitFor();
  await expect.poll(async () => (await keptValues(page)).NumBearGamesWon).toBe(1);
  await tap(page, /OK/);
  await button(page, /Emily: That one doesn't count/).waitFor();
  await reload(page);
  await goToBear(page);
  await tap(page, "Change number of players");
  await tap(page, "Confirm");
  await button(page, "Skills Menu").waitFor({ state: "detached" });
  expect(await barriers(page)).toEqual([]);
  await tapMove(page, 18, 17);
  await tapMove(page, 0, 3);
  expect((await positionOn(page)).bear).toBe(3);
  await tap(page, "Change number of players");
  await tap(page, "Confirm");
  await button(page, "Skills Menu").waitFor();
  await page.context().close();
});

test("who hears the game reads a note first, and catches the bear by keyboard alone", async () => {
  const page = await playPrepared({
    prepare: (game) => {
      knowEmily(game, 4);
      game.setAssistiveMode(true);
    },
  });
  await goToBear(page);
  await page.getByRole("dialog", { name: "Screen Reader Note!" }).waitFor();
  expect(await barriers(page)).toEqual([]);
  await button(page, /OK/).press("Enter");
  await catchBear(page, async (_, from, to) => {
    await pressSpace(page, from);
    await pressSpace(page, to);
  });
  await page.keyboard.press("Escape");
  await page.clock.runFor(6000);
  await button(page, /Emily: Well I get a couple extra tomes each day/).waitFor();
  expect(await barriers(page)).toEqual([]);
  await page.context().close();
});

test("everybody can see, hear and hit what festival and bear game show", async () => {
  const found: string[] = [];
  const look = async (page: Page) => {
    found.push(...(await barriersForBoth(page)));
  };
  const spring = await playForBoth({ at: april, prepare: (game) => gatherWith(game, threeHelpers) });
  await goToFestival(spring);
  await look(spring);
  await tap(spring, "Open flower guide");
  await look(spring);
  await tap(spring, /OK/);
  await tap(spring, "Gain 3 stars");
  await look(spring);
  await spring.context().close();
  const bear = await playForBoth({
    prepare: (game) => {
      knowEmily(game, 5);
      game.setHasSeenBearGameScreen(true);
    },
  });
  await goToBear(bear);
  await look(bear);
  await bear.context().close();
  expect(found).toEqual([]);
});

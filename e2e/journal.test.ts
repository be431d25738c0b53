import type { Page } from "playwright-core";
import { expect, test } from "vitest";
import { cookedCamasBulb, oakLogs } from "../src/content/items/ids";
import { teachingLuckyStrikes } from "../src/content/progression/ids";
import { questAStrongerCore, questCook10Bluegill, questNiceWideDeck } from "../src/content/town/quests/ids";
import type { Game } from "../tools/browser/preparedGame.js";
import { completeFourthRun, finishAllQuests, learnSome } from "../tools/scenes/progress.js";
import { barriersForBoth, playForBoth } from "./bothPhones";
import { closeAll, keptValues, reload, tap } from "./player";
import { playPrepared } from "./preparedPlay";

async function openJournal(page: Page) {
  await tap(page, "Skills Menu");
  await tap(page, "Journal");
}

test("a quest leads to where its wood grows, its marks to a teaching, and another one to Enchanting", async () => {
  const page = await playPrepared({
    prepare: (game) => {
      game.reachLevel(35, game.woodcuttingSkill, game.gatheringSkill, game.alchemySkill);
      game.setCompletedQuestIds([questCook10Bluegill]);
      game.addItemStackToInventory([oakLogs, 49]);
      game.addItemStackToInventory([cookedCamasBulb, 20]);
    },
  });
  await openJournal(page);
  expect(await page.getByRole("button", { name: "Teachings Screen" }).count()).toBe(0);
  await tap(page, "Nice Wide Deck - available");
  await tap(page, "Oak Logs 49/50");
  await tap(page, "go to item location");
  await tap(page, "Start woodcutting");
  await page.clock.runFor(30_000);
  await tap(page, "Stop woodcutting");

  await openJournal(page);
  await tap(page, "Nice Wide Deck - available");
  await page.getByRole("button", { name: /^Oak Logs [5-9]\d\/50$/ }).waitFor();
  await page.getByRole("button", { name: "Complete Journal Entry" }).dblclick();
  await page.getByRole("button", { name: "Nice Wide Deck - completed" }).waitFor();
  await tap(page, "Teachings Screen");
  await tap(page, /^Lucky Strikes/);
  await tap(page, "Learn Teaching");
  await page.getByRole("dialog").getByText("1 of 5", { exact: true }).waitFor();
  await closeAll(page);

  await tap(page, "A Stronger Core - available");
  await tap(page, "Complete Journal Entry");
  await page.getByRole("button", { name: "A Stronger Core - completed" }).waitFor();
  await reload(page);
  await tap(page, "Skills Menu");
  await tap(page, "Enchanting");
  await page.getByRole("heading", { name: "Enchanting", level: 1 }).waitFor();
  const kept = await keptValues(page);
  expect(kept.CompletedQuestIds).toEqual(
    [questCook10Bluegill, questNiceWideDeck, questAStrongerCore].map(String),
  );
  expect(kept[`Teaching${teachingLuckyStrikes}`]).toBe(1);
  await page.context().close();
});

/** What is tapped to come to each page and card. */
const inJournal = ["Skills Menu", "Journal"];
const inSettings = ["Show More Options", "Settings Menu"];
const startingOver = [...inSettings, "Play Again?"];
const weeksOfPlay: readonly (readonly (string | RegExp)[])[] = [
  inJournal,
  [...inJournal, /^One Good Meal/],
  [...inJournal, /^Nice Wide Deck/],
  [...inJournal, "Teachings Screen"],
  [...inJournal, "Teachings Screen", /^Measure Twice/],
  [...inJournal, "Teachings Screen", /^Reset Teachings/],
  [...inJournal, "Skills Progress Screen"],
];
const endOfRun: typeof weeksOfPlay = [
  [...inJournal, /^Azurite Avenger/, /^Azurite Golem/],
  [...inJournal, /^Art Collector/],
  [...inJournal, "Legacy"],
  ["Inventory", "Pets Screen"],
  startingOver,
  [...startingOver, "Confirm"],
  [...startingOver, "Confirm", "Confirm"],
  [...startingOver, "Confirm", "Confirm", /^Sawmill/],
  [...startingOver, "Confirm", "Confirm", "Confirm"],
  [...startingOver, "Confirm", "Confirm", "Confirm", "Confirm"],
  [...inSettings, "Legacy"],
  [...inSettings, "Legacy", /^Chosen Legacies/],
  ["Combat", "open Arborion rewards"],
];

/** Goes back, one panel after the other. */
async function goBackToPage(page: Page) {
  while ((await page.getByRole("dialog").count()) > 0) await page.keyboard.press("Escape");
}

const games = [
  { prepare: learnSome, ways: weeksOfPlay },
  { prepare: finishFourthRun, ways: endOfRun },
];

function finishFourthRun(game: Game) {
  completeFourthRun(game);
  finishAllQuests(game, 99);
}

test("everybody can see, hear and hit what journal, teachings and runs show", async () => {
  const walk = async ({ prepare, ways }: (typeof games)[number]) => {
    const page = await playForBoth({ prepare });
    const found: unknown[] = [];
    for (const way of ways) {
      for (const name of way) await page.getByRole("button", { name, exact: true }).first().click();
      found.push(...(await barriersForBoth(page)).map((barrier) => [String(way.at(-1)), barrier]));
      await goBackToPage(page);
    }
    await page.context().close();
    return found;
  };
  expect((await Promise.all(games.map(walk))).flat()).toEqual([]);
});

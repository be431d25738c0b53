import type { Page } from "playwright-core";
import { expect, test } from "vitest";
import type { ItemId } from "../src/content/items/types";
import type { Game } from "../tools/browser/preparedGame.js";
import { furnishHome, growTown } from "../tools/scenes/town.js";
import { barriersForBoth, playForBoth } from "./bothPhones";
import { address } from "./browser";
import { closeAll, goToSkill, keptValues, lastTapKept, reload, tap } from "./player";
import { playPrepared } from "./preparedPlay";

const hourMillis = 3_600_000;
const button = (page: Page, name: string | RegExp) => page.getByRole("button", { name, exact: true });

/** The player closes the game and opens it anew some hours later. */
async function stayAway(page: Page, hours: number) {
  await lastTapKept(page);
  // A file of the same origin, where the game doesn't run.
  await page.goto(new URL("/icon.svg", address).href);
  await page.clock.fastForward(hours * hourMillis);
  await page.goto(address);
  await button(page, "Skills Menu").waitFor();
}

test("a town hall, a vote, and a mentee's first star, by taps alone", async () => {
  const page = await playPrepared({
    prepare: (game) => {
      game.setCompletedQuestIds([game.questCitizenInvolvement]);
      game.reachLevel(10, game.communitySkill);
      game.addItemStackToInventory([game.hemlockLogs, 50]);
      game.setInfrastructureProgress(game.infrastructureTownHall, game.xpForFractionalLevel(10) - 12);
      game.setMenteeXp(game.menteeCatarina, game.xpForFractionalLevel(10) - 4);
      game.setHasSeenMentoringHelp(false);
    },
  });
  await goToSkill(page, "Community");
  await tap(page, "Start community recipe");
  await page.clock.runFor(25_000);
  await button(page, "Hemlock Town Hall: completed").waitFor();

  await tap(page, "open voting menu");
  await tap(page, /^Roads/);
  await button(page, "OK").dblclick();
  await page.getByText("Roads vote recorded").first().waitFor();
  await tap(page, "open voting menu");
  await page.getByText("already voted today (Roads)").first().waitFor();
  expect(await page.getByRole("dialog").count()).toBe(0);

  await stayAway(page, 24);
  await goToSkill(page, "Community");
  await tap(page, "Choose community recipe");
  await button(page, /^Roads.*Progress towards Iron Road: [1-9]/).waitFor();

  await tap(page, "mentoring");
  await page.getByRole("dialog", { name: "Mentoring" }).getByRole("button", { name: "OK" }).click();
  await tap(page, /^mentor Catarina in Woodcutting/);
  await tap(page, /^Hemlock Logs XP multiplier: \d+%$/);
  await tap(page, "Start community recipe");
  await page.clock.runFor(30_000);
  await page.locator("main").getByText("Star level: 1", { exact: true }).waitFor({ state: "attached" });

  await reload(page);
  await tap(page, "Stop community recipe");
  await button(page, "Start community recipe").waitFor();
  await expect.poll(async () => Number((await keptValues(page)).ActiveSpotId ?? -1)).toBe(-1);
  await page.context().close();
});

test("a house, a bed, a night's chest that waits for room, and what a mentee brings meanwhile", async () => {
  const page = await playPrepared({
    prepare: (game) => {
      game.setCompletedQuestIds([game.questWelcomeHome]);
      const others = game.barItems.concat(game.logItemsSet).slice(0, 11);
      game.putBag(0, game.smallBag, [
        [game.redFirHut, 2],
        [game.redFirBed, 2],
        [game.redFirChair, 1],
        [game.workOrder, 3],
        ...others.map((item: ItemId) => [item, 10]),
      ]);
    },
  });
  await tap(page, "Skills Menu");
  await tap(page, "Homestead");
  await tap(page, "open house screen");
  await page.getByRole("figure").getByText("Hut").waitFor();
  await tap(page, "open house screen");
  await page.getByRole("dialog").waitFor();
  await closeAll(page);
  await tap(page, "change equipped bed");
  await page.getByRole("main").getByText("Red Fir Bed", { exact: true }).waitFor();

  await stayAway(page, 9);
  await tap(page, "Skills Menu");
  await tap(page, /^Homestead/);
  await tap(page, "claim dream chest");
  await page.getByText("inventory is full").first().waitFor();
  await tap(page, "change equipped Crafting chair");
  await button(page, "claim dream chest").dblclick();
  await button(page, "change equipped bed").waitFor();

  await tap(page, "Inventory");
  await button(page, /^Dream Chest I/).waitFor();
  await tap(page, /Work Order/);
  await tap(page, "Open work order menu");
  await tap(page, /^Catarina/);
  // The bags under it have some too.
  await button(page, "Hemlock Logs").last().click();
  await tap(page, "Increment work orders to maximum");
  await button(page, "OK").dblclick();
  await expect.poll(() => page.getByRole("dialog").count()).toBe(0);
  await stayAway(page, 2);
  const report = page.getByRole("dialog");
  await report.getByRole("button", { name: /Hemlock Logs/ }).waitFor();
  await page.context().close();
});

/** Goes back step by step, also within a card. */
async function goBackToPage(page: Page) {
  while ((await page.getByRole("dialog").count()) > 0) await page.keyboard.press("Escape");
}

const town = ["Skills Menu", "Community"];
const chooser = [...town, "Choose community recipe"];
const workOrders = ["Inventory", /Work Order/, "Open work order menu"];

/** The same town at different work, and what is looked at there. */
const looks: readonly {
  readonly prepare: (game: Game) => void;
  readonly ways: readonly (readonly (string | RegExp)[])[];
}[] = [
  {
    prepare: growTown,
    ways: [
      town,
      chooser,
      [...chooser, "mentoring", /^mentor Leon/],
      [...chooser, "events"],
      [...town, "open voting menu", /^Dock/],
      [...town, "open voting menu", "Show Help"],
      [...town, "visit the bank"],
      [...town, "visit the weir"],
      [...chooser, "mentoring", "Open mentoring help"],
      [...chooser, "mentoring", "Open discoveries screen", /^Sarah/],
      workOrders,
      [...workOrders, /^Mateo/],
      [...workOrders, /^Catarina/, "Oak Logs"],
      ["Skills Menu", /^Homestead/],
    ],
  },
  {
    prepare: (game) => {
      growTown(game);
      furnishHome(game);
      game.chooseTownRecipe(game.findRecipeByOutput(game.basaltBoots));
    },
    ways: [town, ["Skills Menu", /^Homestead/]],
  },
  {
    prepare: (game) => {
      growTown(game);
      game.chooseTownRecipe(game.tastingMenuRecipe);
    },
    ways: [town],
  },
  {
    prepare: (game) => {
      growTown(game);
      game.chooseTownRecipe(game.recipeWithoutInputs(game.oakLogs));
    },
    ways: [town],
  },
];

test("everybody can see, hear and hit what town and home show", async () => {
  const walk = async ({ prepare, ways }: (typeof looks)[number]) => {
    const page = await playForBoth({ prepare });
    const found: unknown[] = [];
    for (const way of ways) {
      for (const name of way) {
        // What lies on top comes last, and so do the helpers of an item in assistive mode.
        const wanted = button(page, name);
        await (name instanceof RegExp ? wanted.first() : wanted.last()).click();
      }
      found.push(...(await barriersForBoth(page)).map((barrier) => [String(way.at(-1)), barrier]));
      await goBackToPage(page);
    }
    await page.context().close();
    return found;
  };
  expect((await Promise.all(looks.map(walk))).flat()).toEqual([]);
});

import type { Page } from "playwright-core";
import { expect, test } from "vitest";
import { copperDagger, smallClaw, tinyEye } from "../src/content/items/ids";
import type { Game } from "../tools/browser/preparedGame.js";
import {
  knowAllPlaces,
  knowCouncilor,
  meetArborion,
  meetSpider,
  prepareFirstFight,
} from "../tools/scenes/combat.js";
import { barriersForBoth, playForBoth } from "./bothPhones";
import { closeAll, keptValues, reload, tap } from "./player";
import { playPrepared } from "./preparedPlay";

const button = (page: Page, name: string | RegExp) => page.getByRole("button", { name, exact: true });

/** Lets the game's time pass until something can be read in what it keeps. */
async function playUntil(page: Page, isReached: (kept: Record<string, unknown>) => boolean) {
  for (let seconds = 0; seconds < 900; seconds += 5) {
    if (isReached(await keptValues(page))) return;
    await page.clock.runFor(5000);
  }
  throw new Error("It didn't happen within a quarter of an hour.");
}

/** The player closes the game and comes back to the page. */
async function comeBack(page: Page) {
  await reload(page);
  await tap(page, "Combat");
}

test("a first fight by taps alone, with a reload after each step", async () => {
  const page = await playPrepared({
    prepare: (game) => {
      prepareFirstFight(game);
      game.reachLevel(40, game.attackSkill, game.strengthSkill);
      game.reachLevel(30, game.healthSkill);
      game.setCurrentPlayerHealth(30);
      game.setHasSeenCombatHelp(false);
      game.setHasSeenAHelpScreen(false);
    },
  });
  await tap(page, "Combat");
  await page.getByRole("dialog", { name: /^Click the 'show help' button/ }).click();
  await comeBack(page);
  expect(await page.getByRole("dialog").count()).toBe(0);

  await tap(page, "Start combat");
  const finds = ({ BagContents0 }: Record<string, unknown>) =>
    (BagContents0 as string[]).filter((stack) =>
      [smallClaw, tinyEye].some((item) => item === Number.parseInt(stack, 10)),
    );
  await playUntil(page, (kept) => finds(kept).length > 0);
  await comeBack(page);
  await button(page, "Stop combat").waitFor();
  const found = finds(await keptValues(page));
  await tap(page, "Inventory");
  await button(page, found[0]?.startsWith(`${tinyEye}\``) ? /^Tiny Eye/ : /^Small Claw/).waitFor();
  await tap(page, "Combat");
  await tap(page, /^Show drops for:/);
  await button(page, /Tiny Eye \(/)
    .first()
    .waitFor();
  await closeAll(page);

  await tap(page, "Swap weapon");
  await tap(page, "Copper Dagger");
  await tap(page, /^Change selected combat skill to Strength/);
  const choices = async () => {
    const { EquipmentSpot1, SelectedCombatType } = await keptValues(page);
    return [EquipmentSpot1, SelectedCombatType];
  };
  await expect.poll(choices).toEqual([copperDagger, 9]);
  await comeBack(page);
  await page.locator("main").getByText("Equipped weapon: Copper Dagger").waitFor();
  await button(page, /^Change selected combat skill to Defence/).waitFor();

  await playUntil(page, ({ CurrentPlayerHealth }) => Number(CurrentPlayerHealth) < 30);
  await tap(page, "Stop combat");
  const before = await keptValues(page);
  await tap(page, /heals for/);
  const health = async () => Number((await keptValues(page)).CurrentPlayerHealth);
  await expect.poll(health).toBeGreaterThan(Number(before.CurrentPlayerHealth));
  const eaten = await health();
  await comeBack(page);
  await button(page, new RegExp(`Current Health: ${eaten}$`)).waitFor();

  await tap(page, "Choose combat spot");
  await tap(page, /^The Beach/);
  await comeBack(page);
  await page.getByRole("heading", { name: "The Beach" }).waitFor();
  await tap(page, "Start combat");
  await playUntil(page, ({ CurrentPlayerHealth }) => CurrentPlayerHealth === 0);
  await page.getByRole("dialog", { name: "You were defeated!" }).waitFor();
  await page.keyboard.press("Escape");
  await button(page, /Health: 1\b/).waitFor();
  await comeBack(page);
  await button(page, /Health: 1\b/).waitFor();
  await button(page, "Start combat").waitFor();
  expect(await page.getByRole("dialog").count()).toBe(0);
  await page.context().close();
});

interface Scene {
  readonly prepare: (game: Game) => void;
  /** The taps that lead from the page to what is looked at. */
  readonly openings: readonly (readonly (string | RegExp)[])[];
  readonly thenWaitMillis?: number;
}

const map = "Choose combat spot";
const scenes: readonly Scene[] = [
  {
    prepare: knowAllPlaces,
    openings: [[], [map], [map, "Show gated combat spots"], [map, /^The High Desert/]],
  },
  { prepare: meetArborion, openings: [["Start combat"], ["Select new tome"], [map, /^The Throne Room/]] },
  { prepare: knowCouncilor, openings: [[/^Show drops for:/], [/^Show drops for:/, /Gold Bar/]] },
  // Between two enemies.
  { prepare: meetSpider, openings: [["Start combat"]], thenWaitMillis: 3000 },
  { prepare: meetSpider, openings: [[/^Show drops for:/, /No drop/]] },
];

test("everybody can see, hear and hit all of it", async () => {
  const look = async ({ prepare, openings, thenWaitMillis }: Scene) => {
    const page = await playForBoth({
      prepare: (game) => {
        prepare(game);
        // What a fight brings while a slow machine opens the page would be told of.
        game.setActiveSpot(undefined);
      },
    });
    const found: unknown[] = [];
    await tap(page, "Combat");
    for (const opening of openings) {
      for (const name of opening) {
        const wanted = page.getByRole("button", { name, exact: true }).first();
        // The known enemies of a place lie over the middle of its button.
        await wanted.click({ position: { x: 8, y: 8 } });
      }
      if (thenWaitMillis) await page.clock.runFor(thenWaitMillis);
      // No blow falls meanwhile: its number would fade under the eyes of the checker.
      await page.clock.setFixedTime(await page.evaluate(() => Date.now()));
      found.push(...(await barriersForBoth(page)).map((barrier) => [opening.join(), barrier]));
      await closeAll(page);
      await page.clock.resume();
    }
    await page.context().close();
    return found;
  };
  expect((await Promise.all(scenes.map(look))).flat()).toEqual([]);
});

test("on a very tall phone the fight that a start shows is as wide as one that is opened", async () => {
  const page = await playPrepared({
    prepare: (game) => {
      meetSpider(game);
      game.setActiveSpot(game.spotForId(game.hayloftLocation));
    },
    viewport: { width: 360, height: 840 },
  });
  const scene = button(page, /^Show drops for:/).locator("..");
  const atStart = await scene.boundingBox();
  await tap(page, "Inventory");
  await tap(page, "Combat");
  expect(atStart?.width).toBeGreaterThan(100);
  expect((await scene.boundingBox())?.width).toBe(atStart?.width);
  await page.context().close();
});

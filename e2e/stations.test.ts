import type { Page } from "playwright-core";
import { expect, test } from "vitest";
import { barriers } from "./barriers";
import { smallPhone } from "./browser";
import { goToSkill, tap } from "./player";
import { playPrepared } from "./preparedPlay";

/** The kinds of recipes that the menu of each station has for a player of level 99. */
const stations: Readonly<Record<string, readonly string[]>> = {
  Smithing: ["Copper Bar", "Iron Bar", "Silver Bar", "Azurite Bar", "Gold Bar", "Basalt Bar", "Klynite Bar"],
  Cooking: [],
  Alchemy: ["Combat Potions", "Non-Combat Potions"],
  Carpentry: ["building", "boxes", "furniture"],
  Crafting: ["containers", "jewelry", "tools"],
  Enchanting: ["offering", "enchant", "token"],
};

const menu = (page: Page) => page.getByRole("dialog");
const kindsIn = (page: Page) => menu(page).locator("[aria-pressed]");
const nameOf = (page: Page, selector: string) =>
  menu(page).locator(selector).first().getAttribute("aria-label");

/** Takes the first recipe of the kind, and sees it chosen when the menu opens again. */
async function chooseFirstOf(page: Page, opener: string, kind?: number) {
  if (kind !== undefined) await kindsIn(page).nth(kind).click();
  const first = await nameOf(page, "button");
  await menu(page).locator("button").first().click();
  await menu(page).waitFor({ state: "detached" });
  await tap(page, opener);
  return [first, await nameOf(page, "[aria-current]")];
}

test("every kind of recipe of every station can be looked at and chosen, and nothing is in anybody's way", async () => {
  const page = await playPrepared({
    viewport: smallPhone.viewport,
    prepare: (game) => {
      game.setCompletedQuestIds([game.questAStrongerCore, game.questWorkingWood]);
      for (const { id } of game.nonCombatSkills) game.reachLevel(99, id);
      game.putBag(0, game.hugeBag);
      // Long numbers need the most room.
      for (const station of game.allStations) {
        for (const [item] of game.getRecipeInputs(game.chosenRecipe(station))) {
          game.addItemStackToInventory([item, 123_456]);
        }
      }
      game.addItemStackToInventory([game.seaweed, 500]);
    },
  });
  const inTheWay: string[] = [];
  for (const [skill, expectedKinds] of Object.entries(stations)) {
    const opener = `Choose ${skill.toLowerCase()} recipe`;
    await goToSkill(page, skill);
    inTheWay.push(...(await barriers(page)));
    await tap(page, opener);
    inTheWay.push(...(await barriers(page)));
    const kinds = await kindsIn(page).evaluateAll((all) => all.map((one) => one.getAttribute("aria-label")));
    expect(kinds).toEqual(expectedKinds);
    for (const kind of kinds.length > 0 ? kinds.keys() : [undefined]) {
      const [first, chosen] = await chooseFirstOf(page, opener, kind);
      expect(chosen).toBe(first);
    }
    await page.keyboard.press("Escape");
  }
  expect(inTheWay).toEqual([]);
  await page.context().close();
});

test("the forge counts an order down, over a fire of other logs than the chosen ones", async () => {
  const page = await playPrepared({
    viewport: smallPhone.viewport,
    prepare: (game) => {
      for (const item of [game.copperOre, game.hemlockLogs, game.mapleLogs]) {
        game.addItemStackToInventory([item, 100]);
      }
    },
  });
  await goToSkill(page, "Smithing");
  await page.getByRole("button", { name: "Start smithing" }).click({ button: "right" });
  await tap(page, "50");
  await tap(page, /^Selected fire log: Hemlock Logs/);
  await page.getByRole("button", { name: /^Selected fire log: Maple Logs/ }).waitFor();
  expect(await barriers(page)).toEqual([]);
  const left = page.getByRole("main").getByText(/^\d+ still to make$/);
  const before = Number.parseInt(await left.innerText(), 10);
  await page.clock.runFor(6500);
  await expect.poll(async () => Number.parseInt(await left.innerText(), 10)).toBeLessThan(before - 1);
  await page.context().close();
});

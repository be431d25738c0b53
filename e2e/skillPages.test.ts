import type { Page } from "playwright-core";
import { expect, test } from "vitest";
import { phones } from "../tools/browser/phone.js";
import { goToSkill, tap } from "./player";
import { playPrepared } from "./preparedPlay";

const gathering = ["Woodcutting", "Mining", "Fishing", "Gathering"];
const making = ["Crafting", "Smithing", "Cooking", "Alchemy", "Carpentry", "Enchanting", "Community"];

/** Where the start button, the bar of the work and the line of the level stand, and how wide all chips are. */
function places() {
  // Other pages lie ready, unseen.
  const shown = (selector: string) =>
    [...document.querySelectorAll(selector)].filter((element) =>
      element.checkVisibility({ visibilityProperty: true }),
    );
  const placeOf = (element: Element | undefined) => {
    if (!element) throw new Error("A part of the page is missing.");
    const { left, top, width, height } = element.getBoundingClientRect();
    return [left, top, width, height].map((length) => length.toFixed(1)).join(" ");
  };
  const [bar, level] = shown("[class*=_track_]");
  const widths = new Set(shown("[class*=_chip_]").map((chip) => chip.clientWidth));
  return {
    start: placeOf(shown("button[aria-label^=Start]")[0]),
    bar: placeOf(bar),
    level: placeOf(level),
    chips: [...widths].join(" "),
  };
}

test("start button, bar and level line have one place on all skill pages, whatever is made there", async () => {
  const page = await playPrepared({
    prepare: (game) => {
      game.setCompletedQuestIds([
        game.questCitizenInvolvement,
        game.questWorkingWood,
        game.questAStrongerCore,
      ]);
      for (const { id } of game.nonCombatSkills) game.reachLevel(99, id);
      const lengthOf = (recipe: unknown) => game.nameOfItem(game.recipeProduct(recipe)).length;
      for (const station of game.allStations) {
        const recipes = [...game.stationRecipes(station)].sort(
          (one, other) => lengthOf(other) - lengthOf(one),
        );
        game.setChosenRecipe(station, recipes[0]);
      }
    },
  });
  const found = new Map<string, Set<string>>();
  const measure = async (shown: string) => {
    for (const [phone, viewport] of Object.entries({ small: phones.small, large: phones.large })) {
      await page.setViewportSize(viewport);
      for (const [part, place] of Object.entries(await page.evaluate(places))) {
        // Several resources share one panel.
        if (!place) continue;
        const key = `${part} on a ${phone} phone: ${place}`;
        found.set(key, (found.get(key) ?? new Set()).add(shown));
      }
    }
  };
  for (const skill of gathering) {
    await open(page, skill);
    const first = await spotName(page);
    do {
      await measure(`${skill}, ${await spotName(page)}`);
      await tap(page, `Switch ${skill.toLowerCase()} spots`);
    } while ((await spotName(page)) !== first);
  }
  for (const skill of making) {
    await open(page, skill);
    await measure(`${skill}, longest name`);
    await tap(page, `Choose ${skill.toLowerCase()} recipe`);
    await chooseShortest(page);
    await measure(`${skill}, short name`);
  }
  // Each of the four has one place on each phone; the pages tell where another one comes from.
  const table = [...found].map(([place, pages]) => `${place} (${[...pages].slice(0, 3).join("; ")})`);
  expect(table).toHaveLength(8);
  await page.context().close();
});

async function open(page: Page, skill: string) {
  await goToSkill(page, skill);
  await page.getByRole("button", { name: `Start ${skill.toLowerCase()}` }).waitFor();
}

const spotName = (page: Page) => page.locator("figcaption:visible").innerText();

async function chooseShortest(page: Page) {
  const menu = page.getByRole("dialog");
  const tiles = menu.locator("button[aria-label]:not([aria-pressed])");
  const names = await tiles.evaluateAll((all) => all.map((one) => one.getAttribute("aria-label") ?? ""));
  const shortest = names.reduce(
    (best, name, index) => (name.length < (names[best] ?? "").length ? index : best),
    0,
  );
  await tiles.nth(shortest).click();
  await menu.waitFor({ state: "detached" });
}

/*
 * Joins the scenes of five imported modules with its own in one record. The spreads come first, so
 * a name used again further down replaces the spread scene. A prepare function works on the game
 * alone and an open function gets only the page, so whatever a tap relies on must already have
 * been put into the game. Time on the page moves through its clock: many open functions end by
 * running it for a fixed span, so that timers due by then have fired before the function returns.
 * Helpers for the story, the bags and the skills are shared between scenes.
 */
import { equipmentScenes } from "./equipmentScenes.js";
import { gatheringScenes } from "./gatheringScenes.js";
import { itemScenes } from "./itemScenes.js";
import { pageScenes } from "./pageScenes.js";
import { settingsScenes } from "./settingsScenes.js";
import { tap } from "./tap.js";

/**
 * What `npm run shots` photographs: each scene under the name of its picture, with a game of its own.
 *
 * @typedef {object} Scene
 * @property {(game: import("./preparedGame.js").Game) => unknown} [prepare] Brings the game there by its own
 *   rules; every exported name of data and rules is at hand. Without it the player is new, but past the story.
 * @property {(page: import("playwright-core").Page) => Promise<unknown>} [open] The taps that lead there.
 * @property {boolean} [fromTheStart] Leaves out nothing of what a new player goes through.
 * @property {string} [gallery] A room of the gallery of shared views, in place of the game.
 */

const firstLesson = "Anywho. Tap down there to open the skills menu.";

/**
 * From the first start on, with a tap for each line of the story, until somebody says the text.
 * @param {import("playwright-core").Page} page
 * @param {string} text
 */
async function listenToStory(page, text) {
  await tap("Agree")(page);
  await tap("Start Game")(page);
  // The locator can be made before the text exists, because Playwright looks it up afresh at each
  // use. The match is exact, so the caller has to pass the whole text of the element; a part of it
  // would not be found.
  const line = page.getByText(text, { exact: true });
  // isVisible answers at once instead of waiting, so the loop itself has to move the story on.
  // Showing the text is what ends it, hence a changed wording in the story must be changed here
  // and in the scenes too.
  while (!(await line.isVisible())) {
    await tap("tap to continue")(page);
    // Gives the timers half a second after each tap, before the next look at the text.
    await page.clock.runFor(500);
  }
  // One more second once the text is there, so the scene does not end at the very moment it
  // appears.
  await page.clock.runFor(1000);
}

/** Bags as a player has them after some weeks. @param {import("./preparedGame.js").Game} game */
function fillSomeBags(game) {
  // Picks a spread of items without naming them. Of those left by the filter on kinds, the ones at
  // 3, 20, 37 and so on are kept. The amount then depends on the place in this shorter list: 1, 7,
  // 49 up to 7 ** 8 = 5,764,801 for the ninth, and 1 again for the tenth, so short and long
  // numbers both occur. New items in the game's data can shift the choice.
  const stacks = game
    .allItems()
    .filter(
      (/** @type {{ kind: string }} */ { kind }) =>
        !["townBuilding", "communityEvent", "mentee"].includes(kind),
    )
    .filter((/** @type {unknown} */ _item, /** @type {number} */ index) => index % 17 === 3)
    .map((/** @type {{ id: number }} */ { id }, /** @type {number} */ index) => [id, 7 ** (index % 9)]);
  // At most 22 of the stacks go in here. The other bags and boxes get no stacks from this
  // function, which the scenes of the empty bag and the empty box build on.
  game.putBag(0, game.hugeBag, stacks.slice(0, 22));
  game.putBag(1, game.largeBag);
  game.putBag(4, game.boxOfInsight);
  game.putBag(5, game.searchBox);
  game.putBag(6, game.oakFoodBox);
  // Uses the ids of the second and sixth stack, so at least six must have been picked. The sixth
  // sits at 3 + 5 * 17 = 88, which takes 89 items after the filter on kinds; with fewer, this line
  // throws.
  game.setPlaceholderResourceIds([stacks[1][0], stacks[5][0]]);
  game.setUnlockedPetIds([game.petWoody]);
}

/** @param {...string} names */
const inInventory =
  (...names) =>
  /** @param {import("playwright-core").Page} page */
  async (page) => {
    // The taps run one after another, since each name may only exist on what the tap before it
    // opened. Without names just the inventory itself is opened.
    for (const name of ["Inventory", ...names]) await tap(name)(page);
    await page.clock.runFor(5000);
  };

/** @param {import("playwright-core").Page} page @param {string} skill */
async function goToSkill(page, skill) {
  await tap("Skills Menu")(page);
  await tap(skill)(page);
}

/** @param {import("playwright-core").Page} page @param {string} skill */
async function openRecipes(page, skill) {
  await goToSkill(page, skill);
  // The label holds the skill in small letters while the menu has it with a capital: "Smithing" is
  // tapped first, then "Choose smithing recipe".
  await tap(`Choose ${skill.toLowerCase()} recipe`)(page);
}

/** @param {import("./preparedGame.js").Game} game */
function prepareEnchanting(game) {
  game.skipFirstHelps();
  game.reachLevel(65, game.enchantingSkill);
  // Passes a whole list with this one quest, unlike the stacks below, which are added one by one.
  game.setCompletedQuestIds([game.questAStrongerCore]);
  for (const stack of [
    [game.seaweed, 500],
    [game.klyniteBar, 40],
    [game.weakCore, 120],
  ]) {
    game.addItemStackToInventory(stack);
  }
}

/** @type {Record<string, Scene>} */
export const scenes = {
  ...equipmentScenes,
  ...gatheringScenes,
  ...itemScenes,
  ...pageScenes,
  ...settingsScenes,
  inventory: { prepare: fillSomeBags, open: inInventory() },
  "inventory-empty-bag": { prepare: fillSomeBags, open: inInventory("Large Bag") },
  "inventory-empty-box": {
    prepare: fillSomeBags,
    open: inInventory("Toggle between boxes and bags", "Oak Food Box"),
  },
  "inventory-insight": {
    prepare: fillSomeBags,
    open: inInventory("Toggle between boxes and bags", "Box of Insight", "search by name"),
  },
  "inventory-several": {
    prepare: fillSomeBags,
    open: async (page) => {
      await tap("Inventory")(page);
      const tiles = page.getByRole("listitem").getByRole("button");
      // Places count from 0, so this is the third tile. It takes the right button, the eight after
      // it a plain click, which makes nine tiles in all.
      await tiles.nth(2).click({ button: "right" });
      // Each click looks its tile up again by place, so the numbers fit only while the order of
      // the tiles stays the same.
      for (const place of [3, 4, 7, 8, 9, 12, 14, 15]) await tiles.nth(place).click();
      await page.clock.runFor(5000);
    },
  },
  "inventory-delete": {
    prepare: fillSomeBags,
    open: async (page) => {
      await tap("Inventory")(page);
      const tiles = page.getByRole("listitem").getByRole("button");
      await tiles.nth(2).click({ button: "right" });
      for (const place of [3, 4, 7, 8, 9, 12, 14, 15]) await tiles.nth(place).click();
      // Has to come after the same nine clicks as in "inventory-several", as it acts on the
      // selection they make.
      await tap("Delete selected items")(page);
      await page.clock.runFor(5000);
    },
  },
  "inventory-sheet": {
    prepare: fillSomeBags,
    open: async (page) => {
      await tap("Inventory")(page);
      // A plain click with no right click before it, in contrast to the two scenes above.
      await page.getByRole("listitem").getByRole("button").nth(5).click();
      await page.clock.runFor(5000);
    },
  },
  forge: {
    prepare: (game) => {
      game.skipFirstHelps();
      game.reachLevel(17.6, game.smithingSkill);
      for (const stack of [
        [game.copperOre, 240],
        [game.hemlockLogs, 55],
      ])
        game.addItemStackToInventory(stack);
    },
    // Smithing is really started here, so the ore and logs from prepare have to be in the
    // inventory first. The four seconds let the work get under way.
    open: async (page) => {
      await goToSkill(page, "Smithing");
      await tap("Start smithing")(page);
      await page.clock.runFor(4000);
    },
  },
  "forge-recipes": { open: (page) => openRecipes(page, "Smithing") },
  kitchen: {
    prepare: (game) => {
      game.skipFirstHelps();
      game.reachLevel(47.3, game.cookingSkill);
      for (const stack of [
        [game.bluegill, 240],
        [game.salt, 12],
      ])
        game.addItemStackToInventory(stack);
    },
    open: (page) => goToSkill(page, "Cooking"),
  },
  "kitchen-recipes": {
    // Same level and fish as in "kitchen", but without the salt.
    prepare: (game) => {
      game.skipFirstHelps();
      game.reachLevel(47.3, game.cookingSkill);
      game.addItemStackToInventory([game.bluegill, 240]);
    },
    open: (page) => openRecipes(page, "Cooking"),
  },
  potions: { open: (page) => goToSkill(page, "Alchemy") },
  workbench: { open: (page) => goToSkill(page, "Crafting") },
  "workbench-recipes": { open: (page) => openRecipes(page, "Crafting") },
  carpentry: {
    prepare: (game) => game.setCompletedQuestIds([game.questWorkingWood]),
    open: (page) => goToSkill(page, "Carpentry"),
  },
  enchanting: { prepare: prepareEnchanting, open: (page) => goToSkill(page, "Enchanting") },
  "enchanting-offerings": {
    prepare: prepareEnchanting,
    // The offering is changed from within the recipes, so these must be opened first.
    open: async (page) => {
      await openRecipes(page, "Enchanting");
      await tap("Change selected offering")(page);
    },
  },

  "first-start": { fromTheStart: true },
  "first-start-title": { fromTheStart: true, open: tap("Agree") },
  "first-start-story": {
    fromTheStart: true,
    open: (page) => listenToStory(page, "Oh Arthur. Be nice. They're probably new here."),
  },
  "first-start-lesson": { fromTheStart: true, open: (page) => listenToStory(page, firstLesson) },
  "first-start-map": {
    fromTheStart: true,
    // Goes one tap further than "first-start-lesson", doing what that line of the story asks for.
    open: async (page) => {
      await listenToStory(page, firstLesson);
      await tap("Skills Menu")(page);
    },
  },
  "first-start-end": {
    // Without fromTheStart the player would be past the story, so the step is set by hand. This
    // spares the scene the taps through everything before it.
    prepare: (game) => game.setTutorialStep("epilogue"),
    // No taps here: the 13 seconds alone carry the scene on from the step set above.
    open: (page) => page.clock.runFor(13_000),
  },

  "help-list": { gallery: "helps", open: tap("HelpScreensMenu") },
  "help-combat": { gallery: "helps", open: tap("combat") },
  "help-carpentry": { gallery: "helps", open: tap("carpentry") },
  "help-combat-stats": { gallery: "helps", open: tap("CombatStatsOverlay") },
  "help-regions": { gallery: "helps", open: tap("RegionComparisonOverlay") },
  "help-combat-level": { gallery: "helps", open: tap("CombatLevelOverlay") },
  "help-critical": { gallery: "helps", open: tap("CriticalStrikesCard") },
  "help-box": { gallery: "helps", open: tap("BoxHelpOverlay") },
  "help-token": { gallery: "helps", open: tap("CombatTokenHelpOverlay") },
  "help-community": { gallery: "helps", open: tap("CommunityHelpOverlay") },
  "help-thanks": { gallery: "helps", open: tap("BetaThanksOverlay") },
  "help-track": { gallery: "helps", open: tap("AudioTrackUnlockedNotice") },

  "shared-screen": { gallery: "screen" },
  "shared-pages": { gallery: "pages" },
  "shared-buttons": { gallery: "buttons" },
  "shared-bars": { gallery: "bars" },
  "shared-items": { gallery: "items" },
  "shared-panels": { gallery: "panels" },
  "shared-assistive": {
    gallery: "assistive",
    // The control is a switch, so it is looked up by that role and clicked directly.
    open: (page) => page.getByRole("switch", { name: "Assistive mode" }).click(),
  },
  "shared-quantity": { gallery: "dialogs", open: tap("Quantity") },
  "shared-question": { gallery: "dialogs", open: tap("Question") },
  "shared-spots": { gallery: "dialogs", open: tap("Woodcutting") },
  "shared-waters": { gallery: "dialogs", open: tap("Fishing") },
  "shared-switcher": { gallery: "dialogs", open: tap("Switcher") },
  "shared-gear": { gallery: "dialogs", open: tap("Axes") },
  "shared-message": { gallery: "dialogs", open: tap("Message") },

  "card-resource": { gallery: "cards", open: tap("Resource") },
  "card-find": { gallery: "cards", open: tap("Find") },
  "card-sword": { gallery: "cards", open: tap("Sword") },
  "card-ring": { gallery: "cards", open: tap("Ring") },
  "card-lantern": { gallery: "cards", open: tap("Lantern") },
  "card-burner": { gallery: "cards", open: tap("Burner") },
  "card-potion": { gallery: "cards", open: tap("Potion") },
  "card-enchantment": { gallery: "cards", open: tap("Enchantment") },
  "card-recipe": { gallery: "cards", open: tap("Recipe") },
  "card-building": { gallery: "cards", open: tap("Building") },
  "card-knowledge": { gallery: "cards", open: tap("Knowledge") },
  "card-chest": { gallery: "cards", open: tap("Chest") },
  "card-pet": { gallery: "cards", open: tap("Pet") },
  "card-letter": { gallery: "cards", open: tap("Letter") },
};

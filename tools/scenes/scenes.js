import { tap } from "../browser/tap.js";
import { bearScenes } from "./bear.js";
import { bloomScenes } from "./bloom.js";
import { combatScenes } from "./combat.js";
import { creekScenes } from "./creek.js";
import { echoScenes } from "./echo.js";
import { equipmentScenes } from "./equipment.js";
import { eventScenes } from "./events.js";
import { gatheringScenes } from "./gathering.js";
import { inventoryScenes } from "./inventory.js";
import { pageScenes } from "./pages.js";
import { progressScenes } from "./progress.js";
import { settingsScenes } from "./settings.js";
import { stationScenes } from "./stations.js";
import { townScenes } from "./town.js";
import { tradingScenes } from "./trading.js";

/**
 * What `npm run shots` photographs: each scene under the name of its picture, with a game of its own.
 *
 * @typedef {object} Scene
 * @property {(game: import("../browser/preparedGame.js").Game) => unknown} [prepare] Brings the game there by its own
 *   rules; every exported name of data and rules is at hand. Without it the player is new, but past the story.
 * @property {(page: import("playwright-core").Page) => Promise<unknown>} [open] The taps that lead there; then
 *   the game runs on for a moment.
 * @property {number} [at] When it is; without it a winter's day.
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
  await tap("Agree", "Start Game")(page);
  const line = page.getByText(text, { exact: true });
  while (!(await line.isVisible())) {
    await tap("tap to continue")(page);
    await page.clock.runFor(500);
  }
  await page.clock.runFor(1000);
}

/** @type {Record<string, Scene>} */
export const scenes = {
  ...bearScenes,
  ...bloomScenes,
  ...combatScenes,
  ...creekScenes,
  ...echoScenes,
  ...equipmentScenes,
  ...eventScenes,
  ...gatheringScenes,
  ...inventoryScenes,
  ...pageScenes,
  ...progressScenes,
  ...settingsScenes,
  ...stationScenes,
  ...townScenes,
  ...tradingScenes,

  "first-start": { fromTheStart: true },
  "first-start-title": { fromTheStart: true, open: tap("Agree") },
  "first-start-story": {
    fromTheStart: true,
    open: (page) => listenToStory(page, "Oh Arthur. Be nice. They're probably new here."),
  },
  "first-start-lesson": { fromTheStart: true, open: (page) => listenToStory(page, firstLesson) },
  "first-start-map": {
    fromTheStart: true,
    open: async (page) => {
      await listenToStory(page, firstLesson);
      await tap("Skills Menu")(page);
    },
  },
  "first-start-end": {
    prepare: (game) => game.setTutorialStep("epilogue"),
    open: (page) => page.clock.runFor(8000),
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
  "help-bags": { gallery: "helps", open: tap("MakeMoreBagsOverlay") },
  "help-home-screen": { gallery: "helps", open: tap("HomeScreenOverlay") },
  "help-offerings": { gallery: "helps", open: tap("OfferingHelpOverlay") },
  "help-gold": { gallery: "helps", open: tap("GoldItemsNotice") },
  "help-track": { gallery: "helps", open: tap("AudioTrackUnlockedNotice") },

  "shared-screen": { gallery: "screen" },
  "shared-pages": { gallery: "pages" },
  "shared-buttons": { gallery: "buttons" },
  "shared-bars": { gallery: "bars" },
  "shared-items": { gallery: "items" },
  "shared-panels": { gallery: "panels" },
  "shared-events": { gallery: "events" },
  "shared-events-team": {
    gallery: "events",
    open: async (page) => {
      for (const tab of await page.getByRole("button", { name: /^Team Tab/ }).all()) await tab.click();
    },
  },
  "shared-assistive": {
    gallery: "assistive",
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

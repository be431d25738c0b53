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

/** @param {string} name @returns {(page: import("playwright-core").Page) => Promise<void>} */
const tap = (name) => (page) => page.getByRole("button", { name, exact: true }).click();

/** @type {Record<string, Scene>} */
export const scenes = {
  woodcutting: {},
  "woodcutting-running": {
    open: async (page) => {
      await tap("Start")(page);
      await page.clock.runFor(10_000);
    },
  },
  "welcome-back": {
    prepare: (game) => {
      game.setActiveSpot(game.spotForId(game.hemlockSpot));
    },
    open: async (page) => {
      await page.clock.setSystemTime((await page.evaluate(() => Date.now())) + 60 * 60 * 1000);
      await page.reload();
      await page.getByRole("dialog").waitFor();
    },
  },

  "shared-screen": { gallery: "screen" },
  "shared-pages": { gallery: "pages" },
  "shared-buttons": { gallery: "buttons" },
  "shared-bars": { gallery: "bars" },
  "shared-items": { gallery: "items" },
  "shared-panels": { gallery: "panels" },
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

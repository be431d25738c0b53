import { tap } from "../browser/tap.js";

/** @typedef {import("./scenes.js").Scene} Scene */

/** The taps that lead to each page from the navigation bar. */
export const waysToPages = {
  combat: ["Combat"],
  equipment: ["Equipment"],
  inventory: ["Inventory"],
  woodcutting: ["Skills Menu", "Woodcutting"],
  mining: ["Skills Menu", "Mining"],
  fishing: ["Skills Menu", "Fishing"],
  gathering: ["Skills Menu", "Gathering"],
  crafting: ["Skills Menu", "Crafting"],
  smithing: ["Skills Menu", "Smithing"],
  cooking: ["Skills Menu", "Cooking"],
  alchemy: ["Skills Menu", "Alchemy"],
  carpentry: ["Skills Menu", "Carpentry"],
  enchanting: ["Skills Menu", "Enchanting"],
  community: ["Skills Menu", "Community"],
  home: ["Skills Menu", "Homestead"],
  journal: ["Skills Menu", "Journal"],
  trading: ["Skills Menu", "Trading"],
  shop: ["Show More Options", "Shop"],
  "bear-game": ["Show More Options", "Bear Game"],
};

/**
 * Gives the player every place that the menus can show, and no help that would lie over it.
 * @param {import("../browser/preparedGame.js").Game} game
 */
export function openAllPlaces(game) {
  const { questWelcomeHome, questWorkingWood, questAStrongerCore, questCitizenInvolvement } = game;
  game.setCompletedQuestIds([
    questWelcomeHome,
    questWorkingWood,
    questAStrongerCore,
    questCitizenInvolvement,
  ]);
  game.setViewedQuestIds([game.questChallengerApproaches]);
  game.setHasUnlockedExpeditionsEcho(true);
  for (const { id } of game.allSkills) game.setSkillXp(id, 50_000);
  game.skipFirstHelps();
}

/** Every page as a player of some weeks finds it, and the menus that lead there. @type {Record<string, Scene>} */
export const pageScenes = {
  ...Object.fromEntries(
    Object.entries(waysToPages).map(([page, way]) => [
      `page-${page}`,
      { prepare: openAllPlaces, open: tap(...way) },
    ]),
  ),
  "menu-places": { prepare: openAllPlaces, open: tap("Skills Menu") },
  "menu-places-new": { open: tap("Skills Menu") },
  "menu-more": { prepare: openAllPlaces, open: tap("Show More Options") },
  "level-99": {
    prepare: (game) => {
      openAllPlaces(game);
      game.setSkillXp(game.woodcuttingSkill, game.xpForFractionalLevel(game.highestLevel) - 1);
      game.setActiveSpot(game.spotForId(game.hemlockSpot));
    },
    open: async (page) => {
      await page.clock.runFor(7000);
      await page.getByRole("dialog", { name: "Congratulations!" }).waitFor();
    },
  },
};

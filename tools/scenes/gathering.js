/*
 * Builds the pictures of the Woodcutting, Mining, Fishing and Gathering pages. Each scene pairs a
 * prepare step, which sets the state of the game, with an open step that works on the page
 * afterwards. gatheringScene makes both from one set of options, and a scene's own hook runs
 * between the choice of the spot and the start of the work. report borrows only the prepare half
 * and puts a jump of the clock and a reload in place of the taps.
 */
import { tap } from "../browser/tap.js";

/** @typedef {import("playwright-core").Page} Page */
/** @typedef {import("../browser/preparedGame.js").Game} Game */

const hour = 60 * 60 * 1000;

/**
 * A gathering page at some level, with a spot of its list shown or at work.
 * @param {string} skill
 * @param {{ level?: number, spot?: number, works?: boolean, held?: string[], taps?: string[],
 *   prepare?: (game: Game) => void }} [look]
 */
function gatheringScene(skill, { level = 1, spot = 0, works = false, held = [], taps = [], prepare } = {}) {
  return {
    /** @param {Game} game */
    prepare: (game) => {
      // The skill's name serves twice: as the label to tap and, in lower case, as part of a key.
      // "Mining" leads to game.miningPage, so the name has to fit both.
      const page = game[`${skill.toLowerCase()}Page`];
      game.reachLevel(level, page.skill);
      for (const item of held) game.addItemStackToInventory([game[item], 1]);
      // Helps that come once have pictures of their own.
      game.skipFirstHelps();
      // Spots count from zero, so spot: 3 takes the fourth of the page's list.
      game.selectSpot(page, page.spots[spot]);
      // The hook comes after skipFirstHelps, so that a scene can bring one help back, and before
      // the work starts, so that tools and mentees are already in place by then.
      prepare?.(game);
      if (works) game.toggleSkillAction(page.spots[spot]);
    },
    open: tap("Skills Menu", skill, ...taps),
  };
}

/** @param {Game} game */
function openTheBay(game) {
  game.completeBuilding(game.oakLibrary);
  game.setMenteeXp(game.menteePilar, game.xpForFractionalLevel(50));
  const nowMillis = game.simulationAwareNowMillis();
  game.applyPotionDose(game.potionOfChoice, nowMillis);
  const waters = [-14, -8, -2, 4.2, 10.4, 16.7, 23, 29, 35].map((hours, index) => ({
    kind: index % 2 ? "high" : "low",
    millis: nowMillis + hours * hour,
    height: index % 2 ? 4.2 + index / 3 : index / 5 - 1.3,
  }));
  // Even places are low water and odd ones high: the first is -1.3, the second 4.2 + 1/3, about
  // 4.53. Now falls between the low of two hours ago and the high in 4.2 hours, so the water is
  // rising.
  game.setStoredTides(waters.map(game.encodeTidePrediction));
}

/** @param {Game} game */
function bringSapAndSaw(game) {
  const nowMillis = game.simulationAwareNowMillis();
  game.setMenteeXp(game.menteeCatarina, game.xpForFractionalLevel(50));
  game.setPerkLevel(game.legacySawmill, 1);
  game.setMapleSapLastCollectionMillis(nowMillis - hour);
  game.setSawmillLastCollectionMillis(nowMillis - hour);
}

/** The game comes back after some hours. @param {string} skill @param {number} level @param {number} spot */
const report = (skill, level, spot) => ({
  prepare: gatheringScene(skill, { level, spot, works: true }).prepare,
  /** @param {Page} page */
  open: async (page) => {
    // Nine hours are added to the page's own clock, not to that of the machine. Setting the time
    // fires no timers, so the running game does not play through these hours; the reload lets it
    // find them gone.
    await page.clock.setSystemTime((await page.evaluate(() => Date.now())) + 9 * hour);
    await page.reload();
    await page.getByRole("dialog", { name: "Time Offline" }).waitFor();
  },
});

/** The pages of what is gathered, for `npm run shots`. */
export const gatheringScenes = {
  woodcutting: gatheringScene("Woodcutting"),
  "woodcutting-axe": gatheringScene("Woodcutting", {
    level: 17.6,
    works: true,
    prepare: (game) => game.setEquippedItemId(game.axeSlot, game.ironAxe),
  }),
  "woodcutting-elsewhere": gatheringScene("Woodcutting", {
    level: 50,
    spot: 1,
    works: true,
    taps: ["Switch woodcutting spots"],
  }),
  "woodcutting-help": gatheringScene("Woodcutting", { taps: ["Show Help"] }),
  "woodcutting-locked": gatheringScene("Woodcutting", { level: 9, spot: 1 }),
  "woodcutting-maple": gatheringScene("Woodcutting", {
    level: 58.3,
    spot: 3,
    works: true,
    prepare: bringSapAndSaw,
  }),
  "woodcutting-axes": gatheringScene("Woodcutting", {
    level: 58.3,
    held: ["copperAxe", "ironAxe", "azuriteAxe"],
    taps: ["Change equipped axe."],
  }),
  "woodcutting-mentor": gatheringScene("Woodcutting", {
    level: 50,
    spot: 2,
    prepare: (game) => game.playCommunityRecipe(game.recipeWithoutInputs(game.oakLogs)),
  }),
  "woodcutting-spots": gatheringScene("Woodcutting", {
    level: 50,
    prepare: (game) => game.setUseMenuSwitcherForGatheringSkills(true),
    taps: ["Switch woodcutting spots"],
  }),
  "woodcutting-switcher-help": gatheringScene("Woodcutting", {
    level: 50,
    // Has to be set in the hook, since skipFirstHelps runs earlier and could otherwise undo it.
    prepare: (game) => game.setHasSeenSwitcherButtonHelp(false),
  }),
  "woodcutting-tools-help": gatheringScene("Woodcutting", {
    level: 4,
    prepare: (game) => game.setHasSeenToolsHelp(false),
  }),
  mining: gatheringScene("Mining", { level: 33.3, spot: 1, works: true }),
  "mining-waterfall": gatheringScene("Mining", {
    level: 91,
    spot: 6,
    prepare: (game) => {
      game.setEquippedItemId(game.weaponSlot, game.floodbringer);
      game.setEquippedItemId(game.helmSlot, game.roseTintedGlasses);
    },
  }),
  "mining-silver": gatheringScene("Mining", {
    level: 50,
    prepare: (game) => game.setHasSeenNewSilverOreHelp(false),
  }),
  "fishing-plenty": gatheringScene("Fishing", {
    level: 60,
    spot: 1,
    prepare: (game) => {
      game.applyPotionDose(game.potionOfChoice, game.simulationAwareNowMillis());
      // The index here repeats the scene's spot: 1, and the two must change together for the shown
      // spot to have the plenty.
      for (const fish of game.fishingPage.spots[1].resources) {
        game.addItemStackToInventory([fish, 123_456_789]);
      }
    },
  }),
  fishing: gatheringScene("Fishing", { level: 47.3, spot: 3, works: true }),
  gathering: gatheringScene("Gathering", { level: 12.3, spot: 1, works: true }),
  "gathering-bay": gatheringScene("Gathering", { level: 62.3, spot: 4, works: true, prepare: openTheBay }),
  "gathering-tide": gatheringScene("Gathering", {
    level: 62.3,
    spot: 4,
    prepare: openTheBay,
    taps: ["show tide data"],
  }),
  "gathering-mire": gatheringScene("Gathering", { level: 70, spot: 5 }),
  "report-woods": report("Woodcutting", 17.6, 0),
  "report-water": report("Fishing", 57.6, 3),
};

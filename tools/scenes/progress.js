/*
 * Builds the pictures of a player's progress: the journal, the teachings, the skills, a new run
 * with its legacies, and the pets. The prepare functions build on each other: playSomeWeeks lays
 * the ground, finishAllQuests and learnSome go on from it, and learnOfDeepWater goes on from
 * finishAllQuests. completeFourthRun stands apart and sets its own state. The small helpers
 * inJournal, startingOver and inRunHistory turn a few names into the whole way of taps from the
 * navigation bar.
 */
import { tap } from "../browser/tap.js";

/** @typedef {import("./scenes.js").Scene} Scene */
/** @typedef {import("../browser/preparedGame.js").Game} Game */

/** @param {...(string | RegExp)} names What to tap in the journal. */
const inJournal = (...names) => tap("Skills Menu", "Journal", ...names);

/**
 * The quests above those in sight are drawn a few at a time.
 * @param {...(string | RegExp)} names What to tap among them.
 */
const inWholeJournal =
  (...names) =>
  /** @param {import("playwright-core").Page} page */
  async (page) => {
    await inJournal()(page);
    // Many quests can match, and a locator that finds several makes waitFor fail, hence first().
    // Once one completed quest is visible, the clock is run on by two seconds to let the timers
    // draw the rest before anything among them is tapped.
    await page
      .getByRole("button", { name: /- completed$/ })
      .first()
      .waitFor();
    await page.clock.runFor(2000);
    await tap(...names)(page);
  };

/** Some weeks of play: a third of the quests is done, some can be handed in. @param {Game} game */
function playSomeWeeks(game, level = 42) {
  game.reachLevel(level, ...game.allSkills.map((/** @type {{ id: number }} */ { id }) => id));
  // The three quests added to the viewed ones below must stay outside these first 17. The scenes
  // look for "One Good Meal - available" and "Nice Wide Deck - available", names that a completed
  // quest would not have.
  const done = game.allQuests.slice(0, 17).map((/** @type {{ id: number }} */ { id }) => id);
  game.setCompletedQuestIds(done);
  game.setViewedQuestIds([
    ...done,
    game.questOneGoodMeal,
    game.questAVerySpecialDress,
    game.questNiceWideDeck,
  ]);
  for (const stack of [
    [game.oakLogs, 50],
    [game.cookedCoho, 1],
    [game.blackberry, 6],
    [game.turquoiseRing, 1],
    [game.rareShell, 30],
  ]) {
    game.addItemStackToInventory(stack);
  }
  game.skipFirstHelps();
}

/** What the villagers have to tell is told. @param {Game} game */
export function finishAllQuests(game, level = 42) {
  playSomeWeeks(game, level);
  const all = game.allQuests.map((/** @type {{ id: number }} */ { id }) => id);
  // Takes the place of the shorter lists that playSomeWeeks has set. Its levels and item stacks
  // remain.
  game.setCompletedQuestIds(all);
  game.setViewedQuestIds(all);
}

/** Has the pearls for the secret of the sea. @param {Game} game */
export function learnOfDeepWater(game) {
  finishAllQuests(game);
  // Takes a single quest back out of the completed ones, while it stays among the viewed. The
  // journal can then offer it, and the scene can tap "Complete Journal Entry".
  game.setCompletedQuestIds(
    game.getCompletedQuestIds().filter((/** @type {number} */ id) => id !== game.questTheSeasSecret),
  );
  game.completeBuilding(game.oakLibrary);
  game.addItemStackToInventory([game.pearl, 10]);
}

/** Some teachings are learned, others lie ahead. @param {Game} game */
export function learnSome(game) {
  playSomeWeeks(game);
  const { teachingLuckyStrikes, teachingMeasureTwice, teachingHiddenResources, teachingFriendlyFace } = game;
  for (const [teaching, level] of [
    [teachingLuckyStrikes, 5],
    [teachingMeasureTwice, 3],
    [teachingHiddenResources, 5],
    [teachingFriendlyFace, 1],
  ]) {
    // Two scenes lean on these levels: "teachings-complete" opens Lucky Strikes, at 5, and
    // "teachings-card" opens Measure Twice, at 3.
    game.setPerkLevel(teaching, level);
  }
}

/** All skills are at their last level, in the fourth run. @param {Game} game */
export function completeFourthRun(game) {
  game.reachLevel(99, ...game.allSkills.map((/** @type {{ id: number }} */ { id }) => id));
  // Three restarts lie behind a player in the fourth run. Of these, the first and the third get a
  // summary below, under 0 and 2, and the one between gets none.
  game.setNumTimesRestartedGame(3);
  game.setRunSummary(0, "0,1700000000000,1712000000000,,4|3:5|2,120");
  game.setRunSummary(2, "2,1730000000000,1741000000000,2000:2003:2008,4|9:5|2:7|4,900000");
  game.setGameStartMillis(1_760_000_000_000);
  for (const legacy of [game.legacyInheritance, game.legacyElectricity, game.legacyHomesteading]) {
    // The sawmill is left out on purpose of the scene "run-legacy", which finds its button by the
    // text "0 / 1"; a level here would change that text.
    game.setPerkLevel(legacy, 1);
  }
  game.setSkillLegacyPoints(game.woodcuttingSkill, 9);
  game.setSkillLegacyPoints(game.miningSkill, 4);
  game.setUnlockedPetIds([game.petWillow, game.petOtto, game.petHelio]);
  game.setSeenPetIds([game.petWillow, game.petOtto, game.petHelio]);
  // Ids of zero or less are left out. A negative id would also give a negative remainder below,
  // and so a fraction for the size of the stack.
  const items = game.allItems().filter((/** @type {{ id: number }} */ { id }) => id > 0);
  // Sizes run from 1 to 7 ** 8, which is 5,764,801, so short and long numbers are both seen. Id 12
  // leaves 3 and gives 343; id 18 leaves 0 and gives 1.
  for (const { id } of items.slice(0, 28)) game.addItemStackToInventory([id, 7 ** (id % 9)]);
  game.setBestArborionTime(19_000);
  game.setHasReceivedFirstArborionReward(true);
  game.setSelectedConjuredCombatEnemyId(game.arborionEnemy);
  game.setSelectedCombatSpotId(game.conjuredCombatLocation);
  game.skipFirstHelps();
}

/** @param {number} confirmed how many panels are left behind @param {...string} names what is tapped there */
function startingOver(confirmed, ...names) {
  // With confirmed at 2 the way ends in "Confirm", "Confirm" and then the names; with 0 it stops
  // at the first panel after "Play Again?".
  const way = Array.from({ length: confirmed }, () => "Confirm");
  return tap("Show More Options", "Settings Menu", "Play Again?", ...way, ...names);
}

/** @param {...string} names */
const inRunHistory = (...names) => tap("Show More Options", "Settings Menu", "Legacy", ...names);

/** @type {Record<string, Scene>} */
export const progressScenes = {
  journal: { prepare: playSomeWeeks, open: inJournal() },
  "journal-new": { open: inJournal() },
  "journal-end": {
    prepare: finishAllQuests,
    open: async (page) => {
      await inJournal()(page);
      // Without exact, any button with "Legacy" somewhere in its name would match too. The button
      // is only scrolled into sight here; "run-introduction" is the scene that taps it.
      await page.getByRole("button", { name: "Legacy", exact: true }).scrollIntoViewIfNeeded();
    },
  },
  "journal-entry": { prepare: playSomeWeeks, open: inJournal("One Good Meal - available") },
  "journal-entry-ready": { prepare: playSomeWeeks, open: inJournal("Nice Wide Deck - available") },
  "journal-entry-tasks": { open: inJournal("Cook 10 Bluegill - available") },
  "journal-entry-art": {
    prepare: (game) => {
      playSomeWeeks(game);
      // Raises every skill from the 42 of playSomeWeeks to 70, so it has to come second.
      game.reachLevel(70, ...game.allSkills.map((/** @type {{ id: number }} */ { id }) => id));
      game.addItemStackToInventory([game.woodlandArtWolf, 1]);
    },
    open: inJournal("Art Collector - available"),
  },
  "journal-entry-done": { prepare: finishAllQuests, open: inWholeJournal("Squatch Watch - completed") },
  "journal-way": {
    prepare: finishAllQuests,
    open: inWholeJournal("Azurite Avenger - completed", /^Azurite Golem/),
  },
  "journal-deep-water": {
    prepare: learnOfDeepWater,
    open: inJournal(/^The Sea's Secret/, "Complete Journal Entry"),
  },

  teachings: { prepare: learnSome, open: inJournal("Teachings Screen") },
  "teachings-card": { prepare: learnSome, open: inJournal("Teachings Screen", /^Measure Twice/) },
  "teachings-complete": { prepare: learnSome, open: inJournal("Teachings Screen", /^Lucky Strikes/) },
  "teachings-reset": { prepare: learnSome, open: inJournal("Teachings Screen", /^Reset Teachings/) },
  "skills-progress": {
    prepare: (game) => {
      playSomeWeeks(game);
      // Only woodcutting goes to 99; the other skills keep their 42, so the screen shows both.
      game.reachLevel(99, game.woodcuttingSkill);
      const now = game.simulationAwareNowMillis();
      for (const potion of [game.masteryPotion, game.attackPotion, game.miningPotion, game.spiceCadet]) {
        game.applyPotionDose(potion, now);
      }
    },
    open: inJournal("Skills Progress Screen"),
  },
  "skills-progress-new": { open: inJournal("Skills Progress Screen") },
  "run-start": { prepare: completeFourthRun, open: startingOver(0) },
  "run-specialize": { prepare: completeFourthRun, open: startingOver(1) },
  "run-legacies": { prepare: completeFourthRun, open: startingOver(2) },
  "run-legacy": { prepare: completeFourthRun, open: startingOver(2, "Sawmill\n0 / 1") },
  "run-stacks": {
    prepare: completeFourthRun,
    open: async (page) => {
      await startingOver(3)(page);
      // Counted from zero, these are the third and the eighth button. The buttons are looked up
      // again for each click, so the second number counts those whose name begins with "Select"
      // after the first choice is made.
      for (const stack of [2, 7])
        await page
          .getByRole("button", { name: /^Select/ })
          .nth(stack)
          .click();
    },
  },
  "run-choices": {
    prepare: completeFourthRun,
    open: async (page) => {
      await startingOver(3)(page);
      for (const stack of [2, 7])
        await page
          .getByRole("button", { name: /^Select/ })
          .nth(stack)
          .click();
      // The same two choices as in "run-stacks", with a fourth "Confirm" that leads on to the next
      // panel. "run-last" goes through five without choosing any stacks.
      await tap("Confirm")(page);
    },
  },
  "run-last": { prepare: completeFourthRun, open: startingOver(5) },
  "run-history": { prepare: completeFourthRun, open: inRunHistory() },
  "run-history-legacies": {
    prepare: completeFourthRun,
    open: async (page) => {
      await inRunHistory()(page);
      await page
        .getByRole("button", { name: /^Chosen Legacies/ })
        .first()
        .click();
    },
  },
  "run-introduction": { prepare: finishAllQuests, open: inJournal("Legacy") },
  pets: { prepare: completeFourthRun, open: tap("Inventory", "Pets Screen", "Pet the pets") },
  "pets-unfound": {
    prepare: completeFourthRun,
    open: async (page) => {
      await tap("Inventory", "Pets Screen")(page);
      await page.getByRole("switch", { name: "Show unfound pets" }).click();
    },
  },
  arborion: { prepare: completeFourthRun, open: tap("Combat", "open Arborion rewards") },
  discoveries: { gallery: "helps", open: tap("DiscoveriesScreen") },
  "pets-new": { prepare: (game) => game.setUnlockedPetIds([game.petWoody]) },
};

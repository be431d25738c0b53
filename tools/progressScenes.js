import { tap } from "./tap.js";

/** @typedef {import("./scenes.js").Scene} Scene */
/** @typedef {import("./preparedGame.js").Game} Game */

/** @param {...(string | RegExp)} names What to tap in the journal. */
const inJournal = (...names) => tap("Skills Menu", "Journal", ...names);

/** Some weeks of play: a third of the quests is done, some can be handed in. @param {Game} game */
function playSomeWeeks(game) {
  game.reachLevel(42, ...game.allSkills.map((/** @type {{ id: number }} */ { id }) => id));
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
function finishAllQuests(game) {
  playSomeWeeks(game);
  const all = game.allQuests.map((/** @type {{ id: number }} */ { id }) => id);
  game.setCompletedQuestIds(all);
  game.setViewedQuestIds(all);
}

/** @type {Record<string, Scene>} */
export const progressScenes = {
  journal: { prepare: playSomeWeeks, open: inJournal() },
  "journal-new": { open: inJournal() },
  "journal-end": {
    prepare: finishAllQuests,
    open: async (page) => {
      await inJournal()(page);
      await page.getByRole("button", { name: "Legacy", exact: true }).scrollIntoViewIfNeeded();
    },
  },
  "journal-entry": { prepare: playSomeWeeks, open: inJournal("One Good Meal - available") },
  "journal-entry-ready": { prepare: playSomeWeeks, open: inJournal("Nice Wide Deck - available") },
  "journal-entry-tasks": { open: inJournal("Cook 10 Bluegill - available") },
  "journal-entry-art": {
    prepare: (game) => {
      playSomeWeeks(game);
      game.reachLevel(70, ...game.allSkills.map((/** @type {{ id: number }} */ { id }) => id));
      game.addItemStackToInventory([game.woodlandArtWolf, 1]);
    },
    open: inJournal("Art Collector - available"),
  },
  "journal-entry-done": { prepare: finishAllQuests, open: inJournal("Squatch Watch - completed") },
  "journal-way": {
    prepare: finishAllQuests,
    open: inJournal("Azurite Avenger - completed", /^Azurite Golem/),
  },
};

/*
 * Prepares the scenes of the expeditions echo in layers: knowEcho unlocks it for a trained
 * fighter, and beRich and run both build on that, one with ethereals and perks, the other with a
 * run under way. Scenes then differ mostly in the number of defeats and in the taps that follow.
 */
import { tap } from "../browser/tap.js";

/** @typedef {import("../browser/preparedGame.js").Game} Game */
/** @typedef {import("playwright-core").Page} Page */

export const toEcho = ["Show More Options", "Expeditions Echo"];

/** @param {Game} game */
export function knowEcho(game) {
  game.skipFirstHelps();
  game.reachLevel(60, game.attackSkill, game.strengthSkill, game.defenceSkill, game.healthSkill);
  game.setHasUnlockedExpeditionsEcho(true);
  game.setBestExpeditionsEchoEnemyIndex(9);
}

/** @param {Game} game */
export function beRich(game) {
  knowEcho(game);
  game.setNumExpeditionsEchoEthereals(12_640);
  game.setNumPerkPoints(10);
  for (const perk of game.expeditionsEchoPerks.slice(0, 10)) game.setPerkLevel(perk.id, 1);
  game.addItemStackToInventory([game.eternalCandle, 1]);
}

/** A run with some enemies beaten. @param {Game} game */
export function run(game, defeats = 0) {
  knowEcho(game);
  game.startExpeditionsEcho();
  game.addItemStackToInventory([game.cookedCoho, 40]);
  game.addItemStackToInventory([game.hemlockLogs, 120]);
  // Counts the enemies from index 0 on, so the next one to face has the index defeats. With 5,
  // those at 0 to 4 are counted and the one at 5 becomes the current enemy; with 0 the loop is
  // skipped and the first enemy stands there.
  for (let defeat = 0; defeat < defeats; defeat += 1) {
    game.countEchoDefeat(game.echoEnemyForIndex(defeat));
  }
  game.setCurrentEnemy(game.expeditionsEchoLocation, game.echoEnemyForIndex(defeats));
}

/** @type {Record<string, import("./scenes.js").Scene>} */
export const echoScenes = {
  "echo-shop": { prepare: knowEcho, open: tap(...toEcho) },
  "echo-shop-rich": { prepare: beRich, open: tap(...toEcho) },
  "echo-shop-run": { prepare: (game) => run(game, 5), open: tap(...toEcho) },
  "echo-perks": { prepare: beRich, open: tap(...toEcho, /^Perks Tab/) },
  "echo-perk": { prepare: beRich, open: tap(...toEcho, /^Perks Tab/, /^Basic Bundle/) },
  "echo-perks-run": { prepare: (game) => run(game, 5), open: tap(...toEcho, /^Perks Tab/) },
  "echo-help": { prepare: knowEcho, open: tap(...toEcho, "Open help overlay") },
  "echo-bar": { prepare: (game) => run(game, 5), open: tap("Inventory") },
  "echo-bar-combat": {
    prepare: (game) => {
      run(game, 28);
      // Set after the run has begun, so that the tap on "Combat" leads to its place.
      game.setSelectedCombatSpotId(game.expeditionsEchoLocation);
    },
    open: tap("Combat"),
  },
  "echo-bar-skill": { prepare: (game) => run(game, 5), open: tap("Skills Menu", "Mining") },
  "echo-free-potion": { prepare: (game) => run(game, 5), open: tap("Show More Options", "Shop") },
  "echo-question": {
    prepare: run,
    open: (page) => page.getByRole("button", { name: /Tap to end expedition/ }).click(),
  },
  "echo-end": {
    // The run is closed here already, after ten defeats, so the scene needs no taps.
    prepare: (game) => {
      run(game, 10);
      game.closeEchoRun();
    },
  },
};

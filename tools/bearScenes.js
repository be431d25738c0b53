/*
 * Describes scenes of the bear game, each with a prepare step that sets the game's state and a
 * chain of taps that leads to the view. The shared first taps open the game from the options.
 */
import { tap } from "./tap.js";

/** @typedef {import("./preparedGame.js").Game} Game */

const toBear = ["Show More Options", "Bear Game"];

/** @param {Game} game @param {number} wins */
export function knowEmily(game, wins = 1) {
  // From five wins on, the time of the last reward is set to now as well; fewer wins leave it
  // untouched.
  game.skipFirstHelps();
  game.markQuestViewed(game.questChallengerApproaches);
  game.setNumBearGamesWon(wins);
  if (wins >= 5) game.setLastBearGameRewardMillis(game.simulationAwareNowMillis());
}

/** @type {Record<string, import("./scenes.js").Scene>} */
export const bearScenes = {
  "bear-start": { prepare: (game) => knowEmily(game), open: tap(...toBear) },
  "bear-hunter": { prepare: (game) => knowEmily(game, 5), open: tap(...toBear, /^Space S3W/) },
  "bear-move": { prepare: (game) => knowEmily(game), open: tap(...toBear, /^Space S3W/, /^Space S2 /) },
  "bear-players": {
    prepare: (game) => knowEmily(game),
    open: tap(...toBear, "Change number of players", "Confirm"),
  },
  "bear-assistive": {
    // Builds on the usual preparation, then turns assistive mode on and marks the screen as seen.
    prepare: (game) => {
      knowEmily(game);
      game.setAssistiveMode(true);
      game.setHasSeenBearGameScreen(true);
    },
    open: tap(...toBear),
  },
};

import { tap } from "../browser/tap.js";

/** @typedef {import("../browser/preparedGame.js").Game} Game */

const toBear = ["Show More Options", "Bear Game"];

/** @param {Game} game @param {number} wins */
export function knowEmily(game, wins = 1) {
  game.skipFirstHelps();
  game.markQuestViewed(game.questChallengerApproaches);
  game.setNumBearGamesWon(wins);
  if (wins >= 5) game.setLastBearGameRewardMillis(game.simulationAwareNowMillis());
}

/** The ways of the hunters to a bear that only walks to and fro. */
const hunterWays = [
  ["S3", "S2", "S1", "W1", "N1", "N2"],
  ["S3E", "E3S", "E3", "E3N", "N3E"],
  ["S3W", "W3S", "W3", "W3N", "N3W"],
];

/** What two players tap until the bear is caught. */
function tapsOfAGame() {
  const steps = hunterWays.flatMap((way) => way.slice(1).map((to, step) => [way[step], to]));
  const moves = steps.flatMap((step, count) => [step, count % 2 === 0 ? ["N3", "N3W"] : ["N3W", "N3"]]);
  return moves
    .slice(0, -1)
    .flat()
    .map((space) => new RegExp(`^Space ${space} `));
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
  "bear-caught": {
    prepare: (game) => knowEmily(game),
    open: tap(...toBear, "Change number of players", "Confirm", ...tapsOfAGame()),
  },
  "bear-assistive": {
    prepare: (game) => {
      knowEmily(game);
      game.setAssistiveMode(true);
      game.setHasSeenBearGameScreen(true);
    },
    open: tap(...toBear),
  },
};

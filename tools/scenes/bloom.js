/*
 * Builds the scenes of the spring festival, all set at one fixed time in April. That time is
 * written without a zone, so it is read as local time. A prepare function either only makes the
 * town known or calls gatherWith to start a festival, and puts stars, flowers or turns in place
 * after that. The open functions share the taps of toFestival and add their own behind them.
 */
import { tap } from "../browser/tap.js";
import { knowTheTown } from "./events.js";

/** @typedef {import("../browser/preparedGame.js").Game} Game */

export const april = Date.parse("2026-04-15T10:00:00");

/** @param {Game} game @param {(game: Game) => readonly number[]} team @param {() => void} [choosePerk] */
export function gatherWith(game, team, choosePerk) {
  knowTheTown(game, 80);
  // The team is a function because its ids are read from the game, which exists only once a scene
  // is prepared.
  game.setSelectedTeam(game.bloomFestivalEvent, team(game));
  game.startBloomFestival();
  // Runs after the start of the festival. Scenes pass the bare function, so it is called without
  // the game as its "this". Left out, no perk is chosen, as "bloom-perks" needs.
  choosePerk?.();
  game.setCurrentPage("bloom_festival");
}

/** @type {(game: Game) => readonly number[]} */
export const threeHelpers = (game) => [game.bloomTeamTala, game.bloomTeamJoseph, game.bloomTeamCatarina];

const toFestival = ["Skills Menu", /^Seasonal Events Menu/, /^Spring/];

/** @type {Record<string, import("./scenes.js").Scene>} */
export const bloomScenes = {
  "bloom-menu": { at: april, prepare: (game) => knowTheTown(game, 80), open: tap(...toFestival) },
  "bloom-perks": { at: april, prepare: (game) => gatherWith(game, threeHelpers), open: tap(...toFestival) },
  "bloom-actions": {
    at: april,
    prepare: (game) => {
      gatherWith(game, threeHelpers, game.chooseThreeStarsPerk);
      game.onBloomBoxTap(1);
    },
    open: tap(...toFestival),
  },
  "bloom-pictures": {
    at: april,
    prepare: (game) => {
      gatherWith(game, threeHelpers, game.chooseRerollPerk);
      game.setShowBloomFestivalActionHelp(false);
    },
    open: tap(...toFestival, /^Instantly clear a flower/),
  },
  "bloom-william": {
    at: april,
    prepare: (game) => {
      gatherWith(game, () => [game.bloomTeamWilliam, game.bloomTeamCora], game.chooseThreeStarsPerk);
      // Flower 2 is in the list twice and is also the last type set below, so keep the two lines
      // in step.
      game.setBloomFestivalPickedFlowerIds([0, 2, 2, 5]);
      game.setLastFlowerTypeIdForBloomFestival(2);
    },
    open: tap(...toFestival),
  },
  "bloom-results": {
    at: april,
    prepare: (game) => {
      gatherWith(game, threeHelpers, game.chooseThreeStarsPerk);
      game.setNumBloomFestivalStars(57);
      game.setNumTurnsRemainingBloomFestival(0);
    },
    open: tap(...toFestival),
  },
  "bloom-hat": {
    at: april,
    // Differs from "bloom-results" only in the stars, 104 in place of 57; both have no turns left.
    prepare: (game) => {
      gatherWith(game, threeHelpers, game.chooseThreeStarsPerk);
      game.setNumBloomFestivalStars(104);
      game.setNumTurnsRemainingBloomFestival(0);
    },
    open: tap(...toFestival),
  },
  "bloom-help": {
    at: april,
    prepare: (game) => gatherWith(game, threeHelpers),
    open: tap(...toFestival, /^Show Help/i),
  },
  "bloom-guide": {
    at: april,
    prepare: (game) => gatherWith(game, threeHelpers),
    open: tap(...toFestival, "Open flower guide"),
  },
};

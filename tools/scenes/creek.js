import { tap } from "../browser/tap.js";
import { knowTheTown } from "./events.js";

/** @typedef {import("../browser/preparedGame.js").Game} Game */

export const raceDay = Date.parse("2026-07-10T10:00:00");

/** At the start of a race, with a team. @param {Game} game @param {readonly number[]} [team] */
export function raceWith(game, team = [game.teamMemberCatarina, game.teamMemberLerico]) {
  knowTheTown(game, 80);
  game.setSelectedTeam(game.creekToCoastEvent, team);
  game.startCreekToCoastRace();
}

/**
 * On the way, before a row that holds what is asked for.
 * @param {Game} game
 * @param {number} row Counted from 0.
 * @param {{ terrain?: number, baseHours?: number, event?: number }} [next] What lies straight ahead.
 * @param {readonly number[]} [items]
 */
export function raceTo(game, row, next = {}, items = [game.raceAcorn, game.raceBasket]) {
  raceWith(game);
  game.setRiverRaceTraderItemIds(items);
  game.setCreekToCoastRow(row);
  game.setLastChosenColumn(5);
  game.setCreekToCoastDuration(2 * row);
  /** @param {{ row: number, column: number }} space */
  const isNext = (space) => space.row === row && space.column === 5;
  game.saveRiverSpaces(
    game.riverSpaces().map((/** @type {any} */ space) => (isNext(space) ? { ...space, ...next } : space)),
  );
}

/** With an event to settle. @param {Game} game @param {number} event @param {number} [terrain] */
export function meetOnRiver(game, event, terrain = game.terrainDirt, row = 12) {
  raceTo(game, row, { terrain, event, baseHours: 3 });
  game.tapRiverSpace(row, 5);
}

/** Before the last row, in the clothes of the river. @param {Game} game @param {number} hours */
export function raceToLastRow(game, hours) {
  raceTo(game, 29, { terrain: game.terrainWater, event: game.noRiverEvent, baseHours: 2 });
  game.setCreekToCoastDuration(hours);
  game.setEquippedItemId(game.bodySlot, game.riverShirt);
  game.setEquippedItemId(game.legsSlot, game.riverShorts);
}

export const toRace = ["Skills Menu", /^Seasonal Events Menu/, /^Summer/];

/** @param {(game: Game) => void} prepare @param {...(string | RegExp)} taps */
const scene = (prepare, ...taps) => ({ at: raceDay, prepare, open: tap(...toRace, ...taps) });

/** @type {Record<string, import("./scenes.js").Scene>} */
export const creekScenes = {
  "creek-menu": scene((game) => knowTheTown(game, 80)),
  "creek-start": scene((game) => raceWith(game)),
  "creek-start-words": scene((game) => {
    raceWith(game);
    game.setShowCreekToCoastActionHelp(true);
  }),
  "creek-moves": scene((game) => {
    raceTo(game, 9);
    game.setSelectedTeam(game.creekToCoastEvent, [game.teamMemberCatarina]);
    game.saveStorm(0, { column: 5, isMovingRight: true });
  }),
  "creek-choices": scene((game) => {
    meetOnRiver(game, game.waterfallEvent, game.terrainWater);
    game.setNumSalmonBlessings(2);
    game.setHasRiverRaceTorchToken(true);
  }),
  "creek-cave": scene((game) => meetOnRiver(game, game.riverCaveEvent)),
  "creek-toss": scene((game) => meetOnRiver(game, game.tallTreeEvent), /^Choose: Repair/),
  "creek-blessings": scene((game) => meetOnRiver(game, game.wildlifeEvent)),
  "creek-blessings-words": scene((game) => {
    meetOnRiver(game, game.wildlifeEvent);
    game.setShowCreekToCoastActionHelp(true);
  }),
  "creek-post": scene((game) => meetOnRiver(game, game.tradingPostEvent)),
  "creek-guide": scene((game) => meetOnRiver(game, game.waterfallEvent, game.terrainWater), "Event Guide"),
  "creek-minimap": scene((game) => {
    raceTo(game, 6);
    game.setCreekToCoastMinimapUnlocked(true);
  }, "Open minimap"),
  "creek-team": scene((game) => raceTo(game, 3), "Team Members"),
  "creek-items": scene((game) => raceTo(game, 3), "Show items"),
  "creek-upgrades": scene((game) => {
    const items = game.allRiverItems.map((/** @type {{ id: number }} */ { id }) => id);
    raceTo(game, 3, {}, [...items, game.raceTreasureMap]);
  }, "Upgrades"),
  "creek-last-rows": scene((game) => raceToLastRow(game, 60)),
  "creek-results": scene((game) => {
    raceToLastRow(game, 55);
    game.tapRiverSpace(29, 5);
  }),
  "creek-challenges": scene((game) => {
    raceToLastRow(game, 22);
    game.tapRiverSpace(29, 5);
  }),
  "creek-help": scene((game) => raceWith(game), "Show Help"),
};

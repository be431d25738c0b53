import { tap } from "../browser/tap.js";

/** @typedef {import("../browser/preparedGame.js").Game} Game */
/** @typedef {import("playwright-core").Page} Page */

/** Somebody whom the town knows, with shells to spare. @param {Game} game */
export function knowTheTown(game, level = 62) {
  game.skipFirstHelps();
  game.reachLevel(level, ...game.allSkills.map((/** @type {{ id: number }} */ { id }) => id));
  game.setCurrentPlayerHealth(game.maxPlayerHealth());
  game.putBag(0, game.hugeBag, [
    [game.rareShell, 148],
    [game.cookedCoho, 1250],
    [game.steadyStaff, 1],
  ]);
  game.setNumSnowCoins(12);
  game.setNumSummerCoins(7);
  game.setNumSpringCoins(3);
}

/** In the warmest clothes there are, which bring most coins. @param {Game} game */
export function dressWarmly(game) {
  const clothes = [
    [game.helmSlot, game.mountainHat],
    [game.bodySlot, game.gloamDuster],
    [game.glovesSlot, game.mountainMitts],
    [game.legsSlot, game.mountainPants],
    [game.bootsSlot, game.mountainBoots],
    [game.ringSlot, game.borealRing],
    [game.weaponSlot, game.flamebringer],
    [game.shieldSlot, game.enchantedItemId(game.enchantShieldMountain, game.klyniteShield)],
  ];
  for (const [slot, item] of clothes) game.setEquippedItemId(/** @type {number} */ (slot), item);
}

/**
 * On the way up, with what lies around the team known.
 * @param {Game} game
 * @param {number} kind What the team meets.
 * @param {readonly boolean[]} flags
 */
export function climbTo(game, kind, flags = [false, false, true], key = "3-2") {
  knowTheTown(game);
  game.setSelectedTeam(game.mountainExpeditionEvent, [game.teamMemberDario, game.teamMemberOliver]);
  game.startMountainExpedition();
  game.chooseRevealPerk();
  const seen = { isRevealed: true, isResolved: true };
  const played = { choice: 0, heads: 4 };
  const weather = { kind: game.goodWeatherEvent, flags: [] };
  game.saveTriangle("1-2", { ...seen, event: weather, played });
  game.saveTriangle("2-2", {
    ...seen,
    event: { kind: game.rockslideEvent, flags: [] },
    played: { choice: 1, heads: 1 },
  });
  game.setStoredVisitedTriangles(["1-2", "2-2", key]);
  game.setStoredCurrentTriangle(key);
  game.saveTriangle(key, { isRevealed: true, isResolved: false, event: { kind, flags } });
  game.setMountainHealth(37);
  game.setMountainEnergy(30);
}

/** Before the largest toss of all. @param {Game} game */
export function meetBlizzard(game) {
  climbTo(game, game.blizzardEvent);
  dressWarmly(game);
  game.setSelectedTeam(game.mountainExpeditionEvent, [
    game.teamMemberMarie,
    game.teamMemberOliver,
    game.teamMemberDario,
  ]);
}

/** @param {string | RegExp} tile @param {...(string | RegExp)} names */
const fromCalendar = (tile, ...names) => tap("Skills Menu", /^Seasonal Events Menu/, tile, ...names);
const toMountain = (/** @type {(string | RegExp)[]} */ ...names) => fromCalendar(/^Winter/, ...names);

/** @param {(page: Page) => Promise<unknown>} open @param {number} millis */
const andWait = (open, millis) => async (/** @type {Page} */ page) => {
  await open(page);
  await page.clock.runFor(millis);
};

const knowTown = (/** @type {Game} */ game) => knowTheTown(game);

/** The seasonal events, for `npm run shots`. */
export const eventScenes = {
  "event-calendar": { prepare: knowTown, open: tap("Skills Menu", /^Seasonal Events Menu/) },
  "event-calendar-99": {
    prepare: (/** @type {Game} */ game) => knowTheTown(game, 99),
    open: tap("Skills Menu", /^Seasonal Events Menu/),
  },
  "event-menu-rewards": { prepare: knowTown, open: toMountain() },
  "event-menu-team": { prepare: knowTown, open: toMountain(/^Team Tab/) },
  "event-menu-hired": {
    prepare: knowTown,
    open: toMountain(/^Team Tab/, /^Dahlia/, /^Oliver/, /^Mateo/),
  },
  "event-menu-one": { prepare: knowTown, open: toMountain(/^Team Tab/, /^Oliver/) },
  "mountain-start": {
    prepare: (/** @type {Game} */ game) => {
      knowTheTown(game);
      game.startMountainExpedition();
    },
    open: toMountain(),
  },
  "mountain-help": {
    prepare: (/** @type {Game} */ game) => {
      knowTheTown(game);
      game.startMountainExpedition();
    },
    open: toMountain("Show Help"),
  },
  "mountain-moves": {
    prepare: (/** @type {Game} */ game) => {
      climbTo(game, game.goodWeatherEvent);
      game.saveTriangle("3-2", {
        isRevealed: true,
        isResolved: true,
        event: { kind: game.yetiEvent, flags: [] },
        played: { choice: 1, heads: 4 },
      });
    },
    open: toMountain(),
  },
  "mountain-yeti": {
    prepare: (/** @type {Game} */ game) => climbTo(game, game.yetiEvent),
    open: toMountain(),
  },
  "mountain-ice": {
    prepare: (/** @type {Game} */ game) => climbTo(game, game.fallingIceEvent),
    open: toMountain(),
  },
  "mountain-treasure": {
    prepare: (/** @type {Game} */ game) => climbTo(game, game.treasureEvent, [], "7-1"),
    open: toMountain(),
  },
  "mountain-toss": {
    prepare: meetBlizzard,
    open: andWait(toMountain(/^Choose: Hunker Down/), 4000),
  },
  "mountain-result": {
    prepare: meetBlizzard,
    open: andWait(toMountain(/^Choose: Hunker Down/, "Show the result"), 2000),
  },
  "mountain-second-peak": {
    prepare: (/** @type {Game} */ game) => {
      climbTo(game, game.goodWeatherEvent, [], "7-1");
      game.saveTriangle("7-1", {
        isRevealed: true,
        isResolved: false,
        event: { kind: game.goodWeatherEvent, flags: [] },
        played: { choice: 0, heads: 5 },
      });
    },
    open: toMountain(/OK/),
  },
  "mountain-guide": {
    prepare: (/** @type {Game} */ game) => climbTo(game, game.fallingIceEvent),
    open: toMountain("Event Guide"),
  },
};

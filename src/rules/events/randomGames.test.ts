/*
 * Plays long random games on an in-memory phone and checks after each step that the festival and
 * the bear game have given only what they may. Each seed starts a new game and draws 600 deeds
 * from a weighted list, while reloads, sleeps, clock changes, echoes and full bags come in
 * between. The deeds share the test's own count of coins and wins, and the time of the last tomes
 * is kept beside them. All choices of the test come from one seeded source.
 */
import { expect, test } from "vitest";
import { positionKey, solveBearGame } from "../../../e2e/perfectHunters";
import { bearBoardSpaces } from "../../content/events/bear/board";
import { bloomTeamMembers } from "../../content/events/bloom/team";
import { bloomFestivalEvent, seasonSpring } from "../../content/events/ids";
import { grassChest, luckyHat, smallBag, tomeOfWater } from "../../content/items/ids";
import { pickRandomSetMember, randomBelow, seededChance } from "../../device/chance";
import { dayMillis, hourMillis } from "../../device/clock";
import { memoryDevice } from "../../device/memoryDevice";
import { isExpeditionsEchoOpen } from "../../player/activity/echoPreparation";
import { allInventoryStacks } from "../../player/bags/bags";
import { startPlaying, stopPlaying } from "../../state/gameLoop";
import {
  getBloomFestivalStarted,
  getNumBloomFestivalStars,
  getNumSpringCoins,
  getNumTurnsRemainingBloomFestival,
  getStoredBloomBoxes,
  setNumBloomFestivalStars,
} from "../../state/values";
import { fillInventory, putBag, reopen } from "../../testing/testGame";
import { restoreStateAfterEcho, startExpeditionsEcho } from "../echo/echoRun";
import { openGame } from "../engine";
import { isBearGameOver } from "./bear/bearGame";
import {
  bearGameRewardIntervalMillis,
  closeBearGameOver,
  getBearGame,
  onBearSpaceTap,
  openBearGamePage,
  updateNumPlayers,
} from "./bear/bearPlay";
import { getNumBearGamePlayers } from "./bear/numBearGamePlayers";
import { bloomBoxes } from "./bloom/bloomBoard";
import * as bloom from "./bloom/bloomFestival";
import { setSelectedTeam } from "./seasonalEvents";
import { isSeasonEventOpen } from "./seasons";

/** `SEED=1000 GAMES=50 npx vitest run src/rules/events/randomGames.test.ts` plays others. */
const { SEED = 1, GAMES = 5 } = process.env;
/**
 * Values from the environment are text and the defaults are numbers, so both go through Number.
 * SEED=1000 with GAMES=50 gives the seeds 1000 to 1049.
 */
const seeds = Array.from({ length: Number(GAMES) }, (_, index) => Number(SEED) + index);
const april = new Date(2026, 3, 10, 10).getTime();
const steps = 600;
const { best } = solveBearGame();

/** What has come into the bags, or gone. */
function changeOf(deed: () => void) {
  // The entries are copied into a map before the deed, so that the deed can't change what it is
  // compared with.
  const before = new Map(allInventoryStacks());
  deed();
  const after = new Map(allInventoryStacks());
  // Both sets of keys are needed: an item that is gone entirely is found only in the first. Three
  // before and none after make a change of -3.
  return [...new Set([...before.keys(), ...after.keys()])]
    .map((item) => [item, (after.get(item) ?? 0) - (before.get(item) ?? 0)] as const)
    .filter(([, change]) => change !== 0);
}

test.each(seeds)("festival and bear game give what they should, and nothing else (seed %i)", async (seed) => {
  const chance = seededChance(seed);
  const phone = memoryDevice({ at: april, seed });
  await openGame(phone);
  startPlaying();
  openBearGamePage();
  // Before the first tomes any moment is late enough, so the interval check passes.
  let lastTomes = Number.NEGATIVE_INFINITY;
  let coins = 0;
  let wins = 0;

  // Imitates an impatient player: about three taps in ten come double, and the second must not pay
  // again.
  const twice = (tap: () => void) => {
    tap();
    if (chance() < 0.3) tap();
  };
  const begin = () => {
    if (getBloomFestivalStarted()) return;
    // Every member is drawn with a chance of 0.4 and at most three are kept, so a festival may
    // also begin with nobody.
    setSelectedTeam(
      bloomFestivalEvent,
      bloomTeamMembers
        .filter(() => chance() < 0.4)
        .slice(0, 3)
        .map(({ id }) => id),
    );
    bloom.startBloomFestival();
    if (chance() < 0.2) setNumBloomFestivalStars(95);
  };
  const walk = () => {
    for (let taps = randomBelow(30, chance); taps > 0; taps -= 1) {
      const turns = getNumTurnsRemainingBloomFestival();
      bloom.onBloomBoxTap(pickRandomSetMember(bloomBoxes, chance));
      // A tap takes one turn or none. It never costs two, and it never gives a turn back.
      expect([0, 1]).toContain(turns - getNumTurnsRemainingBloomFestival());
    }
  };
  const collect = () => {
    // Reckoned before the tap, while the stars still stand: 47 stars make 4 coins. Before the
    // festival is over nothing is added, so collecting too early must leave the balance as it was.
    if (bloom.isBloomFestivalOver()) coins += Math.floor(getNumBloomFestivalStars() / 10);
    twice(bloom.collectBloomFestivalCoins);
    expect(getNumSpringCoins()).toBe(coins);
  };
  const playBear = () => {
    for (let moves = 0; moves < 20 && !isBearGameOver(getBearGame()); moves += 1) {
      // The solution is followed only with one player; with two the method leaves without counting
      // a win.
      if (getNumBearGamePlayers() === 2) return;
      const { hunters } = getBearGame();
      const next = best.get(positionKey(getBearGame()))?.hunters ?? [];
      // The hunter to move stands in the present position but not in the next, and its goal is the
      // reverse. From 1, 2, 3 to 1, 2, 5 the taps go to 3 and then to 5.
      const from = hunters.find((hunter) => !next.includes(hunter)) ?? -1;
      const to = next.find((hunter) => !hunters.includes(hunter)) ?? -1;
      twice(() => onBearSpaceTap(from));
      // After a double tap no hunter may be selected any more; then one more tap is needed before
      // the goal is tapped.
      if (getBearGame().selected === undefined) onBearSpaceTap(from);
      twice(() => onBearSpaceTap(to));
    }
    wins += 1;
  };
  const reload = async () => {
    const kept = () => [
      getStoredBloomBoxes(),
      getNumBloomFestivalStars(),
      getNumTurnsRemainingBloomFestival(),
    ];
    // Read once before and once after the game is opened again: boxes, stars and turns must come
    // back unchanged from storage.
    const before = kept();
    await reopen(phone);
    expect(kept()).toEqual(before);
    openBearGamePage();
  };
  const perks = [bloom.chooseRerollPerk, bloom.chooseStartAnywherePerk, bloom.chooseThreeStarsPerk];
  // An entry that stands here several times is drawn more often: walking has three chances in 17.
  // Deeds are drawn whatever the state of the game, so taps at the wrong moment are tried as well.
  const deeds = [
    begin,
    begin,
    () => twice(pickRandomSetMember(perks, chance)),
    () => twice(pickRandomSetMember(perks, chance)),
    () => bloom.toggleBloomActionMode(pickRandomSetMember(bloom.bloomActions, chance).action),
    walk,
    walk,
    walk,
    collect,
    collect,
    () => twice(bloom.claimBloomReward),
    () => chance() < 0.1 && bloom.endBloomFestival(),
    () => onBearSpaceTap(randomBelow(bearBoardSpaces.length, chance)),
    playBear,
    () => twice(closeBearGameOver),
    () => twice(closeBearGameOver),
    () => updateNumPlayers(chance() < 0.2 ? 2 : 1),
  ];

  for (let step = 0; step < steps; step += 1) {
    if (chance() < 0.05) await reload();
    if (chance() < 0.1) phone.time.sleep(randomBelow(20 * hourMillis, chance));
    // The season ends, or begins again.
    if (chance() < 0.01) phone.time.sleep((isSeasonEventOpen(seasonSpring) ? 91 : 274) * dayMillis);
    // The phone's clock is set ahead, or back.
    if (chance() < 0.05) {
      phone.time.setClock(phone.time.now() + (chance() < 0.5 ? -1 : 1) * randomBelow(30 * dayMillis, chance));
      phone.time.advance(250);
      // With the clock set back, the last tomes would lie in the future. The next ones are then
      // measured from the new time; with the clock set ahead the old time stays.
      lastTomes = Math.min(lastTomes, phone.time.now());
    }
    if (chance() < 0.05) (isExpeditionsEchoOpen() ? restoreStateAfterEcho : startExpeditionsEcho)();
    if (chance() < 0.04) putBag(0, smallBag);
    if (chance() < 0.02) fillInventory(randomBelow(2, chance));
    // Only the deed itself is measured. Bags and echoes that the loop brings in above are already
    // in place when the first count is made.
    for (const [item, change] of changeOf(pickRandomSetMember(deeds, chance))) {
      expect([grassChest, luckyHat, tomeOfWater]).toContain(item);
      expect(change).toBeGreaterThan(0);
      // The hat comes singly, and never while the echo is open.
      if (item === luckyHat) expect([change, isExpeditionsEchoOpen()]).toEqual([1, false]);
      if (item !== tomeOfWater) continue;
      expect(change).toBe(2);
      expect(phone.time.now() - lastTomes).toBeGreaterThan(bearGameRewardIntervalMillis);
      lastTomes = phone.time.now();
    }
  }
  stopPlaying();
  // Without enough games played to this point, the checks above could pass although hardly
  // anything had happened.
  expect(wins).toBeGreaterThan(5);
});

/*
 * Plays the bloom festival on a memory device set to a spring day, and checks which stars, turns,
 * coins and items come of it. The first tests write a known board into the saved boxes and follow
 * a few taps by hand; the later ones leave the taps to seeded chance, to compare averages and then
 * to hold steps against what their boxes showed. Taps on the board count for nothing until a
 * festival is started and a perk chosen, so the tests begin with those calls.
 */
import { beforeEach, expect, test } from "vitest";
import {
  bloomTeamCatarina,
  bloomTeamCora,
  bloomTeamElijah,
  bloomTeamJoseph,
  bloomTeamLeif,
  bloomTeamSarah,
  bloomTeamTala,
  bloomTeamWilliam,
} from "../../../content/events/bloom/ids";
import { bloomFestivalEvent } from "../../../content/events/ids";
import { grassChest, luckyHat, springCoin } from "../../../content/items/ids";
import { pickRandomSetMember, randomBelow, seededChance } from "../../../device/chance";
import { type MemoryDevice, memoryDevice } from "../../../device/memoryDevice";
import { allInventoryStacks, countItemInInventory } from "../../../player/bags/bags";
import { everythingWritten } from "../../../state/store";
import {
  getBloomFestivalStarsHighScore,
  getBloomFestivalStarted,
  getCurrentBloomBoxId,
  getNumBloomFestivalStars,
  getNumPoppiesPicked,
  getNumSpringCoins,
  getNumTurnsRemainingBloomFestival,
  getStoredBloomBoxes,
  setLastFlowerTypeIdForBloomFestival,
  setNumBloomFestivalStars,
  setNumPoppiesPicked,
  setNumTurnsRemainingBloomFestival,
  setStoredBloomBoxes,
} from "../../../state/values";
import { closeEchoRun, startExpeditionsEcho } from "../../echo/echoRun";
import { openGame } from "../../engine";
import { setSelectedTeam } from "../seasonalEvents";
import { bloomBoxes, bloomFlowers, isBlooming, neighbouringBoxes, nextDay } from "./bloomBoard";
import {
  armedBloomAction,
  bloomActions,
  bloomValidMoves,
  chooseRerollPerk,
  chooseStartAnywherePerk,
  chooseThreeStarsPerk,
  claimBloomReward,
  collectBloomFestivalCoins,
  endBloomFestival,
  isDoubled,
  onBloomBoxTap,
  starsInBox,
  startBloomFestival,
  toggleBloomActionMode,
} from "./bloomFestival";

/**
 * Date counts months from 0, so 3 is April. The day has to lie in spring, or perks, actions and
 * taps would all be refused.
 */
const april = new Date(2026, 3, 15, 10).getTime();
/**
 * Kept outside the tests so that one of them can open the game again on the same device and find
 * what was saved.
 */
let phone: MemoryDevice;

async function openInSpring(seed = 1) {
  phone = memoryDevice({ at: april, seed });
  await openGame(phone);
}

beforeEach(() => openInSpring());

/** A board on which the same flower stands everywhere. */
function growEverywhere(entry: string) {
  // An entry lists kind, days to bloom, days in bloom and stars: "0,1,4,1" blooms after one day,
  // has 4 days in bloom and brings 1 star.
  setStoredBloomBoxes(bloomBoxes.map(() => entry));
}

test("a step leads to the first row, then to a neighbour, and lets a day pass", () => {
  startBloomFestival();
  // No perk is chosen yet, so this tap costs no turn and all 10 are left.
  onBloomBoxTap(0);
  expect(getNumTurnsRemainingBloomFestival()).toBe(10);
  chooseRerollPerk();
  expect(bloomValidMoves()).toEqual([0, 1, 2, 3]);
  growEverywhere("0,1,4,1");
  // Box 5 lies in the second row and is refused as a first step. Box 1 is accepted, and the day
  // that passes takes its flower from 1 day to 0, just in time to be picked.
  onBloomBoxTap(5);
  onBloomBoxTap(1);
  expect([getCurrentBloomBoxId(), getNumTurnsRemainingBloomFestival()]).toEqual([1, 9]);
  expect(getNumBloomFestivalStars()).toBe(1);
  expect(neighbouringBoxes(5).toSorted((one, other) => one - other)).toEqual([1, 4, 6, 9]);
  expect(getStoredBloomBoxes()[1]).toBe("null");
  // What wilts is gone before anybody comes.
  growEverywhere("5,-1,0,5");
  // Box 5 borders on box 1, so this is a step. The day takes the days in bloom from 0 to -1, which
  // removes the flower, and the sum stays at 1.
  onBloomBoxTap(5);
  expect(getNumBloomFestivalStars()).toBe(1);
});

test("a chest stays in the grass during an echo run, which would lose it", () => {
  startBloomFestival();
  chooseRerollPerk();
  // Kind 6 is the chest, here without stars. Three steps take its days in bloom in box 0 from 4 to
  // 1, so it still stands there for the last tap.
  growEverywhere("6,-1,4,0");
  startExpeditionsEcho();
  onBloomBoxTap(0);
  closeEchoRun();
  expect(countItemInInventory(grassChest)).toBe(0);
  onBloomBoxTap(1);
  onBloomBoxTap(0);
  expect(countItemInInventory(grassChest)).toBe(2);
});

test("team members change what a flower is worth", () => {
  setSelectedTeam(bloomFestivalEvent, [bloomTeamSarah, bloomTeamCora, bloomTeamLeif]);
  startBloomFestival();
  chooseRerollPerk();
  growEverywhere("5,-1,4,5");
  setLastFlowerTypeIdForBloomFestival(5);
  onBloomBoxTap(0);
  // Sarah adds 1 to the 5 stars in the first row, and Cora doubles the 6 because the last kind was
  // set to 5 as well.
  expect(getNumBloomFestivalStars()).toBe(12);
  growEverywhere("0,-1,4,1");
  setNumPoppiesPicked(3);
  onBloomBoxTap(4);
  // Box 4 is outside the first row and the last kind differs, so only Leif counts: 1 + 2 * 3 = 7,
  // and 12 + 7 = 19.
  expect([getNumBloomFestivalStars(), getNumPoppiesPicked()]).toEqual([19, 4]);
});

test("a free start holds until the first step, whatever else is done before", async () => {
  setSelectedTeam(bloomFestivalEvent, [bloomTeamCatarina, bloomTeamElijah]);
  startBloomFestival();
  chooseStartAnywherePerk();
  // Elijah can keep it for later, and changes his mind.
  toggleBloomActionMode("freeMove");
  // Opening again reads what was stored, so the note that the free start was put away has to be
  // written first.
  await everythingWritten();
  await openGame(phone);
  expect(bloomValidMoves()).toEqual([0, 1, 2, 3]);
  toggleBloomActionMode("freeMove");
  growEverywhere("0,-1,4,1");
  toggleBloomActionMode("clearFlower");
  onBloomBoxTap(3);
  // Clearing a flower is no step. No box has been entered yet, so the free start arms itself
  // again.
  expect([armedBloomAction(), bloomFlowers()[3]]).toEqual(["freeMove", undefined]);
  onBloomBoxTap(10);
  // The step used up one of two free moves. The one that is left is not armed by itself.
  expect([getCurrentBloomBoxId(), armedBloomAction()]).toEqual([10, undefined]);
});

test("the coins are paid once, a festival that is quit pays none, and a hundred stars win the hat", () => {
  startBloomFestival();
  chooseThreeStarsPerk();
  chooseThreeStarsPerk();
  expect(getNumBloomFestivalStars()).toBe(3);
  setNumBloomFestivalStars(109);
  collectBloomFestivalCoins();
  // Turns are left, so collecting does nothing yet.
  expect(getNumSpringCoins()).toBe(0);
  setNumTurnsRemainingBloomFestival(0);
  claimBloomReward();
  claimBloomReward();
  collectBloomFestivalCoins();
  collectBloomFestivalCoins();
  // 109 stars make 10 coins. The first collection ends the festival, which stops the second, and
  // the second claim finds the hat owned.
  expect([getNumSpringCoins(), countItemInInventory(luckyHat), getBloomFestivalStarted()]).toEqual([
    10,
    1,
    false,
  ]);
  startBloomFestival();
  setNumBloomFestivalStars(200);
  endBloomFestival();
  expect([getNumSpringCoins(), getBloomFestivalStarsHighScore()]).toEqual([10, 200]);
  expect(countItemInInventory(springCoin)).toBe(0);
});

test("a festival at random brings 12.9 stars in 10 turns and 18.1 in 14", () => {
  const chance = seededChance(3);
  const festivals = 5000;
  for (const [turns, stars] of [
    [10, 12.9],
    [14, 18.1],
  ] as const) {
    let sum = 0;
    for (let festival = 0; festival < festivals; festival += 1) {
      startBloomFestival();
      chooseRerollPerk();
      // Stands in for gear: an ocean total of 8 would give the 14 turns.
      setNumTurnsRemainingBloomFestival(turns);
      while (getNumTurnsRemainingBloomFestival() > 0)
        onBloomBoxTap(pickRandomSetMember(bloomValidMoves(), chance));
      // Has to be read before the festival ends, which sets the stars back to 0.
      sum += getNumBloomFestivalStars();
      endBloomFestival();
    }
    expect(Math.abs(sum / festivals - stars)).toBeLessThan(0.3);
  }
});

const everybody = [
  bloomTeamJoseph,
  bloomTeamSarah,
  bloomTeamTala,
  bloomTeamElijah,
  bloomTeamLeif,
  bloomTeamCatarina,
  bloomTeamCora,
  bloomTeamWilliam,
];

test.each([11, 12, 13])("whatever is tapped, a step brings what its box showed (seed %i)", (seed) => {
  const chance = seededChance(seed);
  for (let festival = 0; festival < 60; festival += 1) {
    const team = everybody.filter(() => chance() < 0.4).slice(0, 3);
    setSelectedTeam(bloomFestivalEvent, team);
    startBloomFestival();
    pickRandomSetMember([chooseRerollPerk, chooseStartAnywherePerk, chooseThreeStarsPerk], chance)();
    // Taken after the perk, since a free start raises the free moves from 1 to 2.
    const allowed = new Map(bloomActions.map(({ action, getUses }) => [action, getUses()]));
    while (getNumTurnsRemainingBloomFestival() > 0) {
      if (chance() < 0.3) toggleBloomActionMode(pickRandomSetMember(bloomActions, chance).action);
      const box = randomBelow(bloomBoxes.length, chance);
      const flower = bloomFlowers()[box];
      // For a box with a flower nextDay draws no chance, so this look ahead matches what the step
      // will do.
      const tomorrow = flower && nextDay(flower, chance);
      // Stays undefined, and unchecked, for an empty box, a flower not yet in bloom and one that
      // is gone by tomorrow.
      const shown =
        flower && tomorrow && isBlooming(flower)
          ? starsInBox(flower, box) * (isDoubled(flower) ? 2 : 1)
          : undefined;
      const [turns, stars] = [getNumTurnsRemainingBloomFestival(), getNumBloomFestivalStars()];
      onBloomBoxTap(box);
      const isStep = getNumTurnsRemainingBloomFestival() < turns;
      const gained = getNumBloomFestivalStars() - stars;
      // A tap that takes no turn must bring no stars. The last step is not compared, because
      // William can double the whole sum there.
      if (!isStep) expect(gained).toBe(0);
      else if (shown !== undefined && turns > 1) expect(gained).toBe(shown);
    }
    for (const { action, getUses } of bloomActions) {
      expect(getUses()).toBeGreaterThanOrEqual(0);
      expect(getUses()).toBeLessThanOrEqual(allowed.get(action) ?? 0);
    }
    collectBloomFestivalCoins();
  }
  expect(allInventoryStacks().every(([item, count]) => count > 0 && item !== luckyHat)).toBe(true);
  expect(countItemInInventory(grassChest)).toBeGreaterThanOrEqual(0);
});

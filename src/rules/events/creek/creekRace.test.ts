/*
 * Tests the creek race on a game held in memory, down to its stored values. Tables and hand-laid
 * boards pin what a space costs, what a choice changes and how a race ends; a thousand dealt
 * rivers and a thousand random races look for what the tables miss. Racer plays such a race tap by
 * tap, picks from what is on offer, repeats taps and compares the values before and after. Draws
 * come from seeds, and the random runs name theirs when they fail, so a failing run can be played
 * again. A new game opens before each test, so no progress is shared.
 */
import { isDeepStrictEqual } from "node:util";
import { beforeEach, describe, expect, test } from "vitest";
import * as ids from "../../../content/events/creek/ids";
import { allRiverItems, riverUpgrades } from "../../../content/events/creek/raceItems";
import { riverEvents } from "../../../content/events/creek/riverEvents";
import { creekTeamMembers } from "../../../content/events/creek/team";
import { creekToCoastEvent as event } from "../../../content/events/ids";
import { bodySlot, bootsSlot, helmSlot, legsSlot } from "../../../content/inventory/ids";
import {
  bluegill,
  driftwoodChest,
  hugeBag,
  masteryPotion,
  paddle,
  rareShell,
  riverHat,
  riverSandals,
  riverShirt,
  riverShorts,
} from "../../../content/items/ids";
import { allSkills } from "../../../content/progression/skills";
import {
  type Chance,
  pickRandomSetMember,
  pickSeveral,
  randomBelow,
  seededChance,
} from "../../../device/chance";
import { dayMillis } from "../../../device/clock";
import { type MemoryDevice, memoryDevice } from "../../../device/memoryDevice";
import { allInventoryStacks, countItemInInventory, hasInventoryRoomFor } from "../../../player/bags/bags";
import { applyPotionDose } from "../../../player/effects/effects";
import { type MessageNotice, takeNotices } from "../../../state/notices";
import { setCurrentPage } from "../../../state/pages/pages";
import { copyOfAllValues, everythingWritten } from "../../../state/store";
import * as values from "../../../state/values";
import { leaveStoryBehind, oneOfEach, putBag, reachLevel, takeMessages } from "../../../testing/testGame";
import { openGame } from "../../engine";
import { finishToss } from "../coinToss";
import { type ChoiceDetails, changeNotice, changeText, choiceDetails } from "../eventChoices";
import { setSelectedTeam } from "../seasonalEvents";
import { isBlessingOffered, takeBlessing } from "./blessings";
import * as race from "./creekRace";
import { generateRiverEvents, riverWidth } from "./dealRiver";
import { claimChallengeItem, claimOutfitColour, raceChallenges } from "./raceChallenges";
import {
  clearPendingMove,
  isTorchShown,
  playedRiverChoice,
  playRiverChoice,
  riverResult,
  riverRoll,
} from "./raceChoice";
import {
  isUpgradeMade,
  isUpgradeReady,
  makeRiverUpgrade,
  offeredRaceItems,
  takeRiverItem,
} from "./raceItems";
import { riverMoves, tapRiverSpace } from "./raceMoves";
import { coastRow, dugoutHearts, raceRow, riverColumnCount, riverRowCount, styleBonus } from "./raceProgress";
import {
  chosenRaceItems,
  pendingSpace,
  type RiverSpace,
  riverSight,
  riverSpaceAt,
  riverSpaces,
  saveRiverSpaces,
  saveStorm,
  spaceHours,
} from "./riverBoard";
import { riverChoiceBoard } from "./riverChoices";

/**
 * Without an offset the string is read as local time, so it is noon on 10 July in whatever zone
 * the tests run, and the summer event is open.
 */
const summer = Date.parse("2026-07-10T12:00:00");

/** `SEED=7 npx vitest run --project rules src/rules/events/creek` plays other races. */
const { SEED = "1" } = process.env;

/**
 * The default is evaluated at each call, so a call without a phone gets a new device with no
 * stored values. Notices of the opening are dropped, as later checks compare what a test itself
 * caused.
 */
async function goToTheCreek(phone = memoryDevice({ at: summer, seed: Number(SEED) })) {
  await openGame(phone);
  leaveStoryBehind();
  setCurrentPage("creek_to_coast");
  takeNotices();
  return phone;
}

beforeEach(async () => {
  await goToTheCreek();
  putBag(0, hugeBag);
});

/** A board of calm water, but for some spaces. */
function putBoard(...others: readonly (Partial<RiverSpace> & Pick<RiverSpace, "row" | "column">)[]) {
  // Dropping the stored board first makes riverSpaces() give its default one, so nothing of an
  // earlier river shines through. An override replaces only the fields it names.
  values.setStoredRiverSpaces(undefined);
  saveRiverSpaces(
    riverSpaces().map((space) => ({
      ...space,
      ...others.find(({ row, column }) => row === space.row && column === space.column),
    })),
  );
}

describe("what a space costs", () => {
  const { terrainWater, terrainSand, terrainTrees, terrainDirt, rapidsEvent } = ids;
  const sand = { row: 5, column: 5, terrain: terrainSand, baseHours: 4 };
  const waterBeside = [3, 7].map((column) => ({ row: 5, column, terrain: terrainWater }));
  interface Case {
    readonly space: Partial<RiverSpace> & Pick<RiverSpace, "row" | "column">;
    readonly land?: readonly number[];
    readonly storms?: readonly [number, number];
    readonly items?: readonly number[];
    readonly hearts?: number;
    readonly bears?: number;
    readonly team?: readonly number[];
    readonly hours: number;
  }
  const calm = { row: 2, column: 5, baseHours: 2 };
  const rapids = { row: 10, column: 5, baseHours: 2, event: rapidsEvent };
  // Rapids of 2 base hours in a storm cost 2 + 3 + 2 = 7, and without hearts 11. Lerico is spared
  // both additions and pays 2, or 1 with the key. Three bears would bring trees of 2 hours to -1,
  // but 1 is the least; two bears and an acorn make 6 - 2 - 1 = 3. Storms wrap round the edges:
  // one at column 10 also reaches column 0, and the other way round.
  test.each<[string, Case]>([
    ["calm water", { space: calm, hours: 2 }],
    ["a storm beyond the right edge", { space: { ...calm, row: 11, column: 0 }, storms: [10, 5], hours: 5 }],
    ["a storm beyond the left edge", { space: { ...calm, row: 9, column: 10 }, storms: [0, 5], hours: 5 }],
    ["just below the first storm", { space: { ...calm, row: 12, column: 10 }, storms: [10, 5], hours: 2 }],
    ["the second storm's long arm", { space: { ...calm, row: 21, column: 0 }, storms: [5, 9], hours: 5 }],
    [
      "the second storm's missing corner",
      { space: { ...calm, row: 22, column: 0 }, storms: [5, 9], hours: 2 },
    ],
    ["rapids in a storm", { space: rapids, storms: [5, 5], hours: 7 }],
    ["Lerico", { space: rapids, storms: [5, 5], team: [ids.teamMemberLerico], hours: 2 }],
    [
      "Lerico with the key",
      { space: rapids, storms: [5, 5], team: [ids.teamMemberLerico], items: [ids.raceWoodenKey], hours: 1 },
    ],
    ["swimming through rapids in a storm", { space: rapids, storms: [5, 5], hearts: 0, hours: 11 }],
    [
      "the same with the key",
      { space: rapids, storms: [5, 5], hearts: 0, items: [ids.raceWoodenKey], hours: 9 },
    ],
    [
      "the same in a balloon",
      { space: rapids, storms: [5, 5], hearts: 0, items: [ids.raceWoodenKey, ids.raceBalloon], hours: 2 },
    ],
    ["an acorn between two waters", { space: sand, items: [ids.raceAcorn], hours: 3 }],
    ["an acorn far from water", { space: sand, land: [3, 7], items: [ids.raceAcorn], hours: 4 }],
    ["an acorn on water", { space: calm, items: [ids.raceAcorn], hours: 2 }],
    ["three bears", { space: { ...sand, terrain: terrainTrees, baseHours: 2 }, bears: 3, hours: 1 }],
    ["bears on sand", { space: sand, bears: 3, hours: 4 }],
    [
      "bears and an acorn",
      { space: { ...sand, terrain: terrainTrees, baseHours: 6 }, bears: 2, items: [ids.raceAcorn], hours: 3 },
    ],
  ])(
    "%s",
    (_name, { space, land = [], storms = [5, 5], items = [], hearts = 2, bears = 0, team = [], hours }) => {
      // The acorn cases hang on columns 3 and 7, two away from the sand at 5. As water they bring
      // its 4 hours to 3; listed in `land` they become dirt, and the 4 stay.
      const beside = waterBeside.map((one) =>
        land.includes(one.column) ? { ...one, terrain: terrainDirt } : one,
      );
      putBoard(space, ...beside);
      for (const [id, column] of storms.entries()) saveStorm(id as 0 | 1, { column, isMovingRight: true });
      values.setRiverRaceTraderItemIds(items);
      values.setCreekToCoastDugoutHearts(hearts);
      values.setNumBearBlessings(bears);
      setSelectedTeam(event, team);
      expect(spaceHours(riverSpaceAt(space.row, space.column) as RiverSpace)).toBe(hours);
    },
  );
});

test("a thousand rivers: as wide as they should be, open to the sea, and stored as they were dealt", () => {
  const { terrainWater } = ids;
  const teams = [[], ...creekTeamMembers.map(({ id }) => [id])];
  for (let round = 0; round < 1000; round += 1) {
    const team = teams[round % teams.length] as readonly number[];
    const about = `seed ${SEED}, round ${round}, team ${team}`;
    setSelectedTeam(event, team);
    // With Qwintif the race starts in row 1, so row 0 is left out of the checks.
    const start = team.includes(ids.teamMemberQwintif) ? 1 : 0;
    const dealt = generateRiverEvents(riverSpaces());
    saveRiverSpaces(dealt);
    // Stricter than toEqual, which takes a missing field and an undefined one for the same.
    expect(isDeepStrictEqual(riverSpaces(), dealt), about).toBe(true);
    let reached: readonly number[] = [];
    for (let row = start; row < coastRow; row += 1) {
      const spaces = dealt.slice(row * riverColumnCount, (row + 1) * riverColumnCount);
      const water = spaces.filter(({ terrain }) => terrain === terrainWater).map(({ column }) => column);
      expect(water.length, about).toBe(riverWidth(row));
      const before = reached;
      const isReached = (column: number) => before.some((other) => Math.abs(column - other) <= 1);
      // A step goes to the next row and at most one column aside: from water in 4 and 5 the
      // columns 3 to 6 can be entered, but not 7. The first row is open in its whole width. The
      // check below then asks that no water is left out, so the river has no arm that can't be
      // reached from the row before.
      reached = row === start ? water : water.filter(isReached);
      expect(reached.length, `${about}, row ${row}`).toBe(water.length);
      // In row 25 all water must be a waterfall, and with Catarina in the team all land of row 9
      // must be tall trees. Elsewhere it is enough that a space costs something.
      const isFittingTheRow = ({ event: kind, terrain, baseHours }: RiverSpace) => {
        const isWater = terrain === terrainWater;
        if (row === 25 && isWater && kind !== ids.waterfallEvent) return false;
        const isCatarinas = row === 9 && !isWater && team.includes(ids.teamMemberCatarina);
        return baseHours > 0 && (!isCatarinas || kind === ids.tallTreeEvent);
      };
      expect(spaces.every(isFittingTheRow), `${about}, row ${row}`).toBe(true);
    }
    const sea = dealt.slice(coastRow * riverColumnCount);
    expect(sea.every(({ event: kind, baseHours }) => kind === ids.oceanEvent && baseHours === 0)).toBe(true);
    expect(dealt.length).toBe(riverRowCount * riverColumnCount);
  }
});

const itemCount = () => allInventoryStacks().reduce((sum, [, count]) => sum + count, 0);

const counted = () => ({
  hours: values.getCreekToCoastDuration(),
  hearts: dugoutHearts(),
  rows: raceRow(),
  minimap: Number(values.getCreekToCoastMinimapUnlocked()),
  items: itemCount(),
});

/** What a card promises, in the form of `counted`. */
function promised({ pass, fail, always }: ChoiceDetails, isPassed: boolean) {
  // A change that names no word is one of items. What a choice does in any case is added to what
  // the coins decide, so a heart lost in one list and won in the other come to 0.
  const sum = { hours: 0, hearts: 0, rows: 0, minimap: 0, items: 0 };
  for (const { word = "items", amount } of [...(isPassed ? pass : fail), ...always]) {
    sum[word as keyof typeof sum] += amount;
  }
  return sum;
}

/** Puts the team before an event on the land of its second row. */
function meet(kind: number) {
  // The values set below leave room both ways: 50 hours can fall without ending at 0, and 2 hearts
  // can drop or rise within 0 to 5. The old pending space and choice are cleared before the tap,
  // so the team has nothing left to settle when it enters row 1.
  putBoard({ row: 1, column: 5, terrain: ids.terrainDirt, event: kind });
  values.setCreekToCoastStarted(true);
  values.setRiverRaceTraderItemIds([ids.raceAcorn]);
  values.setCreekToCoastDuration(50);
  values.setCreekToCoastDugoutHearts(2);
  values.setCreekToCoastMinimapUnlocked(false);
  values.setCreekToCoastRow(1);
  values.setLastChosenColumn(5);
  values.setStoredPendingMove(undefined);
  values.setRiverRacePlayedChoice(undefined);
  tapRiverSpace(1, 5);
  takeNotices();
}

test("what each of the 16 choices changes is what its card and its notices tell, whoever is in the team", async () => {
  let face = 0;
  // Every draw returns `face`: 0 makes each coin heads and so a pass, 0.9 makes each tails. The
  // loop below assigns to this same variable, which is how one device serves both outcomes.
  await goToTheCreek({ ...memoryDevice({ at: summer }), chance: () => face } as MemoryDevice);
  putBag(0, hugeBag);
  reachLevel(99, ...allSkills.map(({ id }) => id));
  const played = new Set<string>();
  for (const member of [undefined, ids.teamMemberBraiqCrax]) {
    setSelectedTeam(event, member === undefined ? [] : [member]);
    for (const { id, choices } of riverEvents) {
      for (const [index, choice] of choices.entries()) {
        for (face of [0, 0.9]) {
          meet(id);
          // Without its coin nobody finds the hat of the cave.
          values.setHasRiverRaceTorchToken(true);
          // Read before playing, because the torch is spent on the toss and its coin would then be
          // missing from the card.
          const details = choiceDetails(riverChoiceBoard, choice);
          const isPassed = face === 0;
          const about = `${details.label}, ${isPassed ? "passed" : "failed"}`;
          const before = counted();
          playRiverChoice(index);
          const expected = promised(details, isPassed);
          const after = counted();
          for (const word of ["hours", "hearts", "rows", "minimap", "items"] as const) {
            expect(after[word] - before[word], `${about}: ${word}`).toBe(expected[word]);
          }
          // The values have changed already, but the result stays hidden until the toss ends.
          expect(riverResult(), about).toBeUndefined();
          finishToss(event);
          expect(riverResult(), about).toBe(isPassed ? "passed" : "failed");
          const told = takeNotices().filter((notice): notice is MessageNotice => notice.kind === "message");
          const changes = [...details.always, ...(isPassed ? details.pass : details.fail)];
          expect(
            told.map(({ text, spoken }) => [text, spoken]),
            about,
          ).toEqual(changes.map((one) => [changeText(one), changeNotice(riverChoiceBoard, one).spoken]));
          played.add(`${id} ${details.label}`);
        }
      }
    }
  }
  expect(played.size).toBe(16);
});

/**
 * Gives the whole card, not only its heads, of the first choice with this label. A misspelt label
 * passes undefined on, which the cast hides from the type check.
 */
const heads = (choice: string) => {
  const found = riverEvents.flatMap(({ choices }) => choices).find(({ label }) => label === choice);
  return choiceDetails(riverChoiceBoard, found as never);
};

test("the torch, salmon and Braiq Crax change what white water asks for", () => {
  reachLevel(30, ...allSkills.map(({ id }) => id));
  values.setNumSalmonBlessings(2);
  values.setHasRiverRaceTorchToken(true);
  expect([heads("Charge Through").heads, heads("Charge Through").coins]).toEqual([4, 7]);
  setSelectedTeam(event, [ids.teamMemberBraiqCrax]);
  expect([heads("Charge Through").heads, heads("Portage").heads, heads("Rest").heads]).toEqual([3, 1, 2]);
  meet(ids.tallTreeEvent);
  expect(isTorchShown()).toBe(true);
  playRiverChoice(0);
  // The torch adds a coin to one toss. It is no longer shown once a choice is played, but the card
  // of Rest keeps its 4 coins until clearPendingMove; then it has 3.
  expect([riverRoll()?.coins.length, heads("Rest").coins, isTorchShown()]).toEqual([4, 4, false]);
  finishToss(event);
  clearPendingMove();
  expect(heads("Rest").coins).toBe(3);
});

/** Somebody who races as chance has it, and often taps twice. */
class Racer {
  moves = 0;
  /**
   * Decides what the racer does. The game draws from `river` instead, so that what the game uses
   * up can't change the racer's next decision.
   */
  readonly chance: Chance;
  private taps = 0;
  /**
   * An object rather than a bare function, because the phone looks up `river.chance` at each draw:
   * a new stream put in it works at once, without touching the phone.
   */
  private readonly river: { chance: Chance };
  constructor(
    private phone: MemoryDevice,
    private readonly seed: number,
  ) {
    this.chance = seededChance(seed);
    this.river = { chance: seededChance(seed) };
    this.usePhone(phone);
  }

  private get about() {
    return `seed ${this.seed}, tap ${this.taps}`;
  }

  private pick<Member>(members: readonly Member[]) {
    return pickRandomSetMember(members, this.chance);
  }

  /**
   * Replaces the device's own chance. A racer on a phone used before needs this too, or the game
   * would go on drawing from the previous racer's stream.
   */
  private usePhone(phone: MemoryDevice) {
    this.phone = phone;
    Object.assign(phone, { chance: () => this.river.chance() });
  }

  begin() {
    const level = this.pick([1, 40, 70, 99]);
    reachLevel(level, ...allSkills.map(({ id }) => id));
    if (this.chance() < 0.3) applyPotionDose(masteryPotion, this.phone.time.now());
    const members = creekTeamMembers.map(({ id }) => id);
    setSelectedTeam(event, pickSeveral(randomBelow(4, this.chance), members, this.chance));
    const isDressed = this.chance() < 0.5;
    for (const [slot, item] of [
      [helmSlot, riverHat],
      [bodySlot, riverShirt],
      [legsSlot, riverShorts],
      [bootsSlot, riverSandals],
    ] as const) {
      values.setEquippedItemId(slot, isDressed ? item : undefined);
    }
    // The first bag only tells how many slots it has. Shells then fill one slot and the other
    // items slots - 1 - free more, which leaves `free` empty; with 0 there may be no room for a
    // chest.
    const { kind } = putBag(0, hugeBag);
    const free = this.pick([kind.slots - 1, 1, 0]);
    putBag(0, hugeBag, [[rareShell, 120], ...oneOfEach(bluegill, kind.slots - 1 - free)]);
    race.startCreekToCoastRace();
  }

  /** All that a second tap and a new start must leave as they are. */
  state() {
    return [
      counted(),
      pendingSpace(),
      playedRiverChoice(),
      offeredRaceItems(),
      chosenRaceItems(),
      { ...riverSight(), spaces: values.getStoredRiverSpaces() },
      values.getHasRiverRaceTorchToken(),
      values.getNumSummerCoins(),
      raceChallenges(),
    ];
  }

  /**
   * The first tap may change anything, the second nothing: what it was meant for must be gone or
   * settled by then.
   */
  private twice(tap: () => void) {
    tap();
    const once = this.state();
    tap();
    expect(isDeepStrictEqual(this.state(), once), this.about).toBe(true);
  }

  private move() {
    const moves = riverMoves();
    const space = this.pick(moves);
    const cost = spaceHours(space);
    const before = counted();
    const hadRoom = hasInventoryRoomFor(driftwoodChest);
    this.twice(() => tapRiverSpace(space.row, space.column));
    const after = counted();
    // Without room for the chest the move is refused as a whole: no hours, no row.
    if (space.event === ids.treasureChestEvent && !hadRoom) {
      expect(after, this.about).toEqual(before);
      // Makes room, for else three chests could end the race.
      putBag(0, hugeBag, [[rareShell, 120]]);
      return;
    }
    this.moves += 1;
    // The style bonus comes off with the move that reaches the coast, and after the floor of 0: 58
    // hours and a cost of 2, with a bonus of 3, would make 57.
    const bonus = after.rows >= coastRow ? styleBonus() : 0;
    expect(after.hours, this.about).toBe(Math.max(0, before.hours + cost) - bonus);
    expect(after.items - before.items, this.about).toBe(space.event === ids.treasureChestEvent ? 1 : 0);
  }

  private choose(space: RiverSpace) {
    const { choices = [] } = riverEvents.find(({ id }) => id === space.event) ?? {};
    const index = randomBelow(choices.length, this.chance);
    const details = choiceDetails(riverChoiceBoard, choices[index] as never);
    const before = counted();
    this.twice(() => playRiverChoice(index));
    const result = playedRiverChoice();
    // The toss isn't finished, so riverResult would still be undefined here; the pass is worked
    // out from the heads needed.
    const isPassed = result !== undefined && result.heads >= result.requiredSuccesses;
    const expected = result ? promised(details, isPassed).items : 0;
    expect(counted().items - before.items, this.about).toBe(expected);
    // A refused choice leaves no result and the same event waiting, for which the next tap draws a
    // choice again.
    expect(result === undefined, this.about).toBe(details.refusal !== undefined);
  }

  /** One tap on something that is on offer. */
  act() {
    this.taps += 1;
    // A new stream for each tap: race 10003 draws from 10003002 at its second one. However much a
    // tap or a new start has drawn, the next tap begins at the same point, which lets a reloaded
    // race be compared with one played through. Taps stay below 200, so races with different seeds
    // share no tap's stream.
    this.river.chance = seededChance(this.seed * 1000 + this.taps);
    const space = pendingSpace();
    const offered = offeredRaceItems();
    const upgrade = this.pick(riverUpgrades);
    // The order of these cases matters. A wildlife space, and one whose choice is played, are
    // still pending, so `space` by itself is asked only after them.
    if (this.chance() < 0.2 && isUpgradeReady(upgrade) && !isUpgradeMade(upgrade)) {
      this.twice(() => makeRiverUpgrade(upgrade.id));
    } else if (offered.length > 0) {
      const item = this.pick(offered);
      // A second tap can't take it again.
      this.twice(() => takeRiverItem(item));
      expect(chosenRaceItems(), this.about).toContain(item);
    } else if (isBlessingOffered()) {
      const blessing = randomBelow(3, this.chance);
      this.twice(() => takeBlessing(blessing));
    } else if (playedRiverChoice()) {
      finishToss(event);
      this.twice(clearPendingMove);
      expect(pendingSpace(), this.about).toBeUndefined();
    } else if (space) this.choose(space);
    else this.move();
    expect(dugoutHearts(), this.about).toBeGreaterThanOrEqual(0);
    expect(dugoutHearts(), this.about).toBeLessThanOrEqual(5);
  }

  /** Autumn comes, and nothing moves until the next summer. */
  async waitForSummer() {
    // At the coast a race counts as running in any season, so there would be nothing to check.
    if (raceRow() >= coastRow) return;
    const before = counted();
    // 100 days lead out of summer, and 265 more make a full year, so the race goes on at the same
    // time of year.
    this.phone.time.sleep(100 * dayMillis);
    if (!race.isRacing()) {
      // Moves, items and a choice are tried whatever the race is waiting for; out of season none
      // may change the counts.
      for (const { row, column } of riverMoves()) tapRiverSpace(row, column);
      for (const { id } of allRiverItems) takeRiverItem(id);
      playRiverChoice(0);
      expect(counted(), this.about).toEqual(before);
    }
    this.phone.time.sleep(265 * dayMillis);
  }

  async reload() {
    const before = this.state();
    // The values are copied only when the writes are done, else the new device could start from an
    // older state.
    await everythingWritten();
    // The new phone takes over the old one's time, and gets the racer's chance before the game
    // opens on it.
    this.usePhone(memoryDevice({ at: this.phone.time.now(), values: copyOfAllValues() }));
    await openGame(this.phone);
    setCurrentPage("creek_to_coast");
    expect(this.state(), this.about).toEqual(before);
  }

  /** Goes on to the coast; returns what is left of the race. */
  async run({ reloads = false, waits = false } = {}) {
    this.begin();
    while (!race.isRaceFinished()) {
      this.act();
      if (reloads) await this.reload();
      if (waits && this.chance() < 0.02) await this.waitForSummer();
      // Without a limit, a race that doesn't come to its end would keep the loop running for good.
      expect(this.taps, this.about).toBeLessThan(200);
    }
    expect(this.moves, this.about).toBeLessThanOrEqual(coastRow);
    const hours = values.getCreekToCoastDuration();
    expect(values.getCreekToCoastHighScore(), this.about).toBeLessThanOrEqual(hours);
    const coins = values.getNumSummerCoins();
    this.twice(race.creekToCoastRaceEnd);
    // The first limit above the hours decides: 45 is not below 40 but below 50, and pays 6. From
    // 80 on none fits, and 1 is paid.
    const pay = [
      [40, 8],
      [50, 6],
      [60, 4],
      [80, 2],
    ].find(([below = 0]) => hours < below);
    expect(values.getNumSummerCoins() - coins, this.about).toBe(pay?.[1] ?? 1);
    takeMessages();
    return [hours, counted(), values.getStoredRiverSpaces(), chosenRaceItems()];
  }
}

test("a thousand races cost what their spaces say, come to their end and pay once", async () => {
  for (let round = 0; round < 1000; round += 1) {
    // One game serves 100 races, so coins, high score and spaces of a race are still there when
    // the next begins.
    const phone = round % 100 === 0 ? await goToTheCreek() : undefined;
    if (phone) lastPhone = phone;
    await new Racer(lastPhone as MemoryDevice, Number(SEED) * 10_000 + round).run({
      waits: round % 10 === 0,
    });
  }
});
/**
 * Declared below the test that uses it, which works because the test's body runs only after the
 * whole module has been evaluated.
 */
let lastPhone: MemoryDevice | undefined;

test("a new start between any two taps changes nothing", async () => {
  for (let round = 0; round < 50; round += 1) {
    const seed = Number(SEED) * 10_000 + round;
    const ends = [];
    for (const reloads of [false, true]) {
      ends.push(await new Racer(await goToTheCreek(), seed).run({ reloads }));
    }
    expect(ends[1], `seed ${seed}`).toEqual(ends[0]);
  }
});

describe("the end of a race", () => {
  /** Before the last row, on calm water. */
  function reachLastRow(hours: number) {
    race.startCreekToCoastRace();
    putBoard({ row: 29, column: 4, terrain: ids.terrainSand, event: ids.shortcutEvent });
    // Taking an item settles the opening offer. Which one it is depends on chance, so the acorn
    // replaces it, and the last move costs the same at every run.
    takeRiverItem(offeredRaceItems()[0] as number);
    values.setRiverRaceTraderItemIds([ids.raceAcorn]);
    values.setCreekToCoastDuration(hours);
    values.setCreekToCoastRow(29);
    values.setLastChosenColumn(5);
  }

  test("the style bonus comes once, and the high score when nothing can change it any more", () => {
    values.setEquippedItemId(bodySlot, riverShirt);
    values.setEquippedItemId(legsSlot, riverShorts);
    expect(styleBonus()).toBeGreaterThan(0);
    reachLastRow(60);
    tapRiverSpace(29, 4);
    const atCoast = values.getCreekToCoastDuration();
    // The shortcut is still to be settled, so the score keeps its starting 1000 although the coast
    // is reached.
    expect(values.getCreekToCoastHighScore()).toBe(1000);
    playRiverChoice(0);
    // Refused while the event is open, as the 0 coins below show.
    race.creekToCoastRaceEnd();
    finishToss(event);
    expect(race.isRaceFinished()).toBe(false);
    clearPendingMove();
    // The hours are those of the arrival, so the bonus was not taken a second time.
    expect([values.getCreekToCoastDuration(), values.getCreekToCoastHighScore()]).toEqual([atCoast, atCoast]);
    expect([race.isRaceFinished(), values.getNumSummerCoins()]).toEqual([true, 0]);
  });

  test("each challenge is claimed once by who has met it", () => {
    const met = () => raceChallenges().map(({ isMet, isDone }) => [isMet, isDone]);
    // 39 + 2 = 41 hours just miss the first challenge, and 38 + 2 = 40 meet it. While it isn't
    // met, it is the only one listed.
    reachLastRow(39);
    tapRiverSpace(29, 5);
    expect(values.getCreekToCoastDuration()).toBe(41);
    expect(met()).toEqual([[false, false]]);
    reachLastRow(38);
    claimChallengeItem();
    expect(countItemInInventory(paddle)).toBe(0);
    tapRiverSpace(29, 5);
    // Before the last rows nothing but water was entered.
    expect(met()).toEqual([
      [true, false],
      [true, false],
      [false, false],
      [false, false],
    ]);
    // An expedition holds the claim back but doesn't use it up, for the same colour is unlocked
    // below.
    values.setExpeditionsEchoStartMillis(summer);
    takeMessages();
    claimOutfitColour("orange");
    expect([takeMessages(), values.getHasUnlockedRiverOutfitOrange()]).toEqual([
      ["expedition in progress"],
      false,
    ]);
    values.setExpeditionsEchoStartMillis(undefined);
    // Only the orange one is met, and its second try finds it claimed, so four tries give one
    // message.
    for (const colour of ["pink", "orange", "green", "orange"] as const) claimOutfitColour(colour);
    expect(takeMessages()).toEqual(["orange option unlocked"]);
    claimChallengeItem();
    claimChallengeItem();
    expect(countItemInInventory(paddle)).toBe(1);
  });
});

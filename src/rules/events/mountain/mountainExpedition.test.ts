/*
 * Tests the mountain expedition against a game opened on an in-memory device, with the clock and,
 * where needed, the chance under the test's control. Small tests set up one event or one stored
 * text and look at the result. The large ones compare what a choice announces with what it changes
 * for each kind, team and outcome, or let a seeded `Climber` tap at random while a tally of
 * expected gains is kept. `goToTheMountain` has to run before anything else, since it opens the
 * game whose state the helpers read and write.
 */
import { beforeEach, describe, expect, test } from "vitest";
import { mountainExpeditionEvent as event, seasonWinter } from "../../../content/events/ids";
import {
  crevasseEvent,
  fallingIceEvent,
  goodWeatherEvent,
  rockslideEvent,
  treasureEvent,
} from "../../../content/events/mountain/ids";
import { mountainEvents } from "../../../content/events/mountain/mountainEvents";
import { mountainTeamMembers } from "../../../content/events/mountain/team";
import { bodySlot, glovesSlot, helmSlot, legsSlot } from "../../../content/inventory/ids";
import {
  bluegill,
  frozenChest,
  hugeBag,
  masteryPotion,
  mountainCoat,
  mountainHat,
  mountainMitts,
  mountainPants,
  rareShell,
  yetiToken,
} from "../../../content/items/ids";
import { communitySkill } from "../../../content/progression/ids";
import { allSkills } from "../../../content/progression/skills";
import { type Chance, pickRandomSetMember, randomBelow, seededChance } from "../../../device/chance";
import { dayMillis } from "../../../device/clock";
import { type MemoryDevice, memoryDevice } from "../../../device/memoryDevice";
import { allInventoryStacks, countItemInInventory } from "../../../player/bags/bags";
import { applyPotionDose } from "../../../player/effects/effects";
import { startPlaying, stopPlaying } from "../../../state/gameLoop";
import { type MessageNotice, takeNotices } from "../../../state/notices";
import { setCurrentPage } from "../../../state/pages/pages";
import { copyOfAllValues, everythingWritten } from "../../../state/store";
import * as values from "../../../state/values";
import {
  leaveStoryBehind,
  oneOfEach,
  putBag,
  reachLevel,
  stayAway,
  takeMessages,
} from "../../../testing/testGame";
import { openGame } from "../../engine";
import { finishToss, forgetToss, isCoinRollPassed, tossCoins } from "../coinToss";
import {
  alwaysText,
  type ChoiceDetails,
  changeText,
  choiceDetails,
  choiceSpokenText,
  failText,
  passText,
} from "../eventChoices";
import { buyEventShopItem, eventStartCost, startSeasonalEvent, toggleTeamMember } from "../eventMenu";
import { setSelectedTeam } from "../seasonalEvents";
import { isSeasonEventOpen } from "../seasons";
import { dealMountainEvents } from "./dealBoard";
import { type MountainEvent, mountainBoard, mountainChoices, offeredChoices } from "./mountainChoices";
import * as climb from "./mountainExpedition";
import { coldDamagePerMove, mountainPeakIndex } from "./mountainStrength";
import { allTriangleKeys, peakTriangle, saveTriangle, triangleOf, trianglePlace } from "./triangles";

/**
 * Without an offset this is read as local time. It lies within the winter season, which a run
 * needs in order to go on.
 */
const winter = Date.parse("2026-01-10T12:00:00");

/**
 * The notices are emptied last, so that a test finds only those of its own doing. The device is
 * returned for tests that move its clock.
 */
async function goToTheMountain(phone = memoryDevice({ at: winter })) {
  await openGame(phone);
  leaveStoryBehind();
  values.setHasSeenMountainExpeditionHelp(true);
  startPlaying();
  setCurrentPage("mountain_expedition");
  takeNotices();
  return phone;
}

beforeEach(async () => {
  await goToTheMountain();
});

const all = { isRevealed: false, isResolved: false };

/** Puts the team before an event, at the foot of the mountain. */
function meet(met: MountainEvent) {
  // A toss left from the round before would still count as running, so it is forgotten first.
  // Health and energy are set to fixed amounts to make the rounds comparable.
  forgetToss(event);
  values.setMountainHealth(50);
  values.setMountainEnergy(40);
  values.setStoredCurrentTriangle("1-1");
  saveTriangle("1-1", { ...all, event: met });
}

/** Each kind with its hidden flips one way and the other. */
const allEvents: readonly MountainEvent[] = mountainEvents.flatMap(({ id, flags }) =>
  (flags ? [true, false] : [true]).map((side) => ({ kind: id, flags: [side, side, side] })),
);

/**
 * The keys are the names that changes carry on a card, because `promised` looks amounts up by them
 * and `toEqual` compares the two objects key by key.
 */
const counted = () => ({
  Health: values.getMountainHealth(),
  Energy: values.getMountainEnergy(),
  "Snow Coin": values.getNumSnowCoins(),
  "Yeti Token": countItemInInventory(yetiToken),
  items: allInventoryStacks().reduce((sum, [, count]) => sum + count, 0),
});

/** What a card promises, in the form of `counted`. */
function promised({ pass, fail, always, afterwards }: ChoiceDetails, isPassed: boolean) {
  // Only one of `pass` and `fail` applies, while `always` and `afterwards` apply either way.
  const changes = [...(isPassed ? pass : fail), ...always, ...afterwards];
  const sumOf = (name: string) =>
    changes.filter((change) => change.name === name).reduce((sum, { amount }) => sum + amount, 0);
  // One name can occur in several changes, so amounts are added up: -10 energy always and +5
  // afterwards promise -5. `items` counts just the changes that name an item.
  return {
    Health: sumOf("Health"),
    Energy: sumOf("Energy"),
    "Snow Coin": sumOf("Snow Coin"),
    "Yeti Token": sumOf("Yeti Token"),
    items: changes.reduce((sum, { item, amount }) => sum + (item === undefined ? 0 : amount), 0),
  };
}

function difference(before: ReturnType<typeof counted>, after: ReturnType<typeof counted>) {
  const names = Object.keys(before) as (keyof typeof before)[];
  return Object.fromEntries(names.map((name) => [name, after[name] - before[name]]));
}

test("what a choice changes is what card, guide, notices and spoken texts tell, whoever is in the team", async () => {
  // The device's chance reads this variable at each call, so assigning it later decides the coins
  // of the next toss.
  let face = 0;
  const phone = await goToTheMountain({
    ...memoryDevice({ at: winter }),
    chance: () => face,
  } as MemoryDevice);
  // Prizes need room in the bags; a full bag would make the counted items differ from the promised
  // ones.
  putBag(0, hugeBag);
  values.setMountainExpeditionStarted(true);
  reachLevel(99, ...allSkills.map(({ id }) => id));
  const played = new Set<string>();
  for (const potion of [false, true]) {
    if (potion) applyPotionDose(masteryPotion, phone.time.now());
    for (const member of [undefined, ...mountainTeamMembers]) {
      setSelectedTeam(event, member ? [member.id] : []);
      for (const met of allEvents) {
        for (const [index] of mountainChoices(met).entries()) {
          // The loop assigns the outer `face`: with 0 the choice passes, with 0.9 it fails.
          for (face of [0, 0.9]) {
            meet(met);
            // Taken after `meet` and before the choice is played, so that the card is read in the
            // state the player would see it in.
            const details = choiceDetails(mountainBoard, mountainChoices(met)[index] as never);
            const before = counted();
            climb.playMountainChoice(index);
            const isPassed = face === 0;
            const about = `${details.label}, ${member?.name}, ${isPassed ? "passed" : "failed"}`;
            // The amounts are compared before the toss is finished, which shows that a choice is
            // paid when it is played and not when its result is seen.
            expect(difference(before, counted()), about).toEqual(promised(details, isPassed));
            finishToss(event);
            expect(climb.triangleResult("1-1"), about).toBe(isPassed ? "passed" : "failed");
            phone.time.advance(1100);
            const told = takeNotices().filter((notice): notice is MessageNotice => notice.kind === "message");
            const result = isPassed ? details.pass : details.fail;
            // Here the order matters, unlike in the sums above: notices come as the fixed changes,
            // then those of the result, then what follows afterwards.
            const changes = [...details.always, ...result, ...details.afterwards];
            expect(
              told.map(({ text }) => text),
              about,
            ).toEqual(changes.map(changeText));
            // A change of -5 energy has to be spoken as "minus 5 Energy", with the sign as a word.
            const said = changes.map(
              ({ amount, name }) => `${amount < 0 ? "minus" : "plus"} ${Math.abs(amount)} ${name}`,
            );
            expect(
              told.map(({ spoken }) => spoken),
              about,
            ).toEqual(said);
            const spoken = choiceSpokenText(details).split("\n");
            const lines = [...result.map(isPassed ? passText : failText), ...details.always.map(alwaysText)];
            // The spoken text may hold further lines, for example about the other outcome, so only
            // the presence of these is checked.
            expect(spoken, about).toEqual(expect.arrayContaining(lines));
            // A set, since the same choice is met again for each member, outcome and potion state.
            played.add(`${met.kind} ${details.label}`);
          }
        }
      }
    }
  }
  // The prize of a treasure is one of two.
  expect(played.size).toBe(25);
});

test("each choice passes as often as its chance says", () => {
  reachLevel(60, ...allSkills.map(({ id }) => id));
  // With this many tosses the standard deviation of a share is at most about 0.0035 (at a chance
  // of one half), so the tolerance of 0.02 is more than five times that.
  const tosses = 20_000;
  for (const met of allEvents) {
    for (const choice of offeredChoices(met)) {
      // The last argument asks for details with the raised bar known, which leaves a single chance
      // to compare with.
      const [chance = 0] = choiceDetails(mountainBoard, choice, true).chances;
      let passes = 0;
      for (let toss = 0; toss < tosses; toss += 1) {
        if (isCoinRollPassed(tossCoins(mountainBoard, choice))) passes += 1;
      }
      expect(Math.abs(passes / tosses - chance), `${choice.label}`).toBeLessThan(0.02);
    }
  }
});

test("a hidden flip shows in no number before the toss, unless Mateo is there", () => {
  // With both flags false the bar is raised whichever of them the choice reads.
  const [block] = mountainChoices({ kind: fallingIceEvent, flags: [false, false] });
  const uncertain = choiceDetails(mountainBoard, block as never);
  // While the flip is hidden, the card shows the ordinary 3 heads and the chances of both cases
  // side by side.
  expect([uncertain.heads, uncertain.chances]).toEqual([3, [0.5, 0]]);
  setSelectedTeam(event, [4]);
  // The same `block` gives other details now, because the board asks about the team each time
  // details are made. Only the 6 heads that really apply are left, with their one chance.
  const known = choiceDetails(mountainBoard, block as never);
  expect([known.heads, known.chances]).toEqual([6, [0]]);
});

test("each board has something bad in its second row and a crevasse in its third, and higher ones are harsher", () => {
  const bad = [rockslideEvent, fallingIceEvent];
  for (const peakIndex of [0, 1, 2]) {
    // Dealing is random, so each of the three peak heights is tried on many boards; one board
    // would prove little.
    for (let board = 0; board < 1000; board += 1) {
      dealMountainEvents(peakIndex);
      const kinds = allTriangleKeys.map(
        (key) => [trianglePlace(key)[0], triangleOf(key).event.kind] as const,
      );
      // Rows count from 0 here: 1 is the second row from the foot, 2 the third and 6 the seventh.
      const has = (wantedRow: number, wanted: readonly number[]) =>
        kinds.some(([row, kind]) => row === wantedRow && wanted.includes(kind));
      expect(has(1, bad) && has(2, [crevasseEvent])).toBe(true);
      if (peakIndex > 0) expect(has(6, [treasureEvent])).toBe(true);
      if (peakIndex > 1) expect(kinds.some(([, kind]) => kind === goodWeatherEvent)).toBe(false);
    }
  }
});

test("a team sees what its members promise", () => {
  setSelectedTeam(event, [1, 5]);
  // Starting again deals a new board each time, so the promise is tried on fifty of them.
  for (let start = 0; start < 50; start += 1) {
    climb.startMountainExpedition();
    const seen = allTriangleKeys.map(triangleOf).filter(({ isRevealed }) => isRevealed);
    expect(seen).toHaveLength(6);
    expect(seen.some(({ event: { kind } }) => kind === crevasseEvent)).toBe(true);
  }
});

describe("health and energy", () => {
  test("the perk lifts energy over its bound, until it next changes", () => {
    climb.startMountainExpedition();
    values.setMountainEnergy(95);
    climb.chooseEnergyPerk();
    // The second call must do nothing, for the perk is taken already: 95 + 15 = 110, not 125.
    climb.chooseEnergyPerk();
    expect(values.getMountainEnergy()).toBe(110);
    meet({ kind: rockslideEvent, flags: [] });
    values.setMountainEnergy(110);
    climb.playMountainChoice(0);
    expect(values.getMountainEnergy()).toBe(100);
  });

  test("the cold ends a run at once, a choice with its confirmation, and a peak pays before", async () => {
    climb.startMountainExpedition();
    // A team can't move before its perk is chosen. The ten health it gives don't matter, as the
    // next line sets the health anyway.
    climb.chooseHealthPerk();
    values.setMountainHealth(6);
    climb.moveToTriangle("1-1");
    // The cold takes 5 here: 6 leaves 1 and the run goes on, while 5, tried next, leaves 0 and
    // ends it.
    expect([values.getMountainHealth(), values.getMountainExpeditionStarted()]).toEqual([1, true]);
    climb.startMountainExpedition();
    climb.chooseHealthPerk();
    values.setMountainHealth(5);
    climb.moveToTriangle("1-1");
    // Losing resets the run, so health is back at its starting 50. Where the team fell can be read
    // only from the lost climb.
    expect([values.getMountainHealth(), values.getMountainExpeditionStarted()]).toEqual([50, false]);
    expect(climb.getLostClimb()?.current).toBe("1-1");
    // Notices weren't taken between the two moves, so the -5 of the first run is still among them.
    expect(takeNotices()).toMatchObject([
      { text: "-5" },
      { text: "-5" },
      { kind: "announcement", text: "You were defeated!" },
    ]);
    climb.startMountainExpedition();
    values.setStoredCurrentTriangle(peakTriangle);
    saveTriangle(peakTriangle, { ...all, event: { kind: goodWeatherEvent, flags: [] } });
    climb.playMountainChoice(0);
    finishToss(event);
    // Even with no health left, confirming on the peak pays its coin before the run ends.
    values.setMountainHealth(0);
    climb.confirmTriangleResult();
    expect([values.getNumSnowCoins(), values.getMountainExpeditionStarted()]).toEqual([1, false]);
  });
});

test("whoever leaves during a toss finds its result, and hears nothing of it elsewhere", async () => {
  const phone = await goToTheMountain();
  climb.startMountainExpedition();
  meet({ kind: goodWeatherEvent, flags: [] });
  climb.playMountainChoice(0);
  phone.time.advance(500);
  // Half a second in, the coins are still falling: there is no verdict yet, and confirming must
  // not settle the triangle.
  expect(climb.triangleResult("1-1")).toBeUndefined();
  climb.confirmTriangleResult();
  expect(triangleOf("1-1").isResolved).toBe(false);
  takeNotices();
  setCurrentPage("inventory");
  phone.time.advance(20_000);
  // Long after the toss has run out, another page must not have been told of it, though the result
  // is there to be found.
  expect(takeNotices().filter(({ kind }) => kind !== "screen")).toEqual([]);
  expect(climb.triangleResult("1-1")).toBeDefined();
});

test.each([
  ["nothing", ""],
  ["another kind", "1,1,1,0,77,-1,-1,-1,0,3,1"],
  ["no numbers", "1,1,0,0,x,,,,,"],
])("a triangle that says %s is good weather that nobody has seen", (_name, text) => {
  // The store counts rows and columns from 0 and the keys from 1, so "03" is the triangle "1-4".
  values.setStoredTriangle("03", text);
  expect(triangleOf("1-4")).toEqual({ ...all, event: { kind: goodWeatherEvent, flags: [] } });
});

test("a choice that the event doesn't have, or without heads, was not played", () => {
  for (const [played, expected] of [
    ["2,1", undefined],
    ["0,-1", undefined],
    ["1,30", { choice: 1, heads: 30 }],
  ] as const) {
    // Only the choice and its heads vary. A choice of 2 is out of range for this event and heads
    // of -1 mean that nothing was tossed, so neither counts as played.
    values.setStoredTriangle("00", `1,1,0,0,7,-1,1,-1,${played},1`);
    expect(triangleOf("1-1").played).toEqual(expected);
  }
});

/** All that a new start must leave as it is. */
function boardNow() {
  const triangles = allTriangleKeys.map(triangleOf);
  return [triangles, climb.currentTriangle(), mountainPeakIndex(), coldDamagePerMove(), counted()];
}

/** Somebody who taps whatever comes to hand, often twice. */
class Climber {
  phone: MemoryDevice;
  constructor(
    private readonly chance: Chance,
    private readonly about: string,
  ) {
    // The device's seed is drawn from the climber's own chance, so one seed fixes the whole climb
    // and a failure can be played again.
    this.phone = memoryDevice({ at: winter, seed: randomBelow(1e9, chance) });
  }

  private pick<Member>(members: readonly Member[]) {
    return pickRandomSetMember(members, this.chance);
  }

  async begin(slots: "empty" | "nearly full" | "full") {
    await goToTheMountain(this.phone);
    reachLevel(this.pick([40, 79, 80, 99]), communitySkill);
    // How many slots stay empty. With 2 free, a prize can fit at one time and not at another.
    const free = { empty: 25, "nearly full": 2, full: 0 }[slots];
    const { kind } = putBag(0, hugeBag);
    // The first call only tells how many slots the bag has. The shells take one slot and single
    // other items fill the rest but for the free ones: a bag of 100 with 2 free would get 97.
    putBag(0, hugeBag, [[rareShell, 100_000], ...oneOfEach(bluegill, kind.slots - 1 - free)]);
    const clothes = [
      [helmSlot, mountainHat],
      [bodySlot, mountainCoat],
      [glovesSlot, mountainMitts],
      [legsSlot, mountainPants],
    ] as const;
    for (const [slot, item] of clothes) values.setEquippedItemId(slot, item);
  }

  /** One tap and what it may change: the shells, the coins, and the items of the bags. */
  async act() {
    const before = { shells: countItemInInventory(rareShell), ...counted() };
    // Read before the tap, because starting may change what the next start costs.
    const cost = eventStartCost(event);
    const wasRunning = values.getMountainExpeditionStarted();
    const key = climb.currentTriangle();
    const choice = randomBelow(3, this.chance);
    // No triangle at the foot of the mountain, and no choice when the event has fewer than three;
    // both give undefined, and the tap must then change nothing.
    const offered = key && mountainChoices(triangleOf(key).event)[choice];
    const details = offered && choiceDetails(mountainBoard, offered);
    const peakIndex = mountainPeakIndex();
    // Nothing is expected to change unless a branch below says so, which is how a double payment
    // or a lost item is found.
    const expected = { shells: 0, coins: 0, items: 0 };
    // The six rare actions are listed once and the four of the climb twelve times each, so 48 of
    // 54 taps go to climbing.
    const action = this.pick([
      ...["start", "hire", "buy", "potion", "wait", "reload"],
      ...Array.from({ length: 12 }, () => ["move", "choose", "confirm", "perk"]).flat(),
    ]);
    if (action === "start") {
      startSeasonalEvent(seasonWinter, climb.startMountainExpedition);
      // The price is due only if this tap really started a run. It is in shells, which are items
      // too, hence both entries.
      if (!wasRunning && values.getMountainExpeditionStarted()) {
        expected.shells = -cost;
        expected.items = -cost;
      }
    } else if (action === "hire") toggleTeamMember(event, randomBelow(9, this.chance));
    else if (action === "buy") {
      const chests = countItemInInventory(frozenChest);
      buyEventShopItem(event, frozenChest);
      // The shop may refuse, so the price of 3 coins is expected only when a chest has arrived.
      if (countItemInInventory(frozenChest) > chests) Object.assign(expected, { coins: -3, items: 1 });
    } else if (action === "potion") applyPotionDose(masteryPotion, this.phone.time.now());
    else if (action === "wait") {
      // The season may close meanwhile, and later open again.
      if (!isSeasonEventOpen(seasonWinter)) stayAway(this.phone, 270 * dayMillis);
      else if (this.chance() < 0.1) stayAway(this.phone, 80 * dayMillis);
      else this.phone.time.advance(this.pick([300, 5000, 600_000]));
    } else if (action === "reload") await this.reload();
    else if (action === "move") {
      // Mostly upwards, for a climb that goes astray is soon too cold.
      const wanted = climb
        .moveCandidates()
        .toSorted()
        .at(this.chance() < 0.8 ? -1 : 0);
      // One move in five goes to any triangle at all. `moveToTriangle` has to ignore those that
      // the team can't reach.
      climb.moveToTriangle(this.chance() < 0.2 ? this.pick(allTriangleKeys) : (wanted ?? peakTriangle));
    } else if (action === "perk") {
      this.pick([climb.chooseRevealPerk, climb.chooseHealthPerk, climb.chooseEnergyPerk])();
    } else if (action === "confirm") {
      // Otherwise the confirmation may come while the coins still fall, and must then be ignored.
      if (this.chance() < 0.8) finishToss(event);
      // Has to be asked before confirming, since that deals a new board and moves the team back to
      // its foot.
      const isPeak = key === peakTriangle && climb.isResultShown() && climb.isClimbing();
      climb.confirmTriangleResult();
      if (isPeak) expected.coins = 1;
      // If the team reached the peak with no health left, the run is over and the height is reset
      // instead.
      if (isPeak && values.getMountainExpeditionStarted()) expect(mountainPeakIndex()).toBe(peakIndex + 1);
    } else if (key && !triangleOf(key).played) {
      climb.playMountainChoice(choice);
      const { played } = triangleOf(key);
      const roll = climb.currentRoll();
      // A refused choice leaves nothing played, and then no change is expected.
      if (played && roll && details) {
        const card = promised(details, isCoinRollPassed(roll));
        Object.assign(expected, { coins: card["Snow Coin"], items: card.items });
      }
      // The second tap on the same choice must neither pay nor cost anything again.
      climb.playMountainChoice(choice);
    }
    const after = { shells: countItemInInventory(rareShell), ...counted() };
    const changed = {
      shells: after.shells - before.shells,
      coins: after["Snow Coin"] - before["Snow Coin"],
      items: after.items - before.items,
    };
    expect(changed, `${action}: ${this.about}`).toEqual(expected);
    takeMessages();
  }

  /** The game is closed and opened again. */
  private async reload() {
    const before = boardNow();
    stopPlaying();
    // The values are copied only once everything is written, as the new device starts from that
    // copy.
    await everythingWritten();
    this.phone = memoryDevice({
      at: this.phone.time.now(),
      values: copyOfAllValues(),
      seed: randomBelow(1e9, this.chance),
    });
    await goToTheMountain(this.phone);
    expect(boardNow(), this.about).toEqual(before);
  }

  /** What must hold at any time; with room in the bags there is always a way on. */
  check(hasRoom: boolean) {
    expect(values.getMountainHealth(), this.about).toBeGreaterThanOrEqual(0);
    expect(values.getMountainHealth(), this.about).toBeLessThanOrEqual(100);
    // Energy has no upper check here, because its perk may lift it over 100.
    expect(values.getMountainEnergy(), this.about).toBeGreaterThanOrEqual(0);
    if (!hasRoom || !climb.isClimbing()) return;
    // A running toss would hide the result, and the climb would look stuck although it only has to
    // wait.
    finishToss(event);
    const key = climb.currentTriangle();
    const choices = key ? mountainChoices(triangleOf(key).event) : [];
    // One way is enough: a perk to choose, a triangle to move to, a result to confirm, or a choice
    // that isn't refused.
    const canGoOn =
      climb.isPerkOffered() ||
      allTriangleKeys.some(climb.canMoveTo) ||
      climb.isResultShown() ||
      choices.some((choice) => choiceDetails(mountainBoard, choice).refusal === undefined);
    expect(canGoOn, this.about).toBe(true);
  }
}

/** `SEED=7 npx vitest run --project rules src/rules/events/mountain` plays other climbs. */
const { SEED = "1" } = process.env;

test.each(["empty", "nearly full", "full"] as const)(
  "whatever is tapped in whatever order, with bags %s, nothing is paid twice and the climb goes on",
  async (slots) => {
    const climber = new Climber(seededChance(Number(SEED)), `seed ${SEED}`);
    await climber.begin(slots);
    for (let tap = 0; tap < 3000; tap += 1) {
      await climber.act();
      climber.check(slots === "empty");
    }
  },
);

test("a run whose season has closed waits", async () => {
  const phone = await goToTheMountain(memoryDevice({ at: Date.parse("2026-03-19T23:59:00") }));
  climb.startMountainExpedition();
  climb.chooseHealthPerk();
  const before = boardNow();
  // Two minutes from 23:59 lead into the next day, when the season is over.
  phone.time.advance(120_000);
  climb.moveToTriangle("1-1");
  // With shells at hand, the refusal below can only come from the season.
  putBag(0, hugeBag, [[rareShell, 100]]);
  startSeasonalEvent(seasonWinter, climb.startMountainExpedition);
  expect(takeMessages()).toEqual(["not in season"]);
  // The last entry counts items, which the added shells have changed, so only the first four are
  // compared.
  expect(boardNow().slice(0, 4)).toEqual(before.slice(0, 4));
});

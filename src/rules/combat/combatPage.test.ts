/*
 * Checks how the combat page answers: which places the map shows, what choosing one says, and what
 * the start button then does. A large table runs the same three questions over every combat
 * location for players at different stages. The tests after it follow single stories about
 * conjured enemies, tomes and the Sasquatch. All of them share a phone that is made anew before
 * each test, and time passes when a test advances it. Messages are taken as they are read, so each
 * read shows what has happened since the one before.
 */
import { beforeEach, expect, test } from "vitest";
import * as ids from "../../content/combat/ids";
import { combatLocations } from "../../content/combat/locations";
import type { CombatLocation } from "../../content/combat/types";
import { firstTomeSlot, secondTomeSlot } from "../../content/inventory/ids";
import {
  arborionToken,
  copperGolemToken,
  hemlockLogs,
  roseTintedGlasses,
  sasquatchFur,
  tomeOfDarkness,
  tomeOfFire,
  visionPotion,
} from "../../content/items/ids";
import { attackSkill, defenceSkill, healthSkill, strengthSkill } from "../../content/progression/ids";
import { questTheSeasSecret } from "../../content/town/quests/ids";
import { minuteMillis } from "../../device/clock";
import { type MemoryDevice, memoryDevice } from "../../device/memoryDevice";
import { activeCombatSpot, setActiveSpot } from "../../player/activity/activeSpot";
import { addItemStackToInventory, countItemInInventory, removeStackFromBags } from "../../player/bags/bags";
import { applyPotionDose } from "../../player/effects/effects";
import { currentEnemy, enemyHealth } from "../../player/fight/currentEnemy";
import { startPlaying } from "../../state/gameLoop";
import { getCurrentPage, getOpenCards } from "../../state/pages/pages";
import {
  getEquippedItemId,
  getLastArborionTimes,
  setCompletedQuestIds,
  setEquippedItemId,
  setHasFoundExpeditionsEnd,
  setHasFoundPirateCove,
  setSelectedCombatSpotId,
  setStoredEnemyKills,
  setStoredTides,
} from "../../state/values";
import { fillInventory, reachLevel, stayAway, takeMessages } from "../../testing/testGame";
import { startExpeditionsEcho } from "../echo/echoRun";
import { openGame } from "../engine";
import { encodeTidePrediction } from "../tides/tidePredictions";
import { damageCurrentEnemy } from "./damageToEnemy";
import { goToEnemy } from "./goToEnemy";
import { gatedCombatSpots, normalLocationTiles } from "./locationMap";
import { chooseConjuredEnemy, enemySecondAction } from "./mapActions";
import { chooseCombatLocation, selectedCombatLocation, toggleCombat } from "./selectedLocation";

const combatSkills = [attackSkill, strengthSkill, defenceSkill, healthSkill];
let phone: MemoryDevice;

beforeEach(async () => {
  phone = memoryDevice();
  await openGame(phone);
  startPlaying();
});

/**
 * A place with a tile is open or locked. One without a tile is gated if it is among the spots that
 * currently show under a condition, and hidden otherwise.
 */
function onMap(location: CombatLocation) {
  const tile = normalLocationTiles().find((place) => place.location === location);
  if (tile) return tile.isUnlocked ? "open" : "locked";
  return gatedCombatSpots().includes(location) ? "gated" : "hidden";
}

/** What the map shows of a place, what a tap on it answers, and what the start button does there. */
function behaviourOf(location: CombatLocation) {
  // A fight, a choice or a message left by the place before would change the answers, so all three
  // are cleared first.
  setActiveSpot(undefined);
  setSelectedCombatSpotId(undefined);
  takeMessages();
  // Both have to hold: the choice reports success, and the selection has really moved to this
  // place.
  const isChosen = chooseCombatLocation(location) && selectedCombatLocation() === location;
  // A message comes before the outcome; without one the answer tells whether the choice worked.
  const [answer = isChosen ? "chosen" : "nothing"] = takeMessages();
  // The water may fall, or a potion end, after the place was chosen.
  setSelectedCombatSpotId(location.id);
  // The active spot was cleared above, so this press starts a fight and doesn't stop one.
  toggleCombat();
  // Starting can succeed without a message and still put the player somewhere else, which the
  // active spot gives away.
  const [refusal = activeCombatSpot() === location ? "fights" : `fights elsewhere`] = takeMessages();
  // The second half is left out where it would add nothing: at a locked place, or when the start
  // button repeats the refusal. So a missing token reads "gated: no tokens available", while a
  // free place reads "open: chosen, fights".
  const start = answer === "location locked" || refusal === answer ? "" : `, ${refusal}`;
  return `${onMap(location)}: ${answer}${start}`;
}

/** The other water came six hours ago and comes in six hours. */
function letWaterBe(kind: "high" | "low") {
  // The wanted water lies in the middle, 365 minutes from either neighbour and five minutes ahead
  // of now, so it has almost come when the test begins.
  const other = kind === "high" ? "low" : "high";
  const waters = [
    [other, -360],
    [kind, 5],
    [other, 370],
  ] as const;
  const millisIn = (minutes: number) => phone.clock.now() + minutes * minuteMillis;
  setStoredTides(
    waters.map(([one, minutes]) => encodeTidePrediction({ kind: one, millis: millisIn(minutes), height: 1 })),
  );
}

function beMaster() {
  reachLevel(99, ...combatSkills);
  setCompletedQuestIds([questTheSeasSecret]);
}

/**
 * This meets the conditions of all gated places except the echo, which needs startExpeditionsEcho
 * on top.
 */
function haveEverything() {
  beMaster();
  letWaterBe("high");
  setHasFoundPirateCove(true);
  setHasFoundExpeditionsEnd(true);
  applyPotionDose(visionPotion, phone.clock.now());
  addItemStackToInventory([copperGolemToken, 5]);
}

const { hayloftLocation, pirateCoveLocation, expeditionsEndLocation } = ids;
/**
 * The answers where the condition of a gated place isn't met. The cases spread them into their own
 * places, and a key written after the spread wins, as the deep water of the beginner does.
 */
const gated = {
  [ids.conjuredCombatLocation]: "gated: no tokens available",
  [ids.reflectedRealmLocation]: "hidden: requires active Vision Potion",
  [ids.deepWaterLocation]: "gated: requires tide ≥ 50%",
  [ids.expeditionsEchoLocation]: "hidden: requires active Expedition's Echo",
};
const free = "open: chosen, fights";
const over = "no prep time remaining";

// Each case names the places that differ, and others holds the answer for all the rest. A location
// added to the game is therefore checked against others until a case names it.
test.each([
  {
    who: "a beginner",
    prepare: () => letWaterBe("low"),
    places: {
      [hayloftLocation]: free,
      [ids.forestLocation]: "locked: location locked",
      [ids.familyFarmLocation]: "locked: location locked",
      [ids.tinyBanditsLocation]: "locked: location locked",
      // The map doesn't offer them, and nothing else leads there.
      [pirateCoveLocation]: "hidden: chosen, fights",
      [expeditionsEndLocation]: "hidden: chosen, fights",
      ...gated,
      [ids.deepWaterLocation]: "hidden: requires tide ≥ 50%",
    },
    others: "hidden: location locked",
  },
  {
    who: "a master at low water",
    // Levels and the quest open the ordinary places. The cove and the expedition's end stay off
    // the map, since nobody has found them yet, though they can be fought in.
    prepare: () => {
      beMaster();
      letWaterBe("low");
    },
    places: {
      [pirateCoveLocation]: "hidden: chosen, fights",
      [expeditionsEndLocation]: "hidden: chosen, fights",
      ...gated,
    },
    others: free,
  },
  {
    who: "a master who has found, made and drunk everything, at high water",
    prepare: haveEverything,
    places: {
      [ids.conjuredCombatLocation]: "gated: chosen, fights",
      [ids.reflectedRealmLocation]: "gated: chosen, fights",
      [ids.deepWaterLocation]: "gated: chosen, fights",
      [ids.expeditionsEchoLocation]: "hidden: requires active Expedition's Echo",
    },
    others: free,
  },
  {
    who: "somebody who prepares for the echo",
    // Starting the echo takes away what was prepared before: the tokens and the potion no longer
    // count, while the high water still does.
    prepare: () => {
      haveEverything();
      startExpeditionsEcho();
    },
    places: {
      [ids.conjuredCombatLocation]: "gated: no tokens available",
      [ids.reflectedRealmLocation]: "hidden: requires active Vision Potion",
      [ids.deepWaterLocation]: "gated: chosen, fights",
      [ids.expeditionsEchoLocation]: "hidden: chosen, fights",
    },
    others: free,
  },
  {
    who: "somebody whose preparation is over",
    // The five minutes use up the preparation. From then on the echo is the one place that can be
    // chosen, and the start button leads there from everywhere else.
    prepare: () => {
      haveEverything();
      startExpeditionsEcho();
      phone.time.advance(5 * minuteMillis);
    },
    places: {
      [ids.conjuredCombatLocation]: `gated: ${over}, fights elsewhere`,
      [ids.reflectedRealmLocation]: `hidden: ${over}, fights elsewhere`,
      [ids.deepWaterLocation]: `gated: ${over}, fights elsewhere`,
      [ids.expeditionsEchoLocation]: "hidden: chosen, fights",
    },
    others: `open: ${over}, fights elsewhere`,
  },
])("the map, its places and the start button answer $who", ({ prepare, places, others }) => {
  prepare();
  const expected: Readonly<Record<number, string>> = places;
  // Every place is tried in the same game, one after another, and the clock stands still
  // meanwhile, so water and potion are the same for the last as for the first. The name beside
  // each answer shows which place differs.
  expect(combatLocations.map((place) => [place.name, behaviourOf(place)])).toEqual(
    combatLocations.map(({ id, name }) => [name, expected[id] ?? others]),
  );
});

test("another opponent begins the fight anew, and Arborion's time counts from there", () => {
  addItemStackToInventory([copperGolemToken, 1]);
  addItemStackToInventory([arborionToken, 3]);
  expect(chooseConjuredEnemy(ids.copperGolemEnemy)).toBe(true);
  toggleCombat();
  // Two seconds of the golem's fight pass, so blows are already under way when the opponent
  // changes.
  phone.time.advance(2000);
  expect(chooseConjuredEnemy(ids.arborionEnemy)).toBe(true);
  // Without the new beginning, somebody would have struck by then.
  phone.time.advance(1500);
  // Full health after 1.5 seconds shows that the bar of the old fight wasn't carried over.
  expect(enemyHealth(ids.conjuredCombatLocation)).toBe(1000);
  damageCurrentEnemy(100);
  // Who comes back to a hurt Arborion goes on with the same time.
  toggleCombat();
  phone.time.advance(1000);
  toggleCombat();
  phone.time.advance(500);
  damageCurrentEnemy(9999);
  // Counted from the choice of Arborion: 1500 before the first hit, 1000 while the fight was
  // stopped and 500 after it resumed make 3000.
  expect(getLastArborionTimes()).toEqual([3000]);
  expect(activeCombatSpot()).toBeUndefined();
  // The last defeat ended the fight, so he has to be chosen and started again, and his time begins
  // anew.
  chooseConjuredEnemy(ids.arborionEnemy);
  toggleCombat();
  // A tome can hurt him before anybody has struck.
  damageCurrentEnemy(100);
  phone.time.advance(700);
  damageCurrentEnemy(9999);
  // The new time has 700 from its own start, with nothing left over from the first Arborion, and
  // stands before the older one.
  expect(getLastArborionTimes()).toEqual([700, 3000]);
  takeMessages();
  expect(chooseConjuredEnemy(ids.yetiEnemy)).toBe(false);
  expect(takeMessages()).toEqual(["no tokens available"]);
  // A refused choice leaves the current opponent as it was.
  expect(currentEnemy(ids.conjuredCombatLocation)).not.toBe(ids.yetiEnemy);
});

test("the way to a golem leads there without its token, and disturbs no fight", () => {
  // The way there works without a token: page, place and opponent all change. The token is asked
  // for when the fight is started.
  goToEnemy(ids.azuriteGolemEnemy);
  expect([getCurrentPage(), selectedCombatLocation().id]).toEqual(["combat", ids.conjuredCombatLocation]);
  expect(currentEnemy(ids.conjuredCombatLocation)).toBe(ids.azuriteGolemEnemy);
  toggleCombat();
  expect([takeMessages(), activeCombatSpot()]).toEqual([["no tokens available"], undefined]);

  addItemStackToInventory([copperGolemToken, 1]);
  chooseConjuredEnemy(ids.copperGolemEnemy);
  toggleCombat();
  goToEnemy(ids.azuriteGolemEnemy);
  // While a fight is running, the same call leaves its opponent alone.
  expect(currentEnemy(ids.conjuredCombatLocation)).toBe(ids.copperGolemEnemy);
});

test("a slot is empty once its last tome has run out, here and away", () => {
  addItemStackToInventory([tomeOfFire, 2]);
  setEquippedItemId(firstTomeSlot, tomeOfFire);
  setEquippedItemId(secondTomeSlot, tomeOfDarkness);
  applyPotionDose(tomeOfDarkness, phone.clock.now());
  applyPotionDose(tomeOfFire, phone.clock.now());
  phone.time.advance(2000);
  // No tome of this kind is in the bags, so its slot empties. The other slot has two in reserve
  // and is still filled a minute later.
  expect(getEquippedItemId(secondTomeSlot)).toBeUndefined();
  phone.time.advance(minuteMillis);
  expect(getEquippedItemId(firstTomeSlot)).toBe(tomeOfFire);

  applyPotionDose(tomeOfFire, phone.clock.now());
  // Taking the reserve away makes the running dose the last one, and it ends during the absence.
  removeStackFromBags([tomeOfFire, 2]);
  stayAway(phone, 10 * minuteMillis);
  // The slot is read a moment after the return, once the game has run on again.
  phone.time.advance(1000);
  expect(getEquippedItemId(firstTomeSlot)).toBeUndefined();
});

test("the Sasquatch leaves some fur, if there is room, before it tells about itself", () => {
  enemySecondAction(ids.sasquatchEnemy);
  // Before the first defeat of the Sasquatch, the action does nothing and says nothing.
  expect([takeMessages(), getOpenCards()]).toEqual([[], []]);
  // Both a kill and the glasses are given before the next try; the test doesn't tell apart which
  // of them matters.
  setStoredEnemyKills(ids.sasquatchEnemy, 1);
  setEquippedItemId(0, roseTintedGlasses);
  fillInventory();
  enemySecondAction(ids.sasquatchEnemy);
  // Full bags refuse the fur without using it up: the next try, with room, still brings it.
  expect([countItemInInventory(sasquatchFur), takeMessages()]).toEqual([0, ["inventory is full"]]);
  // Taking away this single log frees the place that the fur needs.
  removeStackFromBags([hemlockLogs, 1]);
  enemySecondAction(ids.sasquatchEnemy);
  expect([countItemInInventory(sasquatchFur), takeMessages()]).toEqual([1, ["+1"]]);
  enemySecondAction(ids.sasquatchEnemy);
  // With the fur taken, the same action goes on to open the card about the enemy.
  expect(getOpenCards()).toEqual([{ name: "EnemyInfoView", subject: ids.sasquatchEnemy }]);
});

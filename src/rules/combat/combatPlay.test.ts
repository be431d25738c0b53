/*
 * Plays the combat page by chance, repeatably for each seed, and checks after each deed and each
 * short step of time that no rule was broken. Possessions, kills and health are read before and
 * after, and whatever came or went must be explained by something used up or by the drops of an
 * enemy just killed. The fights run on a memory device whose clock moves only when the play
 * advances it. The second test needs no time: it strikes every enemy of every place directly and
 * compares blows and drops with what the enemy's page lists.
 */
import { expect, test } from "vitest";
import { combatLocationById } from "../../catalogue/enemies";
import { isEdible } from "../../catalogue/itemKinds";
import { itemForId } from "../../catalogue/itemLookup";
import {
  soundBlockedHit,
  soundCriticalHit,
  soundEnemyCrit,
  soundEnemyHit,
  soundEnemyMiss,
  soundRegularHit,
} from "../../content/audio/soundEffects";
import { allEnemies } from "../../content/combat/enemies";
import { arborionEnemy, conjuredCombatLocation } from "../../content/combat/ids";
import { combatLocations } from "../../content/combat/locations";
import type { EnemyId } from "../../content/combat/types";
import { firstTomeSlot, secondTomeSlot } from "../../content/inventory/ids";
import * as items from "../../content/items/ids";
import { woodlandArtItems } from "../../content/items/itemSets";
import type { ItemId } from "../../content/items/types";
import {
  attackSkill,
  defenceSkill,
  healthSkill,
  strengthSkill,
  teachingCombatInsight,
} from "../../content/progression/ids";
import { type Chance, pickRandomSetMember, randomBelow, seededChance } from "../../device/chance";
import { memoryDevice } from "../../device/memoryDevice";
import { activeCombatSpot, setActiveSpot } from "../../player/activity/activeSpot";
import { getSlotWithOpenChooser, setSlotWithOpenChooser } from "../../player/activity/openChooser";
import { addItemStackToInventory, allInventoryStacks } from "../../player/bags/bags";
import { currentEnemy, enemyHealth, fullEnemyHealth, setCurrentEnemy } from "../../player/fight/currentEnemy";
import { toggleEquipItem } from "../../player/gear/equipment";
import { wornPieces } from "../../player/gear/equipmentSlots";
import { gearForSlot } from "../../player/gear/ownedGear";
import { maxPlayerHealth } from "../../player/gear/playerHealth";
import { perkLevelCount, setPerkLevel } from "../../player/levels/perks";
import { startPlaying } from "../../state/gameLoop";
import { takeNotices } from "../../state/notices";
import { setOpenCards } from "../../state/pages/pages";
import {
  getCurrentPlayerHealth,
  getLastArborionTimes,
  getStoredEnemyKills,
  setCombatSpotEnemyHealth,
  setCurrentPlayerHealth,
  setSelectedCombatSpotId,
  setTomeOfDarknessCharges,
} from "../../state/values";
import { fillInventory, reachLevel } from "../../testing/testGame";
import { openGame } from "../engine";
import { chooseFood, foodCandidates, openFoodChoice } from "../inventory/foodChoice";
import { pressFrontWeapon } from "../inventory/frontWeapon";
import { chooseGear, gearChoices } from "../inventory/gearChoice";
import { pressHealthButton } from "../inventory/healthButton";
import { holdTomeSlot, pressTomeSlot } from "../inventory/tomeSlots";
import { trainNextCombatStyle } from "./combatStyle";
import { damageCurrentEnemy } from "./damageToEnemy";
import { closeDefeat, isDefeatShown } from "./defeat";
import { combatInsight, journalItems, listedDrops } from "./enemyInfo";
import { getLastDamageToEnemy } from "./fightDisplay";
import { chooseConjuredEnemy, enemySecondAction } from "./mapActions";
import { onPlayerBlow } from "./playerBlow";
import { chooseCombatLocation, toggleCombat } from "./selectedLocation";

const combatSkills = [attackSkill, strengthSkill, defenceSkill, healthSkill];
/** `SEED=1000 GAMES=50 npx vitest run src/rules/combat/combatPlay.test.ts` plays others. */
const { SEED = 1, GAMES = 2 } = process.env;
/**
 * Seeds follow one another: SEED=1000 and GAMES=3 play 1000, 1001 and 1002. Number is needed
 * because environment values arrive as strings.
 */
const seeds = Array.from({ length: Number(GAMES) }, (_, index) => Number(SEED) + index);

/** Nobody strikes twice in so little time. */
const stepMillis = 250;
/**
 * Blows are counted by their sounds, so each side's list has to hold every sound that its blow can
 * make, a miss included.
 */
const playerSounds = [soundBlockedHit, soundRegularHit, soundCriticalHit];
const enemySounds = [soundEnemyMiss, soundEnemyHit, soundEnemyCrit];

type Counts = ReadonlyMap<ItemId, number>;

/** Everything in the bags and on the player; a tome stays in the bags. */
function possessions(): Counts {
  // A new map, so that adding the worn pieces leaves the bags' own record alone. Counting both
  // together means that putting a sword on, which only moves it, doesn't show up as a change.
  const counts = new Map(allInventoryStacks());
  for (const { item } of wornPieces()) {
    if (item.kind !== "tome") counts.set(item.id, (counts.get(item.id) ?? 0) + 1);
  }
  return counts;
}

/** What has come and gone, as `[item, difference]`. */
function changesSince(before: Counts) {
  const after = possessions();
  // Keys of both sides are needed: an item that is gone altogether stands only in the first map, a
  // new one only in the second. Going from 40 cooked fish to 39 gives a difference of -1.
  return [...new Set([...before.keys(), ...after.keys()])]
    .map((item) => [item, (after.get(item) ?? 0) - (before.get(item) ?? 0)] as const)
    .filter(([, change]) => change !== 0);
}

/**
 * The kinds that may grow fewer without a kill: food is eaten, tomes are read and tokens summon.
 * The loss of anything else counts as a broken rule.
 */
const isUsedUp = (item: ItemId) =>
  isEdible(itemForId(item)) || ["tome", "combatToken"].includes(itemForId(item)?.kind ?? "");

/** All that a kill of the enemy can bring. */
function dropsOf(enemy: EnemyId) {
  // An entry without an item stands for leaving nothing and is skipped.
  const listed = listedDrops(enemy).flatMap(({ drop }) => (drop ? [drop[0]] : []));
  // One listed piece of woodland art allows the whole set, since the piece found may be another
  // than the one listed.
  const art = listed.some((item) => woodlandArtItems.includes(item)) ? woodlandArtItems : [];
  const forQuests = journalItems(enemy).items.map(({ item }) => item);
  return [...listed, ...art, ...forQuests, items.secretMap];
}

/** A good fighter with a bit of everything, and hardly any room in the bags. */
async function openFighter(seed: number) {
  const phone = memoryDevice({ seed });
  await openGame(phone);
  startPlaying();
  reachLevel(75, ...combatSkills);
  setCurrentPlayerHealth(maxPlayerHealth());
  const stacks = [
    [items.copperSword, 1],
    [items.klyniteSword, 1],
    [items.cookedBluegill, 40],
    [items.cookedCoho, 40],
    [items.tomeOfFire, 5],
    [items.tomeOfLightning, 5],
    [items.tomeOfDarkness, 5],
    [items.arborionToken, 6],
    [items.copperGolemToken, 9],
  ] as const;
  for (const stack of stacks) addItemStackToInventory(stack);
  fillInventory(1);
  return phone;
}

test.each(seeds)("play %i on the combat page breaks no rule", async (seed) => {
  // The play draws its choices from its own chance, apart from the device's, though both start
  // from the same seed. A failing seed can therefore be played again deed by deed.
  const chance: Chance = seededChance(seed);
  const phone = await openFighter(seed);
  const pick = <Member>(members: readonly Member[]) => pickRandomSetMember(members, chance);
  /** Since when the present Arborion is fought. */
  let arborionSince = 0;

  // Finishes whatever choice a deed has left open, as holding a tome slot may. The slot is read
  // before it is cleared, and a random piece that fits it is then put on or taken off.
  const chooseInMenu = () => {
    setOpenCards([]);
    const slot = getSlotWithOpenChooser();
    setSlotWithOpenChooser(undefined);
    const tomes = slot === undefined ? [] : gearForSlot(slot);
    if (slot !== undefined && tomes.length > 0) toggleEquipItem(pick(tomes).id, { slot });
  };
  let isCalled = false;
  const opponents = combatLocationById(conjuredCombatLocation)?.enemies ?? [];
  const call = (enemy: EnemyId) => {
    isCalled = chooseConjuredEnemy(enemy);
  };
  // Each name is picked equally often. Starting and stopping stands here twice, so it gets two
  // chances in twelve.
  const deeds = {
    goElsewhere: () => void chooseCombatLocation(pick(combatLocations)),
    startOrStop: toggleCombat,
    startAgain: toggleCombat,
    callOpponent: () => call(pick(opponents)[0]),
    callArborion: () => call(arborionEnemy),
    askAboutEnemy: () => enemySecondAction(pick(allEnemies).id),
    changeWeapon: () => {
      // The press may open a card instead of changing the weapon; the card is closed and the
      // choice is made directly from the same list of weapons.
      pressFrontWeapon();
      setOpenCards([]);
      const weapons = gearChoices("weapon");
      if (weapons.length > 0) chooseGear(pick(weapons).id);
    },
    readTome: () => pressTomeSlot(pick([firstTomeSlot, secondTomeSlot])),
    changeTome: () => holdTomeSlot(pick([firstTomeSlot, secondTomeSlot])),
    changeStyle: trainNextCombatStyle,
    eat: pressHealthButton,
    changeFood: () => {
      openFoodChoice();
      const food = foodCandidates();
      if (food.length > 0) chooseFood(pick(food));
    },
  };

  const expectSoundHealth = () => {
    expect(getCurrentPlayerHealth()).toBeGreaterThanOrEqual(0);
    expect(getCurrentPlayerHealth()).toBeLessThanOrEqual(maxPlayerHealth());
  };

  // Does one deed without letting time pass, finishes an open choice, and then checks that nothing
  // came or went but what the deed may use up.
  const act = (name: keyof typeof deeds) => {
    const before = possessions();
    const kills = allEnemies.map(({ id }) => getStoredEnemyKills(id) ?? 0);
    // Asked after the deed: an Arborion at full health means that its fight starts now, while a
    // wounded one continues a fight whose start is already noted.
    const wasUnhurt = () => {
      const place = activeCombatSpot()?.id;
      return (
        place !== undefined &&
        enemyHealth(place) === fullEnemyHealth(place) &&
        currentEnemy(place) === arborionEnemy
      );
    };
    const fightBefore = activeCombatSpot();
    isCalled = false;
    deeds[name]();
    chooseInMenu();
    // A fight begins when the active place is another one than before, or when an opponent was
    // called to the same place, which the comparison of places alone would miss.
    const begins = activeCombatSpot() && (fightBefore !== activeCombatSpot() || isCalled);
    if (begins && wasUnhurt()) arborionSince = phone.clock.now();
    // A tome of darkness can kill, and then there are drops.
    if (allEnemies.every(({ id }, index) => (getStoredEnemyKills(id) ?? 0) === kills[index])) {
      const fur = name === "askAboutEnemy" ? [[items.sasquatchFur, 1]] : [];
      // Just one piece of a thing may be used up by a deed; a loss of two stays in the list and
      // fails.
      const used = changesSince(before).filter(([item, change]) => !(change === -1 && isUsedUp(item)));
      // Asking about an enemy may bring one sasquatch fur or nothing. For the other deeds both
      // allowed results are the empty list.
      expect([[], fur]).toContainEqual(used);
    }
    expectSoundHealth();
  };

  const letTimePass = () => {
    const before = possessions();
    const killsBefore = allEnemies.map(({ id }) => getStoredEnemyKills(id) ?? 0);
    // Kept to be compared by identity: another array afterwards means that a new time was stored
    // during the step.
    const timesBefore = getLastArborionTimes();
    const place = activeCombatSpot();
    // If nobody stood there when the step began, not even one blow may be heard, because a new
    // enemy and a first blow can't both fit into a quarter of a second.
    const wasAlone = place !== undefined && currentEnemy(place.id) === undefined;
    // Takes away the notices that the last deed left, so that the sounds read after the step
    // belong to the step alone.
    takeNotices();
    phone.time.advance(stepMillis);
    const sounds = takeNotices().flatMap((notice) => (notice.kind === "sound" ? [notice.name] : []));
    for (const ofSide of [playerSounds, enemySounds]) {
      const blows = sounds.filter((sound) => ofSide.includes(sound)).length;
      expect(blows).toBeLessThanOrEqual(place && !wasAlone ? 1 : 0);
    }
    const killed = allEnemies.filter(
      ({ id }, index) => (getStoredEnemyKills(id) ?? 0) > (killsBefore[index] ?? 0),
    );
    const possible = killed.flatMap(({ id }) => dropsOf(id));
    // A loss must be of a kind that is used up, in whatever number, since one meal can take
    // several pieces. A gain must be among the drops of an enemy killed in this very step.
    const unexplained = changesSince(before).filter(([item, change]) =>
      change < 0 ? !isUsedUp(item) : !possible.includes(item),
    );
    expect(unexplained).toEqual([]);
    if (getLastArborionTimes() !== timesBefore) {
      const [time = 0] = getLastArborionTimes();
      const sinceBegin = phone.clock.now() - arborionSince;
      // The kill fell somewhere within the step, so the time is known only to a step's length.
      // With 10000 ms since the beginning, 9750 to 10000 pass.
      expect(time).toBeGreaterThan(sinceBegin - stepMillis - 1);
      expect(time).toBeLessThanOrEqual(sinceBegin);
    }
    expectSoundHealth();
  };

  // After each deed 0 to 39 steps follow, at most 9.75 seconds, so that deeds fall both between
  // blows and long after them.
  for (let turn = 0; turn < 600; turn += 1) {
    act(pick(Object.keys(deeds) as (keyof typeof deeds)[]));
    for (let steps = randomBelow(40, chance); steps > 0; steps -= 1) letTimePass();
    // Gives a beaten player one health point, so that the play can go on.
    if (isDefeatShown()) closeDefeat();
    // Somebody has worn him down, or the play would take hours.
    if (
      currentEnemy(conjuredCombatLocation) === arborionEnemy &&
      enemyHealth(conjuredCombatLocation) < 1000
    ) {
      setCombatSpotEnemyHealth(conjuredCombatLocation, 1);
    }
    // New supplies on turn 0, 50 and so on up to 550, or food, tokens and tomes could run out and
    // their deeds would test nothing.
    if (turn % 50 === 0) {
      for (const stack of [
        [items.cookedCoho, 20],
        [items.arborionToken, 2],
        [items.tomeOfDarkness, 1],
      ] as const) {
        addItemStackToInventory(stack);
      }
      setTomeOfDarknessCharges(100);
    }
  }
  // Without a single Arborion killed the check of its times would never have run, and the play
  // would pass without having tested it.
  expect(getLastArborionTimes()).not.toEqual([]);
});

// Faults are gathered over all places and compared once at the end, so that a single run names
// every enemy that is wrong.
test("no enemy suffers more from a plain blow, or leaves anything else, than its page tells", async () => {
  await openGame(memoryDevice({ seed: 16 }));
  startPlaying();
  reachLevel(80, ...combatSkills);
  // The insight stays undefined until this teaching is complete, and the highest blow would then
  // be taken as 0.
  setPerkLevel(teachingCombatInsight, perkLevelCount(teachingCombatInsight));
  const faults: unknown[] = [];
  for (const place of combatLocations) {
    setSelectedCombatSpotId(place.id);
    for (const [enemy] of place.enemies) {
      const highest = combatInsight(enemy)?.maxHit ?? 0;
      const drops = dropsOf(enemy);
      let hardest = 0;
      for (let round = 0; round < 40; round += 1) {
        // Each round starts afresh with place, enemy and health, because a kill in the round
        // before has emptied the place.
        setActiveSpot(place);
        setCurrentEnemy(place.id, enemy);
        setCombatSpotEnemyHealth(place.id, undefined);
        onPlayerBlow();
        const { type, amount } = getLastDamageToEnemy();
        // Critical and other special blows are left out, since the page's highest hit speaks of
        // plain ones.
        if (type === "normal") hardest = Math.max(hardest, amount);
        const before = possessions();
        // The blow may have killed already; otherwise this much damage finishes the enemy, so that
        // the round ends with a kill and its drops.
        if (currentEnemy(place.id) !== undefined) damageCurrentEnemy(9999);
        const found = changesSince(before).filter(([item, change]) => change > 0 && !drops.includes(item));
        if (found.length > 0) faults.push({ enemy, found });
      }
      if (hardest > highest) faults.push({ enemy, hardest, highest });
    }
  }
  expect(faults).toEqual([]);
  // Forty rounds give forty kills. An enemy with fewer either survived a round or stands at no
  // place in the list.
  expect(allEnemies.filter(({ id }) => (getStoredEnemyKills(id) ?? 0) < 40)).toEqual([]);
});

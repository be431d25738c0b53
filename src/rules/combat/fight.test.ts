import { afterEach, beforeEach, expect, test } from "vitest";
import { enchantedItemId } from "../../catalogue/itemMatches";
import {
  arborionEnemy,
  conjuredCombatLocation,
  copperGolemEnemy,
  deepForestLocation,
  forgottenChurchLocation,
  hayloftLocation,
  kopiaklahsEnemy,
  ratEnemy,
  throneRoomLocation,
  wolfEnemy,
} from "../../content/combat/ids";
import { bootsSlot, helmSlot, weaponSlot } from "../../content/inventory/ids";
import {
  ancientCombatPotion,
  arborionToken,
  copperDagger,
  copperGolemToken,
  enchantBootsEnemyTimeI,
  enchantBootsEnemyTimeII,
  flamebringer,
  floodbringer,
  forestBoots,
  ironBoots,
  mirroredMask,
  offensiveCandle,
  oil,
  tomeOfFire,
  weaponPoison,
} from "../../content/items/ids";
import type { ItemId } from "../../content/items/types";
import {
  attackSkill,
  defenceSkill,
  healthSkill,
  strengthSkill,
  teachingBadApple,
} from "../../content/progression/ids";
import { type MemoryDevice, memoryDevice } from "../../device/memoryDevice";
import {
  activeCombatSpot,
  enemyBlowEvent,
  playerBlowEvent,
  setActiveSpot,
  spotForId,
} from "../../player/activity/activeSpot";
import { addItemStackToInventory, countItemInInventory } from "../../player/bags/bags";
import { applyPotionDose } from "../../player/effects/effects";
import { currentEnemy, enemyHealth, fullEnemyHealth, setCurrentEnemy } from "../../player/fight/currentEnemy";
import { setPerkLevel } from "../../player/levels/perks";
import { nextEventOf } from "../../state/eventQueue";
import { startPlaying, stopPlaying } from "../../state/gameLoop";
import { everythingWritten } from "../../state/store";
import {
  getArborionStartMillis,
  getBestArborionTime,
  getCombatSpotEnemyHealth,
  getCurrentPlayerHealth,
  getLastArborionTimes,
  getSkillXp,
  getStoredEnemyKills,
  setArborionStartMillis,
  setCombatSpotEnemyHealth,
  setCurrentPlayerHealth,
  setEquippedItemId,
  setFloodbringerHitCount,
  setSelectedConjuredCombatEnemyId,
} from "../../state/values";
import { reachLevel } from "../../testing/testGame";
import { openGame } from "../engine";
import { playerAttackIntervalMillis } from "./attackIntervals";
import { damageCurrentEnemy } from "./damageToEnemy";
import { closeDefeat, isDefeatShown } from "./defeat";
import { nextEnemyDelayMillis } from "./nextEnemyDelay";

const combatSkills = [attackSkill, strengthSkill, defenceSkill, healthSkill];
let phone: MemoryDevice;

beforeEach(async () => {
  phone = memoryDevice();
  await openGame(phone);
  startPlaying();
});
afterEach(stopPlaying);

function fightAt(location: number) {
  setActiveSpot(spotForId(location));
  phone.time.advance(0);
}

async function openAnew() {
  stopPlaying();
  await everythingWritten();
  await openGame(phone);
  startPlaying();
}

test("a defeat counts the health that was left, and after a pause somebody else comes in full health", () => {
  setCurrentEnemy(hayloftLocation, ratEnemy);
  fightAt(hayloftLocation);
  expect(damageCurrentEnemy(4)).toEqual({ dealt: 4, died: false });
  expect(damageCurrentEnemy(50)).toEqual({ dealt: 1, died: true });
  expect(getStoredEnemyKills(ratEnemy)).toBe(1);
  expect(damageCurrentEnemy(5)).toEqual({ dealt: 0, died: false });
  phone.time.advance(2799);
  expect(currentEnemy(hayloftLocation)).toBeUndefined();
  phone.time.advance(1);
  expect(currentEnemy(hayloftLocation)).toBeDefined();
  expect(getCombatSpotEnemyHealth(hayloftLocation)).toBeUndefined();
});

test("an enemy keeps the health with which it came, whatever the player puts on, also after a restart", async () => {
  setCurrentEnemy(deepForestLocation, wolfEnemy);
  fightAt(deepForestLocation);
  const health = enemyHealth(deepForestLocation);
  damageCurrentEnemy(5);
  setEquippedItemId(bootsSlot, forestBoots);
  expect([enemyHealth(deepForestLocation), fullEnemyHealth(deepForestLocation)]).toEqual([
    health - 5,
    health,
  ]);
  await openAnew();
  expect([enemyHealth(deepForestLocation), fullEnemyHealth(deepForestLocation)]).toEqual([
    health - 5,
    health,
  ]);
  setCurrentEnemy(deepForestLocation, wolfEnemy);
  expect(enemyHealth(deepForestLocation)).toBeLessThan(health);
});

test("whoever is summoned in the pause stays, and a restart in the pause brings somebody too", async () => {
  setCurrentPlayerHealth(10_000);
  fightAt(conjuredCombatLocation);
  damageCurrentEnemy(1000);
  setCurrentEnemy(conjuredCombatLocation, arborionEnemy);
  setActiveSpot(spotForId(conjuredCombatLocation));
  phone.time.advance(1000);
  damageCurrentEnemy(100);
  phone.time.advance(5000);
  expect(currentEnemy(conjuredCombatLocation)).toBe(arborionEnemy);
  expect(enemyHealth(conjuredCombatLocation)).toBeLessThanOrEqual(900);
  setSelectedConjuredCombatEnemyId(copperGolemEnemy);
  damageCurrentEnemy(1000);
  await openAnew();
  expect(currentEnemy(conjuredCombatLocation)).toBe(copperGolemEnemy);
  expect(enemyHealth(conjuredCombatLocation)).toBe(30);
});

test("the fight goes on with whoever is summoned in the pause", () => {
  addItemStackToInventory([copperGolemToken, 2]);
  fightAt(conjuredCombatLocation);
  damageCurrentEnemy(1000);
  setCurrentEnemy(conjuredCombatLocation, arborionEnemy);
  phone.time.advance(nextEnemyDelayMillis());
  expect(nextEventOf(playerBlowEvent)).toBeDefined();
  expect(nextEventOf(enemyBlowEvent)).toBeDefined();
});

test("an enemy that its own blow has killed strikes no more", () => {
  reachLevel(99, ...combatSkills);
  setCurrentPlayerHealth(10_000);
  setEquippedItemId(helmSlot, mirroredMask);
  fightAt(throneRoomLocation);
  setCombatSpotEnemyHealth(throneRoomLocation, 1);
  while (!getStoredEnemyKills(kopiaklahsEnemy)) phone.time.advance(100);
  expect(nextEventOf(enemyBlowEvent)).toBeUndefined();
  const health = getCurrentPlayerHealth();
  phone.time.advance(2800 + 2400);
  expect(getCurrentPlayerHealth()).toBe(health);
  phone.time.advance(20_000);
  expect(getCurrentPlayerHealth()).toBeLessThan(health);
});

test("a defeated player gets up with 1 health, after a restart as well", async () => {
  const loseAFight = () => {
    fightAt(forgottenChurchLocation);
    phone.time.advance(60_000);
  };
  loseAFight();
  expect([isDefeatShown(), getCurrentPlayerHealth(), activeCombatSpot()]).toEqual([true, 0, undefined]);
  expect(getCombatSpotEnemyHealth(forgottenChurchLocation)).toBeUndefined();
  closeDefeat();
  expect([isDefeatShown(), getCurrentPlayerHealth()]).toEqual([false, 1]);
  loseAFight();
  await openAnew();
  expect([isDefeatShown(), getCurrentPlayerHealth()]).toEqual([false, 1]);
});

test("a Tome of Fire burns thirty health away, however often the player comes and goes", async () => {
  setCurrentPlayerHealth(1_000_000);
  fightAt(throneRoomLocation);
  applyPotionDose(tomeOfFire, phone.time.now());
  phone.time.advance(4000);
  stopPlaying();
  phone.time.sleep(8000);
  startPlaying();
  expect(enemyHealth(throneRoomLocation)).toBe(200 - 4 * 3);
  await openAnew();
  phone.time.advance(18_001);
  // Its end has taken the health above the maximum away.
  setCurrentPlayerHealth(1_000_000);
  phone.time.advance(40_000);
  expect(enemyHealth(throneRoomLocation)).toBe(200 - 30);
});

test("poison, burning oil and the tenth blow of a great weapon land later and teach nothing", () => {
  reachLevel(99, ...combatSkills);
  setCurrentPlayerHealth(1_000_000);
  setPerkLevel(teachingBadApple, 5);
  addItemStackToInventory([oil, 1]);
  /** What one blow with the weapon does besides the damage that earns XP. */
  const lateDamage = (weapon: ItemId) => {
    setEquippedItemId(weaponSlot, weapon);
    setCurrentEnemy(conjuredCombatLocation, arborionEnemy);
    setFloodbringerHitCount(9);
    fightAt(conjuredCombatLocation);
    const xpBefore = getSkillXp(healthSkill);
    for (let blow = 0; blow < 50 && getSkillXp(healthSkill) === xpBefore; blow += 1) {
      phone.time.advance(playerAttackIntervalMillis());
    }
    fightAt(conjuredCombatLocation);
    phone.time.advance(playerAttackIntervalMillis() - 1);
    return 1000 - enemyHealth(conjuredCombatLocation) - (getSkillXp(healthSkill) - xpBefore);
  };
  expect(lateDamage(offensiveCandle)).toBe(10);
  expect(countItemInInventory(oil)).toBe(0);
  expect([floodbringer, flamebringer].map(lateDamage)).toEqual([50, 100]);
  applyPotionDose(weaponPoison, phone.time.now());
  expect(lateDamage(copperDagger)).toBe(3);
});

test("tokens are used up, and the time that an Arborion stood is kept", () => {
  addItemStackToInventory([copperGolemToken, 2]);
  addItemStackToInventory([arborionToken, 5]);
  fightAt(conjuredCombatLocation);
  damageCurrentEnemy(30);
  expect([countItemInInventory(copperGolemToken), activeCombatSpot()?.id]).toEqual([
    1,
    conjuredCombatLocation,
  ]);
  phone.time.advance(2800);
  damageCurrentEnemy(30);
  expect([countItemInInventory(copperGolemToken), activeCombatSpot()]).toEqual([0, undefined]);
  for (const seconds of [90, 80, 100, 85, 95, 99]) {
    setCurrentEnemy(conjuredCombatLocation, arborionEnemy);
    setActiveSpot(spotForId(conjuredCombatLocation));
    setArborionStartMillis(phone.time.now() - seconds * 1000);
    damageCurrentEnemy(1000);
  }
  expect(activeCombatSpot()).toBeUndefined();
  expect(getLastArborionTimes()).toEqual([99_000, 95_000, 85_000, 100_000, 80_000]);
  expect([getBestArborionTime(), getArborionStartMillis()]).toEqual([80_000, phone.time.now() - 99_000]);
});

test.each([
  { boots: undefined, potions: [], millis: 2800 },
  { boots: enchantBootsEnemyTimeI, potions: [], millis: 2240 },
  { boots: enchantBootsEnemyTimeII, potions: [ancientCombatPotion], millis: 840 },
  { boots: enchantBootsEnemyTimeII, potions: [tomeOfFire], millis: 600 },
  { boots: undefined, potions: [tomeOfFire, ancientCombatPotion], millis: 500 },
])("the next enemy comes after $millis ms", ({ boots, potions, millis }) => {
  if (boots) setEquippedItemId(bootsSlot, enchantedItemId(boots, ironBoots));
  for (const potion of potions) applyPotionDose(potion, phone.time.now());
  expect(nextEnemyDelayMillis()).toBe(millis);
});

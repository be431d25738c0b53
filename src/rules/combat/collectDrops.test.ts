/*
 * Checks what a player is told when the drops of a fight find no room or a fight has to end, both
 * while watching and after a night away. Every test starts from a fresh game on an in-memory phone
 * whose clock moves just as far as the test says. The usual path is to prepare the bags, begin
 * with fight, let time pass, and then read the notices through told. Reading takes the notices
 * away, so the order of the reads matters.
 */
import { afterEach, beforeEach, expect, test } from "vitest";
import { itemForId } from "../../catalogue/itemLookup";
import {
  conjuredCombatLocation,
  forestLocation,
  oakGolemEnemy,
  raccoonEnemy,
  reflectedRealmLocation,
  timberDummyHardEnemy,
} from "../../content/combat/ids";
import type { EnemyId } from "../../content/combat/types";
import { baguette, oakGolemToken, timberDummyTokenHard, visionPotion } from "../../content/items/ids";
import type { ItemId } from "../../content/items/types";
import { attackSkill, defenceSkill, healthSkill, strengthSkill } from "../../content/progression/ids";
import { hourMillis, minuteMillis } from "../../device/clock";
import { type MemoryDevice, memoryDevice } from "../../device/memoryDevice";
import { activeCombatSpot, setActiveSpot, spotForId } from "../../player/activity/activeSpot";
import { noteLostGain, tellLostGainsOnReturn } from "../../player/activity/lostGains";
import { addItemStackToInventory, addOneItemToInventory, countItemInInventory } from "../../player/bags/bags";
import { applyPotionDose } from "../../player/effects/effects";
import { setCurrentEnemy } from "../../player/fight/currentEnemy";
import { pictureOfItem } from "../../player/knowledge/itemPictures";
import { whileAway } from "../../state/eventQueue";
import { startPlaying, stopPlaying } from "../../state/gameLoop";
import { takeNotices } from "../../state/notices";
import { setCurrentPlayerHealth, setSelectedConjuredCombatEnemyId } from "../../state/values";
import { fillInventory, reachLevel, stayAway } from "../../testing/testGame";
import { closeOfflineReport } from "../away/offlineProgress";
import { openGame } from "../engine";
import { damageCurrentEnemy } from "./damageToEnemy";
import { listedDrops } from "./enemyInfo";

let phone: MemoryDevice;

beforeEach(async () => {
  phone = memoryDevice();
  await openGame(phone);
  startPlaying();
  // The tests take an ended fight as a sign of full bags, spent tokens or a finished potion, so
  // the player has to be strong enough that defeat doesn't end it first.
  reachLevel(99, attackSkill, strengthSkill, defenceSkill, healthSkill);
  setCurrentPlayerHealth(1_000_000);
});
afterEach(stopPlaying);

function fight(location: number, enemy: EnemyId) {
  setSelectedConjuredCombatEnemyId(enemy);
  setCurrentEnemy(location, enemy);
  setActiveSpot(spotForId(location));
  // No time passes here. Whatever the start of the fight has said is thrown away, so that told
  // finds just what the test itself causes.
  phone.time.advance(0);
  takeNotices();
}

/** Messages of one kind since the last look, each with its picture. */
function told(text: string) {
  // Notices that don't match are lost too, so two kinds of message from the same stretch of time
  // can't be read by two calls.
  return takeNotices().flatMap((notice) =>
    notice.kind === "message" && notice.text.startsWith(text) ? [notice] : [],
  );
}

const dropsOf = (enemy: EnemyId) => listedDrops(enemy).flatMap(({ drop }) => (drop ? [drop[0]] : []));
const picturesOf = (items: readonly ItemId[]) => items.map(pictureOfItem);

const playOrSleep = [
  ["while the player watches", () => phone.time.advance(10 * minuteMillis)],
  [
    "in a night",
    () => {
      // The messages about lost things wait until the report of the absence is closed, so closing
      // it belongs to the night.
      stayAway(phone, 8 * hourMillis);
      closeOfflineReport();
    },
  ],
] as const;

test.each(playOrSleep)(
  "%s, full bags cost one token, but nothing keeps dummies from being hit",
  (_, pass) => {
    addItemStackToInventory([oakGolemToken, 200]);
    addItemStackToInventory([timberDummyTokenHard, 9]);
    fillInventory(0, [...dropsOf(oakGolemEnemy), ...dropsOf(timberDummyHardEnemy)]);
    fight(conjuredCombatLocation, oakGolemEnemy);
    pass();
    // The first golem leaves nothing that fits, which clears the active spot, so 200 tokens become
    // 199. The dummies below go on until all 9 tokens are spent.
    expect([activeCombatSpot(), countItemInInventory(oakGolemToken)]).toEqual([undefined, 199]);
    const messages = told("inventory is full");
    expect(messages.length).toBe(1);
    expect(picturesOf(dropsOf(oakGolemEnemy))).toContain(messages[0]?.image);

    fight(conjuredCombatLocation, timberDummyHardEnemy);
    pass();
    expect([activeCombatSpot(), countItemInInventory(timberDummyTokenHard)]).toEqual([undefined, 0]);
    expect(told("out of")).toMatchObject([
      { text: `out of ${itemForId(timberDummyTokenHard)?.name}`, image: pictureOfItem(timberDummyTokenHard) },
    ]);
  },
);

test("what finds no room beside other drops is told after them, once in a fight", () => {
  for (const drop of dropsOf(raccoonEnemy)) addOneItemToInventory(drop);
  fillInventory(0, [baguette]);
  fight(forestLocation, raccoonEnemy);
  // A hundred defeats bring the baguette more than once, yet one message is expected from all of
  // them together. Each round puts a raccoon back, as a defeat can bring another enemy.
  const messages = Array.from({ length: 100 }, () => {
    setCurrentEnemy(forestLocation, raccoonEnemy);
    damageCurrentEnemy(1000);
    return told("inventory is full");
  });
  // The delay is the number of stored gains times noticeInterval: one usual drop went into the
  // bags, so the baguette waits one interval.
  expect(messages.flat()).toMatchObject([{ image: pictureOfItem(baguette), afterMillis: 1000 }]);

  // The night has other enemies too, with things of which nothing finds room.
  fight(forestLocation, raccoonEnemy);
  stayAway(phone, 8 * hourMillis);
  expect(told("inventory is full")).toEqual([]);
  closeOfflineReport();
  const pictures = told("inventory is full").map(({ image }) => image);
  expect(pictures).toContain(pictureOfItem(baguette));
  // Several things were lost, and no picture comes twice: each lost item is told once, however
  // often it was lost.
  expect([pictures.length > 1, new Set(pictures).size]).toEqual([true, pictures.length]);
});

test("one free place isn't room for all that a night has lost", () => {
  const lost = dropsOf(raccoonEnemy);
  fillInventory(1, lost);
  whileAway(() => {
    for (const drop of lost) noteLostGain(drop);
  });
  tellLostGainsOnReturn();
  // The first lost item could take the free place now, so it goes unmentioned. That uses the place
  // up, and the rest are still told.
  expect(told("inventory is full").map(({ image }) => image)).toEqual(picturesOf(lost.slice(1)));
});

test.each(playOrSleep)("%s, a fight that ends with the Vision Potion says so", (_, pass) => {
  applyPotionDose(visionPotion, phone.time.now());
  fight(reflectedRealmLocation, raccoonEnemy);
  pass();
  expect([activeCombatSpot(), told("requires")]).toMatchObject([
    undefined,
    [{ text: "requires active Vision Potion", image: pictureOfItem(visionPotion) }],
  ]);
});

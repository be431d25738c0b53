import { afterEach, beforeEach, expect, test } from "vitest";
import { enchantedItemId } from "../../catalogue/itemMatches";
import {
  abyssalEchoEnemy,
  boneGuardEnemy,
  expeditionsEchoLocation,
  forgottenChurchLocation,
  hayloftLocation,
  wiltedWalkerEnemy,
} from "../../content/combat/ids";
import { bodySlot, bootsSlot, firstTomeSlot, helmSlot, weaponSlot } from "../../content/inventory/ids";
import {
  attackPotion,
  basaltHelm,
  coho,
  cookedCoho,
  copperDagger,
  enchantBootsAttackI,
  ginger,
  hemlockLogs,
  ironBody,
  ironBoots,
  klyniteBar,
  masteryPotion,
  rareShell,
  redFirLogs,
  tomeOfIce,
  tomeOfWater,
  writOfHealth,
} from "../../content/items/ids";
import {
  echoPerkArmoredAdvantage,
  echoPerkBasicBundle,
  echoPerkScoutMaster,
} from "../../content/progression/ids";
import { hemlockSpot } from "../../content/skills/ids";
import { minuteMillis } from "../../device/clock";
import { type MemoryDevice, memoryDevice } from "../../device/memoryDevice";
import { activeSpot, setActiveSpot, spotForId } from "../../player/activity/activeSpot";
import { isExpeditionsEchoOpen } from "../../player/activity/echoPreparation";
import { addItemStackToInventory, allInventoryStacks, countItemInInventory } from "../../player/bags/bags";
import { applyPotionDose } from "../../player/effects/effects";
import { activePotions } from "../../player/effects/runningEffects";
import { currentEnemy } from "../../player/fight/currentEnemy";
import { echoEnemyForIndex } from "../../player/fight/enemyChoice";
import { maxPlayerHealth } from "../../player/gear/playerHealth";
import { setPerkLevel } from "../../player/levels/perks";
import { startPlaying, stopPlaying } from "../../state/gameLoop";
import { takeNotices } from "../../state/notices";
import { everythingWritten } from "../../state/store";
import {
  getBestExpeditionsEchoEnemyIndex,
  getCurrentPlayerHealth,
  getEquippedFood,
  getEquippedItemId,
  getExpeditionsEchoEnemyIndex,
  getNumExpeditionsEchoEthereals,
  getStoredEchoItemsSold,
  getStoredPartnerTrades,
  isEchoRunEnded,
  setCurrentPlayerHealth,
  setEquippedFood,
  setEquippedItemId,
} from "../../state/values";
import { reopen, stayAway, takeMessages } from "../../testing/testGame";
import { closeOfflineReport } from "../away/offlineProgress";
import { damageCurrentEnemy } from "../combat/damageToEnemy";
import { checkPlayerDefeat, closeDefeat, isDefeatShown } from "../combat/defeat";
import { isCombatLocationAvailable } from "../combat/locationAvailability";
import { openGame } from "../engine";
import { noteSaleInEcho, persistPartnerTrades } from "../town/trading/tradeOffers";
import { etherealsEarnedInRun } from "./echoProgress";
import { closeEchoRun, closeEchoRunEndOverlay, startExpeditionsEcho } from "./echoRun";

const dancingBoots = enchantedItemId(enchantBootsAttackI, ironBoots);

let phone: MemoryDevice;

beforeEach(async () => {
  phone = memoryDevice();
  await openGame(phone);
  startPlaying();
  setEquippedItemId(weaponSlot, copperDagger);
  setEquippedItemId(bootsSlot, dancingBoots);
  setEquippedItemId(firstTomeSlot, tomeOfIce);
  addItemStackToInventory([copperDagger, 1]);
  addItemStackToInventory([tomeOfIce, 1]);
  addItemStackToInventory([cookedCoho, 5]);
  setEquippedFood(cookedCoho);
  setCurrentPlayerHealth(7);
});
afterEach(stopPlaying);

function wornGear() {
  return [helmSlot, weaponSlot, bodySlot, bootsSlot, firstTomeSlot].map(getEquippedItemId);
}

test("a run begins with nothing but what perks give, and leaves the player as before", async () => {
  const before = { worn: wornGear(), stacks: allInventoryStacks() };
  setPerkLevel(echoPerkArmoredAdvantage, 2);
  setPerkLevel(echoPerkBasicBundle, 1);
  for (const potion of [attackPotion, masteryPotion, tomeOfWater]) applyPotionDose(potion, phone.time.now());
  setActiveSpot(spotForId(hemlockSpot));
  takeNotices();
  expect([startExpeditionsEcho(), startExpeditionsEcho()]).toEqual([true, false]);
  expect(takeNotices().map((notice) => "text" in notice && notice.text)).toEqual([
    "Expedition's Echo",
    "4 minutes remaining",
    "already started",
  ]);
  expect(activeSpot()).toBeUndefined();
  expect(activePotions()).toEqual([tomeOfWater, masteryPotion]);
  expect(wornGear()).toMatchObject([basaltHelm, undefined, expect.anything(), expect.anything(), tomeOfIce]);
  expect(allInventoryStacks()).toEqual([
    [coho, 10],
    [ginger, 5],
    [redFirLogs, 3],
    [klyniteBar, 1],
  ]);
  expect(getCurrentPlayerHealth()).toBeGreaterThanOrEqual(10);
  setEquippedItemId(bodySlot, ironBody);
  persistPartnerTrades([{ goods: [klyniteBar, 10], cost: [rareShell, 50] }]);
  noteSaleInEcho([klyniteBar, 4]);
  noteSaleInEcho([klyniteBar, 6]);
  expect(getStoredEchoItemsSold()).toEqual([`${klyniteBar}\`\`10`]);

  closeEchoRun();
  expect({ worn: wornGear(), stacks: allInventoryStacks() }).toEqual(before);
  expect([getCurrentPlayerHealth(), getEquippedFood()]).toEqual([7, cookedCoho]);
  expect([isExpeditionsEchoOpen(), getStoredPartnerTrades()]).toEqual([false, []]);
  await everythingWritten();
  expect(phone.files.texts.has("right_before_starting_expeditions_echo.data")).toBe(true);
  setEquippedItemId(weaponSlot, undefined);
  closeEchoRunEndOverlay();
  expect(getEquippedItemId(weaponSlot)).toBeUndefined();
  // The next run doesn't find what the last one has left.
  startExpeditionsEcho();
  expect(countItemInInventory(coho)).toBe(10);
});

test.each([
  { perk: 0, minutes: 4 },
  { perk: 1, minutes: 5 },
])(
  "after $minutes minutes only the echo can be fought, also while the player is away",
  ({ perk, minutes }) => {
    setPerkLevel(echoPerkScoutMaster, perk);
    startExpeditionsEcho();
    setActiveSpot(spotForId(hemlockSpot));
    phone.time.advance(minutes * minuteMillis - 1);
    expect(activeSpot()?.id).toBe(hemlockSpot);
    phone.time.advance(1);
    expect(activeSpot()).toBeUndefined();
    const logs = countItemInInventory(hemlockLogs);
    expect(logs).toBeGreaterThan(10);
    const isOpen = (location: number) => {
      const spot = spotForId(location);
      return spot && "enemies" in spot && isCombatLocationAvailable(spot);
    };
    expect([hayloftLocation, expeditionsEchoLocation].map(isOpen)).toEqual([false, true]);
    closeEchoRun();
    expect([hayloftLocation, expeditionsEchoLocation].map(isOpen)).toEqual([true, false]);

    startExpeditionsEcho();
    setActiveSpot(spotForId(hemlockSpot));
    stopPlaying();
    phone.time.sleep(60 * minuteMillis);
    startPlaying();
    expect([activeSpot(), countItemInInventory(hemlockLogs)]).toEqual([undefined, logs]);
  },
);

test("what ends together with the preparation brings nothing, and the player reads why; also after a restart", async () => {
  for (const isReopened of [false, true]) {
    startExpeditionsEcho();
    // Each log takes four seconds.
    setActiveSpot(spotForId(hemlockSpot));
    phone.time.advance(4 * minuteMillis - 1000);
    if (isReopened) await reopen(phone);
    takeMessages();
    stayAway(phone, minuteMillis);
    closeOfflineReport();
    expect([countItemInInventory(hemlockLogs), takeMessages()]).toEqual([59, ["no prep time remaining"]]);
    closeEchoRun();
  }
});

test("defeats pay ethereals and lead from wave to wave; the summary comes before the state from before", async () => {
  startExpeditionsEcho();
  setActiveSpot(spotForId(expeditionsEchoLocation));
  setCurrentPlayerHealth(100_000);
  const met: (number | undefined)[] = [];
  for (let defeat = 0; defeat < 5; defeat += 1) {
    met.push(currentEnemy(expeditionsEchoLocation));
    damageCurrentEnemy(1000);
    phone.time.advance(2800);
  }
  expect(met).toEqual([...Array(4).fill(boneGuardEnemy), wiltedWalkerEnemy]);
  expect([getExpeditionsEchoEnemyIndex(), getNumExpeditionsEchoEthereals()]).toEqual([5, 6]);
  expect([-1, 3, 4, 7, 27, 30, 39].map(etherealsEarnedInRun)).toEqual([0, 4, 6, 12, 508, 892, 2044]);
  expect([-1, 28, 99].map(echoEnemyForIndex)).toEqual([boneGuardEnemy, abyssalEchoEnemy, abyssalEchoEnemy]);

  setActiveSpot(spotForId(forgottenChurchLocation));
  setCurrentPlayerHealth(1);
  phone.time.advance(minuteMillis);
  expect([isDefeatShown(), isExpeditionsEchoOpen()]).toEqual([true, true]);
  expect(isEchoRunEnded()).toBe(true);
  closeEchoRunEndOverlay();
  closeDefeat();
  expect([isExpeditionsEchoOpen(), getCurrentPlayerHealth()]).toEqual([false, 1]);
  expect([getExpeditionsEchoEnemyIndex(), getBestExpeditionsEchoEnemyIndex()]).toEqual([0, 5]);
  expect(wornGear()).toEqual([undefined, copperDagger, undefined, dancingBoots, tomeOfIce]);
});

test("a run that begins before the player has read of a defeat has its full health, and leaves some", () => {
  setCurrentPlayerHealth(0);
  checkPlayerDefeat();
  startExpeditionsEcho();
  const full = getCurrentPlayerHealth();
  closeDefeat();
  expect(full).toBeGreaterThan(1);
  expect(getCurrentPlayerHealth()).toBe(full);
  closeEchoRun();
  expect(getCurrentPlayerHealth()).toBe(1);
});

test("a run ends the writ that gave the player health, and so the health", () => {
  applyPotionDose(writOfHealth, phone.time.now());
  setCurrentPlayerHealth(maxPlayerHealth());
  startExpeditionsEcho();
  closeEchoRun();
  expect(getCurrentPlayerHealth()).toBe(maxPlayerHealth());
});

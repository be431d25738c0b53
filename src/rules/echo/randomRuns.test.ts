import { expect, test } from "vitest";
import { combatLocationById } from "../../catalogue/enemies";
import { expeditionsEchoLocation } from "../../content/combat/ids";
import { echoShopOffers } from "../../content/echo/echoShop";
import { allEquipmentSlots, combatEquipmentSlots } from "../../content/inventory/equipmentSlots";
import * as items from "../../content/items/ids";
import type { ItemId } from "../../content/items/types";
import { expeditionsEchoPerks } from "../../content/progression/echoPerks";
import { attackSkill, defenceSkill, healthSkill, strengthSkill } from "../../content/progression/ids";
import { cookedBluegillRecipe } from "../../content/recipes/cooking";
import { cooksCampStation, hemlockSpot } from "../../content/skills/ids";
import { type Chance, pickRandomSetMember, randomBelow, seededChance } from "../../device/chance";
import { minuteMillis } from "../../device/clock";
import { memoryDevice } from "../../device/memoryDevice";
import { activeSpot, setActiveSpot, spotForId } from "../../player/activity/activeSpot";
import {
  echoPrepMinutes,
  isExpeditionsEchoOpen,
  remainingEchoPrepMillis,
} from "../../player/activity/echoPreparation";
import { setChosenRecipe } from "../../player/activity/runningRecipe";
import { stationForId } from "../../player/activity/stations";
import { addItemStackToInventory, allInventoryStacks, countItemInInventory } from "../../player/bags/bags";
import { applyPotionDose } from "../../player/effects/effects";
import { toggleEquipItem } from "../../player/gear/equipment";
import { onEquipmentSlotTap } from "../../player/gear/onEquipmentSlotTap";
import { gearForSlot } from "../../player/gear/ownedGear";
import { maxPlayerHealth } from "../../player/gear/playerHealth";
import { unspentPerkPoints } from "../../player/levels/perks";
import { startPlaying, stopPlaying } from "../../state/gameLoop";
import {
  getCurrentOutfitId,
  getCurrentPlayerHealth,
  getEquippedFood,
  getEquippedItemId,
  getNumExpeditionsEchoEthereals,
  getNumPerkPoints,
  getStoredEnemyKills,
  isEchoRunEnded,
  setCurrentOutfitId,
  setCurrentPlayerHealth,
  setEquippedFood,
  setEquippedItemId,
  setNumExpeditionsEchoEthereals,
} from "../../state/values";
import { reachLevel, reopen, stayAway } from "../../testing/testGame";
import { damageCurrentEnemy } from "../combat/damageToEnemy";
import { closeDefeat, isDefeatShown } from "../combat/defeat";
import { openGame } from "../engine";
import { buyTeachingLevel } from "../progression/perkPoints";
import { claimFreePotion, freePotionWaitMillis } from "../shop/freePotion";
import {
  collectMapleSap,
  collectSawmillLogs,
  mapleSapCount,
  sawmillLogCount,
  startMapleSapBucket,
  startSawmill,
} from "../skills/collectors";
import { toggleStationAction } from "../skills/startWork";
import { echoEtherealsForEnemy } from "./echoProgress";
import { closeEchoRun, closeEchoRunEndOverlay, resetEchoPerks, startExpeditionsEcho } from "./echoRun";
import { buyFromEchoShop } from "./echoShop";

/** `SEED=1000 GAMES=50 npx vitest run src/rules/echo/randomRuns.test.ts` plays others. */
const { SEED = 1, GAMES = 6 } = process.env;
const seeds = Array.from({ length: Number(GAMES) }, (_, index) => Number(SEED) + index);
const firstBalance = 3000;
const steps = 250;

const usedUpTypes: readonly string[] = ["tome", "spice", "syrup"];
const otherSlots = allEquipmentSlots.filter((slot) => !combatEquipmentSlots.includes(slot));
/** Of tools, furniture and dugouts, which a run leaves alone. */
const lastingSlots = otherSlots.filter(({ equipmentType }) => !usedUpTypes.includes(equipmentType));
const lastingItems = [
  [items.ironAxe, 1],
  [items.ironPickaxe, 1],
  [items.redFirHut, 1],
  [items.redFirBed, 2],
  [items.redFirChair, 3],
  [items.mapleTable, 3],
  [items.cedarDugout, 5],
  [items.redFirDugout, 5],
] as const;
const wornIn = (slots: typeof allEquipmentSlots) => slots.map(({ id }) => getEquippedItemId(id));

/** What meals and potions use up: one of each is worn, and the bags have more. */
const seasonings = [items.hazelnut, items.mapleSyrup];
const supplySlots = otherSlots.filter(({ equipmentType }) => usedUpTypes.includes(equipmentType));

/** All that a run has to leave as it was. */
function belongings() {
  return {
    stacks: new Map(allInventoryStacks()),
    worn: wornIn([...combatEquipmentSlots, ...supplySlots]),
    food: getEquippedFood(),
    outfit: getCurrentOutfitId(),
  };
}

/** A tap on something worn outside of fights, and on what is then offered. */
function changeLastingGear(chance: Chance) {
  const { id } = pickRandomSetMember(otherSlots, chance);
  const choose = () => {
    const piece = pickRandomSetMember(gearForSlot(id), chance);
    if (piece) toggleEquipItem(piece.id, { slot: id });
  };
  for (const _tap of chance() < 0.3 ? [1, 2] : [1]) onEquipmentSlotTap(id, { noneHeld: "none", choose });
}

function paidByDefeats() {
  const enemies = combatLocationById(expeditionsEchoLocation)?.enemies ?? [];
  return enemies.reduce(
    (sum, [enemy]) => sum + (getStoredEnemyKills(enemy) ?? 0) * echoEtherealsForEnemy(enemy),
    0,
  );
}

async function openPlayer(seed: number) {
  const phone = memoryDevice({ seed });
  await openGame(phone);
  startPlaying();
  reachLevel(60, attackSkill, strengthSkill, defenceSkill, healthSkill);
  setNumExpeditionsEchoEthereals(firstBalance);
  for (const stack of [
    [items.copperDagger, 2],
    [items.ironHelm, 1],
    [items.ironBody, 1],
    [items.cookedCoho, 30],
    [items.tomeOfIce, 3],
    ...seasonings.map((item) => [item, 100] as const),
    ...lastingItems,
  ] as const)
    addItemStackToInventory(stack);
  for (const item of [items.copperDagger, items.ironHelm, items.tomeOfIce, ...seasonings])
    toggleEquipItem(item);
  setCurrentOutfitId(1);
  setEquippedFood(items.cookedCoho);
  return phone;
}

test.each(seeds)(
  "whatever happens in a run, the player comes out of it as before (seed %i)",
  async (seed) => {
    const chance = seededChance(seed);
    const phone = await openPlayer(seed);
    let before = belongings();
    let keptAside = wornIn(lastingSlots);
    let spent = 0;
    let runs = 0;
    let defeats = 0;
    const usedInRun = new Set<ItemId>();

    /** The player's own bags give one more of what a run has used up. */
    const expectBelongings = () => {
      const stacks = new Map(before.stacks);
      for (const item of usedInRun) {
        if (countItemInInventory(item) < (stacks.get(item) ?? 0))
          stacks.set(item, (stacks.get(item) ?? 0) - 1);
      }
      expect(belongings()).toEqual({ ...before, stacks });
    };
    const cook = () => {
      for (const item of [items.bluegill, items.hemlockLogs]) addItemStackToInventory([item, 10]);
      const camp = stationForId(cooksCampStation);
      setChosenRecipe(camp, cookedBluegillRecipe);
      toggleStationAction(camp);
      if (activeSpot() === camp) usedInRun.add(items.hazelnut);
      phone.time.advance(minuteMillis);
    };
    const drink = () => {
      applyPotionDose(items.hasteTea, phone.time.now());
      usedInRun.add(items.mapleSyrup);
    };

    /** Empty places can be filled meanwhile. */
    const missingGear = () => {
      const worn = wornIn(lastingSlots);
      return keptAside.filter((item, place) => item !== undefined && item !== worn[place]);
    };
    /** In a run the player can also put on what was found there. */
    const putSomethingOn = () =>
      setEquippedItemId(pickRandomSetMember(combatEquipmentSlots, chance).id, undefined);
    const start = () => {
      if (!isExpeditionsEchoOpen()) {
        before = belongings();
        keptAside = wornIn(lastingSlots);
        usedInRun.clear();
        runs += 1;
      }
      const { length } = wornIn(otherSlots).filter((item) => item !== undefined);
      startExpeditionsEcho();
      expect(wornIn(otherSlots).filter((item) => item !== undefined)).toHaveLength(length);
    };
    const buy = () => {
      const offer = pickRandomSetMember(echoShopOffers, chance);
      const held = () => (offer.item === undefined ? getNumPerkPoints() : countItemInInventory(offer.item));
      const [balance, count] = [getNumExpeditionsEchoEthereals(), held()];
      buyFromEchoShop(offer);
      const paid = balance - getNumExpeditionsEchoEthereals();
      expect([0, offer.price]).toContain(paid);
      expect(held() - count).toBe(paid / offer.price);
      spent += paid;
    };
    const win = () => {
      if (!isExpeditionsEchoOpen() || isEchoRunEnded() || isDefeatShown()) return;
      setActiveSpot(spotForId(expeditionsEchoLocation));
      for (let enemy = randomBelow(6, chance); enemy >= 0; enemy -= 1) {
        setCurrentPlayerHealth(1000);
        damageCurrentEnemy(10_000);
        phone.time.advance(3000);
      }
    };
    const lose = () => {
      if (!isExpeditionsEchoOpen() || isEchoRunEnded() || isDefeatShown()) return;
      setActiveSpot(spotForId(expeditionsEchoLocation));
      setEquippedFood(undefined);
      for (let blow = 0; blow < 200 && !isDefeatShown(); blow += 1) {
        setCurrentPlayerHealth(1);
        if (chance() < 0.1) stayAway(phone, minuteMillis);
        else phone.time.advance(2500);
      }
      expect([isDefeatShown(), activeSpot()]).toEqual([true, undefined]);
      defeats += 1;
    };
    const waitingClaims = () => [freePotionWaitMillis(), mapleSapCount(), sawmillLogCount()];
    const claim = () => {
      for (const begin of [startMapleSapBucket, startSawmill]) begin();
      const waiting = waitingClaims();
      claimFreePotion();
      collectMapleSap();
      collectSawmillLogs(items.hemlockLogs);
      const afterwards = isExpeditionsEchoOpen() ? waiting : [expect.any(Number), 0, 0];
      expect(waitingClaims()).toEqual(afterwards);
    };
    /** The cards that lie over the page, in any order and tapped twice. */
    const readCards = () => {
      // A run may have begun before the player read of a defeat.
      const health = isEchoRunEnded() ? 1 : Math.max(1, getCurrentPlayerHealth());
      const wasBeaten = isDefeatShown();
      const closers = [closeEchoRunEndOverlay, closeDefeat];
      if (chance() < 0.5) closers.reverse();
      for (const close of isEchoRunEnded() ? closers : [closeDefeat]) {
        close();
        if (chance() < 0.5) close();
      }
      if (wasBeaten) expect(getCurrentPlayerHealth()).toBe(health);
    };
    const deeds = [
      start,
      start,
      buy,
      buy,
      () => buyTeachingLevel(pickRandomSetMember(expeditionsEchoPerks, chance).id),
      () => buyTeachingLevel(pickRandomSetMember(expeditionsEchoPerks, chance).id),
      resetEchoPerks,
      () => isExpeditionsEchoOpen() && putSomethingOn(),
      () => isExpeditionsEchoOpen() && cook(),
      () => isExpeditionsEchoOpen() && drink(),
      () => isExpeditionsEchoOpen() && setCurrentOutfitId(randomBelow(4, chance)),
      () => changeLastingGear(chance),
      () => changeLastingGear(chance),
      () => isExpeditionsEchoOpen() && addItemStackToInventory(pickRandomSetMember(lastingItems, chance)),
      () => isExpeditionsEchoOpen() && setActiveSpot(spotForId(hemlockSpot)),
      () => phone.time.advance(randomBelow(2 * minuteMillis, chance)),
      () => isExpeditionsEchoOpen() && stayAway(phone, randomBelow(300 * minuteMillis, chance)),
      () => {
        // The phone's clock is set ahead, or back.
        if (!isExpeditionsEchoOpen()) return;
        phone.time.setClock(phone.time.now() + (randomBelow(2400, chance) - 1200) * 10 * minuteMillis);
        phone.time.advance(250);
        expect(remainingEchoPrepMillis()).toBeLessThanOrEqual(echoPrepMinutes() * minuteMillis);
      },
      win,
      win,
      lose,
      lose,
      claim,
      claim,
      () => isExpeditionsEchoOpen() && closeEchoRun(),
      () => reopen(phone),
    ];

    for (let step = 0; step < steps; step += 1) {
      const wasOpen = isExpeditionsEchoOpen();
      await pickRandomSetMember(deeds, chance)();
      if (chance() < 0.1) await reopen(phone);
      if ((isEchoRunEnded() || isDefeatShown()) && chance() < 0.7) readCards();
      if (wasOpen && !isExpeditionsEchoOpen()) expectBelongings();
      if (wasOpen) expect(missingGear()).toEqual([]);
      if (!isExpeditionsEchoOpen() && !isDefeatShown()) {
        expect(getCurrentPlayerHealth()).toBeGreaterThan(0);
        expect(getCurrentPlayerHealth()).toBeLessThanOrEqual(maxPlayerHealth());
      }
      expect(getNumExpeditionsEchoEthereals()).toBe(firstBalance + paidByDefeats() - spent);
      expect(unspentPerkPoints()).toBeGreaterThanOrEqual(0);
      expect(unspentPerkPoints()).toBeLessThanOrEqual(10);
    }
    stopPlaying();
    expect(runs).toBeGreaterThan(3);
    expect(defeats).toBeGreaterThan(0);
  },
);

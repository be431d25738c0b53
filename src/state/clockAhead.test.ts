import { afterEach, expect, test } from "vitest";
import { itemForId } from "../catalogue/itemLookup";
import {
  cedarBoards,
  hasteTea,
  masteryPotion,
  menteeTala,
  paddle,
  teaTime,
  tidekeeper,
  writOfFishing,
} from "../content/items/ids";
import { infrastructureBank } from "../content/town/ids";
import { dayMillis, hourMillis, minuteMillis } from "../device/clock";
import { type MemoryDevice, memoryDevice } from "../device/memoryDevice";
import { countItemInInventory } from "../player/bags/bags";
import { remainingCooldownMillis } from "../player/effects/cooldowns";
import { applyPotionDose } from "../player/effects/effects";
import { isEffectRunning } from "../player/effects/runningEffects";
import { openGame } from "../rules/engine";
import { useWrit } from "../rules/inventory/bookOfMastery";
import { claimFreePotion, freePotionWaitMillis } from "../rules/shop/freePotion";
import { isEventReady } from "../rules/skills/canCraftRecipe";
import { sawmillLogCount, startMapleSapBucket, startSawmill } from "../rules/skills/collectors";
import {
  infrastructureContribution,
  recordTownHallVote,
  todaysTownHallVote,
} from "../rules/town/communityShare";
import { saveMenteeWorkOrder } from "../rules/town/mentoring/workOrders";
import { tradingPartnerEndMillis } from "../rules/town/trading/tradingPartnerRotation";
import { startsAhead } from "../testing/testGame";
import { startPlaying, stopPlaying } from "./gameLoop";
import { everythingWritten } from "./store";
import * as values from "./values";

const today = Date.UTC(2026, 0, 5, 12);

/** All that keeps somebody or something busy. */
function beginEverything(nowMillis: number) {
  saveMenteeWorkOrder(menteeTala, cedarBoards, 20, 1);
  startSawmill();
  startMapleSapBucket();
  claimFreePotion();
  useWrit(writOfFishing);
  applyPotionDose(hasteTea, nowMillis);
  recordTownHallVote(infrastructureBank);
  values.setLastPaddleUseMillis(nowMillis);
  values.setLastTidekeeperMillis(nowMillis);
  values.setLastDugoutUseMillis(nowMillis);
  values.setLastBearGameRewardMillis(nowMillis);
  values.setEventLastCompletedMillis(teaTime, nowMillis);
}

afterEach(stopPlaying);

test.each<readonly [when: string, setRight: (phone: MemoryDevice) => Promise<MemoryDevice>]>([
  [
    "while the game is open",
    async (phone) => {
      phone.time.setClock(today);
      phone.time.advance(250);
      return phone;
    },
  ],
  [
    "before the next start",
    async (phone) => {
      stopPlaying();
      await everythingWritten();
      const later = memoryDevice({ at: today, values: phone.storage.values });
      await openGame(later);
      startPlaying();
      return later;
    },
  ],
])("what began with a clock that was ahead begins anew when it is set right %s", async (_when, setRight) => {
  const ahead = memoryDevice({ at: today });
  await openGame(ahead);
  startPlaying();
  ahead.time.setClock(today + 400 * dayMillis);
  ahead.time.advance(1000);
  beginEverything(ahead.time.now());
  ahead.time.advance(1000);

  const phone = await setRight(ahead);
  expect(startsAhead(phone.time.now())).toEqual([]);
  expect(todaysTownHallVote()).toBeUndefined();
  expect(tradingPartnerEndMillis()).toBeLessThanOrEqual(phone.time.now() + 8 * hourMillis);
  phone.time.advance(20 * minuteMillis);
  expect([countItemInInventory(cedarBoards), sawmillLogCount() > 100, isEffectRunning(hasteTea)]).toEqual([
    20,
    true,
    false,
  ]);
  phone.time.advance(dayMillis);
  const cooldowns = [writOfFishing, paddle, tidekeeper].map(remainingCooldownMillis);
  expect(Math.max(freePotionWaitMillis(), ...cooldowns)).toBeLessThanOrEqual(0);
  expect(isEventReady(itemForId(teaTime) as NonNullable<ReturnType<typeof itemForId>>)).toBe(true);
  expect([todaysTownHallVote(), countItemInInventory(masteryPotion)]).toEqual([undefined, 1]);
});

test.each([
  ["has lost the date", 0],
  ["is behind", today + 20 * dayMillis],
])("a clock that %s for a moment takes nothing from the town's past", async (_clock, wrong) => {
  const phone = memoryDevice({ at: today });
  await openGame(phone);
  startPlaying();
  for (let day = 0; day < 40; day += 1) {
    recordTownHallVote(infrastructureBank);
    phone.time.sleep(dayMillis);
    phone.time.advance(250);
  }
  const given = infrastructureContribution(infrastructureBank);
  const right = phone.time.now();
  for (const millis of [wrong, right]) {
    phone.time.setClock(millis);
    phone.time.advance(250);
  }
  expect(infrastructureContribution(infrastructureBank)).toBe(given);
});

/*
 * Walks one game through a claim, a claim made too early and a late claim into full bags, moving
 * the phone's clock between them. The steps build on each other, because the waiting time and
 * reward come from the first claim.
 */
import { expect, test } from "vitest";
import { masteryPotion, miniMasteryPotion } from "../../content/items/ids";
import { hourMillis, minuteMillis } from "../../device/clock";
import { memoryDevice } from "../../device/memoryDevice";
import { countItemInInventory } from "../../player/bags/bags";
import { takeNotices } from "../../state/notices";
import { fillInventory } from "../../testing/testGame";
import { openGame } from "../engine";
import {
  claimFreePotion,
  freePotionCountdownText,
  freePotionReward,
  freePotionWaitMillis,
  toggleFreePotionReward,
} from "./freePotion";

test("a potion every 20 hours; whoever comes later gets one for each", async () => {
  const phone = memoryDevice();
  await openGame(phone);
  takeNotices();
  claimFreePotion();
  // After 18:55 of 20 hours, 1:05 remains, which both the message and the countdown must show.
  phone.time.sleep(18 * hourMillis + 55 * minuteMillis);
  claimFreePotion();
  expect(countItemInInventory(masteryPotion)).toBe(1);
  expect(takeNotices()).toMatchObject([{ text: "+1" }, { text: "available in 1h 05m" }]);
  expect(freePotionCountdownText(freePotionWaitMillis())).toBe("01:05");
  expect(freePotionCountdownText(hourMillis - 1)).toBe("59:59");

  // Now 45 hours have passed since the only successful claim, so two full periods count and 12
  // mini potions replace 2 large ones.
  phone.time.sleep(26 * hourMillis + 5 * minuteMillis);
  expect([freePotionWaitMillis(), freePotionReward()]).toEqual([0, [masteryPotion, 2]]);
  toggleFreePotionReward();
  fillInventory();
  takeNotices();
  claimFreePotion();
  expect(takeNotices()).toMatchObject([{ text: "inventory is full" }]);
  expect(freePotionReward()).toEqual([miniMasteryPotion, 12]);
});

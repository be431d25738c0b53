/*
 * Plays a real fight on an in-memory device and checks that a change of attack speed rescales the
 * blow already queued. The clock stands 1000 ms into a 3000 ms blow throughout, so a third is done
 * and two thirds remain at any speed.
 */
import { afterEach, expect, test } from "vitest";
import { hayloftLocation } from "../../content/combat/ids";
import { copperDagger, tomeOfLightning } from "../../content/items/ids";
import { memoryDevice } from "../../device/memoryDevice";
import { playerBlowEvent, setActiveSpot, spotForId } from "../../player/activity/activeSpot";
import { addItemStackToInventory } from "../../player/bags/bags";
import { applyPotionDose, endPotionEffect } from "../../player/effects/effects";
import { toggleEquipItem } from "../../player/gear/equipment";
import { nextEventOf } from "../../state/eventQueue";
import { startPlaying, stopPlaying } from "../../state/gameLoop";
import { openGame } from "../engine";
import { playerAttackIntervalMillis } from "./attackIntervals";

afterEach(stopPlaying);

test("a blow under way follows the player's speed, and what is done of it stays done", async () => {
  const phone = memoryDevice();
  await openGame(phone);
  startPlaying();
  setActiveSpot(spotForId(hayloftLocation));
  phone.time.advance(1000);
  const untilBlow = () => {
    phone.time.advance(0);
    return (nextEventOf(playerBlowEvent)?.dueMillis ?? 0) - phone.time.now();
  };
  expect(untilBlow()).toBe(2000);
  applyPotionDose(tomeOfLightning, phone.time.now());
  // Two thirds of an interval halved to 1500 ms.
  expect(untilBlow()).toBe(1000);
  endPotionEffect(tomeOfLightning);
  expect(untilBlow()).toBe(2000);
  addItemStackToInventory([copperDagger, 1]);
  toggleEquipItem(copperDagger);
  expect(untilBlow()).toBe(Math.round((2 / 3) * playerAttackIntervalMillis()));
  // Makes sure that the dagger really changes the interval; at 3000 the check above would pass
  // without any rescaling.
  expect(playerAttackIntervalMillis()).not.toBe(3000);
});

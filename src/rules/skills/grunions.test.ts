/*
 * Follows one game through the conditions for grunions: the wish, the Gathering level, Pilar's
 * stars and the tide. The steps build on each other, because each changes one condition and leaves
 * the rest as they were.
 */
import { beforeEach, expect, test } from "vitest";
import { grunion, menteePilar } from "../../content/items/ids";
import { gatheringSkill } from "../../content/progression/ids";
import { pechughBayGatheringSpot } from "../../content/skills/ids";
import { hourMillis } from "../../device/clock";
import { type MemoryDevice, memoryDevice } from "../../device/memoryDevice";
import { type GatheringPlace, spotForId } from "../../player/activity/activeSpot";
import { xpForFractionalLevel } from "../../player/levels/levels";
import { mostMenteeStars } from "../../player/levels/menteeStars";
import { setCollectGrunionsWhenAvailable, setMenteeXp, setStoredTides } from "../../state/values";
import { reachLevel, takeMessages } from "../../testing/testGame";
import { openGame } from "../engine";
import { onGrunionToggleTap } from "./grunions";
import { unlockedSpotResources } from "./spotResources";

let phone: MemoryDevice;

beforeEach(async () => {
  phone = memoryDevice();
  await openGame(phone);
  const start = phone.time.now();
  // Five tides six hours apart, their first field alternating between 0 and 1, are set around the
  // device's own time. The water is therefore high at the start and too low six hours later.
  setStoredTides([-6, 0, 6, 12, 18].map((hours, index) => `${index % 2}|${start + hours * hourMillis}|1`));
});

const trainPilar = (stars: number) => setMenteeXp(menteePilar, xpForFractionalLevel(10 * stars));

test("grunions come to whom Pilar has taught it and who has the level; all others gather as ever", () => {
  const bay = spotForId(pechughBayGatheringSpot) as GatheringPlace;
  const bringsGrunions = () => unlockedSpotResources(bay).includes(grunion);
  reachLevel(40, gatheringSkill);
  trainPilar(mostMenteeStars);
  onGrunionToggleTap(true);
  expect([takeMessages(), unlockedSpotResources(bay)]).toEqual([["collect grunions: ON"], [grunion]]);
  // One level short is enough to lose the grunions, but the bay must still yield its usual
  // resources.
  reachLevel(39, gatheringSkill);
  expect([bringsGrunions(), unlockedSpotResources(bay).length > 0]).toEqual([false, true]);

  // Another run keeps the wish, but not Pilar's stars.
  reachLevel(40, gatheringSkill);
  trainPilar(0);
  expect([bringsGrunions(), unlockedSpotResources(bay).length > 0]).toEqual([false, true]);
  trainPilar(mostMenteeStars);
  // No new tap was needed: the stored wish takes effect again with the stars.
  expect(bringsGrunions()).toBe(true);
  phone.time.advance(6 * hourMillis);
  expect(bringsGrunions()).toBe(false);
  setCollectGrunionsWhenAvailable(false);
  onGrunionToggleTap(true);
  // The warning has a delay, yet it is listed here without moving the clock.
  expect(takeMessages()).toEqual(["collect grunions: ON", "requires high tide (25% or lower)"]);
});

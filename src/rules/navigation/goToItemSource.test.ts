/*
 * Checks both halves of finding an item's source: whether one is offered, and what going there
 * does to the page, the selection and the notices. Each test starts on the journal page of a newly
 * opened game with the tutorial completed, so a page that is still the journal proves that nobody
 * was moved. Levels and flags are then raised step by step to open the way.
 */
import { beforeEach, expect, test } from "vitest";
import { expeditionsEndLocation, familyFarmLocation } from "../../content/combat/ids";
import * as items from "../../content/items/ids";
import {
  attackSkill,
  craftingSkill,
  defenceSkill,
  healthSkill,
  miningSkill,
  strengthSkill,
} from "../../content/progression/ids";
import { craftCornerStation, ironSpot } from "../../content/skills/ids";
import { miningSpots } from "../../content/skills/spots";
import { allStations } from "../../content/skills/stations";
import type { Station } from "../../content/skills/types";
import { memoryDevice } from "../../device/memoryDevice";
import { chosenRecipe } from "../../player/activity/runningRecipe";
import { setTutorialStep } from "../../player/knowledge/tutorialStep";
import { takeNotices } from "../../state/notices";
import { getCurrentPage, setCurrentPage } from "../../state/pages/pages";
import {
  getSelectedCombatSpotId,
  getSelectedMiningSpotIndex,
  setHasFoundExpeditionsEnd,
} from "../../state/values";
import { reachLevel } from "../../testing/testGame";
import { openGame } from "../engine";
import { goToItemSource, hasItemSource } from "./goToItemSource";

beforeEach(async () => {
  await openGame(memoryDevice());
  setTutorialStep("completed");
  setCurrentPage("journal");
  // Empties the notices left from opening. The later comparisons also check the length of the
  // list, so a leftover would make them fail.
  takeNotices();
});

test("leads to the place where an item is gathered, once the level allows it", () => {
  // The source is offered although the level is too low; the level is only checked on going there,
  // which gives the notice.
  expect(hasItemSource(items.ironOre)).toBe(true);
  expect(goToItemSource(items.ironOre)).toBe(false);
  expect(takeNotices()).toMatchObject([{ text: "unlocked at level 15", image: "mining_icon.png" }]);
  expect(getCurrentPage()).toBe("journal");

  reachLevel(15, miningSkill);
  expect(goToItemSource(items.ironOre)).toBe(true);
  expect(getCurrentPage()).toBe("mining");
  expect(miningSpots[getSelectedMiningSpotIndex()]?.id).toBe(ironSpot);
});

test("leads to the station that makes an item, with its recipe chosen", () => {
  reachLevel(10, craftingSkill);
  expect(goToItemSource(items.copperSpear)).toBe(true);
  expect(getCurrentPage()).toBe("crafting");
  const corner = allStations.find(({ id }) => id === craftCornerStation) as Station;
  // Opening the right page isn't enough: the recipe chosen at the station must have the spear as
  // its first output.
  expect(chosenRecipe(corner).outputs[0]?.[0]).toBe(items.copperSpear);
});

test("leads to the fights that bring an item most often", () => {
  // Unlike a gathering level, a combat level that is too low hides the source altogether, so there
  // is no notice to expect here.
  expect(hasItemSource(items.steak)).toBe(false);
  reachLevel(10, attackSkill, strengthSkill, defenceSkill, healthSkill);
  expect(goToItemSource(items.steak)).toBe(true);
  expect(getCurrentPage()).toBe("combat");
  expect(getSelectedCombatSpotId()).toBe(familyFarmLocation);
});

test("a place that isn't found yet is offered, but not shown", () => {
  // Quest items have a fixed place that is offered as soon as the combat level suffices, found or
  // not. Going there is what fails, and setting the flag alone changes that.
  expect(hasItemSource(items.captainsPendant)).toBe(true);
  expect(goToItemSource(items.captainsPendant)).toBe(false);
  expect(takeNotices()).toMatchObject([{ text: "Location Not Yet Found" }]);
  setHasFoundExpeditionsEnd(true);
  expect(goToItemSource(items.captainsPendant)).toBe(true);
  expect(getSelectedCombatSpotId()).toBe(expeditionsEndLocation);
});

test.each([
  ["what nobody makes or drops", items.rustyLockbox],
  ["what a closed skill makes", items.hemlockBoards],
  ["what a building opens first", items.pearl],
])("leads nowhere for %s", (_what, item) => {
  // With no way at all, going there returns false without a page change. The pearl belongs to a
  // spot whose building has to stand first, so its level is never looked at.
  expect(hasItemSource(item)).toBe(false);
  expect(goToItemSource(item)).toBe(false);
  expect(getCurrentPage()).toBe("journal");
});

test("nobody is led away from the first steps", () => {
  // Replaces the completed step from the shared setup; the answer is then false before any way is
  // searched.
  setTutorialStep("craft_bag");
  expect(hasItemSource(items.copperOre)).toBe(false);
});

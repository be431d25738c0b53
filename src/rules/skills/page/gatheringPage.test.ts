/*
 * Plays through the gathering pages and what belongs to them: the round of the switch button, the
 * spot a page opens at, the sap bucket, the sawmill and the hidden places. Each test starts with a
 * newly opened game on a memory device, whose clock moves when the test advances it. Within a test
 * the state carries over, so the order of levels, perks and taps matters.
 */
import { beforeEach, expect, test } from "vitest";
import { applyEnchantment, getEnchantmentOfItem } from "../../../catalogue/enchantedGear";
import { itemForId } from "../../../catalogue/itemLookup";
import { helmSlot, weaponSlot } from "../../../content/inventory/ids";
import {
  flamebringer,
  floodbringer,
  hemlockLogs,
  macuahuitlUnfinished,
  mapleSap,
  menteeCatarina,
  oakLibrary,
  oakLogs,
  roseTintedGlasses,
} from "../../../content/items/ids";
import { enchantmentItems } from "../../../content/items/itemSets";
import type { EnchantmentDefinition } from "../../../content/items/types";
import {
  fishingSkill,
  gatheringSkill,
  legacyGoldRush,
  legacySawmill,
  miningSkill,
  smithingSkill,
  woodcuttingSkill,
} from "../../../content/progression/ids";
import {
  fishingPage,
  gatheringPage,
  miningPage,
  woodcuttingPage,
} from "../../../content/skills/gatheringPages";
import { klyniteSpot, ruinedCourtSpot, toketieFallsSpot } from "../../../content/skills/ids";
import type { GatheringPage } from "../../../content/skills/types";
import { minuteMillis } from "../../../device/clock";
import { type MemoryDevice, memoryDevice } from "../../../device/memoryDevice";
import { setActiveSpot } from "../../../player/activity/activeSpot";
import { countItemInInventory } from "../../../player/bags/bags";
import { xpForFractionalLevel } from "../../../player/levels/levels";
import { setPerkLevel } from "../../../player/levels/perks";
import { getWaitingCards } from "../../../state/pages/pages";
import { selectPage } from "../../../state/pages/selectPage";
import {
  getBedRewardLevelOutstanding,
  getEquippedItemId,
  getHasSeenNewSilverOreHelp,
  getSawmillSelectedLogId,
  getSelectedWoodcuttingSpotIndex,
  setBedRewardLevelOutstanding,
  setEquippedItemId,
  setHasReadIchtacasSecret,
  setMenteeXp,
  setSelectedWoodcuttingSpotIndex,
} from "../../../state/values";
import { completeBuilding, fillInventory, reachLevel } from "../../../testing/testGame";
import { openGame } from "../../engine";
import { goToItemSource } from "../../navigation/goToItemSource";
import {
  collectMapleSap,
  collectSawmillLogs,
  isMapleSapTapReady,
  mapleSapCount,
  sawmillLogCount,
  startMapleSapBucket,
  startSawmill,
} from "../collectors";
import { cycleSpot } from "./cycleSpot";
import { hiddenPlaceAt, seesThroughWaterfalls } from "./hiddenPlaces";
import { shownSpot } from "./shownSpots";

let phone: MemoryDevice;

beforeEach(async () => {
  // A time without a zone is read as local time, so the game starts at noon wherever the test
  // runs.
  phone = memoryDevice({ at: Date.parse("2026-03-02T12:00:00") });
  await openGame(phone);
});

/** Where the button leads, until it is back at the start. */
function roundOf(page: GatheringPage) {
  const names: string[] = [];
  // The first name has to be noted before anything is compared, hence the check at the end. The
  // loop stops when cycling comes back to that name, so the spot shown at the start must be part
  // of the round.
  do {
    names.push(shownSpot(page).name);
    cycleSpot(page);
  } while (shownSpot(page).name !== names[0]);
  return names;
}

/**
 * An id that the page doesn't have falls back to the shown spot, which keeps the result from being
 * undefined.
 */
const spotIn = (page: GatheringPage, id: number) =>
  page.spots.find((spot) => spot.id === id) ?? shownSpot(page);

test("the switch button shows every open spot and the next locked one, and never the town's own", () => {
  reachLevel(20, woodcuttingSkill);
  expect(roundOf(woodcuttingPage)).toEqual(["Hemlock", "Red Fir", "Oak"]);
  reachLevel(99, fishingSkill);
  expect(roundOf(fishingPage)).toHaveLength(6);

  reachLevel(20, miningSkill);
  setPerkLevel(legacyGoldRush, 1);
  expect(roundOf(miningPage)).toEqual(["Copper", "Iron", "Gold", "Silver"]);

  reachLevel(30, gatheringSkill);
  const early = ["Klikamuk Woods", "Nica's Clearing", "Mukra Meadow"];
  expect(roundOf(gatheringPage)).toEqual([...early, "Dely Plains"]);
  completeBuilding(oakLibrary);
  // The library adds Pechugh Bay at the same level. It comes before Dely Plains, which stays at
  // the end of the round.
  expect(roundOf(gatheringPage)).toEqual([...early, "Pechugh Bay", "Dely Plains"]);
});

test("a page opens where the player works, unless another place was asked for", () => {
  reachLevel(40, woodcuttingSkill);
  setSelectedWoodcuttingSpotIndex(40);
  expect(shownSpot(woodcuttingPage).name).toBe("Elderwood");
  // Work at the second spot wins over the stored choice when the page opens, but must not
  // overwrite it: the stored value is still 40 below.
  setActiveSpot(woodcuttingPage.spots[1]);
  selectPage("woodcutting");
  expect(shownSpot(woodcuttingPage).name).toBe("Red Fir");
  // What the player chose last holds again after the next start.
  expect(getSelectedWoodcuttingSpotIndex()).toBe(40);

  // Leaving the page first makes goToItemSource open it anew. The player still works at Red Fir,
  // so Oak shows that a place asked for comes before the active one.
  selectPage("inventory");
  expect(goToItemSource(oakLogs)).toBe(true);
  expect(shownSpot(woodcuttingPage).name).toBe("Oak");
});

test("silver is news only to players who knew the mines without it", () => {
  selectPage("mining");
  expect(getHasSeenNewSilverOreHelp()).toBe(true);
  reachLevel(60, smithingSkill);
  // The page has to be left and opened again, so that a card for the higher Smithing level would
  // have its chance to appear.
  selectPage("inventory");
  selectPage("mining");
  expect(getWaitingCards()).toEqual([]);
});

test("the sap bucket fills once a minute up to 30 and begins anew when it is emptied", () => {
  expect(isMapleSapTapReady()).toBe(false);
  setMenteeXp(menteeCatarina, xpForFractionalLevel(50));
  expect(isMapleSapTapReady()).toBe(true);
  startMapleSapBucket();
  // Only full minutes count: 29.9 give 29. With the next 100 the bucket has had 129.9 minutes, yet
  // it yields no more than 30.
  phone.time.advance(29.9 * minuteMillis);
  expect(mapleSapCount()).toBe(29);
  phone.time.advance(100 * minuteMillis);
  collectMapleSap();
  expect(countItemInInventory(mapleSap)).toBe(30);
  phone.time.advance(minuteMillis);
  expect(mapleSapCount()).toBe(1);
});

test("the sawmill cuts the log of the spot that the player last emptied it at", () => {
  reachLevel(35, woodcuttingSkill);
  setPerkLevel(legacySawmill, 1);
  startSawmill();
  // A clock that was set back must give no logs rather than a negative number. The two minutes
  // that follow bring it to one minute after the start.
  phone.time.advance(-minuteMillis);
  expect(sawmillLogCount()).toBe(0);
  phone.time.advance(2 * minuteMillis);
  const cut = sawmillLogCount();
  collectSawmillLogs(oakLogs);
  // The argument of collectSawmillLogs names the log to cut next. What is handed over is still
  // hemlock, which was cut until now.
  expect(countItemInInventory(hemlockLogs)).toBe(cut);
  // Rules out that the comparison above holds merely because both sides are zero.
  expect(cut).toBeGreaterThan(5);
  expect(getSawmillSelectedLogId()).toBe(oakLogs);
  expect(sawmillLogCount()).toBe(0);
});

test("waterfalls and the altar give their weapons once", () => {
  const falls = spotIn(fishingPage, toketieFallsSpot);
  // Neither weapon is owned yet, so it is the reach check that hides the place; the Fishing level
  // lifts it.
  expect(hiddenPlaceAt(falls)).toBeUndefined();
  reachLevel(99, fishingSkill);
  hiddenPlaceAt(falls)?.take();
  expect(countItemInInventory(floodbringer)).toBe(1);
  expect(hiddenPlaceAt(falls)).toBeUndefined();

  reachLevel(99, miningSkill);
  const mine = spotIn(miningPage, klyniteSpot);
  const enchantment = itemForId(
    enchantmentItems.find((id) => (itemForId(id) as EnchantmentDefinition).appliesTo === "weapon"),
  ) as EnchantmentDefinition;
  const blade = itemForId(floodbringer);
  if (!blade) throw new Error("There is no Floodbringer.");
  // The Floodbringer lies in the bags here. Reforging asks for a worn one, so the level alone
  // doesn't open the place.
  expect(hiddenPlaceAt(mine)).toBeUndefined();
  // The worn blade carries an enchantment, so this also shows that an enchanted Floodbringer
  // counts as one for the slot check.
  setEquippedItemId(weaponSlot, applyEnchantment(enchantment, blade).id);
  setEquippedItemId(helmSlot, roseTintedGlasses);
  expect(seesThroughWaterfalls()).toBe(true);
  hiddenPlaceAt(mine)?.take();
  const reforged = itemForId(getEquippedItemId(weaponSlot));
  // Names are compared because the enchanted blade is equipped under the id that applyEnchantment
  // gives it, not under the plain one.
  expect(reforged?.name).toBe(itemForId(flamebringer)?.name);
  expect(getEnchantmentOfItem(reforged)).toBe(enchantment);
  expect(hiddenPlaceAt(mine)).toBeUndefined();

  // The altar has no waterfall in front of it, so hiddenPlaceAt skips the reach check and no
  // Gathering level is needed. Reading the secret opens it.
  const court = spotIn(gatheringPage, ruinedCourtSpot);
  setHasReadIchtacasSecret(true);
  setBedRewardLevelOutstanding(3);
  hiddenPlaceAt(court)?.take();
  expect(countItemInInventory(macuahuitlUnfinished)).toBe(1);
  // The altar's reward must leave the outstanding bed reward alone.
  expect(getBedRewardLevelOutstanding()).toBe(3);
});

test("full bags leave in the bucket what they can't take", () => {
  startMapleSapBucket();
  phone.time.advance(5 * minuteMillis);
  fillInventory();
  collectMapleSap();
  // Nothing fits, so all five saps stay in the bucket; a failed collection must not start it anew.
  expect(countItemInInventory(mapleSap)).toBe(0);
  expect(mapleSapCount()).toBe(5);
});

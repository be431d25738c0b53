/*
 * Checks that the tables of places agree with the items, recipes and scenes they point to, then
 * pins down how the value of an offering becomes cores. Failures are collected into lists and
 * compared as a whole, so one run names each faulty entry.
 */
import { beforeEach, expect, test } from "vitest";
import { itemForId } from "../../catalogue/itemLookup";
import { recipeMakesCore } from "../../catalogue/recipeLookup";
import { memoryDevice } from "../../device/memoryDevice";
import { coresPerOffering, offeringCoreYield, offeringValue } from "../../player/activity/offerings";
import { defaultRecipe, stationRecipes } from "../../player/activity/stations";
import { openGame } from "../../rules/engine";
import { hemlockLogs, normalCore, strongCore, weakCore } from "../items/ids";
import { scenesAtWork, sceneTools } from "./scenesAtWork";
import { fishingSpots, gatheringSpots, miningSpots, woodcuttingSpots } from "./spots";
import { allStations } from "./stations";

// A new device in memory for each test, so that no state of the game passes from one to the next.
beforeEach(() => openGame(memoryDevice()));

test("spots yield what takes time to gather, and stations start with a recipe of theirs", () => {
  const single = [...woodcuttingSpots, ...miningSpots];
  const multi = [...fishingSpots, ...gatheringSpots];
  const resources = [...single.map((spot) => spot.resource), ...multi.flatMap((spot) => spot.resources)];
  // An item that is not found and one whose time is 0 or absent both end up in this list.
  expect(resources.filter((item) => !itemForId(item)?.secondsPerAction)).toEqual([]);
  // Recipes are matched by identity, so a copy with equal contents would count as foreign. Exactly
  // one station may differ, and its recipe must make a core.
  const foreign = allStations.filter((station) => !stationRecipes(station).includes(defaultRecipe(station)));
  expect(foreign.map(defaultRecipe).map(recipeMakesCore)).toEqual([true]);
});

test("the player's tool is seen at work everywhere", () => {
  const places = [...woodcuttingSpots, ...miningSpots, ...fishingSpots, ...gatheringSpots, ...allStations];
  const unseen = places.filter(({ id, skill }) => !scenesAtWork[id] || !sceneTools[skill]);
  expect(
    unseen.map(({ name }) => name),
    "each place needs a line in content/skills/scenesAtWork.ts, and its skill a tool there",
  ).toEqual([]);
});

test("better offerings give stronger cores", () => {
  const cores = [9.9, 30, 60, 80].map(coresPerOffering);
  expect(cores).toEqual([
    [[weakCore, 1]],
    [
      [weakCore, 1],
      [normalCore, 1],
    ],
    [
      [normalCore, 1],
      [strongCore, 1],
    ],
    [[strongCore, 3]],
  ]);
  // One log is worth about 2.61, and ten logs give ten weak cores, one for each.
  expect(offeringValue(hemlockLogs)).toBeCloseTo(1 + Math.log(5));
  expect(offeringCoreYield([hemlockLogs, 10])).toEqual([[weakCore, 10]]);
});

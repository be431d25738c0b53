import { beforeEach, expect, test } from "vitest";
import { memoryDevice } from "../../device/memoryDevice";
import { copperOre, oakLibrary } from "../../items/data/ids";
import { setActiveSpot } from "../../player/activity/activeSpot";
import { maxCraftableCount } from "../../player/activity/craftableCount";
import { addItemStackToInventory } from "../../player/bags/bags";
import { gatheringSkill, woodcuttingSkill } from "../../progression/data/ids";
import { copperBarRecipe } from "../../recipes/data/smithing";
import { openGame } from "../../rooms";
import { getHowManyLeftToMakeX } from "../../state/values";
import { completeBuilding, reachLevel } from "../../testGame";
import { forestForgeStation } from "../data/ids";
import { gatheringSpots, woodcuttingSpots } from "../data/spots";
import { allStations } from "../data/stations";
import { chooseMakeAmount } from "./chooseMakeAmount";
import { spotsToChoose } from "./spotsToChoose";

beforeEach(() => openGame(memoryDevice()));

test("the menu shows what is open and the one place that opens next", () => {
  const names = (spots: typeof woodcuttingSpots | typeof gatheringSpots) =>
    spotsToChoose(spots).map(({ name }) => name);
  expect(names(woodcuttingSpots)).toEqual(["Hemlock", "Red Fir"]);
  reachLevel(99, woodcuttingSkill);
  expect(names(woodcuttingSpots)).toEqual(woodcuttingSpots.map(({ name }) => name));

  // The bay takes no level, but nobody knows the way before the library stands.
  expect(names(gatheringSpots)).toEqual(["Klikamuk Woods", "Nica's Clearing"]);
  completeBuilding(oakLibrary);
  expect(names(gatheringSpots)).toEqual(["Klikamuk Woods", "Pechugh Bay", "Nica's Clearing"]);
  reachLevel(99, gatheringSkill);
  expect(names(gatheringSpots)).not.toContain("Town Orchard");
});

test("a chosen number holds although every start lifts the limit", () => {
  addItemStackToInventory([copperOre, 7]);
  expect(maxCraftableCount(copperBarRecipe)).toBe(7);
  const startForge = () => {
    setActiveSpot(allStations.find(({ id }) => id === forestForgeStation));
    return true;
  };
  chooseMakeAmount(5, startForge);
  chooseMakeAmount(2, () => false);
  expect(getHowManyLeftToMakeX()).toBe(5);
});

import { beforeEach, expect, test } from "vitest";
import { copperOre, hemlockLogs, ironBar, ironOre, oakLibrary } from "../../../content/items/ids";
import { gatheringSkill, smithingSkill, woodcuttingSkill } from "../../../content/progression/ids";
import { copperBarRecipe, ironBarRecipe } from "../../../content/recipes/smithing";
import { forestForgeStation } from "../../../content/skills/ids";
import { gatheringSpots, woodcuttingSpots } from "../../../content/skills/spots";
import { memoryDevice } from "../../../device/memoryDevice";
import { maxCraftableCount } from "../../../player/activity/craftableCount";
import { setChosenRecipe } from "../../../player/activity/runningRecipe";
import { stationForId } from "../../../player/activity/stations";
import { addItemStackToInventory } from "../../../player/bags/bags";
import { getHowManyLeftToMakeX } from "../../../state/values";
import { completeBuilding, fillInventory, reachLevel } from "../../../testing/testGame";
import { openGame } from "../../engine";
import { spotsToChoose } from "./spotsToChoose";
import { pressStationStart } from "./stationPage";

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
  const forge = stationForId(forestForgeStation);
  for (const item of [copperOre, ironOre, hemlockLogs]) addItemStackToInventory([item, 7]);
  expect(maxCraftableCount(copperBarRecipe)).toBe(7);
  pressStationStart(forge, 5);
  expect(getHowManyLeftToMakeX()).toBe(5);

  // Refused for want of room, another order changes nothing of what runs.
  reachLevel(99, smithingSkill);
  fillInventory(0, [ironBar]);
  setChosenRecipe(forge, ironBarRecipe);
  pressStationStart(forge, 2);
  expect(getHowManyLeftToMakeX()).toBe(5);
});

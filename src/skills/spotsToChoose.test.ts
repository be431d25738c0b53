import { beforeEach, expect, test } from "vitest";
import { memoryDevice } from "../device/memoryDevice";
import { addItemStackToInventory } from "../inventory/bags";
import { copperOre, oakLibrary } from "../items/data/ids";
import { itemForId } from "../items/itemLookup";
import type { TownBuilding } from "../items/types";
import { gatheringSkill, woodcuttingSkill } from "../progression/data/ids";
import { xpForFractionalLevel } from "../progression/levels";
import { copperBarRecipe } from "../recipes/data/smithing";
import { openGame } from "../rooms";
import { conditionsChanged } from "../state/store";
import { getHowManyLeftToMakeX, setInfrastructureProgress, setSkillXp } from "../state/values";
import { setActiveSpot } from "./activeSpot";
import { maxCraftableCount } from "./canCraftRecipe";
import { chooseMakeAmount } from "./chooseMakeAmount";
import { forestForgeStation } from "./data/ids";
import { gatheringSpots, woodcuttingSpots } from "./data/spots";
import { allStations } from "./data/stations";
import { spotsToChoose } from "./spotsToChoose";

beforeEach(() => openGame(memoryDevice()));

test("the menu shows what is open and the one place that opens next", () => {
  const names = (spots: typeof woodcuttingSpots | typeof gatheringSpots) =>
    spotsToChoose(spots).map(({ name }) => name);
  const master = (skill: number) => {
    setSkillXp(skill, xpForFractionalLevel(99));
    conditionsChanged();
  };
  expect(names(woodcuttingSpots)).toEqual(["Hemlock", "Red Fir"]);
  master(woodcuttingSkill);
  expect(names(woodcuttingSpots)).toEqual(woodcuttingSpots.map(({ name }) => name));

  // The bay takes no level, but nobody knows the way before the library stands.
  expect(names(gatheringSpots)).toEqual(["Klikamuk Woods", "Nica's Clearing"]);
  const library = itemForId(oakLibrary) as TownBuilding;
  setInfrastructureProgress(library.infrastructure, xpForFractionalLevel(library.infrastructureLevel));
  expect(names(gatheringSpots)).toEqual(["Klikamuk Woods", "Pechugh Bay", "Nica's Clearing"]);
  master(gatheringSkill);
  expect(names(gatheringSpots)).not.toContain("Town Orchard");
});

test("a chosen number holds although every start lifts the limit", () => {
  addItemStackToInventory([copperOre, 7]);
  expect(maxCraftableCount(copperBarRecipe)).toBe(7);
  chooseMakeAmount(5, () => setActiveSpot(allStations.find(({ id }) => id === forestForgeStation)));
  expect(getHowManyLeftToMakeX()).toBe(5);
});

/*
 * Lists the stations, each with its skill and the product it starts with, and the places that
 * belong to the town. Both refer to places by their shared numbers, which lets townPlaces mix a
 * station with a fishing and a gathering spot.
 */
import { cookedBluegill, copperAxe, copperBar, hemlockBoards, hemlockTownHall, minorAttackPotion } from "../items/ids";
import {
  alchemySkill,
  carpentrySkill,
  communitySkill,
  cookingSkill,
  craftingSkill,
  enchantingSkill,
  smithingSkill,
} from "../progression/ids";
import {
  alchemyAnnexStation,
  buildingBlockStation,
  cooksCampStation,
  craftCornerStation,
  enchantEnclaveStation,
  forestForgeStation,
  townCenterStation,
  townOrchardSpot,
  townWeirSpot,
} from "./ids";
import type { Station } from "./types";

/**
 * The Enchant Enclave names no default product, so code that looks for a first recipe must manage
 * without one. A fire is stated at the forge and the camp and left out elsewhere. Picture keys end
 * in ".png" here, unlike those of the spots.
 */
export const allStations: readonly Station[] = [
  { id: craftCornerStation, name: "Craft Corner", imageKey: "crafting_spot.png", skill: craftingSkill, defaultProduct: copperAxe },
  {
    id: forestForgeStation,
    name: "Forest Forge",
    imageKey: "smithing_spot.png",
    skill: smithingSkill,
    defaultProduct: copperBar,
    hasFire: true,
  },
  {
    id: cooksCampStation,
    name: "Cook's Camp",
    imageKey: "cooking_spot.png",
    skill: cookingSkill,
    defaultProduct: cookedBluegill,
    hasFire: true,
  },
  { id: alchemyAnnexStation, name: "Alchemy Annex", imageKey: "alchemy_spot.png", skill: alchemySkill, defaultProduct: minorAttackPotion },
  {
    id: buildingBlockStation,
    name: "Building Block",
    imageKey: "carpentry_spot.png",
    skill: carpentrySkill,
    defaultProduct: hemlockBoards,
  },
  { id: enchantEnclaveStation, name: "Enchant Enclave", imageKey: "enchanting_spot.png", skill: enchantingSkill },
  { id: townCenterStation, name: "Town Center", imageKey: "community_spot.png", skill: communitySkill, defaultProduct: hemlockTownHall },
];

/** Where the player works for the town itself. */
export const townPlaces: readonly number[] = [townCenterStation, townWeirSpot, townOrchardSpot];

/*
 * Gives six stations the words, bird colours and extras of their pages. A page refers to its
 * station by number alone; the station's name, skill and default product are kept in the table of
 * stations. The Town Center has no page among these.
 */
import {
  alchemyAnnexStation,
  buildingBlockStation,
  cooksCampStation,
  craftCornerStation,
  enchantEnclaveStation,
  forestForgeStation,
} from "./ids";
import { adzeToolSlot, spiceToolSlot } from "./toolSlots";
import type { StationPage } from "./types";

export const smithingPage: StationPage = {
  station: forestForgeStation,
  startLabel: "Start smithing",
  stopLabel: "Stop smithing",
  chooserLabel: "Choose smithing recipe",
  birdColours: { black: 13, brown: 18, white: 5 },
};

/**
 * Smithing's numbers for black and brown birds are swapped here, 18 and 13 instead of 13 and 18,
 * so both add up to 36. Food info is asked for on this page alone.
 */
export const cookingPage: StationPage = {
  station: cooksCampStation,
  startLabel: "Start cooking",
  stopLabel: "Stop cooking",
  chooserLabel: "Choose cooking recipe",
  birdColours: { black: 18, brown: 13, white: 5 },
  tool: spiceToolSlot,
  showsFoodInfo: true,
};

export const alchemyPage: StationPage = {
  station: alchemyAnnexStation,
  startLabel: "Start alchemy",
  stopLabel: "Stop alchemy",
  chooserLabel: "Choose alchemy recipe",
  birdColours: { black: 10, brown: 10, white: 1 },
};

/**
 * Besides cooking, the one station page with a tool slot; the others leave it out.
 */
export const carpentryPage: StationPage = {
  station: buildingBlockStation,
  startLabel: "Start carpentry",
  stopLabel: "Stop carpentry",
  chooserLabel: "Choose carpentry recipe",
  birdColours: { black: 7, brown: 13, white: 1 },
  tool: adzeToolSlot,
};

export const craftingPage: StationPage = {
  station: craftCornerStation,
  startLabel: "Start crafting",
  stopLabel: "Stop crafting",
  chooserLabel: "Choose crafting recipe",
  birdColours: { black: 7, brown: 13, white: 1 },
};

export const enchantingPage: StationPage = {
  station: enchantEnclaveStation,
  startLabel: "Start enchanting",
  stopLabel: "Stop enchanting",
  chooserLabel: "Choose enchanting recipe",
  birdColours: { black: 7, brown: 13, white: 1 },
};

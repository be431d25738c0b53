/*
 * Ties each of the four gathering skills to its table of spots, the slot of its tool and the words
 * of its page. A page holds references to the spots and slots, so a spot added to its table
 * reaches the page with no change here. Mining and fishing leave out the pictures before and
 * after, which woodcutting and gathering both name. Shown whole and filled row by row, eight
 * gathering spots in four columns make two full rows, while seven fishing spots in three leave one
 * alone.
 */
import { fishingSkill, gatheringSkill, miningSkill, woodcuttingSkill } from "../progression/ids";
import { fishingSpots, gatheringSpots, miningSpots, woodcuttingSpots } from "./spots";
import { axeToolSlot, basketToolSlot, pickaxeToolSlot, spearToolSlot } from "./toolSlots";
import type { GatheringPage } from "./types";

export const woodcuttingPage: GatheringPage = {
  skill: woodcuttingSkill,
  spots: woodcuttingSpots,
  chooserColumns: 3,
  tool: axeToolSlot,
  startLabel: "Start woodcutting",
  stopLabel: "Stop woodcutting",
  chooserLabel: "Switch woodcutting spots",
  beforePicture: "mapleSapBucket",
  afterPicture: "sawmill",
};

export const miningPage: GatheringPage = {
  skill: miningSkill,
  spots: miningSpots,
  chooserColumns: 4,
  tool: pickaxeToolSlot,
  startLabel: "Start mining",
  stopLabel: "Stop mining",
  chooserLabel: "Switch mining spots",
};

export const fishingPage: GatheringPage = {
  skill: fishingSkill,
  spots: fishingSpots,
  chooserColumns: 3,
  tool: spearToolSlot,
  startLabel: "Start fishing",
  stopLabel: "Stop fishing",
  chooserLabel: "Switch fishing spots",
};

export const gatheringPage: GatheringPage = {
  skill: gatheringSkill,
  spots: gatheringSpots,
  chooserColumns: 4,
  tool: basketToolSlot,
  startLabel: "Start gathering",
  stopLabel: "Stop gathering",
  chooserLabel: "Switch gathering spots",
  beforePicture: "grunionSwitch",
  afterPicture: "tide",
};

export const gatheringPages: readonly GatheringPage[] = [woodcuttingPage, miningPage, fishingPage, gatheringPage];

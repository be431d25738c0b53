// biome-ignore-all format: a record is one line of a table.
import { alchemySkill, carpentrySkill, craftingSkill } from "../progression/ids";
import {
  bestBedding, cattailBedding, cedarBoards, cedarRope, clarifyingPotion, elderwoodBedFrame, elderwoodBoards, featherBedding,
  hemlockBoards, mapleBedFrame, mapleBoards, oakBoards, oil, redFirBedFrame, redFirBoards,
} from "./ids";
import type { ItemTable } from "./itemTable";
import type { PlainItem } from "./types";

/** What is made to make something else of it. */
export const craftedMaterialTable: ItemTable<PlainItem> = {
  shared: { kind: "plain" },
  rows: [
    { id: hemlockBoards, name: "Hemlock Boards", imageFile: "hemlock_board.png",
      worth: 5, level: 1, skill: carpentrySkill, xpPerAction: 1, secondsPerAction: 5 },
    { id: redFirBoards, name: "Red Fir Boards", imageFile: "red_fir_board.png",
      worth: 15, level: 10, skill: carpentrySkill, xpPerAction: 2, secondsPerAction: 6 },
    { id: oakBoards, name: "Oak Boards", imageFile: "oak_board.png",
      worth: 30, level: 25, skill: carpentrySkill, xpPerAction: 4, secondsPerAction: 10 },
    { id: mapleBoards, name: "Maple Boards", imageFile: "maple_board.png",
      worth: 45, level: 40, skill: carpentrySkill, xpPerAction: 6, secondsPerAction: 12 },
    { id: cedarBoards, name: "Cedar Boards", imageFile: "cedar_board.png",
      worth: 60, level: 55, skill: carpentrySkill, xpPerAction: 12, secondsPerAction: 12 },
    { id: elderwoodBoards, name: "Elderwood Boards", imageFile: "elderwood_board.png",
      worth: 90, level: 70, skill: carpentrySkill, xpPerAction: 30, secondsPerAction: 15 },
    { id: redFirBedFrame, name: "Red Fir Bed Frame", worth: 500, level: 20, skill: carpentrySkill, xpPerAction: 150, secondsPerAction: 8 },
    { id: mapleBedFrame, name: "Maple Bed Frame", worth: 1125, level: 47, skill: carpentrySkill, xpPerAction: 450, secondsPerAction: 8 },
    { id: elderwoodBedFrame, name: "Elderwood Bed Frame", worth: 3500, level: 82, skill: carpentrySkill, xpPerAction: 3000, secondsPerAction: 8 },
    { id: cattailBedding, name: "Cattail Bedding", worth: 2500, level: 18, skill: craftingSkill, xpPerAction: 1000, secondsPerAction: 10 },
    { id: featherBedding, name: "Feather Bedding", worth: 3500, level: 36, skill: craftingSkill, xpPerAction: 2000, secondsPerAction: 10 },
    { id: bestBedding, name: "Best Bedding", worth: 32_500, level: 54, skill: craftingSkill, xpPerAction: 10_000, secondsPerAction: 10 },
    { id: cedarRope, name: "Cedar Rope", worth: 200, level: 45, skill: craftingSkill, xpPerAction: 30, secondsPerAction: 10 },
    { id: clarifyingPotion, name: "Clarifying Potion", worth: 750, level: 38, skill: alchemySkill, xpPerAction: 100, secondsPerAction: 10 },
    { id: oil, name: "Oil", worth: 160, level: 64, skill: alchemySkill, xpPerAction: 50, secondsPerAction: 3 },
  ],
};

// biome-ignore-all format: a record is one line of a table.
import { carpentrySkill } from "../progression/ids";
import { cedarTable, hemlockChair, mapleTable, redFirChair, royalChair, royalTable } from "./ids";
import type { ItemTable } from "./itemTable";
import type { SkillGearItem } from "./types";

/**
 * Lists the chairs and tables a player can build, ordered by rising level from 5 to 77. The head
 * gives each row the carpentry skill, no skills and a zero bonus, so only secondBonus differs in
 * strength, from 0.02 up to 0.15. The equipmentType stays in the rows because it varies, and
 * leaving it out of one fails to compile. Chairs take 4 seconds and tables 6.
 */
export const furnitureTable: ItemTable<SkillGearItem, "skill" | "skills" | "bonus"> = {
  shared: { kind: "skillGear", skill: carpentrySkill, skills: [], bonus: 0 },
  rows: [
    { id: hemlockChair, name: "Hemlock Chair", equipmentType: "chair", worth: 45, level: 5, xpPerAction: 12, secondsPerAction: 4, secondBonus: 0.02 },
    { id: redFirChair, name: "Red Fir Chair", equipmentType: "chair",
      worth: 125, level: 17, xpPerAction: 15, secondsPerAction: 4, secondBonus: 0.05 },
    { id: mapleTable, name: "Maple Table", equipmentType: "table", worth: 750, level: 42, xpPerAction: 140, secondsPerAction: 6, secondBonus: 0.05 },
    { id: cedarTable, name: "Cedar Table", equipmentType: "table", worth: 1000, level: 62, xpPerAction: 260, secondsPerAction: 6, secondBonus: 0.1 },
    { id: royalChair, name: "Royal Chair", equipmentType: "chair",
      worth: 11_000, level: 65, xpPerAction: 200, secondsPerAction: 4, secondBonus: 0.1 },
    { id: royalTable, name: "Royal Table", equipmentType: "table",
      worth: 22_000, level: 77, xpPerAction: 2000, secondsPerAction: 6, secondBonus: 0.15 },
  ],
};

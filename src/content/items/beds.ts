// biome-ignore-all format: a record is one line of a table.
import { carpentrySkill } from "../progression/ids";
import { dreamChestI, dreamChestII, dreamChestIII, elderwoodBed, mapleBed, redFirBed } from "./ids";
import type { ItemTable } from "./itemTable";
import type { BedItem } from "./types";

/**
 * sleepDuration is in milliseconds, and a better bed needs less of it: 28_800_000 is 8 hours,
 * 21_600_000 is 6 and 14_400_000 is 4. rewardLevel and rewardContainer rise together, level 1 with
 * dreamChestI up to level 3 with dreamChestIII, so keep them in step when a row changes.
 */
export const bedTable: ItemTable<BedItem, "skill" | "equipmentType" | "secondsPerAction"> = {
  shared: { kind: "bed", skill: carpentrySkill, equipmentType: "bed", secondsPerAction: 10 },
  rows: [
    { id: redFirBed, name: "Red Fir Bed", worth: 3000, level: 20, xpPerAction: 15,
      sleepDuration: 28_800_000, rewardLevel: 1, rewardContainer: dreamChestI },
    { id: mapleBed, name: "Maple Bed", worth: 6500, level: 47, xpPerAction: 40,
      sleepDuration: 21_600_000, rewardLevel: 2, rewardContainer: dreamChestII },
    { id: elderwoodBed, name: "Elderwood Bed", worth: 30_000, level: 82, xpPerAction: 400,
      sleepDuration: 14_400_000, rewardLevel: 3, rewardContainer: dreamChestIII },
  ],
};

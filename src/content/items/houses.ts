// biome-ignore-all format: a record is one line of a table.
import { carpentrySkill } from "../progression/ids";
import { elderwoodLodge, mapleCabin, redFirHut } from "./ids";
import type { ItemTable } from "./itemTable";
import type { HouseItem } from "./types";

/**
 * Houses that carpentry builds, each taking the 100 seconds given at the head. Experience thus
 * grows with size alone: 1000 for the hut is 10 a second, 20,000 for the lodge is 200. Each row
 * names its picture, as the icons follow size, not item.
 */
export const houseTable: ItemTable<HouseItem, "skill" | "equipmentType" | "secondsPerAction"> = {
  shared: { kind: "house", skill: carpentrySkill, equipmentType: "house", secondsPerAction: 100 },
  rows: [
    { id: redFirHut, name: "Red Fir Hut", imageFile: "small_house_icon.png", worth: 1125, level: 15, xpPerAction: 1000, storageSpots: 1 },
    { id: mapleCabin, name: "Maple Cabin", imageFile: "medium_house_icon.png", worth: 9000, level: 45, xpPerAction: 5000, storageSpots: 3 },
    { id: elderwoodLodge, name: "Elderwood Lodge", imageFile: "large_house_icon.png",
      worth: 37_500, level: 85, xpPerAction: 20_000, storageSpots: 10 },
  ],
};

// biome-ignore-all format: a record is one line of a table.
import { gatheringSkill } from "../progression/ids";
import {
  blackRose, bloodroot, blueElfin, blueOrchid, bolete, camasBulb, cattail, chanterelle, grasshopper, lilac, mandrake, muscaria,
} from "./ids";
import type { ItemTable } from "./itemTable";
import type { PlainItem } from "./types";

/** Plants, mushrooms and insects; fruits and spices have tables of their own. */
export const forageTable: ItemTable<PlainItem, "skill"> = {
  shared: { kind: "plain", skill: gatheringSkill },
  rows: [
    { id: bloodroot, name: "Bloodroot", worth: 7, level: 1, xpPerAction: 1, secondsPerAction: 3 },
    { id: camasBulb, name: "Camas Bulb", worth: 9, level: 5, xpPerAction: 3, secondsPerAction: 3 },
    { id: cattail, name: "Cattail", worth: 10, level: 10, xpPerAction: 3, secondsPerAction: 4 },
    { id: lilac, name: "Lilac", worth: 15, level: 13, xpPerAction: 4, secondsPerAction: 4 },
    { id: grasshopper, name: "Grasshopper", worth: 25, level: 25, xpPerAction: 8, secondsPerAction: 5 },
    { id: chanterelle, name: "Chanterelle", worth: 30, level: 30, xpPerAction: 9, secondsPerAction: 5 },
    { id: blueOrchid, name: "Blue Orchid", worth: 100, level: 55, xpPerAction: 50, secondsPerAction: 6 },
    { id: muscaria, name: "Muscaria", worth: 175, level: 65, xpPerAction: 60, secondsPerAction: 8 },
    { id: bolete, name: "Bolete", worth: 80, level: 50, xpPerAction: 40, secondsPerAction: 6 },
    { id: blueElfin, name: "Blue Elfin", worth: 425, level: 75, xpPerAction: 70, secondsPerAction: 8 },
    { id: blackRose, name: "Black Rose", worth: 625, level: 80, xpPerAction: 150, secondsPerAction: 10 },
    { id: mandrake, name: "Mandrake", worth: 1200, level: 85, xpPerAction: 175, secondsPerAction: 10 },
  ],
};

// biome-ignore-all format: a record is one line of a table.
import { miningSkill } from "../progression/ids";
import {
  amber, azuriteOre, basaltOre, copperOre, fireOpal, goldOre, ironOre, jade, klyniteOre, obsidian, silverOre, sunstone, turquoise,
} from "./ids";
import type { ItemTable } from "./itemTable";
import type { PlainItem } from "./types";

/** Ores, then gems. */
export const minedTable: ItemTable<PlainItem, "skill"> = {
  shared: { kind: "plain", skill: miningSkill },
  rows: [
    { id: copperOre, name: "Copper Ore", imageFile: "copper_ore2.png", worth: 5, level: 1, xpPerAction: 4, secondsPerAction: 6 },
    { id: ironOre, name: "Iron Ore", worth: 15, level: 15, xpPerAction: 6, secondsPerAction: 7 },
    { id: silverOre, name: "Silver Ore", worth: 60, level: 30, xpPerAction: 15, secondsPerAction: 10 },
    { id: azuriteOre, name: "Azurite Ore", worth: 65, level: 45, xpPerAction: 22, secondsPerAction: 10 },
    { id: goldOre, name: "Gold Ore", worth: 150, level: 50, xpPerAction: 27, secondsPerAction: 10 },
    { id: basaltOre, name: "Basalt Ore", worth: 175, level: 60, xpPerAction: 32, secondsPerAction: 12 },
    { id: klyniteOre, name: "Klynite Ore", worth: 400, level: 70, xpPerAction: 200, secondsPerAction: 15 },

    { id: turquoise, name: "Turquoise", worth: 500, level: 30, xpPerAction: 50, secondsPerAction: 3 },
    { id: sunstone, name: "Sunstone", worth: 1000, level: 40, xpPerAction: 100, secondsPerAction: 3 },
    { id: obsidian, name: "Obsidian", worth: 2500, level: 55, xpPerAction: 150, secondsPerAction: 3 },
    { id: fireOpal, name: "Fire Opal", worth: 5000, level: 70, xpPerAction: 250, secondsPerAction: 3 },
    { id: jade, name: "Jade", worth: 20_000, level: 80, xpPerAction: 500, secondsPerAction: 3 },
    { id: amber, name: "Amber", worth: 5000, level: 70, xpPerAction: 250, secondsPerAction: 3 },
  ],
};

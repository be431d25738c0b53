// biome-ignore-all format: a record is one line of a table.
import { smithingSkill } from "../progression/ids";
import { azuriteBar, basaltBar, copperBar, goldBar, ironBar, klyniteBar, silverBar } from "./ids";
import type { ItemTable } from "./itemTable";
import type { PlainItem } from "./types";

/**
 * Each bar takes the same 3 seconds, so xpPerAction alone decides how fast a bar trains Smithing:
 * before bonuses, copper gives 1 XP per action, or 20 a minute, and klynite 100, or 2000 a minute.
 * Rows are ordered by level and not by worth: basalt needs level 55 but is worth 200, less than
 * gold with 250 at level 50.
 */
export const barTable: ItemTable<PlainItem, "skill" | "secondsPerAction"> = {
  shared: { kind: "plain", skill: smithingSkill, secondsPerAction: 3 },
  rows: [
    { id: copperBar, name: "Copper Bar", worth: 7, level: 1, xpPerAction: 1 },
    { id: ironBar, name: "Iron Bar", worth: 20, level: 15, xpPerAction: 2 },
    { id: silverBar, name: "Silver Bar", worth: 40, level: 30, xpPerAction: 4 },
    { id: azuriteBar, name: "Azurite Bar", worth: 75, level: 40, xpPerAction: 8 },
    { id: goldBar, name: "Gold Bar", worth: 250, level: 50, xpPerAction: 20 },
    { id: basaltBar, name: "Basalt Bar", worth: 200, level: 55, xpPerAction: 30 },
    { id: klyniteBar, name: "Klynite Bar", worth: 600, level: 75, xpPerAction: 100 },
  ],
};

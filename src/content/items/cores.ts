// biome-ignore-all format: a record is one line of a table.
import { enchantingSkill } from "../progression/ids";
import { desertCore, forestCore, magicMoss, metalCore, mountainCore, normalCore, oceanCore, strongCore, weakCore } from "./ids";
import type { ItemTable } from "./itemTable";
import type { PlainItem } from "./types";

/** What enchanting works with. */
export const coreTable: ItemTable<PlainItem> = {
  shared: { kind: "plain" },
  rows: [
    { id: weakCore, name: "Weak Core", worth: 10, level: 1, skill: enchantingSkill, xpPerAction: 2, secondsPerAction: 3 },
    { id: normalCore, name: "Normal Core", worth: 20, level: 30, skill: enchantingSkill, xpPerAction: 3, secondsPerAction: 3 },
    { id: strongCore, name: "Strong Core", worth: 100, level: 60, skill: enchantingSkill, xpPerAction: 6, secondsPerAction: 3 },
    { id: desertCore, name: "Desert Core", worth: 1000, level: 70 },
    { id: oceanCore, name: "Ocean Core", worth: 1000, level: 70 },
    { id: mountainCore, name: "Mountain Core", worth: 1000, level: 70 },
    { id: forestCore, name: "Forest Core", worth: 1000, level: 70 },
    { id: metalCore, name: "Metal Core", worth: 2500, level: 60 },
    { id: magicMoss, name: "Magic Moss", worth: 2500, level: 60 },
  ],
};

// biome-ignore-all format: a record is one line of a table.
import { smithingSkill } from "../progression/ids";
import {
  azuriteAdzeHead, azuriteAxeHead, azuritePickaxeHead, azuriteSpearHead, basaltAdzeHead, basaltAxeHead, basaltPickaxeHead,
  basaltSpearHead, copperAdzeHead, copperAxeHead, copperPickaxeHead, copperSpearHead, ironAdzeHead, ironAxeHead, ironPickaxeHead,
  ironSpearHead, klyniteAdzeHead, klyniteAxeHead, klynitePickaxeHead, klyniteSpearHead,
} from "./ids";
import type { ItemTable } from "./itemTable";
import type { PlainItem } from "./types";

/**
 * Heads are plain items: they have no `equipmentType` and can't be worn, unlike the finished tools
 * in `toolTable`, which are crafted. Each metal is a block of four in the order axe, spear, adze,
 * pickaxe. Within a block XP is the same, spear and adze heads match in worth and level, and the
 * pickaxe head is the dearest and needs the highest level. Since every head takes the shared 4
 * seconds, a metal's gain shows in XP alone: copper gives 6 / 4 = 1.5 XP a second, klynite 200 / 4
 * = 50. No field ties a head to its tool, so a change here doesn't carry over.
 */
export const toolHeadTable: ItemTable<PlainItem, "skill" | "secondsPerAction"> = {
  shared: { kind: "plain", skill: smithingSkill, secondsPerAction: 4 },
  rows: [
    { id: copperAxeHead, name: "Copper Axe Head", worth: 24, level: 4, xpPerAction: 6 },
    { id: copperSpearHead, name: "Copper Spear Head", worth: 28, level: 6, xpPerAction: 6 },
    { id: copperAdzeHead, name: "Copper Adze Head", worth: 28, level: 6, xpPerAction: 6 },
    { id: copperPickaxeHead, name: "Copper Pickaxe Head", worth: 32, level: 8, xpPerAction: 6 },

    { id: ironAxeHead, name: "Iron Axe Head", worth: 38, level: 19, xpPerAction: 8 },
    { id: ironSpearHead, name: "Iron Spear Head", worth: 42, level: 22, xpPerAction: 8 },
    { id: ironAdzeHead, name: "Iron Adze Head", worth: 42, level: 22, xpPerAction: 8 },
    { id: ironPickaxeHead, name: "Iron Pickaxe Head", worth: 45, level: 23, xpPerAction: 8 },

    { id: azuriteAxeHead, name: "Azurite Axe Head", worth: 171, level: 44, xpPerAction: 30 },
    { id: azuriteSpearHead, name: "Azurite Spear Head", worth: 193, level: 46, xpPerAction: 30 },
    { id: azuriteAdzeHead, name: "Azurite Adze Head", worth: 193, level: 46, xpPerAction: 30 },
    { id: azuritePickaxeHead, name: "Azurite Pickaxe Head", worth: 214, level: 48, xpPerAction: 30 },

    { id: basaltAxeHead, name: "Basalt Axe Head", worth: 394, level: 59, xpPerAction: 60 },
    { id: basaltSpearHead, name: "Basalt Spear Head", worth: 443, level: 61, xpPerAction: 60 },
    { id: basaltAdzeHead, name: "Basalt Adze Head", worth: 443, level: 61, xpPerAction: 60 },
    { id: basaltPickaxeHead, name: "Basalt Pickaxe Head", worth: 492, level: 63, xpPerAction: 60 },

    { id: klyniteAxeHead, name: "Klynite Axe Head", worth: 1280, level: 79, xpPerAction: 200 },
    { id: klyniteSpearHead, name: "Klynite Spear Head", worth: 1360, level: 79, xpPerAction: 200 },
    { id: klyniteAdzeHead, name: "Klynite Adze Head", worth: 1360, level: 79, xpPerAction: 200 },
    { id: klynitePickaxeHead, name: "Klynite Pickaxe Head", worth: 1440, level: 83, xpPerAction: 200 },
  ],
};

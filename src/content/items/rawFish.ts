// biome-ignore-all format: a record is one line of a table.
import { fishingSkill, gatheringSkill } from "../progression/ids";
import {
  bass, batRay, bluegill, bullTrout, catfish, chinook, cod, coho, grunion, halibut, lamprey, lingcod, mackerel, oolichan, steelhead,
  sturgeon, sunfish, swordfish, tuna, walleye,
} from "./ids";
import type { ItemTable } from "./itemTable";
import type { PlainItem } from "./types";

/**
 * The skill stands in each row rather than in shared because it isn't the same for all: Grunion is
 * gathered, and Cod has no skill, xpPerAction or secondsPerAction, so code reading these must cope
 * without them. Rows climb by level as far as Tuna at 85, then Oolichan (65) and Grunion (40)
 * follow, so row order is no guide to level. Nor does worth always rise with level: Chinook is
 * worth 260 at 70, Lingcod 230 at 75. The kind is only "plain", so being in this table is what
 * marks a raw fish when the test checks itemSets.rawFishItems.
 */
export const rawFishTable: ItemTable<PlainItem> = {
  shared: { kind: "plain" },
  rows: [
    { id: bluegill, name: "Bluegill", worth: 3, level: 1, skill: fishingSkill, xpPerAction: 5, secondsPerAction: 6 },
    { id: sunfish, name: "Sunfish", worth: 5, level: 3, skill: fishingSkill, xpPerAction: 6, secondsPerAction: 7 },
    { id: bass, name: "Bass", worth: 10, level: 15, skill: fishingSkill, xpPerAction: 6, secondsPerAction: 7 },
    { id: catfish, name: "Catfish", worth: 15, level: 20, skill: fishingSkill, xpPerAction: 7, secondsPerAction: 7 },
    { id: bullTrout, name: "Bull Trout", worth: 20, level: 25, skill: fishingSkill, xpPerAction: 10, secondsPerAction: 8 },
    { id: coho, name: "Coho", worth: 25, level: 30, skill: fishingSkill, xpPerAction: 12, secondsPerAction: 8 },
    { id: walleye, name: "Walleye", worth: 35, level: 35, skill: fishingSkill, xpPerAction: 16, secondsPerAction: 10 },
    { id: sturgeon, name: "Sturgeon", worth: 50, level: 40, skill: fishingSkill, xpPerAction: 20, secondsPerAction: 10 },
    { id: cod, name: "Cod", worth: 70, level: 40 },
    { id: mackerel, name: "Mackerel", worth: 100, level: 45, skill: fishingSkill, xpPerAction: 30, secondsPerAction: 12 },
    { id: halibut, name: "Halibut", worth: 140, level: 50, skill: fishingSkill, xpPerAction: 36, secondsPerAction: 13 },
    { id: swordfish, name: "Swordfish", worth: 180, level: 55, skill: fishingSkill, xpPerAction: 45, secondsPerAction: 14 },
    { id: lamprey, name: "Lamprey", worth: 230, level: 60, skill: fishingSkill, xpPerAction: 80, secondsPerAction: 12 },
    { id: steelhead, name: "Steelhead", worth: 230, level: 65, skill: fishingSkill, xpPerAction: 120, secondsPerAction: 12 },
    { id: chinook, name: "Chinook", worth: 260, level: 70, skill: fishingSkill, xpPerAction: 160, secondsPerAction: 12 },
    { id: lingcod, name: "Lingcod", worth: 230, level: 75, skill: fishingSkill, xpPerAction: 300, secondsPerAction: 20 },
    { id: batRay, name: "Bat Ray", worth: 230, level: 80, skill: fishingSkill, xpPerAction: 350, secondsPerAction: 20 },
    { id: tuna, name: "Tuna", worth: 300, level: 85, skill: fishingSkill, xpPerAction: 400, secondsPerAction: 20 },
    { id: oolichan, name: "Oolichan", worth: 150, level: 65, skill: fishingSkill, xpPerAction: 100, secondsPerAction: 12 },
    { id: grunion, name: "Grunion", worth: 30, level: 40, skill: gatheringSkill, xpPerAction: 30, secondsPerAction: 5 },
  ],
};

// biome-ignore-all format: a record is one line of a table.
import { cookingSkill, gatheringSkill } from "../progression/ids";
import {
  applePie, baguette, cherryCobbler, cookedBass, cookedBatRay, cookedBirdMeat, cookedBluegill, cookedBullTrout, cookedCamasBulb,
  cookedCatfish, cookedChinook, cookedCod, cookedCoho, cookedCrabLeg, cookedGeoduck, cookedGrunion, cookedHalibut, cookedLamprey,
  cookedLingcod, cookedMackerel, cookedOolichan, cookedShellfish, cookedSteak, cookedSteelhead, cookedSturgeon, cookedSunfish,
  cookedSwordfish, cookedTentacle, cookedTuna, cookedWalleye, geoduck, pumpkinJerky, shellfish,
} from "./ids";
import type { ItemTable } from "./itemTable";
import type { FoodItem } from "./types";

/**
 * Lists what can be eaten, with healAmount set on every row. The skill stays in the rows because
 * it varies: most are cooked, Geoduck is gathered, and Baguette and Shellfish have no skill,
 * xpPerAction or secondsPerAction, so readers of those fields must cope without them. Neither row
 * order nor healing strictly follows level: Cooked Tentacle needs 84 and heals 2, while Cooked
 * Geoduck needs 65 and heals 32, the highest here. Cooking doesn't always add worth either:
 * Shellfish goes from 200 to 75 as its healing rises from 3 to 6, whereas Geoduck gains in both,
 * 620 to 940 and 20 to 32.
 */
export const foodTable: ItemTable<FoodItem> = {
  shared: { kind: "food" },
  rows: [
    { id: cookedBluegill, name: "Cooked Bluegill", worth: 4, level: 1, skill: cookingSkill, xpPerAction: 3, secondsPerAction: 4, healAmount: 1 },
    { id: cookedSunfish, name: "Cooked Sunfish", worth: 6, level: 3, skill: cookingSkill, xpPerAction: 4, secondsPerAction: 4, healAmount: 2 },
    { id: cookedCamasBulb, name: "Cooked Camas Bulb", worth: 20, level: 1, skill: cookingSkill, xpPerAction: 6, secondsPerAction: 4, healAmount: 3 },
    { id: cookedBass, name: "Cooked Bass", worth: 12, level: 12, skill: cookingSkill, xpPerAction: 5, secondsPerAction: 4, healAmount: 2 },
    { id: cookedBirdMeat, name: "Cooked Bird Meat", worth: 20, level: 13, skill: cookingSkill, xpPerAction: 8, secondsPerAction: 4, healAmount: 4 },
    { id: cookedCatfish, name: "Cooked Catfish", worth: 20, level: 17, skill: cookingSkill, xpPerAction: 16, secondsPerAction: 8, healAmount: 3 },
    { id: cookedBullTrout, name: "Cooked Bull Trout",
      worth: 25, level: 22, skill: cookingSkill, xpPerAction: 18, secondsPerAction: 8, healAmount: 5 },
    { id: cookedSteak, name: "Cooked Steak", worth: 40, level: 17, skill: cookingSkill, xpPerAction: 20, secondsPerAction: 8, healAmount: 6 },
    { id: cookedCoho, name: "Cooked Coho", worth: 40, level: 27, skill: cookingSkill, xpPerAction: 12, secondsPerAction: 8, healAmount: 7 },
    { id: cookedCrabLeg, name: "Cooked Crab Leg", worth: 40, level: 25, skill: cookingSkill, xpPerAction: 15, secondsPerAction: 5, healAmount: 8 },
    { id: cookedWalleye, name: "Cooked Walleye", worth: 40, level: 32, skill: cookingSkill, xpPerAction: 13, secondsPerAction: 6, healAmount: 8 },
    { id: cookedSturgeon, name: "Cooked Sturgeon", worth: 55, level: 37, skill: cookingSkill, xpPerAction: 20, secondsPerAction: 8, healAmount: 9 },
    { id: cookedCod, name: "Cooked Cod", worth: 80, level: 40, skill: cookingSkill, xpPerAction: 25, secondsPerAction: 10, healAmount: 10 },
    { id: cookedMackerel, name: "Cooked Mackerel", worth: 120, level: 42, skill: cookingSkill, xpPerAction: 30, secondsPerAction: 8, healAmount: 11 },
    { id: cookedHalibut, name: "Cooked Halibut", worth: 135, level: 47, skill: cookingSkill, xpPerAction: 35, secondsPerAction: 8, healAmount: 11 },
    { id: cookedSwordfish, name: "Cooked Swordfish",
      worth: 150, level: 52, skill: cookingSkill, xpPerAction: 40, secondsPerAction: 8, healAmount: 14 },
    { id: cookedLamprey, name: "Cooked Lamprey", worth: 250, level: 57, skill: cookingSkill, xpPerAction: 100, secondsPerAction: 5, healAmount: 17 },
    { id: cookedSteelhead, name: "Cooked Steelhead",
      worth: 200, level: 62, skill: cookingSkill, xpPerAction: 120, secondsPerAction: 8, healAmount: 20 },
    { id: cookedChinook, name: "Cooked Chinook", worth: 290, level: 67, skill: cookingSkill, xpPerAction: 180, secondsPerAction: 8, healAmount: 22 },
    { id: cookedLingcod, name: "Cooked Lingcod", worth: 290, level: 72, skill: cookingSkill, xpPerAction: 300, secondsPerAction: 15, healAmount: 24 },
    { id: cookedBatRay, name: "Cooked Bat Ray", worth: 290, level: 77, skill: cookingSkill, xpPerAction: 350, secondsPerAction: 15, healAmount: 27 },
    { id: cookedTuna, name: "Cooked Tuna", worth: 350, level: 82, skill: cookingSkill, xpPerAction: 400, secondsPerAction: 15, healAmount: 30 },
    { id: baguette, name: "Baguette", worth: 10, level: 5, healAmount: 5 },
    { id: cherryCobbler, name: "Cherry Cobbler", worth: 200, level: 45, skill: cookingSkill, xpPerAction: 20, secondsPerAction: 10, healAmount: 15 },
    { id: applePie, name: "Apple Pie", worth: 200, level: 50, skill: cookingSkill, xpPerAction: 20, secondsPerAction: 10, healAmount: 15 },
    { id: pumpkinJerky, name: "Pumpkin Jerky", worth: 50, level: 40, skill: cookingSkill, xpPerAction: 10, secondsPerAction: 6, healAmount: 3 },
    { id: shellfish, name: "Shellfish", worth: 200, level: 40, healAmount: 3 },
    { id: cookedShellfish, name: "Cooked Shellfish", worth: 75, level: 33, skill: cookingSkill, xpPerAction: 40, secondsPerAction: 4, healAmount: 6 },
    { id: cookedTentacle, name: "Cooked Tentacle", worth: 125, level: 84, skill: cookingSkill, xpPerAction: 70, secondsPerAction: 15, healAmount: 2 },
    { id: cookedOolichan, name: "Cooked Oolichan",
      worth: 620, level: 60, skill: cookingSkill, xpPerAction: 110, secondsPerAction: 8, healAmount: 11 },
    { id: geoduck, name: "Geoduck", worth: 620, level: 65, skill: gatheringSkill, xpPerAction: 100, secondsPerAction: 12, healAmount: 20 },
    { id: cookedGeoduck, name: "Cooked Geoduck", worth: 940, level: 65, skill: cookingSkill, xpPerAction: 150, secondsPerAction: 8, healAmount: 32 },
    { id: cookedGrunion, name: "Cooked Grunion", worth: 150, level: 40, skill: cookingSkill, xpPerAction: 30, secondsPerAction: 4, healAmount: 9 },
  ],
};

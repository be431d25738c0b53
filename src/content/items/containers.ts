// biome-ignore-all format: a record is one line of a table.
import { gatheringSkill } from "../progression/ids";
import {
  ancientCoin, axemansBycocket, azuriteHelm, basaltBoots, basaltOre, blackPearl, blackRose, blueberry, blueberrySyrup, blueOrchid,
  bossenBlouse, carePackage, chinook, cockle, cookedChinook, deadSeaSword, dreamAxe, dreamChestI, dreamChestII, dreamChestIII,
  dreamCrystal, dreamPickaxe, driftwoodChest, echosEmbrace, eternalCandle, fireOpal, fishingHat, fishingRing, frostyFocusPotion,
  frostyFocusPotionRecipeItem, frozenChest, gatherersHat, ginger, goldBar, goldGloves, goldOre, grassChest, hazelnut, hiddenAgenda,
  hiddenCache, ice, jade, klyniteDagger, laffitesHat, lilac, luckyClover, masteryPotion, miniMasteryPotion, mountainHat, normalShell,
  obsidian, oolichan, ornateLockbox, oyster, pearl, pineKnot, pirateChest, powpowPowder, rareShell, razorClam, royalChest, rustyLockbox,
  sealedLetter, seaweed, shellfish, skelessence, steadyStaff, sunkenChest, sunstone, thirstThief, tomeOfIce, tomeOfWater, truffle, tuna,
  turquoise, verdantGloves, verdantHat,
} from "./ids";
import type { ItemTable } from "./itemTable";
import type { LootContainerItem, LootEntry } from "./types";

/**
 * Each entry is item, amount and chance in percent. The chances aren't shares of one total:
 * shellfish is certain, while the two shells split 90 to 10. The pearl's 0.1 percent matches the
 * 0.001 edge in pearlFinds. The black pearl's 0 doesn't mean impossible, since its edge there,
 * 0.000_01, is 0.001 percent. Razor Clam, Cockle and Oyster all point to this one list, so an edit
 * changes all three.
 */
const shellfishLoot: readonly LootEntry[] = [[shellfish, 1, 100], [normalShell, 1, 90], [rareShell, 1, 10], [pearl, 1, 0.1], [blackPearl, 1, 0]];

/**
 * Loot lists what a container can hold, with percentages that stand alone and may add up to more
 * than 100, because one opening can give several things. For several chests the same odds also
 * stand in containerFinds as cumulative edges, so both must change together: powpowPowder ends at
 * 0.6 and tomeOfWater at 0.8 there, which gives 60 and 20 here. A three-way choice shows as 33.33,
 * a oneInHundred item as 1. An item may repeat with different amounts, as dreamCrystal does. Only
 * the three shellfish rows carry a skill and action figures, and loot may be empty.
 */
export const containerTable: ItemTable<LootContainerItem> = {
  shared: { kind: "lootContainer" },
  rows: [
    {
      id: sunkenChest, name: "Sunken Chest", worth: 5000, level: 70,
      loot: [
        [turquoise, 3, 30], [azuriteHelm, 1, 20], [seaweed, 7, 20], [fireOpal, 2, 20], [obsidian, 3, 20],
        [ancientCoin, 1, 20], [goldGloves, 1, 20], [sunstone, 2, 20], [basaltOre, 10, 20], [jade, 1, 10],
        [fishingHat, 1, 5], [fishingRing, 1, 5],
      ],
    },
    {
      id: pirateChest, name: "Pirate Chest", worth: 5000, level: 70,
      loot: [
        [turquoise, 1, 42.83], [sunstone, 1, 28.67], [laffitesHat, 1, 25], [bossenBlouse, 1, 25], [goldBar, 50, 20],
        [klyniteDagger, 1, 20], [ancientCoin, 1, 20], [basaltBoots, 1, 20], [goldOre, 50, 20], [obsidian, 1, 17.84],
        [fireOpal, 1, 7.15], [jade, 1, 3.57],
      ],
    },
    {
      id: hiddenCache, name: "Hidden Cache", worth: 5000, level: 70,
      loot: [
        [turquoise, 1, 42.89], [sunstone, 1, 28.58], [truffle, 50, 20], [hazelnut, 100, 20], [ancientCoin, 1, 20],
        [ginger, 50, 20], [blueberry, 100, 20], [obsidian, 1, 17.82], [fireOpal, 1, 7.13], [gatherersHat, 1, 5],
        [axemansBycocket, 1, 5], [jade, 1, 3.57],
      ],
    },
    {
      id: sealedLetter, name: "Sealed Letter", imageFile: "waxed_letter.png", worth: 1, level: 70,
      loot: [
        [hiddenAgenda, 1, 100],
      ],
    },
    { id: ornateLockbox, name: "Ornate Lockbox", worth: 1, level: 70, loot: [[sealedLetter, 1, 100]] },
    {
      id: dreamChestI, name: "Dream Chest I", imageFile: "dream_chest1.png", worth: 2500, level: 70,
      loot: [
        [miniMasteryPotion, 1, 100], [dreamCrystal, 1, 33.33], [dreamCrystal, 2, 33.33], [dreamCrystal, 3, 33.33],
      ],
    },
    {
      id: dreamChestII, name: "Dream Chest II", imageFile: "dream_chest2.png", worth: 2500, level: 70,
      loot: [
        [miniMasteryPotion, 2, 100], [dreamCrystal, 6, 25], [dreamCrystal, 7, 25], [dreamCrystal, 4, 25],
        [dreamCrystal, 5, 24.96], [turquoise, 1, 21.44], [sunstone, 1, 14.25], [obsidian, 1, 8.93], [fireOpal, 1, 3.56],
        [jade, 1, 1.79], [dreamAxe, 1, 1],
      ],
    },
    {
      id: dreamChestIII, name: "Dream Chest III", imageFile: "dream_chest3.png", worth: 2500, level: 70,
      loot: [
        [turquoise, 1, 35.04], [masteryPotion, 1, 33.33], [miniMasteryPotion, 2, 33.33], [miniMasteryPotion, 3, 33.33],
        [sunstone, 1, 27.92], [obsidian, 1, 18], [fireOpal, 1, 12.67], [dreamCrystal, 13, 12.5],
        [dreamCrystal, 8, 12.5], [dreamCrystal, 10, 12.5], [dreamCrystal, 11, 12.5], [dreamCrystal, 9, 12.5],
        [dreamCrystal, 14, 12.5], [dreamCrystal, 7, 12.5], [dreamCrystal, 12, 12.5], [jade, 1, 6.33], [dreamAxe, 1, 5],
      ],
    },
    { id: razorClam, name: "Razor Clam", worth: 50, level: 1, skill: gatheringSkill, xpPerAction: 90, secondsPerAction: 60, loot: shellfishLoot },
    { id: cockle, name: "Cockle", worth: 50, level: 1, skill: gatheringSkill, xpPerAction: 90, secondsPerAction: 60, loot: shellfishLoot },
    { id: oyster, name: "Oyster", worth: 50, level: 1, skill: gatheringSkill, xpPerAction: 90, secondsPerAction: 60, loot: shellfishLoot },
    {
      id: rustyLockbox, name: "Rusty Lockbox", imageFile: "rusted_lockbox.png", worth: 7500, level: 70,
      loot: [
        [razorClam, 25, 42.89], [oolichan, 10, 42.88], [tuna, 10, 42.88], [skelessence, 5, 42.87], [oyster, 25, 42.86],
        [cockle, 25, 42.82], [chinook, 15, 42.8], [eternalCandle, 1, 2.5], [dreamPickaxe, 1, 2.5],
        [deadSeaSword, 1, 2.5], [echosEmbrace, 1, 2.5],
      ],
    },
    {
      id: carePackage, name: "Care Package", worth: 2500, level: 35,
      loot: [
        [chinook, 15, 28.6], [oolichan, 10, 28.58], [razorClam, 25, 28.58], [skelessence, 5, 28.58],
        [cockle, 25, 28.57], [tuna, 10, 28.55], [oyster, 25, 28.54],
      ],
    },
    { id: royalChest, name: "Royal Chest", worth: 50_000, level: 70, loot: [] },
    {
      id: frozenChest, name: "Frozen Chest", worth: 4200, level: 70,
      loot: [
        [ice, 3, 33.33], [pineKnot, 5, 33.33], [tomeOfIce, 5, 33.33], [blueberrySyrup, 5, 33.33],
        [cookedChinook, 10, 33.33], [frostyFocusPotion, 1, 33.33], [steadyStaff, 1, 1], [mountainHat, 1, 1],
        [frostyFocusPotionRecipeItem, 1, 1],
      ],
    },
    {
      id: grassChest, name: "Grass Chest", worth: 4200, level: 70,
      loot: [
        [powpowPowder, 1, 60], [lilac, 5, 33.33], [blackRose, 5, 33.33], [blueOrchid, 5, 33.33], [tomeOfWater, 3, 20],
        [luckyClover, 1, 20], [verdantHat, 1, 1], [verdantGloves, 1, 1], [thirstThief, 1, 1],
      ],
    },
    { id: driftwoodChest, name: "Driftwood Chest", worth: 4200, level: 70, loot: [] },
  ],
};

// biome-ignore-all format: a record is one line of a table.
import type { WeightedDrop } from "../combat/types";
import {
  amber, ancientCoin, applePie, axemansBycocket, azuriteHelm, basaltBoots, basaltOre, 
  blackPearl, blackRose, blueberry, blueberrySyrup, blueOrchid,
  bossenBlouse, calmwaterElixir, calmwaterElixirRecipeItem, cherryCobbler, chinook, citron, cockle, cookedChinook, deadSeaSword, dipNet, dreamPickaxe, driftwoodChest, echosEmbrace, eternalCandle, fireOpal,
  fishingHat, fishingRing, frostyFocusPotion, frostyFocusPotionRecipeItem, frozenChest, gatherersHat, ginger, goldBar, goldGloves, goldOre,
  grassChest, hazelnut, hiddenAgenda, hiddenCache, honeycomb, ice, jade, klyniteDagger, laffitesHat, lilac, luckyClover, masteryPotion, miniMasteryPotion, mountainHat,
  obsidian, oolichan, ornateLockbox, oyster, pear, pearl,pineKnot, pirateChest, powpowPowder, 
  razorClam, riverGloves, sealedLetter, seaweed, skelessence, steadyStaff, sunkenChest, sunstone,
  thirstThief, tomeOfFire, tomeOfIce, tomeOfWater, truffle, tuna,turquoise, verdantGloves, verdantHat,
} from "./ids";
import type { Bands, ContainerFinds, ItemAmount, ItemId } from "./types";

/** What is in the containers whose contents depend on nothing but luck; the rules know the others. */
export const containerFinds: { readonly [container: ItemId]: ContainerFinds } = {
  [sunkenChest]: {
    luck: [[0.05, fishingHat, 1], [0.1, fishingRing, 1]],
    draws: [[[0.2, ancientCoin, 1], [0.4, basaltOre, 10], [0.6, seaweed, 7], [0.8, azuriteHelm, 1], [1, goldGloves, 1]]],
  },
  [pirateChest]: {
    luck: [[0.25, laffitesHat, 1], [0.5, bossenBlouse, 1]],
    draws: [[[0.2, ancientCoin, 1], [0.4, goldOre, 50], [0.6, goldBar, 50], [0.8, basaltBoots, 1], [1, klyniteDagger, 1]]],
  },
  [hiddenCache]: {
    luck: [[0.05, gatherersHat, 1], [0.1, axemansBycocket, 1]],
    draws: [[[0.2, ancientCoin, 1], [0.4, hazelnut, 100], [0.6, blueberry, 100], [0.8, ginger, 50], [1, truffle, 50]]],
  },
  [frozenChest]: {
    choices: [
      [[ice, 3], [tomeOfIce, 5], [frostyFocusPotion, 1]],
      [[blueberrySyrup, 5], [cookedChinook, 10], [pineKnot, 5]],
    ],
    oneInHundred: [frostyFocusPotionRecipeItem, mountainHat, steadyStaff],
  },
  [grassChest]: {
    draws: [[[0.6, powpowPowder, 1], [0.8, tomeOfWater, 3], [1, luckyClover, 1]]],
    choices: [[[lilac, 5], [blueOrchid, 5], [blackRose, 5]]],
    oneInHundred: [verdantGloves, verdantHat, thirstThief],
  },
  [driftwoodChest]: {
    draws: [
      [[0.1, honeycomb, 1], [0.2, tomeOfFire, 1], [0.3, calmwaterElixir, 1], [1, seaweed, 1]],
      [[0.1, ginger, 1], [0.2, citron, 1], [0.3, applePie, 1], [0.4, cherryCobbler, 1], [0.5, pear, 1], [1, seaweed, 1]],
    ],
    oneInHundred: [calmwaterElixirRecipeItem, riverGloves, dipNet],
  },
  [ornateLockbox]: { draws: [[[1, sealedLetter, 1]]] },
  [sealedLetter]: { draws: [[[1, hiddenAgenda, 1]]] },
};

/**
 * Each band is an upper edge, an item and an amount. Edges are cumulative, so an item's chance is
 * its edge minus the one before: obsidian has 0.5 - 0.3 = 20 percent, and a roll of 0.65 falls to
 * two fire opals. Edges must rise and end at 1, or part of the range would yield no gem. The
 * Sunken Chest loot in containers.ts lists these same odds and amounts.
 */
export const sunkenGems: Bands = [
  [0.3, turquoise, 3], [0.5, obsidian, 3], [0.7, fireOpal, 2], [0.9, sunstone, 2], [1, jade, 1],
];
/**
 * Making room for amber changes the other odds but not their amounts: five gems get 17 percent
 * each and jade the remaining 15, so turquoise falls from 30 percent while jade rises from 10.
 */
export const sunkenGemsWithAmber: Bands = [
  [0.17, amber, 3], [0.34, turquoise, 3], [0.51, obsidian, 3], [0.68, fireOpal, 2], [0.85, sunstone, 2], [1, jade, 1],
];
/**
 * Here the item comes first and the number is a relative weight, not an edge or an amount. The
 * weights sum to 11, so turquoise has 3 chances in 11 and jade 1.
 */
export const rareGems: readonly WeightedDrop<ItemId>[] = [[turquoise, 3], [sunstone, 3], [obsidian, 2], [fireOpal, 2], [jade, 1]];
/**
 * Turquoise and sunstone each give up one point to make amber's 2. The sum stays 11, which leaves
 * the odds of obsidian, fire opal and jade as they are without amber.
 */
export const rareGemsWithAmber: readonly WeightedDrop<ItemId>[] = [
  [turquoise, 2], [sunstone, 2], [amber, 2], [obsidian, 2], [fireOpal, 2], [jade, 1],
];

/**
 * The last edge is far below 1 on purpose of rarity: a roll of 0.5 lies past both bands and finds
 * nothing. The black pearl takes 1 roll in 100,000 and the pearl the next 99, so the smaller edge
 * has to come first.
 */
export const pearlFinds: Bands = [[0.000_01, blackPearl, 1], [0.001, pearl, 1]];
/**
 * No chances are stored, only item and amount. Dream Chest III lists these same three outcomes at
 * 33.33 percent each; the mini potion fills two of them with different amounts, so the duplicate
 * is meaningful.
 */
export const masteryFinds: readonly ItemAmount[] = [[miniMasteryPotion, 2], [miniMasteryPotion, 3], [masteryPotion, 1]];
/**
 * Rusty Lockbox and Care Package list these seven stacks in their loot. About 42.86 percent there
 * is 3 in 7 and about 28.57 is 2 in 7, so adding or removing a stack here shifts both sets of
 * figures.
 */
export const seafoodFinds: readonly ItemAmount[] = [
  [skelessence, 5], [tuna, 10], [chinook, 15], [oolichan, 10], [cockle, 25], [oyster, 25], [razorClam, 25],
];
/**
 * Plain ids without amounts or odds. The Rusty Lockbox loot shows each as a single piece at 2.5
 * percent, 10 percent for the four together.
 */
export const rustyTreasures: readonly ItemId[] = [echosEmbrace, eternalCandle, dreamPickaxe, deadSeaSword];

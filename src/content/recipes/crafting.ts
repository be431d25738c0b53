// biome-ignore-all format: a recipe is one line of a table.
import {
  amber, amberRing, ancientLeather, azuriteAdze, azuriteAdzeHead, azuriteAxe, azuriteAxeHead, azuritePickaxe, azuritePickaxeHead,
  azuriteSpear, azuriteSpearHead, basaltAdze, basaltAdzeHead, basaltAxe, basaltAxeHead, basaltPickaxe, basaltPickaxeHead, basaltSpear,
  basaltSpearHead, bestBedding, cattail, cattailBasket, cattailBedding, cedarBasket, cedarLogs, cedarRing, cedarRope, copperAdze,
  copperAdzeHead, copperAxe, copperAxeHead, copperPickaxe, copperPickaxeHead, copperSpear, copperSpearHead, elderwoodBasket, elderwoodLogs,
  elderwoodRing, feather, featherBedding, fireOpal, fireOpalRing, fortifiedLeather, goldBar, goldRing, heavyLeather, hemlockLogs,
  hemlockRing, hugeBag, ironAdze, ironAdzeHead, ironAxe, ironAxeHead, ironPickaxe, ironPickaxeHead, ironSpear, ironSpearHead, jade,
  jadeAdze, jadeAxe, jadePickaxe, jadeRing, jadeSpear, klyniteAdze, klyniteAdzeHead, klyniteAxe, klyniteAxeHead, klynitePickaxe,
  klynitePickaxeHead, klyniteSpear, klyniteSpearHead, largeBag, lightLeather, lunarRing, mapleLogs, mapleRing, mediumBag, oakLogs, oakRing,
  obsidian, obsidianRing, pearl, rareShell, redFirLogs, redFirRing, shellseekersRing, smallBag, smallCattailBasket, smallCedarBasket,
  sunstone, sunstoneRing, teratornFeather, turquoise, turquoiseRing,
} from "../items/ids";
import type { RecipeDefinition } from "./types";

/**
 * Tables for rings, for bags, baskets, bedding and rope, and for tools. Several recipes chain:
 * logs or a gold bar make a plain ring that a set ring then uses up, and cedar logs make rope that
 * baskets use. Metal tools join a log with a ready head of their metal, while jade tools are made
 * straight from the stone. Each of the three sections ends with its list, evaluated after the
 * constants it refers to, and carpentry takes bedding and rope onward into beds.
 */
export const hemlockRingRecipe: RecipeDefinition = { inputs: [[hemlockLogs, 1]], outputs: [[hemlockRing, 1]] };
export const redFirRingRecipe: RecipeDefinition = { inputs: [[redFirLogs, 1]], outputs: [[redFirRing, 1]] };
export const oakRingRecipe: RecipeDefinition = { inputs: [[oakLogs, 1]], outputs: [[oakRing, 1]] };
export const mapleRingRecipe: RecipeDefinition = { inputs: [[mapleLogs, 1]], outputs: [[mapleRing, 1]] };
/**
 * More than a finished ring: the shellseekers and lunar rings each use one up as their base.
 */
export const cedarRingRecipe: RecipeDefinition = { inputs: [[cedarLogs, 1]], outputs: [[cedarRing, 1]] };
export const elderwoodRingRecipe: RecipeDefinition = { inputs: [[elderwoodLogs, 1]], outputs: [[elderwoodRing, 1]] };
/**
 * Base of the six rings set with turquoise, sunstone, obsidian, amber, fireOpal and jade. A change
 * of its cost carries over to all of them.
 */
export const goldRingRecipe: RecipeDefinition = { inputs: [[goldBar, 1]], outputs: [[goldRing, 1]] };
/**
 * Uses up the gold ring, so the full cost is 1 goldBar and 1 turquoise. The other gold-based rings
 * follow the same pattern with another stone.
 */
export const turquoiseRingRecipe: RecipeDefinition = { inputs: [[goldRing, 1], [turquoise, 1]], outputs: [[turquoiseRing, 1]] };
export const sunstoneRingRecipe: RecipeDefinition = { inputs: [[goldRing, 1], [sunstone, 1]], outputs: [[sunstoneRing, 1]] };
export const obsidianRingRecipe: RecipeDefinition = { inputs: [[goldRing, 1], [obsidian, 1]], outputs: [[obsidianRing, 1]] };
/**
 * The one gold-based ring marked as not available by default.
 */
export const amberRingRecipe: RecipeDefinition = { inputs: [[goldRing, 1], [amber, 1]], outputs: [[amberRing, 1]], availableByDefault: false };
export const fireOpalRingRecipe: RecipeDefinition = { inputs: [[goldRing, 1], [fireOpal, 1]], outputs: [[fireOpalRing, 1]] };
/**
 * Set on wood instead of gold, so its raw cost is 1 cedarLogs and 1 rareShell, the same shell that
 * the headhunter potion takes.
 */
export const shellseekersRingRecipe: RecipeDefinition = { inputs: [[cedarRing, 1], [rareShell, 1]], outputs: [[shellseekersRing, 1]], availableByDefault: false };
export const lunarRingRecipe: RecipeDefinition = { inputs: [[cedarRing, 1], [pearl, 1]], outputs: [[lunarRing, 1]], availableByDefault: false };
/**
 * Unlike the jade tools further down, the ring carries no availableByDefault flag, and it needs
 * just 1 jade against their 10.
 */
export const jadeRingRecipe: RecipeDefinition = { inputs: [[goldRing, 1], [jade, 1]], outputs: [[jadeRing, 1]] };

/**
 * Plain rings come before those that use them up, goldRing ahead of the stones and cedarRing ahead
 * of the shell and the pearl.
 */
export const craftingJewelryRecipes: readonly RecipeDefinition[] = [
  hemlockRingRecipe, redFirRingRecipe, oakRingRecipe, mapleRingRecipe, cedarRingRecipe, elderwoodRingRecipe, goldRingRecipe,
  turquoiseRingRecipe, sunstoneRingRecipe, obsidianRingRecipe, amberRingRecipe, fireOpalRingRecipe, shellseekersRingRecipe, lunarRingRecipe,
  jadeRingRecipe,
];

/**
 * Half the leather count of the other bags, which take 10 each. Every bag size has its own kind of
 * leather, and no bag is made out of a smaller one.
 */
export const smallBagRecipe: RecipeDefinition = { inputs: [[lightLeather, 5]], outputs: [[smallBag, 1]] };
export const smallCattailBasketRecipe: RecipeDefinition = { inputs: [[cattail, 10]], outputs: [[smallCattailBasket, 1]] };
/**
 * An ingredient for the red fir bed in carpentry. Its 200 cattail would make 20 small cattail
 * baskets or 8 full ones.
 */
export const cattailBeddingRecipe: RecipeDefinition = { inputs: [[cattail, 200], [lightLeather, 10]], outputs: [[cattailBedding, 1]] };
export const cattailBasketRecipe: RecipeDefinition = { inputs: [[cattail, 25]], outputs: [[cattailBasket, 1]] };
export const largeBagRecipe: RecipeDefinition = { inputs: [[fortifiedLeather, 10]], outputs: [[largeBag, 1]] };
/**
 * Rope is a step on the way to other goods, and 3 logs go into each, so every rope count elsewhere
 * means three times as many cedarLogs.
 */
export const cedarRopeRecipe: RecipeDefinition = { inputs: [[cedarLogs, 3]], outputs: [[cedarRope, 1]] };
/**
 * Four ropes mean 12 cedarLogs in all.
 */
export const smallCedarBasketRecipe: RecipeDefinition = { inputs: [[cedarRope, 4]], outputs: [[smallCedarBasket, 1]] };
/**
 * Goes into the maple bed. With 400 feathers and 20 heavyLeather it uses twice the leather of two
 * medium bags' half, that is, as much as two medium bags.
 */
export const featherBeddingRecipe: RecipeDefinition = { inputs: [[feather, 400], [heavyLeather, 20]], outputs: [[featherBedding, 1]] };
/**
 * Built from rope alone, 10 of them or 30 cedarLogs; the small cedar basket isn't an input.
 */
export const cedarBasketRecipe: RecipeDefinition = { inputs: [[cedarRope, 10]], outputs: [[cedarBasket, 1]] };
export const hugeBagRecipe: RecipeDefinition = { inputs: [[ancientLeather, 10]], outputs: [[hugeBag, 1]] };
/**
 * Mixes two woods: 20 elderwoodLogs go in directly, and the 10 ropes bring another 30 cedarLogs.
 */
export const elderwoodBasketRecipe: RecipeDefinition = { inputs: [[elderwoodLogs, 20], [cedarRope, 10]], outputs: [[elderwoodBasket, 1]] };
/**
 * Goes into the elderwood bed. Its 50 ancientLeather equal the leather of five huge bags.
 */
export const bestBeddingRecipe: RecipeDefinition = { inputs: [[teratornFeather, 100], [ancientLeather, 50]], outputs: [[bestBedding, 1]] };
export const mediumBagRecipe: RecipeDefinition = { inputs: [[heavyLeather, 10]], outputs: [[mediumBag, 1]] };

/**
 * The order isn't by size: largeBag comes well before mediumBag, which is last. Anything that
 * needs bags by size must sort them itself.
 */
export const craftingContainerRecipes: readonly RecipeDefinition[] = [
  smallBagRecipe, smallCattailBasketRecipe, cattailBeddingRecipe, cattailBasketRecipe, largeBagRecipe, cedarRopeRecipe,
  smallCedarBasketRecipe, featherBeddingRecipe, cedarBasketRecipe, hugeBagRecipe, elderwoodBasketRecipe, bestBeddingRecipe, mediumBagRecipe,
];

/**
 * Tools come in sets of four, always axe, spear, adze, pickaxe, and each metal keeps to one wood:
 * copper with red fir, iron with oak, azurite with maple, basalt with cedar, klynite with
 * elderwood. A full copper set takes 4 redFirLogs and one of each copper head.
 */
export const copperAxeRecipe: RecipeDefinition = { inputs: [[redFirLogs, 1], [copperAxeHead, 1]], outputs: [[copperAxe, 1]] };
export const copperSpearRecipe: RecipeDefinition = { inputs: [[redFirLogs, 1], [copperSpearHead, 1]], outputs: [[copperSpear, 1]] };
export const copperAdzeRecipe: RecipeDefinition = { inputs: [[redFirLogs, 1], [copperAdzeHead, 1]], outputs: [[copperAdze, 1]] };
export const copperPickaxeRecipe: RecipeDefinition = { inputs: [[redFirLogs, 1], [copperPickaxeHead, 1]], outputs: [[copperPickaxe, 1]] };
/**
 * The head decides which tool results, since the log is the same across the set. A wrong head id
 * would still satisfy the type, so check that the metal and tool in the head match the output.
 */
export const ironAxeRecipe: RecipeDefinition = { inputs: [[oakLogs, 1], [ironAxeHead, 1]], outputs: [[ironAxe, 1]] };
export const ironSpearRecipe: RecipeDefinition = { inputs: [[oakLogs, 1], [ironSpearHead, 1]], outputs: [[ironSpear, 1]] };
export const ironAdzeRecipe: RecipeDefinition = { inputs: [[oakLogs, 1], [ironAdzeHead, 1]], outputs: [[ironAdze, 1]] };
export const ironPickaxeRecipe: RecipeDefinition = { inputs: [[oakLogs, 1], [ironPickaxeHead, 1]], outputs: [[ironPickaxe, 1]] };
export const azuriteAxeRecipe: RecipeDefinition = { inputs: [[mapleLogs, 1], [azuriteAxeHead, 1]], outputs: [[azuriteAxe, 1]] };
export const azuriteSpearRecipe: RecipeDefinition = { inputs: [[mapleLogs, 1], [azuriteSpearHead, 1]], outputs: [[azuriteSpear, 1]] };
export const azuriteAdzeRecipe: RecipeDefinition = { inputs: [[mapleLogs, 1], [azuriteAdzeHead, 1]], outputs: [[azuriteAdze, 1]] };
export const azuritePickaxeRecipe: RecipeDefinition = { inputs: [[mapleLogs, 1], [azuritePickaxeHead, 1]], outputs: [[azuritePickaxe, 1]] };
/**
 * Cedar serves here as the handle wood, one log a tool; the jade tools use the same wood but two
 * logs each.
 */
export const basaltAxeRecipe: RecipeDefinition = { inputs: [[cedarLogs, 1], [basaltAxeHead, 1]], outputs: [[basaltAxe, 1]] };
export const basaltSpearRecipe: RecipeDefinition = { inputs: [[cedarLogs, 1], [basaltSpearHead, 1]], outputs: [[basaltSpear, 1]] };
export const basaltAdzeRecipe: RecipeDefinition = { inputs: [[cedarLogs, 1], [basaltAdzeHead, 1]], outputs: [[basaltAdze, 1]] };
export const basaltPickaxeRecipe: RecipeDefinition = { inputs: [[cedarLogs, 1], [basaltPickaxeHead, 1]], outputs: [[basaltPickaxe, 1]] };
export const klyniteAxeRecipe: RecipeDefinition = { inputs: [[elderwoodLogs, 1], [klyniteAxeHead, 1]], outputs: [[klyniteAxe, 1]] };
export const klyniteSpearRecipe: RecipeDefinition = { inputs: [[elderwoodLogs, 1], [klyniteSpearHead, 1]], outputs: [[klyniteSpear, 1]] };
export const klyniteAdzeRecipe: RecipeDefinition = { inputs: [[elderwoodLogs, 1], [klyniteAdzeHead, 1]], outputs: [[klyniteAdze, 1]] };
export const klynitePickaxeRecipe: RecipeDefinition = { inputs: [[elderwoodLogs, 1], [klynitePickaxeHead, 1]], outputs: [[klynitePickaxe, 1]] };
/**
 * No head is involved: the jade goes in raw. All four jade tools have identical inputs, so only
 * the output tells them apart, and the full set costs 8 cedarLogs and 40 jade.
 */
export const jadeAxeRecipe: RecipeDefinition = { inputs: [[cedarLogs, 2], [jade, 10]], outputs: [[jadeAxe, 1]], availableByDefault: false };
export const jadeSpearRecipe: RecipeDefinition = { inputs: [[cedarLogs, 2], [jade, 10]], outputs: [[jadeSpear, 1]], availableByDefault: false };
export const jadeAdzeRecipe: RecipeDefinition = { inputs: [[cedarLogs, 2], [jade, 10]], outputs: [[jadeAdze, 1]], availableByDefault: false };
export const jadePickaxeRecipe: RecipeDefinition = { inputs: [[cedarLogs, 2], [jade, 10]], outputs: [[jadePickaxe, 1]], availableByDefault: false };

/**
 * Keeps the sets of four together, metals first and jade last, so the four entries marked as not
 * available by default close the list.
 */
export const craftingToolRecipes: readonly RecipeDefinition[] = [
  copperAxeRecipe, copperSpearRecipe, copperAdzeRecipe, copperPickaxeRecipe, ironAxeRecipe, ironSpearRecipe, ironAdzeRecipe,
  ironPickaxeRecipe, azuriteAxeRecipe, azuriteSpearRecipe, azuriteAdzeRecipe, azuritePickaxeRecipe, basaltAxeRecipe, basaltSpearRecipe,
  basaltAdzeRecipe, basaltPickaxeRecipe, klyniteAxeRecipe, klyniteSpearRecipe, klyniteAdzeRecipe, klynitePickaxeRecipe, jadeAxeRecipe,
  jadeSpearRecipe, jadeAdzeRecipe, jadePickaxeRecipe,
];

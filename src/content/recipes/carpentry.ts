// biome-ignore-all format: a recipe is one line of a table.
import {
  azuriteBar, basaltBar, bestBedding, bigBoxOfMemories, boxOfInsight, boxOfMemories, cattail, cattailBedding, cedarBoards, cedarDugout,
  cedarHatBox, cedarLogs, cedarRope, cedarTable, clarifyingPotion, copperBar, elderwoodBed, elderwoodBedFrame, elderwoodBoards,
  elderwoodFoodBox, elderwoodLodge, elderwoodLogs, elderwoodPotionBox, elderwoodWardrobe, featherBedding, fireOpal, goldBar, hemlockBoards,
  hemlockChair, hemlockLogs, hemlockRingBox, ironBar, klyniteBar, magicMoss, mapleBed, mapleBedFrame, mapleBoards, mapleCabin, mapleLogs,
  mapleRingBox, mapleTable, mapleWardrobe, massiveLog, oakBoards, oakFoodBox, oakLogs, oakPotionBox, pearl, redFirBed, redFirBedFrame,
  redFirBoards, redFirChair, redFirDugout, redFirHatBox, redFirHut, redFirLogs, royalChair, royalCloth, royalTable, searchBox, visionPotion,
} from "../items/ids";
import type { RecipeDefinition } from "./types";

/**
 * Turns logs into boards, and boards into houses, dugouts, boxes and furniture, all as fixed
 * tables of item ids and counts. Boards are the link between the sections: each log gives two, so
 * the log cost of a later recipe is half its board count, rounded up. Some products go back in as
 * inputs, as bed frames do for beds, and bedding and rope come from crafting. Each section closes
 * with a list of its recipes, which has to follow the constants it names.
 */
export const hemlockBoardsRecipe: RecipeDefinition = { inputs: [[hemlockLogs, 1]], outputs: [[hemlockBoards, 2]] };
export const redFirBoardsRecipe: RecipeDefinition = { inputs: [[redFirLogs, 1]], outputs: [[redFirBoards, 2]] };
export const oakBoardsRecipe: RecipeDefinition = { inputs: [[oakLogs, 1]], outputs: [[oakBoards, 2]] };
export const mapleBoardsRecipe: RecipeDefinition = { inputs: [[mapleLogs, 1]], outputs: [[mapleBoards, 2]] };
export const cedarBoardsRecipe: RecipeDefinition = { inputs: [[cedarLogs, 1]], outputs: [[cedarBoards, 2]] };
export const elderwoodBoardsRecipe: RecipeDefinition = { inputs: [[elderwoodLogs, 1]], outputs: [[elderwoodBoards, 2]] };

/**
 * Each wood has its own entry, so a new kind of wood needs both a recipe above and a place in this
 * list.
 */
export const boardRecipes: readonly RecipeDefinition[] = [
  hemlockBoardsRecipe, redFirBoardsRecipe, oakBoardsRecipe, mapleBoardsRecipe, cedarBoardsRecipe, elderwoodBoardsRecipe,
];

/**
 * Wood is taken in both forms: 50 boards cost 25 logs, and 25 more logs go in uncut, which makes
 * 50 redFirLogs in all.
 */
export const redFirHutRecipe: RecipeDefinition = { inputs: [[redFirBoards, 50], [redFirLogs, 25]], outputs: [[redFirHut, 1]] };
export const mapleCabinRecipe: RecipeDefinition = { inputs: [[mapleBoards, 100], [azuriteBar, 10], [massiveLog, 5]], outputs: [[mapleCabin, 1]] };
/**
 * The only house built from two kinds of boards: 120 cedar boards take 60 cedarLogs and 80
 * elderwood boards take 40 elderwoodLogs, besides the bars and massive logs.
 */
export const elderwoodLodgeRecipe: RecipeDefinition = { inputs: [[cedarBoards, 120], [elderwoodBoards, 80], [klyniteBar, 20], [massiveLog, 10]], outputs: [[elderwoodLodge, 1]] };

export const houseRecipes: readonly RecipeDefinition[] = [
  redFirHutRecipe, mapleCabinRecipe, elderwoodLodgeRecipe,
];

/**
 * The massiveLog is used whole, while the 2 boards amount to a single redFirLogs. The cedar dugout
 * differs only in its boards.
 */
export const redFirDugoutRecipe: RecipeDefinition = { inputs: [[massiveLog, 1], [redFirBoards, 2]], outputs: [[redFirDugout, 1]] };
export const cedarDugoutRecipe: RecipeDefinition = { inputs: [[massiveLog, 1], [cedarBoards, 2]], outputs: [[cedarDugout, 1]] };

export const dugoutRecipes: readonly RecipeDefinition[] = [
  redFirDugoutRecipe, cedarDugoutRecipe,
];

/**
 * From here to the elderwood wardrobe, each box takes half as many bars as boards: 2 and 1 for
 * ring boxes, 4 and 2 for hat boxes, 6 and 3 for food and potion boxes, 10 and 5 for wardrobes.
 * Keep the ratio when adding a wood.
 */
export const hemlockRingBoxRecipe: RecipeDefinition = { inputs: [[hemlockBoards, 2], [copperBar, 1]], outputs: [[hemlockRingBox, 1]] };
export const redFirHatBoxRecipe: RecipeDefinition = { inputs: [[redFirBoards, 4], [ironBar, 2]], outputs: [[redFirHatBox, 1]] };
export const oakFoodBoxRecipe: RecipeDefinition = { inputs: [[oakBoards, 6], [goldBar, 3]], outputs: [[oakFoodBox, 1]] };
/**
 * Has exactly the inputs of the oak food box, so inputs alone can't identify a recipe; the output
 * must be known too. The elderwood pair below is alike in this.
 */
export const oakPotionBoxRecipe: RecipeDefinition = { inputs: [[oakBoards, 6], [goldBar, 3]], outputs: [[oakPotionBox, 1]] };
export const mapleRingBoxRecipe: RecipeDefinition = { inputs: [[mapleBoards, 2], [azuriteBar, 1]], outputs: [[mapleRingBox, 1]] };
export const mapleWardrobeRecipe: RecipeDefinition = { inputs: [[mapleBoards, 10], [azuriteBar, 5]], outputs: [[mapleWardrobe, 1]] };
export const cedarHatBoxRecipe: RecipeDefinition = { inputs: [[cedarBoards, 4], [basaltBar, 2]], outputs: [[cedarHatBox, 1]] };
export const elderwoodFoodBoxRecipe: RecipeDefinition = { inputs: [[elderwoodBoards, 6], [klyniteBar, 3]], outputs: [[elderwoodFoodBox, 1]] };
export const elderwoodPotionBoxRecipe: RecipeDefinition = { inputs: [[elderwoodBoards, 6], [klyniteBar, 3]], outputs: [[elderwoodPotionBox, 1]] };
export const elderwoodWardrobeRecipe: RecipeDefinition = { inputs: [[elderwoodBoards, 10], [klyniteBar, 5]], outputs: [[elderwoodWardrobe, 1]] };
/**
 * Built on two alchemy potions, four of each. The clarifying potions alone stand for 4 beastEye
 * and 4 sunstone.
 */
export const boxOfInsightRecipe: RecipeDefinition = { inputs: [[massiveLog, 1], [magicMoss, 4], [visionPotion, 4], [clarifyingPotion, 4]], outputs: [[boxOfInsight, 1]] };
/**
 * An odd board count: 8 logs give 16 boards, of which 15 are used and one is left over.
 */
export const boxOfMemoriesRecipe: RecipeDefinition = { inputs: [[redFirBoards, 15], [fireOpal, 2]], outputs: [[boxOfMemories, 1]] };
export const searchBoxRecipe: RecipeDefinition = { inputs: [[cedarBoards, 20], [clarifyingPotion, 2], [royalCloth, 2]], outputs: [[searchBox, 1]] };
/**
 * Made from fresh boards, 15 cedarLogs' worth, and not by enlarging a boxOfMemories, which isn't
 * among its inputs.
 */
export const bigBoxOfMemoriesRecipe: RecipeDefinition = { inputs: [[cedarBoards, 30], [magicMoss, 2], [clarifyingPotion, 2], [pearl, 1]], outputs: [[bigBoxOfMemories, 1]] };

export const carpentryBoxRecipes: readonly RecipeDefinition[] = [
  hemlockRingBoxRecipe, redFirHatBoxRecipe, oakFoodBoxRecipe, oakPotionBoxRecipe, mapleRingBoxRecipe, mapleWardrobeRecipe,
  cedarHatBoxRecipe, elderwoodFoodBoxRecipe, elderwoodPotionBoxRecipe, elderwoodWardrobeRecipe, boxOfInsightRecipe, boxOfMemoriesRecipe,
  searchBoxRecipe, bigBoxOfMemoriesRecipe,
];

export const hemlockChairRecipe: RecipeDefinition = { inputs: [[hemlockBoards, 8]], outputs: [[hemlockChair, 1]] };
export const redFirChairRecipe: RecipeDefinition = { inputs: [[redFirBoards, 8]], outputs: [[redFirChair, 1]] };
/**
 * First of two steps to a bed. The frame is an item of its own, and the bed recipe that follows
 * uses it up.
 */
export const redFirBedFrameRecipe: RecipeDefinition = { inputs: [[redFirBoards, 20], [cattail, 20]], outputs: [[redFirBedFrame, 1]] };
/**
 * Traced back, one bed costs 10 redFirLogs, 220 cattail (20 for the frame, 200 for the bedding)
 * and 10 lightLeather.
 */
export const redFirBedRecipe: RecipeDefinition = { inputs: [[redFirBedFrame, 1], [cattailBedding, 1]], outputs: [[redFirBed, 1]] };
export const mapleTableRecipe: RecipeDefinition = { inputs: [[mapleBoards, 16]], outputs: [[mapleTable, 1]] };
export const mapleBedFrameRecipe: RecipeDefinition = { inputs: [[mapleBoards, 20], [cattail, 20]], outputs: [[mapleBedFrame, 1]] };
export const mapleBedRecipe: RecipeDefinition = { inputs: [[mapleBedFrame, 1], [featherBedding, 1]], outputs: [[mapleBed, 1]] };
export const cedarTableRecipe: RecipeDefinition = { inputs: [[cedarBoards, 16]], outputs: [[cedarTable, 1]] };
export const royalChairRecipe: RecipeDefinition = { inputs: [[cedarBoards, 8], [royalCloth, 2]], outputs: [[royalChair, 1]] };
/**
 * Takes the same 16 cedar boards as the plain cedar table, plus cloth, and starts from boards; a
 * finished cedarTable can't be upgraded through it.
 */
export const royalTableRecipe: RecipeDefinition = { inputs: [[cedarBoards, 16], [royalCloth, 4]], outputs: [[royalTable, 1]] };
/**
 * The rope replaces the cattail of the other two frames. At 3 cedarLogs a rope, 10 ropes add 30
 * cedarLogs to the 10 elderwoodLogs behind the boards.
 */
export const elderwoodBedFrameRecipe: RecipeDefinition = { inputs: [[elderwoodBoards, 20], [cedarRope, 10]], outputs: [[elderwoodBedFrame, 1]] };
export const elderwoodBedRecipe: RecipeDefinition = { inputs: [[elderwoodBedFrame, 1], [bestBedding, 1]], outputs: [[elderwoodBed, 1]] };

/**
 * Each frame comes before its bed, in the order in which a player needs them.
 */
export const furnitureRecipes: readonly RecipeDefinition[] = [
  hemlockChairRecipe, redFirChairRecipe, redFirBedFrameRecipe, redFirBedRecipe, mapleTableRecipe, mapleBedFrameRecipe, mapleBedRecipe,
  cedarTableRecipe, royalChairRecipe, royalTableRecipe, elderwoodBedFrameRecipe, elderwoodBedRecipe,
];

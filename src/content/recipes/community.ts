// biome-ignore-all format: a recipe is one line of a table.
import {
  azuriteBar, azuriteRoad, basaltBank, basaltBar, blackberry, blueberry, bolete, cedarDock, cedarLogs, cedarWeir, chanterelle, citron,
  cookedBirdMeat, cookedChinook, cookedSteak, cookedSteelhead, cookedTuna, forestFling, ginger, harvestFestival, hazelnut, hemlockInn,
  hemlockLogs, hemlockTownHall, ironBar, ironRoad, klyniteBar, klyniteRoad, lilac, mapleBank, mapleLibrary, mapleLogs, mapleSchool,
  mapleTownHall, menteeCatarina, menteeDahlia, menteeDario, menteeLeif, menteeLeon, menteeMateo, menteePilar, menteeSarah, menteeTala,
  menteeWilliam, oakLibrary, oakLogs, oakSchool, powpowPowder, powpowTea, pumpkinJerky, redFirDock, redFirInn, redFirLogs, redFirWeir,
  seasideSoiree, seaweed, supper, tastingMenu, teaTime, truffle,
} from "../items/ids";
import type { RecipeDefinition } from "./types";

/**
 * Tables for three kinds of community work: mentoring, infrastructure and events. A mentoring
 * recipe names one item as both input and output, so a run leaves the count of that item as it
 * was, yet the item has to be there to start. Infrastructure turns one bar or one batch of logs
 * counted as 1 into one unit of a building, and events gather large amounts of food and herbs into
 * a single item. Each kind ends in its own list, built when the module loads from the constants
 * above it.
 */
export const catarinaRecipe: RecipeDefinition = { inputs: [[menteeCatarina, 1]], outputs: [[menteeCatarina, 1]] };
export const darioRecipe: RecipeDefinition = { inputs: [[menteeDario, 1]], outputs: [[menteeDario, 1]] };
export const pilarRecipe: RecipeDefinition = { inputs: [[menteePilar, 1]], outputs: [[menteePilar, 1]] };
export const williamRecipe: RecipeDefinition = { inputs: [[menteeWilliam, 1]], outputs: [[menteeWilliam, 1]] };
export const mateoRecipe: RecipeDefinition = { inputs: [[menteeMateo, 1]], outputs: [[menteeMateo, 1]] };
export const sarahRecipe: RecipeDefinition = { inputs: [[menteeSarah, 1]], outputs: [[menteeSarah, 1]] };
export const leonRecipe: RecipeDefinition = { inputs: [[menteeLeon, 1]], outputs: [[menteeLeon, 1]] };
export const dahliaRecipe: RecipeDefinition = { inputs: [[menteeDahlia, 1]], outputs: [[menteeDahlia, 1]] };
export const talaRecipe: RecipeDefinition = { inputs: [[menteeTala, 1]], outputs: [[menteeTala, 1]] };
export const leifRecipe: RecipeDefinition = { inputs: [[menteeLeif, 1]], outputs: [[menteeLeif, 1]] };

/**
 * Since input and output are equal in each of these, code that sums gains and losses gets zero for
 * them. The ids must stay the same on both sides: changing just one would turn one mentee into
 * another.
 */
export const mentoringRecipes: readonly RecipeDefinition[] = [
  catarinaRecipe, darioRecipe, pilarRecipe, williamRecipe, mateoRecipe, sarahRecipe, leonRecipe, dahliaRecipe, talaRecipe, leifRecipe,
];

/**
 * Roads are paid for in bars, one bar for one unit of road, so a hundred units take a hundred
 * bars.
 */
export const ironRoadRecipe: RecipeDefinition = { inputs: [[ironBar, 1]], outputs: [[ironRoad, 1]] };
export const azuriteRoadRecipe: RecipeDefinition = { inputs: [[azuriteBar, 1]], outputs: [[azuriteRoad, 1]] };
export const klyniteRoadRecipe: RecipeDefinition = { inputs: [[klyniteBar, 1]], outputs: [[klyniteRoad, 1]] };
/**
 * The same single redFirLogs also makes a unit of the inn or of the dock further down. These
 * recipes can be told apart by output only, never by input.
 */
export const redFirWeirRecipe: RecipeDefinition = { inputs: [[redFirLogs, 1]], outputs: [[redFirWeir, 1]] };
export const cedarWeirRecipe: RecipeDefinition = { inputs: [[cedarLogs, 1]], outputs: [[cedarWeir, 1]] };
export const oakLibraryRecipe: RecipeDefinition = { inputs: [[oakLogs, 1]], outputs: [[oakLibrary, 1]] };
export const mapleLibraryRecipe: RecipeDefinition = { inputs: [[mapleLogs, 1]], outputs: [[mapleLibrary, 1]] };
export const hemlockInnRecipe: RecipeDefinition = { inputs: [[hemlockLogs, 1]], outputs: [[hemlockInn, 1]] };
export const redFirInnRecipe: RecipeDefinition = { inputs: [[redFirLogs, 1]], outputs: [[redFirInn, 1]] };
/**
 * Equal in cost to the hemlock inn, and likewise separate from it only through its output id.
 */
export const hemlockTownHallRecipe: RecipeDefinition = { inputs: [[hemlockLogs, 1]], outputs: [[hemlockTownHall, 1]] };
export const mapleTownHallRecipe: RecipeDefinition = { inputs: [[mapleLogs, 1]], outputs: [[mapleTownHall, 1]] };
export const oakSchoolRecipe: RecipeDefinition = { inputs: [[oakLogs, 1]], outputs: [[oakSchool, 1]] };
export const mapleSchoolRecipe: RecipeDefinition = { inputs: [[mapleLogs, 1]], outputs: [[mapleSchool, 1]] };
export const redFirDockRecipe: RecipeDefinition = { inputs: [[redFirLogs, 1]], outputs: [[redFirDock, 1]] };
export const cedarDockRecipe: RecipeDefinition = { inputs: [[cedarLogs, 1]], outputs: [[cedarDock, 1]] };
export const mapleBankRecipe: RecipeDefinition = { inputs: [[mapleLogs, 1]], outputs: [[mapleBank, 1]] };
/**
 * Breaks with the maple bank in the kind of material: this one takes a metal bar, the other takes
 * logs.
 */
export const basaltBankRecipe: RecipeDefinition = { inputs: [[basaltBar, 1]], outputs: [[basaltBank, 1]] };

/**
 * Groups each building's variants side by side, such as the two weirs or the two banks, matching
 * the order of the declarations.
 */
export const communityInfrastructureRecipes: readonly RecipeDefinition[] = [
  ironRoadRecipe, azuriteRoadRecipe, klyniteRoadRecipe, redFirWeirRecipe, cedarWeirRecipe, oakLibraryRecipe, mapleLibraryRecipe,
  hemlockInnRecipe, redFirInnRecipe, hemlockTownHallRecipe, mapleTownHallRecipe, oakSchoolRecipe, mapleSchoolRecipe, redFirDockRecipe,
  cedarDockRecipe, mapleBankRecipe, basaltBankRecipe,
];

/**
 * Uses the loose powder, not brewed tea. The 20 powder here would make 4 powpowTea.
 */
export const teaTimeRecipe: RecipeDefinition = { inputs: [[powpowPowder, 20], [lilac, 10]], outputs: [[teaTime, 1]] };
/**
 * The steaks have to be cooked first, one raw steak for each, while the berries and nuts go in as
 * they are.
 */
export const supperRecipe: RecipeDefinition = { inputs: [[blackberry, 40], [hazelnut, 20], [cookedSteak, 5]], outputs: [[supper, 1]] };
export const tastingMenuRecipe: RecipeDefinition = { inputs: [[blueberry, 50], [chanterelle, 20], [citron, 20], [bolete, 10]], outputs: [[tastingMenu, 1]] };
/**
 * The 10 teas hide a further cost: at 5 powder each they stand for 50 powpowPowder.
 */
export const forestFlingRecipe: RecipeDefinition = { inputs: [[cookedSteelhead, 20], [ginger, 20], [powpowTea, 10]], outputs: [[forestFling, 1]] };
/**
 * Calls for 135 items in four kinds. Its 15 teas come from 75 powpowPowder, and its 30
 * cookedChinook from as many raw fish.
 */
export const seasideSoireeRecipe: RecipeDefinition = { inputs: [[blueberry, 60], [cookedChinook, 30], [seaweed, 30], [powpowTea, 15]], outputs: [[seasideSoiree, 1]] };
/**
 * Jerky comes three to a pumpkin, so 40 pieces take 14 pumpkins, which give 42 and leave 2 over.
 */
export const harvestFestivalRecipe: RecipeDefinition = { inputs: [[cookedTuna, 20], [cookedBirdMeat, 20], [pumpkinJerky, 40], [truffle, 40]], outputs: [[harvestFestival, 1]] };

/**
 * Holds finished events only; the cooked food and the tea they need are made by recipes in the
 * cooking and alchemy lists.
 */
export const communityEventRecipes: readonly RecipeDefinition[] = [
  teaTimeRecipe, supperRecipe, tastingMenuRecipe, forestFlingRecipe, seasideSoireeRecipe, harvestFestivalRecipe,
];

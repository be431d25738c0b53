// biome-ignore-all format: a recipe is one line of a table.
import {
  alchemyPotion, amber, arborionToken, attackPotion, azuriteGloves, azuriteGolemToken, basaltGloves, basaltGolemToken, cedarLogs,
  ceremonialSword, cookedCamasBulb, cookingPotion, copperGloves, copperGolemToken, defencePotion, desertCore, elderGolemToken,
  elderwoodRing, enchantBodyCriticalHitI, enchantBodyDamageI, enchantBodyDefenceI, enchantBodyHealthI, enchantBootsAttackI,
  enchantBootsAttackII, enchantBootsEnemyTimeI, enchantBootsEnemyTimeII, enchantBootsStrengthI, enchantBootsStrengthII,
  enchantGlovesAlchemyDrops, enchantGlovesAttackI, enchantGlovesAttackII, enchantGlovesCookedFood, enchantGlovesStrengthI,
  enchantGlovesStrengthII, enchantHelmCriticalHitI, enchantHelmDefenceII, enchantHelmSpiceLover, enchantLegsCriticalHitI,
  enchantLegsDefenceI, enchantLegsDefenceII, enchantLegsHealthI, enchantShieldForest, enchantShieldMountain, enchantWeaponBarBreaker,
  enchantWeaponDesert, enchantWeaponForestForce, enchantWeaponOcean, enchantWeaponProspectorsPerception, forestCore, ginger, hasteTea,
  klyniteBar, majorAttackPotion, majorDefencePotion, majorStrengthPotion, mapleGolemToken, mapleRing, massiveLog, metalCore,
  minerDefencePotion, minorAttackPotion, mountainCore, normalCore, oakGolemToken, oakLogs, oakRing, oceanCore, powpowTea, primevalToken,
  redFirLogs, strengthPotion, strongCore, timberDummyTokenEasy, timberDummyTokenHard, timberDummyTokenNormal, weakCore,
} from "../items/ids";
import type { RecipeDefinition } from "./types";

/**
 * Each pair is an item id and a count, so one craft here takes 10 weakCore and 1 cookedCamasBulb
 * and gives 1 enchantLegsHealthI. Keep the ending "Recipe" on the name of a new row:
 * recipes.test.ts collects exports by that ending and checks that allRecipes() holds them, so a
 * row named otherwise would go unchecked.
 */
export const enchantLegsHealthIRecipe: RecipeDefinition = { inputs: [[weakCore, 10], [cookedCamasBulb, 1]], outputs: [[enchantLegsHealthI, 1]] };
/**
 * Takes exactly what the legs recipe takes, so inputs alone do not tell two recipes apart. The
 * product does, and the test for shared products allows no enchantment to be made by two recipes.
 */
export const enchantBodyHealthIRecipe: RecipeDefinition = { inputs: [[weakCore, 10], [cookedCamasBulb, 1]], outputs: [[enchantBodyHealthI, 1]] };
export const enchantLegsDefenceIRecipe: RecipeDefinition = { inputs: [[weakCore, 10], [minerDefencePotion, 1]], outputs: [[enchantLegsDefenceI, 1]] };
/**
 * The two shield recipes cost the same 20 weakCore and differ only in the second core, which
 * decides the enchantment.
 */
export const enchantShieldMountainRecipe: RecipeDefinition = { inputs: [[weakCore, 20], [mountainCore, 1]], outputs: [[enchantShieldMountain, 1]] };
export const enchantShieldForestRecipe: RecipeDefinition = { inputs: [[weakCore, 20], [forestCore, 1]], outputs: [[enchantShieldForest, 1]] };
/**
 * Desert and ocean are priced as a pair: 50 weakCore and 2 of their own core, against 20 and 1 for
 * the shields.
 */
export const enchantWeaponDesertRecipe: RecipeDefinition = { inputs: [[weakCore, 50], [desertCore, 2]], outputs: [[enchantWeaponDesert, 1]] };
export const enchantWeaponOceanRecipe: RecipeDefinition = { inputs: [[weakCore, 50], [oceanCore, 2]], outputs: [[enchantWeaponOcean, 1]] };
export const enchantBootsAttackIRecipe: RecipeDefinition = { inputs: [[weakCore, 10], [minorAttackPotion, 1]], outputs: [[enchantBootsAttackI, 1]] };
/**
 * The same potion also goes into enchantLegsDefenceIIRecipe, there five at a time and with
 * normalCore.
 */
export const enchantBodyDefenceIRecipe: RecipeDefinition = { inputs: [[weakCore, 10], [defencePotion, 1]], outputs: [[enchantBodyDefenceI, 1]] };
export const enchantGlovesAttackIRecipe: RecipeDefinition = { inputs: [[weakCore, 10], [attackPotion, 1]], outputs: [[enchantGlovesAttackI, 1]] };
export const enchantGlovesCookedFoodRecipe: RecipeDefinition = { inputs: [[weakCore, 10], [cookingPotion, 1]], outputs: [[enchantGlovesCookedFood, 1]] };
/**
 * The first row to ask for normalCore. At 5 weakCore each by normalCoreRecipe, its 20 are worth
 * 100 weakCore, so compare costs in weakCore and not by the bare count.
 */
export const enchantBootsEnemyTimeIRecipe: RecipeDefinition = { inputs: [[normalCore, 20], [powpowTea, 1]], outputs: [[enchantBootsEnemyTimeI, 1]] };
export const enchantHelmCriticalHitIRecipe: RecipeDefinition = { inputs: [[normalCore, 10], [massiveLog, 1]], outputs: [[enchantHelmCriticalHitI, 1]] };
/**
 * One strengthPotion serves boots and gloves alike, but the cores differ: 10 weakCore here, 10
 * normalCore for the gloves, which comes to 50 weakCore.
 */
export const enchantBootsStrengthIRecipe: RecipeDefinition = { inputs: [[weakCore, 10], [strengthPotion, 1]], outputs: [[enchantBootsStrengthI, 1]] };
export const enchantGlovesStrengthIRecipe: RecipeDefinition = { inputs: [[normalCore, 10], [strengthPotion, 1]], outputs: [[enchantGlovesStrengthI, 1]] };
export const enchantLegsDefenceIIRecipe: RecipeDefinition = { inputs: [[normalCore, 10], [defencePotion, 5]], outputs: [[enchantLegsDefenceII, 1]] };
export const enchantGlovesAlchemyDropsRecipe: RecipeDefinition = { inputs: [[normalCore, 20], [alchemyPotion, 1]], outputs: [[enchantGlovesAlchemyDrops, 1]] };
export const enchantGlovesAttackIIRecipe: RecipeDefinition = { inputs: [[normalCore, 10], [majorAttackPotion, 1]], outputs: [[enchantGlovesAttackII, 1]] };
export const enchantHelmSpiceLoverRecipe: RecipeDefinition = { inputs: [[normalCore, 10], [ginger, 1]], outputs: [[enchantHelmSpiceLover, 1]] };
export const enchantGlovesStrengthIIRecipe: RecipeDefinition = { inputs: [[normalCore, 10], [majorStrengthPotion, 1]], outputs: [[enchantGlovesStrengthII, 1]] };
/**
 * Ten strongCore are 50 normalCore or 250 weakCore by the upgrade recipes below. The helm version
 * takes the same massiveLog with 10 normalCore, a fifth of that.
 */
export const enchantBodyCriticalHitIRecipe: RecipeDefinition = { inputs: [[strongCore, 10], [massiveLog, 1]], outputs: [[enchantBodyCriticalHitI, 1]] };
/**
 * The boots need strongCore where enchantGlovesAttackIIRecipe takes normalCore with the same
 * potion, so the numeral in a name does not fix the kind of core.
 */
export const enchantBootsAttackIIRecipe: RecipeDefinition = { inputs: [[strongCore, 10], [majorAttackPotion, 1]], outputs: [[enchantBootsAttackII, 1]] };
export const enchantBootsStrengthIIRecipe: RecipeDefinition = { inputs: [[strongCore, 10], [majorStrengthPotion, 1]], outputs: [[enchantBootsStrengthII, 1]] };
export const enchantLegsCriticalHitIRecipe: RecipeDefinition = { inputs: [[strongCore, 10], [massiveLog, 1]], outputs: [[enchantLegsCriticalHitI, 1]] };
/**
 * The klyniteBar comes from klyniteBarRecipe in smithing.ts, which makes it from one ore.
 */
export const enchantBodyDamageIRecipe: RecipeDefinition = { inputs: [[strongCore, 10], [klyniteBar, 1]], outputs: [[enchantBodyDamageI, 1]] };
export const enchantHelmDefenceIIRecipe: RecipeDefinition = { inputs: [[strongCore, 10], [majorDefencePotion, 1]], outputs: [[enchantHelmDefenceII, 1]] };
export const enchantBootsEnemyTimeIIRecipe: RecipeDefinition = { inputs: [[strongCore, 20], [hasteTea, 1]], outputs: [[enchantBootsEnemyTimeII, 1]] };
/**
 * The output count is per craft, not per core: 60 strongCore and one sword give 3 pieces, so each
 * costs 20 strongCore. The test for finding recipes pins the 3.
 */
export const enchantWeaponProspectorsPerceptionRecipe: RecipeDefinition = { inputs: [[strongCore, 60], [ceremonialSword, 1]], outputs: [[enchantWeaponProspectorsPerception, 3]], availableByDefault: false };
/**
 * Rows that start closed say availableByDefault: false; the others leave the field out. The flag
 * is part of the definition and does not change when a player gains the recipe.
 */
export const enchantWeaponBarBreakerRecipe: RecipeDefinition = { inputs: [[normalCore, 20], [metalCore, 1]], outputs: [[enchantWeaponBarBreaker, 1]], availableByDefault: false };
/**
 * Takes 3 forestCore where the shield takes 1. The availability test expects this row closed in a
 * new game and open once its three perks are set.
 */
export const enchantWeaponForestForceRecipe: RecipeDefinition = { inputs: [[normalCore, 30], [forestCore, 3]], outputs: [[enchantWeaponForestForce, 1]], availableByDefault: false };

/**
 * Holds the row objects themselves, in the order they are declared above. Add a new row here as
 * well, and once only, since the test compares by identity and rejects repeats.
 */
export const enchantingMainRecipes: readonly RecipeDefinition[] = [
  enchantLegsHealthIRecipe, enchantBodyHealthIRecipe, enchantLegsDefenceIRecipe, enchantShieldMountainRecipe, enchantShieldForestRecipe,
  enchantWeaponDesertRecipe, enchantWeaponOceanRecipe, enchantBootsAttackIRecipe, enchantBodyDefenceIRecipe, enchantGlovesAttackIRecipe,
  enchantGlovesCookedFoodRecipe, enchantBootsEnemyTimeIRecipe, enchantHelmCriticalHitIRecipe, enchantBootsStrengthIRecipe,
  enchantGlovesStrengthIRecipe, enchantLegsDefenceIIRecipe, enchantGlovesAlchemyDropsRecipe, enchantGlovesAttackIIRecipe,
  enchantHelmSpiceLoverRecipe, enchantGlovesStrengthIIRecipe, enchantBodyCriticalHitIRecipe, enchantBootsAttackIIRecipe,
  enchantBootsStrengthIIRecipe, enchantLegsCriticalHitIRecipe, enchantBodyDamageIRecipe, enchantHelmDefenceIIRecipe,
  enchantBootsEnemyTimeIIRecipe, enchantWeaponProspectorsPerceptionRecipe, enchantWeaponBarBreakerRecipe, enchantWeaponForestForceRecipe,
];

/**
 * The gloves are used up as an input. They take 2 copperBar in smithing.ts, so a token costs 20
 * weakCore and 2 copperOre.
 */
export const copperGolemTokenRecipe: RecipeDefinition = { inputs: [[weakCore, 20], [copperGloves, 1]], outputs: [[copperGolemToken, 1]] };
export const oakGolemTokenRecipe: RecipeDefinition = { inputs: [[weakCore, 20], [oakRing, 1]], outputs: [[oakGolemToken, 1]] };
/**
 * The three timber dummy tokens keep the count of 20 cores and 1 log item, and step up the core
 * from weak to normal to strong. All three start closed.
 */
export const timberDummyTokenEasyRecipe: RecipeDefinition = { inputs: [[weakCore, 20], [redFirLogs, 1]], outputs: [[timberDummyTokenEasy, 1]], availableByDefault: false };
export const azuriteGolemTokenRecipe: RecipeDefinition = { inputs: [[normalCore, 20], [azuriteGloves, 1]], outputs: [[azuriteGolemToken, 1]] };
export const mapleGolemTokenRecipe: RecipeDefinition = { inputs: [[normalCore, 20], [mapleRing, 1]], outputs: [[mapleGolemToken, 1]] };
export const timberDummyTokenNormalRecipe: RecipeDefinition = { inputs: [[normalCore, 20], [oakLogs, 1]], outputs: [[timberDummyTokenNormal, 1]], availableByDefault: false };
export const primevalTokenRecipe: RecipeDefinition = { inputs: [[strongCore, 20], [amber, 1]], outputs: [[primevalToken, 1]], availableByDefault: false };
export const basaltGolemTokenRecipe: RecipeDefinition = { inputs: [[strongCore, 20], [basaltGloves, 1]], outputs: [[basaltGolemToken, 1]] };
/**
 * The one recipe in these tables with three inputs. Its 50 strongCore equal 1250 weakCore, against
 * 500 for the other strongCore tokens.
 */
export const arborionTokenRecipe: RecipeDefinition = { inputs: [[strongCore, 50], [massiveLog, 1], [forestCore, 1]], outputs: [[arborionToken, 1]] };
export const timberDummyTokenHardRecipe: RecipeDefinition = { inputs: [[strongCore, 20], [cedarLogs, 1]], outputs: [[timberDummyTokenHard, 1]], availableByDefault: false };
export const elderGolemTokenRecipe: RecipeDefinition = { inputs: [[strongCore, 20], [elderwoodRing, 1]], outputs: [[elderGolemToken, 1]] };

/**
 * Tokens have a list of their own, in declared order, apart from the enchantments above.
 */
export const enchantingTokenRecipes: readonly RecipeDefinition[] = [
  copperGolemTokenRecipe, oakGolemTokenRecipe, timberDummyTokenEasyRecipe, azuriteGolemTokenRecipe, mapleGolemTokenRecipe,
  timberDummyTokenNormalRecipe, primevalTokenRecipe, basaltGolemTokenRecipe, arborionTokenRecipe, timberDummyTokenHardRecipe,
  elderGolemTokenRecipe,
];

/**
 * The rate is 5 to 1 at each step, and no recipe here turns a core back into weaker ones.
 */
export const normalCoreRecipe: RecipeDefinition = { inputs: [[weakCore, 5]], outputs: [[normalCore, 1]] };
/**
 * Built on the step before: 5 normalCore take 25 weakCore, so changing either rate shifts the real
 * price of every strongCore recipe.
 */
export const strongCoreRecipe: RecipeDefinition = { inputs: [[normalCore, 5]], outputs: [[strongCore, 1]] };

export const coreUpgradeRecipes: readonly RecipeDefinition[] = [
  normalCoreRecipe, strongCoreRecipe,
];

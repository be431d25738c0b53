// biome-ignore-all format: a recipe is one line of a table.
import {
  apple, applePie, bass, batRay, birdMeat, blackberry, blackberrySyrup, blueberry, blueberrySyrup, bluegill, bullTrout, camasBulb,
  camasSyrup, catfish, cherry, cherryCobbler, chinook, cod, coho, cookedBass, cookedBatRay, cookedBirdMeat, cookedBluegill, cookedBullTrout,
  cookedCamasBulb, cookedCatfish, cookedChinook, cookedCod, cookedCoho, cookedCrabLeg, cookedGeoduck, cookedGrunion, cookedHalibut,
  cookedLamprey, cookedLingcod, cookedMackerel, cookedOolichan, cookedShellfish, cookedSteak, cookedSteelhead, cookedSturgeon,
  cookedSunfish, cookedSwordfish, cookedTentacle, cookedTuna, cookedWalleye, crabLeg, geoduck, grunion, halibut, hugeTentacle, lamprey,
  lingcod, mackerel, mapleSap, mapleSyrup, oolichan, pieCrust, pumpkin, pumpkinJerky, pumpkinSpice, shellfish, steak, steelhead, sturgeon,
  sunfish, swordfish, tuna, walleye,
} from "../items/ids";
import type { RecipeDefinition } from "./types";

/**
 * Tables for cooking raw food into meals, syrups and baked goods. Most entries swap one raw item
 * for one cooked item; the exceptions are jerky, tentacle, cobbler, pie and the syrups, whose
 * counts differ. Some results are inputs again, either here, as with jerky and cooked bulbs, or in
 * alchemy and community recipes. One list at the end gathers the recipes in the order of their
 * declaration, with those not available by default mixed in among the rest.
 */
export const cookedBluegillRecipe: RecipeDefinition = { inputs: [[bluegill, 1]], outputs: [[cookedBluegill, 1]] };
export const cookedSunfishRecipe: RecipeDefinition = { inputs: [[sunfish, 1]], outputs: [[cookedSunfish, 1]] };
/**
 * The cooked bulb, not the raw one, is what camas syrup takes, so one syrup starts with five runs
 * of this recipe.
 */
export const cookedCamasBulbRecipe: RecipeDefinition = { inputs: [[camasBulb, 1]], outputs: [[cookedCamasBulb, 1]], availableByDefault: false };
export const cookedBassRecipe: RecipeDefinition = { inputs: [[bass, 1]], outputs: [[cookedBass, 1]] };
/**
 * The harvest festival asks for 20 of these, hence 20 raw birdMeat.
 */
export const cookedBirdMeatRecipe: RecipeDefinition = { inputs: [[birdMeat, 1]], outputs: [[cookedBirdMeat, 1]] };
export const cookedCatfishRecipe: RecipeDefinition = { inputs: [[catfish, 1]], outputs: [[cookedCatfish, 1]] };
export const cookedBullTroutRecipe: RecipeDefinition = { inputs: [[bullTrout, 1]], outputs: [[cookedBullTrout, 1]] };
export const cookedSteakRecipe: RecipeDefinition = { inputs: [[steak, 1]], outputs: [[cookedSteak, 1]] };
export const cookedCohoRecipe: RecipeDefinition = { inputs: [[coho, 1]], outputs: [[cookedCoho, 1]] };
export const cookedCrabLegRecipe: RecipeDefinition = { inputs: [[crabLeg, 1]], outputs: [[cookedCrabLeg, 1]] };
export const cookedWalleyeRecipe: RecipeDefinition = { inputs: [[walleye, 1]], outputs: [[cookedWalleye, 1]] };
export const cookedSturgeonRecipe: RecipeDefinition = { inputs: [[sturgeon, 1]], outputs: [[cookedSturgeon, 1]] };
export const cookedCodRecipe: RecipeDefinition = { inputs: [[cod, 1]], outputs: [[cookedCod, 1]] };
export const cookedMackerelRecipe: RecipeDefinition = { inputs: [[mackerel, 1]], outputs: [[cookedMackerel, 1]] };
export const cookedHalibutRecipe: RecipeDefinition = { inputs: [[halibut, 1]], outputs: [[cookedHalibut, 1]] };
export const cookedSwordfishRecipe: RecipeDefinition = { inputs: [[swordfish, 1]], outputs: [[cookedSwordfish, 1]] };
/**
 * Feeds the carpentry potion in alchemy, which needs one cooked lamprey for each potion.
 */
export const cookedLampreyRecipe: RecipeDefinition = { inputs: [[lamprey, 1]], outputs: [[cookedLamprey, 1]] };
export const cookedSteelheadRecipe: RecipeDefinition = { inputs: [[steelhead, 1]], outputs: [[cookedSteelhead, 1]] };
export const cookedChinookRecipe: RecipeDefinition = { inputs: [[chinook, 1]], outputs: [[cookedChinook, 1]] };
export const cookedLingcodRecipe: RecipeDefinition = { inputs: [[lingcod, 1]], outputs: [[cookedLingcod, 1]] };
export const cookedBatRayRecipe: RecipeDefinition = { inputs: [[batRay, 1]], outputs: [[cookedBatRay, 1]] };
export const cookedTunaRecipe: RecipeDefinition = { inputs: [[tuna, 1]], outputs: [[cookedTuna, 1]] };
/**
 * One of the few recipes that multiply: 1 pumpkin becomes 3 jerky. The yield matters to the
 * harvest festival, whose 40 jerky are counted in pieces and not in pumpkins.
 */
export const pumpkinJerkyRecipe: RecipeDefinition = { inputs: [[pumpkin, 1]], outputs: [[pumpkinJerky, 3]] };
/**
 * Works on jerky, not on raw pumpkin, so a whole pumpkin ends as 3 spice by way of its 3 jerky.
 */
export const pumpkinSpiceRecipe: RecipeDefinition = { inputs: [[pumpkinJerky, 1]], outputs: [[pumpkinSpice, 1]] };
export const cookedShellfishRecipe: RecipeDefinition = { inputs: [[shellfish, 1]], outputs: [[cookedShellfish, 1]], availableByDefault: false };
/**
 * Eight portions come from one tentacle, so the output count can't be assumed to equal the input
 * count, even in a plain cooking recipe with one ingredient.
 */
export const cookedTentacleRecipe: RecipeDefinition = { inputs: [[hugeTentacle, 1]], outputs: [[cookedTentacle, 8]], availableByDefault: false };
/**
 * The raw oolichan has a second use: alchemy presses it into 1 oil. A fish spent on one is gone
 * for the other, and only this recipe is marked as not available by default.
 */
export const cookedOolichanRecipe: RecipeDefinition = { inputs: [[oolichan, 1]], outputs: [[cookedOolichan, 1]], availableByDefault: false };
export const cookedGeoduckRecipe: RecipeDefinition = { inputs: [[geoduck, 1]], outputs: [[cookedGeoduck, 1]], availableByDefault: false };
/**
 * Baking yields 8 servings from one run, and the pie below keeps the same counts with apples.
 * Sixteen servings take 10 cherries and 2 crusts.
 */
export const cherryCobblerRecipe: RecipeDefinition = { inputs: [[cherry, 5], [pieCrust, 1]], outputs: [[cherryCobbler, 8]] };
export const applePieRecipe: RecipeDefinition = { inputs: [[apple, 5], [pieCrust, 1]], outputs: [[applePie, 8]] };
/**
 * Syrups shrink their ingredient five to one, so 12 blackberries allow two runs and leave 2
 * berries.
 */
export const blackberrySyrupRecipe: RecipeDefinition = { inputs: [[blackberry, 5]], outputs: [[blackberrySyrup, 1]] };
export const camasSyrupRecipe: RecipeDefinition = { inputs: [[cookedCamasBulb, 5]], outputs: [[camasSyrup, 1]] };
/**
 * One of these goes into each frosty focus potion, which ties the cost of that potion to the berry
 * count here.
 */
export const blueberrySyrupRecipe: RecipeDefinition = { inputs: [[blueberry, 5]], outputs: [[blueberrySyrup, 1]] };
/**
 * Same five to one rate as the other syrups, but the only one of the four with the flag set to
 * false.
 */
export const mapleSyrupRecipe: RecipeDefinition = { inputs: [[mapleSap, 5]], outputs: [[mapleSyrup, 1]], availableByDefault: false };
/**
 * Stands after the syrups, apart from the other fish, both here and in the list. Code shouldn't
 * expect the fish to form one unbroken run.
 */
export const cookedGrunionRecipe: RecipeDefinition = { inputs: [[grunion, 1]], outputs: [[cookedGrunion, 1]], availableByDefault: false };

/**
 * A plain array with no keys, so finding a recipe means searching by its output. Each output id
 * occurs once in it.
 */
export const cookingRecipes: readonly RecipeDefinition[] = [
  cookedBluegillRecipe, cookedSunfishRecipe, cookedCamasBulbRecipe, cookedBassRecipe, cookedBirdMeatRecipe, cookedCatfishRecipe,
  cookedBullTroutRecipe, cookedSteakRecipe, cookedCohoRecipe, cookedCrabLegRecipe, cookedWalleyeRecipe, cookedSturgeonRecipe,
  cookedCodRecipe, cookedMackerelRecipe, cookedHalibutRecipe, cookedSwordfishRecipe, cookedLampreyRecipe, cookedSteelheadRecipe,
  cookedChinookRecipe, cookedLingcodRecipe, cookedBatRayRecipe, cookedTunaRecipe, pumpkinJerkyRecipe, pumpkinSpiceRecipe,
  cookedShellfishRecipe, cookedTentacleRecipe, cookedOolichanRecipe, cookedGeoduckRecipe, cherryCobblerRecipe, applePieRecipe,
  blackberrySyrupRecipe, camasSyrupRecipe, blueberrySyrupRecipe, mapleSyrupRecipe, cookedGrunionRecipe,
];

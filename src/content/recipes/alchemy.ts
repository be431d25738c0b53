// biome-ignore-all format: a recipe is one line of a table.
import {
  alchemyPotion, ancientBone, ancientCombatPotion, attackPotion, azuriteOre, basicWeaponPoison, beastEye, blackberry, blackRose, bloodroot,
  blueberrySyrup, blueElfin, blueOrchid, bolete, bottledFire, calmwaterElixir, carpentryPotion, cedarLogs, chanterelle, citron,
  clarifyingPotion, cookedLamprey, cookingPotion, craftingPotion, defencePotion, desertCore, dreamCrystal, enchantBodyDamageI,
  enchantHelmSpiceLover, enchantingPotion, etherealElixir, etherealEye, eyeOfDarkness, feather, fishingPotion, forestCore,
  frostyFocusPotion, gatheringPotion, ginger, goldBar, grasshopper, groundingSalve, hasteTea, hazelnut, headhunterPotion, honeycomb, ice,
  largeClaw, lilac, luckyClover, lunarElixir, magicMoss, majorAttackPotion, majorDefencePotion, majorStrengthPotion, mandrake, metalCore,
  minerDefencePotion, miningPotion, minorAttackPotion, minorStrengthPotion, moonflower, mountainCore, muscaria, normalCore, normalEye,
  normalShell, oakLogs, oceanCore, oil, oolichan, orcEar, phoenixFeather, pineKnot, potionOfChoice, potionOfProvenance, powpowPowder,
  powpowTea, prospectorsPotion, rareShell, reflectingPotion, seaweed, seekersPotion, skelessence, smallClaw, smithingPotion, soulboundSalve,
  strengthPotion, strongCore, sunstone, teratornFeather, thunderbirdFeather, tinyEye, turquoise, ultraAttackPotion, ultraDefencePotion,
  ultraStrengthPotion, venom, visionPotion, weaponPoison, woodcuttingPotion,
} from "../items/ids";
import type { RecipeDefinition } from "./types";

/**
 * Static data for what Alchemy brews: each constant pairs item ids with counts, inputs consumed
 * against outputs gained, and two lists at the ends of their sections gather the constants for
 * other modules to read. Nothing is computed here beyond building these objects once, when the
 * module loads. The lists hold references to the same objects as the named exports, so a change to
 * a recipe shows through both. Recipes marked availableByDefault: false sit in the lists beside
 * the others, so a reader of a list has to look at that flag itself.
 */
export const minorAttackPotionRecipe: RecipeDefinition = { inputs: [[tinyEye, 1], [bloodroot, 1]], outputs: [[minorAttackPotion, 1]] };
export const minorStrengthPotionRecipe: RecipeDefinition = { inputs: [[smallClaw, 1], [bloodroot, 1]], outputs: [[minorStrengthPotion, 1]] };
export const minerDefencePotionRecipe: RecipeDefinition = { inputs: [[feather, 1], [bloodroot, 1]], outputs: [[minerDefencePotion, 1]] };
/**
 * The claw and the eye trade places between tiers: smallClaw makes the strength potion with
 * bloodroot but the attack potion with lilac, and tinyEye does the reverse. An ingredient alone
 * therefore doesn't tell which potion comes out; the pair does.
 */
export const attackPotionRecipe: RecipeDefinition = { inputs: [[smallClaw, 1], [lilac, 1]], outputs: [[attackPotion, 1]] };
export const strengthPotionRecipe: RecipeDefinition = { inputs: [[tinyEye, 1], [lilac, 1]], outputs: [[strengthPotion, 1]] };
export const defencePotionRecipe: RecipeDefinition = { inputs: [[normalEye, 1], [lilac, 1]], outputs: [[defencePotion, 1]] };
export const majorAttackPotionRecipe: RecipeDefinition = { inputs: [[largeClaw, 1], [blueOrchid, 1]], outputs: [[majorAttackPotion, 1]] };
export const majorStrengthPotionRecipe: RecipeDefinition = { inputs: [[beastEye, 1], [blueOrchid, 1]], outputs: [[majorStrengthPotion, 1]] };
/**
 * Takes muscaria where the other two major potions take blueOrchid, so the three can't be treated
 * as sharing one flower.
 */
export const majorDefencePotionRecipe: RecipeDefinition = { inputs: [[orcEar, 1], [muscaria, 1]], outputs: [[majorDefencePotion, 1]] };
export const ultraAttackPotionRecipe: RecipeDefinition = { inputs: [[phoenixFeather, 1], [blackRose, 1]], outputs: [[ultraAttackPotion, 1]] };
export const ultraStrengthPotionRecipe: RecipeDefinition = { inputs: [[thunderbirdFeather, 1], [blackRose, 1]], outputs: [[ultraStrengthPotion, 1]] };
export const ultraDefencePotionRecipe: RecipeDefinition = { inputs: [[teratornFeather, 1], [blackRose, 1]], outputs: [[ultraDefencePotion, 1]] };
export const weaponPoisonRecipe: RecipeDefinition = { inputs: [[muscaria, 1], [blueElfin, 1]], outputs: [[weaponPoison, 1]] };
export const basicWeaponPoisonRecipe: RecipeDefinition = { inputs: [[venom, 1], [blackberry, 1]], outputs: [[basicWeaponPoison, 1]] };
export const headhunterPotionRecipe: RecipeDefinition = { inputs: [[rareShell, 1], [turquoise, 1]], outputs: [[headhunterPotion, 1]] };
/**
 * The two counts differ tenfold: five of these potions use 5 metalCore but 50 normalCore. The
 * prospectors potion draws on normalCore at the same rate.
 */
export const potionOfProvenanceRecipe: RecipeDefinition = { inputs: [[metalCore, 1], [normalCore, 10]], outputs: [[potionOfProvenance, 1]], availableByDefault: false };
export const prospectorsPotionRecipe: RecipeDefinition = { inputs: [[magicMoss, 1], [normalCore, 10]], outputs: [[prospectorsPotion, 1]], availableByDefault: false };
/**
 * The box of insight in carpentry takes four of these, which comes to 4 dreamCrystal and 12
 * mandrake, so a change of counts here also changes the cost of that box.
 */
export const visionPotionRecipe: RecipeDefinition = { inputs: [[dreamCrystal, 1], [mandrake, 3]], outputs: [[visionPotion, 1]] };
export const reflectingPotionRecipe: RecipeDefinition = { inputs: [[blueOrchid, 1], [sunstone, 1]], outputs: [[reflectingPotion, 1]], availableByDefault: false };
/**
 * An enchantment is an ordinary item id here and is used up as an ingredient, just like a herb.
 */
export const etherealElixirRecipe: RecipeDefinition = { inputs: [[skelessence, 1], [enchantBodyDamageI, 1]], outputs: [[etherealElixir, 1]], availableByDefault: false };
/**
 * Both inputs are needed in twos for a single salve. One salve and one ethereal elixir together
 * use 3 skelessence.
 */
export const soulboundSalveRecipe: RecipeDefinition = { inputs: [[skelessence, 2], [enchantHelmSpiceLover, 2]], outputs: [[soulboundSalve, 1]], availableByDefault: false };
/**
 * Joins beastEye and largeClaw, which the major strength and major attack potions use singly, and
 * adds ancientBone as a third input.
 */
export const ancientCombatPotionRecipe: RecipeDefinition = { inputs: [[beastEye, 1], [largeClaw, 1], [ancientBone, 1]], outputs: [[ancientCombatPotion, 1]], availableByDefault: false };
/**
 * The syrup is itself a cooking product made from 5 blueberries, so one potion costs 5
 * blueberries, 1 ice and 1 blueElfin in raw goods.
 */
export const frostyFocusPotionRecipe: RecipeDefinition = { inputs: [[ice, 1], [blueberrySyrup, 1], [blueElfin, 1]], outputs: [[frostyFocusPotion, 1]], availableByDefault: false };

/**
 * Must stay below the recipes it names: a const read before its declaration has run throws a
 * ReferenceError while the module loads. A new recipe also has to be added here by hand, since
 * exporting it doesn't put it in the list.
 */
export const alchemyPotionRecipes: readonly RecipeDefinition[] = [
  minorAttackPotionRecipe, minorStrengthPotionRecipe, minerDefencePotionRecipe, attackPotionRecipe, strengthPotionRecipe,
  defencePotionRecipe, majorAttackPotionRecipe, majorStrengthPotionRecipe, majorDefencePotionRecipe, ultraAttackPotionRecipe,
  ultraStrengthPotionRecipe, ultraDefencePotionRecipe, weaponPoisonRecipe, basicWeaponPoisonRecipe, headhunterPotionRecipe,
  potionOfProvenanceRecipe, prospectorsPotionRecipe, visionPotionRecipe, reflectingPotionRecipe, etherealElixirRecipe, soulboundSalveRecipe,
  ancientCombatPotionRecipe, frostyFocusPotionRecipe,
];

export const fishingPotionRecipe: RecipeDefinition = { inputs: [[seaweed, 1], [normalShell, 1]], outputs: [[fishingPotion, 1]] };
export const gatheringPotionRecipe: RecipeDefinition = { inputs: [[beastEye, 1], [grasshopper, 1]], outputs: [[gatheringPotion, 1]] };
export const woodcuttingPotionRecipe: RecipeDefinition = { inputs: [[oakLogs, 1], [chanterelle, 1]], outputs: [[woodcuttingPotion, 1]] };
export const craftingPotionRecipe: RecipeDefinition = { inputs: [[grasshopper, 1], [chanterelle, 1]], outputs: [[craftingPotion, 1]] };
export const cookingPotionRecipe: RecipeDefinition = { inputs: [[hazelnut, 1], [grasshopper, 1]], outputs: [[cookingPotion, 1]] };
/**
 * One letter separates this single recipe from the list alchemyPotionRecipes above, and it isn't a
 * member of that list; it belongs to alchemySkillRecipes below.
 */
export const alchemyPotionRecipe: RecipeDefinition = { inputs: [[goldBar, 1], [luckyClover, 1]], outputs: [[alchemyPotion, 1]] };
export const miningPotionRecipe: RecipeDefinition = { inputs: [[azuriteOre, 1], [bolete, 1]], outputs: [[miningPotion, 1]] };
/**
 * Depends on cooking for its cookedLamprey; the raw lamprey isn't accepted as an input.
 */
export const carpentryPotionRecipe: RecipeDefinition = { inputs: [[dreamCrystal, 3], [cookedLamprey, 1]], outputs: [[carpentryPotion, 1]] };
export const smithingPotionRecipe: RecipeDefinition = { inputs: [[eyeOfDarkness, 1], [bolete, 1]], outputs: [[smithingPotion, 1]] };
/**
 * Sixty cores go into one potion, 30 of each kind.
 */
export const enchantingPotionRecipe: RecipeDefinition = { inputs: [[normalCore, 30], [strongCore, 30]], outputs: [[enchantingPotion, 1]] };
export const potionOfChoiceRecipe: RecipeDefinition = { inputs: [[forestCore, 1], [blueElfin, 1]], outputs: [[potionOfChoice, 1]] };
export const seekersPotionRecipe: RecipeDefinition = { inputs: [[oceanCore, 1], [luckyClover, 1]], outputs: [[seekersPotion, 1]] };
export const bottledFireRecipe: RecipeDefinition = { inputs: [[desertCore, 1], [muscaria, 1]], outputs: [[bottledFire, 1]] };
export const groundingSalveRecipe: RecipeDefinition = { inputs: [[mountainCore, 1], [cedarLogs, 1]], outputs: [[groundingSalve, 1]] };
/**
 * The tea is both a product and an ingredient: the haste tea takes it, and so do two community
 * events.
 */
export const powpowTeaRecipe: RecipeDefinition = { inputs: [[powpowPowder, 5]], outputs: [[powpowTea, 1]] };
export const clarifyingPotionRecipe: RecipeDefinition = { inputs: [[beastEye, 1], [sunstone, 1]], outputs: [[clarifyingPotion, 1]] };
/**
 * Needs 5 finished teas, each brewed from 5 powpowPowder, so one haste tea costs 25 powder and 1
 * etherealEye.
 */
export const hasteTeaRecipe: RecipeDefinition = { inputs: [[powpowTea, 5], [etherealEye, 1]], outputs: [[hasteTea, 1]] };
/**
 * Shares its output id with oilRecipe below, so a lookup by output item finds two recipes for oil.
 * One pineKnot gives 5 oil, while one oolichan gives 1; ten oil thus cost 2 knots or 10 fish.
 */
export const pineKnotOilRecipe: RecipeDefinition = { inputs: [[pineKnot, 1]], outputs: [[oil, 5]] };
export const oilRecipe: RecipeDefinition = { inputs: [[oolichan, 1]], outputs: [[oil, 1]] };
export const lunarElixirRecipe: RecipeDefinition = { inputs: [[moonflower, 3]], outputs: [[lunarElixir, 1]], availableByDefault: false };
export const calmwaterElixirRecipe: RecipeDefinition = { inputs: [[ginger, 1], [citron, 1], [honeycomb, 1]], outputs: [[calmwaterElixir, 1]], availableByDefault: false };

/**
 * Holds the recipes declared since the list above, with no overlap between the two. Code that
 * wants all of Alchemy's recipes from this module has to read both lists.
 */
export const alchemySkillRecipes: readonly RecipeDefinition[] = [
  fishingPotionRecipe, gatheringPotionRecipe, woodcuttingPotionRecipe, craftingPotionRecipe, cookingPotionRecipe, alchemyPotionRecipe,
  miningPotionRecipe, carpentryPotionRecipe, smithingPotionRecipe, enchantingPotionRecipe, potionOfChoiceRecipe, seekersPotionRecipe,
  bottledFireRecipe, groundingSalveRecipe, powpowTeaRecipe, clarifyingPotionRecipe, hasteTeaRecipe, pineKnotOilRecipe, oilRecipe,
  lunarElixirRecipe, calmwaterElixirRecipe,
];

// biome-ignore-all format: each set is a paragraph.

import {
  aCowsPoem, amber, amberRingRecipeItem, ancientBone, ancientCoin, ancientCombatPotionRecipeItem, ancientLeather, anOldJobPosting, apple,
  applePie, arborionToken, azuriteAdzeHead, azuriteAxeHead, azuriteBar, azuriteGolemToken, azuriteOre, azuritePickaxeHead, azuriteRoad,
  azuriteSpearHead, baguette, barBreakerRecipeItem, basaltAdzeHead, basaltAxeHead, basaltBank, basaltBar, basaltGolemToken, basaltOre,
  basaltPickaxeHead, basaltSpearHead, bass, batRay, batWing, beastEye, bestBedding, bigBoxOfMemories, birdMeat, blackberry,
  blackberrySyrup, blackPearl, blackRose, bloodroot, blueberry, blueberrySyrup, blueElfin, bluegill, blueOrchid, bolete, bookOfMastery,
  borealRing, bothadKnowledge, boxOfInsight, boxOfMemories, braiqCraxKnowledge, bullTrout, calmwaterElixirRecipeItem, camasBulb,
  camasSyrup, captainsPendant, carePackage, catfish, cattail, cattailBedding, cedarBoards, cedarDock, cedarDugout, cedarHatBox, cedarLogs,
  cedarRope, cedarTable, cedarWeir, chanterelle, cherry, cherryCobbler, chinook, citron, clarifyingPotion, cockle, cod, coho, cookedBass,
  cookedBatRay, cookedBirdMeat, cookedBluegill, cookedBullTrout, cookedCamasBulb, cookedCamasBulbRecipeItem, cookedCatfish, cookedChinook,
  cookedCod, cookedCoho, cookedCrabLeg, cookedGeoduck, cookedGrunion, cookedHalibut, cookedLamprey, cookedLingcod, cookedMackerel,
  cookedOolichan, cookedShellfish, cookedSteak, cookedSteelhead, cookedSturgeon, cookedSunfish, cookedSwordfish, cookedTentacle,
  cookedTuna, cookedWalleye, copperAdzeHead, copperAxeHead, copperBar, copperGolemToken, copperOre, copperPickaxeHead, copperSpearHead,
  crabLeg, desertCore, deviaranKnowledge, dreamChestI, dreamChestII, dreamChestIII, dreamCrystal, driftwoodChest, elderGolemToken,
  elderwoodBed, elderwoodBedFrame, elderwoodBoards, elderwoodFoodBox, elderwoodLodge, elderwoodLogs, elderwoodPotionBox,
  elderwoodWardrobe, elkHoof, enchantBodyCriticalHitI, enchantBodyDamageI, enchantBodyDefenceI, enchantBodyHealthI, enchantBootsAttackI,
  enchantBootsAttackII, enchantBootsEnemyTimeI, enchantBootsEnemyTimeII, enchantBootsStrengthI, enchantBootsStrengthII,
  enchantGlovesAlchemyDrops, enchantGlovesAttackI, enchantGlovesAttackII, enchantGlovesCookedFood, enchantGlovesStrengthI,
  enchantGlovesStrengthII, enchantHelmCriticalHitI, enchantHelmDefenceII, enchantHelmHealthI, enchantHelmSpiceLover,
  enchantLegsCriticalHitI, enchantLegsDefenceI, enchantLegsDefenceII, enchantLegsHealthI, enchantShieldForest, enchantShieldMountain,
  enchantWeaponBarBreaker, enchantWeaponDesert, enchantWeaponForestForce, enchantWeaponOcean, enchantWeaponProspectorsPerception,
  eternalSnowball, etherealElixirRecipeItem, etherealEye, eyeOfDarkness, feather, featherBedding, fireOpal, fishingTrophy, forestCore,
  forestFling, fortifiedLeather, fossilizedBone, frostyFocusPotionRecipeItem, frozenChest, geoduck, ginger, goldBar, goldBodyRecipeItem,
  goldBootsRecipeItem, goldenLetter, goldenLetterBottomHalf, goldenLetterTopHalf, goldGlovesRecipeItem, goldHelmRecipeItem,
  goldLegsRecipeItem, goldOre, goldShieldRecipeItem, grassChest, grasshopper, grunion, halibut, harvestFestival, hazelnut,
  heavyLeather, hemlockBoards, hemlockChair, hemlockInn, hemlockLogs, hemlockRingBox, hemlockTownHall, hiddenAgenda, hiddenCache,
  honeycomb, hugeBag, hugeTentacle, ice, ichtacasSecret, inrigasKnowledge, ironAdzeHead, ironAxeHead, ironBar, ironOre, ironPickaxeHead,
  ironRoad, ironSpearHead, jade, kingsKlawsLeftHalf, kingsKlawsRightHalf, klyniteAdzeHead, klyniteAxeHead, klyniteBar, klyniteOre,
  klynitePickaxeHead, klyniteRoad, klyniteSpearHead, lamprey, largeBag, largeClaw, lericoKnowledge, lightLeather, lilac, lingcod,
  luckyClover, lunarElixirRecipeItem, mackerel, macuahuitlUnfinished, magicMoss, mandrake, mapleBank, mapleBed, mapleBedFrame,
  mapleBoards, mapleCabin, mapleGolemToken, mapleLibrary, mapleLogs, mapleRingBox, mapleSap, mapleSchool, mapleSyrup, mapleTable,
  mapleTownHall, mapleWardrobe, mapuKitanKnowledge, massiveLog, mediumBag, metalCore, moonflower, mountainCore, muscaria, normalCore,
  normalEye, normalShell, oakBoards, oakFoodBox, oakGolemToken, oakLibrary, oakLogs, oakPotionBox, oakSchool, obsidian, oceanCore, oil,
  oolichan, orcDirective, orcEar, ornateKey, ornateLockbox, ornateLockboxLocked, oyster, pear, pearl, phoenixFeather, pieCrust, pineKnot,
  pirateChest, potionOfProvenanceRecipeItem, powpowPowder, primevalToken, primevalTokenRecipeItem, prismaticBladeUncharged,
  prospectorsPerceptionRecipeItem, prospectorsPotionRecipeItem, pumpkin, pumpkinJerky, pumpkinSpice, qwintifKnowledge, rareShell,
  razorClam, redFirBed, redFirBedFrame, redFirBoards, redFirChair, redFirDock, redFirDugout, redFirHatBox, redFirHut, redFirInn,
  redFirLogs, redFirWeir, reflectingPotionRecipeItem, ringOfRiches, royalChair, royalChest, royalCloth, royalTable, rustyLockbox,
  sasquatchFur, sealedLetter, searchBox, seasideSoiree, seaweed, secretMap, shadowBrokerKnowledge, shellfish, shoppingList, silverBar,
  silverOre, skelessence, smallBag, smallClaw, snowCoin, soulboundSalveRecipeItem, springCoin, steak, steelhead, strongCore, sturgeon,
  summerCoin, sunfish, sunkenChest, sunstone, supper, swordfish, tastingMenu, teaTime, teratornFeather, thunderbirdFeather, tidekeeper,
  timberDummyTokenEasy, timberDummyTokenHard, timberDummyTokenNormal, tinyEye, truffle, tuna, turquoise, vanguardsValorItem, venom,
  virginiasDress, walleye, warFeatherPainting, waroonKnowledge, wavesongKey, weakCore, woodlandArtBear, woodlandArtDuck, woodlandArtMoose,
  woodlandArtSasquatch, woodlandArtWolf, workOrder, writOfAlchemy, writOfAttack, writOfCarpentry, writOfCommunity, writOfCooking,
  writOfCrafting, writOfDefence, writOfEnchanting, writOfFishing, writOfGathering, writOfHealth, writOfMining, writOfSmithing,
  writOfStrength, writOfWoodcutting, yetiToken,
} from "./ids";
import type { ItemId } from "./types";

/**
 * Groups the ids of materials, food, finds, furniture and town items into named lists for use by
 * other code. Most lists are written out by hand, and a few are built by spreading smaller ones at
 * load, so those parts must be declared first. An item may stand in several lists, so they are not
 * a partition and a new item may need more than one entry. Logs run from hemlock to elderwood, and
 * boards repeat that order.
 */
export const logItemsSet: readonly ItemId[] = [hemlockLogs, redFirLogs, oakLogs, mapleLogs, cedarLogs, elderwoodLogs];
/**
 * Seven metals in the same order as barItems, so the fourth entry is azurite in both. A new ore
 * needs its place in each.
 */
export const oreItems: readonly ItemId[] = [copperOre, ironOre, silverOre, azuriteOre, goldOre, basaltOre, klyniteOre];
/**
 * Each of these gems has a ring in ringItems. Pearls are not counted as gems and stand in
 * dropAndQuestItems.
 */
export const gemItems: readonly ItemId[] = [turquoise, sunstone, obsidian, fireOpal, jade, amber];
/**
 * One bar for each ore. The metal armour covers the same seven metals, while the tool heads skip
 * silver and gold.
 */
export const barItems: readonly ItemId[] = [copperBar, ironBar, silverBar, azuriteBar, goldBar, basaltBar, klyniteBar];
/**
 * Each of the twenty has a cooked counterpart in foodItems, so a new fish usually means an entry
 * there too. Clams, cockles, oysters and geoduck are gathered and belong to forageItems.
 */
export const rawFishItems: readonly ItemId[] = [
  bluegill, sunfish, bass, catfish, bullTrout, coho, walleye, sturgeon, cod, mackerel, halibut, swordfish, lamprey, steelhead, chinook,
  lingcod, batRay, tuna, oolichan, grunion,
];
/**
 * Covers more than plants: the three shellfish, geoduck and grasshopper are here as well. All five
 * fruits of fruitTable are included, though they are also food and spice.
 */
export const forageItems: readonly ItemId[] = [
  bloodroot, blackberry, camasBulb, cattail, lilac, hazelnut, grasshopper, chanterelle, blueberry, citron, ginger, blueOrchid, razorClam,
  cockle, oyster, muscaria, bolete, blueElfin, blackRose, mandrake, truffle, apple, pear, cherry, geoduck,
];
/**
 * These three are written out again in forageItems, not spread, so a change must be made in both.
 * The item called shellfish is not among them; it is in foodItems.
 */
export const shellfishItems: readonly ItemId[] = [razorClam, cockle, oyster];
/**
 * Not only cooked dishes: the five fruits and geoduck are here raw, and geoduck has a cooked entry
 * besides. Code must not take membership to mean that something was cooked.
 */
export const foodItems: readonly ItemId[] = [
  cookedBluegill, cookedSunfish, cookedCamasBulb, cookedBass, cookedBirdMeat, cookedCatfish, cookedBullTrout, cookedSteak, cookedCoho,
  cookedCrabLeg, cookedWalleye, cookedSturgeon, cookedCod, cookedMackerel, cookedHalibut, cookedSwordfish, cookedLamprey, cookedSteelhead,
  cookedChinook, cookedLingcod, cookedBatRay, cookedTuna, baguette, cherryCobbler, applePie, pumpkinJerky, shellfish, cookedShellfish,
  cookedTentacle, cookedOolichan, geoduck, cookedGeoduck, cookedGrunion, blackberry, blueberry, cherry, pear, apple,
];
/**
 * Half of the ten, namely blackberry, blueberry, cherry, pear and apple, are in foodItems too,
 * which fits their edibleSpice kind. The other five only season.
 */
export const spiceItems: readonly ItemId[] = [blackberry, hazelnut, blueberry, citron, pumpkinSpice, ginger, truffle, cherry, pear, apple];
/**
 * Only finished syrups; the sap for the maple one is in dropAndQuestItems.
 */
export const syrupItems: readonly ItemId[] = [blackberrySyrup, camasSyrup, blueberrySyrup, mapleSyrup];
/**
 * Six woods in the order of logItemsSet. The list is spread into carpentryItems, so it must stay
 * above it.
 */
export const boardItems: readonly ItemId[] = [hemlockBoards, redFirBoards, oakBoards, mapleBoards, cedarBoards, elderwoodBoards];
/**
 * Four heads for each of five metals, twenty in all, in the same order as the first twenty tools
 * of skillGearItems. Jade tools have no head here.
 */
export const toolHeadItems: readonly ItemId[] = [
  copperAxeHead, copperSpearHead, copperAdzeHead, copperPickaxeHead, ironAxeHead, ironSpearHead, ironAdzeHead, ironPickaxeHead,
  azuriteAxeHead, azuriteSpearHead, azuriteAdzeHead, azuritePickaxeHead, basaltAxeHead, basaltSpearHead, basaltAdzeHead,
  basaltPickaxeHead, klyniteAxeHead, klyniteSpearHead, klyniteAdzeHead, klynitePickaxeHead,
];
/**
 * From weakest to strongest. These are not in dropAndQuestItems, unlike the biome cores below.
 */
export const enchantingCoreItems: readonly ItemId[] = [weakCore, normalCore, strongCore];
/**
 * Spread into dropAndQuestItems. The metalCore is no biome core and is written out there by
 * itself.
 */
export const biomeCoreItems: readonly ItemId[] = [desertCore, oceanCore, mountainCore, forestCore];
/**
 * Two items that fit no other list. Despite its name, clarifyingPotion is in none of the potion
 * lists of gearSets.ts, so it is not part of allEffectConsumables.
 */
export const clarifyingAndOilItems: readonly ItemId[] = [clarifyingPotion, oil];
/**
 * Reaches dropAndQuestItems by a spread; warFeatherPainting is a picture too but is listed there
 * on its own.
 */
export const woodlandArtItems: readonly ItemId[] = [
  woodlandArtDuck, woodlandArtBear, woodlandArtWolf, woodlandArtMoose, woodlandArtSasquatch,
];
/**
 * An id added here lands in three more lists: dropAndQuestItems below, and specialConsumables and
 * through it allEffectConsumables in gearSets.ts. That file imports this one, so this one must not
 * import it back.
 */
export const writItems: readonly ItemId[] = [
  writOfAttack, writOfStrength, writOfDefence, writOfHealth, writOfWoodcutting, writOfMining, writOfFishing, writOfGathering,
  writOfCrafting, writOfSmithing, writOfCooking, writOfAlchemy, writOfCarpentry, writOfEnchanting, writOfCommunity,
];
/**
 * Nine ids that appear in no other list here, so code that walks the drops does not meet them.
 */
export const knowledgeItems: readonly ItemId[] = [
  waroonKnowledge, braiqCraxKnowledge, bothadKnowledge, lericoKnowledge, mapuKitanKnowledge, deviaranKnowledge, shadowBrokerKnowledge,
  qwintifKnowledge, inrigasKnowledge,
];
/**
 * The three spreads bring 4, 5 and 15 ids, 24 together, and the rest is written out. Do not repeat
 * an id from those parts below, since nothing removes duplicates. Whole things such as
 * goldenLetter and ornateLockbox belong here, while their halves or locked forms are in
 * unfinishedItems.
 */
export const dropAndQuestItems: readonly ItemId[] = [
  ...biomeCoreItems, ...woodlandArtItems, ...writItems, batWing, seaweed, crabLeg, birdMeat, steak, phoenixFeather, teratornFeather,
  thunderbirdFeather, elkHoof, lightLeather, heavyLeather, fortifiedLeather, ancientLeather, smallClaw, largeClaw, feather, ancientCoin,
  rareShell, normalShell, tinyEye, normalEye, beastEye, eyeOfDarkness, orcEar, venom, sasquatchFur, luckyClover, virginiasDress,
  orcDirective, goldenLetter, hiddenAgenda, secretMap, powpowPowder, sunkenChest, pirateChest, hiddenCache, sealedLetter, ornateLockbox,
  shoppingList, aCowsPoem, anOldJobPosting, pumpkin, royalCloth, dreamChestI, dreamChestII, dreamChestIII, dreamCrystal, ringOfRiches,
  massiveLog, warFeatherPainting, ichtacasSecret, etherealEye, pearl, blackPearl, tidekeeper, magicMoss, metalCore, fossilizedBone,
  workOrder, borealRing, vanguardsValorItem, hugeTentacle, pineKnot, skelessence, captainsPendant, wavesongKey, rustyLockbox, carePackage,
  pieCrust, fishingTrophy, royalChest, mapleSap, moonflower, ancientBone, frozenChest, ice, snowCoin, springCoin, grassChest,
  bookOfMastery, driftwoodChest, summerCoin, honeycomb,
];
/**
 * Parts and earlier states of other items. The finished forms are elsewhere: kingsKlaws,
 * macuahuitl and prismaticBlade in weaponItems, goldenLetter and ornateLockbox in
 * dropAndQuestItems.
 */
export const unfinishedItems: readonly ItemId[] = [
  goldenLetterBottomHalf, goldenLetterTopHalf, ornateKey, ornateLockboxLocked, kingsKlawsLeftHalf, kingsKlawsRightHalf,
  macuahuitlUnfinished, prismaticBladeUncharged, eternalSnowball,
];
/**
 * One for each gold armour piece, in the order in which metalArmourItems names them. It must stay
 * above recipeItems, which spreads it.
 */
export const goldInstructionItems: readonly ItemId[] = [
  goldGlovesRecipeItem, goldBootsRecipeItem, goldHelmRecipeItem, goldShieldRecipeItem, goldLegsRecipeItem, goldBodyRecipeItem,
];
/**
 * Six gold instructions and fourteen others, twenty in all. These are the recipes as items, not
 * what they teach: cookedCamasBulbRecipeItem is here, cookedCamasBulb is in foodItems.
 */
export const recipeItems: readonly ItemId[] = [
  ...goldInstructionItems, cookedCamasBulbRecipeItem, reflectingPotionRecipeItem, potionOfProvenanceRecipeItem,
  prospectorsPotionRecipeItem, etherealElixirRecipeItem, soulboundSalveRecipeItem, prospectorsPerceptionRecipeItem, barBreakerRecipeItem,
  lunarElixirRecipeItem, primevalTokenRecipeItem, amberRingRecipeItem, ancientCombatPotionRecipeItem, frostyFocusPotionRecipeItem,
  calmwaterElixirRecipeItem,
];
/**
 * From the smallest to the largest.
 */
export const bagItems: readonly ItemId[] = [smallBag, mediumBag, largeBag, hugeBag];
/**
 * Ten wooden boxes and wardrobes, then four special boxes. Chests, lockboxes and other finds are
 * not here but in dropAndQuestItems, and wardrobes do not count as furniture below.
 */
export const boxItems: readonly ItemId[] = [
  hemlockRingBox, redFirHatBox, oakFoodBox, oakPotionBox, mapleRingBox, mapleWardrobe, cedarHatBox, elderwoodFoodBox, elderwoodPotionBox,
  elderwoodWardrobe, boxOfInsight, boxOfMemories, bigBoxOfMemories, searchBox,
];
/**
 * The same six ids as the rows of furnitureTable, in the same order. Beds are left out, so use the
 * next list where they matter.
 */
export const furnitureItems: readonly ItemId[] = [hemlockChair, redFirChair, mapleTable, cedarTable, royalChair, royalTable];
/**
 * The six pieces above with three beds and their frames sorted in between. It is written out
 * because a spread would not keep this order, so a new chair or table must be added to both lists.
 */
export const furnitureAndBedItems: readonly ItemId[] = [
  hemlockChair, redFirChair, redFirBedFrame, redFirBed, mapleTable, mapleBedFrame, mapleBed, cedarTable, royalChair, royalTable,
  elderwoodBedFrame, elderwoodBed,
];
/**
 * Six boards and nine other products make fifteen. It is not all that carpentry makes: chairs and
 * tables use that skill too but are only in the furniture lists.
 */
export const carpentryItems: readonly ItemId[] = [
  ...boardItems, redFirHut, mapleCabin, elderwoodLodge, cattailBedding, featherBedding, bestBedding, cedarRope, redFirDugout, cedarDugout,
];
/**
 * The timber dummy comes as three tokens, one for each difficulty, and each counts as an item of
 * its own.
 */
export const combatTokenItems: readonly ItemId[] = [
  oakGolemToken, mapleGolemToken, elderGolemToken, copperGolemToken, azuriteGolemToken, arborionToken, basaltGolemToken,
  timberDummyTokenEasy, timberDummyTokenNormal, timberDummyTokenHard, primevalToken, yetiToken,
];
/**
 * Each id names the slot first, then the effect and, where there is one, the tier. Tiers of one
 * effect do not stand side by side: enchantLegsDefenceI is fourth and enchantLegsDefenceII
 * seventeenth, so a neighbour is not the next tier.
 */
export const enchantmentItems: readonly ItemId[] = [
  enchantHelmHealthI, enchantLegsHealthI, enchantBodyHealthI, enchantLegsDefenceI, enchantShieldMountain, enchantShieldForest,
  enchantWeaponDesert, enchantWeaponOcean, enchantBootsAttackI, enchantBodyDefenceI, enchantGlovesAttackI, enchantGlovesCookedFood,
  enchantBootsEnemyTimeI, enchantHelmCriticalHitI, enchantBootsStrengthI, enchantGlovesStrengthI, enchantLegsDefenceII,
  enchantGlovesAlchemyDrops, enchantGlovesAttackII, enchantHelmSpiceLover, enchantGlovesStrengthII, enchantBodyCriticalHitI,
  enchantBootsAttackII, enchantBootsStrengthII, enchantLegsCriticalHitI, enchantBodyDamageI, enchantHelmDefenceII,
  enchantBootsEnemyTimeII, enchantWeaponProspectorsPerception, enchantWeaponBarBreaker, enchantWeaponForestForce,
];
/**
 * Eight sorts of building, two versions of each but three of the road, which makes seventeen.
 * Houses of the player are not among them; those are in carpentryItems.
 */
export const townBuildings: readonly ItemId[] = [
  hemlockTownHall, mapleTownHall, ironRoad, azuriteRoad, klyniteRoad, redFirWeir, cedarWeir, oakLibrary, mapleLibrary, hemlockInn,
  redFirInn, oakSchool, mapleSchool, redFirDock, cedarDock, mapleBank, basaltBank,
];
/**
 * The events themselves. Their afterglow counterparts, in the same order, are consumables in
 * gearSets.ts.
 */
export const communityEventItems: readonly ItemId[] = [teaTime, supper, tastingMenu, forestFling, seasideSoiree, harvestFestival];

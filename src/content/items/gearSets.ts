// biome-ignore-all format: each set is a paragraph.

import {
  afterglowForestFling, afterglowHarvestFestival, afterglowSeasideSoiree, afterglowSupper, afterglowTastingMenu, afterglowTeaTime,
  airRifle, alchemistsKris, alchemistsMask, alchemyPotion, amberRing, ancientCombatPotion, anvilsCompanion, arborbiter, attackPotion,
  axemansBycocket, axemansRing, azuriteAdze, azuriteAxe, azuriteBody, azuriteBoots, azuriteDagger, azuriteGloves, azuriteHelm,
  azuriteLantern, azuriteLegs, azuritePickaxe, azuriteShield, azuriteSpear, azuriteSword, banditsCap, basaltAdze, basaltAxe, basaltBody,
  basaltBoots, basaltDagger, basaltGloves, basaltHelm, basaltLantern, basaltLegs, basaltPickaxe, basaltShield, basaltSpear, basaltSword,
  basicWeaponPoison, beastSaber, bossenBlouse, bottledFire, businessHat, calmwaterElixir, carpentryPotion, cattailBasket, cedarBasket,
  cedarRing, ceremonialSword, chapeauOfChivalry, cleaver, cookingPotion, copperAdze, copperAxe, copperBody, copperBoots, copperDagger,
  copperGloves, copperHelm, copperLantern, copperLegs, copperPickaxe, copperShield, copperSpear, copperSword, craftingPotion,
  deadSeaSword, deathsDeputy, defencePotion, desertSandals, deucalionsHelm, dipNet, dreamAxe, dreamPickaxe, echosEmbrace, elderwoodBasket,
  elderwoodRing, enchantingPotion, eternalCandle, etherealElixir, fedoraOfFriendship, fireOpalRing, fishingBoots, fishingHat,
  fishingPotion, fishingRing, flamebringer, flintlock, floodbringer, forestBoots, frontierFastlane, frostyFocusPotion, gatherersHat,
  gatheringPotion, gigaGlove, gloamDuster, goldBody, goldBoots, goldDagger, goldGloves, goldHelm, goldLegs, goldRing, goldShield,
  goldSword, groundingSalve, handSaw, hasteTea, headhunterPotion, hemlockRing, iceBreaker, ironAdze, ironAxe, ironBody, ironBoots,
  ironDagger, ironGloves, ironHelm, ironLantern, ironLegs, ironPickaxe, ironShield, ironSpear, ironSword, jadeAdze, jadeAxe, jadePickaxe,
  jadeRing, jadeSpear, jeweledPickaxe, kingsKlaws, klyniteAdze, klyniteAxe, klyniteBody, klyniteBoots, klyniteDagger, klyniteGloves,
  klyniteHelm, klyniteLantern, klyniteLegs, klynitePickaxe, klyniteShield, klyniteSpear, klyniteSword, knightsArmor, kuroshiosBoots,
  laffitesHat, luckyHat, lunarElixir, lunarRing, macuahuitl, majorAttackPotion, majorDefencePotion, majorStrengthPotion, mapleRing,
  massiveFemur, masteryPotion, mercurialCap, minerDefencePotion, minersBand, minersCap, miniMasteryPotion, miningPotion,
  minorAttackPotion, minorStrengthPotion, mirroredMask, mountainBoots, mountainCoat, mountainHat, mountainMitts, mountainPants, oakRing,
  obsidianRing, oceanGloves, offensiveCandle, orcAxe, paddle, potionOfChoice, potionOfProvenance, powderRifle, powpowTea, prismaticBlade,
  prospectorsPotion, redFirRing, reflectingPotion, ringOfGathering, riverGloves, riverHat, riverSandals, riverShirt, riverShorts,
  roseTintedGlasses, royalBody, royalBoots, royalCrown, royalGloves, royalGoblet, royalLantern, royalPants, royalRing, royalShield,
  royalTiara, saltblade, seekersPotion, shadowDagger, shellseekersRing, shieldOfForesight, silverBody, silverBoots, silverGloves,
  silverHelm, silverLegs, silverShield, smallCattailBasket, smallCedarBasket, smithingPotion, snowStaff, soulboundSalve, spiceCadet,
  steadyStaff, strengthPotion, sturdyHandSaw, sunstoneRing, thirstThief, timberTights, tomeOfDarkness, tomeOfFire, tomeOfIce,
  tomeOfLightning, tomeOfWater, toweringTopHat, trailLegs, turquoiseRing, ultraAttackPotion, ultraDefencePotion, ultraStrengthPotion,
  vanguardsValorPotion, verdantBoots, verdantGloves, verdantHat, verdantPants, verdantShirt, visionPotion, volcanicChain, weaponPoison,
  woodcuttingPotion,
} from "./ids";
import { writItems } from "./itemSets";
import type { ItemId } from "./types";

/**
 * Groups item ids of gear and consumables into named lists, so that other code can ask for a whole
 * family at once. The larger lists are built by spreading smaller ones while the module loads, so
 * a part must stand above the list that takes it in. The writs come from itemSets.ts, which must
 * not import from here in return, or the spread could run before they exist. This first list holds
 * tools, baskets and working clothes, with axe, spear, adze and pickaxe in turn for six materials.
 */
export const skillGearItems: readonly ItemId[] = [
  copperAxe, copperSpear, copperAdze, copperPickaxe, ironAxe, ironSpear, ironAdze, ironPickaxe, azuriteAxe, azuriteSpear, azuriteAdze,
  azuritePickaxe, basaltAxe, basaltSpear, basaltAdze, basaltPickaxe, klyniteAxe, klyniteSpear, klyniteAdze, klynitePickaxe, jadeAxe,
  jadeSpear, jadeAdze, jadePickaxe, smallCattailBasket, cattailBasket, smallCedarBasket, cedarBasket, elderwoodBasket, fishingHat,
  fishingBoots, gatherersHat, axemansBycocket, minersCap, fishingRing, ringOfGathering, axemansRing, minersBand, royalCrown, royalBody,
  royalPants, royalGloves, royalBoots, royalShield, royalRing, royalGoblet, dreamAxe, alchemistsKris, handSaw, sturdyHandSaw,
  dreamPickaxe, gigaGlove, royalTiara, eternalCandle, cleaver, anvilsCompanion, jeweledPickaxe,
];
/**
 * Six wooden rings come first, from hemlock to elderwood, then the others. Rings that belong to a
 * trade, such as fishingRing, minersBand and royalRing, stand in skillGearItems instead, so this
 * is not every ring.
 */
export const ringItems: readonly ItemId[] = [
  hemlockRing, redFirRing, oakRing, mapleRing, cedarRing, elderwoodRing, goldRing, turquoiseRing, sunstoneRing, obsidianRing,
  fireOpalRing, jadeRing, lunarRing, shellseekersRing, amberRing,
];
/**
 * Dagger and sword pairs for six metals open the list, and single weapons follow. Silver has no
 * pair here. Guns are kept apart in gunItems, so code that means both must take both lists.
 */
export const weaponItems: readonly ItemId[] = [
  copperDagger, copperSword, ironDagger, ironSword, azuriteDagger, azuriteSword, goldDagger, goldSword, basaltDagger, basaltSword,
  klyniteDagger, klyniteSword, orcAxe, shadowDagger, deathsDeputy, kingsKlaws, macuahuitl, massiveFemur, beastSaber, floodbringer,
  saltblade, ceremonialSword, deadSeaSword, offensiveCandle, arborbiter, flamebringer, prismaticBlade, steadyStaff, iceBreaker, snowStaff,
  thirstThief, paddle, dipNet,
];
/**
 * The same three ids as the rows of gunTable, in the same order; a new gun has to be entered in
 * both places.
 */
export const gunItems: readonly ItemId[] = [flintlock, powderRifle, airRifle];
/**
 * Spread into metalArmourItems below, so a lantern added here counts as armour there too. It must
 * stay above that list: a const read before its line has run throws.
 */
export const lanternItems: readonly ItemId[] = [copperLantern, ironLantern, azuriteLantern, basaltLantern, klyniteLantern, royalLantern];
/**
 * A full outfit of five pieces, from hat to gloves. It reaches metalArmourItems through a spread
 * and must not be written out there again, or its ids would appear twice.
 */
export const verdantOutfitItems: readonly ItemId[] = [verdantHat, verdantShirt, verdantPants, verdantBoots, verdantGloves];
/**
 * Five pieces like the verdant outfit, with shorts and sandals in place of pants and boots. It is
 * spread into metalArmourItems as well.
 */
export const riverOutfitItems: readonly ItemId[] = [riverHat, riverShirt, riverShorts, riverSandals, riverGloves];
/**
 * Wider than its name: after six pieces for each of seven metals, 42 ids in all, come hats, cloth,
 * leather and masks, then the lanterns and both outfits. The mountain clothes are written out one
 * by one, as they have no list of their own. The royal pieces are in skillGearItems, except for
 * royalLantern, which arrives with the lanterns.
 */
export const metalArmourItems: readonly ItemId[] = [
  copperGloves, copperBoots, copperHelm, copperShield, copperLegs, copperBody, ironGloves, ironBoots, ironHelm, ironShield, ironLegs,
  ironBody, silverGloves, silverBoots, silverHelm, silverShield, silverLegs, silverBody, azuriteGloves, azuriteBoots, azuriteHelm,
  azuriteShield, azuriteLegs, azuriteBody, goldGloves, goldBoots, goldHelm, goldShield, goldLegs, goldBody, basaltGloves, basaltBoots,
  basaltHelm, basaltShield, basaltLegs, basaltBody, klyniteGloves, klyniteBoots, klyniteHelm, klyniteShield, klyniteLegs, klyniteBody,
  mercurialCap, businessHat, fedoraOfFriendship, chapeauOfChivalry, toweringTopHat, laffitesHat, deucalionsHelm, banditsCap,
  volcanicChain, knightsArmor, bossenBlouse, kuroshiosBoots, shieldOfForesight, mirroredMask, desertSandals, oceanGloves, mountainMitts,
  forestBoots, trailLegs, timberTights, gloamDuster, echosEmbrace, alchemistsMask, roseTintedGlasses, mountainCoat, mountainPants,
  mountainBoots, mountainHat, luckyHat, ...lanternItems, ...verdantOutfitItems, ...riverOutfitItems,
];
/**
 * Teas, salves and elixirs count here beside the potions named after a skill. The two mastery
 * potions are left out and have their own list, so a check for skill potions does not catch them.
 */
export const skillPotionItems: readonly ItemId[] = [
  fishingPotion, gatheringPotion, woodcuttingPotion, craftingPotion, cookingPotion, powpowTea, alchemyPotion, miningPotion,
  carpentryPotion, smithingPotion, enchantingPotion, potionOfChoice, seekersPotion, bottledFire, groundingSalve, hasteTea, lunarElixir,
  calmwaterElixir,
];
/**
 * Kept apart from skillPotionItems, and joined with it again only in allEffectConsumables.
 */
export const masteryPotions: readonly ItemId[] = [miniMasteryPotion, masteryPotion];
/**
 * Attack, strength and defence come in four tiers, which makes the first twelve ids; note that the
 * lowest defence potion is spelled minerDefencePotion. The other eleven are poisons and potions
 * without tiers.
 */
export const combatPotionItems: readonly ItemId[] = [
  minorAttackPotion, minorStrengthPotion, minerDefencePotion, attackPotion, strengthPotion, defencePotion, majorAttackPotion,
  majorStrengthPotion, majorDefencePotion, ultraAttackPotion, ultraStrengthPotion, ultraDefencePotion, weaponPoison, basicWeaponPoison,
  headhunterPotion, visionPotion, reflectingPotion, prospectorsPotion, potionOfProvenance, etherealElixir, soulboundSalve,
  ancientCombatPotion, frostyFocusPotion,
];
/**
 * Not part of weaponItems; the tomes are consumables and enter specialConsumables by a spread.
 */
export const tomeItems: readonly ItemId[] = [tomeOfLightning, tomeOfFire, tomeOfWater, tomeOfDarkness, tomeOfIce];
/**
 * Five tomes, fifteen writs and nine ids written out make 29. The writs are also in
 * dropAndQuestItems, so an item can belong to this list and to that one at once. The six afterglow
 * ids follow the order of communityEventItems.
 */
export const specialConsumables: readonly ItemId[] = [
  ...tomeItems, ...writItems, frontierFastlane, vanguardsValorPotion, spiceCadet, afterglowTeaTime, afterglowSupper, afterglowTastingMenu,
  afterglowForestFling, afterglowSeasideSoiree, afterglowHarvestFestival,
];
/**
 * The union of the four consumable lists: 23 combat potions, 18 skill potions, 29 special ones and
 * 2 mastery potions give 72 ids. Spreading does not remove duplicates, so an id must stay in just
 * one of the four. A new consumable belongs in one of those parts rather than here.
 */
export const allEffectConsumables: readonly ItemId[] = [
  ...combatPotionItems, ...skillPotionItems, ...specialConsumables, ...masteryPotions,
];

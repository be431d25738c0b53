// biome-ignore-all format: goods and prices read like a table.

import {
  alchemyPotion, ancientCoin, ancientCombatPotion, ancientLeather, attackPotion, azuriteAdze, azuriteAxe, azuriteBody,
  azuriteDagger, azuriteLegs, azuritePickaxe, azuriteSpear, azuriteSword, basaltAdze, basaltAxe, basaltBody, basaltDagger,
  basaltLegs, basaltPickaxe, basaltSpear, basaltSword, basicWeaponPoison, bottledFire, carpentryPotion, cattailBasket, cedarBasket,
  cookingPotion, copperAdze, copperAxe, copperBody, copperDagger, copperLegs, copperPickaxe, copperSpear, copperSword,
  craftingPotion, defencePotion, enchantingPotion, etherealElixir, fishingPotion, fortifiedLeather, frostyFocusPotion,
  gatheringPotion, goldBody, goldLegs, groundingSalve, hasteTea, headhunterPotion, heavyLeather, hugeBag, ironAdze, ironAxe,
  ironBody, ironDagger, ironLegs, ironPickaxe, ironSpear, ironSword, klyniteAdze, klyniteAxe, klyniteBody, klyniteDagger,
  klyniteLegs, klynitePickaxe, klyniteSpear, klyniteSword, largeBag, lightLeather, lunarElixir, majorAttackPotion,
  majorDefencePotion, majorStrengthPotion, mediumBag, minerDefencePotion, miningPotion, minorAttackPotion, minorStrengthPotion,
  potionOfChoice, potionOfProvenance, powpowTea, prospectorsPotion, reflectingPotion, royalBody, royalBoots, royalChest,
  royalCloth, royalCrown, royalGloves, royalGoblet, royalPants, royalRing, royalShield, seekersPotion, smallBag,
  smallCattailBasket, smallCedarBasket, smithingPotion, soulboundSalve, strengthPotion, tomeOfFire, tomeOfLightning, tomeOfWater,
  ultraAttackPotion, ultraDefencePotion, ultraStrengthPotion, visionPotion, weaponPoison, woodcuttingPotion,
} from "../../items/ids";
import type { ItemId } from "../../items/types";
import type { TradeOffer } from "./types";

/** What Inrigas draws from, and how much of each, in the order in which the goods stand in the list. */
export const potionDraws: readonly (readonly [count: number, potions: readonly ItemId[]])[] = [
  [3, [minorAttackPotion, minorStrengthPotion, minerDefencePotion]],
  [3, [attackPotion, strengthPotion, defencePotion]],
  [2, [majorAttackPotion, majorStrengthPotion, majorDefencePotion]],
  [2, [ultraAttackPotion, ultraStrengthPotion, ultraDefencePotion]],
  [6, [
    woodcuttingPotion, miningPotion, fishingPotion, gatheringPotion, craftingPotion, smithingPotion, cookingPotion, alchemyPotion,
    carpentryPotion, enchantingPotion,
  ]],
  [1, [basicWeaponPoison, weaponPoison]],
  [6, [
    headhunterPotion, visionPotion, reflectingPotion, prospectorsPotion, potionOfProvenance, etherealElixir, soulboundSalve,
    ancientCombatPotion, frostyFocusPotion,
  ]],
  [3, [seekersPotion, potionOfChoice, bottledFire, groundingSalve]],
  [2, [lunarElixir, powpowTea, hasteTea]],
];

/** What Qwintif brings for players of a combat level, up to the next line's. */
export const goodsForCombatLevels: readonly (readonly [level: number, good: ItemId])[] = [
  [0, lightLeather], [10, smallBag], [20, heavyLeather], [35, mediumBag], [45, fortifiedLeather], [60, largeBag], [70, ancientLeather], [85, hugeBag],
];

export const basketsBySize: readonly ItemId[] = [smallCattailBasket, cattailBasket, smallCedarBasket, cedarBasket];

/** Axe, spear, pickaxe and adze of each metal that Bothad may bring; the last two only to good crafters. */
export const toolsOfMetals: readonly (readonly [axe: ItemId, spear: ItemId, pickaxe: ItemId, adze: ItemId])[] = [
  [copperAxe, copperSpear, copperPickaxe, copperAdze],
  [ironAxe, ironSpear, ironPickaxe, ironAdze],
  [azuriteAxe, azuriteSpear, azuritePickaxe, azuriteAdze],
  [basaltAxe, basaltSpear, basaltPickaxe, basaltAdze],
  [klyniteAxe, klyniteSpear, klynitePickaxe, klyniteAdze],
];

export const forgedWeapons: readonly ItemId[] = [copperDagger, copperSword, ironDagger, ironSword, azuriteDagger, azuriteSword];
export const basaltWeapons: readonly ItemId[] = [basaltDagger, basaltSword];
export const klyniteWeapons: readonly ItemId[] = [klyniteDagger, klyniteSword];
export const forgedArmour: readonly ItemId[] = [copperLegs, copperBody, ironLegs, ironBody, goldLegs, goldBody, azuriteLegs, azuriteBody];
export const basaltArmour: readonly ItemId[] = [basaltLegs, basaltBody];
export const klyniteArmour: readonly ItemId[] = [klyniteLegs, klyniteBody];

/** What the Shadow Broker always has, for Ancient Coins. */
export const brokerOffers: readonly TradeOffer[] = [
  { cost: [ancientCoin, 10], goods: [royalCrown, 1] },
  { cost: [ancientCoin, 10], goods: [royalGoblet, 1] },
  { cost: [ancientCoin, 7], goods: [royalBody, 1] },
  { cost: [ancientCoin, 7], goods: [royalShield, 1] },
  { cost: [ancientCoin, 7], goods: [royalPants, 1] },
  { cost: [ancientCoin, 4], goods: [royalGloves, 1] },
  { cost: [ancientCoin, 4], goods: [royalRing, 1] },
  { cost: [ancientCoin, 4], goods: [royalBoots, 1] },
  { cost: [ancientCoin, 5], goods: [royalCloth, 5] },
  { cost: [ancientCoin, 10], goods: [royalChest, 1] },
  { cost: [ancientCoin, 5], goods: [tomeOfLightning, 50] },
  { cost: [ancientCoin, 5], goods: [tomeOfWater, 50] },
  { cost: [ancientCoin, 5], goods: [tomeOfFire, 50] },
];

// biome-ignore-all format: prices and amounts read like a table.

import { allEffectConsumables, ringItems, skillGearItems, weaponItems } from "../../items/gearSets";
import {
  alchemistsKris, ancientCoin, ancientLeather, azuriteAxeHead, azuriteBar, azuriteBody, azuriteLegs, azuritePickaxeHead, azuriteSpearHead,
  basaltBar, basaltBody, basaltLegs, beastSaber, blackberry, blueberry, bluegill, bookOfMastery, bossenBlouse, bothadKnowledge,
  braiqCraxKnowledge, citron, cod, coho, cookedBass, cookedBullTrout, cookedSunfish, copperBar, copperBody, copperLegs, deucalionsHelm,
  deviaranKnowledge, fireOpal, fishingBoots, fortifiedLeather, ginger, gloamDuster, goldBody, goldLegs, hasteTea, hazelnut, heavyLeather,
  inrigasKnowledge, ironBar, ironBody, ironDagger, ironHelm, ironLegs, ironShield, jeweledPickaxe, klyniteBody, klyniteLegs, knightsArmor,
  lamprey, lericoKnowledge, lightLeather, mapuKitanKnowledge, masteryPotion, minerDefencePotion, minorAttackPotion, minorStrengthPotion,
  mountainCoat, mountainPants, normalShell, obsidian, oil, oolichan, pieCrust, potionOfProvenance, prospectorsPotion, qwintifKnowledge,
  ringOfGathering, ringOfRiches, riverShirt, riverShorts, royalBody, royalBoots, royalChest, royalCloth, royalCrown, royalGloves,
  royalGoblet, royalPants, royalRing, royalShield, seaweed, shadowBrokerKnowledge, silverBody, silverLegs, sturdyHandSaw, sunfish, sunstone,
  swordfish, tidekeeper, timberTights, tomeOfDarkness, tomeOfFire, tomeOfLightning, tomeOfWater, trailLegs, tuna, turquoise, verdantPants,
  verdantShirt, volcanicChain, warFeatherPainting, waroonKnowledge, weaponPoison,
} from "../../items/ids";
import { bagItems, gemItems, knowledgeItems, spiceItems, writItems } from "../../items/itemSets";
import type { ItemId } from "../../items/types";
import {
  tradePartnerBothad, tradePartnerBraiqCrax, tradePartnerDeviaran, tradePartnerInrigas, tradePartnerLerico, tradePartnerMapuKitan,
  tradePartnerQwintif, tradePartnerShadowBroker, tradePartnerWaroon,
} from "../ids";
import type { TradingPartner } from "./types";

const legsAndBodies: readonly ItemId[] = [
  copperLegs, copperBody, ironLegs, ironBody, silverLegs, silverBody, azuriteLegs, azuriteBody, goldLegs, goldBody, basaltLegs,
  basaltBody, klyniteLegs, klyniteBody, volcanicChain, knightsArmor, bossenBlouse, trailLegs, timberTights, gloamDuster, mountainCoat,
  mountainPants, verdantShirt, verdantPants, riverShirt, riverShorts,
];

const brokerGoods: readonly ItemId[] = [
  royalCrown, royalGoblet, royalBody, royalShield, royalPants, royalGloves, royalRing, royalBoots, royalCloth, royalChest,
  tomeOfLightning, tomeOfWater, tomeOfFire, bookOfMastery,
];

export const allTradePartners: readonly TradingPartner[] = [
  {
    id: tradePartnerWaroon,
    name: "Waroon",
    faceImage: "waroon.png",
    color: "#c81c92",
    knowledgeItem: waroonKnowledge,
    specialGoods: [deucalionsHelm],
    priceFactors: [
      [legsAndBodies, 50],
      [[oil], 10],
      [[deucalionsHelm], 100],
    ],
    offerAmounts: [
      [legsAndBodies, [[copperBar, 4], [ironBar, 3], [azuriteBar, 2], [basaltBar, 2]]],
      [[oil], 400],
      [[deucalionsHelm], 1],
    ],
  },
  {
    id: tradePartnerBraiqCrax,
    name: "Braiq Crax",
    faceImage: "braiq_crax.png",
    color: "#d81925",
    knowledgeItem: braiqCraxKnowledge,
    specialGoods: [beastSaber, warFeatherPainting],
    priceFactors: [
      [weaponItems, 60],
      [[warFeatherPainting], 60],
    ],
    offerAmounts: [
      [weaponItems, [[copperBar, 5], [ironBar, 4], [azuriteBar, 3], [basaltBar, 2]]],
    ],
  },
  {
    id: tradePartnerBothad,
    name: "Bothad",
    faceImage: "bothad.png",
    color: "#e67008",
    knowledgeItem: bothadKnowledge,
    specialGoods: [sturdyHandSaw, jeweledPickaxe],
    priceFactors: [
      [skillGearItems, 30],
    ],
    offerAmounts: [
      [skillGearItems, 1],
    ],
  },
  {
    id: tradePartnerInrigas,
    name: "Inrigas",
    faceImage: "inrigas.png",
    color: "#dddd33",
    knowledgeItem: inrigasKnowledge,
    specialGoods: [alchemistsKris],
    priceFactors: [
      [allEffectConsumables, 10],
      [[alchemistsKris], 25],
    ],
    offerAmounts: [
      [allEffectConsumables, 10],
      [[minorAttackPotion, minorStrengthPotion, minerDefencePotion], 25],
      [[weaponPoison, hasteTea, potionOfProvenance, prospectorsPotion], 5],
      [[masteryPotion], 1],
    ],
  },
  {
    id: tradePartnerMapuKitan,
    name: "Mapu Kitan",
    faceImage: "mapu_kitan.png",
    color: "#09a453",
    knowledgeItem: mapuKitanKnowledge,
    specialGoods: [ringOfGathering, tidekeeper],
    priceFactors: [
      [spiceItems, 3],
      [[ringOfGathering], 25],
      [[tidekeeper], 30],
    ],
    offerAmounts: [
      [spiceItems, 50],
      [[blackberry], 300],
      [[hazelnut, blueberry], 200],
      [[citron], 120],
      [[ginger], 100],
      [[pieCrust], 50],
    ],
  },
  {
    id: tradePartnerQwintif,
    name: "Qwintif",
    faceImage: "qwintif_nation_face.png",
    color: "#00ffe2",
    knowledgeItem: qwintifKnowledge,
    specialGoods: [hasteTea],
    goodsPool: [
      cookedSunfish, cookedBass, cookedBullTrout, copperLegs, copperBody, ironDagger, ironHelm, ironShield, azuriteAxeHead,
      azuriteSpearHead, azuritePickaxeHead, oil,
    ],
    priceFactors: [
      [[cookedSunfish, cookedBass, cookedBullTrout], 2],
      [[copperLegs, copperBody, ironDagger, ironHelm, ironShield, azuriteAxeHead, azuriteSpearHead, azuritePickaxeHead], 30],
      [[ancientCoin], 100],
      [[hasteTea], 10],
      [[oil], 15],
      [[lightLeather, heavyLeather, fortifiedLeather, ancientLeather], 100],
      [bagItems, 50],
    ],
    offerAmounts: [
      [[cookedSunfish, cookedBass, cookedBullTrout], 100],
      [[copperLegs, copperBody, ironDagger, ironHelm, ironShield, azuriteAxeHead, azuriteSpearHead, azuritePickaxeHead], 1],
      [[hasteTea], 10],
      [[oil], 200],
      [[pieCrust], 50],
      [[lightLeather, heavyLeather, fortifiedLeather, ancientLeather], 10],
      [bagItems, 1],
    ],
  },
  {
    id: tradePartnerLerico,
    name: "Lerico",
    faceImage: "lerico.png",
    color: "#8fb8ae",
    knowledgeItem: lericoKnowledge,
    specialGoods: [fishingBoots],
    goodsPool: [
      seaweed, normalShell, bluegill, sunfish, coho, cod, swordfish, tuna, lamprey, oolichan,
    ],
    priceFactors: [
      [[seaweed, normalShell], 25],
      [[bluegill, sunfish, coho, cod, swordfish, tuna, lamprey], 3],
      [[oolichan], 5],
      [[fishingBoots], 15],
    ],
    offerAmounts: [
      [[seaweed, normalShell], 50],
      [[bluegill, sunfish], 300],
      [[coho, cod], 200],
      [[swordfish], 160],
      [[tuna], 130],
      [[lamprey], 100],
      [[oolichan], 50],
    ],
  },
  {
    id: tradePartnerDeviaran,
    name: "Deviaran",
    faceImage: "deviaran.png",
    color: "#9c6ce6",
    knowledgeItem: deviaranKnowledge,
    specialGoods: [ringOfRiches],
    priceFactors: [
      [gemItems, 25],
      [ringItems, 25],
      [[ringOfRiches], 25],
    ],
    offerAmounts: [
      [gemItems, 1],
      [ringItems, 1],
      [[turquoise], 10],
      [[sunstone], 5],
      [[obsidian], 3],
      [[fireOpal], 2],
    ],
  },
  {
    id: tradePartnerShadowBroker,
    name: "Shadow Broker",
    faceImage: "dark_broker_face.png",
    color: "#4b10ff",
    knowledgeItem: shadowBrokerKnowledge,
    specialGoods: [tomeOfDarkness],
    priceFactors: [
      [brokerGoods, 1],
      [knowledgeItems, 1],
      [writItems, 1],
    ],
    offerAmounts: [
      [brokerGoods, 1],
      [knowledgeItems, 1],
      [writItems, 1],
    ],
  },
];

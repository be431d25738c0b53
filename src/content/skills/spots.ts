// biome-ignore-all format: a spot is one line of a table.
import {
  apple, azuriteOre, basaltOre, bass, batRay, blackberry, blackRose, bloodroot, blueberry, blueElfin, bluegill, blueOrchid, bolete,
  bullTrout, camasBulb, catfish, cattail, cedarLogs, chanterelle, cherry, chinook, citron, cockle, coho, copperOre, elderwoodLogs, ginger,
  goldOre, grasshopper, halibut, hazelnut, hemlockLogs, ironOre, klyniteOre, lamprey, lilac, lingcod, mackerel, mandrake, mapleLogs,
  muscaria, oakLogs, oolichan, oyster, pear, razorClam, redFirLogs, silverOre, steelhead, sturgeon, sunfish, swordfish, truffle, tuna,
  walleye,
} from "../items/ids";
import { fishingSkill, gatheringSkill, miningSkill, woodcuttingSkill } from "../progression/ids";
import {
  azuriteSpot, basaltSpot, cedarSpot, copperSpot, delyPlainsSpot, elderwoodSpot, goldSpot, hemlockSpot, ironSpot, klikamukWoodsSpot,
  klipCreekSpot, klyniteSpot, lemoloRiverSpot, mapleSpot, mistyMireSpot, mukraMeadowSpot, nicasClearingSpot, oakSpot, pechughBayFishingSpot,
  pechughBayGatheringSpot, redFirSpot, ruinedCourtSpot, sandelieStraitSpot, silverSpot, tenasPondSpot, toketieFallsSpot, townOrchardSpot,
  townWeirSpot,
} from "./ids";
import type { FishingSpot, MultiResourceSpot, SingleResourceSpot } from "./types";

/**
 * Each tree yields one item, held in resource, where fishing and gathering spots have a list in
 * resources. The id leads to the scene and the skill to the tool: Hemlock has id 0, so its scene
 * is scenesAtWork[0] and its tool the axe. A new tree needs an id, an item that takes time to
 * gather and a line in scenesAtWork, or the tests of places fail.
 */
export const woodcuttingSpots: readonly SingleResourceSpot[] = [
  { id: hemlockSpot, name: "Hemlock", imageKey: "hemlock_spot", skill: woodcuttingSkill, resource: hemlockLogs },
  { id: redFirSpot, name: "Red Fir", imageKey: "red_fir_spot", skill: woodcuttingSkill, resource: redFirLogs },
  { id: oakSpot, name: "Oak", imageKey: "oak_spot", skill: woodcuttingSkill, resource: oakLogs },
  { id: mapleSpot, name: "Maple", imageKey: "maple_spot", skill: woodcuttingSkill, resource: mapleLogs },
  { id: cedarSpot, name: "Cedar", imageKey: "cedar_spot", skill: woodcuttingSkill, resource: cedarLogs },
  { id: elderwoodSpot, name: "Elderwood", imageKey: "elderwood_spot", skill: woodcuttingSkill, resource: elderwoodLogs },
];

/**
 * Built like the trees, with no unlockLevel in any row. Rows stand in the order of their ids, 6 to
 * 12, but the id and not the position ties a row to its scene: Copper is first here and has its
 * scene under 6.
 */
export const miningSpots: readonly SingleResourceSpot[] = [
  { id: copperSpot, name: "Copper", imageKey: "copper_spot", skill: miningSkill, resource: copperOre },
  { id: ironSpot, name: "Iron", imageKey: "iron_spot", skill: miningSkill, resource: ironOre },
  { id: silverSpot, name: "Silver", imageKey: "silver_spot", skill: miningSkill, resource: silverOre },
  { id: azuriteSpot, name: "Azurite", imageKey: "azurite_spot", skill: miningSkill, resource: azuriteOre },
  { id: goldSpot, name: "Gold", imageKey: "gold_spot", skill: miningSkill, resource: goldOre },
  { id: basaltSpot, name: "Basalt", imageKey: "basalt_spot", skill: miningSkill, resource: basaltOre },
  { id: klyniteSpot, name: "Klynite", imageKey: "klynite_spot", skill: miningSkill, resource: klyniteOre },
];

/**
 * From Klip Creek to Sandelie Strait the unlock level rises by 15, from 15 to 75. Tenas Pond and
 * the Town Weir state none, so readers have to handle its absence. A fish does not tell its spot:
 * coho is found in the Lemolo River and at the Town Weir, chinook at Toketie Falls and at the
 * Weir. A bird colour that is not named has no key at all, rather than a 0.
 */
export const fishingSpots: readonly FishingSpot[] = [
  { id: tenasPondSpot, name: "Tenas Pond", imageKey: "fishing_hole", skill: fishingSkill, resources: [bluegill, sunfish], birdColours: { black: 1 } },
  { id: klipCreekSpot, name: "Klip Creek", imageKey: "klip_creek", skill: fishingSkill, unlockLevel: 15, resources: [bass, catfish, bullTrout], birdColours: { black: 1, brown: 1 } },
  { id: lemoloRiverSpot, name: "Lemolo River", imageKey: "lemolo_river", skill: fishingSkill, unlockLevel: 30, resources: [coho, walleye, sturgeon], birdColours: { black: 1, brown: 3 } },
  { id: pechughBayFishingSpot, name: "Pechugh Bay", imageKey: "pechugh_bay", skill: fishingSkill, unlockLevel: 45, resources: [mackerel, halibut, swordfish], birdColours: { brown: 3, white: 10 } },
  { id: toketieFallsSpot, name: "Toketie Falls", imageKey: "toketie_falls", skill: fishingSkill, unlockLevel: 60, resources: [lamprey, steelhead, chinook], birdColours: { black: 2, brown: 3 } },
  { id: sandelieStraitSpot, name: "Sandelie Strait", imageKey: "sandelie_strait", skill: fishingSkill, unlockLevel: 75, resources: [lingcod, batRay, tuna], birdColours: { black: 1, brown: 2, white: 3 } },
  { id: townWeirSpot, name: "Town Weir", imageKey: "weir_spot", skill: fishingSkill, resources: [oolichan, coho, chinook], birdColours: { black: 1, brown: 3, white: 2 } },
];

/**
 * Pechugh Bay has the name and picture of a fishing spot, so neither can serve as a key; the ids,
 * 26 here and 16 there, keep them apart. It also stands before Misty Mire, whose id is 24, so
 * position and id do not run together. The key "nikas_clearing" is spelled unlike the name of its
 * spot and cannot be worked out from it. Pechugh Bay, Klikamuk Woods and the Town Orchard state no
 * unlock level.
 */
export const gatheringSpots: readonly MultiResourceSpot[] = [
  { id: klikamukWoodsSpot, name: "Klikamuk Woods", imageKey: "klikamuk_woods", skill: gatheringSkill, resources: [bloodroot, blackberry, camasBulb] },
  { id: nicasClearingSpot, name: "Nica's Clearing", imageKey: "nikas_clearing", skill: gatheringSkill, unlockLevel: 10, resources: [cattail, lilac, hazelnut] },
  { id: mukraMeadowSpot, name: "Mukra Meadow", imageKey: "mukra_meadow", skill: gatheringSkill, unlockLevel: 25, resources: [grasshopper, chanterelle, blueberry] },
  { id: delyPlainsSpot, name: "Dely Plains", imageKey: "dely_plains", skill: gatheringSkill, unlockLevel: 45, resources: [citron, bolete, blueOrchid] },
  { id: pechughBayGatheringSpot, name: "Pechugh Bay", imageKey: "pechugh_bay", skill: gatheringSkill, resources: [cockle, razorClam, oyster] },
  { id: mistyMireSpot, name: "Misty Mire", imageKey: "misty_mire", skill: gatheringSkill, unlockLevel: 65, resources: [muscaria, ginger, blueElfin] },
  { id: ruinedCourtSpot, name: "Ruined Court", imageKey: "ruined_court", skill: gatheringSkill, unlockLevel: 80, resources: [blackRose, mandrake, truffle] },
  { id: townOrchardSpot, name: "Town Orchard", imageKey: "orchard_spot", skill: gatheringSkill, resources: [apple, cherry, pear] },
];

// biome-ignore-all format: a record is one line of a table.

import {
  banditsCap, bossenBlouse, businessHat, chapeauOfChivalry, desertSandals, deucalionsHelm, fedoraOfFriendship, forestBoots, knightsArmor,
  kuroshiosBoots, laffitesHat, luckyHat, mercurialCap, mirroredMask, mountainMitts, oceanGloves, shieldOfForesight, timberTights,
  toweringTopHat, trailLegs, volcanicChain,
} from "./ids";
import type { ItemTable } from "./itemTable";
import type { CombatGearItem } from "./types";

/** Single pieces that no skill makes. */
export const foundArmourTable: ItemTable<CombatGearItem> = {
  shared: { kind: "combatGear" },
  rows: [
    { id: mercurialCap, name: "Mercurial Cap", equipmentType: "helm", worth: 2500, level: 50, stats: { attack: 3 } },
    { id: businessHat, name: "Business Hat", equipmentType: "helm", worth: 2500, level: 50, stats: { strength: 3 } },
    { id: fedoraOfFriendship, name: "Fedora of Friendship", equipmentType: "helm",
      worth: 2500, level: 50, stats: { attack: 1, strength: 1, defence: 1, health: 1 } },
    { id: chapeauOfChivalry, name: "Chapeau of Chivalry", equipmentType: "helm", worth: 2500, level: 50, stats: { defence: 2, health: 2 } },
    { id: toweringTopHat, name: "Towering Top Hat", equipmentType: "helm",
      worth: 10_000, level: 70, stats: { attack: 3, strength: 3, defence: 3, health: 3 } },
    { id: laffitesHat, name: "Laffite's Hat", equipmentType: "helm", worth: 12_000, level: 75, stats: { attack: 10 } },
    { id: deucalionsHelm, name: "Deucalion's Helm", equipmentType: "helm", worth: 15_000, level: 85, stats: { defence: 10, health: 10 } },
    { id: banditsCap, name: "Bandit's Cap", equipmentType: "helm", worth: 12_350, level: 75, stats: { attack: 4, strength: 4 } },
    { id: volcanicChain, name: "Volcanic Chain", equipmentType: "body", worth: 50_000, level: 90, stats: { attack: 10, defence: 10, health: 5 } },
    { id: knightsArmor, name: "Knight's Armor", equipmentType: "body", worth: 30_000, level: 80, stats: { defence: 8, health: 8 } },
    { id: bossenBlouse, name: "Bossen Blouse", equipmentType: "body", worth: 12_000, level: 70, stats: { attack: 3, strength: 3, defence: 3 } },
    { id: kuroshiosBoots, name: "Kuroshio's Boots", equipmentType: "boots", worth: 5000, level: 60, stats: { attack: 1, strength: 2, defence: 2 } },
    { id: shieldOfForesight, name: "Shield of Foresight", equipmentType: "shield", worth: 7500, level: 85, stats: { attack: 4, defence: 3 } },
    { id: mirroredMask, name: "Mirrored Mask", equipmentType: "helm", worth: 80_000, level: 85, stats: { defence: -10 } },
    { id: desertSandals, name: "Desert Sandals", equipmentType: "boots", worth: 1000, level: 40, stats: { attack: 3, desert: 1 } },
    { id: oceanGloves, name: "Ocean Gloves", equipmentType: "gloves", worth: 7500, level: 60, stats: { strength: 3, ocean: 1 } },
    { id: mountainMitts, name: "Mountain Mitts", equipmentType: "gloves", worth: 10_000, level: 70, stats: { defence: 4, health: 4, mountain: 1 } },
    { id: forestBoots, name: "Forest Boots", equipmentType: "boots", worth: 1000, level: 50, stats: { defence: 1, health: 5, forest: 1 } },
    { id: trailLegs, name: "Trail Legs", equipmentType: "legs", worth: 5000, level: 40, stats: { attack: 1, strength: 1, defence: 1, health: 5 } },
    { id: timberTights, name: "Timber Tights", equipmentType: "legs", worth: 3000, level: 40, stats: { attack: 2, strength: 2, defence: 1 } },
    { id: luckyHat, name: "Lucky Hat", equipmentType: "helm", worth: 10_000, level: 70, stats: { defence: 3, health: 3 } },
  ],
};

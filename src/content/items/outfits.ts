// biome-ignore-all format: a record is one line of a table.

import {
  mountainBoots, mountainCoat, mountainHat, mountainPants, riverGloves, riverHat, riverSandals, riverShirt, riverShorts, verdantBoots,
  verdantGloves, verdantHat, verdantPants, verdantShirt,
} from "./ids";
import type { ItemTable } from "./itemTable";
import type { CombatGearItem } from "./types";

/** Armour that belongs together. */
export const outfitTable: ItemTable<CombatGearItem, "worth" | "level"> = {
  shared: { kind: "combatGear", worth: 10_000, level: 70 },
  rows: [
    { id: mountainCoat, name: "Mountain Coat", imageFile: "winter_coat.png", equipmentType: "body", stats: { defence: 6, health: 6, mountain: 1 } },
    { id: mountainPants, name: "Mountain Pants", imageFile: "winter_pants.png", equipmentType: "legs",
      stats: { defence: 6, health: 6, mountain: 1 } },
    { id: mountainBoots, name: "Mountain Boots", equipmentType: "boots", stats: { defence: 4, health: 4, mountain: 1 } },
    { id: mountainHat, name: "Mountain Hat", equipmentType: "helm", stats: { defence: 4, health: 4, mountain: 1 } },

    { id: verdantHat, name: "Verdant Hat", equipmentType: "helm", stats: { strength: 2, health: 2, ocean: 1 } },
    { id: verdantShirt, name: "Verdant Shirt", equipmentType: "body", stats: { strength: 3, health: 3, ocean: 1 } },
    { id: verdantPants, name: "Verdant Pants", equipmentType: "legs", stats: { strength: 3, health: 3, ocean: 1 } },
    { id: verdantBoots, name: "Verdant Boots", equipmentType: "boots", stats: { strength: 2, health: 2, ocean: 1 } },
    { id: verdantGloves, name: "Verdant Gloves", equipmentType: "gloves", stats: { strength: 2, health: 2, ocean: 1 } },

    { id: riverHat, name: "River Hat", equipmentType: "helm", stats: { attack: 3, health: 3, desert: 1 } },
    { id: riverShirt, name: "River Shirt", equipmentType: "body", stats: { attack: 3, health: 3, desert: 1 } },
    { id: riverShorts, name: "River Shorts", equipmentType: "legs", stats: { attack: 3, health: 3, desert: 1 } },
    { id: riverSandals, name: "River Sandals", equipmentType: "boots", stats: { attack: 3, health: 3, desert: 1 } },
    { id: riverGloves, name: "River Gloves", equipmentType: "gloves", stats: { attack: 3, health: 3, desert: 1 } },
  ],
};

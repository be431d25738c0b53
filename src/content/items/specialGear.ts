// biome-ignore-all format: a record is one line of a table.
import { craftingSkill } from "../progression/ids";
import { alchemistsMask, echosEmbrace, gloamDuster, ringOfRiches, roseTintedGlasses, shellseekersRing } from "./ids";
import type { ItemTable } from "./itemTable";
import type { EquippableItem } from "./types";

/** Worn for an effect of its own, which the rules know. */
export const specialGearTable: ItemTable<EquippableItem> = {
  shared: { kind: "equippable" },
  rows: [
    { id: alchemistsMask, name: "Alchemist's Mask", equipmentType: "helm", worth: 2200, level: 70 },
    { id: roseTintedGlasses, name: "Rose Tinted Glasses", equipmentType: "helm", worth: 2500, level: 70 },
    { id: ringOfRiches, name: "Ring of Riches", equipmentType: "ring", worth: 10_000, level: 70 },
    { id: gloamDuster, name: "Gloam Duster", equipmentType: "body", worth: 30_000, level: 80 },
    { id: echosEmbrace, name: "Echo's Embrace", equipmentType: "ring", worth: 30_000, level: 80 },
    { id: shellseekersRing, name: "Shellseeker's Ring", equipmentType: "ring",
      worth: 2750, level: 72, skill: craftingSkill, xpPerAction: 100, secondsPerAction: 10 },
  ],
};

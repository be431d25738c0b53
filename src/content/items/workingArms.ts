// biome-ignore-all format: a record is one line of a table.
import {
  alchemySkill, attackSkill, cookingSkill, craftingSkill, miningSkill, smithingSkill, woodcuttingSkill,
} from "../progression/ids";
import {
  alchemistsKris, anvilsCompanion, azuriteLantern, basaltLantern, cleaver, copperLantern, gigaGlove, ironLantern, klyniteLantern,
  royalGoblet, royalLantern, royalShield, royalTiara,
} from "./ids";
import type { ItemTable } from "./itemTable";
import type { StatsSkillGearItem } from "./types";

/** Skill gear that counts in combat too. */
export const workingArmsTable: ItemTable<StatsSkillGearItem, "stats" | "secondBonus"> = {
  shared: { kind: "statsSkillGear", stats: {}, secondBonus: 0 },
  rows: [
    { id: royalShield, name: "Royal Shield", equipmentType: "shield", worth: 35_000, level: 91, skills: "nonCombat", bonus: 0.02 },
    { id: royalGoblet, name: "Royal Goblet", equipmentType: "weapon", worth: 50_000, level: 92, speedSeconds: 4, skills: "nonCombat", bonus: 0.03 },
    { id: alchemistsKris, name: "Alchemist's Kris", equipmentType: "weapon",
      worth: 50_000, level: 86, stats: { attack: 5, strength: 5 }, speedSeconds: 2.2, skills: [alchemySkill], bonus: 0.05 },
    { id: copperLantern, name: "Copper Lantern", equipmentType: "shield",
      worth: 80, level: 12, skill: smithingSkill, xpPerAction: 9, secondsPerAction: 6, skills: "nonCombat", bonus: 0.2 },
    { id: ironLantern, name: "Iron Lantern", equipmentType: "shield",
      worth: 180, level: 27, skill: smithingSkill, xpPerAction: 12, secondsPerAction: 6, skills: "nonCombat", bonus: 0.25 },
    { id: azuriteLantern, name: "Azurite Lantern", equipmentType: "shield",
      worth: 420, level: 52, skill: smithingSkill, xpPerAction: 45, secondsPerAction: 6, skills: "nonCombat", bonus: 0.3 },
    { id: basaltLantern, name: "Basalt Lantern", equipmentType: "shield",
      worth: 1535, level: 67, skill: smithingSkill, xpPerAction: 90, secondsPerAction: 6, skills: "nonCombat", bonus: 0.35 },
    { id: klyniteLantern, name: "Klynite Lantern", equipmentType: "shield",
      worth: 2800, level: 87, skill: smithingSkill, xpPerAction: 300, secondsPerAction: 6, skills: "nonCombat", bonus: 0.4 },
    { id: gigaGlove, name: "Giga Glove", equipmentType: "gloves",
      worth: 40_000, level: 80, stats: { strength: 2 }, skills: [woodcuttingSkill, miningSkill, craftingSkill, smithingSkill], bonus: 0.05 },
    { id: royalTiara, name: "Royal Tiara", equipmentType: "helm",
      worth: 40_000, level: 80, stats: { health: 3 }, skills: [attackSkill], bonus: 0.05 },
    { id: royalLantern, name: "Royal Lantern", equipmentType: "shield",
      worth: 40_000, level: 80, skills: "nonCombat", bonus: 0.1, bonusOverride: "bestLantern" },
    { id: cleaver, name: "Cleaver", equipmentType: "weapon",
      worth: 20_000, level: 70, stats: { attack: 15, strength: 30 }, speedSeconds: 3, skills: [cookingSkill], bonus: 0.05 },
    { id: anvilsCompanion, name: "Anvil's Companion", equipmentType: "weapon",
      worth: 20_000, level: 70, stats: { attack: 15, strength: 40 }, speedSeconds: 3.2, skills: [smithingSkill], bonus: 0.05 },
  ],
};

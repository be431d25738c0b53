// biome-ignore-all format: a record is one line of a table.
import { attackSkill, fishingSkill, gatheringSkill, miningSkill, woodcuttingSkill } from "../progression/ids";
import {
  axemansBycocket, axemansRing, eternalCandle, fishingBoots, fishingHat, fishingRing, gatherersHat, minersBand, minersCap,
  ringOfGathering, royalBody, royalBoots, royalCrown, royalGloves, royalPants, royalRing,
} from "./ids";
import type { ItemTable } from "./itemTable";
import type { SkillGearItem } from "./types";

/**
 * Two patterns fill most of this table. A piece for one skill names it twice, as `skill` and in
 * `skills`, and has level 86 and a bonus of 0.05; a royal piece has no `skill`, and the word
 * "nonCombat" stands where `SkillGearItem` has a list of skills, so the rows can't be read as
 * finished items. The royal bonuses are smaller but spread wider: 0.03, twice 0.02 and three times
 * 0.01, 0.10 over six slots. `bonus` is a share of action time, so 0.05 takes 0.5 seconds off a
 * 10-second action. `secondBonus` stays at the shared 0, so nothing here changes XP.
 */
export const skillClothingTable: ItemTable<SkillGearItem, "secondBonus"> = {
  shared: { kind: "skillGear", secondBonus: 0 },
  rows: [
    { id: fishingHat, name: "Fishing Hat", equipmentType: "helm",
      worth: 50_000, level: 86, skill: fishingSkill, skills: [fishingSkill], bonus: 0.05 },
    { id: fishingBoots, name: "Fishing Boots", equipmentType: "boots",
      worth: 50_000, level: 86, skill: fishingSkill, skills: [fishingSkill], bonus: 0.05 },
    { id: gatherersHat, name: "Gatherer's Hat", equipmentType: "helm",
      worth: 50_000, level: 86, skill: gatheringSkill, skills: [gatheringSkill], bonus: 0.05 },
    { id: axemansBycocket, name: "Axeman's Bycocket", equipmentType: "helm",
      worth: 50_000, level: 86, skill: woodcuttingSkill, skills: [woodcuttingSkill], bonus: 0.05 },
    { id: minersCap, name: "Miner's Cap", equipmentType: "helm", worth: 50_000, level: 86, skill: miningSkill, skills: [miningSkill], bonus: 0.05 },
    { id: fishingRing, name: "Fishing Ring", equipmentType: "ring",
      worth: 50_000, level: 86, skill: fishingSkill, skills: [fishingSkill], bonus: 0.05 },
    { id: ringOfGathering, name: "Ring of Gathering", equipmentType: "ring",
      worth: 50_000, level: 86, skill: gatheringSkill, skills: [gatheringSkill], bonus: 0.05 },
    { id: axemansRing, name: "Axeman's Ring", equipmentType: "ring",
      worth: 50_000, level: 86, skill: woodcuttingSkill, skills: [woodcuttingSkill], bonus: 0.05 },
    { id: minersBand, name: "Miner's Band", equipmentType: "ring", worth: 50_000, level: 86, skill: miningSkill, skills: [miningSkill], bonus: 0.05 },
    { id: royalCrown, name: "Royal Crown", equipmentType: "helm", worth: 50_000, level: 92, skills: "nonCombat", bonus: 0.03 },
    { id: royalBody, name: "Royal Body", equipmentType: "body", worth: 35_000, level: 91, skills: "nonCombat", bonus: 0.02 },
    { id: royalPants, name: "Royal Pants", equipmentType: "legs", worth: 35_000, level: 91, skills: "nonCombat", bonus: 0.02 },
    { id: royalGloves, name: "Royal Gloves", equipmentType: "gloves", worth: 20_000, level: 90, skills: "nonCombat", bonus: 0.01 },
    { id: royalBoots, name: "Royal Boots", equipmentType: "boots", worth: 20_000, level: 90, skills: "nonCombat", bonus: 0.01 },
    { id: royalRing, name: "Royal Ring", equipmentType: "ring", worth: 20_000, level: 90, skills: "nonCombat", bonus: 0.01 },
    { id: eternalCandle, name: "Eternal Candle", equipmentType: "shield", worth: 30_000, level: 80, skills: [attackSkill], bonus: 0.25 },
  ],
};

import { questAStrongerCore, questCitizenInvolvement, questWorkingWood } from "../town/quests/ids";
import {
  alchemySkill,
  attackSkill,
  carpentrySkill,
  communitySkill,
  cookingSkill,
  craftingSkill,
  defenceSkill,
  enchantingSkill,
  fishingSkill,
  gatheringSkill,
  healthSkill,
  miningSkill,
  smithingSkill,
  strengthSkill,
  woodcuttingSkill,
} from "./ids";
import type { NonCombatSkillDefinition, SkillDefinition } from "./types";

// biome-ignore format: a skill is one line of a table.
export const nonCombatSkills: readonly NonCombatSkillDefinition[] = [
  { id: woodcuttingSkill, name: "Woodcutting", page: "woodcutting", sign: "woodcutting", colour: "#338855", shadeOffset: 125, iconFile: "woodcutting_icon.png" },
  { id: miningSkill, name: "Mining", page: "mining", sign: "mining", colour: "#666688", shadeOffset: 100, iconFile: "mining_icon.png" },
  { id: fishingSkill, name: "Fishing", page: "fishing", sign: "fishing", colour: "#0077ff", shadeOffset: 180, iconFile: "fishing_icon.png" },
  { id: gatheringSkill, name: "Gathering", page: "gathering", sign: "gathering", colour: "#779900", shadeOffset: 120, iconFile: "gathering_icon.png" },
  { id: craftingSkill, name: "Crafting", page: "crafting", sign: "crafting", colour: "#009999", shadeOffset: 130, iconFile: "crafting_icon.png" },
  { id: smithingSkill, name: "Smithing", page: "smithing", sign: "smithing", colour: "#662200", shadeOffset: 70, iconFile: "smithing_icon.png" },
  { id: cookingSkill, name: "Cooking", page: "cooking", sign: "cooking", colour: "#d46600", shadeOffset: 180, iconFile: "cooking_icon.png" },
  { id: alchemySkill, name: "Alchemy", page: "alchemy", sign: "alchemy", colour: "#553366", shadeOffset: 60, iconFile: "alchemy_icon.png" },
  { id: carpentrySkill, name: "Carpentry", page: "carpentry", sign: "carpentry", colour: "#66551c", shadeOffset: 75, iconFile: "carpentry_icon.png", unlockQuest: questWorkingWood },
  { id: enchantingSkill, name: "Enchanting", page: "enchanting", sign: "enchanting", colour: "#903878", shadeOffset: 100, iconFile: "enchanting_icon.png", unlockQuest: questAStrongerCore },
  { id: communitySkill, name: "Community", page: "community", sign: "community", colour: "#8f003e", shadeOffset: 100, iconFile: "community_icon.png", unlockQuest: questCitizenInvolvement },
];

/** Lists kept for each skill follow this order. */
export const allSkills: readonly SkillDefinition[] = [
  { id: attackSkill, name: "Attack", sign: "attack", colour: "#2b9cbc", iconFile: "atk_icon.png" },
  { id: strengthSkill, name: "Strength", sign: "strength", colour: "#ac6b02", iconFile: "str_icon.png" },
  { id: defenceSkill, name: "Defence", sign: "defence", colour: "#2e2488", iconFile: "def_icon.png" },
  { id: healthSkill, name: "Health", sign: "health", colour: "#d40b0b", iconFile: "hp_icon.png" },
  ...nonCombatSkills,
];

// biome-ignore-all format: a record is one line of a table.
import {
  alchemySkill, carpentrySkill, cookingSkill, craftingSkill, enchantingSkill, fishingSkill, gatheringSkill, miningSkill, smithingSkill,
  woodcuttingSkill,
} from "../progression/ids";
import {
  alchemyPotion, bottledFire, calmwaterElixir, carpentryPotion, cookingPotion, craftingPotion, enchantingPotion, fishingPotion,
  gatheringPotion, groundingSalve, hasteTea, lunarElixir, miningPotion, potionOfChoice, powpowTea, seekersPotion, smithingPotion,
  woodcuttingPotion,
} from "./ids";
import type { ItemTable } from "./itemTable";
import type { EffectConsumableItem } from "./types";

/**
 * The shared `skill` is the one that brews the potion, not the one it helps: a Fishing Potion
 * needs alchemy level 18 and adds 4 levels to fishing. Effects are written in part only. The plain
 * skill potions give no `duration`, and some rows, such as Potion of Choice, have no `effect` at
 * all, so what `TimedEffect` requires has to be filled in before an item is complete. Durations
 * are in milliseconds: 600_000 is ten minutes. `usableNow` has no shared value, so each row must
 * state where the potion is taken again by itself. Rows aren't sorted by level.
 */
export const skillPotionTable: ItemTable<EffectConsumableItem, "skill"> = {
  shared: { kind: "effectConsumable", skill: alchemySkill },
  rows: [
    { id: fishingPotion, name: "Fishing Potion", worth: 200, level: 18, xpPerAction: 12, secondsPerAction: 6,
      effect: { skillLevelBoosts: [[fishingSkill, 4]] }, usableNow: "fishingSpot" },
    { id: gatheringPotion, name: "Gathering Potion", worth: 380, level: 45, xpPerAction: 54, secondsPerAction: 12,
      effect: { skillLevelBoosts: [[gatheringSkill, 4]] }, usableNow: "gatheringSpot" },
    { id: woodcuttingPotion, name: "Woodcutting Potion", worth: 290, level: 35, xpPerAction: 36, secondsPerAction: 12,
      effect: { skillLevelBoosts: [[woodcuttingSkill, 4]] }, usableNow: "woodcuttingSpot" },
    { id: craftingPotion, name: "Crafting Potion", worth: 330, level: 40, xpPerAction: 42, secondsPerAction: 12,
      effect: { skillLevelBoosts: [[craftingSkill, 4]] }, usableNow: "craftCorner" },
    { id: cookingPotion, name: "Cooking Potion", worth: 240, level: 25, xpPerAction: 28, secondsPerAction: 12,
      effect: { skillLevelBoosts: [[cookingSkill, 4]] }, usableNow: "cooksCamp" },
    { id: powpowTea, name: "Powpow Tea", worth: 500, level: 28, xpPerAction: 5, secondsPerAction: 5,
      effect: { duration: 600_000, value: 0.1 }, usableNow: "nonCombatActivity" },
    { id: alchemyPotion, name: "Alchemy Potion", worth: 430, level: 30, xpPerAction: 150, secondsPerAction: 18,
      effect: { skillLevelBoosts: [[alchemySkill, 4]] }, usableNow: "alchemyAnnex" },
    { id: miningPotion, name: "Mining Potion", worth: 480, level: 50, xpPerAction: 72, secondsPerAction: 12,
      effect: { skillLevelBoosts: [[miningSkill, 4]] }, usableNow: "miningSpot" },
    { id: carpentryPotion, name: "Carpentry Potion", worth: 500, level: 52, xpPerAction: 84, secondsPerAction: 12,
      effect: { skillLevelBoosts: [[carpentrySkill, 4]] }, usableNow: "buildingBlock" },
    { id: smithingPotion, name: "Smithing Potion", worth: 530, level: 58, xpPerAction: 92, secondsPerAction: 12,
      effect: { skillLevelBoosts: [[smithingSkill, 4]] }, usableNow: "forestForge" },
    { id: enchantingPotion, name: "Enchanting Potion", worth: 570, level: 62, xpPerAction: 100, secondsPerAction: 12,
      effect: { skillLevelBoosts: [[enchantingSkill, 4]] }, usableNow: "enchantEnclave" },
    { id: potionOfChoice, name: "Potion of Choice", worth: 500, level: 75, xpPerAction: 500, secondsPerAction: 20,
      usableNow: "fishingOrGatheringSpot" },
    { id: seekersPotion, name: "Seeker's Potion", worth: 466, level: 72, xpPerAction: 1000, secondsPerAction: 20, usableNow: "petSearch" },
    { id: bottledFire, name: "Bottled Fire", worth: 400, level: 68, xpPerAction: 400, secondsPerAction: 20, usableNow: "forestForge" },
    { id: groundingSalve, name: "Grounding Salve", worth: 433, level: 70, xpPerAction: 450, secondsPerAction: 20, usableNow: "craftCorner" },
    { id: hasteTea, name: "Haste Tea", worth: 3500, level: 80, xpPerAction: 500, secondsPerAction: 15,
      effect: { duration: 600_000, value: 0.5 }, usableNow: "nonCombatActivity" },
    { id: lunarElixir, name: "Lunar Elixir", worth: 1240, level: 77, xpPerAction: 350, secondsPerAction: 12, usableNow: "anyActivity" },
    { id: calmwaterElixir, name: "Calmwater Elixir", worth: 1360, level: 65, xpPerAction: 500, secondsPerAction: 12,
      effect: { duration: 600_000 }, usableNow: "nonCombatActivity" },
  ],
};

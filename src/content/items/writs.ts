// biome-ignore-all format: a record is one line of a table.
import {
  alchemySkill, attackSkill, carpentrySkill, communitySkill, cookingSkill, craftingSkill, defenceSkill, enchantingSkill, fishingSkill,
  gatheringSkill, healthSkill, miningSkill, smithingSkill, strengthSkill, woodcuttingSkill,
} from "../progression/ids";
import {
  writOfAlchemy, writOfAttack, writOfCarpentry, writOfCommunity, writOfCooking, writOfCrafting, writOfDefence, writOfEnchanting,
  writOfFishing, writOfGathering, writOfHealth, writOfMining, writOfSmithing, writOfStrength, writOfWoodcutting,
} from "./ids";
import type { ItemTable } from "./itemTable";
import type { WritItem } from "./types";

/**
 * The second type argument names the fields that `shared` supplies, which is why rows may leave
 * out `worth`, `level` and `usableNow`. `effect` is split: `fixedDuration` stands only in
 * `shared`, and each row gives just its own part, so a writ has both only if the two objects are
 * merged field by field. Attack, Strength, Defence and Health use `skillLevelBoosts` with 99; the
 * other eleven use `skillMultipliers` with 0.5. Each row names its skill twice, in `skill` and
 * inside `effect`, and the two must agree: Mining has `miningSkill` in both places. `usableNow` is
 * "combat" even for the non-combat skills.
 */
export const writTable: ItemTable<WritItem, "worth" | "level" | "usableNow" | "effect"> = {
  shared: { kind: "writ", worth: 50_000, level: 99, usableNow: "combat", effect: { fixedDuration: true } },
  rows: [
    { id: writOfAttack, name: "Writ of Attack", skill: attackSkill, effect: { skillLevelBoosts: [[attackSkill, 99]] } },
    { id: writOfStrength, name: "Writ of Strength", skill: strengthSkill, effect: { skillLevelBoosts: [[strengthSkill, 99]] } },
    { id: writOfDefence, name: "Writ of Defence", skill: defenceSkill, effect: { skillLevelBoosts: [[defenceSkill, 99]] } },
    { id: writOfHealth, name: "Writ of Health", skill: healthSkill, effect: { skillLevelBoosts: [[healthSkill, 99]] } },
    { id: writOfWoodcutting, name: "Writ of Woodcutting", skill: woodcuttingSkill, effect: { skillMultipliers: [[woodcuttingSkill, 0.5]] } },
    { id: writOfMining, name: "Writ of Mining", skill: miningSkill, effect: { skillMultipliers: [[miningSkill, 0.5]] } },
    { id: writOfFishing, name: "Writ of Fishing", skill: fishingSkill, effect: { skillMultipliers: [[fishingSkill, 0.5]] } },
    { id: writOfGathering, name: "Writ of Gathering", skill: gatheringSkill, effect: { skillMultipliers: [[gatheringSkill, 0.5]] } },
    { id: writOfCrafting, name: "Writ of Crafting", skill: craftingSkill, effect: { skillMultipliers: [[craftingSkill, 0.5]] } },
    { id: writOfSmithing, name: "Writ of Smithing", skill: smithingSkill, effect: { skillMultipliers: [[smithingSkill, 0.5]] } },
    { id: writOfCooking, name: "Writ of Cooking", skill: cookingSkill, effect: { skillMultipliers: [[cookingSkill, 0.5]] } },
    { id: writOfAlchemy, name: "Writ of Alchemy", skill: alchemySkill, effect: { skillMultipliers: [[alchemySkill, 0.5]] } },
    { id: writOfCarpentry, name: "Writ of Carpentry", skill: carpentrySkill, effect: { skillMultipliers: [[carpentrySkill, 0.5]] } },
    { id: writOfEnchanting, name: "Writ of Enchanting", skill: enchantingSkill, effect: { skillMultipliers: [[enchantingSkill, 0.5]] } },
    { id: writOfCommunity, name: "Writ of Community", skill: communitySkill, effect: { skillMultipliers: [[communitySkill, 0.5]] } },
  ],
};

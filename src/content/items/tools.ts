// biome-ignore-all format: a record is one line of a table.
import { carpentrySkill, craftingSkill, fishingSkill, gatheringSkill, miningSkill, woodcuttingSkill } from "../progression/ids";
import {
  azuriteAdze, azuriteAxe, azuritePickaxe, azuriteSpear, basaltAdze, basaltAxe, basaltPickaxe, basaltSpear, cattailBasket, cedarBasket,
  copperAdze, copperAxe, copperPickaxe, copperSpear, dreamAxe, dreamPickaxe, elderwoodBasket, handSaw, ironAdze, ironAxe, ironPickaxe,
  ironSpear, jadeAdze, jadeAxe, jadePickaxe, jadeSpear, jeweledPickaxe, klyniteAdze, klyniteAxe, klynitePickaxe, klyniteSpear,
  smallCattailBasket, smallCedarBasket, sturdyHandSaw,
} from "./ids";
import type { ItemTable } from "./itemTable";
import type { SkillGearItem } from "./types";

/**
 * `skill` with its XP and seconds tells how a tool is made, `skills` what it speeds up: a Copper
 * Axe is crafted but serves woodcutting. In the metal and jade blocks the bonus depends on the
 * tier alone, from 0.05 for copper in steps of 0.05 to 0.3 for jade; baskets climb from 0.05 to
 * 0.25. The last five rows have no making skill, XP or time. Both saws fill the adze slot. The
 * dream tools trade XP for speed: taken alone, 0.5 and -0.75 turn a 10-second action worth 100 XP
 * into 5 seconds and 25 XP, half the XP per second.
 */
export const toolTable: ItemTable<SkillGearItem, "secondBonus"> = {
  shared: { kind: "skillGear", secondBonus: 0 },
  rows: [
    { id: copperAxe, name: "Copper Axe", equipmentType: "axe",
      worth: 30, level: 1, skill: craftingSkill, xpPerAction: 6, secondsPerAction: 4, skills: [woodcuttingSkill], bonus: 0.05 },
    { id: copperSpear, name: "Copper Spear", equipmentType: "spear",
      worth: 35, level: 5, skill: craftingSkill, xpPerAction: 7, secondsPerAction: 4, skills: [fishingSkill], bonus: 0.05 },
    { id: copperAdze, name: "Copper Adze", equipmentType: "adze",
      worth: 35, level: 5, skill: craftingSkill, xpPerAction: 7, secondsPerAction: 4, skills: [carpentrySkill], bonus: 0.05 },
    { id: copperPickaxe, name: "Copper Pickaxe", equipmentType: "pickaxe",
      worth: 40, level: 10, skill: craftingSkill, xpPerAction: 8, secondsPerAction: 4, skills: [miningSkill], bonus: 0.05 },

    { id: ironAxe, name: "Iron Axe", equipmentType: "axe",
      worth: 60, level: 15, skill: craftingSkill, xpPerAction: 10, secondsPerAction: 4, skills: [woodcuttingSkill], bonus: 0.1 },
    { id: ironSpear, name: "Iron Spear", equipmentType: "spear",
      worth: 65, level: 20, skill: craftingSkill, xpPerAction: 11, secondsPerAction: 4, skills: [fishingSkill], bonus: 0.1 },
    { id: ironAdze, name: "Iron Adze", equipmentType: "adze",
      worth: 65, level: 20, skill: craftingSkill, xpPerAction: 11, secondsPerAction: 4, skills: [carpentrySkill], bonus: 0.1 },
    { id: ironPickaxe, name: "Iron Pickaxe", equipmentType: "pickaxe",
      worth: 70, level: 25, skill: craftingSkill, xpPerAction: 12, secondsPerAction: 4, skills: [miningSkill], bonus: 0.1 },

    { id: azuriteAxe, name: "Azurite Axe", equipmentType: "axe",
      worth: 500, level: 35, skill: craftingSkill, xpPerAction: 20, secondsPerAction: 4, skills: [woodcuttingSkill], bonus: 0.15 },
    { id: azuriteSpear, name: "Azurite Spear", equipmentType: "spear",
      worth: 500, level: 40, skill: craftingSkill, xpPerAction: 22, secondsPerAction: 4, skills: [fishingSkill], bonus: 0.15 },
    { id: azuriteAdze, name: "Azurite Adze", equipmentType: "adze",
      worth: 500, level: 40, skill: craftingSkill, xpPerAction: 22, secondsPerAction: 4, skills: [carpentrySkill], bonus: 0.15 },
    { id: azuritePickaxe, name: "Azurite Pickaxe", equipmentType: "pickaxe",
      worth: 600, level: 45, skill: craftingSkill, xpPerAction: 24, secondsPerAction: 4, skills: [miningSkill], bonus: 0.15 },

    { id: basaltAxe, name: "Basalt Axe", equipmentType: "axe",
      worth: 1200, level: 50, skill: craftingSkill, xpPerAction: 36, secondsPerAction: 4, skills: [woodcuttingSkill], bonus: 0.2 },
    { id: basaltSpear, name: "Basalt Spear", equipmentType: "spear",
      worth: 1400, level: 55, skill: craftingSkill, xpPerAction: 40, secondsPerAction: 4, skills: [fishingSkill], bonus: 0.2 },
    { id: basaltAdze, name: "Basalt Adze", equipmentType: "adze",
      worth: 1400, level: 55, skill: craftingSkill, xpPerAction: 40, secondsPerAction: 4, skills: [carpentrySkill], bonus: 0.2 },
    { id: basaltPickaxe, name: "Basalt Pickaxe", equipmentType: "pickaxe",
      worth: 1600, level: 60, skill: craftingSkill, xpPerAction: 44, secondsPerAction: 4, skills: [miningSkill], bonus: 0.2 },

    { id: klyniteAxe, name: "Klynite Axe", equipmentType: "axe",
      worth: 5000, level: 65, skill: craftingSkill, xpPerAction: 220, secondsPerAction: 8, skills: [woodcuttingSkill], bonus: 0.25 },
    { id: klyniteSpear, name: "Klynite Spear", equipmentType: "spear",
      worth: 5750, level: 70, skill: craftingSkill, xpPerAction: 240, secondsPerAction: 8, skills: [fishingSkill], bonus: 0.25 },
    { id: klyniteAdze, name: "Klynite Adze", equipmentType: "adze",
      worth: 5750, level: 70, skill: craftingSkill, xpPerAction: 240, secondsPerAction: 8, skills: [carpentrySkill], bonus: 0.25 },
    { id: klynitePickaxe, name: "Klynite Pickaxe", equipmentType: "pickaxe",
      worth: 6500, level: 75, skill: craftingSkill, xpPerAction: 260, secondsPerAction: 8, skills: [miningSkill], bonus: 0.25 },

    { id: jadeAxe, name: "Jade Axe", equipmentType: "axe",
      worth: 100_000, level: 80, skill: craftingSkill, xpPerAction: 2000, secondsPerAction: 4, skills: [woodcuttingSkill], bonus: 0.3 },
    { id: jadeSpear, name: "Jade Spear", equipmentType: "spear",
      worth: 100_000, level: 83, skill: craftingSkill, xpPerAction: 2250, secondsPerAction: 4, skills: [fishingSkill], bonus: 0.3 },
    { id: jadeAdze, name: "Jade Adze", equipmentType: "adze",
      worth: 100_000, level: 83, skill: craftingSkill, xpPerAction: 2250, secondsPerAction: 4, skills: [carpentrySkill], bonus: 0.3 },
    { id: jadePickaxe, name: "Jade Pickaxe", equipmentType: "pickaxe",
      worth: 100_000, level: 85, skill: craftingSkill, xpPerAction: 2500, secondsPerAction: 4, skills: [miningSkill], bonus: 0.3 },

    { id: smallCattailBasket, name: "Small Cattail Basket", equipmentType: "basket",
      worth: 100, level: 8, skill: craftingSkill, xpPerAction: 100, secondsPerAction: 16, skills: [gatheringSkill], bonus: 0.05 },
    { id: cattailBasket, name: "Cattail Basket", equipmentType: "basket",
      worth: 400, level: 18, skill: craftingSkill, xpPerAction: 400, secondsPerAction: 30, skills: [gatheringSkill], bonus: 0.1 },
    { id: smallCedarBasket, name: "Small Cedar Basket", equipmentType: "basket",
      worth: 600, level: 48, skill: craftingSkill, xpPerAction: 300, secondsPerAction: 16, skills: [gatheringSkill], bonus: 0.15 },
    { id: cedarBasket, name: "Cedar Basket", equipmentType: "basket",
      worth: 5000, level: 58, skill: craftingSkill, xpPerAction: 800, secondsPerAction: 30, skills: [gatheringSkill], bonus: 0.2 },
    { id: elderwoodBasket, name: "Elderwood Basket", equipmentType: "basket",
      worth: 25_000, level: 75, skill: craftingSkill, xpPerAction: 1500, secondsPerAction: 30, skills: [gatheringSkill], bonus: 0.25 },

    { id: dreamAxe, name: "Dream Axe", equipmentType: "axe", worth: 50_000, level: 86, skills: [woodcuttingSkill], bonus: 0.5, secondBonus: -0.75 },
    { id: handSaw, name: "Hand Saw", equipmentType: "adze", worth: 25_000, level: 70, skills: [carpentrySkill], bonus: 0.3 },
    { id: sturdyHandSaw, name: "Sturdy Hand Saw", equipmentType: "adze", worth: 50_000, level: 80, skills: [carpentrySkill], bonus: 0.4 },
    { id: dreamPickaxe, name: "Dream Pickaxe", equipmentType: "pickaxe",
      worth: 50_000, level: 86, skills: [miningSkill], bonus: 0.5, secondBonus: -0.75 },
    { id: jeweledPickaxe, name: "Jeweled Pickaxe", equipmentType: "pickaxe", worth: 60_000, level: 80, skills: [miningSkill], bonus: 0.1 },
  ],
};

// biome-ignore-all format: a record is one line of a table.
import { craftingSkill } from "../progression/ids";
import {
  amberRing, borealRing, cedarRing, elderwoodRing, fireOpalRing, goldRing, hemlockRing, jadeRing, lunarRing, mapleRing, oakRing,
  obsidianRing, redFirRing, sunstoneRing, turquoiseRing,
} from "./ids";
import type { ItemTable } from "./itemTable";
import type { CombatGearItem } from "./types";

/** Rings to fight with; others are skill gear or have an effect of their own. */
export const ringTable: ItemTable<CombatGearItem, "equipmentType"> = {
  shared: { kind: "combatGear", equipmentType: "ring" },
  rows: [
    { id: hemlockRing, name: "Hemlock Ring", worth: 10, level: 1, skill: craftingSkill, xpPerAction: 4, secondsPerAction: 4, stats: { health: 1 } },
    { id: redFirRing, name: "Red Fir Ring", worth: 25, level: 10, skill: craftingSkill, xpPerAction: 7, secondsPerAction: 5, stats: { health: 2 } },
    { id: oakRing, name: "Oak Ring", worth: 60, level: 20, skill: craftingSkill, xpPerAction: 12, secondsPerAction: 6, stats: { health: 3 } },
    { id: mapleRing, name: "Maple Ring", worth: 125, level: 35, skill: craftingSkill, xpPerAction: 24, secondsPerAction: 7, stats: { health: 5 } },
    { id: cedarRing, name: "Cedar Ring", worth: 300, level: 50, skill: craftingSkill, xpPerAction: 40, secondsPerAction: 8, stats: { health: 8 } },
    { id: elderwoodRing, name: "Elderwood Ring", worth: 900, level: 60, skill: craftingSkill, xpPerAction: 90, secondsPerAction: 10,
      stats: { health: 12 } },
    { id: goldRing, name: "Gold Ring", worth: 300, level: 25, skill: craftingSkill, xpPerAction: 20, secondsPerAction: 7,
      stats: { defence: 2, health: 2 } },
    { id: turquoiseRing, name: "Turquoise Ring", worth: 1000, level: 30, skill: craftingSkill, xpPerAction: 250, secondsPerAction: 10,
      stats: { attack: 2, strength: 2 } },
    { id: sunstoneRing, name: "Sunstone Ring", worth: 2400, level: 40, skill: craftingSkill, xpPerAction: 500, secondsPerAction: 10,
      stats: { attack: 3, strength: 2, defence: 1 } },
    { id: obsidianRing, name: "Obsidian Ring", worth: 8200, level: 55, skill: craftingSkill, xpPerAction: 1000, secondsPerAction: 10,
      stats: { attack: 1, strength: 1, defence: 6 } },
    { id: fireOpalRing, name: "Fire Opal Ring", worth: 10_000, level: 70, skill: craftingSkill, xpPerAction: 2000, secondsPerAction: 10,
      stats: { attack: 5, strength: 3, defence: 2 } },
    { id: jadeRing, name: "Jade Ring", worth: 50_000, level: 80, skill: craftingSkill, xpPerAction: 5000, secondsPerAction: 10,
      stats: { attack: 4, strength: 4, defence: 4, health: 4 } },
    { id: borealRing, name: "Boreal Ring", worth: 8500, level: 60, stats: { defence: 3, health: 3, mountain: 1, forest: 1 } },
    { id: lunarRing, name: "Lunar Ring", worth: 27_500, level: 77, skill: craftingSkill, xpPerAction: 2500, secondsPerAction: 10,
      stats: { defence: 8 } },
    { id: amberRing, name: "Amber Ring", worth: 5250, level: 52, skill: craftingSkill, xpPerAction: 1000, secondsPerAction: 10,
      stats: { attack: 2, strength: 6, defence: 2, health: 6 } },
  ],
};

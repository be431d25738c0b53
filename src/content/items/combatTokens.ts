// biome-ignore-all format: a record is one line of a table.
import {
  arborionEnemy, azuriteGolemEnemy, basaltGolemEnemy, copperGolemEnemy, elderGolemEnemy, mammothEnemy, mapleGolemEnemy, oakGolemEnemy,
  smilodonEnemy, timberDummyEasyEnemy, timberDummyHardEnemy, timberDummyNormalEnemy, yetiEnemy,
} from "../combat/ids";
import { enchantingSkill } from "../progression/ids";
import {
  arborionToken, azuriteGolemToken, basaltGolemToken, copperGolemToken, elderGolemToken, mapleGolemToken, oakGolemToken, primevalToken,
  timberDummyTokenEasy, timberDummyTokenHard, timberDummyTokenNormal, yetiToken,
} from "./ids";
import type { ItemTable } from "./itemTable";
import type { CombatTokenItem } from "./types";

/**
 * Describes tokens that each name the enemies they conjure. The kind common to the whole table
 * stands once in shared, and a row holds only what differs. conjuredEnemies is a list even for a
 * single enemy, because Primeval Token names two, the smilodon and the mammoth. Yeti Token has no
 * skill, xpPerAction or secondsPerAction, so code reading those fields must allow for their
 * absence; this is also why enchantingSkill is repeated per row instead of being shared. Rows
 * aren't sorted by level, and reward doesn't follow it: Arborion at level 75 gives 2500 xp per 20
 * seconds, Elder Golem at 85 gives 800.
 */
export const combatTokenTable: ItemTable<CombatTokenItem> = {
  shared: { kind: "combatToken" },
  rows: [
    { id: oakGolemToken, name: "Oak Golem Token", imageFile: "enchant_oak_golem.png",
      worth: 104, level: 25, skill: enchantingSkill, xpPerAction: 50, secondsPerAction: 20, conjuredEnemies: [oakGolemEnemy] },
    { id: mapleGolemToken, name: "Maple Golem Token", imageFile: "enchant_maple_golem.png",
      worth: 210, level: 55, skill: enchantingSkill, xpPerAction: 150, secondsPerAction: 20, conjuredEnemies: [mapleGolemEnemy] },
    { id: elderGolemToken, name: "Elder Golem Token", imageFile: "enchant_elderwood_golem.png",
      worth: 1160, level: 85, skill: enchantingSkill, xpPerAction: 800, secondsPerAction: 20, conjuredEnemies: [elderGolemEnemy] },
    { id: copperGolemToken, name: "Copper Golem Token", imageFile: "enchant_copper_golem.png",
      worth: 88, level: 10, skill: enchantingSkill, xpPerAction: 30, secondsPerAction: 20, conjuredEnemies: [copperGolemEnemy] },
    { id: azuriteGolemToken, name: "Azurite Golem Token", imageFile: "enchant_azurite_golem.png",
      worth: 256, level: 40, skill: enchantingSkill, xpPerAction: 100, secondsPerAction: 20, conjuredEnemies: [azuriteGolemEnemy] },
    { id: arborionToken, name: "Arborion Token", imageFile: "enchant_arborion.png",
      worth: 12_000, level: 75, skill: enchantingSkill, xpPerAction: 2500, secondsPerAction: 20, conjuredEnemies: [arborionEnemy] },
    { id: basaltGolemToken, name: "Basalt Golem Token", imageFile: "enchant_basalt_golem.png",
      worth: 997, level: 70, skill: enchantingSkill, xpPerAction: 400, secondsPerAction: 20, conjuredEnemies: [basaltGolemEnemy] },
    { id: timberDummyTokenEasy, name: "Timber Dummy Token - Easy", imageFile: "enchant_timber_dummy_easy.png",
      worth: 90, level: 39, skill: enchantingSkill, xpPerAction: 100, secondsPerAction: 20, conjuredEnemies: [timberDummyEasyEnemy] },
    { id: timberDummyTokenNormal, name: "Timber Dummy Token - Normal", imageFile: "enchant_timber_dummy_normal.png",
      worth: 200, level: 59, skill: enchantingSkill, xpPerAction: 150, secondsPerAction: 20, conjuredEnemies: [timberDummyNormalEnemy] },
    { id: timberDummyTokenHard, name: "Timber Dummy Token - Hard", imageFile: "enchant_timber_dummy_hard.png",
      worth: 400, level: 79, skill: enchantingSkill, xpPerAction: 440, secondsPerAction: 20, conjuredEnemies: [timberDummyHardEnemy] },
    { id: primevalToken, name: "Primeval Token", imageFile: "enchant_primeval.png",
      worth: 500, level: 61, skill: enchantingSkill, xpPerAction: 200, secondsPerAction: 20, conjuredEnemies: [smilodonEnemy, mammothEnemy] },
    { id: yetiToken, name: "Yeti Token", worth: 4000, level: 70, conjuredEnemies: [yetiEnemy] },
  ],
};

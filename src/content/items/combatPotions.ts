// biome-ignore-all format: a record is one line of a table.
import { alchemySkill, attackSkill, defenceSkill, miningSkill, strengthSkill } from "../progression/ids";
import {
  ancientCombatPotion, attackPotion, basicWeaponPoison, defencePotion, etherealElixir, frostyFocusPotion, headhunterPotion,
  majorAttackPotion, majorDefencePotion, majorStrengthPotion, minerDefencePotion, minorAttackPotion, minorStrengthPotion,
  potionOfProvenance, prospectorsPotion, reflectingPotion, soulboundSalve, strengthPotion, ultraAttackPotion, ultraDefencePotion,
  ultraStrengthPotion, visionPotion, weaponPoison,
} from "./ids";
import type { ItemTable } from "./itemTable";
import type { EffectConsumableItem } from "./types";

/**
 * The shared skill is the one that brews the potion; the skills it raises stand in
 * skillLevelBoosts as pairs of skill and levels. One potion can hold several pairs: Miner Defence
 * adds 1 to both mining and defence. Attack goes up by 1, 3, 7 and 12 through its four strengths.
 * The shared usableNow serves rows that name none; Miner Defence and Vision name their own.
 * Vision's duration of 180_000 milliseconds is 3 minutes. Rows without an effect, such as the
 * weapon poisons, carry no numbers for what they do; the +1 and +3 shown for those two stand in
 * consumableChipRows.
 */
export const combatPotionTable: ItemTable<EffectConsumableItem, "skill" | "usableNow"> = {
  shared: { kind: "effectConsumable", skill: alchemySkill, usableNow: "combat" },
  rows: [
    { id: minorAttackPotion, name: "Minor Attack Potion", worth: 12, level: 1, xpPerAction: 4, secondsPerAction: 4,
      effect: { skillLevelBoosts: [[attackSkill, 1]] } },
    { id: minorStrengthPotion, name: "Minor Strength Potion", worth: 18, level: 5, xpPerAction: 5, secondsPerAction: 4,
      effect: { skillLevelBoosts: [[strengthSkill, 1]] } },
    { id: minerDefencePotion, name: "Miner Defence Potion", worth: 28, level: 10, xpPerAction: 6, secondsPerAction: 4,
      effect: { skillLevelBoosts: [[miningSkill, 1], [defenceSkill, 1]] }, usableNow: "miningSpotOrCombat" },
    { id: attackPotion, name: "Attack Potion", worth: 40, level: 12, xpPerAction: 16, secondsPerAction: 10,
      effect: { skillLevelBoosts: [[attackSkill, 3]] } },
    { id: strengthPotion, name: "Strength Potion", worth: 80, level: 15, xpPerAction: 18, secondsPerAction: 10,
      effect: { skillLevelBoosts: [[strengthSkill, 3]] } },
    { id: defencePotion, name: "Defence Potion", worth: 160, level: 20, xpPerAction: 20, secondsPerAction: 10,
      effect: { skillLevelBoosts: [[defenceSkill, 3]] } },
    { id: majorAttackPotion, name: "Major Attack Potion", worth: 350, level: 55, xpPerAction: 160, secondsPerAction: 20,
      effect: { skillLevelBoosts: [[attackSkill, 7]] } },
    { id: majorStrengthPotion, name: "Major Strength Potion", worth: 400, level: 60, xpPerAction: 180, secondsPerAction: 20,
      effect: { skillLevelBoosts: [[strengthSkill, 7]] } },
    { id: majorDefencePotion, name: "Major Defence Potion", worth: 450, level: 65, xpPerAction: 200, secondsPerAction: 20,
      effect: { skillLevelBoosts: [[defenceSkill, 7]] } },
    { id: ultraAttackPotion, name: "Ultra Attack Potion", worth: 500, level: 80, xpPerAction: 600, secondsPerAction: 20,
      effect: { skillLevelBoosts: [[attackSkill, 12]] } },
    { id: ultraStrengthPotion, name: "Ultra Strength Potion", worth: 600, level: 85, xpPerAction: 800, secondsPerAction: 20,
      effect: { skillLevelBoosts: [[strengthSkill, 12]] } },
    { id: ultraDefencePotion, name: "Ultra Defence Potion", worth: 700, level: 90, xpPerAction: 1000, secondsPerAction: 20,
      effect: { skillLevelBoosts: [[defenceSkill, 12]] } },
    { id: weaponPoison, name: "Weapon Poison", worth: 610, level: 78, xpPerAction: 275, secondsPerAction: 10 },
    { id: basicWeaponPoison, name: "Basic Weapon Poison", worth: 240, level: 27, xpPerAction: 60, secondsPerAction: 24 },
    { id: headhunterPotion, name: "Headhunter Potion", worth: 5500, level: 33, xpPerAction: 500, secondsPerAction: 50 },
    { id: visionPotion, name: "Vision Potion", worth: 500, level: 82, xpPerAction: 1000, secondsPerAction: 20,
      effect: { duration: 180_000 }, usableNow: "reflectedRealm" },
    { id: reflectingPotion, name: "Reflecting Potion", worth: 1250, level: 48, xpPerAction: 110, secondsPerAction: 18 },
    { id: prospectorsPotion, name: "Prospector's Potion", worth: 580, level: 48, xpPerAction: 150, secondsPerAction: 12 },
    { id: potionOfProvenance, name: "Potion of Provenance", worth: 520, level: 42, xpPerAction: 120, secondsPerAction: 12 },
    { id: etherealElixir, name: "Ethereal Elixir", worth: 675, level: 73, xpPerAction: 300, secondsPerAction: 12 },
    { id: soulboundSalve, name: "Soulbound Salve", worth: 1200, level: 88, xpPerAction: 770, secondsPerAction: 12 },
    { id: ancientCombatPotion, name: "Ancient Combat Potion", worth: 1280, level: 80, xpPerAction: 400, secondsPerAction: 12 },
    { id: frostyFocusPotion, name: "Frosty Focus Potion", worth: 1320, level: 63, xpPerAction: 480, secondsPerAction: 12 },
  ],
};

import { strongestRegionValue } from "../../catalogue/enemyStats";
import { saltbladeTargets } from "../../content/combat/specialWeapons";
import type { EnemyId } from "../../content/combat/types";
import { helmSlot, ringSlot, shieldSlot, weaponSlot } from "../../content/inventory/ids";
import {
  alchemistsMask,
  ancientCombatPotion,
  arborbiter,
  basicWeaponPoison,
  echosEmbrace,
  enchantBodyDamageI,
  eternalCandle,
  etherealElixir,
  flamebringer,
  floodbringer,
  frostyFocusPotion,
  mirroredMask,
  offensiveCandle,
  prismaticBlade,
  reflectingPotion,
  saltblade,
  snowStaff,
  soulboundSalve,
  steadyStaff,
  tomeOfWater,
  weaponPoison,
} from "../../content/items/ids";
import type { ItemId } from "../../content/items/types";
import {
  attackSkill,
  defenceSkill,
  strengthSkill,
  teachingFearlessFighter,
  teachingGiantSlayer,
  teachingToxicPersonality,
} from "../../content/progression/ids";
import { activeCombatSpot } from "../../player/activity/activeSpot";
import { isEffectRunning } from "../../player/effects/runningEffects";
import { currentEnemy } from "../../player/fight/currentEnemy";
import { effectiveEnemyStats } from "../../player/fight/effectiveEnemyStats";
import { giantSlayerBonus, maxHit } from "../../player/fight/rolls";
import { isItemEquipped, slotHoldsItem } from "../../player/gear/equipmentSlots";
import { totalAttackBonus, totalDefenceBonus, totalStrengthBonus } from "../../player/gear/gearSums";
import { combatStatsLevel, getCombatLevel } from "../../player/levels/combatLevel";
import { effectiveSkillLevel } from "../../player/levels/effectiveSkillLevel";
import { getUpgradeCurrentValue, isPerkComplete } from "../../player/levels/perks";
import { whileConditionsHold, whileConditionsHoldFor } from "../../state/conditions";
import { getEquippedItemId } from "../../state/values";
import { critChanceBonus } from "./critChance";
import { poisonDamage } from "./damage";
import type { ShownDamage } from "./fightDisplay";

/** Every tenth blow of these weapons is followed by a great one. */
const floodWeapons = [
  { weapon: floodbringer, type: "flood", damage: 50 },
  { weapon: flamebringer, type: "fire", damage: 100 },
] as const;

/** The least damage of a player's blow. */
export function minimumPlayerDamage() {
  const byWeapon =
    (slotHoldsItem(weaponSlot, steadyStaff) ? 10 : 0) + (slotHoldsItem(weaponSlot, snowStaff) ? 20 : 0);
  return byWeapon + (isEffectRunning(frostyFocusPotion) ? 10 : 0);
}

/** Whether the Saltblade hits this enemy harder. */
export function isSlayerTarget(enemy: EnemyId) {
  return slotHoldsItem(weaponSlot, saltblade) && saltbladeTargets.includes(enemy);
}

/** Whether the Prismatic Blade hits this enemy harder: it does so to every enemy of a region. */
export function isRegionWeaponTarget(enemy: EnemyId | undefined) {
  return (
    enemy !== undefined &&
    slotHoldsItem(weaponSlot, prismaticBlade) &&
    strongestRegionValue(effectiveEnemyStats(enemy)) >= 1
  );
}

/** Not kept by `whileConditionsHold`: each spice that an enemy leaves behind adds to it. */
export function playerAttack() {
  return effectiveSkillLevel(attackSkill) + totalAttackBonus();
}

/** The player as a fighter, whoever the enemy is. */
export const playerInFight = whileConditionsHold(() => {
  const alchemistsMaskWorn = slotHoldsItem(helmSlot, alchemistsMask);
  const wields = (weapon: ItemId) => slotHoldsItem(weaponSlot, weapon);
  return {
    defence: effectiveSkillLevel(defenceSkill) + totalDefenceBonus(),
    /** Without gear: some of it takes strength from the enemy that stands there. */
    strengthLevel: effectiveSkillLevel(strengthSkill),
    critChanceBonus: critChanceBonus(),
    everyHitIsCritical: isEffectRunning(tomeOfWater),
    /** Only the ring itself has the power; an enchantment takes its place. */
    criticalRolls: getEquippedItemId(ringSlot) === echosEmbrace ? 3 : 2,
    minimumDamage: minimumPlayerDamage(),
    poison: poisonDamage({
      weaponPoisonRuns: isEffectRunning(weaponPoison),
      basicWeaponPoisonRuns: isEffectRunning(basicWeaponPoison),
      alchemistsMaskWorn,
      toxicPersonality: getUpgradeCurrentValue(teachingToxicPersonality),
    }),
    ancientCombatPotionRuns: isEffectRunning(ancientCombatPotion),
    soulboundSalveRuns: isEffectRunning(soulboundSalve),
    floodWeapon: floodWeapons.find(({ weapon }) => wields(weapon)),
    wieldsOffensiveCandle: wields(offensiveCandle),
    wieldsArborbiter: wields(arborbiter),
    carriesEternalCandle: slotHoldsItem(shieldSlot, eternalCandle),
    etherealElixirRuns: isEffectRunning(etherealElixir),
    softensBlows: isItemEquipped(enchantBodyDamageI),
    reflection: {
      mirroredMaskWorn: slotHoldsItem(helmSlot, mirroredMask),
      reflectingPotionRuns: isEffectRunning(reflectingPotion),
      alchemistsMaskWorn,
    },
  };
});

/** What the player can do to an enemy. */
export const playerAgainst = whileConditionsHoldFor((enemy: EnemyId) => {
  const stats = effectiveEnemyStats(enemy);
  const enemyLevel = combatStatsLevel(stats);
  const giantSlayer = giantSlayerBonus(getUpgradeCurrentValue(teachingGiantSlayer), enemyLevel);
  return {
    enemyDefence: stats.defence,
    isOfForest: stats.forest > 0,
    giantSlayer,
    isSlayerTarget: isSlayerTarget(enemy),
    isRegionWeaponTarget: isRegionWeaponTarget(enemy),
    /** How far the enemy's level is above the player's, with the teaching Fearless Fighter; else 0. */
    levelsAbove: isPerkComplete(teachingFearlessFighter) ? enemyLevel - getCombatLevel() : 0,
  };
});

/** The most that a plain blow does to an enemy before what gear and potions make of it. */
export function playerMaxHit(enemy: EnemyId) {
  return maxHit(playerInFight().strengthLevel + totalStrengthBonus(), playerAgainst(enemy).giantSlayer);
}

/** Below this, no hit is marked as the highest possible. */
const leastProudHit = 10;

/** Whether a blow to the enemy that the player fights did as much as a plain one can; a flood does twice that. */
export function isMaxHit({ amount, type }: ShownDamage) {
  const location = activeCombatSpot();
  const enemy = location && currentEnemy(location.id);
  if (enemy === undefined || amount < leastProudHit) return false;
  return amount === playerMaxHit(enemy) * (type === "flood" ? 2 : 1);
}

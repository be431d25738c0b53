import { enemyById } from "../../catalogue/enemies";
import { isSkillGear } from "../../catalogue/itemKinds";
import { thirstThief } from "../../content/items/ids";
import type { SkillId } from "../../content/progression/types";
import { whileConditionsHold, whileConditionsHoldFor } from "../../state/conditions";
import { activeCombatSpot } from "../activity/activeSpot";
import { currentEnemy } from "../fight/currentEnemy";
import { effectiveEnemyStats } from "../fight/effectiveEnemyStats";
import { isItemEquipped, wornPieces } from "./equipmentSlots";
import { wornCombatStats } from "./wornStats";

export const totalAttackBonus = () => wornCombatStats().attack;
export const totalDefenceBonus = () => wornCombatStats().defence;
const wieldsThirstThief = whileConditionsHold(() => isItemEquipped(thirstThief));

/** With the Thirst Thief, what an enemy of the ocean loses goes to the player. */
export function totalStrengthBonus() {
  const spot = activeCombatSpot();
  const enemy = spot && wieldsThirstThief() ? enemyById(currentEnemy(spot.id)) : undefined;
  const stats = enemy && effectiveEnemyStats(enemy.id);
  if (!enemy || !stats || stats.ocean <= 0) return wornCombatStats().strength;
  return wornCombatStats().strength + (enemy.baseStats.strength ?? 0) - stats.strength;
}

/** The share of XP that worn gear adds: pieces in the skill's own slots, and those made for the skill. */
export const gearXpBonus = whileConditionsHoldFor((skill: SkillId) =>
  wornPieces().reduce((bonus, { slot, item }) => {
    const serves = isSkillGear(item) && (slot.skill === skill || item.skills.includes(skill));
    // Each piece works on what the others leave.
    return serves ? bonus + (1 - bonus) * item.secondBonus : bonus;
  }, 0),
);

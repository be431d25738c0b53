import { currentEnemy } from "../combat/currentEnemy";
import { effectiveEnemyStats } from "../combat/effectiveEnemyStats";
import { enemyById } from "../combat/enemies";
import { thirstThief } from "../items/data/ids";
import { isSkillGear } from "../items/itemKinds";
import { activeCombatSpot } from "../skills/activeSpot";
import { whileConditionsHold, whileConditionsHoldFor } from "../state/conditions";
import { sumOfWornStats } from "./equipment";
import { isItemEquipped, wornPieces } from "./equipmentSlots";

export const totalAttackBonus = whileConditionsHold(() => sumOfWornStats("attack"));
export const totalDefenceBonus = whileConditionsHold(() => sumOfWornStats("defence"));
const wornStrength = whileConditionsHold(() => sumOfWornStats("strength"));

/** With the Thirst Thief, what an enemy of the ocean loses goes to the player. */
export function totalStrengthBonus() {
  const spot = activeCombatSpot();
  const enemy = spot && isItemEquipped(thirstThief) ? enemyById(currentEnemy(spot.id)) : undefined;
  const stats = enemy && effectiveEnemyStats(enemy.id);
  if (!enemy || !stats || stats.ocean <= 0) return wornStrength();
  return wornStrength() + (enemy.baseStats.strength ?? 0) - stats.strength;
}

/** The worn pieces that serve a skill: those in its own slots, and those made for it. */
export const wornGearOfSkill = whileConditionsHoldFor((skill: number) =>
  wornPieces()
    .filter(({ slot, item }) => isSkillGear(item) && (slot.skill === skill || item.skills.includes(skill)))
    .map(({ item }) => item)
    .filter(isSkillGear),
);

/** The share of XP that worn gear adds; each piece works on what the others leave. */
export const gearXpBonus = whileConditionsHoldFor((skill: number) =>
  wornGearOfSkill(skill).reduce((bonus, { secondBonus }) => bonus + (1 - bonus) * secondBonus, 0),
);

/*
 * Estimates in milliseconds how long the player survives at the active combat place, working with
 * averages over the enemies there. Food and current health form one pool, which is divided by the
 * expected damage of an enemy blow. That number of blows becomes a number of fights, so that the
 * pauses between enemies count too. Both ways out end in `withSafety`, and undefined means that no
 * defeat can be foretold.
 */
import { enemiesOfLocation } from "../../../catalogue/enemies";
import { attackSkill, defenceSkill, strengthSkill } from "../../../content/progression/ids";
import { activeCombatSpot } from "../../../player/activity/activeSpot";
import { countItemInInventory } from "../../../player/bags/bags";
import { effectiveEnemyStats } from "../../../player/fight/effectiveEnemyStats";
import { maxHit } from "../../../player/fight/rolls";
import { totalAttackBonus, totalDefenceBonus, totalStrengthBonus } from "../../../player/gear/gearSums";
import { foodHealAmount } from "../../../player/knowledge/itemValues";
import { effectiveSkillLevel } from "../../../player/levels/effectiveSkillLevel";
import { getCurrentPlayerHealth, getEquippedFood } from "../../../state/values";
import { playerAttackIntervalMillis } from "../../combat/attackIntervals";
import { hitChancePercent } from "../../combat/hitChancePercent";
import { nextEnemyDelayMillis } from "../../combat/nextEnemyDelay";
import { playerAgainst } from "../../combat/playerInFight";

/** Fights go better or worse than on average. */
const safetyFactor = 1.1;
/**
 * Added after the factor, so even a tiny estimate ends above a minute: 100,000 ms becomes 110,000
 * + 60,000 = 170,000.
 */
const safetyMillis = 60_000;

/**
 * An empty list would give NaN; the caller has returned before when the place has no enemies.
 */
function mean(values: readonly number[]) {
  return values.reduce((sum, value) => sum + value, 0) / values.length;
}

/** How long health and food last against the enemies of the place; nothing when nobody there can hurt the player. */
export function estimateDefeatMillis(): number | undefined {
  const location = activeCombatSpot();
  const food = getEquippedFood();
  const enemies = location ? enemiesOfLocation(location) : [];
  const [first] = enemies;
  if (!first || food === undefined) return undefined;

  const stats = enemies.map(({ id }) => effectiveEnemyStats(id));
  // Cut to whole numbers: attacks of 10 and 13 count as 11.
  const meanOf = (stat: "attack" | "strength" | "defence") => Math.trunc(mean(stats.map((one) => one[stat])));
  const enemyBlowMillis = mean(enemies.map((enemy) => enemy.attackIntervalSeconds)) * 1000;
  const defence = effectiveSkillLevel(defenceSkill) + totalDefenceBonus();
  // Expected damage, misses included: a 50 percent chance with a highest hit of 8 gives 0.5 * 4 =
  // 2.
  const damageOfBlow =
    (hitChancePercent(meanOf("attack") - defence) / 100) * (maxHit(meanOf("strength")) / 2);
  if (damageOfBlow <= 0) return undefined;
  const health = foodHealAmount(food) * countItemInInventory(food) + getCurrentPlayerHealth();
  const blowsToDefeat = health / damageOfBlow;

  const attack = effectiveSkillLevel(attackSkill) + totalAttackBonus();
  const hitShare = hitChancePercent(attack - meanOf("defence")) / 100;
  // A player who can't hit ends no fight, so blows follow each other without pauses.
  if (hitShare <= 0) return withSafety(blowsToDefeat * enemyBlowMillis);
  const strength = effectiveSkillLevel(strengthSkill) + totalStrengthBonus();
  const damage = hitShare * (maxHit(strength, playerAgainst(first.id).giantSlayer) / 2);
  const fightMillis = (mean(stats.map((one) => one.health)) / damage) * playerAttackIntervalMillis();
  // With 100 blows to defeat, fights of 20 s and a blow each 2 s, 10 blows fall in a fight, which
  // makes 10 fights. A pause of 3 s then gives 10 * 23 = 230 s.
  const fights = blowsToDefeat / (fightMillis / enemyBlowMillis);
  return withSafety(fights * (fightMillis + nextEnemyDelayMillis()));
}

/**
 * Zero and NaN fail the comparison as well and give undefined.
 */
function withSafety(millis: number) {
  return millis > 0 ? Math.trunc(millis * safetyFactor + safetyMillis) : undefined;
}

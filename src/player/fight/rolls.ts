import { randomBelow } from "../../device/chance";
import { whileConditionsHoldFor } from "../../state/conditions";
import { engineChance } from "../../state/engineChance";
import { getUpgradeCurrentValue, perkForId } from "../levels/perks";

export type HitType = "hit" | "miss" | "crit";

export const baseCritChance = 0.1;

/**
 * How a blow falls. Of equal fighters 49 blows in 100 land, and one of ten of these is critical;
 * `critChanceBonus` is what the player adds to that share.
 */
export function rollHitType(
  attack: number,
  defence: number,
  critChanceBonus = 0,
  chance = engineChance,
): HitType {
  const threshold = 50 - ((attack - defence) * 3) / 4;
  if (randomBelow(100, chance) <= threshold) return "miss";
  return chance() < baseCritChance + critChanceBonus ? "crit" : "hit";
}

/** Whether the Ethereal Elixir turns an enemy's plain hit into a miss; critical ones get through. */
export function rollHitNegated(chance = engineChance) {
  return randomBelow(4, chance) === 0;
}

/** What the teaching Giant Slayer adds to the largest hit on an enemy; its value is 0 until it is learned. */
export function giantSlayerBonus(teachingValue: number, enemyLevel: number) {
  if (teachingValue < 1) return 0;
  if (Math.trunc(teachingValue) + enemyLevel >= 120) return 3;
  if (enemyLevel >= 80) return 2;
  return enemyLevel >= 40 ? 1 : 0;
}

export function maxHit(strength: number, bonus = 0) {
  return Math.trunc(strength / 3) + 1 + bonus;
}

/**
 * A blow's damage, each roll from 1 to `highest`. A critical blow of the player has two rolls, with Echo's
 * Embrace three; an enemy's has one all the same.
 */
export function rollDamage(highest: number, { rolls = 1, minimum = 0 } = {}, chance = engineChance) {
  let damage = 0;
  for (let roll = 0; roll < rolls; roll++) damage += 1 + randomBelow(highest, chance);
  return Math.max(damage, minimum);
}

/** How likely a teaching takes effect. One whose value is no chance always does. */
const procChance = whileConditionsHoldFor((teaching: number) =>
  perkForId(teaching)?.valueIsPercent ? getUpgradeCurrentValue(teaching) : 1,
);

/** Whether a teaching takes effect this time. */
export function rollProcChance(teaching: number, chance = engineChance) {
  const value = procChance(teaching);
  return value > 0 && (value >= 1 || chance() < value);
}

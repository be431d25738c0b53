import type { GearRegionTotals } from "../../combat/types";
import { bodySlot } from "../../inventory/data/ids";
import {
  enchantWeaponForestForce,
  gloamDuster,
  iceBreaker,
  thirstThief,
  tomeOfIce,
} from "../../items/data/ids";
import type { CombatStats } from "../../items/types";
import { petThomas } from "../../progression/data/ids";
import { addCombatStats, fullStats } from "../../records/combatStats";
import { enemyById } from "../../records/enemies";
import { type EnemyOpponent, enemyStatsAgainst } from "../../records/enemyStats";
import { isCombatGear } from "../../records/itemKinds";
import { whileConditionsHold, whileConditionsHoldFor } from "../../state/conditions";
import { isEffectRunning } from "../effects/runningEffects";
import { isItemEquipped, slotHoldsItem, wornPieces } from "../gear/equipmentSlots";
import { adjustedGearStats } from "../gear/gearBonuses";
import { isPetUnlocked } from "../levels/pets";

/** What the worn gear protects from in each region. The Gloam Duster doubles what legs and boots do. */
export function gearRegionTotals(): GearRegionTotals {
  const dusterWorn = slotHoldsItem(bodySlot, gloamDuster);
  let totals = fullStats({});
  for (const { item } of wornPieces()) {
    if (!isCombatGear(item)) continue;
    const stats = adjustedGearStats(item);
    totals = addCombatStats(totals, stats);
    const doubled = item.equipmentType === "legs" || item.equipmentType === "boots";
    if (dusterWorn && doubled) totals = addCombatStats(totals, stats);
  }
  return totals;
}

const opponentOfEnemies = whileConditionsHold(
  (): EnemyOpponent => ({
    protection: gearRegionTotals(),
    hasThomas: isPetUnlocked(petThomas),
    wieldsForestForce: isItemEquipped(enchantWeaponForestForce),
    tomeOfIceRuns: isEffectRunning(tomeOfIce),
    wearsIceBreaker: isItemEquipped(iceBreaker),
    wearsThirstThief: isItemEquipped(thirstThief),
  }),
);

/** The numbers that an enemy fights with now, against the player as dressed and prepared. */
export const effectiveEnemyStats = whileConditionsHoldFor((enemyId: number): CombatStats => {
  const enemy = enemyById(enemyId);
  return enemy ? enemyStatsAgainst(opponentOfEnemies(), enemy) : fullStats({});
});

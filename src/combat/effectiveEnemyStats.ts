/*
 * Works out the numbers an enemy fights with from what the player wears and owns. The stats of the
 * worn gear are added up slot by slot, then handed to `enemyStatsAgainst` together with a few
 * yes-or-no facts. No result is kept here, so each call reads the equipment afresh.
 */
import { allEquipmentSlots } from "../inventory/data/equipmentSlots";
import { bodySlot } from "../inventory/data/ids";
import { isItemEquipped, slotHoldsItem } from "../inventory/equipmentSlots";
import { addCombatStats, fullStats } from "../items/combatStats";
import { enchantWeaponForestForce, gloamDuster, iceBreaker, thirstThief } from "../items/data/ids";
import { adjustedGearStats } from "../items/gearBonuses";
import { isCombatGear } from "../items/itemKinds";
import { itemForId } from "../items/itemLookup";
import type { CombatStats } from "../items/types";
import { petThomas } from "../progression/data/ids";
import { isPetUnlocked } from "../progression/pets";
import { getEquippedItemId } from "../state/values";
import { enemyById } from "./enemies";
import { enemyStatsAgainst } from "./enemyStats";
import type { GearRegionTotals } from "./types";

/** What the worn gear protects from in each region. The Gloam Duster doubles what legs and boots do. */
export function gearRegionTotals(): GearRegionTotals {
  // Asked before the loop, so the order of the slots doesn't matter.
  const dusterWorn = slotHoldsItem(bodySlot, gloamDuster);
  let totals = fullStats({});
  for (const { id } of allEquipmentSlots) {
    const piece = itemForId(getEquippedItemId(id));
    // Slots that hold no combat gear add nothing.
    if (!isCombatGear(piece)) continue;
    // Adjusted before any doubling, so the bonuses of the piece are doubled with it.
    const stats = adjustedGearStats(piece);
    totals = addCombatStats(totals, stats);
    const doubled = piece.equipmentType === "legs" || piece.equipmentType === "boots";
    // The same stats are added a second time: boots that give 3 count as 6.
    if (dusterWorn && doubled) totals = addCombatStats(totals, stats);
  }
  return totals;
}

/** The numbers that an enemy fights with now, against the player as dressed and prepared. */
export function effectiveEnemyStats(enemyId: number): CombatStats {
  const enemy = enemyById(enemyId);
  // An unknown id gives the stats of an empty record, not an error.
  if (!enemy) return fullStats({});
  return enemyStatsAgainst(
    {
      protection: gearRegionTotals(),
      hasThomas: isPetUnlocked(petThomas),
      wieldsForestForce: isItemEquipped(enchantWeaponForestForce),
      wearsIceBreaker: isItemEquipped(iceBreaker),
      wearsThirstThief: isItemEquipped(thirstThief),
    },
    enemy,
  );
}

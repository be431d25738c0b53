/*
 * Adds up what raises the player's chance of a critical blow: worn enchantments, a hat, a teaching
 * and a legacy. The parts are summed as shares of one, not multiplied.
 */
import { bodySlot, helmSlot, legsSlot } from "../../content/inventory/ids";
import {
  enchantBodyCriticalHitI,
  enchantHelmCriticalHitI,
  enchantLegsCriticalHitI,
  luckyHat,
} from "../../content/items/ids";
import { legacyTelegraph, teachingSkookumSwings } from "../../content/progression/ids";
import { isItemEquipped, slotHoldsItem } from "../../player/gear/equipmentSlots";
import { getUpgradeCurrentValue, perkLevel } from "../../player/levels/perks";
import { enchantmentValue } from "./enchantmentValue";

const criticalEnchantments = [
  [legsSlot, enchantLegsCriticalHitI],
  [bodySlot, enchantBodyCriticalHitI],
  [helmSlot, enchantHelmCriticalHitI],
] as const;

/** What worn gear adds to the chance of a critical blow. */
export function critChanceGearBonus() {
  // An enchantment counts only in its own slot. The hat gives the starting sum, so with it and one
  // enchantment worth 0.03 the result is 0.08.
  return criticalEnchantments
    .filter(([slot, enchantment]) => slotHoldsItem(slot, enchantment))
    .reduce(
      (sum, [, enchantment]) => sum + enchantmentValue(enchantment),
      isItemEquipped(luckyHat) ? 0.05 : 0,
    );
}

/** What the player adds to the chance of a critical blow. */
export function critChanceBonus() {
  const telegraph = perkLevel(legacyTelegraph) >= 1 ? 0.4 : 0;
  return getUpgradeCurrentValue(teachingSkookumSwings) + critChanceGearBonus() + telegraph;
}

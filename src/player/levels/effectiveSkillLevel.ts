/*
 * Works out a skill's level as the learned level plus the boosts of running consumables. Condition
 * effects are summed first and the stacking effect is added afterwards, multiplied by its count.
 * Both take their boosts from the same per-item map, in which the worn mask may already have
 * doubled them.
 */
import { isEffectConsumable } from "../../catalogue/itemKinds";
import { itemForId } from "../../catalogue/itemLookup";
import { helmSlot } from "../../content/inventory/ids";
import { specialConsumables } from "../../content/items/gearSets";
import { alchemistsMask } from "../../content/items/ids";
import type { ItemId } from "../../content/items/types";
import type { SkillId } from "../../content/progression/types";
import { whileConditionsHoldFor } from "../../state/conditions";
import { isConditionEffect, runningEffects, stackedEffects, stackingEffect } from "../effects/runningEffects";
import { slotHoldsItem } from "../gear/equipmentSlots";
import { learnedSkillLevel } from "./levels";

/** The levels that running consumables add to each skill; some take levels away. */
const levelBoostsOf = whileConditionsHoldFor((itemId: ItemId): ReadonlyMap<number, number> => {
  const item = itemForId(itemId);
  const factor = slotHoldsItem(helmSlot, alchemistsMask) && !specialConsumables.includes(itemId) ? 2 : 1;
  const boosts = new Map<number, number>();
  for (const [skill, levels] of isEffectConsumable(item) ? item.effect.skillLevelBoosts : []) {
    // Entries for the same skill add up instead of replacing one another.
    boosts.set(skill, (boosts.get(skill) ?? 0) + factor * levels);
  }
  return boosts;
});

function boostOf(itemId: ItemId, skill: SkillId) {
  return levelBoostsOf(itemId).get(skill) ?? 0;
}

const levelOfConditions = whileConditionsHoldFor((skill: SkillId) =>
  runningEffects()
    .filter(isConditionEffect)
    .reduce((level, { itemId }) => level + boostOf(itemId, skill), learnedSkillLevel(skill)),
);

/** The level that decides what the player can do: what was learned, and what running consumables add. */
export function effectiveSkillLevel(skill: SkillId) {
  // Read outside the condition wrappers, so the count is taken afresh at each call; a count of 0
  // skips the boost lookup.
  const stacked = stackedEffects();
  return levelOfConditions(skill) + (stacked && stacked * boostOf(stackingEffect, skill));
}

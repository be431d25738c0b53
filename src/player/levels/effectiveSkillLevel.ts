import { helmSlot } from "../../inventory/data/ids";
import { specialConsumables } from "../../items/data/gearSets";
import { alchemistsMask } from "../../items/data/ids";
import { isEffectConsumable } from "../../records/itemKinds";
import { itemForId } from "../../records/itemLookup";
import { activePotions } from "../effects/runningEffects";
import { slotHoldsItem } from "../gear/equipmentSlots";
import { learnedSkillLevel } from "./levels";

/** The levels that a running consumable adds to the skill; some take levels away. */
function levelBoost(itemId: number, skill: number) {
  const item = itemForId(itemId);
  if (!isEffectConsumable(item)) return 0;
  const levels = item.effect.skillLevelBoosts
    .filter(([boosted]) => boosted === skill)
    .reduce((sum, [, amount]) => sum + amount, 0);
  const isDoubled = slotHoldsItem(helmSlot, alchemistsMask) && !specialConsumables.includes(itemId);
  return isDoubled ? 2 * levels : levels;
}

/** The level that decides what the player can do: what was learned, and what running consumables add. */
export function effectiveSkillLevel(skill: number) {
  return activePotions().reduce(
    (level, itemId) => level + levelBoost(itemId, skill),
    learnedSkillLevel(skill),
  );
}

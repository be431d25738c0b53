import { tomeItems } from "../../content/items/gearSets";
import {
  ancientCombatPotion,
  enchantBootsEnemyTimeI,
  enchantBootsEnemyTimeII,
  frontierFastlane,
} from "../../content/items/ids";
import type { ItemId } from "../../content/items/types";
import { isEchoPreparationOver } from "../../player/activity/echoPreparation";
import { activePotions, isEffectRunning } from "../../player/effects/runningEffects";
import { isItemEquipped } from "../../player/gear/equipmentSlots";
import { whileConditionsHold } from "../../state/conditions";
import { enchantmentValue } from "./enchantmentValue";

/** Enemies come faster while an effect of these runs. */
export function isTomeOrFastlaneEffect(item: ItemId) {
  return item === frontierFastlane || tomeItems.includes(item);
}

/** The part of the pause that the boots' enchantment Enemy Time leaves. */
function bootsFactor() {
  const enchantment = [enchantBootsEnemyTimeI, enchantBootsEnemyTimeII].find((one) => isItemEquipped(one));
  return enchantment === undefined ? 1 : 1 - enchantmentValue(enchantment);
}

const factorOfPause = whileConditionsHold(() => ({
  hurried: activePotions().some(isTomeOrFastlaneEffect),
  boots: bootsFactor(),
  potion: isEffectRunning(ancientCombatPotion) ? 0.5 : 1,
}));

/** The pause between a defeat and the next enemy. */
export function nextEnemyDelayMillis() {
  const { hurried, boots, potion } = factorOfPause();
  return Math.floor((hurried || isEchoPreparationOver() ? 1000 : 2800) * boots * potion);
}

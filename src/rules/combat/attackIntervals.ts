import { enemyById } from "../../catalogue/enemies";
import { isCombatGear, isSkillGear } from "../../catalogue/itemKinds";
import { itemForId } from "../../catalogue/itemLookup";
import { helmSlot, ringSlot, shieldSlot, weaponSlot } from "../../content/inventory/ids";
import {
  ancientCombatPotion,
  eternalCandle,
  lunarRing,
  oil,
  royalTiara,
  tomeOfLightning,
} from "../../content/items/ids";
import { echoPerkSwiftStrikes } from "../../content/progression/ids";
import { activeCombatSpot } from "../../player/activity/activeSpot";
import { isExpeditionsEchoOpen } from "../../player/activity/echoPreparation";
import { bagsHoldItem } from "../../player/bags/bags";
import { actionDurationFactor } from "../../player/effects/effects";
import { isEffectRunning } from "../../player/effects/runningEffects";
import { currentEnemy } from "../../player/fight/currentEnemy";
import { slotHoldsItem } from "../../player/gear/equipmentSlots";
import { getEffectiveGearBonus } from "../../player/gear/gearBonuses";
import { getUpgradeCurrentValue, perkLevel } from "../../player/levels/perks";
import { whileConditionsHoldFor } from "../../state/conditions";
import { simulationAwareNowMillis } from "../../state/gameClock";
import { getEquippedItemId } from "../../state/values";
import { moonPhaseBonus, moonPhaseOn } from "../tides/moonPhase";

const usualSeconds = 3;

function weaponSeconds() {
  const weapon = itemForId(getEquippedItemId(weaponSlot));
  return (isCombatGear(weapon) ? weapon.speedSeconds : undefined) ?? usualSeconds;
}

export function playerAttackIntervalFactor() {
  return isEffectRunning(tomeOfLightning) ? 0.5 : 1;
}

function tiaraFactor() {
  const helm = itemForId(getEquippedItemId(helmSlot));
  return slotHoldsItem(helmSlot, royalTiara) && isSkillGear(helm) ? 1 - getEffectiveGearBonus(helm) : 1;
}

function moonFactor() {
  if (!slotHoldsItem(ringSlot, lunarRing)) return 1;
  return 1 - moonPhaseBonus(moonPhaseOn(simulationAwareNowMillis()));
}

function echoFactor() {
  const isQuicker = isExpeditionsEchoOpen() && perkLevel(echoPerkSwiftStrikes) >= 1;
  return isQuicker ? 1 - getUpgradeCurrentValue(echoPerkSwiftStrikes) : 1;
}

const attackInterval = whileConditionsHoldFor((durationFactor: number) => {
  const isCandleBurning = slotHoldsItem(shieldSlot, eternalCandle) && bagsHoldItem(oil);
  // Multiplied in this order, since the result is cut to whole milliseconds.
  return Math.trunc(
    weaponSeconds() *
      1000 *
      playerAttackIntervalFactor() *
      durationFactor *
      (isCandleBurning ? 0.75 : 1) *
      tiaraFactor() *
      moonFactor() *
      (isEffectRunning(ancientCombatPotion) ? 0.8 : 1) *
      echoFactor(),
  );
});

/** The time from one blow of the player to the next, in milliseconds. */
export function playerAttackIntervalMillis() {
  return attackInterval(actionDurationFactor());
}

/** The time from one blow of the enemy at a place to the next, in milliseconds; first of all where the player fights. */
export function enemyAttackIntervalMillis(spot = activeCombatSpot()) {
  const enemy = spot && enemyById(currentEnemy(spot.id));
  return Math.trunc((enemy?.attackIntervalSeconds ?? usualSeconds) * 1000 * actionDurationFactor());
}

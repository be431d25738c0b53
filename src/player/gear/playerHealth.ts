import { getEnchantmentOfItem } from "../../catalogue/enchantedGear";
import { healthSkill, teachingHealthyAura } from "../../content/progression/ids";
import { whileConditionsHold } from "../../state/conditions";
import { getCurrentPlayerHealth, setCurrentPlayerHealth } from "../../state/values";
import { effectiveSkillLevel } from "../levels/effectiveSkillLevel";
import { getUpgradeCurrentValue } from "../levels/perks";
import { wornCombatGear, wornCombatStats } from "./wornStats";

/** The health that worn gear adds; the teaching Healthy Aura gives some for each enchanted piece. */
export const equipmentHealthBonus = whileConditionsHold(() => {
  const enchanted = wornCombatGear().filter((piece) => getEnchantmentOfItem(piece));
  return (
    wornCombatStats().health + enchanted.length * Math.trunc(getUpgradeCurrentValue(teachingHealthyAura))
  );
});

export function maxPlayerHealth() {
  return effectiveSkillLevel(healthSkill) + equipmentHealthBonus();
}

/** Health that came from gear, a potion or a teaching goes with it. */
export function lowerHealthToMaximum() {
  if (getCurrentPlayerHealth() > maxPlayerHealth()) setCurrentPlayerHealth(maxPlayerHealth());
}

import { masteryPotions } from "../../content/items/gearSets";
import { lunarElixir } from "../../content/items/ids";
import { legacyArithmometer } from "../../content/progression/ids";
import type { SkillId } from "../../content/progression/types";
import { whileConditionsHold } from "../../state/conditions";
import { getSkillXp, setSkillXp } from "../../state/values";
import { isEffectRunning } from "../effects/runningEffects";
import { gearXpBonus } from "../gear/gearSums";
import { isNightHours } from "./nightHours";
import { perkLevel } from "./perks";

export function isMasteryPotionRunning() {
  return masteryPotions.some(isEffectRunning);
}

const lunarFactor = whileConditionsHold(() => {
  if (!isEffectRunning(lunarElixir)) return 1;
  return isNightHours() ? 1.1 : 1.02;
});

const masteryFactor = whileConditionsHold(() => {
  if (!isMasteryPotionRunning()) return 1;
  return perkLevel(legacyArithmometer) >= 1 ? 4 : 2;
});

/** What running potions make of an amount of XP, rounded up. */
export function applyGainMultipliers(amount: number) {
  return Math.ceil(amount * lunarFactor() * masteryFactor());
}

/** What potions and gear make of an amount of a skill's XP. */
export function multipliedXp(skill: SkillId, amount: number) {
  return Math.ceil(applyGainMultipliers(amount) * (1 + gearXpBonus(skill)));
}

/** Adds XP to a skill, as much as potions and gear make of it; a raw amount is added as it is. */
export function grantSkillXp(skill: SkillId, amount: number | undefined, { rawAmount = false } = {}) {
  if (amount === undefined) return;
  const xp = rawAmount ? amount : multipliedXp(skill, amount);
  setSkillXp(skill, getSkillXp(skill) + xp);
}

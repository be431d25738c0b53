/*
 * Decides whether a place is open by running the check that its record names. The checks are
 * functions, so the answer follows effects, bags, tide and echo as they change.
 */
import { currentTideState } from "../events/tides/tides";
import { visionPotion } from "../items/data/ids";
import { isEchoPreparationOver, isExpeditionsEchoOpen } from "../player/activity/echoPreparation";
import { isEffectRunning } from "../player/effects/runningEffects";
import { isDeepWaterOpen } from "../records/enemies";
import { hasConjureTokenForSelectedEnemy } from "./conjureTokens";
import { expeditionsEchoLocation } from "./data/ids";
import type { CombatLocation, LocationRule } from "./types";

/**
 * The `Record` type demands a check for each rule, so a rule without one doesn't compile.
 */
const rules: Readonly<Record<LocationRule, () => boolean>> = {
  visionPotionRuns: () => isEffectRunning(visionPotion),
  conjureTokenInBags: hasConjureTokenForSelectedEnemy,
  tideIsHigh: () => isDeepWaterOpen(currentTideState().fallen),
  echoRunActive: isExpeditionsEchoOpen,
};

/** Whether the player can fight there now, whatever the level. */
export function isCombatLocationAvailable({ id, available }: CombatLocation) {
  // Comes first, so that it also closes places that have no rule.
  if (isEchoPreparationOver() && id !== expeditionsEchoLocation) return false;
  return available === undefined || rules[available]();
}

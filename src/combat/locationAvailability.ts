import { currentTideState } from "../events/tides";
import { isEchoPreparationOver, isExpeditionsEchoOpen } from "../expeditions/mountain/echoPreparation";
import { visionPotion } from "../items/data/ids";
import { isEffectRunning } from "../items/runningEffects";
import { hasConjureTokenForSelectedEnemy } from "./conjureTokens";
import { expeditionsEchoLocation } from "./data/ids";
import { isDeepWaterOpen } from "./enemies";
import type { CombatLocation, LocationRule } from "./types";

const rules: Readonly<Record<LocationRule, () => boolean>> = {
  visionPotionRuns: () => isEffectRunning(visionPotion),
  conjureTokenInBags: hasConjureTokenForSelectedEnemy,
  tideIsLow: () => isDeepWaterOpen(currentTideState().height),
  echoRunActive: isExpeditionsEchoOpen,
};

/** Whether the player can fight there now, whatever the level. */
export function isCombatLocationAvailable({ id, available }: CombatLocation) {
  if (isEchoPreparationOver() && id !== expeditionsEchoLocation) return false;
  return available === undefined || rules[available]();
}

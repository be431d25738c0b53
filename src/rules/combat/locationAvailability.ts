/*
 * Answers whether a place is open for a fight at this moment. A place may carry the key of one
 * rule, which is looked up in a table and evaluated anew at each call, so potions, tokens and tide
 * count as they stand.
 */
import { isDeepWaterOpen } from "../../catalogue/enemies";
import { expeditionsEchoLocation } from "../../content/combat/ids";
import type { CombatLocation, LocationRule } from "../../content/combat/types";
import { visionPotion } from "../../content/items/ids";
import { isEchoPreparationOver, isExpeditionsEchoOpen } from "../../player/activity/echoPreparation";
import { isEffectRunning } from "../../player/effects/runningEffects";
import { currentTideState } from "../tides/tides";
import { hasConjureTokenForSelectedEnemy } from "./conjureTokens";

const rules: Readonly<Record<LocationRule, () => boolean>> = {
  visionPotionRuns: () => isEffectRunning(visionPotion),
  conjureTokenInBags: hasConjureTokenForSelectedEnemy,
  tideIsHigh: () => isDeepWaterOpen(currentTideState().fallen),
  echoRunActive: isExpeditionsEchoOpen,
};

/** Whether the player can fight there now, whatever the level. */
export function isCombatLocationAvailable({ id, available }: CombatLocation) {
  // The echo isn't waved through here: it still has to pass its own rule below.
  if (isEchoPreparationOver() && id !== expeditionsEchoLocation) return false;
  return available === undefined || rules[available]();
}

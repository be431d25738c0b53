import { simulationAwareNowMillis } from "../state/store";
import { effectiveEffectDuration } from "./effects";
import { effectStartMillis } from "./runningEffects";

/** How long the effect still runs; below 0 for one that has ended. */
export function effectRemainingMillis(itemId: number) {
  const endMillis = (effectStartMillis(itemId) ?? 0) + Math.trunc(effectiveEffectDuration(itemId));
  return endMillis - simulationAwareNowMillis();
}

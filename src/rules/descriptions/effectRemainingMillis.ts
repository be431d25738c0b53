import type { ItemId } from "../../content/items/types";
import { effectiveEffectDuration } from "../../player/effects/effects";
import { effectStartMillis } from "../../player/effects/runningEffects";
import { simulationAwareNowMillis } from "../../state/gameClock";

/** How long the effect still runs; below 0 for one that has ended. */
export function effectRemainingMillis(itemId: ItemId) {
  const endMillis = (effectStartMillis(itemId) ?? 0) + Math.trunc(effectiveEffectDuration(itemId));
  return endMillis - simulationAwareNowMillis();
}

import { frontierFastlane } from "../../content/items/ids";
import { isEffectRunning } from "../../player/effects/runningEffects";

/** How long each frame of fires, birds and other moving pictures is shown. */
export function sceneStepMillis() {
  return isEffectRunning(frontierFastlane) ? 100 : 200;
}

import { device } from "../device/device";
import { getNumTimesRestartedGame } from "../state/values";

/** Tells the makers of the game, if this build has any to tell, how far new players come. */
export function recordFirstRunMetric(name: "splash_screen_start_game" | "tutorial_completed") {
  if (getNumTimesRestartedGame() === 0) device.reports.count(name);
}

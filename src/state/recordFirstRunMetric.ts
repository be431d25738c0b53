import { device } from "../device/device";
import { getNumTimesRestartedGame } from "./values";

type FirstRunMetric = "splash_screen_start_game" | "tutorial_completed" | `quest_${number}`;

/** Tells the makers of the game, if this build has any to tell, how far new players come. */
export function recordFirstRunMetric(name: FirstRunMetric) {
  if (getNumTimesRestartedGame() === 0) device.reports.count(name);
}

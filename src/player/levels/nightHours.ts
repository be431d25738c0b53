/*
 * Tells whether the game clock's local hour lies in the night, on request only for players whose
 * William has all stars.
 */
import { menteeWilliam } from "../../content/items/ids";
import { simulationAwareNow } from "../../state/gameClock";
import { hasAllStars } from "./menteeStars";

const nightBegins = 20;
const nightEnds = 6;

/** With all stars, William finds what grows at night only. */
export function isWilliamMaster() {
  return hasAllStars(menteeWilliam);
}

export function isNightHours({ needsWilliam = false } = {}) {
  if (needsWilliam && !isWilliamMaster()) return false;
  const hour = simulationAwareNow().getHours();
  // The night spans midnight, hence "or": 23 and 5 pass, 6 and 19 don't.
  return hour >= nightBegins || hour < nightEnds;
}

import { menteeWilliam } from "../../items/data/ids";
import { simulationAwareNow } from "../../state/store";
import { menteeStarLevel, mostMenteeStars } from "./menteeStars";

const nightBegins = 20;
const nightEnds = 6;

/** William knows the night; what grows then is found only with him. */
export function isWilliamMaster() {
  return menteeStarLevel(menteeWilliam) >= mostMenteeStars;
}

export function isNightHours({ needsWilliam = false } = {}) {
  if (needsWilliam && !isWilliamMaster()) return false;
  const hour = simulationAwareNow().getHours();
  return hour >= nightBegins || hour < nightEnds;
}

import type { GatheringPlace } from "../../player/activity/activeSpot";
import { canAct } from "../activity";
import { formatXpRate } from "../xpRates";

/** What the work at a place brings; only about so much where each try brings something else. */
export function spotRateText(spot: GatheringPlace) {
  if (!canAct(spot)) return "?";
  return "resources" in spot ? `~ ${formatXpRate(spot)}` : formatXpRate(spot);
}

import {
  activeSpot,
  type GatheringPlace,
  isCommunityPlaySelected,
} from "../../../player/activity/activeSpot";
import { canAct } from "../activity";
import { formatXpRate } from "../xpRates";

/** What the work at a place brings; only about so much where each try brings something else. */
export function spotRateText(spot: GatheringPlace) {
  if (!canAct(spot)) return "?";
  // Who works there for the town learns what that teaches.
  const rate = formatXpRate(spot, { isMentoring: isCommunityPlaySelected() && activeSpot() === spot });
  return "resources" in spot ? `~ ${rate}` : rate;
}

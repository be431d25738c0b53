import type { GatheringPlace } from "../../player/activity/activeSpot";
import type { GatheringPage } from "../types";
import { isSpotReached } from "./isSpotReached";
import { announceSpot, selectSpot, shownSpot } from "./shownSpots";
import { isOnSkillPage } from "./spotsToChoose";

/** What follows in the round: the next open place, after the last one a locked one, then the first again. */
export function spotAfter(page: GatheringPage, shown: GatheringPlace) {
  if (!isSpotReached(shown)) return page.spots[0];
  const following = page.spots.slice(page.spots.indexOf(shown) + 1).filter(isOnSkillPage);
  return following.find(isSpotReached) ?? following[0] ?? page.spots[0];
}

export function cycleSpot(page: GatheringPage) {
  const next = spotAfter(page, shownSpot(page));
  if (!next) return;
  selectSpot(page, next);
  announceSpot(next);
}

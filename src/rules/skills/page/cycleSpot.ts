import type { GatheringPage } from "../../../content/skills/types";
import type { GatheringPlace } from "../../../player/activity/activeSpot";
import { announceSpot, selectSpot, shownSpot } from "./shownSpots";
import { spotsToChoose } from "./spotsToChoose";

/** What follows in the round: all open places, the one that opens next, and the first again. */
export function spotAfter(page: GatheringPage, shown: GatheringPlace) {
  const round = spotsToChoose(page.spots);
  return round[(round.indexOf(shown) + 1) % round.length];
}

export function cycleSpot(page: GatheringPage) {
  const next = spotAfter(page, shownSpot(page));
  if (!next) return;
  selectSpot(page, next);
  announceSpot(next);
}

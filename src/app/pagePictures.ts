import { allSpots, isCombatLocation, isGatheringPlace } from "../player/activity/activeSpot";
import { skillWithPage } from "../player/levels/skills";
import { spotPicture } from "../skills/page/spotsToChoose";
import type { AppState } from "../state/types";

const others: { readonly [Page in AppState]?: string } = {
  combat: "the_hayloft",
  equipment: "iron_body",
  home: "home_spot_hut",
  trading: "rare_shell",
  journal: "golden_letter",
  shop: "mastery_potion",
  bear_game: "bear_game",
  bloom_festival: "flower_picking_man",
  creek_to_coast: "rafting_man",
  mountain_expedition: "jumping_man_icon",
};

/** A picture that tells a page by itself: the place where its skill is trained, or what the page is about. */
export function pagePicture(page: AppState) {
  const skill = skillWithPage(page)?.id;
  const place = allSpots().find((spot) => !isCombatLocation(spot) && spot.skill === skill);
  if (!place || isCombatLocation(place)) return others[page] ?? "bag_30";
  return isGatheringPlace(place) ? spotPicture(place) : place.imageKey;
}

import { allSeasonalEvents } from "../events/data/seasonalEvents";
import { skillWithPage } from "../player/levels/skills";
import type { AppState } from "../state/types";
import { translateText } from "../text/translate";

const otherTitles: { readonly [Page in AppState]?: string } = {
  combat: "Combat",
  equipment: "Equipment",
  home: "Homestead",
  trading: "Trading",
  journal: "Journal",
  shop: "Shop",
  bear_game: "Bear Game",
};

/** The seasonal event that is played on the page. */
export function eventOfPage(page: AppState) {
  return allSeasonalEvents.find((event) => event.page === page);
}

/** What the page is called, in the player's language. */
export function pageTitle(page: AppState) {
  const skill = skillWithPage(page);
  return translateText(skill?.name ?? eventOfPage(page)?.title ?? otherTitles[page] ?? "Inventory");
}

import {
  getCurrentPage,
  getOpenCards,
  getPlacesMenuOpen,
  openCard,
  setCurrentPage,
  setMoreMenuOpen,
  setOpenCards,
  setOverlayPage,
  setPlacesMenuOpen,
  setPutOffCards,
} from "./pages";
import type { AppState } from "./types";

/** What a page does when the player comes to it: it chooses what it shows, teaches, explains. */
export type PageOpenings = { readonly [Page in AppState]?: () => void };

let openings: PageOpenings = {};

export function installPageOpenings(all: PageOpenings) {
  openings = all;
}

export function openPage(page: AppState) {
  setCurrentPage(page);
  openings[page]?.();
}

/** Whoever is there already stays with what the page shows. */
function goToPage(page: AppState) {
  if (getCurrentPage() !== page) openPage(page);
}

const skillsProgress = "SkillsProgressOverlay";

/** Goes to a page, or opens or closes one of the two menus that stand among the pages. */
export function selectPage(page: AppState) {
  const showedProgress = getOpenCards().some(({ name }) => name === skillsProgress);
  setOverlayPage(undefined);
  setOpenCards([]);
  setPutOffCards([]);
  setMoreMenuOpen(false);
  if (page === "selecting_skill") setPlacesMenuOpen(!getPlacesMenuOpen());
  else if (page === "showing_stats_screen") {
    if (!showedProgress) openCard(skillsProgress);
  } else {
    goToPage(page);
    setPlacesMenuOpen(false);
  }
}

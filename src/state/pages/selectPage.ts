import type { AppState } from "../../content/pages";
import {
  getCurrentPage,
  getOpenCards,
  getPlacesMenuOpen,
  openCard,
  setCurrentPage,
  setMoreMenuOpen,
  setOpenCards,
  setPlacesMenuOpen,
  setPutOffCards,
} from "./pages";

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

/** Opening the page on which the player is would change what it shows. */
function goToPage(page: AppState) {
  if (getCurrentPage() !== page) openPage(page);
}

const skillsProgress = "SkillsProgressOverlay";

function closeAllOverPage() {
  setOpenCards([]);
  setPutOffCards([]);
  setMoreMenuOpen(false);
}

export function selectPage(page: AppState) {
  closeAllOverPage();
  goToPage(page);
  setPlacesMenuOpen(false);
}

/** Opens or closes the map of skills and places. */
export function togglePlacesMenu() {
  closeAllOverPage();
  setPlacesMenuOpen(!getPlacesMenuOpen());
}

/** Opens or closes the levels of all skills. */
export function toggleSkillsProgress() {
  const wasOpen = getOpenCards().some(({ name }) => name === skillsProgress);
  closeAllOverPage();
  if (!wasOpen) openCard(skillsProgress);
}

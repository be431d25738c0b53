import type { AppState } from "../state/types";
import { goToPage } from "./pageOpenings";
import {
  getOpenCards,
  getPlacesMenuOpen,
  openCard,
  setItemDetailOverlay,
  setMoreMenuOpen,
  setOpenCards,
  setOverlayPage,
  setPlacesMenuOpen,
  setPutOffCards,
} from "./pages";

const skillsProgress = "SkillsProgressOverlay";

/** Goes to a page, or opens or closes one of the two menus that stand among the pages. */
export function selectPage(page: AppState) {
  const showedProgress = getOpenCards().some(({ name }) => name === skillsProgress);
  setOverlayPage(undefined);
  setItemDetailOverlay(undefined);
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

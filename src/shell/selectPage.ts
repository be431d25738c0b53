import type { AppState } from "../state/types";
import {
  getPlacesMenuOpen,
  getSkillsProgressOpen,
  setCurrentPage,
  setItemDetailOverlay,
  setMoreMenuOpen,
  setOpenCards,
  setOverlayPage,
  setPlacesMenuOpen,
  setSkillsProgressOpen,
} from "./pages";

/** Goes to a page, or opens and closes one of the two menus that stand among the pages. */
export function selectPage(page: AppState) {
  setOverlayPage(undefined);
  setItemDetailOverlay(undefined);
  setOpenCards([]);
  setMoreMenuOpen(false);
  if (page === "selecting_skill") setPlacesMenuOpen(!getPlacesMenuOpen());
  else if (page === "showing_stats_screen") setSkillsProgressOpen(!getSkillsProgressOpen());
  else {
    setCurrentPage(page);
    setPlacesMenuOpen(false);
  }
}

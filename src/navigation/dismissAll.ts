import { closeOfflineReport, offlineSummaryHasContent } from "../away/offlineProgress";
import { closeDefeat } from "../combat/defeat";
import { setSpotWithOpenChooser } from "../player/activity/openChooser";
import { isTutorialUnderWay } from "../player/knowledge/tutorialStep";
import { getMoreMenuOpen, getPlacesMenuOpen, setMoreMenuOpen, setPlacesMenuOpen } from "../state/pages";

/** Closes what lies open over the page. Whoever is led through the first steps keeps what they need. */
export function dismissAll() {
  if (isTutorialUnderWay()) return;
  // What the game has to tell waits until they are closed, and hasn't been read yet.
  const wasMenuOpen = getPlacesMenuOpen() || getMoreMenuOpen();
  setSpotWithOpenChooser(undefined);
  setPlacesMenuOpen(false);
  setMoreMenuOpen(false);
  if (wasMenuOpen) return;
  // The report first: a defeat is read about, and healed, by the next tap.
  if (offlineSummaryHasContent()) closeOfflineReport();
  else closeDefeat();
}

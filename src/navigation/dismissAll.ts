import { closeOfflineReport, offlineSummaryHasContent } from "../away/offlineProgress";
import { closeDefeat } from "../combat/defeat";
import { setSpotWithOpenChooser } from "../player/activity/openChooser";
import { isTutorialUnderWay } from "../player/knowledge/tutorialStep";
import { setMoreMenuOpen, setPlacesMenuOpen } from "../state/pages";

/** Closes what lies open over the page. Whoever is led through the first steps keeps what they need. */
export function dismissAll() {
  if (isTutorialUnderWay()) return;
  setSpotWithOpenChooser(undefined);
  setPlacesMenuOpen(false);
  setMoreMenuOpen(false);
  // The report first: a defeat is read about, and healed, by the next tap.
  if (offlineSummaryHasContent()) closeOfflineReport();
  else closeDefeat();
}

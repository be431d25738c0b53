import { closeDefeat } from "../combat/defeat";
import { isTutorialUnderWay } from "../help/tutorialStep";
import { closeOfflineReport, offlineSummaryHasContent } from "../skills/offlineProgress";
import { setSpotWithOpenChooser } from "../skills/openChooser";
import { setMoreMenuOpen, setPlacesMenuOpen } from "./pages";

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

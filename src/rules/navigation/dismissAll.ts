import { setSpotWithOpenChooser } from "../../player/activity/openChooser";
import { isTutorialUnderWay } from "../../player/knowledge/tutorialStep";
import { isAnythingOpen, setMoreMenuOpen, setPlacesMenuOpen } from "../../state/pages/pages";
import { closeOfflineReport, offlineSummaryHasContent } from "../away/offlineProgress";
import { closeDefeat } from "../combat/defeat";

/** Closes what lies open over the page. Whoever is led through the first steps keeps what they need. */
export function dismissAll() {
  if (isTutorialUnderWay()) return;
  // What the game has to tell waits until nothing else is open, and hasn't been read yet.
  const isTold = !isAnythingOpen();
  setSpotWithOpenChooser(undefined);
  setPlacesMenuOpen(false);
  setMoreMenuOpen(false);
  if (!isTold) return;
  // The report first: a defeat is read about, and healed, by the next tap.
  if (offlineSummaryHasContent()) closeOfflineReport();
  else closeDefeat();
}

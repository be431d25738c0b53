import { closeDefeat } from "../combat/defeat";
import { currentTutorialStep } from "../help/tutorialStep";
import { closeOfflineReport, offlineSummaryHasContent } from "../skills/offlineProgress";
import { setMoreMenuOpen, setPlacesMenuOpen, setSkillsProgressOpen } from "./pages";

/** Closes what lies open over the page. Whoever is led through the first steps keeps what they need. */
export function dismissAll() {
  if (currentTutorialStep() !== "completed") return;
  setPlacesMenuOpen(false);
  setMoreMenuOpen(false);
  setSkillsProgressOpen(false);
  // The report first: a defeat is read about, and healed, by the next tap.
  if (offlineSummaryHasContent()) closeOfflineReport();
  else closeDefeat();
}

import type { PageWithHelp } from "../../content/help/destinationHelp";
import { openCard } from "../../state/pages/pages";

/** Shows what the page is for. */
export function openScreenHelp(page: PageWithHelp) {
  openCard("ScreenHelpOverlay", page);
}

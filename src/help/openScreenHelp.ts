import { openCard } from "../state/pages";
import type { PageWithHelp } from "./data/destinationHelp";

/** Shows what the page is for. */
export function openScreenHelp(page: PageWithHelp) {
  openCard("ScreenHelpOverlay", page);
}

import { openCard } from "../state/pages";
import type { AppState } from "../state/types";

/** Shows what the page is for. */
export function openScreenHelp(page: AppState) {
  openCard("ScreenHelpOverlay", page);
}

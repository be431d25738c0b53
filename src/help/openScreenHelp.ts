import { openCard } from "../shell/pages";
import type { AppState } from "../state/types";

/** Shows what the page is for. */
export function openScreenHelp(page: AppState) {
  openCard("ScreenHelpOverlay", page);
}

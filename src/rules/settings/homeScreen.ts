import { hourMillis } from "../../device/clock";
import { device } from "../../device/device";
import { openScreen } from "../../state/notices";
import { translateText } from "../../text/translate";
import { wasHelpSeen } from "../help/firstHelps";

/** Whether the game may be gone one day, and would stay if the player opened it from the phone's home screen. */
export function belongsOnHomeScreen() {
  return device.info.forgetsUnvisitedPages();
}

/** With the names or places of the settings' two buttons that lead there. */
export function homeScreenAdvice(settings: string, moreSettings: string) {
  return translateText(
    "Your browser may delete the game after a week without a visit. On the home screen it stays: take it there with “{}” and “{}” ({} ➜ {}).",
    translateText("Export Data"),
    translateText("Import Data"),
    settings,
    moreSettings,
  );
}

/** For whoever comes back: those who leave for an hour may one day leave for a week. */
export function adviseHomeScreenAfter(awayMillis: number) {
  if (awayMillis < hourMillis || !belongsOnHomeScreen() || wasHelpSeen("HomeScreenOverlay")) return;
  openScreen("HomeScreenOverlay");
}

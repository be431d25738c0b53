import { currentLanguage, languageForLocale } from "../shell/language";
import { startNewGame } from "../shell/startNewGame";
import { getShowedLanguageSelectionOnStartup, setShowedLanguageSelectionOnStartup } from "../state/values";
import { recordFirstRunMetric } from "./recordFirstRunMetric";

/** Whoever reads English already isn't asked about it; who chooses it when asked may still change their mind. */
export function prepareLanguageQuestion() {
  if (getShowedLanguageSelectionOnStartup()) return;
  if (currentLanguage() === languageForLocale("en_US")) setShowedLanguageSelectionOnStartup(true);
}

export function pressStartGame() {
  recordFirstRunMetric("splash_screen_start_game");
  startNewGame();
}

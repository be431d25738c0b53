import {
  getHasAgreedToTerms,
  getShowedLanguageSelectionOnStartup,
  setShowedLanguageSelectionOnStartup,
} from "../../state/values";
import { currentLanguage, languageForLocale } from "../settings/language";

/** Whoever reads English already isn't asked about it; who chooses it when asked may still change their mind. */
export function prepareLanguageQuestion() {
  if (getShowedLanguageSelectionOnStartup()) return;
  if (currentLanguage() === languageForLocale("en_US")) setShowedLanguageSelectionOnStartup(true);
}

/** Whether a new player is still asked for their language; nothing else can be seen meanwhile. */
export function isLanguageAsked() {
  return !getShowedLanguageSelectionOnStartup() && !getHasAgreedToTerms();
}

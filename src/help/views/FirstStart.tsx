import { Activity } from "react";
import { isLanguageAsked } from "../../shell/firstStart";
import { currentLanguage } from "../../shell/language";
import { LanguageChoice } from "../../shell/views/LanguageChoice";
import {
  getHasAgreedToTerms,
  getHasSeenSplashScreen,
  setShowedLanguageSelectionOnStartup,
} from "../../state/values";
import { useGame } from "../../ui/useGame";
import { StartScreen } from "./StartScreen";
import { TermsAgreementScreen } from "./TermsAgreementScreen";
import { TutorialStoryView } from "./TutorialStoryView";

/** All that a new player goes through, each part until it is done; it lies over the whole game. */
export function FirstStart() {
  const hasStarted = useGame(getHasSeenSplashScreen);
  const hasAgreed = useGame(getHasAgreedToTerms);
  const language = useGame(currentLanguage);
  const isAsked = useGame(isLanguageAsked);
  return (
    <>
      {/* `Activity` draws what the question covers after it. */}
      <Activity mode={isAsked ? "hidden" : "visible"}>
        <TutorialStoryView />
        {!hasStarted && <StartScreen />}
        {!hasAgreed && <TermsAgreementScreen />}
      </Activity>
      {isAsked && (
        <LanguageChoice
          currentLanguage={language}
          onClose={() => setShowedLanguageSelectionOnStartup(true)}
        />
      )}
    </>
  );
}

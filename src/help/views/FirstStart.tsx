import { getHasAgreedToTerms, getHasSeenSplashScreen } from "../../state/values";
import { useGame } from "../../ui/useGame";
import { StartScreen } from "./StartScreen";
import { TermsAgreementScreen } from "./TermsAgreementScreen";
import { TutorialStoryView } from "./TutorialStoryView";

/** All that a new player goes through, each part until it is done; it lies over the whole game. */
export function FirstStart() {
  const hasStarted = useGame(getHasSeenSplashScreen);
  const hasAgreed = useGame(getHasAgreedToTerms);
  return (
    <>
      <TutorialStoryView />
      {!hasStarted && <StartScreen />}
      {!hasAgreed && <TermsAgreementScreen />}
    </>
  );
}

import { isLanguageAsked } from "../../rules/pages/firstStart";
import { currentLanguage } from "../../rules/settings/language";
import { getHasAgreedToTerms, setShowedLanguageSelectionOnStartup } from "../../state/values";
import { useGame } from "../../ui/useGame";
import { LanguageChoice } from "../settings/LanguageChoice";
import { TermsAgreementScreen } from "./TermsAgreementScreen";
import { TitlePage } from "./TitlePage";
import styles from "./TitlePage.module.css";

interface FirstQuestionsProps {
  /** What whoever has answered all of them still waits for, in English. */
  readonly status: string;
}

/** What a new player is asked before anything else, while the game itself may still be on its way. */
export function FirstQuestions({ status }: FirstQuestionsProps) {
  const language = useGame(currentLanguage);
  const hasAgreed = useGame(getHasAgreedToTerms);
  const isAsked = useGame(isLanguageAsked);
  return (
    <>
      <TitlePage>
        {hasAgreed && (
          <p className={styles.status} role="status" lang="en" tabIndex={-1} data-next-step>
            {status}
          </p>
        )}
      </TitlePage>
      {isAsked && (
        <LanguageChoice
          currentLanguage={language}
          onClose={() => setShowedLanguageSelectionOnStartup(true)}
        />
      )}
      {!isAsked && !hasAgreed && <TermsAgreementScreen />}
    </>
  );
}

import { openLink } from "../../rules/settings/links";
import { setHasAgreedToTerms } from "../../state/values";
import { translateText } from "../../text/translate";
import { IconTextButton } from "../../ui/buttons/IconTextButton";
import { fittingSize } from "../../ui/fittingSize";
import { HelpOverlayFrame } from "../../ui/overlays/HelpOverlayFrame";
import { TextLink } from "../settings/TextLink";
import styles from "./TermsAgreementScreen.module.css";

/** Leaves the game's sign and name to be seen, and covers what can't be used yet. */
const backdrop = "linear-gradient(transparent 43%, var(--page) 46%)";

/** What a new player agrees to before anything else, in a language that they read. */
export function TermsAgreementScreen() {
  const [terms, privacy] = [translateText("Terms of Service"), translateText("Privacy Policy")];
  return (
    <HelpOverlayFrame label={translateText("Terms of Service")} backdropColour={backdrop}>
      <div className={styles.panel}>
        <p className={styles.text}>
          {translateText(
            "By selecting Agree you agree to the Terms of Service and acknowledge that you have read the Privacy Policy.",
          )}
        </p>
        <div className={styles.links} style={{ fontSize: fittingSize(14, 39, terms, privacy) }}>
          <TextLink onTap={() => openLink("terms")}>{terms}</TextLink>
          <TextLink onTap={() => openLink("privacy")}>{privacy}</TextLink>
        </div>
        <IconTextButton
          text={translateText("Agree")}
          fontSize={16}
          className={styles.agree}
          onTap={() => setHasAgreedToTerms(true)}
        />
      </div>
    </HelpOverlayFrame>
  );
}

/*
 * Shows one tip with a button on either side that steps to the previous or the next. Taps go
 * straight to the tip rules and the results come back through useGame, so the view keeps no state
 * of its own. The tip is rendered twice: as plain words for screen readers, and with drawn signs
 * for the eye, hidden from assistive technology.
 */
import {
  currentTip,
  getCurrentTipIndex,
  showNextTip,
  showPreviousTip,
  toggleTipsOnOfflineProgressScreen,
} from "../../rules/help/tips";
import { getShowTipsOnOfflineProgressScreen } from "../../state/values";
import { translateText } from "../../text/translate";
import { LabeledIconButton } from "../../ui/buttons/LabeledIconButton";
import { SignedText, signHere } from "../../ui/SignedText";
import { useGame } from "../../ui/useGame";
import styles from "./TipsView.module.css";

interface TipsViewProps {
  /** Lets the player choose whether the report of a time away shows tips. */
  readonly showToggle?: boolean;
}

/** One piece of advice at a time. */
export function TipsView({ showToggle = false }: TipsViewProps) {
  const number = useGame(getCurrentTipIndex) + 1;
  // signHere marks the places that SignedText fills with the two names in signs. Keep those names
  // in the same order as the menu names passed for the spoken text.
  const tip = useGame(() => currentTip(signHere, signHere));
  const spoken = useGame(() => currentTip(translateText("Settings Menu"), translateText("More Settings")));
  // Read even when showToggle is false, because hooks have to run in the same order on each
  // render.
  const isShown = useGame(getShowTipsOnOfflineProgressScreen);
  return (
    <section className={styles.tips}>
      {showToggle && (
        <LabeledIconButton
          sign={isShown ? "shown" : "hidden"}
          signColour="#aaaaaa"
          label={translateText(
            "toggle showing tips, currently set to {}",
            translateText(isShown ? "on" : "off"),
          )}
          scale={0.8}
          onTap={toggleTipsOnOfflineProgressScreen}
        />
      )}
      <div className={styles.row}>
        <LabeledIconButton
          sign="previous"
          label={translateText("show previous tip")}
          scale={0.8}
          margins={[0, 0]}
          onTap={showPreviousTip}
        />
        <div className={styles.box} aria-live="polite">
          <h2 className={styles.number}>{translateText("Tip #{}", number)}</h2>
          <p className="only-spoken">{spoken}</p>
          <p className={styles.tip} aria-hidden>
            <SignedText text={tip} signs={["settings", "moreSettings"]} />
          </p>
        </div>
        <LabeledIconButton
          sign="next"
          label={translateText("show next tip")}
          scale={0.8}
          margins={[0, 0]}
          onTap={showNextTip}
        />
      </div>
    </section>
  );
}

/*
 * Shows the legacies in a frame that a tap on the backdrop closes. Header and tiles are those of
 * the step in starting over, but the header gets no reset action here, so this screen offers no
 * way to take choices back.
 */
import { unspentLegacyPoints } from "../../../rules/progression/perkPoints";
import { closeCard } from "../../../state/pages/pages";
import { translateText } from "../../../text/translate";
import { HelpOverlayFrame } from "../../../ui/overlays/HelpOverlayFrame";
import { HighlightFrame } from "../../../ui/overlays/HighlightFrame";
import { useGame } from "../../../ui/useGame";
import styles from "./LegacyChoiceScreen.module.css";
import { LegacyHeader, LegacyTiles } from "./LegacyTiles";

/** The legacies between two runs: to read about, and to choose one with a point that was left. */
export function LegacyChoiceScreen() {
  // The warning concerns a choice that can still be made. Without unspent points it is left out,
  // and the legacies can still be opened and read about.
  const hasPoints = useGame(unspentLegacyPoints) > 0;
  return (
    <HelpOverlayFrame
      label={translateText("Choose a Legacy")}
      backdropColour="rgb(0 0 0 / 87%)"
      onBackdropTap={() => closeCard("LegacyChoiceScreen")}
    >
      {hasPoints && (
        <div className={styles.warning}>
          <b>{translateText("Warning!")}</b>
          <p>
            {translateText(
              "Clicking the check mark on one of the legacy screens will choose it and cannot be undone",
            )}
          </p>
        </div>
      )}
      <HighlightFrame width={95}>
        <div className={styles.panel}>
          <LegacyHeader />
          <LegacyTiles />
        </div>
      </HighlightFrame>
    </HelpOverlayFrame>
  );
}

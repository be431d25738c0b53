/*
 * Shows a hint that points at the help sign of the page. A tap on the backdrop finishes the hint
 * through the help rules, and the same function is handed over with the sign it points to.
 */
import { finishHelp } from "../../rules/help/firstHelps";
import { translateText } from "../../text/translate";
import { HelpOverlayFrame } from "../../ui/overlays/HelpOverlayFrame";
import { SignedText, signHere } from "../../ui/SignedText";
import styles from "../help/helpTexts.module.css";

/**
 * Stands outside the component, so it stays the same function on each render.
 */
const close = () => finishHelp("CombatHelpOverlay");

/** Points out where help is to be had; any tap ends it for good. */
export function CombatHelpOverlay() {
  // The marker signHere fills the gap in the sentence, and SignedText puts the help sign there.
  // The frame's label is a separate sentence that needs no picture.
  const text = translateText("Click the {} on any page\nto access the help screen", signHere);
  return (
    <HelpOverlayFrame
      label={translateText(
        "Click the 'show help' button in the upper-right to see information about the current screen\n\nTap to continue.",
      )}
      onBackdropTap={close}
      passTapsThrough
      pointsTo={{ signs: ["help"], close }}
      spaceBelow={67}
    >
      <p className={styles.hint}>
        <SignedText text={text} signs={["help"]} />
      </p>
    </HelpOverlayFrame>
  );
}

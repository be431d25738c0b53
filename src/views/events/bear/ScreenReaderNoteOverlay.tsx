/*
 * Shows a one-time style of note as a help card whose OK button closes it by the same name under
 * which the card is known to the page state, so the two names must agree.
 */
import { closeCard } from "../../../state/pages/pages";
import { translateText } from "../../../text/translate";
import { HelpOverlay } from "../../../ui/overlays/HelpOverlay";
import styles from "../../help/helpTexts.module.css";

/** What players who hear the game should know before their first bear game. */
export function ScreenReaderNoteOverlay() {
  // Translated once and used twice, as the overlay's label and as its visible heading, so both
  // stay the same.
  const title = translateText("Screen Reader Note!");
  return (
    <HelpOverlay label={title} onOk={() => closeCard("ScreenReaderNoteOverlay")}>
      <h2 className={styles.title}>{title}</h2>
      <p className={styles.points}>
        {translateText(
          "The Bear Game is based on a real game that is over 1000 years old.\n\nThough just because it's old, doesn't mean it's easy - especially if you're using a screenreader.\n\nOnce in the game, there are several buttons at the top to help explain the state of the board and make it more friendly for screen readers.\n\nThough feel free to consider this as 'optional' content - all rewards can be achieved without winning any Bear Games.",
        )}
      </p>
    </HelpOverlay>
  );
}

/*
 * Shows a fixed help card about the expedition, with picture, heading and rules, and closes it by
 * its card name when the backdrop is tapped.
 */
import { closeCard } from "../../../state/pages/pages";
import { translateText } from "../../../text/translate";
import { HelpCard } from "../../../ui/overlays/HelpCard";
import { HelpOverlayFrame } from "../../../ui/overlays/HelpOverlayFrame";
import { Picture } from "../../../ui/pictures/Picture";
import styles from "./MountainHelpOverlay.module.css";

/** What the expedition is about. */
export function MountainHelpOverlay() {
  // Translated once for two uses: the label of the frame and the visible heading.
  const title = translateText("Lead an expedition!");
  // The rules below are one string with line breaks in a single paragraph; they show as separate
  // lines only if the style of the text preserves line breaks.
  return (
    <HelpOverlayFrame label={title} onBackdropTap={() => closeCard("MountainHelpOverlay")} passTapsThrough>
      <HelpCard>
        <Picture name="mountain.png" className={`${styles.picture} ${styles.centred}`} />
        <h2 className={styles.title}>{title}</h2>
        <p className={styles.text}>
          {translateText(
            "- Choose a path to the top starting from row 1 and ending with row 7\n\n- Each space has an event with different options\n\n- When deciding an option, tokens will be tossed to determine the outcome\n\n- Hire team members to give various bonuses to the journey\n\n- Wear Mountain gear to reduce the cold damage per turn",
          )}
        </p>
      </HelpCard>
    </HelpOverlayFrame>
  );
}

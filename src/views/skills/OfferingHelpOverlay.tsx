/*
 * Explains offerings and cores in a FirstHelp frame, opened under its card name from the last tile
 * of the offering chooser.
 */
import { translateText } from "../../text/translate";
import { Picture } from "../../ui/pictures/Picture";
import { FirstHelp } from "../help/FirstHelp";
import styles from "../help/helpTexts.module.css";

export function OfferingHelpOverlay() {
  // Both the label of the frame and the heading. The points below are one translated string, with
  // blank lines between them.
  const title = translateText("Enchants and Offerings!");
  return (
    <FirstHelp card="OfferingHelpOverlay" label={title}>
      <Picture name="offering.png" className={styles.picture} />
      <h2 className={styles.title}>{title}</h2>
      <p className={styles.points} data-list>
        {translateText(
          "- Enchants require Cores\n\n- Offerings transform a resource into one or more Cores\n\n- How many (and what type of) cores a resource will yield is shown in the upper right\n\n- You can offer up to 10 of a resource at a time, but the XP stays the same",
        )}
      </p>
    </FirstHelp>
  );
}

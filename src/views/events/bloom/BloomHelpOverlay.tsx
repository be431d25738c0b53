/*
 * Shows the festival's rules as a help card, closed by a tap on the backdrop. The text is one
 * fixed string: its grid size, 10 starting turns and 4 starting spaces are written out, so a
 * change to the rules has to be made here and in the translations too.
 */
import { closeCard } from "../../../state/pages/pages";
import { translateText } from "../../../text/translate";
import { HelpCard } from "../../../ui/overlays/HelpCard";
import { HelpOverlayFrame } from "../../../ui/overlays/HelpOverlayFrame";
import { Picture } from "../../../ui/pictures/Picture";
import styles from "./BloomCards.module.css";

/** What the festival is about. */
export function BloomHelpOverlay() {
  // Serves as the overlay's label and as the visible heading.
  const title = translateText("Gather Flowers!");
  return (
    <HelpOverlayFrame label={title} onBackdropTap={() => closeCard("BloomHelpOverlay")} passTapsThrough>
      <HelpCard>
        <Picture name="flowers.png" className={styles.picture} />
        <h2 className={styles.title}>{title}</h2>
        <p className={styles.text}>
          {translateText(
            "- The game is played on a 4x4 grid\n\n- You have 10 + (water score / 2) turns to gain as many stars as possible\n\n- Start by moving to one of the bottom 4 spaces\n\n- From here, each turn can move to any adjacent space\n\n- Moving to a space with a flower in bloom will gather it and reward stars\n\n- Flowers can only be gathered while they are blooming\n\n- When a flower is done blooming it will be cleared (on the next turn, it will be a new flower)",
          )}
        </p>
      </HelpCard>
    </HelpOverlayFrame>
  );
}

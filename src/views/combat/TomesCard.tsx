/*
 * Shows a help card with a picture, a title and a text about tomes and their tap gestures. It
 * reads no game state and closes itself by name when the backdrop is tapped.
 */
import { tomeOfFire } from "../../content/items/ids";
import { pictureOfItem } from "../../player/knowledge/itemPictures";
import { closeCard } from "../../state/pages/pages";
import { translateText } from "../../text/translate";
import { HelpCard } from "../../ui/overlays/HelpCard";
import { HelpOverlayFrame } from "../../ui/overlays/HelpOverlayFrame";
import { Picture } from "../../ui/pictures/Picture";
import styles from "../help/helpTexts.module.css";

/** What the two slots for tomes beside the start button are for. */
export function TomesCard() {
  // The title is translated once and used for both the overlay's label and the visible heading,
  // which keeps the two the same. The name passed to closeCard must match the one this card was
  // opened under.
  const title = translateText("Tomes");
  return (
    <HelpOverlayFrame label={title} onBackdropTap={() => closeCard("TomesCard")} passTapsThrough>
      <HelpCard className={styles.card}>
        <Picture name={pictureOfItem(tomeOfFire)} className={styles.picture} />
        <h2 className={styles.title}>{title}</h2>
        <p className={styles.text}>
          {translateText(
            "Tomes give temporary bonuses while in combat.\n\nTap - Activate selected tome\n\nLong Tap - Select new tome",
          )}
        </p>
      </HelpCard>
    </HelpOverlayFrame>
  );
}

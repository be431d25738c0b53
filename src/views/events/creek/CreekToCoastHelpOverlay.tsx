import { cedarDugout } from "../../../content/items/ids";
import { pictureOfItem } from "../../../player/knowledge/itemPictures";
import { closeCard } from "../../../state/pages/pages";
import { translateText } from "../../../text/translate";
import { HelpCard } from "../../../ui/overlays/HelpCard";
import { HelpOverlayFrame } from "../../../ui/overlays/HelpOverlayFrame";
import { Picture } from "../../../ui/pictures/Picture";
import styles from "./CreekToCoastHelpOverlay.module.css";

/** What the race is about. */
export function CreekToCoastHelpOverlay() {
  const title = translateText("Race from Creek to Coast!");
  return (
    <HelpOverlayFrame
      label={title}
      onBackdropTap={() => closeCard("CreekToCoastHelpOverlay")}
      passTapsThrough
    >
      <HelpCard>
        <Picture name={pictureOfItem(cedarDugout)} className={styles.picture} />
        <h2 className={styles.title}>{title}</h2>
        <p className={styles.text}>
          {translateText(
            "- Starting from a small mountain creek, find your way to the ocean as fast as you can\n\n- The game board is 11 spaces wide, and the ocean starts 30 spaces away\n\n- Some spaces have events\n\n- Some events require tossing tokens to determine the outcome\n\n- Hire team members to give bonuses during the journey\n\n- Wear summer gear to earn time back at the end of the race",
          )}
        </p>
      </HelpCard>
    </HelpOverlayFrame>
  );
}

import { brazierPictures, closeDefeat } from "../../rules/combat/defeat";
import { translateText } from "../../text/translate";
import { HelpOverlayFrame } from "../../ui/overlays/HelpOverlayFrame";
import { PictureFrames } from "../../ui/pictures/PictureFrames";
import styles from "./DefeatDialog.module.css";

/** The player gets up again once this is read. */
export function DefeatDialog() {
  const text = translateText("You were defeated!");
  return (
    <HelpOverlayFrame label={text} onBackdropTap={closeDefeat}>
      <div className={styles.box}>
        <PictureFrames pictures={brazierPictures} order="round" stepMillis={100} className={styles.brazier} />
        {text}
      </div>
    </HelpOverlayFrame>
  );
}

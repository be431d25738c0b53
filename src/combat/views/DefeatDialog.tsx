/*
 * Tells the player of the defeat beside an animated brazier. The same text is shown and used as
 * the label of the frame, and a tap on the backdrop calls `closeDefeat`.
 */
import { translateText } from "../../text/translate";
import { HelpOverlayFrame } from "../../ui/overlays/HelpOverlayFrame";
import { PictureFrames } from "../../ui/pictures/PictureFrames";
import { closeDefeat } from "../defeat";
import styles from "./DefeatDialog.module.css";

/**
 * Built once when the module loads, from brazier0.png to brazier5.png, so renders share one array.
 */
const brazier = [0, 1, 2, 3, 4, 5].map((frame) => `brazier${frame}.png`);

/** The player gets up again once this is read. */
export function DefeatDialog() {
  const text = translateText("You were defeated!");
  return (
    <HelpOverlayFrame label={text} onBackdropTap={closeDefeat}>
      <div className={styles.box}>
        <PictureFrames pictures={brazier} order="round" stepMillis={100} className={styles.brazier} />
        {text}
      </div>
    </HelpOverlayFrame>
  );
}

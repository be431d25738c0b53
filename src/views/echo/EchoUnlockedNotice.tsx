/*
 * Shows a help overlay with the echo's name, the word that it is unlocked and the places it can be
 * opened from; OK closes the card under the same name it is known by in the page state.
 */
import { closeCard } from "../../state/pages/pages";
import { tones } from "../../text/colours";
import { translateText } from "../../text/translate";
import { HelpOverlay } from "../../ui/overlays/HelpOverlay";
import { Sign } from "../../ui/pictures/Sign";
import styles from "../help/helpTexts.module.css";

/**
 * Translated as one text, line breaks included. Its closing asterisk points to the small line with
 * the gate sign.
 */
const waysIn =
  "Open Expedition's Echo from:\n  - the Settings menu\n  - the Wavesong Key\n  - the 'Gated Combat Spots' menu *";

/** Tells where the way to the echo begins, once the Wavesong Key has opened it. */
export function EchoUnlockedNotice() {
  const name = translateText("Expedition's Echo");
  return (
    <HelpOverlay label={name} onOk={() => closeCard("EchoUnlockedNotice")}>
      <div className={styles.card}>
        <Sign name="skull" size="calc(8 * var(--h))" />
        <b style={{ color: tones.good }}>{translateText("Unlocked")}</b>
        <h2 className={styles.title}>{name}</h2>
        <p className={styles.points}>{translateText(waysIn)}</p>
        <p className={styles.small}>
          * <Sign name="gate" size="calc(2.5 * var(--h))" />
        </p>
      </div>
    </HelpOverlay>
  );
}

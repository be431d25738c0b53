/*
 * Tells the player that a started activity goes on in the background, for up to 24 hours by its
 * own text. The card's name is given to FirstHelp, which frames the text; the title serves as
 * label and as heading.
 */
import { translateText } from "../../text/translate";
import { FirstHelp } from "../help/FirstHelp";
import styles from "../help/helpTexts.module.css";

export function PassiveProgressOverlay() {
  const title = translateText("Passive Progress");
  return (
    <FirstHelp card="PassiveProgressOverlay" label={title}>
      <h2 className={styles.title}>{title}</h2>
      <p className={styles.text}>{translateText("Got better stuff to do? Go do it!")}</p>
      <p className={styles.text}>
        {translateText("Once you start an activity, progress will happen in the background for up to 24hrs")}
      </p>
      <p className={styles.small}>{translateText("* as fast as while you watch")}</p>
    </FirstHelp>
  );
}

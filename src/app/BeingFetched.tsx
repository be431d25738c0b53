import { translateText } from "../text/translate";
import { HelpCard } from "../ui/overlays/HelpCard";
import { Sign } from "../ui/pictures/Sign";
import styles from "./BeingFetched.module.css";

export function onItsWayText() {
  return translateText("Still on its way. It appears as soon as there is a connection.");
}

/** Stands for a screen that a slow connection still keeps the player waiting for. */
export function BeingFetched() {
  return (
    <div className={styles.place} role="status">
      <HelpCard dark className={styles.card}>
        <Sign name="fromCloud" size="calc(6 * var(--h))" className={styles.sign} />
        <h1 className={styles.text}>{onItsWayText()}</h1>
      </HelpCard>
    </div>
  );
}

import { closeCard } from "../../shell/pages";
import { translateText } from "../../text/translate";
import { HelpOverlay } from "../../ui/HelpOverlay";
import { finishHelp } from "../closeHelp";
import styles from "./helpTexts.module.css";

export function PassiveProgressOverlay() {
  const title = translateText("Passive Progress");
  return (
    <HelpOverlay
      label={title}
      onOk={() => finishHelp("PassiveProgressOverlay")}
      onBackdropTap={() => closeCard("PassiveProgressOverlay")}
    >
      <div className={styles.card}>
        <h2 className={styles.title}>{title}</h2>
        <p className={styles.text}>{translateText("Got better stuff to do? Go do it!")}</p>
        <p className={styles.text}>
          {translateText(
            "Once you start an activity, progress will happen in the background for up to 24hrs",
          )}
        </p>
        <p className={styles.small}>{translateText("* as fast as while you watch")}</p>
      </div>
    </HelpOverlay>
  );
}

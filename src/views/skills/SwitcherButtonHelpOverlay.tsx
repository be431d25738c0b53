import { closeSwitcherHelp } from "../../rules/skills/page/openGatheringPage";
import { translateText } from "../../text/translate";
import { HelpOverlay } from "../../ui/overlays/HelpOverlay";
import { Sign } from "../../ui/pictures/Sign";
import styles from "../help/helpTexts.module.css";

/** Closed, it shows the setting that it speaks of. */
export function SwitcherButtonHelpOverlay() {
  const text = translateText(
    'Long-tap the "switch spot" button to set how it works!\n\nIt can cycle through the options or show a menu.',
  );
  return (
    <HelpOverlay label={text} onOk={closeSwitcherHelp}>
      <div className={styles.card}>
        <span className={styles.button}>
          <Sign name="switch" size="calc(8 * var(--h))" />
        </span>
        <p className={styles.text}>{text}</p>
      </div>
    </HelpOverlay>
  );
}

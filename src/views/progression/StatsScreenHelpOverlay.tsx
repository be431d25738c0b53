/*
 * Shows a help card with a picture of the skills button and two lines of text about what a long
 * press on it reveals. OK and a tap on the backdrop run the same function, so both ways out close
 * the card alike.
 */
import { skillOfPage } from "../../rules/navigation/navigation";
import { closeCard } from "../../state/pages/pages";
import { translateText } from "../../text/translate";
import { HelpOverlay } from "../../ui/overlays/HelpOverlay";
import { Sign } from "../../ui/pictures/Sign";
import { useGame } from "../../ui/useGame";
import styles from "../help/helpTexts.module.css";

/** Comes back at each start until the player has looked at the levels of all skills. */
export function StatsScreenHelpOverlay() {
  // When skillOfPage yields no skill, the sign falls back to "skills", so the picture has a name
  // on such pages too.
  const sign = useGame(() => skillOfPage()?.sign ?? "skills");
  const close = () => closeCard("StatsScreenHelpOverlay");
  const text = translateText(
    "Long-press on the skills button below to see your progress for all skills at once!",
  );
  return (
    <HelpOverlay label={text} onOk={close} onBackdropTap={close}>
      <div className={styles.card}>
        <span className={styles.button}>
          <Sign name={sign} size="calc(8 * var(--h))" />
        </span>
        <p className={styles.text}>{text}</p>
        <p className={styles.text}>
          {translateText("It will also show you any active potions and how much time they have remaining.")}
        </p>
      </div>
    </HelpOverlay>
  );
}

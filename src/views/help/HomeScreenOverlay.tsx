/*
 * Shows the home screen advice as a first help: OK settles it under this card's name, while a tap
 * beside it merely closes the card.
 */
import { translateText } from "../../text/translate";
import { Sign } from "../../ui/pictures/Sign";
import { HomeScreenAdvice } from "../settings/HomeScreenAdvice";
import { FirstHelp } from "./FirstHelp";
import styles from "./helpTexts.module.css";

export function HomeScreenOverlay() {
  const title = translateText("Save your progress");
  return (
    <FirstHelp card="HomeScreenOverlay" label={title}>
      <Sign name="phone" size="calc(8 * var(--h))" />
      <h2 className={styles.title}>{title}</h2>
      <HomeScreenAdvice className={styles.text} />
    </FirstHelp>
  );
}

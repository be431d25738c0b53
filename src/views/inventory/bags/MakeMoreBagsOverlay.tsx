/*
 * A help card about room in the bags, whose texts and text colour come from bagRoomHelp and are
 * read through useGame.
 */
import {
  bagRoomText,
  firstBagFillText,
  freeSlotsColour,
  moreBagsText,
} from "../../../rules/help/bagRoomHelp";
import { Sign } from "../../../ui/pictures/Sign";
import { useGame } from "../../../ui/useGame";
import { FirstHelp } from "../../help/FirstHelp";
import styles from "../../help/helpTexts.module.css";

export function MakeMoreBagsOverlay() {
  const title = useGame(bagRoomText);
  // The useGame calls within the markup must stay unconditional, as hooks need the same order at
  // each render.
  return (
    <FirstHelp card="MakeMoreBagsOverlay" label={title}>
      <Sign name="inventory" size="calc(8 * var(--h))" />
      <p className={styles.text} style={{ color: useGame(freeSlotsColour) }}>
        {useGame(firstBagFillText)}
      </p>
      <h2 className={styles.title}>{title}</h2>
      <p className={`${styles.text} ${styles.paragraphs}`}>{useGame(moreBagsText)}</p>
    </FirstHelp>
  );
}

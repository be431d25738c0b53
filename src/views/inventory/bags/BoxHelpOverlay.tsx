/*
 * Explains boxes to the player in a FirstHelp card, with a picture, a title and a list of points.
 */
import { hemlockRingBox } from "../../../content/items/ids";
import { pictureOfFirst } from "../../../rules/help/pictureOfFirst";
import { translateText } from "../../../text/translate";
import { Picture } from "../../../ui/pictures/Picture";
import { useGame } from "../../../ui/useGame";
import { FirstHelp } from "../../help/FirstHelp";
import styles from "../../help/helpTexts.module.css";

/**
 * Stands outside the component, so useGame gets the same function on each render.
 */
const boxPicture = () => pictureOfFirst("box", hemlockRingBox);

export function BoxHelpOverlay() {
  // Used for the card's label and the visible heading, so both say the same.
  const title = translateText("You have a box!");
  // The points are one string, translated as a whole, with blank lines between them.
  return (
    <FirstHelp card="BoxHelpOverlay" label={title}>
      <Picture name={useGame(boxPicture)} className={styles.picture} />
      <h2 className={styles.title}>{title}</h2>
      <p className={styles.points} data-list>
        {translateText(
          "- Boxes can be equipped just like bags! (max 4)\n\n- Boxes only allow certain items, and new items will go to boxes before bags\n\n- Once a box is equipped, you can switch between showing boxes and bags using the ⇄ button on the bottom left\n\n- You can delete an empty box by long-pressing on it",
        )}
      </p>
    </FirstHelp>
  );
}

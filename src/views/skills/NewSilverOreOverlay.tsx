/*
 * Fills the FirstHelp frame with the notice about silver ore: its picture, a heading and one text.
 * The card name given to the frame is the same as the component's.
 */
import { itemForId } from "../../catalogue/itemLookup";
import { silverOre } from "../../content/items/ids";
import { translateText } from "../../text/translate";
import { Picture } from "../../ui/pictures/Picture";
import { FirstHelp } from "../help/FirstHelp";
import styles from "../help/helpTexts.module.css";

export function NewSilverOreOverlay() {
  // Translated once for two uses, the label of the frame and the visible heading, so the two can't
  // differ.
  const title = translateText("New Ore: Silver!");
  return (
    <FirstHelp card="NewSilverOreOverlay" label={title} mustBeAnswered>
      <Picture name={itemForId(silverOre)?.imageFile ?? ""} className={styles.picture} />
      <h2 className={styles.title}>{title}</h2>
      <p className={styles.text}>
        {translateText(
          "Gold ores and armors are moving from a level 30 requirement to level 50 - and taking its place will be Silver!\n\nCheck out the new Silver mine as well as new Silver armor in the Mining and Smithing skills.",
        )}
      </p>
    </FirstHelp>
  );
}

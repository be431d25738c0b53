/*
 * Announces a combat spot by looking up its name in the location list and handing the drawing to
 * FirstHelp, which gets the card's name and label.
 */
import { expeditionsEndLocation } from "../../content/combat/ids";
import { combatLocations } from "../../content/combat/locations";
import { translateText } from "../../text/translate";
import { Picture } from "../../ui/pictures/Picture";
import { FirstHelp } from "../help/FirstHelp";
import styles from "../help/helpTexts.module.css";

export function ExpeditionsEndFoundNotice() {
  // Without a matching location the name falls back to an empty text rather than throwing.
  const place = combatLocations.find(({ id }) => id === expeditionsEndLocation);
  const name = translateText(place?.name ?? "");
  return (
    <FirstHelp card="ExpeditionsEndFoundNotice" label={name}>
      <Picture name="map.png" className={styles.picture} />
      <p className={styles.text}>{translateText("New combat spot discoverd:")}</p>
      <h2 className={styles.title}>{name}</h2>
    </FirstHelp>
  );
}

import { expeditionsEndLocation } from "../../combat/data/ids";
import { combatLocations } from "../../combat/data/locations";
import { closeCard } from "../../shell/pages";
import { translateText } from "../../text/translate";
import { HelpOverlay } from "../../ui/HelpOverlay";
import { Picture } from "../../ui/Picture";
import { finishHelp } from "../closeHelp";
import styles from "./helpTexts.module.css";

export function ExpeditionsEndFoundNotice() {
  const place = combatLocations.find(({ id }) => id === expeditionsEndLocation);
  const name = translateText(place?.name ?? "");
  return (
    <HelpOverlay
      label={name}
      onOk={() => finishHelp("ExpeditionsEndFoundNotice")}
      onBackdropTap={() => closeCard("ExpeditionsEndFoundNotice")}
    >
      <div className={styles.card}>
        <Picture name="map.png" className={styles.picture} />
        <p className={styles.text}>{translateText("New combat spot discoverd:")}</p>
        <h2 className={styles.title}>{name}</h2>
      </div>
    </HelpOverlay>
  );
}

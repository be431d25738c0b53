import { openCard } from "../shell/pages";
import { exportSave, importSaveFromPicker } from "../state/saveFiles";
import { translateText } from "../text/translate";
import { IconTextButton } from "../ui/IconTextButton";
import styles from "./SavesCorner.module.css";

/** The ways to a player's saves, until the settings have them. */
export function SavesCorner() {
  return (
    <nav className={styles.corner}>
      <IconTextButton
        text={translateText("Save Game")}
        label={translateText("Manage Game Saves")}
        fontSize={10}
        onTap={() => openCard("SavedGamesScreen")}
      />
      <IconTextButton
        text={translateText("Backup Saves")}
        fontSize={10}
        onTap={() => openCard("SaveFilesScreen")}
      />
      <IconTextButton text={translateText("Export Data")} fontSize={10} onTap={exportSave} />
      <IconTextButton text={translateText("Import Data")} fontSize={10} onTap={importSaveFromPicker} />
    </nav>
  );
}

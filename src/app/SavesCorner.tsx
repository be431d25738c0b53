import { useState } from "react";
import { exportSave, importSaveFromPicker } from "../state/saveFiles";
import { SavedGamesScreen } from "../state/views/SavedGamesScreen";
import { SaveFilesScreen } from "../state/views/SaveFilesScreen";
import { translateText } from "../text/translate";
import { IconTextButton } from "../ui/IconTextButton";
import styles from "./SavesCorner.module.css";

/** The ways to a player's saves, until the settings have them. */
export function SavesCorner() {
  const [open, setOpen] = useState<"slots" | "files">();
  const close = () => setOpen(undefined);
  return (
    <>
      <nav className={styles.corner}>
        <IconTextButton
          text={translateText("Save Game")}
          label={translateText("Manage Game Saves")}
          onTap={() => setOpen("slots")}
        />
        <IconTextButton text={translateText("Backup Saves")} onTap={() => setOpen("files")} />
        <IconTextButton text={translateText("Export Data")} onTap={exportSave} />
        <IconTextButton text={translateText("Import Data")} onTap={importSaveFromPicker} />
      </nav>
      {open === "slots" && <SavedGamesScreen onClose={close} />}
      {open === "files" && <SaveFilesScreen onClose={close} />}
    </>
  );
}

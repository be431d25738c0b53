/*
 * Lists the save files and lets the player restore one of them or export them all. A tap on a file
 * only remembers it as selected; that brings up a question as an extra layer, and the import
 * starts from there.
 */
import { useEffect, useState } from "react";
import type { FileEntry } from "../../device/files";
import { exportAllSaves, importSaveFile, listSaveFiles } from "../../rules/saves/saveFiles";
import { closeCard } from "../../state/pages/pages";
import { formatDateAndTime } from "../../text/formatDates";
import { translateText } from "../../text/translate";
import { IconTextButton } from "../../ui/buttons/IconTextButton";
import { ConfirmCancelDialog } from "../../ui/overlays/ConfirmCancelDialog";
import { HelpCard } from "../../ui/overlays/HelpCard";
import { HelpOverlayFrame } from "../../ui/overlays/HelpOverlayFrame";
import styles from "./SaveFilesScreen.module.css";

/** Every save file of this device, the newest first, to go back to or to take along. */
export function SaveFilesScreen() {
  // Empty until the listing arrives, so the card shows only the export button at first. A device
  // without save files looks the same.
  const [files, setFiles] = useState<readonly FileEntry[]>([]);
  // The file the question is about; undefined means that no question is open.
  const [selected, setSelected] = useState<FileEntry>();
  // Runs when the screen opens and not again, so a file written meanwhile appears only at the next
  // opening.
  useEffect(() => {
    void listSaveFiles().then(setFiles);
  }, []);
  const title = translateText("Save Files");
  return (
    <HelpOverlayFrame
      label={title}
      onBackdropTap={() => closeCard("SaveFilesScreen")}
      extraLayers={
        selected && (
          <ConfirmCancelDialog
            title={translateText(
              "Restore game to an earlier state? This will overwrite your current progress.",
            )}
            text={`${selected.name}\n${formatDateAndTime(selected.modifiedMillis)}`}
            onConfirm={() => {
              // Nothing waits for the import. It gets the name from this render, so clearing
              // selected right after doesn't touch it.
              void importSaveFile(selected.name);
              setSelected(undefined);
            }}
            onCancel={() => setSelected(undefined)}
          />
        )
      }
    >
      <HelpCard dark title={title} className={styles.card}>
        {files.map((file) => (
          <button type="button" key={file.name} className={styles.file} onClick={() => setSelected(file)}>
            <strong translate="no">{file.name}</strong>
            <span>{formatDateAndTime(file.modifiedMillis)}</span>
          </button>
        ))}
        <IconTextButton text={translateText("Export Saves")} sign="exportFile" onTap={exportAllSaves} />
      </HelpCard>
    </HelpOverlayFrame>
  );
}

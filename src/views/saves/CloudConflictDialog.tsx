/*
 * Asks the player which of two saves is to count, for as long as the game's state holds a
 * conflict. There is no open or closed state here: the dialog appears and goes with what
 * `getCloudConflict` returns, and each button passes its answer to `answerCloudConflict`.
 */
import { useEffect } from "react";
import { answerCloudConflict, getCloudConflict, showCloudConflicts } from "../../rules/saves/cloudConflict";
import { translateText } from "../../text/translate";
import { IconTextButton } from "../../ui/buttons/IconTextButton";
import { HelpCard } from "../../ui/overlays/HelpCard";
import { HelpOverlayFrame } from "../../ui/overlays/HelpOverlayFrame";
import { useGame } from "../../ui/useGame";
import styles from "./CloudConflictDialog.module.css";

/** Stays in the page all the time, and asks when another device has saved the same slot. */
export function CloudConflictDialog() {
  const conflict = useGame(getCloudConflict);
  // Runs once on mounting, and stands before the early return so that it runs even while there is
  // no conflict. Passed on directly, it may return nothing or a function, which React would call
  // on unmounting.
  useEffect(showCloudConflicts, []);
  if (!conflict) return null;
  const title = translateText("Cloud save issue: {}", conflict.saveName);
  // Backdrop and button give the same answer, `undefined`, which picks neither of the two saves.
  const goBack = () => answerCloudConflict(undefined);
  return (
    <HelpOverlayFrame label={title} onBackdropTap={goBack}>
      <HelpCard dark className={styles.card}>
        <h2 className={styles.title}>{title}</h2>
        <p>{translateText("Most recent cloud save is from another device")}</p>
        <p>{translateText("Other device: {}", conflict.otherDevice)}</p>
        <p className={styles.small}>{translateText("(This device: {})", conflict.thisDevice)}</p>
        <div className={styles.choices}>
          <span>{translateText("Download and play the most recent cloud save")}</span>
          <span>{translateText("Override the cloud save with this one")}</span>
          <IconTextButton text={translateText("download")} onTap={() => answerCloudConflict("download")} />
          <IconTextButton text={translateText("override")} onTap={() => answerCloudConflict("override")} />
        </div>
      </HelpCard>
      <IconTextButton text={translateText("go back")} onTap={goBack} className={styles.goBack} />
    </HelpOverlayFrame>
  );
}

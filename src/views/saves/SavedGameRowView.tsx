/*
 * Draws one game as a row with its name, the times of its last backups and its buttons. The same
 * component serves the running game, which can be saved, and the other slots, which can be loaded.
 * Saving and loading go straight to the slot rules, while a wish to delete is only reported to the
 * parent, which asks first. Times come from the row, busy flags from the shared state.
 */
import type { ReactNode } from "react";
import { getSavedGamesState, type SavedGameRow, wasSavedElsewhere } from "../../rules/saves/savedGamesState";
import { unnamedSlotName } from "../../rules/saves/saveNames";
import { saveCurrentGame, startSlotLoad } from "../../rules/saves/saveSlots";
import { tones } from "../../text/colours";
import { translateText } from "../../text/translate";
import { ElapsedTimeLabel } from "../../ui/bars/ElapsedTimeLabel";
import { LabeledIconButton } from "../../ui/buttons/LabeledIconButton";
import { Sign } from "../../ui/pictures/Sign";
import type { SignName } from "../../ui/pictures/signs";
import { useGame } from "../../ui/useGame";
import styles from "./SavedGameRowView.module.css";

interface SavedGameRowViewProps {
  /** Nothing for a running game that lies in no slot. */
  readonly row: SavedGameRow | undefined;
  readonly isCurrent?: boolean;
  readonly onDelete: (name: string) => void;
}

export function SavedGameRowView({ row, isCurrent = false, onDelete }: SavedGameRowViewProps) {
  // Saving has one flag, as only the current game can be saved. Loading is compared by name, so
  // that just the row being loaded looks busy and not its neighbours.
  const state = useGame(getSavedGamesState);
  const name = row?.name ?? unnamedSlotName;
  return (
    <section className={styles.row} aria-label={isCurrent ? translateText("{} (current game)", name) : name}>
      <div className={styles.facts}>
        <strong className={styles.name} translate="no">
          {name}
        </strong>
        <span className={styles.caption}>{translateText("Last Backup")}</span>
        <TimeLine sign="phone" label="On this device" time={row ? row.localTime : state.latestBackup}>
          - - - - -
        </TimeLine>
        {state.signedIn && (
          <TimeLine sign="cloud" label="In the cloud" time={row?.cloudTime}>
            <span className={state.cloudListing ? styles.listing : undefined}>- - - - -</span>
          </TimeLine>
        )}
      </div>
      {isCurrent ? (
        <LabeledIconButton
          sign={wasSavedElsewhere(name) ? "otherPhone" : "save"}
          label={translateText("Save game")}
          pressedColour="#4caf50"
          busy={state.savingCurrent}
          onTap={saveCurrentGame}
          margins={[0, 0]}
        />
      ) : (
        row && (
          <LabeledIconButton
            sign="start"
            label={translateText("Load game: {}", name)}
            pressedColour="#4caf50"
            busy={state.loadingRow?.name === name}
            onTap={() => startSlotLoad(row)}
            margins={[0, 0]}
          />
        )
      )}
      {row && (
        <LabeledIconButton
          sign="delete"
          label={translateText("Delete: {}", name)}
          signColour={tones.bad}
          pressedColour="#f44336"
          onTap={() => onDelete(name)}
          margins={[0, 0]}
        />
      )}
    </section>
  );
}

interface TimeLineProps {
  readonly sign: SignName;
  /**
   * The English text; TimeLine translates it, so callers must not do so beforehand.
   */
  readonly label: string;
  /**
   * In milliseconds. Only undefined brings up the children; 0 would count as a time.
   */
  readonly time: number | undefined;
  /** Shown while there is no time. */
  readonly children: ReactNode;
}

/**
 * The sign tells the eye which place is meant, and the label tells it to a screen reader. The
 * dashes that stand for a missing time are hidden from the screen reader.
 */
function TimeLine({ sign, label, time, children }: TimeLineProps) {
  return (
    <span className={styles.line}>
      <Sign name={sign} />
      <span className="only-spoken">{translateText(label)}</span>
      {time === undefined ? <span aria-hidden>{children}</span> : <ElapsedTimeLabel startMillis={time} />}
    </span>
  );
}

/*
 * Lists the run in progress with the time since its start, and below it the recorded past runs
 * with the time each one took. Both kinds are drawn by RunCard, which gets the fitting time label
 * as its child. A note follows when the records don't cover all earlier runs.
 */
import { currentRun, pastRuns, type RunRecord } from "../../../rules/progression/startOver/runHistory";
import { closeCard } from "../../../state/pages/pages";
import { getNumTimesRestartedGame } from "../../../state/values";
import { formatDurationShort, formatDurationWords } from "../../../text/formatDurations";
import { translateText } from "../../../text/translate";
import { ElapsedTimeLabel } from "../../../ui/bars/ElapsedTimeLabel";
import { HelpOverlayFrame } from "../../../ui/overlays/HelpOverlayFrame";
import { useGame } from "../../../ui/useGame";
import { RunCard } from "./RunCard";
import styles from "./RunHistoryScreen.module.css";

/** The run that is being played, and what became of those before. */
export function RunHistoryScreen() {
  const current = useGame(currentRun);
  const past = useGame(pastRuns);
  // This count of restarts is compared with the number of records. With 5 restarts and 3 recorded
  // runs the note appears; with equal numbers it stays away.
  const runs = useGame(getNumTimesRestartedGame);
  return (
    <HelpOverlayFrame
      label={translateText("Legacy")}
      onBackdropTap={() => closeCard("RunHistoryScreen")}
      passTapsThrough
    >
      <div className={styles.runs}>
        <h2 className={styles.title}>{translateText("Current Run")}</h2>
        <RunCard run={current} isCurrent>
          <ElapsedTimeLabel startMillis={current.startMillis} />
        </RunCard>
        <h2 className={styles.title}>{translateText("Past Runs")}</h2>
        {past.map((run) => (
          <RunCard key={run.runIndex} run={run}>
            <CompletionTime run={run} />
          </RunCard>
        ))}
        {past.length < runs && (
          <p className={styles.note}>
            {translateText("Run tracking started with version 1.0.14\n*Some prior runs may not be shown")}
          </p>
        )}
      </div>
    </HelpOverlayFrame>
  );
}

function CompletionTime({ run: { startMillis, completedMillis } }: { readonly run: RunRecord }) {
  // A completion before the start, as after the device's clock was set back, gives 0 and not a
  // negative time.
  const duration = Math.max(0, completedMillis - startMillis);
  // The short form is for the eye and hidden from screen readers, which get the duration in words
  // instead.
  return (
    <>
      <span aria-hidden>{formatDurationShort(duration)}</span>
      <span className="only-spoken">{translateText("Completed in: {}", formatDurationWords(duration))}</span>
    </>
  );
}

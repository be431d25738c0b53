import { device } from "../device/device";
import styles from "./ActivityBar.module.css";

export interface BarPhase {
  readonly duration: number;
  /** Any moment at which the bar stood at its start. */
  readonly originMillis: number;
}

/** A bar that fills once a period by itself, in phase with the clock. */
export function ActivityBar({ phase, label }: { readonly phase?: BarPhase; readonly label: string }) {
  return (
    <div className={styles.bar} role="progressbar" aria-label={label}>
      {phase && (
        <div
          key={`${phase.duration} ${phase.originMillis}`}
          className={styles.fill}
          style={{
            animationDuration: `${phase.duration}ms`,
            animationDelay: `${-((device.clock.now() - phase.originMillis) % phase.duration)}ms`,
          }}
        />
      )}
    </div>
  );
}

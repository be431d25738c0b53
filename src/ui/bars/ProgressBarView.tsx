import { type CSSProperties, useState } from "react";
import { device } from "../../device/device";
import styles from "./ProgressBarView.module.css";
import { useWakings } from "./useWakings";

/** A bar that fills once a period, in phase with the clock. */
export interface BarPhase {
  readonly duration: number;
  /** Any moment at which the bar stood at its start. */
  readonly originMillis: number;
}

interface ProgressBarViewProps {
  /** What a screen reader calls it; without one it is mere decoration. */
  readonly label?: string;
  /** How full it stands, from 0 to 1. */
  readonly value?: number;
  /** Fills it again and again by a CSS animation, whatever `value` says. */
  readonly phase?: BarPhase;
  readonly colour?: string;
  readonly trackColour?: string;
  /** In percent of the frame's height. */
  readonly height?: number;
  readonly className?: string;
}

/** The horizontal bar of actions, blows, fires and levels. */
export function ProgressBarView(props: ProgressBarViewProps) {
  const { label, value = 0, phase, colour, trackColour, height, className = "" } = props;
  const wakings = useWakings();
  const part = Math.min(1, Math.max(0, value));
  const role = label
    ? {
        role: "progressbar",
        "aria-label": label,
        "aria-valuenow": phase ? undefined : Math.round(part * 100),
      }
    : { "aria-hidden": true };
  return (
    <div
      className={`${styles.track} ${className}`}
      style={{ "--colour": colour, "--track": trackColour, "--bar-height": height } as CSSProperties}
      {...role}
    >
      {phase ? (
        <RunningFill key={`${phase.duration} ${phase.originMillis} ${wakings}`} phase={phase} />
      ) : (
        <div className={styles.fill} data-fill style={{ translate: `${(part - 1) * 100}%` }} />
      )}
    </div>
  );
}

function RunningFill({ phase: { duration, originMillis } }: { readonly phase: BarPhase }) {
  // Worked out once: another `animation-delay` would make the running animation jump.
  const [elapsed] = useState(() => (((device.clock.now() - originMillis) % duration) + duration) % duration);
  return (
    <div
      className={`${styles.fill} ${styles.running}`}
      data-fill
      style={{ animationDuration: `${duration}ms`, animationDelay: `${-elapsed}ms` }}
    />
  );
}

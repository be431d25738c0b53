import type { CSSProperties } from "react";
import { type ChartedTide, chartedTides, chartedTideText } from "../../rules/tides/tideChart";
import { formatMonthAndDay, formatTimeOfDay } from "../../text/formatDates";
import { useGame } from "../../ui/useGame";
import styles from "./TideChart.module.css";

/** The waters of the coming days side by side, with a dot at this moment. */
export function TideChart() {
  const tides = useGame(chartedTides);
  return (
    // biome-ignore lint/a11y/noNoninteractiveTabindex: whoever has no pointer scrolls with the arrow keys.
    <ul className={styles.chart} tabIndex={0}>
      {tides.map((tide) => (
        <li key={tide.millis} className={styles.tide} data-past={tide.isPast || undefined}>
          <span className="only-spoken">{chartedTideText(tide)}</span>
          <Water tide={tide} />
          <span className={styles.date} aria-hidden>
            {formatMonthAndDay(tide.millis)}
          </span>
        </li>
      ))}
    </ul>
  );
}

/** Measured in hundredths of the box: water higher than the middle bulges up, lower water dips. */
const steps = 24;
const percentPerFoot = 6.25;

function waterline(height: number, part: number) {
  return 50 - height * percentPerFoot * Math.sin(Math.PI * part);
}

function Water({ tide: { kind, millis, height, length, progress } }: { readonly tide: ChartedTide }) {
  const points = Array.from({ length: steps + 1 }, (_, step) => {
    const part = step / steps;
    return `${100 * part},${waterline(height, part).toFixed(2)}`;
  });
  return (
    <span
      className={styles.water}
      style={{ "--length": length } as CSSProperties}
      data-kind={kind}
      aria-hidden
    >
      <svg viewBox="0 0 100 100" preserveAspectRatio="none" className={styles.line} aria-hidden>
        <polyline points={points.join(" ")} />
      </svg>
      {progress !== undefined && (
        <span
          className={styles.now}
          style={{ left: `${100 * progress}%`, top: `${waterline(height, progress)}%` }}
        />
      )}
      <span className={styles.time}>{formatTimeOfDay(millis)}</span>
    </span>
  );
}

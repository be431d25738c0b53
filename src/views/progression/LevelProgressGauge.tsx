import type { CSSProperties } from "react";
import { tones } from "../../text/colours";
import styles from "./LevelProgressGauge.module.css";

interface LevelProgressGaugeProps {
  /** The way from this level to the next, from 0 to 1. */
  readonly progress: number;
  readonly level: number;
  readonly className?: string;
}

/** Three bars that fill one after the other on the way to the next level. */
export function LevelProgressGauge({ progress, level, className = "" }: LevelProgressGaugeProps) {
  return (
    <span
      className={`${styles.gauge} ${className}`}
      style={{ "--colour": gaugeColour(progress, level) } as CSSProperties}
      aria-hidden
    >
      {gaugeSegments(progress).map((part, index) => (
        <span key={index} className={styles.segment}>
          <span className={styles.fill} data-fill style={{ scale: `${part} 1` }} />
        </span>
      ))}
    </span>
  );
}

const third = 0.33;

function gaugeSegments(progress: number) {
  return [0, third, 2 * third].map((start) => Math.min(1, Math.max(0, (progress - start) / third)));
}

function gaugeColour(progress: number, level: number) {
  if (progress <= 0.34) return tones.alarm;
  if (progress <= 0.67) return tones.fair;
  return level < 99 ? tones.good : "#ffd700";
}

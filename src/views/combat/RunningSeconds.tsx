import { type CSSProperties, useState } from "react";
import { device } from "../../device/device";
import { formatDecimals } from "../../text/formatNumbers";
import { useWakings } from "../../ui/bars/useWakings";
import styles from "./RunningSeconds.module.css";

/** All that the digits can tell: 999.99 seconds. */
const longestMillis = 1_000_000;
const digits = ["0", "1", "2", "3", "4", "5", "6", "7", "8", "9"];
/** The first of three places together, since a nought before a number isn't written. */
const tens = ["", ...Array.from({ length: 99 }, (_, index) => String(index + 1))];

/** Counts the seconds since a moment, with two decimals. The browser moves the digits by itself. */
export function RunningSeconds({ startMillis }: { readonly startMillis: number }) {
  const wakings = useWakings();
  return <Digits key={wakings} startMillis={startMillis} />;
}

function Digits({ startMillis }: { readonly startMillis: number }) {
  const [elapsed] = useState(() => Math.max(0, device.clock.now() - startMillis));
  const point = formatDecimals(0, 1, 1).slice(1, -1);
  return (
    <span className={styles.seconds} style={{ "--elapsed": `${-elapsed}ms` } as CSSProperties} role="timer">
      <Place signs={tens} cycle={longestMillis} />
      <Place signs={digits} cycle={10_000} />
      {point}
      <Place signs={digits} cycle={1000} />
      <Place signs={digits} cycle={100} />
    </span>
  );
}

interface PlaceProps {
  readonly signs: readonly string[];
  /** How long it takes through all of them, in milliseconds. */
  readonly cycle: number;
}

function Place({ signs, cycle }: PlaceProps) {
  return (
    <span className={styles.place} data-wide={signs.length > 10 || undefined} aria-hidden>
      <span
        className={styles.strip}
        style={
          {
            animationDuration: `${cycle}ms`,
            animationIterationCount: longestMillis / cycle,
            animationTimingFunction: `steps(${signs.length})`,
            "--way": `${(-100 * signs.length) / (signs.length + 1)}%`,
          } as CSSProperties
        }
      >
        {/* Where it ends, the last sign stays. */}
        {[...signs, signs.at(-1)].map((sign, index) => (
          <span key={index}>{sign}</span>
        ))}
      </span>
    </span>
  );
}

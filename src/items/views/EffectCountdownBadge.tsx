/*
 * Counts down an effect's remaining time, shown in compact form and given to screen readers in
 * words. A repeating timer reads the time left anew instead of subtracting, so late ticks add up
 * to no error.
 */
import { useEffect, useState } from "react";
import { device } from "../../device/device";
import { formatDurationCompact, formatDurationWords } from "../../text/formatDurations";
import { effectRemainingMillis } from "../effectRemainingMillis";
import styles from "./EffectCountdownBadge.module.css";

/**
 * Shorter than a second, so that the number changes soon after each full second.
 */
const refreshMillis = 250;

interface EffectCountdownBadgeProps {
  readonly consumable: number;
  readonly className?: string;
}

/** How long a running effect still lasts. */
export function EffectCountdownBadge({ consumable, className = "" }: EffectCountdownBadgeProps) {
  const [remaining, setRemaining] = useState(() => wholeSecondsLeft(consumable));
  useEffect(() => {
    const refresh = () => setRemaining(wholeSecondsLeft(consumable));
    // The initial state is computed only once, so another `consumable` needs a reading at once,
    // not at the first tick.
    refresh();
    return device.timers.every(refreshMillis, refresh);
  }, [consumable]);
  return (
    <span className={`${styles.badge} ${className}`}>
      <span className={styles.dot} aria-hidden />
      <span aria-hidden>{formatDurationCompact(remaining)}</span>
      <span className="only-spoken">{formatDurationWords(remaining)}</span>
    </span>
  );
}

function wholeSecondsLeft(consumable: number) {
  // Rounds down to full seconds and stops at 0: 3,999 gives 3,000, and -200 gives 0. Ticks within
  // the same second thus set an equal value, which needs no new drawing.
  return Math.max(0, Math.floor(effectRemainingMillis(consumable) / 1000) * 1000);
}

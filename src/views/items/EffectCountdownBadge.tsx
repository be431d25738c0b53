import type { ItemId } from "../../content/items/types";
import { effectRemainingMillis } from "../../rules/descriptions/effectRemainingMillis";
import { formatDurationCompact, formatDurationWords } from "../../text/formatDurations";
import { useClock } from "../../ui/useClock";
import styles from "./EffectCountdownBadge.module.css";

interface EffectCountdownBadgeProps {
  readonly consumable: ItemId;
  readonly className?: string;
}

/** How long a running effect still lasts. */
export function EffectCountdownBadge({ consumable, className = "" }: EffectCountdownBadgeProps) {
  const remaining = useClock(() => wholeSecondsLeft(consumable));
  return (
    <span className={`${styles.badge} ${className}`}>
      <span className={styles.dot} aria-hidden />
      <span aria-hidden>{formatDurationCompact(remaining)}</span>
      <span className="only-spoken">{formatDurationWords(remaining)}</span>
    </span>
  );
}

function wholeSecondsLeft(consumable: ItemId) {
  return Math.max(0, Math.floor(effectRemainingMillis(consumable) / 1000) * 1000);
}

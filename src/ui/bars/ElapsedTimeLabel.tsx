import { device } from "../../device/device";
import { formatDurationShort, formatDurationWords } from "../../text/formatDurations";
import { useClock } from "../useClock";

/** Counts the time since a moment. */
export function ElapsedTimeLabel({ startMillis }: { readonly startMillis: number }) {
  const elapsed = useClock(() => wholeSecondsSince(startMillis));
  return (
    <span>
      <span aria-hidden>{formatDurationShort(elapsed)}</span>
      <span className="only-spoken">{formatDurationWords(elapsed)}</span>
    </span>
  );
}

function wholeSecondsSince(startMillis: number) {
  return Math.max(0, Math.floor((device.clock.now() - startMillis) / 1000) * 1000);
}

import { useEffect, useState } from "react";
import { device } from "../device/device";
import { formatDurationShort, formatDurationWords } from "../text/formatDurations";

const refreshMillis = 250;

/** Counts the time since a moment. Only its own text is drawn again, and only when it reads differently. */
export function ElapsedTimeLabel({ startMillis }: { readonly startMillis: number }) {
  const [elapsed, setElapsed] = useState(() => wholeSecondsSince(startMillis));
  useEffect(() => {
    const refresh = () => setElapsed(wholeSecondsSince(startMillis));
    refresh();
    return device.timers.every(refreshMillis, refresh);
  }, [startMillis]);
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

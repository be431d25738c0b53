import { startTransition, useEffect, useState } from "react";
import { device } from "../device/device";

const pauseMillis = 40;

/**
 * How many parts of a long list to draw: the first ones at once, the others a few at a time, so that no tap waits
 * for all of them.
 */
export function useGrowing(atOnce: number, step: number, total: number) {
  const [count, setCount] = useState(atOnce);
  useEffect(() => {
    if (count >= total) return;
    return device.timers.after(pauseMillis, () => startTransition(() => setCount(count + step)));
  }, [count, step, total]);
  return count;
}

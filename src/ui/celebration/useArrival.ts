import { useState } from "react";
import { device } from "../../device/device";

/** How long the last gain still pops up. */
const popMillis = 200;

/** The moment in which the gains arrive that a panel tells of, each at its time (`arrivalTimes`). */
export function useArrival(times: ReadonlyMap<object, number>) {
  const [began] = useState(() => device.clock.now());
  const [isOver, setOver] = useState(() => matchMedia("(prefers-reduced-motion: reduce)").matches);
  return {
    /** Nothing once the gain is there. */
    timeOf: (gain: object) => (isOver ? undefined : times.get(gain)),
    /** Shows all of them at once; false when nothing was still to arrive. */
    end: () => {
      const isUnderWay = !isOver && device.clock.now() < began + Math.max(...times.values()) + popMillis;
      if (isUnderWay) setOver(true);
      return isUnderWay;
    },
  };
}

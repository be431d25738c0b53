import { useSyncExternalStore } from "react";
import { device } from "../device/device";

const watchClock = (look: () => void) => device.timers.every(250, look);

/**
 * What a getter says of the time now, for what changes by the clock alone. The view is drawn again only when
 * it reads differently.
 */
export function useClock<Value extends string | number>(getter: () => Value): Value {
  return useSyncExternalStore(watchClock, getter);
}

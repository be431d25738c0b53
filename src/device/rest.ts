import { device } from "./device";

/** A pause, such as between two tries. */
export function rest(millis: number) {
  return new Promise<void>((rested) => {
    device.timers.after(millis, rested);
  });
}

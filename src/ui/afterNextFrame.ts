import { device } from "../device/device";

/** Runs once the next frame is painted; the returned function stops it. */
export function afterNextFrame(run: () => void) {
  let stopTimer = () => {};
  const frame = requestAnimationFrame(() => {
    stopTimer = device.timers.after(0, run);
  });
  return () => {
    cancelAnimationFrame(frame);
    stopTimer();
  };
}

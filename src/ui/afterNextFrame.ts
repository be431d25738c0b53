import { device } from "../device/device";

/** Runs once the player sees the next frame; what comes back stops it. */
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

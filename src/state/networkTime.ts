import { device } from "../device/device";
import {
  getTimeNotFoundCount,
  getTimeOffsetSeconds,
  getTimeTravelSeconds,
  setTimeNotFoundCount,
  setTimeOffsetSeconds,
  setTimeTravelSeconds,
} from "./values";

/** Clocks drift and servers answer late; more than this is a clock that was set. */
const longestDriftSeconds = 300;

/** Notes how far the device's clock was moved ahead since the last check. The game itself never uses it. */
export async function checkNetworkTime() {
  let offsetSeconds: number;
  try {
    offsetSeconds = Math.trunc((await device.networkTime.offsetMillis()) / 1000);
  } catch {
    setTimeNotFoundCount(getTimeNotFoundCount() + 1);
    return;
  }
  const jumpSeconds = getTimeOffsetSeconds() - offsetSeconds;
  if (jumpSeconds > longestDriftSeconds) {
    console.info(`TIME TRAVEL DETECTED: ${jumpSeconds} seconds`);
    setTimeTravelSeconds(getTimeTravelSeconds() + jumpSeconds);
  }
  setTimeOffsetSeconds(offsetSeconds);
}

import { device } from "../device/device";

let simulatedMillis: number | undefined;

/** The game's clock: the device's, or the moment that the engine is working on. */
export function simulationAwareNowMillis() {
  return simulatedMillis ?? device.clock.now();
}

export function simulationAwareNow() {
  return new Date(simulationAwareNowMillis());
}

/** The moment that the engine is working on, if it is working. */
export function simulatedClock() {
  return simulatedMillis;
}

export function setSimulatedClock(millis: number | undefined) {
  simulatedMillis = millis;
}

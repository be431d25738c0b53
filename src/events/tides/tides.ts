import { minuteMillis } from "../../device/clock";
import { simulationAwareNowMillis } from "../../state/store";
import { loadStoredTidePredictions, type TidePrediction } from "./tidePredictions";

/** "Tide" in the minutes means low water. */
export interface TideState {
  readonly minutesToNextTide: number;
  readonly minutesSinceLastTide: number;
  /** How far the water has gone out: 0 at high water, 1 at low water. */
  readonly height: number;
}

const halfDayMillis = 12 * 60 * minuteMillis;
const tideWithoutPredictions: TideState = { minutesToNextTide: 100, minutesSinceLastTide: 150, height: 0.5 };

/** Each water lasts from halfway since the one before to halfway until the next, as half a sine. */
function heightAt(nowMillis: number, predictions: readonly TidePrediction[]) {
  let height = 0.5;
  for (const [index, { kind, millis }] of predictions.entries()) {
    const before = predictions[index - 1];
    const after = predictions[index + 1];
    if (!before || !after) continue;
    const begin = Math.trunc((before.millis + millis) / 2);
    const end = Math.trunc((millis + after.millis) / 2);
    if (begin >= nowMillis || nowMillis > end) continue;
    const sine = Math.sin((Math.PI * (nowMillis - begin)) / (end - begin));
    height = kind === "low" ? 0.5 + 0.5 * sine : 0.5 * (1 - sine);
  }
  return height;
}

/** The tide at this moment; halfway where nothing is known about it. */
export function currentTideState(): TideState {
  const nowMillis = simulationAwareNowMillis();
  const predictions = loadStoredTidePredictions();
  const lowWaters = predictions.filter(({ kind }) => kind === "low").map(({ millis }) => millis);
  const next = lowWaters.find((millis) => millis > nowMillis);
  if (next === undefined) return tideWithoutPredictions;
  const last = lowWaters.findLast((millis) => millis <= nowMillis) ?? next - halfDayMillis;
  return {
    minutesToNextTide: Math.trunc((next - nowMillis) / minuteMillis),
    minutesSinceLastTide: Math.trunc((nowMillis - last) / minuteMillis),
    height: heightAt(nowMillis, predictions),
  };
}

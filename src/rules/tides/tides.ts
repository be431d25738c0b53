import { minuteMillis } from "../../device/clock";
import { simulationAwareNowMillis } from "../../state/gameClock";
import { getStoredTides } from "../../state/values";
import {
  loadStoredTidePredictions,
  progressOfWater,
  type TidePrediction,
  timeOfWater,
} from "./tidePredictions";

/** "Tide" in the minutes means low water. */
export interface TideState {
  readonly minutesToNextTide: number;
  readonly minutesSinceLastTide: number;
  /** How far the water has gone out: 0 at high water, 1 at low water. */
  readonly fallen: number;
}

const halfDayMillis = 12 * 60 * minuteMillis;
const tideWithoutPredictions: TideState = { minutesToNextTide: 100, minutesSinceLastTide: 150, fallen: 0.5 };

/** The water moves as half a sine while each of the waters lasts. */
function fallenAt(nowMillis: number, predictions: readonly TidePrediction[]) {
  for (const [index, { kind }] of predictions.entries()) {
    const progress = progressOfWater(timeOfWater(index, predictions), nowMillis);
    if (progress === undefined) continue;
    const sine = Math.sin(Math.PI * progress);
    return kind === "low" ? 0.5 + 0.5 * sine : 0.5 * (1 - sine);
  }
  return 0.5;
}

let lastAsked: { readonly millis: number; readonly stored: unknown; readonly state: TideState } | undefined;

/** The tide at this moment; halfway where nothing is known about it. */
export function currentTideState(): TideState {
  const millis = simulationAwareNowMillis();
  const stored = getStoredTides();
  // One action asks several times.
  if (lastAsked?.millis !== millis || lastAsked.stored !== stored) {
    lastAsked = { millis, stored, state: tideAt(millis) };
  }
  return lastAsked.state;
}

function tideAt(nowMillis: number): TideState {
  const predictions = loadStoredTidePredictions();
  const lowWaters = predictions.filter(({ kind }) => kind === "low").map(({ millis }) => millis);
  const next = lowWaters.find((millis) => millis > nowMillis);
  if (next === undefined) return tideWithoutPredictions;
  const last = lowWaters.findLast((millis) => millis <= nowMillis) ?? next - halfDayMillis;
  return {
    minutesToNextTide: Math.trunc((next - nowMillis) / minuteMillis),
    minutesSinceLastTide: Math.trunc((nowMillis - last) / minuteMillis),
    fallen: fallenAt(nowMillis, predictions),
  };
}

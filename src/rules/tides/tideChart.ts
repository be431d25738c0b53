import { hourMillis } from "../../device/clock";
import { simulationAwareNowMillis } from "../../state/gameClock";
import { formatMonthAndDay, formatTimeOfDay } from "../../text/formatDates";
import { formatOneDecimal } from "../../text/formatNumbers";
import { translateText } from "../../text/translate";
import {
  loadStoredTidePredictions,
  progressOfWater,
  type TidePrediction,
  timeOfWater,
} from "./tidePredictions";

const usualTideMillis = 5 * hourMillis;

/** A high or low water as the chart shows it. */
export interface ChartedTide extends TidePrediction {
  /** How long it lasts, counted in usual tides of five hours. */
  readonly length: number;
  /** How much of it is over, from 0 to 1, if it is the present one. */
  readonly progress?: number;
  readonly isPast: boolean;
}

/** The known waters, the earliest first. */
export function chartedTides(): readonly ChartedTide[] {
  const nowMillis = simulationAwareNowMillis();
  return loadStoredTidePredictions().map((tide, index, all) => {
    const time = timeOfWater(index, all);
    const { begin, end } = time;
    return {
      ...tide,
      length: begin === undefined || end === undefined ? 1 : (end - begin) / usualTideMillis,
      progress: progressOfWater(time, nowMillis),
      isPast: end !== undefined && end < nowMillis,
    };
  });
}

export function chartedTideText({ kind, millis, height }: TidePrediction) {
  return translateText(
    "{} at {} {} tide of {} feet.",
    formatMonthAndDay(millis),
    formatTimeOfDay(millis),
    translateText(kind === "low" ? "Low" : "High"),
    formatOneDecimal(height),
  );
}

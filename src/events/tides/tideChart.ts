import { hourMillis } from "../../device/clock";
import { simulationAwareNowMillis } from "../../state/store";
import { formatMonthAndDay, formatTimeOfDay } from "../../text/formatDates";
import { formatOneDecimal } from "../../text/formatNumbers";
import { translateText } from "../../text/translate";
import { loadStoredTidePredictions, type TidePrediction } from "./tidePredictions";

const usualTideMillis = 5 * hourMillis;

/** A high or low water as the chart shows it. */
export interface ChartedTide extends TidePrediction {
  /** How long it lasts, counted in usual tides of five hours. */
  readonly length: number;
  /** How much of it is over, from 0 to 1, if it is the present one. */
  readonly progress?: number;
  readonly isPast: boolean;
}

/** Each water lasts from halfway since the one before to halfway until the next. */
function chartedTide(
  tide: TidePrediction,
  before: TidePrediction | undefined,
  after: TidePrediction | undefined,
  nowMillis: number,
): ChartedTide {
  const end = after && Math.trunc((tide.millis + after.millis) / 2);
  const isPast = end !== undefined && end < nowMillis;
  if (!before || end === undefined) return { ...tide, length: 1, isPast };
  const begin = Math.trunc((before.millis + tide.millis) / 2);
  const isNow = begin < nowMillis && nowMillis <= end;
  return {
    ...tide,
    length: (end - begin) / usualTideMillis,
    progress: isNow ? (nowMillis - begin) / (end - begin) : undefined,
    isPast,
  };
}

/** The known waters, the earliest first. */
export function chartedTides(): readonly ChartedTide[] {
  const nowMillis = simulationAwareNowMillis();
  return loadStoredTidePredictions().map((tide, index, all) =>
    chartedTide(tide, all[index - 1], all[index + 1], nowMillis),
  );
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

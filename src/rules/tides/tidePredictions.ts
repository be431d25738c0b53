import { dayMillis, hourMillis } from "../../device/clock";
import { device } from "../../device/device";
import { simulationAwareNowMillis } from "../../state/gameClock";
import { sessionOfGame } from "../../state/sessionValues";
import { decodedLists, parseWholeNumber } from "../../state/valueFields";
import { getStoredTides, setStoredTides } from "../../state/values";
import { parseStationTime } from "./parseStationTime";

/** A high or low water. */
export interface TidePrediction {
  readonly kind: "low" | "high";
  readonly millis: number;
  /** In feet above the middle of all tides. */
  readonly height: number;
}

const kinds = ["low", "high"] as const;
const knownAhead = 2 * dayMillis;
const askedBack = dayMillis;
const askedAhead = 3 * dayMillis;
const keptBack = 12 * hourMillis;
/** No answer reaches farther, in any time zone. */
const keptAhead = 5 * dayMillis;
/** The days that are asked for have a fifth of it. A save with thousands could not be read. */
const mostWaters = 100;
const farthestDate = 8.64e15;

function parseReal(text: string | undefined) {
  const value = text?.trim() ? Number(text) : Number.NaN;
  return Number.isFinite(value) ? value : undefined;
}

export function encodeTidePrediction({ kind, millis, height }: TidePrediction) {
  const heightText = Number.isInteger(height) ? height.toFixed(1) : String(height);
  return [kinds.indexOf(kind), millis, heightText].join("|");
}

export function decodeTidePrediction(text: string): TidePrediction | undefined {
  const [kindText, millisText, heightText] = text.split("|");
  const kind = kinds[parseWholeNumber(kindText) ?? -1];
  const millis = parseWholeNumber(millisText);
  const height = parseReal(heightText);
  if (!kind || millis === undefined || Math.abs(millis) > farthestDate || height === undefined)
    return undefined;
  return { kind, millis, height };
}

const storedWaters = decodedLists<readonly TidePrediction[]>((texts) =>
  texts
    .map(decodeTidePrediction)
    .filter((prediction) => prediction !== undefined)
    .sort((one, other) => one.millis - other.millis),
);

/** The waters from half a day ago on, the earliest first. Those of a clock that was ahead don't count. */
export function loadStoredTidePredictions(): readonly TidePrediction[] {
  const nowMillis = simulationAwareNowMillis();
  return storedWaters
    .of(getStoredTides() ?? [])
    .filter(({ millis }) => millis >= nowMillis - keptBack && millis <= nowMillis + keptAhead);
}

/**
 * When one of the waters begins and ends: halfway since the one before and halfway until the next. The first
 * and the last known one have no beginning or no end.
 */
export function timeOfWater(index: number, waters: readonly TidePrediction[]) {
  const halfway = (one?: TidePrediction, other?: TidePrediction) =>
    one && other && Math.trunc((one.millis + other.millis) / 2);
  return {
    begin: halfway(waters[index - 1], waters[index]),
    end: halfway(waters[index], waters[index + 1]),
  };
}

/** How much of a water is over, from 0 to 1, while it is the present one. */
export function progressOfWater({ begin, end }: ReturnType<typeof timeOfWater>, nowMillis: number) {
  if (begin === undefined || end === undefined || nowMillis <= begin || end < nowMillis) return undefined;
  return (nowMillis - begin) / (end - begin);
}

interface StationAnswer {
  readonly predictions: readonly { readonly t: string; readonly v: string; readonly type?: unknown }[];
}

function isStationAnswer(answer: unknown): answer is StationAnswer {
  const predictions = (answer as Partial<StationAnswer> | null)?.predictions;
  return (
    Array.isArray(predictions) &&
    predictions.every((water) => typeof water?.t === "string" && typeof water.v === "string")
  );
}

/** What the service has answered since the last tick. */
const [getArrivedTides, setArrivedTides] = sessionOfGame<readonly string[] | undefined>(undefined);
/** When the game last looked whether new tides are due. */
const [getTidesCheckedMillis, setTidesCheckedMillis] = sessionOfGame<number | undefined>(undefined);

/**
 * Takes the waters of the service's answer that come after a moment, on the days that were asked for. An answer
 * without any changes nothing.
 */
export function parseTidePredictionResponse(body: string, afterMillis: number) {
  const answer: unknown = JSON.parse(body);
  if (!isStationAnswer(answer)) throw new Error("The answer holds no predictions.");
  const isAskedFor = (millis: number) =>
    millis > afterMillis && millis <= afterMillis + askedBack + keptAhead;
  const waters = answer.predictions.flatMap(({ t, v, type }): TidePrediction[] => {
    const millis = parseStationTime(t);
    const height = parseReal(v);
    const kind = type === "L" ? "low" : type === "H" ? "high" : undefined;
    const isUsable = kind && height !== undefined && millis !== undefined && isAskedFor(millis);
    return isUsable ? [{ kind, millis, height }] : [];
  });
  if (waters.length > 0) setArrivedTides(waters.slice(0, mostWaters).map(encodeTidePrediction));
  else console.warn("Failed to retrieve tide prediction data from API");
}

function calendarDate(millis: number) {
  return new Date(millis).toISOString().slice(0, 10).replaceAll("-", "");
}

async function askForPredictions(nowMillis: number) {
  const begin = nowMillis - askedBack;
  const end = nowMillis + askedAhead;
  try {
    const body = await device.tideService.askForPredictions(calendarDate(begin), calendarDate(end));
    if (body !== undefined) parseTidePredictionResponse(body, begin);
  } catch (error) {
    console.warn("Error occurred: ", error);
  }
}

/** Whether the known waters soon end, or begin only later: they were asked for while the clock was ahead. */
function areNewTidesDue(nowMillis: number) {
  const known = loadStoredTidePredictions();
  const reachesFar = known.some(({ kind, millis }) => kind === "low" && millis > nowMillis + knownAhead);
  const isWhole = known.some(({ millis }) => millis <= nowMillis);
  return !reachesFar || !isWhole || (getStoredTides()?.length ?? 0) > mostWaters;
}

/**
 * Puts new predictions in place and asks for the next ones in time. A step of the tick, so that all up to now has
 * gone by the tides known then, however fast the service answers.
 */
export function downloadTidePredictions(nowMillis: number) {
  const arrived = getArrivedTides();
  if (arrived) setStoredTides(arrived);
  setArrivedTides(undefined);
  const last = getTidesCheckedMillis();
  if (last !== undefined && Math.abs(nowMillis - last) < hourMillis) return;
  setTidesCheckedMillis(nowMillis);
  if (areNewTidesDue(nowMillis)) void askForPredictions(nowMillis);
}

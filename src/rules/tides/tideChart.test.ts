import { expect, test } from "vitest";
import { hourMillis } from "../../device/clock";
import { memoryDevice } from "../../device/memoryDevice";
import { setStoredTides } from "../../state/values";
import { openGame } from "../engine";
import { chartedTides, chartedTideText } from "./tideChart";
import { encodeTidePrediction } from "./tidePredictions";

const at = new Date(2026, 11, 27, 12).getTime();

test("each water is as wide as it is long; the present one knows how far it is", async () => {
  await openGame(memoryDevice({ at }));
  const waters = [-11, -6.3, 0, 6.2, 12].map((hours, index) => ({
    kind: index % 2 ? ("high" as const) : ("low" as const),
    millis: at + hours * hourMillis,
    height: index % 2 ? 7 : -1.26,
  }));
  setStoredTides(waters.map(encodeTidePrediction));
  const tides = chartedTides();
  expect(tides.map(({ length }) => Number(length.toFixed(2)))).toEqual([1, 1.1, 1.25, 1.2, 1]);
  expect(tides.map(({ isPast }) => isPast)).toEqual([true, true, false, false, false]);
  expect(tides.map(({ progress }) => progress?.toFixed(1))).toEqual([
    undefined,
    undefined,
    "0.5",
    undefined,
    undefined,
  ]);
  expect(tides[2] && chartedTideText(tides[2])).toBe("12/27 at 12:00 Low tide of -1.3 feet.");
});

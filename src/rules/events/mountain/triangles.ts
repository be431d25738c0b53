import { mountainNeighbours } from "../../../content/events/mountain/board";
import { goodWeatherEvent } from "../../../content/events/mountain/ids";
import type { TriangleKey } from "../../../content/events/mountain/types";
import { parseWholeNumber } from "../../../state/valueFields";
import { getStoredTriangle, setStoredTriangle } from "../../../state/values";
import { type MountainEvent, mountainEventKind, offeredChoices } from "./mountainChoices";

export interface MountainTriangle {
  readonly isRevealed: boolean;
  /** The player has confirmed the result of its event, and may move on. */
  readonly isResolved: boolean;
  readonly event: MountainEvent;
  /** Which choice was played, and how many heads it tossed. */
  readonly played?: { readonly choice: number; readonly heads: number };
}

/** Row by row from the foot to the peak. */
export const allTriangleKeys: readonly TriangleKey[] = Object.keys(mountainNeighbours);

export const peakTriangle: TriangleKey = "7-1";

/** Counted from 0: row 0 is the foot of the mountain. */
export function trianglePlace(key: TriangleKey): readonly [row: number, column: number] {
  return [Number(key.slice(0, 1)) - 1, Number(key.slice(2)) - 1];
}

export function isTriangleKey(key: string | undefined): key is TriangleKey {
  return key !== undefined && Object.hasOwn(mountainNeighbours, key);
}

export function isNeighbour(one: TriangleKey, other: TriangleKey) {
  return mountainNeighbours[one]?.includes(other) ?? false;
}

const hiddenGoodWeather: MountainTriangle = {
  isRevealed: false,
  isResolved: false,
  event: { kind: goodWeatherEvent, flags: [] },
};

const flagText = (flag: boolean | undefined) => (flag === undefined ? "-1" : bit(flag));
const bit = (value: boolean) => (value ? "1" : "0");

/** The form in which a triangle is stored: eleven fields, of which the last is only for reading by eye. */
function triangleText(key: TriangleKey, triangle: MountainTriangle) {
  const { isRevealed, isResolved, event, played } = triangle;
  const choice = offeredChoices(event)[played?.choice ?? -1];
  return [
    bit(isRevealed),
    bit(played !== undefined),
    bit(isResolved),
    bit(key === peakTriangle),
    event.kind,
    ...[0, 1, 2].map((place) => flagText(event.flags[place])),
    played?.choice ?? -1,
    played?.heads ?? -1,
    choice ? choice.heads + (choice.raise?.isRaised ? choice.raise.heads : 0) : -1,
  ].join(",");
}

function playedIn(event: MountainEvent, choiceText: string | undefined, headsText: string | undefined) {
  const [choice = -1, heads = -1] = [choiceText, headsText].map(parseWholeNumber);
  return choice in offeredChoices(event) && heads >= 0 ? { choice, heads } : undefined;
}

/** What can't be read is good weather that nobody has seen yet. */
function readTriangle(text: string | undefined): MountainTriangle {
  const [revealed, , resolved, , kindText, ...rest] = text?.split(",") ?? [];
  const kind = parseWholeNumber(kindText);
  if (kind === undefined || !mountainEventKind(kind)) return hiddenGoodWeather;
  const flags = rest.slice(0, 3).map((flag) => (flag === "-1" ? undefined : flag === "1"));
  const event = { kind, flags };
  return {
    isRevealed: revealed === "1",
    isResolved: resolved === "1",
    event,
    played: playedIn(event, rest[3], rest[4]),
  };
}

export function triangleOf(key: TriangleKey): MountainTriangle {
  return readTriangle(getStoredTriangle(trianglePlace(key).join("")));
}

export function saveTriangle(key: TriangleKey, triangle: MountainTriangle) {
  setStoredTriangle(trianglePlace(key).join(""), triangleText(key, triangle));
}

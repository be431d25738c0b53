import { itemForId } from "../items/itemLookup";
import type { SingleResourceSpot } from "./types";

const shortestAction = 500;

/** How long one action takes, in milliseconds. */
export function actionDuration(spot: SingleResourceSpot) {
  const seconds = itemForId(spot.resource)?.secondsPerAction ?? 60;
  return Math.max(shortestAction, Math.floor(seconds * 1000));
}

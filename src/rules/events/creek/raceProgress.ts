import { creekToCoastEvent } from "../../../content/events/ids";
import { gearRegionTotals } from "../../../player/fight/effectiveEnemyStats";
import { sessionOfGame } from "../../../state/sessionValues";
import {
  getCreekToCoastDugoutHearts,
  getCreekToCoastDuration,
  getCreekToCoastRow,
  setCreekToCoastDugoutHearts,
  setCreekToCoastDuration,
  setCreekToCoastRow,
} from "../../../state/values";
import { isTeamMemberSelected } from "../seasonalEvents";

export const riverRowCount = 35;
export const riverColumnCount = 11;
export const middleColumn = 5;
/** Whoever would enter this row has reached the coast. */
export const coastRow = 30;
const mostHours = 100_000;
export const mostHearts = 5;

export function within(value: number, lowest: number, highest: number) {
  return Math.min(highest, Math.max(lowest, value));
}

export function isInRiverTeam(member: number) {
  return isTeamMemberSelected(creekToCoastEvent, member);
}

/** The next row to enter, counted from 0. */
export function raceRow() {
  return within(getCreekToCoastRow(), 0, riverRowCount - 1);
}

export function hasReachedCoast() {
  return raceRow() >= coastRow;
}

export function addCreekToCoastHours(hours: number) {
  setCreekToCoastDuration(within(getCreekToCoastDuration() + hours, 0, mostHours));
}

/** Some gifts may take the time below 0, until it next grows. */
export function takeOffHours(hours: number) {
  setCreekToCoastDuration(within(getCreekToCoastDuration(), -mostHours, mostHours) - hours);
}

export function dugoutHearts() {
  return within(getCreekToCoastDugoutHearts(), 0, mostHearts);
}

export function addCreekToCoastDugoutHearts(hearts: number) {
  setCreekToCoastDugoutHearts(within(dugoutHearts() + hearts, 0, mostHearts));
}

/** The hours that summer clothes take off at the coast. */
export function styleBonus() {
  return Math.trunc(gearRegionTotals().desert / 2);
}

/** The hours that the latest finish has taken off, for as long as the player looks at it. */
export const [getStyleBonusTaken, setStyleBonusTaken] = sessionOfGame(0);

/** The style bonus comes once, with the step that reaches the coast. */
export function advanceCreekToCoastRow(rows: number) {
  const wasUnderWay = !hasReachedCoast();
  setCreekToCoastRow(within(raceRow() + rows, 0, riverRowCount - 1));
  if (!wasUnderWay || !hasReachedCoast()) return;
  setStyleBonusTaken(styleBonus());
  takeOffHours(styleBonus());
}

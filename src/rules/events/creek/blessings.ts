/*
 * Settles a wildlife meeting in the race: one tap raises the count of bears or salmon or moves the
 * team on, and clearing the pending space leaves nothing on offer for a second tap.
 */
import {
  blessingBear,
  blessingEagle,
  blessingSalmon,
  wildlifeEvent,
} from "../../../content/events/creek/ids";
import { setNumBearBlessings, setNumSalmonBlessings } from "../../../state/values";
import { dugoutLevel, hasBalloon, isRaceUnderWay, setPendingMove, settleHighScore } from "./creekRace";
import { advanceCreekToCoastRow } from "./raceProgress";
import { chosenRaceItems, pendingSpace, riverSight } from "./riverBoard";
import { salmonBlessings } from "./riverChoices";

export function isBlessingOffered() {
  return isRaceUnderWay() && chosenRaceItems().length > 0 && pendingSpace()?.event === wildlifeEvent;
}

/** How many rows an eagle takes the team on, the one of the move included. */
export function eagleDistance() {
  if (hasBalloon()) return 10;
  return dugoutLevel() === 3 ? 3 : 2;
}

export function takeBlessing(blessing: number) {
  if (!isBlessingOffered()) return;
  if (blessing === blessingBear) setNumBearBlessings(riverSight().bears + 1);
  else if (blessing === blessingSalmon) setNumSalmonBlessings(salmonBlessings() + 1);
  else if (blessing === blessingEagle) advanceCreekToCoastRow(eagleDistance() - 1);
  else return;
  // Clearing comes first, because the high score settles only when no space is pending.
  setPendingMove(undefined);
  settleHighScore();
}

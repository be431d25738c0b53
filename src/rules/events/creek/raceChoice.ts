import { noRiverEvent, terrainWater } from "../../../content/events/creek/ids";
import { creekToCoastEvent } from "../../../content/events/ids";
import { parseWholeNumber } from "../../../state/valueFields";
import {
  getHasRiverRaceTorchToken,
  getRiverRacePlayedChoice,
  setHasRiverRaceTorchToken,
  setRiverRacePlayedChoice,
} from "../../../state/values";
import { countHeads, isTossing, playEventChoice, restoredRoll, watchedToss } from "../coinToss";
import { isRaceUnderWay, setPendingMove, settleHighScore } from "./creekRace";
import { dugoutHearts } from "./raceProgress";
import { pendingSpace } from "./riverBoard";
import { riverChoiceBoard, riverEventKind } from "./riverChoices";

interface PlayedChoice {
  readonly choice: number;
  readonly heads: number;
  readonly coins: number;
  readonly requiredSuccesses: number;
}

/** Which choice was played where the team stands, and what was tossed. */
export function playedRiverChoice(): PlayedChoice | undefined {
  const space = pendingSpace();
  const numbers = getRiverRacePlayedChoice()?.split(",").map(parseWholeNumber) ?? [];
  const [choice = -1, heads = -1, coins = -1, requiredSuccesses = -1] = numbers;
  const isOffered = space && choice in (riverEventKind(space.event)?.choices ?? []);
  if (!isOffered || heads < 0 || coins < heads || requiredSuccesses < 0) return undefined;
  return { choice, heads, coins, requiredSuccesses };
}

/** Plays one of the choices where the team stands, counted from 0. */
export function playRiverChoice(index: number) {
  const choice = riverEventKind(pendingSpace()?.event ?? noRiverEvent)?.choices[index];
  if (!isRaceUnderWay() || !choice || playedRiverChoice()) return;
  const roll = playEventChoice(riverChoiceBoard, choice);
  if (!roll) return;
  const { coins, requiredSuccesses } = roll;
  setRiverRacePlayedChoice([index, countHeads(roll), coins.length, requiredSuccesses].join(","));
}

/** The toss where the team stands: as it fell, or after a new start what was kept of it. */
export function riverRoll() {
  const played = playedRiverChoice();
  if (!played) return undefined;
  const { requiredSuccesses, coins, heads } = played;
  return watchedToss(creekToCoastEvent)?.roll ?? restoredRoll(requiredSuccesses, coins, heads);
}

/** How the event went where the team stands; nothing before the verdict. */
export function riverResult(): "passed" | "failed" | undefined {
  const played = playedRiverChoice();
  if (!played || isTossing(creekToCoastEvent)) return undefined;
  return played.heads >= played.requiredSuccesses ? "passed" : "failed";
}

/** The player has taken note of the result. */
export function clearPendingMove() {
  if (!isRaceUnderWay() || !riverResult()) return;
  setHasRiverRaceTorchToken(false);
  setPendingMove(undefined);
  settleHighScore();
}

/** Whether the torch's coin waits for the choices that are offered; a toss keeps it until the player goes on. */
export function isTorchShown() {
  return getHasRiverRaceTorchToken() && !playedRiverChoice() && isPendingEventPlayable();
}

/** Whether the team faces choices. */
export function isPendingEventPlayable() {
  const space = pendingSpace();
  const hasChoices = space !== undefined && (riverEventKind(space.event)?.choices.length ?? 0) > 0;
  return hasChoices && (space.terrain !== terrainWater || dugoutHearts() > 0);
}

/*
 * Runs an expedition from start to defeat: perk, move, choice, toss, confirmation and, at the
 * peak, a new and higher board. Its state lives in stored values and in the stored triangles, so a
 * run outlasts a restart; only the board of a lost climb is kept in the session. On each board a
 * perk comes first, then a move, which costs health, then a choice, whose result has to be
 * confirmed before the next move. The actions check these conditions themselves and do nothing
 * when they aren't met, so a repeated or late tap does no harm.
 */
import { mountainExpeditionEvent, seasonWinter } from "../../../content/events/ids";
import { teamMemberMargaret } from "../../../content/events/mountain/ids";
import type { TriangleKey } from "../../../content/events/mountain/types";
import { snowCoin } from "../../../content/items/ids";
import { healthSkill } from "../../../content/progression/ids";
import { showItems } from "../../../player/knowledge/itemAmounts";
import { skillDisplayName, skillForId } from "../../../player/levels/skills";
import { dropEvents, scheduleEvent } from "../../../state/eventQueue";
import { simulationAwareNowMillis } from "../../../state/gameClock";
import { announce, noticeInterval, showAmount } from "../../../state/notices";
import { sessionOfGame } from "../../../state/sessionValues";
import {
  getHasChosenMountainExpeditionPerk,
  getMountainEnergy,
  getMountainExpeditionStarted,
  getMountainHealth,
  getStoredCurrentTriangle,
  getStoredVisitedTriangles,
  setHasChosenMountainExpeditionPerk,
  setMountainEnergy,
  setMountainExpeditionStarted,
  setMountainHealth,
  setStoredCurrentTriangle,
  setStoredPeakIndex,
  setStoredVisitedTriangles,
} from "../../../state/values";
import { tones } from "../../../text/colours";
import { translateText } from "../../../text/translate";
import { countHeads, forgetToss, isTossing, playEventChoice, restoredRoll, watchedToss } from "../coinToss";
import { coinsTossed, requiredSuccesses } from "../eventChoices";
import { isSeasonEventOpen } from "../seasons";
import { newMountainBoard, revealSomeTriangles } from "./dealBoard";
import { isInMountainTeam, mountainBoard, mountainChoices, offeredChoices } from "./mountainChoices";
import {
  addMountainEnergy,
  addMountainHealth,
  addSnowCoins,
  coldDamagePerMove,
  mountainPeakIndex,
} from "./mountainStrength";
import {
  allTriangleKeys,
  isNeighbour,
  isTriangleKey,
  type MountainTriangle,
  peakTriangle,
  saveTriangle,
  triangleOf,
  trianglePlace,
} from "./triangles";

export const startingHealth = 50;
export const startingEnergy = 40;

/**
 * Undefined stands for the foot of the mountain, and is also what a stored text that isn't a
 * triangle's key gives.
 */
export function currentTriangle(): TriangleKey | undefined {
  const key = getStoredCurrentTriangle();
  return isTriangleKey(key) ? key : undefined;
}

/** On this board, the latest last. */
export function visitedTriangles(): readonly TriangleKey[] {
  return getStoredVisitedTriangles().filter(isTriangleKey);
}

/** A run whose season has closed waits. */
export function isClimbing() {
  return getMountainExpeditionStarted() && isSeasonEventOpen(seasonWinter);
}

/** The team has settled what it met, or stands at the foot of the mountain. */
export function isReadyToMove() {
  const key = currentTriangle();
  return key === undefined || triangleOf(key).isResolved;
}

/**
 * From the foot the whole lowest row can be reached, later only the neighbours of the current
 * triangle. Whether a move is allowed now is up to `canMoveTo`.
 */
export function isMoveCandidate(key: TriangleKey) {
  const current = currentTriangle();
  return current === undefined ? trianglePlace(key)[0] === 0 : isNeighbour(current, key);
}

export function canMoveTo(key: TriangleKey) {
  return isClimbing() && getHasChosenMountainExpeditionPerk() && isReadyToMove() && isMoveCandidate(key);
}

export function isPerkOffered() {
  return isClimbing() && isReadyToMove() && !getHasChosenMountainExpeditionPerk();
}

/** How the climb stood when it was lost, for as long as the player looks at it. */
export interface LostClimb {
  readonly peakIndex: number;
  readonly current: TriangleKey | undefined;
  readonly triangles: Readonly<Record<TriangleKey, MountainTriangle>>;
}

export const [getLostClimb, setLostClimb] = sessionOfGame<LostClimb | undefined>(undefined);

/** When the board of a lost climb goes. */
export const climbLostEvent = "climbLost";
/** First the player watches the board, where the last blow is told. */
const lookBackMillis = 3000;

export function leaveLostClimb() {
  setLostClimb(undefined);
}

/**
 * The triangles are read into an object of their own, so the picture remains when a new board is
 * dealt.
 */
function boardAsItStands(): LostClimb {
  return {
    peakIndex: mountainPeakIndex(),
    current: currentTriangle(),
    triangles: Object.fromEntries(allTriangleKeys.map((key) => [key, triangleOf(key)])),
  };
}

/**
 * The board comes as an argument because ending the run deals a new one; read in here after that,
 * it would show the wrong mountain.
 */
function loseClimb(board: LostClimb) {
  endMountainExpedition();
  setLostClimb(board);
  announce(translateText("You were defeated!"));
  // At most one such event is left waiting, so an earlier defeat can't clear the board of this one
  // too soon.
  dropEvents(climbLostEvent);
  scheduleEvent({ kind: climbLostEvent, dueMillis: simulationAwareNowMillis() + lookBackMillis });
}

export function resetMountainExpedition() {
  forgetToss(mountainExpeditionEvent);
  setStoredPeakIndex(0);
  setMountainHealth(startingHealth);
  setMountainEnergy(startingEnergy);
  newMountainBoard(0);
}

export function startMountainExpedition() {
  leaveLostClimb();
  resetMountainExpedition();
  setMountainExpeditionStarted(true);
}

/**
 * The values are reset at the end as well as at the start, so an idle expedition already shows its
 * starting health, energy and a fresh board.
 */
export function endMountainExpedition() {
  resetMountainExpedition();
  setMountainExpeditionStarted(false);
}

export function moveToTriangle(key: TriangleKey) {
  if (!canMoveTo(key)) return;
  setStoredCurrentTriangle(key);
  // A triangle visited before moves to the end instead of being listed twice: A, B, C and then A
  // again gives B, C, A.
  setStoredVisitedTriangles([...visitedTriangles().filter((visited) => visited !== key), key]);
  saveTriangle(key, { ...triangleOf(key), isRevealed: true });
  // Comes last, since the cold may end the run and deal a new board. Anything saved after that
  // would land on the new one.
  applyMoveColdDamage();
}

function applyMoveColdDamage() {
  const damage = coldDamagePerMove();
  addMountainHealth(-damage);
  showAmount(-damage, skillForId(healthSkill)?.iconFile, { name: skillDisplayName(healthSkill) });
  // Health of exactly 0 is a defeat. A loss through a choice isn't noticed here but in
  // `confirmTriangleResult`, once the player has seen the result.
  if (getMountainHealth() < 1) loseClimb(boardAsItStands());
}

/** Plays one of the choices where the team stands, counted from 0. */
export function playMountainChoice(index: number) {
  const key = currentTriangle();
  if (!isClimbing() || key === undefined) return;
  const triangle = triangleOf(key);
  const choice = mountainChoices(triangle.event)[index];
  // `played` is set with the first toss and `isResolved` with its confirmation, so a choice can't
  // be paid for twice.
  if (!choice || triangle.isResolved || triangle.played) return;
  const roll = playEventChoice(mountainBoard, choice);
  // Without a roll the choice wasn't played, and the triangle stays open for another. Only the
  // number of heads is kept; the verdict is worked out from it whenever it is needed.
  if (roll) saveTriangle(key, { ...triangle, played: { choice: index, heads: countHeads(roll) } });
}

/** The toss where the team stands: as it fell, or after a new start what was kept of it. */
export function currentRoll() {
  const key = currentTriangle();
  const { event, played } = key ? triangleOf(key) : {};
  const choice = event && played && mountainChoices(event)[played.choice];
  if (!choice) return undefined;
  // A function, so that coins are laid out again from the kept number of heads only when no
  // watched toss is there.
  const kept = () =>
    restoredRoll(requiredSuccesses(mountainBoard, choice), coinsTossed(mountainBoard, choice), played.heads);
  return watchedToss(mountainExpeditionEvent)?.roll ?? kept();
}

/** How the event of a triangle went; nothing before the verdict. */
export function triangleResult(key: TriangleKey): "passed" | "failed" | undefined {
  const { event, played } = triangleOf(key);
  // `offeredChoices` is enough here: team members change what is won or lost, but neither the
  // order of choices nor the heads they need.
  const choice = played && offeredChoices(event)[played.choice];
  // Only the triangle where the team stands can have a toss under way; the results of others can
  // be told at once.
  if (!choice || (key === currentTriangle() && isTossing(mountainExpeditionEvent))) return undefined;
  // Reaching the bar is enough: if 3 heads are needed, 3 pass and 2 fail.
  return played.heads >= requiredSuccesses(mountainBoard, choice) ? "passed" : "failed";
}

export function triangleResultText(result: ReturnType<typeof triangleResult>) {
  if (result === undefined) return translateText("unresolved");
  return translateText(result === "passed" ? "passed" : "failed");
}

/** Whether a result waits for the player to take note of it. */
export function isResultShown() {
  const key = currentTriangle();
  return key !== undefined && !triangleOf(key).isResolved && triangleResult(key) !== undefined;
}

/** The player has taken note of the result. */
export function confirmTriangleResult() {
  const key = currentTriangle();
  if (!isClimbing() || key === undefined || !isResultShown()) return;
  forgetToss(mountainExpeditionEvent);
  // Saved before the board is pictured, so that a lost climb shows this triangle as settled.
  saveTriangle(key, { ...triangleOf(key), isResolved: true });
  const board = boardAsItStands();
  // The peak pays before health is looked at, so a team that arrives with none left still gets its
  // coin. By then the peak has dealt a new board, which is why the picture was taken above.
  if (key === peakTriangle) completeMountainPeak();
  if (getMountainHealth() < 1) loseClimb(board);
}

function completeMountainPeak() {
  const peakIndex = mountainPeakIndex() + 1;
  setStoredPeakIndex(peakIndex);
  addSnowCoins(1);
  showItems(1, snowCoin, { colour: tones.good });
  // Margaret's energy is told one notice interval later, after the coin.
  if (isInMountainTeam(teamMemberMargaret)) {
    addMountainEnergy(10);
    showAmount(10, "energy.png", {
      colour: tones.good,
      name: translateText("Energy"),
      afterMillis: noticeInterval,
    });
  }
  // Deals for the new height, so the index has to be raised first. Health and energy carry over
  // from the last board.
  newMountainBoard(peakIndex);
}

function choosePerk(take: () => void) {
  // Once a perk is chosen it is no longer offered, so a second tap finds nothing to take.
  if (!isPerkOffered()) return;
  take();
  setHasChosenMountainExpeditionPerk(true);
}

export function chooseRevealPerk() {
  choosePerk(() => revealSomeTriangles(3));
}

export function chooseHealthPerk() {
  choosePerk(() => addMountainHealth(10));
}

/** The only gain that may lift energy over its bound, until it next changes. */
export function chooseEnergyPerk() {
  // Sets the value directly instead of going through `addMountainEnergy`, which would hold it to
  // the bound: 95 becomes 110.
  choosePerk(() => setMountainEnergy(getMountainEnergy() + 15));
}

/** Where the team can go next, from left to right. */
export function moveCandidates(): readonly TriangleKey[] {
  const fromLeft = (key: TriangleKey) => {
    const [row, column] = trianglePlace(key);
    // Measures in half triangles, with odd rows shifted one half to the left. Columns 0 and 1 give
    // 0 and 2 in an even row and -1 and 1 in an odd one, so neighbours from different rows sort by
    // where they lie.
    return 2 * column - (row % 2);
  };
  return allTriangleKeys.filter(isMoveCandidate).toSorted((one, other) => fromLeft(one) - fromLeft(other));
}

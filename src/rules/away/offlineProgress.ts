import { itemForId } from "../../catalogue/itemLookup";
import { bedSlot } from "../../content/inventory/ids";
import type { ItemId } from "../../content/items/types";
import { allSkills } from "../../content/progression/skills";
import type { SkillId } from "../../content/progression/types";
import { dayMillis } from "../../device/clock";
import { addCounts, type Setback, takeAwayTally, tellSetback } from "../../player/activity/awayTally";
import { tellLostGainsOnReturn } from "../../player/activity/lostGains";
import { inventoryFullText } from "../../player/bags/bags";
import { highestLevel, levelForXp } from "../../player/levels/levels";
import { letWatchersRest, tellWatchers } from "../../state/changes";
import { continueAt, reachedTime, runEventsUntil, whileAway } from "../../state/eventQueue";
import type { TimeAway } from "../../state/gameLoop";
import { noticeInterval, openScreen } from "../../state/notices";
import { session, sessionOfGame } from "../../state/sessionValues";
import { resumeWriting, suspendWriting } from "../../state/store";
import {
  getActiveSpotId,
  getEquippedItemId,
  getSkillXp,
  setBedRewardLevelOutstanding,
  setLastInteractionMillis,
} from "../../state/values";
import { saveToCloud } from "../saves/cloudSave";

const longestAbsence = dayMillis;
/** What a longer absence has brought goes to the cloud as soon as it is read. */
const shortestAbsenceToSave = 5 * 60 * 1000;

type Counts = ReadonlyMap<ItemId, number>;
type SkillFigures = ReadonlyMap<SkillId, number>;

export interface OfflineSummary {
  /** The time away that counted, in milliseconds. */
  readonly elapsedMs: number;
  /** Where the player was when the time away began. */
  readonly spot?: number;
  /** What actions and kills brought, in the order in which each item came first. */
  readonly itemsGained: Counts;
  /** The new level of each skill that has risen. */
  readonly levelsGained: SkillFigures;
  readonly xpGained: SkillFigures;
  readonly foodEaten: Counts;
  readonly logsBurned: number;
  /** What ended the work, slowed it or let it bring nothing, by its text. */
  readonly setbacks: ReadonlyMap<string, Setback>;
}

const emptySummary: OfflineSummary = {
  elapsedMs: 0,
  itemsGained: new Map(),
  levelsGained: new Map(),
  xpGained: new Map(),
  foodEaten: new Map(),
  logsBurned: 0,
  setbacks: new Map(),
};

/** What the player gained while away and has not read yet. */
export const [getOfflineSummary, setOfflineSummary] = sessionOfGame(emptySummary);

/** How much of a time away is worked out, from 0 to 1; nothing while none is under way. */
export const [getTimeAwayProgress, setTimeAwayProgress] = session<number | undefined>(undefined);

const progressSteps = 20;

/** A slow phone draws slowly too: it is told only of every twentieth part. */
function showProgress(part: number) {
  const shown = Math.floor(part * progressSteps) / progressSteps;
  if (shown === getTimeAwayProgress()) return;
  setTimeAwayProgress(shown);
  tellWatchers();
}

export function offlineSummaryHasContent({ elapsedMs, itemsGained, levelsGained } = getOfflineSummary()) {
  return elapsedMs >= 1 && (itemsGained.size > 0 || levelsGained.size > 0);
}

function tellSetbacksOf({ setbacks }: OfflineSummary) {
  // Each kind that found no room says so with its picture.
  const hasLostGains = tellLostGainsOnReturn() > 0;
  const others = [...setbacks.values()].filter(
    ({ text, isOver }) => !isOver?.() && (!hasLostGains || text !== inventoryFullText()),
  );
  for (const [place, setback] of others.entries()) {
    tellSetback(setback, (place + Number(hasLostGains)) * noticeInterval);
  }
}

/** The player has read the report. What follows from it had to wait, so that it isn't told before. */
export function closeOfflineReport() {
  const summary = getOfflineSummary();
  const { elapsedMs, levelsGained } = summary;
  setOfflineSummary(emptySummary);
  tellSetbacksOf(summary);
  for (const [skill, level] of levelsGained) {
    if (level === highestLevel) openScreen("LevelUpDialog", skill);
  }
  if (elapsedMs > shortestAbsenceToSave) void saveToCloud();
}

/** A night in bed brings a chest, however long the night was. */
function sleepInBed(elapsedMs: number) {
  const bed = itemForId(getEquippedItemId(bedSlot));
  if (bed?.kind === "bed" && bed.sleepDuration < elapsedMs) setBedRewardLevelOutstanding(bed.rewardLevel);
}

function xpOfSkills() {
  return new Map(allSkills.map(({ id }) => [id, getSkillXp(id)]));
}

function summaryOf(elapsedMs: number, spot: number | undefined, xpBefore: SkillFigures): OfflineSummary {
  const before = (skill: SkillId) => xpBefore.get(skill) ?? 0;
  const xpAfter = [...xpOfSkills()];
  return {
    ...takeAwayTally(),
    elapsedMs,
    spot,
    xpGained: new Map(xpAfter.map(([skill, xp]) => [skill, xp - before(skill)])),
    levelsGained: new Map(
      xpAfter
        .filter(([skill, xp]) => levelForXp(xp) > levelForXp(before(skill)))
        .map(([skill, xp]) => [skill, levelForXp(xp)]),
    ),
  };
}

/** A report that the player hasn't read yet grows by what came later. */
function mergedSummaries(earlier: OfflineSummary, later: OfflineSummary): OfflineSummary {
  const sumsOf = <Id extends number>(one: ReadonlyMap<Id, number>, other: ReadonlyMap<Id, number>) => {
    const counts = new Map(one);
    addCounts(counts, other);
    return counts;
  };
  return {
    elapsedMs: earlier.elapsedMs + later.elapsedMs,
    spot: later.spot ?? earlier.spot,
    itemsGained: sumsOf(earlier.itemsGained, later.itemsGained),
    levelsGained: new Map([...earlier.levelsGained, ...later.levelsGained]),
    xpGained: sumsOf(earlier.xpGained, later.xpGained),
    foodEaten: sumsOf(earlier.foodEaten, later.foodEaten),
    logsBurned: earlier.logsBurned + later.logsBurned,
    setbacks: new Map([...earlier.setbacks, ...later.setbacks]),
  };
}

/**
 * Turns the time since the game was last seen, at most a day, into progress. The disk keeps the game as it
 * was until all is done, so whoever leaves in the middle loses nothing.
 */
export function computeOfflineProgress(nowMillis: number): TimeAway {
  const lastSeen = reachedTime();
  const elapsedMs = Math.min(nowMillis - lastSeen, longestAbsence);
  const spot = getActiveSpotId();
  const xpBefore = xpOfSkills();
  suspendWriting();
  letWatchersRest(true);
  takeAwayTally();

  const finish = () => {
    continueAt(nowMillis);
    // In the same transaction as the gains, or the same hours could be paid twice.
    setLastInteractionMillis(nowMillis);
    sleepInBed(nowMillis - lastSeen);
    const summary = mergedSummaries(getOfflineSummary(), summaryOf(elapsedMs, spot, xpBefore));
    if (offlineSummaryHasContent(summary)) setOfflineSummary(summary);
    else tellSetbacksOf(summary);
    setTimeAwayProgress(undefined);
    resumeWriting();
    letWatchersRest(false);
  };

  return {
    workFor: (millis) => {
      try {
        if (!whileAway(() => runEventsUntil(lastSeen + elapsedMs, millis))) {
          showProgress((reachedTime() - lastSeen) / elapsedMs);
          return false;
        }
      } catch (error) {
        // Better to miss a part of one night than never to play again.
        console.error("Error while working out the time away: ", error);
      }
      finish();
      return true;
    },
  };
}

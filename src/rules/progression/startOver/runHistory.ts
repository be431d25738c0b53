import { allLegacies } from "../../../content/progression/legacies";
import { nonCombatSkills } from "../../../content/progression/skills";
import type { SkillId } from "../../../content/progression/types";
import { isPerkComplete } from "../../../player/levels/perks";
import { storedKeys } from "../../../state/store";
import { parseWholeNumber } from "../../../state/valueFields";
import {
  getGameStartMillis,
  getNumTimesRestartedGame,
  getRunSummary,
  getSkillLegacyPoints,
  getTimeTravelSeconds,
} from "../../../state/values";

/** What stays of a run: how long it took, and what the player had chosen for it. */
export interface RunRecord {
  /** 0 for the first run. */
  readonly runIndex: number;
  readonly startMillis: number;
  readonly completedMillis: number;
  readonly legacyIds: readonly number[];
  /** The points of each skill that has any, by its identifier. */
  readonly skillPoints: readonly (readonly [skill: SkillId, points: number])[];
  /** How far the phone's clock was found to have been set forward. */
  readonly timeTravelSeconds: number;
}

const summaryKey = "RunData";

function parseEntries(text: string) {
  return text === "" ? [] : text.split(":");
}

/** Not even a save that was tampered with has less than nothing. */
function parseCount(digits: string | undefined) {
  const count = parseWholeNumber(digits);
  return count !== undefined && count >= 0 ? count : undefined;
}

function parseSkillPoints(entry: string) {
  const [id, points, ...rest] = entry.split("|").map(parseCount);
  const skill = nonCombatSkills.find((one) => one.id === id);
  if (!skill || points === undefined || rest.length > 0) return undefined;
  return [skill.id, points] as const;
}

function isWhole<Value>(list: readonly (Value | undefined)[]): list is readonly Value[] {
  return !list.includes(undefined);
}

/** Reads a run's summary; nothing for one that is malformed. */
export function parseRunRecord(text: string): RunRecord | undefined {
  const fields = text.split(",");
  const [run, start, completed, legacies = "", points = "", timeTravel] = fields;
  const numbers = [run, start, completed, timeTravel].map(parseCount);
  const legacyIds = parseEntries(legacies).map(parseCount);
  const skillPoints = parseEntries(points).map(parseSkillPoints);
  if (fields.length !== 6 || !isWhole(numbers) || !isWhole(legacyIds) || !isWhole(skillPoints)) {
    return undefined;
  }
  const [runIndex = 0, startMillis = 0, completedMillis = 0, timeTravelSeconds = 0] = numbers;
  return { runIndex, startMillis, completedMillis, legacyIds, skillPoints, timeTravelSeconds };
}

/** The runs that were completed, the newest first. A save can claim any number of them. */
export function pastRuns(): readonly RunRecord[] {
  return [...storedKeys()]
    .filter((key) => key.startsWith(summaryKey))
    .map((key) => parseRunRecord(getRunSummary(key.slice(summaryKey.length)) ?? ""))
    .filter((record) => record !== undefined)
    .sort((one, other) => other.runIndex - one.runIndex);
}

/** The run that is being played; it isn't completed yet, or was just now. */
export function currentRun(): Omit<RunRecord, "completedMillis"> {
  return {
    runIndex: getNumTimesRestartedGame(),
    startMillis: getGameStartMillis(),
    legacyIds: allLegacies.map(({ id }) => id).filter(isPerkComplete),
    skillPoints: nonCombatSkills
      .map(({ id }) => [id, getSkillLegacyPoints(id)] as const)
      .filter(([, points]) => points >= 1),
    timeTravelSeconds: getTimeTravelSeconds(),
  };
}

/** The run's legacies in the order of all. */
export function legaciesOfRun({ legacyIds }: Pick<RunRecord, "legacyIds">) {
  return allLegacies.filter(({ id }) => legacyIds.includes(id));
}

const hourSeconds = 3600;
const daySeconds = 24 * hourSeconds;

/** From so many seconds on there is one bar more. */
const barSteps = [
  3900,
  4 * hourSeconds,
  daySeconds,
  3 * daySeconds,
  7 * daySeconds,
  14 * daySeconds,
  30 * daySeconds,
];

/** Into how many dashes a run's line breaks, from one to eight, the further the clock was set forward. */
export function timeTravelBarCount(seconds: number) {
  return 1 + barSteps.filter((step) => seconds >= step).length;
}

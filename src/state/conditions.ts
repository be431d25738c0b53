import { dayMillis, minuteMillis } from "../device/clock";
import { conditionChanges } from "./changes";
import { setSimulatedClock, simulatedClock, simulationAwareNowMillis } from "./gameClock";
import { getGameStartMillis } from "./values";

/** Speeds, levels and bonuses see the time only in such steps; one begins with each hour, and so with each day. */
const quarterMillis = 15 * minuteMillis;

let revision = 0;
let knownChanges = -1;
/** The present stretch of conditions. */
let fromMillis = 0;
let untilMillis = 0;

function sinceLast(periodMillis: number, millis: number) {
  const since = millis % periodMillis;
  return since < 0 ? since + periodMillis : since;
}

/** A stretch also ends with the town's day, which begins at the minute at which the game did. */
function beginStretch(nowMillis: number) {
  const quarter = nowMillis - sinceLast(quarterMillis, nowMillis);
  const townDay = nowMillis - sinceLast(dayMillis, nowMillis - Math.max(0, getGameStartMillis()));
  fromMillis = Math.max(quarter, townDay);
  untilMillis = Math.min(quarter + quarterMillis, townDay + dayMillis);
}

/** Rises when something changes that speeds, levels or bonuses depend on, the time of day included. */
export function conditionsRevision() {
  const nowMillis = simulationAwareNowMillis();
  const changes = conditionChanges();
  if (changes !== knownChanges || nowMillis < fromMillis || nowMillis >= untilMillis) {
    knownChanges = changes;
    beginStretch(nowMillis);
    revision += 1;
  }
  return revision;
}

/**
 * Works something out once and keeps the answer until a condition changes. The rule sees the time at
 * which the present stretch of conditions began, so that its answer is the same whoever asks first.
 */
export function whileConditionsHold<Result>(compute: () => Result): () => Result {
  let known = -1;
  let result: Result;
  return () => {
    const now = conditionsRevision();
    if (now !== known) {
      result = atStartOfStretch(compute, undefined);
      known = now;
    }
    return result;
  };
}

/** The same for a rule about one thing: an item, a skill, a spot. */
export function whileConditionsHoldFor<Subject, Result>(
  compute: (subject: Subject) => Result,
): (subject: Subject) => Result {
  const results = new Map<Subject, Result>();
  let known = -1;
  // Mostly the same subject as before is asked about: comparing it spares the look into the `Map`.
  let lastSubject: Subject | undefined;
  let lastResult: Result | undefined;
  return (subject) => {
    const now = conditionsRevision();
    if (now !== known) {
      known = now;
      results.clear();
    } else if (subject === lastSubject) return lastResult as Result;
    let result = results.get(subject) as Result;
    if (result === undefined && !results.has(subject)) {
      result = atStartOfStretch(compute, subject);
      results.set(subject, result);
    }
    lastSubject = subject;
    lastResult = result;
    return result;
  };
}

function atStartOfStretch<Subject, Result>(compute: (subject: Subject) => Result, subject: Subject): Result {
  const outside = simulatedClock();
  setSimulatedClock(fromMillis);
  try {
    return compute(subject);
  } finally {
    setSimulatedClock(outside);
  }
}

import {
  conditionsPeriodMillis,
  conditionsRevision,
  setSimulatedClock,
  simulatedClock,
  simulationAwareNowMillis,
} from "./store";

/**
 * Works something out once and keeps the answer until a condition changes. The rule sees the time at
 * which the present stretch of conditions began, so that its answer is the same whoever asks first.
 */
export function whileConditionsHold<Result>(compute: () => Result): () => Result {
  let revision = -1;
  let result: Result;
  return () => {
    const now = conditionsRevision();
    if (now !== revision) {
      result = atStartOfPeriod(compute, undefined);
      revision = now;
    }
    return result;
  };
}

/** The same for a rule about one thing: an item, a skill, a spot. */
export function whileConditionsHoldFor<Subject, Result>(
  compute: (subject: Subject) => Result,
): (subject: Subject) => Result {
  const results = new Map<Subject, Result>();
  let revision = -1;
  // The same thing is asked about again and again for hours.
  let lastSubject: Subject | undefined;
  let lastResult: Result | undefined;
  return (subject) => {
    const now = conditionsRevision();
    if (now !== revision) {
      revision = now;
      results.clear();
    } else if (subject === lastSubject) return lastResult as Result;
    let result = results.get(subject) as Result;
    if (result === undefined && !results.has(subject)) {
      result = atStartOfPeriod(compute, subject);
      results.set(subject, result);
    }
    lastSubject = subject;
    lastResult = result;
    return result;
  };
}

function atStartOfPeriod<Subject, Result>(compute: (subject: Subject) => Result, subject: Subject): Result {
  const outside = simulatedClock();
  const nowMillis = simulationAwareNowMillis();
  setSimulatedClock(nowMillis - (nowMillis % conditionsPeriodMillis));
  try {
    return compute(subject);
  } finally {
    setSimulatedClock(outside);
  }
}

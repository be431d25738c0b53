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
  let known: { readonly revision: number; readonly result: Result } | undefined;
  return () => {
    const revision = conditionsRevision();
    if (known?.revision !== revision) known = { revision, result: atStartOfPeriod(compute) };
    return known.result;
  };
}

/** The same for a rule about one thing: an item, a skill, a spot. */
export function whileConditionsHoldFor<Subject, Result>(
  compute: (subject: Subject) => Result,
): (subject: Subject) => Result {
  const results = new Map<Subject, Result>();
  let revision = -1;
  // The same thing is asked about again and again for hours.
  let last: { readonly subject: Subject; readonly result: Result } | undefined;
  return (subject) => {
    const now = conditionsRevision();
    if (now !== revision) {
      revision = now;
      results.clear();
    } else if (last && last.subject === subject) return last.result;
    const result = results.has(subject)
      ? (results.get(subject) as Result)
      : atStartOfPeriod(() => compute(subject));
    results.set(subject, result);
    last = { subject, result };
    return result;
  };
}

function atStartOfPeriod<Result>(compute: () => Result): Result {
  const outside = simulatedClock();
  const nowMillis = simulationAwareNowMillis();
  setSimulatedClock(nowMillis - (nowMillis % conditionsPeriodMillis));
  try {
    return compute();
  } finally {
    setSimulatedClock(outside);
  }
}

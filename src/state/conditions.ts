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
  const known = whileConditionsHold(() => new Map<Subject, Result>());
  return (subject) => {
    const results = known();
    if (!results.has(subject))
      results.set(
        subject,
        atStartOfPeriod(() => compute(subject)),
      );
    return results.get(subject) as Result;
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

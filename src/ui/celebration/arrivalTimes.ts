/** When the usual gains have arrived, and when all have, in milliseconds. */
const usualMillis = 450;
const allMillis = 800;

/** When each of the gains that a panel tells of arrives: one after the other, the best ones last. */
export function arrivalTimes(usual: readonly object[], best: readonly object[]): ReadonlyMap<object, number> {
  return new Map([
    ...usual.map((gain, index) => [gain, (usualMillis * index) / usual.length] as const),
    ...best.map((gain, index) => {
      const part = (index + 1) / best.length;
      return [gain, usualMillis + (allMillis - usualMillis) * part] as const;
    }),
  ]);
}

import { device } from "./device";

/** One value of a list that has at least one entry, in proportion to the weights. */
export function pickWeightedRandom<Value>(
  entries: readonly (readonly [value: Value, weight: number])[],
  chance = device.chance,
): Value {
  const target = entries.reduce((sum, [, weight]) => sum + weight, 0) * chance();
  let sum = 0;
  const drawn = entries.find(([, weight]) => {
    sum += weight;
    return sum >= target;
  });
  if (!drawn) throw new Error("Nothing to pick from.");
  return drawn[0];
}

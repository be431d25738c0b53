/** A stream of random reals from 0 up to, but never reaching, 1. */
export type Chance = () => number;

/** The same seed gives the same stream on every machine (mulberry32). */
export function seededChance(seed: number): Chance {
  let state = seed >>> 0;
  return () => {
    state = (state + 0x6d2b79f5) >>> 0;
    let mixed = Math.imul(state ^ (state >>> 15), state | 1);
    mixed ^= mixed + Math.imul(mixed ^ (mixed >>> 7), mixed | 61);
    return ((mixed ^ (mixed >>> 14)) >>> 0) / 4_294_967_296;
  };
}

/** A whole number from 0 up to, but never reaching, `count`, each as likely as the others. */
export function randomBelow(count: number, chance: Chance) {
  return Math.floor(chance() * count);
}

/** A member of a list, each with the same chance. The list must not be empty. */
export function pickRandomSetMember<Member>(members: readonly Member[], chance: Chance) {
  return members[randomBelow(members.length, chance)] as Member;
}

/** Different members of a list, in the order in which they were drawn; all of them when there are no more. */
export function pickSeveral<Member>(count: number, members: readonly Member[], chance: Chance) {
  const left = [...members];
  const picked: Member[] = [];
  while (picked.length < count && left.length > 0) {
    picked.push(...left.splice(randomBelow(left.length, chance), 1));
  }
  return picked;
}

/** One value of a list that has at least one entry, in proportion to the weights. */
export function pickWeightedRandom<Value>(
  entries: readonly (readonly [value: Value, weight: number])[],
  chance: Chance,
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

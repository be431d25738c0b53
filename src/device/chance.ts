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

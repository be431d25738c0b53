import { randomBelow, seededChance } from "../device/chance";
import { device } from "../device/device";

let stream = seededChance(0);

/** Begins the engine's own stream; once a start. */
export function seedEngineChance(seed = randomBelow(4_294_967_296, device.chance)) {
  stream = seededChance(seed);
}

/**
 * The chance of all that can happen in an action or a fight. What the player does meanwhile draws
 * from `device.chance`, so that it never changes what the engine would have rolled.
 */
export function engineChance() {
  return stream();
}

/** Whether something comes about in an action or a fight that does so with this probability. */
export function happens(probability: number) {
  return engineChance() < probability;
}

export function happensOnceIn(count: number) {
  return randomBelow(count, engineChance) === 0;
}

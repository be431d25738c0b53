import { seededChance } from "../../device/chance";

/** How far coins keep apart, as a part of the room in which they lie. */
const leastDistance = 0.175;
const mostRounds = 300;

const within = (value: number) => Math.min(1, Math.max(0, value));

/** Where tossed coins lie, in parts of their room: thrown at random, then pushed apart. The same for each seed. */
export function coinPlaces(count: number, seed: number): readonly (readonly [x: number, y: number])[] {
  const chance = seededChance(seed);
  const places = Array.from({ length: count }, () => ({ x: chance(), y: chance() }));
  for (let round = 0, touching = true; touching && round < mostRounds; round += 1) {
    touching = false;
    for (const [index, one] of places.entries()) {
      for (const other of places.slice(index + 1)) {
        const [across, down] = [one.x - other.x, one.y - other.y];
        const distance = Math.hypot(across, down) || 0.001;
        if (distance >= leastDistance) continue;
        touching = true;
        const push = (leastDistance + 0.005 - distance) / (2 * distance);
        one.x = within(one.x + across * push);
        one.y = within(one.y + down * push);
        other.x = within(other.x - across * push);
        other.y = within(other.y - down * push);
      }
    }
  }
  return places.map(({ x, y }) => [x, y]);
}

import { levelXpTable } from "./data/levelXp";

export const highestLevel = 99;

/** The total XP at which a level is reached. */
function xpOfLevel(level: number) {
  return levelXpTable[level - 1] ?? Number.POSITIVE_INFINITY;
}

/** The level, 1 to 99, that a total XP gives. XP goes on growing past the last level. */
export function levelForXp(xp: number) {
  let low = 1;
  let high = highestLevel;
  while (low < high) {
    const middle = Math.ceil((low + high) / 2);
    if (xp >= xpOfLevel(middle)) low = middle;
    else high = middle - 1;
  }
  return low;
}

import type { CombatStats, StatsRecord } from "./types";

const noStats: CombatStats = {
  attack: 0,
  strength: 0,
  defence: 0,
  health: 0,
  desert: 0,
  ocean: 0,
  mountain: 0,
  forest: 0,
};

const statNames = Object.keys(noStats) as (keyof CombatStats)[];

/** The eight numbers of a record, with the zeros that it leaves out. */
export function fullStats(record: StatsRecord): CombatStats {
  return { ...noStats, ...record };
}

function combineStats(combine: (stat: keyof CombatStats) => number) {
  return Object.fromEntries(statNames.map((stat) => [stat, combine(stat)])) as unknown as CombatStats;
}

export function addCombatStats(one: CombatStats, other: CombatStats) {
  return combineStats((stat) => one[stat] + other[stat]);
}

/** What `above` says holds, except where it says 0. */
export function overlayCombatStats(below: CombatStats, above: CombatStats) {
  return combineStats((stat) => above[stat] || below[stat]);
}

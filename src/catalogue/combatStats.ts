import type { CombatStats, StatsRecord } from "../content/items/types";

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

/** Written out, since fights add stats many times over. */
export function addCombatStats(one: CombatStats, other: CombatStats): CombatStats {
  return {
    attack: one.attack + other.attack,
    strength: one.strength + other.strength,
    defence: one.defence + other.defence,
    health: one.health + other.health,
    desert: one.desert + other.desert,
    ocean: one.ocean + other.ocean,
    mountain: one.mountain + other.mountain,
    forest: one.forest + other.forest,
  };
}

/** What `above` says holds, except where it says 0. */
export function overlayCombatStats(below: CombatStats, above: CombatStats) {
  return Object.fromEntries(
    statNames.map((stat) => [stat, above[stat] || below[stat]]),
  ) as unknown as CombatStats;
}

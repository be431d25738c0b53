import type { EnemyDefinition } from "../content/combat/types";
import type { CombatStats } from "../content/items/types";
import { fullStats } from "./combatStats";

/** How much protection the player's worn gear gives in each region. */
export type GearRegionTotals = Pick<CombatStats, "desert" | "ocean" | "mountain" | "forest">;

/** The stat that grows on an enemy whose region the player isn't dressed for. */
const statOfRegion = { desert: "attack", ocean: "strength", mountain: "defence", forest: "health" } as const;
const regions = ["desert", "ocean", "mountain", "forest"] as const;

/** What the player has against an enemy. */
export interface EnemyOpponent {
  readonly protection: GearRegionTotals;
  readonly hasThomas?: boolean;
  readonly wieldsForestForce?: boolean;
  readonly tomeOfIceRuns?: boolean;
  readonly wearsIceBreaker?: boolean;
  readonly wearsThirstThief?: boolean;
}

/** The numbers that an enemy fights with against this player; each share is rounded down in turn. */
export function enemyStatsAgainst(opponent: EnemyOpponent, { baseStats }: EnemyDefinition): CombatStats {
  const stats: { -readonly [stat in keyof CombatStats]: number } = fullStats(baseStats);
  if (opponent.hasThomas) stats.strength = stats.strength > 5 ? stats.strength - 5 : 1;
  if (opponent.wieldsForestForce) stats.forest += 1;
  for (const region of regions) {
    const stat = statOfRegion[region];
    if (opponent.protection[region] < stats[region]) stats[stat] += Math.trunc(stats[stat] / 2);
  }
  if (opponent.tomeOfIceRuns) stats.defence = Math.trunc(stats.defence / 2);
  if (opponent.wearsIceBreaker && stats.mountain > 0) stats.defence = Math.trunc(stats.defence / 2);
  if (opponent.wearsThirstThief && stats.ocean > 0) stats.strength = Math.trunc(stats.strength * 0.75);
  return stats;
}

/** The largest of the four region values; 0 for an enemy of no region. */
export function strongestRegionValue({ desert, ocean, mountain, forest }: CombatStats) {
  return Math.max(0, desert, ocean, mountain, forest);
}

import type { ItemAmount, StatsRecord } from "../items/types";
import type { Spot } from "../skills/types";
import type { EnemyId } from "../types";

/** One choice of several; its chance is its weight among all of theirs. */
export type WeightedDrop<Value> = readonly [value: Value, weight: number];

export type { EnemyId };

export interface EnemyDefinition {
  readonly id: EnemyId;
  /** The English name. Three enemies share theirs. */
  readonly name: string;
  /** Where the names of its pictures don't follow from its own. */
  readonly imageKey?: string;
  readonly baseStats: StatsRecord;
  readonly attackIntervalSeconds: number;
  readonly drops: readonly WeightedDrop<ItemAmount | undefined>[];
}

/** Names the rule that says whether fights are to be had there now. */
export type LocationRule = "visionPotionRuns" | "conjureTokenInBags" | "tideIsHigh" | "echoRunActive";

export interface CombatLocation extends Spot {
  readonly requiredCombatLevel: number;
  readonly enemies: readonly WeightedDrop<EnemyId>[];
  /** Always where nothing is said. */
  readonly available?: LocationRule;
}

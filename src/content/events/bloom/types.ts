import type { ItemId } from "../../items/types";
export interface FlowerKind {
  readonly id: number;
  /** Where the kind is an item, its name and picture are the item's. */
  readonly item?: ItemId;
  readonly name: string;
  readonly picture: string;
  readonly fewestStars: number;
  readonly mostStars: number;
  readonly daysToBloom: number;
  readonly daysInBloom: number;
}

/** A flower in a box of the board. */
export interface BloomFlower {
  readonly kind: number;
  /** Below 1 it is in bloom. */
  readonly daysToBloom: number;
  /** Once in bloom, the days that are left; after the last one it is gone. */
  readonly daysInBloom: number;
  readonly stars: number;
}

/** What the team can do instead of a step. */
export type BloomAction = "freeMove" | "addFiveStars" | "extendBloom" | "clearFlower";

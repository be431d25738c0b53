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

/** What every item has; kinds of items add to it. Nothing in a record changes while the game runs. */
export interface ItemDefinition {
  readonly id: number;
  /** The English name, and the key of its translations. */
  readonly name: string;
  readonly imageFile: string;
  readonly worth: number;
  /** The level that its skill needs to gather or make it. */
  readonly level: number;
  readonly skill?: number;
  readonly xpPerAction?: number;
  readonly secondsPerAction?: number;
}

/** A bag; `slots` is the number of stacks that it holds. */
export interface BagItem extends ItemDefinition {
  readonly slots: number;
}

/** An item's identifier and how many of it. */
export type ItemAmount = readonly [itemId: number, count: number];

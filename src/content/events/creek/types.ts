import type { ItemId } from "../../items/types";
import type { EventChoice } from "../types";

/** What the choices of the river change. */
export type RiverWord = "hours" | "hearts" | "rows" | "minimap";

export interface RiverChoice extends EventChoice<RiverWord> {
  /** With this member in the team one head fewer passes. */
  readonly easedBy?: number;
}

/** What can await the team on a space. */
export interface RiverEventKind {
  readonly id: number;
  readonly title: string;
  /** An image of one colour. */
  readonly image?: string;
  readonly choices: readonly RiverChoice[];
}

export interface RiverTerrain {
  readonly id: number;
  readonly name: string;
  readonly colour: string;
  readonly picture?: string;
}

/** Something that the team takes along for one race. */
export interface RiverItem {
  readonly id: number;
  readonly name: string;
  /** Without one it looks like `item`. */
  readonly picture?: string;
  readonly item?: ItemId;
  /** What it does; "{}" stands for the name of `labelItem`. */
  readonly effectText: string;
  readonly labelItem?: ItemId;
}

/** Made of three items, which go on working. */
export interface RiverUpgrade extends RiverItem {
  readonly ingredients: readonly number[];
}

export interface RiverBlessing {
  readonly id: number;
  /** An image of one colour. */
  readonly image: string;
  readonly colour: string;
  /** What it does; "{}" stands for the rows that an eagle flies. */
  readonly effectText: string;
}

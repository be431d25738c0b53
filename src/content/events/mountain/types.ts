import type { EventChoice } from "../types";

/** What the choices of the mountain change. */
export type MountainWord = "health" | "energy" | "snowCoins";

/** An event's hidden flips, which a board is stored with: at most three, by their place. */
export type FlagPlace = 0 | 1 | 2;

export interface MountainChoice extends EventChoice<MountainWord> {
  /** Offered only where the flag of the event says so. */
  readonly onlyWhen?: readonly [flag: FlagPlace, value: boolean];
  /** The flag that raises the bar where it is false. */
  readonly raisedWithout?: FlagPlace;
}

/** What can await the team on a triangle. */
export interface MountainEventKind {
  readonly id: number;
  readonly title: string;
  readonly picture: string;
  /** How often each flag that it reads is true. */
  readonly flags?: readonly [first?: number, second?: number, third?: number];
  readonly isBad?: boolean;
  readonly choices: readonly MountainChoice[];
}

/** A triangle's name on the board: its row and its place there, both counted from 1, such as "1-4". */
export type TriangleKey = string;

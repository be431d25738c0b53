/** One of the 21 spaces on which bear and hunters stand. */
export interface BearBoardSpace {
  /** By direction and distance from the centre. */
  readonly centreLabel: string;
  /** By column and row. */
  readonly gridLabel: string;
  /** Fractions of the board's side, from its upper left. */
  readonly x: number;
  readonly y: number;
  /** What the bear likes about it. */
  readonly centreValue: number;
  readonly neighbours: readonly number[];
}

export type BearMode = "random" | "preferCenter" | "avoidHunters" | "shortestRouteToEmptyQuadrant";

/** A game as it stands: spaces are named by their place in the board's list. */
export interface BearGame {
  readonly bear: number;
  readonly hunters: readonly number[];
  readonly turn: "bear" | "hunter";
  /** The space of the piece that moves next. */
  readonly selected?: number;
  readonly bearMoves: number;
  readonly mode: BearMode;
}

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

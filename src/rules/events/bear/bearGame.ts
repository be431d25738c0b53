import { bearBoardSpaces, bearStart, hunterStarts } from "../../../content/events/bear/board";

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

/** So many moves free the bear. */
export const bearMovesToWin = 40;

export function newBearGame(mode: BearMode): BearGame {
  return { bear: bearStart, hunters: hunterStarts, turn: "hunter", bearMoves: 0, mode };
}

export function neighboursOf(space: number): readonly number[] {
  return bearBoardSpaces[space]?.neighbours ?? [];
}

export function pieceOn({ bear, hunters }: BearGame, space: number) {
  if (bear === space) return "bear";
  return hunters.includes(space) ? "hunter" : undefined;
}

/** Where the bear could go from where it stands. */
export function freeNeighbours(game: BearGame, space: number) {
  return neighboursOf(space).filter((next) => !pieceOn(game, next));
}

export function isValidBearMove(game: BearGame, space: number) {
  return game.selected !== undefined && freeNeighbours(game, game.selected).includes(space);
}

/** Moves a piece to a free space next to it; then it is the other side's turn. */
export function movePiece(game: BearGame, from: number, to: number): BearGame {
  const { selected: _, ...rest } = game;
  if (from === game.bear) return { ...rest, bear: to, turn: "hunter", bearMoves: game.bearMoves + 1 };
  return { ...rest, hunters: game.hunters.map((hunter) => (hunter === from ? to : hunter)), turn: "bear" };
}

export function hasBearWon({ bearMoves }: BearGame) {
  return bearMoves >= bearMovesToWin;
}

/** The bear is free after so many moves, or it can't move any more. */
export function isBearGameOver(game: BearGame) {
  return hasBearWon(game) || freeNeighbours(game, game.bear).length === 0;
}

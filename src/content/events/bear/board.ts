// biome-ignore-all format: the board reads like a table.

import type { BearBoardSpace } from "./types";

const space = (
  centreLabel: string, gridLabel: string, x: number, y: number, centreValue: number, neighbours: readonly number[],
): BearBoardSpace => ({ centreLabel, gridLabel, x, y, centreValue, neighbours });

/** From the top to the bottom. The twelve outer spaces form a ring around the cross. */
export const bearBoardSpaces: readonly BearBoardSpace[] = [
  space("N3", "D7", 0.5, 0, 0, [1, 2, 3]),
  space("N3W", "C7", 0.35, 0.03, 0, [0, 3, 4]),
  space("N3E", "E7", 0.65, 0.03, 0, [0, 3, 6]),
  space("N2", "D6", 0.5, 0.17, 1, [0, 1, 2, 5]),
  space("W3N", "A5", 0.03, 0.35, 0, [1, 7, 8]),
  space("N1", "D5", 0.5, 0.35, 2, [3, 9, 10, 11]),
  space("E3N", "G5", 0.97, 0.35, 0, [2, 12, 13]),
  space("W3", "A4", 0, 0.5, 0, [4, 8, 14]),
  space("W2", "B4", 0.17, 0.5, 1, [4, 7, 9, 14]),
  space("W1", "C4", 0.35, 0.5, 2, [5, 8, 10, 15]),
  space("C", "D4", 0.5, 0.5, 3, [5, 9, 11, 15]),
  space("E1", "E4", 0.65, 0.5, 2, [5, 10, 12, 15]),
  space("E2", "F4", 0.83, 0.5, 1, [6, 11, 13, 16]),
  space("E3", "G4", 1, 0.5, 0, [6, 12, 16]),
  space("W3S", "A3", 0.03, 0.65, 0, [7, 8, 18]),
  space("S1", "D3", 0.5, 0.65, 2, [9, 10, 11, 17]),
  space("E3S", "G3", 0.97, 0.65, 0, [12, 13, 19]),
  space("S2", "D2", 0.5, 0.83, 1, [15, 18, 19, 20]),
  space("S3W", "C1", 0.35, 0.97, 0, [14, 17, 20]),
  space("S3E", "E1", 0.65, 0.97, 0, [16, 17, 20]),
  space("S3", "D1", 0.5, 1, 0, [17, 18, 19]),
];

/** North, west, east and south; the centre belongs to none. */
export const bearBoardQuadrants: readonly (readonly number[])[] = [
  [0, 1, 2, 3, 5], [4, 7, 8, 14, 9], [6, 12, 13, 16, 11], [17, 18, 19, 20, 15],
];

export const bearStart = 0;
export const hunterStarts: readonly number[] = [18, 19, 20];

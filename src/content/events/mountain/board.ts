import type { TriangleKey } from "./types";

/**
 * Each triangle of the board with those it shares an edge with, row by row from the foot. The even rows point down
 * and lie in the gaps of the row before.
 */
export const mountainNeighbours: Readonly<Record<TriangleKey, readonly TriangleKey[]>> = {
  "1-1": ["2-1"],
  "1-2": ["2-1", "2-2"],
  "1-3": ["2-2", "2-3"],
  "1-4": ["2-3"],
  "2-1": ["1-1", "1-2", "3-1"],
  "2-2": ["1-2", "1-3", "3-2"],
  "2-3": ["1-3", "1-4", "3-3"],
  "3-1": ["2-1", "4-1"],
  "3-2": ["2-2", "4-1", "4-2"],
  "3-3": ["2-3", "4-2"],
  "4-1": ["3-1", "3-2", "5-1"],
  "4-2": ["3-2", "3-3", "5-2"],
  "5-1": ["4-1", "6-1"],
  "5-2": ["4-2", "6-1"],
  "6-1": ["5-1", "5-2", "7-1"],
  "7-1": ["6-1"],
};

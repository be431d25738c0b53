/*
 * Checks the bear board, the bear's opening scores and the outcome of perfect play by the hunters.
 * The last test works backwards from caught positions to label every placement of one bear and
 * three hunters, then uses the stored best moves to play real games against each bear mode.
 * Positions are matched by a key that ignores the order of the hunters.
 */
import { expect, test } from "vitest";
import { seededChance } from "../../device/chance";
import {
  freeNeighbours,
  hasBearWon,
  isBearGameOver,
  movePiece,
  neighboursOf,
  newBearGame,
  pieceOn,
} from "./bearGame";
import { moveComputerBear, scoreBearMove } from "./computerBear";
import { bearBoardSpaces } from "./data/board";
import type { BearGame, BearMode } from "./types";

const modes: readonly BearMode[] = ["random", "preferCenter", "avoidHunters", "shortestRouteToEmptyQuadrant"];
const spaces = bearBoardSpaces.map((_, space) => space);

test("links go both ways, and the ring has three each", () => {
  for (const space of spaces) {
    for (const next of neighboursOf(space)) expect(neighboursOf(next)).toContain(space);
  }
  // Each link is counted from both ends, so 72 entries are 36 links. The twelve spaces with three
  // neighbours account for 36 entries, and the other spaces share the remaining 36.
  expect(spaces.flatMap(neighboursOf)).toHaveLength(72);
  expect(spaces.filter((space) => neighboursOf(space).length === 3)).toHaveLength(12);
});

test.each([
  ["preferCenter", [0, 0, 1]],
  ["avoidHunters", [12, 12, 15]],
  ["shortestRouteToEmptyQuadrant", [9, 9, 8.5]],
] as const)("at the opening the bear scores by %s", (mode, scores) => {
  const game = newBearGame(mode);
  expect(freeNeighbours(game, game.bear).map((space) => scoreBearMove(game, space))).toEqual(scores);
});

/** A position with the hunters to move; hunters are alike. */
const keyOf = ({ bear, hunters }: Pick<BearGame, "bear" | "hunters">) =>
  `${bear} ${hunters.toSorted((one, other) => one - other).join()}`;

/** After each number of bear moves, the positions from which hunters who play perfectly have caught any bear. */
function solve() {
  // Each later space starts above the one before it, so a trio of hunters turns up once, not in
  // six orders.
  const positions: BearGame[] = [];
  for (const bear of spaces) {
    for (const one of spaces) {
      for (const two of spaces.slice(one + 1)) {
        for (const three of spaces.slice(two + 1)) {
          const hunters = [one, two, three];
          if (!hunters.includes(bear)) positions.push({ ...newBearGame("random"), bear, hunters });
        }
      }
    }
  }
  const caughtAfter = new Map<string, number>();
  const best = new Map<string, BearGame>();
  for (let moves = 0, found = 1; found > 0 || moves === 0; moves += 1) {
    // Wins of this round wait in a separate list until the round is over. Added at once, they
    // would count as known for later positions in the same pass, and the move numbers would come
    // out too low.
    found = 0;
    const now: (readonly [string, BearGame])[] = [];
    for (const game of positions) {
      if (caughtAfter.has(keyOf(game))) continue;
      for (const hunter of game.hunters) {
        // With no free neighbour for the bear, "every" holds on an empty list, which is how round
        // 0 finds the first catches. Round 1 then finds positions where each bear move leads into
        // round 0.
        const wins = freeNeighbours(game, hunter)
          .map((to) => movePiece(game, hunter, to))
          .find((moved) =>
            freeNeighbours(moved, moved.bear).every((to) =>
              caughtAfter.has(keyOf(movePiece(moved, moved.bear, to))),
            ),
          );
        if (!wins) continue;
        now.push([keyOf(game), wins]);
        break;
      }
    }
    for (const [key, wins] of now) {
      caughtAfter.set(key, moves);
      best.set(key, wins);
      found += 1;
    }
  }
  return { positions, caughtAfter, best };
}

test("hunters who play perfectly catch every bear in 19 of its moves at most", () => {
  const { positions, caughtAfter, best } = solve();
  // Three hunters fit on the 20 spaces beside the bear in 1,140 ways, and 21 × 1,140 = 23,940.
  expect(positions).toHaveLength(23_940);
  expect(caughtAfter.size).toBe(positions.length);
  expect(caughtAfter.get(keyOf(newBearGame("random")))).toBe(19);
  expect(Math.max(...caughtAfter.values())).toBe(19);

  const chance = seededChance(7);
  for (const mode of modes) {
    for (let played = 0; played < 500; played += 1) {
      let game = newBearGame(mode);
      while (!isBearGameOver(game)) {
        // The stored position carries the solver's mode and move count, so the hunter's step is
        // read off as a difference and replayed on the real game.
        const next = best.get(keyOf(game)) as BearGame;
        const [from] = game.hunters.filter((hunter) => !next.hunters.includes(hunter));
        const [to] = next.hunters.filter((hunter) => !game.hunters.includes(hunter));
        const moved = movePiece(game, from as number, to as number);
        game = moveComputerBear(moved, chance) ?? moved;
        expect(pieceOn(game, game.bear)).toBe("bear");
      }
      expect([hasBearWon(game), game.bearMoves <= 19]).toEqual([false, true]);
    }
  }
});

import { expect, test } from "vitest";
import { positionKey, solveBearGame } from "../../../../e2e/perfectHunters";
import { bearBoardSpaces } from "../../../content/events/bear/board";
import { tomeOfWater } from "../../../content/items/ids";
import { seededChance } from "../../../device/chance";
import { memoryDevice } from "../../../device/memoryDevice";
import { countItemInInventory } from "../../../player/bags/bags";
import { getNumBearGamesWon, setNumBearGamesWon } from "../../../state/values";
import { openGame } from "../../engine";
import {
  type BearGame,
  type BearMode,
  freeNeighbours,
  hasBearWon,
  isBearGameOver,
  movePiece,
  neighboursOf,
  newBearGame,
  pieceOn,
} from "./bearGame";
import { closeBearGameOver, onBearSpaceTap, setBearGame } from "./bearPlay";
import { moveComputerBear, scoreBearMove } from "./computerBear";

const modes: readonly BearMode[] = ["random", "preferCenter", "avoidHunters", "shortestRouteToEmptyQuadrant"];
const spaces = bearBoardSpaces.map((_, space) => space);

test("links go both ways, and the ring has three each", () => {
  for (const space of spaces) {
    for (const next of neighboursOf(space)) expect(neighboursOf(next)).toContain(space);
  }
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

test("hunters who play perfectly catch every bear in 19 of its moves at most", () => {
  const { positions, caughtAfter, best } = solveBearGame();
  expect(positions).toHaveLength(23_940);
  expect(caughtAfter.size).toBe(positions.length);
  expect(caughtAfter.get(positionKey(newBearGame("random")))).toBe(19);
  expect(Math.max(...caughtAfter.values())).toBe(19);

  const chance = seededChance(7);
  for (const mode of modes) {
    for (let played = 0; played < 500; played += 1) {
      let game = newBearGame(mode);
      while (!isBearGameOver(game)) {
        const next = best.get(positionKey(game)) as BearGame;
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

test("Emily's tomes come with the winning move, whether the player then reads who won or leaves", async () => {
  await openGame(memoryDevice());
  setNumBearGamesWon(5);
  const bear = spaces.find((space) => neighboursOf(space).length === 3) ?? -1;
  const [left = -1, right = -1, last = -1] = neighboursOf(bear);
  const from = neighboursOf(last).find((space) => ![bear, left, right].includes(space)) ?? -1;
  setBearGame({ ...newBearGame("random"), bear, hunters: [left, right, from] });
  for (const space of [from, last]) onBearSpaceTap(space);
  expect([getNumBearGamesWon(), countItemInInventory(tomeOfWater)]).toEqual([6, 2]);
  closeBearGameOver();
  expect(countItemInInventory(tomeOfWater)).toBe(2);
});

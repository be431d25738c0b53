import { bearBoardSpaces } from "../src/content/events/bear/board";
import { type BearGame, freeNeighbours, movePiece, newBearGame } from "../src/rules/events/bear/bearGame";

const spaces = bearBoardSpaces.map((_, space) => space);

/** A position with the hunters to move; hunters are alike. */
export const positionKey = ({ bear, hunters }: Pick<BearGame, "bear" | "hunters">) =>
  `${bear} ${hunters.toSorted((one, other) => one - other).join()}`;

/** After each number of bear moves, the positions from which hunters who play perfectly have caught any bear. */
export function solveBearGame() {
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
    found = 0;
    const now: (readonly [string, BearGame])[] = [];
    for (const game of positions) {
      if (caughtAfter.has(positionKey(game))) continue;
      for (const hunter of game.hunters) {
        const wins = freeNeighbours(game, hunter)
          .map((to) => movePiece(game, hunter, to))
          .find((moved) =>
            freeNeighbours(moved, moved.bear).every((to) =>
              caughtAfter.has(positionKey(movePiece(moved, moved.bear, to))),
            ),
          );
        if (!wins) continue;
        now.push([positionKey(game), wins]);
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

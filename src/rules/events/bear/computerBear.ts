import { bearBoardQuadrants, bearBoardSpaces } from "../../../content/events/bear/board";
import { type Chance, pickRandomSetMember, randomBelow } from "../../../device/chance";
import { device } from "../../../device/device";
import { type BearGame, type BearMode, freeNeighbours, movePiece, neighboursOf, pieceOn } from "./bearGame";

const modeShares: readonly BearMode[] = [
  "shortestRouteToEmptyQuadrant",
  "shortestRouteToEmptyQuadrant",
  "shortestRouteToEmptyQuadrant",
  "shortestRouteToEmptyQuadrant",
  "avoidHunters",
  "avoidHunters",
  "avoidHunters",
  "preferCenter",
  "preferCenter",
  "random",
];

const modesByWins: readonly BearMode[] = [
  "random",
  "preferCenter",
  "preferCenter",
  "avoidHunters",
  "shortestRouteToEmptyQuadrant",
];

/** How the bear plays against somebody who knows all its ways. */
export function chooseBearMode(chance: Chance = device.chance): BearMode {
  return modeShares[randomBelow(modeShares.length, chance)] as BearMode;
}

/** The bear plays better against those who have beaten it. */
export function bearModeAfter(wins: number): BearMode {
  return modesByWins[wins] ?? chooseBearMode();
}

/**
 * How many steps lead from a space to one of the targets, over spaces that are free to pass.
 * `longest` stands for all ways that are longer.
 */
function stepsTo(
  from: number,
  isTarget: (space: number) => boolean,
  isFree: (space: number) => boolean,
  longest: number,
) {
  if (isTarget(from)) return 0;
  let ring = neighboursOf(from);
  for (let steps = 1; steps < longest; steps += 1) {
    if (ring.some(isTarget)) return steps;
    ring = [...new Set(ring.filter(isFree).flatMap(neighboursOf))];
  }
  return longest;
}

/** Moves between a hunter and a space on the empty board. */
export function hunterHopDistance(hunter: number, space: number) {
  return stepsTo(
    space,
    (one) => one === hunter,
    () => true,
    6,
  );
}

/** Moves of the bear to a quarter of the board where nobody stands, while the hunters stand still. */
export function routeLengthToEmptyQuadrant(game: BearGame, space: number) {
  const targets = bearBoardQuadrants
    .filter((quadrant) => quadrant.every((one) => !pieceOn(game, one)))
    .flat();
  return stepsTo(
    space,
    (one) => targets.includes(one),
    (one) => !pieceOn(game, one),
    7,
  );
}

/** How much the bear would like to go to a free space next to it. */
export function scoreBearMove(game: BearGame, space: number): number {
  const centreValue = bearBoardSpaces[space]?.centreValue ?? 0;
  if (game.mode === "preferCenter") return centreValue;
  if (game.mode === "avoidHunters") {
    const distance = game.hunters.reduce((sum, hunter) => sum + hunterHopDistance(hunter, space), 0);
    return neighboursOf(space).length < 4 ? distance - 3 : distance;
  }
  if (game.mode === "random") return 0;
  return 10 - routeLengthToEmptyQuadrant(game, space) + centreValue / 2;
}

/** The bear's move, or nothing when it has none. Moves that are equally good are equally likely. */
export function moveComputerBear(game: BearGame, chance: Chance = device.chance): BearGame | undefined {
  const scored = freeNeighbours(game, game.bear).map((space) => [space, scoreBearMove(game, space)] as const);
  if (scored.length === 0) return undefined;
  const best = Math.max(...scored.map(([, score]) => score));
  const candidates = scored.filter(([, score]) => score === best).map(([space]) => space);
  return movePiece(game, game.bear, pickRandomSetMember(candidates, chance));
}

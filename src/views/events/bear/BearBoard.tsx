/*
 * Draws the board of the bear game and takes its taps. The links between spaces are turned into
 * one svg path when the module loads, while pieces and spaces are placed on each render from the
 * same coordinates, which run from 0 to 1. Pieces are mere pictures hidden from screen readers;
 * the layer of spaces after them carries the buttons and the spoken labels. A tap goes to
 * onBearSpaceTap, and the changed game comes back through useGame.
 */
import { type CSSProperties, useRef } from "react";
import { bearBoardSpaces } from "../../../content/events/bear/board";
import { isValidBearMove, pieceOn } from "../../../rules/events/bear/bearGame";
import {
  bearSpaceLabel,
  getBearGame,
  isBearSpaceUsable,
  onBearSpaceTap,
} from "../../../rules/events/bear/bearPlay";
import { getNumBearGamePlayers } from "../../../rules/events/bear/numBearGamePlayers";
import {
  getAssistiveMode,
  getPrefersGridLabelsForBearGame,
  getShowUnactionableSpaces,
} from "../../../state/values";
import { translateText } from "../../../text/translate";
import { messagesOfBoardRiseHere } from "../../../ui/overlays/messageSpot";
import { Picture } from "../../../ui/pictures/Picture";
import { VectorImage } from "../../../ui/pictures/VectorImage";
import { useGame } from "../../../ui/useGame";
import styles from "./BearBoard.module.css";

/**
 * Told by the number of neighbours alone, so a change to the board's links can also change which
 * links are drawn as arcs.
 */
const isOuter = (space: number) => bearBoardSpaces[space]?.neighbours.length === 3;

function linkPath([from, to]: readonly [number, number]) {
  const [start, end] = [from, to].map((space) => bearBoardSpaces[space]);
  // A link to an unknown space adds nothing to the joined path.
  if (!start || !end) return "";
  const [x1, y1, x2, y2] = [start.x, start.y, end.x, end.y].map((part) => 100 * part) as [
    number,
    number,
    number,
    number,
  ];
  // Two outer spaces are joined along the ring; as soon as one end lies inside, the link is a
  // straight line.
  if (!isOuter(from) || !isOuter(to)) return `M${x1} ${y1}L${x2} ${y2}`;
  // Around the middle of the board, whichever way is shorter.
  const sweep = (x1 - 50) * (y2 - 50) - (y1 - 50) * (x2 - 50) > 0 ? 1 : 0;
  // The sweep flag is the sign of a cross product of both ends, taken from the centre at 50, 50.
  // From the top (50, 0) to the right (100, 50) it is 0 * 0 - (-50) * 50 = 2500, so the flag is 1
  // and the arc runs clockwise.
  return `M${x1} ${y1}A50 50 0 0 ${sweep} ${x2} ${y2}`;
}

/** The outer ring and the cross within it; a link is drawn once. */
const links = bearBoardSpaces
  .flatMap(({ neighbours }, from) =>
    neighbours.filter((to) => to > from).map((to) => linkPath([from, to] as const)),
  )
  .join("");

/** The board with its pieces. Only spaces where a tap does something are buttons; the others just speak. */
export function BearBoard() {
  const board = useRef<HTMLElement>(null);
  const game = useGame(getBearGame);
  const isAlone = useGame(getNumBearGamePlayers) === 1;
  const isAssistive = useGame(getAssistiveMode);
  const showsAll = useGame(getShowUnactionableSpaces);
  // The result isn't used here. The call ties the board to this setting, as the labels of the
  // spaces are worked out during rendering.
  useGame(getPrefersGridLabelsForBearGame);
  // The bear must come first: index 0 decides picture, class and key below. Keys name the piece
  // and not its space, so a moved piece keeps its element.
  const pieces = [game.bear, ...game.hunters];
  return (
    <section
      className={styles.board}
      data-assistive={isAssistive || undefined}
      aria-label={translateText("Bear Game")}
      tabIndex={-1}
      ref={board}
      {...messagesOfBoardRiseHere}
    >
      <Picture name="bear_board.png" className={styles.wood} />
      <svg className={styles.links} viewBox="-2 -2 104 104" aria-hidden>
        <title>{translateText("Bear Game")}</title>
        <path d={links} className={styles.edge} />
        <path d={links} />
      </svg>
      {pieces.map((space, piece) => (
        <span
          key={piece === 0 ? "bear" : `hunter ${piece}`}
          className={piece === 0 ? `${styles.piece} ${styles.bear}` : styles.piece}
          style={placeOf(space)}
          data-answers={(piece === 0 && isAlone) || undefined}
          data-selected={space === game.selected || undefined}
          data-can-move={isBearSpaceUsable(space) || undefined}
          aria-hidden
        >
          <VectorImage name={piece === 0 ? "bear.svg" : "hunter.svg"} className={styles.figure} />
        </span>
      ))}
      {bearBoardSpaces.map((_, space) => {
        const isValid = isValidBearMove(game, space);
        const isUsable = isBearSpaceUsable(space);
        // A space stays silent if it is no valid move and no hunter stands on it, unless the
        // player asked to have all spaces shown.
        const isSilent = !showsAll && !isValid && pieceOn(game, space) !== "hunter";
        const common = {
          className: styles.space,
          style: placeOf(space),
          "data-valid": isValid || undefined,
          "data-taken": pieces.includes(space) || undefined,
        };
        // Usable spaces become buttons whatever isSilent says; of the others, the silent ones are
        // hidden and the rest speak as images.
        if (!isUsable && isSilent) return <span key={space} {...common} aria-hidden />;
        if (!isUsable) return <span key={space} {...common} role="img" aria-label={spokenSpace(space)} />;
        return (
          <button
            key={space}
            type="button"
            {...common}
            aria-label={spokenSpace(space)}
            onClick={() => {
              // Has to run before the check below, which asks about the game as it is after the
              // tap. Were the focused button replaced by a span, keyboard focus would be lost, so
              // the board takes it without scrolling.
              onBearSpaceTap(space);
              // The space may no longer be a button.
              if (!isBearSpaceUsable(space)) board.current?.focus({ preventScroll: true });
            }}
          />
        );
      })}
    </section>
  );
}

function placeOf(space: number): CSSProperties {
  // An unknown space falls back to the corner at 0, 0 instead of failing.
  const { x = 0, y = 0 } = bearBoardSpaces[space] ?? {};
  return { "--x": x, "--y": y } as CSSProperties;
}

function spokenSpace(space: number) {
  const game = getBearGame();
  const piece = pieceOn(game, space);
  const occupant = piece
    ? translateText("\nOccupant: {}", translateText(piece === "bear" ? "Bear" : "Hunter"))
    : "";
  const neighbours = `{${(bearBoardSpaces[space]?.neighbours ?? []).map(bearSpaceLabel).join(", ")}}`;
  const label = bearSpaceLabel(space);
  // Checked before the valid moves, so a selected space is always announced as selected.
  if (game.selected === space) {
    return translateText("Space {} - selected{}\nNeighbors: {}", label, occupant, neighbours);
  }
  if (isValidBearMove(game, space)) {
    return translateText("Space {} - valid move{}\nNeighbors: {}", label, occupant, neighbours);
  }
  return translateText("Space {}{}\nNeighbors: {}", label, occupant, neighbours);
}

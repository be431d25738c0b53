/*
 * Draws the mountain as one tile for each triangle key, with the party's picture over the current
 * one. Tiles read the live game through lookOf, and a tile that can be entered gets a button that
 * calls moveToTriangle. When `lost` is given, lostLook takes the place of the live look, so the
 * ended climb is shown and no move is offered. placeOf turns a key into position and direction,
 * which tiles and party share, and outlineOf turns the direction into the drawn shape.
 */
import type { CSSProperties } from "react";
import { mountainNeighbours } from "../../../content/events/mountain/board";
import { crevasseEvent } from "../../../content/events/mountain/ids";
import type { TriangleKey } from "../../../content/events/mountain/types";
import { mountainEventKind, mountainEventTitle } from "../../../rules/events/mountain/mountainChoices";
import {
  canMoveTo,
  currentTriangle,
  isMoveCandidate,
  isReadyToMove,
  type LostClimb,
  moveToTriangle,
  triangleResult,
  triangleResultText,
} from "../../../rules/events/mountain/mountainExpedition";
import { allTriangleKeys, triangleOf, trianglePlace } from "../../../rules/events/mountain/triangles";
import { darkenColor, lightenColor } from "../../../text/colours";
import { translateText } from "../../../text/translate";
import { Picture } from "../../../ui/pictures/Picture";
import { useGame } from "../../../ui/useGame";
import styles from "./MountainBoard.module.css";
import { mountainRowColours } from "./mountainColours";

/** Where a triangle lies, in sides and heights of one, and which way it points. */
function placeOf(key: TriangleKey) {
  const [row, column] = trianglePlace(key);
  // Two rows share a band, the even one pointing up and the odd one pointing down between its
  // neighbours.
  const band = Math.trunc(row / 2);
  const pointsDown = row % 2 === 1;
  // Each band starts half a side further in, and a triangle that points down another half. Row 5,
  // column 0 is in band 2 and points down: across (2 + 1) / 2 + 0 = 1.5, down 3 - 2 = 1. Row 0 has
  // down 3, the lowest band, since the count runs from the top.
  return { across: (band + (pointsDown ? 1 : 0)) / 2 + column, down: 3 - band, pointsDown };
}

const placeStyle = (key: TriangleKey) => {
  const { across, down, pointsDown } = placeOf(key);
  return { "--across": across, "--down": down, "--middle": pointsDown ? 0.78 : 0.24 } as CSSProperties;
};

interface MountainBoardProps {
  readonly peakIndex: number;
  /** The player has seen the mountain before this one. */
  readonly isNew: boolean;
  /** A climb that has just been lost shows as it ended. */
  readonly lost?: LostClimb;
}

/** The mountain: sixteen triangles, the peak on top. */
export function MountainBoard({ peakIndex, isNew, lost }: MountainBoardProps) {
  const now = useGame(currentTriangle);
  // A lost climb has its own last triangle; the live one may no longer belong to it.
  const current = lost ? lost.current : now;
  const colours = mountainRowColours(peakIndex);
  return (
    <div className={styles.board} data-new={isNew || undefined} data-lost={lost ? true : undefined}>
      {allTriangleKeys.map((key) => (
        <MountainBoardTile
          key={key}
          triangle={key}
          colour={colours[trianglePlace(key)[0]] ?? ""}
          isCurrent={key === current}
          lost={lost}
        />
      ))}
      {current && (
        <span className={styles.party} style={placeStyle(current)}>
          <Picture name="jumping_man_icon.png" className={styles.climber} />
        </span>
      )}
    </div>
  );
}

/** All that the board shows of a triangle. */
function lookOf(key: TriangleKey) {
  // The event stays out of the look until the triangle is revealed, so neither picture nor title
  // can give it away. isAsked marks hidden triangles that are candidates while the team is ready
  // to move.
  const { isRevealed, event } = triangleOf(key);
  return {
    kind: isRevealed ? event.kind : undefined,
    result: triangleResult(key),
    canEnter: canMoveTo(key),
    isAsked: !isRevealed && isReadyToMove() && isMoveCandidate(key),
  };
}

/** What a screen reader says of a triangle. */
export function triangleText(key: TriangleKey, title: string, result?: "passed" | "failed") {
  const neighbours = mountainNeighbours[key]?.join(", ") ?? "";
  // An empty title or an open result is filtered out, so the label gets no blank lines.
  return [key, title, result && triangleResultText(result), translateText("Neighbors: {}", neighbours)]
    .filter(Boolean)
    .join("\n");
}

interface MountainBoardTileProps extends Pick<MountainBoardProps, "lost"> {
  readonly triangle: TriangleKey;
  readonly colour: string;
  readonly isCurrent: boolean;
}

function MountainBoardTile({ triangle, colour, isCurrent, lost }: MountainBoardTileProps) {
  // The hook runs even for a lost climb, because hooks must be called in the same order on every
  // render; its value is then set aside.
  const now = useGame(() => lookOf(triangle));
  const look = lost ? lostLook(lost, triangle) : now;
  const { kind, result, canEnter, isAsked } = look;
  const isCrevasse = kind === crevasseEvent;
  // -1 stands for no kind while the triangle is hidden.
  const picture = mountainEventKind(kind ?? -1)?.picture;
  const label = triangleText(triangle, mountainEventTitle(kind ?? -1), result);
  // A crevasse gets no picture, since TriangleShape draws it as two dark inner triangles.
  // Otherwise the event's picture comes first, then the question mark, then nothing.
  const shown = isCrevasse ? undefined : (picture ?? (isAsked ? "question_mark.png" : undefined));
  return (
    <div
      className={canEnter ? `${styles.tile} ${styles.open}` : styles.tile}
      style={placeStyle(triangle)}
      data-upside-down={placeOf(triangle).pointsDown || undefined}
    >
      <TriangleShape
        pointsDown={placeOf(triangle).pointsDown}
        colour={isCurrent ? "#02c7c3" : colour}
        outline={isCurrent ? "#ffffffcc" : canEnter ? "#00ffc9" : `${lightenColor(colour, 125)}cc`}
        isStrong={isCurrent || canEnter}
        isCrevasse={isCrevasse}
      />
      <span className={styles.icon}>
        {shown && <Picture key={shown} name={shown} className={picture ? styles.event : styles.unknown} />}
        {result && (
          <Picture name={result === "passed" ? "checkmark.png" : "pixel_x.png"} className={styles.result} />
        )}
      </span>
      {canEnter ? (
        <button
          type="button"
          className={styles.enter}
          aria-label={label}
          onClick={() => moveToTriangle(triangle)}
        />
      ) : (
        <span className="only-spoken">{label}</span>
      )}
    </div>
  );
}

/**
 * Returns the same fields as lookOf, so the tile needs no other case for a lost climb. A triangle
 * missing from the record counts as not revealed, and canEnter is false throughout, which leaves
 * no buttons.
 */
function lostLook({ triangles }: LostClimb, key: TriangleKey): ReturnType<typeof lookOf> {
  const { isRevealed = false, event } = triangles[key] ?? {};
  return { kind: isRevealed ? event?.kind : undefined, result: undefined, canEnter: false, isAsked: false };
}

/** On a grid as wide as 32 units: a triangle with its corners cut. */
const height = 16 * Math.sqrt(3);
/**
 * Two points for each cut corner, tip first, for a triangle pointing up. Both numbers are on a
 * scale of 32; outlineOf fits the second to the height.
 */
const corners = [
  [15, 4],
  [17, 4],
  [29, 29],
  [28, 31],
  [4, 31],
  [3, 29],
] as const;

/** The triangle, perhaps smaller and moved by parts of its box. */
function outlineOf(pointsDown: boolean, size = 1, across = 0, down = 0) {
  return corners
    .map(([x, y]) => {
      // The shift is added before the flip below, so inner shapes are mirrored along with the
      // outer one.
      const part = (y / 32) * size + down;
      // For [15, 4] at full size, part is 4 / 32 = 0.125, which gives y of about 3.5 pointing up
      // and 24.2 pointing down. A smaller shape stays centred when across is (1 - size) / 2, as
      // with 0.88 and 0.06 or 0.43 and 0.285.
      return `${x * size + 32 * across},${height * (pointsDown ? 1 - part : part)}`;
    })
    .join(" ");
}

const crack = "#2196f3";

interface TriangleShapeProps {
  readonly pointsDown: boolean;
  readonly colour: string;
  readonly outline: string;
  readonly isStrong: boolean;
  readonly isCrevasse: boolean;
}

/**
 * The outline is painted last, so that the crevasse can't cover it.
 */
function TriangleShape({ pointsDown, colour, outline, isStrong, isCrevasse }: TriangleShapeProps) {
  return (
    <svg className={styles.shape} viewBox={`0 0 32 ${height}`} aria-hidden>
      <polygon points={outlineOf(pointsDown)} fill={colour} strokeLinejoin="round" />
      {isCrevasse && (
        <>
          <polygon
            points={outlineOf(pointsDown, 0.88, 0.06, 0.087)}
            fill={darkenColor(crack, 60)}
            stroke={darkenColor(crack, 25)}
            strokeWidth={1.6}
          />
          <polygon
            points={outlineOf(pointsDown, 0.43, 0.285, 0.368)}
            fill={darkenColor(crack, 120)}
            stroke={darkenColor(crack, 90)}
            strokeWidth={1.2}
          />
        </>
      )}
      <polygon
        className={styles.outline}
        points={outlineOf(pointsDown)}
        fill="none"
        stroke={outline}
        strokeWidth={isStrong ? 32 / 14 : 32 / 28}
        strokeLinejoin="round"
      />
    </svg>
  );
}

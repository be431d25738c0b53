import { type CSSProperties, useDeferredValue, useState } from "react";
import { raceVehicle } from "../../../rules/events/creek/creekRace";
import { tapRiverSpace } from "../../../rules/events/creek/raceMoves";
import { coastRow, middleColumn, riverColumnCount } from "../../../rules/events/creek/raceProgress";
import {
  isValidRiverMove,
  type RiverSight,
  type RiverSpace,
  riverSight,
  riverTerrain,
  windowWidth,
} from "../../../rules/events/creek/riverBoard";
import { tones } from "../../../text/colours";
import { translateText } from "../../../text/translate";
import { useListInParts } from "../../../ui/listInParts";
import { Picture } from "../../../ui/pictures/Picture";
import { useGame } from "../../../ui/useGame";
import styles from "./RiverBoard.module.css";
import { RiverTile, tileLook } from "./RiverTile";
import { useUntold } from "./useUntold";

const shownRows = 5;
const rowsOfMinimap = 30;
/** So many answer the tap; the others follow with the next frame. */
const rowsAtFirst = 6;

type Window = Pick<RiverSight, "shownRow" | "windowStart">;

function isInWindow({ row, column }: RiverSpace, { shownRow, windowStart }: Window) {
  const [down, across] = [row - shownRow, column - windowStart];
  return down >= 0 && down < shownRows && across >= 0 && across < windowWidth;
}

/** The next rows of the river, with the dugout above them or on the space whose event it has met. */
export function RiverBoard() {
  const sight = useUntold(riverSight);
  const vehicle = useGame(() => raceVehicle().picture);
  const { shownRow, windowStart, pending, lastColumn = middleColumn } = sight;
  // On a space it lies in the corner, so that its event stays in sight.
  const place = pending
    ? { "--x": pending.column - windowStart - 0.24, "--y": 0.7 }
    : { "--x": lastColumn - windowStart, "--y": 0 };
  const [atFirst] = useState<Window>({ shownRow, windowStart });
  // The page with its next moves answers the tap that leads here; what appears slowly begins with the next frame.
  const hasSpaces = useDeferredValue(true, false);
  return (
    <div className={styles.river}>
      <div className={styles.place}>
        <div className={styles.board}>
          {hasSpaces && (
            <div className={styles.spaces}>
              {sight.spaces
                .filter((space) => isInWindow(space, sight))
                .map((space) => {
                  const isOpen = isValidRiverMove(space, sight) && space.row < coastRow;
                  // Until the first item is taken, the next spaces answer that one is to be chosen.
                  const answers = isOpen || (sight.items.length === 0 && space.row === shownRow);
                  const look = tileLook(space, sight);
                  return (
                    <RiverTile
                      key={`${space.row} ${space.column}`}
                      {...look}
                      className={isInWindow(space, atFirst) ? styles.tile : `${styles.tile} ${styles.later}`}
                      x={space.column - windowStart}
                      y={space.row - shownRow}
                      isMarked={isOpen || space === pending}
                      onEnter={answers && look.isThere ? tapRiverSpace : undefined}
                    />
                  );
                })}
            </div>
          )}
          <span className={styles.dugout} style={place as CSSProperties}>
            <Picture name={vehicle} className={styles.dugoutPicture} />
          </span>
        </div>
      </div>
    </div>
  );
}

/** All of the river that lies ahead. It is for looking: a slip on its small tiles would cost hours. */
export function Minimap() {
  const sight = useUntold(riverSight);
  const { shown } = useListInParts(rowsAtFirst * riverColumnCount, rowsOfMinimap * riverColumnCount);
  const start = sight.shownRow * riverColumnCount;
  const spaces = sight.spaces.slice(start, start + shown);
  return (
    // biome-ignore lint/a11y/noNoninteractiveTabindex: keys scroll it.
    <section className={styles.minimap} tabIndex={0} aria-label={translateText("Minimap")}>
      {spaces.map((space) => (
        <RiverTile
          key={`${space.row} ${space.column}`}
          {...tileLook(space, sight)}
          className={styles.small}
          isMarked={space === sight.pending || isValidRiverMove(space, sight)}
        />
      ))}
    </section>
  );
}

/** Which of the columns are in sight, and which of them can be entered next. */
export function RiverColumnStrip() {
  const sight = useUntold(riverSight);
  const { shownRow, windowStart, lastColumn = middleColumn } = sight;
  const label = translateText(
    "The left edge of the board is {} spaces to the left, and the right edge of the board is {} spaces to the right.",
    lastColumn,
    riverColumnCount - 1 - lastColumn,
  );
  return (
    <span className={styles.strip} role="img" aria-label={label}>
      {sight.spaces
        .filter(({ row }) => row === shownRow)
        .map((space) => {
          const { terrain, column } = space;
          const isInView = column >= windowStart && column < windowStart + windowWidth;
          const { picture, colour } = riverTerrain(terrain);
          const fill = picture ? colour : "#ffffff";
          const border = isValidRiverMove(space, sight) ? tones.good : isInView ? fill : "#9e9e9e";
          return (
            <span
              key={column}
              style={{ background: isInView ? fill : undefined, borderColor: border }}
              className={styles.column}
            />
          );
        })}
    </span>
  );
}

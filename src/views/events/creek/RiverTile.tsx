import { type CSSProperties, memo } from "react";
import { terrainNone, terrainOcean } from "../../../content/events/creek/ids";
import { riverTerrains } from "../../../content/events/creek/riverTerrains";
import {
  isInStormReach,
  type RiverSight,
  type RiverSpace,
  riverTerrain,
  spaceColour,
  spaceHours,
  spaceLabel,
} from "../../../rules/events/creek/riverBoard";
import { riverEventKind } from "../../../rules/events/creek/riverChoices";
import { inkOn } from "../../../ui/legibleColour";
import { pictureInStyle } from "../../../ui/pictures/Picture";
import { VectorImage } from "../../../ui/pictures/VectorImage";
import styles from "./RiverTile.module.css";

/** For the style of what lies around tiles: a custom property for each picture that they share. */
export function tilePictures() {
  const terrains = riverTerrains.flatMap(({ id, picture }) =>
    picture ? [[`--terrain-${id}`, pictureInStyle(picture)]] : [],
  );
  return Object.fromEntries([...terrains, ["--storm", pictureInStyle("storm.png")]]) as CSSProperties;
}

/** All that a tile shows of a space, so that it is drawn again only when this changes. */
export function tileLook(space: RiverSpace, sight: RiverSight) {
  const { terrain, event } = space;
  return {
    row: space.row,
    column: space.column,
    isThere: terrain !== terrainNone,
    colour: spaceColour(space, sight),
    hours: terrain === terrainNone || terrain === terrainOcean ? undefined : spaceHours(space, sight),
    image: riverEventKind(event)?.image,
    terrain: riverTerrain(terrain).picture && terrain,
    isInStorm: isInStormReach(space, sight),
    label: spaceLabel(space, sight),
  };
}

interface RiverTileProps extends ReturnType<typeof tileLook> {
  readonly className?: string;
  /** Where it lies on the board, in tiles. */
  readonly x?: number;
  readonly y?: number;
  readonly isMarked?: boolean;
  /** Only a space that answers taps is a button. */
  readonly onEnter?: (row: number, column: number) => void;
}

/** One space of the river, on the board, on the minimap and among the moves. */
export const RiverTile = memo(function RiverTile(props: RiverTileProps) {
  const { row, column, isThere, colour, hours, image, terrain, isInStorm, label, onEnter } = props;
  const style = {
    "--fill": colour,
    "--ink": inkOn(colour),
    "--x": props.x,
    "--y": props.y,
  } as CSSProperties;
  const marks = (
    <>
      {image && <VectorImage name={image} className={styles.event} />}
      {hours !== undefined && <span className={styles.hours}>{hours}</span>}
      {terrain !== undefined && (
        <span className={styles.terrain} style={{ backgroundImage: `var(--terrain-${terrain})` }} />
      )}
      {isInStorm && <span className={styles.storm} />}
    </>
  );
  const shared = {
    className: `${styles.tile} ${props.className ?? ""}`,
    style,
    "data-empty": !isThere || undefined,
    "data-marked": props.isMarked || undefined,
  };
  if (onEnter) {
    return (
      <button type="button" aria-label={label} onClick={() => onEnter(row, column)} {...shared}>
        {marks}
      </button>
    );
  }
  return (
    <span role="img" aria-label={label} {...shared}>
      {marks}
    </span>
  );
});

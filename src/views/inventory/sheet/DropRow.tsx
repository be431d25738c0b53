/*
 * Draws a possible drop as a tappable row and, as a separate piece, a box with its exact chance.
 * Both are pure views: they read no game state through hooks, and the caller supplies the texts,
 * the rarity and what a tap does. Colour carries two meanings in a row: the bar stands for the
 * rarity, the name for the item's level.
 */
import type { CSSProperties } from "react";
import type { Rarity } from "../../../catalogue/rarity";
import type { ItemId } from "../../../content/items/types";
import { itemLevelColour } from "../../../player/knowledge/itemLevelColours";
import { translateText } from "../../../text/translate";
import { Picture } from "../../../ui/pictures/Picture";
import styles from "./DropRow.module.css";

interface DropRowProps {
  readonly picture: string;
  /** In the player's language already. */
  readonly name: string;
  /** The item whose level colours the name. */
  readonly item: ItemId;
  /**
   * Drawn on the picture from 2 upwards; a single item shows no number, though the label still
   * says "1 x".
   */
  readonly count: number;
  /**
   * Its bar is a share of the full height, so 0.25 fills 25% of the space. The word is translated
   * for the label, which tells in text what the bar shows by colour and height.
   */
  readonly rarity: Rarity;
  readonly onTap: () => void;
}

/** One thing that a container or an enemy may give. */
export function DropRow({ picture, name, item, count, rarity, onTap }: DropRowProps) {
  return (
    <button
      type="button"
      className={styles.row}
      aria-label={`${count} x ${name} (${translateText(rarity.word)})`}
      onClick={onTap}
    >
      <span className={styles.barSpace}>
        <span
          className={styles.bar}
          data-fill
          style={{ background: rarity.colour, height: `${100 * rarity.bar}%` }}
        />
      </span>
      <span className={styles.pictured}>
        <Picture name={picture} className={styles.picture} />
        {count > 1 && <span className={styles.count}>{count}</span>}
      </span>
      <span className={styles.name} style={{ "--level": itemLevelColour(item, "bright") } as CSSProperties}>
        {name}
      </span>
    </button>
  );
}

/**
 * Both values come ready for display. The colour goes to the border of the title, and the chance
 * is printed as it is, so rounding is up to the caller.
 */
interface DropChanceProps {
  readonly colour: string;
  /** With its sign: "12.5%". */
  readonly chance: string;
}

/** The exact chance of a drop. */
export function DropChance({ colour, chance }: DropChanceProps) {
  return (
    <div className={styles.chance}>
      <span className={styles.chanceTitle} style={{ borderColor: colour }}>
        {translateText("Drop Chance")}
      </span>
      {chance}
    </div>
  );
}
